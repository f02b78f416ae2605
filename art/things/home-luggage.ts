/** The suitcase and the bedding that must go into it. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, times } from '../svg';
import { bundle, INSIDE, ink, note } from './home-parts';

/**
 * The open lid stands behind, then comes `inside`, then the front from y -54 down. Contents should
 * reach a little below -54, so that the front hides their lower edge. `art` is painted over
 * everything and by default adds nothing.
 */
const trunk = ({ a, b }: Brush, inside: Svg, art = ''): Svg =>
  path('M-78 -52l10 -64H68l10 64Z', a.dark) +
  path('M-66 -56l8 -50H58l8 50Z', a.deep) +
  line('M-20 -106l-4 46M20 -106l4 46', a.base, 5) +
  inside +
  box(-82, -54, 164, 54, a.dark, 12) +
  box(-82, -54, 164, 44, a.base, 12) +
  box(-82, -54, 164, 9, a.light, 5) +
  box(-16, -44, 32, 12, b.base, 5) +
  art;

/**
 * A plain string and not a function, since it uses fixed tones and nothing from the brush. All
 * three garments end at y -54, exactly where the front of the case begins.
 */
const packed =
  path('M-70 -54q0 -22 20 -20h36v20Z', TONES.yellow.base) +
  path('M-16 -54q0 -26 24 -24h20v24Z', TONES.pink.base) +
  path('M28 -54q0 -20 18 -20h14q12 0 10 20Z', TONES.sky.base) +
  line('M-56 -66h26M0 -68h20M40 -64h18', '#ffffff', 4);

/**
 * `art` goes on before the button, so that a tear in the cover never hides it.
 */
const cushion = ({ a, b }: Brush, art = ''): Svg =>
  path('M-66 -60q66 -16 132 0 12 30 0 58 -66 10 -132 0 -12 -28 0 -58Z', a.dark) +
  path('M-66 -60q66 -16 120 -4 8 26 2 52 -60 8 -122 0 -12 -20 0 -48Z', a.light) +
  line('M-52 -48q10 6 14 14M50 -48q-10 6 -14 14', a.dark, 5) +
  art +
  dot(0, -32, 4, b.base);

export const LUGGAGE = {
  suitcase: piece({
    w: 170,
    h: 120,
    stand: 'floor',
    tones: ['teal', 'yellow'],
    looks: {
      // The handle is drawn first and its feet vanish behind the case. The wheels come last and
      // reach below its lower edge at y -4.
      shut: ({ a, b }) =>
        line('M-24 -98v-14q0 -6 6 -6h36q6 0 6 6v14', a.deep, 9) +
        box(-78, -98, 156, 94, a.dark, 14) +
        box(-78, -98, 132, 94, a.base, 14) +
        box(-46, -98, 14, 94, a.deep) +
        box(32, -98, 14, 94, a.deep) +
        box(-48, -62, 18, 14, b.base, 3) +
        box(30, -62, 18, 14, b.base, 3) +
        at(0, -36, prop('airplane', 38)) +
        dot(-54, -2, 6, ink.dark) +
        dot(54, -2, 6, ink.dark),
      empty: (q) => trunk(q, box(-72, -62, 144, 14, INSIDE)),
      packed: (q) => trunk(q, packed),
      // Four bundles stand 32 apart, then three more 10 higher, at -32, 0 and 32, in the gaps
      // between them. The lower row starts at y -50, so the front covers its foot by 4.
      money: (q) => trunk(q, [-48, -16, 16, 48].map((x) => bundle(x, -50, 34)).join('') + [-32, 0, 32].map((x) => bundle(x, -60, 34)).join('')),
      // Does not use `trunk`, because here the lid lies on top. The lower half starts at y -46 and
      // the lid, before its tilt, ends at -58. The yellow cloth is painted after both and fills
      // the gap of 12, while the pink pieces come first and stick out from behind.
      bursting: ({ a, b }) =>
        path('M-84 -50q-16 6 -18 26l16 -4 2 14ZM80 -54q20 6 18 30l-16 -6Z', TONES.pink.base) +
        box(-80, -46, 160, 44, a.dark, 12) +
        box(-80, -46, 132, 44, a.base, 12) +
        at(0, -58, box(-80, -44, 160, 44, a.dark, 14) + box(-80, -44, 132, 44, a.base, 14) + line('M-24 -44v-10h48v10', a.deep, 9), 1, -5) +
        path('M-74 -50q14 -14 34 -6 20 -12 40 -2 24 -12 40 -2 20 -6 34 2 -10 14 -40 10 -60 10 -108 -2Z', TONES.yellow.base) +
        path('M-10 -54q22 -10 38 0l-6 26q-20 4 -26 -4Z', '#ffffff') +
        box(30, -40, 16, 14, b.base, 3),
    },
  }),
  quilt: piece({
    w: 190,
    h: 92,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      // Layers are 26 high but only 24 apart, so each overlaps the one below by 2 and no gap
      // shows. The middle layer takes the lighter tone.
      folded: ({ a }) =>
        times(3, (i) => box(-66, -26 - i * 24, 132, 26, a.dark, 13) + box(-66, -26 - i * 24, 132, 19, i % 2 ? a.light : a.base, 12)) +
        at(0, -70, prop('hibiscus', 30)),
      // The pattern follows the position in the list: even places get a flower, odd ones a dot.
      // With three in a row this makes a chequer, flower, dot, flower above dot, flower, dot.
      // Adding or removing one pair shifts all that follow. The zero defaults keep `x` and `y`
      // plain numbers for the type checker.
      spread: ({ a, b }) =>
        path('M-82 -84H82q6 0 7 6l6 66q0 8 -8 8H-87q-8 0 -8 -8l6 -66q1 -6 7 -6Z', a.dark) +
        path('M-82 -88H82q6 0 7 6l6 62q0 8 -8 8H-87q-8 0 -8 -8l6 -62q1 -6 7 -6Z', a.base) +
        line('M-32 -66L-36 -14M32 -66L36 -14M-90 -40H90', a.light, 4) +
        path('M-82 -88H82q6 0 7 6l1 14H-90l1 -14q1 -6 7 -6Z', '#ffffff') +
        [
          [-62, -54],
          [0, -54],
          [62, -54],
          [-64, -26],
          [0, -26],
          [64, -26],
        ]
          .map(([x = 0, y = 0], i) => (i % 2 ? dot(x, y, 6, b.base) : at(x, y, prop('hibiscus', 26))))
          .join(''),
      // somebody is holding his breath
      lump: ({ a }) =>
        path('M-92 -4q-4 -26 24 -32 10 -46 60 -44 30 4 40 34 40 -4 56 16 10 16 2 26 -90 12 -182 0Z', a.dark) +
        path('M-90 -8q0 -22 28 -28 10 -40 52 -40 26 4 34 36 40 -4 52 14 4 12 -2 18 -80 8 -164 0Z', a.base) +
        line('M-50 -32q20 10 40 -2M10 -40q10 12 34 12', a.light, 6) +
        at(-20, -40, prop('hibiscus', 30)) +
        at(40, -18, prop('hibiscus', 26)),
    },
  }),
  pillow: piece({
    w: 142,
    h: 72,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      plump: (q) => cushion(q),
      // The notes come first, so the pillow lies on them. It is drawn a little smaller and tilted,
      // which lets their ends stick out.
      money: (q) => note(-50, -12, 60, 14) + note(48, -10, 60, -10) + at(0, -14, cushion(q), 0.92, -6),
      // Each feather is drawn around its own origin, and the triples give x, y and turn. They are
      // added after the cushion because they fly in front of it, while the tear itself goes in
      // through `art`.
      torn: (q) =>
        cushion(q, path('M-30 -44l20 6 12 -10 16 8 14 -4 -8 16 6 12 -22 -4 -16 8 -6 -12 -18 -4Z', q.a.deep)) +
        [
          [-34, -70, -20],
          [30, -78, 30],
          [66, -58, 70],
          [-64, -54, -60],
        ]
          .map(([x = 0, y = 0, r = 0]) => at(x, y, path('M0 14q-16 -14 0 -32 16 18 0 32Z', '#ffffff') + line('M0 18V-8', q.a.deep, 2.5), 1, r))
          .join(''),
    },
  }),
} as const;
