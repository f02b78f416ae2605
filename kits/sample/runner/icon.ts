/*
 * Describes the icon as plain data: a sad father with a carrot on lime.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'lime', who: 'father', mood: 'sad', prop: 'carrot' };
