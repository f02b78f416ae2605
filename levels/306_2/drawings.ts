/** A very new clinic, and a patient as long as a sausage. */

import { picture } from 'art';
import { print } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { sand, walnut, ink, white, pink, red, mint, sky, blue, grey, cream, yellow } = TONES;

// the patient

const EYES = {
  /** There is nothing to be seen in me. */
  angel: pair(dot(20, -4, 13, white.light) + dot(18, -8, 9, ink.deep) + dot(15, -12, 3.5, white.light) + line('M10 -36q14 0 24 10', walnut.dark, 5)),
  /** Very ill, and with one eye on us. */
  peeks: line('M-32 -2q12 10 24 0', ink.deep, 6) + dot(20, -4, 14, white.light) + dot(24, -4, 9, ink.deep) + dot(21, -8, 3.5, white.light),
} as const;
/**
 * Only the right ear is drawn; head passes it to pair for the left. Its inner edge at x 20 lies
 * under the skull, which is painted later.
 */
const ear = path('M20 -36Q58 -48 66 -8Q68 36 50 40Q36 34 38 -6Z', walnut.base);
/**
 * The order of the sum is the order of painting, so what comes later covers what came before. The
 * eyes follow the half-transparent patch over the right side, or it would tint the right eye, and
 * the nose follows the light muzzle for the same reason.
 */
const head = (eyes: keyof typeof EYES): Svg =>
  pair(ear) +
  path('M0 -54C40 -54 58 -26 58 8C58 42 34 54 0 54C-34 54 -58 42 -58 8C-58 -26 -40 -54 0 -54Z', sand.base) +
  path('M10 -52Q50 -42 52 0Q42 22 22 14Q2 0 10 -52Z', walnut.light, 'opacity=".7"') +
  oval(0, 26, 28, 21, sand.light) +
  EYES[eyes] +
  oval(0, 14, 12, 9, ink.deep) +
  oval(-3, 11, 4, 2.4, white.light, 'opacity=".7"') +
  line('M-12 32Q0 42 12 32', ink.deep, 4.5) +
  pair(oval(42, 18, 10, 7, pink.base, 'opacity=".6"'));

/**
 * The dark box reaches down to y -2 and the base one only to -12, which leaves a shaded rim of 10
 * along the belly. Each paw is built from its middle x: for 236 the two toe lines start at 214 and
 * 228.
 */
const body =
  box(-262, -108, 566, 106, sand.dark, 52) +
  box(-262, -112, 566, 100, sand.base, 50) +
  box(-220, -44, 480, 28, sand.light, 14) +
  path('M20 -112H150Q150 -66 100 -62Q30 -60 20 -112Z', walnut.light, 'opacity=".7"') +
  [-214, 236].map((x) => oval(x, -10, 42, 15, sand.light) + line(`M${x - 22} -12v8M${x - 8} -14v9`, sand.dark, 4)).join('');
/**
 * The body carries no head, so that the two can be placed apart. Sickbed adds peeks as a sprite of
 * its own, after this one and at a scale of 1.5.
 */
export const torso = picture(body);
export const angel = picture(head('angel'));
/**
 * The sky box lies over the forehead from y -66 to -40. It hides the top of the skull at -54 and
 * stays clear of the open eye, which begins at -18.
 */
export const peeks = picture(head('peeks') + box(-46, -66, 92, 26, sky.light, 8) + box(-46, -52, 92, 8, sky.base, 4));
/**
 * The root is at the origin. Sickbed sets it at x 286 and adds the torso afterwards, whose right
 * end is at 10 + 304 = 314, so the root stays hidden behind the body.
 */
export const tail = picture(line('M0 0Q34 -8 44 -52', sand.dark, 22) + line('M0 -2Q32 -12 42 -54', sand.base, 17) + dot(43, -56, 10, sand.light));

/** All that is inside him but what has no business there. */
export const bones = flat(
  box(-620, -142, 1240, 252, blue.deep) +
    box(-262, -56, 566, 100, blue.base, 50, 'opacity=".55"') +
    dot(-276, -50, 62, blue.base, 'opacity=".6"') +
    line('M-230 -38H286', sky.light, 9, 'opacity=".9"') +
    times(17, (i) => line(`M${-206 + i * 29} -38q${i % 2 ? 10 : 12} 36 -2 70`, sky.light, 6, 'opacity=".75"')) +
    times(18, (i) => dot(-226 + i * 29.5, -38, 8, white.light, 'opacity=".8"')),
);

/** Through which he is pushed. */
export const scanner = picture(
  path('M-158 124V-96Q-158 -146 -108 -146H108Q158 -146 158 -96V124H124V-110H-124V124Z', white.dark) +
    path('M-150 118V-94Q-150 -138 -106 -138H106Q150 -138 150 -94V118H130V-116H-130V118Z', white.light) +
    box(-62, -150, 124, 36, mint.base, 16) +
    write(0, -132, '透视', { size: 26, fill: white.light }) +
    [-138, 138].map((x) => dot(x, -90, 7, red.base) + dot(x, -66, 7, mint.base)).join(''),
);
/**
 * Nine wheels, 90 apart, run from x -360 to 360. With a radius of 24 they end at 384, inside the
 * 800 wide housing, and below the dark band that ends at y 26.
 */
export const belt = picture(
  box(-400, 0, 800, 110, grey.dark, 0) +
    box(-400, 0, 800, 26, ink.base) +
    times(21, (i) => box(-396 + i * 40, 4, 4, 18, ink.light)) +
    times(9, (i) => dot(-360 + i * 90, 62, 24, grey.light) + dot(-360 + i * 90, 62, 9, grey.deep)),
);

// what it costs

const label = (fee: string, price: number, paper: string, letters: string): Svg =>
  path('M-60 -34H60Q66 -34 66 -28V28Q66 34 60 34H-60Q-66 34 -66 28V-28Q-66 -34 -60 -34Z', letters) +
  box(-62, -34, 124, 64, paper, 6) +
  write(0, -17, fee, { size: 27, fill: letters }) +
  write(0, 13, `${price}元`, { size: 25, fill: letters });
/**
 * label uses the colour of the letters for the rim as well, so red.dark does both here. Fee and
 * price come in the order of an entry in FEES: '呼吸费', 500 gives 呼吸费 above 500元.
 */
export const tag = (fee: string, price: number) => flat(label(fee, price, pink.light, red.dark));
/**
 * The 8 repeats ENTRY from fees.ts by hand, so the two must change together.
 */
export const honest = flat(label('挂号费', 8, white.light, ink.base));
/**
 * The ring is two half ellipses, as a single SVG arc that ends where it began draws nothing. The
 * light line of 7 on the dark one of 13 leaves a rim of 3 on either side.
 */
export const halo = flat(
  line('M-40 0A40 11 0 1 1 40 0A40 11 0 1 1 -40 0', yellow.dark, 13) + line('M-40 0A40 11 0 1 1 40 0A40 11 0 1 1 -40 0', yellow.light, 7),
);
/**
 * This fee has no number in FEES and is not part of the 8000; it appears only at the end, in
 * Sickbed.
 */
export const newTag = flat(label('开灯费', 300, pink.light, red.dark));
// tag gets its words at run time, so they are listed here: the digits, 元, the characters of all
// the fees in FEES and those of the two fixed labels. A fee with a new character needs it added.
lettering('0123456789元呼吸费专家针灸微笑病房秘方住院心电图营养杂音挂号开灯');

/**
 * The default is the whole bill: 8000 from FEES and 8 from ENTRY. Only the amount comes from text;
 * the words before it are fixed.
 */
export const Bill = live(
  { text: '8008' },
  ({ text }) =>
    box(-132, -32, 264, 68, red.deep, 12) +
    box(-132, -36, 264, 68, white.light, 12) +
    print(-42, -2, '医药费：', { size: 32 }) +
    print(70, -2, text, { size: 42, fill: red.base }),
);
/** A bill as long as one's arm. */
export const roll = flat(
  box(-29, 0, 58, 640, cream.dark) +
    box(-29, 0, 54, 640, white.light) +
    times(20, (i) => line(`M-20 ${22 + i * 31}h${18 + ((i * 7) % 14)}`, grey.base, 4) + line(`M12 ${22 + i * 31}h8`, red.base, 4)),
);

// what is charged for

export const bowl = picture(
  dot(0, -50, 52, sky.light, 'opacity=".75"') +
    path('M-49 -62H49A52 52 0 0 1 28 -6H-28A52 52 0 0 1 -49 -62Z', sky.base, 'opacity=".8"') +
    oval(0, -98, 30, 7, white.light) +
    line('M-34 -76q4 -14 16 -20', white.light, 6),
);
/**
 * The paper is 8 smaller than the frame on all four sides, and the title sits in the middle of
 * both.
 */
export const degree = picture(
  box(-58, -40, 116, 80, yellow.dark, 6) + box(-50, -32, 100, 64, cream.light, 3) + write(0, 0, '主任', { size: 40, fill: red.dark }),
);
/**
 * The lines come first, so that the mask covers where they start: (0, 14) and (28, -10) lie within
 * its outline.
 */
export const mask = picture(
  // As blue as nothing else there: mint on a mint wall was a hole in the chair.
  line('M0 14Q40 20 32 66', blue.dark, 7) +
    line('M-28 -10Q-44 -24 -36 -42M28 -10Q44 -24 36 -42', blue.dark, 5) +
    path('M-32 -16Q0 -38 32 -16L22 20Q0 34 -22 20Z', blue.dark) +
    path('M-25 -13Q0 -29 25 -13L17 15Q0 25 -17 15Z', sky.light) +
    dot(0, 10, 7, blue.dark),
);
/**
 * The stick starts at (34, 14), inside the yellow oval that is painted over it.
 */
export const smile = picture(
  line('M34 14L54 84', walnut.base, 8) +
    oval(0, 0, 46, 34, yellow.light) +
    path('M-30 -8H30Q26 22 0 22T-30 -8Z', red.dark) +
    path('M-26 -8H26L24 2H-24Z', white.light),
);
/**
 * The front plate is 3 higher and 2 shorter than the back one, which shows as an edge of 5 below.
 * The words go to y -3, the middle of the front: -27 + 48 / 2.
 */
export const suite = picture(
  box(-84, -24, 168, 50, yellow.dark, 10) + box(-84, -27, 168, 48, red.dark, 10) + write(0, -3, '总统套房', { size: 34, fill: yellow.light }),
);
/**
 * The shackle is a path without a fill, so its line is given as attributes. It ends at y -20,
 * behind the body that begins at -27.
 */
export const heirloom = picture(
  path('M-18 -20V-34Q-18 -52 0 -52T18 -34V-20', 'none', `stroke="${grey.dark}" stroke-width="9"`) +
    box(-32, -24, 64, 50, yellow.dark, 9) +
    box(-32, -27, 64, 48, yellow.base, 9) +
    write(0, -3, '祖传', { size: 26, fill: red.dark }),
);
export const emergency = picture(
  box(-54, -24, 108, 50, red.dark, 10) + box(-54, -27, 108, 48, red.base, 10) + write(0, -3, '急诊', { size: 34, fill: white.light }),
);
/**
 * T mirrors the control point (20, 22) about (44, 10) to (68, -2), so the tail bends without a
 * kink. The dark tip repeats the end of that curve with nearly the same control point.
 */
export const catTail = picture(line('M0 0Q20 22 44 10T70 -14', TONES.orange.base, 17) + line('M56 4Q66 -2 70 -14', TONES.orange.dark, 17));

/**
 * Shared by basket and bathBrush, so a change shows in both. The bristles start at x 24, the right
 * edge of the head, and step down by 14 from y -86 to -44.
 */
const brush =
  line('M0 60V-30', walnut.base, 13) +
  line('M-3 56V-26', walnut.light, 4) +
  box(-24, -92, 48, 66, walnut.base, 18) +
  times(4, (i) => box(24, -86 + i * 14, 20, 9, sky.base, 3));
/** He has seen it at once. */
export const basket: Held = {
  art: at(-8, 20, brush, 0.6, -14) + at(20, 24, box(-16, -60, 32, 70, sky.base, 6), 1, 12) + at(0, 44, prop('basket', 92)),
  size: 32,
  grip: [0, 6],
};
export const bathBrush: Held = { art: brush, size: 32, grip: [0, 40] };
/**
 * The red path rounds only its two upper corners, by the same 16 as the white sheet, and ends
 * straight at y -44. The sheet says that today is bath day, as does result in entry.ts.
 */
export const calendar = picture(
  box(-130, -92, 260, 196, red.deep, 16) +
    box(-130, -96, 260, 192, white.light, 16) +
    path('M-130 -44V-80Q-130 -96 -114 -96H114Q130 -96 130 -80V-44Z', red.base) +
    write(0, -70, '今天', { size: 40, fill: white.light }) +
    write(0, 24, '洗澡', { size: 92, fill: blue.base }),
);
