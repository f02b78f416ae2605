/*
 * Tells, as plain data, what is seen and heard after a move; the controller decides which piece is
 * played and when. paid is used twice: things.tsx spreads its entries into the targets, and the
 * controller loops over its keys. When the last coin is spent, LEAKS is searched from the top, and
 * the first place that still takes a coin supplies the scene, so of two open places the earlier
 * one is shown. who names a node in the scene, and a node renamed there has to be renamed here.
 */
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { glass } from './drawings';
import { leveldialogData as lines, THIRSTY } from './lines';

/**
 * The number is a position in the script, so says(8) is the line about the tunnel. as const makes
 * the result a pair of speaker and line instead of a loose array.
 */
const says = (line: number) => ['meizi', lines[line]] as const;
/**
 * The unions admit just the moods and gestures used in paid, so a misspelt one fails to compile.
 */
const feels = (mood: 'smug' | 'laughing' | 'love' | 'happy' | 'cheeky' | 'winking', strikes: 'cheer' | 'hips' | 'wave' | 'hush' | 'think') =>
  ({ who: 'meizi', mood, strikes, meanwhile: true }) as const;

/** What a coin does in each place. */
export const paid = {
  floor: { sound: 'lv623_nails', does: [feels('smug', 'hips')], says: says(8) },
  surface: { sound: 'lv623_cloth', does: [feels('happy', 'wave')], says: says(7) },
  hole: { sound: 'lv623_nails', does: [feels('cheeky', 'think')], says: says(10) },
  door: { sound: 'lv623_nails', does: [feels('winking', 'hush')], says: says(6) },
  water: { sound: 'lv623_water', does: [feels('happy', 'cheer')], says: says(9) },
  tele: { sound: 'lv623_kiss', does: [feels('love', 'think')], says: says(11) },
  rug: { sound: 'lv623_water', does: [feels('laughing', 'cheer')], says: says(4) },
  pillow: { sound: 'lv623_cloth', does: [feels('smug', 'cheer')], says: says(3) },
  phone: { sound: 'lv623_cloth', does: [feels('cheeky', 'wave')], says: says(2) },
  cake: { sound: 'lv623_eat', does: [feels('cheeky', 'hips')], says: says(1) },
  pyjamas: { sound: 'lv623_cloth', does: [feels('love', 'hips')], says: says(5) },
  window: { sound: 'lv623_nails', does: [feels('laughing', 'wave')], says: says(12) },
} as const;

/**
 * Keys are the places or things a wrong move involves. crack answers a coin, since it takes the
 * hammer to open it; chuizi answers the hammer tried on a place for coins; meizi serves for drops
 * on herself and for whatever strays onto the bed or the floor, because the controller refuses
 * those in her name.
 */
export const refusals: Answers = {
  crack: [
    [
      { who: 'spoon', clip: 'shake', sound: 'lv623_scrape', meanwhile: true },
      { who: 'chuizi', clip: 'jump', meanwhile: true },
      { who: 'meizi', mood: 'puzzled' },
    ],
  ],
  // Empty.
  water: [[{ who: 'meizi', mood: 'shocked', wait: 0.6 }]],
  meizi: [{ who: 'meizi', mood: 'bored', strikes: 'think', sound: 'lv623_eat' }],
  // Boards are what her coins buy. She is scared anyway: so she gets cross, and the spoon tells where the hammer belongs.
  chuizi: [
    [
      { who: 'spoon', clip: 'shake', sound: 'lv623_scrape', meanwhile: true },
      { who: 'meizi', strikes: 'hush', mood: 'angry' },
    ],
  ],
  any: [[{ who: 'meizi', strikes: 'shrug', mood: 'puzzled' }]],
};

/** Who floats there is glad of every touch, also behind boards. */
export const knocks: readonly Reaction[] = [[{ who: 'datou/father', mood: 'love', strikes: 'wave', sound: 'lv623_knock' }]];

/**
 * Played ahead of whichever scene LEAKS supplies, so the scenes need not each begin by frightening
 * her.
 */
export const listens: Reaction = [{ who: 'meizi', mood: 'scared', meanwhile: true }];
/** What wakes her, if it has been left open: in the order in which she should have thought of it. */
export const LEAKS: readonly (readonly [place: string, scene: Reaction])[] = [
  [
    'hole',
    [
      { who: 'crack', shown: false, meanwhile: true },
      { who: 'hole', shown: true, sound: 'break' },
      { who: 'den', look: 'dark', meanwhile: true },
      { who: 'girl', clip: 'popIn' },
      { who: 'girl', to: { x: 60, y: 120, angle: -20 }, seconds: 0.4 },
    ],
  ],
  [
    'window',
    [
      { who: 'datou', clip: 'shake', sound: 'lv623_knock' },
      { who: 'datou', shown: false },
      { who: 'pane', look: 'broken', sound: 'glassBreak' },
      { who: 'husband', clip: 'popIn' },
    ],
  ],
  [
    'water',
    [
      { who: 'guizimen', shown: false, sound: 'openBox' },
      { who: 'meizi', mood: 'dizzy', pose: 'wave', wears: { hold: { R: glass } }, clip: 'wobble' },
      { who: 'meizi', says: lines[THIRSTY] },
    ],
  ],
  [
    'door',
    [
      { who: 'doorleaf', look: 'broken', how: 'jelly', sound: 'break' },
      { who: 'boy', clip: 'popIn' },
    ],
  ],
  [
    'floor',
    [
      { who: 'floor', clip: 'popOut', sound: 'lv316_plank' },
      { who: 'pack', clip: 'jump', shown: true, sound: 'lv623_dog', wait: 1.2 },
    ],
  ],
];

/** If she has them, she has gone to bed in them. */
export const inSilk: Reaction = [
  { who: 'pyjamas', shown: false },
  { who: 'meizi', wears: { dyes: { main: 'pink', legs: 'pink' } } },
];

/**
 * Serves twice: as the controller's timeUp and as a part of scare. It has to stand above scare,
 * which spreads it while the module loads. A night lost for want of water skips scare and so does
 * not play this.
 */
export const allInBed: Reaction = [{ who: 'star', shown: true, sound: 'lv623_snore' }];
/** 妈——！ */
export const scare: Reaction = [
  { who: 'meizi', mood: 'shocked', pose: 'cheer', meanwhile: true },
  { who: 'scare', clip: 'popIn', sound: 'sound_jiao', wait: 1 },
  { who: 'scare', shown: false },
  ...allInBed,
  { wait: 2 },
];

/** Nobody calls. */
export const silence: Reaction = [
  { who: 'meizi', mood: 'asleep', sound: 'lv623_tick', wait: 1.2 },
  { who: 'meizi', mood: 'bored', sound: 'lv623_tick', wait: 0.8 },
];

/** One blow, and whoever is behind it looks out. */
export const hammers: Reaction = [
  { who: 'blow', shown: true, to: { angle: 70 }, seconds: 0.3, ease: 'backIn' },
  { who: 'blow', shown: false, meanwhile: true },
  { who: 'crack', shown: false, meanwhile: true },
  { who: 'meizi', mood: 'shocked', strikes: 'bow', meanwhile: true },
  { who: 'hole', clip: 'popIn', sound: 'break' },
];
