/** What the cook does with his noodle: a move for each colour, and others the longer nothing goes wrong. */
import type { Skeleton } from 'art/components';

export const idles = ['dj', 'dz4-2', 'dz4'] as const;
/** By colour, then by stage. */
export const moves = [
  ['dz1-2', 'dz2-2', 'dz3-4'],
  ['dz1', 'dz2', 'dz3'],
  ['dz1-3', 'dz2-3', 'dz3-5'],
] as const;
/** With the wok behind his neck. */
export const withWok: ReadonlySet<string> = new Set(['dz1-3', 'dz3-5']);

export const animations: Skeleton['animations'] = {
  dj: { move: 'groove', mood: 'happy' },
  'dz4-2': { move: 'legwork', mood: 'smug' },
  dz4: { move: 'hover', mood: 'love' },
  'dz1-2': { move: 'strike', mood: 'happy' },
  dz1: { pose: 'cheer', mood: 'laughing' },
  'dz1-3': { pose: 'lute', mood: 'smug' },
  'dz2-2': { move: 'disco', mood: 'cheeky' },
  dz2: { move: 'jump', mood: 'laughing' },
  'dz2-3': { pose: 'kick', mood: 'cheeky' },
  'dz3-4': { pose: 'run', mood: 'laughing' },
  dz3: { pose: 'kick', mood: 'love' },
  'dz3-5': { pose: 'lute', mood: 'smug' },
};
