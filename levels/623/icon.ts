/*
 * Describes the level's icon as data: a hushing mother and a waving father, both in pyjamas.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'bedroom',
  light: 'night',
  who: inCostume('mother', 'pyjamas'),
  mood: 'shocked',
  pose: 'hush',
  and: { who: inCostume('father', 'pyjamas'), mood: 'love', pose: 'wave' },
};
