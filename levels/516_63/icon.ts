/*
 * Describes the icon: the neighbour crying in her funeral clothes, with a penguin.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { BLACK_AND_WHITE } from './uses';

export const icon: IconRecipe = {
  back: 'snow',
  light: 'evening',
  who: { ...TROUPE.neighbour, ...BLACK_AND_WHITE },
  mood: 'crying',
  thing: 'penguin',
};
