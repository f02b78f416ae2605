/** Bends a finished drawing: each point of its shapes goes where a function says. So all that is drawn from the front can be seen turned. */
import { type Matrix, moved, STILL } from '../measure';
import { hash, type Svg } from '../svg';

type Point = readonly [x: number, y: number];
/**
 * Gets points in the coordinates of the whole drawing, with the transforms of all groups already
 * applied.
 */
export type Bend = (x: number, y: number) => Point;

const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;
/**
 * The letter e is left out, so that an exponent as in 1e-3 stays within its number.
 */
const COMMAND = /([a-df-z])([^a-df-z]*)/gi;
/**
 * Splits numbers written without a gap: `10-5` gives 10 and -5. Flags of an arc need gaps, since
 * `01` would be read as one number.
 */
const NUMBER = /-?\d*\.?\d+(?:e-?\d+)?/g;
const SIZES: Readonly<Record<string, number>> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };
/** Pieces of a curve; each becomes a curve through three bent points. */
const STEPS = 3;

const mix = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
/** A point on a curve with any number of control points. */
const along = (points: readonly Point[], t: number): Point => {
  // Each round mixes neighbours and leaves one point fewer: four points become three, two, and
  // then the one on the curve.
  let row = points;
  while (row.length > 1) row = row.slice(1).map((q, i) => mix(row[i] as Point, q, t));
  return row[0] as Point;
};
/**
 * Divides by the radii, so that the ellipse becomes a circle of radius 1, and multiplies again at
 * the end. The rotation is passed over, so ellipses have to be upright.
 */
const arc = (from: Point, to: Point, [rx = 1, ry = 1, , large = 0, sweep = 0]: readonly number[]): ((t: number) => Point) => {
  const [ax, ay, bx, by] = [from[0] / rx, from[1] / ry, to[0] / rx, to[1] / ry];
  const chord = Math.hypot(bx - ax, by - ay) || 1;
  // Radii too small to span both ends grow until they do: a chord of 3 gives radius 1.5, with the
  // centre halfway.
  const grow = Math.max(1, chord / 2);
  const off = Math.sqrt(Math.max(0, grow * grow - (chord * chord) / 4)) * (large === sweep ? -1 : 1);
  const [mx, my] = [(ax + bx) / 2 - ((by - ay) / chord) * off, (ay + by) / 2 + ((bx - ax) / chord) * off];
  const start = Math.atan2(ay - my, ax - mx);
  const full = Math.PI * 2;
  const turn = Math.atan2(by - my, bx - mx) - start;
  // Forces the direction that `sweep` asks for: a turn of -90 degrees becomes 270 with it and
  // stays -90 without.
  const angle = sweep ? (turn + full) % full : -((full - turn) % full);
  return (t) => [(mx + Math.cos(start + angle * t) * grow) * rx, (my + Math.sin(start + angle * t) * grow) * ry];
};

const write = ([x, y]: Point): string => `${Math.round(x * 10) / 10} ${Math.round(y * 10) / 10}`;

/**
 * `at`, `start` and `smooth` stay unbent, because relative commands and mirrored handles count
 * from the original points. Only `go` applies the transform and then the bend, just before
 * writing.
 */
const bentPath = (d: string, place: Matrix, bend: Bend): string => {
  const go = ([x, y]: Point): Point => bend(place[0] * x + place[2] * y + place[4], place[1] * x + place[3] * y + place[5]);
  let out = '';
  let [at, start, smooth]: Point[] = [
    [0, 0],
    [0, 0],
    [0, 0],
  ] as [Point, Point, Point];
  // Straight lines come through here too, as they may turn out curved; those longer than 12 are
  // split into pieces.
  const follow = (curve: (t: number) => Point, steps: number): void => {
    for (let i = 0; i < steps; i++) {
      const [a, b, c] = [i, i + 0.5, i + 1].map((k) => go(curve(k / steps))) as [Point, Point, Point];
      // Solved so that the curve passes through b at its half: for 0, 3 and 4 the handle is 4, and
      // 0/4 + 4/2 + 4/4 is 3.
      out += `Q${write([2 * b[0] - (a[0] + c[0]) / 2, 2 * b[1] - (a[1] + c[1]) / 2])} ${write(c)}`;
    }
  };
  for (const [, letter = 'M', rest = ''] of d.matchAll(COMMAND)) {
    const kind = letter.toUpperCase();
    const size = SIZES[kind] ?? 0;
    const n = size ? (rest.match(NUMBER) ?? []).map(Number) : [];
    if (kind === 'Z') {
      out += 'Z';
      at = start as Point;
    }
    // One letter may be followed by several sets of numbers. A size of 0 must stop the loop here,
    // or `i` would never grow.
    for (let i = 0; size && i + size <= n.length; i += size) {
      const from = at as Point;
      const [ox, oy] = letter === kind ? [0, 0] : from;
      const point = (k: number): Point => [ox + (n[i + k] ?? 0), oy + (n[i + k + 1] ?? 0)];
      const to: Point = kind === 'H' ? [ox + (n[i] ?? 0), from[1]] : kind === 'V' ? [from[0], oy + (n[i] ?? 0)] : point(size - 2);
      let handle = to;
      // Further pairs after a move are lines, so only the first pair lifts the pen.
      if (kind === 'M' && i === 0) {
        out += `M${write(go(to))}`;
        start = to;
      } else if (kind === 'A') follow(arc(from, to, n.slice(i, i + 5)), 2 * STEPS);
      else if (kind === 'Q' || kind === 'T') {
        handle = kind === 'Q' ? point(0) : (smooth as Point);
        follow((t) => along([from, handle, to], t), STEPS);
      } else if (kind === 'C' || kind === 'S') {
        handle = point(kind === 'C' ? 2 : 0);
        const first = kind === 'C' ? point(0) : (smooth as Point);
        follow((t) => along([from, first, handle, to], t), STEPS);
      } else follow((t) => mix(from, to, t), Math.hypot(to[0] - from[0], to[1] - from[1]) > 12 ? STEPS : 1);
      // The handle mirrored at the end point, for a following S or T: end 10 and handle 8 give 12.
      // After a line or an arc it is the end point itself.
      smooth = [2 * to[0] - handle[0], 2 * to[1] - handle[1]];
      at = to;
    }
  }
  return out;
};

/** The outline of any shape. */
const outlineOf = (name: string, a: Readonly<Record<string, string>>): string => {
  const [x = 0, y = 0, w = 0, h = 0] = [a.x, a.y, a.width, a.height].map((v) => Number(v ?? 0));
  if (name === 'path') return a.d ?? '';
  if (name === 'rect') {
    // Never 0, because `arc` divides by the radius.
    const r = Math.max(0.01, Number(a.rx ?? 0));
    const corner = `a${r} ${r} 0 0 1`;
    return `M${x + r} ${y}h${w - 2 * r}${corner} ${r} ${r}v${h - 2 * r}${corner} ${-r} ${r}h${2 * r - w}${corner} ${-r} ${-r}v${2 * r - h}${corner} ${r} ${-r}Z`;
  }
  // Whatever is neither path nor rect is taken for a circle or an ellipse, and needs `r` or both
  // `rx` and `ry`.
  const [rx, ry] = [Number(a.rx ?? a.r), Number(a.ry ?? a.r)];
  const [cx, cy] = [Number(a.cx ?? 0), Number(a.cy ?? 0)];
  // Two halves, since an arc that ends where it starts would have an angle of 0.
  return `M${cx - rx} ${cy}a${rx} ${ry} 0 0 1 ${2 * rx} 0a${rx} ${ry} 0 0 1 ${-2 * rx} 0Z`;
};
/**
 * Left out of the copied attributes, because the new path already contains them; a transform that
 * stayed would apply twice. The stroke width is written anew.
 */
const GEOMETRY = new Set(['d', 'x', 'y', 'width', 'height', 'rx', 'ry', 'r', 'cx', 'cy', 'transform', 'stroke-width']);
const GROUPS = new Set(['g', 'clipPath', 'mask', 'defs']);
/** Colours have no outline. */
const COLOURS = new Set(['linearGradient', 'radialGradient', 'stop']);

/**
 * A bend is known by where it sends these points, so two bends that differ must differ at one of
 * them to get different marks.
 */
const PROBES: readonly Point[] = [
  [-40, -80],
  [30, -20],
  [-12, 6],
];

/**
 * `places` holds one transform for each open group or gradient, and a closing tag drops the last.
 * Shapes add none, so they have to close within their own tag.
 */
export const bent = (art: Svg, bend: Bend): Svg => {
  const places: Matrix[] = [];
  // Its outlines need names of their own: the same drawing may be bent in other ways too.
  const mark = `-${hash(PROBES.map(([x, y]) => bend(x, y)).join()).toString(36)}`;
  return art.replace(TAG, (tag, close: string, name: string, rest: string, self: string) => {
    if (close) {
      places.pop();
      return tag;
    }
    if (COLOURS.has(name)) {
      if (!self) places.push(places.at(-1) ?? STILL);
      return tag.replace(/(\bid="|href="#)([^"]*)/g, `$1$2${mark}`);
    }
    const a = Object.fromEntries([...rest.matchAll(ATTRIBUTE)].map(([, key = '', value = '']) => [key, value]));
    const place = moved(places.at(-1) ?? STILL, a.transform);
    // Ids and the references to them get the same mark, so clips and gradients are still found.
    const kept = Object.entries(a)
      .filter(([key]) => !GEOMETRY.has(key))
      .map(([key, value]) => ` ${key}="${key === 'id' ? value + mark : value.replace(/url\(#([^)]*)\)/, `url(#$1${mark})`)}"`)
      .join('');
    if (GROUPS.has(name)) {
      if (!self) places.push(place);
      return `<${name}${kept}${self}>`;
    }
    // Scales the stroke by the root of the change in area: width 3 under a scale of 2 becomes 6.
    const width = a['stroke-width'] && Number(a['stroke-width']) * Math.sqrt(Math.abs(place[0] * place[3] - place[1] * place[2]));
    return `<path d="${bentPath(outlineOf(name, a), place, bend)}"${kept}${width ? ` stroke-width="${Math.round(width * 10) / 10}"` : ''}${self || '/'}>`;
  });
};
