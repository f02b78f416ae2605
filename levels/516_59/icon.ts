/*
 * Describes the level's icon: the smug neighbour, hushing, with a mirror ball.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'neighbour', mood: 'smug', pose: 'hush', prop: 'mirror-ball' };
