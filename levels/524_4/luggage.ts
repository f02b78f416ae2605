/** Granny's table, and what all of it has to go into. The cells of both cases lie around (0, 0). */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, box, chance, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { bench as stand } from './kitchen';

const { grey, white, wood, walnut, cream, yellow, red, blue, sky, ink, mint, coral, lime, violet, sand } = TONES;

/**
 * Each of the 40 specks on the table takes three draws, in the order x, y, radius, so one more
 * draw before or among them shifts all that follow.
 */
const random = chance(11);
const heap = (x: number, y: number, w: number): Svg =>
  path(
    `M${x - w} ${y}Q${x - w * 0.9} ${y - 26} ${x - w * 0.4} ${y - 24}Q${x} ${y - 44} ${x + w * 0.5} ${y - 22}Q${x + w} ${y - 24} ${x + w} ${y}Z`,
    white.light,
  );
/** How far it is from its far edge to the near one. */
const DEEP = 776;
/** Stands in front of whoever sits below it. */
export const edge = picture(
  box(-420, DEEP, 840, 40, mix(grey.base, sky.base, 0.3)) +
    box(-420, DEEP - 6, 840, 16, white.light, 8) +
    [-330, -190, -40, 130, 300]
      .map((x, i) =>
        path(
          `M${x - 26} ${DEEP + 6}H${x + 26}Q${x + 8} ${DEEP + 12} ${x} ${DEEP + 26 + (i % 3) * 10}Q${x - 8} ${DEEP + 12} ${x - 26} ${DEEP + 6}Z`,
          white.light,
        ),
      )
      .join(''),
);
/** Its far edge is at y 0; below the near one it is dark, and a good place to hide. */
export const table = picture(
  box(-420, 0, 840, 1300, mix(grey.light, sky.light, 0.4), 0) +
    box(-420, 0, 840, 20, white.light) +
    times(40, () => dot(-380 + random() * 760, 60 + random() * 1100, 3 + random() * 5, mix(grey.base, sky.light, 0.4))) +
    line('M-360 420Q-250 440 -200 520T-40 600M360 700Q240 690 190 620', mix(grey.base, sky.light, 0.35), 5) +
    heap(-320, 16, 130) +
    heap(330, 18, 110) +
    heap(20, 8, 80) +
    box(-420, DEEP + 36, 840, 560, mix(ink.base, sky.dark, 0.34)) +
    path(`M-420 ${DEEP + 170}Q0 ${DEEP + 130} 420 ${DEEP + 170}V${DEEP + 640}H-420Z`, mix(sky.base, grey.base, 0.5)) +
    [-318, 236].map((x) => box(x, DEEP + 30, 74, 190, mix(grey.deep, sky.dark, 0.3), 10)).join(''),
);

/**
 * The hole of the suitcase, centred on (0, 0). Three columns and two rows make a cell of 146 by
 * 143. The zip, the lining and the seams follow a change made here; the shell has fixed numbers
 * and does not.
 */
const [W, H] = [438, 286];
/**
 * w and h are lengths, not end points: the lid's (-232, -158, 464, 300) ends at (232, 142).
 */
const stitches = (x: number, y: number, w: number, h: number, c: string): Svg => line(`M${x} ${y}h${w}v${h}h${-w}Z`, c, 4, 'stroke-dasharray="9 11"');
/**
 * Draws only the inner lines, one fewer than there are columns or rows, and ends them 8 short of
 * the border. At 438 wide, 3 columns give lines at -219 + 146 = -73 and at 73; 2 rows give a
 * single one at y 0.
 */
const seams = (columns: number, rows: number, w: number, h: number, c: string): Svg =>
  times(columns - 1, (i) => line(`M${-w / 2 + ((i + 1) * w) / columns} ${-h / 2 + 8}V${h / 2 - 8}`, c, 5, 'stroke-dasharray="1 14"')) +
  times(rows - 1, (i) => line(`M${-w / 2 + 8} ${-h / 2 + ((i + 1) * h) / rows}H${w / 2 - 8}`, c, 5, 'stroke-dasharray="1 14"'));
/** Around a hole of this size. */
const zip = (w: number, h: number): Svg =>
  `<rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="26" fill="none" stroke="${ink.dark}" stroke-width="12"/>` +
  `<rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="26" fill="none" stroke="${yellow.light}" stroke-width="6" stroke-dasharray="5 5"/>`;

/**
 * The top left corner only. For the bottom the suitcase flips it and moves it up by 10, because
 * its front runs from -178 to 168 and not evenly around 0: the edge at -176 turns to 176, then to
 * 166, again 2 inside the front.
 */
const corner: Svg = path('M-252 -128V-148Q-252 -176 -224 -176H-204Q-210 -134 -252 -128Z', yellow.dark) + dot(-230, -154, 6, yellow.light);
/**
 * Both arms begin at y, and the grip lies 30 below. The suitcase passes 160 and paints its shell,
 * which reaches down to 178, afterwards, so the ends stay hidden.
 */
const handle = (y: number): Svg => line(`M-54 ${y}V${y + 22}Q-54 ${y + 30} -40 ${y + 30}H40Q54 ${y + 30} 54 ${y + 22}V${y}`, walnut.deep, 15);
export const suitcase = picture(
  oval(6, 186, 262, 26, grey.deep, 'opacity=".3"') +
    handle(160) +
    box(-252, -172, 504, 350, walnut.dark, 40) +
    box(-252, -178, 504, 346, wood.dark, 40) +
    pair(corner + at(0, -10, `<g transform="scale(1 -1)">${corner}</g>`)) +
    zip(W + 32, H + 28) +
    box(-W / 2, -H / 2, W, H, cream.dark, 16) +
    box(-W / 2, -H / 2 + 8, W, H - 8, cream.light, 16) +
    seams(3, 2, W, H, sand.dark),
);
/** It falls shut from above; (0, 0) is its hinge. */
export const lid = picture(
  at(
    0,
    174,
    box(-254, -178, 508, 350, walnut.dark, 42) +
      box(-254, -180, 508, 342, wood.base, 42) +
      stitches(-232, -158, 464, 300, walnut.base) +
      [-130, 130].map((x) => box(x - 17, -180, 34, 342, walnut.base, 4) + box(x - 24, 104, 48, 34, yellow.base, 8)).join('') +
      at(
        0,
        -50,
        dot(0, 0, 62, red.dark) + dot(0, -3, 59, red.base) + path('M-34 14L0 -38L34 14Z', cream.light) + box(-24, 8, 48, 26, cream.light, 4),
      ) +
      pair(corner),
  ),
);

/**
 * Four columns and three rows share this hole, so a cell is 123 by 118, smaller than in the
 * suitcase.
 */
const [BW, BH] = [492, 354];
const BAG = 'M-282 -204Q0 -228 282 -204Q316 0 290 206Q0 232 -290 206Q-316 0 -282 -204Z';
/**
 * Reaches past the bag's outline on all sides, so it has to be cut to BAG. The bands across are
 * translucent and let the upright ones show through.
 */
const weave: Svg =
  times(17, (i) => box(-329 + i * 40, -240, 16, 480, [red.base, blue.base][i % 2] ?? '')) +
  times(12, (i) => box(-330, -232 + i * 40, 660, 12, [blue.base, red.base][i % 2] ?? '', 0, 'opacity=".72"'));
/**
 * The light outline is raised by 5 but cut to the unmoved one, which leaves a darker strip along
 * the bottom. The lining has to come after the weave, or the stripes would run through the hole.
 */
export const bag = picture(
  oval(6, 204, 270, 26, grey.deep, 'opacity=".3"') +
    line('M-120 212Q-110 262 -50 262H50Q110 262 120 212', red.dark, 17) +
    path(BAG, white.dark) +
    cut(BAG, at(0, -5, path(BAG, white.light)) + weave) +
    zip(BW + 16, BH + 14) +
    box(-BW / 2, -BH / 2, BW, BH, mint.base, 16) +
    box(-BW / 2, -BH / 2 + 8, BW, BH - 8, mint.light, 16) +
    seams(4, 3, BW, BH, mint.dark),
);
/**
 * Moved down by 200, the outline that began at -204 begins at -4, so the flap hangs from (0, 0) as
 * the lid does. Its zip therefore crosses at y 200, about halfway down.
 */
export const flap = picture(
  at(
    0,
    200,
    path(BAG, white.dark) +
      cut(BAG, at(0, -5, path(BAG, white.light)) + weave) +
      at(0, 0, line('M-292 0H292', ink.dark, 20) + line('M-292 0H292', yellow.light, 12, 'stroke-dasharray="7 8"')),
  ),
);
/** What closes the zip, and has an opinion on it. */
export const puller = picture(
  box(-26, -24, 52, 48, yellow.dark, 14) +
    box(-26, -27, 48, 46, yellow.base, 14) +
    line('M0 22V62', grey.deep, 9) +
    box(-12, 44, 24, 44, red.base, 10),
);

/** Soft paper over a cell. */
const tile = (c: string): Svg => box(-66, -64, 132, 128, c, 20);
/**
 * At 132 by 128 a tile leaves 14 and 15 free in a suitcase cell, but at full size it would overlap
 * the seams of the bag.
 */
export const TILES = [picture(tile(coral.base)), picture(tile(lime.base))] as const;

/** Granny's hand pats from above, her sleeve goes up. */
export const hand = picture(
  box(-42, -930, 84, 850, violet.base, 20) +
    box(-48, -104, 96, 30, violet.light, 14) +
    path('M-44 -80H44Q60 -30 54 4H-54Q-60 -30 -44 -80Z', '#f7c39a') +
    [-41, -14, 14, 41].map((x, i) => box(x - 14, -20, 28, [54, 66, 64, 50][i] ?? 0, '#f7c39a', 14)).join('') +
    line('M-28 -46Q0 -36 28 -46M-24 -60Q0 -52 24 -60M-41 12h10M-14 18h10M14 18h10', '#dc9a74', 4),
);
/** The bus has no patience: its windows and wheels pass over the table. */
export const busShadow = picture(
  path(
    `M-560 -370Q-560 -470 -460 -470H460Q560 -470 560 -370V360H-560Z${[-490, -240, 10, 260].map((x) => `M${x} -370h230v270h-230z`).join('')}` +
      'M-450 360a120 120 0 0 0 240 0zM210 360a120 120 0 0 0 240 0z',
    ink.deep,
    'opacity=".42" fill-rule="evenodd"',
  ),
);
export const flour = picture(dot(0, 0, 16, white.light));
export const bench = picture(stand);
const Z = 'M-16 -18H16L-16 18H16';
/**
 * The same stroke twice: 11 wide on top of 22 leaves a white rim of 5.5 on either side.
 */
const letter = line(Z, white.light, 22) + line(Z, violet.dark, 11);
/** From the end with the beard. */
export const zz = picture(letter + at(-40, -34, letter, 0.74));
