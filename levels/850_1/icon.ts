/*
 * Describes the level's icon: the father asleep in his pyjamas, with a briefcase.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'teal',
  who: { ...TROUPE.father, hair: 'tousled', outfit: 'pyjamas', dyes: {} },
  mood: 'asleep',
  thing: 'briefcase',
};
