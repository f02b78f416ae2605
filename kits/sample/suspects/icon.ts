/*
 * Describes the icon as plain data: a smug girl with a cat's face.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'girl', mood: 'smug', prop: 'cat-face' };
