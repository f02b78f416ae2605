/** What colleagues flee from, and what keeps them out. */

import { picture } from 'art';
import type { MoodName } from 'art/figure';
import { glow } from 'art/light';
import { SKIN, TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, clip, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { round } from 'art/things/tale-parts';
import { type Actor, TROUPE } from 'art/troupe';
import type { Point } from 'engine';

/**
 * In these drawings y grows downward, so what stands on the ground goes from 0 into the negative;
 * the engine counts upward.
 */
const { white, grey, ink, wood, walnut, yellow, red, coral, cream, sky, lime, green, pink, orange, blue } = TONES;

// The flat
export const stairwell = picture(
  glow(box(-98, -400, 196, 400, yellow.light)) +
    path('M-98 -110H98V0H-98Z', sky.dark) +
    times(4, (i) => box(-98, -110 + i * 28, 196, 8, sky.base)) +
    line('M-98 -210L98 -150', walnut.base, 11),
);
/**
 * One outline goes up outside and comes back inside, which leaves a doorway of 196 by 400, as wide
 * as the stairwell.
 */
export const doorFrame = picture(path('M-116 0V-418H116V0H98V-400H-98V0Z', wood.deep));
/**
 * One unit smaller than the doorway at the top and on either side, so it fits into the frame.
 */
export const doorLeaf = picture(
  round((c) => box(-97, -399, 194, 399, c, 6), orange) +
    pair(box(14, -370, 66, 150, orange.dark, 8) + box(14, -190, 66, 150, orange.dark, 8)) +
    dot(76, -198, 12, yellow.base) +
    line('M-96 -262L-30 -246', grey.light, 11),
);
/**
 * The body goes 600 down from the table top, so that no lower edge shows in the flat.
 */
export const table = picture(
  box(-420, 0, 840, 600, walnut.base) +
    box(-420, -26, 840, 46, wood.dark, 8) +
    box(-420, -26, 840, 16, wood.base, 8) +
    times(7, (i) => line(`M${-360 + i * 120} 40V600`, walnut.dark, 6)),
);

/** Who has it on has never really left. */
export const pass = picture(
  line('M-17 -34L0 0L17 -34', blue.base, 6) +
    box(-23, -4, 46, 54, white.light, 7) +
    box(-23, -4, 46, 14, blue.base, 7) +
    dot(0, 22, 9, lime.base) +
    line('M-12 38H12', grey.base, 5),
);

/** A pig's, with two hooves, and much like somebody's foot round a corner. */
const leg: Svg =
  path('M-38 -78L-60 -56L-36 -48Z', walnut.deep) +
  round((c) => path('M-34 -176Q0 -196 34 -176Q28 -124 42 -96Q66 -76 62 -36H-28Q-48 -60 -40 -88Q-28 -116 -34 -176Z', c), coral) +
  path('M-32 -46Q-8 -54 14 -46L10 -8Q-14 0 -40 -8Z', walnut.deep) +
  path('M20 -46Q42 -54 64 -46L82 -8Q50 0 24 -8Z', walnut.deep) +
  line('M-26 -28L-30 -16M58 -30L66 -16', walnut.light, 6) +
  line('M-24 -84Q0 -74 26 -86M-22 -66Q2 -58 30 -68', coral.dark, 6) +
  oval(0, -178, 34, 12, cream.base) +
  oval(0, -178, 13, 5, white.dark) +
  line('M-18 -152Q-14 -128 -22 -106', coral.light, 10);
/**
 * Shared by both pictures of the trotter, so the plate stays where it is when one takes the place
 * of the other.
 */
const plate: Svg = oval(16, 2, 100, 19, sky.dark) + oval(16, -6, 100, 18, white.light) + oval(16, -7, 70, 10, white.dark);
/** On its way from the snack bar it has kept its label. */
export const trotter = picture(
  shadow(190) +
    plate +
    oval(18, -10, 74, 12, coral.deep) +
    leg +
    at(14, 22, box(-54, -22, 108, 46, yellow.light, 8) + write(0, 1, '猪蹄', { size: 38, fill: red.dark }), 1, -4),
);
/**
 * The toe points to the right, and a dot of skin shows at its tip. The scale is a parameter
 * because the sock is worn, carried and put on the trotter in different sizes.
 */
const sock = (s = 1): Svg =>
  at(
    0,
    0,
    round((c) => path('M-26 -92H26L24 -34Q30 -18 58 -12Q74 -2 66 14Q40 22 -20 18Q-34 8 -28 -14Z', c), pink) +
      box(-31, -104, 62, 24, pink.light, 11) +
      line('M-24 -62H24M-24 -42H24', white.light, 8) +
      dot(58, 2, 11, SKIN.fair),
    s,
  );
/**
 * The cut at the top is the same as on the leg. The cuff reaches up to -22 - 104 × 1.36, about
 * -163, and so covers the stump's straight end at -120.
 */
export const inSocks = picture(
  shadow(190) +
    plate +
    round((c) => path('M-34 -176Q0 -196 34 -176V-120H-34Z', c), coral) +
    oval(0, -178, 34, 12, cream.base) +
    at(4, -22, sock(1.36)),
);
/**
 * The flat looks these up by the words left and right, so the keys matter. The left one is
 * mirrored and its toe points the other way.
 */
export const wornSock = { left: picture(flip(sock(0.74))), right: picture(sock(0.74)) };
/**
 * Shown in place of the worn ones while they are dragged, whichever of the two was picked.
 */
export const socks = picture(at(-34, 0, sock(0.9), 1, -12) + at(26, 8, sock(0.9), 1, 10));

const charm: Svg =
  path('M-36 -70H36V66L18 58L0 68L-18 58L-36 66Z', yellow.base) +
  line('M-26 -60H26V48', red.base, 5) +
  write(0, -24, '下', { size: 50, fill: red.base }) +
  write(0, 28, '班', { size: 50, fill: red.base });
/**
 * One picture for the charm on the table and, smaller, for those on the two foreheads.
 */
export const talisman = picture(charm);

// The bedroom
const edge = 'M-112 -60L-84 -104L-30 -92L10 -122L64 -94L112 -78L96 -20L120 30L76 86L20 78L-26 112L-76 84L-118 36L-92 -6Z';
/** What can be seen through it, for a mask. */
export const opening: readonly Point[] = [...edge.matchAll(/(-?\d+) (-?\d+)/g)].map(([, x, y]) => ({ x: Number(x), y: -Number(y) }));
/** A hole in the wall: whoever looks in is behind it. */
export const hole = picture(path(edge, ink.deep));
/**
 * The four cracks start at corners of the edge, such as 112 -78, and have to move along if the
 * outline changes.
 */
export const brokenEdge = picture(line(edge, cream.dark, 13) + line('M112 -78L150 -104M-118 36L-158 62M-26 112L-34 146M64 -94L76 -136', ink.base, 8));
export const form = picture(
  box(-34, -46, 68, 92, white.light, 5) +
    line('M-20 -28H20M-20 -10H20M-20 8H8', grey.base, 6) +
    at(0, 30, write(0, 0, '加班', { size: 22, fill: red.base })),
);
const sign: Svg =
  box(-118, -62, 236, 124, red.dark, 20) +
  box(-108, -53, 216, 106, red.base, 15) +
  write(0, -18, '请勿', { size: 48, fill: white.light }) +
  write(0, 28, '打扰', { size: 48, fill: white.light }) +
  pair(dot(96, -40, 6, grey.light) + dot(96, 40, 6, grey.light));
/**
 * Used twice: at 0.8 as the thing to drag, and in full size as the patch over the hole.
 */
export const tinSign = picture(sign);
/**
 * Three boards, each tilted by the angle with the same index, so another y needs another angle.
 * The pieces are strings and are joined with nothing between them.
 */
export const board = picture(
  [-30, 10, 48]
    .map((y, i) =>
      at(
        0,
        y,
        round((c) => box(-112, -16, 224, 32, c, 6), wood) +
          dot(-94, 0, 5, walnut.deep) +
          dot(94, 0, 5, walnut.deep) +
          line('M-60 -3H30', wood.dark, 4),
        1,
        [-5, 4, -2][i],
      ),
    )
    .join(''),
);
/**
 * At 64 high and 72 apart in the window, the planks would leave gaps of 8 if they weren't tilted.
 */
export const plank = picture(
  round((c) => box(-156, -32, 312, 64, c, 8), wood) + pair(dot(132, 0, 8, walnut.deep)) + line('M-96 -8H40M-20 12H96', wood.dark, 6),
);
/**
 * The moon is a yellow disc partly covered by a smaller one in the tone of the sky; the two blues
 * have to stay alike. The pane is 2 units larger than the frame's opening on each side, so no gap
 * shows.
 */
export const pane = picture(
  glow(box(-140, -160, 280, 320, blue.deep)) +
    dot(-76, -92, 34, yellow.light) +
    dot(-62, -100, 30, blue.deep) +
    dot(60, -120, 4, white.light) +
    dot(96, -70, 4, white.light),
);
/**
 * With evenodd the second outline becomes a hole, through which the pane and the colleague behind
 * the frame can be seen.
 */
export const windowFrame = picture(
  path('M-160 -180H160V180H-160ZM-138 -158V158H138V-158Z', white.base, 'fill-rule="evenodd"') + box(-176, 168, 352, 26, white.dark, 9),
);
/**
 * The curve ends at 42 -28, inside the triangle, so line and arrowhead hang together.
 */
export const chart = picture(
  box(-62, -44, 124, 88, white.light, 6) + line('M-46 26L-16 2L6 12L42 -28', red.base, 9) + path('M48 -34L26 -30L42 -12Z', red.base),
);
/**
 * The earth is drawn first and the pot over it, so that the front rim hides the earth's near edge.
 * In the bedroom the rim is at -290 + 104 = -186, close to the plant's root at -180.
 */
export const soil = picture(
  shadow(150) +
    oval(0, -104, 72, 20, walnut.deep) +
    oval(0, -108, 60, 14, walnut.base) +
    path('M-74 -104Q0 -76 74 -104L56 0Q0 12 -56 0Z', orange.dark) +
    path('M-74 -104Q0 -76 74 -104L70 -78Q0 -50 -70 -78Z', orange.base),
);
export const seed = picture(
  round((c) => path('M-46 8Q-44 -46 0 -48T46 8Q40 54 0 54T-46 8Z', c), lime) +
    pair(line('M12 4Q20 12 28 4', ink.deep, 5)) +
    line('M-6 24Q0 29 6 24', ink.deep, 5) +
    path('M-48 -12Q-40 -56 4 -62Q60 -76 78 -22Q40 -46 46 -10Q0 -28 -48 -12Z', blue.base) +
    line('M-48 -10Q0 -28 46 -8', white.light, 12) +
    dot(78, -18, 13, white.light),
);
/** Plump, with four corners, and white as on a bed. */
const podPillow = (tone: typeof pink): Svg => {
  // One outline serves for the filling and for the seam.
  const plump = 'M-76 -52L-56 -46Q0 -66 56 -46L76 -52L68 -34Q80 0 68 34L76 52L56 46Q0 66 -56 46L-76 52L-68 34Q-80 0 -68 -34Z';
  return (
    path(plump, white.light) +
    line(plump, tone.dark, 7) +
    line('M-54 -34Q-38 -26 -32 -12M54 -34Q38 -26 32 -12M-54 34Q-38 28 -32 16M54 34Q38 28 32 16', tone.base, 7)
  );
};
/**
 * It starts at 0 0, so whoever places it gives the point on the stem; flipped, it grows to the
 * left.
 */
const leafOf = path('M0 0Q34 -44 88 -30Q56 22 0 0Z', green.base);
/**
 * Seven petals at steps of 51.4 degrees make 359.8, as good as a full turn. The disc comes after
 * them and covers their inner ends.
 */
export const plant = picture(
  line('M0 0Q-34 -120 10 -230Q40 -310 0 -400', green.dark, 24) +
    at(4, -130, leafOf, 1.1) +
    at(-6, -250, flip(leafOf), 1.1) +
    at(-84, -100, podPillow(pink), 1, -12) +
    at(74, -222, podPillow(sky), 1, 10) +
    at(-70, -316, podPillow(yellow), 1, 8) +
    times(7, (i) => at(0, -420, oval(0, -62, 26, 38, pink.base), 1, i * 51.4)) +
    dot(0, -420, 48, yellow.base) +
    pair(line('M12 -430Q20 -422 28 -430', ink.deep, 5)) +
    oval(0, -400, 11, 14, red.deep),
);
export const headboard = picture(
  round((c) => path('M-190 0V-180Q-180 -226 0 -232T190 -180V0Z', c), wood) + path('M-128 -20Q-146 -110 0 -116T128 -20Z', white.light),
);
/**
 * The white border repeats the upper edge of the blue, and both have to change together. The dots
 * make two rows of eight, the second shifted by 50: number 8 is at -300, 250.
 */
export const quilt = picture(
  path('M-420 30Q-330 -30 -210 -20T0 6T220 -8T420 0V700H-420Z', blue.dark) +
    path('M-420 30Q-330 -30 -210 -20T0 6T220 -8T420 0V52Q300 30 220 44T0 58T-210 32T-420 82Z', white.base) +
    times(16, (i) => dot(-350 + (i % 8) * 100 + (i > 7 ? 50 : 0), 140 + Math.floor(i / 8) * 110, 13, blue.light)),
);

// Saturday
const COLLEAGUES: readonly Actor[] = ['charmer', 'neighbour', 'zombie', 'guard', 'father', 'teacher'];
/**
 * Green means the same actor with the zombie skin and all else kept. The face is cut off at the
 * circle of 42.
 */
const avatar = (who: Actor, isGreen: boolean, mood: MoodName = 'asleep'): Svg =>
  clip(
    dot(0, 0, 42, white.base),
    dot(0, 0, 42, isGreen ? sky.dark : orange.light) + at(0, 6, face(isGreen ? { ...TROUPE[who], skin: 'zombie' } : who, mood, 74)),
  );
/**
 * Starts at 0 with its tail to the left. For an answer from the right it is flipped, and the text
 * is written outside the flip so that it isn't mirrored.
 */
const message = (w: number, fill: string): Svg => box(0, -32, w, 64, fill, 18) + path('M4 -10L-16 0L4 12Z', fill);
/**
 * Rows are 90 apart: the first of the six is at -176, the last at 274, between the boss at -274
 * and her answer at 360.
 */
const lineOf = (who: Actor, i: number): Svg =>
  at(-146, -176 + i * 90, avatar(who, true), 0.92) + at(-82, -176 + i * 90, message(84, white.light) + write(42, 0, '在', { size: 44 }));
/** All are there, and one of them at the lower right has answered before she knew it. */
export const phone = picture(
  box(-212, -440, 424, 880, ink.deep, 50) +
    box(-194, -416, 388, 832, sky.base, 34) +
    path('M-194 -336V-382Q-194 -416 -160 -416H160Q194 -416 194 -382V-336Z', white.light) +
    write(0, -372, '工作群', { size: 46 }) +
    at(-146, -274, avatar('boss', false, 'happy')) +
    at(-82, -274, message(190, white.light) + write(95, 0, '在吗？', { size: 54, fill: red.base })) +
    COLLEAGUES.map(lineOf).join('') +
    at(146, 360, avatar('heroine', true, 'shocked')) +
    at(82, 360, flip(message(96, lime.base)) + write(-48, 0, '在', { size: 54 })),
);
/**
 * The red strip is a path because only its upper corners are round, to match the sheet.
 */
export const saturday = picture(
  box(-78, -90, 156, 180, white.base, 12) +
    path('M-78 -46V-78Q-78 -90 -66 -90H66Q78 -90 78 -78V-46Z', red.base) +
    write(0, 24, '周六', { size: 62, fill: red.base }),
);
