/*
 * Describes the level's icon: smug granny, hands on hips, with a dumpling.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'yellow', who: 'granny', mood: 'smug', pose: 'hips', prop: 'dumpling' };
