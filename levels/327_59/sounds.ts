/*
 * Flattens the dialogue and the guard's lines into one list of voices, leaving out the angry
 * answers and clues that don't exist.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { arrests, visitors } from './lines';

export const sounds: Sounds = voicesOf(
  arrests,
  visitors.flatMap(({ arrives, exchanges, clue }) => [
    arrives,
    ...exchanges.flatMap(({ calm, options }) => [calm, ...options.flatMap(({ asks, angry }) => [asks, ...(angry ? [angry] : [])])]),
    ...(clue ? [clue] : []),
  ]),
);
