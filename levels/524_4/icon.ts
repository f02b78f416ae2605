/*
 * Describes the level's icon by naming its background, figure and prop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'snow', who: 'granny', mood: 'laughing', pose: 'cheer', prop: 'luggage' };
