/*
 * Describes the icon: two princesses dressed alike, one shocked, one winking with a phone.
 */
import type { IconRecipe } from 'art/icons/icon';
import { PRINCESS } from './drawings';

export const icon: IconRecipe = {
  back: 'yellow',
  who: PRINCESS,
  mood: 'shocked',
  pose: 'curtsy',
  and: { who: PRINCESS, mood: 'winking', pose: 'wave', hold: { R: 'mobile-phone' } },
};
