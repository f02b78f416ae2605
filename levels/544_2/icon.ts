/*
 * A boy in love on orange, with the chicken leg as his prop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'boy', mood: 'love', prop: 'poultry-leg' };
