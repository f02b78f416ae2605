/*
 * Describes the level's icon as data: two figures and one prop.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = {
  back: 'blue',
  who: 'grandpa',
  mood: 'love',
  pose: 'hips',
  and: { who: 'granny', mood: 'happy', pose: 'wave' },
  prop: 'snowflake',
};
