/** What people stand, sit and lie in: each has a brim, above which they are seen. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, cut, dot, line, mirrored, oval, pair, path, type Svg, shadow, times } from '../svg';
import { steam } from './home-parts';

/**
 * Draws the props a figure can be in as SVG text, around x = 0, with y = 0 at the floor and
 * negative y upwards. Art added later covers art added earlier, so the order of terms in a sum is
 * the order of depth. Round rims are ellipses, with half as the half width and dip as the depth of
 * the near side. BRIMS ties the drawings to sizes, tones and the brim numbers that go with the
 * drawn rim.
 */
const { white, sky, green, orange, yellow } = TONES;

/** The near half of a ring. */
const near = (half: number, dip: number, y = 0): string => `M${-half} ${y}A${half} ${dip} 0 0 0 ${half} ${y}`;
/** Pieces of a ring that runs away from whoever stands in it. */
const away = (half: number, dip: number, colour: string, width: number): Svg => {
  const [x, y] = [half * 0.94, dip * 0.34];
  // Sweep flag 0 takes both arcs through the near side. The gap from -0.3 to 0.1 of half splits
  // the ring into two uneven pieces.
  return line(`M${-x} ${y}A${half} ${dip} 0 0 0 ${-half * 0.3} ${dip * 0.95}M${half * 0.1} ${dip}A${half} ${dip} 0 0 0 ${x} ${y}`, colour, width);
};
const froth = (half: number, dip: number, y = 0): Svg =>
  times(9, (i) => {
    // Dividing by 4.4 and not 4 keeps u within about 0.91 of the middle, so the end blobs stop
    // short of the tips. For i = 0 the root is about 0.42.
    const u = (i - 4) / 4.4;
    return dot(half * u, y + dip * Math.sqrt(1 - u * u), 12 + ((i * 5) % 4) * 2.4, i % 3 ? white.light : white.base);
  }) + pair(dot(half * 0.5, y + dip + 4, 5, sky.light));

const waterline = ({ a, b, w }: Brush, foam: boolean): Svg => {
  const [half, dip] = [w * 0.34, w * 0.09];
  return (
    oval(0, dip * 0.9, half * 0.94, dip * 1.7, a.dark, 'opacity=".34"') +
    away(w * 0.5, w * 0.15, b.light, 4) +
    (foam ? froth(half * 1.08, dip) : line(near(half, dip), b.light, 6) + away(half * 1.2, dip * 1.5, a.light, 4))
  );
};

const iceHole = ({ a, b, w }: Brush): Svg => {
  const [half, dip] = [w * 0.36, w * 0.1];
  // The same edge is drawn twice, first 7 lower in the base tone, and the strip left showing reads
  // as the thickness of the ice. The cracks go underneath and start inside the edge, which hides
  // their ends.
  const edge = `M${-half - 20} 2L${-half * 0.7} ${-dip - 9}L${-half * 0.1} ${-dip - 14}L${half * 0.74} ${-dip - 8}L${half + 20} 0L${half * 0.8} ${dip + 12}L${half * 0.16} ${dip + 18}L${-half * 0.66} ${dip + 13}Z`;
  return (
    line(`M${-half - 14} 4l-26 8-12 16M${half + 12} -2l30 -12M${half * 0.5} ${dip + 12}l18 16 24 4`, a.dark, 4) +
    `<g transform="translate(0 7)">${path(edge, a.base)}</g>` +
    path(edge, a.light) +
    oval(0, 0, half + 4, dip + 4, a.dark) +
    oval(0, 2, half + 2, dip + 2, b.deep) +
    line(near(half * 0.86, dip * 0.7), b.light, 4)
  );
};

const slice = (x: number, y: number, c: Ramp): Svg =>
  oval(x, y, 13, 6, c.dark) + oval(x, y - 2, 13, 6, c.base) + oval(x - 1, y - 2.6, 6, 2.6, c.light);
const hotPot = ({ a, b, w, h }: Brush, isHot: boolean): Svg => {
  const half = w / 2 - 16;
  const body = mirrored(`M0 ${-h}L${half} ${-h}L${half - 4} -26Q${half - 10} 0 ${half - 38} 0L0 0`);
  // The top of the wall is straight, so it covers the near half of the mouth painted before it.
  // That half is painted again over the wall, closed by Z into a half disc, and the slices and the
  // lip must follow it.
  return (
    shadow(w) +
    pair(line(`M${half - 4} ${-h * 0.74}q26 -6 24 14t-26 14`, a.deep, 10)) +
    oval(0, -h, half, 21, a.deep) +
    oval(0, -h + 2, half - 9, 16, b.dark) +
    path(body, a.base) +
    cut(body, path(`M${half * 0.5} ${-h}H${half + 9}V9H${half * 0.36}Z`, a.dark) + box(-half + 16, -h + 34, 15, h - 60, a.light, 8)) +
    // the near half of the soup, and the lip before it
    path(`${near(half, 21, -h)}Z`, a.deep) +
    path(`${near(half - 9, 15, -h)}Z`, b.base) +
    slice(-half * 0.62, -h + 5, orange) +
    slice(half * 0.66, -h + 4, green) +
    line(near(half, 21, -h), a.light, 8) +
    (isHot ? steam(-half * 0.8, -h - 30, 0.9) + steam(half * 0.84, -h - 44, 0.9) : '')
  );
};

const woodTub = ({ a, b, w, h }: Brush, fill: 'water' | 'foam' | 'empty'): Svg => {
  const half = w / 2 - 4;
  const low = half * 0.86;
  const body = mirrored(`M0 ${-h}L${half} ${-h}L${low} -10Q${low * 0.5} 8 0 8`);
  // Staves run from half at the mouth to the narrower low, so they lean in with the wall. They go
  // on to y = 12, past the foot, and the hoops are wider than the wall, so both need cut to trim
  // them. Foam comes last and lies over the lip.
  return (
    shadow(w) +
    oval(0, -h, half, 24, a.deep) +
    path(body, a.base) +
    cut(
      body,
      times(9, (i) => line(`M${((i - 4) / 4) * half} ${-h}L${((i - 4) / 4) * low} 12`, a.dark, 3.4)) +
        path(`M${half * 0.52} ${-h}H${half + 9}V12H${half * 0.4}Z`, a.dark, 'opacity=".5"') +
        [-h * 0.66, -h * 0.2].map((y) => line(near(half + 2, 20, y - 6), b.dark, 10) + line(near(half + 2, 20, y - 8), b.base, 4)).join(''),
    ) +
    path(`${near(half - 4, 22, -h)}Z`, fill === 'empty' ? a.deep : sky.base) +
    (fill === 'water' ? line(near(half * 0.74, 12, -h), white.light, 4) : '') +
    line(near(half, 24, -h), a.light, 10) +
    (fill === 'foam' ? froth(half * 0.92, 16, -h) : '')
  );
};

/** Hangs over the near end of a bed; its sheet is turned back over it. */
const bedcover = ({ a, b, w, h }: Brush): Svg => {
  const half = w / 2;
  // T mirrors the control point, so the left half bulges up and the right half sags. The body and
  // the turned sheet both start from this string, which keeps their top edges together.
  const bumps = `M${-half} ${-h + 8}Q${-half * 0.5} ${-h - 10} 0 ${-h + 2}T${half} ${-h + 8}`;
  const body = `${bumps}Q${half + 12} ${-h * 0.4} ${half + 4} 0Q${half * 0.5} 12 0 2T${-half - 4} 0Q${-half - 12} ${-h * 0.4} ${-half} ${-h + 8}Z`;
  const rows = Math.ceil(h / 46);
  const across = Math.ceil(w / 54);
  return (
    path(body, a.base) +
    cut(
      body,
      times(rows * across, (i) => {
        // With w 380 and h 220 there are 5 rows of 8. For i = 9 that is row 1, column 1, shifted
        // by 26 as an odd row: x = -84, y = -108.
        const row = Math.floor(i / across);
        return dot(-half + 26 + (i % across) * 54 + (row % 2) * 26, -h + 66 + row * 46, 8, i % 2 ? yellow.light : a.light);
      }) +
        path(`M${half * 0.66} ${-h}H${half + 20}V20H${half * 0.56}Z`, a.dark, 'opacity=".5"') +
        line(
          `M${-half * 0.34} ${-h + 36}Q${-half * 0.42} ${-h * 0.4} ${-half * 0.36} 10M${half * 0.3} ${-h + 36}Q${half * 0.4} ${-h * 0.5} ${half * 0.34} 10`,
          a.dark,
          6,
        ) +
        path(`${bumps}V${-h + 34}Q${half * 0.5} ${-h + 22} 0 ${-h + 32}T${-half} ${-h + 34}Z`, b.light) +
        line(`M${half} ${-h + 34}Q${half * 0.5} ${-h + 22} 0 ${-h + 32}T${-half} ${-h + 34}`, b.dark, 4),
    )
  );
};

const lowWall = ({ a, b, w, h }: Brush): Svg => {
  const rows = Math.ceil((h - 26) / 30);
  const brick = (i: number): Svg => {
    // Fills one column before the next. With w 360 and h 130 there are 4 rows, so i = 9 is row 1,
    // column 2: x = -81, y = -72, in the light tone because 1 + 4 divides by 5.
    const [row, column] = [i % rows, Math.floor(i / rows)];
    return box(-w / 2 + column * 66 - (row % 2) * 33, -h + 28 + row * 30, 61, 25, (row + column * 2) % 5 ? a.base : a.light, 5);
  };
  return (
    shadow(w) +
    cut(`M${-w / 2} ${-h + 10}H${w / 2}V0H${-w / 2}Z`, box(-w / 2, -h, w, h, a.dark) + times(rows * (Math.ceil(w / 66) + 1), brick)) +
    box(-w / 2 - 12, -h, w + 24, 26, b.base, 9) +
    box(-w / 2 - 12, -h, w + 24, 11, b.light, 6)
  );
};

/** Sand or snow that somebody is stuck in. */
const mound = ({ a, w, h }: Brush): Svg => {
  const half = w / 2;
  // The dark side retraces the right edge of the heap backwards with the same numbers, so a change
  // to one outline must be made in both.
  return (
    path(
      `M${-half} 0Q${-half * 0.8} ${-h * 0.5} ${-half * 0.52} ${-h * 0.7}Q${-half * 0.3} ${-h * 1.1} 0 ${-h}Q${half * 0.36} ${-h * 1.1} ${half * 0.56} ${-h * 0.66}Q${half * 0.86} ${-h * 0.5} ${half} 0Q0 ${h * 0.3} ${-half} 0Z`,
      a.base,
    ) +
    path(
      `M${half} 0Q${half * 0.86} ${-h * 0.5} ${half * 0.56} ${-h * 0.66}Q${half * 0.5} ${-h * 0.1} ${-half * 0.3} ${h * 0.1}Q${half * 0.5} ${h * 0.16} ${half} 0Z`,
      a.dark,
    ) +
    oval(0, -h * 0.86, half * 0.46, h * 0.2, a.dark) +
    times(5, (i) => dot(-half * 0.7 + i * half * 0.36, -h * (0.2 + ((i * 3) % 4) * 0.08), 4 + (i % 2) * 2, i % 2 ? a.dark : a.light))
  );
};

/**
 * The brim numbers are written out, not worked out from w and h, so a new size or rim needs new
 * ones here. For mound, the hollow at 0.86 of h 70 is y = -60.2 and its height 0.2 of h is 14,
 * which gives y -60 and dip 14.
 */
export const BRIMS = {
  waterline: piece({
    w: 190,
    h: 60,
    stand: 'floor',
    tones: ['sky', 'white'],
    brim: { half: 65, y: 0, dip: 17 },
    looks: { ripple: (q) => waterline(q, false), foam: (q) => waterline(q, true) },
  }),
  iceHole: piece({ w: 210, h: 70, stand: 'floor', tones: ['sky', 'blue'], brim: { half: 66, y: 0, dip: 15 }, looks: { open: iceHole } }),
  hotPot: piece({
    w: 250,
    h: 150,
    stand: 'floor',
    tones: ['grey', 'red'],
    brim: { half: 90, y: -150, dip: 10 },
    looks: { hot: (q) => hotPot(q, true), cold: (q) => hotPot(q, false) },
  }),
  woodTub: piece({
    w: 270,
    h: 110,
    stand: 'floor',
    tones: ['wood', 'grey'],
    brim: { half: 112, y: -110, dip: 13 },
    looks: { water: (q) => woodTub(q, 'water'), foam: (q) => woodTub(q, 'foam'), empty: (q) => woodTub(q, 'empty') },
  }),
  bedcover: piece({ w: 380, h: 220, stand: 'floor', tones: ['blue', 'white'], brim: { half: 190, y: -214, dip: 0 }, looks: { made: bedcover } }),
  lowWall: piece({ w: 360, h: 130, stand: 'floor', tones: ['sand', 'cream'], brim: { half: 180, y: -130, dip: 0 }, looks: { brick: lowWall } }),
  mound: piece({ w: 260, h: 70, stand: 'floor', tones: ['white', 'white'], brim: { half: 56, y: -60, dip: 14 }, looks: { loose: mound } }),
};
