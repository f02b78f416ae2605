/*
 * Describes the level's icon as one typed record of drawing choices.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'red', who: 'boss', mood: 'angry', thing: 'bill', look: 'endless' };
