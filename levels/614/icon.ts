/*
 * Describes the icon as data: the father asleep, with the mask sewn to his face.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { maskArt } from './drawings';

export const icon: IconRecipe = {
  back: 'farm',
  light: 'afternoon',
  who: { ...TROUPE.father, outfit: 'farmer', sewn: [{ bone: 'face', art: maskArt, isHigh: true }] },
  mood: 'asleep',
  pose: 'hush',
};
