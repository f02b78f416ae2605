/*
 * Describes the level's icon as plain data, typed by IconRecipe.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'boy', mood: 'stuffed', pose: 'rubBelly', prop: 'balance-scale' };
