/** Pots, pans and what is chopped for them. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, INSIDE, ink, steam, steel, twinkle } from './home-parts';

/** A wok from the side, a little from above; `food` lies in it. */
const wok = ({ a, b }: Brush, food: Svg): Svg =>
  line('M58 -48L112 -62', b.dark, 13) +
  line('M58 -51L110 -65', b.base, 5) +
  line('M-62 -50q-22 -2 -18 12', a.base, 8) +
  path('M-66 -52H66Q58 0 0 0T-66 -52Z', a.dark) +
  path('M-66 -52H20Q10 -8 -14 -2 -58 -8 -66 -52Z', a.base) +
  oval(0, -52, 66, 17, a.light) +
  oval(0, -50, 60, 14, a.deep) +
  food;

/**
 * Both tongues start and end on y 0, so `x`, `y` marks the foot of the fire and `size` grows it
 * from there: the outer tip is 78 above the foot at size 1 and about 86 at 1.1. The yellow tongue
 * has to follow the orange one, which would cover it otherwise.
 */
const flames = (x: number, y: number, size = 1): Svg =>
  at(
    x,
    y,
    glow(
      path('M-30 0q-14 -24 4 -44 2 16 12 16 -4 -30 18 -50 -2 24 12 32 4 -8 2 -16 22 26 8 62Z', '#ff7a2b') +
        path('M-14 0q-8 -16 6 -30 2 10 8 12 2 -14 8 -18 14 22 4 36Z', '#ffd24a'),
    ),
    size,
  );

/**
 * Remainders scatter the nine chunks, not chance, so a look comes out the same on every drawing.
 * For i = 4, x is -40 + 124 % 80 = 4, y is -56 + 28 % 10 = -48 and the turn is 188 % 90 = 8. The
 * colours repeat in list order; an empty list would give the index NaN and so the fill ''.
 */
const chunks = (colours: readonly Ramp[]): Svg =>
  times(9, (i) => at(-40 + ((i * 31) % 80), -56 + ((i * 7) % 10), box(-9, -6, 18, 12, colours[i % colours.length]?.base ?? '', 5), 1, (i * 47) % 90));

/**
 * The handles go first so that the body hides their inner 4 units. The lighter body stops at x 36
 * where the dark one runs to 58, which leaves the shaded side. `lid` is painted last and may be
 * whatever closes or fills the mouth at y -74: a lid, a dark opening or soup.
 */
const pot = ({ a, b }: Brush, lid: Svg): Svg =>
  box(-74, -56, 20, 12, b.base, 6) +
  box(54, -56, 20, 12, b.base, 6) +
  path('M-58 -74H58V-16q0 16 -16 16H-42q-16 0 -16 -16Z', a.dark) +
  path('M-58 -74H36V-16q0 16 -16 16H-42q-16 0 -16 -16Z', a.base) +
  box(-48, -62, 10, 46, a.light, 5) +
  lid;

/**
 * Drawn in the pot's own coordinates: the band from -80 to -69 straddles the pot's rim at -74, so
 * no gap shows. The knob reaches -115, just inside the pot's height of 116.
 */
const potLid = ({ a, b }: Brush): Svg =>
  path('M-60 -76q6 -24 60 -24t60 24Z', a.light) +
  path('M20 -98q36 4 40 22H30Z', a.base) +
  box(-64, -80, 128, 11, a.dark, 5) +
  dot(0, -106, 9, b.dark) +
  dot(-2, -108, 6, b.base);

/**
 * `y` is the bottom of the ring, which is 30 high, so rings stack without a gap at 0 and -30. The
 * nine slats step by 12.4 and end at x 54.2, inside the wall's 58; changing their number means
 * changing the step too.
 */
const basketRing = ({ a, b }: Brush, y: number): Svg =>
  box(-58, y - 30, 116, 30, a.dark, 6) +
  box(-58, y - 30, 116, 9, a.light, 5) +
  times(9, (i) => box(-52 + i * 12.4, y - 20, 7, 14, a.base, 2)) +
  box(-60, y - 7, 120, 7, b.base, 3);

/**
 * `y` is the flat base and the top lies 1.5 `r` above it: r = 22 at y = -54 reaches -87. The white
 * shape ends at 0.68 `r` on the right while the dark one goes on to `r`, so the shade scales with
 * the bun.
 */
const bun = (x: number, y: number, r: number): Svg =>
  path(`M${x - r} ${y}q0 ${-r * 1.5} ${r} ${-r * 1.5}t${r} ${r * 1.5}Z`, TONES.white.dark) +
  path(`M${x - r} ${y}q0 ${-r * 1.5} ${r} ${-r * 1.5}q${r * 0.7} 0 ${r * 0.68} ${r * 1.5}Z`, '#ffffff') +
  line(`M${x - r * 0.5} ${y - r * 0.8}l${r * 0.4} ${-r * 0.5}l${r * 0.4} ${r * 0.5}`, TONES.white.dark, r * 0.14);

/**
 * The top face lies between y -40 and -8, so food is placed by those heights. It is added last,
 * over the grain lines and the oval.
 */
const cutBoard = ({ a, b }: Brush, food: Svg): Svg =>
  path('M-66 -40H66L78 -8H-78Z', a.light) +
  box(-78, -9, 156, 10, a.dark, 4) +
  line('M-48 -30h40M-10 -20h54', a.base, 3) +
  oval(62, -24, 6, 4, b.base) +
  food;

/**
 * The step is 1.05 `r` but a slice is 1.6 `r` wide, so each one overlaps the slice before it. With
 * r = 11 and n = 6 the centres run from `x` to `x` + 57.75. The light oval is shifted 2 to the
 * left, which leaves the dark rind showing on the right.
 */
const slices = (x: number, y: number, c: Ramp, n: number, r = 11): Svg =>
  times(n, (i) => oval(x + i * r * 1.05, y, r * 0.8, r, c.dark) + oval(x + i * r * 1.05 - 2, y, r * 0.66, r * 0.86, c.light));

/**
 * The drawings here share one frame: x 0 is the middle, y 0 the ground, and up is negative. Shapes
 * are joined as text and painted in that order, so moving a term in a sum changes what covers
 * what.
 */
export const COOKWARE = {
  wok: piece({
    w: 150,
    h: 72,
    stand: 'floor',
    tones: ['ink', 'wood'],
    looks: {
      empty: (q) => wok(q, ''),
      frying: (q) => wok(q, chunks([TONES.green, TONES.red, TONES.yellow, TONES.lime])) + steam(0, -70, 0.9),
      burnt: (q) => wok(q, chunks([TONES.walnut, ink])) + steam(0, -68, 1, steel.base),
      // The feet of both fires sit at -48, within the wok's opening, which is centred on -50. The
      // smaller one comes second and so stands in front.
      burning: (q) => wok(q, flames(-4, -48, 1.1) + flames(30, -48, 0.7)),
    },
  }),
  cookingPot: piece({
    w: 150,
    h: 116,
    stand: 'floor',
    tones: ['red', 'ink'],
    looks: {
      lidded: (q) => pot(q, potLid(q)),
      empty: (q) => pot(q, oval(0, -74, 58, 14, q.a.light) + oval(0, -72, 52, 11, INSIDE)),
      // The light oval is the rim; the soup is 6 narrower and 3 lower, so a lip stays visible
      // around it. Steam is added outside `pot`, after everything else.
      soup: (q) =>
        pot(
          q,
          oval(0, -74, 58, 14, q.a.light) +
            oval(0, -71, 52, 11, TONES.orange.base) +
            dot(-18, -73, 7, TONES.lime.base) +
            dot(14, -70, 6, TONES.red.base) +
            dot(30, -74, 5, TONES.lime.base),
        ) + steam(0, -92, 1),
      // The lid is lifted by 10, pushed 6 aside and tilted by 7. The foam must follow it, since it
      // wells out over the lid's edge and runs down the front in three tongues whose straight
      // sides end at y -36, -48 and -40.
      boilingOver: (q) =>
        pot(
          q,
          at(6, -10, potLid(q), 1, 7) +
            path(
              'M-60 -74q-2 -12 12 -10 10 -10 24 -2 14 -10 30 0 16 -8 26 2 18 -4 28 10v34q-8 10 -14 0v-18q-8 -8 -14 0v10q-8 10 -16 0v-14q-40 6 -56 0v26q-10 10 -16 0Z',
              '#ffffff',
            ),
        ) + steam(0, -124, 0.9),
    },
  }),
  steamer: piece({
    w: 124,
    h: 108,
    stand: 'floor',
    tones: ['sand', 'wood'],
    looks: {
      // The lid's lower edge at -60 is the top of the upper ring. The two rings only touch at -30,
      // so the order between them does not matter.
      shut: (q) =>
        path('M-58 -60q8 -24 58 -24t58 24Z', q.a.base) +
        line('M-40 -68q40 -14 80 0', q.a.dark, 4) +
        box(-6, -92, 12, 10, q.b.dark, 4) +
        basketRing(q, 0) +
        basketRing(q, -30) +
        steam(0, -96, 0.9),
      // The middle dumpling is last in the list, which puts it in front; its x of 0 is falsy, so
      // it alone is raised by 4, to -70. The rings come afterwards and hide whatever hangs below
      // -60, so the dumplings seem to sit inside.
      dumplings: (q) =>
        [-32, 32, 0].map((x) => at(x, -66 + (x ? 0 : -4), prop('dumpling', 54))).join('') +
        basketRing(q, -30) +
        basketRing(q, 0) +
        steam(0, -98, 0.8),
      buns: (q) => bun(-34, -54, 22) + bun(34, -54, 22) + bun(0, -52, 25) + basketRing(q, -30) + basketRing(q, 0) + steam(0, -94, 0.8),
      // Here the rings come first: the opening is centred on their top edge at -60 and has to lie
      // over it.
      empty: (q) =>
        basketRing(q, 0) +
        basketRing(q, -30) +
        oval(0, -60, 58, 10, q.a.light) +
        oval(0, -59, 50, 7, q.b.deep) +
        dot(-14, -60, 3, '#ffffff') +
        dot(16, -58, 2.4, '#ffffff'),
    },
  }),
  cuttingBoard: piece({
    w: 160,
    h: 80,
    stand: 'floor',
    tones: ['wood', 'walnut'],
    looks: {
      empty: (q) => cutBoard(q, ''),
      vegetables: (q) =>
        cutBoard(q, at(-28, -40, prop('carrot', 58), 1, 0) + at(20, -38, prop('cucumber', 54)) + at(50, -30, prop('hot-pepper', 36))),
      // The red row passes its own radius of 9, so its step shrinks to 9.45 and its five centres
      // run from -10 to 27.8.
      sliced: (q) => cutBoard(q, slices(-56, -28, TONES.orange, 6) + slices(14, -32, TONES.lime, 4) + slices(-10, -14, TONES.red, 5, 9)),
      fish: (q) => cutBoard(q, at(0, -34, prop('fish', 78)) + drop(54, -22, 5)),
      dough: (q) =>
        cutBoard(
          q,
          path('M-40 -20q-4 -28 38 -30t40 30q-36 14 -78 0Z', TONES.cream.light) +
            path('M14 -49q24 6 24 29 -14 6 -30 7 16 -12 6 -36Z', TONES.cream.dark) +
            oval(-58, -18, 10, 4, '#ffffff') +
            oval(54, -16, 12, 4, '#ffffff'),
        ),
      // the wrappers of the dumplings to come
      wrappers: (q) =>
        cutBoard(
          q,
          [-46, -12, 22, 52]
            .map((x, i) => oval(x, -24 + (i % 2) * 6, 17, 8, TONES.cream.dark) + oval(x, -26 + (i % 2) * 6, 17, 8, TONES.cream.light))
            .join('') +
            at(
              0,
              -48,
              box(-44, -8, 88, 15, q.a.dark, 7) +
                box(-44, -8, 88, 9, q.a.base, 5) +
                box(-60, -5, 18, 9, q.b.base, 4) +
                box(42, -5, 18, 9, q.b.base, 4),
              1,
              -8,
            ),
        ),
    },
  }),
  cleaver: piece({
    w: 130,
    h: 66,
    stand: 'floor',
    tones: ['grey', 'wood'],
    looks: {
      // The blade overlaps the handle by 4 units, from x 18 to 22, and is painted later to hide
      // the joint.
      clean: ({ a, b }) =>
        box(18, -54, 58, 17, b.dark, 7) +
        box(18, -54, 58, 10, b.base, 6) +
        dot(34, -46, 3, b.light) +
        dot(58, -46, 3, b.light) +
        path('M-62 -60H22V-10q-46 8 -84 2Z', a.light) +
        path('M-62 -20q44 8 84 -2v12q-46 8 -84 2Z', '#ffffff') +
        dot(-50, -48, 5, a.dark) +
        twinkle(-20, -40, 11),
      // The steps of the notched edge add up to -84, from x 22 back to -62, so the closing stroke
      // is upright. A changed notch has to keep that sum.
      blunt: ({ a, b }) =>
        box(18, -54, 58, 17, b.dark, 7) +
        box(18, -54, 58, 10, b.base, 6) +
        path('M-62 -60H22V-12l-12 6 -10 -8 -12 10 -14 -10 -10 8 -14 -8 -12 6Z', a.base) +
        dot(-50, -48, 5, a.dark) +
        at(-18, -36, prop('adhesive-bandage', 40)),
    },
  }),
  ladle: piece({
    w: 60,
    h: 130,
    stand: 'floor',
    tones: ['grey', 'wood'],
    looks: {
      // The rod ends at -34, below the mouth at -38. Bowl and mouth are painted over that end, so
      // the rod appears to rise from behind.
      ladle: ({ a, b }) =>
        line('M6 -122V-34', a.dark, 8) +
        box(-1, -130, 15, 44, b.base, 6) +
        path('M-34 -38h56q-2 38 -28 38t-28 -38Z', a.dark) +
        path('M-34 -38h36q0 26 -10 36 -24 -2 -26 -36Z', a.base) +
        oval(-6, -38, 28, 7, a.light),
      spatula: ({ a, b }) =>
        line('M0 -122V-40', a.dark, 8) +
        box(-7, -130, 15, 44, b.base, 6) +
        path('M-22 -44h44l6 38q-28 10 -56 0Z', a.base) +
        path('M-22 -44h10l-4 40 -12 -2Z', a.light) +
        box(-10, -34, 6, 20, a.deep, 3) +
        box(5, -34, 6, 20, a.deep, 3),
    },
  }),
} as const;
