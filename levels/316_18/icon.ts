/*
 * Describes the level's icon: grandpa in beach clothes, waving an alarm clock before snow.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'snow',
  who: { ...TROUPE.grandpa, outfit: 'seaside', hat: 'straw', extras: ['shades'] },
  mood: 'smug',
  pose: 'wave',
  hold: { R: 'alarm-clock' },
};
