/*
 * Describes the level's icon as data and draws nothing itself.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'river', who: 'girl', mood: 'puzzled', pose: 'think', thing: 'fileCard' };
