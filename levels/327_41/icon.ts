/*
 * Picks the ready-made parts from which this level's icon is drawn.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'farm', who: 'boy', mood: 'laughing', pose: 'cheer', thing: 'hurdle' };
