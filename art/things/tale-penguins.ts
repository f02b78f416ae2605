/** Penguins always come in tails. They sit, run, sleep and are startled like other animals, and know how to behave at a funeral. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, dot, flip, line, oval, path, type Svg, shadow } from '../svg';
import { alarm, cheeks, eyes, type Mood, snore } from './tale-faces';
import { both } from './tale-parts';

/**
 * Draws one penguin in six looks. Most of them call bird, which stacks feet, wings, body, face and
 * bow tie around the point between the feet, and vary only mood, wing angle, beak and an extra
 * layer over the face. The running one is built by hand, as it lies on its belly, and reuses just
 * the eyes and the beak. Shadows, snoring and alarm marks are added by the looks, not by bird.
 */
const { orange, sky, red, yellow } = TONES;

/**
 * The left wing, hanging from a shoulder near (0, 0), and turn swings it outwards in degrees. At
 * 74 the tip, drawn at (-20, 62), comes out near (-65, -2), level with the shoulder; a negative
 * turn tucks it in.
 */
const wing = ({ a }: Brush, turn: number): Svg => at(0, 0, path('M4 -8C-16 2 -26 34 -20 62C-6 58 12 30 14 2Z', a.dark), 1, turn);
const bow = ({ a }: Brush): Svg => path('M0 0L-19 -11Q-23 0 -19 11ZM0 0L19 -11Q23 0 19 11Z', a.deep) + dot(0, 0, 5.5, a.dark);
/**
 * Drawn at head height, not around (0, 0), so whoever uses it alone must shift it. The running
 * penguin moves its head group by 82, which brings the beak from -124 to -42.
 */
const beak = (isOpen: boolean): Svg =>
  isOpen
    ? path('M-13 -124Q0 -134 13 -124Q10 -98 0 -96Q-10 -98 -13 -124Z', orange.dark) +
      path('M-7 -118H7Q6 -102 0 -101Q-6 -102 -7 -118Z', red.deep) +
      path('M-14 -124Q0 -136 14 -124Q8 -117 0 -116T-14 -124Z', orange.base)
    : path('M-14 -124Q0 -135 14 -124Q8 -110 0 -108Q-8 -110 -14 -124Z', orange.dark) +
      path('M-14 -124Q0 -135 14 -124Q7 -116 0 -115T-14 -124Z', orange.base);

const feet = both(20, path('M-20 0Q-24 -12 -8 -15H10Q18 -6 14 0Z', orange.dark) + path('M-18 -4Q-20 -13 -8 -15H8Q14 -8 11 -4Z', orange.base));
const BODY = 'M0 -172C30 -172 42 -150 42 -126C58 -100 62 -46 46 -16Q0 2 -46 -16C-62 -46 -58 -100 -42 -126C-42 -150 -30 -172 0 -172Z';

/** Around (0, 0) between the feet, the face to the viewer. */
const bird = (q: Brush, mood: Mood, wings: number, { isOpen = false, face = '' } = {}): Svg =>
  feet +
  both(46, at(0, -100, wing(q, wings))) +
  path(BODY, q.a.dark) +
  at(-2, -3, path(BODY, q.a.base), 0.94) +
  path('M0 -100C30 -108 42 -84 43 -58C43 -34 34 -14 0 -9C-34 -14 -43 -34 -43 -58C-42 -84 -30 -108 0 -100Z', q.b.light) +
  both(15, dot(0, -136, 17, q.b.light)) +
  oval(0, -121, 25, 16, q.b.light) +
  eyes(mood, 15, -137, 6.6) +
  cheeks(25, -122, 5.5) +
  beak(isOpen) +
  face +
  at(0, -94, bow(q));

/**
 * Three drops a side, 17 apart from -128 down to -94, starting below the eyes at -137. They go in
 * as the face layer, over the beak but under the bow tie.
 */
const tears = both(17, [0, 1, 2].map((i) => path(`M0 ${-128 + i * 17}q-7 12 0 15 7 -3 0 -15Z`, i % 2 ? sky.light : sky.base)).join(''));

const PENGUIN = {
  sits: (q: Brush) => shadow(100) + bird(q, 'calm', 6),
  /** On the belly, head first. */
  runs: (q: Brush) =>
    shadow(170) +
    at(-62, -30, flip(path('M0 -8Q26 -20 34 -8Q28 2 34 12Q16 16 0 8Z', orange.base))) +
    path('M-76 -22C-70 -56 -10 -72 46 -58C66 -50 70 -18 52 -8Q-30 4 -76 -22Z', q.a.base) +
    path('M-70 -20Q0 -34 56 -14Q40 -2 -10 -3T-70 -20Z', q.b.light) +
    path('M6 -42Q-28 -50 -50 -34Q-24 -20 6 -28Z', q.a.dark) +
    at(
      62,
      82,
      dot(0, -136, 34, q.a.base) + both(13, dot(0, -134, 15, q.b.light)) + oval(0, -121, 22, 14, q.b.light) + eyes('glad', 13, -137, 6) + beak(true),
    ) +
    line('M-92 -50h-24M-96 -30h-14', sky.base, 5),
  /** Flat on the back, feet up. */
  sleeps: (q: Brush) => shadow(170) + at(84, -42, bird(q, 'asleep', 30), 0.96, -90) + snore(-96, -84),
  // The whole bird is lifted by 10 while the shadow stays down and shrinks from 100 to 80, which
  // makes it a jump. The alarm marks are inside the same group and rise with it.
  startled: (q: Brush) => shadow(80) + at(0, -10, bird(q, 'startled', 74, { isOpen: true }) + at(0, -134, alarm(0, 52)), 0.92),
  // Takes the eyes of the sleeper for weeping; no snoring appears, because sleeps adds that
  // itself.
  weeps: (q: Brush) => shadow(100) + bird(q, 'asleep', 16, { isOpen: true, face: tears }),
  /** Holds the beak, for nobody must laugh here. */
  giggles: (q: Brush) =>
    shadow(100) +
    bird(q, 'glad', -6, { face: both(22, at(0, -104, path('M-24 22C-26 0 -10 -16 14 -18Q22 -10 14 0Q0 8 -6 26Q-16 34 -24 22Z', q.a.dark))) }) +
    line('M-50 -160l-12 -8M50 -160l12 -8M-56 -142h-14M56 -142h14', yellow.dark, 5),
};

export const PENGUINS = {
  penguin: piece({ w: 130, h: 176, stand: 'floor', tones: ['ink', 'white'], looks: PENGUIN }),
} as const;
