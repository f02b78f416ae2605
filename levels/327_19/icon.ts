/*
 * Plain data for the icon: grandpa in love and the mouse, on orange.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'grandpa', mood: 'love', thing: 'mouse' };
