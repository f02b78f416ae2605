/** The scene of a crime, and the victim in her bath. */

import { picture } from 'art';
import { type Held, held } from 'art/figure';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, yellow, red, ink, grey, wood, walnut, orange, sky, blue, cream, green, lime, pink, teal, mint } = TONES;

// the kitchen

/** Of the window, for who looks in. */
export const pane = picture(
  path('M-100 -100H100V100H-100ZM-84 -84V84H84V-84Z', wood.light, 'fill-rule="evenodd"') + box(-112, 92, 224, 20, wood.base, 6),
);
/**
 * Only the line is drawn, with no fill, so the ground shows through whatever shape is passed in.
 */
const chalk = (d: string): Svg => path(d, 'none', `stroke="${white.light}" stroke-width="8" stroke-linejoin="round"`);
/** In coloured chalk: white ones would be no more than feet. */
const chalkSlipper = oval(0, 0, 25, 38, white.light) + oval(0, 0, 19, 32, blue.base) + line('M-15 10L0 -15L15 10', yellow.light, 8);
/** Both legs in the air, and slippers on them. */
export const outline = flat(
  chalk(
    'M-20 62Q-128 62 -128 10Q-124 -48 -52 -44Q-60 -84 -26 -110L-28 -130H-4L-2 -112Q28 -90 20 -52Q32 -46 42 -54Q40 -92 66 -112L70 -130H94L96 -108Q124 -80 104 -36Q128 10 108 44Q90 62 -20 62Z',
  ) +
    chalk('M-92 2Q-62 -24 -34 4Q-32 36 -62 38') +
    at(-22, -160, chalkSlipper, 1.2, -14) +
    at(88, -160, chalkSlipper, 1.2, 14),
);
lettering('12');
/**
 * The second shape is the front, set off to the left so that the darker one shows as an edge on
 * the right. The number stands at x -3, the middle of that front, which runs from -30 to 24 at its
 * foot.
 */
export const evidence = (no: number) =>
  picture(
    path('M-26 0L-18 -56H18L26 0Z', yellow.dark) +
      path('M-30 4L-22 -54H16L24 4Z', yellow.base) +
      write(-3, -24, `${no}`, { size: 40, fill: ink.deep }),
  );

/**
 * Part of both oven pictures. The word for sauna is lit in yellow and the one for roasting is
 * grey, which tells what the oven is being used for.
 */
const dial =
  dot(56, -150, 17, white.light) +
  line('M56 -150L66 -161', red.base, 6) +
  write(20, -150, '烤', { size: 24, fill: grey.light }) +
  write(-26, -150, '桑拿', { size: 27, fill: yellow.base });
/**
 * Body, dial and dark window are the same for the open and the shut oven, so nothing but the
 * inside changes between them. What is passed in is painted last and has to keep within the window
 * itself, from -76 to 76 and from -126 to -14, unless it is meant to stick out like the door or
 * the handle.
 */
const stove = (inside: Svg): Svg =>
  box(-92, -178, 184, 178, grey.dark, 14) + box(-92, -182, 184, 176, ink.light, 14) + dial + box(-76, -126, 152, 112, ink.deep, 10) + inside;
/** Somebody has made herself at home. */
export const ovenOpen = picture(
  stove(
    box(-68, -118, 136, 96, orange.deep, 8) +
      box(-68, -60, 136, 38, walnut.base, 4) +
      line('M-68 -92H68', grey.light, 4, 'opacity=".5"') +
      box(-84, -14, 168, 22, grey.base, 6),
  ),
);
/**
 * The yellow at 35 percent over the orange makes the glow behind the glass, and the two white
 * strokes make the glass. The handle, at -136, sits above the window.
 */
export const ovenShut = picture(
  stove(
    box(-68, -118, 136, 96, orange.dark, 8) +
      box(-68, -118, 136, 96, yellow.light, 8, 'opacity=".35"') +
      line('M-52 -104L-20 -36M-30 -106L-6 -56', white.light, 7, 'opacity=".5"') +
      box(-58, -136, 116, 12, white.dark, 6),
  ),
);
/**
 * Bench and bucket together reach from -48 to 69, which is 117 units against the 136 of the oven's
 * inside.
 */
export const bench = picture(
  box(-48, -24, 66, 10, wood.light, 3) +
    line('M-40 -16V4M10 -16V4', wood.base, 7) +
    path('M26 -24H54L50 4H30Z', wood.base) +
    line('M26 -16H54', yellow.dark, 4) +
    line('M42 -26L62 -52', wood.light, 6) +
    dot(62, -54, 7, wood.light),
);
/**
 * Only the starting point depends on i, giving -34, 0 and 34; the rest of the path is relative.
 * The t mirrors the curve before it, so each line sways to one side and then to the other over a
 * height of 72.
 */
export const steam = picture(times(3, (i) => line(`M${i * 34 - 34} 0q-16 -18 0 -36t0 -36`, white.light, 10, 'opacity=".7"')));

/**
 * Drawn with its root near the origin, because footprint turns it about that point.
 */
const toe = path('M0 8Q-10 -20 0 -34Q10 -20 0 8Z', sky.light);
/**
 * One toe used three times, turned by -44, 0 and 44 degrees, with a dot over the place where they
 * meet.
 */
export const footprint = picture(at(0, 4, toe, 1, -44) + toe + at(0, 4, toe, 1, 44) + dot(0, 8, 9, sky.light) + dot(22, 20, 5, sky.base));

/**
 * Each name has exactly two characters. towel takes the first two and writes them one below the
 * other, so a third would be lost.
 */
const NAMES = [lettering('小满'), lettering('老李'), lettering('王姐'), lettering('老钱'), lettering('桂香')];
/**
 * Goes with NAMES by position: the third towel is pink and belongs to 王姐.
 */
const CLOTHS = [orange, white, pink, green, teal] as const;
const towel = (i: number): Svg => {
  // An index beyond the lists gives a white towel without a name.
  const c = CLOTHS[i] ?? white;
  const [first = '', second = ''] = NAMES[i] ?? '';
  return (
    box(-21, 4, 42, 116, c.dark, 5) +
    box(-21, 2, 42, 112, c.base, 5) +
    write(0, 36, first, { size: 26, fill: ink.deep }) +
    write(0, 68, second, { size: 26, fill: ink.deep })
  );
};
/** Everybody has one; but for somebody. */
export const rail = picture(
  box(-152, -8, 304, 12, walnut.base, 6) +
    times(6, (i) => dot(-125 + i * 50, 0, 8, yellow.base)) +
    [0, 1, 2, 3, 4].map((i) => at(-125 + (i < 3 ? i : i + 1) * 50, 0, towel(i))).join(''),
);
/**
 * Its place is the free hook of the rail. Towels 0 to 2 hang on hooks 0 to 2, but towels 3 and 4
 * on hooks 4 and 5, which leaves hook 3 empty at -125 + 3 * 50 = 25.
 */
export const feather = picture(path('M0 0Q-22 -30 4 -62Q24 -32 4 0Z', white.light) + line('M2 10Q4 -26 6 -54', wood.base, 3));

/**
 * The two dashed rings at 34 and 50 have no filling: they mark where slices are missing beside the
 * cut end.
 */
export const board = picture(
  box(-66, -4, 132, 16, wood.dark, 6) +
    box(-66, -8, 132, 14, wood.light, 6) +
    box(-52, -32, 66, 26, green.dark, 13) +
    box(-52, -34, 60, 24, green.base, 12) +
    oval(14, -21, 6, 12, lime.light) +
    [34, 50].map((x) => oval(x, -14, 9, 9, 'none', `stroke="${white.light}" stroke-width="3" stroke-dasharray="5 5"`)).join(''),
);
/**
 * Also the body of bather at the end, so a change of shape here alters both, and the blanket and
 * the cap are fitted to it.
 */
const shell = path('M0 -66C20 -66 32 -28 31 -6Q29 18 0 18T-31 -6C-32 -28 -20 -66 0 -66Z', cream.light);
/** Somebody has tucked it in. */
export const egg = picture(
  path('M-22 26H22L14 50H-14Z', sky.base) +
    shell +
    line('M-14 -24q5 5 10 0M5 -24q5 5 10 0', ink.deep, 4) +
    path('M-34 -8Q0 -22 34 -8L30 32Q0 44 -30 32Z', pink.base) +
    path('M-34 -8Q0 -22 34 -8L33 2Q0 -12 -33 2Z', white.light),
);
export const slip = flat(
  box(-150, -56, 300, 116, yellow.dark, 8) +
    box(-150, -60, 300, 112, cream.light, 8) +
    write(0, -26, '妈去洗澡，', { size: 44 }) +
    write(0, 24, '帮我看会儿', { size: 44 }),
);
/**
 * Eight characters at size 37 take about 296 of the sheet's 332 units, so a longer first line
 * would need smaller letters.
 */
export const notice = flat(
  box(-166, -62, 332, 136, grey.dark, 12) +
    box(-166, -68, 332, 136, white.light, 12) +
    times(7, (i) => dot(-144 + i * 48, -68, 8, ink.base)) +
    write(0, -24, '似乎还有别的线索', { size: 37 }) +
    write(0, 28, '未被发现', { size: 37 }),
);

// the bathroom

const slice = dot(0, 0, 22, green.base) + dot(0, 0, 17, lime.light) + times(6, (i) => at(0, 0, oval(0, -9, 2.4, 4, cream.light), 1, i * 60));
/**
 * The same slice that lady puts on the hen's eyes, so that the two are seen to belong together.
 */
export const cucumber = picture(slice);
/**
 * Centred on the origin like slice, so that lady can put either in the same place.
 */
const eye = dot(0, 0, 17, white.light) + dot(2, 2, 10, ink.deep) + dot(-2, -2, 4, white.light);
/** A hen of the world. */
const lady = (left: Svg): Svg =>
  path('M-96 120C-110 40 -70 -6 0 -6S110 40 96 120Z', wood.base) +
  pair(path('M62 54Q112 60 118 110Q86 124 58 104Z', wood.dark)) +
  path('M0 -96C46 -96 66 -60 62 -22C58 20 34 36 0 36S-58 20 -62 -22C-66 -60 -46 -96 0 -96Z', wood.light) +
  path('M-9 10Q-24 46 -6 52Q2 50 0 30Q2 50 10 52Q24 46 9 10Z', red.base) +
  path('M-22 -10Q0 -26 22 -10L0 22Z', yellow.base) +
  path('M-22 -10Q0 0 22 -10L0 22Z', yellow.dark) +
  at(-30, -34, left) +
  at(30, -34, slice) +
  path('M-68 -56Q-60 -132 10 -138Q78 -132 68 -56Q0 -86 -68 -56Z', white.light) +
  path('M-40 -70Q-10 -120 44 -128Q10 -96 20 -78Q-10 -82 -40 -70Z', white.dark) +
  path('M6 -130Q18 -170 54 -152Q60 -128 24 -126Z', white.base);
/**
 * lady leaves only the left eye to its caller; the right one is covered by a slice in both
 * pictures.
 */
export const hen = picture(lady(slice));
/**
 * The slice missing from her left eye is held up beside her head, at the end of the thick line
 * that serves as her wing.
 */
export const henPeeks = picture(lady(eye) + at(-84, -70, slice, 1, 20) + line('M-112 40Q-124 -20 -92 -52', wood.dark, 20));
/** Behind a curtain it is a monster with a club. */
const monster =
  path(
    'M-100 150C-120 70 -90 20 -30 8L-44 -30L-78 -18L-52 -52C-52 -80 -30 -98 -10 -100L-22 -140L8 -112L20 -152L34 -110L66 -134L56 -92C76 -66 72 -20 40 6C90 20 112 80 104 150Z',
    ink.deep,
  ) +
  line('M84 60Q130 20 118 -40', ink.deep, 26) +
  box(96, -140, 46, 110, ink.deep, 20);
/**
 * The hem is made of eight scallops, each 21.7 + 21.8 = 43.5 wide, which add up to 348 and lead
 * from 174 back to -174. Another number or width has to keep that sum, or the left edge goes
 * askew. The monster lies over the cloth but under the faint stripes, so it looks like a shadow on
 * the folds.
 */
export const drape = picture(
  box(-176, -6, 352, 14, grey.dark, 7) +
    path(`M-168 6H168L174 316${times(8, () => 'q-10.5 22 -21.7 0t-21.8 0')}Z`, yellow.light) +
    at(0, 176, monster, 0.98) +
    times(8, (i) => path(`M${-160 + i * 42} 8h12l4 306h-16Z`, orange.base, 'opacity=".22"')) +
    times(9, (i) => dot(-160 + i * 40, 2, 8, grey.light)),
);
export const steamed = picture(
  box(-64, -80, 128, 160, yellow.dark, 18) +
    box(-54, -70, 108, 140, sky.light, 12) +
    write(0, 2, '咯', { size: 74, fill: sky.dark }) +
    line('M20 40v22', sky.dark, 5),
);
export const scales = picture(
  path('M-74 0L-60 -34H60L74 0Z', mint.base) +
    box(-74, -4, 148, 16, mint.dark, 6) +
    box(-50, -52, 100, 40, ink.deep, 8) +
    write(0, -32, '3斤半', { size: 28, fill: lime.light }) +
    [-56, 60].map((x) => dot(x, 14, 6, sky.light)).join(''),
);
/**
 * The same path twice, 15 wide and then 8, which leaves 3.5 of the dark on either side. Both
 * copies have to be changed together.
 */
export const string = picture(
  // Dark at its edge: it lies before a floor as pale as itself.
  line('M-50 0Q-20 -40 0 -8T40 -26M-30 -20Q6 -44 22 -10T56 2', walnut.dark, 15) +
    line('M-50 0Q-20 -40 0 -8T40 -26M-30 -20Q6 -44 22 -10T56 2', cream.light, 8),
);
/**
 * Kept as bare shapes and not as a picture, because it is used alone and as part of a larger
 * drawing.
 */
const varnish: Svg =
  path('M-18 -30H18Q24 -30 24 -22V18Q24 24 16 24H-16Q-24 24 -24 18V-22Q-24 -30 -18 -30Z', red.base) +
  box(-9, -46, 18, 18, ink.deep, 3) +
  dot(-10, -10, 6, red.light);
export const bottle = picture(varnish);
/**
 * Six strokes of colour beside the bottle, in two rows of three. The remainder gives the column
 * and the quotient the row: i = 4 lands at x 51 and y 2.
 */
export const polish = picture(varnish + times(6, (i) => box(36 + (i % 3) * 15, -26 + Math.floor(i / 3) * 28, 9, 20, red.base, 4)));
const note = oval(-8, 18, 13, 9, pink.base) + line('M3 16V-24Q20 -18 22 0', pink.base, 6);
/**
 * One shape used twice, the second smaller and tilted, so the pair doesn't look like a copy.
 */
export const notes = picture(at(-20, 0, note) + at(26, -26, note, 0.8, 12));
/**
 * The cord comes first, so that the bell and the plate cover its upper end and only the lower part
 * with the red knob hangs free.
 */
export const bell = picture(
  line('M0 -44V110', yellow.dark, 6) +
    dot(0, 116, 11, red.base) +
    at(0, -40, prop('bell', 92)) +
    box(-44, -124, 88, 42, red.dark, 8) +
    box(-44, -127, 88, 40, red.base, 8) +
    write(0, -107, '加热', { size: 32, fill: white.light }),
);

// the case is closed

export const bather = picture(
  shell +
    line('M-14 -18q5 5 10 0M5 -18q5 5 10 0M-6 -4q6 6 12 0', ink.deep, 4) +
    path('M-32 -30Q-32 -76 0 -78T32 -30Q0 -44 -32 -30Z', sky.base) +
    times(5, (i) => dot(-26 + i * 13, -32, 7, sky.light)),
);
/**
 * Frame and words of the stamp are turned together by -8 degrees and then moved down by 20. Turned
 * one by one they would have to be kept in line by hand.
 */
export const file = picture(
  box(-96, -70, 192, 146, orange.dark, 10) +
    box(-96, -74, 192, 142, yellow.light, 10) +
    write(0, -44, '烤鸡失踪案', { size: 32 }) +
    at(
      0,
      20,
      box(-76, -32, 152, 64, 'none', 10, `stroke="${red.base}" stroke-width="8"`) + write(0, 0, '已结案', { size: 44, fill: red.base }),
      1,
      -8,
    ),
);
/** Dinner for everybody, and so as long as an arm: a usual one vanishes in the fist. */
export const dinner: Held = { ...held('cucumber'), size: 104, grip: [16, 24] };
