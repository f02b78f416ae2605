/*
 * Describes the level's icon: background, figure, mood, pose and prop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'underground', who: 'charmer', mood: 'shy', pose: 'hush', prop: 'elephant' };
