/*
 * Describes the level's icon as a recipe of named parts.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'street', who: 'granny', mood: 'smug', pose: 'point', thing: 'trafficLight', look: 'green' };
