/*
 * Recipe for the level's icon: a shocked boy with a router, at night.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', light: 'night', who: 'boy', mood: 'shocked', pose: 'hips', thing: 'router', look: 'online' };
