/*
 * Describes the level's icon: grandpa dressed for space, with a rocket.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'violet', who: { ...TROUPE.grandpa, outfit: 'space' }, mood: 'happy', prop: 'rocket' };
