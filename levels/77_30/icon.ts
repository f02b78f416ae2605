/*
 * Describes the level's icon as a recipe of plain data.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'pink', who: 'boss', mood: 'smug', pose: 'hips', prop: 'tooth' };
