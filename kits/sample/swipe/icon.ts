/*
 * Describes the icon as plain data: a shocked heroine with a bouquet.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'street', who: 'heroine', mood: 'shocked', prop: 'bouquet' };
