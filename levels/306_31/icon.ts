/*
 * Describes the level's icon: a shocked grandpa with a sitting pig.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'farm', who: 'grandpa', mood: 'shocked', thing: 'pig', look: 'sits' };
