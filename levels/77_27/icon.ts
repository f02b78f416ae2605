/*
 * Describes the level's icon: a winking charmer with a phone on yellow.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'yellow', who: 'charmer', mood: 'winking', pose: 'wave', prop: 'mobile-phone' };
