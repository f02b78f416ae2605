/*
 * Describes the level's icon as plain data, checked against its recipe type.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'girl', mood: 'shocked', pose: 'point', prop: 'megaphone' };
