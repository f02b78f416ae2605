/** A dragon boat that comes straight at us, and what its ladies wear. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, path, type Svg } from 'art/svg';
import { write } from 'art/text';

/**
 * Each tone is a set of shades. Below, the dark or deep one mostly serves for edges and
 * undersides, and the light one for highlights.
 */
const { white, cream, wood, walnut, red, orange, yellow, green, teal, sky, pink, ink, sand } = TONES;

/** Seen from above and in front: the stern far away at the top, the head near at the bottom. (0, 0) is the middle of the stage. */
export const hull = picture(
  path(
    'M-214 -330C-268 -60 -290 180 -262 330C-230 440 -110 470 0 476C110 470 230 440 262 330C290 180 268 -60 214 -330Q0 -378 -214 -330Z',
    sky.light,
    'opacity=".75"',
  ) +
    path(
      'M-196 -326C-246 -60 -268 180 -242 318C-210 420 -104 450 0 456C104 450 210 420 242 318C268 180 246 -60 196 -326Q0 -366 -196 -326Z',
      red.dark,
    ) +
    path('M-184 -318C-232 -60 -252 180 -228 310C-198 404 -98 432 0 438C98 432 198 404 228 310C252 180 232 -60 184 -318Q0 -352 -184 -318Z', red.base) +
    path(
      'M-164 -306C-208 -60 -228 170 -206 296C-178 380 -90 406 0 410C90 406 178 380 206 296C228 170 208 -60 164 -306Q0 -336 -164 -306Z',
      wood.base,
    ) +
    [-250, -130, -4, 130, 266].map((y) => line(`M-210 ${y}H210`, wood.dark, 5)).join('') +
    [-200, -90, 30, 150, 270]
      .map((y, i) => at(0, 0, path(`M-${206 + i * 9} ${y}q-30 26 0 52ZM${206 + i * 9} ${y}q30 26 0 52Z`, yellow.base)))
      .join(''),
);
/**
 * Painted from back to front: the dark slab ends at y 4 and the seat over it at -8, so 12 units of
 * dark remain visible as the front face. The light strip covers the top ten.
 */
export const bench = picture(box(-88, -46, 176, 50, red.dark, 10) + box(-88, -50, 176, 42, red.base, 10) + box(-88, -50, 176, 10, red.light, 5));

/** The same boat as it shoots at us. Its rim is y 0. */
export const bow = picture(
  path('M-352 0Q0 64 352 0C336 170 214 350 0 410C-214 350 -336 170 -352 0Z', red.base) +
    path('M-326 92Q0 168 326 92L316 126Q0 204 -316 126Z', yellow.base) +
    [-240, -120, 120, 240].map((x) => path(`M${x - 34} ${178 - Math.abs(x) * 0.14}q34 46 68 0q-34 18 -68 0Z`, orange.base)).join('') +
    path('M-360 -14Q0 52 360 -14L352 18Q0 84 -352 18Z', wood.light),
);
/** Behind its crew. */
export const deck = picture(
  path('M-350 0C-346 -200 -300 -372 0 -384C300 -372 346 -200 350 0Q0 60 -350 0Z', red.dark) +
    path('M-318 0C-314 -180 -270 -342 0 -354C270 -342 314 -180 318 0Q0 50 -318 0Z', wood.dark),
);
/**
 * Dots alternate between y 0 and 16 while their radii run 58, 66, 74, so the crest looks uneven;
 * the fifth has y 0 and radius 66. The box fills the gaps between them and carries the white out
 * to 440 on both sides. The ripples come last, or the white would cover them.
 */
export const foam = picture(
  [-330, -250, -160, -70, 20, 110, 200, 290].map((x, i) => dot(x + 20, (i % 2) * 16, 58 + (i % 3) * 8, white.light)).join('') +
    box(-440, 20, 880, 60, white.light) +
    [-260, -120, 70, 240].map((x) => line(`M${x} 30q26 -16 52 0`, sky.base, 6)).join(''),
);
/**
 * A light stroke of 6 over a dark one of 15 leaves an edge of 4.5 on either side. The knot sits on
 * the origin, so the sprite's position is the point where the rope is tied.
 */
export const taut = picture(line('M0 0L34 150', sand.dark, 15) + line('M0 0L34 150', sand.light, 6) + box(-16, -12, 32, 24, sand.dark, 9));

/** Its foot is the chin. */
export const head = picture(
  path('M-110 -96C-150 -170 -96 -214 -70 -190L-46 -150H46L70 -190C96 -214 150 -170 110 -96Z', orange.base) +
    path(
      'M-74 -150C-120 -200 -104 -250 -60 -262C-84 -226 -52 -190 -36 -160ZM74 -150C120 -200 104 -250 60 -262C84 -226 52 -190 36 -160Z',
      yellow.base,
    ) +
    path('M-116 -116C-128 -40 -70 10 0 10C70 10 128 -40 116 -116C90 -160 -90 -160 -116 -116Z', green.base) +
    oval(0, -40, 86, 44, green.light) +
    [-46, 46].map((x) => dot(x, -112, 31, white.light) + dot(x * 0.86, -106, 15, ink.deep) + dot(x * 0.86 - 5, -112, 5, white.light)).join('') +
    [-26, 26].map((x) => oval(x, -52, 11, 8, green.deep)).join('') +
    path('M-70 -22Q0 30 70 -22Q50 18 0 20Q-50 18 -70 -22Z', red.dark) +
    path('M-44 -8L-32 12L-20 -2ZM44 -8L32 12L20 -2Z', white.light) +
    line('M-80 -30C-130 -20 -140 20 -174 10M80 -30C130 -20 140 20 174 10', yellow.dark, 9),
);

/**
 * The walnut plate lies 4 units lower than the cream one and shows as its lower edge. The name
 * goes on last, since anything painted earlier would vanish under the cream.
 */
const tag = (name: Svg): Svg => box(-62, -27, 124, 58, walnut.dark, 9) + box(-62, -31, 124, 58, cream.light, 9) + name;
/**
 * Three full-width characters at 35 take about 105 of the plate's 124 units. A fourth would need
 * 140 and run over the edge.
 */
const style = { size: 35, fill: ink.deep };
/** In the order of the seats. */
export const tags = [
  write(0, -2, '郭女士', style),
  write(0, -2, '海女士', style),
  write(0, -2, '白女士', style),
  write(0, -2, '尹女士', style),
  write(0, -2, '方女士', style),
  write(0, -2, '余女士', style),
  write(0, -2, '徐女士', style),
  write(0, -2, '夏女士', style),
].map((name) => picture(tag(name)));
/**
 * The pole ends 6 below the origin. The scene puts the flag 26 above the middle of a tag and
 * paints the label after it, so the plate, whose top is at 31, hides the lowest 11 units and the
 * flag seems to stand behind it.
 */
export const flag = picture(
  box(-4, -74, 8, 80, walnut.base, 3) + path('M4 -74L62 -52L4 -30Z', red.base) + path('M10 -66L44 -53L10 -40Z', yellow.base),
);
/**
 * Starts at the origin, which is the tied end. When the controller takes scaleY to 1.9 that end
 * stays put and the length of 150 grows to 285, so the rope is seen to pull tight.
 */
export const rope = picture(line('M0 0C40 40 -30 90 10 150', sand.dark, 9) + line('M0 0C40 40 -30 90 10 150', sand.light, 3));

/** Worn: round the head, whose crown is 102 above the chin. */
const worn = (art: Svg, isHigh = true) => ({ bone: 'head' as const, art, isHigh });
/**
 * The rim covers 92 to 78 above the chin, below the crown at 102, so the wok is pulled down over
 * the head and doesn't balance on top. The shine is an open curve, hence no fill and a stroke of
 * its own.
 */
export const wok = worn(
  path('M-84 -84C-78 -150 -40 -170 0 -170C40 -170 78 -150 84 -84Z', ink.base) +
    path('M-60 -100C-54 -140 -30 -154 -6 -156', 'none', `stroke="${ink.light}" stroke-width="7" stroke-linecap="round"`) +
    box(-92, -92, 184, 14, ink.dark, 7) +
    box(84, -100, 62, 17, wood.base, 8),
);
/**
 * The prop is moved up by 58, a little over half the height of the head, which brings it before
 * the eyes.
 */
export const goggles = worn(at(0, -58, prop('diving-mask', 116)));
/**
 * Its lower strip ends 72 above the chin and leaves the face below it free. The flaps spread to
 * 104 on each side, well past the box's 76.
 */
export const carton = worn(
  box(-76, -146, 152, 70, wood.light, 4) +
    path('M-76 -146L-104 -124L-76 -116ZM76 -146L104 -124L76 -116Z', wood.dark) +
    box(-14, -146, 28, 70, sand.light) +
    box(-80, -84, 160, 12, wood.dark, 3),
);
/**
 * Reaches from 6 below the chin to 95 above it, which covers nearly the whole head. It hangs on
 * her look, so it goes away when the controller empties that look as she gets her mask.
 */
export const parasol = worn(
  path('M-96 6C-90 -66 -40 -86 0 -86C40 -86 90 -66 96 6Q72 -12 48 6Q24 -12 0 6Q-24 -12 -48 6Q-72 -12 -96 6Z', pink.base) +
    path('M-48 6C-44 -50 -20 -80 0 -86C20 -80 44 -50 48 6Q24 -12 0 6Q-24 -12 -48 6Z', pink.light) +
    dot(0, -88, 7, yellow.base),
);
/**
 * Five petals, 72 degrees apart. Each is an oval 18 long that starts right at the centre, and the
 * yellow dot comes last to hide where they meet.
 */
const bloom = (x: number, y: number, c: string): Svg =>
  [0, 72, 144, 216, 288].map((a) => at(x, y, oval(0, -9, 6, 9, c), 1, a)).join('') + dot(x, y, 5, yellow.base);
/**
 * Drawn in the measures of the head, with the chin at 0: it covers from about 50 above the chin to
 * 26 below it. The flowers are painted after the folds, which would otherwise run across them.
 */
const cloth =
  path('M-58 -46Q0 -58 58 -46C60 -8 40 20 0 26C-40 20 -60 -8 -58 -46Z', teal.base) +
  line('M-56 -30Q0 -18 56 -30M-50 -8Q0 6 50 -8', teal.dark, 3) +
  bloom(-28, -18, pink.light) +
  bloom(24, -26, orange.light) +
  bloom(2, 6, white.light);
/**
 * What she wears once she has it. The one that is dragged is a separate drawing, maskProp, so a
 * change of colour or pattern has to be made in both.
 */
export const mask = worn(cloth);
/** Its loops hang down at the sides, or it would be a cup. */
export const maskProp = picture(
  at(
    0,
    -46,
    line('M-56 -36C-84 -30 -88 34 -52 14M56 -36C84 -30 88 34 52 14', white.dark, 3) +
      path('M-60 -36C-34 -40 -22 -58 0 -58C22 -58 34 -40 60 -36L54 16C34 22 18 40 0 40C-18 40 -34 22 -54 16Z', teal.base) +
      line('M-20 -48Q0 -60 20 -48', white.dark, 5) +
      line('M-57 -16Q0 -28 57 -16M-55 2Q0 -8 55 2M-52 18Q0 12 52 18', teal.dark, 3.5) +
      bloom(-32, -20, pink.light) +
      bloom(30, -22, orange.light) +
      bloom(0, 14, white.light),
    1.1,
    -8,
  ),
);
/** With a rim: skin before skin can't be made out from the pier. */
const pointing = (rim: number): Svg => box(-11 - rim, -28 - rim, 22 + rim * 2, 56 + rim * 2, rim ? walnut.base : '#ffd9b8', 11 + rim);
/**
 * The same trick as for the finger: a rim of 0 gives the skin, any other a larger walnut shape
 * behind it. With 5 the box grows by 5 on every side and its corners from 18 to 23, which keeps
 * the border even.
 */
const fist = (rim: number): Svg => box(-13 - rim, 16 - rim, 54 + rim * 2, 42 + rim * 2, rim ? walnut.base : '#ffd9b8', 18 + rim);
/**
 * Both rims come before both skins. Finger and fist overlap between y 16 and 28, and a rim painted
 * later would draw a line across the hand there.
 */
export const finger = worn(
  pointing(5) + fist(5) + pointing(0) + fist(0) + line('M16 30H34M16 43H32', walnut.light, 4) + box(-6, -24, 12, 14, pink.base, 6),
);
/** Before her arms, which would hide all of it but the tail. */
export const fish = { bone: 'chest' as const, art: at(0, 2, prop('fish', 158), 1, 4), isHigh: true };
const shrimp = (x: number, y: number, size: number): Svg => at(x, y, prop('shrimp', size));
/**
 * A list already, since her look takes it as it is, where the others wrap theirs. The small ones
 * hang 58 to each side, 30 above the chin; the large one is centred at 118, over the crown.
 */
export const shrimps = [worn(shrimp(-58, -30, 46) + shrimp(58, -30, 46) + shrimp(0, -118, 74))];
/** From the horizon to the foot of the screen. */
export const lake = picture(
  glow(
    box(-440, 0, 880, 1400, sky.base) +
      box(-440, 0, 880, 60, sky.light, 0, 'opacity=".5"') +
      Array.from({ length: 26 }, (_, i) => line(`M${((i * 173) % 760) - 380} ${40 + i * 44}q22 -12 44 0t44 0`, sky.light, 5)).join(''),
  ),
);
/** The water that a boat leaves behind which only turns. */
export const whirl = picture(
  path('M186 -16C140 78 -120 96 -236 -8C-150 126 150 130 186 -16Z', white.light, 'opacity=".85"') +
    path('M150 44C90 116 -90 134 -196 62C-110 168 100 156 150 44Z', white.light, 'opacity=".5"') +
    dot(-226, 8, 26, white.light) +
    dot(-252, -24, 18, white.light) +
    dot(-206, 40, 18, white.light) +
    dot(-268, -56, 10, white.light),
);
/**
 * The body stands on y 0, and the skin is painted last so that it closes the top. The middle stud
 * sits 12 lower than the outer two, which follows the round belly.
 */
export const drum = picture(
  oval(0, -4, 66, 18, walnut.deep) +
    path('M-62 -76C-80 -40 -76 -14 -60 0H60C76 -14 80 -40 62 -76Z', red.base) +
    oval(0, -76, 64, 19, cream.light) +
    oval(0, -76, 50, 13, sand.light) +
    dot(-58, -36, 7, yellow.base) +
    dot(58, -36, 7, yellow.base) +
    dot(0, -24, 7, yellow.base),
);
/**
 * The posts are painted first and start at -8, so the planks hide their heads; they go down to 66,
 * into the water. The dark board sticks out 10 below the light one as the front edge.
 */
export const pier = picture(
  [-150, -50, 50, 150].map((x) => box(x - 10, -8, 20, 74, walnut.dark, 5)).join('') +
    box(-220, -34, 440, 34, wood.dark, 6) +
    box(-220, -42, 440, 32, wood.light, 6) +
    line('M-110 -42V-12M0 -42V-12M110 -42V-12', wood.dark, 4),
);
