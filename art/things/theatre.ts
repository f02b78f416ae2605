/** A stage with its curtain, and stairs. */
import { ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, dot, flip, line, path, type Svg, shadow, times } from '../svg';

/** Shares of the height: how far the floor reaches back, and how much of it lies before the curtain. */
const FLOOR = 0.22;
/**
 * Smaller than FLOOR, so the curtain's lower edge lands on the boards and not at their back edge:
 * with h = 430 the floor reaches up to about -95 and the curtain ends at about -30.
 */
const APRON = 0.07;
/** Planks run to a point behind the stage. */
const boards = ({ b, w, h }: Brush): Svg =>
  path(`M${-w / 2} 0V${-h * FLOOR}H${w / 2}V0Z`, b.base) +
  times(11, (i) => {
    // Offset of plank line i from the stage centre: i = 5 gives 0, and with w = 560, i = 0 gives
    // about -254.5.
    const x = ((i + 0.5) / 11 - 0.5) * w;
    // Drawing the far end at 0.72 of x pulls the lines together, and narrowing them from 5 in
    // front to 2 behind adds to the depth.
    return path(`M${x} 0L${x * 0.72} ${-h * FLOOR}h2L${x + 5} 0Z`, b.dark, 'opacity=".7"');
  });

/** Stage curtain from the middle outwards; `gap` is the open share. */
const drape = ({ a, w, h }: Brush, gap: number): Svg => {
  // Width of one half. At w = 560 a gap of 0.72 leaves 78.4, 0.36 leaves 179.2, and 0 leaves 280,
  // so that the half meets its mirrored twin at x = 0.
  const side = (w / 2) * (1 - gap);
  // Folds are about 40 wide, with at least two however far the curtain is drawn back: 78.4 gives
  // 2, 280 gives 7. Dividing side by the rounded count makes them fill the half exactly.
  const n = Math.max(2, Math.round(side / 40));
  const fold = side / n;
  const hang = h * (1 - APRON);
  return (
    box(-w / 2, -h, side, hang, a.base) +
    times(
      n,
      (i) =>
        box(-w / 2 + i * fold, -h, fold * 0.4, hang, a.dark, 0, 'opacity=".65"') +
        box(-w / 2 + i * fold + fold * 0.66, -h, fold * 0.14, hang, a.light, 0, 'opacity=".5"'),
    ) +
    box(-w / 2, -h * APRON - 20, side, 12, TONES.yellow.base)
  );
};

/**
 * Painted from back to front: the light falls on the boards, the curtain covers both, and the
 * gilded frame hides the curtain's outer and upper edges. The stage front comes last and drops
 * below y = 0, down to 55.
 */
const theatre = (q: Brush, gap: number): Svg => {
  const { a, b, w, h } = q;
  return (
    shadow(w + 60, 56, 40) +
    box(-w / 2, -h, w, h, ROLE.inside) +
    boards(q) +
    path(`M${-w * 0.14} ${-h}H${w * 0.14}L${w * 0.4} ${-h * 0.1}Q0 0 ${-w * 0.4} ${-h * 0.1}Z`, TONES.yellow.light, 'opacity=".16"') +
    drape(q, gap) +
    flip(drape(q, gap)) +
    times(w / 70, (i) => {
      // Stretches the scallops so that a whole number spans the stage; w = 560 gives 8 of 70 each.
      const one = w / Math.floor(w / 70);
      return (
        path(`M${-w / 2 + i * one} ${-h}h${one}v34q${-one / 2} 44 ${-one} 0Z`, i % 2 ? a.base : a.dark) +
        line(`M${-w / 2 + i * one + 2} ${-h + 36}q${one / 2 - 2} 42 ${one - 4} 0`, TONES.yellow.base, 6)
      );
    }) +
    box(-w / 2 - 24, -h - 22, w + 48, 34, TONES.yellow.dark, 10) +
    box(-w / 2 - 24, -h - 22, w + 48, 10, TONES.yellow.light, 5) +
    times(2, (i) => box(i ? w / 2 - 6 : -w / 2 - 24, -h, 30, h, TONES.yellow.base) + box(i ? w / 2 - 6 : -w / 2 - 24, -h, 9, h, TONES.yellow.light)) +
    path(`M${-w / 2 - 34} 0H${w / 2 + 34}L${w / 2 + 48} 14H${-w / 2 - 48}Z`, b.light) +
    box(-w / 2 - 48, 13, w + 96, 42, b.dark, 4) +
    times(w / 60 + 1, (i) => dot(-w / 2 - 16 + i * 60, 34, 9, TONES.yellow.base))
  );
};

/**
 * The flight climbs from left to right, and each step is a column standing on the floor.
 */
const stairs = ({ a, b, w, h }: Brush, broken: boolean): Svg => {
  const n = Math.round(h / 36);
  const [run, rise] = [w / n, h / n];
  const step = (i: number): Svg => {
    // Left edge and top of step i. The top is negative, so -y is the column's height.
    const [x, y] = [-w / 2 + i * run, -(i + 1) * rise];
    // The two broken steps start one rise lower, leaving a notch with a splinter in it. With h =
    // 250 and 7 steps, step 2 tops out at about -71 instead of -107.
    return broken && (i === 2 || i === 3)
      ? box(x, y + rise, run, -y - rise, a.deep) + path(`M${x} ${y + rise + 6}l12 -14 8 14Z`, a.light)
      : box(x, y, run + 0.5, -y, a.base) + box(x, y, 7, rise, a.dark) + box(x - 6, y - 4, run + 8, 11, a.light, 4);
  };
  // The foot follows the slope at x, so a post can stand anywhere. At x = 0 it runs from -141 to
  // -233, just meeting the handrail, which passes there at -234; change 92 and the handrail's
  // heights together.
  const rail = (x: number): Svg => line(`M${x} ${-((x + w / 2) / run) * rise - 16}v-92`, b.base, 9);
  return (
    shadow(w) + times(n, step) + rail(-w / 2 + 12) + rail(0) + rail(w / 2 - 12) + line(`M${-w / 2 + 4} -112L${w / 2 - 4} ${-h - 106}`, b.light, 15)
  );
};

export const THEATRE = {
  theatre: piece({
    w: 560,
    h: 430,
    stand: 'floor',
    tones: ['red', 'wood'],
    looks: { open: (q) => theatre(q, 0.72), half: (q) => theatre(q, 0.36), closed: (q) => theatre(q, 0) },
  }),
  stairs: piece({
    w: 300,
    h: 250,
    stand: 'floor',
    tones: ['wood', 'walnut'],
    looks: { whole: (q) => stairs(q, false), broken: (q) => stairs(q, true) },
  }),
} as const;
