/*
 * A recipe of named parts from which the level's icon is made.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'grandpa', mood: 'dizzy', prop: 'palm-tree' };
