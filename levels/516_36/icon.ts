/*
 * Describes the level's icon: the happy teacher in a fishbowl, with an octopus.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'blue', who: { ...TROUPE.teacher, extras: ['glasses', 'fishbowl'] }, mood: 'happy', prop: 'octopus' };
