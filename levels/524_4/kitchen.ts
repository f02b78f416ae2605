/** What granny packs next, all of it alive. Each thing is drawn around the middle of the cells that it fills, 123 by 118 each. */

import { mix, TONES } from 'art/palette';
import { at, box, chance, cut, dot, line, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { peony } from './clothes';

const { cream, sand, lime, green, white, red, yellow, orange, blue, wood, walnut, grey, teal, sky } = TONES;

/**
 * Mind the order: y comes first. roll(-24, -34) lies at x -34, y -24. The darker box underneath
 * shows as a shadow on the right and below.
 */
const roll = (y: number, x: number): Svg => box(x - 82, y - 23, 164, 50, sand.dark, 25) + box(x - 82, y - 27, 160, 48, cream.light, 24);
const random = chance(7);
/**
 * The flecks come first, so the rolls cover those that fall beneath them. With random between 0
 * and 1 they spread over x -116 to 116, just the width of the two shifted rolls.
 */
export const dough = times(16, () => dot(-116 + random() * 232, -46 + random() * 94, 3 + random() * 4, white.light)) + roll(-24, -34) + roll(26, 34);

/**
 * The stalks stand close at the foot and fan out at the top, because x counts 0.8 below and 2
 * above. For i = 0, x is -24: from (-19.2, 100) up to (-48, -104). The remainders of i make the
 * tips uneven.
 */
const stalk = (i: number): Svg => {
  const x = -24 + i * 7;
  return line(`M${x * 0.8} 100Q${x * 1.1} 0 ${x * 2 + (i % 3) * 5} ${-104 + (i % 2) * 16}`, i % 2 ? green.base : lime.dark, 9);
};
/**
 * The white ends repeat the stalk's x and its factor 0.8, so both formulas have to change
 * together. The paper band comes last and goes around everything.
 */
export const chives =
  times(8, stalk) +
  times(8, (i) => line(`M${(-24 + i * 7) * 0.8} 70L${(-24 + i * 7) * 0.95} 108`, white.light, 9)) +
  box(-40, 4, 80, 60, red.dark, 10) +
  box(-40, 1, 80, 56, cream.light, 10);

/**
 * Drawn upright around (0, 0), because leaf turns and scales it: 1.12 for the cabbage, about 0.42
 * for what looks out of the jar.
 */
const LEAF =
  'M0 -150C42 -164 64 -128 58 -104C88 -92 88 -58 70 -42C84 -10 66 16 50 24C46 76 30 112 0 122C-30 112 -46 76 -50 24C-66 16 -84 -10 -70 -42C-88 -58 -88 -92 -58 -104C-64 -128 -42 -164 0 -150Z';
const leaf = (x: number, y: number, turn: number, size: number, c: string, dark: string): Svg =>
  at(
    x,
    y,
    path(LEAF, dark) +
      at(-2, -3, path(LEAF, c), 0.95) +
      path('M-14 122Q-22 0 0 -112Q22 0 14 122Z', white.light) +
      line('M0 -60L40 -88M0 -60L-40 -88M2 -16L50 -40M-2 -16L-50 -40', white.light, 6),
    size,
    turn,
  );
/**
 * From back to front: two outer leaves tilted by 28 degrees, one upright, two inner ones tilted by
 * 13, and last the pale heart, which hides their lower ends.
 */
export const cabbage =
  leaf(-82, -14, -28, 1.12, lime.dark, green.dark) +
  leaf(82, -14, 28, 1.12, lime.dark, green.dark) +
  leaf(0, -18, 0, 1.06, lime.base, lime.deep) +
  leaf(-56, 12, -13, 1.12, lime.base, lime.deep) +
  leaf(56, 12, 13, 1.12, lime.base, lime.deep) +
  path('M-92 168Q-138 40 -92 -24Q-40 -62 0 -62Q40 -62 92 -24Q138 40 92 168Q0 182 -92 168Z', lime.dark) +
  path('M-88 162Q-130 42 -88 -18Q-38 -54 0 -54Q40 -54 84 -18Q122 42 82 162Q0 174 -88 162Z', mix(lime.light, white.light, 0.45)) +
  line('M-62 -24Q-92 60 -62 150M62 -24Q92 60 62 150', white.light, 10);

export const salt =
  box(-46, -30, 92, 84, sky.dark, 20) +
  box(-46, -34, 86, 82, white.light, 20) +
  box(-40, -54, 80, 30, red.dark, 12) +
  box(-40, -56, 72, 26, red.base, 12) +
  [-16, 0, 16].map((x) => dot(x, -45, 4, white.light)).join('') +
  write(0, -10, '盐', { size: 36, fill: blue.dark });

const EGG = 'M0 -54C28 -54 46 -18 46 8C46 36 26 52 0 52C-26 52 -46 36 -46 8C-46 -18 -28 -54 0 -54Z';
/**
 * The tilt comes from the place: x / 10 gives -5.8 degrees on the left and 5.8 on the right, so a
 * pair leans apart. What is passed as more is drawn around the egg's own middle, tilts with it and
 * is cut at the shell.
 */
const egg = (x: number, c: string, dark: string, more: Svg = ''): Svg =>
  at(x, 0, path(EGG, dark) + at(-2, -3, path(EGG, c), 0.94) + (more && cut(EGG, more)), 1, x / 10);
export const eggs = egg(-58, cream.light, sand.dark) + egg(58, cream.base, sand.dark);

export const tea =
  path('M-48 -88H48Q54 -80 54 -70V98Q54 112 40 112H-40Q-54 112 -54 98V-70Q-54 -80 -48 -88Z', green.base) +
  path('M-48 -88H32Q38 -80 38 -70V112H-40Q-54 112 -54 98V-70Q-54 -80 -48 -88Z', green.base) +
  box(-44, -112, 88, 32, yellow.dark, 9) +
  box(-44, -112, 74, 28, yellow.base, 9) +
  dot(0, -34, 37, yellow.dark) +
  dot(0, -36, 35, cream.light) +
  write(0, -37, '茶', { size: 52, fill: green.deep }) +
  box(-54, 92, 108, 8, yellow.base);

/**
 * Its cream end covers x 70 to 81 and the blanket reaches to 82, so the blanket, drawn later,
 * hides it and just the toes look out.
 */
const slipper = (y: number): Svg =>
  at(
    94,
    y,
    path('M-22 -18H6Q28 -16 27 0Q28 18 6 18H-22Z', green.deep) +
      path('M-22 -17H4Q22 -14 22 0Q22 10 4 11H-22Z', green.base) +
      box(-24, -17, 11, 33, cream.base, 4),
  );
/**
 * The straight side at x -66 lies under the blanket, which begins at -84. Beard and toes together
 * stay within two cells, 246 wide.
 */
const BEARD = 'M-66 -38Q-96 -46 -98 -26Q-118 -30 -114 -12Q-132 -6 -118 6Q-126 22 -106 22Q-104 42 -66 40Z';
/** It snores. */
export const blanket =
  path(BEARD, grey.base) +
  at(2, -3, path(BEARD, white.light), 0.97) +
  line('M-74 -20Q-92 -20 -100 -12M-74 0Q-94 0 -106 2M-74 20Q-88 22 -98 16', white.dark, 5) +
  slipper(-19) +
  slipper(21) +
  box(-84, -50, 166, 104, red.deep, 46) +
  box(-84, -53, 162, 100, red.base, 46) +
  cut('M-84 -53H82V54H-84Z', peony(-40, -14, 0.8) + peony(34, 24, 0.84) + peony(38, -34, 0.56, yellow) + peony(-28, 38, 0.5, yellow)) +
  [-58, 56].map((x) => line(`M${x} -51Q${x + 12} 0 ${x} 52`, yellow.light, 9)).join('');
export const bench = pair(box(70, 0, 16, 16, walnut.dark, 5)) + box(-110, -10, 220, 20, wood.dark, 8) + box(-110, -14, 220, 16, wood.light, 8);

const dumpling = (x: number, y: number, turn = 0, s = 1): Svg =>
  at(
    x,
    y,
    path('M-36 12Q-34 -26 0 -28Q34 -26 36 12Q0 26 -36 12Z', sand.dark) +
      path('M-33 8Q-30 -24 0 -25Q28 -24 32 8Q0 20 -33 8Z', cream.light) +
      line('M-22 -14q6 9 2 16M-8 -22q6 10 2 18M8 -22q6 10 2 18M22 -14q4 8 0 16', sand.dark, 4),
    s,
    turn,
  );
/**
 * t mirrors the first bend, so the steam goes left, then right, and ends 50 above where it began.
 */
const puff = (x: number, y: number): Svg => line(`M${x} ${y}q-12 -13 0 -25t0 -25`, white.light, 8, 'opacity=".9"');
/**
 * The upper dumplings come before the lower ones, and the basket after both, so each row hides the
 * feet of what is behind it. The defaults of 0 are there for the type checker; each entry gives
 * all three numbers. The slats run from x -99 to 99.
 */
export const steamer =
  [-60, 0, 60].map((x) => puff(x, -58)).join('') +
  [
    [-44, -46, -8],
    [46, -46, 8],
    [0, -60, 0],
    [-76, -16, -14],
    [78, -16, 14],
    [-26, -16, -3],
    [28, -16, 3],
  ]
    .map(([x = 0, y = 0, turn]) => dumpling(x, y, turn))
    .join('') +
  box(-114, 0, 228, 108, wood.deep, 18) +
  box(-114, -4, 228, 104, wood.base, 18) +
  box(-118, -8, 236, 24, wood.light, 10) +
  box(-116, 84, 232, 22, wood.dark, 9) +
  times(12, (i) => line(`M${-99 + i * 18} 24V78`, wood.dark, 5, 'opacity=".45"'));

const JAR = 'M-66 -54H66Q116 -10 112 44Q106 94 62 108H-62Q-106 94 -112 44Q-116 -10 -66 -54Z';
/**
 * The three leaves are drawn first, so that jar and rim cover their stems and just the tips show.
 */
export const jar =
  leaf(-38, -62, -26, 0.42, lime.base, lime.deep) +
  leaf(38, -62, 26, 0.42, lime.base, lime.deep) +
  leaf(0, -66, 0, 0.44, lime.base, lime.deep) +
  path(JAR, walnut.dark) +
  at(-3, -3, path(JAR, mix(walnut.light, orange.base, 0.22)), 0.95) +
  box(-78, -66, 156, 26, walnut.dark, 12) +
  box(-78, -69, 148, 20, walnut.light, 10) +
  at(0, 78, box(-44, -21, 88, 42, red.dark, 8) + box(-44, -23, 88, 40, red.base, 8) + write(0, -3, '酸菜', { size: 32, fill: yellow.light }));

const cracks = 'M-40 -20L-14 -8L-20 14L8 20L2 44M-14 -8L8 -30L30 -22M8 20L36 12M8 -30L2 -54';
const towel = (c: string): Svg => path('M-34 -34Q0 -66 34 -34L30 -20Q0 -38 -30 -20Z', c) + line('M-20 -36Q0 -50 20 -36', white.light, 4);
/**
 * The towel lies outside the egg's cut, so that it can stand out over the shell. It therefore has
 * to repeat the egg's place and its tilt of x / 10, or it would sit askew.
 */
const soaked = (x: number, c: string): Svg => egg(x, walnut.light, walnut.dark, line(cracks, walnut.dark, 4.5)) + at(x, 0, towel(c), 1, x / 10);
/**
 * Steam comes first and starts behind the eggs: from y -20 and -24 it rises to -70 and -74, past
 * their tops at -54.
 */
export const teaEggs = [-58, 58].map((x) => puff(x + 34, -20) + puff(x - 36, -24)).join('') + soaked(-58, teal.base) + soaked(58, red.base);
