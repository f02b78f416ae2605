/*
 * Describes the level's icon: the laughing boy with the rocking horse, wearing the candy beard at
 * the same offset and scale as in the level.
 */
import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { YOUNG } from './boy';
import { BEARD } from './drawings';

export const icon: IconRecipe = {
  back: 'sky',
  who: { ...YOUNG, sewn: [{ bone: 'face', art: at(0, 14, BEARD, 0.62), isHigh: true }] },
  mood: 'laughing',
  thing: 'rockingHorse',
};
