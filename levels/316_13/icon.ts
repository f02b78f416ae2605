/*
 * Describes the level's icon as data, for other code to draw.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'boss', mood: 'shocked', thing: 'car', look: 'taxi' };
