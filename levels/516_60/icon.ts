/*
 * Describes the level's icon as plain data: a laughing granny, newly dressed, on snow.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

/**
 * What follows the spread replaces the troupe's own values.
 */
const snug = {
  ...TROUPE.granny,
  hat: 'beanie',
  outfit: 'coat',
  extras: ['shades'],
  dyes: { main: 'teal', second: 'white', trim: 'yellow' },
} as const;

export const icon: IconRecipe = { back: 'snow', who: snug, mood: 'laughing', thing: 'armchair' };
