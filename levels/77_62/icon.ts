/*
 * Recipe for the icon: the troupe's boy, overridden to be a shocked baby.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'pink',
  who: { ...TROUPE.boy, age: 'baby', outfit: 'romper', extras: ['dummy'] },
  mood: 'shocked',
  prop: 'broken-heart',
};
