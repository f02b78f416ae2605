/*
 * Describes the level's icon as data: two characters before a beach.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'beach', who: 'charmer', mood: 'smug', and: { who: 'zombie', mood: 'sad' } };
