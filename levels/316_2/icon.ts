/*
 * Names ready-made parts for the icon, and draws nothing itself.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'bathroom', who: 'grandpa', mood: 'scared', thing: 'banknotes', look: 'stack' };
