/** Plates and bowls with every dish, and what is left of it. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, flip, line, oval, path, type Svg, times } from '../svg';
import { ink, PAPER, steam, steel, twinkle } from './home-parts';

/**
 * The white oval lies 5 above the dark one, and that difference is the plate's thickness. The
 * tinted ring is what remains between the 66-wide and the 54-wide oval. Food comes last and lies
 * on top, unlike in `bowl`.
 */
const plate = ({ a, b }: Brush, food: Svg): Svg =>
  oval(0, -12, 76, 20, a.dark) + oval(0, -17, 76, 20, '#ffffff') + oval(0, -17, 66, 16, b.light) + oval(0, -16, 54, 12, '#ffffff') + food;

/**
 * The order of the list matters: the first three are the lower row, the others sit 16 higher over
 * the gaps. Blocks are 20 high, so the upper row overlaps the lower by 4 and has to be painted
 * after it. The light top starts 2 above its block, which gives it an edge.
 */
const tofu = (c: Ramp): Svg =>
  [-30, 2, 32, -14, 18]
    .map((x, i) => box(x - 14, i < 3 ? -36 : -52, 28, 20, c.dark, 4) + box(x - 14, i < 3 ? -38 : -54, 28, 11, c.light, 4))
    .join('');

/**
 * `x`, `y` is a point inside the dumpling: it reaches 20 to either side, 18 up and about 12 down.
 * The light shape stops at x + 13, which leaves the shade on the right.
 */
const dumpling = (x: number, y: number): Svg =>
  path(`M${x - 20} ${y + 8}q-2 -24 20 -26 22 2 20 26 -20 8 -40 0Z`, TONES.cream.deep) +
  path(`M${x - 19} ${y + 5}q0 -20 19 -22 16 2 13 19 -16 6 -32 3Z`, TONES.cream.light) +
  line(`M${x - 13} ${y - 7}l3 6M${x - 4} ${y - 12}l2 7M${x + 7} ${y - 11}l-2 7`, TONES.sand.deep, 3);

/**
 * Food goes first and the wall covers it from y -58 down, so only what rises above the rim is
 * seen. A dot of radius 4 at y -56 spans -60 to -52 and shows just its top 2 units.
 */
const bowl = ({ a, b }: Brush, food: Svg): Svg =>
  food +
  path('M-54 -58H54Q52 -10 22 -8H-22Q-52 -10 -54 -58Z', a.dark) +
  path('M-54 -58H34Q32 -12 8 -8H-22Q-52 -10 -54 -58Z', a.base) +
  box(-22, -10, 44, 10, a.dark, 3) +
  line('M-42 -44H44', b.light, 5) +
  path('M-44 -34q4 18 20 22 -8 -10 -10 -22Z', a.light);

/**
 * Meant to go inside `bowl`, which hides the front half of both ovals; the back half remains as
 * the lip, with `fill` as the contents.
 */
const rim = (fill: string): Svg => oval(0, -58, 54, 13, '#ffffff') + oval(0, -57, 47, 10, fill);

export const DISHES = {
  dish: piece({
    w: 156,
    h: 60,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      empty: (q) => plate(q, ''),
      fish: (q) =>
        plate(
          q,
          path('M-46 -24q34 -28 74 -4l20 -14 -4 30 -18 -6q-38 18 -72 -6Z', TONES.orange.dark) +
            path('M-46 -24q34 -26 72 -4 -36 4 -72 4Z', TONES.orange.base) +
            dot(-30, -28, 3.4, ink.deep) +
            line('M-8 -32l6 10M8 -32l6 10', TONES.walnut.base, 3.4) +
            line('M-12 -38l20 -4M10 -40l14 4', TONES.green.dark, 5),
        ),
      tofu: (q) =>
        plate(q, tofu(TONES.cream) + dot(-4, -52, 4, TONES.red.base) + dot(24, -48, 4, TONES.lime.dark) + dot(-32, -36, 4, TONES.lime.dark)),
      stinkyTofu: (q) => plate(q, tofu(TONES.walnut) + dot(-4, -52, 4, TONES.red.base) + steam(0, -66, 1, TONES.lime.dark)),
      greens: (q) => plate(q, at(-22, -34, prop('leafy-green', 52)) + at(22, -34, prop('broccoli', 48)) + at(0, -28, prop('leafy-green', 44))),
      // The bone is first, so that the meat covers its inner end at 30, -34 and only the part with
      // the two knobs sticks out.
      chicken: (q) =>
        plate(
          q,
          line('M30 -34L62 -50', PAPER, 8) +
            dot(63, -55, 6, PAPER) +
            dot(67, -47, 6, PAPER) +
            path('M-50 -26q-2 -44 40 -46 34 0 42 26 12 6 10 16 -6 12 -26 12h-50q-14 0 -16 -8Z', TONES.orange.deep) +
            path('M-50 -28q0 -38 40 -42 28 2 36 22 -20 4 -26 16 -4 12 -20 12 -28 4 -30 -8Z', TONES.orange.dark) +
            path('M-34 -48q8 -16 28 -16l-2 8q-14 2 -20 12Z', TONES.orange.light) +
            at(-44, -20, prop('lemon', 24)) +
            dot(-22, -14, 5, TONES.lime.dark) +
            dot(8, -12, 5, TONES.lime.dark),
        ),
      eggs: (q) =>
        plate(
          q,
          path('M-44 -24q-4 -20 18 -16 16 -18 34 -4 26 -8 30 10 6 14 -18 14 -22 10 -38 2 -22 6 -26 -6Z', TONES.yellow.base) +
            path('M-36 -28q4 -10 18 -6 16 -12 28 0 -24 6 -46 6Z', TONES.yellow.light) +
            dot(14, -30, 9, TONES.red.base) +
            dot(-22, -22, 8, TONES.red.base) +
            dot(30, -24, 7, TONES.red.dark),
        ),
      // The three ribs fan out: the turns are -18, -2 and 14, and the middle one sits 8 higher.
      // The bone is 44 long and the meat 30, so bone shows at both ends, 6 on the left and 8 on
      // the right.
      ribs: (q) =>
        plate(
          q,
          [-28, 4, 34]
            .map((x, i) =>
              at(
                x,
                -30 - (i % 2) * 8,
                box(-20, -4, 44, 8, PAPER, 4) + box(-14, -13, 30, 26, TONES.walnut.base, 11) + box(-10, -11, 20, 8, TONES.walnut.light, 4),
                1,
                -18 + i * 16,
              ),
            )
            .join('') +
            dot(-6, -46, 3, TONES.lime.dark) +
            dot(20, -42, 3, TONES.lime.dark),
        ),
      // The flip is applied inside `at`, so it mirrors the shrimp about its own middle and leaves
      // the placement at x 28 alone.
      shrimps: (q) => plate(q, at(-28, -34, prop('shrimp', 44)) + at(28, -34, flip(prop('shrimp', 44))) + at(0, -40, prop('shrimp', 46))),
      // The pile is listed from the bottom up, three, two and one. Rows are 14 to 16 apart while a
      // dumpling is about 30 high, so later ones must cover earlier ones. Steam is added outside
      // `plate`, above the whole pile.
      dumplings: (q) =>
        plate(
          q,
          [
            [-34, -26],
            [34, -26],
            [0, -24],
            [-18, -40],
            [18, -40],
            [0, -54],
          ]
            .map(([x = 0, y = 0]) => dumpling(x, y))
            .join(''),
        ) + steam(0, -74, 0.8),
      lastDumpling: (q) => plate(q, dumpling(4, -22) + line('M-40 -20h10M-26 -14h8', TONES.walnut.light, 4)),
      bones: (q) =>
        plate(
          q,
          line('M-36 -22H30', TONES.white.deep, 4) +
            line('M-22 -32v20M-8 -34v24M6 -32v20', TONES.white.deep, 4) +
            path('M30 -22l18 -12v24Z', TONES.white.deep) +
            path('M-36 -32q-18 10 0 20Z', TONES.white.deep),
        ),
      // Shards are drawn here instead of through `plate`, which only knows a whole one. The white
      // shapes repeat the dark ones 4 higher, and that gap gives the shards their thickness; move
      // such a pair together.
      broken: ({ a, b }) =>
        path('M-74 -2q-2 -22 40 -26l-6 12 14 6 -8 12q-30 2 -40 -4ZM74 -4q-2 -20 -44 -26l4 14 -14 8 12 12q34 2 42 -8Z', a.deep) +
        path('M-74 -6q-2 -22 40 -26l-6 12 14 6 -8 10q-30 4 -40 -2ZM74 -8q-2 -20 -44 -26l4 14 -14 8 12 10q34 2 42 -6Z', '#ffffff') +
        path('M-58 -10q4 -12 22 -14l-6 10ZM58 -10q-8 -12 -26 -14l-2 8Z', b.light) +
        path('M-16 -36l18 -10 14 14 -16 12Z', a.deep) +
        path('M-16 -40l18 -10 14 14 -16 10Z', '#ffffff') +
        path('M-8 0l8 -12 10 12Z', a.dark),
    },
  }),
  bowl: piece({
    w: 112,
    h: 84,
    stand: 'floor',
    tones: ['blue', 'white'],
    looks: {
      empty: (q) => bowl(q, rim(TONES.white.dark)),
      // Uses its own white oval instead of `rim`, because the heap fills the mouth and no inner
      // surface would be seen.
      rice: (q) =>
        bowl(
          q,
          oval(0, -58, 54, 13, '#ffffff') +
            path('M-44 -56q4 -36 44 -36t44 36Z', '#ffffff') +
            path('M20 -88q22 8 24 32H28Z', TONES.white.dark) +
            line('M-20 -72h7M-2 -80h7M8 -66h7', TONES.white.dark, 4),
        ),
      // The chopsticks come before the bowl, so the back of the rim covers their lower ends and
      // they appear to stand in the soup.
      noodles: (q) =>
        line('M20 -70L62 -128M30 -66L74 -120', TONES.wood.dark, 5) +
        bowl(
          q,
          rim(TONES.orange.base) +
            line('M-34 -58q10 -16 22 0t22 0 22 0M-26 -64q12 -12 24 0t24 0', TONES.yellow.light, 6) +
            dot(-24, -68, 12, '#ffffff') +
            dot(-24, -68, 6, TONES.yellow.base) +
            dot(14, -68, 5, TONES.lime.dark),
        ) +
        steam(-8, -82, 0.8, '#ffffff', 2),
      soup: (q) =>
        bowl(q, rim(TONES.lime.light) + dot(-14, -58, 6, TONES.red.base) + dot(10, -60, 5, TONES.green.base) + dot(24, -56, 4, TONES.yellow.base)) +
        steam(0, -74, 0.9),
      medicine: (q) => bowl(q, rim(TONES.walnut.dark)) + steam(0, -74, 0.9, TONES.lime.dark),
      // Differs from `empty` by a lighter inside and the two twinkles; the bowl itself is the
      // same.
      licked: (q) => bowl(q, rim(TONES.white.light)) + twinkle(28, -80, 13) + twinkle(-30, -74, 8),
      broken: ({ a }) =>
        path('M-54 -36l20 -8 -2 14 14 6 -10 24h-12q-10 -6 -10 -36Z', a.base) +
        path('M52 -40l-22 -6 4 16 -16 8 8 22h14q12 -8 12 -40Z', a.dark) +
        path('M-14 -2l8 -18 18 4 -2 14Z', a.light),
    },
  }),
  /** The washing-up, before and after. */
  dishes: piece({
    w: 130,
    h: 130,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      // Plates are painted from the bottom up so that each rests on the one below. The bowl is
      // drawn around its own foot and set at y -60, close to the top plate, whose centre is at
      // -62; changing the number of plates means moving the bowl, the spoon and the specks.
      dirty: ({ b }) =>
        times(5, (i) => {
          // The list pushes each plate a little aside. For i = 3, x is 3 and y is -6 - 39 = -45,
          // with a half-width of 52. A sixth plate would find no entry and fall back to 0.
          const [x, y] = [[0, 4, -5, 3, -2][i] ?? 0, -6 - i * 13];
          return (
            oval(x, y, 58 - i * 2, 11, TONES.white.deep) +
            oval(x, y - 4, 58 - i * 2, 10, '#ffffff') +
            path(`M${x - 30 + i * 9} ${y + 2}q6 12 12 0Z`, TONES.walnut.base)
          );
        }) +
        at(4, -60, path('M-34 -30H34Q30 0 14 0H-14Q-30 0 -34 -30Z', b.base) + oval(0, -30, 34, 8, b.light) + oval(0, -29, 28, 5, TONES.orange.dark)) +
        line('M22 -90l20 -26', steel.dark, 6) +
        dot(-44, -98, 3, ink.base) +
        dot(46, -60, 3, ink.base),
      // Straight and equal plates, 12 apart. The sky-coloured oval lies at -70, the centre of the
      // sixth plate's top (-10 - 5 * 12), so it has to move when the count changes.
      clean: () =>
        times(6, (i) => oval(0, -6 - i * 12, 58, 11, TONES.white.deep) + oval(0, -10 - i * 12, 58, 10, '#ffffff')) +
        oval(0, -70, 40, 6, TONES.sky.light) +
        twinkle(40, -92, 14) +
        twinkle(-38, -86, 9),
    },
  }),
} as const;
