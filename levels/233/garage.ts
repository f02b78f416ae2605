/*
 * Draws the scenery and the things of the garage as SVG, once, when the module is loaded. Two
 * functions named picture are imported, so the one for backdrops, bench and water is called flat
 * here. Covers and what lies behind them are separate pictures with matching measures, so that one
 * can be moved or hidden over the other. The evening sky and the palms are shared by the garage
 * and the coast of the ending.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { tie } from './car';

const { grey, ink, white, cream, sand, red, coral, sky, walnut, wood, yellow, orange, blue, teal, violet, mint } = TONES;

/**
 * The root stands at x and y, and the size scales everything from there: at 1.3 the trunk is 234
 * units high, not 180. Six leaves fan out from its top in steps of 40 degrees.
 */
const palm = (x: number, y: number, size: number, colour: string): Svg =>
  at(
    x,
    y,
    line('M0 0Q14 -90 -8 -180', colour, 17) + times(6, (i) => at(-8, -180, path('M0 0Q40 -40 92 -14Q44 -14 0 0Z', colour), 1, -170 + i * 40)),
    size,
  );
/**
 * The horizon is the y where sky meets sea. The sun reaches 56 units below it, so the sea must be
 * drawn afterwards to cover that part. The gradient's id is fixed, so one picture should hold only
 * one evening. The sea is 160 units deep; what is below it has to be covered by the caller.
 */
const evening = (horizon: number): Svg =>
  `<linearGradient id="coast" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${violet.base}"/><stop offset=".45" stop-color="${coral.base}"/><stop offset="1" stop-color="${yellow.light}"/></linearGradient>` +
  box(-380, -900, 760, 900 + horizon, 'url(#coast)') +
  dot(120, horizon - 40, 96, yellow.light) +
  box(-380, horizon, 760, 160, orange.dark) +
  times(6, (i) => line(`M${120 - 74 + i * 5} ${horizon + 14 + i * 17}h${150 - i * 14}`, yellow.base, 7));

/** A garage that is open to the sea. */
export const garage = flat(
  evening(-60) +
    palm(-330, -40, 1.3, violet.deep) +
    palm(340, -30, 1.1, violet.deep) +
    box(-380, 30, 760, 900, walnut.base) +
    times(7, (i) => line(`M${-360 + i * 120} 30L${-760 + i * 253} 900`, walnut.dark, 5)) +
    box(-380, -900, 760, 420, walnut.dark) +
    box(-380, -486, 760, 18, walnut.deep) +
    times(6, (i) => box(-380 + i * 132, -900, 40, 420, walnut.deep)),
);
/**
 * The lower edge is the upper one moved down by 60, so the cloth sags without getting thinner.
 */
export const banner = picture(
  path('M-170 -30Q0 -10 170 -30V30Q0 50 -170 30Z', cream.light) +
    line('M-170 -30L-220 -56M170 -30L220 -56', cream.dark, 5) +
    write(0, 10, '老爷车选美', { size: 48, fill: red.dark }),
);

export const lift = picture(
  box(-26, 0, 52, 190, grey.dark, 6) +
    box(-26, 0, 18, 190, grey.base, 6) +
    box(-186, -10, 372, 26, yellow.dark, 8) +
    times(9, (i) => path(`M${-180 + i * 42} 16l16 -26h16l-16 26Z`, ink.deep)) +
    box(-90, 182, 180, 20, grey.deep, 8),
);
/** Of the mechanic one sees no more, the whole day long. */
const leg = (x: number, turn: number): Svg =>
  at(
    x,
    0,
    box(-24, -88, 48, 92, blue.dark, 18) +
      oval(0, 20, 32, 44, walnut.dark) +
      oval(0, 22, 25, 36, wood.base) +
      times(4, (i) => line(`M-15 ${2 + i * 13}h30`, wood.dark, 5)),
    1,
    turn,
  );
/**
 * The red board comes first, so that both trouser legs lie over it.
 */
export const legs = picture(box(-98, -74, 196, 24, red.dark, 8) + leg(-38, -9) + leg(40, 12));
export const hand = picture(
  line('M60 -50Q20 -46 -14 -8', blue.dark, 36) + oval(-24, 2, 26, 21, '#ffd3ae') + line('M-42 8l-14 10M-32 16l-8 14M-18 18l-2 14', '#ffd3ae', 10),
);
/**
 * The jaw is not a hole but a box in the colour of the garage floor; on any other ground it would
 * show as a brown patch.
 */
export const spanner = picture(at(0, 0, line('M-36 0H30', grey.base, 13) + dot(38, 0, 20, grey.base) + box(34, -8, 30, 16, walnut.base, 2), 1, -14));

const roller = (x: number): Svg =>
  box(x - 27, -120, 54, 260, blue.base, 27) + times(7, (i) => line(`M${x - 26} ${-96 + i * 34}l52 16`, sky.light, 9));
/**
 * Kept apart from washFront so that the car can stand between the two.
 */
export const washBack = picture(
  box(-112, -196, 224, 380, teal.dark, 20) +
    box(-96, -178, 192, 346, mint.light, 12) +
    box(-84, -164, 168, 26, grey.base, 12) +
    times(5, (i) => dot(-60 + i * 30, -134, 8, grey.dark)) +
    // Behind him: one sees how he enjoys it.
    roller(-96) +
    roller(96),
);
/**
 * Only the sign above the entrance. The car may also be dropped on it, as controller.ts names it
 * as a target beside rect_3.
 */
export const washFront = picture(box(-126, -222, 252, 50, red.base, 14) + write(0, -196, '洗澡', { size: 36, fill: white.light }));
/**
 * Starts repeat after three lines and lengths after four, so the pattern returns only after twelve
 * and the drops look uneven.
 */
export const water = flat(
  times(15, (i) => line(`M${-84 + i * 12} ${-126 + (i % 3) * 26}v${150 + (i % 4) * 26}`, i % 2 ? sky.light : white.light, 6, 'opacity=".8"')),
);
/** On an arm of the wash, and full of foam. */
export const backBrush = picture(
  line('M62 -104L-22 -84L-6 -30', grey.base, 13) +
    dot(-22, -84, 11, grey.dark) +
    times(7, (i) => line(`M12 ${-36 + i * 12}h24`, sky.light, 8)) +
    box(-18, -48, 34, 96, walnut.base, 15) +
    box(-10, -40, 9, 80, wood.base, 4) +
    [-34, 2, 36].map((y, i) => dot(42 - i * 3, y, 19 - i * 2, white.light)).join('') +
    dot(26, 58, 10, white.light),
);

/**
 * As large as the door, which therefore hides it completely when shut.
 */
const locker = box(-64, -118, 128, 240, teal.deep, 8);
export const cupboard = picture(locker + box(-54, -108, 108, 220, ink.dark, 4));
/**
 * The red drips begin at 120, just inside the door's lower edge at 122, so they seem to run out
 * from behind it and hint at the paint.
 */
export const cupboardDoor = picture(
  box(-64, -118, 128, 240, teal.base, 8) +
    box(-52, -104, 104, 100, teal.dark, 6) +
    box(-52, 8, 104, 100, teal.dark, 6) +
    dot(42, 0, 8, yellow.base) +
    path('M-56 120Q-50 160 -40 122Q-30 178 -18 122Z', red.base),
);
const drawerBox = box(-76, -70, 152, 148, wood.dark, 8);
export const drawers = picture(
  drawerBox + box(-66, 10, 132, 56, wood.base, 6) + box(-22, 32, 44, 10, walnut.dark, 5) + box(-66, -60, 132, 58, walnut.deep, 4),
);
/**
 * The same box as the dark opening in drawers, so at the same place it closes it exactly.
 */
export const drawerFront = picture(box(-66, -60, 132, 58, wood.light, 6) + box(-22, -38, 44, 10, walnut.dark, 5));
/** Of the wax, as long as nobody has opened the drawer. */
export const corner = picture(path('M26 -60h34v-12h-34Z', yellow.base));
export const niche = picture(box(-82, -74, 164, 152, wood.dark, 8) + box(-72, -64, 144, 134, ink.dark, 4));
/**
 * The slats are 14 high in steps of 16, so two units of the dark niche show between them. The red
 * tip below the last slat hints at the bow tie.
 */
export const shutter = picture(
  times(8, (i) => box(-74, -66 + i * 16, 148, 14, i % 2 ? sand.base : sand.light, 3)) +
    line('M0 62v26', red.dark, 4) +
    dot(0, 92, 8, red.base) +
    path('M30 64l34 14l-30 12Z', red.base),
);
/**
 * Cord and knob are those of the shutter, but the knob hangs at -30 instead of 92.
 */
export const shutterUp = picture(box(-76, -74, 152, 26, sand.dark, 13) + line('M0 -48v16', red.dark, 4) + dot(0, -30, 8, red.base));
/**
 * Nine columns of six holes, from -340 to 340, so that the board is even on both sides.
 */
export const bench = flat(
  box(-380, 0, 760, 700, wood.deep) +
    box(-380, 0, 760, 24, wood.light) +
    times(9, (i) => times(6, (k) => dot(-340 + i * 85, 66 + k * 84, 5, walnut.deep))),
);

/**
 * The bars shrink by three for each step from the middle: 36.5 units in the centre, 24.5 at the
 * ends, to fit the curved frame.
 */
export const grille = picture(
  path('M-60 -26Q0 -12 60 -26Q58 26 0 28Q-58 26 -60 -26Z', grey.deep) +
    times(10, (i) => box(-51 + i * 10.5, -18, 7, 38 - Math.abs(i - 4.5) * 3, white.light, 3)),
);
export const battery = picture(
  box(-54, -34, 108, 76, ink.base, 10) +
    box(-54, -34, 108, 24, yellow.base, 10) +
    box(-38, -50, 20, 18, red.base, 4) +
    box(18, -50, 20, 18, grey.light, 4) +
    write(0, 16, '电', { size: 38, fill: white.light }),
);
/**
 * All four centres have both numbers, so the defaults of zero are never used.
 */
export const hubcaps = picture(
  [
    [-28, -22],
    [28, -22],
    [-28, 24],
    [28, 24],
  ]
    .map(
      ([x = 0, y = 0]) =>
        dot(x, y, 27, grey.base) +
        dot(x, y, 22, white.light) +
        // Without spokes they are fried eggs.
        times(5, (i) => at(x, y, path('M-5 -6L0 -20L5 -6Z', grey.deep), 1, i * 72)) +
        dot(x, y, 6, yellow.base),
    )
    .join(''),
);
export const pump = picture(
  box(-56, 24, 112, 18, red.dark, 8) +
    at(-6, 14, box(-13, -84, 26, 92, red.base, 12), 1, 24) +
    box(-64, -66, 66, 17, ink.deep, 8) +
    line('M30 24Q74 10 56 -34Q46 -60 20 -46', ink.deep, 8),
);
/**
 * From bottom to top: the side covers the back half of the lower oval, and the upper oval then
 * closes the tin.
 */
export const wax = picture(
  oval(0, 22, 48, 18, yellow.deep) +
    box(-48, -22, 96, 46, yellow.base) +
    oval(0, -22, 48, 18, yellow.light) +
    oval(0, -22, 36, 12, cream.dark) +
    write(0, 8, '蜡', { size: 34, fill: red.dark }),
);
/**
 * The same drawing that he wears later, so both stay alike.
 */
export const bowTie = picture(tie());

/** The road along the coast, for the one who is pushed. */
export const coast = flat(
  evening(-120) +
    palm(-310, -60, 1.7, violet.deep) +
    palm(322, -70, 1.5, violet.deep) +
    path('M-130 -60H130L420 900H-420Z', violet.dark) +
    path('M-380 -60H-130L-420 900H-380Z', sand.dark) +
    path('M380 -60H130L420 900H380Z', sand.dark) +
    times(6, (i) => path(`M-${5 + i * 5} ${10 + i * i * 22 + i * 40}h${10 + i * 10}l${2 + i} ${26 + i * 12}h-${14 + i * 12}Z`, cream.light)),
);
/** The needle stands where it always stands. */
export const gauge = picture(
  dot(0, 0, 74, ink.deep) +
    dot(0, 0, 64, white.light) +
    pair(line('M34 -34l12 -12', ink.dark, 7)) +
    line('M0 -48v-12', ink.dark, 7) +
    write(-36, 26, '空', { size: 30, fill: red.dark }) +
    write(36, 26, '满', { size: 30, fill: ink.dark }) +
    line('M0 12L-42 -22', red.base, 9) +
    dot(0, 12, 11, red.dark),
);
/** It was on a wheel this morning. */
export const crown = picture(
  path('M-56 10L-64 -44L-30 -20L0 -58L30 -20L64 -44L56 10Z', yellow.base) +
    oval(0, 10, 58, 15, white.dark) +
    oval(0, 8, 46, 10, white.light) +
    dot(0, -18, 9, red.base),
);
