/*
 * Builds the level's pictures from SVG strings. Small helpers return fragments, which are joined
 * in painting order, so a later one covers an earlier one, and picture turns the whole into what a
 * Sprite takes. In here y grows downwards, while the nodes in scene.tsx and ending.tsx are placed
 * with y growing upwards. What she wears is drawn around the body part that carries it, and items
 * holds separate versions for the rail. An origin moved here moves the thing wherever it is
 * placed.
 */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, STAR, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { violet, pink, yellow, white, red, teal, green, blue, ink, grey, cream, orange, sky, lime } = TONES;
const BULBS = [yellow.base, pink.base, sky.base, lime.base] as const;
/**
 * The remainder lets a row of lamps of any length go round the four colours: bulb(5) takes
 * BULBS[1], the pink one. Whole numbers from 0 up find a colour without the fallback, which is
 * there for the type.
 */
const bulb = (i: number): string => BULBS[i % BULBS.length] ?? yellow.base;
/**
 * The size is a factor on STAR and not a width: 0.5 on the train that she wears, 0.6 on the one
 * that hangs on the rail.
 */
const star = (x: number, y: number, size: number, fill = white.light): Svg => at(x, y, path(STAR, fill), size);

// what glitters; each is drawn around the part of the body that wears it

/** Around the waist. */
export const sequins = picture(
  glow(
    times(30, (i) =>
      dot(
        -50 + (i % 6) * 20 + (Math.floor(i / 6) % 2) * 8,
        -88 + Math.floor(i / 6) * 18,
        7,
        [yellow.light, yellow.dark, white.light, orange.light][i % 4] ?? '',
      ),
    ),
  ),
);
/**
 * The control points lie 4 units from the axes while the tips reach 30, and this pulls the sides
 * in until four thin rays are left.
 */
export const glint = picture(glow(path('M0 -30Q4 -4 30 0Q4 4 0 30Q-4 4 -30 0Q-4 -4 0 -30Z', white.light)));
/** On the floor, three metres of it. */
export const train = picture(
  path(
    'M-70 -150Q-110 -60 -236 -18Q-262 22 -176 24Q-130 44 -84 26Q-40 48 0 28Q40 48 84 26Q130 44 176 24Q262 22 236 -18Q110 -60 70 -150Z',
    pink.dark,
  ) +
    path(
      'M-66 -154Q-104 -66 -222 -24Q-244 8 -168 12Q-126 32 -82 14Q-40 36 0 16Q40 36 82 14Q126 32 168 12Q244 8 222 -24Q104 -66 66 -154Z',
      pink.base,
    ) +
    [-150, -76, 0, 76, 150].map((x) => line(`M${x * 0.2} -130Q${x * 0.6} -50 ${x} 4`, pink.dark, 5)).join('') +
    times(13, (i) => star(-216 + i * 36, -8 + Math.sin(i * 1.4) * 8, 0.5, yellow.light)),
);
/** The spotlight is bored. Around (0, 0). */
export const heart = picture(glow(path('M0 90Q-150 -10 -104 -76Q-52 -124 0 -58Q52 -124 104 -76Q150 -10 0 90Z', pink.light, 'opacity=".78"')));
/** Over a shin. */
export const fairySock = picture(
  box(-17, -8, 34, 66, red.base, 12) +
    box(-17, 8, 34, 12, white.light) +
    box(-17, 32, 34, 12, white.light) +
    glow(times(6, (i) => dot(-11 + (i % 3) * 11, 0 + i * 10, 7, bulb(i)))),
);
/** Over a face: eyes and mouth stay free. */
export const opera = picture(
  pair(path('M10 -22Q30 -52 56 -46Q50 -18 44 -8Q34 -26 14 -14Z', red.base) + path('M12 -40Q34 -74 60 -66Q44 -58 38 -46Q26 -46 12 -36Z', ink.deep)) +
    path('M0 -86Q12 -66 0 -44Q-12 -66 0 -86Z', red.base),
);
/**
 * The quill starts at (0, 0), so turn swings the feather around its root and a fan needs no other
 * placing. The last argument picks the colour alone: 1 is green, 0 is teal. A tail lays six green
 * ones from -75 to 75 degrees, then five teal ones from -60 to 60 on top, which makes one feather
 * every 15 degrees.
 */
const feather = (turn: number, i: number): Svg =>
  at(
    0,
    0,
    path('M0 0Q-42 -130 0 -236Q42 -130 0 0Z', i % 2 ? green.base : teal.base) +
      oval(0, -190, 24, 32, yellow.base) +
      oval(0, -186, 17, 23, blue.base) +
      oval(0, -182, 9, 13, ink.deep),
    1,
    turn,
  );
/** Behind the hips, and it opens. */
export const tail = picture(times(6, (i) => feather(-75 + i * 30, 1)) + times(5, (i) => feather(-60 + i * 30, 0)));
/** Under a foot. */
export const skate = picture(
  path('M-30 -56H10L16 -26Q46 -24 48 -2H-32Z', yellow.base) +
    path('M-30 -56H10L12 -44H-30Z', white.light) +
    box(-34, -4, 84, 10, ink.dark, 5) +
    glow(dot(-16, 14, 13, pink.base) + dot(32, 14, 13, sky.base) + dot(-16, 14, 5, white.light) + dot(32, 14, 5, white.light)),
);
/**
 * The cord comes first, so that the ball is painted over its lower end.
 */
export const ball = picture(line('M0 -70V-100', grey.dark, 6) + prop('mirror-ball', 150));
/**
 * Shifted up by 150, half the size that is asked for. The x and y in glitter.tsx count on this
 * shift.
 */
export const flowers = picture(at(0, -150, prop('bouquet', 300)));

// what doesn't

export const sock = picture(box(-15, 14, 30, 44, white.light, 10) + box(-15, 14, 30, 9, white.dark, 4));
/**
 * The lighter dot is smaller and sits one unit up and to the left, so the dark rim is 1 wide on
 * the left and 3 on the right. This is the one on her chest; the rail shows items.pin.
 */
export const pin = picture(dot(0, 0, 9, grey.dark) + dot(-1, -1, 7, grey.light));
/**
 * The engine has a function of the same name. scene.tsx can use both because it imports the
 * drawings as art.
 */
export const clip = picture(box(-20, -6, 40, 12, grey.deep, 6) + box(-18, -5, 24, 5, grey.base, 3));

// the rail with its two cloths, and what hangs on them around (0, 0)
const panel = (x: number, frame: string, cloth: string): Svg =>
  at(x, 0, line('M0 -600V-572', grey.dark, 9) + box(-146, -572, 292, 356, frame, 26) + box(-134, -560, 268, 332, cloth, 18));
/**
 * The cloths hang at x -156 and 156 and reach from y -560 to -228, so their middle is at -394.
 * Slots and the sleeves in scene.tsx repeat these numbers as apart 156 and y 394, and have to move
 * along with a panel. A frame is 292 wide, which leaves a gap of 20 between the two.
 */
export const rail = picture(
  shadow(640) +
    pair(box(306, -612, 16, 590, yellow.dark, 8) + dot(314, -10, 18, ink.dark) + dot(314, -10, 7, grey.base)) +
    box(-330, -624, 660, 22, yellow.base, 11) +
    box(-318, -36, 636, 14, yellow.dark, 7) +
    panel(-156, yellow.dark, cream.light) +
    panel(156, yellow.dark, cream.light),
);
/** Somebody behind the guests has a use for everything. */
export const sleeve = picture(
  path('M0 -34H320V34H0Q-14 0 0 -34Z', violet.dark) +
    path('M0 -38H320V12H0Q-12 -12 0 -38Z', violet.base) +
    box(-18, -34, 26, 66, white.light, 8) +
    dot(-38, 0, 26, '#ffd3ae') +
    line('M-54 -12h-24M-58 2h-26M-54 16h-22', '#ffd3ae', 13),
);
/**
 * The outline stands here twice, once filled and once as the edge for cut, and both must stay the
 * same. The shade reaches out to x 100, beyond the hem at 86, and is trimmed by that edge, as is
 * anything passed as more. The waistband comes last and covers the upper edge.
 */
const skirt = (main: string, dark: string, more: Svg): Svg =>
  path('M-44 -80H44L86 74Q0 96 -86 74Z', main) +
  cut('M-44 -80H44L86 74Q0 96 -86 74Z', path('M30 -90H100V100H64Z', dark, 'opacity=".4"') + more) +
  box(-46, -88, 92, 18, dark, 8);
/**
 * Both suits of the first step share this outline, so they differ only in colour and in what is
 * laid on top.
 */
const jacket = (main: string): Svg => path('M-40 -84H40L88 -52L70 14L54 4V86H-54V4L-70 14L-88 -52Z', main);
/**
 * Takes one sock and hangs it twice, the second 10 lower and over the first. The white pair calls
 * this twice, grey and then white, so that both grey rims lie beneath both white socks and neither
 * rim crosses the other sock.
 */
const socks = (art: Svg): Svg => at(-34, 0, art, 1.9) + at(38, 10, art, 1.9);
/**
 * Only the tip takes the colour. The yellow collar reaches down to 12 and the handle begins at 4,
 * so the seam between them is hidden.
 */
const brush = (main: string): Svg =>
  box(-22, 4, 44, 86, ink.base, 8) + box(-26, -14, 52, 26, yellow.base, 5) + path('M-18 -14V-64Q6 -94 18 -70V-14Z', main);
/**
 * The sole starts at 38, above the lower edge of the upper at 42, so no gap shows between them.
 */
const shoe = path('M-80 20Q-76 -22 -44 -22Q-10 6 44 10Q82 16 82 42H-76Z', grey.base) + box(-80, 38, 162, 14, grey.deep, 7);
/**
 * The keys are what drawn in steps.tsx accepts, so a renamed key has to be renamed there as well.
 * Each picture should stay centred on (0, 0), because that point lands in the middle of a cloth.
 * The tail shows how: its feathers are 236 long, which is about 170 at 0.72, and with the root at
 * 84 they reach from 84 up to about -86.
 */
export const items = {
  plain: picture(
    jacket(grey.base) +
      path('M-26 -84H26L0 -34Z', white.light) +
      pair(path('M26 -88L46 -80L34 -40L0 -22Z', grey.dark)) +
      line('M0 -22V86', grey.deep, 5) +
      times(3, (i) => dot(14, 2 + i * 28, 6, grey.deep)),
  ),
  sequins: picture(
    jacket(yellow.base) +
      glow(
        times(34, (i) =>
          dot(
            -44 + (i % 6) * 18 + (Math.floor(i / 6) % 2) * 6,
            -70 + Math.floor(i / 6) * 28,
            8,
            [yellow.light, orange.base, white.light][i % 3] ?? '',
          ),
        ),
      ) +
      line('M0 -80V86', orange.dark, 5),
  ),
  cotton: picture(skirt('#fcd9a4', '#d9a969', '')),
  train: picture(
    at(
      0,
      30,
      path('M-30 -120H30L60 -30Q150 20 108 60Q0 84 -108 60Q-150 20 -60 -30Z', pink.base) +
        times(9, (i) => star(-92 + i * 23, 42 - (i % 2) * 22, 0.6, yellow.light)) +
        box(-34, -126, 68, 16, pink.dark, 7),
    ),
  ),
  white: picture(
    socks(box(-19, -38, 38, 76, grey.base, 12) + box(-19, 16, 56, 32, grey.base, 15)) +
      socks(box(-15, -34, 30, 68, white.light, 9) + box(-15, 20, 48, 24, white.light, 12) + box(-15, -34, 30, 10, white.dark, 4)),
  ),
  fairy: picture(
    socks(
      box(-15, -34, 30, 68, red.base, 9) +
        box(-15, 20, 48, 24, red.base, 12) +
        box(-15, -18, 30, 9, white.light) +
        box(-15, 2, 30, 9, white.light) +
        glow(times(6, (i) => dot(-9 + (i % 3) * 9, -28 + i * 10, 6, bulb(i)))),
    ),
  ),
  pale: picture(brush(mix(pink.light, cream.dark, 0.4))),
  pin: picture(line('M-62 62L34 -34', grey.deep, 8) + dot(34, -34, 30, grey.dark) + dot(30, -38, 22, grey.light) + dot(24, -46, 7, white.light)),
  tail: picture(at(0, 84, times(6, (i) => feather(-75 + i * 30, 1)) + times(5, (i) => feather(-60 + i * 30, 0)), 0.72)),
  flat: picture(at(-14, -22, shoe) + at(12, 36, shoe)),
  skates: picture(at(0, 20, skate.svg(), 1.7)),
  clip: picture(at(0, 0, line('M-84 16H68Q88 16 88 0T68 -16H52Q38 -34 24 -16T-4 -16T-32 -16T-60 -16L-88 -26', grey.deep, 12), 1, -20)),
};
/** In the dark, with light on one. From the lamp above to her feet at (0, 0). */
export const beam = picture(
  glow(path('M-60 -1200H60L190 0Q0 60 -190 0Z', cream.light, 'opacity=".3"') + oval(0, 0, 190, 40, cream.light, 'opacity=".5"')),
);

/**
 * The darker box lies 10 lower and shows as a rim under the red one. The middle of the paper stays
 * empty, since scene.tsx lays the words of the invitation over it as a Label.
 */
export const letter = picture(
  box(-290, -210, 580, 440, red.dark, 20) +
    box(-290, -220, 580, 440, red.base, 20) +
    box(-262, -192, 524, 384, cream.light, 12) +
    pair(at(206, -142, prop('red-heart', 54)) + at(206, 142, prop('rose', 64))) +
    write(0, -128, '囍', { size: 74, fill: red.base }),
);
/**
 * Fourteen beams at 25.7 degrees come to 359.8, so the ring closes with no gap to be seen while it
 * turns. Each one widens from 52 at the centre to 300 at its far end.
 */
export const disco = picture(glow(times(14, (i) => at(0, 0, path('M-26 0L-150 -1100H150L26 0Z', bulb(i), 'opacity=".62"'), 1, i * 25.7))));

/** Somebody has to pay for all this light. */
export const power = picture(
  shadow(150) +
    line('M-40 -20Q-150 40 -250 -10T-420 0', ink.deep, 11) +
    box(-66, -176, 132, 176, grey.dark, 14) +
    box(-66, -182, 132, 170, grey.light, 14) +
    write(0, -152, '电费', { size: 42, fill: ink.dark }) +
    box(-57, -126, 114, 46, ink.dark, 8) +
    glow(write(0, -103, '9999', { size: 38, fill: red.light }) + path('M8 -72L-20 -42H-3L-9 -18L20 -50H3Z', yellow.base)),
);
