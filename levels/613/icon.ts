/*
 * Describes the level's icon as plain data, not as drawing.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'bedroom', who: 'boy', mood: 'cheeky', pose: 'sit', thing: 'examPaper' };
