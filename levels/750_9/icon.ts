import type { IconRecipe } from 'art/icons/icon';
import { dressedFor } from './family';

export const icon: IconRecipe = {
  back: 'palace',
  who: dressedFor(3, 'father'),
  mood: 'asleep',
  and: { who: dressedFor(3, 'mother'), mood: 'laughing', pose: 'wave' },
};
