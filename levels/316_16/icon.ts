/*
 * Describes the level's icon: the bald monk crying and the boy in fur laughing, with a bike.
 */
import type { IconRecipe } from 'art/icons/icon';
import { inCostume, TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'coral',
  who: { ...inCostume('guard', 'monk'), hair: 'none', extras: [] },
  mood: 'crying',
  and: { who: { ...TROUPE.boy, outfit: 'fur', hair: 'tousled', hairColour: 'chestnut', extras: ['bearEars'] }, mood: 'laughing' },
  thing: 'bike',
};
