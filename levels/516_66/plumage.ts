/** A parrot that keeps house. Its feet are at (0, 0), and it is some 330 high. */
import { picture } from 'art';
import { frontHair, hairTones } from 'art/figure/hair';
import { CLOTH, HAIR, TONES } from 'art/palette';
import { at, clip, dot, line, oval, pair, path, type Svg } from 'art/svg';
import { round } from 'art/things/tale-parts';

const { green, lime, yellow, orange, blue, red, pink, white, ink, wood } = TONES;
const plumage = { ...green, light: lime.light };

// She has the very hair of the mother.
const SIZE = 1.5;
/**
 * The hair comes in parts: `back` and `backing` go behind the body as `backHair`, while `fringe`
 * goes on top in `wig`.
 */
const hair = frontHair('long', hairTones(HAIR.brown, CLOTH.pink), false);
/**
 * All hair passes through here, so front and back keep one offset and one size. They fit together
 * as long as the nodes `locks` and `head` in Parrot.tsx share the height 216.
 */
const onHead = (art: Svg): Svg => at(0, 66, art, SIZE);

/**
 * The root lies 16 above the feet, where the body covers it. The tip is about `long` away from the
 * root: 116 puts the curve's control point at 128 and its lowest point at 115.
 */
const feather = (x: number, long: number, turn: number, c: string): Svg =>
  at(x, -16, path(`M-13 0V${long - 14}Q0 ${long + 12} 13 ${long - 14}V0Z`, c), 1, turn);
export const tail = picture(
  feather(-16, 116, 9, blue.dark) +
    feather(16, 116, -9, blue.dark) +
    feather(-8, 134, 4, blue.base) +
    feather(8, 134, -4, red.base) +
    feather(0, 106, 0, green.dark),
);
export const backHair = picture(onHead(hair.back + hair.backing));

const toes = (x: number): Svg => [-11, 0, 11].map((dx) => line(`M${x + dx} -8V10`, orange.dark, 10)).join('');
const BODY = 'M-64 -146C-80 -60 -54 2 0 2C54 2 80 -60 64 -146C58 -206 -58 -206 -64 -146Z';
const APRON = 'M-36 -148H36L44 -96Q72 -44 58 -12Q0 12 -58 -12Q-72 -44 -44 -96Z';
/**
 * The second apron repeats the outline with its hem drawn in a little, so the dark one shows below
 * it as an edge. The toes come last, to lie over both.
 */
export const body = picture(
  round((c) => path(BODY, c), plumage) +
    path(APRON, pink.dark) +
    path('M-36 -148H36L44 -96Q70 -46 56 -18Q0 4 -56 -18Q-70 -46 -44 -96Z', pink.base) +
    line('M-46 -96Q0 -84 46 -96', white.light, 9) +
    line('M-56 -14Q0 10 56 -14', white.light, 9, 'stroke-dasharray="1 13"') +
    path('M-20 -72H20V-52Q0 -30 -20 -52Z', pink.light) +
    path('M0 -46L-9 -56Q-9 -65 0 -60Q9 -65 9 -56Z', red.base) +
    toes(-24) +
    toes(24),
);

/** Three tips, from the shoulder at (0, 0) to the left. */
export const pointing = picture(
  path('M10 -26C-30 -46 -70 -44 -104 -38L-158 -50Q-174 -44 -160 -34L-116 -18Q-126 -4 -106 0Q-110 16 -88 14Q-40 34 10 26Q34 0 10 -26Z', green.dark) +
    path('M-90 12Q-110 16 -106 0Q-126 -4 -114 -18L-80 -12Q-86 -2 -70 0Q-74 10 -52 12L-60 20Z', blue.base) +
    path('M10 -23C-30 -42 -70 -40 -104 -34L-156 -46Q-162 -42 -154 -38L-108 -22Q-50 -14 14 10Q26 -6 10 -23Z', green.base),
);
/**
 * `suffers` in reactions.ts hides this while `onBrow` shows: they are one wing in two positions,
 * so their colours have to stay alike.
 */
export const akimbo = picture(
  path('M-16 -28C40 -34 78 6 76 44Q60 92 2 96Q-10 88 0 76Q-14 66 2 58Q34 54 34 40Q20 18 -16 20Z', green.dark) +
    path('M-14 -24C36 -28 70 8 70 42Q66 58 50 68Q46 20 -14 0Z', green.base) +
    path('M2 96Q-10 88 0 76Q-14 66 2 58L30 54Q50 72 38 84Z', blue.base),
);
/** What a life! */
export const onBrow = picture(
  path('M-14 -20C40 -30 74 -70 40 -118Q10 -152 -50 -146Q-64 -136 -50 -128Q-62 -116 -46 -110Q10 -104 6 -70Q0 -40 -22 -10Z', green.dark) +
    path('M-12 -18C36 -30 66 -70 36 -112Q20 -130 0 -136Q34 -90 -4 -34Z', green.base) +
    path('M-50 -146Q-64 -136 -50 -128Q-62 -116 -46 -110L-14 -106Q0 -126 -14 -142Z', blue.base),
);

const SKULL = 'M0 -76C46 -76 74 -42 74 0C74 44 44 74 0 74C-44 74 -74 44 -74 0C-74 -42 -46 -76 0 -76Z';
export const skull = picture(
  round((c) => path(SKULL, c), plumage) + pair(oval(40, 22, 22, 17, yellow.base)) + pair(oval(44, 24, 13, 9, orange.base, 'opacity=".7"')),
);

/**
 * Kept apart from the bill because `squawks` lowers it by 16 while the bill stays where it is.
 */
export const jaw = picture(path('M-26 0Q-24 34 0 36Q24 34 26 0Z', orange.deep) + path('M-13 6Q0 16 13 6Q10 24 0 25Q-10 24 -13 6Z', red.light));
const beak: Svg =
  path('M-36 6Q-38 -22 0 -26Q38 -22 36 6Q32 26 14 28Q8 44 0 50Q-8 44 -14 28Q-32 26 -36 6Z', orange.dark) +
  path('M-33 2Q-34 -20 0 -23Q22 -21 26 -8Q6 -6 2 40Q-6 38 -11 24Q-30 22 -33 2Z', orange.base) +
  path('M-22 -8Q-12 -17 2 -17', orange.light) +
  pair(dot(11, -12, 3, orange.deep));

const lashes = pair(line('M35 -13l11 -7M38 -5l12 -2', ink.deep, 4.6));
/**
 * `lid` is the height of the lid's edge on an eye that runs from -23 to 23: -23 leaves it wide
 * open, 4 covers more than half. The pupils are not mirrored like the rest: -25 and 19 are both 3
 * to the left of their eye's centre, so that both look the same way.
 */
const open = (lid: number): Svg =>
  pair(oval(22, 0, 18, 23, white.light)) +
  [-25, 19].map((x) => oval(x, 4, 9.5, 13, ink.deep) + dot(x - 3, -2, 3.6, '#ffffff')).join('') +
  pair(
    clip(oval(22, 0, 20, 25, ink.deep), path(`M0 ${lid}Q22 ${lid - 7} 44 ${lid}V-30H0Z`, green.dark)) +
      line(`M4 ${lid}Q22 ${lid - 7} 40 ${lid}`, ink.deep, 5),
  ) +
  lashes;
const shut = pair(line('M8 2Q22 -14 36 2', ink.deep, 6) + line('M38 2l9 -5', ink.deep, 4.6));
/**
 * Given for the right brow and mirrored for the left. A negative `turn` lifts the outer end, so
 * -22 makes a frown; 26 lets that end droop.
 */
const brows = (turn: number, y: number): Svg => pair(at(25, y, line('M-14 4Q2 -8 15 2', HAIR.brown, 8), 1, turn));
const face = (eyes: Svg, brow: Svg): Svg => at(0, -8, eyes + brow);

/**
 * The keys become node names in Parrot.tsx, where just the chosen face starts active. reactions.ts
 * reaches `strict` and `weary` by path, so a key renamed here has to be renamed there.
 */
export const faces = {
  strict: picture(face(open(-9), brows(-22, -27))),
  sweet: picture(face(shut, brows(8, -30))),
  startled: picture(face(open(-23), brows(6, -40))),
  weary: picture(face(open(4), brows(26, -24))),
};
export const bill = picture(at(0, 26, beak));
export const wig = picture(onHead(hair.fringe) + pair(dot(78, 46, 9, yellow.base) + dot(76, 43, 3, '#ffffff')));

/** What it stands on; the bar is at (0, 0). */
export const perch = picture(
  line('M0 0V320', wood.dark, 16) +
    line('M-3 0V320', wood.base, 8) +
    line('M-96 6H96', wood.deep, 20) +
    line('M-94 3H94', wood.base, 13) +
    pair(dot(98, 5, 14, wood.dark)),
);
