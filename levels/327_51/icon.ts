/*
 * Recipe for the icon: a weepy, shrugging boy and a lantern.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'snow', light: 'night', who: 'boy', mood: 'weepy', pose: 'shrug', thing: 'lantern', look: 'on' };
