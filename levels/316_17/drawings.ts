/** All that goes into a bowl of noodles, from its very beginning. */

import { picture } from 'art';
import { HAIR, mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { round } from 'art/things/tale-parts';

/**
 * A tone is a set of shades such as base, dark, deep and light: plain shapes take one shade, while
 * round gets a whole tone and a function that draws the shape in a given fill. As in SVG, y grows
 * downwards, so what stands on the ground has its foot near 0 and its top at a negative y.
 */
const { white, grey, ink, teal, wood, walnut, yellow, red, sand, cream, sky, lime, green, pink, coral, orange, blue, violet } = TONES;

/** Rows of young leaves, between which one can walk: they run to the horizon, where all rows meet. */
const seedlings = (colour: string): Svg =>
  times(8, (row) =>
    times(12, (i) => {
      // From 0.02 for the plant at the horizon (i = 0) to exactly 1 for the nearest (i = 11), each
      // 1.42 times the one before, so the plants crowd together in the distance.
      const far = 1.42 ** i / 1.42 ** 11;
      // 44 and 276 (44 + 232) are the furrow widths that strip uses at the top and the bottom, so
      // change them in both places. Rows at -3.5 to 3.5 fall on the ridges, which lie at halves,
      // while the gaps lie at whole numbers.
      const [x, y] = [(row - 3.5) * (44 + 232 * far), 6 + 1090 * far];
      return at(x, y, path('M0 4Q-26 2 -30 -20Q-6 -20 0 0Q6 -24 30 -22Q26 2 0 4Z', colour), 0.16 + 1.1 * far);
    }),
  );
/** A ploughed field that runs to the horizon, which is its upper edge; dusk lies on it in part. */
const furrows = (dusk: number): Svg => {
  // All five colours are mixed with ink by the same dusk, so soil and leaves darken together. map
  // returns a plain string[], and the cast restores the five entries.
  const [soil, ridge, gap, grass, leaf] = [mix(wood.dark, wood.base, 0.35), mix(wood.dark, wood.base, 0.7), walnut.light, lime.dark, lime.base].map(
    (c) => mix(c, ink.dark, dusk),
  ) as [string, string, string, string, string];
  // Position and half width count in furrows, which are 44 wide at the horizon and 276 at y =
  // 1100. The gap at 1 with half 0.12 thus runs from 38.7–49.3 at the top to 242.9–309.1 at the
  // bottom.
  const strip = (at: number, half: number, colour: string): Svg =>
    path(`M${at * 44 - half * 44} 0L${at * 276 - half * 276} 1100H${at * 276 + half * 276}L${at * 44 + half * 44} 0Z`, colour);
  // The order matters: the strips begin with straight ends at y = 0, and the curved band of grass
  // painted after them covers those ends. The leaves come last, to stand on top of everything.
  return (
    path('M-420 0Q0 -26 420 0V1100H-420Z', soil) +
    times(21, (i) => strip(i - 10.5, 0.3, ridge) + strip(i - 10, 0.12, gap)) +
    path('M-420 0Q0 -26 420 0V14Q0 -10 -420 14Z', grass) +
    seedlings(leaf)
  );
};
/**
 * The three share every shape and differ only in their ink, so one can be laid over another
 * without the furrows seeming to shift.
 */
export const field = { day: picture(furrows(0)), evening: picture(furrows(0.28)), night: picture(furrows(0.55)) };

const tag = (words: string): Svg => {
  // One character gives a board 68 wide, three give 136. length counts UTF-16 units, so a rare
  // character that takes two of them would widen the board twice.
  const w = 34 + 34 * words.length;
  // The foot of the stake is the origin. The stake ends at -56, behind the board, which reaches
  // from -100 to -48 and is painted later.
  return (
    oval(0, 2, 24, 8, walnut.deep) +
    line('M0 0V-56', walnut.deep, 11) +
    box(-w / 2, -100, w, 52, wood.dark, 12) +
    box(-w / 2 + 5, -95, w - 10, 42, cream.light, 9) +
    write(0, -74, words, { size: 33 })
  );
};
/**
 * One for each thing in the controller's ORDERED except the cat, which jumps to draw attention
 * instead.
 */
export const tags = {
  flour: picture(tag(lettering('面粉'))),
  egg: picture(tag(lettering('荷包蛋'))),
  bowl: picture(tag(lettering('碗'))),
  chopsticks: picture(tag(lettering('筷子'))),
  onion: picture(tag(lettering('葱花'))),
  kitchen: picture(tag(lettering('厨房'))),
  soup: picture(tag(lettering('汤'))),
  napkin: picture(tag(lettering('餐巾'))),
};

/** The hole that each of them comes from. */
const mound = (w: number): Svg => oval(0, 4, w / 2, w * 0.14, walnut.deep) + oval(0, 0, w / 2 - 6, w * 0.1, walnut.dark);

// Flour
const grain = (x: number, y: number, turn: number): Svg =>
  at(x, y, round((c) => path('M0 -30Q22 -6 0 30Q-22 -6 0 -30Z', c), yellow) + line('M0 -16V16', yellow.deep, 4), 1, turn);
export const grains = picture(mound(150) + grain(-36, -14, -24) + grain(2, -18, 6) + grain(38, -12, 30));
/**
 * Five tiers of kernels climb in steps of 24 from -180 to -276, where the tip begins; another tier
 * would need the tip moved up as well.
 */
export const ear = picture(
  line('M0 0Q-6 -120 0 -190', yellow.dark, 10) +
    path('M-2 -60Q-46 -90 -50 -130Q-14 -110 0 -76Z', lime.dark) +
    times(5, (i) => pair(at(13, -180 - i * 24, path('M-8 14Q-8 -14 12 -24Q18 0 -8 14Z', i % 2 ? yellow.base : yellow.dark), 1.3))) +
    path('M0 -276Q14 -300 0 -330Q-14 -300 0 -276Z', yellow.base),
);

// The egg
const pan: Svg =
  line('M66 -22L168 -44', wood.dark, 20) +
  line('M72 -22L164 -42', wood.base, 10) +
  path('M-86 -40H86L68 0Q0 12 -68 0Z', ink.deep) +
  oval(0, -40, 86, 17, ink.dark) +
  oval(0, -38, 72, 11, ink.deep);
/**
 * Painted a second time over the contents, so that they sit in the pan and not before it. The egg
 * reaches down to -76 + 50 = -26, just behind the middle of this rim at -27.
 */
const panFront: Svg = path('M-86 -40Q0 -14 86 -40L68 0Q0 12 -68 0Z', ink.deep) + line('M-86 -40Q0 -14 86 -40', ink.base, 6);
export const egg = picture(
  shadow(170) +
    pan +
    at(
      0,
      -76,
      round((c) => path('M0 -54Q42 -10 38 22Q28 50 0 50T-38 22Q-42 -10 0 -54Z', c), cream),
    ) +
    panFront,
);
/**
 * This and panRim are separate pictures, so that something can be placed between the back and the
 * front of the pan.
 */
export const emptyPan = picture(shadow(170) + pan);
export const panRim = picture(panFront);
export const chick = picture(prop('front-facing-baby-chick', 58));

// The bowl
const wheel: Svg = path('M-20 -30H20L28 0H-28Z', wood.dark) + oval(0, -32, 70, 15, wood.deep) + oval(0, -38, 70, 15, wood.base);
export const clay = picture(
  shadow(140) +
    wheel +
    round((c) => path('M-50 -42Q-66 -84 -30 -104Q-6 -130 26 -108Q62 -92 50 -42Q0 -30 -50 -42Z', c), grey) +
    line('M-24 -92Q-8 -102 8 -94', grey.light, 8),
);
/**
 * The spread has to come first: base and dark after it replace white's own shades, and the rest of
 * the tone stays.
 */
const china: Svg =
  round((c) => path('M-58 -52Q-50 0 -20 4V12H20V4Q50 0 58 -52Z', c), { ...white, base: white.light, dark: sky.light }) +
  oval(0, -52, 58, 10, sky.base) +
  line('M-44 -26Q-34 -38 -22 -26T0 -26T22 -26T44 -26', blue.dark, 7) +
  dot(0, -6, 6, blue.dark);
const post: Svg = line('M0 0V-84', yellow.dark, 10) + dot(0, -90, 11, yellow.base) + oval(0, 0, 20, 6, yellow.deep);
/**
 * The bowl's foot comes to -98 + 12 = -86, the top of the plinth. The glass is painted after the
 * bowl and is translucent, so the bowl shows through it.
 */
export const antique = picture(
  shadow(220) +
    path('M-56 0L-46 -74H46L56 0Z', red.dark) +
    box(-58, -86, 116, 18, red.base, 8) +
    at(0, -98, china) +
    path('M-74 -86V-150Q-70 -206 0 -206T74 -150V-86Z', sky.light, 'opacity=".38"') +
    line('M-52 -112V-150Q-50 -172 -34 -180', white.light, 8) +
    dot(0, -212, 9, yellow.base) +
    pair(at(102, 6, post)) +
    line('M-102 -72Q-50 -24 0 -26T102 -72', red.base, 13),
);

// Chopsticks
export const shoot = picture(
  mound(130) +
    round((c) => path('M-42 -4Q-40 -70 0 -124Q40 -70 42 -4Q0 8 -42 -4Z', c), wood) +
    path('M-42 -6Q-30 -60 8 -84Q-4 -30 -2 2Q-26 2 -42 -6Z', walnut.base) +
    path('M42 -6Q34 -44 12 -62Q6 -24 10 2Q30 0 42 -6Z', walnut.dark) +
    path('M0 -124Q-4 -140 -14 -146Q6 -148 6 -122Z', lime.base),
);
const JOINT = 84;
/**
 * The stalk is joints * 84 high, 1008 for twelve. The leaves don't move with it: they sit at -168
 * and -285.6, so with fewer than four joints the upper one would hang in the air.
 */
export const bamboo = (joints: number) =>
  picture(
    times(joints, (i) => {
      const y = -i * JOINT;
      return (
        box(-19, y - JOINT, 38, JOINT, i % 2 ? green.base : mix(green.base, lime.base, 0.5), 8) +
        box(-10, y - JOINT + 8, 8, JOINT - 18, lime.light, 4)
      );
    }) +
      times(joints, (i) => box(-23, -i * JOINT - 6, 46, 12, green.dark, 6)) +
      oval(0, -joints * JOINT, 19, 7, cream.base) +
      at(20, -JOINT * 2, path('M0 0Q40 -34 84 -18Q46 12 0 0Z', lime.dark)) +
      at(-20, -JOINT * 3.4, flip(path('M0 0Q40 -34 84 -18Q46 12 0 0Z', green.base))),
  );

// Spring onion
const cup: Svg = round((c) => path('M-40 -62H40L30 0Q0 8 -30 0Z', c), coral) + oval(0, -62, 40, 8, coral.deep);
/**
 * Goes over the plant, whose leaves start at -50, a little below the middle of this rim at -54, so
 * their cut ends stay hidden.
 */
const cupFront: Svg = path('M-40 -62Q0 -46 40 -62L30 0Q0 8 -30 0Z', coral.base) + line('M-36 -40Q0 -26 36 -40', white.light, 7);
/**
 * top is the y of the tip, hence negative, and lean is its x. leafOf(-170, -30) ends at (-30,
 * -170) and has a foot 2 * 9 = 18 wide.
 */
const leafOf = (top: number, lean: number, w = 9): Svg =>
  path(`M${-w} -50Q${-w + lean * 0.2} ${top / 2} ${lean} ${top}Q${w + lean * 0.3} ${top / 2} ${w} -50Z`, green.base);
export const onion = picture(shadow(110) + cup + leafOf(-170, -30) + leafOf(-196, 6, 11) + leafOf(-160, 38) + cupFront);
/**
 * A spiral: each dot turns 2.4 radians, about 137.5 degrees, further than the last. The root in
 * the radius keeps the dots evenly dense, and the last one lies at 13 * 5 = 65, near the edge of
 * the disc of 78 behind them.
 */
const bloom: Svg = times(26, (i) => {
  const turn = i * 2.4;
  const r = 13 * Math.sqrt(i);
  return at(Math.cos(turn) * r, Math.sin(turn) * r, dot(0, 0, 15, i % 3 ? violet.base : violet.light) + dot(0, 0, 5, pink.light));
});
/**
 * Uses the same cup and front as onion, so the cup stays as it is when one picture takes the
 * other's place.
 */
export const inBloom = picture(
  shadow(130) +
    cup +
    leafOf(-250, -80, 14) +
    leafOf(-240, 84, 14) +
    leafOf(-180, -110, 12) +
    line('M0 -56Q8 -110 0 -190', green.dark, 16) +
    at(0, -214, dot(0, 0, 78, violet.dark) + bloom, 1.04) +
    cupFront,
);

// The kitchen
const brick = (x: number, y: number, w = 56): Svg => round((c) => box(x - w / 2, y - 30, w, 30, c, 6), coral);
export const bricks = picture(
  shadow(150) +
    brick(-32, 0) +
    brick(32, 0) +
    brick(2, -32) +
    at(40, -74, line('M0 0L34 -34', red.base, 13) + path('M6 -6L-40 16L-14 26Z', grey.base), 1, 0),
);
/**
 * Five rows of four places, counted from the floor up. Places 9, 13 and 17 stay empty, the second
 * column of the upper three rows, and the dark wall shows there. The window is painted last, over
 * the bricks.
 */
export const walls = picture(
  shadow(220) +
    box(-96, -150, 192, 150, coral.dark, 6) +
    times(20, (i) => (i % 4 === 1 && i > 7 ? '' : brick(-72 + (i % 4) * 48, -2 - Math.floor(i / 4) * 30, 45))) +
    box(34, -118, 46, 46, cream.light, 8) +
    box(40, -112, 34, 34, orange.base, 5) +
    line('M57 -112V-78M40 -95H74', cream.light, 5),
);
/**
 * The ribs stand 44 apart at the eaves and 32 at the ridge, so the outer ones lean inwards like
 * the sides of the roof.
 */
export const roof = picture(
  path('M-122 0L-84 -76H84L122 0Z', blue.dark) +
    times(5, (i) => line(`M${-88 + i * 44} 0L${-64 + i * 32} -72`, blue.base, 9)) +
    box(-124, -8, 248, 18, blue.deep, 9),
);
export const chimney = picture(box(-18, -66, 36, 66, coral.dark, 5) + box(-24, -74, 48, 16, coral.deep, 6));
const frame: Svg = box(-38, -108, 76, 108, wood.deep, 8);
export const doorShut = picture(
  frame + box(-31, -101, 62, 101, red.base, 6) + box(-22, -90, 44, 36, red.dark, 5) + box(-22, -46, 44, 34, red.dark, 5),
);
/**
 * Kept apart from the door because the controller's rattle lowers and turns the knob alone.
 */
export const knob = picture(dot(0, 0, 8, yellow.base) + dot(-2, -3, 3, yellow.light));
/**
 * The same frame as doorShut, so only the leaf changes when the two are swapped; it reaches left
 * to -62, past the frame.
 */
export const doorOpen = picture(frame + box(-31, -101, 62, 101, yellow.light, 6) + path('M-31 -101L-62 -92V10L-31 0Z', red.dark));

// Soup
const spoon: Svg = line('M16 -6L84 -46', grey.dark, 12) + oval(0, 0, 32, 18, grey.dark) + oval(-2, -3, 26, 12, grey.light);
export const puddle = picture(
  oval(0, 4, 78, 26, walnut.deep) + oval(0, 0, 72, 22, sky.dark) + oval(-10, -5, 44, 9, sky.light) + at(6, -8, spoon, 0.9),
);
/**
 * Unlike the puddle, it has no spoon in it: spoonBoat is a picture of its own and can be moved
 * over the water.
 */
export const pond = picture(
  oval(0, 6, 136, 52, walnut.deep) +
    oval(0, 0, 128, 46, sky.dark) +
    oval(-4, -4, 112, 36, sky.base) +
    line('M-84 6H-40M30 22H84M-20 -24H20', white.light, 6),
);
export const spoonBoat = picture(line('M36 -14L104 -60', grey.dark, 15) + oval(0, 0, 56, 24, grey.dark) + oval(-2, -4, 48, 17, grey.light));

// The cat's table
const saucer: Svg = oval(0, 0, 44, 13, sky.dark) + oval(0, -4, 44, 12, white.light) + oval(0, -4, 28, 7, white.dark);
export const plate = picture(saucer);
export const bib = picture(path('M-24 -4Q0 8 24 -4L30 26Q0 48 -30 26Z', white.light) + line('M-29 25Q0 46 29 25', red.base, 6));

// The napkin
const leaf: Svg = path('M-84 0Q-60 -52 4 -48Q64 -44 88 -10Q40 26 -20 22Q-64 20 -84 0Z', green.base) + line('M-70 -2Q0 -22 76 -10', green.dark, 6);
/**
 * The sine lifts or lowers each ring of the body by up to 10, from -34 to about -43 and down again
 * to -24. Rings of radius 21 every 22 overlap into one body, and the head covers most of the last.
 */
export const silkworm = picture(
  shadow(170) +
    leaf +
    times(5, (i) =>
      at(
        -42 + i * 22,
        -34 - Math.sin(i * 1.1) * 10,
        round((c) => dot(0, 0, 21, c), { ...white, base: white.light, dark: white.dark }),
      ),
    ) +
    at(54, -34, dot(0, 0, 25, white.light) + dot(2, -4, 5, ink.deep) + dot(16, -4, 5, ink.deep) + line('M4 9Q10 14 16 9', ink.deep, 4)),
);
const wing: Svg =
  path('M0 -6Q30 -92 112 -84Q128 -30 84 4Q104 40 66 66Q20 60 0 16Z', white.light) + line('M14 -10L92 -68M14 6L84 2M12 20L62 52', red.light, 6);
/**
 * wing is drawn for one side only and pair adds the other. The body comes after them and hides
 * where they join.
 */
export const moth = picture(
  pair(wing) +
    round((c) => oval(0, 8, 17, 46, c), cream) +
    dot(0, -44, 23, cream.light) +
    pair(dot(10, -46, 6, ink.deep) + line('M6 -62Q14 -88 34 -88', walnut.base, 5)) +
    line('M-6 -34Q0 -28 6 -34', ink.deep, 4),
);

// The guest's table
export const table = picture(
  shadow(330) +
    path('M-158 -140L-176 0Q-150 -16 -124 0Q-94 -18 -62 0Q-30 -18 0 0Q30 -18 62 0Q94 -18 124 0Q150 -16 176 0L158 -140Z', teal.base) +
    times(5, (i) => line(`M${-124 + i * 62} -4L${-112 + i * 56} -132`, teal.dark, 7)) +
    oval(0, -140, 160, 24, teal.light),
);
export const dish = picture(oval(0, 6, 132, 24, sky.dark) + oval(0, 0, 132, 24, white.light) + oval(0, 0, 96, 15, white.dark));
/** The rest of a beard, from his chin over whatever lies before him, down into the furrows. */
export const beard = picture(
  path('M-42 0Q-64 150 -36 250Q-26 330 30 350Q78 356 76 322Q52 336 38 310Q66 170 42 0Q0 -26 -42 0Z', mix(HAIR.white, grey.light, 0.6)) +
    path('M-42 0Q-60 150 -32 246Q-22 316 26 336Q22 300 18 290Q54 160 36 0Q0 -24 -42 0Z', HAIR.white) +
    line('M-20 26Q-34 140 -12 240M4 30Q6 150 6 262M24 26Q34 120 22 214', mix(HAIR.white, grey.light, 0.8), 6),
);
/**
 * The long strands start at the origin, so that point belongs in the corner where the web hangs;
 * the spider and the rungs lie to the right of it and below.
 */
export const cobweb = picture(
  line('M0 0L150 90M0 0L120 130M0 0L160 40M40 10Q44 30 34 38M80 20Q84 58 64 72M124 31Q128 84 96 106', white.light, 4) +
    at(
      118,
      100,
      line('M0 -40V0', white.light, 3) +
        dot(0, 8, 12, ink.deep) +
        pair(line('M8 6L22 -4M8 12L22 18', ink.deep, 4)) +
        dot(-4, 6, 3, white.light) +
        dot(4, 6, 3, white.light),
    ),
);

/** What he thinks of. */
export const wish = picture(
  [
    [-60, 6, 44],
    [-20, -30, 52],
    [38, -26, 50],
    [74, 12, 40],
    [30, 34, 48],
    [-28, 36, 46],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light))
    .join('') +
    dot(-46, 92, 14, white.light) +
    dot(-62, 116, 8, white.light) +
    at(4, 8, prop('steaming-bowl', 118)),
);
const gate: Svg = pair(line('M150 0V-226', wood.deep, 16));
const board = (c: typeof wood): Svg => round((fill) => box(-176, -284, 352, 92, fill, 16), c);
/**
 * The writing keeps to the left and leaves room for a Label with the time. The ending puts that at
 * y = 238, level with -238 here, as nodes count y upwards.
 */
export const sign = picture(gate + board(red) + write(-76, -238, '已等', { size: 48, fill: yellow.light }));
/**
 * Has the gate and the board of sign in the same size, so the controller can swap the faces while
 * scaleX is 0 and it looks like one board turning.
 */
export const signBack = picture(gate + board(walnut) + write(0, -238, '马上就好', { size: 52, fill: sand.light }));
export const worm = picture(
  mound(90) +
    line('M0 0Q-12 -40 0 -66', pink.dark, 26) +
    dot(0, -70, 17, pink.dark) +
    dot(-6, -74, 4.5, ink.deep) +
    dot(7, -74, 4.5, ink.deep) +
    at(0, -30, box(-18, -10, 36, 18, ink.deep, 6) + dot(0, -1, 11, yellow.base)),
);

/** They have stood for a while. */
export const swollen = picture(
  shadow(230) +
    path('M-112 -78Q-130 -150 -70 -166Q-40 -214 6 -190Q60 -210 80 -160Q132 -142 112 -78Z', yellow.dark) +
    times(9, (i) =>
      line(
        `M${-96 + i * 22} -84Q${-110 + i * 26} ${-150 - (i % 3) * 16} ${-66 + i * 18} ${-166 + (i % 2) * 18}`,
        i % 2 ? yellow.light : yellow.base,
        13,
      ),
    ) +
    round((c) => path('M-122 -90H122Q112 -10 46 0H-46Q-112 -10 -122 -90Z', c), red) +
    line('M-112 -66Q0 -46 112 -66', yellow.base, 7) +
    write(0, -34, '坨', { size: 44, fill: yellow.light }),
);
