/** Fire, light and magic. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both, flame, glint, star } from './tale-parts';

/**
 * Draws fires, spells and magical objects as SVG strings and lists them in MAGIC, where a look
 * name selects a drawing. Bigger scenes are stacked from small builders: the bonfire reuses logs
 * and blaze, the circle places runes. What is joined later is painted on top, so light that should
 * seem to come from behind an object goes first. Most looks switch one flag that adds or drops
 * parts, while the outline of the object stays put.
 */
const { orange, yellow, ink, cream, grey, pink, sky, white, wood, red } = TONES;

/**
 * Three flames inside each other, from orange to pale yellow, all rooted at (0, 0), so scaling by
 * s makes them grow upwards from the foot. The lean moves the tips of the two outer ones and
 * leaves the core alone: with -6 the outer tip goes from x = 10 to 4.
 */
const blaze = (x: number, y: number, s: number, lean = 0): Svg =>
  at(
    x,
    y,
    glow(
      path(
        `M0 0C-34 0 -40 -30 -26 -52Q-22 -40 -14 -40C-18 -66 ${-4 + lean} -84 ${10 + lean} -98Q${8 + lean} -74 22 -58Q28 -62 28 -72C46 -44 38 0 0 0Z`,
        orange.dark,
      ) +
        path(`M0 0C-24 0 -28 -22 -18 -38Q-14 -30 -8 -32C-10 -50 0 -62 ${6 + lean} -72Q6 -52 16 -42Q30 -20 18 -6Q10 0 0 0Z`, yellow.dark) +
        path('M1 0C-13 0 -14 -16 -6 -28Q0 -36 3 -44Q6 -30 12 -22Q18 -6 1 0Z', yellow.light),
    ),
    s,
  );

/**
 * Two logs cross at 14 degrees either way. The sign s also puts the cut face on the end that tilts
 * down: 48 units out it drops about 11.6, from y = -12 almost to the ground. The stones are joined
 * last and so lie in front.
 */
const logs = (c: Ramp): Svg =>
  [-1, 1]
    .map((s) =>
      at(
        0,
        -12,
        box(-56, -9, 112, 18, c.base, 9) + box(-56, -9, 112, 6, c.light, 3) + dot(s * 48, 0, 9, c.dark) + dot(s * 48, 0, 4.4, TONES.wood.light),
        1,
        s * 14,
      ),
    )
    .join('') + times(5, (i) => oval(-56 + i * 28, 0, 16, 10, i % 2 ? TONES.grey.dark : TONES.grey.base));

/**
 * Three signs taken in turn, so six places show each one twice, on opposite sides of the circle.
 */
const rune = (i: number): Svg =>
  [line('M-5 -6L0 6L5 -6', '#ffffff', 3.4), line('M0 -7V7M-5 0H5', '#ffffff', 3.4), line('M-5 -5H5L-5 5H5', '#ffffff', 3.4)][i % 3] ?? '';

const circle = ({ a, b }: Brush, lit: boolean): Svg => {
  const [out, inside] = lit ? [a.light, b.light] : [a.dark, a.dark];
  // The triangles have their corners about 74 from the centre; squashed to .34 that is 25 high,
  // which matches the inner ring. The runes are 1.047 radians (60 degrees) apart, and the start of
  // 0.52 (30 degrees) puts them between the points of the star. Their radii of 88 and 30 keep them
  // between the two rings.
  const art =
    (lit ? `<ellipse rx="112" ry="40" fill="${a.base}" opacity=".3"/>` : '') +
    `<ellipse rx="100" ry="34" fill="none" stroke="${out}" stroke-width="7"/><ellipse rx="76" ry="25" fill="none" stroke="${out}" stroke-width="4"/>` +
    `<g transform="scale(1 .34)">${line('M0 -74L64 37H-64ZM0 74L64 -37H-64Z', inside, 6)}</g>` +
    times(6, (i) => at(Math.sin(i * 1.047 + 0.52) * 88, Math.cos(i * 1.047 + 0.52) * 30, lit ? rune(i) : '', 0.8));
  // The column of light and the sparkles lie under the circle, so its lines stay sharp.
  return (
    (lit
      ? path('M-92 -4L-70 -150H70L92 -4Q0 40 -92 -4Z', b.light, 'opacity=".22"') +
        glint(-50, -70, 13, '#ffffff') +
        glint(44, -110, 17, b.light) +
        glint(20, -46, 10, '#ffffff')
      : '') + (lit ? glow(art) : art)
  );
};

/** It says half past seven: whoever looks at it is early. */
const pocketWatch = ({ a, b }: Brush, open: boolean): Svg =>
  line('M0 0V92', a.dark, 5) +
  times(9, (i) => oval(0, 6 + i * 10, i % 2 ? 3 : 5.4, 5.4, i % 2 ? a.dark : a.light)) +
  box(-8, 88, 16, 16, a.dark, 4) +
  dot(3, 152, 50, a.deep) +
  dot(0, 150, 50, a.dark) +
  dot(-1, 149, 44, a.base) +
  (open
    ? dot(0, 150, 36, '#ffffff') +
      times(12, (i) => at(0, 150, box(-1.6, -33, 3.2, i % 3 ? 5 : 9, ink.base, 1), 1, i * 30)) +
      line('M0 150V177M0 150L-13 163', ink.deep, 5) +
      dot(0, 150, 4, b.base)
    : path('M0 116A34 34 0 0 1 30 166', 'none', `stroke="${a.light}" stroke-width="8" stroke-linecap="round"`) + at(0, 150, star(6, 22, 10, a.dark)));

const wisp = ({ a }: Brush, look: 'calm' | 'flaring'): Svg => {
  // Scales the flame alone. The face is added outside that scale and outside the glow, so it keeps
  // its size and its dark ink when the wisp flares.
  const s = look === 'flaring' ? 1.25 : 1;
  return (
    glow(
      at(
        0,
        6,
        dot(0, 0, 60, a.light, 'opacity=".25"') +
          path('M0 46C-42 46 -44 4 -26 -20Q-20 -10 -14 -12Q-22 -46 8 -70Q6 -44 22 -30Q28 -34 28 -44C48 -14 42 46 0 46Z', a.base) +
          path('M0 40C-26 40 -28 10 -14 -8Q-4 -20 2 -40Q8 -18 20 -6C32 14 24 40 0 40Z', a.light),
        s,
      ),
    ) +
    at(
      0,
      14,
      both(10, oval(0, 0, 5, look === 'flaring' ? 8 : 6, ink.deep)) +
        (look === 'flaring' ? oval(0, 15, 6, 7, ink.deep) : line('M-6 12Q0 17 6 12', ink.deep, 3.4)),
    )
  );
};

/**
 * Open and closed are two separate drawings. The cone of light starts at y = -40 and is painted
 * first, so the pages cover its foot. On the closed book the star is squashed to half its height,
 * to lie flat on the slanted cover.
 */
const spellBook = ({ a, b }: Brush, open: boolean): Svg =>
  open
    ? glow(path('M-70 -40L-104 -150H104L70 -40Z', b.light, 'opacity=".35"')) +
      shadow(210) +
      path('M-104 -44Q-52 -58 0 -42Q52 -58 104 -44V-4Q52 -16 0 0Q-52 -16 -104 -4Z', a.dark) +
      path('M-98 -50Q-50 -62 -2 -46V-8Q-50 -22 -98 -12Z', cream.light) +
      path('M98 -50Q50 -62 2 -46V-8Q50 -22 98 -12Z', cream.base) +
      line('M-82 -42Q-50 -48 -18 -38M-82 -30Q-50 -36 -26 -29M82 -42Q50 -48 18 -38', grey.base, 4) +
      at(50, -26, star(5, 10, 4, b.dark)) +
      glow(glint(-44, -92, 21, yellow.base) + glint(34, -112, 28, yellow.light) + glint(66, -74, 14, pink.base) + glint(-4, -136, 13, '#ffffff'))
    : shadow(140) +
      box(-58, -22, 124, 18, cream.dark, 4) +
      path('M-64 -22L-44 -52H76L64 -22Z', a.dark) +
      path('M-64 -22L-44 -52H70L54 -26Z', a.base) +
      box(-66, -26, 132, 9, a.dark, 4) +
      box(-66, -9, 132, 8, a.dark, 4) +
      at(6, -38, `<g transform="scale(1 .5)">${star(5, 24, 11, b.base)}</g>`) +
      box(40, -27, 14, 24, b.base, 4);

const potion = ({ a, b }: Brush, look: 'full' | 'fizzing' | 'empty'): Svg => {
  // T mirrors the control point before it, so the right half of the bottom also shapes the left
  // half. The dark liquid repeats this same bottom curve and must be changed along with it.
  const flask = 'M-15 -116H15V-82Q48 -68 48 -36Q48 -4 0 -4T-48 -36Q-48 -68 -15 -82Z';
  // Glass first, then the liquid, then the pale reflection, so that the shine lies over both. The
  // cork belongs to the full look; without it the neck is free for the bubbles of the fizzing one.
  // An empty flask keeps a small puddle.
  return (
    shadow(100) +
    path(flask, sky.light) +
    (look === 'empty'
      ? oval(0, -12, 24, 5, a.base)
      : path('M-43 -56Q-20 -64 0 -56T43 -56Q48 -46 48 -36Q48 -4 0 -4T-48 -36Q-48 -46 -43 -56Z', a.dark) +
        path('M-43 -56Q-20 -64 0 -56T36 -57Q38 -14 -4 -10Q-46 -10 -46 -36Q-46 -46 -43 -56Z', a.base) +
        dot(-16, -34, 6, a.light) +
        dot(8, -24, 4, a.light) +
        dot(14, -42, 5, a.light)) +
    path('M-36 -40Q-36 -62 -12 -74V-108H-4V-70Q-24 -60 -26 -38Q-32 -32 -36 -40Z', '#ffffff', 'opacity=".7"') +
    box(-20, -124, 40, 12, white.dark, 6) +
    (look === 'full' ? box(-13, -144, 26, 24, wood.base, 6) + box(-13, -144, 10, 24, wood.light, 4) : '') +
    (look === 'fizzing'
      ? dot(-10, -134, 9, a.light) +
        dot(12, -146, 12, a.base) +
        dot(-8, -164, 7, a.base) +
        dot(14, -174, 5, a.light) +
        glow(glint(36, -170, 15, b.base))
      : '')
  );
};

/**
 * The flames come first, so that the legs and the belly stand in front of them. Cold, the same
 * surface oval turns to ink and the bubbles are dropped.
 */
const cauldron = ({ a, b }: Brush, hot: boolean): Svg =>
  shadow(170) +
  (hot ? flame(-34, 4, 0.9) + flame(34, 4, 0.9) + flame(0, 4, 1.1) : '') +
  both(50, line('M0 -26L-14 -4', a.deep, 13)) +
  path('M-84 -96Q-96 -18 0 -14Q96 -18 84 -96Z', a.deep) +
  path('M-82 -94Q-92 -24 -8 -20Q60 -24 64 -94Z', a.dark) +
  path('M-70 -70Q-70 -36 -40 -30Q-54 -48 -54 -74Z', a.light) +
  oval(0, -98, 92, 20, a.base) +
  oval(0, -100, 76, 13, hot ? b.base : ink.deep) +
  (hot
    ? dot(-34, -106, 13, b.light) +
      dot(12, -110, 17, b.base) +
      dot(8, -114, 5, '#ffffff') +
      dot(44, -104, 9, b.light) +
      dot(-10, -138, 8, b.base) +
      dot(26, -150, 6, b.light)
    : '');

/**
 * The names in lamp.on must match keys of looks, here burning. The brim of the cauldron repeats
 * the y of -100 and the 13 of its surface oval, so move them together.
 */
export const MAGIC = {
  bonfire: piece({
    w: 140,
    h: 150,
    stand: 'floor',
    tones: ['walnut', 'orange'],
    lamp: { y: -60, r: 330, on: ['burning'] },
    looks: {
      // The two side flames lean apart and are painted before the big one, which stands in front.
      // Sparks pair up two lists by index: the first is at (-34, -112).
      burning: ({ a }) =>
        shadow(150) +
        logs(a) +
        blaze(-24, -16, 0.86, -6) +
        blaze(26, -16, 0.8, 6) +
        blaze(0, -12, 1.26) +
        times(3, (i) => glow(dot([-34, 30, 8][i] ?? 0, [-112, -118, -142][i] ?? 0, 3.6, yellow.base))),
      embers: ({ a }) =>
        shadow(150) +
        logs(a) +
        glow(oval(0, -16, 34, 9, red.base) + dot(-14, -18, 5, yellow.base) + dot(12, -16, 6, yellow.dark)) +
        line('M-6 -34q-16 -20 0 -36t2 -34M18 -32q12 -14 2 -28', white.dark, 7, 'opacity=".8"'),
      // The same pile again at 0.6 of its size and 10 higher makes a second layer, stones
      // included.
      unlit: ({ a }) => shadow(150) + logs(a) + at(0, -10, logs(a), 0.6),
    },
  }),
  magicCircle: piece({
    w: 220,
    h: 80,
    stand: 'flat',
    tones: ['violet', 'yellow'],
    looks: { glowing: (q) => circle(q, true), drawn: (q) => circle(q, false) },
  }),
  /** Light from above: a lamp, a saucer, a lucky find. Its foot is on the ground. */
  beam: piece({
    w: 200,
    h: 320,
    stand: 'floor',
    tones: ['yellow', 'white'],
    looks: {
      // Two see-through cones and a pool overlap, so the middle is brightest. At w = 200 the outer
      // cone widens from 28 to 100 either side, the inner one to 52.
      on: ({ a, w, h }) =>
        glow(
          path(`M-28 ${-h}H28L${w / 2} -14Q0 22 ${-w / 2} -14Z`, a.base, 'opacity=".3"') +
            path(`M-14 ${-h}H14L${w * 0.26} -8Q0 10 ${-w * 0.26} -8Z`, a.light, 'opacity=".5"') +
            oval(0, -12, w / 2, 22, a.light, 'opacity=".65"'),
        ),
      thin: ({ a, h }) => glow(path(`M-8 ${-h}H8L26 -10Q0 4 -26 -10Z`, a.base, 'opacity=".5"') + oval(0, -10, 26, 7, a.light, 'opacity=".8"')),
    },
  }),
  rays: piece({
    w: 260,
    h: 260,
    stand: 'wall',
    tones: ['yellow', 'white'],
    looks: {
      // Twelve rays at 30 degrees fill the turn. Near the centre they overlap and would show
      // through each other, so the solid discs cover that part.
      wide: ({ a }) =>
        glow(
          times(12, (i) => at(0, 0, path('M-6 0L-20 -126H20L6 0Z', a.light, 'opacity=".75"'), 1, i * 30)) +
            dot(0, 0, 52, a.light) +
            dot(0, 0, 36, '#ffffff'),
        ),
    },
  }),
  wisp: piece({
    w: 120,
    h: 160,
    stand: 'wall',
    tones: ['sky', 'white'],
    looks: { calm: (q) => wisp(q, 'calm'), flaring: (q) => wisp(q, 'flaring') },
  }),
  /** Swings from (0, 0). */
  pocketWatch: piece({
    w: 110,
    h: 204,
    stand: 'ceiling',
    tones: ['yellow', 'red'],
    looks: { open: (q) => pocketWatch(q, true), closed: (q) => pocketWatch(q, false) },
  }),
  spellBook: piece({
    w: 210,
    h: 160,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: { closed: (q) => spellBook(q, false), open: (q) => spellBook(q, true) },
  }),
  potion: piece({
    w: 110,
    h: 190,
    stand: 'floor',
    tones: ['violet', 'pink'],
    looks: { full: (q) => potion(q, 'full'), fizzing: (q) => potion(q, 'fizzing'), empty: (q) => potion(q, 'empty') },
  }),
  cauldron: piece({
    w: 190,
    h: 160,
    stand: 'floor',
    tones: ['ink', 'lime'],
    brim: { half: 78, y: -100, dip: 13 },
    looks: { bubbling: (q) => cauldron(q, true), cold: (q) => cauldron(q, false) },
  }),
} as const;
