/*
 * Describes the level's icon: a laughing guard with a fish.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'yellow', who: 'guard', mood: 'laughing', prop: 'tropical-fish' };
