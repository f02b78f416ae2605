/** 哼哼's ten piglets, all in the same nightcap. */
import { TONES } from 'art/palette';
import { at, clip, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { cheeks, eyes, type Mood, mouth } from 'art/things/tale-faces';
import { round } from 'art/things/tale-parts';

const { pink, sky, white } = TONES;

const SKULL = 'M0 -36C30 -36 46 -16 46 8C46 32 28 40 0 40C-28 40 -46 32 -46 8C-46 -16 -30 -36 0 -36Z';
const ear = path('M27 -22Q50 -44 62 -24Q64 0 45 6Z', pink.dark) + path('M35 -18Q50 -32 55 -20Q56 -6 46 -2Z', pink.base);

const CAP = 'M-35 -20Q-33 -66 8 -72Q52 -76 74 -34Q78 -22 68 -18Q54 -42 36 -34L35 -20Q0 -36 -35 -20Z';
export const nightcap: Svg =
  clip(
    path(CAP, '#000'),
    path(CAP, sky.dark) + times(4, (i) => line(`M${-22 + i * 27} -84Q${-34 + i * 30} -50 ${-26 + i * 30} -12`, white.light, 10)),
  ) +
  line('M-37 -21Q0 -40 37 -21', white.dark, 15) +
  line('M-37 -23Q0 -42 37 -23', white.light, 13) +
  dot(73, -18, 12, white.dark) +
  dot(72, -20, 10.5, white.light);

export const snout = (mood: Mood): Svg =>
  oval(0, 15, 19, 14, pink.dark) +
  oval(-1, 13, 17, 12, pink.light) +
  oval(-6, 14, 3, 4.6, pink.deep) +
  oval(6, 14, 3, 4.6, pink.deep) +
  (mood === 'asleep' ? '' : at(0, 8, mouth(mood, 21, 5)));

/** Its middle is (0, 0), and it is some 100 wide. */
export const head = (mood: Mood, cap = nightcap): Svg =>
  pair(ear) + round((c) => path(SKULL, c), pink) + snout(mood) + eyes(mood, 24, -1, mood === 'asleep' ? 9 : 9.5) + cheeks(34, 15, 8) + cap;

export const tail = line('M0 0q-16 2 -18 -8t9 -9 4 10 -18 2', pink.dark, 6);
/** From the hip down to the hoof. */
export const leg = (long: number, c: string = pink.base): Svg => line(`M0 0V${long}`, c, 17) + path(`M-9 ${long}H9V${long + 9}H-9Z`, pink.deep);

const BELLY = 'M-74 0C-84 -42 -52 -64 -8 -62C34 -60 56 -34 50 0Q-12 8 -74 0Z';
/** Lies on its belly and is 150 wide; its foot is at (0, 0). */
export const sleeper = (cap = nightcap): Svg =>
  at(-72, -26, tail) +
  round((c) => path(BELLY, c), pink) +
  oval(-46, -4, 15, 8, pink.dark) +
  line('M-20 -12Q-18 -38 -44 -40', pink.dark, 4) +
  at(32, -34, head('asleep', cap), 0.86, 7) +
  oval(6, -4, 14, 8, pink.light);

/** Stands on its hind legs and wants to stay up. */
export const awake = (mood: Mood = 'calm'): Svg =>
  pair(oval(14, 62, 12, 8, pink.deep)) +
  round((c) => path('M-32 60C-42 20 -26 4 0 4C26 4 42 20 32 60Q0 70 -32 60Z', c), pink) +
  oval(0, 42, 17, 19, pink.light) +
  pair(line('M26 32L44 16', pink.base, 15) + dot(46, 14, 8, pink.deep)) +
  at(0, -8, head(mood));

/** Round and pink and full of sleep: among eggs it is one of them. */
export const egg: Svg = round((c) => path('M0 -64C34 -64 52 -22 52 10C52 42 30 58 0 58C-30 58 -52 42 -52 10C-52 -22 -34 -64 0 -64Z', c), pink);

/** On its back, its feet in the air. */
export const onItsBack: Svg =
  [-34, -8].map((x) => at(x, -38, leg(-34, pink.dark), 1, x < -20 ? -12 : 8)).join('') +
  round((c) => path(BELLY, c), pink) +
  oval(-14, -44, 38, 17, pink.light) +
  [-48, 8].map((x) => at(x, -34, flip(leg(-40)), 1, x < 0 ? -16 : 12)).join('') +
  at(48, -30, head('asleep'), 0.84, 24);
