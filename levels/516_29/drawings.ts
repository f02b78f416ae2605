/** A dormitory for humans only, and what others need to live there. What is worn is drawn around the part of the body that wears it. */

import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, flip, line, mirrored, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { cheeks, eyes, type Mood, mouth } from 'art/things/tale-faces';
import { round } from 'art/things/tale-parts';

/**
 * The drawings pick shades from these ramps by name (light, base, dark, deep), so a replacement
 * for a tone must offer the same ones.
 */
const { violet, pink, red, white, sand, wood, walnut, grey, ink, green, lime, yellow, sky, orange, cream, teal } = TONES;

// the inspector has something to hide

const TAIL = 'M0 0C70 10 150 -30 168 -120C182 -200 140 -262 84 -286C120 -220 104 -176 62 -140C20 -104 -30 -70 0 0Z';
/**
 * The root lies at 0 0 and y shrinks upwards. A larger deep shape behind the base one leaves a
 * rim. The pink end is painted as a block reaching x 200 and y -320, far outside the tail, so it
 * has to be cut to TAIL. This stays a bare Svg because the icon sews it on, while foxTail wraps it
 * as a picture.
 */
export const tail: Svg =
  path('M-6 8C76 20 162 -26 180 -118C194 -206 146 -276 78 -300C108 -220 92 -178 52 -146C8 -108 -42 -72 -6 8Z', violet.deep) +
  path(TAIL, violet.base) +
  cut(
    TAIL,
    path('M40 -320H200V-196Q176 -214 160 -196Q140 -222 120 -200Q100 -220 40 -190Z', pink.light) +
      path('M100 -120C120 -70 80 -20 20 0L60 30L200 -60Z', violet.dark, 'opacity=".5"'),
  ) +
  line('M60 -40Q110 -60 128 -110M40 -20Q70 -24 90 -40', violet.light, 7);
/** From its root, upwards and to the right. */
export const foxTail = picture(tail);
/** What doesn't fit behind a door. */
export const tip = picture(
  path('M0 0C-20 -30 20 -52 66 -40Q112 -30 132 0Q70 16 0 0Z', violet.base) +
    path('M60 -42Q112 -32 132 0Q100 8 70 7Q84 -8 66 -14Q78 -28 60 -42Z', pink.light),
);
/**
 * Only the right ear is drawn, and pair supplies the left one, so the head must be centred on x 0.
 */
export const ears: Svg = pair(
  path('M18 -98Q34 -136 62 -160Q80 -124 82 -78Z', violet.dark) + path('M36 -102Q46 -126 60 -138Q68 -112 68 -88Z', pink.light),
);
/**
 * Worn pieces are drawn at a common size and enlarged by 1.25 when they become pictures: the ear
 * tip at y -160 ends at -200. The icon takes the unscaled ears instead, so enlarge here and not in
 * the art.
 */
export const foxEars = picture(at(0, 0, ears, 1.25));

// 101: a ghost

const tube = (top: number, end: number, long: number): string =>
  `M${-top / 2} 0Q${-top / 2 - 1} -10 0 -10Q${top / 2 + 1} -10 ${top / 2} 0L${end / 2} ${long}Q0 ${long + 5} ${-end / 2} ${long}Z`;
/**
 * The joint is at y 0. The tube starts with a round cap reaching up to -10, which fills the bend
 * when the arm turns, then runs from the top width to the end width. With 25, 23, 24 the sides go
 * from 12.5 to 11.5 either side of the middle.
 */
const sleeve = (top: number, end: number, long: number, hem = ''): Svg => at(0, 0, path(tube(top, end, long), red.dark) + hem, 1.25);
const BODY = mirrored('M0 -46L13 -47C26 -44 33 -36 34 -24C36 -6 36 4 33 16Q16 21 0 21');
/**
 * Stripes and zigzags run from -50 to 50 while the body is at most 36 wide on either side, so the
 * cut trims them to its edge. Collar and hem come after the cut, as their thick strokes overlap
 * that edge.
 */
const knitted: Svg =
  path(BODY, red.base) +
  cut(
    BODY,
    box(-50, -12, 100, 9, white.light) + box(-50, 4, 100, 9, white.light) + times(9, (i) => path(`M${-40 + i * 10} -20l5 -7l5 7Z`, white.light)),
  ) +
  line('M-13 -46Q0 -36 13 -46', red.dark, 7) +
  line('M-31 18Q0 24 31 18', red.dark, 8);
/**
 * Three pictures, because body, upper arm and forearm move separately. The upper sleeve ends 23
 * wide and the lower one begins 23 wide, so the two meet without a step; change both together.
 */
export const jumper = {
  body: picture(at(0, 0, knitted, 1.25)),
  upper: picture(sleeve(25, 23, 24)),
  fore: picture(sleeve(23, 22, 18, box(-12, 12, 24, 9, white.light, 4))),
};
/**
 * Lying down, nothing bends, so each sleeve is a single long tube tilted by 24 degrees. The
 * sleeves come before the body, which hides their upper ends.
 */
export const jumperOnFloor = picture(
  at(0, 0, pair(at(27, -36, path(tube(25, 20, 46), red.dark) + box(-12, 36, 24, 11, white.light, 4), 1, -24)) + knitted, 1.35),
);
/** Of cardboard, with holes for whoever is behind it. */
const EYES = 'M-44 -54A20 24 0 1 0 -4 -54A20 24 0 1 0 -44 -54ZM4 -54A20 24 0 1 0 44 -54A20 24 0 1 0 4 -54Z';
/**
 * EYES is appended to both layers, and the even-odd rule turns those inner ovals into openings.
 * Left out of one layer, that layer's cardboard would close the holes of the other. Each hole is
 * 40 wide and 48 high, centred 24 from the middle.
 */
const faceArt: Svg =
  path(`M0 -112C40 -112 60 -86 58 -50C56 -8 34 12 0 12C-34 12 -56 -8 -58 -50C-60 -86 -40 -112 0 -112Z${EYES}`, sand.dark, 'fill-rule="evenodd"') +
  path(`M-2 -109C36 -109 55 -86 53 -50C51 -12 30 8 -2 8C-34 8 -53 -12 -54 -50C-55 -86 -38 -109 -2 -109Z${EYES}`, cream.base, 'fill-rule="evenodd"') +
  path('M-28 -22Q0 -14 28 -22Q20 4 0 4T-28 -22Z', red.dark) +
  path('M-24 -20Q0 -13 24 -20Q22 -12 0 -10T-24 -20Z', white.light) +
  line('M-40 -86Q-26 -94 -12 -86M12 -86Q26 -94 40 -86', walnut.dark, 6) +
  line('M0 -42Q8 -34 0 -32', sand.deep, 4);
export const cardboard = picture(at(0, 0, faceArt, 1.25));
/**
 * Lowering the face by 50 centres it on the origin: its edges at -112 and 12 come to -62 and 62.
 */
export const maskOnHook = picture(at(0, 50, faceArt + pair(line('M55 -60Q78 -70 70 -100', grey.dark, 4))));
export const blush = picture(at(0, 0, pair(dot(42, -24, 15, pink.base) + dot(39, -28, 5, pink.light)), 1.25));
/**
 * The outline goes over the crown and returns along the fringe, which leaves the face free.
 * Fringe, lighter patch and parting line all start from the point -14 -104, so move them together.
 */
const wigArt: Svg =
  path(
    'M-66 -30C-78 -100 -44 -136 4 -136C52 -136 78 -98 66 -30C60 -50 58 -66 50 -78C30 -74 4 -84 -14 -104C-24 -86 -46 -78 -54 -70Q-60 -50 -66 -30Z',
    walnut.base,
  ) +
  path('M-14 -104C4 -84 30 -74 50 -78Q52 -100 20 -122Q0 -120 -14 -104Z', walnut.light, 'opacity=".6"') +
  line('M-14 -104Q-10 -124 2 -134', walnut.dark, 5);
export const wig = picture(at(0, 0, wigArt, 1.25));
/**
 * Things on the floor stand at y 0. The locks end at -30, so lowering them by 32 sets them down on
 * the shadow.
 */
export const wigOnFloor = picture(shadow(130) + at(0, 32, wigArt));
/**
 * The paint appears as surface, dribble and label, so one ramp recolours the whole pot; the bucket
 * itself stays white.
 */
const pot = (c: typeof red): Svg =>
  shadow(120) +
  line('M-46 -60Q0 -110 46 -60', grey.dark, 5) +
  path('M-50 -64H50L44 0H-44Z', white.dark) +
  path('M-50 -64H16L12 0H-44Z', white.base) +
  oval(0, -64, 50, 14, c.dark) +
  oval(0, -66, 43, 10, c.base) +
  path('M-34 -60Q-34 -30 -26 -28T-18 -58Z', c.base) +
  box(-30, -26, 62, 14, c.light, 5);
export const greyPaint = picture(pot(grey));
/**
 * The pink ramp is used here and not the red one, since the blush on the cheeks is pink.base as
 * well and should match the paint.
 */
export const redPaint = picture(pot(pink));
export const steam = picture(
  pair(line('M14 0Q34 -24 14 -48T14 -96', white.light, 11, 'opacity=".8"')) + line('M0 0Q18 -28 0 -56T0 -112', white.light, 11, 'opacity=".8"'),
);
export const cupboard = picture(
  shadow(240) +
    box(-110, -330, 220, 330, walnut.dark, 10) +
    box(-98, -318, 196, 300, ink.dark, 6) +
    line('M-98 -276H98', wood.dark, 7) +
    [-60, 50].map((x) => at(x, -272, path('M-20 0H20L30 90H-30Z', x < 0 ? teal.base : violet.base))).join(''),
);
/**
 * It shares its origin with the cupboard and reaches a little past the opening, 104 against 98 to
 * each side, so both must be placed at the same point for the clothes to stay hidden until the
 * door goes.
 */
export const cupboardDoor = picture(
  box(-104, -322, 208, 310, wood.dark, 8) +
    box(-98, -318, 196, 302, wood.base, 8) +
    pair(box(10, -300, 76, 262, wood.light, 8)) +
    line('M0 -318V-16', wood.deep, 5) +
    pair(dot(-14, -160, 8, yellow.base)),
);

// 102: a zombie

const moss = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, green.dark) + dot(x - 2, y - 3, r * 0.8, green.base) + dot(x - r * 0.4, y - r * 0.4, r * 0.3, lime.base);
/**
 * The tufts keep to the rim of the face so that eyes and mouth stay visible. Each is three dots: a
 * size of 15 gives radii 15, 12 and 4.5.
 */
export const green3 = picture(
  at(
    0,
    0,
    moss(-42, -90, 15) +
      moss(-24, -98, 12) +
      moss(40, -22, 15) +
      moss(28, -10, 10) +
      moss(-44, -18, 12) +
      moss(46, -80, 11) +
      moss(-4, -2, 9) +
      line('M44 -86Q52 -108 44 -116', green.dark, 4) +
      dot(44, -118, 6, pink.base),
    1.25,
  ),
);
const bowlerArt: Svg =
  path('M-50 -82C-52 -130 -32 -150 0 -150C32 -150 52 -130 50 -82Z', ink.dark) +
  path('M-46 -84C-48 -126 -30 -144 -4 -146Q-26 -128 -26 -86Z', ink.base) +
  path('M-51 -100Q0 -112 51 -100L50 -82Q0 -96 -50 -82Z', red.dark) +
  path('M-76 -84Q0 -104 76 -84Q82 -70 66 -70Q0 -88 -66 -70Q-82 -70 -76 -84Z', ink.deep);
export const bowler = picture(at(0, 0, bowlerArt, 1.25));
/**
 * The brim's lowest edge is at -70, so a shift of 70 puts it on the floor.
 */
export const bowlerOnFloor = picture(shadow(140) + at(0, 70, bowlerArt));
/**
 * The outline repeats the glass shape and comes last, so the water cannot cover the rim or the
 * sides.
 */
export const water = picture(
  shadow(80) +
    path('M-38 -96H38L30 0H-30Z', white.light, 'opacity=".75"') +
    path('M-35 -62Q-16 -70 0 -62T35 -62L30 -4H-30Z', sky.base) +
    line('M-24 -84L-19 -14', white.light, 7) +
    line('M-38 -96H38L30 0H-30Z', sky.dark, 4),
);
/** Three hundred years in a suitcase. */
export const creases = picture(
  at(0, 0, line('M-24 -48L-8 -36L-26 -22L-6 -12L-22 4M22 -50L8 -34L26 -24L10 -8L24 8M-4 -30L6 -18L-6 -4', grey.base, 4), 1.25),
);
/**
 * The marks go on last, above collar and buttons, otherwise the creases would stop at them.
 */
const shirtArt = (marks: Svg): Svg =>
  path('M-26 -70H26L74 -46L58 -6L42 -14V62H-42V-14L-58 -6L-74 -46Z', white.base) +
  path('M-26 -70H8L-6 62H-42V-14L-58 -6L-74 -46Z', white.light) +
  pair(path('M0 -54L26 -74L34 -52L16 -38Z', white.dark)) +
  times(3, (i) => dot(0, -20 + i * 26, 4, grey.dark)) +
  marks;
export const shirt = picture(shirtArt(line('M-34 -40L-12 -26L-32 -8L-8 8L-30 26L-14 46M30 -30L14 -12L34 4L14 22L32 44', grey.base, 5)));
const tieArt: Svg =
  path('M-9 -56H9L6 -40L13 4L0 20L-13 4L-6 -40Z', red.base) +
  path('M-9 -56H9L6 -42H-6Z', red.dark) +
  line('M-9 -22L8 -32M-11 -4L10 -16', yellow.base, 4);
/** With his face on it: a white box on a line is a drink with a straw. */
const pass: Svg =
  line('M10 -56L23 -26L34 -56', sky.dark, 3) +
  box(6, -26, 34, 42, white.light, 4) +
  box(6, -26, 34, 8, sky.dark, 3) +
  cut('M12 -15H34V3H12Z', box(12, -15, 22, 18, sky.light) + dot(23, -7, 5.4, lime.dark) + path('M13 5Q13 -2 23 -2T33 5Z', violet.dark)) +
  line('M12 9H34', grey.dark, 3);
export const tie = picture(at(0, 0, tieArt + pass, 1.25));
/**
 * Tie and pass are enlarged separately, so the pass doesn't grow as much as the tie. Doubled and
 * lowered by 36, the tie runs from -76 to 76, centred on the origin.
 */
export const tieAlone = picture(at(0, 36, tieArt, 2) + at(40, 40, pass, 1.4));

// 103: a human being, after work

export const rings = picture(at(0, 0, pair(path('M6 -50Q24 -34 44 -52Q40 -33 25 -32Q10 -33 6 -50Z', violet.dark, 'opacity=".55"')), 1.25));
/**
 * Each row is x, y and size of one star. The rows are inferred as plain number arrays, so the
 * defaults only serve the type checker; every row here has all three values. A size of 0.7 shrinks
 * the points from 34 to 23.8.
 */
export const gloss = picture(
  glow(
    [
      [-66, -110, 1],
      [64, -90, 0.8],
      [-50, 20, 0.7],
      [50, 40, 1],
    ]
      .map(([x = 0, y = 0, k = 1]) => at(x, y, path('M0 -34Q5 -5 34 0Q5 5 0 34Q-5 5 -34 0Q-5 -5 0 -34Z', white.light), k))
      .join(''),
  ),
);
export const lotion = picture(
  shadow(90) +
    box(-14, -150, 28, 24, yellow.dark, 6) +
    box(-40, -128, 80, 128, pink.dark, 18) +
    box(-38, -126, 64, 122, pink.base, 18) +
    box(-33, -92, 66, 62, white.light, 8) +
    write(0, -74, '焕肤', { size: 27, fill: red.dark }) +
    write(0, -46, '水', { size: 27, fill: red.dark }),
);
/**
 * The pig's face is last, or the green liquid would hide it.
 */
export const brew = picture(
  shadow(100) +
    path('M-14 -130H14V-92L50 -18Q52 0 36 0H-36Q-52 0 -50 -18L-14 -92Z', white.light, 'opacity=".8"') +
    path('M-30 -60H30L48 -16Q48 -3 36 -3H-36Q-48 -3 -48 -16Z', lime.base) +
    [-20, 4, 20].map((x, i) => dot(x, -48 - i * 14, 6, lime.light)).join('') +
    box(-18, -140, 36, 16, walnut.base, 5) +
    at(0, -26, prop('pig-face', 40)),
);
export const phone = picture(box(-13, -28, 26, 56, ink.deep, 7) + box(-9, -22, 18, 42, sky.base, 3));
export const takeaways = picture(
  shadow(170) +
    at(-46, -40, prop('takeout-box', 86)) +
    at(42, -40, prop('takeout-box', 86)) +
    at(0, -104, prop('takeout-box', 80)) +
    at(84, -24, prop('beverage-box', 56)),
);

// 104: hair

/** A ball with so many tufts. */
const tufts = (r: number, count: number): string => {
  // Spot 0 is straight up and the rest follow clockwise. A step is half a turn divided by count,
  // so twice count spots close the circle: with 22 tufts, 44 steps of about 8.2 degrees.
  const spot = (i: number, out: number): string => {
    const turn = (i * Math.PI) / count;
    return `${Math.sin(turn) * r * out} ${-Math.cos(turn) * r * out}`;
  };
  // Even spots are valleys and odd ones tips, so the number of spots must stay even for the
  // closing line to join a tip to a valley. For radius 96 they lie about 90.2 and 105.6 from the
  // centre.
  return `M${Array.from({ length: 2 * count }, (_, i) => spot(i, i % 2 ? 1.1 : 0.94)).join('L')}Z`;
};
/**
 * The centre is at -r - 4, which keeps a ball of any radius resting near y 0. The feet come first
 * so that the fur covers their upper edge.
 */
const fur = (r: number): Svg =>
  pair(oval(26, -7, 19, 10, pink.dark)) +
  at(
    0,
    -r - 4,
    round((fill) => path(tufts(r, 22), fill), violet),
  );
/**
 * Needs the same radius as the fur beneath it, as both derive their centre from it. Fourteen
 * strands at 26 degrees make 364, so the last stands at 338, a slightly narrower gap from the
 * first. They stop at a fifth of the radius and leave the middle free.
 */
const strands = (r: number): Svg =>
  times(14, (i) =>
    at(
      0,
      -r - 4,
      path(`M0 ${-r * 0.9}Q16 ${-r * 0.5} 0 ${-r * 0.2}Q4 ${-r * 0.5} 0 ${-r * 0.9}Z`, i % 2 ? violet.light : violet.dark, 'opacity=".6"'),
      1,
      i * 26,
    ),
  );
/** Nobody knows which side is the front. */
export const ball = picture(shadow(190) + fur(96) + strands(96));
/**
 * Two arches of curls, eleven outside and six inside, spread evenly about the top: the middle
 * outer one, i 5, sits at 0 -190. The numbers are fitted to the fur of radius 92 in combed and
 * don't follow it if it changes.
 */
const curls =
  times(11, (i) => dot(Math.sin((i - 5) * 0.34) * 92, -104 - Math.cos((i - 5) * 0.34) * 86, 27, i % 2 ? violet.dark : violet.base)) +
  times(6, (i) => dot(Math.sin((i - 2.5) * 0.4) * 62, -112 - Math.cos((i - 2.5) * 0.4) * 62, 21, i % 2 ? violet.base : violet.light));
const face = (mood: Mood): Svg => oval(0, -88, 60, 52, pink.light) + eyes(mood, 24, -96, 13) + mouth(mood, -72, 11) + cheeks(44, -76, 10);
/**
 * The face has to come last, or the fur would cover it.
 */
const combed = (mood: Mood): Svg => fur(92) + curls + face(mood);
const curly = (mood: Mood) => picture(shadow(190) + combed(mood));
export const groomed = curly('glad');
/** Somebody looks at her, and she does not know why. */
export const uneasy = curly('startled');
/**
 * Seventeen spikes at 21 degrees make 357, so the ring closes almost evenly. Their bases lie 80
 * from the centre, and the fur, drawn afterwards, hides them.
 */
export const onEnd = picture(
  shadow(190) +
    pair(path('M30 -176L44 -226L62 -166Z', cream.base)) +
    times(17, (i) => at(0, -100, path('M-10 -80L0 -136L10 -80Z', i % 2 ? violet.dark : violet.base), 1, i * 21)) +
    fur(90) +
    face('startled'),
);
const teeth = (n: number, y: number): Svg => times(n, (i) => box(-50 + i * 13, y, 7, 40, orange.base, 3));
/**
 * The teeth are 7 wide and 13 apart; five of them end at x 9, just inside the break at x 10.
 * Whatever is passed as more sits on that broken edge.
 */
const half = (more: Svg): Svg => box(-54, -18, 64, 22, orange.dark, 8) + box(-54, -20, 64, 18, orange.light, 8) + teeth(5, -4) + more;
export const combLeft = picture(half(path('M10 -20l8 9l-8 9Z', orange.light)));
/**
 * Flipped, the break is at x -10 and faces the other half's. Only the left half carries the
 * splinter.
 */
export const combRight = picture(flip(half('')));
/**
 * Drawn whole and not joined from the halves: fourteen teeth run from -88 to 88 and leave 4 free
 * at each end.
 */
export const comb = picture(
  box(-92, -18, 184, 22, orange.dark, 8) + box(-92, -20, 184, 18, orange.light, 8) + times(14, (i) => box(-88 + i * 13, -4, 7, 40, orange.base, 3)),
);
export const looking = picture(
  shadow(150) +
    box(-8, -40, 16, 40, walnut.dark) +
    box(-60, -10, 120, 14, walnut.base, 6) +
    oval(0, -140, 84, 108, walnut.base) +
    oval(0, -140, 72, 96, ink.dark),
);
/**
 * Same centre and radii as the dark oval in looking. The reflections have no frame of their own,
 * so they must lie exactly over that mirror, and a change of either oval needs the other.
 */
const glass = oval(0, -140, 72, 96, sky.light) + line('M-44 -176L-10 -222', white.light, 10);
export const lit = picture(glass + at(0, -78, fur(50)) + line('M46 -136L62 -158', violet.dark, 14));
/** So that is how she looks, and how when somebody stares at her. */
const reflected = (mood: Mood) => picture(glass + at(0, -78, combed(mood), 0.54));
export const alike = reflected('glad');
export const stared = reflected('startled');
export const truth = picture(
  line('M0 -106V-84', grey.dark, 5) +
    box(-9, 34, 18, 62, yellow.dark, 8) +
    dot(0, -26, 62, yellow.dark) +
    dot(0, -28, 58, yellow.base) +
    dot(0, -28, 44, sky.light) +
    line('M-24 -34L2 -60M-14 -12L22 -48', white.light, 8) +
    box(-54, 60, 108, 42, white.light, 8) +
    write(0, 81, '照妖镜', { size: 31, fill: red.dark }),
);

// what is pinned up

const paperArt = (words: Svg): Svg =>
  box(-206, -112, 412, 236, walnut.dark, 8, 'opacity=".3"') +
  box(-210, -120, 420, 236, cream.light, 8) +
  box(-196, -106, 392, 208, cream.base, 6) +
  pair(dot(188, -98, 11, red.base)) +
  words;
/**
 * The text is at y -2 because that is the middle of the sheet, which runs from -120 to 116.
 */
export const notice = picture(paperArt(write(0, -2, '只许住人', { size: 92, fill: red.dark })));
/** Somebody has squeezed in a word, and a piece of advice below. */
export const mended = picture(
  paperArt(
    write(-54, 6, '只许住', { size: 82, fill: red.dark }) +
      write(152, 6, '人', { size: 82, fill: red.dark }) +
      at(96, -70, write(0, 0, '熟', { size: 62, fill: violet.dark }), 1, -8) +
      line('M78 14L92 -12L106 14', violet.dark, 8) +
      write(0, 76, '小心夹尾巴', { size: 44, fill: violet.dark }),
  ),
);
/**
 * The colour reaches only the frame; the word brings its own, so a caller must give both the same.
 * The tilt turns them together.
 */
const stampArt = (word: Svg, c: string): Svg => at(0, 0, box(-78, -38, 156, 76, 'none', 12, `stroke="${c}" stroke-width="8"`) + word, 1, -14);
export const human = picture(stampArt(write(0, 0, '真人', { size: 58, fill: red.base }), red.base));
export const rejected = picture(line('M-60 -60L60 60M60 -60L-60 60', red.base, 22));
/** With everything that a monster owns. */
export const rain = picture(times(46, (i) => line(`M${-380 + ((i * 97) % 760)} ${-560 + ((i * 173) % 1100)}l-16 56`, sky.light, 5, 'opacity=".55"')));
/**
 * The edge is at y 0 and the wood goes 500 down, enough to hide the lower part of whoever is
 * placed behind it.
 */
export const table = picture(
  path('M-400 0H400V500H-400Z', walnut.base) +
    path('M-400 0H400V26H-400Z', wood.light) +
    times(7, (i) => line(`M${-340 + i * 110} 30V480`, walnut.dark, 5)),
);
/** Somebody is afraid of the dark. */
export const lamps = picture(
  line('M-360 0Q0 70 360 0', ink.dark, 5) +
    glow(
      times(9, (i) =>
        at(
          -320 + i * 80,
          18 + 40 * (1 - ((i - 4) / 4) ** 2),
          dot(0, 12, 30, yellow.base, 'opacity=".35"') + dot(0, 12, 15, [yellow.light, orange.light, pink.light][i % 3] ?? ''),
        ),
      ),
    ),
);
export const gap = picture(box(-92, -24, 184, 48, ink.deep, 8));
