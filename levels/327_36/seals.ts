import type { Figure } from 'art/components';
import { TROUPE } from 'art/troupe';

/** Whoever has broken a rule works overtime in this. */
export const SEAL: Figure['look'] = {
  outfit: 'fur',
  dyes: { main: 'grey', second: 'white', trim: 'white', legs: 'grey', shoes: 'grey' },
  hair: 'hood',
  hairColour: '#ad9fc7',
  hat: null,
  shoes: 'none',
  extras: ['sealTail', 'whiskers'],
};
/** One of them is new: one has to see who that is. */
export const RECRUIT: Figure['look'] = { ...SEAL, hair: TROUPE.charmer.hair, hairColour: TROUPE.charmer.hairColour };
export const MERMAID: Figure['look'] = { extras: ['glasses', 'greenTail'], shoes: 'none' };
