/** For spook stories and the last honours. Cartoon, no blood: what haunts here would rather be friends. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both, flame, glint, star } from './tale-parts';

/**
 * Draws props for ghost stories as SVG strings, and SPOOK ties each to its size, stance, tones and
 * looks. Helpers take the look by name, or a small number for the coffin, and switch single layers
 * on that value while the common layers stay put. Flames, smoke and glow are added according to
 * the state, so a look that burns differs from one that is burnt mainly in its last terms.
 * Clipping is used where one finished drawing must appear torn, half burnt or behind glass.
 */
const { white, ink, pink, mint, red, lime, cream, walnut, orange, grey, wood, yellow } = TONES;

/**
 * The t command mirrors the first bend, so the thread sways to the left and then to the right. It
 * ends 64 above y, which callers need to allow for in a piece's height.
 */
const smokeThread = (x: number, y: number): Svg => line(`M${x} ${y}q-14 -16 0 -32t0 -32`, white.base, 6, 'opacity=".8"');

const candle = ({ a, b }: Brush, look: 'lit' | 'out' | 'stump'): Svg => {
  // The rest of the candle is measured from this height, so wax, wick and flame come down together
  // for the stump.
  const h = look === 'stump' ? 26 : 92;
  // The stump is the last case of the final choice and burns too, with a smaller flame; only out
  // gives smoke. This agrees with the lamp entry in SPOOK, which lists lit and stump. A new
  // burning look has to be added there as well. Wax drips are shortened from 26 to 8 when h is
  // low, so that they fit the stump.
  return (
    shadow(100) +
    oval(0, -7, 46, 10, b.dark) +
    oval(0, -11, 44, 9, b.base) +
    line('M42 -14q18 0 14 -14t-18 -4', b.dark, 7) +
    path(`M-20 ${-12 - h}H20V-12Q0 -4 -20 -12Z`, a.dark) +
    path(`M-20 ${-12 - h}H8V-9Q-10 -8 -20 -12Z`, a.light) +
    path(`M-20 ${-14 - h}Q0 ${-24 - h} 20 ${-14 - h}V${-h + 8}q-5 9 -10 0v-10q-5 7 -9 0v${h > 40 ? 26 : 8}q-5 9 -10 0v-20q-5 6 -11 0Z`, a.base) +
    line(`M0 ${-16 - h}v-11`, ink.deep, 4) +
    (look === 'lit' ? flame(0, -24 - h, 1.05) : look === 'out' ? smokeThread(0, -32 - h) : flame(0, -22 - h, 0.7))
  );
};

/**
 * The burnt look lays a dark box over the upper 44 of the stick, darkens the head and tilts the
 * whole match by 12. Smoke stands in the final case, so it belongs to burnt alone.
 */
const match = ({ a, b }: Brush, look: 'new' | 'burning' | 'burnt'): Svg =>
  at(
    0,
    0,
    box(-5, -40, 10, 110, a.dark, 2) +
      box(-5, -40, 6, 110, a.light, 2) +
      (look === 'burnt' ? box(-5, -40, 10, 44, ink.deep, 2) : '') +
      oval(0, -44, 9, 13, look === 'burnt' ? ink.deep : b.base) +
      (look === 'new' ? oval(-3, -48, 3, 5, b.light) : look === 'burning' ? flame(0, -40, 1.2) : smokeThread(0, -62)),
    1,
    look === 'burnt' ? 12 : 0,
  );

const talisman = ({ a, b }: Brush, look: 'fresh' | 'glowing' | 'torn' | 'burning'): Svg => {
  // Sheet and signs are kept as separate strings so that torn and burning can clip them together,
  // which cuts the writing along with the paper.
  const sheet =
    path('M-40 -98H40V96Q20 102 0 96T-40 96Z', a.dark) +
    path('M-40 -100H36V92Q18 98 0 92T-40 92Z', a.base) +
    path('M-40 -100H-22V95Q-32 95 -40 92Z', a.light);
  const signs =
    `<rect x="-30" y="-88" width="58" height="170" rx="4" fill="none" stroke="${b.base}" stroke-width="4"/>` +
    dot(0, -66, 9, b.base) +
    line('M-18 -44H18M0 -52V-20M-16 -20H16M-18 -4Q18 -8 16 10T-14 18T14 34T-4 52M0 52V72M-14 62H14', b.base, 6);
  // The same full sheet is drawn twice through two masks. Their jagged edges share the same x
  // values, with the lower edge 10 below the upper one: at x -8 they are 16 and 26. The halves
  // therefore fit each other, less a thin strip, before they are moved apart and tilted against
  // each other. Changing one edge means changing the other.
  if (look === 'torn')
    return (
      at(-4, 4, clip(path('M-60 -110H60V-6L30 10L14 -4L-8 16L-24 2L-60 20Z', '#fff'), sheet + signs), 1, -5) +
      at(10, 20, clip(path('M-60 30L-24 12L-8 26L14 6L30 20L60 4V110H-60Z', '#fff'), sheet + signs), 1, 10)
    );
  // Burning keeps the paper only down to y 40, and the charred band starts on that line to hide
  // the straight cut, with the flames over it. For glowing, the halo goes behind the sheet and the
  // sparkles in front.
  return (
    (look === 'glowing' ? glow(box(-56, -116, 108, 226, b.light, 20, 'opacity=".35"')) : '') +
    (look === 'burning'
      ? clip(box(-60, -120, 120, 160, '#fff'), sheet + signs) +
        path('M-40 40Q-28 26 -16 40Q-4 24 8 40Q20 26 36 40V52Q20 42 8 56Q-4 42 -16 58Q-28 42 -40 52Z', ink.deep) +
        flame(-22, 66, 1) +
        flame(20, 66, 1) +
        flame(0, 60, 1.5)
      : sheet + signs) +
    (look === 'glowing' ? glow(glint(46, -84, 20, '#ffffff') + glint(-52, 40, 15, '#ffffff')) : '')
  );
};

/**
 * Drawn around 0,0 with s as its size, so the mirror can place it inside its glass at 1.25 without
 * a second set of shapes.
 */
const spirit = (c: Ramp, s: number): Svg =>
  at(
    0,
    0,
    path('M-34 70Q-44 -50 0 -52Q44 -50 34 70L22 58L10 72L0 60L-10 72L-22 58Z', c.base) +
      path('M-27 40Q-34 -44 0 -46Q-18 -30 -18 44Z', '#ffffff') +
      both(13, oval(0, -16, 6, 8, ink.deep) + dot(-1.6, -19, 2, '#ffffff')) +
      oval(0, 4, 7, 8, pink.deep) +
      both(22, oval(0, 0, 6, 4, pink.base, 'opacity=".7"')),
    s,
  );

const mirror = ({ a, b }: Brush, look: 'empty' | 'ghost' | 'broken'): Svg => {
  // This ellipse is a clip shape for the pane and again for the cracks, so neither can spill onto
  // the frame. It shares its centre at -176 with the outer frame oval, and the radii 66 and 84
  // leave 18 for the frame at the sides.
  const glass = `<ellipse cx="0" cy="-176" rx="66" ry="112" fill="#fff"/>`;
  // Inside the clip the ghost comes after the pane but before the pale streak, so the reflection
  // runs across it and it seems to be behind the glass. The fallen pieces of the broken look are
  // drawn outside the clip, since they lie on the ground.
  return (
    shadow(170) +
    both(58, path('M0 -60L-26 0H-8L14 -46Z', a.dark)) +
    oval(0, -176, 84, 130, a.dark) +
    oval(-3, -179, 79, 125, a.base) +
    path('M-80 -190Q-78 -270 -30 -296Q-58 -256 -62 -190Q-70 -180 -80 -190Z', a.light) +
    at(0, -306, curlOn(a)) +
    clip(
      glass,
      box(-70, -290, 140, 230, look === 'ghost' ? ink.light : b.base) +
        (look === 'ghost' ? glow(at(0, -160, spirit(mint, 1.25))) : '') +
        path('M-70 -150L20 -290H54L-70 -96Z', '#ffffff', 'opacity=".45"'),
    ) +
    (look === 'broken'
      ? clip(glass, path('M4 -190L-40 -250L-12 -216L-2 -290L12 -214L60 -240L22 -186L70 -150L14 -166L20 -70L-2 -158L-56 -120L-14 -178Z', ink.deep)) +
        line('M4 -190L-52 -196M4 -190L40 -120', '#ffffff', 4) +
        path('M-66 0l10 -26 14 24ZM-20 2l16 -18 8 16ZM40 0l6 -22 18 20Z', b.light) +
        path('M-56 -26l14 24h-10ZM-4 -16l8 16h-8ZM46 -22l18 20h-12Z', b.base)
      : '')
  );
};

/**
 * Drawn around its red stone, which lets the mirror seat it at -306, on the frame's top edge. As a
 * constant defined below its user it must exist before a mirror is drawn; SPOOK is built later, so
 * it does.
 */
const curlOn = (c: Ramp): Svg => path('M-26 14Q-30 -10 -10 -8Q0 -26 10 -8Q30 -10 26 14Z', c.base) + dot(0, 0, 7, red.base);

/**
 * The four facets follow shared corner points, so moving one corner means editing each path that
 * touches it.
 */
const shard = ({ a, b }: Brush): Svg =>
  path('M-46 26L-18 -52L34 -36L52 30L6 50Z', b.dark) +
  path('M-42 24L-16 -48L32 -33L47 27L6 44Z', a.base) +
  path('M-42 24L-16 -48L6 -41L-20 34Z', a.light) +
  path('M6 44L20 36L36 -22L32 -33L47 27Z', a.dark, 'opacity=".5"') +
  glow(glint(22, -40, 17, '#ffffff'));

const coffin = ({ a, b }: Brush, gap: 0 | 1 | 2): Svg => {
  // The lid has its lower edge around y 0 so that it can be set down, lifted or leaned as one
  // part.
  const lid =
    path('M-128 0L-112 -34H112L128 0V16H-128Z', a.dark) +
    path('M-128 0L-112 -34H112L128 0Z', a.base) +
    path('M-112 -34H112L116 -25H-116Z', a.light) +
    at(0, -14, star(4, 13, 5, b.base));
  // gap 0 is falsy, so a closed coffin skips the dark opening; 2 also adds the lining and pillow.
  // The body covers the lower part of these. Closed puts the lid at -92, ajar raises it to -104
  // with a tilt of -5, and open shrinks it to 0.62 and leans it at the right. The eyes of the ajar
  // look follow the lid, because it would otherwise cover them.
  return (
    shadow(280) +
    both(84, box(-16, -16, 32, 14, a.deep, 4)) +
    (gap ? path('M-118 -92H118V-80H-118Z', ink.deep) : '') +
    (gap === 2 ? path('M-100 -88Q-60 -104 0 -100T100 -88V-78H-100Z', pink.light) + box(-94, -104, 54, 22, '#ffffff', 11) : '') +
    path('M-120 -86H120L108 -14H-108Z', a.dark) +
    path('M-120 -86H120L118 -74H-118Z', a.light) +
    path('M-117 -70H80L74 -18H-108Z', a.base) +
    both(66, `<circle cx="0" cy="-42" r="12" fill="none" stroke="${b.base}" stroke-width="6"/>`) +
    (gap === 0
      ? at(0, -92, lid)
      : gap === 1
        ? at(16, -104, lid, 1, -5) + glow(both(14, oval(-24, -88, 6, 5, lime.light)))
        : at(96, -66, lid, 0.62, 66))
  );
};

const doll = ({ a, b }: Brush, look: 'sweet' | 'eerie' | 'torn'): Svg => {
  // Eerie changes hair, fringe and the whole face, so it is tested in several places, while torn
  // only replaces one eye and adds the ripped patch.
  const eerie = look === 'eerie';
  // The nine strands fan out from -34 to 34 at the top to -50 to 50 at the ends. The doubled minus
  // lowers the outer ones: the middle strand ends at -98 and the outermost at -86. They come
  // before the head, which hides the middle ones and leaves the sides showing.
  return (
    shadow(110) +
    both(20, line('M0 -34L-4 -10', cream.dark, 17) + oval(-6, -7, 16, 9, red.dark)) +
    both(30, line('M0 -78L-26 -54', cream.base, 16) + dot(-27, -53, 9, cream.light)) +
    path('M-22 -92H22L48 -28Q0 -14 -48 -28Z', a.dark) +
    path('M-22 -92H14L34 -30Q0 -20 -46 -30Z', a.base) +
    line('M-40 -40Q0 -28 40 -40', b.light, 5) +
    times(9, (i) =>
      line(`M${-34 + i * 8.5} -148Q${-54 + i * 13.5} -130 ${-50 + i * 12.5} ${-98 - Math.abs(4 - i) * -3}`, eerie ? ink.base : walnut.light, 9),
    ) +
    dot(0, -124, 36, cream.dark) +
    dot(-2, -126, 34, cream.base) +
    path('M-36 -126Q-34 -164 0 -164Q34 -164 36 -126Q20 -146 0 -146T-36 -126Z', eerie ? ink.dark : walnut.base) +
    (eerie
      ? glow(dot(-13, -122, 9, lime.light) + dot(13, -122, 9, lime.light)) +
        dot(-13, -122, 4, ink.deep) +
        dot(13, -122, 4, ink.deep) +
        line('M-16 -104H16M-10 -109v10M0 -109v10M10 -109v10', ink.deep, 3.4)
      : dot(-13, -122, 6, ink.deep) +
        (look === 'torn' ? line('M8 -127l10 10M18 -127l-10 10', ink.deep, 4) : dot(13, -122, 6, ink.deep)) +
        line('M-8 -108Q0 -101 8 -108', red.dark, 4) +
        both(22, oval(0, -112, 7, 5, pink.base))) +
    at(30, -156, both(0, path('M0 0Q-18 -14 -18 0Q-18 14 0 0Z', b.base)) + dot(0, 0, 5, b.dark)) +
    (look === 'torn' ? path('M14 -62l12 6 -4 10 12 8 -22 2 -8 -14Z', '#ffffff') + line('M-30 -70l10 14M-34 -62l12 -2', b.dark, 3.4) : '')
  );
};

const eyesInDark = ({ a }: Brush, look: 'open' | 'shut' | 'narrow'): Svg => {
  // One look applies to all the pairs, and s sets how near a pair seems. Pupils follow the
  // coloured shape or they would vanish under it; shut eyes are just a curved stroke.
  const pair = (x: number, y: number, s: number): Svg =>
    at(
      x,
      y,
      both(
        17,
        look === 'shut'
          ? line('M-12 0q12 8 24 0', a.dark, 5)
          : look === 'narrow'
            ? path('M-14 -4Q0 -12 14 4Q0 10 -14 -4Z', a.base) + oval(1, 0, 3, 5, ink.deep)
            : oval(0, 0, 13, 14, a.base) + oval(0, 0, 4.4, 10, ink.deep),
      ),
      s,
    );
  // The dark cloud stays outside glow, so only the eyes shine. The pairs get smaller, at 1, 0.8
  // and 0.66, for depth.
  return (
    path(
      'M-94 10C-104 -40 -60 -66 -30 -56C-10 -80 50 -74 62 -46C98 -44 108 4 84 26C70 56 20 52 0 44C-30 60 -84 50 -94 10Z',
      ink.deep,
      'opacity=".9"',
    ) + glow(pair(-38, -14, 1) + pair(44, -16, 0.8) + pair(4, 24, 0.66))
  );
};

/**
 * Sticks spread with x: the outer ones at 14 lean to 21 when burning and to 16.8 when burnt down.
 * Their feet at -50 are covered by the bowl's opening, painted later. Smoke starts at -150 and
 * rises 64 to -214, which just fits the h of 220.
 */
const incense = ({ a, b }: Brush, look: 'burning' | 'burnt'): Svg =>
  shadow(110) +
  [-14, 0, 14]
    .map((x) =>
      look === 'burning'
        ? line(`M${x} -50L${x * 1.5} -138`, red.base, 5) + glow(dot(x * 1.5, -140, 5, orange.base)) + smokeThread(x * 1.5, -150)
        : line(`M${x} -50L${x * 1.2} -78`, grey.base, 5),
    )
    .join('') +
  path('M-48 -54H48Q46 -10 26 -10H-26Q-46 -10 -48 -54Z', a.dark) +
  path('M-48 -54H32Q28 -16 10 -14H-26Q-44 -18 -48 -54Z', a.base) +
  both(28, line('M0 -12L-4 -2', a.dark, 10)) +
  both(50, line('M0 -46q-18 0 -14 18', a.dark, 7)) +
  oval(0, -55, 50, 9, a.light) +
  oval(0, -54, 41, 6, b.dark);

/**
 * Each ring places a leaf or flower straight above the centre and turns it about that centre at
 * -150. The steps must fill the circle: 14 times 25.7 is 359.8, 12 times 30 and 8 times 45 are
 * 360. A different count needs a new angle. The radii 70, 54 and 24 go from outside in, so inner
 * flowers overlap outer ones, and the ribbon lies over them all.
 */
const wreath = ({ a, b }: Brush): Svg =>
  shadow(140) +
  line('M-20 -120L-52 -4M20 -120L52 -4M0 -110V-18', wood.dark, 9) +
  times(14, (i) => at(0, -150, oval(0, -70, 15, 22, i % 2 ? TONES.green.dark : TONES.green.base), 1, i * 25.7)) +
  times(12, (i) => at(0, -150, at(0, -54, star(8, 18, 13, i % 3 ? '#ffffff' : a.base, i * 9) + dot(0, 0, 6, yellow.base)), 1, i * 30)) +
  times(8, (i) => at(0, -150, at(0, -24, star(8, 16, 11, i % 2 ? b.light : '#ffffff') + dot(0, 0, 5, yellow.dark)), 1, i * 45)) +
  dot(0, -150, 13, b.base) +
  both(30, path('M-12 -96H10L14 -14L2 -22L-10 -14Z', '#ffffff') + line('M0 -84v14M0 -62v10M1 -44v12', ink.base, 4));

export const SPOOK = {
  candle: piece({
    w: 120,
    h: 170,
    stand: 'floor',
    tones: ['cream', 'yellow'],
    lamp: { y: -130, r: 190, on: ['lit', 'stump'] },
    looks: { lit: (q) => candle(q, 'lit'), out: (q) => candle(q, 'out'), stump: (q) => candle(q, 'stump') },
  }),
  match: piece({
    w: 50,
    h: 140,
    stand: 'wall',
    tones: ['wood', 'red'],
    looks: { new: (q) => match(q, 'new'), burning: (q) => match(q, 'burning'), burnt: (q) => match(q, 'burnt') },
  }),
  talisman: piece({
    w: 90,
    h: 210,
    stand: 'wall',
    tones: ['yellow', 'red'],
    looks: {
      fresh: (q) => talisman(q, 'fresh'),
      glowing: (q) => talisman(q, 'glowing'),
      torn: (q) => talisman(q, 'torn'),
      burning: (q) => talisman(q, 'burning'),
    },
  }),
  hauntedMirror: piece({
    w: 180,
    h: 320,
    stand: 'floor',
    tones: ['yellow', 'sky'],
    looks: { empty: (q) => mirror(q, 'empty'), ghost: (q) => mirror(q, 'ghost'), broken: (q) => mirror(q, 'broken') },
  }),
  mirrorShard: piece({ w: 110, h: 110, stand: 'wall', tones: ['sky', 'grey'], looks: { plain: shard } }),
  coffin: piece({
    w: 260,
    h: 140,
    stand: 'floor',
    tones: ['walnut', 'yellow'],
    looks: { closed: (q) => coffin(q, 0), ajar: (q) => coffin(q, 1), open: (q) => coffin(q, 2) },
  }),
  ragDoll: piece({
    w: 120,
    h: 170,
    stand: 'floor',
    tones: ['pink', 'red'],
    looks: { sweet: (q) => doll(q, 'sweet'), eerie: (q) => doll(q, 'eerie'), torn: (q) => doll(q, 'torn') },
  }),
  darkEyes: piece({
    w: 200,
    h: 130,
    stand: 'wall',
    tones: ['yellow', 'ink'],
    looks: { open: (q) => eyesInDark(q, 'open'), narrow: (q) => eyesInDark(q, 'narrow'), shut: (q) => eyesInDark(q, 'shut') },
  }),
  incense: piece({
    w: 120,
    h: 220,
    stand: 'floor',
    tones: ['teal', 'sand'],
    looks: { burning: (q) => incense(q, 'burning'), burnt: (q) => incense(q, 'burnt') },
  }),
  wreath: piece({ w: 200, h: 240, stand: 'floor', tones: ['yellow', 'violet'], looks: { fresh: wreath } }),
} as const;
