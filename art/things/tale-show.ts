/** Stage and dance. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both, glint, star } from './tale-parts';

/**
 * Draws stage and dance props as SVG strings, with SHOW binding each one to a size, a stance,
 * tones and named looks. A helper usually builds a movable part around its own origin first and
 * then places it, so that tilting or knocking over a prop moves the part as a whole. Lit areas are
 * wrapped in glow only in the looks where the prop is on, and motion strokes or notes are added at
 * the end. The floor piece is the exception: it is computed from w and h.
 */
const { ink, red, orange, grey, yellow, pink, white, lime, sky, violet, teal, green } = TONES;

const micStand = ({ a, b }: Brush, look: 'standing' | 'singing' | 'fallen'): Svg => {
  // Drawn around the centre of its head, so it can be set on the pole at (6, -232) and tilted
  // without touching its coordinates.
  const mic =
    oval(0, 0, 15, 19, a.dark) +
    oval(-2, -2, 12, 16, a.light) +
    line('M-11 -6H9M-12 3H10M-5 -17V14M4 -17V14', a.base, 2.4) +
    box(-12, 12, 24, 8, b.base, 4) +
    path('M-9 20H9L6 56H-6Z', ink.deep);
  const stand =
    oval(0, -6, 34, 9, ink.deep) +
    oval(0, -9, 31, 7, ink.base) +
    box(-4.5, -200, 9, 192, a.dark, 4) +
    box(-4.5, -200, 4, 192, a.light, 2) +
    at(6, -232, mic, 1, 16);
  // The fallen look turns the finished stand, microphone included, by 84 about its foot and starts
  // it at x -104. The head then lands near x 127, which is where the red impact strokes are; they
  // need moving if the pole's length changes.
  return look === 'fallen'
    ? shadow(230) + at(-104, -12, stand, 1, 84) + line('M118 -60l12 -10M112 -72l4 -14M126 -44l16 0', red.base, 6)
    : shadow(70) + stand + (look === 'singing' ? line('M38 -262q16 18 4 38M54 -276q26 30 8 64', orange.base, 6) : '');
};

const spotlight = ({ a, b }: Brush, look: 'off' | 'on' | 'broken'): Svg => {
  // An unlit and a broken lamp share the dark bulb; only the on look puts a bright one inside
  // glow.
  const lamp =
    path('M-34 -26H34L44 44H-44Z', a.dark) +
    path('M-34 -26H14L20 44H-44Z', a.base) +
    box(-22, -42, 44, 18, a.deep, 6) +
    oval(0, 44, 46, 13, a.deep) +
    (look === 'on' ? glow(oval(0, 44, 38, 9, b.light)) : oval(0, 44, 38, 9, mix(a.deep, ink.deep, 0.5))) +
    both(44, path('M-4 40L-24 56L-20 70L2 50Z', a.deep)) +
    line('M-26 -8H8M-28 8H12', a.dark, 4);
  // This piece hangs, so y grows downward from the ceiling at 0. The bracket stays level while
  // lamp and beam are placed together at 68, and a broken lamp tilts there by 24. The beam comes
  // before the lamp, which hides its upper edge. It reaches far below the h of 140, which covers
  // just the fixture.
  return (
    box(-7, 0, 14, 26, grey.dark, 4) +
    line('M-48 62V36Q-48 22 -34 22H34Q48 22 48 36V62', grey.dark, 8) +
    at(
      0,
      68,
      (look === 'on' ? glow(path('M-40 44H40L104 250Q0 276 -104 250Z', b.base, 'opacity=".3"')) : '') +
        lamp +
        (look === 'broken'
          ? path('M-24 42l10 10 8 -10 12 12 6 -14', 'none', `stroke="#fff" stroke-width="4"`) +
            line('M-8 66l-10 16M8 64l2 20M22 62l12 14', yellow.base, 5)
          : ''),
      1,
      look === 'broken' ? 24 : 0,
    )
  );
};

const jukebox = ({ a, b }: Brush, playing: boolean): Svg => {
  // The T command mirrors the previous control point, so the right half of the arch matches the
  // left without being written out. inset pulls in the legs and lowers the crown alike: 8 puts the
  // legs at 70 and the crown at -230, 24 gives 54 and -214.
  const tube = (c: string, w: number, inset: number): Svg =>
    line(`M${-78 + inset} -20V-150Q${-78 + inset} ${-238 + inset} 0 ${-238 + inset}T${78 - inset} -150V-20`, c, w);
  // Both tubes are joined before glow is applied, so they light up as one group, and the silent
  // look can use the same shapes in dull shades.
  const lights = tube(playing ? yellow.base : b.dark, 15, 8) + tube(playing ? pink.light : b.deep, 8, 24);
  return (
    shadow(200) +
    path('M-92 -4V-150Q-92 -250 0 -250T92 -150V-4Z', a.deep) +
    path('M-92 -8V-152Q-92 -250 -4 -250T84 -152V-8Z', a.base) +
    (playing ? glow(lights) : lights) +
    path('M-46 -128V-154Q-46 -198 0 -198T46 -154V-128Z', ink.deep) +
    at(0, -148, dot(0, 0, 24, ink.base) + dot(0, 0, 17, ink.dark) + dot(0, 0, 8, red.base) + dot(0, 0, 2.4, '#ffffff')) +
    line('M34 -180L12 -160', grey.light, 5) +
    box(-48, -118, 96, 26, white.light, 6) +
    times(5, (i) => box(-42 + i * 18, -112, 12, 14, [red, orange, lime, sky, violet][i]?.base ?? '', 3)) +
    box(-48, -84, 96, 66, a.dark, 8) +
    times(4, (i) => line(`M${-34 + i * 22} -76V-26`, a.deep, 8)) +
    (playing ? at(104, -190, note(violet.base)) + at(-114, -150, note(teal.base), 0.84) + at(88, -262, note(pink.dark), 0.7) : '')
  );
};

/**
 * Both stems and the beam are one stroke, and the right head sits 8 higher to suit the slanting
 * beam. jukebox refers to this constant above its definition, which works because the looks that
 * call it are set up further down.
 */
const note = (c: string): Svg => line('M0 0V-42L26 -48V-8', c, 7) + oval(-7, 1, 11, 8, c) + oval(19, -7, 11, 8, c);

/**
 * mark is drawn around the centre of the white disc, so a new one should use coordinates around
 * 0,0. The handle goes first and the disc hides its upper end.
 */
const paddle = ({ a, b }: Brush, mark: Svg): Svg =>
  box(-7, 30, 14, 84, b.dark, 6) +
  box(-7, 30, 6, 84, b.base, 3) +
  dot(2, -16, 60, a.deep) +
  dot(0, -18, 60, a.base) +
  dot(0, -18, 48, '#ffffff') +
  at(0, -18, mark);

const danceFloor = ({ w, h }: Brush, beat: 0 | 1): Svg => {
  const cols = [pink, yellow, sky, lime, violet, orange];
  // i runs over the six column edges and j over the five row edges. The back edge is 0.62 of the
  // full width: with w = 460 the left side goes from about -143 at j = 0 to -230 at j = 4.
  const x = (i: number, j: number): number => (-0.5 + i / 5) * w * (0.62 + (j / 4) * 0.38);
  // Rows get deeper toward the viewer. With h = 200 the edges are -100, -57.5, -10, 42.5 and 100.
  const y = (j: number): number => -h / 2 + (j / 4) * h * (0.8 + j * 0.05);
  return (
    path(`M${x(0, 0) - 10} ${y(0) - 7}H${x(5, 0) + 10}L${x(5, 4) + 14} ${y(4) + 8}H${x(0, 4) - 14}Z`, ink.deep) +
    glow(
      times(20, (k) => {
        // Splits k into column and row: k = 7 is column 2, row 1. The 20 tiles are 5 by 4, the
        // same counts that x and y divide by.
        const [i, j] = [k % 5, Math.floor(k / 5)];
        // Each row shifts the colours by two, so a tile never has the colour of the one behind it.
        const c = cols[(i + j * 2) % 6] ?? pink;
        // The inset of 2 lets the dark base show as joints. beat flips which half of the
        // checkerboard is bright, so switching between the two looks makes the floor blink.
        return path(
          `M${x(i, j) + 2} ${y(j) + 2}H${x(i + 1, j) - 2}L${x(i + 1, j + 1) - 2} ${y(j + 1) - 2}H${x(i, j + 1) + 2}Z`,
          (i + j + beat) % 2 ? c.base : mix(ink.dark, c.base, 0.2),
        );
      }),
    )
  );
};

/**
 * What comes out of the hat is painted before it, so the hat covers the lower ends; the flower
 * stems start at -76, behind the front wall. The sparkles are for the two full looks and come
 * last.
 */
const hat = ({ a, b }: Brush, look: 'empty' | 'rabbit' | 'flowers'): Svg =>
  shadow(130) +
  (look === 'rabbit'
    ? both(15, path('M-9 -106Q-20 -176 -2 -184Q16 -176 10 -106Z', white.dark) + path('M-4 -112Q-11 -164 -1 -172Q9 -164 5 -112Z', pink.base)) +
      dot(2, -98, 35, white.dark) +
      dot(0, -100, 33, '#ffffff') +
      both(13, oval(0, -106, 5.4, 7, ink.deep) + dot(-1.6, -109, 2, '#ffffff')) +
      path('M-5 -96H5L0 -90Z', pink.dark) +
      box(-6, -88, 12, 11, '#ffffff', 2) +
      line('M0 -88V-79', white.dark, 2.4)
    : look === 'flowers'
      ? line('M-20 -76L-34 -126M0 -76V-142M20 -76L36 -122', green.base, 6) +
        at(-36, -130, star(6, 22, 13, pink.base) + dot(0, 0, 8, yellow.base)) +
        at(0, -150, star(6, 25, 15, red.base) + dot(0, 0, 9, yellow.base)) +
        at(38, -126, star(6, 22, 13, violet.base) + dot(0, 0, 8, yellow.base))
      : '') +
  oval(0, -80, 66, 17, a.deep) +
  oval(0, -82, 50, 11, mix(a.deep, '#000000', 0.3)) +
  path('M-50 -80Q0 -64 50 -80L44 -8Q0 4 -44 -8Z', a.dark) +
  path('M-50 -80Q-20 -70 12 -72L10 -2Q-24 0 -44 -8Z', a.base) +
  path('M-66 -80Q0 -50 66 -80Q62 -66 48 -62Q0 -48 -48 -62Q-62 -66 -66 -80Z', a.light) +
  path('M-48 -58Q0 -44 48 -58L47 -40Q0 -26 -47 -40Z', b.base) +
  (look === 'empty' ? '' : glow(glint(-62, -130, 15, yellow.base) + glint(66, -148, 19, yellow.base)));

export const SHOW = {
  micStand: piece({
    w: 90,
    h: 260,
    stand: 'floor',
    tones: ['grey', 'red'],
    looks: { standing: (q) => micStand(q, 'standing'), singing: (q) => micStand(q, 'singing'), fallen: (q) => micStand(q, 'fallen') },
  }),
  spotlight: piece({
    w: 110,
    h: 140,
    stand: 'ceiling',
    tones: ['ink', 'yellow'],
    cords: [0],
    looks: { on: (q) => spotlight(q, 'on'), off: (q) => spotlight(q, 'off'), broken: (q) => spotlight(q, 'broken') },
  }),
  jukebox: piece({
    w: 190,
    h: 254,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: { silent: (q) => jukebox(q, false), playing: (q) => jukebox(q, true) },
  }),
  /** Held up by a judge; the number is the game's. */
  paddle: piece({
    w: 130,
    h: 220,
    stand: 'wall',
    tones: ['blue', 'wood'],
    looks: {
      blank: (q) => paddle(q, ''),
      like: (q) => paddle(q, path('M0 28C-46 -2 -34 -34 -14 -30Q-2 -28 0 -16Q2 -28 14 -30C34 -34 46 -2 0 28Z', red.base)),
      dislike: (q) => paddle(q, line('M-20 -20L20 20M20 -20L-20 20', red.base, 14)),
    },
  }),
  danceFloor: piece({ w: 460, h: 200, stand: 'flat', tones: ['pink', 'sky'], looks: { one: (q) => danceFloor(q, 0), two: (q) => danceFloor(q, 1) } }),
  magicHat: piece({
    w: 140,
    h: 190,
    stand: 'floor',
    tones: ['ink', 'red'],
    looks: { empty: (q) => hat(q, 'empty'), rabbit: (q) => hat(q, 'rabbit'), flowers: (q) => hat(q, 'flowers') },
  }),
} as const;
