/** Where an old man keeps a hundred million stars. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { at, box, dot, flip, line, oval, pair, path, STAR, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, sand, orange, yellow, sky, violet, grey, ink, walnut, wood, red, pink, mint, blue } = TONES;

/** The Milky Way, wound up over a drain. */
const arm = (turn: number): Svg =>
  at(
    0,
    0,
    path('M0 0C40 -60 130 -40 140 20C120 -6 60 -22 34 6Z', violet.light) +
      path('M0 0C60 -20 110 10 96 50C84 22 40 14 14 12Z', pink.base, 'opacity=".8"'),
    1,
    turn,
  );
/**
 * Five arms 72 degrees apart make the full turn. Each star is 2.4 radians further round than the
 * last and 2.5 further out, from 24 to 136.5, which scatters them evenly without chance and keeps
 * them on the disc of 150. What is joined later is painted on top, so the bright core has to come
 * last. The scale of 0.52 flattens the whole into a slanted view.
 */
export const galaxy = picture(
  glow(
    at(
      0,
      0,
      dot(0, 0, 150, violet.deep) +
        dot(0, 0, 128, violet.dark) +
        times(5, (i) => arm(i * 72)) +
        times(46, (i) =>
          dot(Math.cos(i * 2.4) * (24 + i * 2.5), Math.sin(i * 2.4) * (24 + i * 2.5), 3 + (i % 3) * 2, i % 2 ? white.light : yellow.light),
        ) +
        dot(0, 0, 34, yellow.base) +
        dot(0, 0, 22, white.light),
      [1, 0.52],
    ),
  ),
);
/**
 * The zeros belong to the picture and don't count anything. They are written at y -23, the middle
 * of a window that reaches from -34 to -12.
 */
export const meter = picture(
  box(-44, -52, 88, 104, grey.dark, 10) +
    box(-36, -44, 72, 88, white.light, 8) +
    box(-28, -34, 56, 22, ink.dark, 4) +
    write(0, -23, '0000', { size: 20, fill: '#9fe08a' }),
);
/**
 * The discs look the same at any angle, so only the red wedge lets a spin be seen. It points to
 * the hub at (0, 0).
 */
export const wheel = picture(dot(0, 0, 21, grey.light) + dot(0, 0, 16, white.dark) + path('M0 0L-6 -16H6Z', red.base));

/** Round, pale, with craters. */
const moonArt = (r: number): Svg =>
  dot(0, 0, r * 1.5, yellow.light, 'opacity=".12"') +
  dot(0, 0, r * 1.24, yellow.light, 'opacity=".2"') +
  dot(0, 0, r, sand.light) +
  [
    [-0.4, -0.34, 0.2],
    [0.34, -0.5, 0.13],
    [0.46, 0.1, 0.22],
    [-0.2, 0.3, 0.15],
    [-0.64, 0.16, 0.1],
    [0.1, 0.66, 0.12],
  ]
    .map(([x = 0, y = 0, s = 0]) => dot(x * r, y * r, s * r, sand.base) + dot(x * r + 2, y * r + 3, s * r * 0.78, '#f3dc9d'))
    .join('');
/**
 * All measures are shares of w, so one shape serves the hanging lamp at 120 and the fallen shade
 * at 200. The rim lies at y 0 and reaches 0.56 of w to either side: 67.2 at 120, and 112 at 200.
 */
const shadeArt = (w: number): Svg =>
  path(`M${-w * 0.2} ${-w * 0.36}H${w * 0.2}L${w * 0.56} 0Q0 ${w * 0.1} ${-w * 0.56} 0Z`, red.base) +
  path(`M${-w * 0.56} 0Q0 ${w * 0.1} ${w * 0.56} 0L${w * 0.52} ${-w * 0.05}Q0 ${w * 0.04} ${-w * 0.52} ${-w * 0.05}Z`, yellow.base);
/** It hangs from (0, 0). */
export const lamp = picture(line('M0 0V60', ink.dark, 6) + glow(at(0, 120, moonArt(60))) + at(0, 88, shadeArt(120)));
/**
 * One dark tone throughout makes it a silhouette. Its head is on the right, the way the controller
 * moves it, from x -34 to 34.
 */
export const hare = picture(
  oval(0, 6, 20, 13, grey.dark) +
    dot(18, -6, 10, grey.dark) +
    at(16, -22, oval(0, 0, 4, 13, grey.dark), 1, -12) +
    at(24, -20, oval(0, 0, 4, 13, grey.dark), 1, 14) +
    dot(-20, 2, 6, grey.dark),
);
/**
 * The cord ends 178 above the centre. The ending hangs the picture 176 below its node for that
 * reason, so a change of the cord's length has to be followed there.
 */
export const moon = picture(line('M0 -178V-150', ink.base, 9) + line('M0 -180q-26 6 -20 22t20 10', grey.light, 9) + glow(moonArt(158)));
/**
 * Turned by 168 degrees, it lies almost upside down, with the shadow painted first and so beneath
 * it.
 */
export const fallenShade = picture(shadow(210) + at(0, -24, shadeArt(200), 1, 168));
/**
 * It reads "ceiling lamp, doesn't count as a star". The cream sheet ends 6 lower than the white
 * one and shows as its edge.
 */
export const note = picture(
  line('M0 -74V-40', ink.base, 5) +
    box(-92, -44, 184, 116, cream.base, 8) +
    box(-92, -48, 184, 114, white.light, 8) +
    write(0, -16, '吊灯', { size: 46, fill: red.dark }) +
    write(0, 34, '不算星星', { size: 36, fill: ink.deep }),
);

export const pancake = picture(
  oval(0, 6, 96, 34, white.dark) +
    oval(0, 0, 94, 31, white.light) +
    oval(0, -7, 82, 27, wood.dark) +
    oval(0, -11, 82, 26, sand.dark) +
    oval(0, -13, 66, 19, sand.base),
);
/**
 * The shade is a picture of its own, as the controller takes it away and leaves the post standing.
 */
export const lampPost = picture(
  shadow(110) + oval(0, -6, 46, 12, walnut.dark) + box(-6, -236, 12, 232, walnut.base, 5) + box(-14, -254, 28, 24, yellow.dark, 5),
);
export const lampShade = picture(
  glow(dot(0, 30, 130, yellow.light, 'opacity=".3"')) +
    path('M-38 -50H38L76 50Q0 66 -76 50Z', orange.light) +
    path('M-16 -50H16L30 56Q0 60 -30 56Z', white.light),
);
export const beams = picture(glow(pair(path('M8 0L150 -46V38Z', yellow.light, 'opacity=".45"'))));
export const slotBeam = picture(glow(path('M-10 0L-46 -110H46L10 0Z', yellow.light, 'opacity=".6"')));
export const sealLight = picture(
  glow(box(-72, -3, 144, 7, yellow.light, 3) + box(-78, -9, 156, 19, yellow.light, 9, 'opacity=".4"') + box(66, -4, 8, 190, yellow.light, 4)),
);
/**
 * The plaster is painted over the halo, so that light shows only around it. The cracks are one
 * path drawn twice, 13 wide in yellow and then 5 wide in white; both copies have to be changed
 * together.
 */
export const cracks = picture(
  glow(dot(0, 0, 130, yellow.light, 'opacity=".4"') + dot(0, 0, 112, yellow.light, 'opacity=".5"')) +
    box(-76, -70, 152, 140, cream.dark, 30) +
    glow(
      line('M-56 -40L-20 -20L-8 -52M-20 -20L4 10L-30 48M4 10L50 -10L62 -44M50 -10L58 40', yellow.base, 13) +
        line('M-56 -40L-20 -20L-8 -52M-20 -20L4 10L-30 48M4 10L50 -10L62 -44M50 -10L58 40', white.light, 5),
    ),
);
export const tinySofa = picture(box(-50, -44, 100, 36, red.dark, 12) + box(-58, -26, 116, 28, red.base, 10));
const face = dot(-10, -4, 5, ink.deep) + dot(10, -4, 5, ink.deep) + line('M-9 8Q0 18 9 8', ink.deep, 4);
/**
 * The face is scaled along with its star, so it fits a guest of 0.28 as well as one of 0.62.
 */
const guest = (x: number, y: number, size: number, colour: string): Svg => at(x, y, path(STAR, colour) + face, size);
export const couple = picture(
  glow(
    dot(0, 0, 76, yellow.light, 'opacity=".35"') +
      guest(-26, -6, 0.62, yellow.light) +
      guest(26, -6, 0.62, pink.light) +
      guest(-54, -38, 0.28, white.light) +
      guest(54, -38, 0.28, white.light) +
      guest(0, -52, 0.3, white.light),
  ),
);
/**
 * It reads "moved out".
 */
export const moved = picture(box(-46, -20, 92, 40, white.light, 4) + write(0, 0, '搬走了', { size: 27, fill: red.dark }));

/** Worn around the chin. */
const capArt =
  path('M-66 -58C-112 -96 -92 -176 -30 -178C10 -204 78 -184 86 -138C104 -108 88 -76 66 -58Z', sky.base) +
  path('M-52 -78C-84 -108 -66 -156 -26 -158C-50 -136 -52 -104 -38 -78Z', sky.light) +
  times(9, (i) => dot(-64 + i * 16, -58, 11, sky.dark));
/**
 * The remainders spread seven stars over x -54 to 51 and y -96 to -154. They look strewn, but are
 * the same each time.
 */
export const cap = picture(capArt + glow(times(7, (i) => at(-54 + ((i * 43) % 110), -96 - ((i * 29) % 66), path(STAR, yellow.light), 0.2))));
/**
 * Each curl has a lighter dot of 0.7 r, shifted up and to the left. The shift is about 0.26 r, so
 * the light stays within the curl.
 */
export const bigHair = picture(
  [
    [-78, -94, 30],
    [78, -94, 30],
    [-58, -134, 38],
    [58, -134, 38],
    [0, -124, 52],
    [-30, -176, 34],
    [30, -176, 34],
    [0, -206, 26],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, grey.base) + dot(x - r * 0.16, y - r * 0.2, r * 0.7, grey.light))
    .join(''),
);
export const smoke = picture(line('M0 0C-20 -24 22 -38 0 -64S14 -96 2 -112', grey.light, 9));

/** Held wide open, like those of men who sell watches. */
const flap =
  path('M26 -74L140 -96Q162 20 150 132L40 116Z', walnut.dark) +
  path('M36 -62L130 -82Q150 20 139 118L48 104Z', violet.dark) +
  times(12, (i) => line(`M${60 + (i % 3) * 30} ${-44 + Math.floor(i / 3) * 38}v9q0 7 7 5`, yellow.base, 4));
export const openCoat = picture(flap + flip(flap));
/**
 * The grid is that of the hooks in flap, three across and four down, with each star 2 to the right
 * of its hook's start and 20 below it. If one grid changes, the other has to follow.
 */
const wares = glow(
  times(12, (i) =>
    at(62 + (i % 3) * 30, -24 + Math.floor(i / 3) * 38, dot(0, 0, 56, yellow.light, 'opacity=".25"') + path(STAR, yellow.light), 0.34),
  ),
);
export const stock = picture(wares + flip(wares));
export const hem = picture(
  glow(oval(0, 0, 66, 16, yellow.base, 'opacity=".5"') + times(5, (i) => at(-48 + i * 24, (i % 2) * 8, path(STAR, yellow.light), 0.22))),
);
export const glowWorm = picture(glow(dot(0, 0, 22, mint.light, 'opacity=".5"') + dot(0, 0, 8, yellow.light)));
/**
 * The beam starts at (0, 0) and widens down to the left; the body is painted last and covers its
 * tip.
 */
export const torch = picture(glow(path('M0 0L-90 60V120Z', yellow.light, 'opacity=".5"')) + box(-8, -8, 34, 16, blue.dark, 5));
/** Hold a plunger to the wall. */
export const clips = picture([-30, -6].map((x) => at(x, -x, box(-17, -7, 34, 14, grey.dark, 7) + box(-17, -7, 34, 9, grey.base, 5), 1, 45)).join(''));
