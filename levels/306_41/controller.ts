import { Figure } from 'art/components';
import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import { onceThrough } from 'kits/story/InTurn';
import { SOFTLY } from 'kits/story/Speech';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';
import { Ticker } from './Ticker';

/** Seconds from sob to sob. */
const SOB = 5.7;
/** By which the tears rise with each reason. */
const RISE = 13;

/** What handkerchiefs cost, the more he cries. */
const DEARER = onceThrough<Cue>(
  { who: 'price', look: 'p1', how: 'jelly' },
  { who: 'price', look: 'p2', how: 'jelly' },
  { who: 'seller', strikes: 'shrug' },
);

const SPLASH: readonly Cue[] = [{ who: 'fish', clip: 'jump', sound: 'lv306_41_splash' }];

/** His ring has a colour, too, and something hangs on it. */
const SOBS: readonly Reaction[] = [
  [
    { who: 'male', clip: 'jelly', sound: 'lv306_41_2', meanwhile: true },
    { who: 'cord_9/trace', clip: 'jump' },
  ],
];

const remark = (no: keyof typeof lines, ...cues: readonly Cue[]): Reaction => [
  ...cues.map((cue) => ({ ...cue, meanwhile: true })),
  { who: 'male', says: lines[no] },
];

/** The holiday is over, and it is Monday: ten reasons, and all of them are the same. */
export class LevelCtrl_306_41 extends LevelCtrl_PanoramaFind {
  override manner = SOFTLY;
  override findSound = 'lv306_findSpot';
  override isSad = true;
  override closeUps = { 9: 'pass' };
  override finds: Finds = {
    1: remark(1),
    2: remark(2),
    3: remark(3, { who: 'parasol', look: 'shut', how: 'jelly' }),
    4: remark(4, { who: 'card', look: 'back', how: 'jelly', sound: 'lv306_41_paper' }),
    5: remark(5, { sound: 'lv306_41_alarm' }),
    6: [() => this.find('led').the(Ticker).stop(), ...remark(6, { who: 'led', look: 'words' })],
    7: remark(7, { who: 'phone', look: 'overflowing', how: 'jelly', sound: 'lv306_41_buzz' }),
    // He still smiles as it is said of him.
    8: [() => this.once(() => void this.perform({ who: 'bather', look: 'sad', how: 'jelly' }), 1.5), ...remark(8)],
    9: remark(9, { who: 'cord_9/trace', shown: false }),
    10: remark(10, { sound: 'lv306_41_paper' }),
  };
  override asides: Answers = {
    male: SOBS,
    tears: SOBS,
    // Without an answer of her own a tap on her face would be one on the crowd behind her.
    aunt: [{ who: 'aunt', clip: 'jelly', feels: 'shocked' }],
    seller: DEARER,
    price: DEARER,
    reader: [{ who: 'reader', mood: 'weepy', does: 'cry' }],
    fish: SPLASH,
    puddle: SPLASH,
    pigeon: onceThrough<Cue>(
      { who: 'pigeon', to: { x: 640 }, seconds: 1.4, sound: 'lv306_41_bird' },
      { who: 'pigeon', clip: 'jump', sound: 'lv306_41_bird' },
    ),
    umbrellas: [{ who: 'umbrellas', clip: 'wobble' }],
    pupil: [{ who: 'pupil', mood: 'weepy', strikes: 'hide' }],
    vending: [
      { who: 'hanky', clip: 'popIn' },
      { who: 'vending', clip: 'shake' },
    ],
  };

  override async play() {
    const sob = (): void => this.sound('lv306_41_2');
    sob();
    this.every(sob, SOB);
    this.node.on('found', this.rise, this);
    void this.say('aunt', lines.opening);
    this.guide('bag_5');
    await this.search();
    // It swims by wherever the last reason was found.
    const middle = -this.find('picture').x;
    await this.perform([
      { who: 'drifter', to: { x: middle - 420 }, seconds: 0 },
      { who: 'drifter', to: { x: middle + 400 }, seconds: 1.6, meanwhile: true },
      { who: 'train', to: { x: 0 }, seconds: 1.6, ease: 'quadOut', sound: 'lv306_41_train' },
    ]);
    await this.poster('end');
    this.win();
  }
  private rise(): void {
    void this.perform({ who: 'tide', to: { y: -470 + RISE * this.num }, seconds: 1.2, ease: 'sineInOut' });
    this.find('aunt').the(Figure).mood = this.num < 5 ? 'shocked' : 'weepy';
  }
}
register({ '306_41_LevelCtrl': LevelCtrl_306_41 });
