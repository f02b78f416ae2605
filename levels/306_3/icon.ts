/*
 * Describes the level's icon: a puzzled girl and a startled hen at night.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'kitchen', light: 'night', who: 'girl', mood: 'puzzled', thing: 'hen', look: 'startled' };
