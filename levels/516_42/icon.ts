/*
 * Describes the level's icon from granny's troupe entry; the outfit after the spread wins.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';

export const icon: IconRecipe = { back: 'sky', who: { ...TROUPE.granny, outfit: 'sage' }, mood: 'angry', hold: { L: 'broom' }, prop: 'bathtub' };
