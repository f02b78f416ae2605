/*
 * Pairs two gossiping neighbours, one smug and one shocked, on violet.
 */
import type { IconRecipe } from 'art/icons/icon';

export const icon: IconRecipe = {
  back: 'violet',
  who: 'neighbour',
  mood: 'smug',
  pose: 'gossip',
  and: { who: 'neighbour', mood: 'shocked', pose: 'gossip' },
};
