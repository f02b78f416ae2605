/** The palace on the moon, before and after the heating. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, ROLE, TONES, type Tone } from 'art/palette';
import { person } from 'art/people';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, red, yellow, orange, walnut, sky, blue, ink, sand, pink, violet, coral, grey } = TONES;
/**
 * Not the tone ink above, which has shades of its own, such as ink.deep.
 */
const INK = ROLE.black;

/**
 * The colours in which the cold and the warm palace differ. Ceiling, wall and floor are each drawn
 * by one function that takes a Hall, so both states have the same measures and one can replace the
 * other without a jump.
 */
interface Hall {
  readonly wall: string;
  readonly panel: string;
  readonly beam: string;
  readonly trim: string;
  readonly floor: string;
  readonly joint: string;
}
const ICE: Hall = {
  wall: mix(blue.base, sky.base, 0.45),
  panel: mix(blue.dark, sky.base, 0.35),
  beam: mix(blue.deep, sky.base, 0.3),
  trim: sky.light,
  floor: mix(sky.base, blue.light, 0.45),
  joint: sky.light,
};
const WARM: Hall = { wall: red.base, panel: red.dark, beam: red.deep, trim: yellow.base, floor: coral.dark, joint: orange.base };

/** Their lower edge is y 0. */
const ceiling = ({ beam, trim, panel }: Hall): Svg =>
  box(-440, -640, 880, 640, beam) +
  times(11, (i) => box(-432 + i * 80, -640, 34, 600, panel, 6)) +
  box(-440, -46, 880, 46, panel) +
  times(22, (i) => path(`M${-440 + i * 40} -23l20 -16l20 16l-20 16Z`, i % 2 ? trim : beam)) +
  box(-440, -6, 880, 9, trim);
/**
 * The lengths look random but come from i, so each drawing is alike: 34, 41, 48 for the first
 * three, and never more than 79. The last one ends at 439, just inside the edge at 440.
 */
export const icicles = picture(ceiling(ICE) + times(24, (i) => path(`M${-438 + i * 37} 0h26l-13 ${34 + ((i * 53) % 46)}Z`, sky.light)));
export const lanterns = picture(
  ceiling(WARM) + [-330, -18, 330].map((x) => line(`M${x} 0v16`, yellow.dark, 4) + at(x, 48, prop('red-paper-lantern', 74))).join(''),
);
/**
 * It reaches 2 below y 0, so no gap opens at the foot. In the wavy line, each piece of 56 is a
 * rise and, through the t, its mirror image as a dip; the next piece starts where it ends.
 */
const wall = ({ wall: c, panel, trim }: Hall): Svg =>
  box(-440, -350, 880, 352, c) +
  times(8, (i) => box(-428 + i * 110, -330, 92, 262, panel, 8)) +
  box(-440, -52, 880, 52, panel) +
  times(16, (i) => path(`M${-430 + i * 56} -26q14 -18 28 0t28 0`, 'none', `stroke="${trim}" stroke-width="5"`)) +
  box(-440, -6, 880, 10, trim);
/**
 * One arm, turned six times by 60 degrees. The size is a scale: an arm of 22 becomes 44 at size 2,
 * and its stroke grows from 4 to 8.
 */
const flower = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    times(6, (i) => at(0, 0, line('M0 0V-22M-7 -15L0 -9L7 -15', white.light, 4), 1, i * 60)),
    size,
  );
export const frozenWall = picture(wall(ICE) + flower(-16, -206, 2) + flower(26, -120, 1.2) + flower(-52, -116, 0.9));
/**
 * Without the sign, because the ending stretches this wall to 1.9 times its height, and the
 * writing would be stretched with it.
 */
export const redHall = picture(wall(WARM));
export const redWall = picture(
  wall(WARM) + at(-10, -176, dot(0, 0, 54, yellow.base) + dot(0, 0, 43, red.base) + write(0, 1, '暖', { size: 56, fill: yellow.light })),
);
/**
 * Joints across lie at 46, 59, 98, 163 and so on; the growing gaps make the floor come nearer. Of
 * those running lengthwise, i 5 goes straight down at 0, while the outermost lean from 250 out to
 * 900 on either side.
 */
const floor = ({ floor: c, joint }: Hall): Svg =>
  box(-440, 0, 880, 940, c) +
  times(8, (i) => line(`M-440 ${46 + i * i * 13}H440`, joint, 3, 'opacity=".55"')) +
  times(11, (i) => line(`M${-250 + i * 50} 0L${-900 + i * 180} 940`, joint, 3, 'opacity=".55"'));
/** Somebody has slipped here. */
const print = (c: string): Svg => dot(0, -34, 17, c) + line('M0 -16V16M0 -8L-46 -26M0 -8L42 -34M0 16L-34 44M0 16L46 36', c, 20);
/**
 * The print is widened to 1.3 and flattened to 0.78 so that it lies on the floor instead of
 * standing up. The carpet has it at the same place and scale, so it stays put when the floor gets
 * warm.
 */
export const iceFloor = picture(
  floor(ICE) +
    oval(-60, 432, 150, 66, sky.light) +
    oval(-60, 428, 140, 58, white.light) +
    at(-60, 426, print(sky.base), [1.3, 0.78]) +
    line('M-196 426l30 10l-8 14M62 400l20 -14l20 6', sky.base, 4),
);
export const carpet = picture(
  floor(WARM) + oval(-60, 432, 158, 74, yellow.dark) + oval(-60, 430, 146, 64, red.base) + at(-60, 426, print(yellow.base), [1.3, 0.78]),
);

/**
 * Three discs, one on the other: 10 of c outside, 8 of light, then c again over the whole middle.
 * Something has to be laid on top; space, with its radius of 104, leaves a rim of 6.
 */
const ring = (c: string, light: string): Svg => dot(0, 0, 128, c) + dot(0, 0, 118, light) + dot(0, 0, 110, c);
/**
 * The stars are scattered by remainders and not by chance, so they stay where they are in each
 * picture of the window: i 1 lies at -18, -34 with radius 3.
 */
const space = glow(
  dot(0, 0, 104, mix(blue.deep, INK, 0.45)) + times(14, (i) => dot(((i * 67) % 170) - 85, ((i * 41) % 150) - 75, 2 + (i % 2), yellow.light)),
);
const earth = at(0, 0, prop('globe-showing-asia-australia', 150));
/**
 * The frost is one path of two outlines, a circle of 104 and a small oval around 4, 12. With
 * evenodd the oval becomes a hole through which the earth shows; without it the frost would be
 * closed.
 */
export const frosted = picture(
  ring(blue.dark, sky.light) +
    space +
    earth +
    path(
      'M-104 0A104 104 0 1 1 104 0A104 104 0 1 1 -104 0ZM-22 12a26 22 0 1 0 52 0a26 22 0 1 0 -52 0Z',
      white.light,
      'fill-rule="evenodd" opacity=".93"',
    ) +
    flower(-52, -40, 1.3) +
    flower(46, -56, 1) +
    flower(-34, 66, 1),
);
/** Hers works, and glows. */
const heater: Svg =
  glow(dot(0, -18, 44, orange.light, 'opacity=".35"')) +
  times(4, (i) => box(-30 + i * 15, -38, 13, 40, red.dark, 5) + box(-29 + i * 15, -37, 8, 37, coral.base, 4)) +
  [-18, 0, 18].map((x) => line(`M${x} -46q8 -7 0 -14t0 -12`, yellow.base, 5)).join('');
/**
 * Ring and stars measure the same as in the frosted window. The earth is smaller and lower here,
 * which leaves room for her to stand on it.
 */
export const earthrise = picture(
  ring(red.deep, yellow.base) +
    space +
    at(0, 44, prop('globe-showing-asia-australia', 116)) +
    at(-18, -4, person('granny', { pose: 'wave', mood: 'laughing', grounded: false }), 0.31) +
    at(48, 8, heater, 1, 14),
);

/** Large, with room in front of it for somebody who flies. */
export const outlook = picture(ring(red.deep, yellow.base) + space + at(-8, 40, prop('globe-showing-asia-australia', 104)));

/** An open balcony, 270 by 262; its foot is y 0. */
export const balcony = picture(
  path('M-142 0V-150C-142 -236 -80 -276 0 -276C80 -276 142 -236 142 -150V0Z', violet.deep) +
    glow(
      path('M-128 0V-148C-128 -226 -72 -262 0 -262C72 -262 128 -226 128 -148V0Z', mix(blue.deep, INK, 0.4)) +
        times(16, (i) => dot(((i * 83) % 220) - 110, -30 - ((i * 59) % 190), 2 + (i % 2), yellow.light)),
    ),
);
/**
 * Apart from the balcony, because the scene puts the couple between the two: behind the rail and
 * before the sky.
 */
export const rail = picture(box(-146, -18, 292, 20, violet.dark, 6) + box(-146, -18, 292, 7, violet.light, 4));
export const cloud = picture(
  oval(0, 0, 122, 26, white.base) +
    dot(-80, -14, 30, white.light) +
    dot(-34, -20, 32, white.light) +
    dot(22, -18, 34, white.light) +
    dot(78, -14, 30, white.light) +
    oval(0, 4, 116, 20, white.light),
);

/** Ice around anything, so wide and high; its foot is y 0. */
const block = (w: number, h: number): Svg =>
  path(
    `M${-w / 2} ${-h + 14}L${-w / 2 + 18} ${-h}H${w / 2 - 8}L${w / 2} ${-h + 20}V-8L${w / 2 - 12} 6H${-w / 2 + 8}L${-w / 2} -6Z`,
    sky.light,
    'fill-opacity=".36"',
  ) +
  line(`M${-w / 2 + 14} ${-h + 34}V${-h * 0.42}M${-w / 2 + 30} ${-h + 30}V${-h * 0.7}M${w / 2 - 16} ${-h * 0.32}V-22`, white.light, 7) +
  line(`M${-w / 2 - 14} ${-h * 0.8}v22M${-w / 2 - 24} ${-h * 0.72}v12M${w / 2 + 14} ${-h * 0.8}v22M${w / 2 + 24} ${-h * 0.72}v12`, white.light, 5);
/**
 * Width and height for each thing. The two strokes beside the ice stand 14 and 24 outside it, so
 * the dog's block of 176 reaches 112 to either side. The one for the washing has to cover the
 * stiff trousers, which are 156 wide and 176 high.
 */
export const blocks = {
  dog: picture(block(176, 168)),
  kid: picture(block(156, 250)),
  kitchen: picture(block(184, 176)),
  washing: picture(block(166, 218)),
  bed: picture(block(318, 150)),
};

/**
 * Takes the whole tone, base for the cloth and light for the waistband. The band is fixed at y
 * -166 from -34 to 34, so an outline passed in needs its waist there.
 */
const trousers = (d: string, c: (typeof TONES)[Tone]): Svg => path(d, c.base) + line('M-34 -166H34', c.light, 12);
export const stiff = picture(
  shadow(150) + trousers('M-40 -176H40L74 -6H30L0 -108L-34 -6H-78Z', yellow) + line('M-52 -66l14 -10M44 -70l14 12M-10 -140h20', white.light, 5),
);
/**
 * Brings its own posts and line. The pegs come last, since they have to lie over both the line and
 * the waist.
 */
export const limp = picture(
  line('M-104 0V-204M104 0V-204', walnut.dark, 9) +
    line('M-104 -198Q0 -180 104 -198', white.light, 5) +
    trousers('M-40 -184H40Q50 -110 40 -54Q54 -30 34 -16L12 -22Q8 -70 0 -120Q-8 -70 -14 -22L-38 -14Q-52 -34 -40 -56Q-50 -110 -40 -184Z', yellow) +
    [-30, 30].map((x) => box(x - 5, -200, 10, 26, red.base, 4)).join(''),
);

/**
 * First the outer colour, then the inner. It ends at y -14 and stays below 90 in height, so it
 * fits into the mouth of the stove.
 */
const flame = (a: string, b: string): Svg =>
  path('M-30 -14C-40 -50 -12 -54 -8 -80C8 -64 12 -54 14 -48C22 -54 22 -62 22 -68C40 -46 42 -28 30 -14Z', a) +
  path('M-13 -14C-18 -34 0 -40 2 -54C18 -38 20 -26 14 -14Z', b);
/**
 * The dark mouth comes after the joints and covers them, and the fire comes after the mouth. The
 * fire is handed over finished, so the hot stove can wrap its flame alone in a glow.
 */
const stove = (fire: Svg): Svg =>
  shadow(170) +
  box(-80, -116, 160, 116, sand.dark, 8) +
  times(4, (i) => line(`M-78 ${-26 - i * 26}H78`, sand.base, 4)) +
  path('M-46 0V-56Q-46 -90 0 -90Q46 -90 46 -56V0Z', INK) +
  fire +
  box(-90, -132, 180, 22, walnut.base, 7);
export const coldStove = picture(stove(flame(sky.base, white.light)));
export const hotStove = picture(stove(glow(flame(orange.base, yellow.base))));
export const post = picture(
  box(-8, -150, 16, 150, walnut.dark, 5) +
    box(-24, -206, 48, 58, red.base, 9) +
    box(-15, -198, 30, 40, yellow.light, 5) +
    box(-30, -214, 60, 12, walnut.base, 5),
);
export const tongue = picture(line('M0 0Q28 20 56 4', pink.dark, 13));
export const slab = picture(
  path('M-140 0V-30Q-120 -48 -60 -44Q-30 -92 20 -88Q70 -84 80 -46Q130 -46 140 -26V0Z', sky.base) +
    line('M-112 -26Q-60 -40 -30 -34M0 -72q24 -10 40 6', white.light, 6),
);
/** Whoever lies on it, it is hers. */
export const nameplate = picture(
  box(-44, -20, 88, 40, yellow.dark, 9) + box(-40, -17, 80, 33, yellow.light, 7) + write(0, 0, '嫦娥', { size: 31, fill: red.dark }),
);
export const zzz = picture(write(0, 0, 'z', { size: 36, fill: white.light }) + write(36, -26, 'z', { size: 50, fill: white.light }));
export const warmth = picture(glow(patch(0, 0, 480, 520, orange.light, 0.4)));

/** Out of the wall and down; where it reaches the floor, all is ice again. */
export const invoice = picture(
  box(-20, -346, 300, 24, INK, 8) +
    path('M0 -334H260V60H0Z', white.light) +
    path('M0 60H260L490 900H-640Z', mix(sky.base, blue.base, 0.35)) +
    path('M0 60H260L266 84H-18Z', sky.light) +
    times(8, (i) => path(`M${2 + i * 32} 58h30l-15 ${26 + ((i * 53) % 30)}Z`, sky.light)) +
    flower(-34, 438, 1.5) +
    flower(238, 210, 1) +
    write(130, -276, '暖气费', { size: 74, fill: red.dark }) +
    times(3, (i) => line(`M30 ${-216 + i * 32}H${120 + ((i * 37) % 40)}`, grey.base, 9) + line(`M186 ${-216 + i * 32}H230`, coral.base, 9)) +
    write(130, -96, '三千年', { size: 56, fill: ink.deep }) +
    write(130, -14, '¥99999', { size: 68, fill: red.base }),
);
