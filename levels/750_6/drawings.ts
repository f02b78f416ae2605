import { picture } from 'art';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { patch } from 'art/places/air';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { red, yellow, violet, ink, grey, white, cream, pink, wood, sand } = TONES;

/** Links along a line. */
const chain = (d: string, width = 15): Svg =>
  line(d, grey.deep, width + 5, `stroke-dasharray="${width * 1.3} ${width * 0.9}"`) +
  line(d, grey.base, width, `stroke-dasharray="${width * 1.3} ${width * 0.9}"`) +
  line(d, grey.dark, width * 0.45);
/** Round him, from the lowest to the highest; (0, 0) is the middle of the trolley's floor. */
export const chains = {
  ankle: picture(chain('M-46 -14Q0 8 46 -14Q92 -10 108 6') + dot(112, 4, 19, ink.deep) + dot(106, -3, 5, grey.base)),
  belly: picture(chain('M-66 -56Q0 -16 66 -56') + chain('M-62 -30Q0 8 62 -30')),
  chest: picture(chain('M-72 -112Q0 -68 72 -112') + chain('M-76 -88Q0 -140 76 -84')),
};

/** A face fits into it: hood, chin and all. Around (0, 0). */
const HOLE = 'M0 -62Q50 -62 50 -6Q50 46 0 46Q-50 46 -50 -6Q-50 -62 0 -62Z';
const sheet =
  path(`M-92 -112H92V122H-92Z${HOLE}`, yellow.dark, 'fill-rule="evenodd"') +
  path(`M-92 -118H92V116H-92Z${HOLE}`, yellow.light, 'fill-rule="evenodd"') +
  path(`M-80 -106H80V104H-80Z${HOLE}`, violet.base, 'fill-rule="evenodd"') +
  write(0, -83, '今晚主演', { size: 35, fill: yellow.light }) +
  times(5, (i) => at(-64 + i * 32, 76, path('M0 -13L4 -4L13 -4L6 3L9 12L0 7L-9 12L-6 3L-13 -4L-4 -4Z', yellow.light), i % 2 ? 0.7 : 1));
export const poster = picture(sheet);

const hairAllOver: Svg =
  path('M-56 -52Q-60 -112 0 -112Q60 -112 56 -52L62 84L44 70L34 96L20 74L4 98L-10 76L-26 98L-36 72L-54 88Z', ink.deep) +
  times(5, (i) => line(`M${-30 + i * 15} -${96 - Math.abs(i - 2) * 6}Q${-44 + i * 22} -20 ${-42 + i * 21} 62`, ink.base, 4));

/** She looks the same from behind. */
export const RIVAL = {
  outfit: 'ghost',
  hair: 'long',
  hairColour: 'black',
  sewn: [{ bone: 'fringe', art: hairAllOver, isHigh: true }],
} as const;

export const crack = picture(
  oval(0, 0, 150, 16, ink.deep, 'opacity=".35"') +
    path('M-190 -4L-120 -14L-84 4L-30 -12L10 8L64 -10L112 6L188 -6L118 16L66 2L14 20L-28 0L-86 16L-122 -2Z', ink.deep),
);
/** What a scale shows, below the trolley. */
export const scale = picture(
  box(-150, -26, 300, 34, grey.deep, 10) +
    box(-150, -30, 300, 26, grey.light, 10) +
    box(-64, -26, 128, 40, ink.deep, 8) +
    glow(write(0, -6, '2400', { size: 34, fill: red.light })),
);

/** Whoever fits looks out of it; until then there is only a white shape. */
const unfilled: Svg =
  at(0, 0, path(HOLE, white.light), 1.06) +
  path('M-17 -14Q-17 -38 0 -38Q19 -38 19 -20Q19 -8 0 2V10', 'none', `stroke="${violet.base}" stroke-width="9" stroke-linecap="round"`) +
  dot(0, 28, 6, violet.base) +
  sheet;
export const emptyPoster = picture(unfilled);
/** Torn from top to bottom: the left half and the right one. */
const TEAR = 'L14 -130L-10 -92L16 -58L-12 -22L14 12L-12 48L12 84L-8 130';
export const torn = [picture(cut(`M-110 -130${TEAR}H-110Z`, unfilled)), picture(cut(`M110 -130${TEAR}H110Z`, unfilled))] as const;

/** A sign above a suit that nobody wants. (0, 0) is the middle of its foot. */
export const playground = picture(
  line('M-70 -6V40M70 -6V40', wood.dark, 6) +
    box(-108, -62, 216, 64, pink.dark, 16) +
    box(-108, -68, 216, 64, pink.light, 16) +
    write(0, -37, '儿童乐园', { size: 42, fill: ROLE.ink }),
);

/** A house full of people; (0, 0) is the middle of the screen. */
const fold = (x: number, w: number): Svg => path(`M${x} -900H${x + w}V330H${x}Z`, red.deep, 'opacity=".35"');
export const stage = picture(
  box(-360, -900, 720, 1800, mix(violet.deep, ink.deep, 0.35)) +
    glow(path('M-60 -900H60L290 300H-290Z', yellow.light, 'opacity=".32"')) +
    box(-360, 240, 720, 660, wood.dark) +
    times(6, (i) => line(`M${(i - 2.5) * 90} 240L${(i - 2.5) * 230} 900`, wood.deep, 5)) +
    glow(oval(0, 340, 300, 74, cream.light, 'opacity=".75"')) +
    pair(
      path('M360 -900H210Q236 -300 268 -60Q250 120 262 330H360Z', red.base) + fold(296, 14) + fold(328, 16) + box(252, -70, 110, 26, yellow.base, 10),
    ) +
    path(
      'M-360 -900H360V-470Q300 -400 240 -470Q180 -400 120 -470Q60 -400 0 -470Q-60 -400 -120 -470Q-180 -400 -240 -470Q-300 -400 -360 -470Z',
      red.dark,
    ) +
    path(
      'M-360 -470Q-300 -400 -240 -470Q-180 -400 -120 -470Q-60 -400 0 -470Q60 -400 120 -470Q180 -400 240 -470Q300 -400 360 -470V-452Q300 -382 240 -452Q180 -382 120 -452Q60 -382 0 -452Q-60 -382 -120 -452Q-180 -382 -240 -452Q-300 -382 -360 -452Z',
      yellow.base,
    ),
);
/** Hangs above the stage. */
export const starring = picture(
  shadow(10) +
    box(-170, -52, 340, 104, yellow.dark, 22) +
    box(-170, -58, 340, 104, yellow.base, 22) +
    box(-154, -44, 308, 76, violet.deep, 14) +
    glow(write(0, -6, '今晚主演', { size: 58, fill: yellow.light })),
);
/** Nothing but night. */
export const night = picture(glow(box(-360, -900, 720, 1800, ink.deep)));
export const candlelight = picture(
  glow(
    patch(0, -30, 130, 130, yellow.light, 0.5) +
      path('M0 -74Q26 -30 0 -8Q-26 -30 0 -74Z', yellow.base) +
      path('M0 -50Q13 -26 0 -12Q-13 -26 0 -50Z', white.light),
  ) +
    box(-13, -8, 26, 62, cream.light, 6) +
    box(4, -8, 9, 62, sand.light, 4),
);
/** Of somebody small in the dark. */
export const glimmer = picture(glow(patch(0, 0, 330, 330, TONES.mint.light, 0.8)));
/** All that is left of somebody in the dark. */
export const eyes = picture(
  glow(
    pair(oval(34, 0, 27, 36, white.light) + dot(30, 4, 13, ROLE.black) + dot(34, -2, 4, white.light)) +
      line('M-14 62Q-7 52 0 62Q7 72 14 62', sand.light, 6),
  ),
);
