/*
 * Describes the icon: she hangs limp and dizzy, with a sun.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'mother', mood: 'dizzy', pose: 'limp', prop: 'sun-with-face' };
