/** Machines with a switch: they blow, warm, light, sound and watch. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { burst, drop, figures, ink, steam, steel, twinkle } from './home-parts';

/**
 * Builds SVG markup for household devices as strings, one table entry per device, with a function
 * for each state it can be drawn in. Several devices have a helper that draws the shared body and
 * takes just what differs between states: a flag, a lamp colour, a number or a ready string of
 * art. Strings are joined with +, and SVG paints later elements over earlier ones, so the order of
 * terms is the stacking order. Wall devices are drawn around the origin, while floor devices rise
 * from y = 0 into negative y.
 */
const cooler = ({ a, w, h }: Brush, open: boolean, show: string, lamp: string): Svg =>
  box(-w / 2, -h / 2, w, h, a.dark, 16) +
  box(-w / 2, -h / 2, w, h - 10, a.light, 16) +
  box(-w / 2 + 14, -h / 2 + 8, w * 0.5, 7, '#ffffff', 3) +
  box(-w / 2 + 14, h / 2 - 30, w - 28, 16, open ? ink.base : a.dark, 6) +
  (open ? box(-w / 2 + 14, h / 2 - 20, w - 28, 10, a.base, 4) : '') +
  figures(w / 2 - 42, -h / 2 + 26, 20, show, TONES.teal.dark, 3.5) +
  dot(w / 2 - 14, -h / 2 + 26, 4, lamp);

/**
 * Three wavy strokes 36 units apart, the middle one 12 units longer. The path commands are
 * relative, so x and y move the whole group: from y 48 the outer strokes end at 48 + 30 + 28 = 106
 * and the middle one at 118.
 */
const breeze = (x: number, y: number, colour: string): Svg =>
  line(`M${x} ${y}q-8 16 2 30t0 28M${x + 36} ${y}q-8 16 2 30t0 40M${x + 72} ${y}q-8 16 2 30t0 28`, colour, 7);

/**
 * Motion is suggested by a still picture: turning blades become a translucent disc with two arcs
 * on opposite sides of the centre. At rest one blade path is repeated at 0, 120 and 240 degrees.
 */
const blades = (c: string, turning: boolean): Svg =>
  turning
    ? dot(0, 0, 44, c, 'opacity=".35"') + line('M-30 -14A34 34 0 0 1 -6 -34M30 14A34 34 0 0 1 6 34', '#ffffff', 6)
    : times(3, (i) => at(0, 0, path('M0 0q-30 -10 -18 -42 30 -4 18 42Z', c), 1, i * 120));

/**
 * The head has its own origin at y -172, so blades, guard and hub all turn about 0, 0. The blades
 * come before the guard bars, which puts them behind the guard. Each bar spans the full width of
 * the guard, so eight steps of 22.5 degrees cover half a turn and still give sixteen spokes.
 */
const fan = ({ a, b }: Brush, turning: boolean): Svg =>
  shadow(110) +
  oval(0, -8, 52, 12, a.dark) +
  oval(0, -12, 52, 12, a.base) +
  box(-6, -130, 12, 120, b.base, 4) +
  box(-16, -60, 32, 18, a.dark, 6) +
  at(
    0,
    -172,
    dot(0, 0, 60, b.base) +
      dot(0, 0, 52, '#f4fbff') +
      blades(a.dark, turning) +
      times(8, (i) => at(0, 0, box(-1.5, -52, 3, 104, b.light, 1), 1, i * 22.5)) +
      dot(0, 0, 13, a.dark) +
      dot(-2, -2, 8, a.light),
  );

/**
 * The art goes on last so that it can cover the dark window. With w 150 and h 130 that window runs
 * from x -61 to 51 and from y -114 to -40, and the heater looks place their bars by the same
 * offsets.
 */
const stove = ({ a, w, h }: Brush, art: Svg): Svg =>
  shadow(w) +
  box(-w / 2 + 12, -12, 22, 12, ink.base, 4) +
  box(w / 2 - 34, -12, 22, 12, ink.base, 4) +
  box(-w / 2, -h, w, h - 8, a.dark, 14) +
  box(-w / 2, -h, w - 10, h - 8, a.light, 14) +
  box(-w / 2 + 14, -h + 16, w - 38, h - 56, ink.deep, 8) +
  art;

/**
 * Push widens the cone rings but not the centre caps, so the cones seem to come forward. The big
 * cone is centred on the front face, 49 units from its sides; its radius is 40 + push, so a push
 * above 9 would run over the edge.
 */
const speaker = ({ a, b, w, h }: Brush, push: number): Svg =>
  shadow(w) +
  box(-w / 2, -h, w, h - 2, a.dark, 12) +
  box(-w / 2, -h, w - 12, h - 2, a.base, 12) +
  dot(-6, -h + 36, 20 + push, a.deep) +
  dot(-6, -h + 36, 12 + push, b.base) +
  dot(-6, -h + 36, 5, b.light) +
  dot(-6, -52, 40 + push, a.deep) +
  dot(-6, -52, 30 + push, b.dark) +
  dot(-6, -52, 20 + push, b.base) +
  dot(-6, -52, 9, b.light);

/**
 * The lamp is inside the tilted group and turns with the camera body. The bracket stays outside it
 * and upright.
 */
const watcher = ({ a, b }: Brush, lamp: string): Svg =>
  path('M-50 -44h18v60h-18Z', steel.dark) +
  line('M-36 -10H-6V8', steel.base, 10) +
  at(
    6,
    14,
    box(-44, -20, 84, 40, a.dark, 10) +
      box(-44, -20, 84, 30, a.light, 10) +
      box(34, -15, 18, 30, b.base, 5) +
      dot(46, 0, 9, b.deep) +
      dot(48, -3, 3, '#ffffff') +
      dot(-28, -4, 5, lamp),
    1,
    14,
  );

/**
 * The art is painted first, so light falls behind the arm and shade. The end of the arm, the place
 * of the shade and the beam in the `on` look all depend on the point 18, -112 and have to move
 * together.
 */
const lampArm = ({ a, b }: Brush, art: Svg): Svg =>
  art +
  oval(-10, -6, 36, 9, a.dark) +
  oval(-10, -10, 36, 9, a.base) +
  line('M-10 -12L-26 -62L18 -112', b.base, 7) +
  dot(-26, -62, 6, b.dark) +
  at(18, -112, path('M-12 -12h24l22 34h-68Z', a.base) + path('M2 -12h10l22 34h-20Z', a.dark), 1, -34);

/**
 * The lens is the one part that changes. It covers the narrow end of the beam that the `on` look
 * paints beforehand.
 */
const torch = ({ a, b }: Brush, lens: string): Svg =>
  box(-30, -42, 92, 30, a.dark, 8) +
  box(-30, -42, 92, 21, a.base, 8) +
  path('M-58 -52q0 -4 4 -4h4L-28 -44v34L-50 2h-4q-4 0 -4 -4Z', b.base) +
  path('M-58 -20h30v10L-50 2h-4q-4 0 -4 -4Z', b.dark) +
  oval(-58, -27, 7, 25, lens) +
  box(0, -46, 20, 9, TONES.yellow.base, 4) +
  line('M36 -36v18M46 -36v18', a.deep, 4);

const lighter = ({ a, b }: Brush, flame: Svg): Svg =>
  flame +
  box(-20, -58, 40, 58, a.dark, 7) +
  box(-20, -58, 29, 58, a.base, 7) +
  box(-13, -50, 6, 38, a.light, 3) +
  box(-18, -74, 22, 18, b.light, 3) +
  dot(10, -64, 9, b.dark) +
  dot(10, -64, 4, b.light) +
  box(8, -60, 14, 7, TONES.red.base, 2);

/**
 * The keys name the pieces and the keys under `looks` name their states, so renaming one changes
 * what callers must ask for.
 */
export const GADGETS = {
  airConditioner: piece({
    w: 220,
    h: 76,
    stand: 'wall',
    tones: ['white', 'sky'],
    looks: {
      off: (q) => cooler(q, false, '', TONES.red.base),
      cool: (q) =>
        cooler(q, true, '26', TONES.green.base) + breeze(-66, 48, TONES.sky.base) + at(20, 60, twinkle(0, 0, 11)) + at(-30, 92, twinkle(0, 0, 9)),
      // Shares its airflow with `cool`; the number and the colour of the strokes tell the two
      // apart.
      hot: (q) => cooler(q, true, '30', TONES.green.base) + breeze(-66, 48, TONES.coral.base),
      leaking: (q) => cooler(q, false, '', TONES.yellow.base) + drop(-50, 62, 9) + drop(-44, 94, 7) + drop(20, 70, 8),
      // The crack is inside the tilted group and leans with the case, while the steam is added
      // outside and keeps upright.
      broken: (q) =>
        at(0, 6, cooler(q, true, '', ink.base) + line('M-20 -38l14 22 -16 10 12 18', ink.dark, 5), 1, 7) + steam(20, -44, 0.9, steel.base),
    },
  }),
  remote: piece({
    w: 54,
    h: 124,
    stand: 'floor',
    tones: ['ink', 'red'],
    looks: {
      // The front is 44 wide from x -25, leaving a dark edge on the right, so its middle is x -3.
      // The keypad is centred there, with columns at -15, -3 and 9.
      television: ({ a, b }) =>
        box(-25, -122, 50, 122, a.dark, 14) +
        box(-25, -122, 44, 122, a.base, 14) +
        dot(-12, -106, 6, b.base) +
        dot(-3, -76, 16, a.dark) +
        dot(-3, -76, 7, a.light) +
        times(3, (i) => times(3, (k) => dot(-15 + k * 12, -46 + i * 13, 4, '#ffffff'))),
      // The case has fixed palette colours, so of the two tones just the second shows, on the
      // round button.
      cooler: ({ b }) =>
        box(-25, -122, 50, 122, TONES.white.dark, 12) +
        box(-25, -122, 44, 122, TONES.white.light, 12) +
        box(-18, -114, 32, 36, TONES.mint.base, 4) +
        figures(-2, -96, 18, '26', TONES.teal.deep, 3) +
        dot(-3, -60, 10, b.base) +
        path('M-14 -40l6 -8 6 8ZM2 -48h12l-6 8Z', steel.dark) +
        times(2, (i) => box(-15, -30 + i * 13, 10, 7, steel.light, 2) + box(1, -30 + i * 13, 10, 7, steel.light, 2)),
      // no batteries
      open: ({ a }) =>
        box(-25, -122, 50, 122, a.dark, 14) +
        box(-25, -122, 44, 122, a.base, 14) +
        box(-17, -88, 30, 70, '#1f1438', 5) +
        line('M-2 -82v8M-2 -32v8', steel.light, 4) +
        at(38, -26, box(-15, -36, 30, 66, a.light, 6) + box(-8, -26, 16, 5, a.base, 2), 1, 18),
    },
  }),
  fan: piece({ w: 130, h: 234, stand: 'floor', tones: ['teal', 'grey'], looks: { still: (q) => fan(q, false), turning: (q) => fan(q, true) } }),
  heater: piece({
    w: 150,
    h: 130,
    stand: 'floor',
    tones: ['white', 'orange'],
    looks: {
      off: (q) =>
        stove(q, times(3, (i) => box(-q.w / 2 + 22, -q.h + 28 + i * 18, q.w - 54, 7, ink.light, 3)) + dot(-q.w / 2 + 26, -26, 7, steel.base)),
      // Repaints the window of `stove` in red with the same rectangle, so a change to one must be
      // made to the other. The middle bar, i = 1, is the yellow one.
      on: (q) =>
        stove(
          q,
          box(-q.w / 2 + 14, -q.h + 16, q.w - 38, q.h - 56, '#7a1f35', 8) +
            glow(times(3, (i) => box(-q.w / 2 + 22, -q.h + 28 + i * 18, q.w - 54, 8, i === 1 ? '#ffd24a' : '#ff8a3a', 4))) +
            dot(-q.w / 2 + 26, -26, 7, q.b.dark) +
            steam(-8, -q.h - 4, 0.8, q.b.light),
        ),
    },
  }),
  speakerBox: piece({
    w: 110,
    h: 170,
    stand: 'floor',
    tones: ['ink', 'yellow'],
    looks: {
      still: (q) => speaker(q, 0),
      // The two bursts mirror each other: -50 to 30 on one side becomes 180 - 30 = 150 to 180 + 50
      // = 230 on the other.
      booming: (q) => speaker(q, 4) + burst(-6, -80, 76, 94, -50, 30, TONES.red.base, 4) + burst(-6, -80, 76, 94, 150, 230, TONES.red.base, 4),
    },
  }),
  deskLamp: piece({
    w: 100,
    h: 140,
    stand: 'floor',
    tones: ['red', 'grey'],
    lamp: { y: -60, r: 170, on: ['on'] },
    looks: {
      // `lamp.on` lists this look by its key, so the two names must stay the same.
      on: (q) => lampArm(q, glow(path('M3 -76L-2 0H112L58 -112Z', '#fff0a8', 'opacity=".7"') + dot(32, -92, 13, '#fff6cf'))),
      off: (q) => lampArm(q, ''),
    },
  }),
  torch: piece({
    w: 130,
    h: 54,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: {
      off: (q) => torch(q, q.b.dark),
      // The beam widens from 42 units at the lens to 102 at its far end, well outside the w of
      // 130.
      on: (q) => glow(path('M-60 -48L-160 -78V24L-60 -6Z', '#fff0a8', 'opacity=".75"')) + torch(q, '#fff6cf'),
    },
  }),
  lighter: piece({
    w: 50,
    h: 92,
    stand: 'floor',
    tones: ['blue', 'grey'],
    looks: {
      out: (q) => lighter(q, ''),
      lit: (q) => lighter(q, glow(path('M-8 -78q-18 -18 0 -50 18 32 0 50Z', '#ff9a3d') + path('M-8 -78q-8 -10 0 -26 8 16 0 26Z', '#ffe58a'))),
    },
  }),
  securityCamera: piece({
    w: 110,
    h: 90,
    stand: 'wall',
    tones: ['white', 'ink'],
    looks: {
      watching: (q) => watcher(q, TONES.red.base),
      off: (q) => watcher(q, steel.base),
      // The note repeats the camera's tilt of 14. The lens, 46 along the tilted body from 6, 14,
      // lands near 51, 25, which is why the note sits at 50, 28. Its eyes are strokes .1 long,
      // which need round line ends to show as dots.
      covered: (q) =>
        watcher(q, TONES.red.base) +
        at(50, 28, box(-20, -22, 40, 44, TONES.yellow.base, 3) + line('M-8 -2v.1M8 -2v.1M-8 10q8 7 16 0', TONES.yellow.deep, 4), 1, 14),
    },
  }),
  router: piece({
    w: 120,
    h: 96,
    stand: 'floor',
    tones: ['white', 'green'],
    looks: {
      online: ({ a, b }) =>
        box(-44, -88, 8, 60, ink.base, 4) +
        box(36, -88, 8, 60, ink.base, 4) +
        line('M-18 -58q18 -16 36 0M-30 -72q30 -26 60 0M-6 -44v.1', b.base, 7) +
        box(-56, -30, 112, 30, a.dark, 9) +
        box(-56, -30, 112, 22, a.light, 9) +
        times(4, (i) => dot(-34 + i * 16, -19, 4, b.base)),
      // The left aerial leans about its own foot. In the lamp row i = 0 is falsy, so the first
      // lamp is red and the other three are grey.
      offline: ({ a }) =>
        at(-40, -30, box(-4, -58, 8, 60, ink.base, 4), 1, -38) +
        box(36, -88, 8, 60, ink.base, 4) +
        line('M-12 -72l24 24M12 -72l-24 24', TONES.red.base, 8) +
        box(-56, -30, 112, 30, a.dark, 9) +
        box(-56, -30, 112, 22, a.light, 9) +
        times(4, (i) => dot(-34 + i * 16, -19, 4, i ? steel.light : TONES.red.base)),
    },
  }),
  doorbell: piece({
    w: 60,
    h: 96,
    stand: 'wall',
    tones: ['ink', 'yellow'],
    looks: {
      still: ({ a, b }) =>
        box(-27, -46, 54, 92, a.dark, 12) +
        box(-27, -46, 48, 88, a.base, 12) +
        dot(-3, -20, 11, a.deep) +
        dot(-5, -23, 4, '#ffffff') +
        dot(-3, 18, 14, b.dark) +
        dot(-3, 16, 12, b.light),
      // The button looks pressed because its face moves from y 16 to 19 and shrinks by one unit.
      // The bursts come first, leaving the case on top of them.
      ringing: ({ a, b }) =>
        burst(0, 0, 44, 60, -40, 40, b.dark, 3) +
        burst(0, 0, 44, 60, 140, 220, b.dark, 3) +
        box(-27, -46, 54, 92, a.dark, 12) +
        box(-27, -46, 48, 88, a.base, 12) +
        dot(-3, -20, 11, a.deep) +
        dot(-5, -23, 4, '#ffffff') +
        dot(-3, 18, 14, b.deep) +
        dot(-3, 19, 11, b.base),
    },
  }),
} as const;
