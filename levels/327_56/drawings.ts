/** What turns a family in pyjamas into antiquities. Each piece is drawn around the part of the body that wears it. */

import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { at, box, cut, dot, line, mirrored, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

/**
 * Pink, sky and coral are taken straight from TONES where they are needed.
 */
const { white, yellow, blue, orange, green, walnut, wood, red, cream, sand, ink, grey } = TONES;

// the mummy: toilet paper, and never quite enough of it

const paper = (outline: string, bands: Svg): Svg => path(outline, white.light) + cut(outline, bands);
/**
 * Slanted lines across a piece of paper, one every step from the first height on. Two more than
 * fit are asked for, so the slant leaves no bare end: from 0 to 30 in steps of 10 gives 30 / 10 +
 * 2 = 5 lines, the last at 40.
 */
const bands = (from: number, to: number, lean = 9, step = 13): Svg =>
  times((to - from) / step + 2, (i) => {
    const y = from + i * step;
    // Even lines fall to the right and odd ones rise, so they cross like a wrapping; every third
    // is grey. They run from -90 to 90, far past any limb, and rely on paper to cut them to the
    // outline.
    return line(`M-90 ${y + (i % 2 ? lean : -lean)}L90 ${y - (i % 2 ? lean : -lean)}`, i % 3 ? white.dark : grey.base, 3.4);
  });
/**
 * Outline of a limb from its upper joint at (0, 0) downwards, top and end being its widths. The
 * round ends reach 9 above the joint and 8 below the length, so neighbouring pieces overlap when a
 * knee or an elbow bends.
 */
const tube = (top: number, end: number, long: number): string =>
  `M${-top / 2} 0Q${-top / 2 - 1} -9 0 -9Q${top / 2 + 1} -9 ${top / 2} 0L${end / 2} ${long}Q${end / 2 + 1} ${long + 8} 0 ${long + 8}Q${-end / 2 - 1} ${long + 8} ${-end / 2} ${long}Z`;
/**
 * Drawn in the measures of a figure and then enlarged by 1.25. A thigh of 29 by 30 ends up about
 * 36 wide and, with its round ends, about 59 long.
 */
const limb = (top: number, end: number, long: number): Svg => at(0, 0, paper(tube(top, end, long), bands(0, long, 4, 10)), 1.25);
/**
 * A torn end, 70 long, hanging from (x, y) and turned around that point. It is added after the
 * enlarging, so its place is counted in the final measures.
 */
const loose = (x: number, y: number, turn: number): Svg =>
  at(x, y, path('M-9 0H9Q14 22 4 40Q-2 56 8 70L-10 66Q-20 50 -12 34Q-6 18 -9 0Z', white.light) + line('M-4 34Q2 20 1 6', white.dark, 3), 1, turn);
/** In the measures of figures, as an icon wants them. */
export const wrapped = paper(mirrored('M0 -50L12 -50C24 -46 28 -38 28 -28C27 -10 27 6 27 18Q14 26 0 26'), bands(-52, 30));
/**
 * One picture for each part, drawn around the point where Worn holds it; the costume takes them by
 * these keys. The head is made of two papers, one over the skull and one around cheeks and chin,
 * and the face stays free between them.
 */
export const wraps = {
  thigh: picture(limb(29, 26, 30)),
  shin: picture(limb(26, 24, 20)),
  upper: picture(limb(23, 22, 26)),
  fore: picture(limb(22, 21, 30)),
  body: picture(at(0, 0, wrapped, 1.25) + loose(26, 16, -12)),
  head: picture(
    at(
      0,
      0,
      paper('M-57 -52C-64 -100 -34 -122 0 -122C34 -122 64 -100 57 -52L46 -70Q0 -86 -46 -70Z', bands(-128, -46, 8, 12)) +
        paper(
          'M-58 -62L-44 -70C-50 -30 -44 -4 -24 2Q0 7 24 2C44 -4 50 -30 44 -70L58 -62C64 -22 52 12 20 14H-20C-52 12 -64 -22 -58 -62Z',
          bands(-70, 20, 6, 12),
        ),
      1.25,
    ) + loose(-66, -104, 24),
  ),
};
/** A bath towel that has seen a picture of Egypt. The pigtails find their way out. */
const tail = 'M44 -66C48 -90 66 -98 76 -84C85 -68 81 -42 74 -26C70 -38 65 -42 60 -43C51 -46 44 -54 44 -66Z';
/**
 * Used twice, as the yellow cloth and as the edge its stripes are cut to. The inner side runs up
 * around the cheeks and over the forehead, so the face isn't covered.
 */
const TOWEL =
  'M0 -134C-44 -134 -66 -104 -70 -68C-76 -36 -92 -6 -88 34L-40 50Q-30 20 -42 -8C-50 -30 -52 -50 -48 -72Q0 -92 48 -72C52 -50 50 -30 42 -8Q30 20 40 50L88 34C92 -6 76 -36 70 -68C66 -104 44 -134 0 -134Z';
/**
 * Nine arched stripes, 22 apart and 11 thick, leave as much yellow as blue. The first starts at
 * -134, the top of the cloth, and the last ends at 53, just below its hem. The pigtails come last
 * and lie over the cloth. Left unscaled, like the wrapped body above.
 */
export const pharaoh: Svg =
  path(TOWEL, yellow.base) +
  cut(
    TOWEL,
    times(9, (i) =>
      path(`M-100 ${-134 + i * 22}Q0 ${-158 + i * 22} 100 ${-134 + i * 22}V${-123 + i * 22}Q0 ${-147 + i * 22} -100 ${-123 + i * 22}Z`, blue.base),
    ),
  ) +
  line('M-48 -72Q0 -92 48 -72', yellow.dark, 9) +
  path('M-9 -86Q-16 -112 0 -118Q16 -112 9 -86Z', orange.dark) +
  dot(-4, -106, 2.6, ink.deep) +
  dot(4, -106, 2.6, ink.deep) +
  pair(dot(55, -66, 15, ink.dark) + path(tail, '#8c4f30') + dot(55, -66, 8, white.light));
/**
 * The same drawing enlarged by 1.25, to fit a head.
 */
export const headcloth = picture(at(0, 0, pharaoh, 1.25));
/**
 * The towel while it is still folded, standing on y 0. Its stripes are taller than the cloth and
 * are cut to the rounded outline, or they would stick out above and below.
 */
export const towel = picture(
  shadow(150) +
    box(-76, -62, 152, 62, yellow.base, 16) +
    cut(
      'M-76 -46Q-76 -62 -60 -62H60Q76 -62 76 -46V-16Q76 0 60 0H-60Q-76 0 -76 -16Z',
      times(5, (i) => box(-64 + i * 31, -70, 15, 80, blue.base)),
    ) +
    line('M-74 -32H74', yellow.dark, 4),
);

// the clay warrior

const clay = { light: '#dc9a68', base: '#c47f50', dark: '#a5653d', deep: '#7d472e' } as const;
/**
 * Only the right half is written down; it begins and ends at x 0, so the mirrored half closes it.
 * The armour lays seven rows of seven plates across it, 12 apart, with every other row moved by 6,
 * half a plate. They reach beyond the outline on the right and are cut back to it.
 */
const plates = mirrored('M0 -58L13 -60L27 -50C32 -30 33 0 34 28Q18 34 0 34');
/** Plate upon plate, on a grown man. */
const armour: Svg =
  path(plates, clay.dark) +
  cut(
    plates,
    times(7, (j) =>
      times(
        7,
        (i) =>
          box(-40 + i * 12 + (j % 2) * 6, -54 + j * 13, 10.6, 11.4, i % 2 ? clay.base : clay.light, 3) +
          dot(-35 + i * 12 + (j % 2) * 6, -48 + j * 13, 1.3, clay.deep),
      ),
    ),
  ) +
  line('M-12 -58Q0 -48 12 -58', clay.deep, 5);
/**
 * A look for a figure, not a picture: colours for its clothes, and the armour sewn to the chest so
 * that it moves along. The armour is handed over as a bare drawing, without the enlarging the worn
 * pictures get.
 */
export const terracotta = {
  outfit: 'coat',
  hat: null,
  hair: 'topknot',
  hairColour: clay.deep,
  dyes: { main: clay.base, second: clay.dark, trim: clay.deep, legs: clay.dark, shoes: clay.deep },
  sewn: [{ bone: 'chest', art: armour }],
} as const;
/**
 * The pot stands on its head: 100 wide at the top, 124 at the open end, which is arched to leave
 * the forehead free.
 */
const POT = 'M-62 -66L-50 -128H50L62 -66Q0 -84 -62 -66Z';
/** A flower pot makes a helmet, and one flower has stayed. */
export const helmet = picture(
  at(
    0,
    0,
    line('M22 -128Q30 -150 24 -166', green.dark, 6) +
      times(5, (i) => at(24, -170, oval(0, -11, 7, 11, red.base), 1, i * 72)) +
      dot(24, -170, 7, yellow.base) +
      path('M22 -140Q40 -156 50 -146Q42 -134 24 -136Z', green.base) +
      path(POT, clay.base) +
      path('M20 -128H50L62 -66Q48 -72 34 -75Z', clay.dark) +
      path('M-70 -84Q0 -106 70 -84L72 -60Q0 -82 -72 -60Z', clay.light) +
      line('M-70 -61Q0 -83 70 -61', clay.deep, 4),
    1.25,
  ),
);
/**
 * The same kind of pot the right way up, standing on y 0 and wider at the top. Each blossom is
 * five petals turned by 72 degrees, a full circle, with the yellow middle laid over their ends.
 * The stems come first, so pot and rim hide where they begin.
 */
export const flowerpot = picture(
  shadow(120) +
    line('M4 -96Q10 -130 2 -150M0 -100Q-26 -116 -34 -134M6 -100Q34 -110 44 -128', green.dark, 7) +
    [
      [2, -154],
      [-38, -138],
      [48, -132],
    ]
      .map(([x = 0, y = 0]) => times(5, (i) => at(x, y, oval(0, -12, 8, 12, red.base), 1, i * 72)) + dot(x, y, 8, yellow.base))
      .join('') +
    path('M-46 -84H46L34 0H-34Z', clay.base) +
    path('M12 -84H46L34 0H8Z', clay.dark) +
    box(-56, -104, 112, 28, clay.light, 8),
);
/**
 * The handle comes first and vanishes behind the bucket. The clay is painted over the rim, and one
 * tongue of it runs down the outside to -50.
 */
export const mud = picture(
  shadow(130) +
    line('M-52 -84Q0 -150 52 -84', grey.dark, 7) +
    path('M-58 -88H58L44 0H-44Z', grey.base) +
    path('M14 -88H58L44 0H10Z', grey.dark) +
    oval(0, -88, 58, 17, clay.deep) +
    path('M-52 -88Q-30 -116 0 -108Q34 -118 52 -88Q0 -74 -52 -88Z', clay.base) +
    path('M-30 -82Q-26 -52 -18 -50Q-12 -56 -14 -82Z', clay.base) +
    path('M-34 -94Q-20 -106 -4 -102Q-18 -94 -20 -90Z', clay.light),
);

// the dinosaur

export const dinoTail = picture(
  at(
    0,
    0,
    path('M10 -14C40 -10 62 14 86 12C104 10 108 -6 102 -18C126 0 122 36 92 42C56 48 26 34 8 22Z', green.dark) +
      path('M10 -12C40 -6 62 18 88 16C104 14 108 4 106 -4C118 14 104 32 84 32C56 34 28 24 10 12Z', green.base) +
      [
        [40, 4, 10],
        [62, 16, 4],
        [84, 15, -14],
      ]
        .map(([x = 0, y = 0, turn = 0]) => at(x, y, path('M-9 4L2 -18L11 4Z', orange.base), 1, turn))
        .join(''),
    1.25,
  ),
);
/**
 * A row of n teeth over a width of twice half, following a curve. With way 1 they point down and
 * the row is arched upwards; with -1 they point up and it sags.
 */
const fangs = (y: number, way: 1 | -1, n: number, half: number, long: number): Svg =>
  times(n, (i) => {
    // The middle of a tooth. Six teeth over 76 are 12.7 wide each, so the first sits at -38 + 6.3
    // = -31.7.
    const x = -half + (i + 0.5) * ((2 * half) / n);
    // Nothing at the ends of the row and 15 in its middle. For the first of those six it is (1 -
    // 0.69) × 15, about 4.6, and for the two in the middle 14.6.
    const dip = (1 - (x / half) ** 2) * 15 * way;
    // From the left corner along the gum, then to a tip right under or over the middle. Each tooth
    // is as wide as its share, so they touch without gaps.
    return path(`M${x - half / n} ${y - dip}h${(2 * half) / n}l${-half / n} ${long * way}Z`, white.light);
  });
/**
 * Added to the outline of both greens, where the evenodd rule turns it into a hole. Both have to
 * use the same one, or the darker green would show in front of the face.
 */
const OPEN = 'M0 -122C36 -122 52 -96 52 -56C52 -12 34 12 0 12C-34 12 -52 -12 -52 -56C-52 -96 -36 -122 0 -122Z';
/** His face looks out of its mouth. */
export const dinoHood = picture(
  at(
    0,
    0,
    times(4, (i) => at(-52 + i * 35, -178 - Math.sin(i * 1.05) * 22, path('M-15 18L0 -22L15 18Z', orange.base), 1, -30 + i * 20)) +
      path(
        `M0 -204C-62 -206 -92 -156 -86 -96C-98 -40 -84 34 -44 46H44C84 34 98 -40 86 -96C92 -156 62 -206 0 -204Z${OPEN}`,
        green.dark,
        'fill-rule="evenodd"',
      ) +
      path(
        `M-4 -198C-60 -200 -84 -152 -78 -96C-90 -40 -78 26 -42 38H20C54 20 78 -40 70 -96C76 -150 52 -196 -4 -198Z${OPEN}`,
        green.base,
        'fill-rule="evenodd"',
      ) +
      pair(dot(40, -158, 23, green.light) + dot(40, -158, 18, white.light) + dot(36, -154, 9, ink.deep)) +
      pair(dot(11, -138, 4, green.deep)) +
      fangs(-108, 1, 6, 38, 11),
    1.25,
  ),
);
/** Wind-up teeth: one row above a face, and one below. */
export const bite = {
  upper: picture(at(0, 0, path('M-58 -88Q0 -150 58 -88L50 -74Q0 -124 -50 -74Z', TONES.pink.base) + fangs(-88, 1, 7, 48, 25), 1.25)),
  lower: picture(
    at(
      0,
      0,
      fangs(-4, -1, 7, 46, 21) +
        path('M-56 -22Q0 30 56 -22Q62 26 0 34Q-62 26 -56 -22Z', TONES.pink.base) +
        line('M-48 2Q0 36 48 2', TONES.pink.light, 6) +
        box(54, -8, 26, 9, grey.dark, 3) +
        box(76, -22, 11, 37, grey.base, 5),
      1.25,
    ),
  ),
};
/**
 * A low clump lying on y 0, with two darker strokes for its curls.
 */
export const tuft = picture(
  shadow(70) +
    path('M-40 -2Q-44 -26 -16 -26Q0 -44 18 -28Q46 -28 40 -2Q20 6 0 0Q-22 6 -40 -2Z', white.base) +
    line('M-20 -6Q-16 -18 -2 -20M6 -4Q12 -16 24 -16', white.dark, 4),
);

// the halls

/** Somebody has to stand on it. */
export const plinth = picture(
  shadow(270) +
    box(-116, -66, 232, 66, sand.dark, 6) +
    box(-116, -66, 232, 24, sand.light, 6) +
    box(-130, -80, 260, 20, sand.base, 7) +
    box(-54, -36, 108, 26, yellow.dark, 5) +
    box(-50, -33, 100, 20, yellow.light, 4),
);
/**
 * Drawn around its own middle, so it can be set down more than once.
 */
const eye: Svg =
  path('M-70 0Q0 -54 70 0Q0 40 -70 0Z', blue.deep) +
  path('M-54 0Q0 -38 54 0Q0 26 -54 0Z', cream.light) +
  dot(0, -5, 17, ink.deep) +
  line('M-74 -34Q0 -80 78 -30M-6 32L-14 72M26 28Q40 60 70 62q16 -2 10 -16q-10 -6 -14 4', blue.deep, 10);
/**
 * The two eyes are copies, not mirrored, so both look the same way. Nine triangles follow, 90
 * apart from -360 on and blue first, with their feet at 120, where the orange bar begins.
 */
export const painted = picture(
  at(-190, 0, eye) +
    at(190, 0, eye) +
    times(9, (i) => path(`M${-360 + i * 90} 120l24 -36l24 36Z`, i % 2 ? red.base : blue.base, 'opacity=".8"')) +
    box(-380, 120, 760, 10, orange.dark),
);
/** Glass, light from below, and a velvet cushion. */
export const showcase = picture(
  box(-84, -6, 168, 26, walnut.dark, 7) +
    box(-84, -10, 168, 20, walnut.base, 7) +
    path('M-60 -12Q-70 -44 -34 -42H34Q70 -44 60 -12Z', red.dark) +
    path('M-52 -18Q-60 -40 -30 -38H20Q-10 -26 -52 -18Z', red.base) +
    pair(dot(60, -16, 7, yellow.base)),
);
/**
 * Apart from the showcase, so that a thing can lie on the cushion and still be behind the pane. It
 * is half clear, and its lower edge meets the top of the case. The lock is painted last, over the
 * glass.
 */
export const glass = picture(
  box(-80, -150, 160, 144, TONES.sky.light, 8, 'opacity=".5"') +
    line('M-80 -10V-142Q-80 -150 -72 -150H72Q80 -150 80 -142V-10', yellow.dark, 8) +
    line('M-58 -70L-22 -130M-54 -36L0 -126', white.light, 9, 'opacity=".8"') +
    box(-13, -50, 26, 30, yellow.base, 6) +
    line('M-8 -50V-60Q0 -72 8 -60V-50', grey.base, 6),
);
/**
 * One stroke is one bone. The skeleton gives its spine and legs 17 and its ribs 11 instead of the
 * usual 13.
 */
const bone = (d: string, width = 13): Svg => line(d, cream.base, width);
/** It takes the whole back of a hall. */
export const skeleton = picture(
  bone('M-330 -40Q-230 -120 -90 -170T170 -250Q230 -290 262 -340', 17) +
    times(7, (i) => bone(`M${-150 + i * 40} ${-156 - i * 13}Q${-170 + i * 40} ${-80 - i * 8} ${-128 + i * 40} ${-34 - i * 8}`, 11)) +
    bone('M-110 -150Q-150 -60 -104 -30T-120 60M110 -226Q70 -120 120 -70T100 60', 17) +
    times(12, (i) => dot(-300 + i * 40, -66 - i * 17 - Math.sin(i * 0.5) * 8, 12, cream.light)) +
    path('M214 -330Q220 -404 290 -400Q372 -392 376 -346Q340 -330 300 -330Q286 -300 250 -304Q218 -306 214 -330Z', cream.light) +
    dot(276, -366, 13, ink.dark) +
    times(4, (i) => path(`M${306 + i * 17} -332h14l-7 16Z`, white.light)),
);
/**
 * Five leaves fan out from one root at (0, 0), from 62 degrees on one side to 48 on the other.
 * Light and dark green take turns, so leaves that overlap can still be told apart.
 */
export const fern = picture(
  [-62, -34, -8, 20, 48]
    .map((turn, i) =>
      at(0, 0, path('M0 0Q-16 -90 -4 -176Q26 -90 8 0Z', i % 2 ? green.dark : green.base) + line('M2 -8Q-2 -90 0 -160', green.light, 4), 1, turn),
    )
    .join(''),
);
/** From a torch at (0, 0) to the right, as far as it reaches. */
export const beam = picture(
  glow(
    `<linearGradient id="beam"><stop offset="0" stop-color="${yellow.light}" stop-opacity=".4"/><stop offset="1" stop-color="${yellow.light}" stop-opacity=".1"/></linearGradient>` +
      path('M0 -16L700 -330V330L0 16Z', 'url(#beam)') +
      path('M0 -12L700 -240V240L0 12Z', 'url(#beam)', 'opacity=".5"'),
  ),
);

// the night costs nothing

lettering('0380元');
/**
 * One offer in the thought: a building around (0, 0) and its price 74 below. Both move together
 * when (x, y) changes.
 */
const price = (x: number, y: number, sum: string, more: Svg): Svg => at(x, y, more + write(0, 74, sum, { size: 50, fill: red.dark }));
/**
 * Two offers side by side, 130 to either side of the middle, with two dots leading down to whoever
 * thinks it. The hotel's six windows come from one count: number 4 is in column 1 of row 1, at -46
 * + 34 = -12 and -56 + 40 = -16. The red cross is the last piece of the hotel and so lies over its
 * windows.
 */
export const thought = picture(
  box(-270, -136, 540, 262, white.light, 110) +
    dot(-40, 152, 24, white.light) +
    dot(-56, 204, 14, white.light) +
    price(
      -130,
      -26,
      '380元',
      box(-62, -74, 124, 116, TONES.coral.base, 10) +
        times(6, (i) => box(-46 + (i % 3) * 34, -56 + Math.floor(i / 3) * 40, 24, 26, yellow.light, 4)) +
        line('M-70 -80L70 44M70 -80L-70 44', red.base, 17),
    ) +
    price(
      130,
      -26,
      '0元',
      path('M-84 -34L0 -88L84 -34Z', sand.base) +
        box(-76, -34, 152, 14, sand.dark) +
        times(4, (i) => box(-66 + i * 38, -20, 18, 56, sand.light, 4)) +
        box(-80, 34, 160, 14, sand.dark),
    ),
);
lettering('37℃');
/** No exhibit has that. */
export const warm = picture(
  box(-62, -150, 124, 300, white.light, 62) +
    box(-22, -116, 44, 176, white.dark, 22) +
    box(-12, -84, 24, 150, red.base, 12) +
    dot(0, 86, 38, red.base) +
    times(3, (i) => line(`M30 ${-70 + i * 34}H46`, ink.dark, 6)) +
    box(74, -66, 216, 112, white.light, 40) +
    write(182, -10, '37℃', { size: 72, fill: red.dark }),
);
/** It costs more than the night would have. */
export const bill = picture(
  path('M-110 -190H110V250L88 236L66 250L44 236L22 250L0 236L-22 250L-44 236L-66 250L-88 236L-110 250Z', white.light) +
    box(-84, -164, 168, 66, red.base, 10) +
    write(0, -130, '账单', { size: 48, fill: white.light }) +
    at(
      0,
      -34,
      oval(-6, 0, 44, 46, white.dark) +
        oval(-12, -2, 38, 42, white.base) +
        oval(-12, -2, 13, 16, wood.dark) +
        path('M26 -6H62V62H26Z', white.base) +
        line('M26 20H62', white.dark, 4),
    ) +
    write(0, 76, '厕纸', { size: 50, fill: ink.dark }) +
    write(0, 156, '400元', { size: 76, fill: red.dark }),
);
/**
 * The darker board reaches 10 further down than the lighter one, which gives the sign a thick
 * lower edge.
 */
export const closed = picture(
  box(-150, -52, 300, 108, walnut.dark, 16) +
    box(-150, -58, 300, 104, walnut.base, 16) +
    write(0, -6, '18:00 闭馆', { size: 50, fill: yellow.light }),
);
/**
 * The strip along the top is a little lighter than the rest and reads as the thickness of the
 * wall.
 */
export const hole = picture(box(-86, -46, 172, 96, ink.deep, 12) + box(-86, -46, 172, 18, ink.dark, 9));
