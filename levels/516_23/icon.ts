/*
 * Describes the level's icon: a scared ghost with a blowing hair dryer.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'blue', who: { ...TROUPE.ghost, hat: 'official' }, mood: 'scared', thing: 'hairDryer', look: 'blowing' };
