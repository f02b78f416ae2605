import type { Figure } from 'art/components';
import type { Guise } from 'kits/story/Guises';
import { spots } from './drawings';

const leopard: Figure['look'] = {
  outfit: 'patched',
  dyes: { main: 'amber', second: 'brown', trim: 'orange', legs: 'bark' },
  sewn: [{ bone: 'chest', art: spots }],
};
const modern = {
  perm: { look: { ...leopard, hair: 'perm', extras: ['glasses', 'earrings'] }, mood: 'love', pose: 'proud' },
  star: { look: { ...leopard, outfit: 'coat', hair: 'perm', extras: ['shades', 'earrings'], hat: null }, mood: 'smug', pose: 'hips' },
} satisfies Record<string, Guise>;

/** He counts, and she invents. */
export const COUPLE = {
  he: { ...leopard, extras: ['mud'] } as Figure['look'],
  she: { ...leopard, hair: 'tousled', extras: [] } as Figure['look'],
  modern,
};
