/** What the departments sell, and what lies about there. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { person } from 'art/people';
import { picture as flat } from 'art/pictures';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { inCostume } from 'art/troupe';

/**
 * In these drawings y grows downwards. Many shapes are laid down twice, first dark and then
 * brighter a few units higher, so the dark one remains as a lower edge.
 */
const { white, ink, coral, yellow, green, red, cream, orange, wood, walnut, pink, sky, teal, violet, blue } = TONES;

// These four signs reach write() through an expression, two on the torn halves and two on the
// tiles. All other texts here are written out where they are drawn.
lettering('今办中發');

// papers

const rows = (n: number, x: number, y: number, w: number): Svg => times(n, (i) => line(`M${x} ${y + i * 18}h${i % 2 ? w * 0.7 : w}`, ink.light, 6));
/** Half of her shopping list; the other half is its mirror image. */
const torn = (side: 1 | -1): Svg =>
  path(`M0 -54L${side * 12} -34L${side * -4} -14L${side * 12} 8L${side * -4} 28L${side * 6} 52H${side * 58}V-54Z`, cream.dark) +
  path(`M0 -58L${side * 12} -38L${side * -4} -18L${side * 12} 4L${side * -4} 24L${side * 6} 48H${side * 58}V-58Z`, white.light) +
  write(side * 34, -32, side > 0 ? '办' : '今', { size: 30, fill: red.dark }) +
  rows(3, side > 0 ? 20 : -50, -2, 30);
/**
 * With -1 the paper reaches from the tear to x = -58. Its rows still run to the right, so they
 * start at -50 and end at -20 at the latest.
 */
export const half = picture(torn(-1));
export const otherHalf = picture(torn(1));
/**
 * Made of the same two halves, so a change to torn() shows here too. The dashed line comes last,
 * over the seam.
 */
export const clue = picture(
  at(-3, 0, torn(-1)) + at(3, 0, torn(1)) + line('M0 -56L10 -36L-4 -16L10 6L-4 26L4 50', red.base, 5, 'stroke-dasharray="7 9"'),
);
export const poem = picture(
  at(
    0,
    0,
    box(-44, -58, 88, 116, pink.dark, 8) +
      box(-44, -62, 88, 116, pink.light, 8) +
      write(0, -26, '诗', { size: 56, fill: red.dark }) +
      rows(3, -26, 12, 52),
    1,
    -8,
  ),
);

/** On the bed. */
export const rule = picture(
  line('M0 0V96', walnut.dark, 12) +
    box(-112, -32, 224, 70, red.deep, 12) +
    box(-112, -36, 224, 69, yellow.base, 12) +
    write(0, -2, '限躺一分钟', { size: 41, fill: red.dark }),
);
export const calendar = picture(
  box(-70, -78, 140, 164, cream.dark, 12) +
    box(-70, -82, 140, 162, white.light, 12) +
    box(-70, -82, 140, 44, red.base, 12) +
    write(0, 20, '六月', { size: 60, fill: ink.dark }),
);

// lamps

const lampOf = (isLit: boolean): Svg =>
  line('M-40 -54Q-46 -150 0 -152Q46 -150 40 -54', walnut.dark, 8) +
  path('M-26 -112H26L20 -138H-20Z', yellow.dark) +
  (isLit ? glow(oval(0, -66, 84, 88, yellow.light, 'opacity=".38"')) : '') +
  path('M-24 -112Q-44 -72 -26 -34H26Q44 -72 24 -112Z', isLit ? '#fff2b0' : sky.light, isLit ? '' : 'opacity=".8"') +
  (isLit
    ? glow(
        path('M0 -104Q26 -66 12 -46Q0 -36 -12 -46Q-24 -64 0 -104Z', orange.base) +
          path('M0 -80Q14 -60 6 -48Q0 -44 -6 -48Q-12 -60 0 -80Z', yellow.light),
      )
    : line('M0 -36V-62', ink.dark, 6)) +
  path('M-34 -36H34L44 0H-44Z', yellow.dark) +
  path('M-30 -36H16L22 -6H-38Z', yellow.base);
/**
 * Handle, cap and foot are the same as in the lit one, and both stand on y = 0, so one can take
 * the other's place. Unlit, it has pale blue glass and a bare wick; lit, a glow behind the glass
 * and a flame.
 */
export const lampOut = picture(lampOf(false));
export const lampLit = picture(lampOf(true));
/** They hang from the ceiling, row behind row, and none is plugged in. */
export const lamps = flat(
  times(39, (i) => {
    // 39 lamps make three rows of 13. For i = 14 the row is 1 and x is 58 - 348 = -290; the shift
    // of odd rows makes it -268, at a height of 74.
    const [row, x] = [Math.floor(i / 13), (i % 13) * 58 - 348 + (i % 2) * 8];
    // Steps of three through five tones give 0, 3, 1, 4, 2, so neighbours differ, and so does the
    // lamp one row on, 13 further. The index stays below five; the fallback is there for the type.
    const tone = [coral, teal, violet, yellow, sky][(i * 3) % 5] ?? yellow;
    // The bulb is drawn before its shade, which hides it down to 28, so its last 9 units look out
    // below.
    return at(
      x + (row % 2) * 22,
      row * 74 + (i % 2) * 18,
      line('M0 -360V0', ink.dark, 2, 'opacity=".6"') +
        oval(0, 28, 10, 9, white.dark) +
        path('M-9 0H9L25 28H-25Z', tone.base) +
        path('M-9 0H0L-8 28H-25Z', tone.light),
    );
  }),
);
/** The oldest of two hundred. */
export const lampTag = picture(
  line('M0 -26V0', red.dark, 4) +
    box(-56, 0, 112, 42, red.dark, 8) +
    box(-56, -3, 112, 41, red.base, 8) +
    write(0, 17, '长明灯', { size: 32, fill: yellow.light }),
);
/** As somebody holds it. */
export const heldLamp: Held = { art: at(16, 30, lampOf(true), 0.19), size: 112, grip: [16, 1] };

// the kitchen god

export const god = picture(
  box(-76, -208, 152, 204, red.deep, 10) +
    box(-70, -206, 140, 192, red.base, 8) +
    clip(
      box(-58, -194, 116, 150, yellow.light, 8),
      box(-58, -194, 116, 150, yellow.light) +
        at(0, 6, person(inCostume('boss', 'emperor', { hat: 'crown' }), { mood: 'smug', pose: 'rubBelly' }), 0.46),
    ) +
    write(0, -28, '灶王爷', { size: 34, fill: yellow.light }),
);

// mahjong

/** Somebody sits there, below a dust sheet. */
const sheeted = (lean: number): Svg =>
  path(
    `M-92 0Q-104 -96 -72 -130Q-40 -146 ${-34 + lean} -160Q${-42 + lean} -232 ${lean} -234Q${42 + lean} -232 ${34 + lean} -160Q40 -146 72 -130Q104 -96 92 0Q66 14 46 0Q22 14 0 0Q-24 14 -46 0Q-70 14 -92 0Z`,
    white.dark,
  ) +
  path(
    `M-84 -6Q-94 -92 -66 -124Q-34 -142 ${-28 + lean} -160Q${-36 + lean} -224 ${lean - 4} -228Q${14 + lean} -216 ${8 + lean} -150Q24 -132 22 -4Q-20 8 -84 -6Z`,
    white.base,
  ) +
  [-14, 14].map((x) => oval(lean + x, -190, 7, 10, ink.light, 'opacity=".55"')).join('');
/**
 * Index 0 leans left, 1 sits straight, 2 leans right. Only head and neck follow the lean; the hem
 * stays between -92 and 92, so all three need the same room.
 */
export const sitters = [-12, 0, 12].map((lean) => picture(sheeted(lean)));
/**
 * Without a sign the last part is an empty string, which adds nothing to the drawing. The sign
 * sits at y - 3, the middle of the white face.
 */
const tile = (x: number, y: number, sign = ''): Svg =>
  box(x - 15, y - 20, 30, 44, green.dark, 5) +
  box(x - 15, y - 22, 30, 38, white.light, 5) +
  (sign && write(x, y - 3, sign, { size: 24, fill: red.base }));
/**
 * Nine tiles stand from -128 to 128, 32 apart and 30 wide, so 2 remain between them. Numbers 1 and
 * 5 get 中, 3 and 7 get 發, the others stay blank; behind them lie five smaller ones.
 */
export const board = picture(
  shadow(420, 130, 26) +
    box(-20, 20, 40, 110, walnut.deep, 8) +
    box(-70, 116, 140, 20, walnut.dark, 10) +
    path('M-176 -62H176L222 26Q224 44 204 44H-204Q-224 44 -222 26Z', walnut.dark) +
    path('M-176 -68H176L218 18H-218Z', walnut.base) +
    path('M-160 -58H160L192 8H-192Z', green.base) +
    times(9, (i) => tile(-128 + i * 32, -6, i % 4 === 1 ? '中' : i % 4 === 3 ? '發' : '')) +
    times(5, (i) => box(-60 + i * 26, -50, 22, 14, green.dark, 3) + box(-60 + i * 26, -52, 22, 10, white.light, 3)),
);
/** It has been pulled out for somebody. */
export const freeChair = picture(
  shadow(150, 0, 14) +
    [-50, 42].map((x) => box(x, -70, 10, 70, walnut.dark, 4)).join('') +
    box(-62, -84, 124, 24, red.dark, 10) +
    box(-62, -88, 124, 20, red.base, 10) +
    box(-58, -196, 12, 112, walnut.dark, 5) +
    box(46, -196, 12, 112, walnut.dark, 5) +
    box(-62, -204, 124, 46, walnut.base, 14) +
    write(0, -181, '你', { size: 34, fill: yellow.light }),
);

// shoes

const leftShoe = (x: number, y: number, c: (typeof TONES)[keyof typeof TONES]): Svg =>
  at(
    x,
    y,
    path('M-34 0Q-38 -16 -16 -20L4 -24L10 -38H32V0Z', c.dark) +
      path('M-32 -3Q-34 -16 -14 -20L6 -24L12 -36H28V-3Z', c.base) +
      box(-36, -4, 70, 7, ink.deep, 3),
  );
/**
 * Three in a row and four rows, none of them mirrored, so every toe points the same way. For i = 7
 * that is column 1 and row 2: x = 2, y = -84, and red again, as the seven colours start anew. The
 * boards use the same step of 74 and lie just under the soles.
 */
export const shoes = picture(
  shadow(330, 0, 20) +
    box(-160, -330, 320, 330, wood.dark, 12) +
    box(-150, -320, 300, 310, walnut.deep, 6) +
    times(12, (i) => leftShoe(-96 + (i % 3) * 98, -232 + Math.floor(i / 3) * 74, [red, sky, yellow, pink, teal, violet, orange][i % 7] ?? red)) +
    times(4, (i) => box(-152, -230 + i * 74, 304, 10, wood.base)) +
    box(-74, -368, 148, 52, red.dark, 10) +
    write(0, -342, '全是左', { size: 38, fill: white.light }),
);
/**
 * The door is drawn last and covers what is inside, so the caller decides by its shape how much of
 * that is seen.
 */
const chest = (inside: Svg, door: Svg): Svg =>
  shadow(190, 0, 14) +
  box(-88, -176, 176, 176, teal.deep, 12) +
  box(-84, -172, 168, 164, teal.dark, 10) +
  box(-70, -158, 140, 138, ROLE.inside, 6) +
  inside +
  door;
/**
 * Nothing needs to be drawn inside, as the door covers it. The white scrap comes after the door
 * and reaches below its edge, a sign that paper is in there.
 */
export const chestShut = picture(
  chest(
    '',
    box(-72, -160, 144, 142, teal.base, 6) +
      box(-56, -144, 112, 110, teal.light, 6, 'opacity=".4"') +
      dot(48, -88, 10, yellow.base) +
      path('M-20 -24L26 -30L34 4L-14 8Z', white.light),
  ),
);
/**
 * The door has swung out to x = 124, beyond the body's 88, so this picture needs more width than
 * the shut one.
 */
export const chestOpen = picture(
  chest(
    path('M-40 -28Q-44 -46 -14 -50V-116H34V-28Z', orange.dark) + path('M-36 -32Q-40 -46 -10 -52V-112H20V-32Z', orange.base),
    path('M72 -160L124 -146V-6L72 -18Z', teal.base),
  ),
);

// books

const cover = (w: number): Svg => box(-w / 2, -34, w, 44, blue.deep, 10);
/**
 * The fold is at x = 0: the title stands on the left page, and four curved strokes stand for the
 * text on the right one.
 */
export const bookOpen = picture(
  shadow(340, 12, 18) +
    cover(340) +
    path('M0 -8Q-80 -56 -164 -26V-166Q-80 -196 0 -146Z', cream.base) +
    path('M0 -8Q80 -56 164 -26V-166Q80 -196 0 -146Z', white.light) +
    write(-84, -118, '一分钟', { size: 40, fill: ink.dark }) +
    write(-84, -72, '入睡', { size: 44, fill: red.base }) +
    times(4, (i) => line(`M30 ${-140 + i * 26}Q80 ${-164 + i * 26} 140 ${-148 + i * 26}`, ink.light, 6)),
);
/**
 * Narrower than the open book, but its cover ends at y = 10 as well, so it stays on the table when
 * one replaces the other.
 */
export const bookShut = picture(
  shadow(260, 12, 16) +
    box(-126, -96, 252, 106, blue.deep, 14) +
    box(-110, -84, 236, 78, cream.base, 6) +
    times(4, (i) => line(`M-100 ${-70 + i * 16}H120`, cream.deep, 3)) +
    box(-126, -104, 252, 26, blue.base, 10),
);

// the ground floor

const sheetOfPaper = (size: number): Svg =>
  box(-96, -74, 192, 148, cream.dark, 6) +
  box(-96, -78, 192, 148, white.light, 6) +
  write(0, -36, '妈，袜子', { size, fill: ink.dark }) +
  write(0, 24, '在哪？', { size: size * 1.2, fill: red.base });
/**
 * The size is that of the upper line; the lower one is 1.2 times as large, here 52.8.
 */
export const question = picture(sheetOfPaper(44));
