/*
 * Dresses the couple of this level. One leopard costume is the base, and the variants spread it
 * and change hair, skin, extras or outfit, so a change to the base reaches all of them.
 */
import type { Figure } from 'art/components';
import type { Guise } from 'kits/story/Guises';
import { fishbones, spots } from './drawings';

const leopard: Figure['look'] = {
  outfit: 'patched',
  dyes: { main: 'amber', second: 'brown', trim: 'orange', legs: 'bark' },
  sewn: [{ bone: 'chest', art: spots }],
};
/**
 * A spread replaces the whole `sewn` list and does not add to it, so the spots have to be named
 * again beside the fishbones.
 */
const rolledUp: Figure['look'] = {
  ...leopard,
  sewn: [
    { bone: 'chest', art: spots },
    { bone: 'head', art: fishbones, isHigh: true },
  ],
};
const modern = {
  perm: { look: { ...rolledUp, hair: 'perm', extras: ['glasses', 'earrings'] }, mood: 'love', pose: 'proud' },
  star: { look: { ...leopard, outfit: 'coat', hair: 'perm', extras: ['shades', 'earrings'], hat: null }, mood: 'smug', pose: 'hips' },
} satisfies Record<string, Guise>;

/** He counts, and she invents. */
export const COUPLE = {
  /** Nobody knows his colour before he has had a bath, not even he. */
  he: { ...leopard, skin: 'stone', extras: ['mud'] } as Figure['look'],
  washed: { ...leopard, skin: 'fair', extras: [] } as Figure['look'],
  she: { ...leopard, hair: 'tousled', extras: [] } as Figure['look'],
  modern,
};
