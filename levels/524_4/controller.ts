import { Figure } from 'art/components';
import { type Bubble, link, type Node } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { type Answers, StoryLevel } from 'kits/story/StoryLevel';
import { caught, leaving } from './ending';
import { leveltextdata as lines } from './lines';
import { Packing } from './Packing';

type Remark = readonly [who: string, line: Line];
/** What is said the first time that something is done, by case. */
const REMARKS: readonly Readonly<Record<string, Remark>>[] = [
  {
    'cat_1 folded': ['maps/niece', lines.never],
    'cat_0 folded': ['maps/granny', lines.hidden],
    'cat_0 foldedEmpty': ['maps/granny', lines.empty],
    'cat_2 packed': ['maps/granny', lines.water],
  },
  {
    'cat_7 joined': ['maps/granny', lines.dumplings],
    'cat_8 joined': ['maps/granny', lines.pickles],
    'cat_9 joined': ['maps/granny', lines.friends],
    'cat_6 packed': ['maps/niece', lines.snores],
  },
];
/** How she who has to carry it sees one thing after the other go in. */
const TAKES_IT = ['sad', 'scared', 'weepy'] as const;
/** What else somebody makes of it for a moment, each time. */
const ASIDES: Readonly<Record<string, Reaction>> = {
  'cat_1 packed': [
    { who: 'map1/items/cat_1', clip: 'shake', meanwhile: true },
    { who: 'maps/niece', feels: 'shocked', strikes: 'plead', wait: 1.4 },
  ],
  'cat_6 packed': [
    { who: 'maps/granny', feels: 'cheeky', strikes: 'hush', meanwhile: true },
    { who: 'map2/items/cat_6/snoring', clip: 'heard', sound: 'lv524_4_snore' },
    { who: 'map2/items/cat_6/snoring', clip: 'heard', sound: 'lv524_4_snore' },
  ],
};
/** These are heard out before anything else can be touched. */
const HEARD_OUT = ['cat_2 packed', 'cat_6 packed'];

/** The zip does what it can; the rest is done by hand. */
const shutting = (map: string): Reaction => [
  { who: `${map}/lid`, clip: 'falls', sound: 'lv524_4_zip' },
  ...(map === 'map2'
    ? [
        { who: `${map}/puller`, shown: true, to: { x: 190 }, seconds: 0.7, ease: 'quadOut' as const },
        { who: `${map}/puller`, clip: 'shake' },
      ]
    : []),
  { who: `${map}/hand`, clip: 'pats', meanwhile: true },
  { wait: 0.26 },
  { who: `${map}/lid`, clip: 'bulge', sound: 'lv524_4_pat', wait: 0.37 },
  { who: `${map}/lid`, clip: 'bulge', sound: 'lv524_4_pat', wait: 0.4 },
];

/** Granny packs, and Grandpa has found a way to save the fare. */
export class lv524_4_LevelCtrl extends StoryLevel {
  override timeUp: Reaction = [{ who: 'busShadow', shown: true, to: { x: -1300 }, seconds: 0.9, sound: 'lv524_4_horn' }];
  /** It is empty; its owner is in the blanket. */
  override asides: Answers = {
    'maps/purse': [
      [
        { who: 'maps/purse', clip: 'shake', meanwhile: true },
        { who: 'map2/items/cat_6', clip: 'hop' },
      ],
    ],
  };
  maps = link();
  startScene = link();
  lvindex = 0;
  /** So much has been put in so far. */
  private burden = 0;
  /** What has been said already. */
  private readonly dialogdata = new Set<string>();

  override async play() {
    await this.input.during(this.say('startScene/role2', lines.little));
    void this.clip(this.startScene, 'fadeOut');
    this.maps.active = true;
    this.initMap();
    // When the stop has faded: the hand would make way for what stood there.
    this.guide('map1/items/cat_2', { to: 'map1/aim', hint: 'gudiehint', after: 0.6 });
    await this.packed();
    this.lvindex = 1;
    this.initMap();
    await this.packed();
    this.maps.active = false;
    this.find('end').active = true;
    await this.perform([...leaving, ...caught]);
    await this.finale({ on: 'poster', cast: 'all' });
    this.win();
  }
  private get map(): Node {
    return this.find(`map${this.lvindex + 1}`);
  }
  private initMap(): void {
    for (const name of ['map1', 'map2']) this.find(name).active = name === this.map.name;
    // Somebody who sat below the table has found a warmer place.
    this.find('maps/miser').active = !this.lvindex;
    this.find('maps/purse').active = !!this.lvindex;
    for (const event of ['folded', 'foldedEmpty', 'joined', 'packed'])
      this.map.on(event, ({ source }: Bubble) => void this.playDialog(`${source.name} ${event}`), this);
    this.map.on('settled', this.pointAtNext, this);
    this.map.on('unready', ({ source }: Bubble) => this.guide(source), this);
    this.pointAtNext();
  }
  private pointAtNext(): void {
    const [what, to] = this.map.the(Packing).next() ?? [];
    if (what) this.pointPanelAt(what, to ?? undefined);
  }
  private async playDialog(what: string): Promise<void> {
    this.pointAtNext();
    if (what.endsWith('packed')) this.find('maps/niece').the(Figure).mood = TAKES_IT[this.burden++ % TAKES_IT.length] ?? 'sad';
    void this.perform(ASIDES[what] ?? []);
    const remark = REMARKS[this.lvindex]?.[what];
    if (!remark || this.dialogdata.has(what)) return;
    this.dialogdata.add(what);
    const said = this.say(...remark);
    if (HEARD_OUT.includes(what)) await this.input.during(said);
  }
  /** Settles in the dark, when it is full and shut. */
  private async packed(): Promise<void> {
    await new Promise<void>((resolve) => this.map.onNext('full', () => resolve(), this));
    if (this.lvindex) this.decide('won');
    await this.input.during(this.shut());
  }
  private async shut(): Promise<void> {
    await this.silence();
    await this.perform(shutting(this.map.name));
    await this.blackout();
  }
}
