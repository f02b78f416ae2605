/*
 * Picks the ready-made parts from which this level's icon is drawn.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'river', who: 'father', mood: 'shocked', pose: 'sit', thing: 'rowboat' };
