/*
 * Describes the level's icon as plain data: the mother in her dragon dress, smug beside coins.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';
import { DRAGON } from './dragons';

export const icon: IconRecipe = {
  back: 'coral',
  who: inCostume('mother', 'dress', DRAGON),
  mood: 'smug',
  pose: 'hips',
  thing: 'coins',
  look: 'heap',
};
