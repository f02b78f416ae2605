/*
 * Describes the level's icon as plain data: a father asleep at a school desk.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'classroom', who: 'father', mood: 'asleep', pose: 'sit', thing: 'schoolDesk' };
