/*
 * Describes the level's icon as plain data, checked as an IconRecipe.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = { back: 'teal', who: 'grandpa', mood: 'stuffed', pose: 'crossLegged', thing: 'rubberDuck' };
