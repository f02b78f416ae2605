/*
 * Describes the icon as plain data: a puzzled boy at home with a magnifying glass.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', who: 'boy', mood: 'puzzled', prop: 'magnifying-glass-tilted-left' };
