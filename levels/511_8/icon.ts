/*
 * Describes the icon as plain data: a stuffed boss with a lobster.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'blue', who: 'boss', mood: 'stuffed', prop: 'lobster' };
