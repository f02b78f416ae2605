/*
 * Lists what happens when a thing is given to the wrong one, by the name of who gets it.
 */
import type { Cue, Reaction } from 'kits/story/cues';

/**
 * The tree's entry is one reaction of three steps, hence the double brackets.
 */
export const refusals = {
  /** Into the accounts it goes. */
  role: [{ who: 'role', does: 'strike', mood: 'smug' }],
  board: [{ who: 'board', clip: 'shake' }],
  tree: [[{ who: 'owl', clip: 'popIn', sound: 'lv516_25_birds' }, { wait: 0.5 }, { who: 'owl', clip: 'popOut' }]],
} as const satisfies Readonly<Record<string, readonly (Reaction | Cue)[]>>;
