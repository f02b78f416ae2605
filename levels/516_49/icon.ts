/*
 * Shows both bears on one icon, one asleep and one winking.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { FUR } from './drawings';

/**
 * `FUR` is spread last so that it wins over the troupe's own clothes.
 */
export const icon: IconRecipe = {
  back: 'snow',
  who: { ...TROUPE.guard, ...FUR },
  mood: 'asleep',
  pose: 'wave',
  and: { who: { ...TROUPE.neighbour, ...FUR }, mood: 'winking' },
};
