/** A snow reserve in which the foxes have the pen, and dinner runs after the guests. */

import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { mix, ROLE, TONES, type Tone } from 'art/palette';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, red, coral, yellow, blue, orange, wood, walnut, sky, green, sand, cream, ink, grey, lime } = TONES;

/** Whose is whose can be seen twice: by the colour and by the pattern. */
export const COLOURS = { h: 'yellow', b: 'blue', f: 'pink' } as const satisfies Record<string, Tone>;
/**
 * Taken from the keys of COLOURS, so a cub added there makes the compiler ask for its pattern and
 * for its entry in byCub.
 */
export type Cub = keyof typeof COLOURS;

/**
 * Ten corners, 36 degrees apart, beginning straight up. Even ones lie at r and odd ones at 0.45 of
 * it: with r 17 round (0, -30) the first is at (0, -47), and the next only 7.65 from the middle.
 */
const star = (x: number, y: number, r: number): Svg =>
  path(
    `M${Array.from({ length: 10 }, (_, i) => {
      const [angle, far] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? r * 0.45 : r];
      return `${x + far * Math.cos(angle)} ${y + far * Math.sin(angle)}`;
    }).join('L')}Z`,
    '#ffffff',
  );
/** Stars, stripes or dots on a cloth so large. */
const PATTERNS: Readonly<Record<Cub, (w: number, h: number) => Svg>> = {
  // Columns and rows are rounded up, so the cloth is covered to its edges and some stars stick
  // out; cloth and ball cut them off. A cloth of 58 by 58 gets two by two.
  h: (w, h) =>
    times(Math.ceil(w / 34) * Math.ceil(h / 30), (i) => {
      // Must be the same number as in the count above, or the rows would break at the wrong star.
      const across = Math.ceil(w / 34);
      const row = Math.floor(i / across);
      // Every second row moves 14 to the right. On 58 by 58 the first star is at (-12, -13), and
      // star 2, which opens the next row, at (2, 17).
      return star(-w / 2 + 17 + (i % across) * 34 + (row % 2) * 14, -h / 2 + 16 + row * 30, 11);
    }),
  // Stripes 10 wide, one every 26, beginning 8 in from the left edge: a width of 100 gets four, at
  // -42, -16, 10 and 36.
  b: (w, h) => times(Math.ceil(w / 26), (i) => box(-w / 2 + 8 + i * 26, -h / 2, 10, h, '#ffffff')),
  // Built like the stars, on a grid of 28 by 26: a cloth of 58 by 58 gets nine dots, the first at
  // (-15, -17), and every second row moves by 12.
  f: (w, h) =>
    times(Math.ceil(w / 28) * Math.ceil(h / 26), (i) => {
      const across = Math.ceil(w / 28);
      const row = Math.floor(i / across);
      return dot(-w / 2 + 14 + (i % across) * 28 + (row % 2) * 12, -h / 2 + 12 + row * 26, 6.5, '#ffffff');
    }),
};
/**
 * The outline is used twice, once filled with the colour and once to cut the pattern. Patterns are
 * drawn round zero, so y has to bring theirs to the middle of the outline: a curtain reaches from
 * -92 to about 0, and a height of 110 at -46 covers -101 to 9. A larger outline needs a larger w
 * and h, or its edge stays plain.
 */
const cloth = (cub: Cub, outline: string, w: number, h: number, y = 0): Svg => {
  const c = TONES[COLOURS[cub]];
  return path(outline, c.base) + clip(path(outline, ROLE.ink), at(0, y, PATTERNS[cub](w, h)));
};

/**
 * The pattern fills the square of 58 round a ball of radius 29, and the cut takes off its corners.
 * Twelve tufts, 0.524 apart, make one full turn (12 times 0.524 is 6.288). Each reaches from 22 to
 * 36, so together they hide the cut edge.
 */
const ball = (cub: Cub): Svg => {
  const c = TONES[COLOURS[cub]];
  return (
    dot(2, 3, 30, c.deep) +
    clip(dot(0, 0, 28, ROLE.ink), dot(0, 0, 29, c.base) + PATTERNS[cub](58, 58)) +
    times(12, (i) => dot(Math.cos(i * 0.524) * 29, Math.sin(i * 0.524) * 29, 7, c.light))
  );
};
/** For ears that stand up: one ball over each. */
const muff = (cub: Cub): Svg =>
  line('M-40 0Q-30 -34 0 -36T40 0', TONES[COLOURS[cub]].deep, 13) +
  line('M-40 -2Q-30 -36 0 -38T40 -2', TONES[COLOURS[cub]].base, 7) +
  at(-40, 6, ball(cub)) +
  at(40, 6, ball(cub));
/**
 * The loose end goes first, so that the loop lies over its top. It does without cloth because its
 * pattern must also move sideways, to (26, 30), where 60 by 60 covers the whole end; cloth moves a
 * pattern only up and down.
 */
const scarf = (cub: Cub): Svg => {
  const c = TONES[COLOURS[cub]];
  return (
    path('M8 6L34 2L44 52L18 56Z', c.dark) +
    at(0, 0, clip(path('M8 6L34 2L44 52L18 56Z', ROLE.ink), at(26, 30, PATTERNS[cub](60, 60)))) +
    cloth(cub, 'M-42 -12Q0 14 42 -12Q50 4 40 16Q0 34 -40 16Q-50 4 -42 -12Z', 100, 60)
  );
};
/**
 * Calls draw once for each cub while the module loads, so the pictures are made once and shared by
 * whoever reads them.
 */
const byCub = <T>(draw: (cub: Cub) => T): Readonly<Record<Cub, T>> => ({ h: draw('h'), b: draw('b'), f: draw('f') });
export const muffs = byCub((cub) => picture(muff(cub)));
export const scarves = byCub((cub) => picture(scarf(cub)));

/** Like two coals; they steam. */
export const frozen = picture(
  pair(
    path('M12 -44Q24 -62 43 -67Q52 -40 44 -16Q30 -36 12 -44Z', red.base) + path('M25 -46Q34 -56 41 -57Q44 -42 41 -28Q34 -40 25 -46Z', coral.light),
  ) +
    pair(line('M34 -78q-8 -8 0 -16t0 -16M54 -70q-6 -8 2 -14t2 -14', white.light, 6)) +
    path('M-12 23H12V31H-12Z', white.light) +
    line('M-12 27H12M-4 23V31M4 23V31', ink.deep, 2),
);

/**
 * Snow in shade, then the lit left side, then the dark way in. That opening is 60 to either side
 * and 90 high, and the curtains are drawn to fit it, so they have to change together.
 */
const mound = (): Svg =>
  shadow(230) +
  path('M-118 0Q-122 -84 -66 -100Q-40 -146 10 -138Q74 -142 88 -90Q126 -66 118 0Z', sky.light) +
  path('M-118 0Q-122 -84 -66 -100Q-40 -146 10 -138Q-30 -118 -42 -84Q-88 -66 -88 0Z', white.light) +
  path('M-60 0Q-64 -88 0 -90Q64 -88 60 0Z', ROLE.inside);
/**
 * Both shapes share the outer edge, 62 to either side and 92 high, just over the opening of the
 * mound. The shut one ends in a wavy hem. The open one turns back along an inner arch, 42 to
 * either side and 62 high, through which the dark inside still shows.
 */
const curtain = (cub: Cub, isShut: boolean): Svg =>
  isShut
    ? cloth(cub, 'M-62 0Q-66 -90 0 -92Q66 -90 62 0Q46 8 30 0Q14 8 0 0Q-14 8 -30 0Q-46 8 -62 0Z', 140, 110, -46)
    : cloth(cub, 'M-62 0Q-66 -90 0 -92Q66 -90 62 0Q52 6 42 0Q44 -56 0 -62Q-44 -56 -42 0Q-52 6 -62 0Z', 140, 110, -46);
export const dens = byCub((cub) => picture(mound() + curtain(cub, false)));
/**
 * The board is two boxes: the dark one ends at -28 and the light one at -32, which leaves a lower
 * edge of 4. The text comes last, on top of both.
 */
export const shut = byCub((cub) =>
  picture(
    mound() +
      curtain(cub, true) +
      line('M-30 -70L0 -88L30 -70', walnut.deep, 4) +
      box(-48, -72, 96, 44, wood.dark, 8) +
      box(-48, -74, 96, 42, wood.light, 8) +
      write(0, -53, '到家了', { size: 28, fill: walnut.deep }),
  ),
);
/** Points next door. */
export const paw = picture(line('M0 0Q-6 -24 -34 -30', orange.dark, 24) + dot(-38, -30, 17, walnut.deep) + line('M-46 -32H-68', walnut.deep, 11));

/**
 * One pad and four toes, drawn round zero and then scaled and moved together, so size also spreads
 * the toes. At 1.3 and (-24, 14) the left toe lands at (-37, 7.5).
 */
const pawPrint = (x: number, y: number, size: number, colour: string): Svg =>
  at(x, y, oval(0, 4, 9, 7, colour) + dot(-10, -5, 4, colour) + dot(-3.6, -10, 4, colour) + dot(3.6, -10, 4, colour) + dot(10, -5, 4, colour), size);
/** A page from an exercise book, and never a straight line. */
const page = (w: number, h: number): Svg =>
  box(-w / 2 + 6, -h / 2 + 8, w, h, ROLE.shade, 8, 'opacity=".22"') +
  path(`M${-w / 2} ${-h / 2}H${w / 2}V${h / 2 - w * 0.14}L${w / 2 - w * 0.14} ${h / 2}H${-w / 2}Z`, cream.light) +
  times(Math.floor(h / 24), (i) => line(`M${-w / 2 + 4} ${-h / 2 + 14 + i * 24}H${w / 2 - 4}`, sky.base, 1.6, 'opacity=".6"')) +
  times(Math.floor(w / 24), (i) => line(`M${-w / 2 + 14 + i * 24} ${-h / 2 + 4}V${h / 2 - 4}`, sky.base, 1.6, 'opacity=".6"')) +
  path(`M${w / 2} ${h / 2 - w * 0.14}L${w / 2 - w * 0.14} ${h / 2}V${h / 2 - w * 0.14}Z`, sand.base);
/**
 * The page grows out from zero, 60 to either side and 66 up and down, so the title at -36 stands
 * in its upper half and the prints below it. They come after the page, which would cover them.
 */
export const note = picture(
  page(120, 132) + write(0, -36, '规矩', { size: 42, fill: red.dark }) + pawPrint(-24, 14, 1.3, orange.dark) + pawPrint(20, 34, 1.3, orange.dark),
);
/**
 * Page and ruler are tilted apart, by -6 and -24. The nine marks run from -40 to 40 in steps of 10
 * and start with a long one: five are 13 long and the four between them 8.
 */
export const ruler = picture(
  at(0, 0, page(92, 100), 1, -6) +
    write(-4, -22, '规矩', { size: 30, fill: red.dark }) +
    at(
      6,
      20,
      box(-50, -13, 100, 26, yellow.dark, 5) +
        box(-50, -15, 100, 24, yellow.base, 5) +
        times(9, (i) => line(`M${-40 + i * 10} -13v${i % 2 ? 8 : 13}`, walnut.deep, 2.6)),
      1,
      -24,
    ),
);

/** Far too big: it has belonged to somebody else. */
export const hat = picture(
  path('M-74 -6Q-92 60 -62 84Q-42 80 -46 0ZM74 -6Q92 60 62 84Q42 80 46 0Z', walnut.base) +
    path('M-72 6Q-80 -96 0 -100Q80 -96 72 6Z', green.deep) +
    path('M-72 6Q-80 -96 0 -100Q-50 -80 -48 6Z', green.dark) +
    path('M-82 12Q-92 -44 -52 -48Q0 -62 52 -48Q92 -44 82 12Q0 -16 -82 12Z', walnut.dark) +
    path('M-78 6Q-84 -38 -50 -42Q0 -56 50 -42Q80 -38 78 0Q0 -26 -78 6Z', walnut.base) +
    star(0, -30, 17),
);
/** What he was sent for; whoever runs before it hides the pockets. */
const errand = at(
  -2,
  -146,
  `<g transform="rotate(-5)">${box(-50, -29, 100, 60, ROLE.shade, 5, 'opacity=".25"')}${box(-50, -32, 100, 60, cream.light, 5)}${write(0, -2, '买醋！', { size: 32, fill: red.dark })}</g>`,
);
/** As tall as himself, with everything but vinegar. */
export const rucksack = picture(
  box(-72, -216, 144, 40, blue.deep, 20) +
    box(-76, -220, 152, 36, blue.base, 18) +
    dot(-76, -202, 18, blue.dark) +
    box(-66, -186, 132, 186, lime.deep, 30) +
    box(-66, -188, 118, 180, green.dark, 30) +
    path('M-66 -160Q-66 -188 -36 -188H36Q62 -188 60 -160V-128Q0 -108 -66 -128Z', green.base) +
    box(-44, -86, 88, 62, green.deep, 14) +
    box(-44, -90, 88, 60, green.base, 14) +
    box(-8, -134, 16, 26, yellow.base, 5) +
    errand +
    at(66, -70, prop('cooking', 76)),
);
/**
 * Nine tufts at steps of 0.7 come to 6.3, about one full turn. They sit 18 from the middle, and
 * the dot of 25 closes the gap between them.
 */
export const pompom = picture(
  times(9, (i) => dot(Math.cos(i * 0.7) * 18, Math.sin(i * 0.7) * 18, 15, walnut.dark)) +
    dot(-2, -3, 25, walnut.base) +
    dot(-8, -10, 10, walnut.light),
);

/** Sewn on her: she cooks in it, and she means it. */
export const apron: Svg =
  path('M-26 -58H26L34 -20Q52 10 48 56Q0 70 -48 56Q-52 10 -34 -20Z', red.base) +
  path('M-26 -58H-8L-16 62Q-36 60 -48 56Q-52 10 -34 -20Z', coral.base) +
  box(-24, 6, 48, 32, red.dark, 8) +
  write(0, -26, '饺', { size: 32, fill: '#ffffff' });

/**
 * The cloth begins at x 0 and runs 132 to the right, from -76 down to about -30, so it hangs on a
 * pole at zero. A pole elsewhere has to move it: fired shifts it by (-96, -74), which puts its top
 * at -150, level with the end of that pole.
 */
const flag = (): Svg =>
  path('M0 -76H132V-30Q66 -20 0 -30Z', '#ffffff') + path('M0 -76H132V-68H0Z', red.base) + write(66, -48, '这就回家', { size: 29, fill: red.dark });
/** Still in the gun. */
export const rolled = picture(
  line('M0 0H52', wood.dark, 5) +
    box(10, -11, 34, 22, red.dark, 9) +
    box(10, -11, 34, 17, red.base, 8) +
    line('M18 -10V4M28 -10V4M38 -10V4', coral.light, 3),
);
/** Out of the gun, and into somebody's face. */
export const tickling = picture(line('M-6 40V-78', wood.dark, 6) + flag());
/** It has fired: a flag, and no danger to anybody. He holds it up. */
export const fired: Held = {
  art: at(
    16,
    29,
    line('M0 -74V-150', wood.dark, 6) +
      at(-96, -74, flag()) +
      box(-2, -24, 44, 24, orange.dark, 9) +
      box(-17, -86, 34, 84, lime.dark, 12) +
      box(-17, -86, 24, 80, lime.base, 11) +
      box(-21, -92, 42, 12, yellow.base, 5),
    32 / 190,
  ),
  size: 250,
  grip: [16, 27],
};

/**
 * Painted from the ground up: logs, fire, pot, broth, dumplings. The flames reach -74 and the
 * bottom of the pot is at -56, so their tips disappear behind it. The broth lies at -150, and the
 * dumplings are set within 8 of that to float.
 */
export const pot = picture(
  shadow(190) +
    line('M-76 0L-40 -60M76 0L40 -60M-30 4L40 -14M30 4L-40 -14', walnut.base, 17) +
    path('M-26 -14Q-34 -48 -6 -66Q-4 -50 6 -44Q14 -62 10 -74Q40 -44 28 -14Z', orange.base) +
    path('M-12 -14Q-14 -34 2 -46Q18 -32 14 -14Z', yellow.base) +
    path('M-84 -150H84Q88 -62 50 -56H-50Q-88 -62 -84 -150Z', ink.dark) +
    path('M-84 -150H-40Q-50 -84 -28 -56H-50Q-88 -62 -84 -150Z', ink.base) +
    oval(0, -150, 88, 22, grey.base) +
    oval(0, -150, 76, 16, cream.base) +
    at(-34, -156, prop('dumpling', 44)) +
    at(8, -152, prop('dumpling', 44)) +
    at(42, -158, prop('dumpling', 42)),
);
/** Hangs over the pot, and over whoever cooks. */
export const steamed = picture(
  at(
    0,
    0,
    path('M-52 14Q-66 -6 -44 -16Q-46 -44 -16 -40Q2 -58 20 -40Q48 -44 46 -16Q66 -6 52 14Q0 34 -52 14Z', white.light) +
      line('M-30 -14q8 10 14 0M-4 -20q8 10 14 0M20 -14q8 10 14 0', sky.base, 5),
  ),
);

/**
 * The canvas round its own middle: the whole triangle first, then a dark side and a light side
 * over it. At 430 by 300 the dark one begins at 86 on the ground and the light one ends at about
 * -120, where the opening of the tent starts.
 */
const big = (w: number, h: number): Svg =>
  path(`M${-w / 2} ${h / 2}L0 ${-h / 2}L${w / 2} ${h / 2}Z`, orange.base) +
  path(`M0 ${-h / 2}L${w / 2} ${h / 2}H${w * 0.2}Z`, orange.dark) +
  path(`M0 ${-h / 2}L${-w / 2} ${h / 2}H${-w * 0.28}Z`, mix(orange.base, yellow.base, 0.5));
/**
 * The opening is part of this picture and its door is not, so that the door can go away. It runs
 * from -70 to the ground at 150, 120 to either side.
 */
export const tent = picture(
  shadow(430, 150) +
    big(430, 300) +
    path('M0 -70L120 150H-120Z', ROLE.inside) +
    line('M0 -150V-186', walnut.dark, 8) +
    path('M0 -186L44 -172L0 -158Z', red.base) +
    line('M-215 150L-250 168M215 150L250 168', wood.dark, 6),
);
/**
 * A little larger than the opening in tent, -74 against -70 and 122 against 120, so no dark edge
 * shows. This fits only while both are placed at the same point and scale, as Camp does.
 */
export const tentDoor = picture(
  path('M0 -74L122 150H-122Z', mix(orange.base, yellow.base, 0.55)) +
    path('M0 -74L122 150H8Z', mix(orange.base, yellow.base, 0.2)) +
    line('M0 -60V146', orange.deep, 6) +
    dot(0, 40, 9, orange.deep),
);
/** Two, and he said that he was alone. */
export const places = picture(
  [-32, 32]
    .map((x) =>
      at(
        x,
        0,
        path('M-24 -14H24Q20 10 0 10Q-20 10 -24 -14Z', white.light) +
          oval(0, -14, 24, 7, sky.base) +
          line('M14 -18L34 -34M20 -16L40 -30', red.base, 4),
      ),
    )
    .join(''),
);
/**
 * The inner shape follows the outer one at a smaller size, which leaves a dark rim all round. Both
 * have to be redrawn together.
 */
export const oil = picture(
  path('M-62 8C-78 -16 -40 -30 -24 -20C-8 -38 34 -34 36 -14C66 -18 76 8 50 18C20 30 -44 28 -62 8Z', red.dark) +
    path('M-50 4C-58 -10 -34 -20 -20 -12C-4 -26 26 -24 26 -8C46 -10 56 6 40 12C14 20 -36 18 -50 4Z', red.base) +
    oval(-18, -4, 12, 5, coral.light) +
    dot(84, 10, 9, red.base) +
    dot(-84, 22, 7, red.base),
);
/**
 * The remainder by 3 is zero for the first and the last toe, which therefore sit at -10, lower
 * than the two middle ones at -20.
 */
export const print = picture(
  oval(0, 0, 78, 42, white.light) +
    oval(0, 8, 30, 18, sky.dark) +
    [-38, -14, 14, 38].map((x, i) => oval(x, i % 3 ? -20 : -10, 10, 9, sky.dark)).join(''),
);

/**
 * The lit part starts along the very same curve as the heap and then turns back inside it, which
 * leaves the right side in shade. A change to the left edge belongs in both paths.
 */
export const heap = picture(
  path('M-110 30Q-116 -34 -60 -42Q-30 -86 16 -72Q72 -74 80 -30Q116 -14 110 30Q0 50 -110 30Z', sky.light) +
    path('M-110 30Q-116 -34 -60 -42Q-30 -86 16 -72Q-20 -56 -30 -24Q-74 -10 -76 34Z', white.light),
);
/**
 * The post is drawn first and ends at -10, and the page hangs down to -8, so the upper end of the
 * post is hidden.
 */
export const lastRule = picture(
  line('M0 60V-10', wood.dark, 12) +
    at(0, -90, page(300, 164)) +
    write(0, -126, '12. 饺子', { size: 50, fill: red.dark }) +
    write(0, -66, '狐狸先吃', { size: 58, fill: red.dark }),
);

/** What the morning paper makes of it. */
export const news = picture(
  box(-246, -306, 500, 628, ROLE.shade, 6, 'opacity=".3"') +
    box(-250, -316, 500, 628, cream.light, 6) +
    write(0, -280, '冬至晚报', { size: 30, fill: grey.deep }) +
    line('M-226 -256H226', ink.deep, 4) +
    write(0, -196, '见饺不救', { size: 104, fill: ink.deep }) +
    box(-226, -130, 452, 330, sky.base),
);
/** Below the photograph; in front of whoever is in it. */
export const caption = picture(
  box(-250, 200, 500, 122, cream.light, 6) +
    write(0, 236, '他说饱了，她说没饱', { size: 42, fill: ink.deep }) +
    times(3, (i) => line(`M-226 ${272 + i * 15}H${i === 2 ? 60 : 226}`, grey.base, 4)),
);
export const steam = picture(line('M-50 0q-22 -24 0 -48t0 -48M0 -6q-22 -24 0 -48t0 -52M50 0q-22 -24 0 -48t0 -48', white.light, 14, 'opacity=".85"'));
/** Enough for a reserve. */
const feast: Svg =
  path('M-130 -36H130Q124 62 40 70H-40Q-124 62 -130 -36Z', white.light) +
  path('M-130 -36H-60Q-70 40 -10 70H-40Q-124 62 -130 -36Z', '#ffffff') +
  line('M-112 6Q0 40 112 6', blue.base, 10) +
  oval(0, -36, 130, 26, blue.base) +
  oval(0, -38, 116, 20, cream.base) +
  [
    [-84, -50],
    [-28, -46],
    [30, -46],
    [86, -50],
    [-56, -78],
    [2, -80],
    [58, -78],
    [-26, -108],
    [32, -108],
    [4, -134],
  ]
    .map(([x = 0, y = 0]) => at(x, y, prop('dumpling', 74)))
    .join('');
/** In her arms, so wide. */
export const served = (size: number) => ({ both: { art: at(16, 19, feast, 32 / 270), size, grip: [3, 26] as [number, number] } });
/**
 * The margin line stops a little short of the page, which reaches 380 up and down, and stands 70
 * in from its left edge at -320.
 */
export const sheet = picture(at(0, 0, page(640, 760)) + line('M-250 -374V372', coral.light, 4));
/** A teacher has been here before. */
export const crossed = picture(line('M-58 -50L54 52M56 -56L-52 56', red.base, 15));
/** The hill in which they live. */
export const bank = picture(
  path('M-420 30Q-300 -70 -140 -40Q0 -90 150 -44Q300 -74 420 20V330H-420Z', sky.light) +
    path('M-420 60Q-260 -20 -120 10Q40 -30 180 10Q300 -20 420 50V330H-420Z', white.light) +
    path('M-420 190Q-200 120 0 176T420 170V330H-420Z', mix(sky.light, white.light, 0.5)),
);
