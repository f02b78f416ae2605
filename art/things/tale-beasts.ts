/** Four-legged animals. All have the same four looks, so a game can ask any of them to sit or run. A new kind is one entry. */
import { type Ramp, TONES } from '../palette';
import { type Draw, piece } from '../piece';
import { at, dot, line, oval, path, type Svg } from '../svg';
import { headOf, type Kind, POSES, type Pose } from './tale-beast-poses';
import { mouth } from './tale-faces';

/** A tail that lies around a sleeper, seen before its body. */
const curl = (colour: Ramp, tip: string, w: number): Svg =>
  line('M-2 -8Q4 4 36 2T66 -2', colour.dark, w + 3) + line('M-4 -10Q4 1 36 0T64 -5', colour.base, w - 1) + line('M52 -2L64 -5', tip, w - 1);

/**
 * The entries are checked against Kind yet keep their own keys, so beastHead accepts no name that
 * is missing here. Ears and snouts are measured from the middle of the head, tails from their
 * root, and fleece in the coordinates of the whole body in each pose.
 */
const KINDS = {
  cat: {
    tones: ['orange', 'cream'],
    head: [45, 37],
    // The turn is around the middle of the head, not the root of the ear, so 6 degrees swing the
    // whole ear outwards and down. The mirrored one follows by itself.
    ear: ({ a, b }, pose) =>
      at(
        0,
        0,
        path('M10 -34Q22 -62 40 -58Q46 -38 42 -12Z', a.base) + path('M22 -36Q28 -50 36 -49Q39 -36 37 -24Z', b.dark),
        1,
        pose === 'runs' ? 6 : 0,
      ),
    // Unlike the ear, a snout is not mirrored, so the whiskers of both sides are written out.
    snout: ({ a, b }, mood) =>
      line('M-9 -34v11M0 -35v14M9 -34v11', a.dark, 5) +
      line('M-42 6h-14M-41 14l-13 4M42 6h14M41 14l13 4', b.dark, 2.6) +
      oval(0, 18, 17, 12, b.light) +
      path('M-5 10H5Q5 15 0 17Q-5 15 -5 10Z', TONES.pink.dark) +
      mouth(mood, 19, 6),
    // All four tails are built on each call and one is picked. The sleeping one runs to the right
    // of its root, since it has to lie along the front of the body.
    tail: ({ a }, pose) =>
      ({
        sits: line('M0 0Q-40 4 -40 -26Q-40 -44 -28 -46', a.base, 14) + line('M-38 -38Q-36 -45 -28 -46', a.dark, 14),
        runs: line('M4 4Q-30 0 -40 -26Q-44 -40 -56 -36', a.base, 13) + line('M-46 -37Q-50 -39 -56 -36', a.dark, 13),
        sleeps: curl(a, a.dark, 14),
        startled: path('M8 6L-30 -46L-34 -34L-44 -40L-42 -26L-52 -26L-42 -12L-50 -6L-8 14Z', a.base),
      })[pose],
    // These stripes follow the body outlines in POSES; if an outline moves, its stripes must be
    // moved by hand.
    fleece: ({ a }, pose) =>
      line(
        {
          sits: 'M-40 -30l12 3M-37 -44l11 4M40 -30l-12 3M37 -44l-11 4',
          runs: 'M-34 -73l3 14M-18 -75l3 15M-2 -76l3 14',
          sleeps: 'M-42 -58l7 15M-24 -66l5 16M-60 -44l12 11',
          startled: 'M-34 -34l11 2M34 -34l-11 2',
        }[pose],
        a.dark,
        5.5,
      ),
  },
  dog: {
    tones: ['sand', 'walnut'],
    head: [44, 38],
    // Sitting and sleeping share the hanging ear, the last case. The other two are separate
    // shapes, because a turn alone would not lift the tip.
    ear: ({ b }, pose) =>
      pose === 'startled'
        ? path('M20 -30Q38 -52 62 -44Q66 -26 42 -10Z', b.base)
        : pose === 'runs'
          ? path('M22 -32Q50 -44 62 -26Q58 -10 40 -12Z', b.base)
          : path('M20 -34Q46 -40 54 -14Q58 14 46 20Q36 18 36 -6Z', b.base),
    // The patch lies on one side only, around the right eye. It comes first so that the muzzle
    // covers its lower end, and the eyes are added later by headOf.
    snout: ({ a, b }, mood) =>
      path('M8 -36Q38 -30 40 -2Q34 18 18 12Q4 2 8 -36Z', b.light, 'opacity=".75"') +
      oval(0, 18, 21, 16, a.light) +
      oval(0, 9, 9, 6.5, TONES.ink.deep) +
      oval(-2, 7, 3, 1.8, '#ffffff', 'opacity=".7"') +
      mouth(mood, 19, 7),
    tail: ({ a }, pose) =>
      ({
        sits: line('M0 0Q-26 -2 -30 -28', a.base, 14) + dot(-30, -30, 7, a.light),
        runs: line('M6 4Q-14 -6 -22 -34', a.base, 14) + dot(-22, -35, 7, a.light),
        sleeps: line('M-8 2Q8 10 30 4', a.dark, 15) + line('M-10 0Q6 8 26 2', a.base, 12),
        startled: line('M6 4Q-20 -4 -28 -36', a.base, 14) + dot(-28, -37, 7, a.light),
      })[pose],
    belly: ({ a }) => a.light,
    fleece: ({ b }, pose) => {
      const patch = {
        sits: 'M-42 -22Q-24 -24 -26 -46Q-30 -52 -38 -46Q-46 -32 -42 -22Z',
        runs: 'M-44 -72Q-12 -78 -8 -64Q-20 -46 -42 -52Q-54 -62 -44 -72Z',
        sleeps: 'M-50 -56Q-20 -74 -6 -62Q-14 -40 -42 -40Q-58 -44 -50 -56Z',
      };
      // The test for startled must come first: patch has no such key, and only after ruling it out
      // does the lookup compile.
      return pose === 'startled' ? '' : path(patch[pose], b.light, 'opacity=".75"');
    },
  },
  pig: {
    tones: ['pink', 'pink'],
    head: [46, 39],
    leg: 18,
    feet: ({ a }) => a.dark,
    ear: ({ a }) => path('M14 -32Q30 -56 48 -48Q52 -28 36 -14Z', a.dark) + path('M22 -34Q34 -48 43 -43Q45 -30 35 -20Z', a.base),
    // The mouth is moved down by 6 on top of its own 22, because the disc of the nose already
    // reaches down to 25.
    snout: ({ a }, mood) =>
      oval(0, 12, 18, 13, a.dark) +
      oval(-1, 10, 16, 11, a.light) +
      oval(-6, 11, 3, 4.4, a.deep) +
      oval(6, 11, 3, 4.4, a.deep) +
      at(0, 6, mouth(mood, 22, 5)),
    // One curl serves all poses and is only shifted. Asleep it sits higher, where it shows on top
    // of the body.
    tail: ({ a }, pose) => at(pose === 'startled' ? -6 : 0, pose === 'sleeps' ? -14 : -4, line('M0 0q-16 2 -18 -8t9 -9 4 10 -18 2', a.dark, 6)),
  },
  sheep: {
    tones: ['cream', 'white'],
    head: [33, 32],
    // A fixed tone, so the legs end in brown whatever colours the wool has.
    feet: () => TONES.walnut.dark,
    // Turned about its own root at (26, -4): -34 raises the ear in fright, 16 lets it droop.
    ear: ({ a }, pose) => at(26, -4, oval(12, 0, 15, 8, a.dark) + oval(12, -1, 9, 4.4, TONES.pink.base), 1, pose === 'startled' ? -34 : 16),
    // The wool on the forehead belongs to the snout because that is painted over the skull; as
    // part of the fleece it would vanish behind the head. The zeros in the destructuring are never
    // used, as each entry holds three numbers.
    snout: ({ a, b }, mood) =>
      [
        [-22, -24, 13],
        [22, -24, 13],
        [-8, -32, 15],
        [10, -32, 14],
      ]
        .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, b.light))
        .join('') +
      path('M-5 10H5Q4 15 0 16Q-4 15 -5 10Z', a.deep) +
      mouth(mood, 18, 5),
    tail: ({ b }, pose) => dot(pose === 'sleeps' ? -18 : -8, pose === 'sleeps' ? -18 : -4, 12, b.base),
    fleece: ({ b }, pose) => {
      const curls = {
        sits: [
          [-30, -22, 20],
          [30, -22, 20],
          [-32, -48, 19],
          [32, -48, 19],
          [0, -66, 24],
          [0, -40, 24],
          [0, -20, 20],
        ],
        runs: [
          [-50, -50, 20],
          [-30, -66, 20],
          [-4, -70, 21],
          [22, -68, 20],
          [38, -50, 18],
          [-30, -42, 18],
          [-4, -44, 20],
          [20, -42, 18],
        ],
        sleeps: [
          [-56, -24, 23],
          [-40, -50, 22],
          [-10, -62, 23],
          [22, -60, 22],
          [48, -40, 22],
          [58, -18, 17],
          [-22, -28, 26],
          [14, -30, 24],
        ],
        startled: [
          [-24, -30, 17],
          [24, -30, 17],
          [-26, -52, 17],
          [26, -52, 17],
          [0, -66, 20],
          [0, -42, 22],
          [0, -24, 18],
        ],
      }[pose];
      // Two passes on purpose: first all the shadows, 3 to the right and 3 down, then all the
      // light curls. Drawn curl by curl, each shadow would stain the neighbours painted before it.
      return (
        curls.map(([x = 0, y = 0, r = 0]) => dot(x + 3, y + 3, r, b.dark)).join('') +
        curls.map(([x = 0, y = 0, r = 0]) => dot(x, y, r, b.light)).join('')
      );
    },
  },
  mouse: {
    tones: ['grey', 'pink'],
    head: [36, 32],
    size: 0.72,
    leg: 12,
    feet: ({ b }) => b.base,
    // The rim, the ear and its inside are three circles that need no turning, so the pose is
    // ignored.
    ear: ({ a, b }) => dot(34, -28, 23, a.dark) + dot(33, -29, 21, a.base) + dot(33, -28, 14, b.base),
    snout: ({ a, b }, mood) =>
      line('M-30 14h-16M-29 20l-14 5M30 14h16M29 20l14 5', a.deep, 2.4) +
      oval(0, 16, 13, 10, a.light) +
      oval(0, 10, 6, 4.6, b.dark) +
      mouth(mood, 17, 5),
    tail: ({ b }, pose) =>
      ({
        sits: line('M4 4Q-34 10 -44 -8T-62 -22', b.dark, 6),
        runs: line('M0 10Q-24 0 -40 -4T-66 -20', b.dark, 6),
        sleeps: line('M-6 2Q10 10 34 4T70 4', b.dark, 6),
        startled: line('M6 10Q-26 12 -26 -8T-44 -30', b.dark, 6),
      })[pose],
  },
  fox: {
    tones: ['orange', 'white'],
    head: [47, 35],
    feet: () => TONES.walnut.deep,
    ear: ({ a }, pose) =>
      at(
        0,
        0,
        path('M8 -28Q18 -62 42 -66Q50 -40 42 -8Z', a.dark) + path('M22 -36Q28 -54 40 -57Q43 -42 40 -28Z', TONES.walnut.deep),
        1,
        pose === 'runs' ? 8 : 0,
      ),
    snout: ({ b }, mood) =>
      path('M-46 8Q-22 -4 -10 8L0 -2L10 8Q22 -4 46 8Q40 34 0 35Q-40 34 -46 8Z', b.light) + oval(0, 14, 7, 5.4, TONES.ink.deep) + mouth(mood, 21, 6),
    tail: ({ a, b }, pose) => {
      // One brush serves three poses: as it is for sitting, turned by -42 to trail almost level
      // when running, and slightly larger and turned by 12 to stand up in fright. The sleeping
      // tail wraps forward instead and needs shapes of its own.
      const brush =
        path('M4 6C-20 16 -56 4 -60 -26C-62 -44 -50 -58 -40 -60C-40 -44 -26 -28 6 -12Z', a.dark) +
        path('M-59 -34C-60 -48 -50 -58 -40 -60C-40 -50 -36 -42 -30 -35Q-44 -42 -59 -34Z', b.light);
      return {
        sits: brush,
        runs: at(6, 4, brush, 1, -42),
        sleeps:
          path('M-18 -22C-18 8 12 16 44 12C62 9 64 -3 52 -5C32 -5 14 -10 2 -26Z', a.dark) +
          path('M-15 -22C-14 4 12 12 42 9C58 6 60 -2 51 -3C30 -3 13 -9 1 -24Z', a.base) +
          path('M26 13C50 14 63 6 60 0C56 -6 44 -4 32 -5Q36 4 26 13Z', b.light),
        startled: at(0, 0, brush, 1.06, 12),
      }[pose];
    },
  },
  bear: {
    tones: ['walnut', 'sand'],
    head: [50, 43],
    size: 1.5,
    leg: 24,
    feet: ({ a }) => a.dark,
    ear: ({ a, b }) => dot(36, -34, 17, a.dark) + dot(35, -33, 10, b.dark),
    snout: ({ b }, mood) => oval(0, 20, 22, 17, b.light) + oval(0, 11, 9, 6.4, TONES.ink.deep) + mouth(mood, 21, 7),
    tail: ({ a }, pose) => dot(pose === 'sleeps' ? -14 : -6, pose === 'sleeps' ? -12 : -2, 11, a.dark),
  },
} as const satisfies Record<string, Kind>;

/** For bodies that only one story has: the head alone, around its middle. */
export const beastHead = (name: keyof typeof KINDS, pose: Pose): Svg => {
  const kind: Kind = KINDS[name];
  const [a, b] = kind.tones;
  // The head comes in the kind's own tones and without its size. A bear's head is 50 in half width
  // here, but 75 within the whole animal, where 1.5 is applied.
  return headOf(kind, { a: TONES[a], b: TONES[b] }, pose);
};

/**
 * Wraps a kind into a piece. The drawing and its box are scaled by the same factor, so they must
 * change together: for the mouse, 0.72 turns 170 by 160 into 122.4 by 115.2.
 */
const beast = (kind: Kind) => {
  const size = kind.size ?? 1;
  const draw =
    (pose: Pose): Draw =>
    (coat) =>
      at(0, 0, POSES[pose](kind, coat), size);
  return piece({
    w: 170 * size,
    h: 160 * size,
    stand: 'floor',
    tones: kind.tones,
    looks: { sits: draw('sits'), runs: draw('runs'), sleeps: draw('sleeps'), startled: draw('startled') },
  });
};

export const BEASTS = {
  cat: beast(KINDS.cat),
  dog: beast(KINDS.dog),
  pig: beast(KINDS.pig),
  sheep: beast(KINDS.sheep),
  mouse: beast(KINDS.mouse),
  fox: beast(KINDS.fox),
  bear: beast(KINDS.bear),
} as const;
