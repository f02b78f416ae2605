/*
 * Shows two women with the same chopstick in their hair, one smug, one angry.
 */
import type { IconRecipe } from 'art/icons/icon';
import { dressed, faces, GRANNY, hair_sprite } from './figures';

export const icon: IconRecipe = {
  back: 'red',
  who: dressed(faces.neighbour, [hair_sprite[1]]),
  mood: 'smug',
  and: { who: dressed(GRANNY, [hair_sprite[1]]), mood: 'angry' },
};
