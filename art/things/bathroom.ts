/** Bath, basin, toilet, washing. */
import { mix, ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { steel, tap } from './shared';

/**
 * `fill` is drawn before the body and the rim, so what shows of it is the part above the rim at
 * -132. Widths follow `w`, but all heights are fixed numbers.
 */
const tub = ({ a, b, w }: Brush, fill: Svg): Svg =>
  shadow(w) +
  times(2, (i) => dot(i ? w / 2 - 60 : -w / 2 + 60, -10, 13, b.dark)) +
  fill +
  path(`M${-w / 2 + 10} -120H${w / 2 - 10}q-4 106 -70 108H${-w / 2 + 80}q-66 -2 -70 -108Z`, a.light) +
  path(`M${-w / 2 + 24} -58q8 44 60 46H${w / 2 - 80}q40 -2 58 -46 -30 24 -70 24H${-w / 2 + 90}q-40 0 -66 -24Z`, a.dark, 'opacity=".7"') +
  box(-w / 2 - 8, -132, w + 16, 22, '#ffffff', 11) +
  box(-w / 2 + 6, -114, w - 12, 6, a.dark, 3, 'opacity=".7"');

/**
 * Goes before `tub` in each look: the foot of the pipe at -128 then disappears behind the rim.
 */
const tubTap = (w: number): Svg => line(`M${w / 2 - 30} -128v-46h-34v16`, steel.base, 11) + dot(w / 2 - 30, -178, 10, TONES.red.base);

/**
 * Big bubbles stand 44 apart with radii of 26, 30 and 34 in turn, so they overlap without gaps. A
 * width of 340 gives 6 of them and 3 small ones.
 */
const foam = (w: number, y: number): Svg =>
  times(w / 44 - 1, (i) => dot(-w / 2 + 50 + i * 44, y - (i % 2) * 12, 26 + (i % 3) * 4, '#ffffff')) +
  times(w / 80 - 1, (i) => dot(-w / 2 + 70 + i * 80, y - 12, 9, TONES.sky.light));

/**
 * Sizes are written out here, not taken from the brush: 124 across the lid and 204 high, as in
 * `toilet`, so change both together. 'up' and 'blocked' share the raised lid and differ in the
 * colour in the bowl and the roll of paper.
 */
const pan = ({ a }: Brush, lid: 'down' | 'up' | 'blocked'): Svg =>
  shadow(120) +
  box(-52, -196, 104, 84, a.light, 14) +
  box(-58, -204, 116, 18, '#ffffff', 9) +
  box(30, -176, 24, 9, steel.base, 4) +
  path('M-34 -60h68l8 60h-84Z', a.base) +
  path('M-34 -60h18l-4 60h-22Z', a.light) +
  path('M-58 -104H58q0 54 -58 54t-58 -54Z', a.light) +
  path('M-40 -66q40 26 80 0 -14 16 -40 16t-40 -16Z', a.dark, 'opacity=".6"') +
  (lid === 'down'
    ? oval(0, -106, 62, 17, '#ffffff') + oval(0, -102, 62, 14, a.base) + oval(0, -107, 60, 14, '#ffffff')
    : box(-54, -190, 108, 84, '#ffffff', 40) +
      box(-42, -180, 84, 66, a.base, 32) +
      oval(0, -104, 62, 18, '#ffffff') +
      oval(0, -103, 44, 11, lid === 'up' ? TONES.sky.base : TONES.wood.dark) +
      (lid === 'blocked' ? at(0, -122, prop('roll-of-paper', 50)) : ''));

/**
 * Lies around (0, 0), with a frame that reaches 12 beyond `w` and `h` on each side. `art` comes
 * after the streak of light, and the clip cuts it off at the edge of the glass.
 */
const glass = ({ a, b, w, h }: Brush, art: Svg): Svg =>
  box(-w / 2 - 12, -h / 2 - 12, w + 24, h + 24, a.base, 26) +
  box(-w / 2 - 12, -h / 2 - 12, w + 24, 10, a.light, 5) +
  clip(
    box(-w / 2, -h / 2, w, h, '#fff', 18),
    box(-w / 2, -h / 2, w, h, b.base) + path(`M${-w / 2} ${h * 0.2}L${w * 0.1} ${-h / 2}h${w * 0.24}L${-w / 2} ${h * 0.46}Z`, b.light) + art,
  );

/** The cupboard of a basin, and its tap. */
const washstand = ({ b, w }: Brush): Svg =>
  shadow(w) +
  box(-w / 2 + 12, -130, w - 24, 126, b.dark, 8) +
  times(2, (i) => box(-w / 2 + 20 + i * (w / 2 - 16), -108, w / 2 - 24, 94, b.base, 6) + dot(i ? 12 : -12, -64, 6, TONES.yellow.base)) +
  tap(-8, -156);

/**
 * Pieces for the floor are drawn upwards from y 0, so their heights are negative; those for the
 * wall lie around (0, 0).
 */
export const BATHROOM = {
  bath: piece({
    w: 340,
    h: 180,
    stand: 'floor',
    tones: ['white', 'yellow'],
    brim: { half: 170, y: -130, dip: 0 },
    looks: {
      empty: (q) => tubTap(q.w) + tub(q, ''),
      // The water spans -138 to -114 and the rim begins at -132, so a strip of 6 shows above it.
      full: (q) => tubTap(q.w) + tub(q, box(-q.w / 2 + 16, -138, q.w - 32, 24, TONES.sky.base, 10)),
      foam: (q) => tubTap(q.w) + tub(q, foam(q.w, -140)),
    },
  }),
  toilet: piece({
    w: 124,
    h: 204,
    stand: 'floor',
    tones: ['white', 'grey'],
    looks: { closed: (q) => pan(q, 'down'), open: (q) => pan(q, 'up'), blocked: (q) => pan(q, 'blocked') },
  }),
  basin: piece({
    w: 190,
    h: 190,
    stand: 'floor',
    tones: ['white', 'mint'],
    looks: {
      // `100 - q.w` leads the bottom of the bowl back to the left: at 190 it runs 90 from x 45 to
      // -45, and the last curve ends where the outline began.
      tidy: (q) =>
        washstand(q) +
        path(`M${-q.w / 2} -160H${q.w / 2}q-4 40 -50 40h${100 - q.w}q-46 0 -50 -40Z`, q.a.light) +
        box(-q.w / 2 - 4, -164, q.w + 8, 14, '#ffffff', 7) +
        box(-q.w / 2 + 2, -151, q.w - 4, 5, q.a.dark, 2),
      // The stream comes before the bowl, so its end is hidden behind the rim. The spill comes
      // last, to run over the rim and down the right side.
      running: (q) =>
        washstand(q) +
        line('M24 -196v38', TONES.sky.base, 9) +
        path(`M${-q.w / 2} -160H${q.w / 2}q-4 40 -50 40h${100 - q.w}q-46 0 -50 -40Z`, q.a.light) +
        box(-q.w / 2 - 4, -164, q.w + 8, 14, TONES.sky.light, 7) +
        path(`M${q.w / 2 - 30} -158q20 4 20 30v44q-10 14 -20 0Z`, TONES.sky.base),
    },
  }),
  mirror: piece({
    w: 150,
    h: 190,
    stand: 'wall',
    tones: ['yellow', 'sky'],
    looks: {
      clean: (q) => glass(q, ''),
      // A stroke only 0.1 long with round ends makes a dot as wide as the line, so this is two
      // eyes and a smile in the steam.
      steamy: (q) =>
        glass(q, box(-q.w / 2, -q.h / 2, q.w, q.h, '#ffffff', 0, 'opacity=".6"') + line('M-30 -10v.1M24 -10v.1M-30 30q28 26 54 0', q.b.dark, 10)),
      cracked: (q) =>
        glass(
          q,
          line(
            `M10 -10L${-q.w / 2} -60M10 -10L-20 ${q.h / 2}M10 -10L${q.w / 2} 30M10 -10L40 ${-q.h / 2}M-30 -30l10 40 40 14 26 -24 -6 -36`,
            '#ffffff',
            4,
          ),
        ),
    },
  }),
  shower: piece({
    w: 230,
    h: 460,
    stand: 'floor',
    tones: ['sky', 'grey'],
    looks: {
      // `times` just joins texts, so here it builds path data: one line holds five joints across,
      // from -380 in steps of 74, and three down. Tray and posts come later and cover the edges of
      // the tiles.
      open: ({ a, b, w, h }) =>
        shadow(w) +
        box(-w / 2 + 6, -h, w - 12, h - 22, mix(a.light, '#ffffff', 0.3), 6) +
        line(
          times(5, (i) => `M${-w / 2 + 6} ${-h + 80 + i * 74}H${w / 2 - 6}`) + times(3, (i) => `M${-w / 4 + (i * w) / 4} ${-h}V-26`),
          '#ffffff',
          4,
        ) +
        line(`M0 -120V${-h + 56}`, b.base, 9) +
        path(`M-46 ${-h + 60}q0 -22 46 -22t46 22Z`, b.light) +
        box(-50, -h + 58, 100, 10, b.base, 5) +
        dot(0, -150, 15, b.light) +
        dot(0, -150, 7, TONES.red.base) +
        box(-34, -112, 68, 9, b.light, 4) +
        path(`M${-w / 2 + 20} ${-h * 0.3}L${w * 0.1} ${-h + 10}h34L${-w / 2 + 20} ${-h * 0.2}Z`, '#ffffff', 'opacity=".4"') +
        box(-w / 2, -26, w, 24, '#ffffff', 8) +
        box(-w / 2, -h - 6, w, 14, b.light, 6) +
        box(-w / 2, -h, 9, h - 10, b.light, 4) +
        box(w / 2 - 9, -h, 9, h - 10, b.light, 4),
      // The wall and pipe are left out, as the curtain would hide them. A width of 230 gives 5
      // folds, and the dots take the heights -390, -280 and -170 in turn.
      curtain: ({ a, w, h }) =>
        shadow(w) +
        box(-w / 2, -26, w, 24, '#ffffff', 8) +
        box(-w / 2 + 6, -h, w - 12, h - 30, a.base, 6) +
        times(
          w / 40,
          (i) =>
            box(-w / 2 + 14 + i * 38, -h + 8, 10, h - 50, a.dark, 5, 'opacity=".45"') +
            dot(-w / 2 + 28 + i * 38, -h + 70 + (i % 3) * 110, 9, '#ffffff'),
        ) +
        box(-w / 2 - 10, -h - 8, w + 20, 12, steel.base, 6),
    },
  }),
  washer: piece({
    w: 170,
    h: 190,
    stand: 'floor',
    tones: ['white', 'blue'],
    looks: {
      // The water is a plain box 100 wide; the clip of radius 40 makes it round and leaves the
      // dark ring of 46 visible. The shine lies on top, outside the clip.
      closed: ({ a, b, w, h }) =>
        shadow(w) +
        box(-w / 2, -h, w, h - 4, a.base, 14) +
        box(-w / 2, -h, w, 42, a.dark, 12) +
        box(-w / 2 + 14, -h + 12, 54, 18, '#ffffff', 6) +
        dot(w / 2 - 28, -h + 21, 11, b.base) +
        dot(0, -72, 56, a.dark) +
        dot(0, -72, 46, b.dark) +
        clip(dot(0, -72, 40, '#fff'), box(-50, -70, 100, 60, b.light) + path('M-44 -72q20 -26 44 -6t44 -2v14h-88Z', TONES.pink.base)) +
        path('M-26 -92q14 -18 34 -16l-6 10q-12 0 -20 12Z', '#ffffff', 'opacity=".7"'),
      // The door hangs open on the left, seen almost from its edge. It reaches x -115, which is 30
      // beyond half the width.
      open: ({ a, b, w, h }) =>
        shadow(w) +
        box(-w / 2, -h, w, h - 4, a.base, 14) +
        box(-w / 2, -h, w, 42, a.dark, 12) +
        dot(w / 2 - 28, -h + 21, 11, b.base) +
        dot(0, -72, 56, a.dark) +
        dot(0, -72, 46, ROLE.black) +
        path('M-34 -52q20 -20 40 -4 20 -10 30 10 -10 20 -34 20t-36 -26Z', TONES.pink.base) +
        oval(-w / 2 - 8, -72, 22, 58, a.dark) +
        oval(-w / 2 - 10, -72, 13, 44, b.light),
    },
  }),
  towels: piece({
    w: 150,
    h: 150,
    stand: 'wall',
    tones: ['coral', 'yellow'],
    looks: {
      // The rail comes first and the towels start 2 above it, so they seem to be folded over it.
      hung: ({ a, b, w }) =>
        box(-w / 2 - 8, -66, w + 16, 10, steel.base, 5) +
        box(-w / 2 + 6, -68, 62, 130, a.base, 6) +
        box(-w / 2 + 6, 34, 62, 10, a.light) +
        box(10, -68, 56, 96, b.base, 6) +
        box(10, 4, 56, 9, b.light) +
        box(-w / 2 + 6, -68, 62, 9, a.light, 4) +
        box(10, -68, 56, 9, b.light, 4),
      bare: ({ w }) => box(-w / 2 - 8, -66, w + 16, 10, steel.base, 5),
    },
  }),
} as const;
