/*
 * Describes the icon: granny dressed as on stage, cheeks full, and a startled cockroach.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'violet',
  who: inCostume('granny', 'tracksuit', { hat: 'headband' }),
  mood: 'stuffed',
  thing: 'cockroach',
  look: 'startled',
};
