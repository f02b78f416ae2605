/*
 * Recipe for the level's icon: a scared granny hiding, with garlic.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'kitchen', who: 'granny', mood: 'scared', pose: 'hide', prop: 'garlic' };
