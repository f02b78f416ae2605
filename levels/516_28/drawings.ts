/** A cottage that is brighter than it should be, and the sky that it has been taken from. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, shadow } from 'art/svg';
import { write } from 'art/text';

const { white, yellow, ink, violet, walnut, wood, cream, grey, sand, orange, blue, red } = TONES;
const NIGHT = mix(ink.deep, violet.deep, 0.4);

export const star = (x: number, y: number, r: number, c: string = yellow.light): Svg =>
  at(
    x,
    y,
    path(`M0 ${-r}L${r * 0.28} ${-r * 0.28}L${r} 0L${r * 0.28} ${r * 0.28}L0 ${r}L${-r * 0.28} ${r * 0.28}L${-r} 0L${-r * 0.28} ${-r * 0.28}Z`, c),
  );

/** From the beam upwards; it goes on above all screens. (0, 0) is its lower left corner. */
export const sky = picture(
  glow(box(-40, -800, 1920, 800, NIGHT) + box(-40, -120, 1920, 120, mix(NIGHT, blue.deep, 0.4))) +
    box(-40, -18, 1920, 40, walnut.dark) +
    box(-40, -18, 1920, 12, wood.base),
);

export const night = picture(glow(box(-440, -900, 880, 1900, NIGHT) + oval(0, 960, 560, 560, mix(NIGHT, blue.deep, 0.5))));

type Shape = readonly (readonly [x: number, y: number])[];
/** What hung where is written above it: places 1 to 10. */
const SHAPES: readonly Shape[] = [
  [
    [-90, -20],
    [-50, 16],
    [-10, -14],
    [30, 18],
    [70, -12],
    [110, 14],
  ],
  [
    [-70, -30],
    [-40, -26],
    [-14, -10],
    [10, 8],
    [14, 40],
    [60, 40],
    [64, 6],
    [10, 8],
  ],
  [
    [-50, 10],
    [-30, -26],
    [14, -34],
    [50, -6],
    [36, 30],
    [-16, 36],
    [-50, 10],
  ],
  [
    [-56, 0],
    [-38, -34],
    [0, -46],
    [38, -34],
    [56, 0],
    [38, 34],
    [0, 46],
    [-38, 34],
    [-56, 0],
  ],
  [
    [0, 56],
    [0, 0],
    [-40, 0],
    [-22, -44],
    [22, -44],
    [40, 0],
    [0, 0],
  ],
  [
    [-52, 20],
    [-60, -14],
    [-30, -40],
    [0, -30],
    [30, -42],
    [60, -14],
    [50, 20],
  ],
  [
    [0, -50],
    [-44, -20],
    [-40, 50],
    [0, 30],
    [40, 50],
    [44, -20],
    [0, -50],
  ],
  [
    [-40, 0],
    [-60, -24],
    [-40, -40],
    [-20, -24],
    [-40, 0],
    [40, 0],
    [20, -24],
    [40, -40],
    [60, -24],
    [40, 0],
  ],
  [
    [-54, 4],
    [-30, -30],
    [24, -30],
    [56, 0],
    [30, 30],
    [-30, 30],
    [-54, 4],
  ],
  [
    [-56, 14],
    [-40, -20],
    [0, -24],
    [56, 6],
    [50, 24],
    [-56, 14],
  ],
];
const drawn = (shape: Shape, c: string, r: number, w: number): Svg =>
  line(`M${shape.map(([x, y]) => `${x} ${y}`).join('L')}`, c, w) + shape.map(([x, y]) => star(x, y, r, c)).join('');
export const dim = SHAPES.map((shape) => picture(glow(drawn(shape, mix(NIGHT, grey.base, 0.55), 11, 2))));
export const lit = SHAPES.map((shape) => picture(glow(drawn(shape, yellow.light, 19, 4))));
export const milkyWay = picture(
  glow(
    path('M-60 -40C300 -150 700 60 1100 -60S1700 -120 1900 -20V60C1500 -20 1300 90 900 60S200 30 -60 90Z', violet.light, 'opacity=".35"') +
      Array.from({ length: 60 }, (_, i) => star(i * 32, Math.sin(i * 0.9) * 46 + ((i * 37) % 40) - 20, 5 + (i % 3) * 4)).join(''),
  ),
);

/** What glitters wherever some of them are. */
export const swarm = picture(
  glow(
    [
      [-44, 6, 16],
      [-18, -22, 22],
      [12, 8, 26],
      [42, -18, 17],
      [30, 28, 14],
      [-26, 32, 15],
    ]
      .map(([x = 0, y = 0, r = 0], i) => star(x, y, r, i % 2 ? yellow.light : white.light))
      .join(''),
  ),
);
export const galaxy = picture(
  glow(
    oval(0, 0, 110, 34, violet.base) +
      line('M-80 0C-60 -26 20 -30 40 -8C52 10 -10 20 -20 4M80 0C60 26 -20 28 -40 8', white.light, 7) +
      [-60, -20, 26, 64].map((x, i) => star(x, i % 2 ? -10 : 10, 11)).join(''),
  ),
);
export const pancake = picture(
  shadow(120) +
    oval(0, -14, 66, 22, orange.dark) +
    oval(0, -20, 66, 22, orange.light) +
    [-36, -8, 22, 44].map((x, i) => dot(x, -20 + (i % 2) * 8, 4, cream.light)).join(''),
);
export const crack = picture(
  line('M-40 -40L-10 -14L-24 14L10 40M-10 -14L30 -30M-24 14L-50 30', yellow.light, 8) + line('M-40 -40L-10 -14L-24 14L10 40', walnut.base, 3),
);
export const hole = picture(
  path('M-62 -30L-30 -56L14 -46L56 -54L66 0L48 46L-8 56L-56 40Z', ink.deep) +
    box(-40, 12, 80, 24, red.base, 8) +
    box(-46, -2, 16, 38, red.dark, 7) +
    box(30, -2, 16, 38, red.dark, 7),
);
export const lining = picture(
  path('M-74 -84L-14 -96V60H-86ZM74 -84L14 -96V60H86Z', sand.light) +
    glow([-62, -36, 40, 64].map((x) => [-60, -28, 4, 36].map((y) => star(x, y, 10)).join('')).join('')),
);
export const coat = picture(
  path('M-66 -92Q0 -116 66 -92L78 66H-78Z', wood.dark) +
    line('M0 -98V64', walnut.deep, 4) +
    [-66, -30, 6, 42].map((y) => dot(12, y, 6, yellow.base)).join('') +
    box(-80, 60, 160, 10, yellow.light, 5),
);
const craters = [
  [-50, -30, 24],
  [36, -50, 16],
  [50, 30, 28],
  [-20, 46, 18],
  [-70, 30, 12],
]
  .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, yellow.base, 'opacity=".5"'))
  .join('');
export const lamp = picture(
  line('M0 -260V-90', ink.base, 7) +
    glow(dot(0, 0, 104, yellow.light) + craters) +
    path('M-116 -6C-110 -70 -60 -112 0 -112C60 -112 110 -70 116 -6Z', orange.base) +
    box(-122, -12, 244, 16, orange.dark, 8),
);
export const moon = picture(
  line('M0 -420V-190', ink.base, 9) +
    glow(dot(0, 0, 250, yellow.light, 'opacity=".25"') + dot(0, 0, 200, yellow.light) + at(0, 0, craters, 1.8)) +
    at(0, -200, box(-16, -26, 32, 40, grey.base, 8)),
);
export const label = picture(
  at(
    0,
    0,
    line('M0 -60V-30', sand.dark, 5) + box(-170, -36, 340, 76, cream.light, 10) + write(0, 2, '吊灯，不算星星', { size: 42, fill: red.dark }),
    1,
    -4,
  ),
);
export const veil = picture(glow(box(-2, -2, 4, 4, violet.deep)));
