/**
 * Hats and capes, drawn to the size of a grown figure, so that the same picture lies in the scene and is worn.
 * The foot of a hat goes to (0, -74) of the bone `head`; capes and wings hang from the top of `chest`, behind everything.
 */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { both, glint } from './tale-parts';

/**
 * Fixed ramps, for parts that keep their colour in any choice of tones, such as the patches of the
 * propeller hat. The rest is painted from a and b of the brush.
 */
const { grey, red, yellow, green, ink, pink, white, walnut, sand, orange, cream } = TONES;

/**
 * One outline in dark, then two smaller shapes on top that share its left edge, first base and
 * then light. This makes the light fall from the left, as on the other hats, with the dark left
 * over at the right. The woven lines come last, over all three shades.
 */
const bamboo = ({ a }: Brush): Svg =>
  path('M-92 2Q-50 -18 0 -70Q50 -18 92 2Q0 34 -92 2Z', a.dark) +
  path('M-92 2Q-50 -18 0 -70Q14 -54 30 -40Q26 -4 24 16Q-40 20 -92 2Z', a.base) +
  path('M-92 2Q-50 -18 0 -70Q-16 -20 -28 15Q-64 12 -92 2Z', a.light) +
  line('M-62 -8Q0 20 62 -8M-36 -28Q0 -8 36 -28M-14 -54Q0 -46 14 -54', a.dark, 3.4);

/**
 * The trim in b follows the upper edge of the first path point for point, so a new outline needs a
 * new trim. The skull is drawn about its own (0, 0) and moved up by 46, and its eyes use a.deep so
 * that they look like holes through to the hat.
 */
const pirate = ({ a, b }: Brush): Svg =>
  path('M-86 -2Q-80 -34 -52 -40Q-40 -76 0 -78Q40 -76 52 -40Q80 -34 86 -2Q0 -30 -86 -2Z', a.deep) +
  path('M-82 -6Q-76 -32 -48 -38Q-36 -70 0 -73Q-14 -50 -16 -25Q-54 -20 -82 -6Z', a.base) +
  line('M-86 -2Q-80 -34 -52 -40Q-40 -76 0 -78Q40 -76 52 -40Q80 -34 86 -2', b.base, 5) +
  at(
    0,
    -46,
    dot(0, 0, 13, '#ffffff') +
      box(-8, 6, 16, 10, '#ffffff', 3) +
      dot(-5, 0, 3.4, a.deep) +
      dot(5, 0, 3.4, a.deep) +
      line('M-3 15v-5M3 15v-5', a.deep, 2),
  );

/**
 * The brim is a full oval laid over the foot of the cone; a lighter strip then makes its front
 * half, and the band covers the seam. In that strip T mirrors the control point (76, 18) through
 * (0, 20) to (-76, 22), which keeps the curve smooth in the middle.
 */
const wizard = ({ a, b }: Brush): Svg =>
  path('M-46 -2Q-34 -70 4 -128Q30 -150 58 -126Q36 -126 34 -112Q40 -50 46 -2Q0 14 -46 -2Z', a.dark) +
  path('M-46 -2Q-34 -70 4 -128Q22 -142 40 -136Q20 -116 16 -80Q12 -40 14 6Q-24 8 -46 -2Z', a.base) +
  oval(0, 0, 78, 14, a.deep) +
  path('M-78 0Q0 26 78 0Q76 18 0 20T-78 0Z', a.base) +
  path('M-48 -16Q0 0 48 -16L47 -2Q0 14 -47 -2Z', b.base) +
  glint(-12, -52, 13, b.base) +
  glint(16, -88, 10, b.light) +
  glint(24, -36, 8, b.light);

/**
 * Spinning swaps the two blades for flat, half clear ovals, the larger with a radius of 58, a
 * little more than the 54 a blade reaches. The shaft starts at y -46 and the cap, painted later,
 * goes up to -50, so its lower end is hidden. The coloured panels share their edges: the curve
 * through (24, -26) stands in both the yellow and the green path.
 */
const propeller = ({ a, b }: Brush, spinning: boolean): Svg =>
  line('M0 -46V-66', grey.dark, 6) +
  (spinning
    ? oval(0, -68, 58, 10, b.dark, 'opacity=".8"') + oval(0, -68, 34, 5, '#ffffff', 'opacity=".8"')
    : path('M0 -68Q-34 -86 -54 -70Q-34 -58 0 -66Z', b.base) + path('M0 -68Q34 -50 54 -66Q34 -80 0 -70Z', b.dark)) +
  dot(0, -67, 6, red.base) +
  path('M-52 0C-56 -34 -34 -50 0 -50C34 -50 56 -34 52 0Q0 -14 -52 0Z', a.base) +
  path('M-17 -48Q-24 -26 -22 -7Q0 -10 22 -7Q24 -26 17 -48Q0 -52 -17 -48Z', yellow.base) +
  path('M22 -7Q24 -26 17 -48C42 -46 56 -30 52 0Q38 -5 22 -7Z', green.base) +
  path('M-54 -4Q0 -18 54 -4L58 8Q0 -8 -58 8Z', a.dark);

/**
 * The shell is a horseshoe, open below between x -40 and 40, so that the wearer's face shows
 * through.
 */
const rider = ({ a, b }: Brush, open: boolean): Svg => {
  // One visor serves both looks, with its lower corners at y 0. Shut, it is set at y 14 and spans
  // about -21 to 19, over the face; open, it is set at -38 and rests on the forehead. The dark
  // glass is not quite solid, so a face behind it stays faintly visible.
  const visor =
    path('M-46 0Q-50 -34 0 -36T46 0Q0 10 -46 0Z', ink.deep, 'opacity=".8"') +
    path('M-34 -6Q-34 -26 -6 -28L-18 0Q-28 0 -34 -6Z', '#ffffff', 'opacity=".45"');
  // The round bolts at the sides have to come after the visor, since they cover its two ends and
  // seem to hold it.
  return (
    path('M-62 40C-72 -20 -60 -64 0 -64C60 -64 72 -20 62 40Q50 50 44 38L40 -4Q0 -18 -40 -4L-44 38Q-50 50 -62 40Z', a.dark) +
    path('M-62 38C-70 -20 -58 -60 -4 -60C30 -60 44 -44 48 -16Q0 -32 -44 -12L-47 38Q-54 46 -62 38Z', a.base) +
    path('M-46 -20Q-42 -48 -10 -52Q-24 -38 -28 -20Q-40 -12 -46 -20Z', a.light) +
    both(30, path('M-6 -50Q-20 -84 0 -88Q14 -74 12 -56Z', a.base) + path('M-2 -56Q-10 -74 0 -79Q8 -70 7 -59Z', b.light)) +
    (open ? at(0, -38, visor, 1.06) : at(0, 14, visor, 0.98)) +
    both(48, dot(0, -2, 7, b.base))
  );
};

/**
 * The hanging beads go first, so that the crown hides where they are fastened. The row of seven
 * beads is bent by a cosine to follow the lower edge: the middle one, i = 3, sits at y -14, the
 * outer ones at about -8.4. The veil is laid over the finished crown. Its fringe follows the hem
 * with a sine, as 0.39 times 8 is nearly pi: the threads start at 99 at both ends and at 104 in
 * the middle.
 */
const phoenix = ({ a, b }: Brush, veiled: boolean): Svg =>
  both(
    44,
    times(
      3,
      (i) => line(`M${-4 + i * 8} 0V${44 - i * 6}`, a.dark, 2.6) + times(4, (k) => dot(-4 + i * 8, 8 + k * 10, 3.4, k % 2 ? b.base : a.light)),
    ),
  ) +
  path('M-54 2Q-60 -46 -34 -52Q-30 -78 0 -84Q30 -78 34 -52Q60 -46 54 2Q0 -16 -54 2Z', a.dark) +
  path('M-52 0Q-56 -42 -32 -49Q-28 -73 -2 -79Q12 -72 16 -52Q38 -42 34 -5Q-10 -14 -52 0Z', a.base) +
  both(30, path('M-4 -26Q-34 -30 -40 -58Q-26 -54 -22 -46Q-22 -60 -10 -62Q-2 -46 4 -34Z', b.base) + dot(-30, -50, 4, a.light)) +
  dot(0, -44, 14, b.dark) +
  dot(-1, -45, 11, b.base) +
  dot(-4, -48, 3.6, b.light) +
  times(7, (i) => dot(-42 + i * 14, -8 - Math.cos((i - 3) * 0.5) * 6, 5, i % 2 ? pink.base : '#ffffff')) +
  (veiled
    ? path('M-62 -18Q-56 -84 0 -88Q56 -84 62 -18L66 92Q0 108 -66 92Z', red.base, 'opacity=".94"') +
      path('M-62 -18Q-56 -84 0 -88Q-26 -70 -34 -20L-36 96Q-54 95 -66 92Z', red.light, 'opacity=".8"') +
      path('M-66 84Q0 100 66 84L67 94Q0 110 -67 94Z', yellow.base) +
      times(9, (i) => line(`M${-60 + i * 15} ${99 + Math.sin(i * 0.39) * 5}v9`, yellow.base, 4))
    : '');

/**
 * The four spikes take x, y and turn from three lists by the same index, so the lists must stay
 * equally long and in step with the 4. They are drawn before the head, which hides their feet. The
 * teeth hang from the arched edge of the opening: at x 10 one starts at -35.8, at x 28 at -31.8.
 * The middle is left open for the face.
 */
const dinoHead = ({ a, b }: Brush): Svg =>
  times(4, (i) => at([-56, -34, 0, 36][i] ?? 0, [-40, -84, -104, -88][i] ?? 0, path('M-14 8L0 -20L14 8Z', b.base), 1, [-62, -34, 0, 34][i])) +
  path('M-70 60C-82 -20 -66 -100 0 -102C66 -100 82 -20 70 60Q60 78 44 68C54 20 52 -30 0 -34C-52 -30 -54 20 -44 68Q-60 78 -70 60Z', a.dark) +
  path('M-68 58C-78 -20 -62 -97 -4 -98C40 -96 62 -66 66 -20Q48 -46 0 -48C-58 -44 -64 8 -52 62Q-62 68 -68 58Z', a.base) +
  both(34, dot(0, -68, 15, a.light) + dot(0, -68, 11, '#ffffff') + dot(2, -67, 6, ink.deep)) +
  [-28, -10, 10, 28].map((x) => path(`M${x - 8} ${-38 + Math.abs(x) * 0.22}l8 15 8 -15Z`, '#ffffff')).join('');

/**
 * Ears alone, without a band. They root near y 0, so that headband, painted after them, crosses
 * over their lower ends. satisfies keeps the four names known to the type checker, so EARS.cat
 * needs no test for undefined.
 */
const EARS = {
  cat: ({ a, b }) => both(30, path('M-18 0Q-22 -46 -4 -56Q18 -36 20 -4Z', a.base) + path('M-9 -8Q-12 -34 -2 -42Q10 -28 12 -10Z', b.base)),
  rabbit: ({ a, b }) => both(22, path('M-14 0Q-34 -90 -8 -100Q18 -90 14 -2Z', a.base) + path('M-5 -12Q-18 -78 -7 -86Q8 -76 6 -14Z', b.base)),
  bear: ({ a, b }) => both(36, dot(0, -18, 22, a.base) + dot(0, -16, 12, b.base)),
  fox: ({ a, b }) =>
    both(
      32,
      path('M-20 2Q-30 -48 -12 -66Q16 -42 22 -2Z', a.base) +
        path('M-16 -40Q-18 -58 -12 -66Q2 -54 10 -38Q-4 -30 -16 -40Z', ink.deep) +
        path('M-8 -6Q-12 -24 -6 -32Q8 -24 12 -8Z', b.light),
    ),
} satisfies Record<string, (q: Brush) => Svg>;

/**
 * It takes a ramp and not a brush, because most looks choose a band that does not depend on the
 * tones. The light line stops at the middle, so the left half alone shines.
 */
const headband = (c: Ramp): Svg => line('M-52 16Q-46 -10 0 -12T52 16', c.dark, 9) + line('M-50 14Q-44 -12 0 -14', c.base, 4);

/**
 * Moves the bag down by 30, since it goes over the whole head and does not sit on top: its highest
 * points go from -112 to -82 and the middle of its hem from 50 to 80. bagFace is a constant
 * declared further down; that works because nothing calls paperBag before it has been set.
 */
const paperBag = (q: Brush, sulky: boolean): Svg => at(0, 30, bagFace(q, sulky));

/**
 * The mood lies in the mouth and brows. The sulky mouth has its ends at y 18 and its middle at 10,
 * so it bends down at the corners; the merry one goes from 6 to 15 in the middle. The brows are
 * added for sulky alone.
 */
const bagFace = ({ a }: Brush, sulky: boolean): Svg =>
  path('M-60 -104L-48 -112L-34 -104L-18 -112L0 -104L18 -112L34 -104L48 -112L60 -104L64 44Q0 56 -64 44Z', a.dark) +
  path('M-60 -104L-48 -112L-34 -104L-18 -112L0 -104L18 -112L34 -104L30 49Q-30 52 -64 44Z', a.base) +
  line('M-44 -84L-40 -40M44 -70L40 -20', a.dark, 4) +
  both(22, oval(0, -28, 12, 15, ink.deep) + (sulky ? line('M-14 -50L12 -42', ink.deep, 6) : '')) +
  (sulky ? line('M-20 18Q0 2 20 18', ink.deep, 6) : line('M-20 6Q0 24 20 6', ink.deep, 6));

/**
 * Drawn downwards from the shoulders at y 0. Hanging, it falls evenly to both sides and ends in
 * waves near 200; flying, it blows out to the right as far as x 150. Collar and clasp are the same
 * in both and written out twice, so keep the two copies alike.
 */
const cape = ({ a, b }: Brush, flying: boolean): Svg =>
  flying
    ? path('M-38 0H38Q54 30 40 56Q96 44 150 96Q110 92 96 112Q70 100 40 118Q0 112 -30 84Q-56 40 -38 0Z', a.dark) +
      path('M-38 0H14Q20 40 10 70Q60 64 104 104Q70 98 40 112Q0 106 -28 80Q-52 40 -38 0Z', a.base) +
      path('M-42 -6Q0 14 42 -6L38 12Q0 28 -38 12Z', b.base) +
      dot(0, 10, 7, b.light)
    : path('M-38 0H38Q60 90 74 190Q56 202 38 190Q20 204 0 192Q-20 204 -38 190Q-56 202 -74 190Q-60 90 -38 0Z', a.dark) +
      path('M-38 0H10Q12 100 8 195Q-18 204 -38 190Q-56 202 -74 190Q-60 90 -38 0Z', a.base) +
      line('M-24 30Q-34 110 -40 180M24 30Q34 110 40 180', a.deep, 4, 'opacity=".5"') +
      path('M-42 -6Q0 14 42 -6L38 12Q0 28 -38 12Z', b.base) +
      dot(0, 10, 7, b.light);

const wings = ({ a, b }: Brush, spread: boolean): Svg => {
  // A single wing, drawn towards negative x from a root close to x 0. The feather lines come last,
  // over the lighter inner shape.
  const one = spread
    ? path('M-6 30C-20 -30 -60 -66 -132 -64Q-126 -46 -134 -34Q-116 -28 -116 -12Q-96 -10 -92 8Q-70 6 -62 24Q-36 22 -6 44Z', a.dark) +
      path('M-6 26C-20 -26 -60 -58 -122 -58Q-116 -44 -124 -36Q-106 -30 -106 -16Q-86 -14 -82 2Q-62 2 -54 18Q-30 18 -6 38Z', a.light) +
      line('M-110 -46Q-60 -40 -20 6M-94 -24Q-56 -18 -22 16', a.dark, 4)
    : path('M-4 0C-40 -22 -66 10 -58 60Q-52 100 -40 122Q-32 110 -30 96Q-20 100 -18 78Q-8 76 -4 40Z', a.dark) +
      path('M-4 4C-36 -14 -58 14 -51 58Q-46 92 -38 108Q-32 96 -32 84Q-20 84 -20 66Q-8 62 -4 36Z', a.light) +
      line('M-44 40Q-40 70 -36 88M-28 34Q-28 54 -26 66', a.dark, 4);
  // both() makes the pair, and the plate, 9 to either side of the middle, covers the place where
  // the roots meet. Plate and straps therefore have to follow the wings.
  return both(4, one) + box(-9, 4, 18, 34, b.base, 6) + line('M-9 10Q-30 0 -32 26M9 10Q30 0 32 26', b.dark, 4);
};

/**
 * Spans y -12 to 4, so the point (0, 0) where a tail begins lies inside it. Add it after the tail,
 * or the raw end will show.
 */
const belt = (c: Ramp): Svg => box(-34, -12, 68, 16, c.dark, 8) + box(-34, -12, 68, 7, c.base, 4);
/** From a belt at (0, 0), down and to the left. */
const TAILS = {
  // The light tip is painted last, over both darker shapes, and takes b, so body and tip can be
  // coloured apart.
  fox: ({ a, b }) =>
    path('M4 -4C-30 4 -60 34 -62 84C-62 120 -44 142 -22 146C-28 110 0 90 10 50Q14 16 4 -4Z', a.dark) +
    path('M0 0C-30 8 -56 36 -58 82C-57 112 -44 132 -28 138C-32 104 -6 88 4 48Q8 18 0 0Z', a.base) +
    path('M-57 98C-54 122 -42 140 -22 146C-26 128 -20 112 -10 98Q-28 108 -34 96Q-46 108 -57 98Z', b.light),
  // The same line twice, 20 wide in dark and 13 wide on top, moved 2 to the left. Where the tail
  // hangs straight down this leaves about 1.5 of dark on the left and 5.5 on the right, which
  // makes it look round.
  cat: ({ a }) => line('M0 0Q-14 70 -48 76T-72 120', a.dark, 20) + line('M-2 0Q-16 68 -50 74T-74 118', a.base, 13),
} satisfies Record<string, (q: Brush) => Svg>;

/**
 * Hats stand on the floor and rise from y 0 into negative numbers, though a hood, visor or veil
 * may reach below it; the cape and the tail hang from the ceiling and run down from y 0. A new
 * piece has to be drawn to suit its stand.
 */
export const WEAR = {
  bambooHat: piece({ w: 190, h: 76, stand: 'floor', tones: ['sand', 'walnut'], looks: { plain: bamboo } }),
  pirateHat: piece({ w: 180, h: 84, stand: 'floor', tones: ['ink', 'yellow'], looks: { plain: pirate } }),
  wizardHat: piece({ w: 160, h: 140, stand: 'floor', tones: ['violet', 'yellow'], looks: { plain: wizard } }),
  propellerHat: piece({
    w: 120,
    h: 80,
    stand: 'floor',
    tones: ['red', 'sky'],
    looks: { still: (q) => propeller(q, false), spinning: (q) => propeller(q, true) },
  }),
  riderHelmet: piece({
    w: 140,
    h: 100,
    stand: 'floor',
    tones: ['blue', 'yellow'],
    looks: { open: (q) => rider(q, true), shut: (q) => rider(q, false) },
  }),
  phoenixCrown: piece({
    w: 140,
    h: 100,
    stand: 'floor',
    tones: ['yellow', 'blue'],
    looks: { plain: (q) => phoenix(q, false), veiled: (q) => phoenix(q, true) },
  }),
  dinoHood: piece({ w: 160, h: 130, stand: 'floor', tones: ['green', 'orange'], looks: { plain: dinoHead } }),
  earBand: piece({
    w: 120,
    h: 100,
    stand: 'floor',
    tones: ['ink', 'pink'],
    looks: {
      // The one ear look that follows both tones; the band takes the same a as the ears.
      cat: (q) => EARS.cat(q) + headband(q.a),
      // The outer ears are fixed to white, but b is left alone, so the inside still follows the
      // second tone.
      rabbit: (q) => EARS.rabbit({ ...q, a: white }) + headband(pink),
      // Both ramps are replaced, so the chosen tones change nothing here; the same goes for the
      // bear.
      fox: (q) => EARS.fox({ ...q, a: orange, b: cream }) + headband(orange),
      bear: (q) => EARS.bear({ ...q, a: walnut, b: sand }) + headband(walnut),
    },
  }),
  paperBag: piece({
    w: 130,
    h: 90,
    stand: 'floor',
    tones: ['sand', 'wood'],
    looks: { merry: (q) => paperBag(q, false), sulky: (q) => paperBag(q, true) },
  }),
  cape: piece({
    w: 150,
    h: 210,
    stand: 'ceiling',
    tones: ['red', 'yellow'],
    looks: { hanging: (q) => cape(q, false), flying: (q) => cape(q, true) },
  }),
  clipOnTail: piece({
    w: 130,
    h: 150,
    stand: 'ceiling',
    tones: ['orange', 'white'],
    looks: { fox: (q) => TAILS.fox(q) + belt(q.b), cat: (q) => TAILS.cat({ ...q, a: ink }) + belt(pink) },
  }),
  featherWings: piece({
    w: 290,
    h: 130,
    stand: 'ceiling',
    tones: ['white', 'yellow'],
    looks: { spread: (q) => wings(q, true), folded: (q) => wings(q, false) },
  }),
} as const;
