/*
 * Describes the level's icon as a snowman prop before a desert background.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'desert', prop: 'snowman' };
