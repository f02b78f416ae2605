/*
 * Describes the level's icon; white hair and a beard replace the boss's own.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'farm',
  light: 'night',
  who: { ...TROUPE.boss, hairColour: 'white', beard: 'sage' },
  mood: 'weepy',
  prop: 'steaming-bowl',
};
