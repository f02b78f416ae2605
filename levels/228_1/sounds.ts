/*
 * Builds the level's sound table: spoken lines and sung verses are spread in among plain effects,
 * and where two keys are equal the later entry wins.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';
import { VERSES } from './songs';

const SINGERS = ['girl', 'boy', 'heroine', 'father'] as const;
/**
 * Verse 0 becomes '228-s01'; a verse beyond the four singers falls to 'girl'.
 */
const songs: Sounds = Object.fromEntries(
  VERSES.map(({ text, sounds }, i) => [`228-s0${i + 1}`, { sing: text, by: SINGERS[i] ?? 'girl', ...sounds }]),
);

export const sounds: Sounds = {
  '228-err': { effect: 'miss' },
  '228-turning': { effect: 'pageTurn' },
  ...voicesOf(lines),
  '228-ghost': { effect: 'ghost' },
  '228-fear': { effect: 'scream' },
  ...songs,
  '228-dog': { effect: 'dog' },
  '228-bump': { effect: 'fall' },
  '228-munch': { effect: 'eat' },
  '228-click': { effect: 'switch' },
  '228-snore': { effect: 'snore' },
};
