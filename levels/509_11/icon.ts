/*
 * Describes the level's icon: the grandpa of the troupe, dressed as a sage.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'mountain', who: { ...TROUPE.grandpa, outfit: 'sage' }, mood: 'winking', thing: 'phone', look: 'photo' };
