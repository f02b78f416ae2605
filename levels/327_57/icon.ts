/*
 * Describes the level's icon: the tiger, in love, with leafy greens.
 */
import type { IconRecipe } from 'art/icons/icon';
import { tiger } from './cast';

export const icon: IconRecipe = { back: 'farm', who: tiger, mood: 'love', prop: 'leafy-green' };
