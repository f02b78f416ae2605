/*
 * Describes the level's icon, replacing only the outfit of the troupe's father.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'farm', who: { ...TROUPE.father, outfit: 'pyjamas' }, mood: 'asleep', thing: 'dog' };
