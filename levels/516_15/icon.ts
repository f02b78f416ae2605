/*
 * Pairs the smug girl with the laughing wolf in a party hat.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { WOLF } from './wolf';

export const icon: IconRecipe = {
  back: 'violet',
  who: 'girl',
  mood: 'smug',
  and: { who: { ...TROUPE.charmer, ...WOLF, hat: 'party' }, mood: 'laughing' },
};
