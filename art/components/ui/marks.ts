/** Marks that lie over things: `<Tick name="dd" size={120} scale={0} />`. */
import { ROLE, TONES } from 'art/palette';
import { at, line, path, STAR, type Svg } from 'art/svg';
import { live } from './live';

/**
 * Three strokes of one path, and their order matters: a shadow 6 lower, white 30 wide, then the
 * colour 18 wide, which leaves a rim of 6 on each side. A size of 120 scales all by 1.5.
 */
const rimmed = (d: string, c: string, size: number): Svg =>
  at(0, 0, line(d, ROLE.shade, 30, 'opacity=".2" transform="translate(0 6)"') + line(d, '#ffffff', 30) + line(d, c, 18), size / 80);
export const tick = (size = 80): Svg => rimmed('M-27 2L-8 22L28 -20', ROLE.good, size);
export const cross = (size = 80): Svg => rimmed('M-22 -22L22 22M22 -22L-22 22', ROLE.bad, size);

/**
 * A won star shows its lower coat as an edge below; the other moves the upper coat down instead,
 * so the lower one shows at the top.
 */
export const star = (size = 80, won = true): Svg =>
  at(
    0,
    0,
    won
      ? path(STAR, TONES.yellow.deep, 'transform="translate(0 7)"') +
          path(STAR, TONES.yellow.base) +
          path('M0 -40Q-3 -40 -6 -34L-16 -12L-38 -9Q-42 -7 -38 -3L-22 12Q-6 -22 4 -39Z', TONES.yellow.light, 'opacity=".85"')
      : path(STAR, TONES.white.deep) + path(STAR, TONES.white.dark, 'transform="translate(0 5)"'),
    size / 92,
  );

/**
 * The defaults also name the fields that redraw a mark when they are set later.
 */
export const Tick = live({ size: 80 }, ({ size }) => tick(size));
export const Cross = live({ size: 80 }, ({ size }) => cross(size));
/** Won, or still to win. */
export const Star = live({ size: 80, won: true }, ({ size, won }) => star(size, won));
