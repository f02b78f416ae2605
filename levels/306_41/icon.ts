/*
 * Describes the icon as plain data: the crying father on grey.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'grey', who: 'father', mood: 'crying', pose: 'stand', prop: 'diving-mask' };
