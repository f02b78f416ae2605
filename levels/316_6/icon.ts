/*
 * The boss with chopsticks and soup, in the underground.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'underground', who: 'boss', mood: 'smug', hold: { L: 'chopsticks' }, thing: 'cookingPot', look: 'soup' };
