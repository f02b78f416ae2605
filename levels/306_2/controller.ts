import { type Node, register, tween } from 'engine';
import { Cover } from 'kits/find/Cover';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { write } from 'kits/story/write';
import { ENTRY, FEES } from './fees';
import { lines } from './lines';

/** What it does when it is found out, and how 老钱 explains it. */
const refund = (no: keyof typeof lines, ...cues: readonly Cue[]): Reaction => [
  { who: `tag${no}`, to: { y: -70, angle: 50, opacity: 0 }, ease: 'quadIn', meanwhile: true },
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: 'doctor', says: lines[no] },
];
/** As fast as a snail can. */
const HASTE: Cue = { who: 'snail', to: { x: -100 }, seconds: 1.5 };
const INSIDE = [7, 8, 9, 10];

/** A dog has sneezed once, and the clinic charges for everything. */
export class LevelCtrl_306_2 extends FindLevel {
  override findSound = 'button';
  private sum = Object.values(FEES).reduce((sum, [, price]) => sum + price, ENTRY);

  override finds: Finds = {
    1: refund(1, { who: 'granny', mood: 'stuffed' }),
    2: refund(2, { who: 'fish', clip: 'shake' }),
    3: [...refund(3, { who: 'bear', look: 'startled', to: { x: -84, y: 66 }, how: 'jelly' }), { who: 'bear', look: 'sits', to: { x: -58, y: 8 } }],
    4: refund(4, { who: 'grin', to: { x: 70, y: -60, angle: -40 } }),
    5: refund(5, { who: 'lodger', clip: 'jelly' }),
    6: refund(6, { who: 'flask', clip: 'jelly' }),
    7: refund(7, { who: 'mouse', look: 'startled', how: 'jelly' }),
    8: refund(8, { who: 'clock', clip: 'shake', sound: 'lv306_2_alarm' }),
    9: refund(9, { who: 'roast', look: 'empty', how: 'jelly' }),
    10: refund(10, { who: 'duck', clip: 'jelly', sound: 'lv306_2_duck' }),
  };
  override asides: Answers = {
    // The only fee that is right.
    honest: [
      [
        { who: 'honest', clip: 'jelly', meanwhile: true },
        { who: 'halo', clip: 'popIn', wait: 1 },
        { who: 'halo', clip: 'popOut' },
      ],
    ],
    // Its sign is as good as the curtain below it.
    suite: [[{ who: 'suite', clip: 'jelly', meanwhile: true }, () => void this.find('drape').the(Cover).open()]],
    // Somebody must be behind the curtain.
    catTail: [[() => void this.find('drape').the(Cover).open()]],
    snail: [HASTE],
    emergency: [HASTE],
    octopus: [{ who: 'octopus', clip: 'shake' }],
    granny: [{ who: 'granny', mood: 'angry' }],
    doctor: [{ who: 'doctor', strikes: 'point' }],
    bill: [{ who: 'bill', clip: 'shake' }],
    // All that it lists is in the sum.
    roll: [{ who: 'bill', clip: 'shake' }],
    face: [{ who: 'face', clip: 'shake', sound: 'lv306_2_whine' }],
    // Whoever pulls at them pushes him, too.
    rollers: [{ who: 'face', clip: 'shake', sound: 'lv306_2_whine' }],
    arch: [{ who: 'face', clip: 'shake', sound: 'lv306_2_whine' }],
    belly: [{ who: 'face', clip: 'jelly', sound: 'lv306_2_whine' }],
  };

  override async play() {
    this.node.on('found', this.refund, this);
    // As far as his hind part: a hand that goes on to his tail leaves the screen.
    this.guide('dog', { to: 'noise_10' });
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.poster('sickbed');
    this.win();
  }

  private readonly found = new Set<number>();
  private refund(id: number, swindle: Node): void {
    this.stir('wrong', swindle);
    this.sum -= FEES[id]?.[1] ?? 0;
    write(this.find('bill'), `${this.sum}`);
    tween(this.find('roll')).to(0.5, { scaleY: Math.max(0.06, this.sum / 8008) }, 'backOut');
    this.found.add(id);
    if (INSIDE.every((no) => this.found.has(no))) void this.heal();
  }
  /** There is nothing more to be seen in him. */
  private async heal(): Promise<void> {
    await this.wait(1);
    await Promise.all([this.clip('scanner', 'fadeOut'), this.clip('inside', 'fadeOut'), this.perform({ who: 'dog', to: { x: 0 } })]);
  }
}
register({ '306_LevelCtrl_2': LevelCtrl_306_2 });
