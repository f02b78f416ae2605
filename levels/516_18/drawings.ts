/** A company made of cardboard, and one made of dumplings. */
import { picture } from 'art';
import { extra } from 'art/crowd';
import { ROLE, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, sand, wood, red, coral, pink, yellow, green, mint, sky, blue, violet } = TONES;

// the two halves of the stage
export const night = flat(
  box(-380, -900, 380, 1900, ink.deep) +
    times(14, (i) => dot(-350 + ((i * 97) % 330), -470 + ((i * 53) % 300), 2 + (i % 3), white.light)) +
    box(-380, 60, 380, 900, violet.deep) +
    times(5, (i) => line(`M-380 ${90 + i * i * 26}H0`, violet.dark, 5)),
);
/**
 * Her half covers x 0 to 380 and his -380 to 0, with both floors starting at y 60, so they meet
 * without a step. The spots are strewn by remainders and come out alike each time: for the fifth,
 * 4 * 83 = 332 leaves 12, which puts it at x 42.
 */
export const morning = flat(
  box(0, -900, 380, 1900, cream.light) +
    dot(290, -390, 150, yellow.light) +
    dot(290, -390, 84, yellow.base) +
    box(0, 60, 380, 900, sand.light) +
    times(12, (i) => oval(30 + ((i * 83) % 320), 110 + ((i * 71) % 480), 18, 6, sand.base)) +
    path('M0 60V20Q60 0 110 24T230 20T380 26V64H0Z', green.light),
);
/**
 * Centred on x 0, it hides the seam between the halves, so the scene has to draw it after both of
 * them.
 */
export const post = picture(box(-9, -900, 18, 1900, wood.dark) + box(-9, -900, 7, 1900, wood.base));

// his company
const wheels: Svg = times(4, (i) => dot(-132 + i * 88, 6, 17, ink.dark) + dot(-132 + i * 88, 6, 7, grey.light));
/**
 * Left edge, height and width of each tower. Y runs downwards here, so a tower of height 190
 * starts at -190 and ends on the ground at 0.
 */
const towers = [
  [-166, 190, 74],
  [-88, 300, 84],
  [0, 360, 76],
  [80, 250, 84],
] as const;
/**
 * Fills one tower with windows, three to a row and one row for each full 44 of height, so 190
 * gives four rows. Where column plus row divides by four the window stays dark: the first one in
 * the top row, none in the second row, the last one in the third.
 */
const lit = (x: number, h: number, w: number, tone: string): Svg =>
  times(Math.floor(h / 44), (row) =>
    times(3, (i) => ((i + row) % 4 ? box(x + 10 + (i * (w - 20)) / 3, -h + 16 + row * 42, (w - 20) / 3 - 6, 24, tone, 3) : '')),
  );
export const skyline = picture(
  towers
    .map(([x, h, w], i) => box(x, -h, w, h, [violet.base, coral.base, violet.dark, blue.base][i] ?? blue.base, 4) + lit(x, h, w, yellow.light))
    .join('') +
    box(-168, -74, 336, 64, red.base, 10) +
    // Above the heads of those who stand before it: it is named after one of them.
    box(-126, -304, 252, 76, red.dark, 12) +
    box(-120, -298, 240, 64, red.base, 8) +
    write(0, -266, '大勇国际', { size: 54, fill: yellow.light }) +
    wheels,
);
/**
 * The same towers from behind: `-x - w` mirrors them, so the one from -166 to -92 now stands from
 * 92 to 166. Foot width and wheels match `skyline`, since one takes the other's place on the spot.
 * The board hides the cross up to 104 on either side, and its tips stick out to 120.
 */
export const cardboard = picture(
  towers.map(([x, h, w]) => box(-x - w, -h, w, h, wood.light, 4) + line(`M${-x - w / 2} ${-h + 12}V-20`, wood.base, 4)).join('') +
    box(-168, -74, 336, 70, wood.base, 6) +
    // So high that nobody's hat is before it.
    line('M-120 -282L120 -202M120 -282L-120 -202', wood.dark, 12) +
    box(-104, -308, 208, 110, cream.light, 8) +
    write(0, -280, '纸箱', { size: 46, fill: red.dark }) +
    write(0, -230, '请勿淋雨', { size: 42, fill: red.dark }) +
    wheels,
);
export const luckyCat = picture(
  shadow(80) +
    path('M-34 0Q-46 -50 -22 -64H22Q46 -50 34 0Z', yellow.base) +
    path('M-36 -84L-34 -122L-10 -106H10L34 -122L36 -84Q36 -56 0 -56T-36 -84Z', yellow.light) +
    path('M30 -50Q64 -70 54 -116Q40 -128 34 -112Q38 -80 22 -64Z', yellow.light) +
    pair(line('M9 -86q6 -7 12 0', ROLE.black, 5)) +
    path('M-5 -77H5L0 -71Z', coral.dark) +
    box(-26, -58, 52, 10, red.base, 5) +
    dot(0, -48, 8, yellow.dark),
);
/**
 * Bare markup rather than a picture, because `PRICED` sews it to the chest bone.
 */
export const tag: Svg =
  line('M24 -52L34 -38', grey.dark, 3) + box(18, -38, 38, 24, white.light, 4) + write(37, -26, '¥99', { size: 16, fill: red.dark });

// hers
const dumpling = (x: number, y: number, s: number): Svg =>
  `<g transform="translate(${x} ${y}) scale(${s})">` +
  path('M-60 0Q-56 -50 0 -52Q56 -50 60 0Q40 16 0 16T-60 0Z', cream.light) +
  path('M-60 0Q-56 -50 0 -52Q56 -50 60 0Q44 -30 30 -24Q16 -38 0 -30Q-16 -38 -30 -24Q-44 -30 -60 0Z', cream.dark) +
  '</g>';
/**
 * `t` mirrors the bend before it, so each strand sways one way and then the other on its way from
 * 0 to -80.
 */
export const steam = flat(line('M-24 0q-14 -20 0 -40t0 -40M24 0q-14 -20 0 -40t0 -40', white.light, 12, 'opacity=".85"'));
const wheel = (x: number): Svg => dot(x, -34, 44, ink.deep) + dot(x, -34, 20, grey.light);
/** Its cab looks to the left; the driver stands between back and front. */
export const lorryBack = picture(
  shadow(560) +
    box(-250, -300, 150, 250, ink.base, 20) +
    box(-90, -330, 340, 290, coral.base, 16) +
    box(-90, -330, 340, 46, coral.light, 16) +
    dumpling(82, -346, 2.1),
);
/**
 * It has to come after the driver, so that the cab door hides her lower part. The side panel
 * begins at -154, eight above the lower edge of `hatch`, which leaves no gap between them.
 */
export const lorryFront = picture(
  path('M-270 -160H-96V-36H-270Q-286 -90 -270 -160Z', red.base) +
    box(-270, -160, 174, 20, red.light, 8) +
    line('M-250 -150L-236 -306H-100', red.dark, 16) +
    dot(-262, -92, 15, yellow.light) +
    box(-132, -118, 26, 9, red.deep, 4) +
    box(-90, -154, 340, 114, coral.base, 4) +
    box(-96, -62, 350, 30, red.dark, 8) +
    wheel(-190) +
    wheel(160),
);
/**
 * Apart from the lorry and drawn round its own 0, so that the controller can turn it alone. When
 * the whole stand is mirrored, mirroring this as well cancels out and the name stays readable.
 */
export const lettering = picture(write(0, 0, '桂香饺子', { size: 62, fill: white.light }));
export const hatch = picture(box(-6, -274, 180, 128, ink.base, 8));
export const counter = picture(
  box(-16, -154, 200, 18, wood.light, 6) + times(6, (i) => path(`M${-16 + i * 34} -286h34v24q-17 16 -34 0Z`, i % 2 ? white.light : red.base)),
);
const house = (wall: string, roof: string, door: string): Svg =>
  shadow(250) +
  box(-106, -150, 212, 150, wall, 4) +
  path('M-130 -146L0 -240L130 -146Z', roof) +
  box(-78, -100, 56, 54, sky.light, 4) +
  line('M-50 -100V-46M-78 -73H-22', white.light, 5) +
  box(18, -104, 56, 104, door, 4) +
  dot(62, -50, 4, yellow.base);
export const oldHouse = picture(house(grey.light, grey.dark, grey.base) + line('M-96 -136l20 16l-8 18M80 -130l-14 18', grey.dark, 5));
/**
 * The chimney must come before the house: the slope passes x 56 at about -200 and x 100 at about
 * -168, both above its foot at -160, which is thereby hidden.
 */
export const newHouse = picture(
  // It reaches down behind the slope of the roof.
  box(56, -268, 44, 108, wood.light, 6) +
    times(5, (i) => line(`M56 ${-250 + i * 18}H100`, wood.dark, 4)) +
    house(pink.light, red.base, mint.dark) +
    times(5, (i) => dot(-82 + i * 16, -38, 9, i % 2 ? yellow.base : coral.base)) +
    box(-92, -32, 84, 14, wood.base, 5),
);
export const wobbly = picture(
  shadow(150) +
    path('M-80 -78L80 -68V-54L-80 -64Z', wood.base) +
    box(-68, -66, 12, 66, wood.dark, 3) +
    box(-6, -62, 12, 62, wood.dark, 3) +
    box(46, -18, 34, 18, red.dark, 3),
);
// what he dreams of
const cloud: Svg = pair(dot(70, 0, 50, white.light)) + oval(0, -14, 78, 64, white.light) + oval(0, 26, 74, 42, white.light);
/**
 * The three towers share a ground line at 42, as with -64 + 106 for the middle one, and borrow
 * their colours from `skyline`.
 */
export const dreamOfTower = flat(
  cloud +
    dot(-20, 84, 12, white.light) +
    box(-58, -34, 34, 76, violet.base, 3) +
    box(-20, -64, 40, 106, coral.base, 3) +
    box(24, -20, 34, 62, blue.base, 3) +
    path('M-20 -66V-90L-8 -76L0 -94L8 -76L20 -90V-66Z', yellow.base),
);
/** Large enough now, and too late. */
export const smallPrint = picture(
  box(-45, -100, 90, 58, yellow.light, 4) +
    write(0, -85, '公司为', { size: 27, fill: red.dark }) +
    write(0, -57, '纸制品', { size: 27, fill: red.dark }),
);
/**
 * Piled from the bottom up, so a higher plate covers the one below. `i % 3` shifts them by -5, 0
 * and 5 in turn, which makes the pile look unsteady.
 */
export const plates = picture(
  times(5, (i) => oval((i % 3) * 5 - 5, -i * 17, 46, 13, i % 2 ? sky.light : white.light) + oval((i % 3) * 5 - 5, -i * 17 - 3, 30, 7, white.dark)),
);
export const lane = flat(
  box(-380, -900, 760, 1000, sky.light) +
    dot(120, -330, 190, yellow.light) +
    dot(120, -330, 120, yellow.base) +
    path('M-380 60V-40Q-260 -90 -140 -30T90 -40T250 -60T380 -30V100H-380Z', green.light) +
    box(-380, 30, 760, 900, sand.light) +
    path('M-380 180Q0 130 380 180V980H-380Z', sand.base),
);

/** It begins at her stall, and its end can't be seen from here. */
export const queue = picture(
  [4, 3, 2, 1, 0]
    .map((i) => at(i * 50, -(i % 2) * 8, person(extra(i * 9 + 5, { age: i === 2 ? 'old' : 'adult' }), { mood: 'happy' }), 0.36))
    .join(''),
);
