/*
 * Dresses the boss for the icon, with a locomotive in place of hair.
 */
import type { IconRecipe } from 'art/icons/icon';
import { prop } from 'art/props';
import { at } from 'art/svg';
import { TROUPE } from 'art/troupe';

const train = { bone: 'face', art: at(0, -96, prop('locomotive', 84)), isHigh: true } as const;
/**
 * hair and sewn come after the spread, so that they win over what the boss has.
 */
export const icon: IconRecipe = { back: 'mint', who: { ...TROUPE.boss, hair: 'none', sewn: [train] }, mood: 'smug', pose: 'hips', prop: 'scissors' };
