import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, sky, blue, grey, wood, red, pink, teal, yellow, lime, ink } = TONES;

/** On a stick; its foot is at (0, 0). */
const lollyIn = (c: typeof sky): Svg =>
  box(-7, -34, 14, 36, wood.light, 6) +
  path('M-30 -30V-98Q-30 -128 0 -128Q30 -128 30 -98V-30Z', c.base) +
  box(-18, -106, 9, 62, c.light, 4) +
  box(6, -106, 9, 62, c.dark, 4);
export const lolly = picture(lollyIn(sky));
export const lollies = [pink, lime, yellow].map((c) => picture(lollyIn(c)));

/** He is on a drip, of ice. Its foot is at (0, 0). */
export const iceBag = picture(
  path('M-34 0Q-44 -60 -16 -76H16Q44 -60 34 0Q0 12 -34 0Z', blue.light) +
    path('M-26 -6Q-34 -40 0 -44Q34 -40 26 -6Q0 2 -26 -6Z', sky.light) +
    at(-10, -24, box(-9, -9, 18, 18, white.light, 4), 1, 20) +
    at(12, -18, box(-8, -8, 16, 16, white.light, 4), 1, -14) +
    box(-18, -90, 36, 18, blue.dark, 6) +
    write(0, -56, '冰', { size: 22, fill: blue.deep }),
);
export const pole = picture(box(-4, -250, 8, 250, grey.dark, 4) + line('M0 -246H34V-232', grey.dark, 7));

/** Open towards the road, for all who want to learn, and below both hands; the left one is at (0, 0). */
export const notes = {
  art:
    box(-98, -18, 124, 136, teal.dark, 10) +
    box(-90, -12, 108, 124, white.light, 6) +
    write(-38, 34, '偏方', { size: 48, fill: red.base }) +
    line('M-76 70H4M-76 86H4M-76 102H-30', grey.base, 6),
  size: 32,
  grip: [0, 0],
} as const;

/** Hot air. */
export const shimmer = picture(
  times(3, (i) => line(`M-330 ${i * 26}q41 -18 82 0t82 0t82 0t82 0t82 0t82 0t82 0t82 0`, white.light, 7, `opacity="${0.34 - i * 0.08}"`)),
);
/** What he has won. */
export const prize = picture(
  box(-74, -40, 148, 84, red.dark, 10) +
    box(-74, -44, 148, 82, red.base, 10) +
    box(-64, -34, 128, 62, yellow.light, 6) +
    write(0, -2, '头奖', { size: 50, fill: red.dark }),
);
/** Straight from the sun, through whatever stands there. */
export const beam = picture(
  path('M-20 0L20 0L96 -640L-60 -640Z', yellow.light, 'opacity=".75"') + path('M-6 0L8 0L40 -640L-10 -640Z', white.light, 'opacity=".8"'),
);

/** An ice cream freezer from inside; (0, 0) is the middle of its rear edge. */
export const inside = picture(
  box(-360, 0, 720, 1160, sky.dark) +
    path('M-360 0H360L300 330H-300Z', sky.base) +
    path('M-360 0L-300 330V1160H-360Z', teal.light) +
    path('M360 0L300 330V1160H360Z', sky.dark) +
    box(-360, -14, 720, 30, white.light, 12) +
    times(15, (i) => path(`M${-350 + i * 48} 14h40l${-14 + (i % 3) * 3} ${40 + (i % 4) * 16}Z`, white.light)) +
    [
      [-210, 120],
      [-60, 190],
      [110, 110],
      [230, 210],
    ]
      .map(([x = 0, y = 0]) => times(3, (k) => at(x, y, line('M-22 0H22M-14 -7v14M14 -7v14', sky.light, 6), 1, k * 60)))
      .join('') +
    path('M-360 330Q-240 270 -120 318Q40 372 180 312Q290 276 360 320V1160H-360Z', sky.light) +
    path('M-360 420Q-200 380 -40 430Q160 480 360 410V1160H-360Z', mix(sky.light, sky.base, 0.4)),
);
/** Every guest has one. (0, 0) is its middle. */
export const towel = picture(
  path('M-190 -70H190L250 90H-250Z', red.base) +
    times(4, (i) => path(`M${-142 + i * 95} -70h47l${14 + (i - 1) * 15} 160h-63Z`, yellow.light)) +
    line('M-250 92H250', white.light, 12),
);

/** Home, far away; its foot is at (0, 0). */
export const peak = picture(
  path('M-120 0L-34 -112L-8 -92L22 -132L118 0Z', mix(sky.base, sky.light, 0.3)) +
    path('M22 -132L118 0H40L52 -46L30 -66Z', mix(sky.base, sky.dark, 0.3)) +
    path('M-34 -112L-8 -92L22 -132L56 -85L34 -74L16 -88L-4 -66L-24 -82L-58 -81Z', white.light),
);
/** It stays where it falls, even here. (0, 0) is the middle of the horizon. */
export const snowed = picture(
  box(-360, 0, 720, 1100, white.light, 0, 'opacity=".62"') +
    times(9, (i) => path(`M${-380 + i * 90} ${60 + (i % 3) * 170}q60 -34 130 0q-60 22 -130 0Z`, white.light, 'opacity=".7"')),
);

/** They have time. */
export const vulture = picture(
  path('M-52 -10Q-26 -26 0 -4Q26 -26 52 -10Q30 -8 12 8Q0 16 -12 8Q-30 -8 -52 -10Z', ink.dark) +
    dot(0, 12, 8, pink.base) +
    path('M-4 16L0 28L4 16Z', yellow.dark),
);

/** Where he would like to go next. */
export const postcard = picture(
  box(-58, -40, 116, 80, white.light, 6) +
    box(-51, -33, 102, 66, sky.base, 3) +
    path('M-46 33L-12 -12H12L46 33Z', wood.deep) +
    path('M-12 -12H12L6 6L0 -2L-7 10Z', red.base) +
    pair(dot(9, -22, 7, red.light)) +
    dot(0, -26, 9, yellow.base),
);
