/*
 * Builds the level's icon from the troupe's mother, with COURIER's fields overriding hers.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { COURIER } from './drawings';

export const icon: IconRecipe = { back: 'farm', who: { ...TROUPE.mother, ...COURIER }, mood: 'angry', pose: 'kick', thing: 'palaceDoor' };
