/*
 * Recipe for the icon: boss and feather on teal.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'teal', who: 'boss', mood: 'stuffed', prop: 'feather' };
