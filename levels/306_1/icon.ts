/*
 * Describes the icon: a scared charmer with a haunted mirror in spooky light.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'corridor', light: 'spooky', who: 'charmer', mood: 'scared', thing: 'hauntedMirror', look: 'ghost' };
