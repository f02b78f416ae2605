/*
 * Draws the dumpling house, its props and the closing feast as SVG. Small fragments such as the
 * dumpling, the bowl and the empty frame are plain SVG strings, joined into larger drawings and
 * wrapped by `picture` only at the end. `heap` is exported unwrapped because the cook's look takes
 * it as raw art. Nearly everything is built once on loading; `photo` and `hook` are functions,
 * since they depend on the guest. Y counts downwards inside the drawings but upwards in what
 * `hook` returns.
 */
import { picture } from 'art';
import { held, type MoodName } from 'art/figure';
import { ROLE, TONES, type Tone } from 'art/palette';
import { face } from 'art/people';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Actor } from 'art/troupe';

const { wood, walnut, red, yellow, cream, white, sand, ink, blue, grey } = TONES;

/**
 * The cords are drawn first and end at -30, below the board's upper edge at -39, so the board
 * hides their ends.
 */
export const sign = picture(
  pair(line('M110 -600V-30', walnut.deep, 6)) +
    box(-152, -32, 304, 76, ROLE.shade, 15, 'opacity=".25"') +
    box(-152, -39, 304, 76, wood.deep, 15) +
    box(-145, -33, 290, 63, red.base, 10) +
    box(-145, -33, 290, 13, red.light, 7, 'opacity=".5"') +
    write(0, -1, '大实话饺子馆', { size: 45, fill: yellow.light, rim: red.deep, rimWidth: 8 }),
);

/** Where the honest ones hang, four in a row. */
export const hook = (i: number) => ({ x: ((i % 4) - 1.5) * 76, y: i < 4 ? 39 : -39 });
/**
 * What hangs on a hook until its photo arrives. At 66 by 70 it is smaller than the photo's 70 by
 * 74, which therefore covers it.
 */
const empty =
  box(-33, -34, 66, 70, walnut.deep, 6, 'opacity=".35"') + box(-29, -30, 58, 62, cream.dark, 4) + write(0, 1, '？', { size: 34, fill: sand.dark });
/**
 * The places come from `hook`, so frames and photos cannot drift apart. Its y is negated because
 * it counts upwards: hook 0 is (-114, 39) and is drawn at (-114, -41), in the upper row; hook 5 is
 * (-38, -39) and is drawn at (-38, 37), in the lower one.
 */
export const frames = picture(
  box(-158, -80, 316, 166, ROLE.shade, 12, 'opacity=".2"') +
    box(-158, -84, 316, 166, wood.deep, 12) +
    box(-152, -79, 304, 154, wood.base, 8) +
    times(8, (i) => at(hook(i).x, -hook(i).y - 2, empty)),
);
/**
 * The face is clipped to a window of 60 by 62, so hair and hats cannot spill over the white
 * border. That border is 5 wide at the top and sides and 7 at the bottom, like an instant print.
 */
export const photo = (who: Actor, mood: MoodName, tone: Tone) =>
  picture(
    box(-35, -34, 70, 74, ROLE.shade, 6, 'opacity=".3"') +
      box(-35, -38, 70, 74, white.light, 6) +
      clip(box(-30, -33, 60, 62, white.light, 3), box(-30, -33, 60, 62, TONES[tone].light) + at(0, 3, face(who, mood, 56))),
  );
/**
 * Seven characters of size 27 take about 189, so centred on -50 they end near 45 and leave the
 * right end of the board free.
 */
export const rule = picture(
  box(-158, -20, 316, 46, ROLE.shade, 12, 'opacity=".2"') +
    box(-158, -24, 316, 46, wood.deep, 12) +
    box(-153, -20, 306, 37, cream.light, 9) +
    write(-50, -1, '说实话，送饺子', { size: 27, fill: red.dark }),
);
export const tag = picture(box(-45, -20, 90, 41, ink.deep, 12) + box(-45, -23, 90, 40, ink.dark, 12));

/** A hole in the wall, with the warm kitchen behind it. */
export const hatch = picture(
  box(-170, -250, 340, 260, wood.deep, 10) +
    clip(box(-156, -236, 312, 246, red.deep, 4), box(-156, -236, 312, 246, walnut.dark) + oval(-60, -110, 150, 130, walnut.base)) +
    box(-150, -196, 300, 10, walnut.deep, 2) +
    times(4, (i) => at(36 + i * 30, -196, box(-12, -26, 24, 26, i % 2 ? blue.dark : white.deep, 5) + box(-12, -20, 24, 4, white.light))) +
    box(-170, -250, 340, 14, wood.dark, 7),
);

/**
 * One pad and four toes in white, tilted by 12 degrees so that it looks like a hasty touch. The
 * zeros in the destructuring only satisfy the types; each pair is complete.
 */
const paw = (x: number, y: number): Svg =>
  at(
    x,
    y,
    oval(0, 12, 22, 17, white.light) +
      [
        [-26, -8],
        [-9, -20],
        [10, -20],
        [27, -8],
      ]
        .map(([a = 0, b = 0]) => oval(a, b, 7.5, 10, white.light))
        .join(''),
    1,
    -12,
  );
/** Somebody with flour on his hands has gone through in a hurry. */
export const noren = picture(
  box(-160, -8, 320, 10, walnut.dark, 5) +
    times(4, (i) => path(`M${-156 + i * 78} 0h77q4 84 -2 172h-73q-6 -88 -2 -172Z`, i % 2 ? blue.deep : blue.dark)) +
    write(-117, 74, '饺', { size: 62, fill: white.light }) +
    write(-39, 74, '子', { size: 62, fill: white.light }) +
    paw(40, 112),
);

/**
 * Drawn around its own origin, about 26 wide, so that `at` can place and enlarge it anywhere. The
 * dark shape comes first and is slightly larger, which leaves an outline around the light one.
 */
const dumpling =
  path('M-13 8q-2 -18 13 -20t13 20q-13 5 -26 0Z', sand.dark) +
  path('M-12 6q0 -15 12 -17 10 2 9 15 -10 5 -21 2Z', cream.light) +
  line('M-6 -5l2 4M0 -8l1 5', sand.deep, 2.4);
/**
 * A list of one, in the same form as `selfies` and `digits`.
 */
export const dumplings = [picture(at(0, 0, dumpling, 1.7))];
/** What was under the cook's hat. */
export const heap =
  times(5, (i) => at(-40 + i * 20, 0, dumpling, 1.3)) +
  times(4, (i) => at(-30 + i * 20, -19, dumpling, 1.3)) +
  times(3, (i) => at(-20 + i * 20, -38, dumpling, 1.3)) +
  at(0, -57, dumpling, 1.3);

/**
 * The tinted window leaves 3 of white at the top and sides and 9 below. The face, at 26, stays
 * within its 28 without being clipped.
 */
const selfie = (tone: Tone, mood: MoodName): Svg =>
  box(-17, -20, 34, 40, white.light, 4) + box(-14, -17, 28, 28, TONES[tone].light, 2) + at(0, -3, face('heroine', mood, 26));
export const selfies = [
  picture(selfie('pink', 'winking')),
  picture(selfie('teal', 'cheeky')),
  picture(selfie('yellow', 'love')),
  picture(selfie('violet', 'smug')),
];
/** The one that granny has asked for. */
export const together = picture(
  box(-150, -146, 300, 322, ROLE.shade, 14, 'opacity=".3"') +
    box(-150, -156, 300, 322, white.light, 14) +
    clip(
      box(-132, -138, 264, 226, white.light, 6),
      box(-132, -138, 264, 226, TONES.pink.light) + at(-58, -22, face('heroine', 'winking', 150)) + at(66, 6, face('granny', 'laughing', 150)),
    ) +
    write(0, 126, '301', { size: 56, fill: red.dark }),
);
/**
 * Colours go round in threes: 0, 3, 6 and 9 are red, 1, 4 and 7 blue, the rest yellow. `i % 3`
 * stays within the list, so the empty fallback is there for the types alone.
 */
export const digits = [...lettering('0123456789')].map((digit, i) =>
  picture(write(0, 0, digit, { size: 42, fill: [red, blue, yellow][i % 3]?.light ?? '', rim: ink.deep })),
);

/** It is two o'clock. */
export const moon = picture(
  path('M0 -62A62 62 0 1 0 62 22A54 54 0 0 1 0 -62Z', yellow.light) +
    [
      [-170, -80],
      [-120, 60],
      [130, -60],
      [200, 50],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 5, yellow.light))
      .join(''),
);

/**
 * Held things are drawn on a grid of 32, hence the division: the usual 108 enlarges by 3.375.
 * Shifting by (-16, -30) first makes x, y the middle of the bowl near its foot, so bowls of
 * different sizes would still stand on the same line.
 */
const bowl = (x: number, y: number, size = 108): Svg => at(x, y, at(-16, -30, held('dumplingBowl').art), size / 32);
/** Seen from the side where nobody sits. */
export const feast = picture(
  box(-380, -6, 760, 460, red.dark) +
    times(12, (i) => path(`M${-380 + i * 66} 20q16 200 4 434h26q10 -210 -6 -434Z`, red.deep, 'opacity=".35"')) +
    path(`M-380 -30H380V14${times(12, () => `q-32 34 -63.4 0`)}Z`, cream.light) +
    line('M-380 8H380', yellow.dark, 5) +
    oval(0, -14, 124, 26, grey.light) +
    oval(0, -18, 116, 22, white.light) +
    times(7, (i) => at(-78 + i * 26, -20, dumpling, 1.6)) +
    times(6, (i) => at(-65 + i * 26, -44, dumpling, 1.6)) +
    times(4, (i) => at(-39 + i * 26, -68, dumpling, 1.6)) +
    times(2, (i) => at(-13 + i * 26, -92, dumpling, 1.6)) +
    bowl(-285, 10) +
    bowl(-175, 16) +
    bowl(175, 16) +
    bowl(285, 10),
);
