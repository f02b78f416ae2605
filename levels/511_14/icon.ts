/*
 * Describes the level's icon: a scared ghost hiding in a living room at night.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', light: 'night', who: 'ghost', mood: 'scared', pose: 'hide', prop: 'bubble-tea' };
