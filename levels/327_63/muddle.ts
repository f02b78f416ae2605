/** 马虎: half horse, half tiger, and always at the wrong door. */
import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { rounded } from 'art/volume';

/**
 * Tones shared by both sprites below. White and sky are for the foam and the dots on the bathing
 * cap; the wide-open eyes are a plain '#ffffff' instead, and the mouth takes its colour from ROLE,
 * so a change of tones leaves those two as they are.
 */
const { orange, cream, walnut, ink, yellow, white, sky, pink } = TONES;

/** Some 210 high, the chin at (0, 0). */
const head = (isContent: boolean): Svg =>
  path('M-62 -168Q-96 -60 -52 -30L-30 -120ZM58 -170Q104 -60 52 -30L30 -120Z', walnut.dark) +
  pair(path('M24 -160Q30 -216 62 -222Q74 -186 56 -148Z', orange.dark) + path('M36 -162Q42 -196 58 -204Q62 -180 52 -156Z', pink.light)) +
  path('M-60 -130Q-60 -182 0 -182Q60 -182 60 -130Q60 -90 48 -60Q62 0 0 2Q-62 0 -48 -60Q-60 -90 -60 -130Z', orange.base) +
  path('M-46 -58Q-62 2 0 4Q62 2 46 -58Q30 -84 0 -82Q-30 -84 -46 -58Z', cream.light) +
  pair(path('M60 -128L34 -118L58 -110ZM57 -100L36 -92L53 -82Z', ink.deep)) +
  path('M-22 -182L-14 -152L-8 -182ZM8 -182L14 -152L22 -182ZM-5 -183L0 -142L5 -183Z', ink.deep) +
  path('M-30 -176Q-26 -216 8 -212Q40 -206 30 -170Q10 -188 -30 -176Z', walnut.base) +
  pair(oval(18, -44, 6, 9, walnut.dark)) +
  (isContent
    ? pair(line('M14 -112Q28 -128 42 -112', ink.deep, 7) + oval(40, -84, 13, 8, pink.base, 'opacity=".7"'))
    : oval(-26, -114, 18, 22, '#ffffff') + oval(26, -114, 18, 22, '#ffffff') + dot(-18, -110, 10, ink.deep) + dot(18, -118, 10, ink.deep)) +
  line(isContent ? 'M-24 -22Q0 0 24 -22' : 'M-18 -16Q4 -8 20 -20', ROLE.ink, 6);

/**
 * A leg has its middle at x and runs from -52 to 2. It is painted before the trunk, whose lower
 * edge is at -38, so the top 14 vanish behind it and the dark stripe begins just where the trunk
 * ends. Hoof and paw differ in the colour of the foot alone, and the calls take turns: hoof, paw,
 * hoof, paw.
 */
const leg = (x: number, isHoof: boolean): Svg =>
  box(x - 11, -52, 22, 46, orange.base, 8) + box(x - 11, -38, 22, 7, ink.deep) + box(x - 13, -12, 26, 14, isHoof ? ink.deep : cream.base, 6);
/** On foot, with every key but the right one. */
export const muddle = picture(
  path('M84 -84Q134 -70 120 -20Q100 -40 92 -60Z', walnut.dark) +
    leg(-42, true) +
    leg(-14, false) +
    leg(46, true) +
    leg(74, false) +
    box(-62, -104, 156, 66, orange.base, 30) +
    times(4, (i) => path(`M${-6 + i * 24} -104l7 36l7 -36Z`, ink.deep)) +
    at(-66, -44, rounded(head(false)), 0.62) +
    at(-108, -20, `<ellipse cx="0" cy="0" rx="15" ry="15" fill="none" stroke="${yellow.dark}" stroke-width="5"/>`) +
    [-24, 0, 24].map((turn) => at(-108, -8, line('M0 0V30M0 24h9', yellow.base, 6), 1, turn)).join(''),
);

/**
 * The white ball is smaller and moved up and left, so the blue one is left as a shadow at the
 * lower right: with r = 30 the white has 25.2 and moves 4.5, which leaves 9.3 of blue on the right
 * and 0.3 on the left. The bather's nine balls come last, to cover the edge of the chin.
 */
const foam = (x: number, y: number, r: number): Svg => dot(x, y, r, sky.light) + dot(x - r * 0.15, y - r * 0.15, r * 0.84, white.light);
/** Home at last. */
export const bather = picture(
  at(0, 16, rounded(head(true)), 1.2) +
    at(
      0,
      -214,
      path('M-58 0Q-60 -48 0 -50Q60 -48 58 0Z', yellow.base) +
        box(-64, -10, 128, 16, yellow.dark, 8) +
        [-30, 0, 30].map((x) => dot(x, -26, 6, white.light)).join(''),
    ) +
    times(9, (i) => foam(-132 + i * 33, 12 - (i % 3) * 12, 30 - (i % 2) * 6)),
);
