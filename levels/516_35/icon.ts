/*
 * Derives the icon from a shared figure; the extras given here replace that figure's own.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'classroom',
  who: { ...TROUPE.boss, extras: ['catEars', 'whiskers'] },
  mood: 'sleepy',
  pose: 'sit',
  thing: 'mouse',
};
