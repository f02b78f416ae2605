/*
 * The neighbour and his crab, spot 1, stand for the level.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'yellow', who: 'neighbour', mood: 'cheeky', pose: 'hush', prop: 'crab' };
