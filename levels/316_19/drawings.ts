/** What experts dig up, and what it was. */

import { picture } from 'art';
import { stained } from 'art/light';
import { mix, SKIN, TONES } from 'art/palette';
import { person } from 'art/people';
import { prop } from 'art/props';
import { at, box, chance, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { round } from 'art/things/tale-parts';

const { white, grey, ink, wood, walnut, yellow, red, sand, cream, sky, blue, green, lime, mint, pink, coral, orange, violet } = TONES;
/**
 * One step lighter than grey: its base is grey's light and its dark is grey's base, while light
 * and deep stay as they were. The shapes below take their colours in this form, so one outline can
 * be drawn both as old stone and as the real thing.
 */
const stone = { ...grey, base: grey.light, dark: grey.base };

// The dig: layers of earth behind, and a floor that strings part into fields
const layer = (y: number, fill: string, wave: number): Svg => path(`M-420 ${y}Q-210 ${y - wave} 0 ${y}T420 ${y}V900H-420Z`, fill);
/**
 * In these drawings y grows downwards, and later pieces cover earlier ones. A layer is filled from
 * its wavy top down to 900, so what stays visible of it is the strip above the next: the one at
 * -470 shows about 50 units before the one at -420 covers it. Keep them sorted from top to bottom,
 * or a higher layer would bury those below.
 */
export const dig = picture(
  path('M-420 -492Q0 -530 420 -492V900H-420Z', lime.dark) +
    layer(-470, walnut.dark, 12) +
    layer(-420, walnut.base, -14) +
    layer(-350, wood.dark, 16) +
    layer(-270, mix(wood.dark, wood.base, 0.5), -10) +
    path('M-420 -200H420V900H-420Z', sand.dark) +
    path('M-420 -200H420V-178H-420Z', wood.dark) +
    times(46, (i) => {
      const random = chance(i + 3);
      // The four calls of random() are taken in the order x, y, width, height. With values from 0
      // to 1, x stays within 400 of the middle and the half width within 18, so a pebble ends at
      // 418 at most, inside the 420 edge. The highest top is -150 - 9 = -159, below the plank that
      // ends at -178.
      return oval(random() * 800 - 400, random() * 900 - 150, 6 + random() * 12, 4 + random() * 5, i % 2 ? sand.deep : sand.base);
    }) +
    [30, 292].map((y) => line(`M-420 ${y}H420`, white.light, 6)).join(''),
);

/** A sign below each find: first what the expert thinks, then what it is. */
const guess = (words: string): Svg => box(-78, -26, 156, 52, ink.dark, 10) + box(-73, -21, 146, 42, white.base, 7) + write(0, 0, words, { size: 33 });
/**
 * It is 168 by 64 where the guess is 156 by 52, with larger letters and a tilt of -4, so the
 * correction looks stamped on rather than printed.
 */
const truth = (words: string): Svg =>
  at(0, 0, box(-84, -32, 168, 64, red.dark, 14) + box(-78, -27, 156, 54, yellow.light, 10) + write(0, 0, words, { size: 44, fill: red.base }), 1, -4);
/**
 * The keys are the names of the finds in lines.ts. Find looks its sign up here by that name, so a
 * new find needs an entry here and in `truths`.
 */
export const guesses = {
  mural: picture(guess(lettering('祭天图'))),
  mask: picture(guess(lettering('黄金面具'))),
  pot: picture(guess(lettering('镇国神鼎'))),
  warrior: picture(guess(lettering('守墓武士'))),
  beast: picture(guess(lettering('上古神兽'))),
  sceptre: picture(guess(lettering('王者权杖'))),
  seat: picture(guess(lettering('天子宝座'))),
  tablets: picture(guess(lettering('天书'))),
  weapon: picture(guess(lettering('远程兵器'))),
  stele: picture(guess(lettering('千古遗诏'))),
};
/**
 * Find lays this picture in the same sign node as the guess, hidden at first, and its `look:
 * 'truth'` step brings it out once the clock has worked.
 */
export const truths = {
  mural: picture(truth(lettering('广场舞'))),
  mask: picture(truth(lettering('漏勺'))),
  pot: picture(truth(lettering('火锅'))),
  warrior: picture(truth(lettering('罚站'))),
  beast: picture(truth(lettering('旺财'))),
  sceptre: picture(truth(lettering('痒痒挠'))),
  seat: picture(truth(lettering('有人'))),
  tablets: picture(truth(lettering('麻将'))),
  weapon: picture(truth(lettering('拖鞋'))),
  stele: picture(truth(lettering('告示'))),
};

// A mural
const slab = (w: number, h: number, c: typeof stone): Svg => round((fill) => box(-w / 2, -h, w, h, fill, 14), c);
/**
 * The origin lies between the feet, so `s` scales a worshipper upwards from the ground. The middle
 * one, at -18 with 1.24, has its hands at -18 - 92 * 1.24, about -132, still below the panel's top
 * at -166.
 */
const worshipper = (x: number, y: number, s: number): Svg =>
  at(x, y, dot(0, -74, 15, grey.dark) + path('M-16 -56H16L24 0H-24Z', grey.dark) + line('M-14 -50L-34 -92M14 -50L34 -92', grey.dark, 10), s);
/**
 * The panel leaves a margin of 12 on all four sides of the slab. The cracks come last so that they
 * run over the paint. The reach of the mural in things.tsx repeats the slab's half width, 118, and
 * its height, 178; change them together.
 */
export const fadedMural = picture(
  slab(236, 178, stone) +
    box(-106, -166, 212, 154, mix(grey.light, white.base, 0.4), 8) +
    worshipper(-74, -22, 0.9) +
    worshipper(74, -22, 0.9) +
    worshipper(0, -18, 1.24) +
    line('M-110 -140L-84 -108L-96 -80M96 -166L84 -130', grey.base, 5),
);
/**
 * Slab and panel measure the same as in the faded one, so nothing jumps when one replaces the
 * other. The dancers are missing here because Wall adds them as moving figures: their feet, 18 to
 * 24 above the origin, fall on the coral strip that runs from -42 to -12.
 */
export const freshMural = picture(
  slab(236, 178, { ...yellow, base: yellow.dark, dark: yellow.deep }) +
    box(-106, -166, 212, 154, violet.dark, 8) +
    times(9, (i) => dot(-90 + i * 23, -150 + (i % 3) * 12, 4, yellow.light)) +
    box(-106, -42, 212, 30, coral.base, 4),
);

// A mask
const HOLES = [
  [-24, -14, 17],
  [24, -14, 17],
  [0, 14, 6],
  [-18, 34, 6],
  [0, 40, 6],
  [18, 34, 6],
  [-44, 14, 6],
  [44, 14, 6],
  [-14, -46, 6],
  [14, -46, 6],
] as const;
/**
 * Mask and skimmer share this disc and its holes, so what looked like eyes and a mouth turns into
 * a strainer without moving within the disc. The holes stay well inside the radius of 68: the
 * farthest reaches about 54 from the centre.
 */
const disc = (c: typeof yellow, holes: string): Svg =>
  round((fill) => dot(0, 0, 68, fill), c) + HOLES.map(([x, y, r]) => dot(x, y, r, holes)).join('');
const cushion: Svg =
  path('M-74 -16Q-60 -34 0 -30Q60 -34 74 -16Q88 4 66 8H-66Q-88 4 -74 -16Z', stone.dark) +
  path('M-66 -18Q0 -26 66 -18Q30 -6 0 -8Q-30 -6 -66 -18Z', stone.base);
/**
 * The disc's lower edge is at -86 + 68 = -18, and it is drawn after the cushion, so it seems to
 * rest in it.
 */
export const mask = picture(shadow(150) + cushion + at(0, -86, disc({ ...stone, base: mix(grey.light, yellow.dark, 0.25) }, grey.deep)));
/**
 * The handle goes first: it starts about 43 from the disc's centre, inside the radius of 68, so
 * the disc hides its end. A dark dot of 28 beneath the dumpling covers the eye hole of 17.
 */
export const skimmer = picture(
  shadow(130) +
    line('M40 -60L96 -186', wood.dark, 19) +
    at(
      0,
      -76,
      disc(yellow, yellow.deep) +
        pair(dot(26, -14, 28, yellow.deep) + at(26, -14, prop('dumpling', 58))) +
        line('M-14 24Q0 36 14 24', yellow.deep, 7),
    ),
);

// A tripod
const tripod = (c: typeof stone): Svg =>
  pair(path('M30 -46L66 -40L60 0H40Z', c.dark) + line('M62 -124V-150Q62 -162 48 -162H36V-130', c.dark, 13)) +
  round((fill) => path('M-84 -128H84Q86 -30 0 -28Q-86 -30 -84 -128Z', fill), c) +
  box(-92, -138, 184, 20, c.dark, 8) +
  line('M-58 -88H-34V-66H-50V-78M58 -88H34V-66H50V-78M-12 -86H12V-62H-12Z', c.dark, 7);
/**
 * The same tripod as in `boiling`, in stone with green spots. Its belly ends at -28 and its legs
 * at 0, so it stands on its shadow.
 */
export const ding = picture(shadow(170) + tripod(stone) + pair(dot(52, -56, 13, mint.base) + dot(74, -108, 9, mint.base)));
/** As thin as one cuts it for the pot. */
const mutton = (x: number, y: number, size = 1, turn = 0): Svg =>
  at(
    x,
    y,
    path('M-38 -16Q-20 -32 0 -18T38 -20L34 18Q16 32 0 20T-36 22Z', red.base) +
      line('M-30 -8Q-14 -20 2 -8T32 -10M-28 10Q-14 0 2 10T28 8', white.light, 7) +
      line('M-38 -16Q-20 -32 0 -18T38 -20', cream.light, 8),
    size,
    turn,
  );
/**
 * The greens and two slices come before the tripod, so that its rim, from -138 to -118, hides
 * their lower parts and they seem to stick out of the pot. The broth comes after it, and the
 * lifted slice with its chopsticks last, over everything.
 */
export const boiling = picture(
  shadow(170) +
    at(-52, -140, prop('leafy-green', 50)) +
    mutton(46, -146, 0.8, -30) +
    mutton(-14, -146, 0.8, 20) +
    tripod({ ...yellow, base: yellow.base, dark: yellow.dark }) +
    path('M-84 -128Q-60 -142 -30 -134Q0 -146 30 -134Q60 -142 84 -128V-118Q40 -106 0 -116Q-40 -106 -84 -118Z', orange.base) +
    [-50, -6, 46].map((x) => dot(x, -126, 9, orange.light)).join('') +
    // A slice on its way into it, or out.
    mutton(8, -176, 1.1) +
    line('M6 -184L70 -218M10 -168L78 -204', wood.deep, 8),
);

// A warrior, and whoever is inside
export const warrior = picture(stained(person('boy', { view: 'back' }), grey.base, 0.78));
export const shards = picture(
  oval(0, 0, 46, 9, sand.deep) +
    path('M-36 0L-24 -30L-2 -4Z', sky.dark) +
    path('M4 2L16 -24L38 0Z', sky.base) +
    line('M-28 -10L-14 -8M14 -10L28 -8', white.light, 4),
);

// A beast
export const bones = picture(
  shadow(170) +
    line('M-70 -30Q-40 -96 20 -70', cream.light, 15) +
    times(5, (i) => line(`M${-60 + i * 19} ${-56 - i * 6}Q${-74 + i * 19} ${-30 - i * 2} ${-52 + i * 19} -12`, cream.light, 9)) +
    line('M-72 -28Q-100 -10 -106 -44', cream.light, 9) +
    at(
      48,
      -66,
      round((c) => path('M-36 -30Q0 -52 26 -24L56 -8Q62 10 44 16L-8 18Q-42 10 -36 -30Z', c), cream) +
        dot(-2, -16, 10, ink.deep) +
        dot(50, -6, 6, ink.deep) +
        line('M4 10L44 8', cream.deep, 5),
    ) +
    round((c) => dot(76, -18, 19, c), stone),
);

// A sceptre
const scratcher = (c: typeof mint): Svg =>
  line('M0 0V-156', c.dark, 15) +
  line('M-3 -4V-150', c.base, 7) +
  path('M-22 -158Q0 -180 22 -158L18 -140H-18Z', c.dark) +
  [-16, -5, 6, 17].map((x) => line(`M${x} -160V-180`, c.dark, 9)).join('');
/**
 * The rod ends at -18 while the slab begins at -30 and is drawn later, so the lowest 12 units of
 * the rod disappear in the stone and it looks planted there.
 */
export const sceptre = picture(shadow(110) + at(0, -18, scratcher({ ...mint, base: stone.base, dark: stone.dark })) + slab(90, 30, stone));
/**
 * Here the rod is bare, with its origin at the lower end. Front turns it by 154, nearly upside
 * down, so the fingers reach down grandpa's back.
 */
export const backScratcher = picture(scratcher(mint));

// Tablets
const tablet = (x: number, y: number): Svg =>
  at(x, y, round((c) => box(-24, -31, 48, 62, c, 8), stone) + line('M-10 -14H10M-10 0H10M0 -14V14', grey.dark, 5));
/**
 * Columns are 54 apart for tablets 48 wide, rows 66 apart for a height of 62, which leaves narrow
 * joints. The outer edges lie at 81 + 24 = 105 on either side, just the 210 of the shadow.
 */
export const tablets = picture(shadow(210) + [-81, -27, 27, 81].map((x) => tablet(x, -100) + tablet(x, -34)).join(''));
/**
 * The top narrows from 240 in front to 184 at the back, so it seems to be seen from above. Tile
 * and arms are separate pictures, laid on it in Front.
 */
export const mahjongTable = picture(
  shadow(230) +
    path('M-92 -110H92L120 0H-120Z', green.base) +
    path('M-120 0H120V16H-120Z', wood.dark) +
    line('M-84 -98H84L106 -12H-106Z', green.dark, 6),
);
export const tile = picture(prop('mahjong-red-dragon', 78));
/**
 * At angle 0 the arm reaches straight down, from the sleeve at -76 to the fingertips at 17. Front
 * turns each of the four towards the tile: 110 makes the violet one at the left point right and
 * slightly up.
 */
export const sleeve = (tone: 'red' | 'teal' | 'violet' | 'orange') =>
  picture(
    line('M0 -76V-30', TONES[tone].base, 38) +
      line('M-18 -30H18', TONES[tone].light, 11) +
      oval(0, -6, 16, 20, '#ffd3ae') +
      line('M-9 8V14M0 10V17M9 8V14', '#ffd3ae', 8),
  );

// A weapon
export const weapon = picture(
  shadow(130) +
    line('M0 0V-70', stone.dark, 15) +
    slab(80, 20, stone) +
    at(
      0,
      -106,
      round((c) => path('M-72 18Q-66 -22 -20 -18Q20 -14 62 -34Q84 -30 74 -4Q50 30 -10 28Q-62 34 -72 18Z', c), stone),
      1,
      -8,
    ),
);
/** Open at both ends, its toe first; in no colour of hers, or it would be her sleeve. */
export const slipper = picture(
  line('M74 30L98 40M56 50L84 62', white.light, 8) +
    at(
      0,
      0,
      path('M-76 8C-76 -28 -42 -32 -12 -22C12 -14 30 -22 50 -18C78 -12 78 28 52 34C32 38 12 30 -12 38C-42 48 -76 42 -76 8Z', blue.deep) +
        path('M-76 0C-76 -36 -42 -40 -12 -30C12 -22 30 -30 50 -26C78 -20 78 20 52 26C32 30 12 22 -12 30C-42 40 -76 34 -76 0Z', blue.light) +
        path('M-64 0C-64 -26 -40 -30 -12 -20C12 -12 30 -20 48 -17C66 -12 66 12 48 17C30 20 12 12 -12 20C-40 30 -64 26 -64 0Z', white.light) +
        path('M-50 -44C-28 -54 -8 -46 -2 -36Q10 0 -2 38C-10 48 -30 54 -50 42Q-38 0 -50 -44Z', blue.base) +
        dot(-22, -2, 13, yellow.base),
      1.1,
      18,
    ),
);

// A stele
const tombstone = (c: typeof stone): Svg =>
  box(-88, -22, 176, 22, c.dark, 6) + round((fill) => path('M-72 -20V-170Q-70 -218 0 -218T72 -170V-20Z', fill), c);
/**
 * Eight copies of one mark, in two columns and four rows from -172 down to -58. Each is turned 40
 * further than the one before, from 0 to 280, so they look like different worn characters.
 */
export const worn = picture(
  shadow(180) +
    tombstone(stone) +
    times(8, (i) => at(-30 + (i % 2) * 60, -172 + Math.floor(i / 2) * 38, line('M-12 -8H8M-10 4L12 6M0 -12V10', grey.base, 5), 1, i * 40)),
);
export const order = picture(
  shadow(180) +
    tombstone({ ...white, base: white.light, dark: white.dark }) +
    write(0, -152, '禁止', { size: 56, fill: red.base }) +
    write(0, -88, '乱挖', { size: 56, fill: red.base }),
);

// The tomb
export const doorway = picture(box(-94, -226, 188, 226, stone.dark, 10) + box(-78, -210, 156, 210, ink.deep, 6));
/**
 * Each leaf is 78 wide and centred 40 from the middle, so together they run from -79 to 79 and
 * cover the doorway's dark opening of 156, with a slit of 2 between them. `-side` puts each knob
 * near that slit.
 */
export const leaves = picture(
  [-1, 1]
    .map((side) =>
      at(
        side * 40,
        0,
        round((c) => box(-39, -210, 78, 210, c, 5), stone) +
          box(-26, -194, 52, 74, stone.dark, 6) +
          box(-26, -80, 52, 64, stone.dark, 6) +
          dot(-side * 24, -100, 11, yellow.dark),
      ),
    )
    .join(''),
);
/**
 * Shared by the seat and what it turns into, so the frame stays put. At 116 by 186 it fits in the
 * doorway's opening of 156 by 210.
 */
const throne: Svg = box(-58, -186, 116, 186, yellow.dark, 22) + box(-46, -174, 92, 120, red.base, 14);
/**
 * The throne is stained together with what stands on it, so the whole find looks like one piece of
 * old stone; `pan` shows the same throne in its own colours.
 */
export const seat = picture(
  stained(
    throne + at(0, -6, box(-56, -66, 112, 66, grey.dark, 10) + oval(0, -66, 56, 17, grey.light) + oval(0, -66, 34, 9, ink.deep)),
    grey.base,
    0.7,
  ),
);
export const pan = picture(throne + path('M-50 -64H50L34 0H-34Z', white.base) + oval(0, -64, 54, 15, white.light));

/** The expert herself needs them. */
export const mole = picture(
  oval(0, 2, 54, 14, sand.deep) +
    path('M-34 0Q-36 -70 0 -72T34 0Z', ink.base) +
    pair(dot(12, -46, 5, ink.deep)) +
    oval(0, -34, 10, 7, pink.base) +
    line('M30 -4V-96', wood.dark, 6) +
    path('M30 -96L72 -82L30 -66Z', red.base),
);
/**
 * The legs start at -70, under a top that covers -86 to -60 and is drawn later, so no joint shows.
 */
export const teaTable = picture(shadow(330) + pair(line('M120 -70L134 0', wood.deep, 14)) + round((c) => box(-166, -86, 332, 26, c, 12), wood));

/** It feels about for something. */
export const hand = picture(
  line('M0 0H-62', yellow.base, 34) +
    line('M-62 -16V16', red.base, 10) +
    oval(-84, 0, 22, 18, SKIN.fair) +
    [-12, -1, 10].map((y) => line(`M-96 ${y}H-116`, SKIN.fair, 9)).join(''),
);

// Three thousand years without paper
const block = (x: number, y: number, i: number): Svg => box(x, y, 150, 74, i % 3 ? mix(ink.base, ink.dark, 0.5) : ink.base, 8);
/**
 * Six blocks a row, twelve rows, with joints of 6. Odd rows move 70 to the left, and even so their
 * last block ends at -510 + 780 + 150 = 420, the right edge. Adding the row to the shade number
 * moves the lighter blocks by one column per row; without it they would stand in straight columns,
 * since six is a multiple of three.
 */
export const tomb = picture(
  box(-420, -900, 840, 1800, ink.deep) +
    times(72, (i) => block(-440 + (i % 6) * 156 + (Math.floor(i / 6) % 2) * -70, -896 + Math.floor(i / 6) * 80, i * 7 + Math.floor(i / 6))) +
    path('M-420 70H420V900H-420Z', wood.deep) +
    path('M-420 70H420V96H-420Z', walnut.deep),
);
export const occupied = picture(
  box(-150, -56, 300, 112, red.deep, 22) + box(-138, -44, 276, 88, red.base, 16) + write(0, 0, '有人', { size: 78, fill: white.light }),
);
export const bigThrone = picture(
  shadow(300) +
    path('M-130 0V-350Q-124 -430 0 -440T130 -350V0Z', yellow.dark) +
    path('M-104 -20V-340Q-96 -400 0 -408T104 -340V-20Z', red.base) +
    pair(dot(112, -388, 26, yellow.base)) +
    dot(0, -446, 34, yellow.base),
);
export const bowl = picture(
  path('M-112 -126Q-106 -52 -46 -40L-58 0H58L46 -40Q106 -52 112 -126Z', white.base) +
    oval(0, -126, 116, 26, white.light) +
    line('M-84 -92Q-70 -64 -44 -56', white.dark, 8),
);
/**
 * It ends 440 to the left and 560 down. The ending hangs it at (274, 200), so it arrives at (-166,
 * -360), exactly above the dog's x of -166, and the dog, drawn later, stands before its end. Move
 * one and the other must follow.
 */
const way = 'M0 0Q16 150 34 270Q50 400 -40 440Q-190 480 -350 500Q-440 520 -440 560';
/** From the empty holder to whoever has the rest. */
export const trail = picture(line(way, white.dark, 42) + line(way, white.light, 34));
/**
 * The three bands widen by 6 on either side from top to bottom, and the two thin dark lines part
 * them.
 */
export const wrap = picture(
  [-66, -36, -6].map((y, i) => line(`M${-46 - i * 6} ${y}Q0 ${y + 16} ${46 + i * 6} ${y - 4}`, white.light, 26)).join('') +
    line('M-50 -50Q0 -34 50 -54M-56 -20Q0 -4 56 -24', white.dark, 4),
);
