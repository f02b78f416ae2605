/*
 * Describes the level's icon as plain data: the troupe's heroine, overridden as a zombie in
 * pyjamas.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'bedroom',
  light: 'night',
  who: { ...TROUPE.heroine, skin: 'zombie', outfit: 'pyjamas' },
  mood: 'shocked',
  thing: 'laptop',
  look: 'work',
};
