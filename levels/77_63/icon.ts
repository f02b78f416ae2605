/*
 * Describes the level's icon, with the first of the seniors cheering.
 */
import type { IconRecipe } from 'art/icons/icon';
import { seniors } from './seniors';

export const icon: IconRecipe = { back: 'violet', who: seniors[0] ?? 'granny', mood: 'laughing', pose: 'cheer', prop: 'mirror-ball' };
