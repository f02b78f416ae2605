/*
 * Describes the level's icon as data: a smug grandpa, proudly posed with a car.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'grandpa', mood: 'smug', pose: 'proud', thing: 'car' };
