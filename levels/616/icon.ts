/*
 * Describes the level's icon as data: the masked hero, shy and hushing, with a briefcase.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'violet',
  who: inCostume('father', 'hero', { extras: ['mask'], dyes: { main: 'blue', second: 'red', legs: 'blue' } }),
  mood: 'shy',
  pose: 'hush',
  thing: 'briefcase',
  look: 'papers',
};
