/*
 * Describes the level's icon by background, figure, mood and thing.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'teacher', mood: 'shocked', thing: 'toyCar' };
