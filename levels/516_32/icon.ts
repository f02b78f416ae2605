/*
 * Describes the level's icon as plain data: a laughing granny with a skateboard.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'teal', who: inCostume('granny', 'hoodie', { extras: ['shades'] }), mood: 'laughing', prop: 'skateboard' };
