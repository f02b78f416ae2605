/*
 * Says what the level's icon is put together from.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'palace', light: 'night', who: 'girl', mood: 'shocked', pose: 'plead', thing: 'hotWaterBottle' };
