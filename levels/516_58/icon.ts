/*
 * Describes the level's icon by background, figure, mood and prop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'girl', mood: 'laughing', prop: 'sailboat' };
