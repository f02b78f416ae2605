/** Telephones and computers, and what is on their screens. The blank looks are for words that the engine writes. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { coin, figures, ink, looksOf, scribble, steel, tickMark } from './home-parts';

/**
 * Screen art is centred on (0, 0), so it spans x -42 to 42 and y -86 to 86. Many drawings below
 * write those numbers out instead of using W and H, so a change of size here means going through
 * them too.
 */
const W = 84;
const H = 172;
/** A telephone of its own, upright; the screen is 84 by 172 around (0, 0). */
const phone = ({ a }: Brush, screen: Svg, glass = ''): Svg =>
  box(-W / 2 - 8, -H - 16, W + 16, H + 16, a.dark, 20) +
  box(-W / 2 - 8, -H - 16, W + 12, H + 13, a.base, 19) +
  at(0, -H / 2 - 8, clip(box(-W / 2, -H / 2, W, H, '#fff', 13), glow(box(-W / 2, -H / 2, W, H, '#241a45') + screen)) + glass) +
  box(-13, -H - 2, 26, 8, a.dark, 4);

/**
 * Covers the whole glass. A screen that starts with it hides the dark backing that phone paints
 * underneath; the ones that do not, such as off and lowBattery, show that backing as their
 * background.
 */
const fill = (colour: string): Svg => box(-W / 2, -H / 2, W, H, colour);
/**
 * A white disc leaves a ring 4 wide around a clipped portrait. With r 27 the clip has radius 23,
 * the head radius is about 9.7, and the shoulders are centred about 22 below the middle, so the
 * clip cuts them off along the circle. The fill is far larger than the portrait and serves as its
 * backdrop, which holds only while the disc stays within the glass.
 */
const face = (y: number, r: number, c = TONES.coral): Svg =>
  dot(0, y, r, '#ffffff') +
  clip(dot(0, y, r - 4, '#fff'), fill(c.light) + dot(0, y - r * 0.14, r * 0.36, c.deep) + oval(0, y + r * 0.82, r * 0.66, r * 0.5, c.deep));
/**
 * The turn applies to the handset alone, since the round button looks the same at any angle.
 * Callers pass 0 for the green button and 135 for the red one, which tips the same handset over.
 */
const receiver = (x: number, y: number, colour: string, turn: number): Svg =>
  dot(x, y, 16, colour) + at(x, y, line('M-6 -4q0 10 10 10', '#ffffff', 5) + dot(-6, -5, 3.6, '#ffffff') + dot(5, 6, 3.6, '#ffffff'), 1, turn);
/**
 * A bubble is 10 + 9n high for n lines, so 19 for one and 28 for two. Callers place the bubbles by
 * hand: one at y -52 with two lines ends at -24, and the next starts at -14. Adding a line means
 * moving what comes below it.
 */
const talk = (y: number, w: number, mine: boolean, n: number): Svg => {
  // Both sides keep a margin of 8. Incoming bubbles start at x -34; a bubble of one's own ends at
  // 34, so with a width of 44 it starts at -10.
  const x = mine ? W / 2 - 8 - w : -W / 2 + 8;
  return (
    box(x, y, w, 10 + n * 9, mine ? '#8be07a' : '#ffffff', 7) + scribble(x + 8, y + 10, w - 16, n, 9, mine ? TONES.green.deep : steel.light, 3.5)
  );
};
/**
 * Handed to phone as glass, which is added after the clipped and glowing screen. Nothing trims
 * these lines, so their points have to stay within the 84 by 172 themselves.
 */
const cracks = line(
  'M10 -20L-34 -70M10 -20L42 -60M10 -20L36 70M10 -20L-42 20M10 -20L-10 86M-14 -46l6 34 26 12 20 -20M-20 6l18 34 30 -6',
  '#ffffff',
  2.6,
  'opacity=".9"',
);

/**
 * The roads run out to x 50 and the pin's right side to 48, past the glass at 42, and rely on
 * phone's clip to trim them. The route ends at (30, 30), just under the pin's tip at (30, 26).
 */
const MAP =
  fill('#d9f2c8') +
  line('M-50 -40L50 -10M-10 -90V90M-50 50L50 30', '#ffffff', 13) +
  box(10, -70, 26, 30, '#a5dd8c', 4) +
  box(-38, -4, 20, 26, '#8fd0f5', 4) +
  line('M-10 70V36L30 30', TONES.blue.base, 6) +
  path('M30 26q-18 -20 -18 -32a18 18 0 0 1 36 0q0 12 -18 32Z', TONES.red.base) +
  dot(30, -7, 7, '#ffffff');

/**
 * These strings are built once, while the module loads, so the helpers and MAP must be defined
 * above. On the home screen the tile colour is (i * 2 + k) % 5: one step down adds 1 and one step
 * across adds 2, so neighbours never share a colour. The index cannot leave the list, and the
 * fallback there is only for the type checker. In shopping, i * 2 + k fills the left column with
 * the first two goods and the right column with the last two.
 */
const SCREENS = {
  off: path('M-42 40L14 -86H36L-42 88Z', '#ffffff', 'opacity=".1"'),
  home:
    fill('#6db8ff') +
    times(3, (i) =>
      times(4, (k) =>
        box(-34 + i * 25, -54 + k * 27, 19, 19, [TONES.red, TONES.yellow, TONES.green, TONES.violet, TONES.orange][(i * 2 + k) % 5]?.base ?? '', 6),
      ),
    ) +
    box(-38, 58, 76, 22, '#ffffff', 9, 'opacity=".5"'),
  ringing:
    fill('#3d2f73') +
    face(-30, 27) +
    scribble(-18, 12, 36, 1, 9, '#ffffff', 5) +
    receiver(-22, 56, TONES.red.base, 135) +
    receiver(22, 56, TONES.green.base, 0),
  talking:
    fill('#2f6b5c') +
    face(-38, 24, TONES.sky) +
    line('M-24 14v-8M-12 18v-16M0 22v-24M12 18v-16M24 14v-8', '#ffffff', 5) +
    receiver(0, 56, TONES.red.base, 135),
  chat:
    fill('#efe9f8') +
    box(-42, -86, 84, 24, ink.base) +
    scribble(-18, -71, 36, 1, 9, '#ffffff', 5) +
    talk(-52, 52, false, 2) +
    talk(-14, 44, true, 1) +
    talk(14, 56, false, 2) +
    talk(52, 38, true, 1),
  money:
    fill('#ffffff') +
    box(-42, -86, 84, 74, TONES.green.dark) +
    dot(0, -52, 19, '#ffffff') +
    tickMark(0, -52, 20, TONES.green.dark, 6) +
    figures(0, 16, 24, '¥99', ink.base, 4.5) +
    box(-28, 50, 56, 20, TONES.green.base, 10),
  code:
    fill('#ffffff') +
    box(-42, -86, 84, 28, TONES.blue.base) +
    [
      [-30, -40],
      [10, -40],
      [-30, 0],
    ]
      .map(([x = 0, y = 0]) => box(x, y, 20, 20, ink.deep, 2) + box(x + 4, y + 4, 12, 12, '#ffffff') + box(x + 7, y + 7, 6, 6, ink.deep))
      .join('') +
    times(13, (i) =>
      box(-30 + ((i * 17) % 11) * 5.5, -40 + ((i * 23) % 12) * 5, 5, 5, (i * 17) % 11 > 3 && (i * 23) % 12 > 3 ? ink.deep : '#ffffff'),
    ) +
    scribble(-24, 48, 48, 2, 12),
  map: MAP,
  photo:
    fill('#97d8ff') +
    dot(24, -50, 12, '#ffd84f') +
    path('M-50 20L-14 -22L12 12L24 0L50 30V50H-50Z', TONES.teal.base) +
    box(-42, 40, 84, 50, '#241a45') +
    dot(0, 62, 15, '#ffffff') +
    dot(0, 62, 11, TONES.red.base),
  alarm: fill('#ff9f43') + figures(0, -50, 22, '7:00', '#ffffff', 4.5) + at(0, 2, prop('alarm-clock', 54)) + box(-28, 50, 56, 20, '#ffffff', 10),
  missed:
    fill('#6b4fa8') +
    figures(0, -54, 17, '22:47', '#ffffff', 3.6) +
    times(
      3,
      (i) =>
        box(-36, -32 + i * 30, 72, 25, '#ffffff', 7) +
        at(-22, -19 + i * 30, receiver(0, 0, TONES.red.base, 135), 0.56) +
        scribble(-6, -23 + i * 30, 34, 2, 9, steel.base, 3.5),
    ),
  lowBattery:
    box(-24, -22, 46, 30, '#ffffff', 6) +
    box(-20, -18, 38, 22, '#241a45', 4) +
    box(22, -13, 6, 12, '#ffffff', 3) +
    box(-18, -16, 8, 18, TONES.red.base, 2) +
    figures(0, 38, 22, '1%', TONES.red.base, 3),
  shopping:
    fill('#fff3e0') +
    box(-42, -86, 84, 24, TONES.orange.base) +
    times(2, (i) =>
      times(
        2,
        (k) =>
          box(-36 + i * 38, -54 + k * 54, 34, 48, '#ffffff', 6) +
          at(-19 + i * 38, -36 + k * 54, prop((['lipstick', 'handbag', 'high-heeled-shoe', 'dress'] as const)[i * 2 + k] ?? 'dress', 28)) +
          figures(-19 + i * 38, -14 + k * 54, 8, '¥99', TONES.red.base, 1.8),
      ),
    ) +
    box(-42, 60, 84, 26, TONES.red.base),
  game:
    fill('#4f82f4') +
    times(3, (i) =>
      times(4, (k) => dot(-24 + i * 24, -50 + k * 26, 10, [TONES.red, TONES.yellow, TONES.lime, TONES.pink][(i * 3 + k * 2) % 4]?.base ?? '')),
    ) +
    box(-30, 58, 60, 12, '#ffffff', 6) +
    box(-30, 58, 42, 12, TONES.yellow.base, 6),
  blank: fill('#ffffff') + box(-42, -86, 84, 24, ink.light),
};

/** A computer's picture, 160 by 100 around (0, 0). */
const wide = (colour: string): Svg => box(-80, -50, 160, 100, colour);
/**
 * Each picture starts with wide, because laptop and computer put no backing of their own behind
 * it. In work, (i + k) % 4 is 0 for the first cell and for those whose indexes add up to 4, which
 * makes a diagonal of mint cells. In cameras, i % 2 picks left or right and i > 1 the lower row,
 * so the ghost at i 2 is at the bottom left.
 */
const DESKTOPS = {
  off: wide('#2d1e48') + path('M-70 50L-10 -50H16L-44 50Z', '#ffffff', 'opacity=".1"'),
  work:
    wide('#ffffff') +
    box(-80, -50, 160, 15, TONES.green.dark) +
    times(4, (i) => times(5, (k) => box(-72 + k * 30, -28 + i * 18, 26, 14, (i + k) % 4 ? '#e6ddf2' : TONES.mint.base, 2))),
  game:
    wide('#6fc8ff') +
    path('M-80 20h50v-16h40v16h30v-26h40V50H-80Z', TONES.lime.dark) +
    path('M-80 20h50v-16h40v16h30v-26h40v7H50v26H10V13h-30v16h-60Z', TONES.lime.light) +
    coin(-10, -18, 9) +
    coin(14, -18, 9) +
    at(-52, 4, prop('t-rex', 34)) +
    figures(46, -34, 14, '950', '#ffffff', 3),
  film:
    wide('#1f1438') +
    box(-80, -34, 160, 68, '#ff9db4') +
    at(-20, 4, prop('couch-and-lamp', 54)) +
    at(32, 4, prop('two-hearts', 44)) +
    box(-70, 40, 140, 5, steel.base, 2) +
    box(-70, 40, 60, 5, TONES.red.base, 2),
  error: wide('#3f63d8') + figures(-48, -20, 26, '?!', '#ffffff', 5) + scribble(-56, 12, 110, 3, 13, '#ffffff', 5),
  cameras:
    wide('#1f1438') +
    times(4, (i) =>
      at(
        i % 2 ? 39 : -39,
        i > 1 ? 24 : -24,
        box(-36, -22, 72, 44, ['#3f7c70', '#4c5f9c', '#6b4f86', '#3f7c70'][i] ?? '', 3) +
          (i === 2
            ? at(0, 2, prop('ghost', 34))
            : path('M-36 22l20 -16h32l20 16Z', '#ffffff', 'opacity=".22"') + box(-8, -14, 16, 20, '#ffffff', 2, 'opacity=".22"')) +
          dot(29, -16, 3, TONES.red.base),
      ),
    ),
  shares:
    wide('#241a45') +
    line('M-68 -30L-40 -14L-20 -24L6 8L26 0L64 36', TONES.green.base, 7) +
    path('M70 42l-20 0 16 -18Z', TONES.green.base) +
    scribble(-66, 30, 50, 2, 12, ink.light),
};

/**
 * The 160 by 100 picture is enlarged by 1.04 to 166.4 by 104, slightly more than the 164 by 102
 * clip, so no gap shows at the edges. A larger clip needs a larger factor.
 */
const laptop = ({ a }: Brush, screen: Svg): Svg =>
  box(-92, -128, 184, 120, a.dark, 11) +
  at(0, -68, clip(box(-82, -51, 164, 102, '#fff', 4), at(0, 0, glow(screen), 1.04))) +
  path('M-96 -14H96L112 -4q2 4 -4 4H-108q-6 0 -4 -4Z', a.light) +
  path('M-112 -4H112q2 6 -6 6H-106q-8 0 -6 -6Z', a.deep) +
  box(-22, -12, 44, 6, a.base, 3);

/**
 * Here the factor 1.09 gives 174.4 by 109 against a clip of 174 by 104, so about 2.5 is lost at
 * the top and bottom; keep desktop art away from those edges. The stand is painted before the
 * monitor, which covers the stand's top.
 */
const computer = ({ a, b }: Brush, screen: Svg): Svg =>
  shadow(200) +
  path('M-18 -44h36l6 36h-48Z', a.base) +
  oval(0, -8, 50, 9, a.dark) +
  box(-96, -164, 192, 126, b.dark, 12) +
  at(0, -104, clip(box(-87, -52, 174, 104, '#fff', 5), at(0, 0, glow(screen), 1.09))) +
  dot(0, -45, 3, TONES.green.base);

/**
 * The phone looks go through a wrapper that passes on just the brush and the screen, so no further
 * argument can land in glass. Only cracked fills it, over the home screen. The laptop and computer
 * share the same desktops, so a picture added there has to suit both.
 */
export const TELEPHONES = {
  phone: piece({
    w: 100,
    h: 188,
    stand: 'floor',
    tones: ['ink', 'red'],
    looks: { ...looksOf(SCREENS, (q, screen) => phone(q, screen)), cracked: (q) => phone(q, SCREENS.home, cracks) },
  }),
  laptop: piece({
    w: 224,
    h: 130,
    stand: 'floor',
    tones: ['grey', 'ink'],
    looks: {
      ...looksOf(DESKTOPS, laptop),
      // Drawn on its own, without laptop, since there is no screen to show; the lid's lower 2
      // units are covered by the base.
      shut: ({ a }) => box(-104, -18, 208, 12, a.light, 5) + box(-104, -8, 208, 8, a.dark, 4) + oval(0, -12, 12, 2.4, a.base),
    },
  }),
  computer: piece({ w: 192, h: 166, stand: 'floor', tones: ['grey', 'ink'], looks: looksOf(DESKTOPS, computer) }),
} as const;
