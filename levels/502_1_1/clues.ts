/** What whoever waits for a lift at midnight has on him. */
import { picture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { red, white, yellow, wood, walnut, sky, green, sand, ink, grey, cream, orange, pink, blue, violet } = TONES;

// the ghost

const shoe =
  path('M-64 26Q-70 -34 -34 -40Q-14 -40 -6 -16Q30 -8 60 6Q74 18 68 34H-60Z', red.base) +
  path('M-64 24H70V40H-64Z', white.light) +
  line('M-8 -14l14 -12M14 -6l14 -12', white.light, 7) +
  oval(-38, -38, 24, 8, red.deep);
/** Never worn: there is nothing to wear them with. */
export const shoes = picture(
  at(-58, 4, shoe) +
    at(62, 10, shoe) +
    line('M-84 -32Q-100 -70 -70 -76', ink.light, 4) +
    box(-86, -100, 66, 34, yellow.light, 6) +
    write(-53, -83, '全新', { size: 25, fill: red.dark }),
);
/**
 * Five strokes make 正, which is how one counts to five. The panel has it twice, so somebody has
 * counted to ten.
 */
const tally = line('M-26 -24H26M0 -24V26M0 0H24M-18 0V26M-30 26H30', red.dark, 7);
/** At last. */
export const pressed = flat(
  dot(0, 0, 56, yellow.light, 'opacity=".5"') + dot(0, 0, 38, orange.base) + write(0, 1, '上', { size: 44, fill: white.light }),
);
/** His finger goes right through the button. */
export const panel = picture(
  box(-66, -130, 132, 200, grey.dark, 18) +
    box(-60, -126, 120, 188, grey.light, 16) +
    dot(0, -62, 42, yellow.dark) +
    dot(0, -65, 38, yellow.light) +
    write(0, -64, '上', { size: 44, fill: red.dark }) +
    at(-24, 30, tally, 0.62) +
    at(26, 30, tally, 0.62),
);
/** It has gone home without him. */
export const shade = flat(
  path('M-58 70Q-70 -30 -44 -66Q-20 -96 14 -84Q52 -70 50 -10Q50 40 62 70Q44 56 30 72Q14 56 -2 72Q-18 56 -32 72Q-46 56 -58 70Z', ink.deep) +
    line('M30 -22L54 8', ink.deep, 17) +
    // In its own colours: black on black it would be no case.
    at(40, 36, prop('briefcase', 84)) +
    dot(24, -44, 8, yellow.light) +
    line('M-88 -20H-118M-84 14H-124M-88 48H-116', ink.deep, 8),
);
/**
 * Sits where the portrait should be on the pass, small and large, so a change here shows on both.
 */
const chair = box(-24, -58, 48, 60, blue.base, 10) + box(-32, -2, 64, 15, blue.dark, 6) + line('M-24 12V44M24 12V44', blue.deep, 8);
/**
 * Later shapes cover earlier ones: the strap goes first so that the card hides its lower end, and
 * the lettering goes on top. Name and shift must agree with passLarge, which shows the same card
 * close up.
 */
export const pass = picture(
  line('M-26 -96L0 -50L26 -96', blue.base, 8) +
    box(-66, -58, 132, 122, blue.dark, 14) +
    box(-60, -54, 120, 110, yellow.light, 10) +
    box(-62, -54, 124, 30, blue.base, 12) +
    write(0, -38, '夜班', { size: 25, fill: white.light }) +
    at(-22, 18, chair, 0.56) +
    write(32, 16, '阿飘', { size: 27, fill: ink.deep }),
);
/**
 * Just the definition of a light that is strongest in the middle and gone at the rim. The id has
 * to match the url of the shape that it fills, and differ from that of any other light in the same
 * drawing.
 */
const glow = (id: string, strength: number): string =>
  `<radialGradient id="${id}"><stop stop-color="${yellow.light}" stop-opacity="${strength}"/><stop offset="1" stop-color="${yellow.light}" stop-opacity="0"/></radialGradient>`;
/** Against the dark. */
export const duckLamp = flat(box(-40, 44, 80, 46, white.light, 12) + pair(dot(13, 68, 6, grey.deep)) + at(0, 0, prop('baby-chick', 112)));
/**
 * A picture apart from the lamp, so the light can come and go while the lamp stays. Both are drawn
 * round the same origin and fit when put in the same place.
 */
export const lampLight = flat(glow('duck', 0.95) + dot(0, 0, 130, 'url(#duck)'));

// the neighbour

export const stool = picture(
  line('M-46 -6L-62 78M46 -6L62 78M-14 -6V70M18 -6V70', wood.dark, 15) +
    box(-78, -34, 156, 36, wood.base, 14) +
    box(-78, -34, 156, 14, wood.light, 8),
);
/** As large as a fire extinguisher. */
export const flask = picture(
  line('M56 -50Q104 -40 96 20Q88 70 56 70', red.dark, 17) +
    box(-60, -96, 120, 212, red.dark, 26) +
    box(-60, -100, 120, 208, red.base, 26) +
    box(-44, -154, 88, 62, grey.base, 16) +
    box(-60, -40, 120, 76, white.light) +
    write(0, -2, '润喉', { size: 46, fill: red.dark }),
);
/**
 * Drawn round its own middle, so that it turns on the spot when it is scattered.
 */
const seed = path('M0 -12Q11 4 0 12Q-11 4 0 -12Z', ink.dark) + line('M0 -6V6', white.light, 3);
/**
 * The four rows are x, y and turn of the seeds that lie beside the bag, near its foot. Each row
 * has all three numbers, so the zeros given as defaults don't come into play.
 */
export const seeds = picture(
  path('M-80 76Q-92 -20 -44 -56H44Q92 -20 80 76Z', sand.base) +
    path('M-48 -56Q-62 -90 -34 -84Q0 -100 34 -84Q62 -90 48 -56Z', sand.dark) +
    line('M-46 -56H46', red.base, 11) +
    write(0, -8, '瓜子', { size: 48, fill: walnut.deep }) +
    write(0, 44, '5斤', { size: 40, fill: red.base }) +
    [
      [74, 66, 50],
      [96, 78, 100],
      [120, 70, 20],
      [138, 82, 70],
    ]
      .map(([x = 0, y = 0, turn = 0]) => at(x, y, seed, 1.1, turn))
      .join(''),
);
/**
 * The five rings run from x -62 to -44 and so reach across the left edge of the cover, which is at
 * -58. They come last, or the cover would hide most of them.
 */
export const notebook = picture(
  box(-58, -72, 116, 146, violet.deep, 12) +
    box(-54, -72, 104, 138, violet.base, 12) +
    box(-36, -48, 70, 58, cream.light, 6) +
    write(-1, -19, '谁', { size: 44, fill: violet.deep }) +
    times(5, (i) => line(`M-62 ${-52 + i * 26}h18`, grey.light, 6)),
);
/**
 * The tube is drawn first, because its upper end at 34, -74 has to disappear under the round chest
 * piece.
 */
export const stethoscope = picture(
  line('M-70 96Q-90 10 -30 -6Q30 -20 34 -74', ink.deep, 15) +
    dot(36, -78, 40, grey.dark) +
    dot(36, -82, 37, grey.light) +
    dot(36, -82, 22, grey.base) +
    line('M78 -110q16 14 10 38M96 -128q26 26 16 66', yellow.light, 8) +
    line('M-8 -110q-10 14 -6 38', yellow.light, 8),
);

// the bride

/** White, with holes for the eyes and the mouth; ten minutes to go. */
export const facePack = {
  sewn: [
    sewnOn(
      'face',
      path(
        'M0 -96C44 -96 56 -62 54 -34C52 4 28 26 0 26C-28 26 -52 4 -54 -34C-56 -62 -44 -96 0 -96ZM-24 -64A19 22 0 1 0 -23.9 -64ZM24 -64A19 22 0 1 0 24.1 -64ZM-20 -6Q0 -16 20 -6Q14 12 0 12Q-14 12 -20 -6Z',
        white.light,
        'fill-rule="evenodd"',
      ),
      true,
    ),
  ],
} as const;
/**
 * Wings and body are even about x 0, so it can be tilted without drifting aside; the bag of
 * camphor has it at 0.9 and turned by -16.
 */
const moth =
  path('M0 0Q-34 -44 -48 -14Q-44 14 0 8Q44 14 48 -14Q34 -44 0 0Z', wood.light) +
  line('M0 -8V22', wood.deep, 8) +
  line('M-2 -8L-12 -24M2 -8L12 -24', wood.deep, 4);
/** A bag on her belt: white balls before a white gown are nothing. */
export const camphor = picture(
  at(-58, 0, moth, 0.9, -16) +
    at(
      46,
      6,
      // With one string it would be a cake with its candle.
      line('M-38 -32L0 -84L38 -32', sky.deep, 5) +
        [-24, 0, 24].map((x) => dot(x, -38, 16, white.dark) + dot(x - 1, -40, 14, white.light)).join('') +
        path('M-44 -34Q0 -24 44 -34L48 38Q0 52 -48 38Z', sky.deep) +
        path('M-44 -34Q0 -24 44 -34L47 32Q0 46 -47 32Z', sky.dark) +
        box(-39, -16, 78, 44, white.light, 7) +
        write(0, 6, '樟脑', { size: 34, fill: red.dark }),
    ),
);
/**
 * The number picks the looks: odd ones are red and even ones cream, and the remainder by 3 makes
 * them 62, 74 or 86 high. What is added to the height is taken from the top, so the foot stays at
 * y 4, and the flame rises by as much. Candle 2 is cream, 86 high, with its flame from -136 to
 * -88.
 */
const candle = (i: number): Svg =>
  box(-11, -58 - (i % 3) * 12, 22, 62 + (i % 3) * 12, i % 2 ? red.base : cream.light, 6) +
  path(
    `M0 ${-112 - (i % 3) * 12}Q18 ${-78 - (i % 3) * 12} 0 ${-64 - (i % 3) * 12}Q-18 ${-78 - (i % 3) * 12} 0 ${-112 - (i % 3) * 12}Z`,
    orange.base,
  ) +
  oval(0, -74 - (i % 3) * 12, 5, 10, yellow.light);
/** One for each year. */
export const candles = flat(times(10, (i) => at(-198 + i * 44, 8 - Math.abs(i - 4.5) * 6, candle(i))));
/**
 * The gradient stretches with the oval, so the light is wide and flat like the row of candles.
 * These stand from x -198 to 198, and the light goes on beyond both ends. Like the lamp's, it is a
 * picture of its own.
 */
export const candleLight = flat(glow('ten', 0.55) + oval(0, -60, 280, 130, 'url(#ten)'));
/** As white as the one she wears. */
export const gown = picture(
  path('M-26 -62L-18 -66Q0 -40 18 -66L26 -62L20 -12Q30 34 62 62Q0 78 -62 62Q-30 34 -20 -12Z', white.light) +
    box(-21, -18, 42, 9, pink.base, 4) +
    line('M-10 0Q-16 34 -28 58M10 0Q16 34 28 58', white.dark, 5),
);
/**
 * Head, clothes, then hair or veil, in this order, because the last has to lie over the head. It
 * is used at its own size in the small photo and at 3.1 in the large one, so lines must bear both.
 */
const couple = (man: boolean): Svg =>
  dot(0, -10, 21, TONES.cream.dark) +
  path('M-26 40Q-24 10 0 10Q24 10 26 40Z', man ? ink.deep : white.light) +
  (man
    ? path('M-22 -12Q-20 -38 2 -34Q24 -36 21 -10Q0 -26 -22 -12Z', ink.deep)
    : path('M-26 22Q-34 -40 0 -36Q34 -40 26 22Q20 -24 0 -24Q-20 -24 -26 22Z', white.light));
/**
 * The darker frame sits 4 lower than the bright one and shows below it as its edge. The bride is
 * on the left and the groom on the right, as in photoLarge; the heart comes last and lies over
 * both.
 */
export const photo = picture(
  box(-76, -66, 152, 136, yellow.dark, 12) +
    box(-76, -70, 152, 134, yellow.base, 12) +
    box(-60, -54, 120, 102, sky.light, 4) +
    at(-26, 6, couple(false)) +
    at(28, 6, couple(true)) +
    path('M0 -44Q-14 -58 -16 -42Q-14 -32 0 -24Q14 -32 16 -42Q14 -58 0 -44Z', red.base),
);
/**
 * The white patch under the lettering keeps the red word, sofa, legible on pink.
 */
export const pillow = picture(
  path('M-84 -56Q0 -76 84 -56Q102 -62 98 -42Q84 0 98 44Q100 64 82 58Q0 76 -82 58Q-100 64 -98 44Q-84 0 -98 -42Q-102 -62 -84 -56Z', pink.light) +
    box(-54, -32, 108, 62, white.light, 8) +
    write(0, -2, '沙发', { size: 46, fill: red.base }),
);

// close up

const sheet = (w: number, h: number): Svg => box(-w / 2, -h / 2 + 10, w, h, sand.dark, 28) + box(-w / 2, -h / 2, w, h, cream.light, 28);
/**
 * The blue head has the width and the corner radius of the sheet, 560 and 28, so the two outlines
 * agree at the top; change them together. The chair's x, -131, is the middle of the picture behind
 * it, which runs from -236 to -26. Only here does one read of thirty years' service.
 */
export const passLarge = picture(
  sheet(560, 420) +
    box(-280, -210, 560, 92, blue.base, 28) +
    write(0, -162, '员工证', { size: 54, fill: white.light }) +
    box(-236, -84, 210, 250, sky.light, 10) +
    at(-131, 56, chair, 2.1) +
    write(122, -38, '阿飘', { size: 66, fill: ink.deep }) +
    write(122, 46, '夜班', { size: 52, fill: blue.dark }) +
    write(122, 122, '工龄30年', { size: 42, fill: red.base }),
);
/**
 * Drawn once and set 36 to the right of each number in the notebook.
 */
const tick = line('M-14 0L-4 11L16 -14', green.base, 8);
/**
 * Twelve floors in three columns and four rows. Splitting at 楼 leaves the bare numbers, and the
 * index picks one: for i = 7 it is 8, in column 1 and row 2, at x -10 and y 2. The last row is at
 * y 78, above the rule at 150, and below that stands who is next: you. A fifth row would run into
 * the rule.
 */
export const notesLarge = picture(
  sheet(520, 640) +
    times(8, (i) => dot(-210 + i * 60, -300, 11, violet.deep)) +
    write(0, -236, '已经聊过的', { size: 50, fill: violet.deep }) +
    times(12, (i) =>
      at(
        -150 + (i % 3) * 140,
        -150 + Math.floor(i / 3) * 76,
        write(-14, 0, '1楼2楼3楼4楼5楼6楼7楼8楼9楼10楼11楼12楼'.split('楼')[i] ?? '', { size: 46, fill: ink.deep }) + at(36, 0, tick),
      ),
    ) +
    line('M-210 150H210', sand.dark, 6) +
    write(0, 226, '下一位：你', { size: 68, fill: red.base }),
);
/**
 * The small photo again, laid out anew and not scaled, to make room for the caption. The picture
 * ends at y 166 and the frame at 278, and the words stand between the two. They say that it was
 * ten years ago today, which agrees with the ten candles.
 */
export const photoLarge = picture(
  box(-280, -250, 560, 540, yellow.dark, 30) +
    box(-280, -260, 560, 538, yellow.base, 30) +
    box(-234, -214, 468, 380, sky.light, 10) +
    at(-90, 42, couple(false), 3.1) +
    at(86, 42, couple(true), 3.1) +
    path('M0 -150Q-44 -200 -50 -146Q-44 -112 0 -84Q44 -112 50 -146Q44 -200 0 -150Z', red.base) +
    write(0, 222, '十年前的今天', { size: 60, fill: red.dark }),
);
/**
 * One sentence on two lines, telling whoever reads it not to chat with her; the second line is
 * larger because it is the shorter.
 */
export const sticky = picture(
  box(-92, -76, 184, 158, yellow.dark, 6) +
    box(-92, -80, 184, 156, yellow.light, 6) +
    write(0, -34, '别跟她', { size: 46, fill: red.dark }) +
    write(0, 26, '聊！', { size: 56, fill: red.base }),
);
export const megaphone = picture(at(0, 0, flip(prop('megaphone', 150))));

// what comes of it

const clock = (tone: (typeof TONES)[keyof typeof TONES]): Svg =>
  pair(at(26, -40, oval(0, 0, 18, 11, yellow.base), 1, 36)) +
  line('M-26 38l-8 12M26 38l8 12', tone.dark, 9) +
  dot(0, 3, 46, tone.dark) +
  dot(0, 0, 45, tone.base) +
  dot(0, 0, 33, white.light) +
  line('M0 0V-22M0 0L14 8', ink.deep, 6);
/**
 * Drawn once for each tone and then used again and again. The heap picks by remainder with a fixed
 * 5, so a sixth tone would not turn up and a missing one would leave gaps. One step along a row
 * moves the pick by 2, so neighbours in a row differ. The rows hold 7 down to 2 clocks, 27 in all.
 */
const CLOCKS = [red, sky, yellow, TONES.green, pink].map(clock);
/** For next year. */
export const alarms = picture(
  times(6, (row) =>
    times(7 - row, (i) =>
      at((i - (6 - row) / 2) * 94 + (row % 2 ? 6 : -4), -40 - row * 74, CLOCKS[(i * 2 + row * 3) % 5] ?? '', 1.06, ((i * 37 + row * 23) % 30) - 15),
    ),
  ),
);
/**
 * Four curves that reach 300 on each axis and bulge a little more than a circle between them.
 */
const icing = path('M0 -300C180 -300 300 -180 300 0C300 180 180 300 0 300C-180 300 -300 180 -300 0C-300 -180 -180 -300 0 -300Z', cream.light);
/**
 * Sixteen steps of 0.3927 are one full turn, and as the number is even, pink and white alternate
 * across the seam, too. The cake paints the icing over them: they reach from 232 to 332 from the
 * middle and it covers about 300, so just their outer edge looks out.
 */
const blobs = times(16, (i) => dot(Math.cos(i * 0.3927) * 282, Math.sin(i * 0.3927) * 282, 50, i % 2 ? pink.light : white.light));
/** Seen as one sees a cake that comes nearer. */
export const cake = picture(
  dot(0, 14, 336, pink.dark) +
    blobs +
    icing +
    times(10, (i) => at(Math.cos(i * 0.628) * 222, Math.sin(i * 0.628) * 222, prop('strawberry', 64))) +
    at(0, -66, candle(1), 1.1) +
    write(0, 0, '结婚', { size: 84, fill: red.base }) +
    write(0, 92, '纪念日', { size: 84, fill: red.base }),
);
