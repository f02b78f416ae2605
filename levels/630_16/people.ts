import type { Look } from 'art/figure/types';

export const ROBE: Partial<Look> = { dyes: { main: 'plum', second: 'purple', trim: 'gold', legs: 'ink', shoes: 'ink' } };
