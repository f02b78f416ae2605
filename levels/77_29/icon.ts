/*
 * The level's icon: a shocked granny with socks against the sky.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'granny', mood: 'shocked', pose: 'cheer', prop: 'socks' };
