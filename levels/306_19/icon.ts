/*
 * Picks the parts of the level's icon as data, without drawing anything.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'orange', who: 'teacher', mood: 'shocked', thing: 'steeringWheel' };
