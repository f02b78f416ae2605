/*
 * Shows the charmer as the Moon at his thinnest, phase 6.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { moon } from './drawings';

export const icon: IconRecipe = { back: 'pink', who: { ...TROUPE.charmer, ...moon(6) }, mood: 'smug' };
