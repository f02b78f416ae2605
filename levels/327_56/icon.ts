/*
 * Describes the level's icon as data. The troupe's girl is spread first, so the white pyjamas and
 * both sewn drawings replace her own.
 */
import type { IconRecipe } from 'art/icons/icon';
import { TROUPE } from 'art/troupe';
import { pharaoh, wrapped } from './drawings';

const mummy = {
  ...TROUPE.girl,
  outfit: 'pyjamas',
  dyes: { main: 'white', second: 'white', trim: 'white', legs: 'white' },
  sewn: [
    { bone: 'chest', art: wrapped },
    { bone: 'face', art: pharaoh, isHigh: true },
  ],
} as const;

export const icon: IconRecipe = { back: 'blue', who: mummy, mood: 'cheeky', pose: 'crossed', prop: 'roll-of-paper' };
