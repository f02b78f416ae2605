import type { Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** What a find does in its picture, and what she says to it. The number's first digit is the page. */
interface Job {
  readonly does: Reaction;
  readonly says?: Line;
}
const changes = (page: number, costume: 'police' | 'worker' | 'flashy'): Reaction => [
  { who: `bomb_${page}`, clip: 'puffs', sound: 'lv316_transition2', meanwhile: true },
  { wait: 0.3 },
  { who: `role_${page}`, costume, mood: 'smug', clip: 'jelly' },
];
const appears = (who: string, sound = 'lv316_findS_2'): Reaction => [{ who, clip: 'popIn', sound }];

export const jobs: Readonly<Record<number, Job>> = {
  11: {
    does: [
      { who: 'nan_11', clip: 'popIn', sound: 'lv316_14_whistle', meanwhile: true },
      { who: 'geese', clip: 'jump' },
      { who: 'role_1', mood: 'furious', pose: 'hips', says: lines.item_11 },
      { who: 'nan_11', look: 'quiet' },
    ],
  },
  12: { does: changes(1, 'police') },
  13: {
    does: [
      ...appears('nan_13', 'lv316_14_horn'),
      { who: 'jam', clip: 'shake', sound: 'lv316_plank', meanwhile: true },
      { who: 'role_1', pose: 'block', mood: 'angry' },
    ],
    says: lines.item_13,
  },
  14: { does: [...appears('nan_14'), { who: 'geese', to: { x: 20 }, seconds: 0.8 }] },
  // Whom she means comes along, with his gong.
  15: {
    does: [
      { who: 'fin_1', shown: true, from: { x: 227 }, sound: 'lv316_step' },
      { who: 'role_1', mood: 'laughing', pose: 'point' },
    ],
    says: lines.item_15,
  },
  21: {
    does: [
      ...appears('nan_21'),
      // At the map, and then again at the wall, where she is to drill.
      { who: 'role_2', facing: 'left', mood: 'smug', pose: 'point', says: lines.item_21 },
      { who: 'role_2', facing: 'right' },
    ],
  },
  22: {
    does: [
      { who: 'nan_22', clip: 'popIn', sound: 'lv316_14_drill', meanwhile: true },
      { who: 'lamp', clip: 'wobble', meanwhile: true },
      { who: 'role_2', mood: 'laughing', pose: 'point', says: lines.item_22 },
      { who: 'nan_22', look: 'still' },
    ],
  },
  23: {
    does: [
      { who: 'nan_23', clip: 'fadeIn', sound: 'lv316_brush' },
      // Hands on her cheeks would hide them behind the drill.
      { who: 'role_2', mood: 'love', pose: 'hips' },
    ],
  },
  24: { does: changes(2, 'worker') },
  25: {
    does: [
      { who: 'nan_25', clip: 'popIn', meanwhile: true },
      { who: 'role_2', mood: 'angry', pose: 'hips' },
    ],
    says: lines.item_25,
  },
  31: { does: [...appears('nan_31'), { who: 'role_3', mood: 'winking', pose: 'wave' }], says: lines.item_31 },
  32: {
    does: [
      { who: 'nan_32', clip: 'popIn', sound: 'lv316_scatter' },
      { who: 'role_3', mood: 'weepy', says: lines.item_32 },
      { who: 'role_3', mood: 'smug' },
    ],
  },
  33: {
    does: [
      { who: 'nan_33', clip: 'fadeIn', sound: 'lv316_findS_2' },
      // He bows in it, or as soon as he is there.
      { who: 'assistant', clip: 'nod', meanwhile: true },
    ],
  },
  34: { does: [...changes(3, 'flashy'), { who: 'topHat', clip: 'drop' }] },
  35: {
    does: [
      { who: 'petals', shown: true, sound: 'lv316_successS' },
      { who: 'role_3', mood: 'laughing', pose: 'curtsy' },
    ],
    says: lines.item_35,
  },
};
/** What lies ready on a page, and where it is needed. */
export const TOOLS = { handkerchief: 'roadSign', hammer: 'bulge', goldLeaf: 'monkeyCard' } as const;
/** What else can be tapped. Where something has to be done, its tool stirs. */
export const asides: Answers = {
  ...Object.fromEntries(
    Object.entries(TOOLS).map(([tool, place]) => [
      place,
      [
        [
          { who: place, clip: 'jelly', meanwhile: true },
          { who: tool, clip: 'beat' },
        ],
      ],
    ]),
  ),
  ox: [
    [
      { who: 'ox', clip: 'shake', sound: 'lv316_14_ox', meanwhile: true },
      { who: 'roadSign', clip: 'beat' },
    ],
  ],
  assistant: [{ who: 'assistant', clip: 'nod', sound: 'lv316_findS_2' }],
};
/** Four things that are given to each of them. */
export const ICONS = [11, 12, 13, 14, 21, 22, 23, 24, 31, 32, 33, 34] as const;
/** Their first digit tells it. */
export const pageOf = (id: number): number => Math.floor(id / 10) - 1;
/** So many finds make a page. */
export const ENOUGH = 5;
export const greetings = [lines.start_1, lines.start_2, lines.start_3] as const;
export const farewells = [lines.end_1, lines.end_2, lines.end_3] as const;
