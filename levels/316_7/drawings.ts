/*
 * Draws the level's own pictures as SVG text, joined piece by piece with +. What comes later in a
 * sum is painted over what came before, so the order of the parts decides what covers what.
 * Coordinates lie around an origin at 0, 0 and y grows downwards, the opposite of the scenes that
 * place these pictures. Small helpers for a cup, a bow, a braid, a bulb and a worn face are shared
 * between several pictures, and a change to one shows in all of those.
 */
import { picture } from 'art';
import { TONES, type Tone } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { violet, ink, pink, yellow, red, white, cream, wood, walnut, sky, blue, grey, mint, sand } = TONES;

/**
 * The name's type is taken from prop itself, so a sticker can only be something that prop can
 * draw.
 */
const sticker = (x: number, y: number, name: Parameters<typeof prop>[0], turn: number): Svg => at(x, y, prop(name, 64), 1, turn);
/** A child's door at night; light comes out below, and it isn't hers. */
export const door = picture(
  box(-190, -420, 380, 800, walnut.dark, 12) +
    box(-164, -394, 328, 774, pink.base, 6) +
    box(-130, -350, 260, 300, pink.dark, 14) +
    box(-130, 20, 260, 320, pink.dark, 14) +
    dot(130, -10, 22, yellow.base) +
    sticker(-96, -300, 'unicorn', -12) +
    sticker(90, -120, 'star', 14) +
    sticker(-90, 90, 'rainbow', 8) +
    sticker(84, 260, 'ghost', -10) +
    at(0, -196, box(-112, -46, 224, 92, cream.light, 8) + write(0, 0, '营业中', { size: 56, fill: red.base }), 1, -5) +
    box(-164, 372, 328, 14, yellow.light, 5),
);
/** Warm light, and who stands in it fills it. */
export const doorway = flat(
  box(-330, -560, 600, 900, walnut.dark, 14) +
    box(-300, -530, 540, 870, yellow.light, 6) +
    path('M-300 340H240L330 600H-420Z', yellow.light, 'opacity=".5"'),
);
/**
 * The stripes start at -900 and are 1320 high, which ends them at 420, exactly where the floor
 * begins.
 */
export const hall = flat(
  box(-380, -900, 760, 1800, ink.deep) + times(8, (i) => box(-380 + i * 104, -900, 50, 1320, ink.dark)) + box(-380, 420, 760, 500, walnut.deep),
);

// The same eight digits that the queue writes from a computed i + 1, where no literal spells them
// out.
lettering('12345678');
/**
 * Multiplying and taking the remainder scatters the stars without chance, so the ceiling is the
 * same each time. Star 5 gets x = -320 + 655 % 640 = -305 and y = -780 + 415 % 360 = -725.
 */
const stars = times(16, (i) =>
  at(-320 + ((i * 131) % 640), -780 + ((i * 83) % 360), path('M0 -13L4 -4L13 0L4 4L0 13L-4 4L-13 0L-4 -4Z', yellow.light)),
);
/** What glows on her ceiling. */
export const ceiling = flat(stars);
/** Somebody looks out below it. */
export const bed = picture(
  box(-330, -170, 60, 330, wood.dark, 18) +
    box(286, -90, 48, 250, wood.dark, 16) +
    box(-290, 20, 600, 110, violet.deep) +
    pair(dot(26, 78, 0.1, ink.deep)) +
    [-34, 20].map((x) => oval(x, 82, 17, 20, yellow.light) + oval(x, 84, 7, 12, ink.deep)).join('') +
    box(-300, -40, 610, 76, white.light, 22) +
    box(-300, -12, 610, 48, pink.light, 10) +
    box(-310, 20, 630, 24, wood.base, 8),
);
/** Whoever believes her sees who has eaten it. */
export const pillow = picture(
  path('M-76 -34Q0 -52 76 -34Q88 0 76 36Q0 50 -76 36Q-88 0 -76 -34Z', white.light) +
    line('M-58 -18Q-20 -26 8 -20', sky.light, 7) +
    at(-30, 10, path('M-26 -2Q-14 -18 0 -9Q14 -18 26 -2Q0 24 -26 -2Z', red.base) + line('M-20 -2Q0 5 20 -2', red.deep, 4)),
);
/**
 * Drawn standing up and then turned by 70 degrees as a whole, so that it lies on the bed.
 */
export const lipstick = picture(
  at(0, 0, box(-16, -6, 32, 44, ink.deep, 5) + box(-12, -22, 24, 20, yellow.base, 3) + path('M-10 -22V-30Q0 -36 10 -28V-22Z', red.base), 1, 70),
);
/**
 * The white shapes stand 64 apart from -96 to 96, and the odd ones sit 26 lower: y is 10, 36, 10,
 * 36.
 */
export const quilt = picture(
  path('M-150 -40Q0 -58 150 -40V70Q0 92 -150 70Z', blue.base) +
    times(4, (i) => at(-96 + i * 64, 10 + (i % 2) * 26, oval(0, 0, 25, 12, white.light) + oval(-8, -9, 13, 10, white.light))),
);
/**
 * A little smaller than the quilt on all sides. Both are placed at the same point, so nothing of
 * this one peeps out until the quilt is gone.
 */
export const blanket = picture(
  path('M-146 -34Q0 -50 146 -34V60Q0 80 -146 60Z', sand.light) + times(5, (i) => line(`M${-110 + i * 55} -38V66`, sand.base, 5)),
);
/**
 * The knot is at 0, 0, so whoever uses it says where the knot goes and the loops spread to both
 * sides.
 */
const bow = (tone: Tone): Svg => path('M0 0L-22 -14V14ZM0 0L22 -14V14Z', TONES[tone].base) + dot(0, 0, 6, TONES[tone].dark);
/**
 * One link for every full 16 of length, in alternating tones, and the bow 4 below the given
 * length. With long = 70 that makes four links, at 0, 16, 32 and 48, and a bow at 74.
 */
const braid = (long: number, tone: Tone): Svg =>
  times(Math.floor(long / 16), (i) => oval(0, i * 16, 13, 11, i % 2 ? violet.base : violet.dark)) + at(0, long + 4, bow(tone));
export const plait = picture(at(0, -40, flip(braid(70, 'pink')), 1, 160));
export const poster = picture(
  box(-88, -116, 176, 236, cream.dark, 4) +
    box(-88, -120, 176, 236, cream.light, 4) +
    write(0, -84, '诚聘妖怪', { size: 40, fill: red.dark }) +
    at(0, -14, prop('ogre', 84)) +
    write(0, 56, '包茶水', { size: 30, fill: ink.dark }) +
    write(0, 92, '不包下班', { size: 30, fill: ink.dark }) +
    path('M88 116L52 116L88 80Z', cream.dark),
);
/**
 * Its origin is inside the cup, not at its foot; the cups on the floor and those on the tea table
 * are placed by it.
 */
const cup = (x: number, y: number): Svg =>
  at(x, y, path('M-13 -12H13L9 10H-9Z', pink.light) + oval(0, -12, 13, 4, mint.light) + line('M13 -8q9 4 0 12', pink.base, 3));
/**
 * Twelve, as the girl says, in two rows of six. Cup 7 has column 7 % 6 = 1, so it stands at x =
 * -84 + 33 = -51 in the lower row, at y = 18. That row is painted later and so stands in front.
 */
export const cups = picture(
  times(12, (i) => cup(-84 + (i % 6) * 33, i < 6 ? -16 : 18)) + oval(81, 4, 10, 7, violet.base) + line('M81 2q4 -12 0 -18', violet.dark, 3),
);
/** Out of the dark below the bed, to the tissues. */
const REACH = 'M104 -130Q112 -44 44 -36';
/**
 * The same curve twice: 46 wide in the light tone, then 36 in the darker one, which leaves a rim
 * of 5 on either side. The tufts go between the two, so the second stroke covers their roots.
 * Their x falls by i squared, 126, 121, 106, 81, to follow the bend.
 */
export const arm = picture(
  line(REACH, violet.light, 46) +
    times(4, (i) => at(126 - i * i * 5, -78 + i * 17, path('M-12 -12L14 4L-12 12Z', violet.light), 1, i * 22)) +
    line(REACH, violet.base, 36),
);
/**
 * The fingers belong to this picture and the arm to another, because the arm goes behind the bed
 * and the fingers in front of the box. The bedroom puts both at the same point, -266, -296; moving
 * one alone would part the hand from its arm.
 */
export const tissues = picture(
  box(-52, -18, 104, 60, sky.base, 8) +
    box(-52, 0, 104, 14, sky.dark) +
    path('M-18 -18Q-30 -50 0 -46Q26 -64 22 -18Z', white.light) +
    times(3, (i) => dot(30 - i * 3, -52 + i * 15, 11, violet.base) + path(`M${22 - i * 3} ${-59 + i * 15}v14l-16 -3Z`, cream.light)),
);

/** Below the bed: slats for a sky. */
export const below = flat(
  box(-380, -900, 760, 1800, violet.deep) +
    times(7, (i) => box(-380, -900 + i * 74, 760, 52, i % 2 ? wood.dark : wood.base)) +
    box(-380, -400, 60, 900, walnut.dark) +
    box(320, -400, 60, 900, walnut.dark) +
    path('M-380 300Q0 240 380 300V900H-380Z', ink.dark),
);
/** Not even a ball of dust gets away without a bow. */
export const dust = picture(dot(0, 0, 24, grey.base) + at(0, -26, bow('pink')));
/**
 * Fewer colours than bulbs: the index is taken modulo 5, so bulb 5 is yellow again like bulb 0.
 */
const COLOURS: readonly Tone[] = ['yellow', 'pink', 'mint', 'orange', 'sky'];
/**
 * Without a tone the glass is grey and has no halo, which is how a lamp that is off looks.
 */
const bulb = (tone: Tone | null): Svg =>
  box(-8, -18, 16, 14, ink.deep, 3) +
  oval(0, 10, 17, 21, tone ? TONES[tone].base : grey.deep) +
  (tone ? oval(0, 10, 30, 34, TONES[tone].light, 'opacity=".3"') : '');
/**
 * The place of i = 6 stays empty, at about 252, -308, because the dark lamp is a clue of its own
 * and hangs near there in the scene. The sine lets the bulbs sag with the wire: about -304 at i =
 * 0, but -264 at i = 3.
 */
export const lights = flat(
  line('M-360 -330Q0 -210 360 -330', ink.deep, 5) +
    times(7, (i) => (i === 6 ? '' : at(-300 + i * 92, -318 + 54 * Math.sin(((i + 0.6) / 7) * Math.PI), bulb(COLOURS[i % 5] ?? 'yellow')))),
);
/**
 * Uses the same bulb as the string of lights, so it looks like one of them gone out, with a note
 * hung below it.
 */
export const darkLamp = picture(
  bulb(null) + at(4, 62, box(-54, -22, 108, 44, cream.light, 4) + write(0, 0, '十点关灯', { size: 24, fill: ink.dark }), 1, -5),
);

/** The monster's make-up: everything that a good hostess can do for a guest. */
const HANGS: readonly (readonly [x: number, turn: number, tone: Tone])[] = [
  [-62, 34, 'pink'],
  [-52, 18, 'yellow'],
  [-34, 8, 'mint'],
  [34, -8, 'orange'],
  [52, -18, 'sky'],
  [62, -34, 'pink'],
];
/**
 * The farther out a braid sits, the lower it starts: -79 at x = 34, -65 at x = 62, which follows
 * the round of the head. Lengths go 46, 60, 74 and then again. The crown is painted last and
 * covers the roots.
 */
export const braids = picture(
  HANGS.map(([x, turn, tone], i) => at(x, -96 + Math.abs(x) * 0.5, at(0, 0, braid(46 + (i % 3) * 14, tone), 0.62), 1, turn)).join('') +
    at(0, -118, path('M-20 8L-26 -12L-10 -2L0 -18L10 -2L26 -12L20 8Z', yellow.base) + dot(0, -4, 4, red.base)),
);
/**
 * The painted smile of those who seem content: worn by default wherever no other face is given.
 */
export const rouge = picture(
  path('M-36 -52Q0 -26 36 -52Q28 -26 0 -24Q-28 -26 -36 -52Z', red.base) +
    path('M-26 -46Q0 -32 26 -46Q18 -34 0 -33Q-18 -34 -26 -46Z', white.light) +
    pair(dot(40, -58, 9, pink.base)),
);
/** The same, on somebody who would rather go home. */
const worn = (brow: string, mouth: Svg) =>
  picture(path('M-40 -55Q0 -44 40 -55Q31 -21 0 -19Q-31 -21 -40 -55Z', red.base) + mouth + pair(dot(42, -60, 9, pink.base) + line(brow, ink.deep, 5)));
/**
 * The keys serve as names: the controller asks for a look by them, and the scene makes one sprite
 * for each. Only the right brow is given, and pair mirrors it. As y grows downwards, cross runs
 * from -83 at the nose up to -92, a frown, while sad falls from -93 to -84.
 */
export const plight = {
  sad: worn('M9 -93L29 -84', line('M-15 -28Q0 -43 15 -28', ink.deep, 5)),
  cross: worn('M8 -83L30 -92', line('M-15 -31L15 -36', ink.deep, 5)),
  scared: worn('M10 -99Q20 -101 29 -93', line('M-20 -35Q-15 -43 -10 -35T0 -35T10 -35T20 -35', ink.deep, 5)),
  wailing: worn('M8 -99L29 -86', oval(0, -35, 17, 12, ink.deep) + oval(0, -29, 9, 5, pink.base)),
};
export const tear = picture(path('M0 -12Q-12 6 0 12Q12 6 0 -12Z', sky.base));
/**
 * The top is painted before the pot and the two cups, or it would cover their feet.
 */
export const table = picture(
  oval(0, 0, 96, 26, pink.dark) +
    oval(0, -8, 96, 25, pink.light) +
    line('M-50 14V70M50 14V70', pink.dark, 12) +
    at(
      -34,
      -30,
      path('M-24 -10Q0 -40 24 -10Q28 18 0 20Q-28 18 -24 -10Z', sky.base) + line('M24 -4q20 -2 22 -18', sky.dark, 7) + dot(0, -30, 6, sky.dark),
    ) +
    cup(34, -18) +
    cup(62, -10),
);
/**
 * Sheet, title and mark are turned together by 8 degrees, so the writing stays straight on the
 * paper.
 */
export const exam = picture(
  at(
    0,
    0,
    box(-60, -76, 120, 152, white.light, 3) +
      write(0, -50, '吓人学', { size: 28, fill: ink.dark }) +
      write(0, 6, '0', { size: 82, fill: red.base }) +
      write(0, 56, '重写', { size: 32, fill: red.base }),
    1,
    8,
  ),
);
/**
 * Four to a row on two benches. Bear 5 sits in column 1 of the second row, at -28, 34, and wears
 * the number 6. The plates end at 8, which leaves 9 for the one who complains of the queue.
 */
export const queue = picture(
  [4, 66].map((y) => box(-112, y, 218, 9, wood.base, 4)).join('') +
    times(8, (i) =>
      at(
        -78 + (i % 4) * 50,
        i < 4 ? -28 : 34,
        prop('teddy-bear', 60) + at(0, 18, box(-11, -11, 22, 22, white.light, 3) + write(0, 0, `${i + 1}`, { size: 19, fill: ink.dark })),
      ),
    ),
);
/** What they queue for. */
export const injection = picture(prop('syringe', 150));
/**
 * The arms come first, so the board covers whatever of them lies within its half width of 116 and
 * they seem to hold it from behind.
 */
export const help = picture(
  pair(path('M96 96Q92 30 122 24Q150 34 138 96Z', violet.base) + times(3, (i) => dot(106 + i * 13, 28, 7, violet.light))) +
    box(-116, -62, 232, 124, cream.light, 10) +
    write(0, 0, '救命', { size: 92, fill: red.base }),
);
/**
 * Two boxes of one size, the darker 10 lower, make the sheet look thick at its lower edge.
 */
export const advert = picture(
  box(-260, -330, 520, 680, red.dark, 40) +
    box(-260, -340, 520, 680, yellow.light, 40) +
    box(-260, -340, 520, 130, red.base, 40) +
    write(0, -276, '妖怪走丢了？', { size: 66, fill: white.light }) +
    at(0, -60, prop('ogre', 220)) +
    write(0, 130, '打给它妈妈！', { size: 70, fill: red.dark }) +
    write(0, 226, '随叫随到', { size: 46, fill: ink.dark }),
);
/**
 * The middle one sits 20 lower and the tilt goes from -10 over 0 to 10, which makes the three sway
 * like a wave.
 */
export const sobs = picture(
  ['呜', '呜', '呜']
    .map((_, i) => at(-96 + i * 96, (i % 2) * 20, write(0, 0, '呜', { size: 92, fill: white.light, rim: violet.deep }), 1, -10 + i * 10))
    .join(''),
);
/**
 * Five petals of radius 7 stand 72 degrees apart on a circle of radius 8, so they touch around the
 * yellow middle.
 */
const flowers = times(3, (i) =>
  at(
    -26 + i * 26,
    0,
    times(5, (k) => dot(8 * Math.cos((k * 2 * Math.PI) / 5), 8 * Math.sin((k * 2 * Math.PI) / 5), 7, red.base)) + dot(0, 0, 5, yellow.base),
  ),
);
export const diploma = picture(
  box(-92, -66, 184, 132, sand.dark, 6) +
    box(-92, -70, 184, 132, cream.light, 6) +
    write(0, -36, '毕业证', { size: 42, fill: red.dark }) +
    at(0, 24, flowers, 1.9),
);
/**
 * Only one lens is written out and pair mirrors it. Its inner edge is at 20 - 15 = 5, so a bridge
 * from -6 to 6 reaches both.
 */
export const glasses = picture(
  pair(`<circle cx="20" cy="0" r="15" fill="${sky.light}" fill-opacity=".5" stroke="${ink.dark}" stroke-width="4"/>`) +
    line('M-6 -2h12', ink.dark, 4),
);
/**
 * Carries on where the bears' plates stop; the father wears it as the next guest.
 */
export const ninth = picture(box(-40, -40, 80, 80, white.light, 10) + write(0, 0, '9', { size: 64, fill: ink.dark }));
