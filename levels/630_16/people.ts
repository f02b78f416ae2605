import type { Look } from 'art/figure/types';

export const ROBE: Partial<Look> = { dyes: { main: 'plum', second: 'purple', trim: 'gold', legs: 'ink', shoes: 'ink' } };
/** Where a charm is on her while she writes: up there all around hat and hands, below only on her robe, for the pot is seen beside it. */
export const HER_SHAPE = [
  { x: -75, y: 490 },
  { x: 145, y: 490 },
  { x: 145, y: 270 },
  { x: 75, y: 230 },
  { x: 37, y: 183 },
  { x: 72, y: 5 },
  { x: -33, y: 5 },
  { x: -25, y: 140 },
  { x: -75, y: 145 },
];
