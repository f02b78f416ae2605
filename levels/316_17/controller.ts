import { Label, register } from 'engine';
import { feelOn } from 'kits/drag/nearby';
import type { Reaction } from 'kits/story/cues';
import { SOFTLY } from 'kits/story/Speech';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** What the sign says after each clock. */
const WAITED = ['1小时', '半天', '3天', '1个月', '半年', '2年', '8年', '15年', '30年', '50年'];
/** The hour of the day changes with some of them. */
const SKIES: Readonly<Record<number, string>> = { 3: 'day', 6: 'evening', 9: 'night' };
/** Seconds until he says again what is left to be done. */
const REMINDS = 3;
/** Seconds that the waiter takes for the last clock. */
const TEASES = 2.5;

/** What he has ordered, and none of it is ready. */
const ORDERED = ['flour', 'egg', 'bowl', 'chopsticks', 'onion', 'kitchen', 'soup', 'cat', 'napkin'];

/** Half the kitchen is still mortar, and a clock tells what it takes. */
const rattles: Reaction = [
  { who: 'clocks', clip: 'jump', meanwhile: true },
  { who: 'knob', to: { y: 4, angle: 200 }, seconds: 0.35, ease: 'bounceOut', sound: 'lv316_17_rattle' },
  { who: 'knob', to: { y: 48, angle: 0 }, seconds: 0.3, ease: 'backOut', wait: 0.4 },
];
/** Even a worm knows what time it is. */
const worm: Reaction = [
  { who: 'worm', clip: 'popIn', sound: 'lv316_17_worm' },
  { who: 'worm', clip: 'nod' },
  { who: 'worm', clip: 'popOut' },
];

/** A guest has five minutes for a bowl of noodles that is still a field, and clocks hurry it along. */
export class LevelCtrl_316_17 extends StoryLevel {
  override manner = SOFTLY;
  override wrongTries: Answers = {
    // Nothing about him gets any older.
    waiter: [
      { who: 'waiter', mood: 'laughing', strikes: 'shrug' },
      { who: 'waiter', mood: 'smug', strikes: 'hips' },
    ],
    sign: [
      [
        { who: 'sign', to: { scaleX: 0 }, seconds: 0.15 },
        { who: 'sign', seems: 'back', to: { scaleX: 1 }, seconds: 0.15, wait: 1.2 },
        { who: 'sign', clip: 'jelly' },
      ],
    ],
    // Noodles begin with flour.
    wish: [
      [
        { who: 'wish', clip: 'shake', meanwhile: true },
        { who: 'flour', clip: 'beat' },
      ],
    ],
    any: [{ who: 'guest', mood: 'angry', clip: 'shake' }],
  };

  override async play() {
    let hits = 0;
    // It makes room for what the waiter says.
    this.find('clocks').onNext('dropped', () => void this.perform({ who: 'wish', shown: false }), this);
    this.onDrop('clocks', () => {
      this.waits(hits++);
    });
    this.onStray('clocks', () => this.perform(worm));
    // Whoever would serve it as it is sees what it needs.
    for (const dish of ORDERED) this.needs(dish, 'clocks', { who: dish, clip: 'jelly' });
    // One may knock anywhere.
    feelOn(this.find('door'), [this.find('hutWalls'), this.find('hutRoof')]);
    // These two have no tag that says what they wait for.
    this.beckon({ cat: { who: 'cat', clip: 'jump' }, guest: { who: 'guest', feels: 'bored', strikes: 'think', wait: 1 } });
    const isDone = this.onTap('door', () => this.perform(rattles));
    await this.allFilled();
    isDone();
    // Whoever knocks at once hears first what the waiter says about the beard.
    const teased = this.wait(TEASES);
    await this.opened();
    this.decide('won');
    this.sound('110_4_8');
    await teased;
    await this.perform([
      { who: 'guest', mood: 'furious', says: lines.fifty },
      { wait: 1 },
      { who: 'leaf', look: 'open', sound: 'lv316_door_open_lock' },
      { who: 'cook', shown: true, from: { x: -30 }, seconds: 2 },
      { who: 'guest', mood: 'weepy', meanwhile: true },
      { who: 'cook', says: lines.served },
      { wait: 0.5 },
    ]);
    await this.poster('end', { sound: 'lv316_17_end' });
    this.win();
  }

  private waits(hits: number): void {
    this.find('waited').the(Label).text = WAITED[hits] ?? '';
    void this.clip('waited', 'beat');
    const sky = SKIES[hits + 1];
    if (sky) void this.perform({ who: sky, shown: true, from: {}, seconds: 1 });
  }

  /** The kitchen smokes, its door trembles, and he tells where to knock until somebody does. */
  private async opened(): Promise<void> {
    const reminds = (): void => void this.say('guest', lines.knock);
    this.every(reminds, REMINDS);
    void this.perform([
      { who: 'smoke', shown: true },
      { who: 'door', clip: 'tremble' },
    ]);
    await this.tapped('door', 'hutWalls', 'hutRoof');
    this.cancel(reminds);
  }
}
register({ '316_17_LevelCtrl': LevelCtrl_316_17 });
