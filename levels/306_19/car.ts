/** A small car with a very large mirror, and what one meets with it. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { bale } from './road';

const { ink, white, red, grey, yellow, blue, green, sky, walnut, sand, cream } = TONES;

/**
 * The opening of the mirror. Drive takes the same two numbers for the mirror node and its masked
 * glass, so the rim drawn here and the edge of the view stay matched when the size changes.
 */
export const MIRROR = { w: 664, h: 238 } as const;
const { w, h } = MIRROR;
/**
 * A closed rounded rectangle as path data. It becomes a hole only when joined to a larger outline
 * and filled by evenodd, which leaves empty what lies inside both. For the mirror the outer one
 * begins at -332 - 22 = -354 and is 664 + 44 = 708 wide, so a rim of 22 remains on either side. r
 * must not exceed half the shorter side, or the straight pieces run backwards.
 */
const hole = (x: number, y: number, wide: number, high: number, r: number): string =>
  `M${x + r} ${y}H${x + wide - r}Q${x + wide} ${y} ${x + wide} ${y + r}V${y + high - r}Q${x + wide} ${y + high} ${x + wide - r} ${y + high}H${x + r}Q${x} ${y + high} ${x} ${y + high - r}V${y + r}Q${x} ${y} ${x + r} ${y}Z`;
/** As wide as the stage. */
export const mirror = picture(
  path(`${hole(-w / 2 - 22, -h / 2 - 22, w + 44, h + 50, 70)}${hole(-w / 2, -h / 2, w, h, 50)}`, ink.deep, 'fill-rule="evenodd"') +
    path(`${hole(-w / 2 - 22, -h / 2 - 22, w + 44, h + 42, 66)}${hole(-w / 2, -h / 2, w, h, 50)}`, ink.light, 'fill-rule="evenodd"') +
    path(`M${-w / 2 + 44} ${h / 2 - 20}L${-w / 2 + 120} ${-h / 2 + 14}H${-w / 2 + 164}L${-w / 2 + 88} ${h / 2 - 20}Z`, white.light, 'opacity=".28"'),
);
/** Hers, behind her. */
export const seat = flat(
  path('M62 130Q84 0 66 -130H360V130Z', ink.dark) + box(122, -96, 190, 130, walnut.dark, 50) + box(98, 30, 240, 120, walnut.dark, 40),
);
export const roof = flat(box(-400, -700, 800, 700, ink.dark) + box(-400, -26, 800, 26, ink.deep));
/** Of a teacher. */
const hand =
  line('M0 90Q-10 40 0 10', white.light, 54) +
  line('M-24 52Q0 62 26 50', red.base, 10) +
  dot(-4, 70, 8, red.light) +
  oval(0, -10, 36, 32, '#ffd0a8') +
  line('M-22 -14H24M-20 2H22', sand.dark, 5);
export const hands = picture(at(-160, 0, hand, 1, 14) + at(160, 0, hand, 1, -14));
/** They have fastened their belt. */
export const books = picture(
  times(
    6,
    (i) =>
      box(-84 + ((i * 7) % 13), -26 - i * 24, 160, 24, [red.base, sky.base, yellow.base, green.base][i % 4] ?? '', 5) +
      box(-78 + ((i * 7) % 13), -10 - i * 24, 148, 6, white.light),
  ) +
    line('M-104 0L70 -176M86 -10L-70 -170', grey.deep, 17) +
    box(-28, -108, 56, 38, red.dark, 8),
);
/**
 * The origin is the middle of the board, and the post ends 190 below it. Drive lifts both signs by
 * 190 in a node anchored at its foot, so the post ends at 0 and the board at 190 + 58 = 248, just
 * within that node's height of 250.
 */
const plate = (words: string, colour: string): Svg =>
  box(-9, 0, 18, 190, grey.base, 6) +
  box(-130, -58, 260, 116, white.light, 14) +
  box(-122, -50, 244, 100, colour, 10) +
  write(0, 0, words, { size: 52, fill: white.light });
lettering('前方有路曾经');
export const ahead = picture(plate('前方有路', blue.base));
export const once = picture(plate('曾经', grey.deep));
/**
 * The bale comes first, so that the body covers what hangs below its upper edge. The letters come
 * after the middle line, which would otherwise cut through them.
 */
export const vanShut = picture(
  at(0, -196, bale(250, 34)) +
    box(-126, -196, 252, 190, red.dark, 22) +
    box(-126, -200, 252, 186, red.base, 22) +
    line('M0 -196V-20', red.dark, 7) +
    pair(box(18, -176, 88, 54, sky.light, 8) + box(92, -60, 24, 24, yellow.base, 6)) +
    write(0, -88, '钱记地毯', { size: 52, fill: yellow.light }) +
    pair(box(50, -16, 50, 30, ink.deep, 8)),
);
/** It keeps back whoever can read. */
export const barrier = picture(
  pair(box(214, -120, 34, 136, grey.deep, 8)) +
    box(-250, -116, 500, 40, white.light, 12) +
    times(6, (i) => path(`M${-230 + i * 84} -116h40l-20 40h-40Z`, red.base)) +
    path('M-38 -192H38L92 -138V-62L38 -8H-38L-92 -62V-138Z', white.light) +
    path('M-34 -182H34L82 -134V-66L34 -18H-34L-82 -66V-134Z', red.base) +
    write(0, -100, '停', { size: 104, fill: white.light }),
);
/** With what it has found on the road. */
export const cow = picture(at(0, 0, prop('cow', 170)) + at(-84, -22, box(-34, -9, 68, 18, white.light, 4), 1, -12));

/**
 * Both heights count upwards, as on the stage, while drawings count downwards, so they change sign
 * in use: the opening runs from -474 to 318. That makes it 792 high and 652 wide, for the frame
 * and the pane alike.
 */
const WINDOW = { top: 474, sill: -318, half: 326 } as const;
const { top, sill, half } = WINDOW;
export const frame = flat(
  path(`M-400 -900H400V900H-400Z${hole(-half, -top, 2 * half, top - sill, 90)}`, ink.dark, 'fill-rule="evenodd"') +
    path(
      `${hole(-half - 14, -top - 14, 2 * half + 28, top - sill + 28, 100)}${hole(-half, -top, 2 * half, top - sill, 90)}`,
      ink.deep,
      'fill-rule="evenodd"',
    ) +
    box(-400, -sill + 8, 800, 22, ink.light) +
    box(-70, -sill + 110, 240, 60, ink.deep, 30) +
    box(-70, -sill + 110, 240, 18, ink.base, 9),
);
/**
 * Its corners are rounded by 80 and those of the opening by 90, so the glass reaches a little
 * under the frame there and leaves no gap.
 */
export const pane = flat(
  box(-half, -top, 2 * half, top - sill, sky.light, 80, 'opacity=".62"') +
    path(`M-260 ${-sill - 60}L60 ${-top + 40}H180L-140 ${-sill - 60}Z`, white.light, 'opacity=".5"'),
);

/** Along her car. */
export const measure = picture(
  box(-18, 0, 36, 460, yellow.base, 4) +
    times(22, (i) => line(`M-18 ${16 + i * 20}h${i % 5 ? 12 : 24}`, ink.deep, 4)) +
    box(-44, -52, 88, 84, red.base, 22) +
    dot(0, -10, 20, white.light),
);
/**
 * The light disc sits 3 higher than the dark one, which leaves a shadow below. The hand pointing
 * up is 19 long and the one to the right 14, so it shows three o'clock.
 */
export const watch = picture(
  box(-17, -62, 34, 124, yellow.dark, 8) +
    dot(0, 0, 42, yellow.dark) +
    dot(0, -3, 40, yellow.base) +
    dot(0, -3, 28, white.light) +
    line('M0 -3V-22M0 -3H14', ink.deep, 6),
);
/** Cut from the road, with her own tracks on it. */
export const mat = picture(
  path('M-150 -22H150L186 34H-186Z', cream.dark) +
    path('M-150 -22H-122L-152 34H-186ZM150 -22H122L152 34H186Z', red.base) +
    [-60, 60].map((x) => times(5, (i) => line(`M${x * (1 + i * 0.05) - 16} ${-14 + i * 10}l16 6 16 -6`, ink.base, 5))).join(''),
);
/**
 * The remainder makes the lines uneven without chance: 34, 47, 36, 49 and so on, at most 53. From
 * -30 the longest ends at 23, inside the paper's edge at 46, and the ninth lies at 108, just above
 * the curl.
 */
export const invoice = picture(
  path('M-46 -190H46V120Q46 190 110 176Q150 160 128 130Q112 118 104 140Q90 200 30 196Q-46 186 -46 120Z', white.light) +
    write(0, -158, '过路费', { size: 28 }) +
    write(0, -118, '900', { size: 40, fill: red.base }) +
    times(9, (i) => line(`M-30 ${-84 + i * 24}h${34 + ((i * 13) % 24)}`, grey.base, 6)),
);
export const hammer = picture(
  box(-13, -40, 26, 300, walnut.light, 10) +
    box(-96, -104, 192, 112, grey.deep, 18) +
    box(-96, -108, 192, 104, grey.base, 18) +
    write(0, -56, '砸', { size: 84, fill: red.base, rim: white.light }),
);
/** From the sole to the ground. It lies on the road that it is a piece of: only its edge tells them apart. */
export const stuck = picture(
  path('M-88 18H88L108 46V58H-108V46Z', ink.deep) +
    path('M-82 22H82L102 46H-102Z', cream.dark) +
    box(-84, 26, 46, 12, white.light, 4) +
    box(38, 26, 46, 12, white.light, 4) +
    // Tar, as it draws threads
    box(-66, -30, 132, 12, ink.deep, 6) +
    [-46, -16, 14, 44].map((x) => path(`M${x - 14} -22H${x + 14}Q${x + 2} 0 ${x + 17} 34H${x - 17}Q${x - 2} 0 ${x - 14} -22Z`, ink.deep)).join(''),
);

/** Her own car, from the front. */
export const front = picture(
  path('M-118 20Q-110 -22 -70 -26H70Q110 -22 118 20V64Q0 96 -118 64Z', red.base) +
    pair(dot(78, 18, 27, white.light) + dot(78, 18, 20, yellow.light)) +
    box(-36, 10, 72, 22, ink.deep, 8) +
    box(-96, 50, 192, 16, grey.light, 8),
);
export const gift = picture(
  box(-190, -56, 380, 112, red.dark, 20) + box(-190, -62, 380, 112, red.base, 20) + write(0, -6, '买路送车', { size: 78, fill: yellow.light }),
);
/** Side view of where the road ends. */
export const edge = picture(
  box(-400, 0, 420, 34, cream.dark) +
    box(-400, 30, 420, 60, walnut.base, 6) +
    times(5, (i) => box(-380 + i * 84, 8, 44, 10, white.light, 3)) +
    times(7, (i) => line(`M18 ${4 + i * 13}q30 ${i * 3 - 6} 44 ${18 + (i % 2) * 12}`, sand.dark, 7)),
);

export const belt = picture(box(-100, -26, 200, 52, ink.deep, 8) + times(3, (i) => box(-78 + i * 58, -11, 40, 22, white.light, 4)));
/**
 * 0.524 is a twelfth of a full turn in radians, so twelve dots close the ring. Their centres are
 * about 23 apart and each is 24 wide: they just overlap and leave a toothed rim round the disc.
 */
export const bottleTop = picture(
  times(12, (i) => dot(Math.cos(i * 0.524) * 44, Math.sin(i * 0.524) * 44, 12, red.dark)) + dot(0, 0, 44, red.dark) + dot(0, 0, 34, red.base),
);
export const trousers = picture(
  path('M-44 -60H44L52 60H10L0 -10L-10 60H-52Z', blue.deep) + times(3, (i) => pair(box(8, -30 + i * 30, 40, 14, white.light, 3))),
);
export const chalk: Held = { art: box(-12, -60, 24, 96, red.base, 7) + box(-12, -60, 10, 96, red.light, 5), size: 32, grip: [0, 10] };
