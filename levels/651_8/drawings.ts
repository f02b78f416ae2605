import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { at, box, dot, line, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { red, yellow, orange, sand, wood, walnut, grey, white, ink, blue, sky } = TONES;

/** Of the sedan chair; (0, 0) lies on the ground below its middle. */
const FLOOR = -44;
const EAVES = -186;
const HALF = 70;

export const pole = picture(box(-154, -113, 308, 11, wood.dark, 5) + box(-154, -113, 308, 4, wood.light, 2) + pair(dot(154, -108, 9, yellow.dark)));

export const chairBack = picture(
  shadow(170) +
    box(-HALF, EAVES, 2 * HALF, FLOOR - 18 - EAVES, red.deep, 4) +
    times(3, (i) => times(3, (k) => dot(-40 + i * 40, -166 + k * 40, 5, red.dark))),
);
export const throne = picture(
  path('M-50 -46V-150Q-50 -176 -28 -172Q0 -190 28 -172Q50 -176 50 -150V-46Z', yellow.dark) +
    path('M-42 -46V-146Q-42 -166 -26 -163Q0 -178 26 -163Q42 -166 42 -146V-46Z', yellow.base) +
    box(-32, -150, 64, 100, red.base, 14) +
    pair(dot(46, -172, 9, yellow.light)),
);
/** Hangs below the floor. */
export const toyChest = picture(
  box(-50, -40, 100, 32, walnut.dark, 5) +
    box(-50, -40, 100, 25, wood.base, 5) +
    pair(box(24, -40, 9, 32, yellow.dark)) +
    box(-9, -32, 18, 16, yellow.base, 4) +
    dot(0, -24, 3, ink.deep),
);
export const floor = picture(
  box(-HALF - 6, FLOOR - 2, 2 * HALF + 12, 13, yellow.dark, 4) + box(-HALF - 6, FLOOR - 2, 2 * HALF + 12, 5, yellow.light, 3),
);

/** One half of the curtain, drawn back so far from the middle where a face is. */
const curtain = (gap: number, hem: number): Svg => {
  const top = EAVES + 4;
  const side = HALF - 2;
  if (gap > 50)
    return (
      path(`M${gap - 12} ${top}Q${gap} -140 ${gap} -110Q${gap + 6} -80 ${gap} ${hem}H${side}V${top}Z`, yellow.base) +
      line(`M62 ${top + 10}V${hem - 4}`, yellow.dark, 5) +
      box(gap - 4, -112, side - gap + 6, 10, red.base, 4)
    );
  const edge = gap ? `M${gap - 12} ${top}Q${gap + 14} -150 ${gap} -116Q4 -104 0 -92` : `M0 ${top}`;
  return (
    path(`${edge}V${hem}H${side}V${top}Z`, yellow.base) +
    [14, 32, 50].map((x) => line(`M${x} ${gap ? -84 : top + 14}V${hem - 16}`, yellow.dark, 5)).join('') +
    path(`M0 ${hem}H${side}v-9H0Z`, red.base)
  );
};
const roof =
  path('M-104 -184Q-84 -190 -74 -212Q-36 -228 0 -238Q36 -228 74 -212Q84 -190 104 -184Q110 -176 100 -172H-100Q-110 -176 -104 -184Z', orange.dark) +
  path('M-96 -184Q-76 -192 -66 -210Q-34 -224 0 -232Q34 -224 66 -210Q76 -192 96 -184Z', yellow.base) +
  path('M-84 -186Q-70 -194 -62 -208Q-32 -222 -6 -228Q-24 -206 -26 -186Z', yellow.light) +
  times(9, (i) => path(`M${-90 + i * 20} -176h20q0 16 -10 16t-10 -16Z`, i % 2 ? yellow.light : red.base)) +
  dot(0, -240, 11, red.base) +
  dot(-3, -243, 4, red.light) +
  pair(line('M96 -174V-162', red.dark, 4) + path('M91 -164h10l3 16h-16Z', red.base));
const front = (gap: number, hem = -34) => picture(pair(box(HALF - 8, EAVES, 12, hem - EAVES - 4, red.dark, 3) + curtain(gap, hem)) + roof);

/** By how far the curtains are open; without a floor they are shorter, too. */
export const fronts = { closed: front(0), drawn: front(30), window: front(42), open: front(56), short: front(30, -58) };

/** One of two that run below the hem, toes to the right: blue trousers and a toe, or it would be a chair's leg. (0, 0) is below the ankle. */
export const boot = picture(
  box(-13, -104, 26, 66, blue.dark, 4) +
    box(-13, -104, 9, 66, blue.base, 4) +
    path('M-17 -44H17V-26Q42 -24 44 -6Q44 4 34 4H-12Q-19 4 -19 -6Z', orange.dark) +
    path('M-17 -44H17V-24Q40 -22 42 -5H-18Z', yellow.base) +
    path('M-11 -40H-1V-10H-12Z', yellow.light) +
    box(-20, -50, 40, 11, red.base, 5),
);

/** Stands on a bridge and means it: 97 斤 and no more. Around (0, 0). */
const disc =
  dot(0, 3, 50, red.deep) +
  dot(0, 0, 50, red.base) +
  dot(0, 0, 38, white.light) +
  write(0, -6, '97', { size: 44, fill: ROLE.ink }) +
  write(0, 21, '斤', { size: 19, fill: ROLE.ink });
export const limit = picture(disc);
export const limitOnPole = picture(box(-6, 0, 12, 210, grey.dark, 4) + box(-6, 0, 5, 210, grey.light, 3) + disc);

/** For whoever throws things from a wall. (0, 0) is the middle of its upper edge. */
export const parapet = picture(
  times(4, (i) => box(-66 + i * 36, -16, 24, 20, red.base, 3)) +
    box(-70, 0, 140, 60, red.dark, 4) +
    box(-70, 0, 140, 12, red.base, 3) +
    box(-70, 46, 140, 12, yellow.dark, 3),
);

/** On the back of his tracksuit, which is seen from the front here: he has put it on in a hurry. */
export const badge = box(-25, -13, 50, 26, white.light, 5) + write(0, 0, '二年级', { size: 15, fill: blue.deep });

/** A moat, and a bridge that leads away from the viewer over it; (0, 0) is the middle of the screen. */
const rail = (x: number): Svg =>
  line(`M${x * 212} 232Q${x * 176} 96 ${x * 136} 40`, white.dark, 20) +
  line(`M${x * 212} 226Q${x * 176} 90 ${x * 136} 34`, white.light, 12) +
  [
    [212, 244, 1.1],
    [180, 130, 0.9],
    [138, 56, 0.7],
  ]
    .map(([far = 0, y = 0, k = 1]) => box(x * far - 13 * k, y - 64 * k, 26 * k, 66 * k, white.base, 5) + dot(x * far, y - 68 * k, 14 * k, red.base))
    .join('');
export const bridge = picture(
  box(-360, 62, 720, 164, sky.dark) +
    box(-360, 54, 720, 14, grey.dark) +
    times(9, (i) => line(`M${-340 + i * 84} ${100 + (i % 3) * 40}q14 -9 28 0t28 0`, sky.light, 5)) +
    path('M-212 240Q-176 104 -136 50H136Q176 104 212 240Z', sand.light) +
    path('M-212 240Q0 206 212 240V262H-212Z', grey.base) +
    times(4, (i) => path(`M${-190 + i * 9} ${200 - i * 38}H${190 - i * 9}v9H${-190 + i * 9}Z`, sand.base)) +
    rail(-1) +
    rail(1),
);

/** A platform that weighs whole sedan chairs; (0, 0) is the middle of its upper edge. */
export const scales = picture(
  shadow(330, 34) +
    box(-150, 0, 300, 30, grey.deep, 8) +
    box(-150, 0, 300, 14, grey.base, 7) +
    box(-150, 0, 300, 5, grey.light, 3) +
    dot(0, 40, 29, grey.deep) +
    dot(0, 39, 24, white.light) +
    times(7, (i) => at(0, 39, box(-1.5, -22, 3, 6, ink.light), 1, -90 + i * 30)) +
    line('M0 41L-11 29', red.base, 5) +
    dot(0, 41, 4, red.dark),
);

/** For whoever is too heavy for the bridge; it is full already. (0, 0) lies on the water. */
export const ferry = picture(
  box(-5, -110, 10, 110, wood.deep, 4) +
    box(-72, -138, 144, 54, wood.dark, 8) +
    box(-67, -134, 134, 46, white.light, 6) +
    write(0, -110, '排队坐船', { size: 31, fill: red.dark }) +
    [-60, -30, 30, 60]
      .map((x, i) => dot(x, -46, 17, i % 2 ? orange.light : sand.light) + path(`M${x - 18} -50Q${x} -78 ${x + 18} -50Z`, walnut.deep))
      .join('') +
    path('M-108 -40Q0 -14 108 -40L84 12H-84Z', walnut.base) +
    path('M-108 -40Q0 -14 108 -40L104 -28Q0 -2 -104 -28Z', wood.base) +
    line('M-116 14q14 -9 28 0t28 0t28 0t28 0t28 0t28 0t28 0t28 0', white.light, 6),
);
