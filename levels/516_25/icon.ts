/*
 * Describes the icon: a puzzled grandpa on the farm with a scarecrow.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'farm', thing: 'scarecrow', look: 'crow', who: 'grandpa', mood: 'puzzled', pose: 'think' };
