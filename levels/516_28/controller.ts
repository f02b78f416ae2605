import { distance, holds, middle, register, type Touch } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS } from 'kits/drag/hits';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import { FloatCount } from 'kits/find/FloatCount';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { isDecided } from 'services';
import { lines } from './lines';
import { AMOUNTS } from './places';

const ALL = 100_000_000;
/** With every hoard that leaves the house gets darker. */
const DARKER = 16;

type Place = keyof typeof lines;
/** Through the roof they rise to where they belong, and whoever had them explains it. */
const home = (no: Place, who: string, ...cues: readonly Cue[]): Reaction => [
  { who: `stars_${no}`, to: { y: 320, scale: 0.5 }, seconds: 0.5, ease: 'quadIn', sound: 'lv516_28_star', meanwhile: true },
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { wait: 0.4 },
  { who: `stars_${no}`, shown: false },
  { who: `sign${no}/lit`, clip: 'fadeIn', meanwhile: true },
  { who, says: lines[no] },
];
const opened = (no: number, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: `stars_${no}`, clip: 'popIn' },
];

const CAUGHT: Cue = { who: 'lyy', mood: 'scared' };
const CALM: Reaction = [
  { who: 'lyy', mood: 'sad', pose: 'fidget' },
  { who: 'lnn', mood: 'happy', pose: 'prim' },
  { who: 'xnh', mood: 'happy', pose: 'stand' },
];

/** Where the rooms lie when their last one is seen, from where on that is so, and how far a finger pushes. */
const [LAST, END, PUSH] = [-1080, -1070, 50];
/** What is tapped in place of a cover. */
const ALSO: Readonly<Record<string, readonly string[]>> = { lnn: ['cap'], lampshade: ['lampPost'] };
/** What stands open then, and the number of the stars in it. */
const HOLDS: Readonly<Record<string, readonly [string, Place]>> = {
  pot: ['pot', 2],
  fridge: ['fridge', 3],
  lampshade: ['lampPost', 5],
  lnn: ['lnn', 6],
  lyy: ['lyy', 7],
};

/** Below each sign of the sky, by its number, is what holds its stars. */
const BELOW: Readonly<Record<number, string>> = {
  2: 'pot',
  3: 'fridge',
  4: 'pancake',
  5: 'lampPost',
  6: 'lnn',
  7: 'lyy',
  8: 'shelf',
  9: 'pig',
  10: 'slippers',
};

/** 老钱 has taken the stars home, as they cost nothing. His grandson wants the sky back. */
export class Level_516_28 extends FindLevel {
  override worth = Object.fromEntries(AMOUNTS.map((amount, i) => [i + 1, amount]));
  override finds: Finds = {
    1: home(1, 'lnn', { who: 'tub', look: 'empty' }, { who: 'lyy', mood: 'crying', pose: 'plead' }, { who: 'lnn', mood: 'shocked' }),
    2: home(2, 'lnn', { who: 'lyy', mood: 'shocked', pose: 'hide' }, { who: 'lnn', mood: 'smug', pose: 'hips' }),
    3: home(3, 'xnh', { who: 'lyy', mood: 'shy', pose: 'fidget' }, { who: 'xnh', mood: 'puzzled', pose: 'shrug' }),
    4: home(
      4,
      'lnn',
      { who: 'pancake', clip: 'jelly' },
      { who: 'lyy', mood: 'puzzled', pose: 'think' },
      { who: 'lnn', mood: 'cheeky', pose: 'offer' },
    ),
    5: home(5, 'lyy', { who: 'xnh', mood: 'laughing', pose: 'cheer' }, { who: 'lyy', mood: 'angry', pose: 'point' }),
    6: home(
      6,
      'lnn',
      { who: 'bun', clip: 'popOut' },
      { who: 'smoke', clip: 'fadeIn' },
      { who: 'lyy', mood: 'sad', pose: 'shrug' },
      { who: 'lnn', mood: 'shy', pose: 'graceful' },
    ),
    7: [
      ...home(7, 'lyy', { who: 'xnh', mood: 'love', pose: 'cheer' }, { who: 'lyy', mood: 'cheeky' }),
      { who: 'lining', clip: 'popOut', meanwhile: true },
      { who: 'lyy', pose: 'offer' },
    ],
    8: home(8, 'lyy', { who: 'moved', clip: 'popIn' }, { who: 'lnn', mood: 'love' }, { who: 'lyy', mood: 'crying', pose: 'plead' }),
    9: home(9, 'lyy', { who: 'pig', clip: 'jump' }, { who: 'xnh', mood: 'cheeky' }, { who: 'lyy', mood: 'scared', pose: 'hide' }),
    10: home(10, 'lyy', { who: 'slippers', clip: 'jelly' }, { who: 'lnn', mood: 'laughing' }, { who: 'lyy', mood: 'sleepy', pose: 'stooped' }),
  };
  override wrongTries: Answers = {
    plunger: [{ who: 'meter', clip: 'wobble', sound: 'lv516_28_plop' }],
    crack: [[{ who: 'shelf', clip: 'jelly' }, () => this.showTool('hammer', 'crack')]],
    // It would rather give them up than be smashed.
    pig: [[{ who: 'pig', clip: 'shake' }, () => this.discover('stars_9')]],
  };
  override asides: Answers = {
    ...Object.fromEntries(Object.entries(BELOW).map(([no, who]) => [`sign${no}`, [{ who, clip: 'jelly' } satisfies Cue]])),
    ceiling: [
      [
        { who: 'ceiling', clip: 'wobble', meanwhile: true },
        { who: 'lyy', strikes: 'hide', meanwhile: true },
        { who: 'hare', to: { x: -34 }, seconds: 0, shown: true },
        { who: 'hare', to: { x: 34 }, seconds: 0.9 },
        { who: 'hare', shown: false },
      ],
    ],
    meter: [
      [
        { who: 'lyy', strikes: 'proud', meanwhile: true },
        { who: 'wheel', clip: 'spin', sound: 'lv306_button' },
      ],
    ],
    // What a tap doesn't open asks for its tool.
    tub: [[{ who: 'tub', clip: 'jelly', meanwhile: true }, () => this.showTool('plunger', 'tub')]],
    crack: [[{ who: 'crack', clip: 'shake', meanwhile: true }, () => this.showTool('hammer', 'crack')]],
    dog: [
      [
        { who: 'shades', to: { y: 92 }, seconds: 0.2 },
        { who: 'dog', seems: 'startled', wait: 0.5 },
        { who: 'shades', to: { y: 52 }, seconds: 0.2 },
      ],
    ],
    owl: [
      [
        { who: 'torch', shown: true, wait: 0.8 },
        { who: 'torch', shown: false },
      ],
    ],
    sunflower: [
      { who: 'sunflower', to: { angle: 24 } },
      { who: 'sunflower', to: { angle: -24 } },
    ],
    // One glow-worm is all the light that he has.
    xnh: [
      { who: 'glowWorm', clip: 'popIn' },
      { who: 'xnh', does: 'jump' },
      { who: 'xnh', strikes: 'cheer' },
    ],
  };
  /** What a tap opens, once. */
  private readonly covers: Readonly<Record<string, Reaction>> = {
    pot: opened(2, { who: 'pot', look: 'soup', how: 'jelly' }),
    fridge: opened(3, { who: 'fridge', look: 'open', sound: '300_ef_open_cabinet' }, { who: 'seal', clip: 'fadeOut' }),
    lampshade: opened(5, { who: 'lampshade', clip: 'fadeOut', to: { y: 176 } }),
    lnn: opened(6, { who: 'cap', clip: 'popOut' }, { who: 'hair', shown: true }, { who: 'lnn', mood: 'shy', pose: 'graceful' }),
    lyy: opened(7, { who: 'hem', shown: false }, { who: 'lining', clip: 'popIn' }, { who: 'lyy', mood: 'cheeky', pose: 'shrug' }),
    // The light above these is small; it may have gone already.
    pig: [() => this.discover('stars_9'), { who: 'pig', clip: 'jelly' }],
    slippers: [() => this.discover('stars_10'), { who: 'slippers', clip: 'jelly' }],
    shelf: [{ who: 'shelf', to: { x: 150 }, seconds: 0.5, sound: '300_ef_open_cabinet' }],
  };

  override async play() {
    const count = this.node.the(FloatCount);
    count.init(ALL, 0, '$1/$2');
    // It stays below the number, which can be read meanwhile.
    count.aniOpration = { createPos: { x: 0, y: -100 }, moveSpeed: 36, stayTime: 1 };
    this.node.on('found', () => this.darken(), this);
    this.node.on('found', () => this.calmDown(), this);
    for (const cover of Object.keys(this.covers)) void this.uncover(cover);
    this.onStray('plunger', () => this.refuse('plunger'));
    this.letThrough('plunger', 'tub');
    this.letThrough('hammer', 'crack');
    void this.unblock();
    void this.breakThrough();
    await this.input.during(this.say('lyy', lines[11]));
    this.guide('plunger', { to: 'tub' });
    void this.say('xnh', lines[12]);
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.poster('end');
    this.win();
  }
  /** Whoever swipes straight to the side, and has only caught a tool by it, means the rooms; whoever only taps it sees what it is for. */
  private letThrough(tool: string, place: string): void {
    const rooms = this.find('contents/picture');
    let way = 0;
    const end = ({ startPoint, point, state }: Touch): void => {
      const across = point.x - startPoint.x;
      way = Math.abs(across) > 4 * Math.abs(point.y - startPoint.y) ? across : 0;
      if (state === 'lifted' && distance(point, startPoint) < PUSH) this.once(() => this.showTool(tool, place), 0.4);
    };
    for (const kind of ['touchEnd', 'touchCancel'] as const) this.find(tool).on(kind, end, this);
    this.onStray(tool, () => way && this.perform({ who: rooms, to: { x: Math.max(LAST, Math.min(0, rooms.x + way)) }, seconds: 0.3 }));
  }
  private showTool(tool: string, place: string): void {
    if (!this.find(tool).isActiveInTree || isDecided(this.node)) return;
    // The shelf has to go first.
    if (place === 'crack' && this.find('shelf').x < 100) this.guide('shelf');
    else this.guide(tool, { to: place });
  }
  private async uncover(cover: string) {
    const places = [cover, ...(ALSO[cover] ?? [])];
    // Each for itself: only then a tap that comes too early counts afterwards.
    const tapped = Promise.race(places.map((place) => this.tapped(place)));
    await (cover === 'shelf' ? Promise.race([tapped, this.pushed(cover)]) : tapped);
    for (const place of places) this.countsAsTap(place);
    // The second of two quick taps isn't meant for stars that nobody has seen yet.
    await this.perform([...(this.covers[cover] ?? []), { wait: 0.3 }]);
    const [place, no] = HOLDS[cover] ?? [];
    if (place && no) this.empties(place, no);
  }
  /** Furniture is pushed aside. To the left that would pull the rooms along, unless they end there. */
  private pushed(what: string): Promise<void> {
    const node = this.find(what);
    const rooms = this.find('contents/picture');
    let pusher: Touch | null = null;
    return new Promise((resolve) => {
      const push = (touch: Touch): void => {
        const way = touch.point.x - touch.startPoint.x;
        // Once it is aside, whoever pulls at it means the rooms, but not with the push that moved it.
        if (touch !== pusher && (!this.input.isOpen || node.x > 0 || (way < 0 && rooms.x > END))) return;
        touch.stop();
        if (Math.abs(way) < PUSH) return;
        pusher = touch;
        resolve();
      };
      node.on('touchMove', push, this);
    });
  }
  /** Now that it is open, whoever taps it means what is in there, and need not hit a star. */
  private empties(place: string, no: Place): void {
    const stop = this.onTap(place, () => this.discover(`stars_${no}`));
    this.node.on('found', (id: number) => id === no && stop(), this);
  }
  private darken(): void {
    const veil = this.find('veil');
    void this.perform({ who: veil, to: { opacity: veil.opacity + DARKER } });
  }
  /** When a hoard has been explained nobody stays beside himself, unless the next one is out already. */
  private async calmDown() {
    const { last } = this;
    await last;
    if (last === this.last) await this.perform(CALM);
  }
  private async unblock() {
    await this.dropped('plunger');
    await this.perform([{ who: 'glitter', shown: false, sound: 'lv516_28_plop' }, ...opened(1, CAUGHT)]);
    this.empties('tub', 1);
  }
  /** Behind the books the wall gives way, but not through them. */
  private async breakThrough() {
    const [shelf, pig] = [this.find('shelf'), this.find('pig')];
    const hammer = this.find('hammer').the(Draggable);
    hammer.accepts = () => shelf.x > 100;
    // The wall begins right behind the pig: what is held against that isn't for the wall.
    hammer.hits = (tool, place, finger) =>
      HITS.boxes(tool, place) && (place === pig || ![middle(tool.worldBox()), finger].some((at) => holds(pig.worldBox(), at)));
    await this.dropped('hammer');
    await this.perform([{ who: 'crack', look: 'hole', sound: 'lv516_28_break' }, { who: 'sofa', shown: true }, ...opened(8, CAUGHT)]);
    this.empties('crack', 8);
  }
}
register({ Level_516_28 });
