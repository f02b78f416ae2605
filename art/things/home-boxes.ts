/** Boxes, jars, pots and whatever else can hide something. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg } from '../svg';
import { bundle, coin, coinPile, INSIDE, ink, note, PAPER, scribble, steel } from './home-parts';

/** Without `inside` the box is shut. */
const carton = ({ a, b }: Brush, inside?: Svg): Svg =>
  inside === undefined
    ? box(-58, -92, 116, 92, a.base, 4) +
      box(-58, -92, 116, 14, a.light, 4) +
      box(20, -92, 38, 92, a.dark, 4, 'opacity=".35"') +
      box(-12, -92, 24, 40, b.light, 0) +
      path('M-12 -52l6 -6 6 6 6 -6 6 6v-6h-24Z', b.light) +
      line('M-44 -18h16M-44 -28v-12m8 12v-12', a.deep, 4)
    : path('M-56 -76l-22 -22 14 -10 20 26ZM56 -76l22 -22 -14 -10 -20 26Z', a.dark) +
      path('M-56 -78h112l-10 -16H-46Z', INSIDE) +
      inside +
      box(-58, -78, 116, 78, a.base, 4) +
      box(20, -78, 38, 78, a.dark, 4, 'opacity=".35"') +
      path('M-58 -78H58l8 20H-66Z', a.light) +
      line('M-44 -16h16M-44 -26v-12m8 12v-12', a.deep, 4);

/**
 * The narrower light shape leaves a dark strip on the right as shade. The diamond is a 40 by 40
 * square turned about its own centre (0, -36), so moving the square means moving the rotation
 * centre too. Lid, opening and contents are left to the looks.
 */
const crock = ({ a, b }: Brush): Svg =>
  path('M-34 -104h68l-6 14q34 16 34 48 0 42 -32 42h-60q-32 0 -32 -42 0 -32 34 -48Z', a.dark) +
  path('M-34 -104h58l-8 14q30 18 28 46 -4 34 -28 36h-46q-28 -2 -28 -36 0 -30 32 -46Z', a.base) +
  path('M-46 -52q2 -22 18 -30v12q-8 8 -10 22Z', a.light) +
  box(-42, -112, 84, 14, a.dark, 7) +
  path('M-20 -56h40v40h-40Z', b.light, 'transform="rotate(45 0 -36)"');

/**
 * The plant is painted before the pot, because the stem starts at y -66 and the rim, from -72 to
 * -54, has to hide that end. Keeping both in one drawing lets a caller tilt them together.
 */
const planted = ({ a, b }: Brush): Svg =>
  line('M0 -66V-104', TONES.green.dark, 6) +
  path('M0 -90q-34 4 -36 -26 32 -4 36 26ZM0 -84q34 0 38 -28 -34 -2 -38 28ZM0 -98q-20 -18 0 -36 20 18 0 36Z', b.base) +
  path('M0 -98q-20 -18 0 -36Z', b.light) +
  path('M-34 -62h68l-10 62h-48Z', a.base) +
  path('M14 -62h20l-10 62h-14Z', a.dark) +
  box(-40, -72, 80, 18, a.light, 6) +
  box(-40, -60, 80, 6, a.dark, 3);

/**
 * The lid is drawn around the middle of its lower edge, and that point lands on x, y and is the
 * pivot of the turn. With 68 degrees it stands steeply beside the box.
 */
const lidOff = (c: Ramp, x: number, y: number, turn: number): Svg =>
  at(x, y, box(-52, -18, 104, 18, c.base, 5) + box(-52, -18, 104, 6, c.light, 3), 1, turn);

/**
 * The mouth is not drawn here. Flowers go in before this drawing, so that it covers their stems,
 * while a visible opening goes on afterwards at y -96.
 */
const urn = ({ a, b }: Brush): Svg =>
  path('M-22 -96h44q-2 12 -8 20 30 12 30 40 0 24 -18 36h-52q-18 -12 -18 -36 0 -28 30 -40 -6 -8 -8 -20Z', a.dark) +
  path('M-22 -96h32q-2 12 -8 20 24 12 24 40 0 24 -14 36h-38q-18 -12 -18 -36 0 -28 30 -40 -6 -8 -8 -20Z', a.light) +
  box(-25, -100, 50, 8, b.base, 4) +
  line('M-42 -44q42 14 84 0M-40 -26q40 14 80 0', b.base, 5);

/**
 * Contents look as if they were inside through paint order alone: the dark interior first, then
 * the things, then the front wall over their lower parts. Adding something after the front wall
 * puts it before the container instead.
 */
export const BOXES = {
  carton: piece({
    w: 130,
    h: 100,
    stand: 'floor',
    tones: ['wood', 'sand'],
    looks: {
      shut: (q) => carton(q),
      // An empty string is still a value, so carton takes the open branch with nothing in it.
      // Leaving the argument out, as the shut look does, closes the box; a test for truthiness in
      // carton would close this one as well.
      empty: (q) => carton(q, ''),
      // carried home on the last day at the office
      belongings: (q) =>
        carton(q, at(-30, -94, prop('potted-plant', 62)) + at(6, -96, prop('framed-picture', 46)) + at(36, -90, prop('hot-beverage', 44))),
      // The toys are placed around y -91, above the front wall that starts at -78 and is painted
      // over them, so they peep out.
      toys: (q) => carton(q, at(-28, -92, prop('teddy-bear', 62)) + at(12, -90, prop('soccer-ball', 42)) + at(40, -92, prop('yo-yo', 40))),
      // The outer notes lean away to both sides at -24 and 22 degrees, and the nearly upright one
      // comes last, in front of both.
      money: (q) => carton(q, note(-30, -88, 56, -24) + note(28, -88, 56, 22) + note(0, -92, 56, 4)),
      // Drawn without carton, since nothing is square any more. The light top and the dark side
      // reuse corner points of the first outline, such as (66, -28), and meet each other at (20,
      // -20). Move a shared corner in all the paths or gaps open between the faces.
      squashed: ({ a, b }) =>
        path('M-64 -30L-34 -48L40 -44L66 -28L74 0H-70Z', a.base) +
        path('M-64 -30L-34 -48L40 -44L66 -28L20 -20 -2 -28 -30 -18Z', a.light) +
        path('M66 -28L74 0H26L20 -20Z', a.dark) +
        path('M-10 -46l24 1 -8 18 -14 -2Z', b.light) +
        line('M-44 -8l10 -8 12 6M-6 -10l10 -6', a.deep, 4),
    },
  }),
  present: piece({
    w: 104,
    h: 104,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: {
      // The lid juts out 6 on both sides and covers the top 10 units of the body. The ribbon is
      // painted in two pieces at the same x, lighter on the lid, and the knot closes the bow last.
      shut: ({ a, b }) =>
        box(-46, -70, 92, 70, a.base, 6) +
        box(12, -70, 34, 70, a.dark, 6, 'opacity=".5"') +
        box(-10, -70, 20, 70, b.base) +
        box(-52, -82, 104, 22, a.light, 6) +
        box(-10, -82, 20, 22, b.light) +
        path('M0 -82q-40 4 -36 -16 14 -16 36 16 22 -32 36 -16 4 20 -36 16Z', b.dark) +
        dot(0, -84, 8, b.base),
      // The dark interior starts at y -70 and the front wall at -64, so a strip of 6 units remains
      // as the opening. The lid is painted first and thus stands behind the box.
      open: ({ a, b }) =>
        lidOff(a, 58, -14, 68) +
        path('M-44 -70h88v14h-88Z', INSIDE) +
        box(-46, -64, 92, 64, a.base, 6) +
        box(12, -64, 34, 64, a.dark, 6, 'opacity=".5"') +
        box(-10, -64, 20, 64, b.base) +
        path('M-30 -82l4 -14 4 14 14 4 -14 4 -4 14 -4 -14 -14 -4ZM18 -98l3 -10 3 10 10 3 -10 3 -3 10 -3 -10 -10 -3Z', b.light),
      // The spring starts at y -58, behind the front wall that is painted later and begins at -64,
      // so its lower end is hidden. It climbs to (6, -114), just inside the head of radius 20
      // around (4, -132). Move the head and the path together.
      spring: ({ a, b }) =>
        lidOff(a, 58, -14, 68) +
        path('M-44 -70h88v14h-88Z', INSIDE) +
        line('M-10 -58q24 -4 10 -14t10 -14 -18 -14 14 -14', steel.base, 6) +
        dot(4, -132, 20, '#ffffff') +
        dot(4, -129, 7, TONES.red.base) +
        dot(-3, -137, 3, ink.deep) +
        dot(11, -137, 3, ink.deep) +
        path('M-14 -142q4 -24 18 -26 14 2 18 26Z', TONES.sky.dark) +
        box(-46, -64, 92, 64, a.base, 6) +
        box(12, -64, 34, 64, a.dark, 6, 'opacity=".5"') +
        box(-10, -64, 20, 64, b.base),
    },
  }),
  shoeBox: piece({
    w: 130,
    h: 74,
    stand: 'floor',
    tones: ['orange', 'white'],
    looks: {
      // The undefined holds the sixth place so that 3.5 arrives as the seventh argument.
      shut: ({ a, b }) =>
        box(-56, -52, 112, 52, a.base, 4) +
        box(-62, -66, 124, 26, a.dark, 5) +
        box(-62, -66, 124, 18, a.light, 5) +
        box(-22, -34, 44, 22, b.light, 4) +
        scribble(-14, -26, 28, 2, 8, undefined, 3.5),
      shoes: ({ a }) =>
        lidOff(a, 62, -8, 62) + at(-18, -54, prop('running-shoe', 64)) + box(-56, -48, 112, 48, a.base, 4) + box(-56, -48, 112, 9, a.light, 3),
      // Two bundles lie side by side, 26 to each side of the middle and 52 wide, and the third
      // lies 12 higher across the seam. The front wall comes afterwards and hides their lower
      // parts.
      money: ({ a }) =>
        lidOff(a, 62, -8, 62) +
        bundle(-26, -34, 52) +
        bundle(26, -34, 52) +
        bundle(0, -46, 52) +
        box(-56, -48, 112, 48, a.base, 4) +
        box(-56, -48, 112, 9, a.light, 3),
      // The interior narrows towards the back, from 112 to 96 wide, which gives depth. Its lowest
      // 2 units vanish behind the front wall at y -48.
      empty: ({ a }) =>
        lidOff(a, 62, -8, 62) + path('M-56 -46l8 -14h96l8 14Z', INSIDE) + box(-56, -48, 112, 48, a.base, 4) + box(-56, -48, 112, 9, a.light, 3),
    },
  }),
  clayJar: piece({
    w: 126,
    h: 116,
    stand: 'floor',
    tones: ['walnut', 'red'],
    looks: {
      shut: (q) => crock(q) + path('M-44 -112q44 -26 88 0Z', q.b.base) + box(-44, -108, 88, 7, q.b.dark, 3),
      // The dark oval is painted on the rim, 76 wide against 84, so an edge of clay stays visible
      // all round.
      open: (q) => crock(q) + oval(0, -110, 38, 8, '#1f1438'),
      // The coins come before the jar, so the rim cuts off the piles and they seem to rise out of
      // it.
      hoard: (q) => coinPile(-14, -104, 17, 2) + coinPile(16, -104, 17, 2) + coin(0, -122, 14) + crock(q),
      // The pile lies behind the shards and two single coins lie on top of them, so the money
      // seems spilled among the pieces.
      broken: ({ a }) =>
        coinPile(6, 0, 19, 3) +
        path('M-62 -8q-4 -40 24 -54l4 20 -10 16 14 26q-28 8 -32 -8Z', a.base) +
        path('M-38 -62q-24 16 -22 46 6 -26 24 -32Z', a.light) +
        path('M62 -8q4 -34 -20 -50l-10 18 12 14 -14 26q28 8 32 -8Z', a.dark) +
        path('M-20 -2l10 -18 14 18Z', a.light) +
        coin(34, -10, 11) +
        coin(-30, -8, 11),
    },
  }),
  flowerPot: piece({
    w: 92,
    h: 132,
    stand: 'floor',
    tones: ['coral', 'green'],
    looks: {
      standing: (q) => planted(q),
      // The tilt moves pot and plant as one and leaves room on the left for the key, which is a
      // separate group with its own turn.
      lifted: (q) => at(26, -6, planted(q), 1, 24) + at(-34, -12, prop('key', 44), 1, 40),
      // The soil goes down first and the shards on it. The sprout is a group of its own, so its
      // leaves stay on the stem when the offset (8, -24) changes.
      broken: ({ a, b }) =>
        path('M-52 0q4 -26 40 -30 48 -4 62 30Z', TONES.walnut.base) +
        path('M-46 -2l4 -38 24 10 4 28ZM46 -2l2 -34 -26 6 -2 28Z', a.base) +
        path('M30 -34l18 -2 -2 34h-10Z', a.dark) +
        at(
          8,
          -24,
          line('M0 0q20 -10 30 -34', TONES.green.dark, 6) + path('M28 -30q-4 -26 22 -30 6 26 -22 30ZM18 -18q20 -12 36 4 -16 16 -36 -4Z', b.base),
        ) +
        path('M-10 -4l10 -16 12 16Z', a.light),
    },
  }),
  vase: piece({
    w: 90,
    h: 150,
    stand: 'floor',
    tones: ['sky', 'blue'],
    looks: {
      // The tulips lean 20 degrees to either side and the sunflower stands between them. The urn
      // comes last, so that the stems end inside it.
      flowers: (q) => at(-24, -118, prop('tulip', 62), 1, -20) + at(24, -118, prop('tulip', 62), 1, 20) + at(0, -128, prop('sunflower', 62)) + urn(q),
      empty: (q) => urn(q) + oval(0, -96, 21, 5, q.b.deep),
      // Same as the empty vase with the glue seams on top, in a fixed yellow that doesn't follow
      // the tones of the vase.
      glued: (q) => urn(q) + oval(0, -96, 21, 5, q.b.deep) + line('M-8 -92l8 24 -16 14 14 18 -10 30M0 -68l24 -6M-2 -36l26 8', TONES.yellow.base, 4),
      // The spilled water is the lowest layer, with the shards above it. The short b.base strokes
      // continue the painted bands of the whole vase on its pieces.
      broken: ({ a, b }) =>
        path('M-58 0q0 -10 24 -10h70q22 0 22 10Z', TONES.sky.light) +
        path('M-48 -4q-4 -34 16 -42l8 18 -8 10 10 14ZM46 -4q2 -30 -14 -40l-12 16 10 10 -8 14Z', a.base) +
        path('M32 -44q16 10 14 40h-10q2 -24 -12 -28Z', a.dark) +
        path('M-12 -4l8 -22 18 6 -2 16Z', a.light) +
        line('M-40 -24l12 4M34 -20l-8 4', b.base, 5) +
        at(-4, -34, prop('tulip', 54), 1, 70),
    },
  }),
  hollowBook: piece({
    w: 130,
    h: 104,
    stand: 'floor',
    tones: ['teal', 'yellow'],
    looks: {
      // The layers are offset on purpose: the pages reach x 42 and y -4, the front cover ends at
      // 38 and -8. That leaves 4 units of paper showing on the right and below, with the back
      // cover under them.
      shut: ({ a, b }) =>
        box(-36, -102, 76, 102, a.deep, 6) +
        box(-30, -96, 72, 92, PAPER, 3) +
        box(-40, -102, 78, 94, a.base, 6) +
        box(-40, -102, 13, 94, a.dark, 5) +
        box(-18, -84, 46, 8, b.base, 3) +
        box(-18, -70, 32, 6, b.base, 3) +
        dot(5, -36, 15, a.light, 'opacity=".6"'),
      // Both halves meet near x 0. The hollow is a dark shape on the right-hand page, and note and
      // coin have to follow it, or it would cover them.
      money: ({ a }) =>
        path('M-64 -88l62 8V0l-62 -10Z', a.base) +
        path('M-58 -82l54 8V-8l-54 -8Z', a.light) +
        path('M0 -80l64 -8v78L0 0Z', a.dark) +
        path('M4 -80l56 -8v78L4 -4Z', PAPER) +
        path('M14 -68l36 -5v50l-36 6Z', INSIDE) +
        at(32, -44, note(0, 0, 44, 84)) +
        coin(40, -30, 8),
    },
  }),
  /** Over furniture, or over somebody who hides. */
  dustSheet: piece({
    w: 200,
    h: 170,
    stand: 'floor',
    tones: ['white', 'grey'],
    looks: {
      // The right fold repeats the sheet's edge from (82, -116) to (96, -4) and the first scallop
      // of the hem. Change one path and the other has to follow, or the shade sticks out past the
      // cloth.
      draped: ({ a }) =>
        path(
          'M-84 -120q4 -40 50 -42 30 12 60 2 52 0 56 44l14 112q-16 10 -30 0 -18 10 -34 0 -18 10 -34 0 -18 10 -34 0 -18 10 -34 0 -14 6 -26 -2Z',
          a.light,
        ) + path('M82 -116l14 112q-16 10 -30 0l-6 -100ZM-40 -100l-10 100q16 6 18 0l8 -104ZM16 -96l4 96q12 6 18 0l-6 -96Z', a.dark, 'opacity=".7"'),
      // The darker heap starts 6 lower than the light one with almost the same outline, so it
      // shows as a shaded edge along the floor.
      fallen: ({ a }) =>
        path('M-96 -2q-6 -28 30 -32 20 -26 54 -10 30 -22 60 4 44 -4 46 34 -40 14 -96 8 -60 8 -94 -4Z', a.deep) +
        path('M-96 -8q-6 -22 30 -26 20 -26 54 -10 30 -22 60 4 44 -4 46 28 -40 12 -96 6 -60 8 -94 -2Z', a.light) +
        line('M-60 -26q20 14 44 4M-4 -38q20 18 48 6M40 -12q20 -2 30 -12', a.dark, 7),
    },
  }),
} as const;
