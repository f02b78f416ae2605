/** For palace stories. */
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, path, type Svg, shadow, times } from '../svg';

/** Four leaves in a zigzag: even ones lean back, odd ones forward. */
const foldingScreen = ({ a, b, h }: Brush): Svg => {
  const leaf = (i: number): Svg => {
    // Four leaves of 82 start at -164, -82, 0 and 82 and fill 328 of the declared 330. These
    // numbers are fixed, so a different w would not widen the screen.
    const x = -164 + i * 82;
    // How far the left and right edges are drawn in at both top and bottom. At h 320 an even
    // leaf's left edge runs from -306 to -14 and its right edge from -320 to 0; an odd leaf is the
    // reverse. Neighbours thus share the same value where they meet, and the folds close without a
    // step.
    const [l, r] = i % 2 ? [0, 14] : [14, 0];
    // Returns the y of one point and then a whole second point, so it makes sense only right after
    // an `M` and an x. For leaf 0 at h 320 with dy 12 it gives y -295.4, then a line to -91, -308.
    const inner = (y: number, dy: number): string => `${y + l * 0.9 + dy} L${x + 73} ${y + r * 0.9 + dy}`;
    return (
      path(`M${x} ${-h + l}L${x + 82} ${-h + r}V${-r}L${x} ${-l}Z`, a.dark) +
      path(`M${x + 9} ${inner(-h, 12)}V${-r * 0.9 - 56}L${x + 9} ${-l * 0.9 - 56}Z`, i % 2 ? b.light : mix(b.base, b.light, 0.5)) +
      path(`M${x + 9} ${-l * 0.9 - 44}L${x + 73} ${-r * 0.9 - 44}V${-r * 0.9 - 12}L${x + 9} ${-l * 0.9 - 12}Z`, a.base)
    );
  };
  // Fixed positions along the branches drawn below, so the two are moved together. `as const`
  // makes each pair a tuple, so x and y are known to be numbers.
  const blossoms = [
    [-120, -126],
    [-46, -222],
    [-12, -176],
    [46, -206],
    [96, -206],
    [100, -256],
    [84, -236],
    [-84, -160],
  ] as const;
  // The branches follow all four leaves so that one picture runs across the folds; the blossoms
  // then cover the branches.
  return (
    shadow(340, -4) +
    times(4, leaf) +
    line('M-140 -70q40 -110 110 -106t124 -90M-56 -160q-10 -40 10 -62M40 -196q30 8 50 -10', TONES.walnut.base, 7) +
    blossoms.map(([x, y]) => dot(x, y, 12, TONES.pink.base) + dot(x, y, 4.5, '#ffffff')).join('')
  );
};

/**
 * Draws no shadow, so both looks put one down first. The legs reach up to -56, behind the bowl
 * whose lowest point is -42, and so must be painted before it.
 */
function censer(base: string, dark: string, light: string): Svg {
  return (
    path('M-44 -6l14 -50h18l-6 50ZM44 -6l-14 -50h-18l6 50Z', dark) +
    path('M-58 -104H58q0 62 -58 62t-58 -62Z', base) +
    path('M-50 -94q4 40 34 48 -14 -16 -14 -48Z', light) +
    box(-64, -116, 128, 16, dark, 8) +
    path('M-40 -116q0 -36 40 -36t40 36Z', base) +
    dot(0, -154, 9, dark) +
    line('M-60 -100q-26 -2 -20 -34M60 -100q26 -2 20 -34', dark, 9)
  );
}

export const PALACE = {
  throne: piece({
    w: 250,
    h: 330,
    stand: 'floor',
    tones: ['yellow', 'red'],
    looks: {
      // The back is three nested shapes, largest first, whose lower edges the seat covers. The
      // arms are moved to x ±110 and not mirrored, so the light strip is on the left of both. They
      // end at y -14, and the plinth has to come last to hide their feet.
      empty: ({ a, b }) =>
        shadow(270) +
        path('M-96 -130V-260q0 -34 34 -40 8 -34 62 -38 54 4 62 38 34 6 34 40v130Z', a.dark) +
        path('M-78 -130V-250q0 -22 26 -28 12 -26 52 -28 40 2 52 28 26 6 26 28v120Z', a.base) +
        path('M-54 -130V-236q0 -24 54 -28 54 4 54 28v106Z', b.base) +
        dot(0, -300, 15, b.light) +
        dot(-66, -262, 9, b.light) +
        dot(66, -262, 9, b.light) +
        path('M0 -232l14 22 24 6 -16 20 2 26 -24 -10 -24 10 2 -26 -16 -20 24 -6Z', a.light) +
        path('M-90 -138H90l18 34H-108Z', b.light) +
        box(-110, -106, 220, 30, b.base, 8) +
        box(-110, -78, 220, 50, a.base, 6) +
        times(4, (i) => dot(-78 + i * 52, -52, 10, b.base)) +
        times(2, (i) =>
          at(
            i ? 110 : -110,
            0,
            box(-17, -186, 34, 172, a.base, 12) + box(-17, -186, 12, 172, a.light, 6) + dot(0, -186, 22, a.dark) + dot(-4, -190, 12, a.light),
          ),
        ) +
        path('M-136 0l10 -30H126l10 30Z', a.dark),
    },
  }),
  palaceScreen: piece({ w: 330, h: 320, stand: 'floor', tones: ['walnut', 'cream'], looks: { painted: foldingScreen } }),
  burner: piece({
    w: 130,
    h: 180,
    stand: 'floor',
    tones: ['yellow', 'red'],
    looks: {
      // The smoke goes in before the burner so that the knob covers the start of the left wisp. It
      // climbs to y -240, well over the declared height of 180.
      smoking: ({ a }) =>
        shadow(120) + line('M-4 -150q-18 -24 0 -44t2 -46M14 -154q16 -20 4 -38', '#ffffff', 8, 'opacity=".55"') + censer(a.base, a.dark, a.light),
      cold: ({ a }) => shadow(120) + censer(a.base, a.dark, a.light),
    },
  }),
  altar: piece({
    w: 240,
    h: 150,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      // Five cloths, 36 wide, in fixed steps of 41. At w 240 they run from -100 to 100 and so sit
      // centred; another width would need another step or count. Even ones take the second tone,
      // which puts it in the middle and at both ends.
      laid: ({ a, b, w }) =>
        shadow(w) +
        box(-w / 2 + 14, -128, w - 28, 124, a.dark, 6) +
        times(5, (i) => path(`M${-w / 2 + 20 + i * 41} -116l36 0 0 70 -18 22 -18 -22Z`, i % 2 ? a.base : b.base)) +
        box(-w / 2, -144, w, 20, a.base, 6) +
        box(-w / 2, -144, w, 6, a.light, 3),
    },
  }),
} as const;
