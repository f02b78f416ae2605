/** A cave in which modern life is invented, mostly the wrong way round. */
import { picture } from 'art';
import { stained } from 'art/light';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, grey, ink, cream, sand, wood, walnut, red, orange, yellow, green, sky, blue } = TONES;
/**
 * Lets a helper such as `legs` take a whole tone and pick its own shade.
 */
type Ramp = typeof grey;

// the cave, before and after
const stones = (c: string): Svg =>
  times(26, (i) => path(`M${-350 + ((i * 173) % 700)} ${-900 + ((i * 211) % 960)}q40 -26 84 0q10 34 -22 46q-50 8 -62 -46Z`, c, 'opacity=".5"'));
/**
 * Seven rock teeth hanging from the top edge. Each is 120 wide at steps of 116, so neighbours
 * overlap by 4 and leave no gap; their lengths go through 400, 434, 468 and 502 in turn.
 */
const lumps = (c: string, d: string): Svg =>
  times(7, (i) => path(`M${-390 + i * 116} -1000h120q-8 ${330 + (i % 3) * 70} -60 ${400 + ((i * 5) % 4) * 34}q-46 -60 -60 -400Z`, i % 2 ? c : d));
/**
 * The remainders scatter the thirteen flat patches without chance, so the picture comes out the
 * same each time it is built.
 */
const ground = (a: string, b: string): Svg =>
  path('M-360 108Q-180 84 0 104T360 96V1000H-360Z', a) +
  times(13, (i) => oval(-330 + ((i * 151) % 680), 170 + ((i * 83) % 440), 46 + (i % 3) * 14, 13, b));
const deep = mix(walnut.dark, ink.dark, 0.45);
/**
 * The wall ends at 120 and the floor begins at about 100, so the floor has to come last to cover
 * the seam and the foot of the wall.
 */
export const cave = flat(
  box(-360, -1000, 720, 1120, mix(walnut.base, ink.base, 0.36)) +
    stones(deep) +
    lumps(deep, mix(walnut.dark, ink.dark, 0.6)) +
    ground(mix(wood.dark, ink.base, 0.34), mix(walnut.dark, ink.dark, 0.25)),
);
/**
 * One rosette: a dark centre, five blots around it at uneven angles and a speck outside. The turn
 * comes from the position, x * 3 + y, so neighbours differ and yet stay the same each time; at
 * (-12, -52) it is -88 degrees.
 */
const spot = (x: number, y: number, r: number): Svg =>
  at(
    x,
    y,
    dot(0, 0, r * 0.8, orange.dark, 'opacity=".75"') +
      [0, 78, 150, 215, 290].map((turn, i) => at(0, 0, oval(0, -r, r * (0.34 + (i % 3) * 0.09), r * 0.26, walnut.deep), 1, turn)).join('') +
      dot(r * 1.9, r * 1.5, r * 0.24, walnut.deep),
    [1.15, 0.9],
    x * 3 + y,
  );
/**
 * Fills an area centred on the origin with rosettes, in cells of 5r by 4.4r.
 */
const fur = (w: number, h: number, r: number): Svg => {
  // Rounded up so that the cells reach the edges: 760 wide with r = 19 gives 760 / 95 = 8 across,
  // and a height of 1110 gives 14 rows, 112 spots in all.
  const across = Math.ceil(w / (r * 5));
  return times(across * Math.ceil(h / (r * 4.4)), (i) => {
    const row = Math.floor(i / across);
    // Odd rows are shifted by half a cell, which keeps the spots from standing in columns. In the
    // call below their last spot lies at x = 380, beyond the wall's edge at 360. The radius varies
    // between 0.8 and 1.16 of r.
    return spot(-w / 2 + ((i % across) + 0.5 + (row % 2) / 2) * r * 5, -h / 2 + (row + 0.5) * r * 4.4, r * (0.8 + ((i * 7) % 4) * 0.12));
  });
};
/**
 * Fourteen faint ovals, one inside the other, stand in for a gradient. At the rim a single one
 * covers 5 percent; in the middle all lie on top of each other and cover about half. The outer
 * five are orange, the rest yellow.
 */
export const glow = flat(times(14, (i) => oval(0, 0, 350 - i * 22, 262 - i * 16, i < 5 ? orange.base : yellow.base, 'opacity=".05"')));
/**
 * The fur is centred at -445 and 1110 high, so it runs from -1000 to 110 just like the box under
 * it. The skirting board comes after it and hides the spots cut off at the bottom.
 */
export const leopard = flat(
  box(-360, -1000, 720, 1110, orange.light) +
    at(0, -445, fur(760, 1110, 19)) +
    box(-360, 80, 720, 30, walnut.dark) +
    box(-360, 80, 720, 9, wood.base),
);
/**
 * A bare Svg and not a picture, because the couple's look sews it onto the chest; the fishbones
 * below are sewn onto the head in the same way.
 */
export const spots: Svg = [spot(-12, -52, 7), spot(12, -38, 7), spot(-8, -22, 7)].join('');
/** Curlers: head, spine and tail of what was for supper. */
const fishbone = (x: number, y: number, turn: number): Svg =>
  at(
    x,
    y,
    line('M-30 0H34M-14 -13V13M0 -15V15M14 -11V11', ink.dark, 13) +
      path('M-26 -17Q-58 -12 -58 0Q-58 12 -26 17ZM28 0L52 -19V19Z', white.light, `stroke="${ink.dark}" stroke-width="5"`) +
      line('M-30 0H34M-14 -13V13M0 -15V15M14 -11V11', white.light, 6) +
      dot(-42, -3, 4, ink.dark),
    1,
    turn,
  );
export const fishbones: Svg = fishbone(-44, -112, -32) + fishbone(44, -114, 28);
/**
 * The origin is near the foot of the wax, so a candle is placed by the point it stands on.
 */
const candle = (x: number, y: number): Svg =>
  at(
    x,
    y,
    box(-7, -28, 14, 30, cream.light, 4) + path('M0 -62Q14 -40 0 -28Q-14 -40 0 -62Z', yellow.base) + dot(0, -40, 34, yellow.light, 'opacity=".28"'),
  );
/**
 * Drawn twice: first in brown and 4 larger on every side (26 against 18 high, knobs of 17 against
 * 13), then in cream on top. What is left showing of the brown is the outline. `pair` mirrors the
 * two knobs to the other end.
 */
const bone = (x: number, y: number, w: number, turn = 0): Svg =>
  at(x, y, box(-w / 2 - 4, -13, w + 8, 26, walnut.base, 12) + pair(dot(w / 2, -10, 17, walnut.base) + dot(w / 2, 10, 17, walnut.base)), 1, turn) +
  at(x, y, box(-w / 2, -9, w, 18, cream.light, 8) + pair(dot(w / 2, -10, 13, cream.light) + dot(w / 2, 10, 13, cream.base)), 1, turn);
/**
 * The long bone lies at -40 and is 18 high, so its upper edge is at -49; the candles stand at -50
 * and come last, in front of the bones. Moving the bone means moving them too.
 */
export const chandelier = picture(
  line('M0 -420V-70', walnut.base, 8) +
    bone(0, -40, 250) +
    bone(0, 0, 150, 8) +
    bone(-66, -66, 100, 48) +
    bone(66, -66, 100, -48) +
    [-124, -62, 0, 62, 124].map((x) => candle(x, -50)).join(''),
);

// what waits for a shell
/** A gap that has the shape of a shell, and wants one. */
export const hollow = picture(dot(0, 0, 39, ink.deep) + dot(0, 0, 35, yellow.light) + at(0, 0, stained(prop('spiral-shell', 56), walnut.deep)));
/**
 * The six ribs start at -150 and go on in steps of 58 up to 140, which keeps them inside the
 * pointed ends.
 */
export const leaf = picture(
  path('M-250 10Q-150 -56 0 -50T250 4Q150 60 0 58T-250 10Z', green.dark) +
    line('M-220 8Q0 -10 230 4', green.light, 6) +
    times(6, (i) => line(`M${-150 + i * 58} 2l30 -28M${-150 + i * 58} 4l30 26`, green.base, 5)),
);
/**
 * Shared by the three pieces of writing on the board, which are set apart so that the hollow finds
 * room between them.
 */
const chalk = { size: 50, fill: walnut.deep };
/** The hollow hangs over the second word. */
export const board = picture(
  box(-8, 0, 16, 100, walnut.dark, 5) +
    path('M-122 -62L124 -70L132 48L-116 54Z', wood.base) +
    path('M-122 -62L124 -70L126 -54L-120 -46Z', wood.light) +
    write(-88, 0, '借', chalk) +
    write(-24, 0, '一', chalk) +
    write(68, 0, '还五', chalk),
);
export const topHat = picture(box(-34, -8, 68, 12, ink.deep, 5) + box(-22, -52, 44, 48, ink.base, 5) + box(-22, -18, 44, 10, red.base));
export const bowTie = picture(pair(path('M0 0L24 -13V13Z', red.base)) + dot(0, 0, 6, red.dark));
/**
 * Built from the back to the front: the lit arch, the two faces, then the counter that covers the
 * foot of the arch, and the sign above.
 */
export const bank = picture(
  path('M-78 0V-92Q0 -186 78 -92V0Z', ink.deep) +
    dot(0, -84, 42, yellow.light, 'opacity=".5"') +
    at(-22, -50, prop('mouse-face', 50)) +
    at(26, -50, prop('mouse-face', 46)) +
    box(-88, -34, 176, 36, wood.dark, 7) +
    box(-92, -42, 184, 14, wood.light, 6) +
    box(-96, -178, 192, 48, red.dark, 10) +
    box(-90, -172, 180, 36, red.base, 7) +
    write(0, -153, '鼠记钱庄', { size: 32, fill: yellow.light }),
);
/**
 * The inner arch is 12 narrower at each side than the grey one, which leaves the stone rim. The
 * thin lines of the web hang in the upper left corner.
 */
export const hole = picture(
  path('M-62 0V-70Q0 -146 62 -70V0Z', grey.dark) +
    path('M-50 0V-66Q0 -130 50 -66V0Z', ink.deep) +
    line('M-48 -66L0 -96M-50 -40L40 -92M-30 -86Q-26 -62 -48 -48M-6 -92Q-14 -50 -50 -22', grey.light, 3),
);
/**
 * Three legs that end at y = 0, where the shadow lies, each 34 wide at the top and 26 at the foot.
 * The table top has to be drawn after them.
 */
const legs = (c: Ramp): Svg => [-84, -4, 76].map((x) => path(`M${x - 17} -74h34l-5 74h-26Z`, c.dark)).join('');
/**
 * The slab reaches down past -74, where the legs begin, and so hides their upper ends.
 */
export const table = picture(
  shadow(240) +
    legs(grey) +
    path('M-120 -96Q0 -118 120 -94L110 -66Q0 -54 -112 -68Z', grey.base) +
    path('M-120 -96Q0 -118 120 -94Q0 -80 -120 -96Z', grey.light),
);
// The same four characters that the tiles below carry. They reach `write` through a parameter of
// `tile`, not as a text written out in the call.
lettering('发中贝骨');
/**
 * The green back and the cream face are boxes of nearly one size; the face sits 6 higher and is 4
 * shorter, so 10 of green show below it and give the tile its thickness.
 */
const tile = (x: number, y: number, word: string, c: string): Svg =>
  at(x, y, box(-24, -32, 48, 66, green.dark, 9) + box(-24, -38, 48, 62, cream.light, 9) + write(0, -8, word, { size: 36, fill: c }));
/** On the left: the hot pot will stand before the other end. */
export const mahjong = picture(
  shadow(250) +
    legs(grey) +
    path('M-126 -98Q0 -122 126 -96L114 -64Q0 -52 -118 -66Z', green.dark) +
    path('M-126 -98Q0 -122 126 -96Q0 -78 -126 -98Z', green.base) +
    tile(-100, -124, '发', green.dark) +
    tile(-50, -128, '中', red.base) +
    tile(0, -130, '贝', blue.dark) +
    tile(50, -129, '骨', ink.deep),
);
export const fish = picture(line('M-96 0L-60 -150M96 0L60 -150M-70 -120H70', walnut.base, 10) + at(0, -116, prop('fish', 76)));
/**
 * `flip` is put around the placing too, so it mirrors the positions as well: the ox set at -58
 * ends up at 58, and the runner at -80.
 */
const ochre = stained(flip(at(-58, 0, prop('ox', 130))) + flip(at(80, 0, prop('person-running', 110))), red.dark);
export const painting = flat(ochre);
/**
 * Cords first, then the wooden frame over their lower ends. The green strip ends at 34 + 34 = 68,
 * level with the lower edge of the sky.
 */
export const frame = picture(
  line('M-30 -96L-74 -156M30 -96L74 -156', grey.base, 7) +
    box(-146, -98, 292, 186, wood.dark, 18) +
    box(-126, -80, 252, 148, sky.light, 12) +
    box(-126, 34, 252, 34, green.light, 8) +
    pair(dot(136, 60, 5, yellow.base)),
);
/**
 * Ox and runner share one `flip`, so they keep their distance and both turn the other way.
 */
export const chase = picture(flip(at(-62, 0, prop('ox', 110)) + at(66, 0, prop('person-running', 96))));
export const wet = picture(
  path('M-62 -40Q-30 -72 10 -54Q66 -60 60 -6Q62 50 10 44Q-50 58 -60 10Z', blue.dark, 'opacity=".6"') +
    path('M-30 -24Q0 -40 26 -20Q32 10 0 20Q-34 14 -30 -24Z', sky.base, 'opacity=".6"') +
    [-20, 8, 34].map((x, i) => path(`M${x} ${58 + i * 16}q12 20 0 26q-12 -6 0 -26Z`, sky.light)).join(''),
);
/**
 * Used twice by the gust below; changing it moves the rim and the opening together.
 */
const gap = 'M-84 -70Q-20 -104 60 -84Q104 -40 84 40Q40 88 -40 74Q-100 40 -84 -70Z';
/**
 * The same outline in grey and then in blue at 0.86 of its size: at 84 from the middle that leaves
 * a rim of about 12.
 */
export const gust = picture(
  path(gap, grey.dark) +
    at(0, 0, path(gap, sky.deep), 0.86) +
    line('M-50 -20H26q24 0 20 -20M-40 6H44M-50 32H10q20 2 16 18', white.light, 7) +
    at(36, 20, prop('fallen-leaf', 50)),
);
/** As large as the window, and with one lash for each year. */
const lid = 'M-92 -6Q0 -96 92 -6Q0 70 -92 -6Z';
/**
 * The iris reaches down to 44 but the lower lid only to 32, so `cut` trims it to the lid. The sine
 * lifts the roots of the lashes along the curve, from about -51 at the outer ones to -62 near the
 * middle, and their slant runs from -15 to 15, so they fan out.
 */
const eye: Svg =
  path(lid, white.light) +
  cut(lid, dot(10, 2, 42, orange.dark) + dot(10, 4, 24, ink.deep) + dot(-2, -10, 9, white.light)) +
  path('M-96 -6Q0 -112 96 -6Q0 -80 -96 -6Z', walnut.deep) +
  times(6, (i) => line(`M${-64 + i * 26} ${-46 - Math.sin((i + 0.7) / 2) * 16}l${(i - 2.5) * 6} -26`, ink.deep, 6));
/** Brown wool, and a fringe that hangs over its eye. */
const view = (w: number, h: number): Svg =>
  box(-w / 2, -h / 2, w, h, walnut.base, 10) +
  cut(
    `M${-w / 2} ${-h / 2}H${w / 2}V${h / 2}H${-w / 2}Z`,
    times(11, (i) =>
      path(
        `M${-w / 2 + (i * w) / 11 - 6} ${-h / 2}h${w / 9}q4 ${h * 0.2} ${-w / 18} ${h * (0.24 + (i % 3) * 0.06)}q${-w / 18} ${-h * 0.1} ${-w / 18} ${-h * 0.3}Z`,
        i % 2 ? walnut.dark : wood.dark,
      ),
    ) + times(6, (i) => line(`M${-w * 0.42 + i * w * 0.17} ${h * 0.34}q8 ${h * 0.06} 0 ${h * 0.12}`, walnut.dark, 7)),
  );
/**
 * Four leaves down one side, every other one 14 farther in, and `pair` mirrors them to the other
 * side. The rod is 22 longer than the window at both ends, and all of it follows from w and h.
 */
const drapes = (w: number, h: number): Svg =>
  pair(
    times(4, (i) => at(w / 2 - 4 - (i % 2) * 14, -h / 2 + 18 + i * (h / 4), path('M0 -26Q34 0 0 34Q-34 0 0 -26Z', i % 2 ? green.base : green.dark))),
  ) + box(-w / 2 - 22, -h / 2 - 20, w + 44, 18, wood.dark, 8);
/**
 * Frame, wool, eye and leaves, in that order. The wool is 180 by 150 in a frame of 204 by 172,
 * which leaves a wooden edge of 12 at the sides and 11 above and below.
 */
export const mammoth = picture(box(-102, -86, 204, 172, wood.dark, 14) + view(180, 150) + at(0, 6, eye, 0.82) + drapes(200, 160));
export const boulder = picture(
  shadow(170) +
    path('M-78 0Q-104 -90 -50 -160Q20 -196 70 -140Q104 -60 76 0Z', grey.dark) +
    path('M-66 -20Q-86 -90 -40 -146Q10 -172 44 -134Q0 -120 -20 -60Q-30 -20 -66 -20Z', grey.base),
);
/**
 * The radius is 94 and the centre is lifted by 94, so the wheel touches the ground at y = 0. The
 * spokes begin 14 from the centre, under the hub of 25 that is drawn after them.
 */
export const wheel = picture(
  shadow(180) +
    at(
      0,
      -94,
      dot(0, 0, 94, grey.dark) +
        dot(0, 0, 84, grey.base) +
        dot(-8, -8, 66, grey.light) +
        times(6, (i) => at(0, 0, box(-7, -78, 14, 64, grey.dark, 6), 1, i * 60)) +
        dot(0, 0, 25, yellow.base) +
        dot(0, 0, 11, walnut.deep),
    ),
);

// the bath
const bark = (fill: string): Svg =>
  shadow(260) +
  oval(0, -96, 124, 30, wood.light) +
  oval(0, -94, 108, 22, fill) +
  path('M-124 -96Q0 -40 124 -96L112 0H-112Z', walnut.base) +
  [-74, -26, 28, 78].map((x) => line(`M${x} -58q8 24 0 50`, walnut.dark, 7)).join('') +
  path('M-124 -96Q0 -40 124 -96Q0 -54 -124 -96Z', wood.light);
/**
 * Goes first in both warm baths, so that it rises from behind the rim and not in front of it.
 */
const steam: Svg = [-70, 0, 66].map((x) => line(`M${x} -128q-18 -24 0 -46t0 -46`, white.light, 10, 'opacity=".75"')).join('');
/**
 * The same vessel as the two baths below, but dark inside and without steam; `bark` is given
 * nothing but the colour of its filling.
 */
export const trunk = picture(bark(ink.deep) + oval(-84, -52, 26, 11, green.base));
export const tub = picture(steam + bark(sky.base) + [-60, -20, 30, 66].map((x, i) => dot(x, -98, 15 + (i % 2) * 5, white.light)).join(''));
/**
 * The crabs come before the vessel, which hides whatever of them hangs below its rim; the foam
 * comes after it and floats on the water.
 */
export const jacuzzi = picture(
  steam +
    // Between her hair and the edge of the screen, with their claws in the air.
    [-50, -4, 42, 86].map((x, i) => at(x, -134 - (i % 2) * 26, prop('crab', 66))).join('') +
    bark(sky.base) +
    [-76, -44, -8, 30, 70].map((x, i) => dot(x, -92, 17 + (i % 2) * 6, white.light)).join(''),
);
export const slab = picture(
  path('M-34 -44L30 -48L38 40L-36 46Z', grey.base) + path('M-34 -44L30 -48L32 -36L-34 -32Z', grey.light) + line('M-10 -18V20M10 -20V18', ink.deep, 7),
);
/** What he has counted, and counted again. */
export const account = picture(
  shadow(110, 0, 60) +
    path('M-100 -66L94 -72L102 58L-104 62Z', grey.base) +
    path('M-100 -66L94 -72L95 -58L-101 -52Z', grey.light) +
    write(0, -24, '第一遍 1', { size: 42, fill: ink.deep }) +
    write(0, 28, '第二遍 1', { size: 42, fill: ink.deep }),
);
export const empty = picture(path('M-90 -104L80 -112L96 100L-96 112Z', grey.dark) + path('M-90 -104L80 -112L84 -86L-90 -78Z', grey.base));
/**
 * The whites sit at 52 and the pupils at 44, so after mirroring both eyes look slightly inwards.
 * It is centred on the origin, which lets the controller lay it over the middle of a face.
 */
export const stare = flat(pair(oval(52, 0, 40, 46, white.light) + dot(44, 8, 15, ink.deep)));

// one peanut
const nut = 'M-84 2C-86 -46 -32 -54 -4 -32C22 -56 84 -50 86 0C84 52 24 52 -2 30C-30 50 -82 48 -84 2Z';
/**
 * One outline serves as the dark shell and as the clip for what lies on it, so light and ridges
 * stop at the edge of the nut. The first four ridges bend left and the other five right, which
 * makes it look round.
 */
export const tray = picture(
  oval(0, 10, 150, 34, grey.dark) +
    oval(0, 0, 150, 32, grey.light) +
    oval(0, -2, 122, 23, white.light) +
    at(
      0,
      -46,
      path(nut, sand.dark) +
        cut(
          nut,
          path('M-90 -60H90V6Q0 34 -90 6Z', sand.base) +
            times(9, (i) => line(`M${-84 + i * 21} -50q${i < 4 ? -12 : 12} 50 0 100`, sand.dark, 4)) +
            line('M-86 -14H86M-86 14H86', sand.dark, 4),
        ),
      1,
      -6,
    ),
);
/**
 * The mammoth's window again at about twice the size, with its parts in the same order; only the
 * numbers differ, so a change to `view`, `eye` or `drapes` shows in both.
 */
export const penthouse = picture(box(-206, -184, 412, 350, wood.dark, 20) + view(372, 306) + at(0, 10, eye, 1.82) + drapes(404, 330));
/**
 * The bar goes first, and the two mirrored lenses cover all of it but the bridge between -6 and 6.
 */
export const shades = picture(
  line('M-60 0H60', grey.dark, 10) + pair(path('M6 -14H58Q62 26 32 28Q6 26 6 -14Z', grey.dark) + path('M12 -8H50Q50 4 30 8Z', grey.base)),
);
