/** Inside a car, seen from the driver's seat: windows are holes, so the road moves behind them. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';
import { both } from './tale-parts';

/**
 * What is painted with these keeps its colour whatever tones the piece is given.
 */
const { ink, grey, red, yellow, white, lime } = TONES;

/**
 * Seven marks, 40 degrees apart, run from -120 to 120. Those at -120, 0 and 120 are longer,
 * because i % 3 is zero there. The needle uses the same degrees with 0 pointing straight up, so
 * keep its angle within that range.
 */
const dial = (x: number, y: number, needle: number): Svg =>
  at(
    x,
    y,
    dot(0, 0, 40, ink.deep) +
      dot(0, 0, 34, white.base) +
      times(7, (i) => at(0, 0, box(-2, -31, 4, i % 3 ? 6 : 10, ink.base, 2), 1, -120 + i * 40)) +
      at(0, 0, line('M0 6V-23', red.base, 5), 1, needle) +
      dot(0, 0, 6, ink.deep),
  );

/** The frame around the windscreen, with the dashboard below. */
const dashboard = ({ a, b, w, h }: Brush, fast: boolean): Svg =>
  path(
    `M${-w / 2} ${-h}H${w / 2}V-240H${w / 2 - 30}Q${w / 2 - 60} ${-h + 120} ${w / 2 - 130} ${-h + 70}H${-w / 2 + 130}Q${-w / 2 + 60} ${-h + 120} ${-w / 2 + 30} -240H${-w / 2}Z`,
    a.deep,
  ) +
  line(
    `M${-w / 2 + 30} -240Q${-w / 2 + 60} ${-h + 120} ${-w / 2 + 130} ${-h + 70}H${w / 2 - 130}Q${w / 2 - 60} ${-h + 120} ${w / 2 - 30} -240`,
    a.dark,
    10,
  ) +
  path(`M${-w / 2} 0V-232Q0 -300 ${w / 2} -232V0Z`, a.dark) +
  path(`M${-w / 2} -232Q0 -300 ${w / 2} -232V-206Q0 -272 ${-w / 2} -206Z`, a.light) +
  path('M-320 -120Q-310 -212 -190 -216Q-70 -212 -60 -120Z', a.deep) +
  dial(-240, -146, fast ? 96 : -50) +
  dial(-142, -146, fast ? 40 : 10) +
  box(20, -186, 170, 96, ink.deep, 12) +
  box(28, -178, 154, 80, b.light, 8) +
  path('M28 -130L70 -146L110 -120L182 -150V-106Q182 -98 174 -98H36Q28 -98 28 -106Z', lime.base) +
  line('M104 -98Q92 -130 128 -176', '#ffffff', 9) +
  dot(116, -138, 8, red.base) +
  [226, 284].map((x) => box(x, -180, 46, 40, ink.deep, 10) + times(3, (i) => line(`M${x + 8} ${-171 + i * 11}h30`, grey.dark, 5))).join('') +
  box(20, -66, 310, 60, a.deep, 12) +
  box(150, -46, 50, 10, grey.light, 5);

/**
 * Drawn around (0, 0) so that it turns about its hub. The rims are strokes without fill, which
 * leaves the dials visible between them. The outer one reaches 112 + 16 = 128, just inside the
 * half width of 130.
 */
const wheel = ({ a, b }: Brush): Svg =>
  `<circle r="112" fill="none" stroke="${a.deep}" stroke-width="32"/><circle cx="-2" cy="-3" r="112" fill="none" stroke="${a.dark}" stroke-width="22"/>` +
  path('M-104 -16H104V10Q60 18 34 40L22 104H-22L-34 40Q-60 18 -104 10Z', a.deep) +
  path('M-100 -14H100V-4H-100Z', a.base) +
  dot(0, 8, 34, a.dark) +
  dot(-1, 6, 29, a.base) +
  path('M-12 -2Q0 -12 12 -2V12Q0 22 -12 12Z', b.base) +
  path('M-74 -84Q-40 -112 0 -112', 'none', `stroke="${a.light}" stroke-width="8" stroke-linecap="round"`);

/** What is behind shows in a field of 236 by 62 around (0, 30). */
const mirror = ({ a, b }: Brush, look: 'sky' | 'follower' | 'tilted'): Svg => {
  const glass = box(-118, -1, 236, 62, b.light, 22);
  // Clear and tilted mirrors share the second view. The ground boxes run down to 70 although the
  // glass ends at 61; the clip below cuts off the rest.
  const view =
    look === 'follower'
      ? box(-118, 30, 236, 40, grey.base) +
        path('M-30 60Q-34 22 -18 14H18Q34 22 30 60Z', red.base) +
        path('M-18 30Q-16 19 -10 19H10Q16 19 18 30Z', ink.deep) +
        both(20, dot(0, 42, 6, yellow.light))
      : box(-118, 40, 236, 30, grey.base) +
        path('M-14 70L-4 40H4L14 70Z', white.light) +
        path('M-118 40Q-80 18 -40 40ZM30 40Q76 12 118 40Z', lime.base);
  // The clip repeats the rectangle and the corners of the glass, so change both together. The
  // glint comes after the view and lies over whatever is seen.
  const art =
    box(-130, -13, 260, 88, a.deep, 32) +
    box(-130, -13, 252, 80, a.dark, 30) +
    glass +
    clip(box(-118, -1, 236, 62, '#fff', 22), view) +
    path('M-96 50L-60 4H-34L-70 56Z', '#ffffff', 'opacity=".45"');
  // Only the mirror turns by 9 degrees. The stem stays upright and is painted first, so the
  // housing covers its lower end.
  return box(-12, -46, 24, 44, a.deep, 6) + (look === 'tilted' ? at(0, 0, art, 1, 9) : art);
};

const sideWindow = ({ a, b, w, h }: Brush, open: number): Svg => {
  const [sill, top] = [-h * 0.36, -h + 36];
  // Used twice, to clip the pane and to cut the opening out of the frame, so the glass fits the
  // slanted corner. The even-odd rule leaves the inner outline empty whichever way it is drawn.
  const hole = `M${-w / 2 + 40} ${sill}H${w / 2 - 40}V${top + 24}Q${w / 2 - 40} ${top} ${w / 2 - 70} ${top}H${-w / 2 + 150}Q${-w / 2 + 80} ${top + 4} ${-w / 2 + 40} ${sill}Z`;
  // Open runs from 0 for shut to 1 for fully down. At a height of 760 the opening measures 450.4,
  // so 0.5 leaves 225.2 of glass standing on the sill, as if the rest had sunk into the door.
  const glass = (sill - top) * (1 - open);
  // The pane is painted before the frame, and the sill and door panel follow to cover the lower
  // edge of the opening.
  return (
    clip(path(hole, '#fff'), box(-w / 2 + 40, sill - glass, w - 80, glass, b.light, 0, 'opacity=".5"')) +
    path(`M${-w / 2} ${-h}H${w / 2}V0H${-w / 2}Z${hole}`, a.dark, 'fill-rule="evenodd"') +
    box(-w / 2, sill, w, 16, a.deep, 6) +
    box(-w / 2, -h * 0.28, w, h * 0.28, a.base) +
    box(-w / 2 + 90, -h * 0.2, w - 180, 34, a.dark, 16) +
    box(-w / 2 + 90, -h * 0.2, w - 180, 12, a.light, 6) +
    box(w / 2 - 74, -h * 0.24, 44, 16, ink.deep, 6) +
    oval(w / 2 - 52, -h * 0.23, 8, 3, grey.light)
  );
};

export const CABIN = {
  dashboard: piece({
    w: 720,
    h: 900,
    stand: 'floor',
    tones: ['ink', 'sky'],
    looks: { slow: (q) => dashboard(q, false), fast: (q) => dashboard(q, true) },
  }),
  /** In front of the dials, at (-190, -110) of the dashboard; it turns. */
  steeringWheel: piece({ w: 260, h: 260, stand: 'wall', tones: ['ink', 'red'], looks: { plain: wheel } }),
  rearMirror: piece({
    w: 270,
    h: 90,
    stand: 'ceiling',
    tones: ['ink', 'sky'],
    looks: { clear: (q) => mirror(q, 'sky'), follower: (q) => mirror(q, 'follower'), tilted: (q) => mirror(q, 'tilted') },
  }),
  /** Whoever stands outside is drawn before it. */
  sideWindow: piece({
    w: 720,
    h: 760,
    stand: 'floor',
    tones: ['ink', 'sky'],
    looks: { shut: (q) => sideWindow(q, 0), half: (q) => sideWindow(q, 0.5), open: (q) => sideWindow(q, 1) },
  }),
} as const;
