/*
 * Describes the level's icon: the mother as a muddy, laughing child with a kite.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'farm',
  who: { ...TROUPE.mother, age: 'child', hair: 'pigtails', extras: ['mud'] },
  mood: 'laughing',
  prop: 'kite',
};
