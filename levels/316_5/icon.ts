/*
 * Describes the icon by names alone; nothing is drawn here.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'bedroom', who: 'heroine', mood: 'shocked', pose: 'hide', prop: 'cactus' };
