/**
 * Faces and costumes to hide behind, drawn to the size of a grown figure.
 * The middle of a mask, wig or beard goes to (0, -44) of the bone `face`.
 */
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both } from './tale-parts';

/**
 * These tones stay the same whatever brush a piece is drawn with; only the ramps a and b change
 * with it.
 */
const { walnut, cream, ink, red, grey, orange, sky, pink } = TONES;

/**
 * Strings joined first are painted first, so their order is the depth: hanger, tail, spikes and
 * arms lie under the body, while belly, folds and claws lie over it. At the hips the base body
 * stops at -55 and 40 where the dark one reaches -58 and 58, which leaves a thin rim on the left
 * and a broad shade on the right.
 */
const dinoSuit = (q: Brush): Svg => {
  const { a, b } = q;
  // For the spikes, s only picks one of two places: -1 gives (112, -84) and 1 gives (94, -48). The
  // claws fall at x -12, -1 and 10 around the middle of each foot.
  return (
    line('M0 -250V-236M-60 -214Q-30 -238 0 -238T60 -214', walnut.base, 7) +
    path('M46 -60Q104 -50 110 -104Q126 -40 78 -22Q54 -16 40 -30Z', a.dark) +
    [-1, 1].map((s) => at(112 - (s > 0 ? 18 : 0), s > 0 ? -48 : -84, path('M-9 6L4 -14L11 8Z', b.base), 0.8, 60)).join('') +
    both(44, path('M8 -190Q-44 -182 -48 -120Q-34 -108 -22 -118L6 -150Z', a.dark)) +
    path('M-52 -204Q0 -220 52 -204Q70 -120 58 -30Q54 -4 34 -4H12L0 -34L-12 -4H-34Q-54 -4 -58 -30Q-70 -120 -52 -204Z', a.dark) +
    path('M-50 -202Q0 -216 36 -206Q50 -120 40 -30Q36 -10 26 -10H14L0 -40L-14 -8H-34Q-50 -10 -55 -32Q-66 -120 -50 -202Z', a.base) +
    path('M-30 -150Q0 -166 26 -150Q36 -90 24 -56Q0 -46 -26 -56Q-38 -90 -30 -150Z', b.light) +
    line('M-28 -124Q0 -116 27 -124M-29 -98Q0 -90 28 -98M-27 -72Q0 -64 25 -72', b.dark, 4) +
    both(
      22,
      times(3, (i) => dot(-12 + i * 11, -4, 5, cream.light)),
    )
  );
};

/**
 * The satisfies check types each brush parameter but keeps the exact keys, so the looks of
 * stageWig are still known by name. None of the wigs reads b, so the second tone leaves them
 * unchanged.
 */
const WIGS = {
  // The outline goes over the crown at (0, -72) and comes back under it at (0, -28). What lies
  // between the two hanging sides is never filled, so the face below stays visible.
  long: ({ a }) =>
    path('M-60 92C-80 0 -70 -70 0 -72C70 -70 80 0 60 92Q44 100 40 80C48 20 40 -20 0 -28C-40 -20 -48 20 -40 80Q-44 100 -60 92Z', a.dark) +
    path('M-58 88C-74 0 -66 -66 -4 -68C34 -66 52 -44 58 0Q40 -36 0 -40C-52 -34 -54 20 -46 84Q-52 94 -58 88Z', a.base) +
    path('M-48 -26Q-38 -52 -8 -56Q-30 -40 -40 -18Z', a.light),
  // Thirteen curls sit on an arc from -2.16 to 2.16 radians, with the middle one, i = 6, at (0,
  // -48). The ends drop to about (±51, 33), beside the cheeks. Seven smaller curls then cover the
  // crown. Changing a count means changing the 6 or 3 that centres its row, or the wig slides to
  // one side.
  curly: ({ a }) =>
    times(13, (i) => dot(Math.sin((i - 6) * 0.36) * 62, 4 - Math.cos((i - 6) * 0.36) * 52, 20, i % 2 ? a.dark : a.base)) +
    times(7, (i) => dot(Math.sin((i - 3) * 0.44) * 42, -18 - Math.cos((i - 3) * 0.44) * 26, 16, i % 2 ? a.base : a.light)),
  // Takes no brush: its skin is always cream and its tufts walnut, whichever tones are chosen.
  bald: () =>
    at(
      0,
      -18,
      path('M-56 14C-64 -46 -34 -64 0 -64C34 -64 64 -46 56 14Q0 -16 -56 14Z', cream.dark) +
        path('M-56 14C-64 -46 -34 -64 0 -64C-30 -44 -38 -16 -36 3Q-48 7 -56 14Z', cream.base) +
        line('M-56 14Q0 -16 56 14', cream.deep, 4) +
        path('M-30 -36Q-20 -52 -4 -52Q-16 -42 -18 -32Z', '#ffffff') +
        both(57, path('M2 6Q-10 10 -8 30Q2 36 8 24Z', walnut.base)),
    ),
} satisfies Record<string, (q: Brush) => Svg>;

const BEARDS = {
  // Only one half is drawn. It starts and ends on x = 0, so the mirrored half joins it without a
  // gap. At scale 0.8 the tip at -68 comes to about -54, a span of some 109 in a piece 140 wide.
  moustache: ({ a }) =>
    at(
      0,
      14,
      both(0, path('M0 -4C-16 -16 -36 -10 -52 6Q-62 14 -68 2C-66 24 -34 30 -14 18Q-4 12 0 6Z', a.base) + line('M-12 4Q-30 2 -46 14', a.dark, 3.4)),
      0.8,
    ),
  // The upper edge dips between the two cheeks to leave room for the mouth. The light moustache
  // goes on last, because it has to cover that edge and the tops of the dark strands.
  long: ({ a }) =>
    at(
      0,
      26,
      path('M-50 -34Q-44 -12 -20 -16Q0 -22 20 -16Q44 -12 50 -34C58 20 26 62 0 76C-26 62 -58 20 -50 -34Z', a.dark) +
        path('M-48 -30Q-42 -8 -20 -12Q0 -18 14 -13Q28 30 -2 69C-28 56 -54 20 -48 -30Z', a.base) +
        line('M-24 4Q-18 32 -4 48M4 2V40M24 4Q20 24 14 36', a.dark, 4) +
        both(0, path('M0 -10C-14 -20 -30 -14 -40 0C-28 8 -10 6 0 -2Z', a.light)),
    ),
} satisfies Record<string, (q: Brush) => Svg>;

/**
 * The lenses are half clear so that eyes behind them still show. Each ring has radius 20 and a
 * stroke of 7, so it reaches 23.5; set 25 from the middle, the two leave a gap of 3, which the
 * nose painted later covers. The side arms begin at 46, inside the rim that ends at 48.5, so they
 * stay joined to it.
 */
const jokeGlasses = ({ a, b }: Brush): Svg =>
  both(
    25,
    `<circle r="20" fill="#fff" fill-opacity=".5" stroke="${a.deep}" stroke-width="7"/>` +
      path('M-22 -30Q0 -44 22 -28L18 -20Q0 -32 -18 -20Z', a.deep),
  ) +
  line('M-46 -4L-58 -8M46 -4L58 -8', a.deep, 6) +
  path('M-10 -6Q0 -12 10 -6Q24 18 14 28Q0 36 -14 28Q-24 18 -10 -6Z', b.base) +
  path('M-10 -6Q-24 18 -14 28Q-8 32 -2 32Q-12 18 -10 -6Z', b.light) +
  both(0, path('M0 32C-10 24 -26 28 -36 44C-22 50 -8 48 0 42Z', a.deep));

/**
 * Unlike the wigs, these are not handed to a piece as they are: COSTUMES replaces some ramps for
 * opera and tiger first. Colours chosen here must therefore work with the ramps set there.
 */
const MASKS = {
  // The half face has its straight edge on x = 0 and is mirrored. Nose and brow mark cross that
  // edge, so they are drawn once, after both halves; inside the pair they would be painted twice.
  fox: ({ a, b }) =>
    both(
      0,
      path('M0 -40Q-20 -46 -30 -42L-54 -76Q-66 -30 -56 0Q-36 40 0 52Z', a.dark) +
        path('M0 -36Q-20 -42 -31 -37L-52 -66Q-61 -28 -52 -2Q-34 34 0 46Z', a.light) +
        path('M-50 -58Q-54 -38 -50 -24L-36 -38Z', b.base) +
        path('M-38 -12Q-24 -22 -12 -6Q-26 0 -38 -12Z', ink.deep) +
        path('M-44 6Q-26 10 -12 6Q-28 20 -44 6Z', b.base),
    ) +
    path('M-8 34H8L0 46Z', ink.deep) +
    path('M-6 -36Q0 -16 6 -36L0 -44Z', b.base),
  // With b set to ink, the patch round the eye is nearly as dark as the pupil. The white shape
  // between them is what keeps the pupil visible, so it must stay in that order.
  opera: ({ a, b }) =>
    path('M0 -66C48 -66 60 -34 54 6C50 44 24 62 0 62C-24 62 -50 44 -54 6C-60 -34 -48 -66 0 -66Z', a.dark) +
    path('M0 -62C-44 -62 -56 -32 -50 6C-46 40 -22 57 -4 57C14 57 34 40 36 4C40 -34 30 -62 0 -62Z', a.light) +
    both(
      0,
      path('M-4 -8Q-14 -44 -40 -42Q-54 -26 -46 -2Q-30 16 -4 -8Z', b.base) +
        path('M-40 -14Q-26 -28 -10 -12Q-26 -4 -40 -14Z', '#ffffff') +
        dot(-25, -14, 5, ink.deep) +
        line('M-46 -34Q-28 -48 -10 -30', ink.deep, 6) +
        path('M-34 20Q-20 10 -12 22Q-20 40 -34 34Z', b.light),
    ) +
    path('M-5 -50Q0 -62 5 -50Q8 -34 0 -24Q-8 -34 -5 -50Z', red.base) +
    path('M-12 36Q0 30 12 36Q0 48 -12 36Z', red.dark),
  // The ears come first so that the head covers their lower part. The muzzle ovals are 15 wide
  // each way but only 13 from the middle, so they overlap and read as one shape under the nose and
  // mouth.
  tiger: ({ a, b }) =>
    both(38, dot(0, -50, 19, a.dark) + dot(0, -49, 11, b.light)) +
    path('M0 -58C46 -58 60 -28 56 6C50 40 26 54 0 54C-26 54 -50 40 -56 6C-60 -28 -46 -58 0 -58Z', a.dark) +
    path('M0 -55C-42 -55 -56 -26 -52 6C-48 36 -24 49 -4 49C20 49 42 34 44 6C46 -28 34 -55 0 -55Z', a.base) +
    line('M-12 -48H12M-8 -38H8M0 -52V-28', ink.deep, 5) +
    both(0, line('M-54 -6h14M-52 8h12', ink.deep, 5) + oval(-23, -12, 12, 10, ink.deep) + oval(-13, 24, 15, 12, b.light)) +
    path('M-8 8H8L0 18Z', ink.deep) +
    line('M-10 26Q0 34 10 26', ink.deep, 4),
} satisfies Record<string, (q: Brush) => Svg>;

/**
 * Only the jaws move between the two looks; feet and key keep their places. Open, the upper teeth
 * end at -14 and the lower ones begin at 12, and the red box from -22 to 22 fills the gap behind
 * them. Closed, the rows meet with an overlap of 2, and the upper jaw lies on top because it is
 * drawn later.
 */
const teeth = ({ a, b }: Brush, open: boolean): Svg => {
  // Six teeth, 14 wide at a step of 16, run from -47 to 47, so they are centred with gaps of 2.
  // The upper row hangs below the gum line and the lower row stands above it.
  const jaw = (up: boolean): Svg =>
    path(up ? 'M-54 0Q-58 -36 0 -38T54 0Z' : 'M-54 0Q-58 36 0 38T54 0Z', a.base) +
    times(6, (i) => box(-47 + i * 16, up ? -12 : -8, 14, 20, '#ffffff', 4)) +
    (up ? path('M-44 -12Q-40 -30 -10 -32Q-30 -22 -32 -12Z', a.light) : '');
  return (
    shadow(110, 14) +
    at(
      0,
      -44,
      (open ? box(-42, -22, 84, 44, red.deep, 6) : '') +
        at(0, open ? 20 : 8, jaw(false)) +
        at(0, open ? -22 : -6, jaw(true)) +
        both(24, oval(0, 54, 15, 8, b.base)) +
        line('M54 -4H70M70 -14V6', grey.dark, 6) +
        (open ? line('M-70 -40l-12 -10M-74 -18h-14M66 -46l10 -10', orange.base, 5) : ''),
    )
  );
};

const lionDance = ({ a, b }: Brush, open: boolean): Svg => {
  // Added to the y values of the lower jaw and its fringe alone; the upper head never moves. Open,
  // the drawing runs from the top knob at -149 to about 100, which nearly uses up the h of 250
  // given in COSTUMES, so a wider gape needs a taller piece.
  const jaw = open ? 34 : 0;
  // The jaw and the mouth behind it come before the upper head, which covers their top edges in
  // both looks. Both rows of fringe follow half a sine wave: in the upper one i = 0 and 10 sit at
  // y 6 and i = 5 at 18, so the fringe sags in the middle.
  return (
    path(`M-70 -10Q-80 ${60 + jaw} 0 ${66 + jaw}T70 -10Z`, a.deep) +
    path(`M-58 ${14 + jaw}Q0 ${2 + jaw} 58 ${14 + jaw}Q54 ${54 + jaw} 0 ${56 + jaw}T-58 ${14 + jaw}Z`, a.dark) +
    (open ? path('M-52 8H52L50 46Q0 34 -50 46Z', '#7a1c48') + path('M-24 44Q0 10 24 44Q0 34 -24 44Z', red.light) : '') +
    times(9, (i) => dot(-56 + i * 14, 18 + jaw + Math.sin(i * 0.39) * 5, 10, '#ffffff')) +
    path('M-84 -10C-92 -70 -50 -104 0 -104C50 -104 92 -70 84 -10Q60 22 0 18T-84 -10Z', a.dark) +
    path('M-82 -12C-88 -68 -48 -100 -4 -100C38 -100 66 -70 62 -14Q40 12 -6 12T-82 -12Z', a.base) +
    times(11, (i) => dot(-80 + i * 16, 6 + Math.sin(i * 0.314) * 12, 11, i % 2 ? '#ffffff' : cream.base)) +
    both(
      40,
      dot(0, -46, 27, '#ffffff') +
        dot(0, -46, 22, b.base) +
        dot(0, -46, 16, '#ffffff') +
        dot(2, -44, 9, ink.deep) +
        dot(-1, -48, 3, '#ffffff') +
        path('M-30 -66Q0 -92 28 -62Q0 -74 -30 -66Z', b.light),
    ) +
    dot(0, -84, 17, b.dark) +
    dot(-1, -86, 14, sky.light) +
    path('M-12 -102Q-12 -134 0 -140Q12 -134 12 -102Z', b.base) +
    dot(0, -140, 9, red.light) +
    oval(0, -10, 26, 17, b.base) +
    oval(0, -15, 20, 9, b.light) +
    both(9, dot(0, -5, 4, b.deep)) +
    both(80, path('M4 -66Q-34 -74 -34 -46Q-20 -36 2 -40Z', a.base) + path('M-4 -60Q-24 -62 -24 -48Q-14 -42 -2 -46Z', pink.light))
  );
};

/**
 * Gives an empty string when standing still, so callers can add it without a test. The legs start
 * at y -24 and are drawn before the body, which must reach down that far to hide their tops.
 */
const feet = (walking: boolean): Svg =>
  walking ? line('M-22 -24L-34 -8M22 -24L30 -10', ink.base, 11) + oval(-42, -6, 17, 8, red.base) + oval(40, -8, 17, 8, red.dark) : '';

/**
 * The corner radius of 11 is half the height, which rounds the ends of the slot. The eyes reach 19
 * to each side of its middle and 8 up and down, so they stay inside it.
 */
const peep = (x: number, y: number): Svg =>
  at(x, y, box(-26, -11, 52, 22, ink.deep, 11) + both(11, dot(0, 0, 8, '#ffffff') + dot(2, 0, 4, ink.deep)));

/**
 * Walking lifts the leaves by 20, leaving 4 of overlap with the legs. The eyes belong to the
 * lifted group and rise with it.
 */
const bush = ({ a }: Brush, walking: boolean): Svg =>
  shadow(170) +
  feet(walking) +
  at(
    0,
    walking ? -20 : 0,
    path('M-84 0Q-104 -46 -66 -64Q-70 -108 -26 -106Q0 -138 34 -110Q78 -112 74 -66Q106 -46 84 0Z', a.dark) +
      path('M-82 -2Q-98 -46 -62 -62Q-66 -102 -26 -101Q-2 -130 28 -106Q62 -106 58 -66Q84 -40 62 -2Z', a.base) +
      path('M-64 -30Q-72 -54 -44 -62Q-46 -86 -20 -88Q-34 -70 -28 -54Q-52 -50 -64 -30Z', a.light) +
      (walking ? peep(4, -58) : '') +
      line('M30 -28q8 -12 20 -8M-30 -20q6 -12 18 -8', a.dark, 5) +
      dot(48, -84, 6, pink.base) +
      dot(-54, -14, 6, pink.base),
  );

/**
 * Lifted by 22, the bottom of the box goes from -2 to -24, just where the legs begin; lifting it
 * further would part them. The closed slot and the peeping one share the same left edge, width and
 * middle height of -64, so the slot seems to open on the spot.
 */
const carton = ({ a, b }: Brush, walking: boolean): Svg =>
  shadow(160) +
  feet(walking) +
  at(
    0,
    walking ? -22 : 0,
    box(-72, -114, 144, 112, b.dark, 6) +
      box(-72, -114, 118, 106, b.base, 6) +
      box(-72, -114, 144, 12, b.light, 4) +
      box(-14, -114, 28, 30, a.light, 3) +
      (walking ? peep(-4, -64) : box(-30, -67, 52, 6, ink.deep, 3)) +
      line('M44 -22v-24M44 -46l-7 8M44 -46l7 8', mix(b.dark, walnut.base, 0.5), 5),
    1,
    walking ? -3 : 0,
  );

/**
 * Each look is a function of the brush alone, so a drawing that also needs a flag is wrapped with
 * the flag filled in. In faceMask the replaced ramp must come after ...q, or the brush would win.
 * Fox follows both tones, opera only the first and tiger neither.
 */
export const COSTUMES = {
  stageWig: piece({ w: 150, h: 160, stand: 'wall', tones: ['orange', 'pink'], looks: WIGS }),
  falseBeard: piece({ w: 140, h: 130, stand: 'wall', tones: ['walnut', 'grey'], looks: BEARDS }),
  jokeGlasses: piece({ w: 120, h: 90, stand: 'wall', tones: ['ink', 'coral'], looks: { plain: jokeGlasses } }),
  faceMask: piece({
    w: 130,
    h: 140,
    stand: 'wall',
    tones: ['white', 'red'],
    looks: { fox: MASKS.fox, opera: (q) => MASKS.opera({ ...q, b: ink }), tiger: (q) => MASKS.tiger({ ...q, a: orange, b: cream }) },
  }),
  lionDanceHead: piece({
    w: 210,
    h: 250,
    stand: 'wall',
    tones: ['red', 'yellow'],
    looks: { still: (q) => lionDance(q, false), roaring: (q) => lionDance(q, true) },
  }),
  windUpTeeth: piece({
    w: 130,
    h: 100,
    stand: 'floor',
    tones: ['pink', 'red'],
    looks: { closed: (q) => teeth(q, false), chattering: (q) => teeth(q, true) },
  }),
  dinoSuit: piece({ w: 220, h: 260, stand: 'floor', tones: ['green', 'orange'], looks: { hung: dinoSuit } }),
  /** A bush nobody looks at twice, until it walks. */
  bushCostume: piece({
    w: 190,
    h: 130,
    stand: 'floor',
    tones: ['green', 'pink'],
    looks: { still: (q) => bush(q, false), walking: (q) => bush(q, true) },
  }),
  boxCostume: piece({
    w: 160,
    h: 120,
    stand: 'floor',
    tones: ['yellow', 'sand'],
    looks: { still: (q) => carton(q, false), walking: (q) => carton(q, true) },
  }),
} as const;
