/** What hides him, and what gives him away. */
import { held, type MoodName } from 'art/figure';
import type { Use } from 'kits/drag/PropReaction';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import type { Answers } from 'kits/story/StoryLevel';
import { lines, miaowed } from './lines';

/**
 * Each name is also that of a node in WallPieces, and the order is that of the written answer. The
 * helmet is missing because it is worn and not built into the wall.
 */
export const PIECES = ['ceiling', 'plank', 'painting', 'floor', 'tape', 'manq', 'broom'] as const;
/** How 阿强 feels behind it, and what 钱总 makes of it when he looks round. */
export const MOODS = {
  ceiling: ['shocked', 'puzzled'],
  plank: ['smug', 'bored'],
  painting: ['cheeky', 'love'],
  floor: ['happy', 'angry'],
  tape: ['laughing', 'puzzled'],
  manq: ['winking', 'shy'],
  broom: ['love', 'smug'],
  helmet: ['laughing', 'happy'],
} as const satisfies Record<string, readonly [MoodName, MoodName]>;
/**
 * Wider than PIECES: it comes from the keys of MOODS and so includes the helmet.
 */
export type Piece = keyof typeof MOODS;

/**
 * The waddle is marked meanwhile so that he rocks as the lane slides; otherwise he would rock
 * first and glide afterwards. The slide takes 0.5, the clip 0.9, so he still settles a little
 * after he has arrived.
 */
export const step = (x: number): Reaction => [
  { who: 'hiding', clip: 'waddles', sound: '630_9_step', meanwhile: true },
  { who: 'lane', to: { x }, seconds: 0.5, ease: 'sineInOut' },
];
/**
 * The new piece shows up before he moves. For 'plank' the node plank pops in; for 'helmet' it is
 * worn that drops, because the name helmet belongs to the one in the cabinet.
 */
export const walks = (piece: Piece, x: number, mood: MoodName): Reaction => [
  { who: 'main', mood, meanwhile: true },
  { who: piece === 'helmet' ? 'worn' : piece, clip: piece === 'helmet' ? 'drop' : 'popIn', wait: 0.4 },
  ...step(x),
];
/**
 * He freezes before the boss turns to the side. The mood goes to the boss here, while walks and
 * goesOn give theirs to main.
 */
export const looks = (mood: MoodName): Reaction => [
  { who: 'doubt', clip: 'popIn', sound: '630_9_hm', wait: 0.5 },
  { who: 'main', look: 'still' },
  { who: 'villian', look: 'looks' },
  { who: 'villian', mood, wait: 0.9 },
];
/**
 * Takes back what looks has set. The mood of main comes last, once the still guise with its own
 * stuffed mood is off.
 */
export const goesOn = (mood: MoodName): Reaction => [
  { who: 'doubt', shown: false },
  { who: 'villian', look: null },
  { who: 'main', look: null },
  { who: 'main', mood },
];

/** Whoever wants him to run for it sees why he doesn't: one step, and somebody pricks up his ears. */
export const wary: Reaction = [
  { who: 'main', strikes: 'hush', meanwhile: true },
  { who: 'doubt', clip: 'popIn', sound: '630_9_hm', wait: 0.7 },
  { who: 'doubt', clip: 'popOut' },
];

export const knocks: Reaction = [{ who: 'cabinet', clip: 'wobble' }];
/** Behind a whole wall only his head still shows. */
export const bare: Reaction = [{ who: 'main', strikes: 'tipHat', meanwhile: true }, ...knocks];

/**
 * The common end of what gives him away: the proof appears while the boss turns to the front, and
 * the beams flicker while he speaks.
 */
const sees = (line: Line, proof: Cue): Reaction => [
  { ...proof, meanwhile: true },
  { who: 'villian', look: 'turns', sound: '630_9_eyes' },
  { who: 'eyes', clip: 'flicker', meanwhile: true },
  { who: 'villian', says: line },
];
/** He has hidden behind it. */
const cup: Cue = { who: 'main', mood: 'shocked', pose: 'cheer', wears: { hold: { R: held('trophy', 124) } } };
/**
 * Keyed by node names of the scene, and each counts on inSight, not on the larger dropZone. Both
 * cups share one line and one proof. The remote needs an extra cue for his fright, since its proof
 * is the slide; the cup's proof already changes his mood and pose.
 */
export const fatal: Readonly<Record<string, Use>> = {
  clickable_remote: {
    on: 'inSight',
    is: 'fatal',
    does: [{ who: 'main', mood: 'shocked', pose: 'plead', meanwhile: true }, ...sees(lines.remote, { who: 'slide', clip: 'popIn' })],
  },
  clickable_knife: { on: 'inSight', is: 'fatal', does: sees(lines.knife, cup) },
  caidao1: { on: 'inSight', is: 'fatal', does: sees(lines.knife, cup) },
};
/** They last until midnight. */
export const five: Reaction = [
  { who: 'failureScreen', shown: true, sound: '630_9_clock' },
  { who: 'late', clip: 'spin', wait: 0.7 },
  { who: 'late', look: 'twelve-oclock', how: 'jelly', sound: '630_9_clock', meanwhile: true },
  { who: 'midnight', clip: 'popIn', wait: 0.8 },
];

/**
 * The ears stay on for as long as the line lasts and pop out only after it.
 */
export const miaow: Reaction = [
  { who: 'ears', clip: 'popIn', sound: '630_9_cat' },
  { who: 'main', says: miaowed },
  { who: 'ears', clip: 'popOut' },
];
/** He scratches his neck. */
const itches: Cue = { who: 'villian', strikes: 'tipHat' };
/**
 * The shining things are taken from the keys of fatal, so one that is added there gets its refusal
 * here without further work. Each list holds one answer: a single cue for those, two cues together
 * for the boss himself.
 */
export const refusals: Answers = {
  // What gives him away nobody wants.
  ...Object.fromEntries(Object.keys(fatal).map((shining) => [shining, [itches]])),
  villian: [
    [
      { ...itches, meanwhile: true },
      { who: 'main', strikes: 'wave', feels: 'scared' },
    ],
  ],
};
/**
 * Uses the same guise and sound as sees, but without a proof, beams or a line.
 */
export const late: Reaction = [
  { who: 'villian', look: 'turns', sound: '630_9_eyes' },
  { who: 'main', mood: 'crying', pose: 'plead' },
];
