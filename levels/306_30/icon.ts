/*
 * Describes the level's icon: the shy schoolgirl and her homework on snow.
 */
import type { IconRecipe } from 'art/icons/icon';
import { SCHOOLGIRL } from './schoolgirl';

export const icon: IconRecipe = { back: 'snow', who: SCHOOLGIRL, mood: 'shy', thing: 'homeworkPile', look: 'high' };
