/** What makes a room lived in, on the wall and on the floor. */
import { glow } from '../light';
import { ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { steel } from './shared';

/**
 * Draws furnishings as SVG text, each look being a function that adds shapes from back to front.
 * Wall pieces and rugs are drawn around their centre, while floor pieces rise from y = 0 into
 * negative y. The picture and the television are shells that take their content as an argument and
 * clip it, so a look can change what is shown without redrawing the shell. DECOR gathers the looks
 * with their size, stand and tones.
 */
const frameOf = ({ a, w, h }: Brush, art: Svg): Svg =>
  box(-w / 2, -h / 2, w, h, a.base, 8) +
  box(-w / 2, -h / 2, w, 7, a.light, 4) +
  box(-w / 2, h / 2 - 7, w, 7, a.dark, 4) +
  clip(box(-w / 2 + 15, -h / 2 + 15, w - 30, h - 30, '#fff', 3), art);

/**
 * Fills the full w by h and leaves the trimming to frameOf. At 150 by 120 the frame shows the
 * middle 120 by 90.
 */
const landscape = ({ w, h }: Brush): Svg =>
  box(-w / 2, -h / 2, w, h, TONES.sky.light) +
  dot(w * 0.18, -h * 0.16, 15, TONES.yellow.base) +
  path(
    `M${-w / 2} ${h * 0.2}L${-w * 0.16} ${-h * 0.2}L${w * 0.12} ${h * 0.16}L${w * 0.24} ${h * 0.02}L${w / 2} ${h * 0.3}V${h / 2}H${-w / 2}Z`,
    TONES.teal.base,
  ) +
  path(`M${-w / 2} ${h * 0.26}q${w / 2} ${-h * 0.14} ${w} ${h * 0.04}V${h / 2}H${-w / 2}Z`, TONES.lime.base);

function tvSet({ a, b, w }: Brush, screen: Svg): Svg {
  // The cabinet follows w, but the set on it has a fixed size. Screen art must therefore use the
  // coordinates of the opening, x from -112 to 112 and y from -232 to -102. The dark box under it
  // shows wherever that art leaves room.
  return (
    shadow(w + 6) +
    box(-w / 2, -72, w, 66, a.base, 8) +
    box(-w / 2 - 6, -80, w + 12, 14, a.light, 6) +
    box(-w / 2 + 14, -56, w / 2 - 20, 40, a.dark, 6) +
    box(6, -56, w / 2 - 20, 40, a.dark, 6) +
    box(-w / 4 - 16, -40, 32, 7, TONES.yellow.base, 3) +
    box(w / 4 - 16, -40, 32, 7, TONES.yellow.base, 3) +
    box(-34, -92, 68, 12, b.dark, 4) +
    box(-122, -242, 244, 152, b.deep, 14) +
    clip(box(-112, -232, 224, 130, '#fff', 8), box(-112, -232, 224, 130, b.dark) + screen)
  );
}

export const DECOR = {
  picture: piece({
    w: 150,
    h: 120,
    stand: 'wall',
    tones: ['wood', 'sky'],
    looks: {
      straight: (q) => line('M-30 -60L0 -84L30 -60', steel.dark, 3) + dot(0, -85, 5, steel.deep) + frameOf(q, landscape(q)),
      crooked: (q) => dot(0, -85, 5, steel.deep) + at(0, 0, line('M-30 -60L4 -84L30 -60', steel.dark, 3) + frameOf(q, landscape(q)), 1, 12),
      // The tear is passed in with the landscape, so the frame clips it too, although its path
      // runs on below the picture.
      torn: (q) =>
        line('M-30 -60L0 -84L30 -60', steel.dark, 3) +
        frameOf(q, landscape(q) + path('M-6 -60l14 26 -16 18 20 22 -14 20 12 40h22l-8 -40 14 -22 -18 -20 14 -20 -12 -24Z', q.a.deep)),
      gone: () => dot(0, -85, 5, steel.deep) + box(-66, -52, 132, 104, '#ffffff', 4, 'opacity=".22"'),
    },
  }),
  crack: piece({
    w: 120,
    h: 150,
    stand: 'wall',
    tones: ['cream', 'coral'],
    looks: {
      small: ({ a }) => line('M-8 -50l18 26 -22 20 20 24 -10 30M10 -24l24 -10M-12 -4l-24 6', a.deep, 5),
      large: ({ a }) =>
        line('M-14 -80l26 40 -30 30 28 36 -16 48M12 -40l44 -22M-18 -10l-44 14M10 26l36 24M56 -62l14 -18M-62 4l-20 -10', a.deep, 7) +
        path('M-8 -46l22 8 -18 30 -14 -8Z', a.deep),
      // The black shape lies inside a slightly larger one, and the band between them reads as the
      // broken thickness of the wall.
      hole: ({ a, b }) =>
        path('M-56 -40l24 -30 44 8 32 -14 26 40 -12 36 16 36 -42 30 -40 -12 -34 16 -26 -38 14 -30Z', b.dark) +
        path('M-44 -34l20 -24 38 8 24 -8 18 30 -10 32 12 28 -32 22 -36 -12 -26 12 -20 -28 12 -28Z', ROLE.black) +
        line('M-56 -40l-24 -20M70 32l24 14M-60 30l-26 16', a.deep, 5),
    },
  }),
  clock: piece({
    w: 92,
    h: 92,
    stand: 'wall',
    tones: ['red', 'white'],
    looks: {
      // Sine gives x and cosine gives y, so dot 0 is at the bottom, at 0, 28, and the dots go
      // round anticlockwise. Every third one is larger, which marks 12, 3, 6 and 9. The hands show
      // about four o'clock.
      plain: ({ a, b }) =>
        dot(0, 0, 46, a.base) +
        dot(0, 0, 36, b.light) +
        times(12, (i) => dot(28 * Math.sin((i * Math.PI) / 6), 28 * Math.cos((i * Math.PI) / 6), i % 3 ? 1.8 : 3.4, TONES.ink.base)) +
        line('M0 0v-22M0 0l14 9', TONES.ink.dark, 5) +
        dot(0, 0, 5, a.base),
    },
  }),
  tv: piece({
    w: 260,
    h: 250,
    stand: 'floor',
    tones: ['walnut', 'ink'],
    looks: {
      off: (q) => tvSet(q, path('M-70 -118l50 -110h26l-50 110Z', '#ffffff', 'opacity=".12"')),
      on: (q) =>
        tvSet(
          q,
          glow(
            box(-112, -232, 224, 130, TONES.sky.base) +
              path('M-112 -140q60 -40 120 -10t104 -6v54h-224Z', TONES.lime.dark) +
              dot(60, -200, 18, TONES.yellow.base),
          ),
        ),
      // The long cracks all start at 10, -170, so moving the point of impact means changing every
      // one of those starts.
      broken: (q) =>
        tvSet(q, line('M10 -170L-80 -226M10 -170L-60 -110M10 -170L100 -120M10 -170L60 -230M-30 -190l10 46 50 4 16 -44', TONES.grey.light, 4)),
    },
  }),
  rug: piece({
    w: 520,
    h: 150,
    stand: 'flat',
    tones: ['pink', 'cream'],
    looks: {
      // The upper ovals sit 3 higher than the dark one, which leaves a thicker edge in front: at h
      // 150 it shows 3 behind and 9 before. The light ring is what remains between the last two
      // ovals.
      round: ({ a, b, w, h }) =>
        oval(0, 0, w / 2, h / 2, a.dark) +
        oval(0, -3, w / 2 - 8, h / 2 - 6, a.base) +
        oval(0, -3, w / 2 - 44, h / 2 - 20, b.light, 'opacity=".55"') +
        oval(0, -3, w / 2 - 60, h / 2 - 26, a.base),
      mat: ({ a, b, w, h }) =>
        path(`M${-w / 2 + 30} ${-h / 2}H${w / 2 - 30}L${w / 2} ${h / 2}H${-w / 2}Z`, a.base) +
        path(`M${-w / 2 + 50} ${-h / 2 + 12}H${w / 2 - 50}L${w / 2 - 28} ${h / 2 - 12}H${-w / 2 + 28}Z`, b.base) +
        path(`M${-w / 2 + 66} ${-h / 2 + 20}H${w / 2 - 66}L${w / 2 - 48} ${h / 2 - 20}H${-w / 2 + 48}Z`, a.light),
    },
  }),
  radiator: piece({
    w: 200,
    h: 110,
    stand: 'floor',
    tones: ['white', 'grey'],
    looks: {
      // Ribs are 21 wide on a step of 25, so a width that is a multiple of 25 gives whole ribs: 8
      // at w 200.
      plain: ({ a, w }) =>
        box(-w / 2 + 16, -10, 10, 10, steel.base) +
        box(w / 2 - 26, -10, 10, 10, steel.base) +
        times(w / 25, (i) => box(-w / 2 + i * 25, -108, 21, 98, a.light, 9) + box(-w / 2 + i * 25 + 14, -100, 7, 84, a.dark, 3)),
    },
  }),
  palm: piece({
    w: 170,
    h: 300,
    stand: 'floor',
    tones: ['green', 'coral'],
    looks: {
      // One upright leaf is turned by six angles about 0, -84. The pot is painted afterwards and
      // covers the point where they meet.
      fresh: ({ a, b }) =>
        shadow(110) +
        [-62, -36, -12, 14, 38, 64]
          .map((r, i) => at(0, -84, path('M0 0q-30 -76 0 -196q30 120 0 196Z', i % 2 ? a.base : a.dark) + line('M0 -10V-150', a.light, 3), 1, r))
          .join('') +
        path('M-46 -92h92l-12 90h-68Z', b.base) +
        path('M-46 -92h20l-2 90h-6Z', b.light) +
        box(-52, -104, 104, 20, b.dark, 8),
      // Rows hold x, y and turn for a fallen or hanging leaf. The first three points are the ends
      // of the three stems, for example -6 - 50 and -96 - 58 give -56, -154, so stems and rows
      // must change together. The zero defaults go unused, as every row has three numbers.
      withered: ({ b }) =>
        shadow(110) +
        line('M-6 -96q-10 -60 -50 -58M2 -96q0 -90 34 -96M8 -96q16 -50 56 -44', TONES.sand.deep, 7) +
        [
          [-56, -154, 150],
          [36, -192, 40],
          [64, -140, 26],
          [4, -110, -160],
        ]
          .map(([x = 0, y = 0, r = 0]) =>
            at(x, y, path('M0 0q26 -16 60 6q-30 22 -60 -6Z', TONES.sand.dark) + path('M0 0q30 4 60 6q-30 22 -60 -6Z', TONES.sand.deep), 1, r),
          )
          .join('') +
        path('M-46 -92h92l-12 90h-68Z', b.base) +
        box(-52, -104, 104, 20, b.dark, 8),
    },
  }),
} as const;
