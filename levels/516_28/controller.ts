import { register } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { AMOUNTS } from './places';

const ALL = 100_000_000;
/** With every hoard that leaves the house gets darker. */
const DARKER = 16;

type Place = keyof typeof lines;
/** The stars rise to where they belong, and whoever had them explains it. */
const home = (no: Place, who: string, ...cues: readonly Cue[]): Reaction => [
  { who: `stars_${no}/swarm`, to: { y: 520, opacity: 0 }, seconds: 0.9, ease: 'quadIn', sound: 'lv516_28_star', meanwhile: true },
  { who: `sign${no}/lit`, clip: 'fadeIn', meanwhile: true },
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who, says: lines[no] },
];
const opened = (no: number, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: `stars_${no}`, clip: 'popIn' },
];

/** 老钱 has taken the stars home, as they cost nothing. His grandson wants the sky back. */
export class Level_516_28 extends FindLevel {
  override worth = Object.fromEntries(AMOUNTS.map((amount, i) => [i + 1, amount]));
  override finds: Finds = {
    1: home(1, 'lnn', { who: 'galaxy', clip: 'fadeOut' }, { who: 'milkyWay', clip: 'fadeIn' }),
    2: home(2, 'lnn', { who: 'pot', look: 'empty' }),
    3: home(3, 'xnh'),
    4: home(4, 'lnn', { who: 'pancake', clip: 'jelly' }),
    5: home(5, 'lyy'),
    6: home(6, 'lnn', { who: 'lnn', mood: 'shy' }),
    7: home(7, 'lyy', { who: 'lyy', mood: 'shocked' }),
    8: home(8, 'lyy'),
    9: home(9, 'lyy', { who: 'pig', clip: 'jelly' }),
    10: home(10, 'lyy', { who: 'slippers', clip: 'jump' }),
  };
  override asides: Answers = {
    ceiling: [{ who: 'ceiling', clip: 'wobble' }],
    dog: [
      [
        { who: 'dog', look: 'startled', how: 'jelly', wait: 0.6 },
        { who: 'dog', look: 'sits' },
      ],
    ],
    stove: [{ who: 'stove', clip: 'shake' }],
    xnh: [{ who: 'xnh', strikes: 'shrug' }],
    tub: [{ who: 'tub', clip: 'shake', sound: 'lv516_28_plop' }],
  };
  /** What a tap opens, once. */
  private readonly covers: Readonly<Record<string, Reaction>> = {
    pot: opened(2, { who: 'pot', look: 'soup', how: 'jelly' }),
    fridge: opened(3, { who: 'fridge', look: 'open', sound: '300_ef_open_cabinet' }),
    lampshade: opened(5, { who: 'lampshade', look: 'off', how: 'jelly' }),
    lnn: opened(6, { who: 'lnn', wears: { hat: null }, mood: 'happy', clip: 'jump' }),
    coat: opened(7, { who: 'coat', clip: 'fadeOut' }, { who: 'lining', clip: 'fadeIn' }, { who: 'lyy', pose: 'hips', mood: 'cheeky' }),
    shelf: [{ who: 'shelf', to: { x: 1400 }, seconds: 0.5, sound: '300_ef_open_cabinet' }],
  };

  override async play() {
    this.node.the(FloatCount).init(ALL, 0, '$1/$2');
    this.node.on('found', () => this.darken(), this);
    for (const [cover, does] of Object.entries(this.covers)) void this.tapped(cover).then(() => this.perform(does));
    void this.unblock();
    void this.breakThrough();
    await this.input.during(this.say('lyy', lines[11]));
    this.tellPanel('SWITCHGUIDEHINT', true);
    await this.allFound();
    await this.settled();
    await this.blackout();
    this.find('end').active = true;
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private darken(): void {
    const veil = this.find('veil');
    void this.perform({ who: veil, to: { opacity: veil.opacity + DARKER } });
  }
  private async unblock() {
    await this.dropped('plunger', 'tub');
    await this.perform([{ who: 'galaxy', clip: 'popIn', sound: 'lv516_28_plop' }, ...opened(1)]);
  }
  /** Behind the books the wall gives way, but not through them. */
  private async breakThrough() {
    const shelf = this.find('shelf');
    this.find('hammer').the(Draggable).accepts = () => shelf.x > 1300;
    await this.dropped('hammer', 'crack');
    await this.perform([{ who: 'crack', shown: false }, { who: 'hole', clip: 'popIn', sound: 'lv516_28_break' }, ...opened(8)]);
  }
}
register({ Level_516_28 });
