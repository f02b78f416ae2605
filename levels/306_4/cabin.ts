/** A toilet cabin, and what its owner has hung up in it. */

import { picture } from 'art';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, grey, ink, teal, green, mint, violet, walnut, yellow, red, cream, sand, wood, sky } = TONES;

/** It hangs in the air: one sees who stands behind it, and what rolls in below. */
const boards = (tone: (typeof TONES)[keyof typeof TONES], w: number, h: number): Svg =>
  box(-w / 2, 0, w, h, tone.dark, 10) +
  times(Math.round(w / 90), (i) =>
    box(-w / 2 + 6 + i * ((w - 12) / Math.round(w / 90)), 18, (w - 12) / Math.round(w / 90) - 6, h - 32, tone.base, 6),
  ) +
  box(-w / 2, -6, w, 26, grey.base, 8);
/**
 * Drawn from the top middle downwards. A width of 760 gives 8 boards, as 760 / 90 is rounded; each
 * takes 748 / 8 = 93.5 and is 87.5 wide, which leaves a gap of 6 to the next. The grey rail is
 * painted last and covers their upper ends.
 */
export const partition = picture(boards(teal, 760, 460));
/**
 * 330 / 90 is rounded up to 4 boards here. The two grey plates start at x -176 and so stick out 11
 * beyond the left edge at -165.
 */
export const door = picture(
  boards(violet, 330, 470) +
    [90, 370].map((y) => box(-176, y, 40, 34, grey.light, 8) + dot(-164, y + 17, 5, grey.deep)).join('') +
    box(-165, 452, 330, 18, violet.deep, 6),
);

/** One yuan; the design is by the boss himself. */
export const lock = picture(
  box(-58, -82, 116, 164, yellow.dark, 20) +
    box(-52, -80, 104, 152, yellow.base, 16) +
    write(0, -52, '1元', { size: 44, fill: red.dark }) +
    box(-30, -22, 60, 18, ink.deep, 9) +
    dot(0, 34, 30, grey.dark) +
    dot(0, 32, 26, white.base),
);
/**
 * Centred on the origin, from -30 to 30, so that a turn about it lays the bolt across in place.
 * The controller turns it by -90 when the lock opens.
 */
export const bolt = picture(box(-9, -30, 18, 60, grey.deep, 8) + box(-6, -28, 8, 54, grey.base, 4));

/** He has hung it there himself. */
const canvas = (w: number, h: number): Svg =>
  box(-w / 2 - 14, -h / 2 - 14, w + 28, h + 28, yellow.dark, 10) +
  box(-w / 2 - 8, -h / 2 - 10, w + 16, h + 16, yellow.base, 8) +
  clip(box(-w / 2, -h / 2, w, h, sky.base), box(-w / 2, -h / 2, w, h, teal.light) + at(0, h * 0.06, face('boss', 'smug', h * 0.72)));
export const portrait = picture(canvas(136, 150));
/**
 * Nearly the same proportions as the small one, 0.906 wide to 1 high, so the face sits alike in
 * both: it is 0.72 of the height, 108 there and about 492 here. The frame doesn't grow with it: it
 * adds 28 to width and height in either size.
 */
export const largePortrait = picture(canvas(620, 684));
export const nostril = flat(oval(0, 0, 13, 14, ink.deep));
/**
 * Its root lies at y 0 and it points upwards. The green tip ends at -53, halfway between the
 * curve's ends at -44 and its control point at -62.
 */
export const finger = picture(path('M-12 0V-44Q0 -62 12 -44V0Z', mint.base) + path('M-7 -40Q0 -54 7 -40V-30H-7Z', white.base));
export const darkHole = flat(
  path('M-112 8Q-126 -70 -56 -104Q18 -132 80 -88Q136 -40 112 40Q84 112 2 110Q-90 108 -112 8Z', sand.dark) +
    path('M-98 6Q-110 -62 -48 -90Q18 -114 70 -76Q118 -36 98 34Q72 96 2 96Q-78 94 -98 6Z', ink.deep),
);
/**
 * Later shapes cover earlier ones, so the violet lid has to come last to lie over the white and
 * the veins. The veins tilt less and less, by 10 and 2, and the third rises by 6.
 */
export const eyeball = picture(
  dot(0, 0, 82, white.light) +
    dot(6, 4, 46, green.base) +
    dot(6, 4, 26, ink.deep) +
    dot(-8, -12, 12, white.light) +
    [-70, -40, 52].map((x, i) => line(`M${x} ${i * 16 - 30}q14 4 22 ${10 - i * 8}`, red.base, 4)).join('') +
    path('M-84 -10Q-60 -92 4 -88T84 -14Q40 -58 0 -56T-84 -10Z', violet.base),
);

// the rules of the house

const sheet = (words: string, tone: Svg): Svg =>
  box(-98, -26, 196, 54, ink.light, 8, 'opacity=".4"') +
  box(-98, -29, 196, 54, white.light, 8) +
  box(-98, -29, 8, 54, tone, 4) +
  write(4, -2, words, { size: 22 });
/**
 * The heading comes first and the four sheets after it in reading order, so an index into this
 * list is also a place on the wall of rules.
 */
export const rules = [
  picture(
    box(-98, -45, 196, 92, yellow.light, 10) +
      box(-98, -45, 196, 34, red.base, 10) +
      write(0, -27, '老板有令', { size: 26, fill: white.light }) +
      write(0, 16, '限时三分钟', { size: 32 }),
  ),
  ...[lettering('超时一分钟扣十块'), lettering('扣的钱买厕纸'), lettering('这个月没人超时'), lettering('所以没纸')].map((words) =>
    picture(sheet(words, red.base)),
  ),
];
/**
 * Their order gives the numbers 1 to 5. They are written at x -134 to 114 in steps of 62; a sixth
 * would land at 176, beyond the paper's edge at 168, so the list would have to be widened for it.
 */
const QUEUE = ['阿飘', '僵僵', '小雅', '绒绒', '果冻'];
// The result isn't used; the call itself is what counts. It names the characters that reach
// `write` through variables: the digits 1 to 5 and the names in `queueList`, and the 6 and 8 of
// `slip`. Whoever adds a name or a number there adds its characters here as well.
lettering('1234568阿飘僵僵小雅绒绒果冻');
/** All who are waiting, and it goes on and on. */
export const queueList = picture(
  box(-168, -34, 336, 70, cream.light, 8) +
    dot(172, 0, 26, cream.dark) +
    dot(172, 0, 14, cream.light) +
    QUEUE.map((name, i) => write(-134 + i * 62, -8, `${i + 1}`, { size: 24, fill: red.base }) + write(-134 + i * 62, 16, name, { size: 22 })).join(
      '',
    ),
);
export const lastSheet = picture(
  box(-30, -40, 60, 80, white.light, 4) +
    at(0, 4, clip(box(-24, -26, 48, 48, sky.light), box(-24, -26, 48, 48, sky.light) + face('boss', 'smug', 40))),
);
export const core = picture(
  box(-38, -25, 76, 50, wood.base, 10) +
    oval(38, 0, 12, 25, wood.dark) +
    oval(38, 0, 7, 17, walnut.deep) +
    line('M-22 -22l14 44M4 -22l14 44', wood.dark, 5),
);
/**
 * The paper is blank, as the controller writes the words and the advice on it each time. Ten teeth
 * of 21 make up the torn edge; they start at y 48, 2 above the paper's end at 50, so no seam shows
 * between them.
 */
export const receipt = picture(box(-104, -42, 208, 92, white.light, 6) + times(10, (i) => path(`M${-104 + i * 21} 48l10 12 11 -12Z`, white.light)));
export const loan = picture(
  box(-76, -40, 152, 80, yellow.light, 6) + write(0, -17, '借一张', { size: 30 }) + write(0, 17, '还十张', { size: 30, fill: red.base }),
);
/**
 * The five strands are 70 and 96 long by turns, which keeps their ends from forming a line.
 */
export const hair = picture(
  path(
    'M-74 -10Q0 -34 74 -10L64 96Q56 130 46 92L38 122Q28 150 18 112L6 146Q-6 164 -14 116L-30 138Q-40 148 -46 100L-62 110Q-74 110 -74 -10Z',
    ink.dark,
  ) + times(5, (i) => line(`M${-50 + i * 24} 2v${70 + (i % 2) * 26}`, ink.light, 5, 'opacity=".6"')),
);
/** He floats above the picture: his arm is as long as it takes. */
export const cleanHand = picture(
  box(-22, -860, 44, 800, white.light, 20) +
    path('M-40 -74Q-46 -20 -26 2L-14 22Q-4 30 0 18L8 24Q18 28 20 14Q44 0 40 -60Q0 -90 -40 -74Z', white.light) +
    line('M-8 -4v20M12 -4v18', white.dark, 4),
);
export const oneSheet = picture(box(-34, 0, 68, 84, white.light, 4) + line('M-22 26h44M-22 46h44', sky.base, 4));
export const machine = picture(
  box(-116, -150, 232, 300, red.dark, 24) +
    box(-108, -146, 216, 284, red.base, 20) +
    box(-88, -126, 176, 104, white.light, 14) +
    write(0, -92, '厕纸', { size: 50 }) +
    write(0, -48, '十元一张', { size: 32, fill: red.base }) +
    box(-70, 4, 140, 22, ink.deep, 10) +
    pair(dot(34, 62, 15, white.light) + dot(32, 64, 8, ink.deep)),
);
export const smile = picture(line('M-30 0q30 26 60 0', white.light, 9));
/**
 * The ends lie at 14 and the middle at 14 - 28 / 2 = 0, while the smile runs from 0 down to 26 / 2
 * = 13. Both mouths fill the same strip, so one can take the other's place without a jump.
 */
export const frown = picture(line('M-30 14q30 -28 60 0', white.light, 9) + path('M52 -34q-11 17 0 22 11 -5 0 -22Z', sky.base));
export const web = picture(
  at(0, 0, prop('spider-web', 130)) +
    line('M-40 40v26', white.light, 3) +
    box(-84, 64, 96, 56, yellow.light, 8) +
    write(-36, 82, '塑料', { size: 24 }) +
    write(-36, 106, '3元', { size: 22, fill: red.base }),
);
export const ledge = picture(
  box(-110, 0, 220, 96, white.dark, 14) + box(-116, -10, 232, 30, white.light, 10) + dot(70, 52, 19, grey.base) + dot(70, 50, 14, white.light),
);
/**
 * Seven pairs, lowered by 0, 16 and 32 in turn, so that they don't stand in a straight row.
 */
export const eyes = picture(
  [-280, -190, -96, 0, 96, 190, 280].map((x, i) => at(x, (i % 3) * 16, pair(dot(15, 0, 12, yellow.light) + dot(15, 0, 5, ink.deep)))).join(''),
);
export const busy = picture(
  box(-94, -34, 188, 68, red.dark, 14) + box(-88, -32, 176, 58, red.base, 12) + write(0, -3, '占用中', { size: 42, fill: white.light }),
);
/**
 * The type allows just the two digits that the `lettering` call above lists for it.
 */
export const slip = (no: '6' | '8') =>
  picture(box(-36, -46, 72, 92, white.light, 6) + box(-36, -46, 72, 18, sky.dark, 6) + write(0, 10, no, { size: 60, fill: red.base }));
export const jamb = picture(box(-60, -460, 120, 700, violet.dark, 0) + box(-48, -460, 96, 700, violet.base, 0));
/** Bought with what he owes himself. */
export const hill = picture(
  [5, 4, 3, 2, 1].map((n, row) => times(n, (i) => at((i - (n - 1) / 2) * 66, -34 - row * 54, prop('roll-of-paper', 76)))).join('') +
    box(-74, -28, 148, 62, yellow.light, 10) +
    write(0, 2, '550元', { size: 44, fill: red.base }),
);
