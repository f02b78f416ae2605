/*
 * Gives the level's icon as a recipe of named parts.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'bathroom', light: 'spooky', who: 'boss', mood: 'scared', thing: 'toilet', look: 'closed' };
