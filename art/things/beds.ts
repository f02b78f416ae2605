/** Beds at home and in hospital. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, path, type Svg, shadow, times } from '../svg';

/**
 * (x, y) is the upper left corner. To turn a pillow about its middle, draw it at (-46, -20), half
 * of its 92 by 40, and let `at` place it.
 */
const pillow = (x: number, y: number): Svg => box(x, y, 92, 40, '#ffffff', 18) + box(x + 8, y + 26, 76, 10, TONES.white.dark, 5);

/**
 * Drawn first, so that the bedding covers its upper edge. The head end is on the left and takes
 * the full height `h`, while the foot end stays 108 high.
 */
const bedFrame = ({ a, w, h }: Brush): Svg =>
  shadow(w + 10) +
  box(-w / 2, -h, 26, h, a.dark, 12) +
  box(-w / 2, -h, 10, h, a.base, 6) +
  box(w / 2 - 24, -108, 24, 108, a.dark, 10) +
  box(-w / 2 + 14, -62, w - 30, 42, a.base, 6) +
  box(-w / 2 + 14, -62, w - 30, 8, a.light, 4, 'opacity=".6"');

const plate = (c: string): Svg => dot(0, 0, 9, c);

export const BEDS = {
  bed: piece({
    w: 400,
    h: 190,
    stand: 'floor',
    tones: ['walnut', 'blue'],
    looks: {
      // The light fold starts 8 before the blanket, so it hides the blanket's edge and overlaps
      // the pillow by 6.
      made: (q) =>
        bedFrame(q) +
        box(-q.w / 2 + 20, -104, q.w - 40, 48, '#ffffff', 16) +
        pillow(-q.w / 2 + 34, -138) +
        path(`M${-q.w / 2 + 128} -112H${q.w / 2 - 40}q18 0 18 18v52H${-q.w / 2 + 128}Z`, q.b.base) +
        path(`M${-q.w / 2 + 120} -114h44v74h-44Z`, q.b.light) +
        times(4, (i) => dot(-q.w / 2 + 196 + i * 44, -78 + (i % 2) * 16, 8, q.b.light)),
      // The pillow turns anticlockwise here, since y points down and the angle is negative. The
      // blanket is one closed shape with its hem hanging to about -22.
      messy: (q) =>
        bedFrame(q) +
        box(-q.w / 2 + 20, -104, q.w - 40, 48, '#ffffff', 16) +
        at(-q.w / 2 + 84, -120, pillow(-46, -20), 1, -16) +
        path(
          `M${-q.w / 2 + 150} -66q-16 -60 34 -66 20 -30 56 -6 30 -26 58 4 40 -2 34 40l10 72q-26 10 -40 -10 -28 24 -56 0 -40 20 -62 -8 -24 6 -34 -26Z`,
          q.b.base,
        ) +
        line(`M${-q.w / 2 + 186} -112q26 10 28 42M${-q.w / 2 + 262} -118q-14 28 10 48`, q.b.dark, 6),
      empty: (q) =>
        bedFrame(q) +
        box(-q.w / 2 + 20, -104, q.w - 40, 48, '#ffffff', 16) +
        times(5, (i) => box(-q.w / 2 + 60 + i * 64, -98, 6, 38, TONES.white.dark, 3)),
    },
  }),
  hospitalBed: piece({
    w: 400,
    h: 190,
    stand: 'floor',
    tones: ['mint', 'grey'],
    looks: {
      // Wheels of radius 14 with their middle at -14 just touch the floor at y 0.
      flat: ({ a, b, w }) =>
        shadow(w + 6) +
        line(`M${-w / 2 + 50} -30L${w / 2 - 60} -64M${-w / 2 + 50} -64L${w / 2 - 60} -30`, b.base, 8) +
        times(2, (i) => at(i ? w / 2 - 50 : -w / 2 + 44, -14, dot(0, 0, 14, TONES.ink.dark) + plate(b.light))) +
        box(-w / 2, -176, 16, 140, b.light, 8) +
        box(w / 2 - 16, -130, 16, 96, b.light, 8) +
        box(-w / 2 + 8, -76, w - 16, 16, b.base, 6) +
        box(-w / 2 + 18, -104, w - 36, 32, '#ffffff', 12) +
        pillow(-w / 2 + 28, -134) +
        path(`M${-w / 2 + 130} -110H${w / 2 - 34}q14 0 14 14v40H${-w / 2 + 130}Z`, a.base) +
        box(-w / 2 + 122, -112, 34, 58, a.light, 4),
      // The back part climbs 120 over 144, close to 40 degrees, and the pillow is turned by 39 to
      // lie along it. Its top reaches -218, above the piece's height of 190. Mattress and blanket
      // start further right than in `flat`, at 130 and 160 from the left edge, but end at the same
      // places.
      raised: ({ a, b, w }) =>
        shadow(w + 6) +
        line(`M${-w / 2 + 50} -30L${w / 2 - 60} -64M${-w / 2 + 50} -64L${w / 2 - 60} -30`, b.base, 8) +
        times(2, (i) => at(i ? w / 2 - 50 : -w / 2 + 44, -14, dot(0, 0, 14, TONES.ink.dark) + plate(b.light))) +
        box(w / 2 - 16, -130, 16, 96, b.light, 8) +
        box(-w / 2 + 8, -76, w - 16, 16, b.base, 6) +
        path(`M${-w / 2 + 150} -76L${-w / 2 + 6} -196l20 -22L${-w / 2 + 176} -104Z`, '#ffffff') +
        at(-w / 2 + 64, -188, pillow(-46, -20), 1, 39) +
        box(-w / 2 + 130, -104, w - 148, 32, '#ffffff', 12) +
        path(`M${-w / 2 + 160} -110H${w / 2 - 34}q14 0 14 14v40H${-w / 2 + 160}Z`, a.base),
    },
  }),
} as const;
