/*
 * Describes the level's icon as data: figure, mood, pose, prop, backdrop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'red', who: 'zombie', mood: 'happy', pose: 'receive', prop: 'volcano' };
