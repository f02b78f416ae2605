/*
 * Builds the level's icon from the shared charmer look, with the helmet sewn to his fringe and the
 * painting to his chest.
 */
import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { TROUPE } from 'art/troupe';
import { helmet, painting } from './drawings';

export const icon: IconRecipe = {
  back: 'office',
  who: {
    ...TROUPE.charmer,
    outfit: 'flashy',
    sewn: [
      { bone: 'fringe', art: at(0, -116, helmet.svg(), 0.9), isHigh: true },
      { bone: 'chest', art: at(0, -8, painting.svg(), 0.86), isHigh: true },
    ],
  },
  mood: 'scared',
  pose: 'carry',
};
