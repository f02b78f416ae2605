/*
 * Names what the level's icon is put together from.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'blue', light: 'night', who: 'neighbour', mood: 'shocked', prop: 'tiger-face' };
