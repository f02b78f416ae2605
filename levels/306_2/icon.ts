/*
 * Describes the level's icon as plain data, checked against IconRecipe.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'hospital', who: 'granny', mood: 'shocked', thing: 'dog', look: 'sits' };
