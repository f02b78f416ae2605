/*
 * Composes the level's icon: a scared groom pleading, the veiled ghost winking beside him, and a
 * lock.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'pink',
  who: { ...TROUPE.charmer, outfit: 'groom', dyes: { main: 'plum', legs: 'plum' } },
  mood: 'scared',
  pose: 'plead',
  and: { who: { ...TROUPE.ghost, hat: 'veil' }, mood: 'winking' },
  prop: 'locked',
};
