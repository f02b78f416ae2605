import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { YOUNG } from './boy';
import { BEARD } from './drawings';

export const icon: IconRecipe = {
  back: 'sky',
  who: { ...YOUNG, sewn: [{ bone: 'face', art: at(0, 0, BEARD, 0.7), isHigh: true }] },
  mood: 'smug',
  thing: 'rockingHorse',
};
