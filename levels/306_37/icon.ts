/*
 * Describes the level's icon: the furious neighbour with her mop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'neighbour', mood: 'furious', thing: 'mop' };
