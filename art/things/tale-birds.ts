/** Birds: hen, crow, duck. The same looks as the four-legged animals, and two more: they fly, for fun or for their lives. */
import { mix, type Ramp, TONES, type Tone } from '../palette';
import { type Draw, piece } from '../piece';
import { at, dot, flip, line, oval, path, type Svg, shadow } from '../svg';
import { alarm, cheeks, eyes, type Mood, snore } from './tale-faces';

/**
 * The first four names match the poses of the four-legged animals, but the type is separate. MOOD
 * and DRAW need an entry for each of the six.
 */
type Pose = 'sits' | 'runs' | 'sleeps' | 'startled' | 'flies' | 'flees';
interface Coat {
  readonly a: Ramp;
  readonly b: Ramp;
}
interface Kind {
  /** Feathers, and beak with feet. */
  readonly tones: readonly [Tone, Tone];
  /** Behind and over the head, whose middle is (0, 0) and whose radius is 30. */
  readonly crest: (coat: Coat) => Svg;
  /**
   * Open is true for glad and startled moods, so a bird shows an open beak when it runs, flies,
   * flees or is startled.
   */
  readonly beak: (coat: Coat, open: boolean) => Svg;
  /** From its root to the left. */
  readonly tail: (coat: Coat) => Svg;
  readonly belly: (coat: Coat) => string;
  /** Light eyes show on dark feathers only with a ring. */
  readonly ring?: string;
}

const MOOD: Record<Pose, Mood> = { sits: 'calm', runs: 'glad', sleeps: 'asleep', startled: 'startled', flies: 'glad', flees: 'startled' };

const head = (kind: Kind, coat: Coat, pose: Pose): Svg => {
  const mood = MOOD[pose];
  // The ring lies under the eyes and is drawn only for calm ones. A kind without a ring gets an
  // empty string here and below.
  const ring = kind.ring && mood === 'calm' ? dot(-13, -3, 11, kind.ring) + dot(13, -3, 11, kind.ring) : '';
  // Glad and sleeping eyes get a wider light oval instead of the ring. Startled ones get neither.
  const lids = kind.ring && mood !== 'calm' && mood !== 'startled' ? oval(-13, -3, 12, 10, kind.ring) + oval(13, -3, 12, 10, kind.ring) : '';
  // The crest comes first, so the head covers its roots. The lighter circle is smaller and shifted
  // by 2 to the upper left, which leaves a dark rim at the lower right. The beak is last and may
  // overlap everything.
  return (
    kind.crest(coat) +
    dot(0, 0, 32, coat.a.dark) +
    dot(-2, -2, 29.5, coat.a.base) +
    ring +
    lids +
    eyes(mood, 13, -3, 7) +
    cheeks(21, 8, 6) +
    kind.beak(coat, mood === 'startled' || mood === 'glad')
  );
};

/** A wing with three feather tips, folded or spread, hinged at (0, 0) and reaching left. */
const wing = ({ a }: Coat, spread: boolean): Svg =>
  spread
    ? path('M8 6C-8 -34 -44 -52 -76 -50Q-70 -40 -76 -32Q-64 -28 -66 -16Q-54 -14 -52 -2Q-20 14 8 6Z', a.dark) +
      path('M6 2C-10 -30 -42 -46 -68 -46Q-62 -38 -66 -31Q-56 -27 -57 -17Q-46 -15 -45 -6Q-18 8 6 2Z', mix(a.base, a.dark, 0.35))
    : path('M8 -14C-20 -26 -40 -10 -44 12Q-34 10 -31 17Q-22 12 -17 19Q-2 16 8 -14Z', mix(a.base, a.dark, 0.75));

/**
 * The point (x, y) is where the leg meets the toes, and the turn is around it. The leg rises 14
 * from there, so the body must come at least that low to hide its end.
 */
const foot = (x: number, y: number, colour: string, turn = 0): Svg => at(x, y, line('M0 -14V0M0 0H12M0 0L-9 3', colour, 5.5), 1, turn);
/**
 * A dark shape, a slightly smaller one in the base tone and the belly on top. The bird faces
 * right: the tail is joined at the left and the belly bulges to the right.
 */
const body = ({ a }: Coat, belly: string): Svg =>
  path('M-50 -40C-46 -8 -20 4 4 4C34 4 46 -18 44 -44C42 -62 20 -66 -2 -58C-20 -50 -38 -52 -50 -40Z', a.dark) +
  path('M-47 -40C-43 -11 -19 0 2 0C30 0 42 -20 40 -44C38 -60 18 -62 -4 -55C-20 -48 -36 -49 -47 -40Z', a.base) +
  path('M-14 -2Q26 8 40 -36Q14 -34 2 -20Q-4 -10 -14 -2Z', belly);

/** High up, where no ground is. */
const flight = (kind: Kind, coat: Coat, pose: 'flies' | 'flees'): Svg =>
  at(
    0,
    -52,
    at(2, -50, wing(coat, true), 0.86, 84) +
      at(-44, -40, kind.tail(coat)) +
      foot(-30, 4, coat.b.dark, 70) +
      foot(-16, 8, coat.b.dark, 70) +
      body(coat, kind.belly(coat)) +
      at(34, -62, head(kind, coat, pose) + (pose === 'flees' ? alarm(0, 46) : '')) +
      at(-2, -44, wing(coat, true), 0.95, 34),
    0.9,
    -6,
  );

const DRAW: Record<Pose, (kind: Kind, coat: Coat) => Svg> = {
  // The legs end at -16 and the body reaches down to -10, so the body has to be painted after them
  // to cover the joint.
  sits: (kind, coat) =>
    shadow(90) +
    foot(-6, -2, coat.b.dark) +
    foot(14, -2, coat.b.dark) +
    at(0, -14, at(-44, -42, kind.tail(coat)) + body(coat, kind.belly(coat)) + at(2, -30, wing(coat, false)) + at(24, -76, head(kind, coat, 'sits'))),
  // The feet stay outside the group that leans by 8 degrees; inside it they would leave their
  // places on the ground.
  runs: (kind, coat) =>
    shadow(100) +
    foot(-22, -6, coat.b.dark, 46) +
    foot(26, -4, coat.b.dark, -34) +
    at(
      -4,
      -20,
      at(-44, -42, kind.tail(coat)) + body(coat, kind.belly(coat)) + at(-4, -40, wing(coat, true), 0.62, 16) + at(32, -70, head(kind, coat, 'runs')),
      1,
      8,
    ),
  // The head is drawn before the folded wing, which is enlarged to 1.12 and overlaps the lower
  // part of the head. No feet are drawn, since the body rests almost on the floor.
  sleeps: (kind, coat) =>
    shadow(104) +
    at(
      0,
      -2,
      at(-44, -40, kind.tail(coat)) +
        body(coat, kind.belly(coat)) +
        at(28, -58, head(kind, coat, 'sleeps'), 1, 12) +
        at(8, -24, wing(coat, false), 1.12) +
        snore(60, -100),
    ),
  // Seen from the front, so it has its own body shape and no tail. The right wing is the left one
  // mirrored, turned by the opposite angle, and both go behind the body. The last path is two
  // loose feathers in the air.
  startled: (kind, coat) =>
    shadow(70) +
    foot(-10, -10, coat.b.dark, 24) +
    foot(14, -10, coat.b.dark, -24) +
    at(
      0,
      -26,
      at(-28, -20, wing(coat, true), 0.8, 22) +
        at(28, -20, flip(wing(coat, true)), 0.8, -22) +
        path('M-36 -30C-38 -4 -18 6 0 6C18 6 38 -4 36 -30C32 -60 -32 -60 -36 -30Z', coat.a.dark) +
        path('M-34 -31C-36 -8 -18 2 -2 2C16 2 34 -7 32 -31C28 -58 -30 -58 -34 -31Z', coat.a.base) +
        oval(-1, -18, 20, 17, kind.belly(coat)) +
        at(0, -66, head(kind, coat, 'startled') + alarm(0, 52)) +
        path('M-62 -70q12 4 10 16q-12 -2 -10 -16ZM60 -44q-2 14 -14 16q0 -14 14 -16Z', coat.a.light),
      0.92,
    ),
  // Both kinds of flight share one drawing. Fleeing differs only in the startled mood and the
  // alarm over the head.
  flies: (kind, coat) => flight(kind, coat, 'flies'),
  flees: (kind, coat) => flight(kind, coat, 'flees'),
};

const KINDS = {
  hen: {
    tones: ['wood', 'yellow'],
    // The comb ignores the coat and stays red in any colours.
    crest: () => dot(-12, -32, 9, TONES.red.base) + dot(0, -37, 10, TONES.red.base) + dot(12, -32, 9, TONES.red.dark),
    beak: ({ b }, open) =>
      oval(-4, 21, 5, 8, TONES.red.base) +
      oval(5, 21, 5, 8, TONES.red.dark) +
      path('M-9 6Q0 -2 9 6Q6 13 0 13Q-6 13 -9 6Z', b.base) +
      (open ? path('M-6 11Q0 14 6 11Q4 20 0 20Q-4 20 -6 11Z', b.dark) : ''),
    tail: ({ a }) =>
      path('M12 8C-8 12 -22 -4 -24 -26Q-12 -26 -8 -18Q-6 -32 6 -36Q14 -20 18 0Z', a.dark) +
      path('M10 4C-4 4 -14 -8 -17 -20Q-8 -18 -4 -9Q-2 -24 5 -29Q10 -16 14 0Z', a.base),
    belly: ({ a }) => a.light,
  },
  crow: {
    tones: ['ink', 'yellow'],
    crest: ({ a }) => path('M-16 -24Q-12 -44 2 -42Q-2 -36 0 -32Q10 -42 18 -36Q12 -30 14 -22Z', a.dark),
    // The dark half gives the beak its lower side. When open, the red mouth is added last and
    // hangs below the tip, down to 30 instead of 24.
    beak: ({ b }, open) =>
      path('M-11 4Q0 -4 11 4Q8 14 0 24Q-8 14 -11 4Z', b.base) +
      path('M0 24Q8 14 11 4Q6 6 0 6Z', b.dark) +
      (open ? path('M-7 13Q0 18 7 13Q4 26 0 30Q-4 26 -7 13Z', TONES.red.dark) : ''),
    tail: ({ a }) => path('M10 10L-34 14L-28 4L-38 -2L-28 -8L-30 -18L12 -10Z', a.deep),
    belly: ({ a }) => a.light,
    ring: '#e6dcf7',
  },
  duck: {
    tones: ['white', 'orange'],
    crest: ({ a }) => line('M-2 -30Q-8 -42 2 -44M4 -30Q8 -38 14 -38', a.dark, 5),
    // The order is reversed compared with the other birds: the open mouth comes first, so the flat
    // bill covers its upper half and only the lower part shows.
    beak: ({ b }, open) =>
      (open ? oval(0, 17, 10, 6, TONES.red.dark) : '') +
      path('M-15 11Q-10 2 0 4Q10 2 15 11Q10 16 0 14Q-10 16 -15 11Z', b.base) +
      dot(-4, 8, 1.6, b.deep) +
      dot(4, 8, 1.6, b.deep),
    tail: ({ a }) => path('M14 12Q-12 10 -26 -14Q-10 -14 -6 -8Q-4 -18 6 -18Z', a.dark),
    belly: ({ a }) => a.light,
  },
} as const satisfies Record<string, Kind>;

/**
 * All birds share one box of 140 by 150 and there is no size to set, so a new kind has to fit the
 * common body.
 */
const bird = (kind: Kind) => {
  const draw =
    (pose: Pose): Draw =>
    (coat) =>
      DRAW[pose](kind, coat);
  return piece({
    w: 140,
    h: 150,
    stand: 'floor',
    tones: kind.tones,
    looks: { sits: draw('sits'), runs: draw('runs'), sleeps: draw('sleeps'), startled: draw('startled'), flies: draw('flies'), flees: draw('flees') },
  });
};

export const BIRDS = { hen: bird(KINDS.hen), crow: bird(KINDS.crow), duck: bird(KINDS.duck) } as const;
