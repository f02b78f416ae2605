import type { Figure } from 'art/components';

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
export const MERMAID: Figure['look'] = { extras: ['glasses', 'greenTail'], shoes: 'none' };
