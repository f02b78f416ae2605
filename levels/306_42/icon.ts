/*
 * Describes the icon: a limp, sleepy zombie with a rubber duck.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'sky', who: 'zombie', mood: 'sleepy', pose: 'limp', thing: 'rubberDuck' };
