/*
 * Describes the level's icon as data: a zombie lovingly offering pizza.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'yellow', who: 'zombie', mood: 'love', pose: 'offer', prop: 'pizza' };
