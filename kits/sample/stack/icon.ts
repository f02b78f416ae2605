/*
 * Describes the icon as plain data: a happy granny with a coin.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', who: 'granny', mood: 'happy', prop: 'coin' };
