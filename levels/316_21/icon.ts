/*
 * Describes the icon: the troupe's ghost with a bow and red trim.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'violet',
  who: { ...TROUPE.ghost, hat: 'bow', dyes: { trim: 'red' } },
  mood: 'winking',
  pose: 'hips',
  prop: 'dress',
};
