/*
 * The icon: the dowager in the crown and dyes of the scene, with the peacock.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'palace',
  who: inCostume('granny', 'palace', { hat: 'crown', dyes: { main: 'wine', legs: 'gold', second: 'cream', trim: 'gold' } }),
  mood: 'smug',
  prop: 'peacock',
};
