/** What happens rather than stands: puffs, fights, flashes, tracks. Most have two looks to change between, which makes them move. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, flip, line, oval, path, type Svg, times } from '../svg';
import { glint, star } from './tale-parts';

/**
 * Builds passing events as SVG strings, each a piece with a box, two tones and named looks. A look
 * takes a brush and returns its art without keeping any state; helpers such as balls, fight and
 * splat hold what looks share. Paint order is string order, so what is joined later covers what
 * came before. The art lies around (0, 0), which lets turns and scales work from the middle.
 */
const { red, ink, yellow, orange } = TONES;

/**
 * balls reads this by position and makes three passes over the whole list, so no dark side falls
 * across a neighbour's lit face. A ball [0, 12, 40] gives a dark dot at (3.2, 16.8), a base of
 * radius 37.6 and a light of radius 26.4 at (-6.4, 4).
 */
type Ball = readonly [x: number, y: number, r: number];

/** A cloud of balls, its dark side below. */
const balls = (list: readonly Ball[], { light, base, dark }: Ramp): Svg =>
  list.map(([x, y, r]) => dot(x + r * 0.08, y + r * 0.12, r, dark)).join('') +
  list.map(([x, y, r]) => dot(x, y, r * 0.94, base)).join('') +
  list.map(([x, y, r]) => dot(x - r * 0.16, y - r * 0.2, r * 0.66, light)).join('');

const PUFF: readonly Ball[] = [
  [-42, 14, 32],
  [40, 16, 34],
  [-20, -22, 34],
  [24, -24, 32],
  [0, 12, 40],
];

/** Arms, shoes and stars that fly out of a scuffle. */
const fist = (c: string): Svg => line('M0 0H44', c, 19) + dot(56, 0, 16, TONES.cream.dark) + line('M52 -8h11M52 1h12M52 9h9', TONES.cream.deep, 3);

const shoe = (c: string): Svg =>
  line('M0 0H38', TONES.blue.base, 19) + path('M36 -12h16q6 10 20 14q5 12 -4 13H38Z', c) + path('M38 10H72q0 7 -6 7H40Z', '#ffffff');

/**
 * One list per frame of fight. Each limb is drawn pointing right, and its turn in degrees sets the
 * way it flies: -100 is nearly straight up, 48 down to the right. The tones are fixed here, so the
 * brush colours only the cloud.
 */
const LIMBS: readonly (readonly [turn: number, art: Svg])[][] = [
  [
    [-22, fist(TONES.teal.base)],
    [196, fist(red.base)],
    [-100, shoe(red.dark)],
    [48, shoe(ink.dark)],
  ],
  [
    [-52, fist(red.base)],
    [150, shoe(red.dark)],
    [-134, fist(TONES.teal.base)],
    [14, shoe(ink.dark)],
  ],
];

/**
 * Limbs come first so that the cloud hides their inner ends. The inner at pushes a limb 50 out and
 * the outer one then turns it around the middle; swapped, all four would sit at the same spot on
 * the right. Frame 1 turns the same eight balls by 24, which changes the outline without a second
 * list.
 */
const fight = ({ a }: Brush, frame: 0 | 1): Svg =>
  (LIMBS[frame] ?? []).map(([turn, limb]) => at(0, 0, at(50, 0, limb), 1, turn)).join('') +
  at(
    0,
    0,
    balls(
      [
        [-52, 8, 30],
        [-30, -32, 32],
        [12, -40, 34],
        [48, -12, 32],
        [40, 28, 30],
        [0, 40, 32],
        [-34, 36, 27],
        [0, 0, 44],
      ],
      a,
    ),
    1,
    frame ? 24 : 0,
  ) +
  (frame
    ? at(-6, 0, star(5, 28, 12, yellow.base, 10)) + line('M-44 -16l14 10M34 20l14 8M26 -28l12 -10', ink.base, 6)
    : at(8, -6, star(8, 33, 19, orange.base)) +
      at(8, -6, star(8, 20, 11, yellow.light)) +
      line('M-44 12l16 -6M-22 -30l5 13M42 24l-12 -8', ink.base, 6)) +
  glint(frame ? 84 : -84, frame ? -58 : -54, 16) +
  glint(frame ? -88 : 78, frame ? 6 : -66, 12, orange.base);

const bolt = 'M14 -90L-34 6H-6L-20 90L40 -18H8L36 -90Z';

/** Two rows of marks that lead away; the far ones are smaller. */
const trail = (mark: (left: boolean) => Svg): Svg =>
  times(5, (i) => at((i % 2 ? 24 : -24) * (1 - i * 0.09) + i * 3, 82 - i * 41 * (1 - i * 0.03), mark(i % 2 === 0), 1 - i * 0.1));

/**
 * One ramp colours blob, drops and highlights. The fading look wraps the finished splat in a
 * group, so the opacity acts on the whole and overlapping shapes don't show through each other.
 */
const splat = (c: Ramp): Svg =>
  path(
    'M-52 -8C-70 -34 -36 -44 -26 -30C-22 -56 14 -58 18 -32C38 -50 66 -26 48 -6C70 4 50 32 30 22C26 44 -6 46 -12 26C-34 40 -66 18 -52 -8Z',
    c.base,
  ) +
  dot(-62, 34, 8, c.base) +
  dot(62, -40, 7, c.base) +
  dot(54, 36, 5, c.base) +
  oval(-20, -20, 13, 7, c.light) +
  dot(2, -26, 4, c.light);

export const EFFECTS = {
  /** Three looks one after the other make a puff. */
  smoke: piece({
    w: 170,
    h: 130,
    stand: 'wall',
    tones: ['white', 'grey'],
    looks: {
      big: ({ a }) => balls(PUFF, a),
      // Only the cloud is halved, to about 37 either way; the strokes stay full size and start at
      // 66, clear of it.
      small: ({ a }) => at(0, 0, balls(PUFF, a), 0.5) + line('M-66 -30l-14 -8M66 -30l14 -8M0 -52v-14', a.dark, 7),
      thin: ({ a }) =>
        balls(
          [
            [-60, 0, 18],
            [-26, -40, 16],
            [30, -44, 20],
            [62, -4, 16],
            [18, 28, 14],
            [-30, 34, 12],
          ],
          a,
        ),
      dark: ({ b }) => balls(PUFF, b),
    },
  }),
  fightCloud: piece({
    w: 230,
    h: 220,
    stand: 'wall',
    tones: ['white', 'grey'],
    looks: { one: (q) => fight(q, 0), two: (q) => fight(q, 1) },
  }),
  lightning: piece({
    w: 110,
    h: 190,
    stand: 'wall',
    tones: ['yellow', 'orange'],
    looks: {
      bolt: ({ a, b }) => glow(at(5, 4, path(bolt, b.dark)) + path(bolt, a.base) + path('M14 -90L-34 6H-24L24 -90Z', a.light)),
      // The same path is stroked twice, 13 wide and then 7, which leaves a rim of 3 on each side.
      // Change both strings together.
      forked: ({ a, b }) =>
        glow(
          line('M6 -92L-16 -40L10 -30L-20 24L6 32L-10 92M10 -30L40 4L30 16L48 50M-20 24L-44 50', b.dark, 13) +
            line('M6 -92L-16 -40L10 -30L-20 24L6 32L-10 92M10 -30L40 4L30 16L48 50M-20 24L-44 50', a.light, 7),
        ),
    },
  }),
  sparkle: piece({
    w: 130,
    h: 120,
    stand: 'wall',
    tones: ['yellow', 'orange'],
    looks: {
      bright: ({ a, b }) =>
        glow(
          glint(-10, 4, 50, a.base) +
            glint(-10, 4, 26, a.light) +
            glint(44, -34, 22, b.base) +
            glint(40, 42, 16, a.base) +
            glint(-50, -40, 14, b.base),
        ),
      faint: ({ a, b }) =>
        glow(
          glint(-10, 4, 24, a.base) +
            glint(36, -30, 34, b.base) +
            glint(36, -30, 16, a.light) +
            glint(34, 40, 9, a.base) +
            glint(-46, -34, 24, a.base),
        ),
    },
  }),
  trail: piece({
    w: 120,
    h: 210,
    stand: 'flat',
    tones: ['walnut', 'grey'],
    looks: {
      // left is true for even steps, which trail sets on the negative side, so -8 and 8 turn the
      // toes outward.
      shoes: ({ a }) => trail((left) => at(0, 0, oval(0, -9, 11, 15, a.base) + box(-8, 9, 16, 11, a.base, 5), 1, left ? -8 : 8)),
      // The toes shrink along the row, from 4.4 to 2.9, so the print has a side and must be
      // mirrored for every other step.
      feet: ({ a }) =>
        trail((left) =>
          at(
            0,
            0,
            (left ? (s: Svg) => s : flip)(
              path('M-9 -4Q-10 -18 0 -18Q11 -17 9 -3Q5 4 7 13Q6 21 -1 21Q-9 20 -7 12Z', a.base) +
                [-9, -3, 3, 9].map((x, i) => dot(x, -24 + i * 1.7, 4.4 - i * 0.5, a.base)).join(''),
            ),
            1,
            left ? -8 : 8,
          ),
        ),
      paws: ({ a }) =>
        trail(() => oval(0, 5, 12, 10, a.base) + [-14, -5, 5, 14].map((x) => oval(x, -9 + Math.abs(x) * 0.45, 4.6, 6, a.base)).join('')),
      claws: ({ a }) => trail(() => line('M0 12V-12M0 8L-12 -8M0 8L12 -8', a.base, 6)),
    },
  }),
  clawMarks: piece({
    w: 150,
    h: 140,
    stand: 'wall',
    tones: ['ink', 'red'],
    looks: {
      three: ({ a }) => [-38, 0, 38].map((x) => path(`M${x + 22} -62Q${x - 2} -6 ${x - 30} 60Q${x + 16} 6 ${x + 22} -62Z`, a.deep)).join(''),
      paint: ({ b }) =>
        [-38, 0, 38].map((x) => path(`M${x + 26} -62Q${x - 8} -6 ${x - 30} 60Q${x + 20} 12 ${x + 26} -62Z`, b.base)).join('') +
        dot(-62, 62, 5, b.base) +
        dot(18, 58, 4, b.base),
    },
  }),
  /** Juice, mud or paint. It is wiped off through a mask, or fades by its looks. */
  stain: piece({
    w: 150,
    h: 110,
    stand: 'wall',
    tones: ['walnut', 'lime'],
    looks: { fresh: ({ a }) => splat(a), fading: ({ a }) => `<g opacity=".4">${splat(a)}</g>` },
  }),
  /** Around a head that was hit. */
  dizzy: piece({
    w: 150,
    h: 60,
    stand: 'wall',
    tones: ['yellow', 'orange'],
    looks: {
      one: ({ a, b }) =>
        `<ellipse rx="66" ry="17" fill="none" stroke="${b.light}" stroke-width="5"/>` +
        at(-50, 10, star(5, 19, 8, a.base)) +
        at(26, 15, star(5, 21, 9, a.base)) +
        at(48, -10, star(5, 13, 6, b.base)) +
        at(-18, -16, star(5, 12, 5, b.base)),
      // The ring stays put while each star moves on along it: the front one at (26, 15) goes to
      // (56, 8), the rear one at (48, -10) to (16, -17). Stars at the back are smaller and take b,
      // for depth.
      two: ({ a, b }) =>
        `<ellipse rx="66" ry="17" fill="none" stroke="${b.light}" stroke-width="5"/>` +
        at(-14, 16, star(5, 21, 9, a.base, 20)) +
        at(56, 8, star(5, 18, 8, a.base, 20)) +
        at(16, -17, star(5, 12, 5, b.base, 20)) +
        at(-54, -9, star(5, 14, 6, b.base, 20)),
    },
  }),
} as const;
