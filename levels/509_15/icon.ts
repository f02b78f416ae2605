/*
 * Describes the level's icon: mother in sunglasses at the beach, with an octopus.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'beach', who: { ...TROUPE.mother, extras: ['shades'] }, mood: 'smug', prop: 'octopus' };
