/** A home on a morning on which nobody looks at the calendar. */

import { picture, pictureNamed, thingPicture } from 'art';
import type { Held } from 'art/figure/types';
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { drop, twinkle } from 'art/things/home-parts';
import type { Picture } from 'engine';

const { white, wood, walnut, mint, grey, ink, yellow, red, sky, cream, sand, blue, green, orange, pink, violet } = TONES;

const BITE = 'M14 0L19 5L13 10L19 16L13 21L18 27L14 32';
/** What is left of it in the sofa, bitten off towards us. It has a rim all round: the floor is as brown. */
export const biscuit: Held = {
  art: cut(`${BITE}H36V0Z`, dot(16, 16, 16, walnut.dark) + at(16, 16, prop('cookie', 31)) + line(BITE, walnut.dark, 3)),
  size: 104,
  grip: [32, 12],
};

/** Fingertips need so much. */
const TIP = 100;
/** Narrow things are as easy to take as large ones. */
const handy = (one: Picture): Picture => {
  const draw = (): Svg => {
    const { x, y, w, h } = one.frame;
    const [left, top] = [Math.max(0, TIP - w) / 2, Math.max(0, TIP - h) / 2];
    return one.svg() + box(x - left, y - top, w + 2 * left, h + 2 * top, '#ffffff', 0, 'opacity="0"');
  };
  return pictureNamed(`handy ${one.name}`, draw);
};

const hob = (x: number): Svg => oval(x, -18, 44, 9, ink.deep) + oval(x, -18, 34, 6, red.dark) + oval(x, -18, 24, 4, ink.deep);
/** One sees over its worktop, and into its open shelf; (0, 0) is the front edge at the wall. */
export const stove = picture(
  oval(130, 158, 146, 14, ROLE.shade, 'opacity=".2"') +
    box(0, 8, 256, 150, mint.deep, 6) +
    box(0, 8, 246, 146, mint.dark, 6) +
    box(10, 26, 224, 112, ROLE.inside, 8) +
    box(10, 124, 224, 14, mint.deep, 4) +
    box(0, 138, 246, 16, mint.base, 4) +
    path('M0 -38H246L262 2H0Z', sand.light) +
    path('M0 2H262V14H0Z', sand.dark) +
    hob(48) +
    hob(138),
);

/** For the right foot; nobody has ever found two of a kind. */
export const greenSock = picture(at(0, 0, path('M-9 1H9C12 3 22 1 22 9Q22 13 17 13H-8C-13 13 -12 6 -9 1Z', green.base), [0.9, 1.25]));

/** Slept in for three days. */
export const nest = picture(
  path(
    'M-58 8C-70 -4 -62 -18 -54 -18C-66 -34 -46 -44 -38 -36C-40 -56 -16 -58 -12 -44C-6 -60 18 -60 18 -42C28 -56 46 -44 40 -34C56 -42 66 -24 54 -18C66 -14 68 4 56 8Q0 -14 -58 8Z',
    ink.deep,
  ) +
    line('M-44 -8Q-30 -30 -10 -20M-20 -6Q4 -34 26 -18M10 -10Q30 -26 46 -10', ink.dark, 5) +
    line('M-50 -28L-66 -46M-58 -37l-2 -12M40 -38L52 -56', wood.dark, 4) +
    path('M-60 -48q-10 -4 -12 4q8 4 12 -4Z', green.base),
);
export const glint = picture(twinkle(0, 0, 26, '#ffffff') + twinkle(0, 0, 18, yellow.light));

const sock = ({ base, dark, light }: typeof red): Svg =>
  path('M-13 -62H17v34l24 14q10 8 3 18 -8 8 -22 2L-4 -12q-9 -6 -9 -14Z', dark) +
  path('M-13 -62H10v34l22 16q7 6 1 14 -8 4 -16 0L-4 -14q-9 -6 -9 -14Z', base) +
  box(-15, -64, 34, 12, light, 5);
export const socks = picture(at(-20, -4, sock(red), 1, 8) + at(16, 2, sock(green), 1, -6));

const SHIRT = 'M-20 -34Q0 -26 20 -34L50 -20L68 12L46 24L38 8V44H-38V8L-46 24L-68 12L-50 -20Z';
/** With a hollow in the shape of a cat. */
export const shirt = picture(
  at(0, 4, path(SHIRT, pink.dark)) +
    path(SHIRT, pink.base) +
    path('M-20 -34Q0 -26 20 -34L13 -18L0 -26L-13 -18Z', '#ffffff') +
    [-14, 0].map((y) => dot(0, y, 3.4, '#ffffff')).join('') +
    path('M-32 38Q-36 16 -18 12L-17 2L-8 9Q4 6 18 14Q36 22 32 38Z', pink.dark) +
    line('M32 34Q46 30 38 18', pink.dark, 6),
);

export const trousers = picture(
  path('M-36 0H36L44 96H8L0 34L-8 96H-44Z', blue.deep) +
    path('M-36 0H26L32 96H8L0 30L-8 96H-44Z', blue.dark) +
    box(-38, -4, 76, 13, walnut.dark, 4) +
    box(-8, -6, 16, 17, yellow.base, 3) +
    box(-3, -1, 6, 7, walnut.dark, 1),
);
/** Somebody lies on the rest of them. */
export const leg = picture(path('M-16 -8Q0 -16 16 -8L20 44Q4 50 -10 44Z', blue.deep) + path('M-16 -8Q0 -16 10 -10L12 44Q0 48 -10 44Z', blue.dark));
/** Upside down, as a hat. */
export const onHead = picture(
  path('M-58 18H58L54 -40Q0 -64 -54 -40Z', blue.dark) +
    pair(
      path('M2 -40Q40 -78 76 -52Q96 -36 98 6L104 96H60L56 8Q48 -20 2 -16Z', blue.deep) +
        path('M2 -44Q40 -80 72 -54Q90 -38 92 6L97 96H60L56 4Q48 -24 2 -20Z', blue.dark) +
        box(58, 84, 45, 14, blue.base, 3),
    ) +
    box(-62, 12, 124, 16, walnut.dark, 5) +
    box(-10, 9, 20, 22, yellow.base, 4) +
    box(-4, 15, 8, 10, walnut.dark, 1),
);

const key = (c: typeof yellow, turn: number): Svg =>
  at(
    0,
    0,
    dot(0, 24, 13, c.dark) +
      dot(-1, 23, 11, c.base) +
      dot(0, 20, 4, ROLE.inside) +
      box(-4, 34, 8, 34, c.base, 2) +
      box(2, 52, 11, 6, c.dark, 1) +
      box(2, 61, 9, 6, c.dark, 1),
    1,
    turn,
  );
/** They hang from their ring. */
export const keys = picture(key(grey, 26) + key(yellow, -22) + key(orange, 2) + line('M15 4A15 15 0 1 1 -15 4A15 15 0 1 1 15 4', grey.dark, 6));

const goji = (x: number, y: number): Svg => oval(x, y, 7, 5, red.dark) + oval(x - 1, y - 1, 5, 3.4, red.base);
export const jar = picture(
  path('M-34 -64H34L38 -52V-8Q38 0 30 0H-30Q-38 0 -38 -8V-52Z', sky.light) +
    path('M-34 -40H34V-10Q34 -4 28 -4H-28Q-34 -4 -34 -10Z', red.dark) +
    times(12, (i) => goji(-26 + (i % 4) * 17 + (i > 3 && i < 8 ? 4 : 0), -34 + Math.floor(i / 4) * 12)) +
    box(-36, -78, 72, 17, wood.dark, 5) +
    box(-36, -78, 72, 11, wood.base, 5) +
    box(-22, -58, 9, 46, '#ffffff', 4, 'opacity=".7"'),
);
const friedEgg = picture(
  path(
    'M-42 2C-46 -16 -26 -14 -20 -24C-10 -36 12 -30 18 -24C30 -22 48 -16 42 2C40 16 20 10 8 18C-4 24 -18 14 -26 14C-36 16 -40 12 -42 2Z',
    white.dark,
  ) +
    path(
      'M-42 -2C-46 -18 -26 -18 -20 -28C-10 -40 12 -34 18 -28C30 -26 48 -20 42 -2C40 10 20 6 8 13C-4 19 -18 10 -26 10C-36 12 -40 8 -42 -2Z',
      '#ffffff',
    ) +
    dot(0, -8, 15, yellow.dark) +
    dot(0, -10, 14, yellow.base) +
    oval(-5, -15, 5, 3.4, '#ffffff'),
);
/** Seen from above its edge, with its handle to the right. */
export const pan = picture(
  line('M34 -10L62 -22', ink.dark, 10) +
    path('M-44 -18H44Q42 6 26 6H-26Q-42 6 -44 -18Z', ink.deep) +
    oval(0, -18, 44, 12, grey.deep) +
    oval(0, -17, 37, 9, ink.deep),
);

export const hook = picture(
  box(-62, -22, 124, 20, wood.dark, 8) +
    box(-62, -22, 124, 14, wood.base, 8) +
    [-40, 0, 40].map((x) => line(`M${x} -8v10q0 8 8 6`, grey.dark, 7)).join(''),
);
/** Nobody has looked at it all morning, and it still shows yesterday. */
const leaf = (art: Svg): Svg => box(-58, -62, 116, 120, '#ffffff', 8) + path('M-58 -54Q-58 -62 -50 -62H50Q58 -62 58 -54V-30H-58Z', red.base) + art;
const rings: Svg = pair(box(20, -72, 9, 22, grey.dark, 4));
export const saturday = picture(
  at(4, 5, box(-58, -62, 116, 124, ROLE.shade, 8, 'opacity=".2"')) +
    box(-58, -62, 116, 124, cream.dark, 8) +
    leaf(write(0, -2, '星期六', { size: 36, fill: red.dark }) + at(0, 36, prop('sun-with-face', 40))) +
    rings,
);
export const friday = picture(leaf(write(0, -2, '星期五', { size: 36, fill: ink.base }) + at(0, 36, prop('briefcase', 36))) + rings);

/** It closes around whoever changes clothes; (0, 0) is the middle of its rail. */
export const booth = picture(
  path(`M-86 0H86L92 262${'q-13 14 -26.3 0'.repeat(7)}Z`, yellow.dark) +
    times(7, (i) => path(`M${-84 + i * 24.6} 4h13L${-76 + i * 24.4} 262h-14Z`, i % 2 ? yellow.light : yellow.base)) +
    at(0, 120, prop('star', 84)) +
    box(-98, -12, 196, 16, wood.dark, 8) +
    box(-98, -12, 196, 9, wood.light, 6) +
    pair(dot(98, -4, 11, wood.dark)),
);

export const snore = picture(line('M-14 16h20l-20 22h20', violet.dark, 7) + line('M14 -18h14l-14 16h14', violet.base, 6));
/** From an eye outwards, for somebody who has lost his last egg. */
export const fountain = picture(
  line('M0 0Q26 -62 64 -10', sky.dark, 12) + line('M0 -2Q26 -62 62 -14', sky.base, 6) + drop(74, 12, 9) + drop(58, 26, 7) + drop(84, 38, 6),
);
/** Out of a whirl of cushions. */
export const legs = picture(
  line('M-12 0L-26 -44M14 0L36 -38', blue.base, 20) +
    at(-30, -52, oval(0, 0, 18, 11, red.base), 1, -30) +
    at(42, -46, oval(0, 0, 18, 11, red.base), 1, 36),
);
export const cushion = picture(
  path('M-40 -28Q0 -36 40 -28Q48 0 40 28Q0 36 -40 28Q-48 0 -40 -28Z', orange.dark) +
    path('M-40 -30Q0 -38 38 -30Q45 -2 38 24Q0 32 -40 24Q-47 -2 -40 -30Z', orange.base) +
    dot(0, -2, 6, orange.deep),
);
export const paw = picture(
  line('M0 0Q-4 -30 -30 -44', orange.base, 26) +
    dot(-36, -48, 20, cream.light) +
    dot(-34, -43, 7, pink.base) +
    [-47, -39, -29].map((x, i) => dot(x, [-54, -61, -61][i] ?? 0, 4, pink.base)).join(''),
);
export const feather = picture(
  path('M-34 38C-40 4 -10 -44 38 -42C42 -14 24 2 22 6L14 4L16 14C6 28 -12 34 -34 38Z', sky.dark) +
    path('M-34 38C-40 4 -10 -44 38 -42C22 -24 0 0 -34 38Z', sky.light) +
    line('M-42 48Q-10 4 34 -38', '#ffffff', 4),
);

const glasses = picture(prop('glasses', 104));
/** It hangs from its handle. */
export const briefcase = pictureNamed('hanging briefcase', () => at(0, 92, thingPicture('briefcase', { look: 'shut' }).svg()));

/** It hangs open, and shows who has worked in it lately. */
export const emptyCase = picture(
  line('M-22 16v-10q0 -4 4 -4h36q4 0 4 4v10', walnut.deep, 9) +
    box(-66, 14, 132, 76, walnut.dark, 10) +
    box(-57, 23, 114, 62, ink.deep, 6) +
    at(-22, 54, prop('spider-web', 62)) +
    at(28, 52, prop('fly', 36)) +
    path('M-66 88H66L74 126Q74 134 66 134H-66Q-74 134 -74 126Z', walnut.base) +
    box(-12, 116, 24, 18, yellow.base, 4),
);

const PUFFS = [
  [-44, -26, 36],
  [4, -36, 38],
  [46, -22, 34],
  [62, 8, 30],
  [40, 32, 32],
  [-4, 36, 34],
  [-46, 28, 34],
  [-66, 2, 30],
  [0, 0, 50],
  [64, 64, 14],
  [84, 86, 8],
] as const;
const puffs = (fill: string, more: number): Svg => PUFFS.map(([x, y, r]) => dot(x, y, r + more, fill)).join('');
/** Where the thoughts of a sleeper go. */
export const cloud = picture(puffs(violet.base, 5) + puffs('#ffffff', 0) + oval(-2, 2, 74, 50, sky.light, 'opacity=".7"'));

const tea = thingPicture('thermosCup', { look: 'open' });
export const toTake = { glasses: handy(glasses), tea: handy(tea), keys: handy(keys), friedEgg: handy(friedEgg) };

/** What he wants, one after the other; he gets it as it is on the picture. */
export const icons = [glasses, socks, shirt, trousers, tea, keys, briefcase, thingPicture('lunchBox', { look: 'full', tone: 'coral' })];
