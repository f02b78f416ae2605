import type { Cue, Reaction } from 'kits/story/cues';
import { lines } from './lines';

export const OPENING: Reaction = [
  { who: 'role4', to: { x: 0 }, seconds: 1, ease: 'backOut', sound: 'lv316_step', meanwhile: true },
  { who: 'tanned', says: lines.opening },
  { who: 'role4', clip: 'fadeOut' },
];

export const refusals = {
  /** He tries it himself. */
  boy: [
    { who: 'boy', mood: 'cheeky', does: 'eat', sound: 'lv516_49_snap' },
    { who: 'boy', mood: 'puzzled', strikes: 'think' },
  ],
} as const satisfies Readonly<Record<string, readonly (Reaction | Cue)[]>>;

/** Whoever taps their quilt sees each of them roll aside. */
export const aside: Reaction = [
  { who: 'left', to: { x: -196 }, seconds: 0.2, meanwhile: true },
  { who: 'right', to: { x: 196 }, seconds: 0.2 },
  { wait: 0.3 },
  { who: 'left', to: { x: -172 }, seconds: 0.3, meanwhile: true },
  { who: 'right', to: { x: 172 }, seconds: 0.3 },
];

/** He isn't tired at all. */
export const awake: readonly Cue[] = [{ who: 'boy', mood: 'laughing', clip: 'jump' }];

const father: Cue = { who: 'role4', shown: true, to: { x: -800 }, seconds: 0 };
const comes: Cue = { who: 'role4', to: { x: 0 }, seconds: 1, ease: 'backOut', sound: 'lv316_step' };

/** Spring: the boy sleeps at last, and those who were to look after him have not slept at all. */
export const won: Reaction = [
  { who: 'won', shown: true },
  father,
  { who: 'tanned', to: { x: 0, scale: 0.9 }, seconds: 0 },
  { ...comes, sound: 'lv516_49_spring' },
];
/** They hear what he says. */
export const wornOut: Reaction = [
  { wait: 2.4 },
  { who: 'grandpa', mood: 'shocked', clip: 'jelly', meanwhile: true },
  { who: 'grandma', mood: 'crying', clip: 'jelly' },
];

/** Whoever is woken in winter is hungry. */
export const lost: Reaction = [
  { who: 'lost', shown: true },
  father,
  comes,
  { who: 'tanned', mood: 'shocked', pose: 'shrug', says: lines.failure },
  { wait: 0.8 },
];
