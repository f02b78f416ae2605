/** Marks a game lays over its things. */
import { ROLE, TONES, type Tone } from '../palette';
import { at, box, dot, line, path, STAR, type Svg, times } from '../svg';

/** The guide's white glove; (0, 0) is the fingertip. */
export const hand = (): Svg => {
  // The finger ends in a half circle of radius 17 whose top is at (0, 1), so the path starts
  // almost at the origin.
  const shape =
    'M-17 18A17 17 0 0 1 17 18V78q4 -16 20 -14 14 2 16 16 4 -12 18 -9 13 3 13 18 6 -9 17 -5 11 4 11 20v40q0 52 -54 52H30q-30 0 -46 -26l-34 -50q-10 -18 6 -26 13 -5 24 8l10 12Z';
  const glove =
    at(5, 9, path(shape, ROLE.shade, 'opacity=".25"')) +
    path(shape, '#ffffff', `stroke="${ROLE.bar}" stroke-width="6" stroke-linejoin="round"`) +
    line('M50 84v22M81 92v18', TONES.violet.light, 6) +
    box(-2, 190, 108, 34, TONES.red.base, 14) +
    box(-2, 190, 108, 11, TONES.red.light, 6);
  // SVG applies the translate before the rotate, so the glove turns around its tip. With half the
  // stroke the tip begins at y = -2, moves to -4, and after the turn, the scale and the shift by
  // (2, 4) ends within 1 of (0, 0).
  return at(2, 4, `<g transform="rotate(-24) translate(0 -2)">${glove}</g>`, 0.9);
};

/** What a touch leaves on the glass. */
export const ripple = (): Svg => {
  const circle = (r: number, colour: string, width: number, by: number): Svg =>
    `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${by}"/>`;
  // The dark circle is 14 wide under a white one of 8 with the same radius, so 3 show on either
  // side and the ripple can be seen on light and dark things.
  return circle(52, ROLE.bar, 14, 0.3) + circle(52, '#ffffff', 8, 1) + circle(32, '#ffffff', 5, 0.6);
};

/** A hand-drawn ring around a found thing. */
export const ring = (w: number, h = w, tone: Tone = 'red'): Svg => {
  const [x, y] = [w / 2, h / 2];
  // The path is left open: it ends at 0.1 of the half width, beyond its start at -0.5 and a little
  // higher, so the ends overlap as a pen's would. Curves may swell past w and h.
  const d = `M${-x * 0.5} ${-y * 0.94}C${x * 0.5} ${-y * 1.25} ${x * 1.1} ${-y * 0.5} ${x} ${y * 0.1}C${x * 0.9} ${y * 0.95} ${-x * 0.3} ${y * 1.2} ${-x * 0.82} ${y * 0.62}C${-x * 1.25} ${y * 0.05} ${-x * 0.9} ${-y * 0.9} ${x * 0.1} ${-y * 1.06}`;
  return line(d, '#ffffff', 17) + line(d, TONES[tone].base, 10);
};

/**
 * Widths scale with the drawing: at size 40 the coloured line is 9 wide instead of 18, and its
 * white rim 3 instead of 6.
 */
const rimmed = (d: string, c: string, size: number): Svg =>
  at(0, 0, line(d, ROLE.shade, 30, 'opacity=".2" transform="translate(0 6)"') + line(d, '#ffffff', 30) + line(d, c, 18), size / 80);
export const tick = (size = 80): Svg => rimmed('M-27 2L-8 22L28 -20', ROLE.good, size);
export const cross = (size = 80): Svg => rimmed('M-22 -22L22 22M22 -22L-22 22', ROLE.bad, size);

/**
 * A won star stands on a deeper copy 7 below it. In an empty one the darker copy is on top and 5
 * lower, which leaves a rim above and makes it look sunken.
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

/** Rays behind a prize, or a whole screen. */
export const rays = (r: number, colour: string = TONES.yellow.light, n = 12, by = 0.28): Svg =>
  Array.from({ length: n }, (_, i) => {
    // Each ray fills 0.9 of half its share of the circle: with 12 rays, 13.5 degrees out of every
    // 30.
    const [a, b] = [(i * 2 * Math.PI) / n, ((i * 2 + 0.9) * Math.PI) / n];
    return path(`M0 0L${Math.cos(a) * r} ${Math.sin(a) * r}L${Math.cos(b) * r} ${Math.sin(b) * r}Z`, colour, `opacity="${by}"`);
  }).join('') + (r < 300 ? dot(0, 0, r * 0.5, colour, 'opacity=".2"') : '');

/** Paper rain over a stage of that size, for whoever has won. */
export const confetti = (w = 720, h = 1280): Svg =>
  times((w * h) / 13000, (i) =>
    at(
      ((i * 211) % (w - 20)) + 10,
      ((i * 137) % (h - 40)) + 20,
      box(-8, -5.5, 16, 11, [TONES.yellow, TONES.pink, TONES.teal, TONES.lime][i % 4]?.base ?? '', 3),
      1,
      i * 40,
    ),
  );
