/** A party on the lawn, a kitchen before sunrise and a gala: all that two parents have prepared for one question. */
import { picture, thingPicture } from 'art';
import type { Held, MoodName } from 'art/figure';
import { stained } from 'art/light';
import { type Ramp, ROLE, TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import type { Actor } from 'art/troupe';

/**
 * Each tone holds steps such as light, base, dark and deep. A solid thing is often two nearly
 * equal shapes, the darker one first and a little lower, because SVG paints later shapes over
 * earlier ones and its y grows downward.
 */
const { white, grey, ink, cream, wood, walnut, red, pink, yellow, orange, sky, blue, teal, green } = TONES;
/** A head without its body. */
const bust = (who: Actor, mood: MoodName, size: number): Svg =>
  at(0, 0, cut('M-80 -150H80V20Q80 56 0 56Q-80 56 -80 20Z', face(who, mood, 100)), size / 100);
const loud = (size: number, fill: string = white.light) => ({ size, fill }) as const;

/** The right half of a heart from (0, -40) to its tip at (0, 110). */
const HALF = 'M0 -40C14 -92 110 -96 114 -16C114 42 44 76 0 110Z';
/** A question with two answers, as a heart in two halves. */
const torn = (asks: Svg, left: Actor, right: Actor): Svg =>
  at(0, 8, pair(path(HALF, ink.deep, 'opacity=".3"'))) +
  flip(path(HALF, blue.base)) +
  path(HALF, pink.dark) +
  at(-54, -6, bust(left, 'happy', 84)) +
  at(54, -6, bust(right, 'happy', 84)) +
  line('M0 -40L-9 -14L8 10L-8 38L7 64L0 108', white.light, 7) +
  at(0, -88, asks);

/**
 * The back shape ends 10 units lower than the front, with its point at 96 against 86, and that
 * strip is what shows of it. Only two steps of colour are asked for, so the mother's pennon can
 * pass pink.dark as its base and pink.deep as its dark.
 */
const pennon = (word: string, c: { base: string; dark: string }): Svg =>
  path('M-128 -62H128V56L0 96L-128 56Z', c.dark) + path('M-128 -62H128V46L0 86L-128 46Z', c.base) + write(0, -2, word, loud(92));
/** Hangs over the two and the one who has to choose. */
export const banner = picture(
  line('M-370 -84Q0 -20 370 -84', cream.light, 8) +
    at(-210, 10, pennon(lettering('爸爸'), blue)) +
    at(210, 10, pennon(lettering('妈妈'), { base: pink.dark, dark: pink.deep })) +
    dot(0, 18, 66, yellow.dark) +
    dot(0, 12, 64, yellow.base) +
    write(0, 12, '？', { size: 104, fill: red.dark }),
);
const CLOTH = 'M-262 0H262L372 330H-372Z';
export const cloth = flat(
  at(0, 14, path(CLOTH, green.deep, 'opacity=".35"')) +
    path(CLOTH, red.base) +
    path('M-238 16H238L334 306H-334Z', 'none', `stroke="${yellow.base}" stroke-width="9"`) +
    times(5, (i) => dot(-200 + i * 100, 160 + (i % 2) * 60, 26, red.dark, 'opacity=".5"')),
);

/** It crawls on four feet, and its string goes up to somebody's finger. */
export const ladle = picture(
  times(4, (i) => line(`M${-50 + i * 20} 22l${i % 2 ? 7 : -7} 20`, walnut.base, 8)) +
    line('M20 -14L102 -50', grey.dark, 17) +
    line('M20 -17L102 -53', white.base, 9) +
    at(-18, 2, oval(0, 3, 54, 34, grey.dark) + oval(0, 0, 54, 33, white.base) + oval(2, 1, 43, 24, grey.light), 1, -14) +
    at(-16, -2, pair(dot(15, -4, 10, white.light) + dot(14, -3, 5, ink.deep)) + line('M-9 11q9 8 18 0', ink.deep, 4)),
);
/**
 * Starts where the ladle ends: the handle's tip at (102, -50) lands on (190, -272) in the birthday
 * room, and this is placed at (192, -274). Three areas for clue 1 follow the curve there, so a new
 * bend needs new places for them.
 */
export const string = picture(line('M0 0Q-10 -120 72 -212', white.light, 5));

const drip = (x: number, long: number): Svg => line(`M${x} 0V${long}`, yellow.base, 17);
export const honeyCar = picture(
  oval(0, 4, 118, 20, yellow.dark) +
    oval(-14, 0, 92, 13, yellow.base) +
    at(0, 0, thingPicture('toyCar').svg(), 1.5) +
    at(0, -94, path('M-44 10Q-40 -12 0 -12Q44 -14 52 12Z', yellow.base) + drip(-32, 30) + drip(-4, 20) + drip(24, 44)) +
    at(4, -142, prop('honeybee', 78)),
);
const halo = (y: number, size: number): Svg => at(0, y, oval(0, 0, 50, 13, 'none', `stroke="${yellow.base}" stroke-width="9"`), size);
export const bottle = picture(at(0, 0, prop('baby-bottle', 180), 1, 38) + at(0, 28, bust('mother', 'happy', 52)));
export const pillow = picture(
  at(0, 0, thingPicture('pillow', { tone: 'sky' }).svg(), 1.25) +
    at(
      54,
      -26,
      box(-26, -30, 52, 64, ink.dark, 9) + dot(0, -8, 14, grey.light) + dot(0, -8, 7, red.base) + box(-16, 14, 32, 9, teal.light, 4),
      1,
      14,
    ) +
    at(-34, -98, prop('musical-notes', 54), 1, -10),
);
/**
 * Lines stand 18 apart from y -26. The five on the timetable end at 46, on a sheet that reaches
 * down to 72; a seventh would fall at 82, past its edge.
 */
const rows = (n: number, c: string): Svg => times(n, (i) => line(`M-38 ${-26 + i * 18}H38`, c, 6));
export const timetable = picture(
  line('M0 -110V-50', white.light, 6) +
    at(
      0,
      0,
      box(-62, -58, 124, 138, cream.dark, 9) + box(-62, -60, 124, 132, white.light, 9) + box(-62, -60, 124, 30, pink.dark, 9) + rows(5, pink.base),
      1,
      -5,
    ),
);

/** What hides the hole. */
export const portrait = picture(
  box(-142, -146, 284, 300, yellow.deep, 18) +
    box(-142, -152, 284, 296, yellow.base, 18) +
    box(-118, -128, 236, 248, orange.base, 8) +
    times(12, (i) => at(0, 0, path('M-17 -116L0 0L17 -116Z', yellow.light), 1, i * 30)) +
    at(0, 4, bust('mother', 'smug', 170)) +
    halo(-112, 1.1) +
    box(-84, 112, 168, 44, red.dark, 10) +
    write(0, 132, '最爱的人', loud(34)),
);
const RIM =
  'M-150 20Q-176 -60 -128 -104Q-110 -164 -30 -156Q40 -184 96 -142Q160 -120 150 -40Q178 40 136 96Q120 160 30 150Q-50 176 -104 132Q-160 96 -150 20Z';
/**
 * One outline drawn twice, the second at 0.9 and 2 lower. Where the rim is 150 from the centre,
 * about 15 units of cream are left around the inside as a broken edge.
 */
export const hole = picture(path(RIM, cream.dark) + at(0, 2, path(RIM, ROLE.inside), 0.9));
const BROWN = walnut.base;
/**
 * The order makes the slice stick out of the toaster. Bread and face come first, and the red body,
 * from y -70 down, covers the bread's last 40 units and the cut edge of the head. The slot must
 * follow the body or it would be hidden.
 */
export const toast = picture(
  path('M-62 -96Q-86 -170 -30 -172H30Q86 -170 62 -96V-30H-62Z', walnut.light) +
    path('M-52 -100Q-72 -160 -28 -162H28Q72 -160 52 -100V-30H-52Z', cream.base) +
    at(0, -106, stained(bust('father', 'happy', 98), BROWN, 0.62)) +
    box(-90, -66, 180, 100, red.dark, 24) +
    box(-90, -70, 180, 96, red.base, 24) +
    box(-72, -68, 144, 13, red.deep, 6) +
    dot(58, 0, 12, yellow.base) +
    box(88, -52, 18, 26, ink.base, 5),
);
const leg = (x: number, y: number, turn: number): Svg => at(x, y, prop('poultry-leg', 84), 1, turn);
/**
 * The legs fan out from -24 to 40 degrees and are painted before the box, which then hides their
 * lower ends. The boy's line for clue 8 counts five of them, so the number has to stay.
 */
export const lunch = picture(
  leg(-66, -66, -24) +
    leg(-30, -88, -6) +
    leg(10, -94, 8) +
    leg(44, -82, 22) +
    leg(74, -58, 40) +
    box(-98, -46, 196, 76, teal.dark, 16) +
    box(-98, -50, 196, 72, teal.base, 16) +
    at(0, -12, path('M0 -8C5 -24 28 -22 26 -2C24 12 8 18 0 26C-8 18 -24 12 -26 -2C-28 -22 -5 -24 0 -8Z', white.light)),
);
export const sums = picture(
  at(
    0,
    0,
    box(-74, -50, 148, 104, blue.dark, 9) +
      box(-68, -50, 136, 94, white.light, 7) +
      write(-4, -22, '1+1=3', loud(38, blue.deep)) +
      write(-4, 20, '2+2=5', loud(38, blue.deep)) +
      at(58, -44, prop('ribbon', 46)),
    1,
    -5,
  ),
);
/**
 * Half of w to each side keeps the board centred: 124 runs from -62 to 62. The words come as a
 * finished drawing and not as a string, which lets the sash hand in its text already shrunk to
 * 0.84.
 */
const vote = (w: number, words: Svg, c: Ramp): Svg =>
  at(0, 0, box(-w / 2, -19, w, 42, c.dark, 8) + box(-w / 2, -22, w, 40, c.base, 8) + words, 1, -7);
/** In the arms of whoever needs comfort. */
export const hugged: Held = { art: at(16, 31, thingPicture('dog', { look: 'startled' }).svg(), 32 / 130), size: 118 };
const dog = at(0, 0, thingPicture('dog', { look: 'sits' }).svg(), 1.12);
/** He has been bought. */
export const voter = picture(dog + at(-6, -38, vote(124, write(0, -2, '选爸爸', loud(33)), blue)) + at(66, -104, prop('hot-dog', 60), 1, -20));
const me = write(0, -2, '选我', loud(33));
export const candidate = picture(dog + at(-6, -38, vote(96, me, green)));
/**
 * A bare drawing without picture around it, since it is sewn onto a figure's chest and not shown
 * by a Sprite.
 */
export const sash = at(0, -14, vote(66, at(0, 0, me, 0.84), red), 0.92);
/**
 * Planks are 112 wide and start every 120, so 8 units of the dark ground show as a gap. The
 * seventh is needed because the sixth ends at 312, short of the right edge at 400.
 */
export const board = picture(
  box(-400, 0, 800, 420, wood.dark) +
    times(7, (i) => box(-400 + i * 120, 30, 112, 390, wood.base, 6)) +
    box(-400, -30, 800, 52, walnut.base) +
    box(-400, -34, 800, 34, wood.light),
);

/** Gold, from edge to edge. */
export const drapes = flat(
  box(-400, -1000, 800, 1130, yellow.dark) +
    times(10, (i) => box(-400 + i * 80, -1000, 44, 1130, yellow.base) + box(-388 + i * 80, -1000, 14, 1130, yellow.light, 0, 'opacity=".7"')) +
    box(-400, 104, 800, 26, red.dark),
);
/**
 * The cords come first and run down to 44, behind a sign that starts at 24, so the joint stays
 * covered. They are part of the drawing and therefore swing with the sign in the Pendulum.
 */
export const award = picture(
  line('M-120 -600V44M120 -600V44', yellow.light, 7) +
    box(-212, 30, 424, 104, red.deep, 22) +
    box(-212, 24, 424, 100, red.base, 22) +
    times(9, (i) => dot(-184 + i * 46, 36, 6, yellow.light) + dot(-184 + i * 46, 112, 6, yellow.light)) +
    write(0, 75, '年度最爱大奖', loud(56, yellow.light)),
);
/** For the trophy; it stands on the stage. */
export const column = picture(
  box(-58, 0, 116, 20, white.light, 6) +
    box(-44, 18, 88, 214, white.base, 2) +
    [-26, -4, 18].map((x) => box(x, 26, 9, 198, white.dark, 4)).join('') +
    box(-58, 226, 116, 22, white.dark, 6),
);
const EGG = 'M0 -96Q58 -66 54 -6Q46 46 0 46Q-46 46 -54 -6Q-58 -66 0 -96Z';
/**
 * Shared by the whole egg and the broken one. Both sprites stand at the same point in the gala
 * room, so the foot stays where it is when the egg fades and the shell is shown.
 */
const stand = path('M-44 30H44L56 78H-56Z', red.dark) + box(-50, 26, 100, 14, yellow.dark, 7);
export const egg = picture(
  path(EGG, yellow.dark) + at(-4, -4, path(EGG, yellow.base), 0.9) + oval(-20, -44, 10, 22, white.light, 'opacity=".8"') + stand,
);
const SHELL = 'M-54 -14L-34 -36L-16 -12L4 -38L22 -14L40 -34L54 -10Q46 46 0 46Q-46 46 -54 -14Z';
export const shell = picture(
  at(0, -44, box(-46, -36, 92, 66, white.light, 6) + write(0, -8, '免作业', loud(28, red.dark)), 1, -8) +
    path(SHELL, yellow.dark) +
    at(-3, 2, path(SHELL, yellow.base), 0.9) +
    stand,
);
export const gavel = picture(
  at(
    0,
    0,
    line('M0 0V74', walnut.dark, 20) +
      line('M-3 0V70', wood.dark, 10) +
      box(-54, -34, 108, 56, walnut.base, 10) +
      box(-54, -34, 20, 56, yellow.base, 8) +
      box(34, -34, 20, 56, yellow.base, 8),
    1,
    32,
  ),
);
const fan = (x: number): Svg =>
  at(x, -84, line('M0 0V42', wood.dark, 6) + dot(0, -16, 27, blue.dark) + dot(0, -18, 26, blue.base) + write(0, -18, '爸', loud(32)));
/**
 * Duck and fan are joined before scaling, so the fan keeps its place beside the duck at each size:
 * its 46 becomes about 33 at 0.72.
 */
const duckling = (x: number, y: number, size: number): Svg => at(x, y, thingPicture('rubberDuck').svg() + fan(46), size);
export const ducks = picture(
  duckling(-106, -38, 0.72) +
    duckling(-30, -42, 0.72) +
    duckling(44, -38, 0.72) +
    duckling(-140, 0, 0.86) +
    duckling(-50, 4, 0.86) +
    duckling(40, 0, 0.86),
);
/**
 * A piece of a path without a start: it has to follow M4 -54, and it ends at (-4, 54). From there
 * the side string closes the area to the left or to the right, so both halves share exactly one
 * edge. The areas reach 60 sideways and 54 up and down, enough for a plate with a radius of 50.
 */
const CRACK = 'L-8 -22L12 -6L-10 14L8 30L-4 54';
/** A plate in two halves. */
const half = (side: string): Svg => cut(`M4 -54${CRACK}${side}`, dot(0, 0, 50, white.light) + dot(0, 0, 36, sky.base) + dot(0, 0, 29, white.light));
const brokenPlate = at(-9, 0, half('H-60V-54Z'), 1, -10) + at(9, 2, half('H60V-54Z'), 1, 12);
/** So many that he has tied a bow round them. */
export const plates = picture(
  oval(0, 28, 96, 14, ink.deep, 'opacity=".25"') +
    at(-56, 2, brokenPlate, 0.62, -24) +
    at(58, 4, brokenPlate, 0.62, 30) +
    at(0, -22, brokenPlate, 0.94) +
    at(0, 20, path('M0 0L-40 -20V20ZM0 0L40 -20V20Z', red.base) + dot(0, 0, 11, red.dark)),
);
export const trophy = picture(
  at(0, -70, prop('trophy', 190)) +
    at(0, 44, box(-66, -24, 132, 54, red.dark, 8) + box(-66, -28, 132, 52, red.base, 8) + write(0, -2, '妈妈', loud(46, yellow.light))),
);

/** The question itself, as large as whoever has to answer it. */
const card =
  box(-174, -112, 348, 222, red.deep, 20, 'opacity=".35"') +
  box(-174, -118, 348, 222, cream.light, 20) +
  box(-164, -108, 328, 202, 'none', 14, `stroke="${pink.base}" stroke-width="5"`);
/**
 * Father is on the left in blue and mother on the right in pink, as on the banner and in the two
 * nodes that the scene lays over this drawing. Swapping the actors here alone would put each face
 * under the other's node.
 */
export const question = picture(card + torn(box(-104, -26, 208, 52, red.dark, 16) + write(0, 0, '你更爱谁？', loud(36)), 'father', 'mother'));
/**
 * Has no card behind it. Boy left and girl right are also the sides on which they stand in the
 * closing scene.
 */
export const reversed = picture(torn(box(-118, -26, 236, 52, white.light, 16) + write(0, 0, '你们更爱谁？', loud(36, red.dark)), 'boy', 'girl'));
