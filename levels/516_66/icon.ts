/*
 * Recipe for the level's icon: a scared father, all in red, saluting beside the parrot.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'sky',
  who: inCostume('father', 'romper', { dyes: { main: 'red', legs: 'red', second: 'red' } }),
  mood: 'scared',
  pose: 'salute',
  prop: 'parrot',
};
