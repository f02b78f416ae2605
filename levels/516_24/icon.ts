/*
 * Describes the level's icon: the scared girl and the beast on pink.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'pink', who: 'girl', mood: 'scared', thing: 'nian' };
