/*
 * Holds what a tap sets off, as lists of cues that name nodes of the scene. Reactions to the eight
 * spots are keyed by number, asides by the name of the node. A slash leads from a node to its
 * child: 'crab_1/trace' is the sprite `trace` inside the figure crab_1 in guests.tsx, so a name
 * changed there has to change here too. `play` then takes the level from the first hint to the
 * win.
 */
import { register } from 'engine';
import type { Finds } from 'kits/find/FindLevel';
import { LevelCtrl_PanoramaFind } from 'kits/find/PanoramaFind';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** The flower gives itself away, the cheeks are full, and there is an excuse. */
const caught = (who: string, line: keyof typeof lines, ...flower: readonly Cue[]): Reaction => [
  { who, mood: 'stuffed', sound: 'lv77_32_stamp', meanwhile: true },
  ...flower.map((cue) => ({ ...cue, meanwhile: true })),
  { who, says: lines[line] },
  { who, mood: 'shy', meanwhile: true },
];
/**
 * For flowers that turn into something else: swapped('melon_2') hides melon_2/trace and pops in
 * melon_2/last. It needs a guest with a `last` in guests.tsx. Ink and toadstool have one too but
 * keep their trace, so there the second picture joins the first.
 */
const swapped = (who: string): readonly Cue[] => [
  { who: `${who}/trace`, shown: false },
  { who: `${who}/last`, clip: 'popIn' },
];

/** One more flower. */
const GIVES: readonly Reaction[] = [
  [
    { who: 'girl', strikes: 'offer', meanwhile: true },
    { who: 'gift', clip: 'popIn', wait: 0.8 },
    { who: 'gift', clip: 'popOut' },
  ],
];

/** Half of the guests at this golden wedding have asked themselves. */
export class LC_77_32 extends LevelCtrl_PanoramaFind {
  /**
   * Each key is the number at the end of the spot's name and also the key of its excuse in
   * lines.ts. The dog is written out because he changes his look, not his mood; his yo-yo rises to
   * -50 and returns to 38, the height guests.tsx gives it.
   */
  override finds: Finds = {
    1: caught('crab_1', 1, { who: 'crab_1/trace', to: { x: 150, y: -70, angle: 30 }, seconds: 2 }),
    2: caught('melon_2', 2, ...swapped('melon_2')),
    3: caught('lamp_3', 3, { who: 'lamp_3/trace', to: { opacity: 110 } }),
    4: caught('star_4', 4, ...swapped('star_4')),
    5: caught('tomato_5', 5, { who: 'tomato_5/trace', to: { y: -120, angle: 40 }, seconds: 1.4, ease: 'quadIn' }),
    6: caught('ink_6', 6, { who: 'ink_6/last', clip: 'popIn' }),
    7: caught('toadstool_7', 7, { who: 'toadstool_7/last', clip: 'popIn' }),
    8: [
      { who: 'yoyo_8', look: 'startled', sound: 'lv77_32_stamp', meanwhile: true },
      { who: 'yoyo_8/trace', to: { y: -50 }, seconds: 0.4 },
      { who: 'yoyo_8/trace', to: { y: 38 }, seconds: 0.4, meanwhile: true },
      { who: 'yoyo_8', says: lines[8] },
      { who: 'yoyo_8', look: 'sits' },
    ],
  };
  /**
   * Greedy, board, girl and bouquet hold a list of whole reactions, hence the extra brackets; the
   * others are a single list of cues. Greedy's flowers pop in again and the thief goes back to
   * -400, where scene.tsx puts him, so both can be played again.
   */
  override asides: Answers = {
    ...Object.fromEntries(['hen', 'hen2', 'chick', 'chick2'].map((who) => [who, [{ who, clip: 'jump' }]])),
    packet: [{ who: 'packet', clip: 'wobble', sound: 'lv77_32_packet' }],
    grandpa: [
      { who: 'grandpa', says: lines.count },
      { who: 'grandpa', strikes: 'think' },
    ],
    granny: [
      { who: 'granny', says: lines.married },
      { who: 'granny', does: 'jump' },
    ],
    uncle: [{ who: 'uncle', clip: 'breathe', sound: 'lv77_32_snore' }],
    aunt: [{ who: 'aunt', mood: 'happy', strikes: 'showLeg' }],
    goose: [{ who: 'goose', clip: 'shake', sound: 'lv77_32_goose' }],
    greedy: [
      [
        { who: 'greedy/more0', clip: 'popOut', meanwhile: true },
        { who: 'greedy/more1', clip: 'popOut', meanwhile: true },
        { who: 'greedy', mood: 'scared', wait: 1 },
        { who: 'greedy/more0', clip: 'popIn', meanwhile: true },
        { who: 'greedy/more1', clip: 'popIn' },
      ],
    ],
    board: [
      [
        { who: 'thief', to: { x: -40 }, seconds: 0.35, sound: 'lv77_32_grab' },
        { who: 'loot', shown: true, wait: 0.45 },
        { who: 'thief', to: { x: -400 }, seconds: 0.4 },
        { who: 'loot', shown: false },
      ],
    ],
    girl: GIVES,
    bouquet: GIVES,
  };

  /**
   * The order matters: the search has to end before the poster, the node `end` of ending.tsx, is
   * shown, and the win comes last.
   */
  override async play() {
    this.guide('crab_1/trace');
    await this.search();
    await this.poster('end', { sound: 'lv77_32_packet' });
    this.win();
  }
}
register({ LC_77_32 });
