/** A lighthouse cut open on a stormy evening, and what can happen to homework. */
import { picture } from 'art';
import type { Held, Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg } from 'art/svg';
import { write } from 'art/text';

const { white, ink, teal, green, mint, sky, blue, orange, yellow, red, violet, walnut, wood, grey, sand, pink, cream } = TONES;
/**
 * Clouds, sea, waves and rain are all mixed with this, so the storm stays dim behind the tower.
 */
const DUSK = mix(teal.dark, ink.base, 0.5);

/**
 * Waves and rain are strewn by remainders instead of chance, so the picture comes out the same
 * each time. Wave 5 starts at 905 % 800 - 400 = -295 and y 340. Since 181 shares no factor with
 * 800, nor 97 with 840, no two waves and no two raindrops begin at the same x.
 */
export const storm = picture(
  glow(
    box(-440, -900, 880, 1900, DUSK) +
      oval(-220, -420, 260, 70, mix(DUSK, grey.base, 0.4)) +
      oval(200, -520, 300, 80, mix(DUSK, grey.base, 0.3)) +
      oval(60, -360, 240, 50, mix(DUSK, grey.base, 0.25)) +
      box(-440, 180, 880, 900, mix(blue.dark, DUSK, 0.45)) +
      Array.from({ length: 30 }, (_, i) => line(`M${((i * 181) % 800) - 400} ${210 + i * 26}q20 -16 40 0t40 0`, mix(blue.light, DUSK, 0.5), 5)).join(
        '',
      ) +
      Array.from({ length: 60 }, (_, i) => line(`M${((i * 97) % 840) - 420} ${-640 + ((i * 211) % 1200)}l-8 34`, mix(sky.light, DUSK, 0.4), 3)).join(
        '',
      ),
  ),
);

/** y, half width, wall, its lamp and where that hangs, from the top. (0, 0) is the middle of the stage, y down. */
const FLOORS = [
  [-426, 178, sky.light, sky.dark, -10],
  [-246, 204, orange.light, orange.dark, -48],
  [-66, 230, violet.light, violet.dark, -126],
  [114, 256, mint.light, green.dark, 40],
] as const;
/**
 * Height of a floor with its boards, and the step between the y values in FLOORS. A wall widens by
 * 26 on each side on its way down, which gives the next floor's half width (178, 204, 230, 256),
 * so the slanted outline runs on unbroken. Change one and the others must follow.
 */
const H = 180;
/** Light falls from it down to the boards. */
const lamp = (x: number, y: number, shade: string): Svg =>
  path(`M${x - 24} ${y + 42}H${x + 24}L${x + 92} ${y + H - 16}H${x - 92}Z`, yellow.light, 'opacity=".34"') +
  line(`M${x} ${y}V${y + 22}`, ink.base, 4) +
  dot(x, y + 42, 10, yellow.light) +
  path(`M${x - 11} ${y + 18}H${x + 11}L${x + 28} ${y + 42}H${x - 28}Z`, shade);
/**
 * Made for the third floor alone, since the heights are absolute: the tops climb from 71 to -54,
 * 12 below its ceiling at -66. The columns end at 98, 2 below the upper edge of the boards, which
 * are drawn later and hide the ends.
 */
const stairs = Array.from({ length: 6 }, (_, i) => {
  const top = 96 - (i + 1) * 25;
  return box(-18 + i * 20, top, 20, 98 - top, violet.base) + box(-20 + i * 20, top, 24, 7, violet.dark);
}).join('');
/**
 * Painted from back to front: shell, roof, then each floor with wall, lamp and boards. The third
 * lamp hangs at -126, so its light ends at -34 and misses the stairs, which begin at -20.
 */
export const tower = picture(
  path('M-178 -470L-300 330H300L178 -470Z', red.dark) +
    path('M-150 -470H150L128 -560H-128Z', ink.base) +
    path('M-110 -560H110V-620H-110Z', yellow.light) +
    path('M-130 -620H130L0 -700Z', red.base) +
    FLOORS.map(
      ([y, w, wall, shade, x], i) =>
        path(`M${-w} ${y}H${w}L${w + 26} ${y + H - 16}H${-w - 26}Z`, wall) +
        (i === 2 ? stairs : '') +
        lamp(x, y, shade) +
        path(`M${-w - 26} ${y + H - 18}H${w + 26}L${w + 29} ${y + H}H${-w - 29}Z`, walnut.base),
    ).join(''),
);
/**
 * Reaches down to 1000, so there is still rock below when the controller shifts it for the last
 * view.
 */
export const rocks = picture(
  path('M-400 330C-340 280 -240 300 -160 296H180C260 290 340 300 400 340V1000H-400Z', grey.dark) +
    path('M-400 380C-300 330 -120 350 0 344C160 336 300 350 400 390V1000H-400Z', grey.base) +
    [-300, -130, 90, 260].map((x, i) => oval(x, 470 + (i % 2) * 60, 70, 20, grey.light, 'opacity=".5"')).join(''),
);

/**
 * The page that many drawings here squeeze to their use. The lighter sheet ends 4 above the darker
 * one, which shows as its lower edge.
 */
const sheet = (marks: Svg): Svg => box(-34, -45, 68, 90, white.dark, 5) + box(-34, -47, 68, 88, white.light, 5) + marks;
const sums = line('M-22 -30H10M-22 -14H20M-22 2H6M-22 18H16', sky.dark, 5) + line('M12 -34l14 12M26 -34l-14 12', red.base, 4);
export const homework = picture(sheet(sums));
/** For a hand that has waited for it: large enough to show its lines. */
export const longedFor: Held = { art: at(16, 16, sheet(sums), 0.34), size: 122, grip: [16, 26] };
/** He has it between his teeth, and a corner is gone already. */
export const bitten = {
  bone: 'face' as const,
  art: at(
    0,
    0,
    path('M14 -31H104V33H4V14a11 11 0 0 0 13 -11a12 12 0 0 0 -1 -21Z', white.dark) +
      path('M16 -31H101V29H6V15a12 12 0 0 0 14 -12a13 13 0 0 0 -2 -21Z', white.light) +
      line('M34 -14H66M34 2H76M28 17H62', sky.dark, 7) +
      line('M78 -20l16 16M94 -20l-16 16', red.base, 7),
    1,
    -6,
  ),
  isHigh: true,
} satisfies Sewn;
const ball = dot(0, 0, 22, white.dark) + line('M-14 -8L4 4L-4 14M6 -16L14 2', grey.base, 4);

/**
 * Stands on y 0, so the origin is at its foot. Once it is taken away, the controller fades it and
 * opens place 2.
 */
export const cover = picture(
  box(-62, -176, 124, 176, teal.base, 6) +
    box(-50, -162, 100, 150, teal.light, 5) +
    write(0, -108, '有人', { size: 42, fill: red.dark }) +
    dot(38, -70, 7, yellow.base),
);
/** Whoever sits behind it has waited long enough. */
export const hurry = picture(box(-48, -22, 96, 44, red.dark, 8) + write(0, -1, '快点', { size: 38, fill: white.light }));
export const quilt = picture(
  path('M-110 0C-118 -60 -60 -92 0 -92C66 -92 118 -64 112 0Z', blue.base) +
    [-60, -10, 44].map((x, i) => dot(x, -42 + (i % 2) * 18, 10, yellow.base)).join('') +
    path('M-114 -12H116V4H-114Z', blue.dark),
);
/** From his lap to the ankle of the foot that looks out at its end. */
export const blanket = picture(
  path('M-150 6C-154 -34 -134 -46 -104 -43C-40 -38 20 -28 74 -34C112 -42 142 -36 142 -8V6Z', blue.light) +
    line('M-60 -22Q0 -10 64 -16M-116 -20Q-96 -26 -82 -20', blue.base, 4),
);
/**
 * Each toe is 3 lower and 1 smaller than the one before: y -94 with radius 11, down to -85 with 8.
 * Both versions of the foot build on this and so keep the same outline.
 */
const toes =
  oval(0, -52, 30, 42, '#b9c7f0') +
  [-22, -8, 6, 19].map((x, i) => dot(x, -94 + i * 3, 11 - i, '#a9bbec')).join('') +
  line('M-44 -60l-12 -6M44 -60l12 -6M-42 -34l-14 4', sky.light, 5);
export const foot = picture(toes);
/** Walked through already. */
const gap = (x: number, y: number, size: number): Svg => oval(x, y, size + 3, size * 0.7 + 3, sand.dark) + oval(x, y, size, size * 0.7, '#a9bbec');
/**
 * Filled with the colour of the toes, so it passes for a hole only when drawn after the page.
 */
const worn = gap(4, -34, 21);
/**
 * Squeezed to 0.9, the page begins at about -88, so all four toes, whose tips lie between -105 and
 * -93, look out above it. The strap comes last to hold it down.
 */
export const footShod = picture(toes + at(0, -46, sheet(sums), [1.1, 0.9]) + worn + line('M-38 -44Q0 -84 38 -44', pink.base, 15));

export const pane = picture(
  box(-56, -76, 112, 152, wood.base, 8) + box(-44, -64, 88, 128, mix(sky.base, grey.base, 0.6)) + oval(-8, -10, 26, 36, grey.light, 'opacity=".6"'),
);
/**
 * Frame and glass have the measures of pane; keep the two alike. The ball reaches down to 84, past
 * the frame's edge at 76, and so is drawn last.
 */
export const paneClean = picture(
  box(-56, -76, 112, 152, wood.base, 8) +
    box(-44, -64, 88, 128, sky.light) +
    line('M-30 -20L10 -56M-26 14L30 -44', white.light, 9) +
    at(26, 62, ball),
);
export const ropeDown = picture(line('M0 0V-900', sand.dark, 7));
export const frame = picture(
  box(-56, -70, 112, 140, yellow.dark, 10) + box(-56, -73, 112, 138, yellow.base, 10) + box(-43, -60, 86, 112, mix(walnut.base, ink.base, 0.4)),
);
export const paperHat = picture(
  path('M-52 0L0 -54L52 0Q0 -16 -52 0Z', white.light) + path('M0 -54L0 -10L52 0Z', white.dark) + line('M-26 -16L-8 -30M14 -30L28 -16', sky.dark, 4),
);
export const tray = picture(box(-62, -26, 124, 30, violet.base, 8) + box(-54, -32, 108, 14, sand.light, 6));
/**
 * The box is the one in tray, number for number, so only what lies in it differs.
 */
export const hill = picture(
  box(-62, -26, 124, 30, violet.base, 8) +
    path('M-50 -24C-30 -74 34 -74 50 -24Z', sand.base) +
    at(14, -66, path('M-14 0L-10 -30L18 -22L12 8Z', white.light) + line('M-6 -20L8 -16', sky.dark, 4)),
);
const hole = path('M-44 -6L-30 -18L-6 -8L14 -20L44 -8L36 10L8 14L-24 12Z', ink.deep);
const drop = (c: string): Svg => path('M0 20C-9 34 -10 42 0 46C10 42 9 34 0 20Z', c) + path('M4 70C-4 82 -5 90 4 94C13 90 12 82 4 70Z', c);
export const leak = picture(hole + drop(sky.dark));
/**
 * Squeezed to 0.4 in height, the page is about 82 by 36 against a hole 88 wide, so the hole's ends
 * still show. The drops stay, in another blue.
 */
export const leakStopped = picture(hole + at(0, 2, sheet(sums), [1.2, 0.4], 4) + drop(blue.deep));
/**
 * The face goes on last, over the flames; flameFed uses that to lay its page there too.
 */
const stove = (face: Svg): Svg =>
  box(-64, -98, 128, 100, ink.base, 8) +
  box(-50, -84, 100, 70, ink.deep, 8) +
  box(-74, -108, 148, 14, grey.dark, 5) +
  path('M-32 -16C-44 -50 -16 -52 -12 -78C2 -64 8 -58 12 -66C30 -48 40 -34 30 -16Z', orange.base) +
  path('M-16 -16C-20 -36 0 -38 2 -50C16 -38 20 -28 14 -16Z', yellow.base) +
  face;
export const flame = picture(stove([-10, 12].map((x) => dot(x, -32, 7, white.light) + dot(x, -30, 3.6, ink.deep)).join('')));
/** It has had its page, and sleeps on what is left of it. */
export const flameFed = picture(stove(line('M-18 -36Q-11 -28 -4 -36M6 -36Q13 -28 20 -36', ink.deep, 4) + at(0, -12, sheet(sums), [0.9, 0.3], -4)));
export const den = picture(
  path('M-52 0C-52 -84 52 -84 52 0Z', ink.deep) + [-12, 14].map((x) => dot(x, -30, 8, yellow.light) + dot(x, -30, 3.6, ink.deep)).join(''),
);
/** A mouse with glasses, from its chin. */
const pupil =
  dot(0, -10, 17, grey.base) +
  pair(
    dot(16, -26, 11, grey.base) + dot(16, -26, 6, pink.light) + dot(7, -12, 8, ink.base) + dot(7, -12, 6, white.light) + dot(7, -11, 3, ink.deep),
  ) +
  dot(0, -2, 3, pink.dark);
/**
 * At scale 1.6 the ears reach up to about -85, while the arch ends at -63. Desk and page come
 * after the mouse, so that they lie in front of it.
 */
export const study = picture(
  path('M-52 0C-52 -84 52 -84 52 0Z', walnut.deep) +
    oval(0, -50, 42, 30, yellow.base, 'opacity=".4"') +
    // Its ears reach out of the hole, or nobody would see who it is.
    at(0, -26, pupil, 1.6) +
    box(-50, -18, 100, 18, orange.base, 3) +
    at(4, -22, sheet(sums), [0.9, 0.3]) +
    line('M34 -22L48 -52', red.base, 7),
);
/**
 * A negative y lifts the whole pot: -6 makes room in mat for the page, which is about 143 wide and
 * looks out some 25 on either side of the belly.
 */
const pot = (y: number): Svg =>
  at(
    0,
    y,
    pair(line('M40 -40h16v14h-16', red.dark, 7)) +
      path('M-46 -52H46V-12Q46 0 34 0H-34Q-46 0 -46 -12Z', red.base) +
      box(-52, -60, 104, 12, red.dark, 6) +
      dot(0, -66, 8, ink.base),
  );
/** The page looks out on both sides, or nobody would see what the pot stands on. */
export const mat = picture(at(0, 2, sheet(sums), [2.1, 0.34]) + pot(-6));
export const pan = picture(pot(0));
/** Burnt, chewed, inky and folded: all ten. */
export const sheaf = picture(
  [-34, -20, -6, 8, 22, 36]
    .map((a, i) =>
      at(
        a * 1.6,
        -8 + (i % 3) * 9,
        sheet(sums) +
          [oval(20, 36, 18, 12, ink.deep), path('M34 -47l-18 14l10 10l-14 12l22 6Z', grey.dark), oval(-12, 10, 16, 14, blue.deep, 'opacity=".7"')][
            i % 3
          ],
        1,
        a,
      ),
    )
    .join(''),
);
/**
 * The radius 31 is half of the height 62, which makes the ends fully round; change them together.
 */
export const task = picture(box(-190, -31, 380, 62, violet.deep, 31) + write(0, 0, '一张都别留到明天！', { size: 34, fill: cream.light }));
