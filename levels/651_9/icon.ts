/*
 * Describes the icon as data: grandpa in costume, shocked, with a pig.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = { back: 'orange', who: inCostume('grandpa', 'farmer', { hat: 'straw' }), mood: 'shocked', thing: 'pig' };
