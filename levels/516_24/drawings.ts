/** A doll's house in the south, on the last evening of the year, and who sits behind it. */
import { picture } from 'art';
import { mix, ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, clip, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, wood, walnut, red, coral, pink, orange, yellow, green, blue, violet } = TONES;
/**
 * Only dusk draws from this source, three numbers a star: x, y, then radius.
 */
const random = chance(24);

// outside
const burst = (x: number, y: number, r: number, c: string): Svg =>
  times(12, (i) => at(x, y, line(`M0 ${-r * 0.45}V${-r}`, c, 5) + dot(0, -r - 8, 4, white.light), 1, i * 30));
/**
 * The gradient's id is repeated in the fill of the backdrop, so the two must change together. Sky,
 * stars, fireworks and hills are painted in that order, each over the last. A star that draws 0.5
 * three times stands at x 0, y -690 with radius 2.8.
 */
export const dusk = flat(
  `<linearGradient id="dusk" x2="0" y2="1"><stop stop-color="${violet.deep}"/><stop offset=".42" stop-color="${pink.dark}"/><stop offset=".7" stop-color="${coral.light}"/><stop offset="1" stop-color="${orange.light}"/></linearGradient>` +
    box(-380, -920, 760, 1400, 'url(#dusk)') +
    times(30, () => dot(random() * 740 - 370, -900 + random() * 420, 1.6 + random() * 2.4, cream.light, 'opacity=".8"')) +
    burst(-270, -560, 58, yellow.base) +
    burst(250, -700, 74, pink.light) +
    burst(-90, -760, 48, orange.light) +
    path('M-380 250Q-240 120 -90 210T180 170T380 230V520H-380Z', mix(pink.deep, violet.dark, 0.4)) +
    path('M-380 330Q-200 250 0 310T380 290V940H-380Z', mix(green.deep, violet.dark, 0.35)),
);
/**
 * The same path is stroked twice, the lighter one at half width on top: a width of 30 leaves a
 * dark edge of 7.5 on either side.
 */
const bough = (d: string, w: number): Svg => line(d, walnut.deep, w) + line(d, walnut.dark, w * 0.5);
/**
 * Three passes over the whole list, not one per blossom, so that no dark base covers a neighbour's
 * petals. Radius 50 gives circles of 50, 43 and 21, and the remainder of i shifts the highlight by
 * -12, -4 or 4.
 */
const blossoms = (list: readonly (readonly [number, number, number])[]): Svg =>
  list.map(([x, y, r]) => dot(x, y, r, pink.dark)).join('') +
  list.map(([x, y, r]) => dot(x - 5, y - 8, r * 0.86, pink.base)).join('') +
  list.map(([x, y, r], i) => dot(x - 12 + (i % 3) * 8, y - 18, r * 0.42, pink.light)).join('');
/**
 * The trunk starts at the origin and grows into negative y, as SVG counts y downwards. Blossoms
 * come last to cover the tips of the boughs.
 */
export const plum = picture(
  bough('M0 0Q-14 -160 12 -300M4 -150Q50 -220 96 -260M6 -200Q-40 -250 -76 -290', 30) +
    blossoms([
      [-80, -310, 58],
      [-10, -350, 72],
      [70, -330, 64],
      [110, -270, 52],
      [-30, -280, 50],
      [40, -270, 48],
    ]),
);
export const petal = flat(path('M0 -10Q12 -6 8 6Q0 14 -8 6Q-12 -6 0 -10Z', pink.light));

// the house
const tiles = (y: number, w: number): Svg =>
  times(Math.floor(w / 26), (i) => path(`M${-w / 2 + i * 26} ${y}h26v12q-13 14 -26 0Z`, i % 2 ? ink.base : ink.light));
/**
 * Painted from back to front, so the red posts hide the side edges of wall and floor. The roof
 * rows hold 19, 21 and 23 tiles, as many whole ones of 26 as fit their widths. Remainders scatter
 * the stones in the earth without chance: i = 5 gives x -305 and y 377.
 */
export const house = picture(
  box(-130, -392, 66, 120, coral.dark, 4) +
    box(-140, -404, 86, 20, coral.deep, 5) +
    path('M-352 -204L-250 -318H250L352 -204Z', ink.base) +
    tiles(-300, 500) +
    tiles(-268, 560) +
    tiles(-236, 620) +
    box(-262, -330, 524, 18, ink.deep, 9) +
    path('M-366 -212Q-340 -206 -330 -190H330Q340 -206 366 -212L352 -182H-352Z', red.base) +
    box(-332, -186, 664, 380, mix(cream.base, orange.light, 0.35)) +
    times(12, (i) => box(-310 + i * 56, -186, 5, 376, mix(cream.dark, orange.light, 0.3))) +
    box(-332, 168, 664, 24, wood.base) +
    path('M-332 190H332L340 336H-340Z', wood.light) +
    times(4, (i) => line(`M-336 ${218 + i * 32}H336`, wood.dark, 4)) +
    times(9, (i) => line(`M${-290 + i * 74} ${190 + (i % 2) * 28}v30M${-260 + i * 74} ${250 + (i % 2) * 32}v30`, wood.dark, 3.4)) +
    box(-344, -190, 20, 530, red.dark, 4) +
    box(324, -190, 20, 530, red.dark, 4) +
    box(-346, 330, 692, 20, wood.deep, 5) +
    box(-344, 348, 688, 126, mix(walnut.deep, ink.deep, 0.3)) +
    times(16, (i) => oval(-320 + ((i * 131) % 640), 372 + ((i * 37) % 90), 12 + (i % 3) * 7, 9 + (i % 3) * 4, mix(walnut.base, grey.deep, 0.4))) +
    at(-236, 424, prop('bone', 50), 1, 30) +
    line('M300 350q-20 40 10 60t-10 50M-60 350q16 30 -6 56', walnut.base, 7),
);
/**
 * Hangs from its origin: the cord starts at y 0 and the tassel ends at 96, so a lantern is placed
 * by the point it is tied to.
 */
const lanternArt =
  line('M0 0V18', walnut.deep, 4) +
  oval(0, 46, 30, 27, red.base) +
  oval(0, 46, 14, 27, red.light) +
  box(-13, 17, 26, 7, yellow.base, 3) +
  box(-13, 69, 26, 7, yellow.base, 3) +
  line('M0 76V96', yellow.dark, 5);
export const lantern = picture(lanternArt);

// window, cat
const pane = (cuts: Svg): Svg =>
  box(-96, -104, 192, 206, red.dark, 8) +
  box(-82, -90, 164, 178, violet.dark, 3) +
  path('M-82 20Q-20 -20 82 30V88H-82Z', pink.deep) +
  cuts +
  box(-5, -90, 10, 178, red.dark) +
  box(-82, -8, 164, 9, red.dark) +
  box(-112, 96, 224, 20, wood.dark, 6);
/**
 * Each diamond is 80 wide around its own centre. Two of them at -42 and 42 fill the glass from -82
 * to 82 and leave 4 between them.
 */
const cut = (x: number, y: number, word: Svg): Svg => at(x, y, path('M0 -40L40 0L0 40L-40 0Z', red.base) + word);
/**
 * The petals are handed to pane(), which draws the crossbars after them, so they seem to lie
 * behind the bars.
 */
export const bare = picture(
  pane(
    [
      [-50, -40],
      [30, -60],
      [54, 30],
      [-30, 60],
      [10, 10],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 8, pink.light))
      .join('') + line('M-70 -60q20 -10 40 0M20 50q20 -10 40 0', white.light, 5),
  ),
);
/**
 * Shares pane() with the bare window, so frame and sill stay where they are when one picture
 * replaces the other.
 */
export const festive = picture(
  pane(
    box(-82, -90, 164, 178, yellow.light, 0, 'opacity=".5"') +
      cut(-42, -50, write(0, 0, '春', { size: 42, fill: yellow.light })) +
      cut(42, -50, write(0, 0, '福', { size: 42, fill: yellow.light })),
  ),
);
/**
 * The four pieces cling to the corners of the glass in pane(), x -82 to 82 and y -90 to 88, and
 * leave the middle open for a head.
 */
export const shards = picture(
  path('M-80 -90L-40 -60L-66 -20L-82 -30ZM82 -88L40 -70L60 -30L82 -20ZM-82 88L-50 50L-20 88ZM82 88L60 44L20 88Z', white.light, 'opacity=".85"'),
);
/**
 * Ears and side stripes are given for the right half only; pair() supplies the left.
 */
export const tiger = picture(
  pair(dot(36, -34, 17, orange.dark) + dot(36, -34, 9, pink.light)) +
    path('M-52 4Q-54 -50 0 -52Q54 -50 52 4Q0 -12 -52 4Z', orange.base) +
    pair(line('M50 -8l-16 2M46 -24l-14 4', ink.deep, 6)) +
    write(0, -26, '王', { size: 32, fill: ink.deep }),
);

// stove, pot, sweets
const stove = (fire: Svg, pipe: string, lit: string): Svg =>
  shadow(150) +
  box(-17, -384, 34, 230, pipe, 4) +
  box(-17, -384, 12, 230, lit, 4) +
  box(-70, -158, 140, 146, ink.dark, 16) +
  box(-78, -168, 156, 20, ink.base, 8) +
  box(-48, -122, 96, 76, ROLE.inside, 12) +
  fire +
  pair(box(42, -14, 16, 16, ink.deep, 4));
/**
 * The petals go in as the fire, at x -24, -7, 10 and 27, inside the opening that runs from -48 to
 * 48.
 */
export const cold = picture(
  stove(times(4, (i) => dot(-24 + i * 17, -56, 7, pink.light)) + line('M-30 -90q14 -10 28 0t28 0', white.dark, 4), ink.base, ink.light),
);
/**
 * Same stove() as the cold one: only what lies in the opening and the two colours of the pipe
 * differ. The flames end at y -48, just above the lower edge of the opening at -46.
 */
export const blazing = picture(
  stove(
    path('M-40 -48Q-44 -90 -18 -116Q-16 -94 -4 -92Q4 -110 20 -118Q44 -84 40 -48Z', orange.base) +
      path('M-22 -48Q-22 -76 0 -92Q22 -76 22 -48Z', yellow.base),
    red.base,
    red.light,
  ),
);
const bench = shadow(170) + box(-80, -70, 160, 16, wood.dark, 6) + pair(box(56, -56, 14, 58, wood.deep, 4));
/**
 * The contents are drawn before the pan, so its front wall and rim hide their lower part.
 */
const pan = (inside: Svg): Svg =>
  bench +
  inside +
  path('M-62 -128H62L50 -72Q0 -60 -50 -72Z', red.base) +
  path('M-62 -128H-30L-30 -70L-50 -72Z', red.light) +
  box(-70, -134, 140, 13, red.dark, 6);
/**
 * The oval reaches up to y -142 and the rim covers it from -134 down, which leaves a dark sliver
 * as the opening.
 */
export const emptyPot = picture(pan(oval(0, -130, 62, 12, ROLE.inside)));
/**
 * Piled three, two and one from the bottom up, so each higher row lies over the one below. The
 * steam comes last.
 */
export const dumplings = picture(
  pan(
    [
      [-34, -146],
      [0, -142],
      [34, -146],
      [-18, -172],
      [18, -172],
      [0, -196],
    ]
      .map(([x = 0, y = 0]) => at(x, y, oval(0, 2, 32, 22, wood.dark) + prop('dumpling', 52)))
      .join('') + line('M-40 -210q-12 -18 0 -34M34 -214q12 -18 0 -34', white.light, 8, 'opacity=".8"'),
  ),
);
/**
 * The hole sits near the tip on the right, at x 22, which is why the price is written left of the
 * middle.
 */
const tag = (price: Svg): Svg => path('M-34 -18H24L38 0L24 18H-34Z', cream.light) + dot(22, 0, 4, grey.dark) + price;
export const price = picture(tag(write(-8, 0, '¥99', { size: 24, fill: red.dark })));
/**
 * A heap of 26 sweets in rows of 9, 7, 5, 3 and 2, counted from the bottom.
 */
export const sweets = picture(
  times(26, (i) => {
    // The numbers are running totals of the rows, and the first one above i gives the row. For i =
    // 10 that is row 1, which starts at sweet 9 and holds 7.
    const row = [9, 16, 21, 24, 26].findIndex((end) => i < end);
    const first = [0, 9, 16, 21, 24][row] ?? 0;
    const n = [9, 7, 5, 3, 2][row] ?? 1;
    // Centres each row on x 0: sweet 10 is second of seven, so (10 - 9 - 3) * 27 puts it at x -54,
    // and row 1 at y -36.
    return at(
      (i - first - (n - 1) / 2) * 27,
      -12 - row * 24,
      path('M-19 -7L-9 0L-19 7ZM19 -7L9 0L19 7Z', green.light) + dot(0, 0, 11, i % 2 ? green.base : green.dark) + dot(-3, -4, 3, white.light),
    );
  }),
);
/**
 * Its top edge is y 0, so jar and sweets stand on it without an offset of their own.
 */
export const ledge = picture(box(-76, 0, 152, 14, wood.dark, 5) + pair(path('M50 12h12v22Z', wood.deep)));

// floor
export const loose = picture(
  path('M-74 -20H70L80 18H-66Z', wood.deep) +
    at(6, -14, box(-74, -13, 148, 26, wood.base, 4) + pair(dot(60, 0, 4, ink.deep)), 1, -8) +
    line('M-50 -44q10 -12 0 -24M40 -50q10 -12 0 -24', white.light, 5),
);
/**
 * Three splinters are drawn over the dark shape, starting at x -60, -10 and 40 and pointing down
 * into it.
 */
export const hole = picture(
  path('M-84 -24L-50 -32L-20 -24L14 -36L50 -26L84 -22L76 0L88 20L40 28L6 20L-30 32L-74 24L-82 2Z', ROLE.inside) +
    times(3, (i) => path(`M${-60 + i * 50} ${-28 + i}l14 22 10 -22Z`, wood.deep)),
);
/**
 * Spans x -84 to 84 and y -32 to 32, nearly the whole hole. That matters because the hole stays
 * active beneath it.
 */
export const patch = picture(
  box(-84, -32, 168, 64, red.base, 8) +
    line('M-76 -24H76V24H-76Z', yellow.light, 6, 'stroke-dasharray="13 10"') +
    write(0, 0, '福', { size: 44, fill: yellow.light }),
);
export const draughty = flat(
  line('M-70 0q24 -16 48 0t48 0M-40 18q20 -14 40 0t40 0', white.light, 6, 'opacity=".9"') +
    [-60, 10, 64].map((x, i) => dot(x, -14 + i * 12, 7, pink.base)).join(''),
);
/**
 * Three nested shapes make the border. The lower edge is 348 wide and the upper one 306, so the
 * carpet seems to lie flat on the floor.
 */
export const carpet = flat(
  path('M-160 -38H146L170 38H-178Z', red.base) +
    path('M-146 -28H134L152 28H-160Z', red.dark) +
    path('M-136 -20H124L138 20H-148Z', red.base) +
    write(-6, 0, '吉祥', { size: 34, fill: yellow.light }),
);
/**
 * Drawn around its own origin, so the turn spins it about its middle before it is put in place.
 */
const cracker = (x: number, y: number, turn: number): Svg =>
  at(x, y, box(-8, -18, 16, 36, red.base, 4) + box(-8, -12, 16, 6, yellow.base) + line('M0 -18q4 -8 10 -8', yellow.light, 3), 1, turn);
/**
 * Nine crackers on a half circle of radius 66 around (0, -30), from left to right. The first is at
 * x -66 turned by -80, the fifth at the top at y -96 and upright, the last at x 66 turned by 80.
 */
export const crackers = picture(
  times(9, (i) => cracker(Math.cos(Math.PI - (i * Math.PI) / 8) * 66, -30 - Math.sin((i * Math.PI) / 8) * 66, (i - 4) * 20)),
);
export const muffs = picture(line('M-24 0Q-22 -30 0 -30T24 0', red.dark, 6) + pair(dot(25, 2, 11, pink.base)));

// door
const paper = (mood: 'angry' | 'furious'): Svg =>
  box(-40, -66, 80, 132, red.base, 5) +
  line('M-33 -59H33V59H-33Z', yellow.base, 4) +
  clip(box(-33, -50, 66, 104, red.base), at(0, 8, face('guard', mood, 84)));
/**
 * Each sheet is 80 wide, so centres at -43 and 43 leave 6 between them. The faces are clipped to
 * the paper.
 */
export const gods = picture(at(-43, 0, paper('angry')) + at(43, 0, paper('furious')));
export const blows = flat(
  line('M-90 -40q30 -18 60 0t50 -4M-100 20q30 -18 60 0t50 -4M-80 70q30 -18 60 0t40 -4', white.light, 6, 'opacity=".85"') +
    [-60, -20, 20].map((x, i) => dot(x, -10 + i * 34, 8, pink.base)).join(''),
);

// who comes
export const miner = picture(
  path('M-70 10Q-70 -50 0 -54Q70 -50 70 10Z', yellow.base) +
    box(-80, 2, 160, 14, yellow.dark, 7) +
    dot(0, -22, 19, grey.dark) +
    dot(0, -22, 13, white.light),
);
export const courier = picture(
  path('M-72 16Q-76 -58 0 -62Q76 -58 72 16Z', blue.base) +
    box(-60, -4, 120, 20, blue.dark, 8) +
    write(0, -28, '外卖', { size: 36, fill: white.light }),
);
/**
 * Each blot is partly transparent, so the face beneath still shows through.
 */
export const soot = flat(
  pair(dot(50, 20, 40, grey.deep, 'opacity=".5"')) + dot(0, -10, 50, grey.dark, 'opacity=".4"') + dot(-60, -30, 24, grey.deep, 'opacity=".6"'),
);
export const shock = flat(path('M-11 -66H11L7 -16H-7Z', red.base) + dot(0, 4, 10, red.base));

// the visit
const claws = (n: number): Svg => times(n, (i) => path(`M${-34 + i * 30} -58q10 -22 20 0Z`, cream.light));
/**
 * The dark oval is larger and a little lower than the red one, which leaves a shaded edge. Claws
 * follow the toes, and the pink pads come on top.
 */
export const paw = picture(
  oval(0, 0, 62, 52, red.dark) +
    oval(-3, -5, 58, 46, red.base) +
    times(3, (i) => dot(-30 + i * 30, -40, 20, red.base)) +
    claws(3) +
    oval(0, 8, 30, 22, pink.base) +
    times(3, (i) => dot(-27 + i * 27, -26, 9, pink.base)),
);
/**
 * The label is painted last because it overlaps the ribbon's bow.
 */
export const gift = picture(
  box(-44, -64, 88, 66, red.base, 6) +
    box(-50, -76, 100, 20, red.dark, 6) +
    box(-8, -76, 16, 78, yellow.base) +
    path('M0 -76Q-34 -108 -38 -84T0 -76Q34 -108 38 -84T0 -76Z', yellow.base) +
    at(52, -104, box(-58, -22, 116, 44, cream.light, 8) + write(0, 0, '新年好', { size: 34, fill: red.dark })),
);
export const pockets = picture(pair(path('M30 -6L62 6L54 44L36 40L26 12Z', white.light) + line('M52 40l6 10M42 42l2 10', white.dark, 4)));
/**
 * The dark triangle is the open inside, and the last path hangs the flap below the lower edge,
 * down to y 74.
 */
export const nothing = picture(
  path('M-34 -50H34V50H-34Z', red.base) +
    path('M-34 50L0 18L34 50Z', red.dark) +
    write(0, -12, '空', { size: 46, fill: yellow.light }) +
    path('M-34 50L-28 74H28L34 50Z', red.light),
);
