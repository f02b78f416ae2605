import { Figure } from 'art/components';
import { type Node, type Point, register } from 'engine';
import { HITS } from 'kits/drag/hits';
import { thingAt } from 'kits/drag/thingAt';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { FindLevel, type Finds } from 'kits/find/FindLevel';
import type { Verdict } from 'kits/story/Bystanders';
import type { Cue } from 'kits/story/cues';
import type { Answers, Who } from 'kits/story/StoryLevel';
import { poke } from 'kits/story/Ticklish';
import { onTap } from 'kits/story/taps';
import { write } from 'kits/story/write';

/** What is written below the stream when a fraud is found, and how many watch by then. */
const COMMENTS: Readonly<Record<number, string>> = {
  1: '蝙蝠咬钩了！',
  2: '鬼字都不会写？',
  3: '这鬼比我有钱',
  4: '这心跳考过十级吧',
  5: '他真睡着了……',
  6: '眼睛该换电池了',
  7: '奶奶，给我留一口',
  8: '祖宗上墙全靠梯子',
  9: '半夜？我刚吃完午饭',
  10: '鬼哭还带回声？',
};
const VIEWERS = [12, 58, 233, 666, 1314, 3820, 8888, 17000, 36000, 72000, 99999];

/** Whose trick is seen by day alone, and its number; a ray of that day is as good. */
const BY_DAY = {
  lady: 7,
  leak: 7,
  ancestor: 8,
  frame: 8,
  leak8: 8,
  'night/clock': 9,
  moon: 9,
  leak9: 9,
  'night/vase': 10,
  wail: 10,
  leak10: 10,
} as const;
/** What gives somebody away who is still shut in, and where he is. */
const TRACES = { cable: 'coffin', socket: 'coffin', thumps: 'wall' } as const;

const SQUEAK: Cue = { who: 'hammer', seems: 'squeaking', sound: 'lv306_1_squeak', wait: 0.4 };

/** A stream from a haunted manor in which all is false but the ghost who films it. */
export class LevelCtrl_306_1 extends FindLevel {
  override music = 'lv306_1_2';
  override findSound = 'lv306_1_3';
  /** The family has been caught, and he is frightened: none of them laughs. */
  override isSad = true;
  private count = 0;

  override finds: Finds = {
    1: { who: 'bat', look: 'caught', how: 'jelly' },
    2: [
      { who: 'drop', shown: true, to: { x: 16, y: -142 }, seconds: 0.4, ease: 'quadIn' },
      { who: 'drop', shown: false },
      { who: 'chip', clip: 'jelly' },
    ],
    3: { who: 'hand', look: 'grabs', how: 'jelly' },
    4: { who: 'drum', clip: 'jelly', sound: 'lv306_1_drum' },
    5: { who: 'sleeper', clip: 'jelly' },
    6: { who: 'torch_6', clip: 'jelly' },
    // She is no taller by night: what would look out above her goes.
    7: [
      { who: 'lady', clip: 'fadeOut', meanwhile: true },
      { who: 'ladyByDay', mood: 'shocked' },
    ],
    8: { who: 'ancestorByDay', mood: 'shy' },
    9: { who: 'moon', clip: 'jelly' },
    10: [
      { who: 'wail', clip: 'fadeOut', meanwhile: true },
      { who: 'howler', mood: 'shocked' },
    ],
  };
  override asides: Answers = {
    spider: [{ who: 'spider', clip: 'shake' }],
    candle: [
      [
        { who: 'candle', look: 'out' },
        { who: 'smoke', clip: 'fadeIn', wait: 1 },
        { who: 'smoke', clip: 'fadeOut' },
      ],
      { who: 'candle', look: 'lit' },
    ],
    catEyes: [{ who: 'catEyes', clip: 'jelly', sound: 'lv306_1_cat' }],
    charmer: [{ who: 'charmer', strikes: 'hide' }],
    // Nobody holds that phone, but somebody films with it: the glass shows who.
    mirror: [
      [
        { who: 'mirror', clip: 'jelly', sound: 'lv306_1_shutter', meanwhile: true },
        { who: 'glass', clip: 'jump' },
      ],
    ],
  };
  override wrongTries: Answers = {
    portrait: [{ who: 'ancestor', mood: 'asleep' }],
  };

  override async play() {
    this.node.on('found', this.comment, this);
    this.onMiss('hammer', (place) => {
      void this.perform(SQUEAK);
      const no = place && this.ghostAt(place);
      if (place && no && !this.hasFound(no)) this.unmasks(place, no);
      if (place) this.strikesAt(place);
    });
    onTap(this.find('glass'), this, ({ point }) => this.seesThrough(point), { sound: '' });
    for (const [trace, cover] of Object.entries(TRACES))
      this.onTap(trace, () => this.find(cover).the(Cover).isOpen || this.reply({ who: 'hammer', clip: 'jump' }));
    for (const [ghost, no] of Object.entries(BY_DAY)) this.onTap(ghost, () => this.hasFound(no) || this.reply({ who: 'glass', clip: 'jump' }));
    // Who is seen in the glass has yet to be tapped.
    this.beckon({
      bath_7: { who: 'ladyByDay', clip: 'jelly' },
      ladder_8: { who: 'ancestorByDay', clip: 'jelly' },
      clock_9: { who: 'lamp', clip: 'jelly' },
      howls_10: { who: 'howler', clip: 'jelly' },
    });
    this.guide('glass', { to: 'leak' });
    await this.allFound();
    this.decide('won');
    await this.settled();
    await this.perform([
      { who: 'comment', clip: 'fadeOut' },
      { who: 'charmer', mood: 'puzzled', wait: 1 },
      { who: 'charmer', mood: 'scared', wait: 0.6 },
    ]);
    await this.poster('selfie', { sound: 'lv306_1_shutter' });
    this.win();
  }

  /** The number of what is seen by day alone. */
  private ghostAt(place: Node): number | undefined {
    return Object.entries({ ...BY_DAY, portrait: 8 }).find(([ghost]) => this.find(ghost) === place)?.[1];
  }
  /** A blow at the air frightens him as much as one that finds somebody out. */
  override stir(_: Verdict, what: Who): void {
    super.stir('sad', what);
  }
  /** Whoever strikes at a trace sees where it leads; a fraud that needs no tool is found out by one, too. */
  private strikesAt(place: Node): void {
    const [, cover] = Object.entries(TRACES).find(([trace]) => this.find(trace) === place) ?? [];
    if (cover && !this.find(cover).the(Cover).isOpen) void this.clip(cover, 'shake');
    if (place.get(SpotCom)) this.discover(place);
  }
  /** Who can't be broken may be seen through; and who is seen in the glass already is found out by a blow, too. */
  private unmasks(ghost: Node, no: number): void {
    const glass = this.find('glass');
    const seen = this.find('day')
      .all(SpotCom)
      .find(({ id, enabled }) => enabled && id === no);
    if (seen && HITS.on(glass, ghost, glass.toWorld())) this.discover(seen.node);
    else void this.clip('glass', 'jump');
  }
  /** By day the bat, the writing and the hand are where they were: whoever taps them in the glass means them. Whoever films there wants no fuss, and all else gives a little. */
  private seesThrough(point: Point): void {
    const seen = this.find('night')
      .all(SpotCom)
      .find(({ isFind, node }) => !isFind && node.isActiveInTree && node.holds(point));
    if (!this.find('glass').holds(point)) return;
    const thing = thingAt(this.find('day'), point);
    if (seen) this.discover(seen.node);
    else if (thing === this.find('filmer') || thing === this.find('films')) void this.reply({ who: 'filmer', clip: 'shake', feels: 'cheeky' });
    else if (thing) poke(thing);
  }

  private comment(id: number): void {
    this.count += 1;
    write(this.find('viewers'), `${VIEWERS[this.count]}`);
    write(this.find('comment'), COMMENTS[id] ?? '');
    void this.clip('comment', 'popIn');
    this.find('charmer').the(Figure).mood = this.count < 4 ? 'scared' : this.count < 8 ? 'shy' : 'crying';
  }
}
register({ '306_LevelCtrl_1': LevelCtrl_306_1 });
