import { picture, pictureNamed, thingPicture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { rounded } from 'art/volume';

const { grey, ink, white, sky, yellow, cream, violet, teal, red, walnut } = TONES;

/** Half the width of the belt where it ends, and heights on the stage: where it ends, and where it would vanish. */
const HALF = 322;
const [END, EYE] = [-84, 560];
const RISE = EYE - END;
/** Where the belt comes through the wall. */
export const FAR = 2.5;

/** The belt slopes down to the viewer; everything on it is placed like things on a road. */
export const onBelt = (lane: number, far: number) => ({ x: (lane * HALF) / far, y: EYE - RISE / far, scale: 1 / far });

const point = (side: number, far: number): string => `${(side * HALF) / far} ${-(EYE - RISE / far)}`;
const strip = (from: number, to: number, fill: string): Svg =>
  path(`M${point(from, 1)}L${point(from, FAR)}L${point(to, FAR)}L${point(to, 1)}Z`, fill);

/** Dark rubber between steel rims, a gate in the wall behind it. */
export const belt = picture(
  at(
    0,
    -(EYE - RISE / FAR),
    box(-168, -178, 336, 190, grey.deep, 18) +
      box(-146, -158, 292, 170, ink.deep, 8) +
      box(-168, -212, 336, 44, yellow.base, 12) +
      times(8, (i) => path(`M${-150 + i * 42} -212h20l-16 44h-20Z`, ink.base)),
  ) +
    strip(-1.1, 1.1, grey.base) +
    strip(-1.1, -1.04, white.light) +
    strip(1.04, 1.1, white.light) +
    strip(-1, 1, mix(grey.deep, grey.dark, 0.35)),
);
/** Hangs in the gate from (0, 0), and whatever comes pushes it aside. */
export const flaps = picture(times(7, (i) => box(-144 + i * 41.5, 0, 38, 166, i % 2 ? grey.deep : ink.base, 6)));
/** One of its plates, as wide as the belt, with an arrow to the viewer. */
export const slat = picture(
  box(-HALF, -12, 2 * HALF, 7, grey.base) +
    box(-HALF, -5, 2 * HALF, 6, grey.deep) +
    path('M-70 -70L0 -30L70 -70V-98L0 -58L-70 -98Z', yellow.base, 'opacity=".8"'),
);
/** Where it ends, before those who wait. */
export const sill = picture(
  box(-HALF - 38, -14, 2 * HALF + 76, 190, grey.base, 20) +
    box(-HALF - 38, 0, 2 * HALF + 76, 176, grey.dark, 20) +
    box(-HALF - 38, -18, 2 * HALF + 76, 34, white.base, 17) +
    box(-HALF - 38, -18, 2 * HALF + 76, 14, white.light, 7) +
    times(15, (i) => path(`M${-350 + i * 48} 60h26l-22 34h-26Z`, yellow.base)) +
    shadow(740, 176, 24),
);

/** Glass from end to end, and what one would rather sit in behind it. */
export const glass = pictureNamed('departures', () =>
  rounded(
    box(-380, -250, 760, 330, white.dark) +
      box(-380, -238, 760, 306, sky.base) +
      path('M-380 10Q-200 -40 0 6T380 -10V68H-380Z', sky.light) +
      box(-380, 20, 760, 48, grey.light) +
      at(-238, 42, thingPicture('airliner', { tone: 'coral' }).svg(), 0.62) +
      at(256, -66, thingPicture('airliner', { look: 'flying', tone: 'yellow' }).svg(), 0.46, 14) +
      [-370, -130, 118, 358].map((x) => box(x, -250, 14, 330, white.light)).join('') +
      box(-380, -250, 760, 16, white.light) +
      box(-380, 62, 760, 20, white.light),
  ),
);

const suitcase = (x: number, [a, b, c]: readonly [string, string, string]): Svg =>
  at(
    x,
    0,
    box(-142, -318, 284, 262, b, 30) +
      box(-142, -326, 284, 262, a, 30) +
      box(-124, -308, 248, 226, cream.dark, 20) +
      box(-124, -300, 248, 218, cream.light, 20) +
      line('M-34 -326v-14h68v14', c, 11) +
      box(-150, -92, 300, 92, b, 22) +
      box(-150, -98, 300, 84, a, 22) +
      pair(box(96, -106, 24, 26, yellow.base, 6)),
  );
/** A tray with two open suitcases; its foot is at (0, 0). */
export const tray = picture(
  box(-330, -14, 660, 30, grey.deep, 14) +
    suitcase(-160, [violet.base, violet.dark, violet.deep]) +
    suitcase(160, [teal.base, teal.dark, teal.deep]) +
    box(-336, -22, 672, 26, grey.base, 13) +
    box(-336, -22, 672, 11, grey.light, 6),
);

const BOARD = 'M0 -92Q46 -40 40 24Q36 78 0 92Q-36 78 -40 24Q-46 -40 0 -92Z';
/** As it lies in a suitcase; underfoot one sees it from the side. */
export const surfboard = picture(
  at(
    0,
    0,
    path(BOARD, teal.dark) +
      at(-2, -2, path(BOARD, teal.light), 0.92) +
      path('M-38 -6Q0 -34 38 -6V16Q0 -12 -38 16Z', TONES.coral.base) +
      line('M0 -76V76', white.light, 5) +
      path('M-7 52H7L0 78Z', teal.deep),
    1,
    28,
  ),
);

const PUFFS = [
  [26, 62, 7],
  [14, 44, 12],
  [-34, 0, 34],
  [0, -20, 40],
  [36, 0, 34],
  [0, 14, 40],
] as const;
const cloud = (art: Svg): Svg =>
  PUFFS.map(([x, y, r]) => dot(x, y + 2, r + 5, TONES.violet.base)).join('') + PUFFS.map(([x, y, r]) => dot(x, y, r, white.light)).join('') + art;
/** White on white would not be seen: the peak brings its own sky. */
const peak =
  dot(0, 0, 38, sky.base) +
  path('M-8 24L14 -8L33 18Q24 34 4 38Z', sky.deep) +
  path('M-33 18L-6 -28L20 24Q0 42 -22 31Z', sky.dark) +
  path('M-6 -28L8 0L-1 -6L-8 4L-14 -5L-23 1Z', white.light) +
  [-26, 14, 25].map((x, i) => dot(x, [-12, -24, -12][i] ?? 0, 3, white.light)).join('');
/** What they think of. */
export const wishes = {
  beach: picture(cloud(prop('palm-tree', 74))),
  peak: picture(cloud(peak)),
  sunny: picture(cloud(prop('sun', 72))),
  hot: picture(cloud(prop('sweat-droplets', 70))),
  cold: picture(cloud(prop('snowflake', 70))),
  heart: picture(cloud(prop('red-heart', 66))),
};

const rock = (_x: number, i: number): Svg =>
  path('M-58 18Q-62 -30 -18 -38Q30 -44 54 -14Q66 22 40 30H-40Q-54 30 -58 18Z', i % 2 ? grey.base : grey.dark) +
  path('M-40 -12Q-20 -34 14 -30Q-6 -16 -40 -12Z', grey.light);
const rocks = (y: (x: number) => number): Svg => [-330, -232, -118, 4, 122, 234, 332].map((x, i) => at(x, y(x), rock(x, i))).join('');
const water = mix(teal.light, teal.base, 0.3);
/** A hot spring, seen from above: (0, 0) is its middle. */
export const spring = picture(
  glow(oval(0, 96, 420, 150, white.light)) +
    rocks((x) => -112 + (x / 330) ** 2 * 70) +
    glow(oval(0, 0, 366, 128, teal.base) + oval(0, 6, 352, 120, water)),
);
export const springRim = picture(rocks((x) => 122 - (x / 330) ** 2 * 66));
/** The water in front of somebody who sits in it: it goes round the body, and all the rest can be seen through it. */
export const ripple = picture(
  glow(
    path('M-96 -6A96 26 0 0 0 96 -6Q118 60 64 128H-64Q-118 60 -96 -6Z', water, 'opacity=".74"') +
      line('M-96 -6A96 26 0 0 0 96 -6', white.light, 6, 'opacity=".9"') +
      line('M-122 6A124 38 0 0 0 -40 40M122 6A124 38 0 0 1 40 40', white.light, 5, 'opacity=".6"'),
  ),
);
/** To sit in hot water, and to come to nothing: both are written like this. */
export const sign = picture(
  pair(box(132, -60, 22, 420, walnut.base, 8)) +
    path('M-206 -66Q0 -104 206 -66L190 -34H-190Z', red.dark) +
    path('M-206 -72Q0 -110 206 -72L196 -52H-196Z', red.base) +
    box(-168, -30, 336, 136, walnut.dark, 16) +
    box(-168, -36, 336, 134, cream.light, 16) +
    write(0, 31, '泡汤', { size: 112, fill: red.dark }),
);
/** Splashes. */
export const drop = picture(dot(0, 0, 12, teal.light) + dot(-3, -4, 4, white.light));

/** On duty, and in uniform: (0, 0) is where it stands. */
const pincer: Svg =
  line('M50 -54Q96 -62 96 -104', red.dark, 17) +
  path('M72 -112Q58 -166 92 -184Q90 -158 102 -150Q112 -164 128 -168Q144 -126 116 -102Q88 -92 72 -112Z', red.dark) +
  path('M74 -114Q62 -160 88 -176Q88 -152 102 -142Q112 -156 124 -160Q134 -126 112 -106Q88 -98 74 -114Z', red.base);
export const guard = picture(
  shadow(190) +
    pair(line('M54 -34L92 -26L100 0M48 -22L78 -10L80 4M36 -14L56 0L54 8', red.deep, 10)) +
    pair(pincer) +
    path('M-74 -48C-74 -92 -40 -104 0 -104C40 -104 74 -92 74 -48C74 -16 40 -6 0 -6C-40 -6 -74 -16 -74 -48Z', red.dark) +
    path('M-70 -52C-70 -92 -40 -101 -3 -101C36 -101 66 -90 66 -52C66 -22 36 -14 -3 -14C-40 -14 -70 -24 -70 -52Z', red.base) +
    pair(dot(21, -92, 24, white.light) + dot(15, -88, 11, ink.deep) + dot(12, -92, 4, white.light)) +
    pair(line('M3 -106L40 -120', ink.deep, 8)) +
    line('M-20 -42Q0 -54 20 -42', ink.deep, 7) +
    pair(dot(48, -52, 9, TONES.coral.light)) +
    path('M-56 -122Q-66 -166 0 -170Q66 -166 56 -122Q0 -136 -56 -122Z', TONES.blue.dark) +
    path('M-56 -128Q0 -146 56 -128L58 -112Q0 -126 -58 -112Z', ink.dark) +
    dot(0, -150, 12, yellow.base) +
    dot(0, -150, 6, yellow.light),
);

/** What comes of things for the other place. (0, 0) is where each of them sits. */
const curl = 'M0 0q-16 -18 0 -36t0 -36';
export const mishaps = {
  /** Over a hat that is too warm. */
  steam: picture(
    [-46, 0, 46].map((x, i) => at(x, i === 1 ? -18 : 0, line(curl, sky.dark, 17, 'opacity=".6"') + line(curl, white.light, 10))).join(''),
  ),
  /** On a brim that keeps off the sun only. */
  snow: picture(
    path('M-96 6Q-104 -20 -70 -24Q-54 -62 -18 -56Q10 -84 40 -58Q74 -56 76 -24Q104 -16 94 6Q66 18 46 6T0 8T-46 6T-96 6Z', sky.dark) +
      path('M-90 0Q-96 -20 -66 -22Q-50 -56 -16 -50Q10 -76 38 -52Q68 -50 70 -22Q96 -14 88 0Q66 12 46 0T0 2T-46 0T-90 0Z', white.light),
  ),
  sweat: picture(pair(at(92, 0, prop('sweat-droplets', 60)))),
  /** Too many for one arm. */
  bumps: picture(
    pair(
      [0, 1, 2, 3, 4, 5]
        .map((i) => dot(24 + (i % 2) * 17, -20 + i * 9, 5, TONES.coral.light) + dot(23 + (i % 2) * 17, -22 + i * 9, 2, white.light))
        .join(''),
    ),
  ),
  potato: picture(prop('roasted-sweet-potato', 84)),
  /** Juice that has frozen, from a slice to a mouth. */
  icicles: picture(
    path('M-34 -6H34L28 20L20 2L12 34L2 4L-8 26L-16 2L-26 16Z', sky.dark) + path('M-30 -4H30L26 12L20 -2L12 26L2 0L-8 18L-16 -2L-25 10Z', sky.light),
  ),
  /** His own water. */
  puddle: picture(oval(0, 4, 128, 24, teal.base) + oval(-4, 0, 112, 17, teal.light) + oval(-40, -4, 26, 4, white.light)),
  toes: picture(
    pair([0, 1, 2, 3, 4].map((i) => dot(14 + i * 11, -i, 8 - i * 0.6, TONES.blue.base) + dot(13 + i * 11, -3 - i, 3, sky.light)).join('')),
  ),
  /** Over the tiles, as if they were the sea. */
  wave: picture(
    path('M-170 24Q-130 -30 -96 6Q-62 -36 -28 4Q6 -36 40 4Q76 -34 108 8Q140 -14 170 24Z', teal.base) +
      line('M-150 6Q-126 -18 -96 10Q-62 -28 -28 8Q6 -28 40 8Q76 -26 108 12Q134 -4 152 10', white.light, 8),
  ),
  /** Up to the eyes. */
  muffle: picture(
    path('M-72 -4Q0 22 72 -4Q86 44 62 82Q0 108 -62 82Q-86 44 -72 -4Z', red.dark) +
      path('M-68 0Q0 26 68 0Q78 38 58 72Q0 96 -58 72Q-78 38 -68 0Z', red.base) +
      line('M-66 26Q0 52 66 26M-62 52Q0 78 62 52', red.dark, 6),
  ),
  drips: picture(
    [
      [-40, 0],
      [-8, 26],
      [30, 8],
      [52, 40],
    ]
      .map(([x = 0, y = 0]) => path(`M${x} ${y - 22}q16 22 0 32q-16 -10 0 -32Z`, TONES.blue.base) + dot(x - 3, y, 3, white.light))
      .join(''),
  ),
};
