/*
 * Composes the level's icon: a smug farmer with an ox.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'farm', who: inCostume('father', 'farmer'), mood: 'smug', prop: 'ox' };
