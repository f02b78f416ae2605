/** What she makes of each floor, and what the goods do when they are touched. */
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import type { Item } from './building';
import { lines, more } from './lines';

export const ARRIVES: Readonly<Record<number, Cue>> = {
  10: { who: 'mother', mood: 'sleepy', pose: 'slouch' },
  9: { who: 'mother', mood: 'happy', pose: 'cheer' },
  8: { who: 'mother', mood: 'puzzled', pose: 'think' },
  7: { who: 'mother', mood: 'smug', pose: 'showLeg' },
  6: { who: 'mother', mood: 'bored', pose: 'hips' },
  5: { who: 'mother', mood: 'scared', pose: 'hide' },
  4: { who: 'mother', mood: 'love', pose: 'plead' },
  3: { who: 'mother', mood: 'sleepy', pose: 'lean' },
  2: { who: 'mother', mood: 'stuffed', pose: 'rubBelly' },
};

/** What can be taken: where it is touched, and what goes from there. */
export const FINDS: readonly (readonly [touched: string, item: Item, goes: string])[] = [
  ['floor_10/poem', 'poem', 'floor_10/poem'],
  ['floor_9/lighter', 'lighter', 'floor_9/lighter/flint'],
  ['floor_8/lamp', 'lamp', 'floor_8/lamp'],
  ['floor_7/diary', 'diary', 'floor_7/diary'],
  ['floor_4/chest/open/half', 'half', 'floor_4/chest/open/half'],
  ['floor_3/otherHalf', 'otherHalf', 'floor_3/otherHalf'],
  ['floor_2/toolbox', 'toolbox', 'floor_2/toolbox'],
];

/** A finger may mean one of them by touching this. */
export const PARTS: typeof FINDS = [
  ['floor_7/bag', 'diary', 'floor_7/diary'],
  ['floor_8/lamp/tag', 'lamp', 'floor_8/lamp'],
  ['floor_4/chest/open', 'half', 'floor_4/chest/open/half'],
];

const says = (line: Line, does: Cue): Cue => ({
  who: 'mother',
  says: line,
  meanwhile: true,
  ...does,
});
const lies: Reaction = [
  { who: 'mother', shown: false },
  { who: 'bed', look: 'empty', sound: 'lv308_1_snore' },
  { who: 'sleeper', shown: true, wait: 1.5 },
  { who: 'sleeper', shown: false },
  { who: 'bed', look: 'messy' },
  // Her words would fly with her, and land behind a button.
  { who: 'mother', shown: true, mood: 'shocked', pose: 'run', clip: 'jump' },
  says(more.again, {}),
];

const prays: Reaction = [{ who: 'god', clip: 'jelly' }, says(lines.altar, { mood: 'smug', pose: 'salute' })];
const lamp = (who: string): readonly Reaction[] => [[{ who, clip: 'wobble' }, says(more.lamps, { mood: 'angry', pose: 'hips' })]];
const sitter = (who: string): readonly Reaction[] => [[{ who, clip: 'jump' }, says(more.knees, { mood: 'shocked', pose: 'crouch' })]];
/** Whenever one looks away, it wears something else. */
const dummy = (who: string, ...looks: readonly [string, string]): readonly Reaction[] => [
  [{ who, look: looks[0], how: 'spin' }, says(more.dummy, { mood: 'scared', pose: 'hide' })],
  [{ who, look: looks[1], how: 'spin' }],
];

/** By what is touched. */
export const GAGS: Answers = {
  bed: [lies],
  balloon: [
    [
      { who: 'balloon', look: 'limp', to: { x: -40, y: 260, angle: 300 }, seconds: 0.4, sound: 'lv308_1_air' },
      { who: 'balloon', to: { x: 300, y: 120, angle: 700 }, seconds: 0.4 },
      { who: 'balloon', to: { x: 290, y: -250, angle: 720 }, seconds: 0.4 },
      says(more.puffs, { mood: 'bored', pose: 'limp' }),
    ],
    [{ who: 'balloon', clip: 'shake' }],
    [],
  ],
  cake: [
    [
      { who: 'cake', clip: 'wobble' },
      { who: 'mother', mood: 'puzzled', strikes: 'rubBelly' },
    ],
  ],
  floorLamp: lamp('floorLamp'),
  floorLamp2: lamp('floorLamp2'),
  pendants: lamp('pendants'),
  dummy: dummy('dummy', 'dress', 'suit'),
  god: [prays],
  altar: [prays],
  sitter: sitter('sitter'),
  sitter2: sitter('sitter2'),
  sitter3: sitter('sitter3'),
  shoes: [[{ who: 'shoes', clip: 'wobble' }, says(more.shoes, { mood: 'puzzled', pose: 'shrug' })]],
  // What lies in it shows itself.
  book: [[{ who: 'floor_3/otherHalf', clip: 'jump', meanwhile: true }, says(more.books, { mood: 'sleepy', pose: 'point' })]],
  bowl: [
    [{ who: 'bowl', look: 'licked', how: 'pop', sound: 'lv308_1_burp' }, says(more.burp, { mood: 'shocked', pose: 'hush' })],
    [{ who: 'bowl', clip: 'shake' }],
  ],
};
/** What is to be pressed in the lift. */
const buttons = Array.from({ length: 10 }, (_, i): Cue => ({ who: `btn${i + 1}`, clip: 'jelly', meanwhile: true }));
/** The fourth player is still missing, and in the lift her list hangs. */
export const TABLE: Answers = {
  // It says which buttons to press, and is none itself.
  list: [[{ who: 'list', clip: 'jelly', meanwhile: true }, ...buttons]],
  // Nor does she get there by a tap on what the doors show: books, shoes, a bed.
  'views/3': [buttons],
  'views/4': [buttons],
  'views/10': [buttons],
  'floor_5/room/chair': [{ who: 'floor_5/room/chair', clip: 'jump', sound: 'lv316_step' }],
  'floor_5/room/board': [{ who: 'floor_5/room/board', clip: 'wobble', sound: 'lv308_1_tiles' }],
};
/** It bites whatever it can't mend. */
export const SNAPS: Reaction = [
  { who: 'case', seems: 'open', wait: 0.2 },
  { who: 'case', clip: 'shake', sound: 'lv306_doorCloseLock' },
];
