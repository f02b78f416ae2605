import type { Figure } from 'art/components';
import type { Point } from 'engine';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { KNOCKS, LOST, levelData as lines } from './lines';

const says = (line: number) => ['host', lines[line]] as const;
/** He has believed it himself by now. */
const presents = (mood: Figure['mood'], strikes: Figure['pose']) => ({ who: 'host', mood, strikes, meanwhile: true }) as const;

/** What a label makes of each mess. */
export const shows = {
  dishes: { sound: 'lv620_plates', does: [presents('scared', 'hush')], says: says(9) },
  cabinet: { sound: 'lv620_right', does: [presents('shocked', 'point')], says: says(1) },
  bucket: { sound: 'lv620_drop', does: [presents('love', 'wave')], says: says(3) },
  cables: { sound: 'lv620_right', does: [presents('puzzled', 'crossed')], says: says(5) },
  zombie: { sound: 'lv620_bird', does: [{ who: 'xiaoshetou', shown: true }, presents('cheeky', 'salute')], says: says(6) },
  pot: { sound: 'lv620_smoke', does: [{ who: 'xiaoshetou', shown: false }, presents('smug', 'think')], says: says(7) },
  laundry: { sound: 'lv620_right', does: [presents('laughing', 'cheer')], says: says(2) },
  sock: { sound: 'lv620_right', does: [presents('winking', 'hips')], says: says(8) },
  fridge: { sound: 'lv620_right', does: [presents('weepy', 'block')], says: says(4) },
} as const;
export type Mess = keyof typeof shows;
export const MESSES = Object.keys(shows) as Mess[];

/** Once the cabinet is open. */
export const laterRefusals: Answers = {
  ...Object.fromEntries(MESSES.map((mess) => [mess, [{ who: `${mess}/after/sold`, clip: 'flips' }]])),
  host: [{ who: 'host', mood: 'smug', strikes: 'proud' }],
  // That drips into the bucket: there it can be shown.
  leak: [{ who: 'bucket', clip: 'jump' }],
};
/** What is shut takes no label: that only opens it. */
export const refusals = (open: () => void): Answers => ({
  ...laterRefusals,
  cabinet: [[{ who: 'wardrobe', sound: 'lv620_knock', meanwhile: true }, open]],
});

/** Where is it, the work of art? */
export const searches: Reaction = [
  { who: 'search', clip: 'fadeIn', meanwhile: true },
  { who: 'search', to: { x: 150 }, ease: 'sineInOut' },
  { who: 'search', to: { x: -60 }, ease: 'sineInOut' },
  { who: 'search', clip: 'fadeOut' },
  { who: 'search', to: { x: -190 }, seconds: 0 },
];

/** 开馆. */
export const opened = {
  sound: 'lv620_openDoor',
  does: [{ who: 'host', mood: 'scared', strikes: 'plead', meanwhile: true }],
  says: ['heiwuchang', lines[KNOCKS]],
} as const;

/** Nobody has opened, and he has a key. */
export const tooLate: Reaction = [
  { who: 'host', mood: 'shocked', pose: 'plead', meanwhile: true },
  { who: 'boss', shown: true, pose: 'hips', meanwhile: true },
  { who: 'leaf', clip: 'fadeOut', sound: 'lv620_openDoor' },
];

/** He looks at everything, left and right, as long as two seconds last. */
export const walksIn: Reaction = [
  { who: 'leaf', clip: 'fadeOut', meanwhile: true },
  { who: 'boss', shown: true, to: { x: 30, y: -300, scale: 0.95 }, move: 'walk', seconds: 2 },
  { who: 'boss', pose: 'hips', move: null },
];
/** He has found the one thing without a label, runs up to it and points: it must not vanish behind him. */
export const found = (mess: Mess, { x, y }: Point): Reaction => {
  const [facing, beside] = x > 100 ? (['right', x - 150] as const) : (['left', x + 150] as const);
  return [
    { who: 'boss', mood: 'furious', move: 'walk', facing, to: { x: beside, y: y - 40 }, seconds: 0.5 },
    { who: 'boss', move: null, strikes: 'point', meanwhile: true },
    { who: mess, clip: 'wobble', sound: 'lv620_scare', wait: 1 },
    { who: 'fail', shown: true, meanwhile: true },
    { who: 'broom', clip: 'popIn' },
    { who: 'critic', says: lines[LOST] },
  ];
};
