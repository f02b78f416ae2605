/** An airport, and all that two travellers have packed. */
import { picture } from 'art';
import { mix, ROLE, TONES } from 'art/palette';
import { picture as flat, thingPicture } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, sand, wood, red, coral, pink, orange, yellow, green, teal, sky, blue, violet } = TONES;

/** Nine of them, and whoever looks can count them. */
export const berries = flat(
  [-21, -7, 7, 21, -14, 0, 14, -7, 7]
    .map((x, i) => at(x, i < 4 ? 0 : i < 7 ? -12 : -24, oval(0, 0, 8, 9, red.dark) + oval(-1, -1, 7, 8, red.base) + dot(-3, -4, 2, coral.light)))
    .join(''),
);

// the place
const plane: Svg =
  path('M-190 20Q-200 -40 -140 -50H110Q200 -46 214 4Q200 44 130 44H-120Q-180 44 -190 20Z', white.light) +
  path('M-190 18Q-150 34 0 32T212 8Q200 44 130 44H-120Q-180 44 -190 18Z', sky.base) +
  path('M-176 -30L-214 -108H-168L-108 -48Z', red.base) +
  path('M-30 20L-110 96H-56L66 26Z', grey.base) +
  times(6, (i) => dot(-96 + i * 34, -14, 10, sky.dark)) +
  path('M136 -34H180Q200 -22 206 -8H140Z', ink.base) +
  line('M150 16Q172 34 196 14', red.dark, 7) +
  dot(146, 8, 6, pink.base);
/**
 * The bar is 8 wide and runs from -480 to -40, where the sill begins. The faint triangle beside it
 * is a gleam on the glass: for x -192 it lies between -162 and -102.
 */
const pane = (x: number): Svg =>
  box(x, -480, 8, 440, white.light) + path(`M${x + 30} -470L${x + 90} -470L${x + 30} -330Z`, white.light, 'opacity=".3"');
/**
 * The order is the depth: wall, sky, clouds and ground first, then what is outside, then the
 * window bars, so that a plane stands behind the glass. The floor gets its perspective from two
 * sets of lines. The level ones lie at -10, 5, 50, 125 and so on, with gaps that grow towards the
 * viewer, and the others fan out from steps of 70 at the wall to steps of 210 in front.
 */
const hallWith = (outside: Svg): Svg =>
  box(-380, -920, 760, 920, mix(teal.light, white.light, 0.55)) +
  times(8, (i) => path(`M${-380 + i * 96} -920h48L${-300 + i * 84} -500h-30Z`, white.light, 'opacity=".45"')) +
  `<linearGradient id="morning" x2="0" y2="1"><stop stop-color="${sky.dark}"/><stop offset="1" stop-color="${cream.light}"/></linearGradient>` +
  box(-380, -486, 760, 450, 'url(#morning)') +
  [-260, 60, 300]
    .map((x, i) => oval(x, -400 + i * 50, 70, 22, white.light, 'opacity=".8"') + oval(x + 30, -416 + i * 50, 40, 22, white.light, 'opacity=".8"'))
    .join('') +
  box(-380, -84, 760, 60, mix(green.light, sand.light, 0.4)) +
  outside +
  [-374, -192, -10, 172, 354].map(pane).join('') +
  box(-380, -492, 760, 14, white.base) +
  box(-380, -40, 760, 16, white.dark) +
  box(-380, -26, 760, 960, mix(cream.light, sand.light, 0.5)) +
  times(8, (i) => line(`M-380 ${-10 + i * i * 15}H380`, cream.dark, 3 + i * 0.5)) +
  times(13, (i) => line(`M${(i - 6) * 70} -26L${(i - 6) * 210} 930`, cream.dark, 4)) +
  path('M-280 -26L-360 300H-240L-196 -26ZM60 -26L40 420H180L130 -26Z', white.light, 'opacity=".5"');
/**
 * At 1.15 the plane reaches from about -230 to 262, well within the hall's 380 to either side, so
 * it fills the windows without being cut off.
 */
export const hall = flat(hallWith(at(16, -190, plane, 1.15)));
/** It could still be waved at. */
export const emptyHall = flat(hallWith(at(216, -330, plane, 0.34, -16)));
/**
 * Rows lie 34 apart, at -32, 2 and 36. The inner panel ends at 56, so three fit and a fourth at 70
 * would hang out below.
 */
const flights = (rows: readonly Svg[]): Svg =>
  box(-132, -66, 264, 132, ink.deep, 12) + box(-122, -56, 244, 112, ROLE.inside, 6) + rows.map((row, i) => at(0, -32 + i * 34, row)).join('');
/**
 * The plane icon takes the left end of the row, which is why the words are written around x 20 and
 * not around the middle.
 */
const row = (words: Svg): Svg => at(-92, 0, prop('airplane-departure', 30)) + words;
/**
 * The third line has six characters where the others have five, so it is set at 23 instead of 27
 * to come out about as wide.
 */
export const board = picture(
  line('M-90 -120V-60M90 -120V-60', grey.dark, 8) +
    flights([
      row(write(20, 0, '音乐节 登机', { size: 27, fill: yellow.light })),
      row(write(20, 0, '温泉村 登机', { size: 27, fill: green.light })),
      row(write(20, 0, '作业 无人认领', { size: 23, fill: coral.light })),
    ]),
);
/**
 * Posts and panel have the same measures as in `board`, so the change of look swaps only the words
 * and nothing jumps. With two rows the third place stays dark.
 */
export const gone = picture(
  line('M-90 -120V-60M90 -120V-60', grey.dark, 8) +
    flights([row(write(20, 0, '音乐节 已起飞', { size: 26, fill: red.light })), row(write(20, 0, '温泉村 已起飞', { size: 26, fill: red.light }))]),
);
/**
 * The 24 plates are 27 wide and 32 apart, which leaves gaps of 5. The last one ends at 379, still
 * inside the belt's rounded end at 390.
 */
export const belt = picture(
  box(-390, 0, 780, 30, ink.deep, 14) +
    times(24, (i) => box(-384 + i * 32, 4, 27, 14, ink.base, 4)) +
    box(-390, 30, 780, 24, yellow.dark) +
    box(-390, 30, 780, 9, yellow.base),
);
/**
 * The top is 6 wider than the body on each side and is drawn after it, so it covers the body's
 * upper edge.
 */
export const desk = picture(
  box(-90, -90, 180, 96, blue.dark, 8) + box(-96, -100, 192, 18, blue.light, 8) + write(0, -44, '失物', { size: 44, fill: white.light }),
);

// thoughts, dust
const cloud =
  pair(dot(64, 0, 46, white.light)) +
  oval(0, -10, 72, 58, white.light) +
  oval(0, 24, 66, 40, white.light) +
  dot(-10, 78, 13, white.light) +
  dot(0, 104, 8, white.light);
/**
 * Shares its cloud with `wantsTub`, so both wishes have the same outline and the same trail of two
 * dots below.
 */
export const wantsBoard = flat(cloud + at(0, 4, prop('skateboard', 104)));
/**
 * The yellow star lies inside the red one, point for point, and leaves a red border of 60 at the
 * top. The word comes last, or the stars would cover it.
 */
export const bang = flat(
  path(
    'M0 -210L44 -120L130 -176L124 -76L226 -70L150 0L220 70L120 76L126 176L40 124L0 214L-44 124L-130 176L-120 76L-226 66L-150 0L-220 -76L-120 -80L-126 -176L-44 -120Z',
    red.base,
  ) +
    path(
      'M0 -150L34 -84L96 -122L90 -50L160 -44L106 0L156 50L86 54L90 124L30 86L0 150L-32 86L-92 124L-86 54L-160 46L-106 0L-156 -52L-86 -56L-90 -122L-32 -84Z',
      yellow.base,
    ) +
    write(0, 0, '砰！', { size: 120, fill: white.light, rim: red.dark }),
);

// hers, and hers
const staves = (n: number, w: number, h: number): Svg =>
  times(n, (i) => line(`M${-w + 22 + (i * (2 * w - 44)) / (n - 1)} ${-h + 14}V-8`, wood.dark, 4));
/**
 * The middle wisp starts 20 higher than the two beside it, at -150, so they don't look like a row
 * of equal strokes. Each rises by 90, and `t` mirrors the first bend into an S.
 */
const steam: Svg = [-70, 0, 74].map((x, i) => line(`M${x} ${-130 - (i % 2) * 20}q-22 -24 0 -46t0 -44`, white.light, 13, 'opacity=".7"')).join('');
/**
 * Far rim and water are apart from the front wall, so that somebody can be between the two
 * pictures and seem to sit in the tub. Both use the same coordinates and must stay at the same
 * place.
 */
export const tubBack = picture(oval(0, -96, 132, 30, wood.deep) + oval(0, -92, 120, 23, sky.dark) + oval(-14, -95, 86, 13, sky.light));
/**
 * The upper edge dips to -69 in the middle and so covers the near rim of `tubBack`, which reaches
 * down to -66. The eight staves run from x -96 to 96, about 27 apart; `staves` divides by n - 1,
 * so it needs at least two.
 */
export const tubFront = picture(
  path('M-134 -98Q0 -40 134 -98L118 -12Q0 26 -118 -12Z', wood.base) +
    path('M-134 -98Q-110 -84 -84 -78L-74 8Q-104 0 -118 -12Z', wood.light) +
    staves(8, 118, 74) +
    line('M-129 -66Q0 -12 129 -66M-121 -24Q0 22 121 -24', yellow.dark, 11) +
    pair(dot(84, 12, 15, ink.deep) + dot(84, 12, 6, grey.light)) +
    steam,
);
/**
 * Nobody sits in this one, so back and front are one picture. At 0.62 it is about 166 wide, and
 * the shift of 30 brings the tub, without its steam, roughly to the middle of its node.
 */
export const tub = picture(
  at(
    0,
    30,
    oval(0, -96, 132, 30, wood.deep) +
      oval(0, -92, 120, 23, sky.base) +
      path('M-134 -98Q0 -40 134 -98L118 -12Q0 26 -118 -12Z', wood.base) +
      staves(8, 118, 74) +
      line('M-129 -66Q0 -12 129 -66M-121 -24Q0 22 121 -24', yellow.dark, 11) +
      steam,
    0.62,
  ),
);
/**
 * A simpler tub of its own, with few lines that stay clear at this size. Its steam is blue because
 * the white of `steam` would vanish on the white cloud.
 */
export const wantsTub = flat(
  cloud +
    at(
      0,
      44,
      path('M-60 -50H60L48 6Q0 18 -48 6Z', wood.base) +
        oval(0, -50, 60, 14, sky.dark) +
        line('M-48 -22Q0 -8 48 -22', yellow.dark, 6) +
        line('M-20 -66q-8 -10 0 -20M18 -66q-8 -10 0 -20', sky.base, 7),
    ),
);
/**
 * Drawn around the middle, with the wheels mirrored at 64 to either side. They come last and so
 * lie over the lower edge of the deck.
 */
export const deck = picture(
  path('M-116 -34Q-108 -20 -84 -20H84Q108 -20 116 -34Q112 -6 84 -6H-84Q-112 -6 -116 -34Z', violet.dark) +
    path('M-116 -36Q-108 -24 -84 -24H84Q108 -24 116 -36L110 -24Q100 -14 84 -14H-84Q-100 -14 -110 -24Z', pink.base) +
    pair(dot(64, 4, 15, yellow.base) + dot(64, 4, 6, orange.dark)),
);
/**
 * Stripes are 24 apart but 25 high, so each overlaps the one before and no seam shows. The knitted
 * zigzag is built from pieces 12 wide: six for a width of 84, two for 36. `repeat` drops a
 * fraction, so widths should be multiples of 12 to keep the pattern centred.
 */
const stripes = (w: number, n: number): Svg =>
  times(
    n,
    (i) =>
      path(`M${-w / 2} ${i * 24}H${w / 2}V${i * 24 + 25}H${-w / 2}Z`, i % 2 ? yellow.light : blue.dark) +
      line(`M${-w / 2 + 6} ${i * 24 + 9}${'l6 8 6 -8'.repeat((w - 12) / 12)}`, ROLE.shade, 3, 'opacity=".22"'),
  );
/** Long johns for the cold, still on their needles. They hang from her neck: she has her hands full. */
export const longJohns = picture(
  line('M-38 40Q-46 -6 0 8Q46 -6 38 40', blue.dark, 7) +
    pair(at(25, 78, stripes(36, 5), 1, -4)) +
    at(0, 38, stripes(84, 2)) +
    box(-45, 32, 90, 14, blue.dark, 6) +
    pair(line('M-30 54L58 10', wood.dark, 7) + dot(60, 9, 8, yellow.base)),
);
/**
 * 1.257 is a fifth of a full turn, which spreads five petals evenly. Their centres are about 12
 * apart and each is 16 across, so they touch without gaps.
 */
const flower = (x: number, y: number, c: string): Svg =>
  at(x, y, times(5, (i) => dot(Math.sin(i * 1.257) * 10, Math.cos(i * 1.257) * 10, 8, c)) + dot(0, 0, 6, yellow.light));
/**
 * These are laid over the figure when she wears the coat, as gifts.ts fades them in; the coat
 * picture below has its own five. Pink and white take turns by index in both, so the two look like
 * the same cloth.
 */
export const flowers = picture(
  [
    [-34, 8],
    [26, -6],
    [-8, 42],
    [36, 44],
    [-40, 66],
    [8, 84],
  ]
    .map(([x = 0, y = 0], i) => flower(x, y, i % 2 ? white.light : pink.light))
    .join(''),
);
/** Padded, long-sleeved and trimmed with fur: nobody takes it for a beach shirt. */
export const coat = picture(
  pair(
    path('M30 -68Q62 -62 70 -34L92 42L56 56L34 -4Z', red.dark) +
      line('M48 -26L72 -36M58 10L82 2', red.deep, 4) +
      line('M60 56L90 44', white.light, 22),
  ) +
    path('M-40 -66Q0 -76 40 -66L52 -20L58 70H-58L-52 -20Z', red.base) +
    line('M-51 -22Q0 -12 51 -22M-54 20Q0 30 54 20', red.dark, 4) +
    line('M0 -50V66', red.deep, 5) +
    [
      [-28, -40],
      [30, -6],
      [-29, 4],
      [29, 42],
      [-32, 46],
    ]
      .map(([x = 0, y = 0], i) => flower(x, y, i % 2 ? white.light : pink.light))
      .join('') +
    times(3, (i) => line(`M-9 ${-26 + i * 32}H9`, yellow.base, 8)) +
    line('M-56 72H56', white.light, 22) +
    line('M-30 -68Q0 -44 30 -68', white.light, 24),
);
/**
 * The violet sheet leaves 10 units of the dark box showing on each side as a frame, so the two
 * sizes belong together.
 */
export const poster = picture(
  box(-124, -84, 248, 168, ink.deep, 14) +
    box(-114, -74, 228, 148, violet.dark, 10) +
    write(0, -38, '音乐节', { size: 40, fill: yellow.light }) +
    write(0, 24, '压轴 桂香', { size: 44, fill: white.light, rim: red.base }),
);
/**
 * The darker box reaches 12 lower than the cover and shows there as the edge of the pages. The
 * label runs from -84 to 120, beside the spine, so its middle and the word are at 18.
 */
export const homework = picture(
  box(-150, -100, 300, 212, green.deep, 10) +
    box(-150, -106, 300, 206, green.base, 10) +
    box(-150, -106, 30, 206, green.dark, 6) +
    box(-84, -74, 204, 92, cream.light, 6) +
    write(18, -28, '作业', { size: 74, fill: red.dark }) +
    line('M-70 48H110M-70 72H60', cream.light, 7),
);
/**
 * Only the border and the word are painted, both in one red, so what lies behind shows through as
 * it does with a stamp.
 */
export const ownerless = flat(
  box(-80, -36, 160, 72, 'none') + line('M-78 -34H78V34H-78Z', red.base, 9) + write(0, 0, '无主', { size: 52, fill: red.base }),
);
/** It has gone to bed before it is anybody's. */
export const birdcage = picture(
  thingPicture('cage').svg() +
    at(0, -68, prop('bird', 76)) +
    at(-11, -103, path('M-34 0Q-30 -44 22 -40Q44 -30 50 -8Z', blue.base) + dot(54, -4, 9, white.light) + box(-38, -6, 80, 14, white.light, 7), 0.68),
);
