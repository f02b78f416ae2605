import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { person } from 'art/people';
import { prop } from 'art/props';
import { at, box, clip, dot, line, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { yellow, walnut, white, red, pink, grey, sky, green, lime, ink, violet } = TONES;

const beams = (reach: number): Svg =>
  times(16, (i) => at(0, 0, path(`M-10 0L${-reach * 0.13} ${-reach}H${reach * 0.13}L10 0Z`, i % 2 ? yellow.base : yellow.light), 1, i * 22.5));
/** Behind everybody who has something to say. */
export const rays = picture(glow(beams(270) + dot(0, 0, 96, yellow.light)));
/** And behind a whole company. */
export const dawn = picture(glow(beams(1100) + dot(0, 0, 190, yellow.light)));
/** Above somebody, and above nobody else. */
export const cloud = picture(prop('cloud-with-rain', 190));

const whiskers = pair(path('M0 -2C14 -20 44 -16 66 8C42 10 18 16 0 8Z', walnut.deep));
/** In oil, and everywhere in the house. */
export const portrait = picture(
  box(-150, -178, 300, 364, yellow.deep, 14) +
    box(-150, -186, 300, 360, yellow.base, 14) +
    box(-126, -162, 252, 312, sky.base, 6) +
    clip(
      box(-126, -162, 252, 312, white.light, 6),
      at(0, -20, beams(260)) + at(0, 146, person('boss', { mood: 'smug', pose: 'proud', hold: { L: 'briefcase' }, grounded: false }), 0.72),
    ) +
    box(-58, 150, 116, 28, walnut.base, 6) +
    box(-40, 160, 80, 6, yellow.light, 3),
);

/** Rolls where it likes. */
export const curler = picture(
  box(-46, -30, 92, 60, pink.dark, 22) + box(-46, -30, 92, 50, pink.base, 22) + times(4, (i) => line(`M${-30 + i * 20} -26V14`, pink.light, 6)),
);
/** Somebody has driven across her: with rails at its sides it would be a ladder. */
export const tracks = picture(
  at(0, -130, pair(times(8, (i) => path(`M4 ${-160 + i * 40}l30 15v21l-30 -15Z`, ink.deep) + box(39, -138 + i * 40, 13, 22, ink.deep, 3))), 1, 18),
);
/** For a boss, and so far for nobody else. It lies on the floor, and its far end is at (0, 0). */
export const honour = picture(
  path('M-64 0L-300 620H300L64 0Z', yellow.base) + path('M-56 0L-272 620H272L56 0Z', red.dark) + path('M-48 0L-240 620H240L48 0Z', red.base),
);
const slipper =
  path('M-30 6Q-36 -34 2 -34T34 6Q2 18 -30 6Z', pink.base) +
  pair(path('M6 -28Q10 -78 30 -74Q38 -50 22 -24Z', pink.base) + path('M14 -32Q16 -62 27 -62Q30 -48 20 -30Z', pink.light)) +
  pair(dot(12, -10, 5, ink.deep)) +
  dot(0, 0, 5, red.base);
/** Over a foot; the ears hang out. */
export const bunny = picture(at(0, 4, slipper, 0.8));
/** Over a foot that hardly shows: so polished that everybody sees it. */
export const polished = picture(
  path('M-25 4Q-27 -34 0 -36T25 4Q25 26 0 26T-25 4Z', ink.deep, `stroke="${white.light}" stroke-width="4"`) +
    line('M-12 -14H12M-10 -22H10', grey.light, 3) +
    line('M-14 8Q-10 16 0 17', white.light, 5),
);
/** Cool, and good for the skin. */
const slice = (x: number): Svg =>
  at(x, 0, dot(0, 0, 19, green.base) + dot(0, -1, 15, lime.light) + times(5, (i) => at(0, 0, dot(0, -7, 2.6, white.light), 1, i * 72)));
export const slices = picture(slice(-22) + slice(22));
export const stain = picture(path('M-20 -6Q-14 -24 4 -18Q26 -20 22 2Q26 20 4 18Q-18 24 -20 -6Z', walnut.light));
const leek = line('M0 0L18 -70', white.light, 15) + line('M14 -56L24 -104M14 -56L42 -96M14 -56L2 -104', green.base, 11);
export const shopping = picture(
  at(4, -30, leek) +
    at(-22, -26, leek, 0.9, -24) +
    path('M-52 -46H52L40 22H-40Z', red.base) +
    path('M-52 -46H52L50 -32H-50Z', red.dark) +
    [-22, -4].map((y) => line(`M-44 ${y}H44`, red.light, 4)).join(''),
);

// what hangs on the coat stand
const door = (frame: string, leaf: string, light: string, sign: Svg): Svg =>
  box(-78, -112, 156, 212, frame, 10) +
  box(-64, -98, 128, 198, leaf, 6) +
  box(-50, -84, 100, 76, light, 6) +
  box(-50, 8, 100, 76, light, 6) +
  dot(48, 0, 8, frame) +
  at(0, -46, sign);
export const items = {
  rays: picture(at(0, 0, beams(112)) + dot(0, 0, 40, yellow.light)),
  /** One looks into them, where the feet go. */
  bunnies: picture(
    pair(
      at(
        50,
        0,
        path('M-36 -44Q-34 -104 0 -104T36 -44L32 60H-32Z', pink.dark) +
          path('M-25 -44Q-24 -92 0 -92T25 -44L22 30H-22Z', violet.light) +
          path('M-16 -50Q-14 -80 0 -80T16 -50Q0 -40 -16 -50Z', violet.base) +
          at(0, 56, slipper, 1.24),
      ),
    ),
  ),
  shoes: picture(
    [at(-10, -28, ''), at(10, 34, '')]
      .map((_, i) =>
        at(
          i * 20 - 12,
          i * 58 - 34,
          path('M-88 24V-26H-34Q-4 10 44 12Q92 16 90 40H-88Z', ink.deep) +
            path('M-80 -18H-40Q-20 6 0 12L-70 10Z', ink.base) +
            box(-88, 36, 180, 12, walnut.deep, 5),
        ),
      )
      .join(''),
  ),
  /** Combed back, with sideburns: a mere crown would look like a hat. */
  crew: picture(
    at(
      0,
      84,
      path(
        'M-64 -4C-76 -84 -50 -120 -6 -120C14 -130 40 -128 54 -116C48 -114 44 -112 42 -108C66 -92 72 -50 64 -4C50 -18 56 -50 40 -68C14 -78 -16 -76 -40 -66C-56 -48 -50 -18 -64 -4Z',
        ink.deep,
      ) + line('M-36 -76Q-30 -100 -4 -106M-12 -82Q-6 -100 16 -106M14 -82Q20 -94 36 -98', ink.light, 4),
      1.35,
    ),
  ),
  /** In her own hair: on paper alone they could be anything. */
  curlers: picture(
    path('M-84 96C-104 -20 -84 -96 0 -96S104 -20 84 96Q66 104 52 92C62 20 56 -18 0 -22C-56 -18 -62 20 -52 92Q-66 104 -84 96Z', walnut.dark) +
      [-1, 0, 1]
        .map((i) =>
          at(
            i * 58,
            Math.abs(i) * 26 - 74,
            box(-32, -26, 64, 52, pink.deep, 18) +
              box(-32, -28, 64, 48, pink.base, 18) +
              times(3, (n) => line(`M${-15 + n * 15} -20V12`, pink.light, 5)),
            1,
            i * 24,
          ),
        )
        .join('') +
      pair(at(82, 34, box(-22, -20, 44, 40, pink.deep, 14) + box(-22, -22, 44, 37, pink.base, 14) + line('M-8 -15V9M8 -15V9', pink.light, 5))),
  ),
  slices: picture(at(-46, 0, slice(0), 2.2) + at(50, 14, slice(0), 2.2)),
  coffee: picture(door(walnut.deep, walnut.base, walnut.light, at(0, 0, prop('hot-beverage', 70)))),
  golden: picture(door(yellow.deep, yellow.base, yellow.light, at(0, 2, whiskers, 0.66))),
};

/** Rolls along on castors: two clipboards on a coat stand. */
const board = (x: number): Svg =>
  at(
    x,
    0,
    box(-144, -572, 288, 352, walnut.dark, 22) +
      box(-144, -578, 288, 350, walnut.light, 22) +
      box(-128, -552, 256, 308, white.light, 10) +
      box(-54, -596, 108, 44, grey.dark, 12) +
      box(-48, -592, 96, 22, grey.light, 10),
  );
export const stand = picture(
  shadow(420) +
    pair(line('M0 -40L120 -6', walnut.dark, 16) + dot(124, 4, 15, ink.dark)) +
    box(-11, -590, 22, 580, walnut.base, 10) +
    line('M-190 -584H190', walnut.dark, 14) +
    board(-154) +
    board(154),
);
/** What everybody has in the pocket. */
export const request = picture(
  at(
    0,
    0,
    box(-62, -84, 124, 168, white.dark, 8) +
      box(-62, -88, 124, 168, white.light, 8) +
      write(0, -48, '涨', { size: 58, fill: red.base }) +
      [0, 22, 44].map((y) => line(`M-40 ${y}H40`, grey.light, 7)).join(''),
    1,
    -8,
  ),
);
/** It has never been so low. */
export const tie = picture(
  path('M-10 0H10L14 20L18 150L0 176L-18 150L-14 20Z', red.base) +
    path('M-14 22L16 60L16 84L-15 42Z', red.dark) +
    path('M-16 72L17 112L17 134L-17 92Z', red.dark),
);
export const carpet = picture(
  path('M-300 0L-620 660H620L300 0Z', red.dark) + path('M-280 0L-586 660H586L280 0Z', red.base) + path('M-300 0H300L308 14H-308Z', yellow.base),
);
export const web = picture(
  line('M0 0Q20 -60 4 -120M0 0Q-30 -60 -26 -112M-20 -40Q-2 -30 10 -40M-26 -76Q-4 -62 12 -78', white.light, 3, 'opacity=".85"'),
);
