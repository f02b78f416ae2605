import { ROLE, TONES } from 'art/palette';
import { at, box, line, path, type Svg } from 'art/svg';

const SIZE = 0.66;
/** The glove in a few squares, by their middles, for whoever asks what it hides. */
export const GLOVE = [
  { x: 9, y: 19, size: 34 },
  { x: 23, y: 52, size: 36 },
  { x: 35, y: 107, size: 70 },
  { x: 102, y: 77, size: 70 },
  { x: 94, y: 163, size: 66 },
  { x: 144, y: 140, size: 66 },
].map(({ x, y, size }) => ({ x: x * SIZE, y: y * SIZE, size: size * SIZE }));

/** The guide's white glove; (0, 0) is the fingertip. */
export const hand = (): Svg => {
  const shape =
    'M-17 18A17 17 0 0 1 17 18V78q4 -16 20 -14 14 2 16 16 4 -12 18 -9 13 3 13 18 6 -9 17 -5 11 4 11 20v40q0 52 -54 52H30q-30 0 -46 -26l-34 -50q-10 -18 6 -26 13 -5 24 8l10 12Z';
  const glove =
    at(5, 9, path(shape, ROLE.shade, 'opacity=".25"')) +
    path(shape, '#ffffff', `stroke="${ROLE.bar}" stroke-width="6" stroke-linejoin="round"`) +
    line('M50 84v22M81 92v18', TONES.violet.light, 6) +
    box(-2, 190, 108, 34, TONES.red.base, 14) +
    box(-2, 190, 108, 11, TONES.red.light, 6);
  return at(2, 4, `<g transform="rotate(-24) translate(0 -2)">${glove}</g>`, SIZE);
};

/** What a touch leaves on the glass. */
export const ripple = (): Svg => {
  const circle = (r: number, colour: string, width: number, by: number): Svg =>
    `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${by}"/>`;
  return circle(52, ROLE.bar, 14, 0.3) + circle(52, '#ffffff', 8, 1) + circle(32, '#ffffff', 5, 0.6);
};
