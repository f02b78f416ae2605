/** Inside an underground carriage. */
import { glow } from '../light';
import { ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, line, path, type Svg, shadow, times } from '../svg';
import { steel } from './shared';

/**
 * The inside of the carriage is painted first and the leaves over it, all clipped to the doorway,
 * so a leaf that slides aside vanishes at the frame. The dark seam in the middle is drawn only at
 * gap 0, when the leaves touch.
 */
const carriageDoor = ({ a, b, w, h }: Brush, gap: number): Svg => {
  // One leaf with its window, at its closed place; x is its left edge. Sliding is left to the
  // caller, so both leaves share this drawing.
  const leaf = (x: number): Svg =>
    box(x, -h, w / 2, h, a.base, 6) +
    box(x + 16, -h + 40, w / 2 - 32, h * 0.48, TONES.ink.dark, 18) +
    path(`M${x + 30} ${-h * 0.46}l30 ${-h * 0.4}h18l-30 ${h * 0.4}Z`, '#ffffff', 'opacity=".18"') +
    box(x, -60, w / 2, 12, b.base);
  // Way of each leaf. At w = 230 a gap of 1 moves it 103, which keeps a strip of 12 in sight, and
  // 0.3 moves it 30.9, for an opening of about 62.
  const slide = (w / 2 - 12) * gap;
  return (
    box(-w / 2 - 18, -h - 60, w + 36, h + 60, steel.base, 16) +
    box(-58, -h - 44, 116, 28, ROLE.black, 8) +
    glow(times(5, (i) => dot(-36 + i * 18, -h - 30, 5, i < 3 ? TONES.yellow.base : TONES.ink.base))) +
    clip(
      box(-w / 2, -h, w, h, '#fff'),
      box(-w / 2, -h, w, h, TONES.sand.base) +
        times(4, (i) => times(5, (j) => box(-w / 2 + i * 60, -h + j * 62, 54, 56, TONES.sand.light, 4))) +
        box(-w / 2, -96, w, 100, steel.light) +
        box(-w / 2, -70, w, 14, TONES.yellow.base) +
        at(-slide, 0, leaf(-w / 2)) +
        at(slide, 0, leaf(0)) +
        (gap ? '' : box(-2, -h, 4, h, steel.deep)),
    )
  );
};

export const UNDERGROUND = {
  carriageDoor: piece({
    w: 230,
    h: 430,
    stand: 'door',
    tones: ['white', 'red'],
    looks: { closed: (q) => carriageDoor(q, 0), open: (q) => carriageDoor(q, 1), stuck: (q) => carriageDoor(q, 0.3) },
  }),
  carriageBench: piece({
    w: 330,
    h: 150,
    stand: 'floor',
    tones: ['orange', 'grey'],
    looks: {
      // The heights are written out for h = 150 and do not follow the brush, so a new h needs new
      // numbers here. Seats are 74 wide on a pitch of 82; four pitches take 328 of the 330.
      whole: ({ a, b, w }) =>
        shadow(w) +
        box(-w / 2, -150, w, 80, a.dark, 16) +
        times(w / 82, (i) => box(-w / 2 + 4 + i * 82, -146, 74, 72, a.base, 14) + path(`M${-w / 2 + 2 + i * 82} -74h78l4 26h-86Z`, a.light)) +
        box(-w / 2 - 2, -50, w + 8, 16, a.dark, 8) +
        box(-w / 2 + 14, -34, w - 28, 30, b.base, 4),
    },
  }),
  /** From the floor up out of the picture. */
  pole: piece({
    w: 20,
    h: 1100,
    stand: 'floor',
    tones: ['yellow', 'grey'],
    looks: { plain: ({ a, h }) => shadow(36) + box(-7, -h, 14, h - 2, a.base, 5) + box(-7, -h, 5, h - 2, a.light, 2) },
  }),
  straps: piece({
    w: 300,
    h: 100,
    stand: 'ceiling',
    tones: ['yellow', 'grey'],
    looks: {
      plain: ({ a, b, w }) =>
        box(-w / 2, -6, w, 11, b.base, 5) +
        times(w / 74, (i) => {
          // With w = 300 the straps hang at -114, -40, 34 and 108.
          const x = -w / 2 + 36 + i * 74;
          // The strap ends at 2 + 44 = 46, just where the tip of the handle begins, so the two
          // numbers must change together.
          return box(x - 5, 2, 10, 44, b.dark, 3) + line(`M${x} 46l-20 34h40Z`, a.base, 8);
        }),
    },
  }),
} as const;
