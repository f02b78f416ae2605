/** Heaven in the afternoon, and what its offices are full of. Costumes are drawn around the part of the body that wears them. */

import { picture } from 'art';
import { glow } from 'art/light';
import { mix, type Ramp, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, flip, line, mirrored, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { cheeks, eyes, type Mood, mouth, snore } from 'art/things/tale-faces';

/**
 * Each of these is a ramp of shades, such as base, light and dark, not one colour. Most shapes
 * below put the dark shade down first and the lighter ones over it, so swapping the order of two
 * terms hides the shading.
 */
const { white, yellow, orange, red, violet, ink, pink, teal, walnut, sky, wood, cream } = TONES;

// places

const bank = (y: number, r: number, n: number, fill: string): Svg =>
  times(n, (i) => dot(-380 + (i * 760) / (n - 1), y + (i % 2) * r * 0.3, r * (0.82 + 0.3 * ((i * 7) % 3) * 0.5), fill)) +
  box(-400, y, 800, 900, fill);
/** What everybody walks on up there. */
export const floorOf = (c: Ramp) =>
  picture(
    bank(190, 74, 9, mix(c.base, c.light, 0.4)) +
      bank(300, 92, 7, mix(c.light, c.base, 0.25)) +
      bank(500, 120, 6, c.light) +
      bank(690, 150, 5, mix(c.base, c.dark, 0.25)),
  );
/**
 * Each row is x, height and size. Height is negated because y grows downwards in SVG: [250, 380,
 * 1.3] is drawn at 250, -380 and 1.3 times as large. The defaults are never reached, since every
 * row has three numbers.
 */
export const clouds = (c: Ramp) =>
  picture(
    [
      [-40, 430, 1],
      [250, 380, 1.3],
      [90, 250, 0.7],
    ]
      .map(([x = 0, y = 0, k = 1]) =>
        at(x, -y, oval(0, 0, 120, 36, c.base) + dot(-44, -20, 44, c.base) + dot(20, -30, 54, c.base) + dot(66, -10, 34, c.base), k),
      )
      .join(''),
  );
/**
 * The same zigzag twice, the smaller one on top, so the lighter shape beneath is left as a rim.
 */
export const bolt = picture(
  glow(path('M10 -120L-46 10H-8L-30 120L52 -30H12L44 -120Z', yellow.light) + path('M14 -108L-30 0H6L-10 70L36 -20H0L32 -108Z', yellow.base)),
);
/** To stand on. */
export const puff = picture(
  shadow(240) +
    pair(dot(96, -24, 34, white.base)) +
    dot(-46, -36, 46, white.base) +
    dot(40, -34, 48, white.base) +
    box(-118, -44, 236, 44, white.base, 22) +
    dot(-50, -44, 34, white.light) +
    dot(30, -44, 38, white.light) +
    box(-104, -50, 196, 30, white.light, 15),
);
/**
 * Each row is x, y and radius, and gives three dots: a dark one moved by 5 and 9, the base over
 * it, and a light one of half the radius up to the left. For [90, -110, 120] the light dot lies at
 * 60, -146 with radius 60. The branch comes last, or the blossom would cover it.
 */
export const canopy = picture(
  path('M50 560Q40 120 70 -60H130Q120 130 160 560Z', walnut.base) +
    [
      [-110, -40, 80],
      [-30, -90, 100],
      [90, -110, 120],
      [200, -70, 100],
      [20, -20, 84],
      [150, -10, 90],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x + 5, y + 9, r, pink.dark) + dot(x, y, r, pink.base) + dot(x - r * 0.25, y - r * 0.3, r * 0.5, pink.light))
      .join('') +
    line('M70 0Q-20 30 -130 40', walnut.base, 16),
);
/**
 * Eight stones from x -130 to 136, 38 apart. The height repeats after three and the turn grows by
 * 50 degrees a stone, so one drawing doesn't look repeated.
 */
export const stones = picture(
  times(8, (i) => at(-130 + i * 38, (i % 3) * 12, oval(0, 0, 11, 8, walnut.base) + line('M-5 0H5', walnut.dark, 3), 1, i * 50)),
);

// a cloud that naps on duty

const cloud = (mood: Mood, more = ''): Svg =>
  dot(-46, -30, 34, sky.light) +
  dot(0, -50, 44, sky.light) +
  dot(48, -32, 36, sky.light) +
  box(-78, -36, 156, 36, sky.light, 18) +
  eyes(mood, 18, -34, 7) +
  mouth(mood, -20, 6) +
  cheeks(34, -22, 7) +
  more;
/**
 * Shares its body with the offended cloud, so that one can take the other's place in the first
 * office without a shift; only the face and the extra drawing differ.
 */
export const napping = picture(cloud('asleep', snore(62, -84)));
export const offended = picture(
  cloud(
    'cross',
    times(4, (i) => line(`M${-40 + i * 28} 12l-6 22`, sky.dark, 7)),
  ),
);

// thunder

const PLATE = mirrored('M0 -54L22 -54C44 -50 54 -40 54 -22C50 4 50 20 56 46Q28 58 0 58');
/**
 * Kept as bare SVG, because the worn armour, the suit on the floor and the icon all draw it at
 * sizes of their own. The scales are six rows of nine, 11 apart, with odd rows moved by 7 and in
 * another colour. The last row starts at 65, below the plate's edge at 58, and cut trims what
 * sticks out.
 */
export const armourArt: Svg =
  pair(path('M36 -54C66 -66 88 -44 84 -12Q62 -4 46 -22Z', yellow.dark) + path('M40 -50C62 -58 78 -40 76 -20Q60 -14 48 -26Z', yellow.base)) +
  path(PLATE, yellow.dark) +
  cut(
    PLATE,
    times(6, (j) => times(9, (i) => path(`M${-66 + i * 15 + (j % 2) * 7} ${10 + j * 11}h14q0 11 -7 11t-7 -11Z`, j % 2 ? yellow.base : orange.base))),
  ) +
  path(mirrored('M0 -52L20 -52C40 -48 48 -38 48 -22L44 8Q22 18 0 18'), yellow.base) +
  path('M4 -46L-22 -8H-4L-14 16L22 -18H4L16 -46Z', violet.deep) +
  box(-54, 14, 108, 13, red.dark, 6) +
  dot(0, 20, 10, yellow.light);
/**
 * Scaling is done around the origin, which is the point that sits on the body, so the armour grows
 * without sliding off the chest.
 */
export const armour = picture(at(0, 0, armourArt, 1.25));
/**
 * Drawn entirely above the origin, from the tip of the plume at -206 down to a rim at -54. Worn on
 * the face, it therefore covers the brow and leaves the eyes free.
 */
export const helmetArt: Svg =
  path('M-6 -146Q-30 -190 10 -206Q36 -190 14 -146Z', red.base) +
  pair(path('M56 -92Q104 -110 98 -166Q74 -140 54 -122Z', yellow.light) + path('M58 -96Q90 -112 90 -146Q72 -128 56 -118Z', yellow.dark)) +
  path('M-68 -62C-74 -116 -40 -148 0 -148C40 -148 74 -116 68 -62Q0 -96 -68 -62Z', yellow.base) +
  path('M24 -144C56 -134 74 -106 68 -62Q54 -70 38 -75Q46 -116 24 -144Z', yellow.dark) +
  path('M-72 -68Q0 -108 72 -68L70 -54Q0 -90 -70 -54Z', orange.dark) +
  path('M2 -134L-14 -106H-2L-8 -88L16 -112H4L10 -134Z', violet.deep);
export const helmet = picture(at(0, 0, helmetArt, 1.25));
/** On the floor, with the helmet on top. */
export const suit = picture(shadow(150) + at(0, -56, armourArt, 0.95) + at(0, -44, helmetArt, 0.62));
/**
 * Used twice on the plate, the second time mirrored.
 */
const leg = prop('poultry-leg', 96);
export const supper = picture(
  shadow(150) + oval(0, -16, 84, 22, white.dark) + oval(0, -20, 78, 17, white.light) + at(-22, -46, leg) + at(28, -40, flip(leg)),
);
/** In his fists: one for the left, one for the right. Each hangs from its own, and shows its bone, or the two would be one brown lump. */
const stick: Svg = at(0, 0, at(38, 42, prop('poultry-leg', 96)), 1, 24) + dot(0, 0, 17, '#eebd96') + dot(-1, -2, 15, '#ffd3ae');
/**
 * The right one is the left one mirrored, so a change to the stick reaches both hands.
 */
export const sticks = { L: picture(stick), R: picture(flip(stick)) };
/**
 * The studs follow the curve of the rim: a half wave of sine pushes the middle ones down. In the
 * upper row the first and last lie at y -8, and the fourth, at the top of the wave, at 6. The skin
 * is drawn after them, so it covers anything that reaches into it.
 */
export const drum = picture(
  path('M-92 -34Q-104 40 -72 76H72Q104 40 92 -34Z', red.dark) +
    path('M-86 -34Q-96 36 -66 70H30Q70 30 60 -34Z', red.base) +
    times(7, (i) => dot(-76 + i * 25.4, -8 + Math.sin((i / 6) * Math.PI) * 14, 6, yellow.base)) +
    times(6, (i) => dot(-60 + i * 24, 52 + Math.sin((i / 5) * Math.PI) * 10, 6, yellow.base)) +
    oval(0, -36, 94, 26, walnut.dark) +
    oval(0, -39, 86, 21, cream.light) +
    dot(0, 26, 22, yellow.base) +
    dot(0, 26, 12, red.dark),
);
/**
 * One pair of arcs at two sizes: the inner starts 112 from the middle, the outer 168.
 */
export const rings = picture(glow([1, 1.5].map((k) => at(0, 0, pair(line('M112 -66Q142 -30 118 12', yellow.light, 9)), k)).join('')));
/**
 * Nine drops from x -64 to 64, in three heights by turns (18, 34, 50), so that they don't fall as
 * one row.
 */
export const rain = picture(times(9, (i) => path(`M${-64 + i * 16} ${18 + (i % 3) * 16}q9 18 0 22q-9 -4 0 -22Z`, sky.dark)));

// money

const coin = (x: number, y: number, r: number): Svg =>
  dot(x, y + 2, r, orange.dark) +
  dot(x, y, r, yellow.base) +
  dot(x, y, r * 0.72, yellow.dark) +
  box(x - r * 0.25, y - r * 0.25, r * 0.5, r * 0.5, walnut.base, 1);
/**
 * The wings come first, so the hat covers their inner ends. Like the helmet, it lies wholly above
 * the origin, which is why it needs moving before it can rest on a floor.
 */
const hatArt: Svg =
  pair(line('M50 -92Q68 -99 84 -94', ink.deep, 8) + coin(92, -94, 22)) +
  path('M-58 -70C-60 -100 -52 -116 -34 -118Q-30 -150 0 -150Q30 -150 34 -118C52 -116 60 -100 58 -70Q0 -92 -58 -70Z', ink.deep) +
  path('M-50 -82C-50 -104 -40 -110 -26 -112Q-22 -140 0 -142Q-14 -124 -14 -92Q-34 -90 -50 -82Z', ink.dark) +
  coin(0, -106, 15);
export const coinHat = picture(at(0, 0, hatArt, 1.25));
/**
 * The brim ends at -70; at 0.95 of the size that is -66.5, and 66 downwards brings it to the floor
 * at about 0. Change the scale and the shift has to change with it.
 */
export const hatOnFloor = picture(shadow(170) + at(0, 66, hatArt, 0.95));
/**
 * Stands on the origin. The raised paw is missing here on purpose of movement: it is a picture of
 * its own, which the second office sets beside the cat and sways.
 */
export const cat = picture(
  shadow(130) +
    path('M-56 0Q-70 -60 -40 -84H40Q70 -60 56 0Z', white.light) +
    pair(path('M14 -168L52 -186L54 -138Z', white.base) + path('M24 -166L46 -176L47 -150Z', pink.base)) +
    path('M-60 -122C-60 -160 -34 -172 0 -172C34 -172 60 -160 60 -122C60 -88 36 -76 0 -76C-36 -76 -60 -88 -60 -122Z', white.light) +
    eyes('glad', 24, -124, 9) +
    mouth('calm', -106, 7) +
    cheeks(42, -108, 8) +
    box(-42, -84, 84, 13, red.base, 6) +
    dot(0, -70, 10, yellow.base) +
    oval(0, -32, 25, 30, yellow.base) +
    write(0, -32, '财', { size: 34, fill: red.dark }),
);
/**
 * Reaches from -66 to 8, so the origin lies near its lower end and the paw swings from there, not
 * around its middle.
 */
export const paw = picture(box(-15, -66, 30, 74, white.light, 15) + pair(oval(6, -54, 5, 6, pink.base)));
/**
 * Read from top to bottom, the four characters stand 52 apart and evenly around 0, at -78, -26, 26
 * and 78.
 */
export const wish = picture(
  box(-37, -116, 74, 232, red.dark, 6) +
    box(-34, -114, 68, 226, red.base, 5) +
    box(-46, -124, 92, 15, yellow.dark, 7) +
    box(-46, 108, 92, 15, yellow.dark, 7) +
    write(0, -78, '恭', { size: 50, fill: yellow.light }) +
    write(0, -26, '喜', { size: 50, fill: yellow.light }) +
    write(0, 26, '发', { size: 50, fill: yellow.light }) +
    write(0, 78, '财', { size: 50, fill: yellow.light }),
);
/**
 * The character stands for a loss of money, against the wish for riches that he holds later.
 */
export const account = picture(
  box(-46, -34, 92, 68, red.dark, 6) + box(-40, -30, 80, 58, white.light, 4) + write(0, 0, '赔', { size: 46, fill: red.dark }),
);

// peaches

export const ears = picture(at(0, 0, pair(dot(64, -52, 23, walnut.base) + dot(64, -52, 14, TONES.coral.light)), 1.25));
/**
 * Drawn upwards from its foot at the origin and only then moved to -116, so the turn swings the
 * feather around its foot and the foot stays on the cap.
 */
const plume = (turn: number): Svg =>
  at(
    0,
    -116,
    path('M-6 0C-16 -50 -10 -100 24 -136C28 -92 20 -40 6 0Z', red.base) +
      line('M0 -4C-2 -56 6 -92 20 -122', yellow.light, 5) +
      oval(19, -120, 9, 14, teal.base),
    1,
    turn,
  );
/**
 * Both feathers go in before the cap, which hides their feet. The second is the first mirrored, so
 * they lean apart by 26 degrees each.
 */
const capArt: Svg =
  plume(26) +
  at(0, 0, flip(plume(26))) +
  path('M-58 -66C-62 -108 -34 -128 0 -128C34 -128 62 -108 58 -66Q0 -92 -58 -66Z', yellow.base) +
  path('M20 -126C46 -118 62 -100 58 -66Q46 -72 32 -76Q38 -108 20 -126Z', yellow.dark) +
  path('M-64 -72Q0 -104 64 -72L62 -56Q0 -84 -62 -56Z', yellow.light) +
  dot(0, -100, 12, red.base) +
  dot(-3, -103, 4, red.light);
export const cap = picture(at(0, 0, capArt, 1.25));
/**
 * The same reckoning as for the hat on the floor: the lowest edge, -56, becomes -44.8 at this
 * scale, and 44 downwards sets it on the floor.
 */
export const capOnFloor = picture(shadow(120) + at(0, 44, capArt, 0.8));
/** Behind whoever wears it. */
export const cape = picture(
  path('M-44 -178Q0 -196 44 -178C64 -120 96 -60 128 -4Q96 14 64 0Q32 18 0 2Q-32 18 -64 0Q-96 14 -128 -4C-96 -60 -64 -120 -44 -178Z', red.dark) +
    path('M-40 -176Q0 -190 20 -184C40 -120 60 -60 66 0Q32 14 0 0Q-32 14 -64 -2Q-92 10 -118 -6C-88 -60 -58 -120 -40 -176Z', red.base),
);
export const knot = picture(at(0, 0, pair(path('M0 -44L24 -54Q34 -44 24 -34Z', red.base)) + dot(0, -44, 8, yellow.base), 1.25));
/**
 * Only the right half is written, starting and ending on the middle line at x 0, which it must do
 * for its mirror image to join on.
 */
const TIGER = mirrored('M0 -8L25 -8C34 6 40 22 44 38L30 30L22 42L10 32L0 44');
/**
 * One outline serves as the fill and as the knife for the stripes, so no stripe can run past the
 * ragged hem. The belt is last and covers the straight upper edge.
 */
const skirtArt: Svg =
  path(TIGER, orange.base) +
  cut(
    TIGER,
    times(5, (i) => path(`M${-46 + i * 22} -10l12 16l-8 8l10 20l-16 -14l6 -10Z`, ink.deep)),
  ) +
  box(-28, -12, 56, 11, walnut.dark, 5);
export const skirt = picture(at(0, 0, skirtArt, 1.4));
/**
 * Centred on the origin with equal gold ends, so it can be laid flat with a quarter turn as a
 * washing line, or held upright as the staff.
 */
const pole: Svg =
  box(-8, -170, 16, 340, red.base, 8) +
  box(-11, -178, 22, 52, yellow.base, 8) +
  box(-11, 126, 22, 52, yellow.base, 8) +
  box(-8, -120, 5, 240, red.light, 3);
/**
 * The given point is the cuff, from which the sock hangs. On the line the cuff's top lies at y 4
 * and the pole's lower edge at 6.4, so they overlap a little and no gap shows.
 */
const sock = (x: number, y: number, c: Ramp): Svg =>
  at(x, y, path('M-11 0H11V40Q26 44 26 56Q26 62 16 62H-4Q-11 62 -11 52Z', c.base) + box(-12, -2, 24, 11, c.light, 5));
/** Her socks are still drying on it. */
export const washing = picture(at(0, 0, pole, 0.8, 90) + sock(-50, 6, pink) + sock(26, 6, teal));
/** It ends above what lies before her feet. */
export const staff = picture(at(0, -34, pole, 0.86));
/**
 * The post reaches from 0 to 110 and the board from -48 to 36. For the picture held upside down it
 * is first lifted by 46 and then turned half round as a whole, which leaves the board at 10 to 94
 * and the post pointing up to -64. Done in one step, the lift would not be turned along.
 */
const board: Svg =
  box(-8, 0, 16, 110, wood.dark, 6) +
  box(-84, -48, 168, 84, wood.dark, 12) +
  box(-80, -48, 160, 76, wood.base, 10) +
  write(0, -9, '桃子都在', { size: 38, fill: walnut.deep });
export const sign = picture(board);
/** She has never been much of a reader. */
export const upsideDown = picture(at(0, 0, at(0, -46, board, 1, 0), 1, 180));
/**
 * Two unfilled rings, the brighter one narrower and 3 higher, so the darker one shows below it as
 * thickness.
 */
const hoopArt: Svg =
  oval(0, -46, 58, 21, 'none', `stroke="${yellow.dark}" stroke-width="17"`) +
  oval(0, -49, 58, 21, 'none', `stroke="${yellow.base}" stroke-width="11"`) +
  path('M-9 -34Q-22 -50 -4 -54M9 -34Q22 -50 4 -54', 'none', `stroke="${yellow.light}" stroke-width="7"`);
export const hoop = picture(
  shadow(150) +
    path('M-80 0Q-92 -34 -60 -34H60Q92 -34 80 0Z', violet.dark) +
    path('M-72 -6Q-80 -30 -54 -30H40Q0 -14 -72 -6Z', violet.base) +
    hoopArt +
    write(0, -96, '疼', { size: 40, fill: red.base }),
);
/**
 * The straps are drawn before the label, which hides their upper ends.
 */
export const saddle = picture(
  shadow(160) +
    path('M-80 -66Q-66 -98 -44 -78Q0 -44 44 -84Q70 -104 80 -70Q74 -18 40 -8H-40Q-74 -18 -80 -66Z', walnut.base) +
    path('M-70 -60Q-40 -30 0 -34Q44 -36 70 -64Q64 -20 36 -12H-36Q-62 -20 -70 -60Z', walnut.light) +
    line('M-30 -10V18M30 -10V18', walnut.dark, 8) +
    box(-74, -44, 148, 40, cream.light, 8) +
    write(0, -24, '养马专用', { size: 33, fill: red.dark }),
);

// the emperor

export const bubble = picture(
  dot(0, 0, 104, sky.light, 'opacity=".62"') +
    dot(0, 0, 104, 'none', `stroke="${white.light}" stroke-width="9"`) +
    path('M-70 -20Q-60 -74 -8 -82Q-52 -60 -56 -14Z', white.light),
);
/**
 * Nine drops turned by 40 degrees each make 360, so the ring closes evenly. Another number of
 * drops needs another angle.
 */
export const burst = picture(times(9, (i) => at(0, 0, path('M0 -92q10 22 0 32q-10 -10 0 -32Z', sky.dark), 1, i * 40)));
/** The machine has a question. */
export const slip = picture(
  box(-140, -176, 280, 372, white.dark, 8) +
    box(-144, -180, 280, 368, white.light, 8) +
    write(0, -122, '玉帝', { size: 92, fill: ink.dark }) +
    write(0, -12, '未打卡', { size: 82, fill: red.base }) +
    line('M-110 56H106', white.dark, 6) +
    write(0, 92, '扣工资', { size: 50, fill: ink.dark }) +
    write(0, 150, '三百年', { size: 56, fill: red.dark }),
);
// Names the same digits that the next array draws through a variable; keep the two in step.
lettering('12345');
/**
 * Counted from 0 as an array, so the picture of 1 is numbers[0]. The white disc is 3 wider than
 * the red one and is left as a border.
 */
export const numbers = [1, 2, 3, 4, 5].map((n) =>
  picture(dot(0, 0, 21, white.light) + dot(0, 0, 18, red.base) + write(0, 0, `${n}`, { size: 26, fill: white.light })),
);
export const never = picture(line('M-46 -46L46 46M46 -46L-46 46', red.base, 15));
/**
 * Rises from the origin, with just the foot slab reaching 8 below it. The ruins depend on that: a
 * pillar that is turned topples around its foot.
 */
export const pillar = picture(
  box(-34, -400, 68, 400, red.base, 6) +
    box(-34, -400, 22, 400, red.light, 6) +
    box(-50, -420, 100, 34, yellow.base, 8) +
    box(-50, -26, 100, 34, yellow.base, 8),
);
