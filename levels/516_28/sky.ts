/** The sky is a map of the house: what hid stars is seen in them again. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, chance, dot, line, oval, path, STAR, type Svg, times } from 'art/svg';

const { white, yellow, violet, grey, blue, ink, walnut, wood } = TONES;
/**
 * Colours the roof only; the sky of the night picture has a violet of its own.
 */
export const NIGHT = mix(ink.deep, '#05030f', 0.5);

type Spot = readonly [x: number, y: number];
/**
 * One list for each stroke. A stroke of a single spot is a lone star, and one that ends where it
 * began is filled.
 */
type Shape = readonly (readonly Spot[])[];
/**
 * Starts at the top and goes round clockwise. It takes n + 1 spots, so the last falls on the first
 * and the ring closes: with n = 12 and a height of 54, both i = 0 and i = 12 give y - 54.
 */
const ring = (x: number, y: number, w: number, h: number, n: number): Spot[] =>
  Array.from({ length: n + 1 }, (_, i) => [x + w * Math.sin((i * 2 * Math.PI) / n), y - h * Math.cos((i * 2 * Math.PI) / n)]);
/**
 * Begins and ends at the lower tip, so it counts as closed. With s = 1.05 around (-38, 4) the tip
 * lies at y 39.7. The defaults of 0 are there for the type alone, as each pair has both numbers.
 */
const heart = (x: number, y: number, s: number): Spot[] =>
  [
    [0, 34],
    [-34, 0],
    [-28, -26],
    [-10, -28],
    [0, -12],
    [10, -28],
    [28, -26],
    [34, 0],
    [0, 34],
  ].map(([a = 0, b = 0]) => [x + a * s, y + b * s]);

/** Dots and the lines between them, by the number of the place; y goes down. */
const SHAPES = {
  pot: [
    [
      [-84, -34],
      [-52, -44],
      [-20, -32],
      [8, -12],
      [14, 34],
      [66, 38],
      [80, -8],
      [8, -12],
    ],
  ],
  // The drumstick that is asked for below.
  fridge: [
    [
      [16, 10],
      [-24, 14],
      [-62, 4],
      [-84, -24],
      [-74, -50],
      [-40, -60],
      [-10, -46],
      [6, -20],
      [16, 10],
    ],
    [
      [16, 10],
      [60, 38],
    ],
    [
      [78, 28],
      [60, 38],
      [62, 58],
    ],
  ],
  pancake: [ring(0, 0, 76, 54, 12), [[-34, -12]], [[-4, -26]], [[30, -10]], [[-16, 14]], [[16, 22]], [[44, 14]]],
  lamp: [
    [
      [-26, -58],
      [26, -58],
      [50, -12],
      [-50, -12],
      [-26, -58],
    ],
    [
      [0, -12],
      [0, 56],
    ],
    [
      [-34, 58],
      [0, 56],
      [34, 58],
    ],
  ],
  perm: [
    [
      [-34, 20],
      [-62, 8],
      [-72, -20],
      [-50, -34],
      [-44, -58],
      [-12, -54],
      [6, -68],
      [34, -54],
      [54, -50],
      [58, -26],
      [74, -8],
      [56, 14],
      [34, 20],
    ],
    [
      [-34, 20],
      [-24, 50],
      [0, 60],
      [24, 50],
      [34, 20],
    ],
    [[-12, 20]],
    [[12, 20]],
  ],
  coat: [
    [
      [-18, -58],
      [-44, -46],
      [-84, 4],
      [-62, 20],
      [-40, -4],
      [-46, 58],
      [0, 54],
      [46, 58],
      [40, -4],
      [62, 20],
      [84, 4],
      [44, -46],
      [18, -58],
      [0, -32],
      [-18, -58],
    ],
    [
      [0, -32],
      [0, 54],
    ],
  ],
  hole: [heart(-38, 4, 1.05), heart(42, -6, 0.9)],
  pig: [
    [
      [-60, -6],
      [-40, -36],
      [0, -44],
      [30, -38],
      [44, -58],
      [56, -30],
      [80, -14],
      [80, 10],
      [58, 18],
      [44, 28],
      [44, 54],
      [22, 54],
      [18, 34],
      [-24, 34],
      [-28, 54],
      [-50, 54],
      [-50, 24],
      [-60, -6],
      [-84, -22],
      [-76, -40],
    ],
    [[50, -10]],
  ],
  slippers: [
    ring(-38, 0, 28, 56, 10),
    [
      [-64, -10],
      [-38, -24],
      [-12, -10],
    ],
    ring(38, 0, 28, 56, 10),
    [
      [12, -10],
      [38, -24],
      [64, -10],
    ],
  ],
} as const satisfies Record<string, Shape>;
/**
 * Ties SIGNS in house.tsx to the shapes: a name without a shape does not compile.
 */
export type Sign = keyof typeof SHAPES;

const star = (x: number, y: number, size: number, fill: string = white.light): Svg => at(x, y, path(STAR, fill), size);
/**
 * Two spots become "M0 -12L0 56". A single one becomes a bare "M", which draws no line.
 */
const way = (spots: readonly Spot[]): string => spots.map(([x, y], i) => `${i ? 'L' : 'M'}${x} ${y}`).join('');
const isClosed = (spots: readonly Spot[]): boolean => {
  const [first, last] = [spots[0], spots.at(-1)];
  // A lone spot is its own first and last, so without the length check it would pass as closed.
  // The distance is compared with 1 because the sine of a full turn is not exactly 0 in floating
  // point.
  return spots.length > 2 && !!first && !!last && Math.hypot(first[0] - last[0], first[1] - last[1]) < 1;
};
/**
 * Three passes over the whole shape, so no filling covers a line and no line covers a star. Each
 * fourth star of a stroke is bigger, shifted by the number of the stroke: of the pancake's lone
 * stars only the one with k = 4 is.
 */
const drawn = (shape: Shape): Svg =>
  shape.map((spots) => (isClosed(spots) ? path(`${way(spots)}Z`, blue.base, 'opacity=".5"') : '')).join('') +
  shape.map((spots) => line(way(spots), white.light, 5)).join('') +
  shape.flatMap((spots, k) => spots.map(([x, y], i) => star(x, y, (i + k) % 4 ? 0.15 : 0.26, yellow.light))).join('');
/**
 * Uses the same spots as drawn, so the stars light up exactly where the grey dots were.
 */
const dots = (shape: Shape): Svg => shape.flatMap((spots) => spots.map(([x, y]) => dot(x, y, 4, grey.dark, 'opacity=".8"'))).join('');

/**
 * Drawn once, when the module loads. The cast is needed because Object.fromEntries forgets which
 * keys it was given.
 */
export const lit = Object.fromEntries(Object.entries(SHAPES).map(([name, shape]) => [name, picture(glow(drawn(shape)))])) as Record<
  Sign,
  ReturnType<typeof picture>
>;
export const unlit = Object.fromEntries(Object.entries(SHAPES).map(([name, shape]) => [name, picture(glow(dots(shape)))])) as typeof lit;

/** From edge to edge, on both sides of (0, 0). */
const river = (w: number, high: number, stars: number): Svg => {
  // The seed is fixed, so the river doesn't change from one start to the next.
  const next = chance(7);
  // A band whose half height is k times high. T mirrors the control point before it, so the upper
  // edge rises on the left and sinks on the right, and the lower edge does the opposite.
  const haze = (k: number, colour: string, opacity: number): Svg =>
    path(
      `M${-w / 2} ${-high * k}Q${-w / 4} ${-high * (k + 0.5)} 0 ${-high * k}T${w / 2} ${-high * k}V${high * k}Q${w / 4} ${high * (k + 0.5)} 0 ${high * k}T${-w / 2} ${high * k}Z`,
      colour,
      `opacity="${opacity}"`,
    );
  // From the widest and darkest band to the narrowest and lightest, with the stars on top.
  return (
    haze(0.9, violet.deep, 0.45) +
    haze(0.5, violet.dark, 0.5) +
    haze(0.16, violet.light, 0.4) +
    times(stars, () => {
      // The sum of two draws is mostly near 1, so after the -1 the stars gather around the middle
      // line; with high = 46 they stray 55 at most. Each star takes four draws, and one more or
      // less would shift all that follow.
      const [x, y, size] = [(next() - 0.5) * w, (next() + next() - 1) * high * 1.2, next()];
      // About one in twenty becomes a real star, the others dots with a radius from 1.5 to 4.35.
      return size > 0.95 ? star(x, y, 0.2, yellow.light) : dot(x, y, 1.5 + size * 3, size > 0.5 ? white.light : blue.light);
    })
  );
};
export const milkyWay = picture(glow(river(1880, 46, 420)));
export const wideWay = picture(glow(river(1100, 100, 330)));
/**
 * 46 dots, 40 apart, run from -900 to 900 in a wave.
 */
export const dimWay = picture(glow(times(46, (i) => dot(-900 + i * 40, Math.sin(i * 0.7) * 16, 3, grey.deep, 'opacity=".8"'))));

/** Black sky above the beam, on which (0, 0) lies. */
const beam = (w: number): Svg =>
  box(-w / 2, -20, w, 40, walnut.dark) + box(-w / 2, -20, w, 12, wood.dark) + times(w / 120, (i) => box(-w / 2 + i * 120, 2, 60, 5, walnut.deep, 2));
/**
 * The sky ends at y -10 and the beam begins at -20, so the beam covers the edge.
 */
export const roof = picture(glow(box(-980, -760, 1960, 750, NIGHT)) + beam(1960));
/**
 * The remainders scatter the stars without chance: i = 1 lands at (-317, -477). As 173 and 980
 * share no factor, no two of the 70 have the same x.
 */
export const night = picture(
  glow(
    box(-500, -900, 1000, 900, '#150f3a') +
      oval(0, 0, 620, 360, violet.deep, 'opacity=".55"') +
      times(70, (i) => dot(((i * 173) % 980) - 490, -380 - ((i * 97) % 480), 2 + (i % 3), i % 4 ? white.light : yellow.light)),
  ) + beam(1000),
);
/**
 * Begins at y -10, where the roof's sky ends, and is as wide as the roof; both hang at the same
 * point in the house.
 */
export const veil = picture(glow(box(-980, -10, 1960, 1200, '#1c1046')));

/** Stars in three sizes, crowded around the middle. */
export const swarm = (w: number, h: number, n: number, seed = 3): ReturnType<typeof picture> => {
  // A generator for each picture, so its stars don't depend on which swarms were drawn before.
  const next = chance(seed);
  // The halo reaches farther than the stars do: 0.62 of the width against 0.48.
  return picture(
    glow(
      oval(0, 0, w * 0.62, h * 0.66, yellow.base, 'opacity=".3"') +
        oval(0, 0, w * 0.44, h * 0.46, yellow.light, 'opacity=".4"') +
        times(n, (i) => {
          // A full turn is 6.28, so 7 leaves no gap. The root spreads the stars evenly over the
          // area; without it they would heap up in the centre.
          const [turn, far] = [next() * 7, Math.sqrt(next())];
          // Three sizes and two colours take turns, which makes six kinds. The 0.3 only satisfies
          // the type, as i % 3 stays within the list.
          return star(
            Math.cos(turn) * far * w * 0.48,
            Math.sin(turn) * far * h * 0.46,
            [0.2, 0.32, 0.5][i % 3] ?? 0.3,
            i % 2 ? white.light : yellow.light,
          );
        }),
    ),
  );
};
