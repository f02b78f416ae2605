/*
 * Lists the parts from which the level's icon is put together.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'violet', who: 'girl', mood: 'cheeky', pose: 'hush', thing: 'fluff' };
