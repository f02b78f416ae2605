/*
 * Describes the level's icon: grandpa as a smug sage, with a fish.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'teal', who: inCostume('grandpa', 'sage', { hat: 'party' }), mood: 'smug', prop: 'tropical-fish' };
