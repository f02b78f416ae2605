import type { Figure } from 'art/components';

/** A grey hood, ears and a black nose: the big grey wolf of the old tale. */
export const WOLF: Figure['look'] = { hair: 'hood', hairColour: '#584b74', extras: ['wolf'] };
