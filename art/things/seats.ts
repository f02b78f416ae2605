/** Sofas, chairs and benches. */
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, line, oval, path, type Svg, shadow, times } from '../svg';

/**
 * x is the middle of the foot: 18 wide at the top and 10 on the floor, with 4 taken off both
 * sides.
 */
const foot = (x: number, h: number, c: string): Svg => path(`M${x - 9} ${-h}h18l-4 ${h}h-10Z`, c);

/** Sofas and armchairs differ in the number of cushions. */
const couch = ({ a, b, w, h }: Brush, cushions: number, torn = false): Svg => {
  // The room for cushions leaves 42 at both sides while the arms are 48 wide, so the arms overlap
  // the cushion area by 6 and leave no gap. A sofa of 330 has 246 for cushions, or 123 for each of
  // two; an armchair of 200 has 116 for its one.
  const inner = w - 84;
  const one = inner / cushions;
  // Painted from back to front: feet, back, back cushions, base, seat cushions, arms. The arms
  // must follow the cushions to cover their outer ends. A torn couch gets its stuffing, rips and
  // spring in place of the loose pillow, not beside it.
  return (
    shadow(w + 10) +
    foot(-w / 2 + 34, 20, TONES.walnut.dark) +
    foot(w / 2 - 34, 20, TONES.walnut.dark) +
    box(-w / 2 + 20, -h, w - 40, h - 40, a.dark, 30) +
    times(
      cushions,
      (i) =>
        box(-inner / 2 + i * one + 3, -h + 10, one - 6, h - 66, a.base, 24) +
        box(-inner / 2 + i * one + 14, -h + 16, one - 28, 10, a.light, 5, 'opacity=".6"'),
    ) +
    box(-w / 2 + 30, -52, w - 60, 36, a.dark, 8) +
    times(cushions, (i) => box(-inner / 2 + i * one + 1, -84, one - 2, 40, mix(a.base, a.light, 0.5), 14)) +
    times(
      2,
      (i) => box(i ? w / 2 - 48 : -w / 2, -116, 48, 102, a.base, 22) + box(i ? w / 2 - 40 : -w / 2 + 8, -110, 32, 14, a.light, 7, 'opacity=".75"'),
    ) +
    (torn
      ? path(`M-40 -76l30 -8 8 14 26 -4 -10 16 -34 4Z`, TONES.cream.light) +
        line('M20 -120l24 -22M36 -112l20 -24', a.deep, 4) +
        at(-w / 4, -h + 30, line('M0 0q10 -14 0 -24t6 -20', TONES.grey.light, 5))
      : at(-w / 2 + 82, -104, box(-30, -30, 60, 60, b.base, 14) + line('M-12 -12L12 12M12 -12L-12 12', b.light, 5), 1, -14))
  );
};

/**
 * A whole sofa picks its cushions by the width in its brush: two at 330, but one at 260 or less.
 */
export const SEATS = {
  sofa: piece({
    w: 330,
    h: 176,
    stand: 'floor',
    tones: ['teal', 'yellow'],
    looks: { whole: (b) => couch(b, b.w > 260 ? 2 : 1), torn: (b) => couch(b, 2, true) },
  }),
  armchair: piece({ w: 200, h: 180, stand: 'floor', tones: ['orange', 'sky'], looks: { whole: (b) => couch(b, 1), torn: (b) => couch(b, 1, true) } }),
  chair: piece({
    w: 100,
    h: 190,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: {
      // The darker back legs go first and stand 10 further in than the front ones, which gives
      // depth. The seat covers the tops of the back legs, so it has to come after them.
      front: ({ a, b }) =>
        shadow(104) +
        box(-40, -84, 10, 84, a.dark, 4) +
        box(30, -84, 10, 84, a.dark, 4) +
        box(-42, -190, 12, 114, a.base, 6) +
        box(30, -190, 12, 114, a.base, 6) +
        box(-36, -186, 72, 24, a.base, 8) +
        box(-34, -142, 68, 14, a.base, 6) +
        path('M-40 -96h80l10 24h-100Z', b.base) +
        box(-50, -74, 100, 14, a.base, 7) +
        box(-48, -62, 12, 62, a.base, 5) +
        box(36, -62, 12, 62, a.base, 5),
      // Not the front view turned over but a side view of its own, built around 0, 0 and then
      // placed as a group with a slight tilt. Its lowest edge is 44 below that centre, so the
      // shift of -44 rests it on the floor.
      fallen: ({ a, b }) =>
        shadow(190) +
        at(
          -10,
          -44,
          box(-90, -36, 114, 12, a.base, 6) +
            box(-90, 26, 114, 12, a.base, 6) +
            box(-90, -30, 22, 62, a.base, 8) +
            box(14, -46, 20, 90, b.base, 8) +
            box(30, -40, 60, 11, a.dark, 5) +
            box(30, 30, 60, 11, a.dark, 5),
          1,
          4,
        ),
    },
  }),
  stool: piece({
    w: 90,
    h: 84,
    stand: 'floor',
    tones: ['red', 'walnut'],
    looks: {
      // Two equal ovals 6 apart make the thickness of the seat. They follow the legs, whose tops
      // at -70 disappear behind the lower oval.
      whole: ({ a, b }) =>
        shadow(96) +
        path('M-30 -70h12l-10 70h-12ZM30 -70h-12l10 70h12Z', b.base) +
        box(-32, -34, 64, 8, b.dark, 4) +
        oval(0, -74, 46, 14, a.dark) +
        oval(0, -80, 46, 14, a.base),
    },
  }),
  bench: piece({
    w: 260,
    h: 120,
    stand: 'floor',
    tones: ['wood', 'ink'],
    looks: {
      // The legs run the full 120 and the two slats of the back cross in front of them, at -122
      // and -96, with a gap of 6 between.
      whole: ({ a, b, w }) =>
        shadow(w + 6) +
        times(2, (i) => box(i ? w / 2 - 46 : -w / 2 + 32, -120, 13, 120, b.base, 5)) +
        times(2, (i) => box(-w / 2, -122 + i * 26, w, 20, a.base, 6)) +
        path(`M${-w / 2 + 6} -66H${w / 2 - 6}l12 18H${-w / 2 - 6}Z`, a.light) +
        box(-w / 2 - 6, -48, w + 12, 12, a.dark, 5),
      // Keeps the legs and top slat of the whole bench. The second slat is cut to 56% of w, 145.6
      // at 260, and hangs at a tilt; the seat is two pieces with a gap around the middle.
      broken: ({ a, b, w }) =>
        shadow(w + 6) +
        times(2, (i) => box(i ? w / 2 - 46 : -w / 2 + 32, -120, 13, 120, b.base, 5)) +
        box(-w / 2, -122, w, 20, a.base, 6) +
        at(0, -84, box(-w / 2, -8, w * 0.56, 20, a.base, 6), 1, 8) +
        path(`M${-w / 2 - 6} -58L-14 -36l-10 12L${-w / 2 - 6} -40ZM${w / 2 + 6} -58L16 -30l8 12L${w / 2 + 6} -40Z`, a.light),
    },
  }),
} as const;
