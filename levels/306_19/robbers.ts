/** What the false policeman has made of a road. */
import { sewnOn } from 'art/figure/sewn';
import { TONES } from 'art/palette';
import { at, box, dot, type Svg, times } from 'art/svg';

const { ink, white, red } = TONES;

/**
 * Three bars, each 10 high with a gap of 10: from 6 they start at 6, 26 and 46.
 */
const stripes = (from: number): Svg => times(3, (i) => box(-15, from + i * 20, 30, 10, white.light, 2));
/**
 * Ten small dots make the crimped edge: a step of 0.628 is a tenth of a full turn.
 */
const cap =
  dot(0, 0, 15, red.dark) + times(10, (i) => dot(Math.cos(i * 0.628) * 14, Math.sin(i * 0.628) * 14, 4, red.dark)) + dot(0, 0, 11, red.base);

/**
 * The badge sits on the fringe, the same bone that carries the clue for it.
 */
export const paved = {
  sewn: [
    sewnOn('legL', stripes(6)),
    sewnOn('legR', stripes(6)),
    sewnOn('shinL', stripes(6)),
    sewnOn('shinR', stripes(6)),
    sewnOn('hip', box(-40, -20, 80, 20, ink.deep, 4) + times(3, (i) => box(-31 + i * 24, -14, 14, 8, white.light, 2)), true),
    sewnOn('fringe', at(8, -116, cap, 1.2), true),
  ],
} as const;
