/** A planet that has fallen asleep. (0, 0) is its middle, and its fur ends 200 from there. */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, chance, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';

const { orange, cream, white, pink, ink, lime, yellow, grey, sky, red, sand } = TONES;
/**
 * The stripes, the tail, the circle of the walkers (198) and the houses in the ending (199) have
 * numbers of their own and don't follow when this changes.
 */
export const RADIUS = 200;
const FUR = mix(orange.light, orange.base, 0.55);

/** A ball with hair that sticks out by so much. */
const ball = (r: number, tufts: number, long: number): string => {
  // Counts in tufts, clockwise from the top, and takes fractions. With 44 tufts, 11 is a quarter
  // turn and gives the point on the far right.
  const point = (i: number, radius: number): string => {
    const turn = (i / tufts) * 2 * Math.PI;
    return `${Math.sin(turn) * radius} ${-Math.cos(turn) * radius}`;
  };
  // Each tuft is one curve from i to i + 1. Its control point sits at i + 0.9, so all hair leans
  // the same way. A curve gets only about halfway to that point: with long = 12 the tips stand out
  // by some 6.
  return `M${point(0, r)}${Array.from({ length: tufts }, (_, i) => `Q${point(i + 0.9, r + long)} ${point(i + 1, r)}`).join('')}Z`;
};
/**
 * The lighter ball is 5 smaller and moved up and to the left, which leaves the dark one as a
 * shaded rim: about 2 wide on the left, 8 on the right and 10 at the bottom.
 */
const coat = (r: number, tufts: number, long: number): Svg =>
  path(ball(r, tufts, long), orange.dark) + at(-3, -5, path(ball(r - 5, tufts, long), FUR));
export const fur = picture(coat(RADIUS, 44, 12));
/** All hair stands on end. */
export const fluff = picture(coat(RADIUS + 8, 52, 74));

/**
 * Drawn at the top and then turned around the planet's middle. It is 30 wide at the edge and runs
 * to a point long further in: 66 ends at 130 from the middle.
 */
const stripe = (turn: number, long: number): Svg =>
  at(0, 0, path(`M-15 -196Q0 -206 15 -196Q8 ${-196 + long * 0.6} 0 ${-196 + long}Q-8 ${-196 + long * 0.6} -15 -196Z`, orange.dark), 1, turn);
/** They show that she turns. */
export const stripes = flat(times(16, (i) => stripe(i * 22.5, i % 2 ? 44 : 66)));

const HEAD =
  'M0 -98C72 -98 118 -58 124 -8L148 6L128 20L146 38L120 46C104 82 58 100 0 100C-58 100 -104 82 -120 46L-146 38L-128 20L-148 6L-124 -8C-118 -58 -72 -98 0 -98Z';
/** The left one; up is 0. */
const ear = (turn: number): Svg =>
  at(
    -74,
    -66,
    path('M-34 20Q-44 -50 -26 -66Q20 -54 38 -8Z', orange.dark) +
      path('M-29 16Q-38 -42 -24 -58Q14 -48 32 -8Z', FUR) +
      path('M-20 8Q-26 -28 -18 -42Q6 -32 18 -8Z', pink.base),
    1,
    turn,
  );
/**
 * Drawn twice, 58 wide in dark and 50 in fur, for a rim of 4 on both sides. The bands below are
 * placed on it by hand, so a new curve needs new places for them.
 */
const TAIL = 'M176 64C170 150 90 186 0 182C-60 180 -104 162 -128 132';
const tail: Svg =
  line(TAIL, orange.dark, 58) +
  line(TAIL, FUR, 50) +
  [
    [150, 122, 128],
    [96, 164, 158],
    [30, 182, 176],
    [-38, 180, 190],
  ]
    .map(([x = 0, y = 0, turn]) => at(x, y, box(-8, -23, 16, 46, orange.dark, 8), 1, turn))
    .join('') +
  line('M-92 156Q-116 146 -128 132', cream.light, 50);

/** An open eye; the pupil gets smaller the angrier she is. */
const open = (pupil: number, lid = 0): Svg =>
  oval(0, 0, 29, 32, ink.deep) +
  oval(0, 1, 25, 28, lime.light) +
  oval(0, 4, 21, 23, lime.base) +
  oval(0, 0, pupil, 21, ink.deep) +
  dot(-8, -9, 6, white.light) +
  (lid
    ? path(`M-34 -36H34V${-34 + lid}Q0 ${-22 + lid} -34 ${-34 + lid}Z`, FUR) + line(`M-30 ${-34 + lid}Q0 ${-22 + lid} 30 ${-34 + lid}`, ink.deep, 6)
    : '');
const shut: Svg = line('M-27 -4Q0 22 27 -4', ink.deep, 8);
const tight: Svg = line('M-22 -16L18 0L-22 16', ink.deep, 9);
/**
 * The right eye mirrors the left unless it is given. That is why undefined is passed where only
 * the height changes, and why tight needs no second drawing for the other side.
 */
const eyes = (left: Svg, right: Svg = flip(left), y = -20): Svg => at(-54, y, left) + at(54, y, right);
const nose: Svg = path('M-15 14H15Q18 22 0 34Q-18 22 -15 14Z', pink.dark) + path('M-12 15H10Q8 20 0 26Q-8 22 -12 15Z', pink.light);
const smile: Svg = line('M-26 40Q-14 56 0 38Q14 56 26 40', ink.deep, 6);
const flatMouth: Svg = line('M-20 50Q0 42 20 50', ink.deep, 6);
/**
 * curl lifts the tips and draws them in. The top one ends at (138, 14), with 34 at about (124,
 * -20); a negative curl lets them hang and spread.
 */
const whiskers = (curl: number): Svg =>
  pair(
    [0, 1, 2].map((i) => line(`M62 ${26 + i * 13}Q104 ${20 + i * 14 - curl} ${138 - curl * 0.4} ${14 + i * 18 - curl}`, white.light, 4.5)).join(''),
  );
/**
 * They are see-through, so they darken where they overlap. Put them first among the features, or
 * they dirty the eyes and the nose too.
 */
const smudges = (many: number): Svg => {
  const random = chance(5);
  return times(many, () => oval(-90 + random() * 180, -60 + random() * 120, 9 + random() * 13, 6 + random() * 8, grey.deep, 'opacity=".3"'));
};
const frown: Svg = pair(line('M34 -60L74 -70', ink.deep, 8));
const tears: Svg = pair(path('M76 6Q92 30 80 38Q66 36 76 6Z', sky.base));

/**
 * The order is that of paint: ears first, so the head hides their roots, then whatever is under
 * the muzzle, such as swollen cheeks, and the whiskers over everything, even the mask. The right
 * ear is mirrored as a whole, so two equal angles look symmetrical.
 */
const head = (features: Svg, { ears = [0, 0], curl = 0, under = '' }: { ears?: readonly [number, number]; curl?: number; under?: Svg } = {}): Svg =>
  ear(ears[0]) +
  flip(ear(ears[1])) +
  path(HEAD, orange.dark) +
  at(-2, -4, path(HEAD, FUR), 0.96) +
  line('M0 -92V-58M-24 -88L-18 -62M24 -88L18 -62', orange.dark, 11) +
  under +
  pair(oval(26, 44, 40, 30, cream.light)) +
  features +
  whiskers(curl);
/**
 * The tail comes last and lies in front of her. To leave it off, pass an empty string: undefined
 * would bring back the default.
 */
const withTail = (art: Svg, more = tail): Svg => at(0, -14, art) + more;

const mask: Svg = at(
  6,
  58,
  path('M-58 -16Q-60 -36 -34 -32Q-20 -50 4 -36Q30 -50 42 -28Q66 -26 58 -4Q62 22 34 22Q12 38 -10 24Q-42 34 -50 10Q-66 4 -58 -16Z', white.dark) +
    at(
      -2,
      -3,
      path('M-58 -16Q-60 -36 -34 -32Q-20 -50 4 -36Q30 -50 42 -28Q66 -26 58 -4Q62 22 34 22Q12 38 -10 24Q-42 34 -50 10Q-66 4 -58 -16Z', white.light),
      0.93,
    ),
  1,
  -12,
);
const tunnels: Svg =
  path('M-40 4Q0 -14 40 4Q50 40 0 46Q-50 40 -40 4Z', pink.dark) +
  path('M-36 5Q0 -10 34 5Q40 26 0 30Q-42 28 -36 5Z', pink.base) +
  pair(oval(17, 22, 13, 16, ink.deep));
const cheeks: Svg = pair(oval(84, 34, 64, 56, orange.dark) + oval(82, 31, 60, 52, mix(FUR, red.light, 0.35)));

/** What she makes of it, from sweet dreams to the morning after. */
export const globesp = [
  head(eyes(shut) + nose + smile, { ears: [-10, -10] }),
  head(eyes(shut) + nose + flatMouth + line('M-8 -42V-24M8 -42V-24', ink.deep, 5), { ears: [12, -14] }),
  head(eyes(at(0, 0, open(5), 1.24), shut) + nose + flatMouth + line('M-86 -72L-40 -80', ink.deep, 8), { ears: [14, -12] }),
  head(smudges(9) + eyes(open(8, 30)) + nose + line('M-16 4L-6 -8M16 4L6 -8M-26 8L-18 -2M26 8L18 -2', ink.deep, 4) + flatMouth, { ears: [6, -6] }),
  head(smudges(16) + eyes(open(9, 22)) + tears + nose + mask, { ears: [-24, -24] }),
  head(smudges(22) + eyes(open(4, 16), undefined, -30) + frown + tunnels + line('M-16 64Q0 54 16 64', ink.deep, 7), { ears: [-34, -34], curl: 34 }),
  head(smudges(22) + eyes(tight, undefined, -34) + tunnels + oval(0, 68, 11, 8, red.deep), { ears: [-44, -44], curl: 60, under: cheeks }),
  head(eyes(open(4)) + frown + nose + line('M-18 54Q0 40 18 54', ink.deep, 7), { ears: [10, 10] }),
].map((art, stage) => picture(withTail(art, stage === 7 ? '' : tail)));
/** The sneeze itself. */
export const sneezing = picture(
  withTail(
    head(eyes(tight, undefined, -40) + at(0, -14, nose) + oval(0, 56, 50, 40, red.deep) + oval(0, 74, 32, 18, pink.base), {
      ears: [-60, -60],
      curl: -30,
    }),
    '',
  ),
);

// what she dreams of
const fish = (c: string, dark: string, face: Svg): Svg =>
  path('M30 0L62 -22Q56 0 62 22Z', dark) +
  path('M-44 0Q-34 -34 4 -32Q34 -26 40 0Q34 26 4 32Q-34 34 -44 0Z', dark) +
  at(-2, -3, path('M-44 0Q-34 -34 4 -32Q34 -26 40 0Q34 26 4 32Q-34 34 -44 0Z', c), 0.93) +
  face;
const eye = (x = -20): Svg => dot(x, -6, 6, ink.deep) + dot(x - 2, -8, 2, white.light);
const bones = (c: string): Svg =>
  line('M-18 0H44M-2 -18V18M14 -15V15M30 -11V11M44 0L58 -16M44 0L58 16', c, 7) +
  path('M-48 0Q-40 -24 -16 -20V20Q-40 24 -48 0Z', c) +
  line('M-36 -8l8 8M-28 -8l-8 8', white.dark, 3.4);
/**
 * Nine fish, 40 degrees apart and 324 from the middle, well clear of her fur. Large and small take
 * turns, but as nine is odd, the last and the first are both large.
 */
const ring = (art: Svg): Svg => times(9, (i) => at(0, 0, at(0, -324, art, i % 2 ? 0.72 : 0.9), 1, i * 40));
const fat = fish(white.light, white.dark, eye() + line('M-38 8Q-30 14 -24 8', ink.deep, 4));
export const fatFish = flat(fat);
/**
 * The order is what dream in the level's stages refers to: 0 is the healthy ring, 3 the black
 * bones. A stage that names no dream keeps the ring before it.
 */
export const cloud_sp = [
  fat,
  fish(
    yellow.light,
    sand.deep,
    eye() + line('M-28 -20L-16 -16M-36 12Q-30 6 -24 12', ink.deep, 4) + path('M-6 -26q10 12 0 16q-8 -4 0 -16Z', sky.base),
  ),
  bones(white.light),
  bones(ink.deep),
].map((art) => flat(ring(art)));
