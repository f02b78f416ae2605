/*
 * Describes the level's icon: father bowing shyly to a sitting cat.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'father', mood: 'shy', pose: 'bowTo', thing: 'cat', look: 'sits' };
