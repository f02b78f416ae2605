/*
 * Describes the level's icon as data: a puzzled father and a remote.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'father', mood: 'puzzled', pose: 'think', thing: 'remote', look: 'television' };
