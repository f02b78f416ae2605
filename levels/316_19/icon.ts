/*
 * Describes the level's icon: a crying emperor with an empty paper holder.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'violet',
  who: { ...TROUPE.charmer, outfit: 'emperor', hat: 'emperor' },
  mood: 'crying',
  thing: 'paperHolder',
  look: 'empty',
};
