/*
 * Describes the icon as data: a puzzled teacher pointing, a dish, a classroom behind.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'classroom', who: 'teacher', mood: 'puzzled', pose: 'point', thing: 'dish', look: 'chicken' };
