/*
 * Describes the icon as data: a shocked father in a coat.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'sky', who: inCostume('father', 'coat', { build: 4 }), mood: 'shocked', thing: 'briefcase' };
