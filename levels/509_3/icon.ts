/*
 * Describes the level's icon as plain data: a scared ghost with a laughing baby.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'violet',
  who: 'ghost',
  mood: 'scared',
  and: { who: { ...TROUPE.boy, age: 'baby', outfit: 'romper' }, mood: 'laughing' },
};
