/** An office, and the wall that is made of it. Feet of the wall are at (0, 0). */

import { picture, pictureNamed } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { person } from 'art/people';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { TROUPE } from 'art/troupe';
import { rounded } from 'art/volume';

/**
 * Each tone comes in shades such as light, base, dark and deep.
 */
const { white, grey, sand, cream, wood, walnut, sky, teal, green, red, yellow, violet, blue, ink, orange, coral } = TONES;

/** A post, taller than he is. */
export const plank = picture(
  box(-17, -262, 34, 256, wood.dark, 4) +
    box(-17, -262, 24, 252, wood.base, 4) +
    line('M-8 -236V-150M2 -120V-40M-6 -90V-30', wood.dark, 3) +
    dot(-4, -248, 4, grey.deep) +
    dot(-4, -20, 4, grey.deep),
);
/** Upside down its bristles are a hairdo. */
export const broom = picture(
  box(-7, -226, 14, 220, walnut.base, 6) +
    box(-30, -238, 60, 20, red.base, 7) +
    path('M-28 -236L-44 -304Q0 -318 44 -304L28 -236Z', yellow.dark) +
    path('M-28 -236L-44 -304Q-20 -312 0 -312V-236Z', yellow.base) +
    line('M-20 -240L-28 -300M0 -240V-306M20 -240L28 -300', sand.deep, 4),
);
/** The bottom of the firm, rolled up as it lies there, with coffee on it. */
export const floor = picture(
  line('M78 -26h18M78 -14h20M78 -2h20M78 10h20M78 22h18', sand.base, 6) +
    box(-66, -34, 150, 68, teal.dark, 8) +
    box(-66, -34, 150, 58, teal.base, 8) +
    times(8, (i) => at(-26 + (i >> 1) * 32, i % 2 ? 10 : -16, path('M-12 0L0 -7L12 0L0 7Z', mix(teal.base, teal.dark, 0.6)))) +
    oval(44, -4, 25, 16, 'none', `stroke="${walnut.base}" stroke-width="7"`) +
    oval(-62, 0, 32, 36, teal.dark) +
    oval(-62, 0, 27, 31, sand.light) +
    line('M-62 2q6 -8 9 0t-10 12t-15 -14t17 -20t21 21', teal.dark, 5),
);
/**
 * Drawn around its middle, from -116 to 116, unlike the plank, which stands on its foot. The
 * thirteen holes run from x -102 to 18 in three repeating heights and so end before the dark box
 * at 28.
 */
export const ceiling = picture(
  box(-116, -24, 232, 48, grey.base, 5) +
    box(-116, -26, 232, 42, white.light, 5) +
    times(13, (i) => dot(-102 + i * 10, -14 + (i % 3) * 9, 2.4, grey.base)) +
    box(28, -18, 76, 25, ink.dark, 5) +
    box(32, -14, 40, 17, grey.dark, 4) +
    line('M76 -12L84 0L92 -10L100 4', yellow.base, 3.4),
);
/** What it has hung on, from the ceiling down to (0, 0). */
export const cables = picture(line('M-58 14V-440M58 -10V-440', grey.dark, 4));
/**
 * Outer size of the portrait's frame; everything in it is measured from the centre by halves of
 * these.
 */
const [W, H] = [126, 144];
/**
 * The red ground and the clip use the same box, 15 in from the frame on each side, and have to
 * change together. The boss is placed at y 164, far below the frame's edge at 72, so the clip
 * leaves just the part of him that reaches into the window. The name plate comes last and lies
 * over the lower rim.
 */
const portrait: Svg =
  box(-W / 2, -H / 2, W, H, yellow.dark, 9) +
  box(-W / 2 + 5, -H / 2 + 4, W - 12, H - 12, yellow.base, 7) +
  box(-W / 2 + 15, -H / 2 + 15, W - 30, H - 30, red.dark) +
  clip(
    box(-W / 2 + 15, -H / 2 + 15, W - 30, H - 30, red.dark),
    at(7, 164, person(TROUPE.boss, { mood: 'smug', pose: 'proud', grounded: false }), 0.6),
  ) +
  box(-34, H / 2 - 17, 68, 20, yellow.light, 4) +
  write(0, H / 2 - 7, '钱总', { size: 17, fill: walnut.dark });
/**
 * The bounds are given by hand: 2 to spare at the top and the sides, but 6 below the frame,
 * because the name plate reaches down to 75 and the frame ends at 72.
 */
export const painting = pictureNamed('lv630_9 portrait', () => rounded(portrait), { x: -W / 2 - 2, y: -H / 2 - 2, w: W + 4, h: H + 8 });
/**
 * A piece of tape 96 by 22, drawn around its own middle, so it turns in place before it is moved
 * to x and y.
 */
const strip = (x: number, y: number, turn: number): Svg =>
  at(x, y, box(-48, -11, 96, 22, yellow.base, 2) + line('M-40 -4H36', yellow.light, 4), 1, turn);
/**
 * Upper and lower strips lean opposite ways, so each lies across its corner. The heights count up
 * from the foot of the wall, as for the plank.
 */
export const taped = picture(strip(-84, -224, -42) + strip(84, -222, 42) + strip(-84, -70, 40) + strip(84, -68, -40));
/**
 * The arm begins at (0, 0) and the hand is at its far end, so the picture is placed by the lower
 * end of the arm.
 */
export const wave = picture(line('M0 0Q30 -8 36 -48', cream.light, 20) + dot(36, -54, 15, sand.light));

// the office
export const ledge = picture(
  box(-380, 0, 760, 20, walnut.base, 4) +
    box(-380, 0, 760, 8, wood.light, 3) +
    [-300, -100, 100, 300].map((x) => path(`M${x - 7} 20H${x + 7}V40L${x} 52L${x - 7} 40Z`, walnut.dark)).join(''),
);
/**
 * Halfway between the two colours; it fills the doorway behind the houses.
 */
const NIGHT = mix(violet.deep, blue.dark, 0.5);
/**
 * Painted from back to front: frame, night, houses, then the open door. The remainder makes the
 * houses uneven without chance: 0, 37, 14 and 51 are added to a height of 92. The same number is
 * taken from the top edge, so all four end at y 2, level with the night behind them, and each
 * window stays 20 below its roof.
 */
export const exit = picture(
  box(-74, -246, 148, 248, wood.dark, 6) +
    box(-64, -236, 128, 238, NIGHT) +
    times(
      4,
      (i) =>
        box(-60 + i * 30, -90 - ((i * 37) % 60), 26, 92 + ((i * 37) % 60), mix(violet.dark, blue.base, 0.3)) +
        box(-50 + i * 30, -70 - ((i * 37) % 60), 7, 9, yellow.light),
    ) +
    path('M-64 -236L-96 -222V16L-64 2Z', wood.base) +
    dot(-84, -110, 6, yellow.base),
);
export const exitSign = picture(glow(box(-66, -24, 132, 48, green.base, 8) + write(0, 0, '出口', { size: 35, fill: white.light })));
/**
 * The lit panel and its sign are inside glow; the case and the stand are not. The foot ends near y
 * 0, so the screen can be set down on a surface.
 */
export const screen = picture(
  box(-52, -84, 104, 72, ink.dark, 7) +
    glow(box(-45, -77, 90, 58, sky.base)) +
    glow(write(0, -48, '改', { size: 44, fill: red.dark })) +
    box(-8, -14, 16, 14, grey.dark) +
    box(-26, -4, 52, 7, grey.base, 3),
);
/**
 * One lamp is written out and pair adds the other. The beam is 24 wide at the lamp and 300 wide at
 * y 620, and half transparent; the lamp is drawn after it and stays bright on top.
 */
export const beams = picture(glow(pair(path('M10 0L120 620H420L34 -6Z', yellow.light, 'opacity=".55"') + dot(20, -2, 15, white.light))));
/** Somebody has pressed a button, and that is page one. */
export const slide = picture(
  glow(
    box(-190, -70, 380, 140, white.light, 8) +
      write(0, -14, '开个小会', { size: 62, fill: blue.deep }) +
      write(0, 40, '第1页，共90页', { size: 30, fill: red.dark }),
  ),
);
/** Both hands point up, which is easily overlooked. */
export const midnight = picture(glow(write(0, 0, '半夜12点', { size: 56, fill: yellow.light })));
export const doubt = picture(glow(write(0, 0, '?', { size: 92, fill: yellow.base })));
/**
 * One ear is enough here too, with the inside drawn over the fur. Moving it away from x 0 widens
 * the gap between both.
 */
export const catEars = picture(pair(path('M16 0L26 -46L58 -6Z', orange.base) + path('M26 -6L30 -30L46 -8Z', coral.light)));
/**
 * A star with four points, each 34 from the centre. The curves bend in towards 4, and a larger
 * number there would make it plumper.
 */
export const glint = picture(glow(path('M0 -34Q4 -4 34 0Q4 4 0 34Q-4 4 -34 0Q-4 -4 0 -34Z', white.light)));

/** Never a day off. */
export const rosette = picture(
  path('M-20 20L-34 84L-12 70L0 88L12 70L34 84L20 20Z', red.dark) +
    times(10, (i) => at(0, 0, oval(0, -36, 15, 20, red.base), 1, i * 36)) +
    dot(0, 0, 36, yellow.base) +
    dot(0, 0, 30, yellow.light) +
    write(0, 1, '全勤', { size: 27, fill: red.dark }),
);
/** For whoever dares to go home on time. */
export const helmet = picture(
  path('M-66 26Q-70 -58 0 -60Q70 -58 66 26Z', yellow.dark) +
    path('M-62 22Q-64 -52 -4 -56Q30 -54 40 22Z', yellow.base) +
    path('M-13 -62H13L17 24H-17Z', yellow.light) +
    box(-84, 14, 168, 24, yellow.dark, 12) +
    box(-84, 12, 168, 15, yellow.base, 8) +
    dot(0, -6, 15, green.base) +
    line('M-7 -6L-1 1L8 -12', white.light, 5),
);
