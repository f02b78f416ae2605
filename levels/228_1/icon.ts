/*
 * Describes the level's icon as plain data in the form of IconRecipe.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', who: 'ghost', mood: 'cheeky', pose: 'haunt', light: 'night', thing: 'tv', look: 'on' };
