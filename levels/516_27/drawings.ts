/** Wool, leather and what else changes hands on a pasture at midnight. */
import { picture } from 'art';
import { mix, ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, grey, ink, cream, wood, red, coral, pink, yellow, green, mint, violet, walnut } = TONES;

// worn; heads are drawn around the chin, bodies around the belt
export const fangs: Svg = pair(path('M7 -20L17 -19L11 -3Z', white.light));
/** Out of his mouth, and as large as a laugh needs them. */
export const lostFangs = flat(pair(path('M5 0H35Q33 26 17 48Q5 24 5 0Z', white.light) + path('M24 0H35Q33 26 17 48Q27 24 24 0Z', white.dark)));
export const ears = (colour: string): Svg =>
  pair(path('M44 -58Q84 -74 96 -44Q84 -26 48 -40Z', white.dark) + path('M54 -54Q78 -62 86 -44Q76 -34 56 -43Z', colour));
/**
 * The first colour of each tone is for the surface, the second for the rim and the strokes that
 * give it depth.
 */
const WOOL = { white: [white.light, white.base], dark: [violet.deep, ink.dark] } as const;
/**
 * Draws the low puffs first, then the body and smaller puffs in the top colour over them, so that
 * a rim is left. In row 0 the low dot reaches x 27 + 17 = 44 and the upper one 24 + 14 = 38, which
 * leaves 6 showing. Odd rows are shifted, or the wool would look like stripes.
 */
export const fleece = (tone: keyof typeof WOOL): Svg => {
  const [top, low] = WOOL[tone];
  const puffs = [-66, -44, -20, 6];
  return (
    puffs.map((y, i) => pair(dot(27 + (i % 2) * 4, y, 17, low))).join('') +
    box(-28, -76, 56, 92, top, 18) +
    puffs.map((y, i) => pair(dot(24 + (i % 2) * 4, y - 2, 14, top)) + dot(0, y, 20, top)).join('') +
    puffs.map((y, i) => line(`M${-18 + (i % 2) * 9} ${y}q7 9 14 0M${6 + (i % 2) * 6} ${y + 8}q6 8 12 0`, low, 4)).join('')
  );
};
/** Brown and cloven, as the small sheep's are. */
export const hoof: Svg =
  path('M-18 -8H18Q26 12 21 27Q12 32 3 27L0 8L-3 27Q-12 32 -21 27Q-26 12 -18 -8Z', walnut.base) +
  pair(line('M15 4Q18 14 15 21', walnut.light, 3) + dot(17, -8, 8, white.base) + dot(6, -10, 9, white.light));
/**
 * Drawn lying flat around its own middle, then turned and moved, so that x and y say where the
 * middle ends up.
 */
const roller = (x: number, y: number, turn: number): Svg =>
  at(x, y, box(-17, -12, 34, 24, pink.base, 9) + box(-17, -12, 34, 9, pink.light, 5) + times(3, (i) => dot(-9 + i * 9, 3, 2.6, pink.deep)), 1, turn);
/**
 * Five on an arc over the head: the turn grows with the distance from the middle, and left mirrors
 * right.
 */
export const rollers: Svg = roller(-50, -70, -62) + roller(-34, -103, -32) + roller(0, -117, 0) + roller(34, -103, 32) + roller(50, -70, 62);
export const curls = (tone: keyof typeof WOOL): Svg => {
  const [top, low] = WOOL[tone];
  const ring = times(13, (i) => {
    // Runs from -0.12 to 1.12 half turns, a little more than the upper half of a circle, so the
    // ends come down beside the face and leave it open below. Dot 6 is at half of pi, the top: x
    // 0, y -62 - 56 = -118. The sine is subtracted because y grows downwards.
    const a = Math.PI * (-0.12 + (i / 12) * 1.24);
    return dot(Math.cos(a) * 66, -62 - Math.sin(a) * 56, 25, i % 2 ? top : low);
  });
  // The fringe goes over the ring and follows the round of the head: its middle dot is at y -104,
  // the outer two at -104 + 2 * 6 = -92.
  return (
    ring +
    times(5, (i) => dot(-44 + i * 22, -104 + Math.abs(i - 2) * 6, 18, top)) +
    times(5, (i) => line(`M${-52 + i * 22} ${-106 + Math.abs(i - 2) * 6}q8 10 16 0`, low, 4))
  );
};
/**
 * Each spike points straight up from the middle of the head and is then turned around it, from
 * -100 degrees over 0 for the fifth to 100 for the ninth. The base starts 52 out, which keeps the
 * face free.
 */
export const tufts: Svg = times(9, (i) => at(0, -62, path('M-12 -52L0 -92L12 -52Z', i % 2 ? violet.deep : ink.base), 1, -100 + i * 25));
/**
 * The black strokes are paired, the red scar is not: it belongs to one cheek only.
 */
export const scar: Svg = pair(line('M10 -66q14 -9 26 2', ROLE.black, 5)) + line('M28 -34L44 -14M30 -20l10 -6M36 -13l9 -6', coral.dark, 4);
// The numbers worn, '1000' and '1001', reach write as an argument and not as words spelled out
// here. They need just these two characters; a number with another digit would need it added.
lettering('01');
/**
 * y is the middle of the plate, which reaches 15 up and 15 down: by default from -60 to -30, and
 * with -20 from -35 to -5.
 */
export const number = (no: string, y = -45): Svg => box(-26, y - 15, 52, 30, white.light, 6) + write(0, y, no, { size: 19, fill: red.dark });
/**
 * The belt comes after the zip and covers its lower end, and the buckle comes last. It is both
 * worn on the chest and used for the jacket that is handed over.
 */
export const lapels: Svg =
  pair(path('M2 -20L10 -78L30 -70L22 -44Z', ink.light) + dot(24, -62, 3, white.light) + dot(20, -50, 3, white.light)) +
  line('M0 -22V8', grey.light, 4) +
  box(-28, 2, 56, 9, grey.dark, 3) +
  box(-7, 0, 14, 13, yellow.base, 3);
export const shades: Svg =
  line('M-46 -54H46', ROLE.black, 6) + pair(path('M4 -60H44Q44 -34 24 -34Q6 -36 4 -60Z', ROLE.black) + line('M14 -54l10 0', ink.light, 5));

// handed over
const sleeve: Svg = path('M34 -50L72 18L50 32L26 -6Z', white.dark);
/**
 * Sleeves first, so that the body hides where they begin.
 */
export const jumper = picture(
  pair(sleeve) +
    path('M-36 -52Q0 -34 36 -52L42 50H-42Z', white.light) +
    times(4, (i) => line(`M-34 ${-24 + i * 18}q8 10 17 0t17 0t17 0t17 0`, white.dark, 5)) +
    box(-42, 42, 84, 14, white.dark, 6),
);
export const charcoal = picture(
  at(0, 0, path('M-56 -14L44 -18L58 0L46 16L-54 14Z', ink.deep) + path('M-56 -14L44 -18L50 -8L-52 -2Z', ink.base), 1, -28),
);
const cover: Svg =
  box(-46, -60, 92, 120, green.dark, 8) +
  box(-36, -52, 78, 104, green.base, 5) +
  box(-28, -40, 62, 44, cream.light, 5) +
  write(3, -18, '羊语', { size: 28, fill: green.deep });
export const textbook = picture(cover + pair(dot(12, 28, 11, white.light)) + dot(3, 22, 14, white.light) + dot(3, 30, 7, ink.base));
const paw: Svg = oval(0, 6, 12, 10, red.deep) + pair(dot(5, -8, 5, red.deep) + dot(14, 0, 5, red.deep));
export const letter = picture(
  box(-64, -42, 128, 84, cream.light, 8) + path('M-62 -38L0 14L62 -38Z', cream.dark) + dot(0, 8, 25, red.base) + at(0, 8, paw, 0.9),
);
export const mittens = picture(at(-48, 0, hoof, 1.8, 8) + at(48, 0, hoof, 1.8, -8));
/**
 * The worn lapels again, enlarged: the belt's lower edge comes to 34 + 11 * 1.25 = 47.75, just
 * above the hem at 52. Whoever moves the belt in lapels moves it here too.
 */
export const jacket = picture(
  pair(path('M34 -58L74 20L50 34L26 -6Z', ink.dark)) + path('M-40 -60Q0 -46 40 -60L42 52H-42Z', ink.base) + at(0, 34, lapels, 1.25),
);
/**
 * The blades come first and the tub covers their roots. They fan out because the tips are 15 apart
 * and the roots only 11: the first leans from -46 to -58, the last from 42 to 62. Their heights
 * repeat in threes: 46, 56, 66.
 */
export const grass = picture(
  times(9, (i) =>
    path(
      `M${-46 + i * 11} 2Q${-50 + i * 12} -34 ${-58 + i * 15} ${-46 - (i % 3) * 10}Q${-36 + i * 11} -30 ${-34 + i * 11} 2Z`,
      i % 2 ? green.base : green.dark,
    ),
  ) +
    path('M-62 0H62Q56 50 24 52H-24Q-56 50 -62 0Z', wood.base) +
    box(-66, -6, 132, 14, wood.light, 7),
);

// around them
export const moon = flat(
  dot(0, 0, 236, yellow.light, 'opacity=".16"') +
    dot(0, 0, 196, yellow.light) +
    dot(-70, -54, 34, yellow.base) +
    dot(64, 36, 46, yellow.base) +
    dot(10, -110, 20, yellow.base) +
    dot(-46, 92, 26, yellow.base),
);
export const hill = picture(
  path('M-420 170Q-300 -10 0 -14Q300 -10 420 170Q300 236 0 226Q-300 236 -420 170Z', mint.dark) +
    path('M-330 90Q-200 4 0 0Q120 0 210 26Q0 20 -330 90Z', mint.base),
);
/**
 * One colour for all the pieces below. The four outlying ones are thinned by opacity; the four in
 * the middle stay solid, for they have to cover the moon.
 */
const NIGHT = mix(violet.deep, ink.deep, 0.55);
/** They hide the moon until somebody has it, and lie all over the sky: like that, words may hang before them. */
export const clouds = flat(
  box(-446, -56, 250, 44, NIGHT, 22, 'opacity=".45"') +
    dot(-340, -66, 42, NIGHT, 'opacity=".45"') +
    box(-250, -196, 330, 40, NIGHT, 20, 'opacity=".45"') +
    box(-430, 96, 190, 30, NIGHT, 15, 'opacity=".45"') +
    dot(-90, 10, 66, NIGHT) +
    dot(-20, -30, 86, NIGHT) +
    dot(74, -4, 74, NIGHT) +
    box(-156, 0, 304, 76, NIGHT, 38),
);
const cloud: Svg = pair(dot(70, 0, 50, white.light)) + oval(0, -14, 78, 64, white.light) + oval(0, 26, 74, 42, white.light);
/**
 * Two shrinking bubbles that lead down to the dreamer: -1 puts them on the left, 1 on the right.
 */
const tail = (side: 1 | -1): Svg => dot(34 * side, 84, 13, white.light) + dot(46 * side, 108, 8, white.light);
/** One dreams of a quiet night in the meadow, the other one of the moon. */
export const dreamOfMeadow = flat(cloud + tail(-1) + box(-92, 26, 184, 20, green.base, 10));
export const dreamOfMoon = flat(cloud + tail(1) + dot(44, -18, 44, yellow.base));
export const puff = flat(
  pair(dot(40, 6, 38, white.light, 'opacity=".85"')) + dot(0, -16, 50, white.light, 'opacity=".9"') + dot(0, 30, 42, white.base, 'opacity=".85"'),
);
export const dome = picture(
  path('M-84 -30Q-92 -146 0 -150Q92 -146 84 -30Q60 -46 0 -48Q-60 -46 -84 -30Z', pink.base) +
    path('M-70 -60Q-66 -132 0 -138Q-40 -118 -48 -58Z', pink.light) +
    path('M-88 -42Q0 -70 88 -42L86 -22Q0 -50 -86 -22Z', grey.light) +
    dot(0, -122, 13, yellow.base),
);
export const stand = picture(
  shadow(130) +
    box(-9, -440, 18, 440, grey.base, 7) +
    box(-9, -440, 7, 440, grey.light, 3) +
    box(-56, -16, 112, 18, grey.dark, 9) +
    line('M0 -436Q4 -476 70 -470', grey.base, 16),
);
export const rock = picture(
  shadow(420, 130) +
    path('M-190 110Q-190 34 -130 16Q-80 -8 0 0Q100 -10 146 22Q204 50 204 116Q190 150 10 146Q-180 150 -190 110Z', grey.deep) +
    path('M-140 40Q-90 0 0 8Q90 -2 140 34Q150 60 20 56Q-130 66 -140 40Z', grey.dark),
);
export const howl = flat(
  write(-84, 24, '嗷', { size: 76, fill: violet.deep }) +
    write(0, 0, '呜', { size: 96, fill: violet.deep }) +
    line('M62 -6q22 -26 44 -12t44 -16', violet.deep, 14),
);
/**
 * The stripes lie at y -56, -42 and -28, inside the cloth.
 */
export const bib: Svg =
  path('M-24 -74Q0 -60 24 -74L28 -20Q0 -6 -28 -20Z', white.light) + times(3, (i) => line(`M-24 ${-56 + i * 14}H24`, red.base, 4));
