import type { IconRecipe } from 'art/icons/icon';
import { at } from 'art/svg';
import { inCostume } from 'art/troupe';
import { BEARD } from './drawings';

export const icon: IconRecipe = {
  back: 'sky',
  who: inCostume('grandpa', 'knit', {
    age: 'child',
    hair: 'tuft',
    hairColour: 'brown',
    sewn: [{ bone: 'face', art: at(0, 0, BEARD, 0.7), isHigh: true }],
  }),
  mood: 'smug',
  thing: 'rockingHorse',
};
