/*
 * Describes the icon as data, with the guard in his cook's costume.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'orange',
  who: inCostume('guard', 'cook', { hat: 'toque' }),
  mood: 'laughing',
  pose: 'cheer',
  prop: 'steaming-bowl',
};
