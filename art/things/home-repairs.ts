/** What a house is mended with, and what in a house wants mending. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, INSIDE, ink, steel, twinkle } from './home-parts';

/**
 * The width is a parameter, and the grain scales with it except for a fixed gap of 24. At 170 the
 * strokes run from about -61 to -10 and from 14 to 41.
 */
const board = ({ a }: Brush, w: number): Svg =>
  box(-w / 2, -28, w, 28, a.dark, 4) +
  box(-w / 2, -28, w, 21, a.base, 4) +
  box(-w / 2, -28, w, 6, a.light, 3) +
  line(`M${-w * 0.36} -14h${w * 0.3}m24 0h${w * 0.16}`, a.dark, 3.5);

/**
 * The lighter dot is shifted up and to the left, which makes the head look round.
 */
const nailHead = (x: number, y: number): Svg => dot(x, y, 5, steel.deep) + dot(x - 1, y - 1.5, 3, steel.light);

/**
 * The handle goes first so that the body covers its ends. The top at y = -78 is left straight; the
 * looks that use this put an ellipse there, as lid or as opening.
 */
const tin = ({ a, b }: Brush): Svg =>
  line('M-40 -74q40 -64 80 0', steel.dark, 5) +
  box(-42, -78, 84, 78, steel.base, 8) +
  box(-42, -62, 84, 44, a.base) +
  box(22, -78, 20, 78, ink.base, 8, 'opacity=".18"') +
  box(-42, -78, 14, 78, '#ffffff', 6, 'opacity=".4"') +
  dot(0, -40, 14, b.light);

/** A bend under a sink. */
const pipe = ({ a }: Brush, art: Svg): Svg =>
  line('M-40 -150V-80Q-40 -60 -20 -60H20Q40 -60 40 -40V0', a.dark, 26) +
  line('M-44 -150V-80Q-44 -56 -20 -56M-12 -66H20Q34 -66 34 -40V0', a.light, 6) +
  box(-58, -118, 36, 18, a.deep, 5) +
  box(22, -34, 36, 18, a.deep, 5) +
  art;

/**
 * `down` is the index of the fuse that has dropped, counted from 0 at the left. The cabinet and
 * its open door follow `w` and `h`, but the yellow sign on the door has a fixed place that suits a
 * width of 150, where the door spans x = -111 to -71.
 */
const fuses = ({ a, b, w, h }: Brush, down: number): Svg =>
  box(-w / 2, -h / 2, w, h, a.dark, 8) +
  box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, a.light, 5) +
  times(4, (i) => {
    // Four centres spread evenly, 26 in from either side; the 3 is the number of gaps. With a
    // width of 150 they are -49, about -16.3, about 16.3 and 49.
    const x = -w / 2 + 26 + i * ((w - 52) / 3);
    // This one flag decides three things below: the lever's height, its colour and the colour of
    // the lamp above it.
    const off = i === down;
    return (
      box(x - 10, -24, 20, 48, ink.base, 4) +
      box(x - 7, off ? 2 : -21, 14, 19, off ? TONES.red.base : b.base, 3) +
      dot(x, -36, 4, off ? TONES.red.base : TONES.green.base)
    );
  }) +
  path(`M${-w / 2 + 4} ${-h / 2 + 4}l-40 -10v${h + 8}l40 -6Z`, a.base) +
  path('M-92 -8l14 -12 -3 10h10l-14 14 3 -11Z', TONES.yellow.dark);

/**
 * The rocker shifts by 4 between the two states, and its white edge and the lamp swap ends. On has
 * the edge at the top and a green dot below; off has the edge at the bottom and a red dot above.
 */
const switchPlate = ({ a }: Brush, on: boolean): Svg =>
  box(-36, -36, 72, 76, a.dark, 12) +
  box(-36, -36, 72, 72, a.light, 12) +
  box(-18, -24, 36, 48, a.dark, 7) +
  path(on ? 'M-16 -16h32v36h-32Z' : 'M-16 -20h32v36h-32Z', a.base) +
  box(-16, on ? -22 : 10, 32, 10, '#ffffff', 3) +
  dot(0, on ? 12 : -12, 4, on ? TONES.green.base : TONES.red.base);

/**
 * `socket`, `lightSwitch` and `fuseBox` hang on the wall and are centred on (0, 0). The others
 * stand on y = 0 and grow upwards into negative values.
 */
export const REPAIRS = {
  plank: piece({
    w: 170,
    h: 34,
    stand: 'floor',
    tones: ['wood', 'grey'],
    looks: {
      plain: (q) => board(q, q.w),
      // `s` mirrors a pair of nails to either end, 16 in from the edge: at a width of 170 they sit
      // at x = -69 and 69.
      nailed: (q) => board(q, q.w) + [-1, 1].map((s) => nailHead(s * (q.w / 2 - 16), -20) + nailHead(s * (q.w / 2 - 16), -8)).join(''),
      // The lengths follow `w`, but the splinters keep a fixed size, so a wider plank does not get
      // stretched teeth. The opposite turns of 9 and -10 make the halves lean towards each other.
      broken: ({ a, w }) =>
        at(
          -w * 0.24,
          -8,
          path(`M${-w * 0.27} -14h${w * 0.46}l12 8 -16 6 14 8 -8 6h${-w * 0.48}Z`, a.base) + box(-w * 0.27, -14, w * 0.46, 6, a.light),
          1,
          9,
        ) +
        at(
          w * 0.26,
          -8,
          path(`M${w * 0.27} -14h${-w * 0.5}l14 9 -10 5 12 8 -6 6h${w * 0.5}Z`, a.dark) + box(-w * 0.2, -14, w * 0.47, 6, a.base),
          1,
          -10,
        ),
    },
  }),
  nail: piece({
    w: 50,
    h: 100,
    stand: 'floor',
    tones: ['grey', 'white'],
    looks: {
      // The tip is at (0, 0), so the nail stands on its point.
      straight: ({ a }) =>
        path('M-6 -88h12v70L0 0l-6 -18Z', a.base) + box(1, -88, 5, 68, a.dark) + box(-20, -98, 40, 13, a.dark, 5) + box(-20, -98, 40, 7, a.light, 4),
      // The shank is a thick stroke, which cannot taper, so the point is a separate triangle. The
      // head is turned by 62 to follow the bend and must move along with the end of the curve at
      // (20, -74).
      bent: ({ a }) =>
        line('M-6 -6v-34q0 -20 26 -34', a.base, 12) +
        line('M-3 -6v-34q2 -16 26 -28', a.dark, 4) +
        at(24, -78, box(-18, -7, 36, 13, a.dark, 5) + box(-18, -7, 36, 7, a.light, 4), 1, 62) +
        path('M-12 -8h12L-6 6Z', a.base),
    },
  }),
  tape: piece({
    w: 110,
    h: 96,
    stand: 'floor',
    tones: ['yellow', 'sand'],
    looks: {
      // The loose end comes first so that the roll hides where it begins. There is no real hole:
      // smaller discs are painted over larger ones, and the core takes its colours from the second
      // tone.
      roll: ({ a, b }) =>
        path('M36 -24l46 6 -4 8 6 6 -4 6 -52 -4Z', a.light) +
        dot(4, -46, 46, a.dark) +
        dot(0, -48, 46, a.base) +
        dot(0, -48, 30, a.light) +
        dot(0, -48, 25, b.deep) +
        dot(4, -46, 20, b.light),
      // Both ends are jagged, and the steps of each add up to the full height of 28, so the long
      // edges stay parallel.
      strip: ({ a }) => at(0, -30, path('M-62 -14l8 6 -6 7 6 7 -8 8H62l-8 -8 6 -7 -6 -7 8 -6Z', a.base) + box(-52, -10, 104, 5, a.light), 1, -14),
    },
  }),
  glue: piece({
    w: 60,
    h: 112,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: {
      shut: ({ a, b }) =>
        path('M-9 -92L0 -112L9 -92Z', b.dark) +
        box(-14, -94, 28, 14, b.base, 4) +
        path('M-16 -82h32q12 8 12 24v44q0 14 -12 14h-32q-12 0 -12 -14v-44q0 -16 12 -24Z', a.dark) +
        path('M-16 -82h26q10 8 10 24v44q0 12 -12 12h-24q-12 0 -12 -12v-44q0 -16 12 -24Z', a.light) +
        box(-28, -52, 56, 28, b.base, 3) +
        dot(0, -38, 8, '#ffffff'),
      // The glue is white whatever the tone; the deeper shape beneath, slightly lower, gives it an
      // edge against pale floors. The bottle follows, so it lies on the puddle with its nozzle
      // towards it.
      spilt: ({ a, b }) =>
        path('M-22 2q-12 -16 10 -20 10 -18 28 -8 22 -4 20 14 16 10 -2 14Z', a.deep) +
        path('M-20 -2q-12 -14 8 -16 10 -18 28 -8 22 -4 20 12 14 10 -4 12Z', '#ffffff') +
        at(
          -30,
          -16,
          box(-58, -18, 62, 36, a.base, 10) + box(-58, -18, 62, 12, a.light, 6) + box(-44, -18, 28, 36, b.base) + box(4, -8, 14, 16, b.dark, 3),
          1,
          8,
        ),
    },
  }),
  paintCan: piece({
    w: 100,
    h: 110,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: {
      // Two ellipses 3 units apart give the lid its thickness.
      shut: (q) => tin(q) + oval(0, -78, 42, 10, steel.dark) + oval(0, -81, 42, 10, steel.light),
      // Rim, paint and drips are layered in that order. The drips use the same shade as the paint
      // inside, so they read as one spill.
      open: (q) =>
        tin(q) +
        oval(0, -78, 42, 11, steel.light) +
        oval(0, -77, 36, 8, q.a.dark) +
        path('M-30 -72v20q0 7 7 7t7 -7v-8q0 -5 5 -5t5 5v2q0 6 6 6t6 -6v-14Z', q.a.dark),
      // `tin` only stands upright, so the lying can is drawn here, over its puddle. The paint in
      // the mouth sits 4 lower than the rim, leaving 12 free at the top and 4 at the bottom, as if
      // it had settled.
      tipped: ({ a, b }) =>
        path('M-2 0q10 -20 34 -14 30 -12 44 4 16 10 -6 10Z', a.base) +
        path('M20 -6q20 -8 40 -2 -20 8 -40 2Z', a.light) +
        at(
          -24,
          -42,
          box(-42, -42, 78, 84, steel.base, 8) +
            box(-26, -42, 44, 84, a.base) +
            box(-42, -42, 78, 16, '#ffffff', 6, 'opacity=".4"') +
            dot(-4, 0, 13, b.light) +
            oval(36, 0, 10, 42, steel.light) +
            oval(36, 4, 7, 34, a.dark),
        ),
    },
  }),
  rope: piece({
    w: 120,
    h: 90,
    stand: 'floor',
    tones: ['sand', 'red'],
    looks: {
      // The turns are stacked from the floor up, at y = -16, -30 and -44, and each is 2 narrower
      // in radius than the one below. This order lets the upper turn cover the back of the lower.
      // The dark hollow has to come after them.
      coil: ({ a }) =>
        times(3, (i) => oval(0, -16 - i * 14, 54 - i * 2, 20, a.deep) + oval(0, -19 - i * 14, 54 - i * 2, 19, i % 2 ? a.base : a.dark)) +
        oval(0, -48, 34, 10, a.deep) +
        oval(0, -46, 30, 8, INSIDE) +
        line('M44 -12q26 8 20 -14', a.dark, 11),
      knotted: ({ a }) =>
        line('M-56 -14Q-20 -24 0 -30T56 -54', a.deep, 15) +
        line('M-56 -18Q-20 -28 0 -34T56 -58', a.base, 9) +
        oval(0, -34, 20, 24, a.deep) +
        oval(-2, -36, 17, 20, a.base) +
        line('M-12 -46q14 10 4 26M4 -54q12 14 4 32', a.deep, 4),
      // The lighter stroke is 9 wide and raised by 3 over one of 15, so on a level stretch their
      // upper edges meet and 6 units of shade remain below.
      frayed: ({ a }) =>
        line('M-60 -20Q-34 -34 -12 -30', a.deep, 15) +
        line('M-60 -23Q-34 -37 -12 -33', a.base, 9) +
        line('M60 -34Q34 -20 16 -28', a.deep, 15) +
        line('M60 -37Q34 -23 16 -31', a.base, 9) +
        line('M-8 -34l16 -10M-8 -30h12M-8 -26l14 8M12 -32l-8 -12M12 -28l-8 12', a.dark, 3.5),
    },
  }),
  socket: piece({
    w: 80,
    h: 80,
    stand: 'wall',
    tones: ['white', 'ink'],
    looks: {
      free: ({ a, b }) =>
        box(-38, -36, 76, 76, a.dark, 14) +
        box(-38, -38, 76, 72, a.light, 14) +
        box(-4, -24, 8, 18, b.dark, 3) +
        at(-15, 14, box(-4, -9, 8, 18, b.dark, 3), 1, 35) +
        at(15, 14, box(-4, -9, 8, 18, b.dark, 3), 1, -35),
      // The cable goes before the plug, whose body hides the cable's upper end.
      plugged: ({ a, b }) =>
        box(-38, -36, 76, 76, a.dark, 14) +
        box(-38, -38, 76, 72, a.light, 14) +
        line('M0 20v30q0 20 -24 22', b.base, 9) +
        box(-20, -20, 40, 44, b.dark, 10) +
        box(-20, -20, 40, 34, b.base, 10) +
        box(-12, -14, 10, 20, b.light, 4),
      // The flash lies behind the plate and shows around it. The half-transparent scorch mark
      // comes last, since it has to darken plate and holes alike.
      sparking: ({ a, b }) =>
        glow(path('M0 -70l12 26 26 -14 -8 28 30 10 -28 14 14 26 -30 -8 -10 28 -14 -26 -26 12 10 -28 -30 -10 28 -14 -14 -24 28 8Z', '#ffd84f')) +
        box(-32, -30, 64, 62, a.base, 12) +
        box(-4, -20, 8, 16, b.dark, 3) +
        at(-13, 12, box(-4, -8, 8, 16, b.dark, 3), 1, 35) +
        at(13, 12, box(-4, -8, 8, 16, b.dark, 3), 1, -35) +
        path('M-30 10q14 -8 24 6t-4 16h-20Z', ink.dark, 'opacity=".5"'),
    },
  }),
  lightSwitch: piece({
    w: 72,
    h: 76,
    stand: 'wall',
    tones: ['white', 'grey'],
    looks: { off: (q) => switchPlate(q, false), on: (q) => switchPlate(q, true) },
  }),
  fuseBox: piece({
    w: 150,
    h: 110,
    stand: 'wall',
    tones: ['grey', 'sky'],
    looks: {
      shut: ({ a, w, h }) =>
        box(-w / 2, -h / 2, w, h, a.dark, 8) +
        box(-w / 2, -h / 2, w, h - 8, a.light, 8) +
        box(w / 2 - 22, -14, 9, 28, a.deep, 4) +
        path('M-4 -36l-30 40h20l-6 32 32 -42H-8l10 -30Z', TONES.yellow.dark),
      // The fuses count from 0 to 3, so -1 matches none and they all stay up.
      on: (q) => fuses(q, -1),
      // Index 2 is the third fuse from the left.
      tripped: (q) => fuses(q, 2),
    },
  }),
  pipe: piece({
    w: 110,
    h: 150,
    stand: 'floor',
    tones: ['grey', 'sky'],
    looks: {
      sound: (q) => pipe(q, ''),
      // The wet patch hangs under the middle of the bend, with two drops falling below it. The
      // patch follows the second tone, while the drops keep the default blue of `drop`.
      dripping: (q) => pipe(q, drop(0, -18, 9) + drop(0, 8, 6) + path('M-10 -50h20l-4 8h-12Z', q.b.dark)),
      // The three jets share one starting point, (0, -62), on the bend. Moving the leak means
      // changing that point in each of them.
      burst: (q) =>
        pipe(
          q,
          line('M0 -62Q-50 -134 -80 -96', q.b.base, 13) +
            line('M0 -62Q46 -140 80 -100', q.b.base, 13) +
            line('M0 -62Q-8 -120 6 -150', q.b.light, 11) +
            drop(-92, -70, 9) +
            drop(94, -76, 9) +
            drop(-40, -34, 7) +
            drop(56, -48, 7),
        ),
      // The tape is centred at (0, -60), over the place where the burst look has its leak, so the
      // mend fits the damage.
      taped: (q) =>
        pipe(
          q,
          at(0, -60, box(-24, -18, 48, 36, TONES.yellow.base, 4) + line('M-12 -17l-6 34M4 -17l-6 34M20 -17l-6 34', TONES.yellow.dark, 4)) +
            twinkle(30, -96, 12),
        ),
    },
  }),
} as const;
