/*
 * Describes the level's icon as plain data: background, person, mood, pose and prop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'beach', who: 'neighbour', mood: 'puzzled', pose: 'think', prop: 'snowman-without-snow' };
