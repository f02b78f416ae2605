/*
 * Builds the icon's recipe, in which FATHER's hat and hangers override the troupe's defaults.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { FATHER } from './drawings';

export const icon: IconRecipe = { back: 'living-room', who: { ...TROUPE.father, ...FATHER }, mood: 'laughing', pose: 'cheer' };
