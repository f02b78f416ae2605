/*
 * Describes the level's icon by background, person, mood and thing.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'beach', who: 'boss', mood: 'love', thing: 'pirateHat' };
