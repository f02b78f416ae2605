/*
 * Names the ready-made parts that make up the level's icon.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'living-room', who: 'grandpa', mood: 'smug', pose: 'sit', thing: 'floorLamp' };
