/** Trees and other plants. */
import { mix, type Ramp, TONES } from '../palette';
import { piece } from '../piece';
import { at, dot, flip, line, oval, path, type Svg, shadow, times } from '../svg';
import { bark } from './shared';

/**
 * Two passes: all the leaf masses first, then all the highlights, so that no mass hides a
 * neighbour's highlight. A blob of [0, -210, 70] gets its highlight up and to the left at about
 * -15, -228 with radius 43.
 */
const crown = (c: Ramp, blobs: readonly (readonly [number, number, number])[]): Svg =>
  blobs.map(([x, y, r]) => dot(x, y, r, c.base)).join('') +
  blobs.map(([x, y, r]) => dot(x - r * 0.22, y - r * 0.26, r * 0.62, mix(c.base, c.light, 0.5))).join('');

/**
 * The offsets cancel so that the foot lands on y 0 and stays centred: h 130 and w 26 give a top
 * from -13 to 13 and a foot from -28.2 to 28.2. The dark path retraces the right edge, so a change
 * to one outline must be made in the other.
 */
const trunk = (h: number, w = 26): Svg =>
  path(`M${-w / 2} ${-h}h${w}l${w * 0.2} ${h - 8}q2 8 10 8h${-w - 20 - w * 0.4}q8 0 10 -8Z`, bark.base) +
  path(`M${w * 0.1} ${-h}h${w * 0.4}l${w * 0.2} ${h - 8}q2 8 10 8h${-w * 0.7}Z`, bark.dark);

/** A whole tree in leaf. */
const leafy = (c: Ramp): Svg =>
  shadow(150) +
  trunk(130) +
  line('M4 -110l34 -40M-4 -100l-30 -34', bark.dark, 12) +
  crown(c, [
    [0, -210, 70],
    [-62, -170, 48],
    [62, -172, 50],
    [2, -150, 46],
  ]);

/**
 * The root is at 0, 0 and the leaf grows to the right, so a caller can place and tilt it by its
 * root and use `flip` for the left side.
 */
function frond(c: string): Svg {
  return path('M0 0q60 -46 128 10 -20 2 -28 12 -14 -8 -26 0 -16 -10 -28 -4 -20 -10 -46 -18Z', c);
}

/**
 * The tiers go from bottom to top, each upper one covering the tip of the one below. The lowest
 * ends at y -50, which hides the top of the 60-high trunk.
 */
function pineCrown(c: Ramp): Svg {
  return path('M0 -190l86 140H-86Z', c.dark) + path('M0 -250l70 122H-70Z', c.base) + path('M0 -300l50 92H-50Z', mix(c.base, c.light, 0.35));
}

function bushArt(c: Ramp): Svg {
  return (
    path('M-80 0q-12 -40 24 -46 4 -34 44 -32 34 -12 50 20 42 -4 42 58Z', c.base) +
    path('M-66 -12q-2 -24 24 -24 4 -24 32 -24 -18 14 -14 30 -26 0 -42 18Z', c.light, 'opacity=".7"')
  );
}

export const PLANTS = {
  tree: piece({
    w: 200,
    h: 300,
    stand: 'floor',
    tones: ['green', 'red'],
    looks: {
      green: ({ a }) => leafy(a),
      // The fruit follows the whole tree so that it lies on the leaves. The rows are inferred as
      // plain number arrays, so the `x = 0, y = 0` defaults stand in for entries the type can't
      // promise; all six rows give both.
      fruit: ({ a, b }) =>
        leafy(a) +
        [
          [-60, -160],
          [-20, -220],
          [30, -180],
          [68, -170],
          [10, -140],
          [34, -238],
        ]
          .map(([x = 0, y = 0]) => dot(x, y, 12, b.base) + dot(x - 4, y - 4, 4, b.light))
          .join(''),
      // Takes its orange straight from `TONES`, so the tones given to the tree do not change this
      // look.
      autumn: () => leafy(TONES.orange) + path('M-80 -20l14 -6 4 12 -14 6ZM56 -14l12 -8 8 10 -12 8Z', TONES.orange.dark),
      // Has a trunk of its own, 170 high instead of 130, because there is no crown to hide where a
      // trunk stops. Thick branches come first, then thinner twigs that start on them.
      bare: () =>
        shadow(110) +
        path('M-9 -170h18q0 100 18 158q2 12 12 12h-78q10 0 12 -12q18 -58 18 -158Z', bark.base) +
        path('M2 -170h7q0 100 18 158q2 12 12 12h-28q-10 -60 -9 -170Z', bark.dark) +
        line('M0 -160q4 -40 -6 -70M0 -130q44 -20 60 -76M2 -160q-46 -12 -58 -60', bark.base, 15) +
        line('M-54 -214l-14 -40M-44 -186l-40 -12M58 -200l10 -44M48 -172l40 -14M-4 -220l-22 -44M-2 -214l26 -46', bark.base, 9),
    },
  }),
  pine: piece({
    w: 160,
    h: 300,
    stand: 'floor',
    tones: ['teal', 'white'],
    looks: {
      green: ({ a }) => shadow(120) + trunk(60, 24) + pineCrown(a),
      // The same pine as the green look with one path of snow on top. The snow's points are fitted
      // to the edges of the tiers in `pineCrown`, so reshaping the tiers means redrawing the snow.
      snowy: ({ a, b }) =>
        shadow(120) +
        trunk(60, 24) +
        pineCrown(a) +
        path(
          'M0 -300l36 66q-12 16 -24 2 -10 18 -24 2 -12 14 -24 -4ZM-50 -166l-18 34q10 16 24 2 12 16 26 -2 10 10 20 -2 -26 -8 -52 -32ZM-62 -92l-22 38q10 18 26 2 12 18 28 -2 8 8 18 0 -30 -12 -50 -38Z',
          b.light,
        ),
    },
  }),
  palmTree: piece({
    w: 240,
    h: 340,
    stand: 'floor',
    tones: ['green', 'sand'],
    looks: {
      // The rings shift 5 to the right for every 36 up, to follow the lean of the trunk. Each of
      // the three angles gives a right frond and a flipped left one: -66 on the right pairs with
      // 60 on the left. The extra 6 keeps the sides from being exact mirrors, and the two greens
      // swap between them.
      plain: ({ a }) =>
        shadow(100) +
        path('M-16 0Q-6 -150 26 -262l22 6Q22 -140 16 0Z', bark.light) +
        times(6, (i) => line(`M${-8 + i * 5} ${-34 - i * 36}l26 4`, bark.base, 5)) +
        [-66, -18, 34]
          .map((r, i) => at(36, -262, frond(i % 2 ? a.base : a.dark), 1, r) + at(36, -262, flip(frond(i % 2 ? a.dark : a.base)), 1, -r - 6))
          .join('') +
        dot(26, -250, 12, bark.dark) +
        dot(48, -246, 12, bark.base),
    },
  }),
  bush: piece({
    w: 160,
    h: 80,
    stand: 'floor',
    tones: ['green', 'pink'],
    looks: {
      green: ({ a }) => shadow(160) + bushArt(a),
      // The flowers sit at fixed points on the bush and are painted after it. Their petals follow
      // the second tone, but the centres stay yellow.
      flowering: ({ a, b }) =>
        shadow(160) +
        bushArt(a) +
        [
          [-50, -34],
          [-14, -60],
          [22, -30],
          [54, -40],
          [-26, -22],
        ]
          .map(([x = 0, y = 0]) => dot(x, y, 9, b.base) + dot(x, y, 4, TONES.yellow.light))
          .join(''),
    },
  }),
  pond: piece({
    w: 360,
    h: 100,
    stand: 'flat',
    tones: ['sky', 'green'],
    looks: {
      // Lies around y 0, from -48 to 48, and has no shadow. Width follows w, but the depth is
      // fixed. The water is set 4 lower than the rim, so the rim shows 10 at the back and 2 at the
      // front.
      plain: ({ a, b, w }) =>
        oval(0, 0, w / 2, 48, b.dark) +
        oval(0, 4, w / 2 - 10, 42, a.base) +
        oval(-40, -8, 70, 10, a.light, 'opacity=".7"') +
        line('M40 18h70M-110 20h40', a.light, 5) +
        oval(90, -12, 26, 9, b.base) +
        dot(96, -18, 7, TONES.pink.base),
    },
  }),
} as const;
