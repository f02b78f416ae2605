/** 2000 coins, each part of them in its hiding place. */

import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { coin, twinkle } from 'art/things/home-parts';

const { red, yellow, orange, white, pink, ink, sky, wood, sand, cream, coral } = TONES;

/** So many coins in the lowest row. */
export const heap = (rows: number, r: number): Svg =>
  path(`M${-rows * r * 0.95} 0Q0 ${-rows * r * 2} ${rows * r * 0.95} 0Z`, yellow.dark) +
  times(rows, (row) => times(rows - row, (i) => coin((i - (rows - row - 1) / 2) * r * 1.7 + ((row + i) % 2 ? 3 : -3), -r * 0.9 - row * r * 1.2, r))) +
  twinkle(-rows * r * 0.5, -rows * r * 1.1, r * 0.7) +
  twinkle(rows * r * 0.6, -rows * r * 0.7, r * 0.5);
/**
 * Closed eyes, each 16 wide and 4 to either side of `x`, with a small mouth 14 below them.
 */
const face = (x: number, y: number): Svg => line(`M${x - 20} ${y}q8 8 16 0M${x + 4} ${y}q8 8 16 0`, ink.deep, 5) + dot(x, y + 14, 4, red.dark);

/** It sleeps, in a nightcap. */
export const sleeper = picture(
  heap(5, 21) +
    at(
      0,
      -112,
      path('M-40 12Q-30 -40 20 -44Q64 -44 70 -6Q52 -20 38 12Z', sky.base) + box(-46, 4, 92, 18, white.light, 9) + dot(70, 2, 13, white.light),
    ) +
    at(0, -66, path('M-36 -16H36V10Q0 22 -36 10Z', yellow.base, 'opacity=".92"') + face(0, -6)),
);
/**
 * The darker shape shows as a rim because the lighter one on top is a little smaller. Each flower
 * has five petals, turned by 72 degrees from one to the next, which makes the full 360, and its
 * yellow middle covers where they meet.
 */
export const lid = picture(
  path('M-136 12Q-142 -34 -104 -44Q-86 -122 -8 -124Q76 -126 94 -50Q142 -46 138 12Q0 34 -136 12Z', red.dark) +
    path('M-132 6Q-136 -34 -100 -42Q-82 -116 -8 -118Q70 -120 90 -46Q136 -42 133 6Q0 26 -132 6Z', red.base) +
    [
      [-74, -20],
      [6, -70],
      [76, -18],
      [-8, 0],
    ]
      .map(([x = 0, y = 0]) => at(x, y, times(5, (i) => at(0, 0, oval(0, -10, 6, 9, pink.light), 1, i * 72)) + dot(0, 0, 6, yellow.base)))
      .join(''),
);

/**
 * `inside` is drawn before the glass, which at 0.62 lets it shine through. Cord, rim and knob are
 * the same for the full and the empty lamp, so nothing jumps when one picture takes the place of
 * the other.
 */
const bowl = (inside: Svg, glass: string): Svg =>
  line('M0 -150V-84', wood.deep, 9) +
  line('M-96 -14L0 -90L96 -14', yellow.dark, 7) +
  inside +
  path('M-108 -20H108Q104 64 0 68Q-104 64 -108 -20Z', glass, 'opacity=".62"') +
  path('M-92 -8Q-88 34 -44 48', 'none', `stroke="${white.light}" stroke-width="8" stroke-linecap="round"`) +
  box(-116, -30, 232, 18, yellow.dark, 9) +
  dot(0, 74, 11, yellow.dark);
/**
 * Four coins at y = 34 and four at y = 4. The upper row is shifted by 14, so its coins lie over
 * the gaps, from x = -48 to 75.
 */
export const fullLamp = picture(
  bowl(
    times(8, (i) => coin(-62 + (i % 4) * 41 + (i > 3 ? 14 : 0), i > 3 ? 4 : 34, 23)),
    orange.light,
  ),
);
/**
 * With the coins gone, the bulb and a paler glass can be seen.
 */
export const lamp = picture(bowl(dot(0, 12, 30, white.light), yellow.light));

/**
 * Each row has one coin less than the one below: 7 + 6 + 5 + 4 + 3 + 2 + 1 = 28.
 */
export const hoard = picture(heap(7, 19));
export const few = picture(coin(-24, -18, 21) + coin(22, -16, 21) + coin(0, -40, 20));

/** A range of mountains at sunrise, and the sun says 100. */
export const view = picture(
  box(-104, -136, 208, 272, sky.light) + box(-104, -10, 208, 146, pink.light) + dot(0, 20, 74, yellow.light, 'opacity=".6"'),
);
/**
 * Bars 16 high at steps of 17, stacked upwards from a common ground, with two yellows in turn so
 * that they can be told apart. Ten of them reach up to y = -42.
 */
const pile = (x: number, n: number): Svg =>
  times(n, (i) => at(x, 126 - i * 17, box(-29, -15, 58, 16, i % 2 ? yellow.base : yellow.dark, 7) + box(-22, -12, 20, 4, yellow.light, 2)));
/**
 * The big coin comes first, so the piles stand before it like mountains before the sun. The pile
 * of ten overlaps its left edge, while the one of seven ends at y = 9, just below it.
 */
export const range = picture(
  coin(30, -34, 34) +
    [
      [-70, 6],
      [-18, 10],
      [36, 7],
      [80, 4],
    ]
      .map(([x = 0, n = 0]) => pile(x, n))
      .join(''),
);

/**
 * Drawn twice for each sock, dark and then slightly smaller in the lighter red, which gives the
 * rim. Both need the same outline.
 */
const foot = 'M-30 -58H26L24 8Q26 18 38 22L62 30Q76 38 70 54Q62 64 46 62L-10 54Q-34 46 -32 20Z';
/**
 * A coin pressing through the cloth: a dark disc, a lighter one 3 smaller and a shine to the upper
 * left.
 */
const bulge = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, red.dark) +
  dot(x - 2, y - 2, r - 3, red.base) +
  line(`M${x - r * 0.5} ${y - r * 0.3}q${r * 0.3} ${-r * 0.4} ${r * 0.7} ${-r * 0.2}`, red.light, 4);
/**
 * The coins at the top are drawn first, so the cuff hides their lower parts and they seem to stick
 * out of the sock. An empty sock gets two creases in place of the bulges.
 */
const sock = (isFat: boolean): Svg =>
  (isFat ? coin(-14, -74, 17) + coin(14, -78, 18) : '') +
  path(foot, red.dark) +
  at(-2, -2, path(foot, red.base), 0.94) +
  (isFat ? bulge(-16, -18, 21) + bulge(12, 8, 21) + bulge(42, 42, 19) : line('M-12 -30l18 12M-14 0l20 8', red.dark, 4)) +
  box(-35, -66, 66, 20, white.light, 9);
const peg = box(-38, -88, 12, 34, wood.base, 4);
export const fat = picture(sock(true) + peg);
/**
 * Only the sock shrinks, to 0.66 of its width. The peg is added outside of that and stays where it
 * was on the fat one, so the sock goes limp without moving on the rope.
 */
export const limp = picture(at(0, 0, sock(false), [0.66, 1]) + peg);
/** The last one has lost some on the way. */
export const holed = picture(sock(true) + peg + dot(58, 46, 13, ROLE.inside) + dot(58, 46, 8, pink.light));

/**
 * The middle one sits 14 higher, and each shows its coin on top.
 */
export const dumplings = picture([-40, 0, 40].map((x, i) => at(x, i % 2 ? -14 : 0, prop('dumpling', 62) + coin(4, 4, 13))).join(''));

/**
 * The very outline of the patch on the wall in the cave's drawings. Change both together, or the
 * hole won't match the patch that covered it.
 */
const rock = path('M-74 -52L-30 -70L36 -64L72 -30L66 40L24 66L-46 60L-76 16Z', ROLE.inside);
export const pit = picture(rock);
/**
 * Four rows of radius 16 are about 122 wide at the bottom, which fits into the rock. The empty
 * `pit` has the same outline and can take its place.
 */
export const hole = picture(rock + at(0, 46, heap(4, 16)));
/**
 * 156 by 132, smaller than the 200 by 168 of the gilt frame, so the portrait can hide it.
 */
const shelf = box(-78, -66, 156, 132, ROLE.inside, 14);
export const nook = picture(shelf);
/**
 * The heap is built upwards from its foot, so it is moved down to y = 60, near the lower edge at
 * 66.
 */
export const niche = picture(shelf + at(0, 60, heap(5, 15)));

/**
 * The feet come first so that the body covers their tops; eyes and mouth come last, on top of the
 * finished head. Only these two differ between the big bank and the piglet, and both are given in
 * the coordinates of the full-size pig.
 */
const pig = (mouth: Svg, eyes: Svg): Svg =>
  box(-62, -30, 34, 34, pink.deep, 12) +
  box(30, -30, 34, 34, pink.deep, 12) +
  path('M-98 -76C-98 -148 -54 -170 2 -170C62 -170 104 -140 104 -78C104 -28 60 -12 2 -12C-56 -12 -98 -26 -98 -76Z', pink.dark) +
  path('M-92 -80C-92 -144 -50 -164 2 -164C58 -164 98 -136 98 -80C98 -34 56 -20 2 -20C-52 -20 -92 -32 -92 -80Z', pink.base) +
  path('M-66 -148Q-84 -192 -50 -186Q-28 -178 -26 -162ZM28 -164Q40 -194 64 -188Q86 -182 70 -148Z', pink.dark) +
  box(-26, -170, 56, 11, ink.deep, 5) +
  oval(0, -84, 34, 26, pink.dark) +
  oval(0, -86, 31, 23, pink.light) +
  oval(-11, -86, 5, 9, pink.deep) +
  oval(11, -86, 5, 9, pink.deep) +
  eyes +
  mouth;
/**
 * Both eyes at once, 44 to either side, with pupils of 0.55 of `r`. They are placed for the pig
 * above and have to move if its head does.
 */
const open = (r: number): Svg => [-44, 44].map((x) => dot(x, -112, r, white.light) + dot(x, -112, r * 0.55, ink.deep)).join('');
/** It has eaten well. */
export const bank = picture(
  pig(line('M-18 -52Q0 -40 18 -52', pink.deep, 6), line('M-56 -112q12 -12 24 0M32 -112q12 -12 24 0', ink.deep, 7)) +
    at(56, -48, box(-24, -8, 48, 17, cream.dark, 8) + box(-8, -8, 17, 17, cream.light, 3), 1, -24) +
    coin(0, -172, 18),
);
/**
 * Each sherd is turned 44 degrees further than the last, so one shape passes for four different
 * ones.
 */
export const sherds = picture(
  [-84, -50, 56, 90].map((x, i) => at(x, -10, path('M-20 10L-12 -18L14 -14L20 10Z', i % 2 ? pink.dark : pink.base), 1, i * 44)).join(''),
);
export const heirs = picture(heap(6, 20));
/**
 * The same pig at 0.42, about 85 wide instead of 202. Its eyes shrink as well: 18 ends up below 8.
 */
export const piglet = picture(at(0, 0, pig(oval(0, -46, 9, 10, red.deep), open(18)), 0.42));

/** What flies to the sum above. */
export const pieces = [
  picture(coin(0, 0, 24)),
  picture(path('M-30 -12Q0 14 30 -12L20 18H-20Z', yellow.dark) + oval(0, -6, 15, 13, yellow.base)),
  picture(at(0, 0, prop('red-envelope', 46))),
];

/**
 * Used three times by `bundle`: as the dark rim, as the cloth and as the mask for the dots. Their
 * rows are 100 apart in x, every other one shifted by 50, and run as far as x = 300, beyond the
 * cloth, so without the mask they would spill over. The heap is drawn before the cloth, so only
 * the coins above its upper edge can be seen.
 */
const apron = 'M-250 0C-300 -170 -190 -300 -60 -330Q0 -346 60 -330C190 -300 300 -170 250 0Q0 40 -250 0Z';
/** All of it, in one apron. */
export const bundle = picture(
  at(0, -300, heap(6, 34)) +
    path(apron, coral.deep) +
    at(0, -4, path(apron, coral.base), [0.97, 0.975]) +
    cut(
      apron,
      times(24, (i) => at(-250 + (i % 6) * 100 + (Math.floor(i / 6) % 2 ? 50 : 0), -290 + Math.floor(i / 6) * 90, dot(0, 0, 13, coral.light))),
    ) +
    path('M-70 -318Q-190 -390 -170 -440Q-110 -430 -20 -330ZM70 -318Q190 -390 170 -440Q110 -430 20 -330Z', coral.dark) +
    at(
      0,
      -150,
      box(-176, -62, 352, 130, sand.dark, 16) +
        box(-170, -62, 340, 122, white.light, 14) +
        write(0, -22, '妈妈替你存着', { size: 46, fill: red.dark }) +
        write(0, 32, '上大学用', { size: 38, fill: ROLE.ink }),
      1,
      -4,
    ),
);
