/*
 * A plain recipe: the scared ghost and a loaded trolley on violet.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'ghost', mood: 'scared', thing: 'trolley', look: 'loaded' };
