import { type Point, register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines, type Who } from './lines';
import { TOUR } from './tour';

/** What they look like when they are found. */
const CAUGHT: Readonly<Record<Who, Cue>> = {
  1: { clip: 'wobble' },
  2: { mood: 'angry' },
  3: { mood: 'laughing' },
  4: { mood: 'cheeky' },
  5: { mood: 'scared' },
  6: { mood: 'furious' },
  7: { mood: 'winking' },
  8: { mood: 'shy' },
  9: { mood: 'smug', strikes: 'point' },
  10: { mood: 'stuffed' },
};
/** The answer hangs on the flag, and can be heard. */
const answers = (name: string): readonly [number, Reaction] => {
  const no = Number(name.split('_')[1]) as Who;
  return [
    no,
    [
      { sound: 'lv77_45_flag', wait: 0.2 },
      { who: name, sound: lines[no].clip, ...CAUGHT[no], meanwhile: true },
      { who: 'girl', mood: no % 2 ? 'angry' : 'happy', strikes: no % 2 ? 'point' : 'cheer', sound: 'lv77_45_click' },
    ],
  ];
};

/** Whoever is touched in a crowd touches the next one. */
const hops = (who: string): Answers => ({
  [who]: [
    [
      { who, to: { y: 24 }, seconds: 0.12 },
      { who, to: { y: 0 }, seconds: 0.2, ease: 'quadIn' },
    ],
  ],
});

/** The only one who stays with the group is the guide, and she is eight. */
export class LC_77_45 extends LevelCtrl_PanoramaFind {
  override finds: Finds = Object.fromEntries(Object.keys(TOUR).map(answers));
  override asides: Answers = {
    // All duck, or look round.
    balloon: [
      [
        { who: 'balloon', look: 'popped', sound: 'lv77_45_pop', meanwhile: true },
        { who: 'queue', to: { y: -34 }, seconds: 0.15 },
        { who: 'queue', to: { y: 0 }, seconds: 0.5 },
        { who: 'balloon', shown: false },
      ],
    ],
    ...hops('crowd'),
    ...hops('queue'),
    chick: [{ who: 'chick', clip: 'jump', sound: 'lv77_45_chick' }],
    sign: [
      { who: 'sign', look: 'five', how: 'jelly' },
      { who: 'sign', look: 'four', how: 'jelly' },
    ],
    bananas: [{ who: 'bananas', clip: 'wobble', sound: 'lv306_button' }],
    builder: [{ who: 'builder', clip: 'jelly' }],
    // She has found the wrong word already.
    stone: [{ who: 'typo_9', strikes: 'point' }],
  };

  override async play() {
    this.standBefore('land', 'girl');
    this.guide('sleeper_1/trace');
    await this.search();
    await this.perform([
      { who: 'girl', mood: 'laughing', strikes: 'cheer', meanwhile: true },
      { who: 'girl', says: lines.all, wait: 1 },
    ]);
    await this.poster('end', { sound: 'lv77_45_crowd' });
    this.win();
  }
  /** Whoever brings them to her has found them, too. */
  protected override isHome(point: Point): boolean {
    return super.isHome(point) || this.find('girl').feels(point);
  }
}
register({ LC_77_45 });
