/** Small things of the bathroom: teeth, hair, paper, scales, cosmetics. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, figures, ink, PAPER, steam, steel, twinkle } from './home-parts';

/**
 * Turns about the point (x, -50), not about its foot. Untilted, the handle runs from y -120 down
 * to -36, so its lower part ends behind the mug wall that beaker paints afterwards.
 */
const brush = (x: number, turn: number, c: Ramp): Svg =>
  at(x, -50, box(-4, -70, 9, 84, c.base, 4) + box(-8, -76, 17, 20, '#ffffff', 3) + box(-4, -76, 13, 5, TONES.sky.base, 2), 1, turn);
/**
 * What stands in the mug is painted first, so the wall and the rim at y -74 cut it off and just
 * the part above the rim stays visible.
 */
const beaker = ({ a }: Brush, inside: Svg): Svg =>
  inside +
  path('M-32 -70H32L26 -8q-1 8 -8 8h-36q-7 0 -8 -8Z', a.dark) +
  path('M-32 -70H14L10 -8q-1 8 -8 8h-20q-7 0 -8 -8Z', a.base) +
  box(-35, -74, 70, 9, a.light, 4) +
  at(-4, -34, prop('duck', 34));

/**
 * With r 0 the paper is left out altogether, which also avoids a negative radius from r - 2. The
 * core has radius 12, so paper shows from an r above that: 20 leaves a ring of 8.
 */
const roll = (r: number): Svg =>
  (r ? dot(0, 0, r, TONES.white.dark) + dot(-2, -2, r - 2, '#ffffff') : '') + dot(0, 0, 12, TONES.wood.base) + dot(0, 0, 7, TONES.wood.deep);
/**
 * The art goes on top of the bar and its stem, so a roll placed near y 0 hides the end of the
 * stem.
 */
const holder = ({ a }: Brush, art: Svg): Svg =>
  box(-52, -44, 104, 16, a.dark, 6) + box(-52, -44, 104, 10, a.light, 5) + line('M0 -36V0', a.base, 7) + art;

/**
 * The reading is plain text and its colour is passed in beside it; nothing is computed from a
 * weight. The display is painted over the sloping top, and the figures over the display.
 */
const scales = ({ a, b }: Brush, show: string, colour: string): Svg =>
  path('M-60 -38H60L74 -8H-74Z', a.light) +
  box(-74, -9, 148, 12, a.dark, 5) +
  [-40, 40].map((x) => path(`M${x - 14} -32h28l4 18h-36Z`, a.base)).join('') +
  box(-24, -34, 48, 20, ink.dark, 4) +
  figures(0, -24, 12, show, colour, 2.6) +
  box(-74, -9, 60, 4, b.light, 2);

/** The end is rolled up as far as `used`. */
const tube = ({ a, b }: Brush, used: number): Svg => {
  // The right-hand end moves left by the amount used: 0 gives 46, 12 gives 34 and 52 gives -6. The
  // printed band follows, since its two halves of (end + 30) / 2 run from -36 to 6 short of the
  // end. Keep used below 76, or the band has no length left.
  const end = 46 - used;
  // Centred on the end of the tube and always 44 high, so r changes just the width. Painting 14,
  // 10 and 5 in that order leaves the larger ones visible as windings around the smaller.
  const coil = (r: number, c: string): Svg => box(end - r, -22, r * 2, 44, c, r * 0.6);
  return at(
    0,
    -24,
    path(`M-50 -18L${end} -20V20L-50 18Z`, a.dark) +
      path(`M-50 -18L${end} -20V6L-50 4Z`, a.light) +
      box(-62, -13, 14, 26, b.base, 4) +
      path(`M-36 -4q14 -12 ${(end + 30) / 2} 0t${(end + 30) / 2} 0v9q-14 12 -${(end + 30) / 2} 0t-${(end + 30) / 2} 0Z`, b.base) +
      (used ? coil(14, a.deep) + coil(10, a.dark) + coil(5, a.light) : box(end - 2, -22, 10, 44, a.deep, 2)),
  );
};

/**
 * The lower jaw is a group of its own, moved down by open before s scales the whole, so the gap
 * grows with the size. Both callers pass 0, which keeps the jaws together. The lower gum reaches
 * 24 below the origin: at y -30 and scale 1.2 that ends at -1.2, just above the floor.
 */
const teeth = (x: number, y: number, s: number, open: number): Svg =>
  at(
    x,
    y,
    path('M-30 0q0 -22 30 -22t30 22l-8 4h-44Z', TONES.pink.dark) +
      times(5, (i) => box(-21 + i * 8.6, -8, 8, 12, '#ffffff', 3)) +
      at(0, open, path('M-28 6h56q-4 18 -28 18t-28 -18Z', TONES.pink.dark) + times(5, (i) => box(-20 + i * 8.2, 3, 7.6, 10, '#ffffff', 3))),
    s,
  );
/**
 * Water and contents are clipped to the glass outline. That is why the water box may be 80 wide
 * while the glass is 72 at most: the slanted sides trim it. Whatever the caller places outside the
 * outline disappears. The half-transparent glass and its shine go on top.
 */
const tumbler = (inside: Svg): Svg =>
  clip(path('M-36 -84H36L30 0H-30Z', '#fff'), box(-40, -62, 80, 64, TONES.sky.base) + inside) +
  path('M-36 -84H36L30 -4q0 4 -4 4h-52q-4 0 -4 -4Z', '#ffffff', 'opacity=".35"') +
  path('M-28 -78h9l4 70h-8Z', '#ffffff', 'opacity=".9"') +
  box(-38, -87, 76, 6, '#ffffff', 3);

/**
 * The art is painted first and so lies behind the pump and the bottle. Foam has to be placed to
 * the left, near the spout end at x -24, to be seen.
 */
const soapBottle = ({ a, b }: Brush, art: Svg): Svg =>
  art +
  line('M0 -96V-112H-24', steel.dark, 8) +
  box(-10, -98, 20, 14, b.dark, 3) +
  path('M-16 -88h32q14 6 14 22V-10q0 10 -10 10h-40q-10 0 -10 -10v-56q0 -16 14 -22Z', a.dark) +
  path('M-16 -88h20q12 6 12 22V-10q0 10 -8 10h-28q-10 0 -10 -10v-56q0 -16 14 -22Z', a.base) +
  box(-22, -60, 34, 36, PAPER, 6) +
  at(-5, -42, prop('hibiscus', 28));

export const TOILETRIES = {
  rubberDuck: piece({
    w: 96,
    h: 90,
    stand: 'floor',
    tones: ['yellow', 'orange'],
    looks: {
      // Body and wing edge come from a dark shape with a slightly smaller lighter one over it, so
      // the two paths have to be changed together to keep an even rim.
      smiling: ({ a, b }) =>
        path('M-46 -44Q-50 -2 0 0Q50 -2 46 -40Q40 -56 30 -46Q20 -38 4 -44H-20Q-36 -62 -46 -44Z', a.dark) +
        path('M-43 -42Q-46 -7 0 -5Q44 -7 42 -38Q38 -48 30 -42Q18 -34 2 -40H-20Q-34 -56 -43 -42Z', a.base) +
        dot(-12, -64, 25, a.base) +
        path('M-34 -66Q-50 -68 -56 -60Q-48 -50 -34 -54Z', b.dark) +
        dot(-20, -70, 4.6, TONES.ink.deep) +
        path('M2 -34Q24 -38 30 -26Q20 -12 4 -18Z', a.dark) +
        dot(-4, -76, 6, a.light),
    },
  }),
  toothMug: piece({
    w: 76,
    h: 132,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: {
      // Each turn has the sign of its x, so the brushes fan outwards instead of crossing. The
      // middle one is painted over the left, and the right one over both.
      family: (q) => beaker(q, brush(-16, -16, TONES.red) + brush(0, 0, TONES.green) + brush(16, 14, TONES.violet)),
      one: (q) => beaker(q, brush(10, 12, TONES.red)),
      // The oval reaches from y -79 to -67, but the rim covers it from -74 down, so a narrow strip
      // of the opening remains above the rim.
      empty: (q) => beaker(q, oval(0, -73, 32, 6, q.a.deep)),
    },
  }),
  toothpaste: piece({
    w: 130,
    h: 46,
    stand: 'floor',
    tones: ['white', 'teal'],
    looks: {
      full: (q) => tube(q, 0),
      rolledUp: (q) => tube(q, 52),
      // The paste is painted before the tube so that it seems to come out from under the cap. The
      // thin red line lies on the thick white one.
      squeezed: (q) => line('M-62 -20q-20 -12 -24 6t-16 8', '#ffffff', 15) + line('M-62 -18q-18 -12 -24 8', TONES.red.base, 4) + tube(q, 12),
    },
  }),
  paperHolder: piece({
    w: 110,
    h: 100,
    stand: 'wall',
    tones: ['grey', 'white'],
    looks: {
      // The strip hanging at the back is painted before the holder and the front sheet after it.
      // The roll of radius 42 at y 8 reaches down to 50, half of the height of 100.
      full: (q) =>
        path('M24 6h20v44q-10 6 -20 0Z', TONES.white.dark) + holder(q, at(0, 8, roll(42))) + path('M20 8h22v40q-6 -6 -11 0 -6 6 -11 0Z', '#ffffff'),
      low: (q) => holder(q, at(0, 4, roll(20))) + path('M6 6h14v22l-7 -5 -7 5Z', '#ffffff'),
      // A radius of 0 leaves the bare core, here with a last scrap of paper stuck to it.
      empty: (q) => holder(q, at(0, 4, roll(0))) + path('M8 2l14 4 -10 6Z', '#ffffff'),
    },
  }),
  shampoo: piece({
    w: 66,
    h: 116,
    stand: 'floor',
    tones: ['pink', 'white'],
    looks: {
      full: (q) => soapBottle(q, ''),
      // The rows are x, y and radius. The zeros in the destructuring are fallbacks that never
      // apply here, because each row has all three numbers.
      foaming: (q) =>
        soapBottle(
          q,
          [
            [-46, -84, 13],
            [-58, -68, 9],
            [-38, -66, 10],
          ]
            .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, '#ffffff'))
            .join('') + drop(-28, -92, 5, TONES.pink.dark),
        ),
    },
  }),
  bathroomScales: piece({
    w: 150,
    h: 44,
    stand: 'floor',
    tones: ['mint', 'white'],
    looks: {
      light: (q) => scales(q, '45', '#8df0c4'),
      heavy: (q) => scales(q, '99', '#ff8a7a'),
      // The tilt covers just the scales; the crack and the steam are added outside the group and
      // stay upright.
      speechless: (q) =>
        at(0, 0, scales(q, '?!', '#ffd24a'), 1, -4) + line('M40 -36l12 12 -10 6 14 12', ink.dark, 4) + steam(10, -44, 0.8, steel.dark),
    },
  }),
  falseTeeth: piece({
    w: 84,
    h: 90,
    stand: 'floor',
    tones: ['pink', 'white'],
    looks: {
      // The teeth sit at y -34 and scale 0.86, which puts their top near -53, below the water line
      // at -62. The two dots are bubbles in the same clipped water.
      inGlass: () => tumbler(teeth(0, -34, 0.86, 0) + dot(-18, -56, 4, '#ffffff') + dot(20, -50, 3, '#ffffff')),
      glassOnly: () => tumbler(dot(-10, -40, 4, '#ffffff') + dot(12, -54, 3, '#ffffff')),
      alone: () => teeth(0, -30, 1.2, 0),
    },
  }),
  cosmetics: piece({
    w: 92,
    h: 104,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: {
      // The contents repeat the lower corners of the pale glass and begin lower, so the glass
      // above them looks empty. The glint has to come last to stay visible.
      perfume: ({ a, b }) =>
        box(-8, -88, 16, 14, steel.base, 3) +
        dot(0, -94, 10, b.dark) +
        dot(-2, -96, 6, b.light) +
        path('M-24 -76h48l18 18V-12q0 12 -12 12h-60q-12 0 -12 -12v-46Z', a.dark) +
        path('M-22 -68h44l12 14V-12q0 6 -6 6h-56q-6 0 -6 -6v-42Z', a.light) +
        path('M-34 -36q34 -14 68 0v24q0 6 -6 6h-56q-6 0 -6 -6Z', a.base) +
        twinkle(-14, -50, 9),
      cream: ({ a, b }) =>
        box(-42, -42, 84, 42, a.dark, 12) +
        box(-42, -42, 62, 42, a.light, 12) +
        box(-46, -66, 92, 28, b.dark, 8) +
        box(-46, -66, 92, 20, b.light, 8) +
        at(-6, -20, prop('rose', 28)),
      powder: ({ a }) =>
        at(0, -58, dot(0, 0, 42, a.dark) + dot(0, 0, 34, TONES.sky.light) + path('M-22 12L8 -28h14L-14 24Z', '#ffffff')) +
        oval(0, -14, 46, 14, a.dark) +
        oval(0, -18, 46, 13, a.base) +
        oval(0, -19, 36, 9, TONES.coral.light) +
        oval(10, -22, 18, 7, '#ffffff'),
      polish: ({ a }) =>
        path('M-9 -98H9l3 50h-24Z', ink.base) +
        box(2, -98, 6, 48, ink.dark, 2) +
        path('M-28 -46q0 -8 10 -8h36q10 0 10 8v32q0 14 -28 14t-28 -14Z', a.dark) +
        path('M-28 -46q0 -8 10 -8h20q10 0 8 8v32q0 12 -10 13 -28 0 -28 -13Z', a.base) +
        box(-22, -44, 7, 26, a.light, 3),
    },
  }),
  curlers: piece({
    w: 120,
    h: 60,
    stand: 'floor',
    tones: ['pink', 'violet'],
    looks: {
      // Each row is x, y, ramp and turn. Mixing numbers with a ramp gives the elements a union
      // type, hence the casts; the compiler won't notice if two columns are swapped. The third
      // curler is painted last and overlaps the lower two by about 6 units, so it rests on them.
      plain: ({ a, b }) =>
        [
          [-34, -16, a, -12],
          [34, -16, b, 10],
          [0, -40, a, 4],
        ]
          .map(([x, y, c, r]) =>
            at(
              x as number,
              y as number,
              box(-30, -15, 60, 30, (c as Ramp).dark, 8) +
                box(-30, -15, 60, 20, (c as Ramp).base, 8) +
                times(5, (i) => dot(-22 + i * 11, -6, 2.6, (c as Ramp).deep) + dot(-22 + i * 11, 5, 2.6, (c as Ramp).deep)),
              1,
              r as number,
            ),
          )
          .join(''),
    },
  }),
} as const;
