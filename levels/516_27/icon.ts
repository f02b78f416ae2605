/*
 * Recipe for the level's icon: the guard from TROUPE as a white, curly wolf under a full moon.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'farm',
  light: 'night',
  who: { ...TROUPE.guard, outfit: 'fur', dyes: { main: 'white', second: 'cream' }, hair: 'perm', hairColour: 'white', extras: ['wolf', 'curlers'] },
  mood: 'love',
  prop: 'full-moon',
};
