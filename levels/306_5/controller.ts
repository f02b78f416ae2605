import { holds, middle, type Node, type Point, register, tween } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { excuses, lines } from './lines';
import { Gauge } from './Thermometer';

type Mood = NonNullable<Cue['mood']>;

/** Seconds for which the glass rests on a fake before a hand shows that it wants a tap. */
const RESTS = 1.5;
/** And after the first find, for as long as its line is read and a little more. */
const LOOKS_ON = 4;

/** From here on the glass is at the right edge of the screen; and so far the hall comes along then. */
const [EDGE, STEP] = [250, 300];

/** With each fake that comes out he has less to say, and she has more to laugh. */
const HIS: readonly Mood[] = ['smug', 'shy', 'happy', 'puzzled', 'cheeky', 'scared', 'sad', 'shocked', 'crying', 'dizzy', 'fainted'];
const HERS: readonly Mood[] = ['puzzled', 'shocked', 'bored', 'angry', 'laughing', 'furious', 'smug', 'laughing', 'love', 'shocked', 'laughing'];

/** What each fake looks like without the glass. */
const ICE = {
  penguin: 'penguin_1',
  snowman: 'snowman_2',
  iceberg: 'iceberg_3',
  igloo: 'igloo_4',
  hole: 'hole_5',
  bear: 'bear_6',
  aurora: 'aurora_7',
  snow: 'snow_8',
  board: 'board_9',
  minus: 'board_9',
  sign: 'sign_10',
  heap: 'sign_10',
};

/** What is seen under the glass and proves nothing. */
const SIGHTS = ['reader', 'palm', 'hotWaterBottle', 'bareWomen', 'bareMen', 'hot/leaves', 'cold/sign'];

/** Everybody sees that palms don't grow there, and he would rather not talk about it. */
const HUSHED: Reaction = [
  { who: 'cold/leaves', clip: 'wobble', meanwhile: true },
  { who: 'men', strikes: 'hush' },
];

/** Where the minus crawls, as it is a caterpillar. */
const AWAY = { to: { x: 796, y: -216 }, seconds: 3 } as const;

/** What it does when it is found out, and what is said of it. */
const exposed = (no: keyof typeof excuses, ...cues: Reaction): Reaction => [
  { sound: `lv306_5_${no}`, meanwhile: true },
  ...cues.map((cue) => (typeof cue === 'function' ? cue : { ...cue, meanwhile: true })),
  { who: excuses[no].by === 'father' ? 'men' : 'women', says: excuses[no] },
];

/** Somebody has opened the South Pole beside a tropical beach. */
export class LevelCtrl_306_5 extends FindLevel {
  override music = 'lv306_5_bgm';
  private count = 0;
  /** Where a finger has taken the glass. */
  private takenAt = 0;

  override finds: Finds = {
    1: exposed(1, { who: 'nightShift', mood: 'shocked', clip: 'jelly' }),
    2: exposed(2, { who: 'buns', clip: 'jelly' }),
    3: exposed(3, { who: 'coolers', clip: 'shake' }),
    4: exposed(4, { who: 'baker', mood: 'winking' }),
    5: exposed(5, { who: 'hotpot', clip: 'jelly' }),
    6: exposed(6, { who: 'pig', look: 'startled', how: 'jelly' }),
    7: exposed(7, { who: 'covers', clip: 'wobble' }),
    8: exposed(8, { who: 'popper', clip: 'jump' }),
    9: exposed(9, { who: 'minus', shown: false }, { who: 'caterpillar', ...AWAY }, { who: 'runaway', shown: true, ...AWAY }),
    10: exposed(10, { who: 'heap', to: { y: 120, opacity: 0 }, seconds: 0.6 }, () => this.magnifyNews()),
  };
  override asides: Answers = {
    ...Object.fromEntries(Object.entries(ICE).map(([ice, fake]) => [`cold/${ice}`, [[() => this.suspect(fake)]]])),
    'cold/leaves': [HUSHED],
    // Both stay shut.
    'cold/exit': [[{ who: 'cold/exit', clip: 'shake' }]],
    'cold/fridge': [[{ who: 'cold/fridge', clip: 'shake' }]],
  };
  override wrongTries: Answers = {
    reader: [{ who: 'reader', seems: 'startled', clip: 'jelly', wait: 0.8 }],
    leaves: [HUSHED],
    palm: [{ who: 'palm', clip: 'wobble' }],
    bareWomen: [{ who: 'bareWomen', pose: 'hide', wait: 1 }],
    bareMen: [
      [
        { who: 'ant', to: { x: 20 }, seconds: 0.6 },
        { who: 'ant', to: { x: 64 }, seconds: 0.6 },
      ],
    ],
    hotWaterBottle: [{ who: 'hotWaterBottle', clip: 'jelly' }],
    // Its letters are true: what they hide lies under the snow.
    sign: [[() => this.suspect('sign_10')]],
    magnifier: [{ who: 'thermometer', clip: 'wobble' }],
  };

  override async play() {
    this.node.on('found', this.blush, this);
    this.onTap('magnifier', ({ point }) => this.look(point));
    this.find('magnifier').on('touchStart', () => this.cancel(this.showTap), this);
    this.find('magnifier').on('touchEnd', () => this.once(this.showTap, RESTS), this);
    this.find('magnifier').on('touchStart', () => (this.takenAt = this.find('magnifier').x), this);
    this.find('magnifier').on('touchEnd', () => this.once(this.goOn, 0.2), this);
    // It shows nothing before it has moved.
    void this.perform({ who: 'magnifier', from: { x: 90, y: 60 }, seconds: 0.3 });
    void this.talk([
      ['women', lines.opening],
      ['men', lines.sweat],
    ]);
    // By then it has come.
    this.once(this.showTap, 0.4);
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.escape();
    await this.poster('ending', [
      { who: 'seller', says: lines.tickets },
      { who: 'seller', hold: { R: 'money-bag' }, meanwhile: true },
      { who: 'soldOut', clip: 'popIn' },
    ]);
    this.win();
  }

  /** Whoever taps the ice itself beside the glass has found it, too; without the glass a hand shows that it has to come along. */
  private suspect(name: string): void {
    const fake = this.find(name);
    if (fake.the(SpotCom).isFind) return;
    if (this.find('magnifier').the(Gauge).under === fake) this.discover(fake);
    else this.guide('magnifier', { to: name, after: 0 });
  }
  /** Whoever has found nothing yet may think that looking is enough. */
  private readonly showTap = (): void => {
    const fake = this.find('magnifier').the(Gauge).under;
    if (!this.count && fake && !fake.the(SpotCom).isFind) this.guide('magnifier/pane', { after: 0 });
  };
  /** The first fake wants only a tap: whoever leaves the glass there may not know that it can be moved. */
  private readonly showWay = (): void => {
    if (this.count === 1 && this.find('magnifier').the(Gauge).under === this.find('hole_5')) this.guide('magnifier', { to: 'penguin_1', after: 0 });
  };
  /** Whoever carries the glass to the edge, and finds nothing there, wants to see what comes next. */
  private readonly goOn = (): void => {
    const glass = this.find('magnifier');
    const hall = this.find('view/picture');
    const isEmpty = glass.the(Gauge).under?.the(SpotCom).isFind ?? true;
    if (isEmpty && glass.x > EDGE && glass.x - this.takenAt > 20)
      void tween(hall).to(0.5, { x: Math.max(hall.x - STEP, 720 - hall.width) }, 'sineInOut').done;
  };
  /** What lies under the glass is found by a tap anywhere on it, and what only looks out at its rim by a tap there. */
  private look(point: Point): void {
    const gauge = this.find('magnifier').the(Gauge);
    const fake = [gauge.seenAt(point), gauge.under].find((one) => one && !one.the(SpotCom).isFind);
    if (fake) this.discover(fake);
    else {
      void this.refuse(this.seen());
      this.showWay();
    }
  }
  private seen(): Node {
    const glass = this.find('magnifier');
    return SIGHTS.map((name) => this.find(name)).find((one) => holds(one.worldBox(), glass.toWorld())) ?? glass;
  }
  private blush(): void {
    this.count += 1;
    this.once(this.showWay, LOOKS_ON);
    void this.perform([
      { who: 'men', mood: HIS[this.count] ?? 'sad', meanwhile: true },
      { who: 'women', mood: HERS[this.count] ?? 'laughing', meanwhile: true },
    ]);
  }

  /** The whole sign, for whoever can't read what the snow has hidden. */
  private magnifyNews(): void {
    void this.perform([
      { who: 'news', shown: true, to: { scale: 1.5 }, wait: 2.5 },
      { who: 'news', clip: 'popOut' },
    ]);
  }

  /** He wants to vanish in the fog, and throws it into the hotpot. */
  private async escape(): Promise<void> {
    await tween(this.find('view/picture')).to(0.5, { x: 0 }, 'sineInOut').done;
    const { x, y } = middle(this.find('hole_5').ownBox());
    await this.perform([
      { who: 'men', mood: 'cheeky', says: lines.closing, meanwhile: true },
      { who: 'smokeBomb', shown: true, to: { x: 75, y: -100 }, seconds: 0.5 },
      { who: 'smokeBomb', to: { x, y, scale: 0.4 }, seconds: 0.5 },
      { who: 'smokeBomb', shown: false, sound: 'lv316_smokeS' },
      { who: 'magnifier', clip: 'fadeOut', meanwhile: true },
      { who: 'fog', shown: true, to: { scale: 7 }, seconds: 0.8 },
    ]);
  }
}
register({ '306_5_LevelCtrl': LevelCtrl_306_5 });
