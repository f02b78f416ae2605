/*
 * Describes the level's icon: the scared father, hushing, with an empty schoolbag.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'blue', who: 'father', mood: 'scared', pose: 'hush', thing: 'schoolbag', look: 'empty' };
