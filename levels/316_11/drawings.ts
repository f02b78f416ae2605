/** A house made of a bed sheet, and the palace that two children see in it. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, chance, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { yellow, red, ink, white, cream, sand, grey, green, walnut, wood, teal, orange, pink, sky, blue, violet } = TONES;

/**
 * Yard takes three numbers from this for each leaf, in the order x, y, turn. Nothing else here
 * draws from it, so the leaves do not depend on the other pictures.
 */
const random = chance(5);
/**
 * Drawn while the module loads. The 26 leaves lie between x -370 and 370 and y 30 and 590, on
 * ground that reaches down to 800, so the lowest strip stays bare.
 */
export const yard = picture(
  box(-400, 0, 800, 800, mix(sand.base, orange.light, 0.3)) +
    box(-400, 0, 800, 14, sand.light) +
    times(26, () => at(-370 + random() * 740, 30 + random() * 560, ginkgo(0.22), 1, random() * 360)),
  { shines: false },
);

/** A leaf with its stalk at (0, 0). */
function ginkgo(size: number): Svg {
  // The whole leaf is built at full size and scaled last, so stroke widths shrink with it. The
  // dark left half lies over the blade, and the four veins come last because either layer would
  // hide them. Blade and veins meet at (0, -40).
  return at(
    0,
    0,
    line('M0 4Q4 -24 0 -44', yellow.dark, 7) +
      path('M0 -40Q-30 -60 -74 -66Q-84 -104 -44 -128Q-18 -142 -4 -120L0 -104L4 -120Q18 -142 44 -128Q84 -104 74 -66Q30 -60 0 -40Z', yellow.base) +
      path('M0 -40Q-30 -60 -74 -66Q-78 -84 -70 -98Q-40 -70 0 -40Z', yellow.dark) +
      path('M0 -40L-30 -124M0 -40L30 -124M0 -40L-58 -92M0 -40L58 -92', 'none', `stroke="${yellow.light}" stroke-width="4"`),
    size,
  );
}
/**
 * At 0.8 the blade runs from y 24 (56 - 40 * 0.8) up to about -51, which puts the number at -16
 * well inside it.
 */
export const leaf = picture(at(0, 56, ginkgo(0.8)) + write(0, -16, '100', { size: 36, fill: red.dark }));
export const drifting = picture(ginkgo(0.36));

/**
 * Serves sheet twice, as the filled shape and as the edge that trims its pattern, so the two
 * cannot drift apart.
 */
const sheetEdge = 'M-300 0Q-200 14 -100 2Q0 16 100 2Q200 14 300 0L306 330Q200 350 100 336Q0 352 -100 336Q-200 350 -306 332Z';
/**
 * Each petal is drawn straight above the centre and then turned about it by 72 degrees, five times
 * for a full circle. The yellow dot comes last to cover where the petals meet.
 */
const flower = (x: number, y: number, c: string): Svg =>
  at(x, y, times(5, (i) => at(0, 0, oval(0, -15, 10, 13, c), 1, i * 72)) + dot(0, 0, 8, yellow.base));
/**
 * The line sags towards the middle. The first and last peg (i = 0 and 6, where i % 6 is 0)
 * therefore sit 8 higher than the five between them.
 */
export const pegs = picture(
  line('M-360 -14Q0 16 360 -14', grey.light, 6) +
    times(7, (i) => box(-290 + i * 95, -16 + (i % 6 ? 10 : 2), 13, 36, i % 2 ? red.base : teal.base, 4)),
);
/**
 * Six flowers to a row, four rows, with every second row shifted by 50. Flower 13 has column 1 and
 * row 2, so it lies at (-162, 212) and is white. As 6 is a multiple of 3, a column keeps one
 * colour all the way down. Flower 23 has its centre at x 320, past the edge near 306, and so the
 * pattern has to be cut.
 */
export const sheet = picture(
  path(sheetEdge, sky.light) +
    cut(
      sheetEdge,
      times(24, (i) =>
        flower(-270 + (i % 6) * 108 + (Math.floor(i / 6) % 2) * 50, 44 + Math.floor(i / 6) * 84, [pink.base, white.light, orange.light][i % 3] ?? ''),
      ) + times(5, (i) => path(`M${-250 + i * 120} 0q16 170 0 350h-22q14 -170 0 -350Z`, sky.base, 'opacity=".35"')),
    ),
);
/**
 * (x, y) is the middle of the frame, and art is drawn around that point without being trimmed, so
 * it must fit w by h by itself. The dark box 4 lower shows as the thickness of the frame.
 */
const frame = (x: number, y: number, w: number, h: number, art: Svg): Svg =>
  at(
    x,
    y,
    box(-w / 2 - 10, -h / 2 - 10, w + 20, h + 20, yellow.dark, 12) +
      box(-w / 2 - 10, -h / 2 - 14, w + 20, h + 20, yellow.base, 12) +
      box(-w / 2, -h / 2 - 4, w, h, sky.light, 6) +
      art,
  );
/**
 * As wide as the sheet at its widest, 612, since the wall target swaps one for the other. The last
 * column begins at -306 + 6 * 100 = 294 and ends at 306, flush with the edge. The frames come
 * after the columns, which would otherwise run across them.
 */
export const palace = picture(
  box(-306, 0, 612, 338, red.base) +
    times(7, (i) => box(-306 + i * 100, 0, 12, 338, yellow.base) + box(-306 + i * 100, 0, 4, 338, yellow.light)) +
    times(6, (i) => path(`M${-250 + i * 100} 296l16 -20 16 20 -16 20Z`, yellow.base)) +
    box(-306, 0, 612, 22, yellow.base) +
    box(-306, 252, 612, 10, yellow.base) +
    frame(-150, 126, 124, 140, at(0, 6, prop('cat-face', 104)) + at(0, -58, prop('crown', 56))) +
    frame(150, 126, 124, 140, path('M-52 50L30 -64H52V-20L-10 60H-52Z', white.light, 'opacity=".8"')) +
    box(-306, 328, 612, 14, yellow.dark),
);
/**
 * Stands at x 336 to 352, outside the wall's 306 on either side, and reaches from 24 above the
 * wall to below its foot.
 */
export const poles = picture(pair(box(336, -24, 16, 400, wood.dark, 6) + dot(344, -24, 13, wood.light)));

/**
 * Bars in place of printed lines, 13 apart. For so few rows (i * 31) % 30 is simply i, so each bar
 * is one unit shorter than the one above: 96, 95, 94 and so on.
 */
const column = (x: number, y: number, w: number, rows: number): Svg => times(rows, (i) => box(x, y + i * 13, w - ((i * 31) % 30), 6, grey.base, 2));
/**
 * Everything is placed around the middle of a 240 by 140 page and turned as one. Six bars fill the
 * left half; on the right two bars stand under a grey picture.
 */
const paper = (x: number, y: number, turn: number, title: string): Svg =>
  at(
    x,
    y,
    box(-120, -70, 240, 140, cream.light, 3) +
      write(0, -42, title, { size: 38, fill: ink.dark }) +
      column(-106, -14, 96, 6) +
      column(8, 36, 96, 2) +
      box(8, -16, 98, 46, grey.light, 3),
    1,
    turn,
  );
// The fourteen different characters of the titles in news, each given once: 报 alone serves three
// of them. The call stands before news, which writes its titles as soon as the module loads.
lettering('早晚日报喜讯招聘降价了天气菜');
/**
 * The rows are about 130 apart and a page is 140 high, so neighbours overlap and later pages lie
 * on top.
 */
export const news = picture(
  paper(-220, 60, -5, '早报') +
    paper(20, 50, 3, '晚报') +
    paper(240, 66, -3, '喜讯') +
    paper(-230, 190, 4, '招聘') +
    paper(0, 194, -4, '降价了') +
    paper(232, 196, 5, '日报') +
    paper(-120, 310, -3, '天气') +
    paper(130, 312, 3, '菜价'),
);
/**
 * The floor widens from 692 at the back to 744 at the front. Eight tiles of 93 and four rows of 96
 * fill exactly 744 by 384, and the cut takes off what sticks out at the slanted sides. The scrap
 * at the end repeats a title from news and lies outside the cut, above the marble.
 */
export const marble = picture(
  path('M-346 0H346L372 384H-372Z', white.light) +
    cut(
      'M-346 0H346L372 384H-372Z',
      times(32, (i) => {
        // Tiles are counted row by row. Tile 9 is column 1, row 1: the sum is even, so a violet
        // box goes to (-279, 96). Tile 10 has the sum 3 and draws nothing, which lets the white
        // floor show.
        const [c, r] = [i % 8, Math.floor(i / 8)];
        return (c + r) % 2 ? '' : box(-372 + c * 93, r * 96, 93, 96, violet.light);
      }) + times(6, (i) => line(`M${-340 + i * 120} 0l60 90 -20 100 70 190`, white.dark, 4, 'opacity=".6"')),
    ) +
    path('M-346 0H346L347 12H-347Z', yellow.base) +
    at(0, 330, box(-90, -26, 180, 52, cream.light, 3) + write(0, 2, '降价了', { size: 38, fill: ink.dark }), 1, -4),
);

export const doorBell = picture(line('M0 -60V0Q0 22 -18 22Q-34 22 -34 6', wood.dark, 11) + line('M0 -60V-90', grey.base, 7));
/**
 * The stroke of length 2 is the door handle: at a width of 7 it shows as a dot. The outline stays
 * open at the bottom.
 */
export const crayonDoor = picture(line('M-34 -6V-84H36V-6M20 -44h2', blue.base, 7) + write(1, -62, '衣柜', { size: 26, fill: blue.dark }));
/** Nobody would take an umbrella for one. */
export const doorSign = picture(at(0, 0, box(-29, -29, 58, 58, white.light, 6) + write(0, 1, '门', { size: 46, fill: blue.dark }), 1, -6));
export const fragile = picture(box(-46, -24, 92, 48, white.light, 6) + write(0, 1, '易碎', { size: 36, fill: red.dark }));

/**
 * Stripes and bars cross over the red, half transparent so that all the layers show. The stripes
 * reach from x -150 to 170 and y -120 to 40; an outline that goes beyond this gets plain red
 * there.
 */
const checks = (d: string): Svg =>
  path(d, red.base) +
  cut(
    d,
    times(
      12,
      (i) => box(-150 + i * 28, -120, 12, 160, cream.light, 0, 'opacity=".55"') + box(-160, -116 + i * 26, 330, 11, ink.base, 0, 'opacity=".3"'),
    ),
  );
/**
 * Kept apart from slipper so that the cat can be drawn between the two and seem to sit inside.
 */
export const slipperBack = picture(shadow(250) + path('M-124 6Q-140 -16 -116 -26H110V6Z', walnut.base) + oval(-56, -26, 66, 20, walnut.dark));
export const slipper = picture(
  checks('M-40 4Q-52 -74 16 -92Q96 -100 130 -30Q140 4 120 4Z') +
    path('M-44 -30Q-44 -82 16 -92Q-6 -70 -10 -6Z', cream.light) +
    box(-128, -4, 262, 18, walnut.dark, 8),
);
/**
 * The checks of the slipper again, under the throne that replaces it.
 */
export const heel = picture(checks('M-60 0V-34H60V0Z'));

/**
 * Its top is at -98 and that of feast at -102. The dishes target stands 100 above the table
 * target, so the food rests on either one. Whoever changes a height here has to move the dishes.
 */
export const tub = picture(
  shadow(270) +
    path('M-110 -92H110L136 -8Q140 0 128 0H-128Q-140 0 -136 -8Z', pink.light) +
    path('M50 -92H110L136 -8Q140 0 128 0H60Z', pink.base) +
    box(-144, -12, 288, 16, blue.base, 8) +
    box(-114, -98, 228, 14, white.light, 6) +
    flower(-40, -46, red.base) +
    flower(30, -46, red.base),
);
/**
 * The candles stand at x 134 to 147, outside the three dishes that are set 84 apart. The glow
 * wraps the flame alone.
 */
export const feast = picture(
  shadow(300) +
    line('M-120 0V-70M120 0V-70', pink.light, 20) +
    box(-134, -6, 28, 10, blue.base, 4) +
    box(106, -6, 28, 10, blue.base, 4) +
    path('M-156 -102H156L172 -30Q140 -12 108 -30Q76 -12 44 -30Q12 -12 -20 -30Q-52 -12 -84 -30Q-116 -12 -172 -30Z', red.base) +
    path('M-156 -102H156L160 -84H-160Z', yellow.base) +
    pair(
      box(134, -164, 13, 62, cream.light, 5) +
        glow(path('M140 -196Q154 -176 140 -164Q126 -176 140 -196Z', orange.base)) +
        path('M124 -102h33l-6 -10h-21Z', yellow.dark),
    ),
);

/**
 * The plate reaches 42 to each side, so pies that stand 84 apart just touch.
 */
const pie = (x: number): Svg =>
  at(
    x,
    0,
    oval(0, -2, 42, 9, cream.base) +
      path('M-36 -4Q-40 -42 0 -46Q40 -42 36 -4Q0 8 -36 -4Z', walnut.dark) +
      path('M-30 -24Q-26 -42 0 -44Q22 -42 30 -28Q0 -20 -30 -24Z', walnut.base) +
      at(4, -38, path('M0 0Q6 -26 30 -24Q28 -2 0 0Z', green.base)),
  );
export const pies = picture(pie(-84) + pie(0) + pie(84));
export const worm = picture(
  line('M-20 0Q-14 -26 0 -12T22 -26', pink.base, 15) +
    dot(24, -32, 5, white.light) +
    dot(25, -32, 3, ink.deep) +
    path('M8 -14L30 -12L16 8Z', white.light),
);

/** Its edge is crimped, and it says what was below it. */
const bottleTop = (tone: typeof red): Svg =>
  times(18, (k) => at(0, 0, dot(0, -25, 5, tone.dark), 1, k * 20)) + dot(0, 0, 25, tone.base) + write(0, 1, '汽水', { size: 22, fill: white.light });
/**
 * Four caps below and three above, each of the three over a gap: -44 lies midway between -66 and
 * -22. The upper row comes second and so covers the lower. The fallback to red satisfies the type
 * of the index; the indices used all hit.
 */
export const caps = picture(
  [-66, -22, 22, 66].map((x, i) => at(x, -20, bottleTop([red, green, blue][i % 3] ?? red), 1, i * 14 - 20)).join('') +
    [-44, 0, 44].map((x, i) => at(x, -50, bottleTop([blue, red, green][i] ?? red), 1, 12 - i * 12)).join(''),
);
/**
 * One green cap stays behind on the heap of coins that replaces the caps.
 */
export const cap = picture(bottleTop(green));

/**
 * The top ends flat at -130. The crown is drawn after the trunk and hides that edge, so the two
 * have to be moved together.
 */
export const trunk = picture(
  shadow(190, 490) +
    path(
      'M-30 430Q-20 260 -46 120Q-90 40 -150 -20L-120 -40Q-50 10 -20 60V-130H60V100Q80 300 84 420Q96 470 140 494H40L24 480 6 496H-90Q-44 470 -30 430Z',
      walnut.base,
    ) +
    path('M30 470Q40 300 26 -130H60V100Q80 300 84 420Q96 470 140 494H60Z', walnut.dark) +
    line('M-14 200q8 60 0 110M24 300q10 50 0 90', walnut.dark, 7),
);
/**
 * The remainders scatter things without drawing from the random numbers, so the tree is the same
 * each time. Leaf 4 lies at x -220 + 548 % 480 = -152 and y -50 + 356 % 130 = 46. Dark discs come
 * first, lighter ones over them and the leaves on top.
 */
export const crown = picture(
  times(9, (i) => dot(-210 + i * 62, -20 + ((i * 53) % 80), 84, yellow.dark)) +
    times(8, (i) => dot(-180 + i * 62, -56 + ((i * 71) % 80), 76, yellow.base)) +
    times(16, (i) => at(-220 + ((i * 137) % 480), -50 + ((i * 89) % 130), ginkgo(0.32), 1, i * 61)),
);
export const sign = picture(
  line('M0 0V-90', wood.dark, 13) +
    box(-120, -176, 240, 94, wood.dark, 10) +
    box(-120, -182, 240, 94, wood.light, 10) +
    write(0, -134, '只收树叶', { size: 52, fill: red.dark }),
);

/** Strong enough for a boss. */
export const branch = picture(
  path('M260 -6Q60 -36 -150 -6Q-250 10 -300 -22L-310 -10Q-250 40 -150 30Q40 6 260 40Z', walnut.base) +
    path('M260 14Q40 -6 -150 20Q-250 34 -306 -14L-310 -10Q-250 40 -150 30Q40 6 260 40Z', walnut.dark),
);
/** All that two arms can hold. */
export const harvest = picture(times(9, (i) => at(0, 40, ginkgo(0.62), 1, -72 + i * 18)) + times(5, (i) => at(0, 56, ginkgo(0.5), 1, -50 + i * 25)));
