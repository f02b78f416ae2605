/*
 * Describes the icon as plain data: a shy boy and his angry mother at night.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', light: 'night', who: 'boy', mood: 'shy', and: { who: 'mother', mood: 'angry', pose: 'hips' } };
