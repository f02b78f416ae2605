/*
 * Plain data for one icon: a shocked, shrugging mother and a messy bed.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'mother', mood: 'shocked', pose: 'shrug', thing: 'bed', look: 'messy' };
