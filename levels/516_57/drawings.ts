import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { red, ink, yellow, white, grey, blue, green, orange, violet, teal, wood, walnut, pink, sky, lime } = TONES;

/** A toy car from the front; (0, 0) lies on the ground below its middle. */
const tyre = box(66, -44, 34, 46, ink.deep, 12) + box(72, -40, 10, 38, ink.dark, 5);
export const carBack = picture(
  shadow(230) + path('M-74 -44Q-80 -112 -52 -120H52Q80 -112 74 -44Z', red.deep) + box(-44, -112, 88, 60, walnut.dark, 12),
);
export const carFront = picture(
  pair(tyre) +
    path('M-98 -30Q-102 -84 -70 -88H70Q102 -84 98 -30Q98 -16 84 -16H-84Q-98 -16 -98 -30Z', red.base) +
    path('M-90 -62Q-86 -84 -68 -86H68Q86 -84 90 -62Q0 -74 -90 -62Z', red.light) +
    pair(dot(66, -50, 19, white.dark) + dot(66, -50, 15, yellow.light) + dot(61, -55, 5, white.light)) +
    line('M-34 -44Q0 -24 34 -44', red.deep, 9) +
    box(-92, -26, 184, 12, grey.base, 6),
);

/** What she has read so far, one upon the other; each is 20 high. */
const book = ({ base, dark }: typeof red, shift: number): Svg =>
  box(-58 + shift, -20, 116, 20, dark, 4) + box(-52 + shift, -15, 110, 10, white.light, 2) + box(-58 + shift, -20, 14, 20, base, 4);
export const books = [green, blue, orange, violet, teal, red, yellow].map((c, i) => picture(book(c, ((i * 5) % 3) * 6 - 6)));

/** Two ladies who never tire, on a screen; the phone is 132 wide around (0, 0). */
const lady = (c: typeof red, hair: string): Svg =>
  pair(line('M10 -6L30 -30', pink.light, 8) + path('M26 -32L48 -52L50 -26Z', red.base)) +
  path('M-14 -8H14L26 34H-26Z', c.base) +
  line('M-9 34L-16 54M9 34L18 50', pink.light, 8) +
  dot(0, -24, 17, hair) +
  oval(0, -20, 12, 13, pink.light) +
  line('M-5 -15Q0 -10 5 -15', ink.deep, 3);
const screen = (art: Svg): Svg =>
  box(-66, -104, 132, 208, ink.deep, 20) + box(-66, -104, 10, 208, ink.base, 5) + box(-56, -92, 112, 184, pink.light, 10) + art;
const show =
  path('M-56 40H56V82Q56 92 46 92H-46Q-56 92 -56 82Z', violet.base) +
  times(4, (i) => path(`M${-50 + i * 30} -92h14l${-10 + i * 6} 130h-26Z`, yellow.light, 'opacity=".7"')) +
  at(-24, -8, lady(orange, violet.dark), 0.9, -8) +
  at(26, 16, lady(teal, grey.light), 0.9, 8) +
  box(-46, -84, 40, 18, red.base, 6) +
  dot(-36, -75, 4, white.light);
export const dancing = picture(screen(show));
/** Hers. All night she has looked at nothing else. */
export const phone: Held = { art: at(16, 16, screen(show), 0.15), size: 108, grip: [16, 27] };

const tinyWheels = (y: number): Svg => pair(dot(42, y, 15, ink.deep) + dot(42, y, 6, white.dark));
/** Half of what she has learnt, on its way home; (0, 0) is the ground. */
export const fled = picture(
  tinyWheels(-14) +
    [red, orange, blue].map((c, i) => at(0, -24 - i * 20, book(c, (i % 2) * 8 - 4))).join('') +
    pair(dot(15, -54, 12, white.light) + dot(15, -57, 6, ink.deep)) +
    pair(line('M58 -60L92 -92', ink.deep, 8) + dot(96, -98, 14, white.light)),
);
/** Reads, whatever others do. It looks out of a book; (0, 0) is the middle of its foot. */
export const worm = picture(
  line('M0 -20Q-44 -80 4 -110T6 -190', green.dark, 58) +
    line('M0 -20Q-44 -80 4 -110T6 -190', lime.base, 46) +
    dot(8, -206, 44, green.dark) +
    dot(8, -208, 38, lime.base) +
    at(8, -212, pair(dot(19, 0, 20, ink.deep) + dot(19, 0, 15, white.light) + dot(16, 2, 7, ink.deep))) +
    line('M-8 -184Q8 -168 26 -184', ink.deep, 6),
);
export const wave = picture(line('M0 0Q30 -10 40 -44', lime.base, 16) + dot(42, -48, 14, lime.base));
export const open = picture(
  path('M0 -30Q-60 -66 -124 -34V32Q-60 0 0 34Q60 0 124 32V-34Q60 -66 0 -30Z', green.dark) +
    path('M0 -36Q-58 -70 -114 -42V20Q-58 -10 0 24Q58 -10 114 20V-42Q58 -70 0 -36Z', white.light) +
    line('M0 -34V22', white.dark, 6) +
    pair(line('M22 -28Q56 -44 94 -30M22 -8Q56 -24 94 -10', grey.light, 6)),
);
const mark = (sign: Svg, rim: string): Svg => dot(0, 0, 56, rim) + dot(0, 0, 47, white.light) + sign;
/** What it leaves, right on her nose. */
export const stamped = {
  pass: picture(mark(line('M-24 2L-6 22L28 -22', green.base, 17), green.base)),
  refuse: picture(mark(line('M-20 -20L20 20M20 -20L-20 20', red.base, 17), red.base)),
};
/** Looks at whom it is going to mark. */
export const eyes = picture(pair(dot(17, 0, 17, white.light) + dot(15, 5, 8, ink.deep)));

/** For who has learnt enough; drawn around the chin of the one who wears it. */
export const cap =
  path('M-42 -84Q0 -98 42 -84L40 -104H-40Z', ink.dark) +
  path('M0 -142L78 -112L0 -88L-78 -112Z', ink.base) +
  path('M0 -142L78 -112L0 -106L-78 -112Z', ink.light) +
  line('M0 -112L62 -104V-74', yellow.base, 5) +
  path('M54 -76H70L66 -54H58Z', yellow.base);
export const rush = at(0, -78, dot(0, 0, 19, white.light) + dot(0, 0, 16, red.base) + write(0, 0, '冲', { size: 24, fill: white.light }));
/** Glasses of paper, and a tie that is his father's. */
export const tie = at(
  0,
  0,
  path('M-9 -30H9L13 -18L7 -10L20 72L0 94L-20 72L-7 -10L-13 -18Z', red.base) + path('M-13 24L13 10V22L-15 38ZM-17 56L17 40V52L-18 68Z', yellow.base),
);

/** What she got; (0, 0) is the middle of its lower edge. */
export const marks = picture(
  at(
    0,
    0,
    box(-78, -200, 156, 200, white.dark, 5) +
      box(-82, -204, 156, 200, white.light, 5) +
      times(5, (i) => box(-62, -104 + i * 19, 114 - (i % 3) * 18, 7, white.dark, 3)) +
      write(-4, -156, '250', { size: 72, fill: red.base }) +
      line('M-62 -116Q0 -128 58 -118', red.base, 6),
  ),
);

/** The near side of a desk, as wide as the picture; (0, 0) is the middle of its rear edge. */
export const deskTop = picture(
  path('M-300 0H300L380 120H-380Z', wood.base) +
    path('M-300 0H300L312 18H-312Z', wood.light) +
    times(3, (i) => line(`M${-300 - i * 18} ${34 + i * 26}H${290 + i * 18}`, wood.dark, 3, 'opacity=".5"')) +
    box(-390, 120, 780, 34, wood.light, 8) +
    box(-350, 154, 700, 700, wood.dark) +
    [-210, 210].map((x) => box(x - 116, 180, 232, 150, wood.base, 10) + box(x - 34, 240, 68, 18, yellow.dark, 9)).join(''),
);

/** The same desk for those who stand on it. */
export const plain = picture(
  box(-380, 0, 760, 900, wood.base) +
    box(-380, 0, 760, 16, wood.light) +
    times(6, (i) => line(`M-380 ${70 + i * 110}Q-100 ${50 + i * 110} 120 ${76 + i * 112}T380 ${66 + i * 110}`, wood.dark, 5, 'opacity=".45"')) +
    path('M-280 110H280L360 900H-360Z', white.light) +
    times(7, (i) => box(-270 - i * 9, 170 + i * 84, 540 + i * 18, 5, sky.base)),
);

lettering('123');
/** Dictionaries that one can stand on; (0, 0) is the middle of the foot. */
const tome = (w: number, h: number, { base, dark, light }: typeof red, place: string): Svg =>
  box(-w / 2, -h, w, h, dark, 8) +
  box(-w / 2, -h, w, h - 8, base, 8) +
  box(-w / 2, -h, w, 12, light, 6) +
  write(0, -h / 2 + 4, place, { size: h * 0.5, fill: yellow.light });
export const podium = picture(
  shadow(560, 4, 40) + at(-170, 0, tome(176, 110, blue, '2')) + at(170, 0, tome(176, 82, green, '3')) + tome(180, 170, red, '1'),
);

/** Where he has put her name. */
export const course = picture(
  box(-96, -130, 192, 130, white.dark, 6) +
    box(-100, -134, 192, 130, white.light, 6) +
    box(-100, -134, 192, 42, orange.base, 6) +
    write(-4, -112, '奥数班', { size: 34, fill: white.light }) +
    write(-4, -62, '林老师', { size: 38, fill: blue.dark }) +
    line('M-60 -34H50', blue.dark, 4),
);
