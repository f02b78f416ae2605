/** A restaurant with glass walls, at the bottom of the sea for a hundred years. */
import { picture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import { mix, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, fade, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { teal, blue, sky, mint, white, yellow, walnut, wood, green, red, ink, coral } = TONES;

/** The hall repeats itself after a screen. */
export const HALL = 720;
/**
 * The lower end of the water's gradient and also the base of the rocks, so that they seem to fade
 * into the same depth.
 */
const DEEP = mix(teal.deep, blue.deep, 0.45);
/** Bronze that has been under water for long. */
const [BRONZE, LIT] = [mix(yellow.deep, teal.deep, 0.45), mix(yellow.dark, teal.dark, 0.4)];

/**
 * Three stalks, 16 apart, growing from y upwards. Each is shorter than the one before by 8% of
 * high: 260 gives 260, 239.2 and 218.4. The "t" mirrors the first bend, which makes them sway.
 */
const weed = (x: number, y: number, high: number, c: string): Svg =>
  times(3, (i) => line(`M${x + i * 16} ${y}q${-18 + i * 8} ${-high * 0.25} 0 ${-high * 0.5}t${i * 4} ${-high * (0.5 - i * 0.08)}`, c, 13));
/**
 * x is the middle of the foot, which rests on y 0. rock(150, 260, 170) reaches from 20 to 280,
 * with its top at (124, -170) and a shoulder half as high at 228.
 */
const rock = (x: number, w: number, h: number): Svg =>
  path(`M${x - w / 2} 0Q${x - w * 0.4} ${-h * 0.8} ${x - w * 0.1} ${-h}T${x + w * 0.3} ${-h * 0.5}T${x + w / 2} 0Z`, mix(DEEP, ink.deep, 0.4));
/**
 * x is the middle of the shaft. The mapped shells need join(''), or adding the array to a string
 * would put commas into the drawing.
 */
const column = (x: number): Svg =>
  box(x - 24, -960, 48, 1000, BRONZE) +
  box(x - 24, -960, 14, 1000, LIT) +
  box(x - 34, -14, 68, 20, LIT, 6) +
  [-420, -250, -120].map((y, i) => dot(x - 12 + i * 10, y, 9, white.dark) + dot(x - 12 + i * 10, y, 4, walnut.deep)).join('');
/**
 * Fills everything from the curve up to -960, over a span of 360. Two of them make up one hall,
 * and their feet meet on the columns.
 */
const arch = (x: number): Svg =>
  path(`M${x} -520Q${x} -640 ${x + 180} -640T${x + 360} -520V-960H${x}Z`, BRONZE) +
  line(`M${x} -520Q${x} -634 ${x + 180} -634T${x + 360} -520`, LIT, 12);

/**
 * Painted from the water forwards, so weeds stay behind the columns. The boxes are 2 wider than
 * HALL and overlap the next tile, which hides the seam. The diamonds stand 120 apart from 60 on,
 * six to a tile, and so go on evenly at 780. The bubbles are scattered by remainders and come out
 * the same each time.
 */
export const hall = flat(
  `<linearGradient id="sea" x2="0" y2="1"><stop stop-color="${teal.dark}"/><stop offset="1" stop-color="${DEEP}"/></linearGradient>` +
    box(0, -960, HALL + 2, 1000, 'url(#sea)') +
    [60, 300, 520].map((x) => path(`M${x} -960h70l-90 1000h-150Z`, sky.light, 'opacity=".1"')).join('') +
    rock(150, 260, 170) +
    rock(560, 320, 120) +
    weed(60, 0, 260, mint.deep) +
    weed(420, 0, 190, green.deep) +
    weed(620, 0, 300, mint.deep) +
    times(9, (i) => dot(40 + ((i * 173) % 680), -90 - ((i * 131) % 420), 5 + (i % 3) * 3, sky.light, 'opacity=".4"')) +
    arch(0) +
    arch(360) +
    column(0) +
    column(360) +
    column(720) +
    box(0, 30, HALL + 2, 930, mix(ink.dark, blue.deep, 0.5)) +
    box(0, 210, HALL + 2, 260, red.deep) +
    box(0, 210, HALL + 2, 12, yellow.deep) +
    box(0, 456, HALL + 2, 14, yellow.deep) +
    times(6, (i) => path(`M${i * 120 + 60} 300l26 34l-26 34l-26 -34Z`, yellow.deep, 'opacity=".6"')),
);
/** One buffet from end to end. */
export const buffet = flat(
  box(0, 0, HALL + 2, 190, mint.dark) +
    times(8, (i) => path(`M${i * 90} 6h90v70q-45 50 -90 0Z`, mint.light)) +
    times(8, (i) => line(`M${i * 90 + 45} 100V186`, mint.deep, 6, 'opacity=".5"')) +
    box(0, -10, HALL + 2, 26, white.light) +
    box(0, 10, HALL + 2, 7, white.dark) +
    weed(200, 190, 110, green.dark) +
    at(520, 150, prop('star', 54, 20)) +
    weed(640, 190, 80, mint.deep),
);
/** On its foot; its flames are cold. */
export const lamp = picture(
  box(-40, -12, 80, 12, yellow.dark, 6) +
    line('M0 -10V-96M-78 -120Q-76 -86 0 -86T78 -120', yellow.dark, 11) +
    [-78, 0, 78]
      .map(
        (x) =>
          box(x - 9, -152, 18, 36, white.base, 5) +
          path(`M${x} -222Q${x + 26} -182 ${x} -156Q${x - 26} -182 ${x} -222Z`, sky.base) +
          path(`M${x} -196Q${x + 12} -174 ${x} -160Q${x - 12} -174 ${x} -196Z`, white.light),
      )
      .join(''),
);
/**
 * Stacked from the bottom, 15 apart, so the seventeenth is at -240 and each covers part of the one
 * below. The sideways shifts repeat after five plates: -6, 0, 6, -3, 3.
 */
export const plates = picture(
  times(
    17,
    (i) =>
      oval(((i * 7) % 5) * 3 - 6, -i * 15, 58, 13, i % 2 ? white.dark : white.light) + oval(((i * 7) % 5) * 3 - 6, -i * 15 - 3, 40, 8, sky.light),
  ),
);

/** An eye as large as a door: it looks at the food. */
const eye = (x: number): Svg =>
  path('M-190 0Q-150 -150 0 -150T190 0Q150 140 0 140T-190 0Z', mix(blue.dark, ink.base, 0.4)) +
  oval(0, 0, 116, 96, white.light) +
  dot(x, 10, 58, blue.dark) +
  dot(x, 10, 34, ink.deep) +
  dot(x - 18, -10, 13, white.light) +
  path('M-124 -30Q0 -130 124 -30Q60 -86 0 -84T-124 -30Z', mix(blue.dark, ink.dark, 0.4));
/**
 * The same eye twice, differing in where the pupil is. Outside puts both in one place with one of
 * them active, so swapping them turns the gaze.
 */
export const eyeLeft = flat(eye(-44));
export const eyeRight = flat(eye(44));
/**
 * Remainders scatter the five: they start at x 0, 97, 194, 31 and 128, the odd ones being
 * tropical. The group stays far narrower than the 720 to its next copy.
 */
export const fish = flat(times(5, (i) => at((i * 97) % 260, (i * 53) % 120, fade(0.75, prop(i % 2 ? 'tropical-fish' : 'fish', 54)))));

/**
 * Kept as a string, not a picture, so that the clean sign and the mossy one share it and match
 * exactly when one replaces the other. The plate is 464 by 104, like the sign node in the scene.
 */
const rule =
  line('M-180 -120V-40M180 -120V-40', yellow.deep, 8) +
  box(-232, -50, 464, 104, yellow.deep, 16) +
  box(-224, -44, 448, 90, coral.light, 12) +
  write(-204, 0, '用餐限时两小时', { size: 56, fill: red.deep, align: 'start' });
/**
 * The bare sign. The scene holds it inactive behind the mossy one, and the ending shows it
 * enlarged.
 */
export const sign = picture(rule);
/** It has hung there for long, but everybody could read it. */
export const mossy = picture(
  rule +
    times(15, (i) => dot(-224 + i * 32, -50 - ((i * 7) % 3) * 5, 15 + ((i * 5) % 3) * 3, i % 2 ? green.deep : green.dark)) +
    pair(line('M226 -46q10 40 -4 84M206 -46q8 14 0 26', green.dark, 9)),
);

/**
 * Two planks, 6 apart, on a darker back that shows as the gap. Hidden enlarges it by 1.5 to 288 by
 * 108, which nearly fills its node of 290 by 130.
 */
export const board = picture(
  box(-96, -36, 192, 72, wood.dark, 6) +
    box(-92, -32, 184, 28, wood.base, 5) +
    box(-92, 2, 184, 28, wood.base, 5) +
    dot(-78, -18, 5, walnut.deep) +
    dot(78, 16, 5, walnut.deep) +
    path('M60 -36l50 -16l-14 30Z', sky.light, 'opacity=".8"'),
);
/** A lunch box as long as a coffin: its inside, with fried rice for a mattress, and the film over it. */
export const coffin = flat(
  box(-150, -70, 300, 140, ink.deep, 20) +
    box(-140, -60, 280, 120, red.dark, 14) +
    box(-128, -48, 194, 96, yellow.light, 10) +
    times(18, (i) => oval(-116 + ((i * 37) % 172), -38 + ((i * 23) % 78), 6, 3, i % 3 ? white.light : green.base)) +
    box(76, -48, 52, 96, red.base, 10) +
    at(102, -24, prop('broccoli', 48)) +
    at(102, 23, prop('carrot', 46)),
);
/**
 * Has to stay see-through: Hidden lays it last, over the sleeper and his lobster.
 */
export const film = flat(
  box(-134, -50, 196, 100, sky.light, 10, 'opacity=".38"') + line('M-110 -36L-40 40M-70 -40L20 40M-10 -42L50 30', white.light, 5, 'opacity=".6"'),
);
/**
 * The cloth comes after the leg and covers its upper part. The top is at -118, and Hidden relies
 * on it: the table stands at -430, candle and bottle at -430 + 118 = -312.
 */
export const table = picture(
  line('M0 -60V-8', walnut.deep, 16) +
    oval(0, -4, 54, 12, walnut.deep) +
    path('M-112 -118L-124 -52Q-104 -34 -82 -52Q-62 -32 -40 -50Q-20 -32 0 -50Q20 -32 40 -50Q62 -32 82 -52Q104 -34 124 -52L112 -118Z', white.dark) +
    oval(0, -118, 112, 22, white.light),
);
/**
 * Stands on y 0 and ends at -70; Hidden sets the flame at 70 to meet it.
 */
export const candlestick = picture(box(-8, -70, 16, 70, white.light, 5) + path('M-26 0H26L14 -14H-14Z', yellow.dark));
/**
 * Its origin is the lower tip, so it sits right on the candle. The blue dots are bubbles rising
 * from it.
 */
export const flame = flat(
  path('M0 -56Q26 -18 0 0Q-26 -18 0 -56Z', yellow.base) +
    path('M0 -34Q12 -12 0 -2Q-12 -12 0 -34Z', white.light) +
    dot(22, -60, 6, sky.light) +
    dot(-18, -78, 8, sky.light) +
    dot(8, -100, 5, sky.light),
);
/**
 * The label says waterproof matches, which is why one can be lit down here. The dark strip takes
 * up the last 12 of the box, from 14 to 26.
 */
export const matchBox = picture(
  box(-62, -62, 124, 88, red.base, 6) +
    box(-62, 14, 124, 12, walnut.deep, 3) +
    write(0, -42, '防水', { size: 34, fill: yellow.light }) +
    write(0, -6, '火柴', { size: 38, fill: white.light }),
);
/**
 * The head reaches from -46 to -22 and is drawn after the stick, hiding its end at -26.
 */
export const match = picture(line('M0 44V-26', wood.light, 11) + dot(0, -34, 12, red.base));
/**
 * The origin is the bottom of the bottle, so it can share the candle's height on the table.
 */
export const bottle = picture(box(-12, -60, 24, 60, green.dark, 8) + at(0, -92, prop('rose', 66)));

/** 小雅 is not ready yet. */
lettering('化妆中马上好');
/**
 * Used in two sizes, at 0.56 on the mirror in the hall and at 2 in the popup, where it becomes 368
 * by 256.
 */
export const note = picture(
  box(-92, -64, 184, 128, yellow.light, 6) +
    write(0, -22, '化妆中', { size: 46, fill: red.deep }) +
    write(0, 28, '马上好', { size: 46, fill: red.deep }),
);
/**
 * Slightly see-through, so the note's edge shows under it.
 */
export const tape = flat(box(-44, -13, 88, 26, sky.light, 3, 'opacity=".85"'));
/**
 * Centred on the origin, 472 wide and 660 high. Each "S" mirrors the handle before it, so the four
 * quarters join smoothly.
 */
const OVAL = 'M0 -330C150 -330 236 -190 236 0S150 330 0 330S-236 190 -236 0S-150 -330 0 -330Z';
/**
 * The outline is used twice. The frame's stroke of 40 lies half inside it, and the glass painted
 * over that leaves 20 to be seen.
 */
export const mirror = picture(
  path(OVAL, yellow.dark, `stroke="${yellow.base}" stroke-width="40"`) +
    path(OVAL, sky.light) +
    path('M-120 -210L-190 -60M-60 -250L-190 60', white.light, `stroke="${white.light}" stroke-width="16"`),
);
/** Two pieces are missing, each with a shape of its own. */
const PIECES = ['M-60 -70L50 -84L74 30L-20 78Z', 'M-70 -20L10 -92L70 -10L30 70L-56 60Z'] as const;
const crack = (d: string): Svg => line(d, blue.dark, 7);
/**
 * Each new stroke begins at a corner of an earlier one, such as (70, -60), so the cracks form one
 * web.
 */
export const cracked = flat(
  crack('M0 -300L-40 -130L-200 -90M-40 -130L70 -60L220 -120M70 -60L40 80L-80 60L-220 110M40 80L130 240M-80 60L-100 260M40 80L200 60'),
);
/**
 * Follows the order of PIECES: the gap and the shard with the same index have the same outline and
 * fit.
 */
export const gaps = PIECES.map((d) => picture(path(d, ink.deep)));
/**
 * The white stroke of 6 sticks out by 3 all round, enough to cover the rim of its gap.
 */
export const shards = PIECES.map((d) =>
  picture(path(d, sky.base, `stroke="${white.light}" stroke-width="6"`) + path('M-30 -30L20 -50L10 -36L-26 -14Z', white.light)),
);
/** It went wrong when somebody knocked. */
export const lipstick = sewnOn('face', line('M10 -10Q30 -14 44 -34', red.base, 8), true);
