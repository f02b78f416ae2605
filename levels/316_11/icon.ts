/*
 * Describes the icon: the girl in LADY's clothes, written out again here without the shoes.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = {
  back: 'park',
  light: 'afternoon',
  who: { ...TROUPE.girl, outfit: 'qipao', dyes: { main: 'red', second: 'yellow', trim: 'yellow' }, hair: 'palace', extras: ['shades', 'earrings'] },
  mood: 'smug',
  thing: 'throne',
};
