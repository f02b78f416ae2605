/** The field in the valley, from dust to lake. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { mix, type Ramp, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { WIDE } from './drawings';

const { white, ink, wood, walnut, sand, sky, lime, green, pink, blue, red } = TONES;
const HALF = WIDE / 2;

/**
 * The leaf head has its foot near y 0 and grows upward, so a larger scale in row makes a cabbage
 * taller without sinking it into the soil.
 */
const LEAF = 'M0 4Q-46 2 -48 -40Q-46 -74 -18 -70Q0 -90 18 -70Q46 -74 48 -40Q46 2 0 4Z';
/**
 * Placed to suit the head of a cabbage, between about y -48 and 8. The boat in sail borrows cool
 * at 1.9 times the size, so a change to that face shows there too. Face is derived from the keys,
 * so a new entry is accepted by cabbage at once.
 */
const FACES = {
  faint: line('M-24 -46l12 12M-12 -46l-12 12M12 -46l12 12M24 -46l-12 12', ink.deep, 6) + path('M-9 -22Q0 -30 9 -22V0Q0 8 -9 0Z', pink.dark),
  weak: line('M-24 -38H-10M10 -38H24M-8 -16Q0 -22 8 -16', ink.deep, 6),
  glad: dot(-17, -40, 7, ink.deep) + dot(17, -40, 7, ink.deep) + path('M-16 -26H16Q12 -4 0 -4T-16 -26Z', ink.deep),
  cool: box(-30, -48, 26, 18, ink.deep, 7) + box(4, -48, 26, 18, ink.deep, 7) + line('M-6 -43H6M-12 -18Q0 -8 14 -20', ink.deep, 6),
} as const;
type Face = keyof typeof FACES;
/**
 * The outer leaves go behind the head, and the face comes last, on top. The colours are passed in,
 * so the same shape serves withered and fresh plants.
 */
export const cabbage = ({ base, dark, light }: Ramp, face: Face): Svg =>
  path('M-30 6Q-72 -6 -62 -50Q-30 -40 -14 -4Z', dark) +
  path('M30 6Q72 -6 62 -50Q30 -40 14 -4Z', dark) +
  path(LEAF, base) +
  path('M-34 -56Q-24 -78 0 -76Q-30 -60 -36 -30Z', light) +
  FACES[face];

/**
 * Upper and lower edges move on by different steps, 62 and 64 at the sides, so the furrows get
 * thicker towards the viewer: the first is 22 thick there, from -110 to -88, and the last 28, from
 * 76 to 104.
 */
const ground = ({ base, dark }: Ramp): Svg =>
  box(-HALF, -170, WIDE, 500, base) +
  times(4, (i) =>
    path(`M${-HALF} ${-110 + i * 62}Q0 ${-140 + i * 68} ${HALF} ${-110 + i * 62}V${-88 + i * 64}Q0 ${-116 + i * 70} ${-HALF} ${-88 + i * 64}Z`, dark),
  );
/**
 * The remainder by 5 keeps neighbours out of the same row: the rows run 0, 2, 4, 1, 3 and then
 * repeat. Crack 3 lands at x -200, y -26.
 */
const cracks: Svg = times(11, (i) =>
  at(-500 + i * 100, -70 + ((i * 2) % 5) * 44, line('M-40 0L-14 10L0 -6L26 8L44 -4M-14 10L-20 32M26 8L30 28', wood.dark, 6)),
);

/** Where the five stand; 老钱 has the place between them. */
const ROW = [-300, -186, 96, 206, 316] as const;
/**
 * Odd places stand 30 lower, at y 82 instead of 52. The index is handed to art so that a caller
 * can vary face or tilt from plant to plant.
 */
const row = (art: (i: number) => Svg, scale = 1): Svg => ROW.map((x, i) => at(x, 52 + (i % 2) * 30, art(i), scale)).join('');
const limp: Ramp = { light: sand.light, base: mix(lime.base, sand.base, 0.6), dark: sand.dark, deep: sand.deep };
const dry: Ramp = { ...sand, base: sand.dark, dark: wood.base };
/**
 * Planted beside the second cabbage only, and only in the driest field.
 */
const flag: Svg = line('M0 0V-76', walnut.base, 6) + path('M0 -76Q24 -88 48 -74V-40Q24 -54 0 -42Z', white.light);
/**
 * Drawn after each cabbage in the flooded field, so the water line crosses its foot.
 */
const ripple: Svg = line('M-70 4Q-36 -8 0 4T70 4', white.light, 7);

/** By what the cloud has lost. */
export const fields = {
  0: picture(ground(dry) + cracks + row((i) => at(0, -14, cabbage(limp, 'faint'), 1, i % 2 ? 84 : -80) + (i === 1 ? at(30, -14, flag) : ''))),
  20: picture(ground({ ...wood, base: wood.base }) + row((i) => cabbage(lime, i % 2 ? 'weak' : 'glad'), 1.05)),
  50: picture(ground({ ...lime, base: lime.dark, dark: green.base }) + row(() => cabbage(lime, 'glad'), 1.25)),
  80: picture(ground(green) + row((i) => cabbage(lime, i % 2 ? 'cool' : 'glad'), 1.7)),
  100: picture(
    ground({ ...sky, base: sky.dark, dark: mix(sky.dark, blue.base, 0.4) }) + row((i) => cabbage(lime, i % 2 ? 'cool' : 'glad') + ripple, 1.4),
  ),
} as const;
/**
 * Frog and luggage share one picture, so showing a single node brings in both.
 */
export const visitor = picture(at(0, -34, prop('frog', 70)) + at(50, -22, prop('luggage', 46)));

// The last picture
const swell = (y: number, c: string): Svg =>
  path(`M-400 ${y}Q-350 ${y - 26} -300 ${y}T-200 ${y}T-100 ${y}T0 ${y}T100 ${y}T200 ${y}T300 ${y}T400 ${y}V900H-400Z`, c);
/**
 * Each swell is filled down to y 900, so they must go from far to near: 150, 260, 420.
 */
export const lake = flat(
  box(-400, -900, 800, 1200, sky.dark) +
    box(-400, -180, 800, 400, mix(sky.dark, sky.base, 0.6)) +
    path('M-400 60Q-260 -60 -90 40Q70 -60 240 30Q330 -20 400 30V200H-400Z', mix(lime.base, sky.base, 0.4)) +
    swell(150, sky.dark) +
    swell(260, mix(sky.dark, blue.base, 0.5)) +
    swell(420, blue.base),
);
/**
 * The lighter stripe in sail.near repeats the left-hand points of this outline, so a new hull
 * shape needs the same change there.
 */
const HULL = 'M-190 -40Q-170 100 -70 116H70Q170 100 190 -40Q150 -10 110 -30Q60 0 0 -20Q-60 0 -110 -30Q-150 -10 -190 -40Z';
/** 老钱 stands in it up to the waist. */
export const sail = {
  far: picture(
    path('M-206 -10Q-240 -130 -150 -124Q-100 -170 -46 -130Q0 -170 50 -130Q110 -170 152 -124Q240 -130 206 -10Z', green.dark) +
      oval(0, -14, 196, 40, sky.base),
  ),
  near: picture(
    at(0, 10, path(HULL, lime.base), 1.1) +
      at(0, 10, path('M-190 -40Q-170 100 -70 116L-40 116Q-120 60 -140 -18Z', lime.light), 1.1) +
      at(0, 96, FACES.cool, 1.9),
  ),
} as const;
/** Each dips on its own side. */
const oar = (side: 1 | -1): Held => ({
  art: at(16, 16, line(`M${-14 * side} -6L${8 * side} 2`, wood.base, 2) + at(10 * side, 3, oval(0, 0, 5.4, 2.8, wood.light), 1, 20 * side)),
  size: 176,
  grip: [16 - 12 * side, 11],
});
/**
 * The side mirrors the oar inside its own art: L is gripped at x 28 with the blade at 6, R is
 * gripped at 4 with the blade at 26.
 */
export const oars = { L: oar(-1), R: oar(1) };
/**
 * The same swell as the nearest one in lake, as a picture of its own. The farewell scene draws it
 * again after the boat, which puts the hull behind the front wave. Height and colour must match
 * those in lake, or a second wave line appears.
 */
export const surge = flat(swell(420, blue.base));
export const slogan = picture(
  line('M-126 60V216M92 60V200', walnut.base, 11) +
    box(-150, -74, 300, 148, white.light, 14) +
    box(-150, -74, 300, 148, 'none', 14, `stroke="${walnut.base}" stroke-width="10"`) +
    write(0, -34, '够了！谢谢！', { size: 42 }) +
    write(0, 26, '能退一半吗？', { size: 42, fill: red.base }),
);
