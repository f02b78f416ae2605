import type { Held, Look } from 'art/figure/types';
import { TONES } from 'art/palette';
import { box } from 'art/svg';

export const ROBE: Partial<Look> = { dyes: { main: 'plum', second: 'purple', trim: 'gold', legs: 'ink', shoes: 'ink' } };
/** With an empty hand she would be waving at the board. */
export const CHALK: Held = {
  art: box(11, 0, 10, 28, TONES.white.base, 3) + box(11, 0, 4, 28, TONES.white.light, 2),
  size: 62,
  grip: [16, 24],
  tool: true,
};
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
