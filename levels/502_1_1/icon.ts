/*
 * Describes the level's icon as data: a ghost waving from an open lift.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', light: 'night', thing: 'lift', look: 'open', who: 'ghost', mood: 'cheeky', pose: 'wave' };
