/** One yard in two seasons. */

import { picture } from 'art';
import { mix, SKIN, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, chance, clip, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { beastHead } from 'art/things/tale-beasts';
import { round } from 'art/things/tale-parts';

/**
 * In these drawings y grows downwards, so what stands on the ground has negative y. Pieces are
 * strings joined with +, and a later piece covers an earlier one; changing the order changes what
 * is hidden.
 */
const { white, grey, ink, wood, walnut, yellow, red, sand, cream, sky, lime, green, pink, coral, orange, teal, blue } = TONES;

/** The summer that comes with each thing: a piece of meadow in the snow. */
const meadow = (w: number, h: number): Svg => {
  // The width goes in as the seed, and each blade then takes one number from the result.
  const random = chance(w);
  const blade = (): Svg => {
    // A number between 0 and 1 becomes an angle: 0.25 is a quarter turn.
    const turn = random() * Math.PI * 2;
    // The radii 0.42 and 0.4 are less than the half width and half height of the oval, so a tuft
    // is rooted inside it. With w = 190, h = 66 and a quarter turn it stands at (0, 26.4), while
    // the edge is at 33.
    return at(Math.cos(turn) * w * 0.42, Math.sin(turn) * h * 0.4, line('M-6 0L-9 -12M0 0V-15M6 0L9 -11', green.base, 4));
  };
  // The paler oval sits up and to the left, which leaves a darker rim below. The three daisies
  // come last and move down by a tenth of the height each, so they don't stand in a row.
  return (
    oval(0, 0, w / 2, h / 2, lime.base) +
    oval(-w * 0.06, -h * 0.08, w * 0.4, h * 0.34, mix(lime.base, lime.light, 0.5)) +
    times(9, blade) +
    [-0.38, 0.36, 0.12].map((x, i) => at(x * w, h * (0.16 + i * 0.1), dot(0, 0, 7, white.light) + dot(0, 0, 3.4, yellow.base))).join('')
  );
};
export const meadows = { small: picture(meadow(190, 66)), wide: picture(meadow(250, 84)) };
export const flake = picture(dot(0, 0, 10, white.light));
/** Falls the wrong way round the year, and notices. */
export const lostFlake = picture(
  times(6, (i) => at(0, 0, line('M0 0V-46M-13 -38L0 -26L13 -38', sky.base, 10), 1, i * 60)) +
    dot(0, 0, 27, white.light) +
    pair(dot(10, -3, 8, ink.deep) + dot(12, -6, 2.6, white.light)) +
    line('M-6 12H6', ink.deep, 4),
);

// The stove, with what it eats
const tag = (x: number, y: number, words: string, turn = 0): Svg =>
  at(x, y, box(-24, -14, 48, 28, yellow.base, 7) + write(0, 0, words, { size: 21 }), 1, turn);
/**
 * Serves both seasons. The flame stays between -76 and -40, inside the stove door that reaches
 * from -82 to -34; without it the door is just dark.
 */
const stoveBody = (isHot: boolean): Svg =>
  line('M20 -116V-190', grey.deep, 20) +
  line('M-34 -6L-40 6M34 -6L40 6', ink.deep, 11) +
  round((c) => path('M-46 -112Q0 -128 46 -112L52 -8Q0 6 -52 -8Z', c), { ...ink, base: grey.deep, dark: ink.dark }) +
  box(-56, -122, 112, 16, ink.deep, 8) +
  box(-28, -82, 56, 48, ink.deep, 12) +
  (isHot ? path('M-20 -40Q-24 -62 -6 -76Q-4 -62 6 -66Q20 -56 18 -40Z', orange.base) + path('M-9 -40Q-8 -54 2 -58Q10 -50 8 -40Z', yellow.light) : '');
/**
 * The foot stays 6 to 10 below (x, y) whatever the size; only the sides and the top grow with r.
 * Lumps with the same y therefore rest on the same ground.
 */
const lump = (x: number, y: number, r: number): Svg =>
  at(
    x,
    y,
    path(`M${-r} 6L${-r * 0.6} ${-r * 0.8}L${r * 0.4} ${-r}L${r} ${-r * 0.1}L${r * 0.7} 10Z`, ink.deep) +
      line(`M${-r * 0.5} ${-r * 0.5}L${r * 0.2} ${-r * 0.7}`, ink.light, 4),
  );
/**
 * The third lump comes last and lies on the gap between the other two. Each row has its three
 * numbers, so the zeros given as defaults never come into play.
 */
export const stove = picture(
  shadow(170) +
    stoveBody(true) +
    [
      [44, 0, 24],
      [84, 2, 24],
      [62, -24, 24],
    ]
      .map(([x = 0, y = 0, r = 0]) => lump(x, y, r))
      .join('') +
    tag(72, -50, lettering('¥99'), 8),
);
/**
 * The cold stove is raised by 22, so its feet end at -16. The tub is painted later and reaches
 * from -46 to below 0, which hides them and makes the stove stand in the water.
 */
export const retired = picture(
  at(0, -22, stoveBody(false)) +
    at(0, -150, prop('watermelon', 84)) +
    round((c) => path('M-92 -46H92L78 12Q0 20 -78 12Z', c), teal) +
    oval(0, -46, 92, 14, sky.base) +
    line('M-60 -48H-26M20 -44H56', white.light, 5),
);

// The roof; (0, 0) is the middle of its lower edge
const ROOF = 'M-158 6L-104 -112H104L158 6Z';
/**
 * Reaches 6 past the roof on either side, so no edge shows under the snow. The icicles start at 4,
 * behind nothing, and end at 34, 43 and 52 in turn.
 */
export const snowCap = picture(
  path(
    'M-164 -2Q-130 -70 -112 -118Q-60 -140 0 -130Q60 -140 112 -118Q130 -70 164 -2Q150 18 128 4Q104 22 78 4Q50 24 22 4Q-8 24 -36 4Q-62 22 -88 4Q-120 22 -164 -2Z',
    white.light,
  ) +
    path('M-150 -14Q-90 -30 0 -24Q90 -30 150 -14Q60 -8 0 -10Q-60 -8 -150 -14Z', sky.light) +
    [-132, -84, -30, 28, 84, 130].map((x, i) => path(`M${x - 8} 4H${x + 8}L${x} ${34 + (i % 3) * 9}Z`, sky.base)).join(''),
);
/**
 * Despite its letter, r is a scale and not a radius: at takes it before the turn. At scale 1 the
 * leaf reaches 34 below its point and about 40 to either side.
 */
const leaf = (x: number, y: number, r: number, turn: number): Svg =>
  at(
    x,
    y,
    path('M0 34Q-40 28 -40 -4Q-34 -30 -16 -24Q0 -42 16 -24Q34 -30 40 -4Q40 28 0 34Z', green.base) +
      line('M0 30V-20M0 10L-22 -6M0 10L22 -6', green.dark, 4),
    r,
    turn,
  );
/**
 * Five petals, 72 degrees apart, all start at the middle; the dot comes last to cover the place
 * where they meet.
 */
const blossom = (x: number, y: number, s = 1): Svg =>
  at(
    x,
    y,
    [0, 72, 144, 216, 288].map((turn) => at(0, 0, path('M0 0Q-14 -16 0 -30Q14 -16 0 0Z', yellow.base), 1, turn)).join('') + dot(0, 0, 7, orange.base),
    s,
  );
/**
 * The middle rib is listed last so that it lies over the two beside it. Its offset of 0 counts as
 * false, which gives it the lighter orange.
 */
const pumpkin = (x: number, y: number, s = 1): Svg =>
  at(x, y, line('M0 -24Q2 -36 12 -38', green.dark, 7) + [-22, 22, 0].map((one) => oval(one, 0, 20, 26, one ? orange.dark : orange.base)).join(''), s);
/**
 * Fills the same outline as the roof, then lays leaves from the eaves upwards in rows of six, five
 * and four. The lowest row hangs over the edge at 6 and hides its straight line. Pumpkins and
 * blossoms follow, or the leaves would bury them.
 */
export const vines = picture(
  path(ROOF, green.dark) +
    [
      [-120, -6, 1, -20],
      [-70, 0, 1, 14],
      [-16, -4, 1.04, -8],
      [40, 0, 1, 16],
      [96, -4, 1, -10],
      [138, 2, 0.8, 24],
      [-98, -54, 0.94, 10],
      [-44, -50, 0.96, -14],
      [12, -54, 0.98, 8],
      [66, -52, 0.94, -16],
      [108, -56, 0.8, 12],
      [-74, -100, 0.8, -8],
      [-22, -104, 0.84, 14],
      [32, -102, 0.84, -10],
      [80, -100, 0.76, 12],
    ]
      .map(([x = 0, y = 0, r = 0, turn = 0]) => leaf(x, y, r, turn))
      .join('') +
    pumpkin(-88, -20, 1.1) +
    pumpkin(50, -34, 1.3) +
    blossom(-30, -76, 1.1) +
    blossom(118, -16, 1) +
    blossom(74, -136, 1.5),
);

// The snowman, and what is left of him
const hat: Svg = box(-40, -8, 80, 14, ink.deep, 7) + path('M-28 -4L-24 -58H24L28 -4Z', ink.dark) + path('M-28 -8L-27 -22H27L28 -8Z', red.base);
/**
 * Drawn around its own middle, so the snowman and his puddle can each place and size it. A change
 * here shows in both pictures.
 */
const shades: Svg =
  box(-32, -10, 28, 22, ink.deep, 9) +
  box(4, -10, 28, 22, ink.deep, 9) +
  line('M-6 -4H6', ink.deep, 6) +
  line('M-24 -4L-18 -8M12 -4L18 -8', white.light, 4);
/**
 * Starts at (0, 0), the shoulder, so it can be turned or scaled without coming loose from the
 * body.
 */
const waving: Svg = line('M0 0L34 -44M24 -30L44 -32M30 -38L28 -58', walnut.dark, 8);
/**
 * The same line twice, 22 wide and then 16, leaves a darker border of 3 on either side.
 */
const scarf = (d: string): Svg => line(d, red.dark, 22) + line(d, red.base, 16);
/**
 * The arms come first so that the body hides where they begin: (46, -84) is about 56 from the
 * middle of the lower ball, whose radius is 58. The balls overlap by 19, from -110 to -91, and the
 * scarf covers that seam.
 */
export const snowman = picture(
  shadow(130) +
    at(46, -84, waving) +
    at(-46, -84, line('M0 0L-34 26M-24 18L-40 12', walnut.dark, 8)) +
    round((c) => dot(0, -52, 58, c), { ...white, base: white.light, dark: sky.light }) +
    round((c) => dot(0, -134, 43, c), { ...white, base: white.light, dark: sky.light }) +
    scarf('M-34 -100Q0 -84 34 -100') +
    scarf('M22 -94L30 -54') +
    dot(0, -62, 5, ink.deep) +
    dot(0, -40, 5, ink.deep) +
    at(0, -144, shades) +
    path('M-4 -130L34 -124L-2 -118Z', orange.base) +
    line('M-14 -112Q0 -104 14 -112', ink.deep, 4) +
    at(0, -172, hat, 1, -6),
);
/**
 * Hat, shades, scarf and arm are the snowman's own, so he can still be recognised once he has
 * melted. They lie on three ovals, each smaller and lighter than the one below.
 */
export const puddle = picture(
  oval(4, 4, 122, 36, sky.dark) +
    oval(0, 0, 118, 33, sky.base) +
    oval(-10, -4, 92, 21, sky.light) +
    at(82, -10, waving, 1.1) +
    scarf('M-74 10Q-20 32 50 14') +
    scarf('M40 16L62 34') +
    at(-4, -10, shades, 1.25) +
    path('M-4 8L30 14L-2 20Z', orange.base) +
    at(-28, -28, hat, 1.05, -14),
);

// The crow in the tree has dressed too
export const earMuffs = picture(line('M-26 0Q0 -44 26 0', red.dark, 7) + dot(-27, 4, 13, red.base) + dot(27, 4, 13, red.base));

// 咪咪, warm and hot, on the wall
const stripes = (xs: readonly number[], y: number, h: number): Svg =>
  xs.map((x) => line(`M${x} ${y}Q${x + 6} ${y + h / 2} ${x} ${y + h}`, orange.dark, 8)).join('');
/**
 * The tufts are painted before the oval, so only their outer parts show as fur. The head comes
 * last, over the stripes.
 */
export const furBall = picture(
  times(18, (i) => {
    // Eighteen tufts stand 20 degrees apart, beginning at the right.
    const turn = (i / 18) * Math.PI * 2;
    // A tuft reaches 56 + 18 = 74 sideways and the oval 62, so 12 of it shows; above and below it
    // is 64 against 52, again 12. Every third tuft is dark.
    return dot(Math.cos(turn) * 56, -54 + Math.sin(turn) * 46, 18, i % 3 ? orange.base : orange.dark);
  }) +
    oval(0, -54, 62, 52, orange.base) +
    stripes([-46, 46], -76, 30) +
    at(0, -66, beastHead('cat', 'sits'), 0.86),
);
/**
 * Two legs hang below the body, to 92 and to 54. Each is drawn again at its lower end in cream,
 * with the same width, which makes the paw.
 */
export const longCat = picture(
  line('M-88 -20Q-150 -26 -148 30Q-146 60 -128 66', orange.base, 18) +
    line('M-130 -12Q-150 4 -148 30', orange.dark, 18) +
    path('M-104 0Q-108 -44 -64 -44H92Q122 -40 118 0Q0 12 -104 0Z', orange.base) +
    stripes([-70, -40, -10, 20, 50], -42, 24) +
    line('M44 -8V92', orange.base, 22) +
    line('M44 80V92', cream.base, 22) +
    line('M84 -6V54', orange.base, 22) +
    line('M84 44V54', cream.base, 22) +
    at(118, -22, beastHead('cat', 'sleeps'), 0.84, 10),
);
/**
 * The tone follows i modulo 3, so any whole number from 0 upwards will do.
 */
const brick = (x: number, y: number, i: number): Svg =>
  box(x, y, 50, 23, [coral.dark, coral.base, mix(coral.dark, coral.base, 0.5)][i % 3] ?? coral.base, 5);
/**
 * Three rows of four bricks. For i = 5 the row is 1 and the column 1, which gives x = -110 + 56 +
 * 4 = -50 and y = -84 + 28 = -56. The last brick of the shifted row ends at 112, exactly where the
 * dark backing ends, so a larger shift would stick out. The gaps are that backing showing through
 * as mortar.
 */
export const wall = picture(
  shadow(230) +
    box(-112, -88, 224, 90, walnut.dark, 6) +
    times(12, (i) => brick(-110 + (i % 4) * 56 + (Math.floor(i / 4) % 2) * 4, -84 + Math.floor(i / 4) * 28, i * 5 + Math.floor(i / 4))) +
    box(-120, -104, 240, 20, sand.dark, 8),
);

// 哼哼
const flower = (x: number, y: number, s = 1): Svg =>
  at(x, y, [0, 72, 144, 216, 288].map((turn) => at(0, 0, dot(0, -9, 7, white.light), 1, turn)).join('') + dot(0, 0, 5, yellow.base), s);
/**
 * Only the jacket, without the pig. The white collar comes last, over the neck edge and the top of
 * the seam.
 */
export const padded = picture(
  round((c) => path('M-40 -92Q0 -76 40 -92Q70 -60 68 -18Q40 2 0 0Q-40 2 -68 -18Q-70 -60 -40 -92Z', c), red) +
    line('M-64 -50Q0 -34 64 -50M-68 -24Q0 -8 68 -24', red.dark, 5) +
    line('M0 -82V-2', red.deep, 6) +
    flower(-36, -66) +
    flower(34, -68) +
    flower(-26, -30, 0.9) +
    flower(40, -34, 0.9) +
    line('M-38 -92Q0 -74 38 -92', white.light, 17),
);
/**
 * Just a head and a bathing cap, as there is no body below. It needs the washing tub painted in
 * front of it, as the ending does.
 */
export const bather = picture(
  at(0, -92, beastHead('pig', 'sits'), 1.1) +
    at(0, -150, box(-44, -26, 88, 34, red.base, 13) + box(-44, -10, 88, 8, red.dark, 4) + flower(-20, -15) + flower(20, -15)),
);
/**
 * The foam comes after the rim, which runs at -66, and its bubbles lie across it. Every second one
 * is 7 higher.
 */
export const washing = picture(
  round((c) => path('M-88 -66H88L74 -2Q0 8 -74 -2Z', c), pink) +
    line('M-88 -66H88', pink.light, 13) +
    [-62, -34, -2, 30, 60].map((x, i) => dot(x, -72 - (i % 2) * 7, 17, white.light)).join(''),
);

// The pond
const fish = (c: typeof orange, isTalking = true): Svg =>
  path('M-34 0L-62 -20L-56 0L-62 20Z', c.dark) +
  oval(0, 0, 42, 25, c.base) +
  path('M-8 -22Q6 -40 20 -20Z', c.dark) +
  dot(18, -7, 8, white.light) +
  dot(20, -7, 4.5, ink.deep) +
  (isTalking ? oval(39, 5, 8, 10, ink.deep) : line('M32 8H40', ink.deep, 4));
/**
 * The width is given by hand and not measured from the words. Four characters of size 24 take
 * about 96, so 118 leaves some 11 on each side; longer words need a larger w.
 */
const said = (x: number, y: number, words: string, w: number): Svg =>
  at(x, y, path('M-16 14L-24 34L4 16Z', white.light) + box(-w / 2, -22, w, 42, white.light, 18) + write(0, -1, words, { size: 24 }));
/**
 * Ice and water share this outline, so one can replace the other without the pond changing its
 * shape.
 */
const ICE = 'M-140 -30Q-120 -74 -50 -74Q0 -92 60 -76Q136 -72 140 -24Q132 16 60 20Q0 34 -66 20Q-134 14 -140 -30Z';
/**
 * The white streaks run past the edge, as far as x = 144 where the pond ends at 140, and the clip
 * cuts them off along the outline. The fish follows the streaks, and the cracks come over the
 * fish.
 */
export const ice = picture(
  at(3, 9, path(ICE, sky.dark)) +
    path(ICE, sky.light) +
    clip(path(ICE, '#000'), line('M-130 10L-70 -80M-104 20L-50 -70M60 24L130 -60M90 20L144 -40', white.light, 9)) +
    at(-8, -22, fish(orange), 1.2) +
    line('M60 -24L84 -36L96 -20L118 -28M84 -36L80 -56', sky.dark, 4) +
    said(54, -84, lettering('我刚说到'), 118),
);
/**
 * A fish faces right unless flipped. The red one on the left is left as it is and the orange one
 * on the right is turned round, so the two talk to each other across the third.
 */
export const water = picture(
  at(3, 9, path(ICE, blue.dark)) +
    path(ICE, sky.dark) +
    clip(path(ICE, '#000'), line('M-110 -46H-60M40 -58H90M60 8H110M-90 12H-50', sky.light, 6)) +
    at(-76, -14, fish(red), 0.86) +
    at(72, -18, flip(fish(orange)), 0.86) +
    at(4, 4, fish(coral), 0.8) +
    said(-72, -72, lettering('接着说！'), 112) +
    said(62, -92, lettering('听我说！'), 112),
);

// Cabbages
const HEAP = [
  [-60, 0],
  [0, 0],
  [60, 0],
  [-30, -46],
  [30, -46],
] as const;
/**
 * Counts from 0, so i = 0 shows 1. There are five digits for the five cabbages of HEAP; a sixth
 * would get an empty tile.
 */
const number = (x: number, y: number, i: number): Svg =>
  at(x, y, box(-14, -14, 28, 28, white.light, 8) + write(0, 0, lettering('12345')[i] ?? '', { size: 22 }));
/**
 * Stands on about 0, so a place in HEAP is the point where the cabbage rests.
 */
const cabbage: Svg =
  oval(0, -30, 34, 32, white.light) +
  path('M-32 -22Q-44 -58 -14 -64Q-22 -34 -4 -2Q-26 -2 -32 -22Z', lime.base) +
  path('M32 -22Q44 -58 14 -64Q22 -34 4 -2Q26 -2 32 -22Z', lime.dark) +
  path('M-16 -54Q0 -78 16 -54Q10 -30 0 -20Q-10 -30 -16 -54Z', lime.light);
/**
 * HEAP lists the lower three first, so the upper two are painted over them and rest on top.
 */
export const cabbages = picture(shadow(190) + HEAP.map(([x, y], i) => at(x, y, cabbage) + number(x, y - 14, i)).join(''));
/**
 * The tile sits at y - 76, halfway between the foot of the stalk at -40 and its tip at -112. It
 * comes after the stalk, or the stalk would run through the digit.
 */
const stalk = (x: number, y: number, i: number): Svg =>
  line(`M${x} ${y - 40}Q${x + 6} ${y - 80} ${x} ${y - 112}`, green.base, 7) +
  [
    [-12, -112],
    [12, -116],
    [0, -130],
    [-4, -100],
  ]
    .map(([dx = 0, dy = 0]) => dot(x + dx, y + dy, 10, yellow.base) + dot(x + dx, y + dy, 3.6, orange.base))
    .join('') +
  number(x + 4, y - 76, i);
/**
 * The two upper cabbages get their stalks at once, the lower three only when the whole heap is
 * there; otherwise the upper heads would cover those stalks. The factor 1.15 spreads them, from
 * -60 to -69. The index stays the same as in the heap, so each cabbage keeps its number.
 */
export const inFlower = picture(
  HEAP.map(([x, y], i) => at(x, y, cabbage) + (i > 2 ? stalk(x, y, i) : '')).join('') +
    HEAP.slice(0, 3)
      .map(([x, y], i) => stalk(x * 1.15, y + 4, i))
      .join('') +
    at(-78, -170, prop('butterfly', 50), 1, -14) +
    at(70, -190, prop('butterfly', 42), 1, 20),
);

// What 阿强 sells: one pole, two seasons
const STICKS = [
  [-40, -40, -42],
  [-12, -62, -14],
  [16, -62, 14],
  [42, -40, 42],
  [-34, 0, -70],
  [36, 0, 70],
] as const;
/**
 * The stick must point straight up from (0, 0), because each copy is turned about that point. The
 * first goes to (-28, -28) and leans 42 degrees to the left. The straw head is painted over the
 * sticks, so they seem to be stuck in it.
 */
const pole = (stick: Svg): Svg =>
  line('M0 150V0', wood.dark, 11) +
  STICKS.map(([x, y, turn]) => at(x * 0.7, y * 0.7, stick, 1, turn)).join('') +
  round((c) => path('M-30 -44Q0 -56 30 -44L26 34Q0 42 -26 34Z', c), sand) +
  line('M-30 -22Q0 -14 30 -22M-28 14Q0 22 28 14', wood.dark, 6);
/**
 * Berries of radius 11 stand 18 apart, so they overlap by 4 and leave no stick between them.
 */
export const haws = picture(
  pole(line('M0 0V-64', wood.base, 4) + [-22, -40, -58].map((y) => dot(0, y, 11, red.base) + dot(-3, y - 3, 3, pink.light)).join('')),
);
/**
 * The lolly ends at -26 and its stick at -30, so the two overlap and no gap opens when they are
 * turned.
 */
export const lollies = picture(pole(line('M0 0V-30', wood.base, 6) + box(-12, -68, 24, 42, teal.light, 11) + line('M-4 -58V-40', white.light, 4)));

// The vegetable bed
const earth: Svg = oval(0, 4, 152, 34, walnut.dark) + oval(0, 0, 148, 30, walnut.base);
/**
 * About as wide as the earth under the melons, and its two humps rise roughly where the melons
 * will lie.
 */
export const snowBed = picture(
  oval(0, 8, 156, 34, sky.dark) +
    path(
      'M-152 2Q-140 -26 -100 -28Q-84 -64 -50 -62Q-20 -60 -12 -32Q0 -28 14 -32Q24 -64 56 -62Q88 -60 98 -28Q142 -26 152 2Q120 32 0 34Q-120 32 -152 2Z',
      white.light,
    ) +
    path('M-100 -26Q-60 -14 -12 -30M14 -30Q60 -14 98 -26', 'none') +
    line('M-92 -22Q-54 -10 -18 -26M20 -26Q56 -10 92 -22', sky.base, 5),
);
/**
 * Scaled about its own (0, 0), so its size can change while the caller's position holds.
 */
const slipper = (s: number): Svg =>
  at(
    0,
    0,
    path('M-40 0Q-44 -18 -16 -20L26 -34Q50 -34 46 -8Q44 6 0 6Q-36 8 -40 0Z', blue.base) + path('M0 -26L28 -36Q52 -34 46 -8Q20 -6 0 -26Z', blue.dark),
    s,
  );
/**
 * Painted from the soil forwards: stems, leaves, melons, then slippers, which cover the lower ends
 * of the melons and look worn.
 */
export const melons = picture(
  earth +
    line('M-140 -6Q-120 -60 -90 -40M140 -6Q120 -70 96 -40', green.base, 7) +
    leaf(-124, -34, 0.8, -20) +
    leaf(126, -40, 0.8, 20) +
    leaf(0, -28, 0.9, 0) +
    at(-60, -44, prop('melon', 88)) +
    at(62, -48, prop('watermelon', 86)) +
    at(-58, 8, slipper(1.05)) +
    at(62, 8, slipper(1.05)),
);

// 老钱 before his door
const roll = (y: number, w: number, c: typeof red): Svg =>
  at(
    0,
    y,
    round((fill) => box(-w, -58, w * 2, 62, fill, 31), c) +
      line(`M${-w * 0.5} -52Q${-w * 0.44} -26 ${-w * 0.5} -2M${w * 0.5} -52Q${w * 0.56} -26 ${w * 0.5} -2`, c.dark, 5) +
      flower(0, -27, 1.2) +
      flower(-w * 0.74, -27) +
      flower(w * 0.74, -27),
  );
/**
 * Rolls are 62 high but only 46 apart, so each upper one covers 16 of the one below. They must be
 * stacked from the bottom up.
 */
export const quilts = picture(shadow(220) + roll(0, 100, red) + roll(-46, 92, teal) + roll(-92, 80, orange));
/**
 * The shape is a band, open in the middle for the face. The white trim follows the same inner
 * curve, so the two lines must be changed together.
 */
export const hood = picture(
  path('M-62 40Q-84 -20 -58 -66Q-30 -104 0 -102Q30 -104 58 -66Q84 -20 62 40L40 30Q58 -16 38 -46Q0 -70 -38 -46Q-58 -16 -40 30Z', red.base) +
    line('M-40 30Q-58 -16 -38 -46Q0 -70 38 -46Q58 -16 40 30', white.light, 12) +
    flower(0, -82),
);
/**
 * The far side of the basket on its own, so that something can be painted between it and the
 * front. Its lower edge reaches 34, which is also how far the front rim dips, and the two close
 * into one opening.
 */
export const basketBack = picture(oval(0, 0, 156, 34, wood.deep) + oval(0, 2, 142, 26, walnut.deep));
/**
 * The light rim repeats the upper edge of the shape point for point; move one and the other must
 * follow.
 */
export const basket = picture(
  round((c) => path('M-156 0Q-150 60 -112 66H112Q150 60 156 0Q90 34 0 34Q-90 34 -156 0Z', c), wood) +
    line('M-140 24Q0 62 140 24M-128 46Q0 78 128 46', wood.dark, 5) +
    line('M-156 0Q-90 34 0 34Q90 34 156 0', wood.light, 12),
);
/**
 * The wings come first and are slightly see-through, so the body stays solid over them.
 */
export const cicada = picture(
  path('M0 -4Q-44 10 -36 52Q-14 40 0 6Q14 40 36 52Q44 10 0 -4Z', sky.light, 'opacity=".9"') +
    oval(0, 10, 13, 30, walnut.dark) +
    dot(-13, -18, 8, red.base) +
    dot(13, -18, 8, red.base) +
    oval(0, -18, 14, 10, walnut.deep),
);

// What the summer costs
export const houseWall = picture(
  box(-400, -900, 800, 920, teal.base) +
    times(9, (i) => line(`M-400 ${-840 + i * 100}H400`, teal.dark, 5)) +
    box(-400, -8, 800, 34, walnut.dark) +
    box(-400, -16, 800, 18, walnut.base, 6),
);
/**
 * The white dot at (62, 52) is the dial for the needle. The ending puts the needle at x = 62, y =
 * -52, as y grows upwards there, so dial and needle must move together.
 */
export const meter = picture(
  round((c) => box(-130, -104, 260, 208, c, 28), grey) +
    box(-108, -84, 216, 84, ink.deep, 14) +
    write(0, -42, '¥9876', { size: 66, fill: red.light }) +
    write(-56, 52, '电费', { size: 40 }) +
    dot(62, 52, 40, white.light),
);
/**
 * Turns about (0, 0), where the round cap sits. Its tip is 32 away and the dial's radius is 40, so
 * it stays on the dial all the way round.
 */
export const needle = picture(path('M-5 4L0 -32L5 4Z', red.base) + dot(0, 0, 7, red.dark));
/** Which way he winds it. */
export const backwards = picture(flip(line('M96 -40A104 104 0 1 0 92 48', yellow.base, 17) + path('M64 -46L132 -78L124 -2Z', yellow.base)));
/** On both sides of what he holds. */
export const fingers = picture(pair(times(4, (i) => line(`M${60 - i * 2} ${i * 15}h18`, i % 2 ? SKIN.tan : SKIN.fair, 14))));
/**
 * Nearly flat below and humped above, so at different scales it can lie on flowers, or on a head.
 */
export const drift = picture(path('M-70 6Q-64 -16 -34 -14Q-14 -34 14 -22Q50 -30 70 6Q0 16 -70 6Z', white.light));
