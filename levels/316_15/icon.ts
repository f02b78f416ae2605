/*
 * Describes the level's icon as plain data: a troupe member in a sky-blue wedding outfit, with a
 * shoe.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'violet',
  who: { ...TROUPE.granny, outfit: 'wedding', dyes: { main: 'sky', second: 'cream', trim: 'blue' }, hat: 'bow' },
  mood: 'cheeky',
  pose: 'hips',
  prop: 'high-heeled-shoe',
};
