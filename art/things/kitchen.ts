/** The kitchen line and what belongs to it. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, oval, path, type Svg, shadow, times } from '../svg';
import { steel, tap } from './shared';

/** A cupboard front under a worktop. */
const unit = ({ a, b }: Brush, x: number, w: number, h: number): Svg =>
  box(x + 4, -h, w - 8, h - 22, mix(a.base, a.light, 0.35), 8) +
  box(x + 16, -h + 12, w - 32, h - 48, a.base, 6) +
  box(x + w / 2 - 22, -h + 24, 44, 9, b.base, 4);

/**
 * Both branches draw the same window, a box of w - 48 by h - 90, so changing its size means
 * changing it twice. `hot` swaps dark ink for orange and passes the box through `glow`. At the
 * kitchen's front height of 138 the window is 48 high.
 */
const oven = (x: number, w: number, h: number, hot: boolean): Svg =>
  box(x + 4, -h, w - 8, h - 22, steel.light, 8) +
  times(3, (i) => dot(x + 28 + i * 22, -h + 16, 7, steel.deep)) +
  box(x + 16, -h + 34, w - 32, h - 74, TONES.ink.deep, 8) +
  (hot ? glow(box(x + 24, -h + 42, w - 48, h - 90, TONES.orange.base, 6)) : box(x + 24, -h + 42, w - 48, h - 90, TONES.ink.dark, 6)) +
  box(x + 18, -h + 28, w - 36, 7, steel.dark, 3);

const kitchen = (q: Brush, cooking: boolean): Svg => {
  const { w, b } = q;
  // The line is cut into units of about 120 that stretch to fill w exactly: 480 gives 4 of 120,
  // and 500 would give 4 of 125. A width under 60 would round n to 0 and make `one` infinite.
  const n = Math.round(w / 120);
  const one = w / n;
  // The oven is the second unit from the right. With n = 4 it is index 2 and spans x 0 to 120, so
  // the pot and flames at `(stove + 0.5) * one` centre on x 60. The sink sits on the seam after
  // the first unit, at x -120, so with four units it stays clear of the hob.
  const stove = n - 2;
  // Later strings paint over earlier ones. The worktop must follow the units because its front
  // edge, from -147 to -135, hides their top edge at -138; sink, tap and hob must then follow the
  // worktop.
  return (
    shadow(w + 8) +
    box(-w / 2 + 6, -20, w - 12, 18, TONES.ink.dark) +
    box(-w / 2, -138, w, 120, q.a.dark) +
    times(n, (i) => (i === stove ? oven(-w / 2 + i * one, one, 138, cooking) : unit(q, -w / 2 + i * one, one, 138))) +
    path(`M${-w / 2 + 6} -172H${w / 2 - 6}L${w / 2 + 8} -146H${-w / 2 - 8}Z`, b.light) +
    box(-w / 2 - 8, -147, w + 16, 12, b.base, 5) +
    oval(-w / 2 + one, -160, 46, 8, steel.dark) +
    tap(-w / 2 + one - 12, -166) +
    box(-w / 2 + stove * one + 10, -166, one - 20, 12, TONES.ink.dark, 6) +
    (cooking
      ? glow(path(`M${-w / 2 + (stove + 0.5) * one - 30} -166l8 -12 8 10 8 -12 8 12 8 -10 8 12 8 -10 4 10Z`, TONES.orange.dark)) +
        at(-w / 2 + (stove + 0.5) * one, -208, prop('pot-of-food', 92))
      : '')
  );
};

const fridge = (q: Brush, open: boolean): Svg => {
  const { a, b, w, h } = q;
  // The line between the two doors, as a negative y: -235.6 at h 380. That makes `h + cut` the
  // height above it, 144.4, and `-cut` the height below it.
  const cut = -h * 0.62;
  const body =
    shadow(w + 6) +
    box(-w / 2 + 10, -10, 20, 10, TONES.ink.dark) +
    box(w / 2 - 30, -10, 20, 10, TONES.ink.dark) +
    box(-w / 2, -h, w, h - 6, a.dark, 18);
  // The upper door stays shut in both looks, so it is built once. It stops 4 above `cut`, which
  // leaves a gap between the doors.
  const upper =
    box(-w / 2, -h, w - 6, h + cut - 4, a.base, 16) +
    box(-w / 2 + 10, -h + 10, 12, h + cut - 26, a.light, 6) +
    box(w / 2 - 34, cut - 66, 11, 50, b.base, 5);
  if (!open)
    return (
      body +
      upper +
      box(-w / 2, cut, w - 6, -cut - 8, a.base, 16) +
      box(-w / 2 + 10, cut + 12, 12, -cut - 36, a.light, 6) +
      box(w / 2 - 34, cut + 18, 11, 74, b.base, 5) +
      box(-30, cut + 40, 40, 34, TONES.yellow.light, 3) +
      dot(-10, cut + 42, 6, TONES.red.base)
    );
  // Shelves come before the food so that the food stands in front. The opened door ends at w / 2 +
  // 74, x 164 at w 180, well outside the declared width.
  return (
    body +
    upper +
    box(-w / 2 + 10, cut + 8, w - 20, -cut - 28, TONES.sky.light, 8) +
    times(2, (i) => box(-w / 2 + 10, cut + 78 + i * 70, w - 20, 7, TONES.sky.base)) +
    at(-40, cut + 52, prop('glass-of-milk', 52)) +
    at(14, cut + 54, prop('watermelon', 52)) +
    at(-38, cut + 124, prop('birthday-cake', 56)) +
    at(22, cut + 126, prop('grapes', 48)) +
    at(0, cut + 188, prop('leafy-green', 50)) +
    path(`M${w / 2 - 8} ${cut + 2}L${w / 2 + 74} ${cut - 14}V4L${w / 2 - 8} -10Z`, a.base) +
    path(`M${w / 2 + 4} ${cut + 30}L${w / 2 + 62} ${cut + 20}v60L${w / 2 + 4} ${cut + 84}Z`, TONES.sky.light)
  );
};

export const KITCHEN = {
  kitchen: piece({
    w: 480,
    h: 172,
    stand: 'floor',
    tones: ['mint', 'wood'],
    looks: { tidy: (q) => kitchen(q, false), cooking: (q) => kitchen(q, true) },
  }),
  wallCupboard: piece({
    w: 240,
    h: 130,
    stand: 'wall',
    tones: ['mint', 'wood'],
    looks: {
      // The cupboard is drawn around its middle, y -65 to 65, not up from a floor. The height is
      // written into the numbers, so changing `h` alone won't resize it. At w 240 the doors run
      // from -115 to -3 and from 3 to 115, with the handles on either side of that gap.
      closed: (q) =>
        box(-q.w / 2, -65, q.w, 130, q.a.dark, 8) +
        times(
          2,
          (i) =>
            box(-q.w / 2 + 5 + i * (q.w / 2 - 2), -60, q.w / 2 - 8, 120, mix(q.a.base, q.a.light, 0.35), 8) +
            box(-q.w / 2 + 18 + i * (q.w / 2 - 2), -47, q.w / 2 - 34, 94, q.a.base, 6) +
            box(i ? 10 : -20, 28, 10, 28, q.b.base, 4),
        ),
      // Both door leaves are one path, reaching 44 past each side. The things on the shelves have
      // fixed x positions, while the case and doors follow w.
      open: (q) =>
        box(-q.w / 2, -65, q.w, 130, q.a.dark, 8) +
        box(-q.w / 2 + 8, -57, q.w - 16, 114, TONES.ink.dark, 4) +
        at(-62, -28, prop('teapot', 52)) +
        at(-4, -26, prop('jar', 48)) +
        at(54, -26, prop('honey-pot', 50)) +
        box(-q.w / 2 + 8, 0, q.w - 16, 7, q.a.light) +
        at(-50, 32, prop('canned-food', 46)) +
        at(30, 34, prop('bowl-with-spoon', 48)) +
        path(`M${-q.w / 2 + 4} -60l-44 -10v140l44 -10ZM${q.w / 2 - 4} -60l44 -10v140l-44 -10Z`, q.a.light),
    },
  }),
  hood: piece({
    w: 150,
    h: 200,
    stand: 'wall',
    tones: ['grey', 'white'],
    looks: {
      plain: ({ a }) =>
        box(-34, -88, 68, 110, a.light) +
        box(-34, -88, 16, 110, a.dark, 0, 'opacity=".4"') +
        box(-42, -100, 84, 16, a.base, 6) +
        path('M-34 16H34L76 76H-76Z', a.base) +
        box(-80, 74, 160, 18, a.light, 6),
    },
  }),
  fridge: piece({
    w: 180,
    h: 380,
    stand: 'floor',
    tones: ['white', 'grey'],
    looks: { closed: (q) => fridge(q, false), open: (q) => fridge(q, true) },
  }),
} as const;
