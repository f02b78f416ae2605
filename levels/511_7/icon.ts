/*
 * Gives the icon's recipe: a scared child in a tracksuit, with a schoolbag.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'sky', who: inCostume('boss', 'tracksuit', { age: 'child' }), mood: 'scared', thing: 'schoolbag' };
