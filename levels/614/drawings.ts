/** The farmyard: everywhere is room for one, and the best bed of all stands empty. */

import { picture } from 'art';
import { mix, ROLE, SKIN, TONES } from 'art/palette';
import { at, box, chance, clip, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { cheeks, eyes, type Mood, mouth, snore } from 'art/things/tale-faces';
import { round } from 'art/things/tale-parts';
import * as piglet from './piglets';

/**
 * Short names for the tones; most drawings take `deep`, `dark`, `base` and `light` of one tone to
 * give a shape its edge, shade and shine.
 */
const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, pink, coral, violet, orange, teal } = TONES;

export const zz = picture(snore(0, 0));
/**
 * The light streak lies over the dark drop and keeps to its left side, as a reflection would.
 */
export const drop = picture(path('M0 -26Q20 4 12 14Q0 26 -12 14Q-20 4 0 -26Z', sky.dark) + path('M-2 -16Q10 4 4 12Q-8 16 -10 6Z', sky.light));
/** Large enough for a blanket. */
const mapleLeaf = (c: typeof red): Svg =>
  line('M0 24V42', c.deep, 5) +
  path('M0 -40L11 -20L25 -28L23 -7L42 -8L33 7L38 14L14 24L0 27L-14 24L-38 14L-33 7L-42 -8L-23 -7L-25 -28L-11 -20Z', c.base) +
  line('M0 24V-24M0 18L24 2M0 18L-24 2', c.dark, 3.4);
/**
 * The list of tones fixes the index: 0 is red, 1 orange, 2 yellow.
 */
export const leaves = [red, orange, yellow].map((c) => picture(mapleLeaf(c)));

// 0: it hangs from an apple tree
const apple = (x: number, y: number): Svg => dot(x, y, 11, red.dark) + dot(x - 1, y - 2, 9.5, red.base) + dot(x - 4, y - 5, 3, red.light);
/**
 * Centre x, centre y and radius of each ball of leaves. The tree reads the list three times, and
 * each pass is smaller and further up and to the left. The first entry gives radius 96 at (-40,
 * -330), then 86.4 at (-44, -338), then 48 at about (-63, -363).
 */
const crown = [
  [-40, -330, 96],
  [60, -350, 84],
  [130, -300, 62],
  [-10, -262, 74],
  [70, -274, 66],
  [-110, -270, 70],
] as const;
/**
 * Later parts cover earlier ones, so the three passes must each run over the whole crown. Drawn
 * ball by ball, the dark edge of one would cut across the light of its neighbour. The apples come
 * last, or the leaves would hide them.
 */
export const tree = picture(
  shadow(170) +
    path('M-24 -240H22Q18 -90 42 -10Q44 2 56 2H-56Q-44 2 -42 -10Q-22 -90 -24 -240Z', walnut.base) +
    path('M4 -240H22Q18 -90 42 -10Q44 2 56 2H8Q-2 -120 4 -240Z', walnut.dark) +
    line('M8 -196Q60 -214 138 -206', walnut.base, 17) +
    crown.map(([x, y, r]) => dot(x, y, r, orange.dark)).join('') +
    crown.map(([x, y, r]) => dot(x - 4, y - 8, r * 0.9, orange.base)).join('') +
    crown.map(([x, y, r]) => dot(x - r * 0.24, y - r * 0.34, r * 0.5, mix(orange.base, yellow.base, 0.5))).join('') +
    apple(20, -300) +
    apple(112, -282) +
    apple(-42, -250) +
    apple(76, -352) +
    apple(60, -246) +
    apple(-30, -356),
);
/**
 * The origin is at the seat. Both swing pictures move everything down by 150, which brings the
 * upper rope ends from -150 to 0.
 */
const ropes: Svg = line('M-46 -150L-42 0M46 -150L42 0', sand.deep, 6);
/**
 * The light board is 11 high and begins at -6, the dark one ends at 11; the 6 units left over
 * below are the front edge.
 */
const seat: Svg = box(-58, -4, 116, 15, wood.dark, 6) + box(-58, -6, 116, 11, wood.base, 6);
/**
 * Built from the same ropes and seat as `swinging`, with the same shift, so the swing stays in
 * place when a sleeper appears on it.
 */
export const swing = picture(at(0, 150, ropes + seat));
/** All four feet hang down. */
export const swinging = picture(
  at(
    0,
    150,
    [-34, 20].map((x) => at(x, -8, piglet.leg(34, pink.dark))).join('') +
      ropes +
      seat +
      at(0, 2, piglet.sleeper(), 0.78) +
      [-46, 6].map((x) => at(x, -8, piglet.leg(38), 0.8)).join(''),
  ),
);

// 1: a boat with a beak
export const ripples = picture(
  path('M-70 0Q-36 -12 0 -4T70 0Q60 24 0 24T-70 0Z', mix(sky.base, teal.base, 0.3)) + line('M-62 4Q-34 -8 0 0T62 4', white.light, 5, 'opacity=".8"'),
);
/**
 * Three ovals, 158, 148 and 144 in half width, leave a rim of each one below: bank, deep water,
 * bright water. The reeds come after them, so they stand in front of the water.
 */
export const pond = picture(
  oval(0, 4, 158, 56, mix(lime.dark, yellow.dark, 0.5)) +
    oval(0, 6, 148, 48, teal.base) +
    oval(0, 10, 144, 43, mix(sky.base, teal.base, 0.3)) +
    line('M60 28h50M-118 4h40M-70 34h30', white.light, 5, 'opacity=".7"') +
    line('M124 0V-50M136 4V-38M-136 8V-36', lime.deep, 5) +
    box(118, -66, 12, 30, walnut.base, 6) +
    box(130, -52, 12, 26, walnut.base, 6) +
    box(-142, -50, 12, 26, walnut.base, 6),
);
/**
 * Only the sleeper, without any water; the ripples are a picture of their own.
 */
export const rider = picture(at(0, 0, piglet.sleeper(), 0.66));

// 2: the largest egg has a snout
const shell = (x: number, y: number, turn = 0, c: string = cream.light): Svg =>
  at(x, y, path('M0 -27C14 -27 21 -8 21 5C21 18 12 25 0 25C-12 25 -21 18 -21 5C-21 -8 -14 -27 0 -27Z', cream.dark) + oval(-2, 0, 18, 22, c), 1, turn);
/**
 * Every stalk is written relative to `y`, so one number moves the whole tuft. With -22 the first
 * stalk runs from (-70, -22) to (-84, -34).
 */
const straw = (y: number): Svg =>
  line(
    `M-70 ${y}L-84 ${y - 12}M-50 ${y + 8}L-88 ${y + 12}M66 ${y}L86 ${y - 10}M56 ${y + 10}L88 ${y + 14}M-20 ${y + 16}L10 ${y + 4}M16 ${y + 18}L44 ${y + 4}M-52 ${y + 14}L-24 ${y + 2}`,
    yellow.light,
    5,
  );
/**
 * The nest is split into two layers, with the eggs painted between them. This one is the far rim
 * behind the eggs.
 */
const nestBack: Svg = oval(0, -34, 74, 22, sand.deep);
/**
 * The near wall, painted after the eggs, hides their lower halves, so they seem to lie in the nest
 * and not on it.
 */
const nestFront: Svg =
  path('M-78 -36Q-40 -14 0 -14T78 -36Q80 0 44 4H-44Q-80 0 -78 -36Z', sand.dark) +
  path('M-74 -30Q-40 -10 0 -10T74 -30Q72 -14 40 -8H-40Q-72 -14 -74 -30Z', sand.base) +
  straw(-22);
export const nest = picture(shadow(170) + nestBack + shell(-46, -44, -10) + shell(47, -43, 12) + nestFront);
/**
 * The two small eggs move outwards, from -46 to -58 and from 47 to 59, to make room for the large
 * one. Back and front are those of `nest`, so the nest itself does not change.
 */
export const bigEgg = picture(
  shadow(170) +
    nestBack +
    shell(-58, -44, -16) +
    shell(59, -43, 16) +
    at(0, -52, piglet.egg + at(0, -10, piglet.head('asleep'), 0.92), 0.82) +
    nestFront,
);

// 3: homework
const book: Svg =
  path('M-62 -8Q-30 -18 0 -6Q30 -18 62 -8V24Q30 14 0 26Q-30 14 -62 24Z', red.dark) +
  path('M-57 -12Q-28 -21 0 -9V20Q-28 8 -57 17Z', white.light) +
  path('M57 -12Q28 -21 0 -9V20Q28 8 57 17Z', white.base);
/**
 * `M` starts a new line and `q` counts from there: two lines of writing on each page. `pressed`
 * takes the bare book, without them.
 */
export const homework = picture(book + line('M-46 -4q16 -5 34 1M-46 5q16 -5 34 1M14 -4q16 -6 32 -2M14 5q16 -6 26 -2', grey.light, 4));
export const pressed = picture(book + at(0, 10, piglet.sleeper(), 0.86));

// 4: a quilt that bleats
const curls = (spots: readonly (readonly [number, number, number])[]): Svg =>
  spots.map(([x, y, r]) => dot(x + 2, y + 5, r, white.dark)).join('') + spots.map(([x, y, r]) => dot(x, y, r, white.light)).join('');
/**
 * Nine tufts form a ring, and the last and largest fills the hole in the middle. `curls` paints
 * all the shadows, 2 to the right and 5 down, before all the white, so a shadow cannot fall on the
 * tuft next to it.
 */
const fleece = curls([
  [-66, -30, 28],
  [-50, -62, 28],
  [-16, -80, 27],
  [22, -82, 27],
  [56, -64, 28],
  [72, -30, 27],
  [40, -26, 30],
  [-36, -26, 30],
  [2, -24, 30],
  [0, -50, 34],
]);
/**
 * `x` is the middle of the hoof. It begins at -18, behind the fleece that is painted later, and
 * ends at 2.
 */
const hoof = (x: number): Svg => box(x - 8, -18, 16, 20, walnut.dark, 5);
/**
 * The mood reaches only mouth and eyes; shape and curls are the same for each mood, so one head
 * can replace another on the same spot. The ears come first, so that the skull covers their roots.
 */
const sheepHead = (mood: Mood): Svg =>
  pair(at(28, -2, oval(13, 2, 16, 8, cream.dark) + oval(13, 1, 10, 4.4, pink.base), 1, 16)) +
  round((c) => path('M0 -30C22 -30 30 -14 30 4C30 24 18 36 0 36C-18 36 -30 24 -30 4C-30 -14 -22 -30 0 -30Z', c), cream) +
  curls([
    [-16, -28, 13],
    [2, -35, 15],
    [18, -27, 12],
  ]) +
  path('M-5 12H5Q4 17 0 18Q-4 17 -5 12Z', cream.deep) +
  mouth(mood, 20, 5) +
  eyes(mood, 13, -1, 7) +
  cheeks(20, 12, 6);
/**
 * Without a head, because the piglet has to be painted between body and head in `quilted`.
 */
const sheepBody: Svg = shadow(190) + hoof(-46) + hoof(-20) + hoof(34) + hoof(58) + fleece;
export const sheep = picture(sheepBody + at(-84, -66, sheepHead('calm')));
/**
 * Four extra curls over the lower edge of the piglet's head tuck it in. The sheep's head comes
 * after them, on the same spot as in `sheep`.
 */
export const quilted = picture(
  sheepBody +
    at(20, -72, piglet.head('asleep'), 0.86) +
    curls([
      [-24, -48, 20],
      [0, -36, 21],
      [28, -34, 22],
      [58, -46, 19],
    ]) +
    at(-84, -66, sheepHead('glad')),
);

// 5: lukewarm
const ashes: Svg =
  oval(0, 0, 88, 15, grey.deep) +
  oval(-4, -3, 74, 10, grey.base) +
  at(-56, -2, box(-26, -7, 52, 13, walnut.dark, 6), 1, 14) +
  at(56, -2, box(-26, -7, 52, 13, walnut.base, 6), 1, -12) +
  [-40, 40].map((x) => oval(x, -10, 18, 13, grey.dark)).join('');
/**
 * The belly alone, without its opening: `pot` paints the rim after it, `soup` before it.
 */
const kettle: Svg =
  path('M-64 -88Q0 -66 64 -88Q84 -50 52 -18Q0 -2 -52 -18Q-84 -50 -64 -88Z', ink.deep) +
  path('M-58 -80Q-34 -72 -16 -71Q-26 -40 -16 -14Q-38 -14 -50 -22Q-74 -50 -58 -80Z', ink.dark) +
  pair(line('M66 -74q18 4 12 22', ink.deep, 8));
/**
 * The inner oval is 60 by 14 in one of 72 by 20, which leaves 12 units of metal at the sides and
 * about 6 in front and behind.
 */
const rim = (inside: string): Svg => oval(0, -90, 72, 20, ink.base) + oval(0, -89, 60, 14, inside);
export const pot = picture(ashes + kettle + rim(ROLE.inside) + oval(0, -86, 52, 10, sand.dark) + oval(0, -84, 44, 7, yellow.light));
/**
 * The order is turned round against `pot`: opening, head, then belly, so the chin disappears into
 * the kettle. That also hides the near rim, which is why a line draws it again, from -90 at the
 * sides down to -78 in the middle. The trotters come last and hold on to it.
 */
export const soup = picture(
  ashes +
    rim(ROLE.inside) +
    at(0, -108, piglet.head('asleep'), 0.9) +
    kettle +
    line('M-68 -90Q0 -66 68 -90', ink.base, 10) +
    [-34, 34].map((x) => oval(x, -80, 11, 8, pink.dark) + oval(x - 1, -82, 9, 6, pink.base)).join(''),
);
/**
 * The board reaches from -66 to -20, so its middle is at -43, where the text stands.
 */
export const noFire = picture(
  box(-4, -20, 8, 74, wood.dark, 3) +
    box(-50, -64, 100, 50, wood.dark, 7) +
    box(-50, -66, 100, 46, cream.light, 7) +
    write(0, -43, '别点火', { size: 29, fill: red.dark }),
);

// 6: a dustpan with a blanket of straw
const broomHead: Svg =
  path('M-20 0H20L46 84Q0 98 -46 84Z', yellow.dark) +
  path('M-20 0H8L10 90Q-24 92 -46 84Z', yellow.base) +
  line('M-14 14L-30 80M0 14V86M14 14L30 80', sand.deep, 4) +
  box(-23, -10, 46, 18, red.base, 7);
/**
 * Handle first, head after it, so the red binding covers the joint. The light strip takes half of
 * the handle's width and makes it look round.
 */
const broom: Svg = box(-5, -130, 10, 126, wood.dark, 5) + box(-5, -130, 5, 126, wood.light, 3) + broomHead;
/**
 * `edge` is the colour of the inner surface; it lies on the darker outline, which remains visible
 * as the rim.
 */
const pan = (inside: Svg, edge: string): Svg =>
  box(52, -46, 60, 15, teal.dark, 7) +
  path('M-74 -4L-58 -62H54L62 -10Q62 4 48 4H-66Z', teal.dark) +
  path('M-66 -8L-52 -55H48L54 -12Z', edge) +
  inside;
export const dustpan = picture(shadow(170) + at(58, -76, broom, 0.94, 12) + at(-14, 0, pan('', mix(teal.base, teal.light, 0.5))));
/**
 * The broom, turned by 72, lies across the piglet as a blanket. Then the front lip of the pan is
 * painted once more, so that both seem to lie inside. It stands outside the shift of -14, so its
 * left end is written as -88 instead of -74.
 */
export const swept = picture(
  shadow(170) +
    at(-14, 0, pan('', mix(teal.base, teal.light, 0.5))) +
    at(-6, -12, flip(piglet.sleeper()), 0.84) +
    at(64, -56, broom, 0.84, 72) +
    path('M-88 2H32Q40 2 40 -4L38 -12H-86Z', teal.dark),
);

// 7: a sack between the teeth
const rake: Svg =
  shadow(60) +
  box(-6, -200, 12, 200, wood.dark, 5) +
  box(-6, -200, 6, 200, wood.light, 3) +
  box(-52, -212, 104, 14, grey.deep, 6) +
  times(6, (i) => line(`M${-45 + i * 18} -210v-26`, grey.deep, 7));
/**
 * One name for the tone of both sack and hammock, so they cannot end up in different cloth.
 */
const bag = sand;
/**
 * The rake's teeth stand at x -45 to 45 in steps of 18. The corners of the sack are at -44 and 44,
 * so it hangs from the outermost two.
 */
export const sack = picture(
  rake +
    path('M-44 -218Q0 -190 44 -218L50 -102Q0 -84 -50 -102Z', bag.deep) +
    path('M-40 -212Q0 -186 40 -212L45 -108Q0 -92 -45 -108Z', bag.dark) +
    line('M-30 -150Q0 -122 30 -150M-36 -124Q0 -98 36 -124', bag.deep, 5),
);
/**
 * Head and leg come before the cloth, which hides whatever should be inside. The opening starts at
 * -226 on both sides and dips to -148 in the middle; the head at -168 looks out over that dip.
 */
export const hammock = picture(
  rake +
    at(-4, -168, piglet.head('asleep'), 0.84, 8) +
    at(-40, -124, piglet.leg(44), 0.9, 38) +
    path('M-50 -226Q-62 -150 -50 -116Q-34 -78 4 -78Q48 -80 56 -120Q62 -160 50 -226Q44 -150 2 -148Q-38 -150 -50 -226Z', bag.deep) +
    path('M-49 -214Q-56 -150 -46 -120Q-32 -84 2 -85Q42 -86 50 -122Q55 -150 50 -208Q40 -142 2 -140Q-36 -142 -49 -214Z', bag.dark) +
    line('M-30 -118Q0 -98 32 -118', bag.deep, 5),
);

// 8: a mask for the eyes
export const maskArt: Svg = at(-2, -6, piglet.sleeper(), 0.8);
/**
 * `maskArt` stays plain markup that can be built into another drawing; this is the finished
 * picture of it.
 */
export const mask = picture(maskArt);

// 9: it has a string
const wheel = (x: number): Svg => dot(x, -17, 18, walnut.dark) + dot(x, -17, 12, yellow.base) + dot(x, -17, 4.4, walnut.dark);
/**
 * Shadow and far wall only. The passenger is painted after this and before `cartFront`, or it
 * would stand in front of the cart.
 */
const cartBack: Svg = shadow(160) + path('M-72 -70H72L66 -40H-66Z', red.deep);
/**
 * Wheels last, so that they cover the wall. Their centre is at -17 with a radius of 18, so they
 * reach the ground at 1.
 */
const cartFront: Svg =
  path('M-74 -58H74L66 -20H-66Z', red.dark) +
  path('M-74 -58H74L71 -46H-71Z', red.light) +
  path('M-70 -44H70L67 -28H-67Z', red.base) +
  wheel(-44) +
  wheel(44);
/**
 * Painted before the cart, so the end at x 68 disappears behind the front wall and looks tied on.
 */
const string: Svg = line('M68 -40Q84 -16 108 -18', sand.light, 5);
export const cart = picture(string + cartBack + cartFront);
export const carried = picture(string + cartBack + at(-8, -42, piglet.onItsBack, 0.86) + cartFront);

/** The best bed of all. */
const STY = 'M-92 0V-84Q-92 -112 -64 -112H64Q92 -112 92 -84V0Z';
/**
 * As wide as the doorway, from -92 to 92, and 2 units deeper; the clip cuts the surplus, so no gap
 * shows at the threshold.
 */
const strawBed: Svg =
  path('M-92 2V-30Q-60 -52 -20 -44Q30 -58 92 -34V2Z', yellow.dark) +
  path('M-92 2V-18Q-50 -42 0 -32Q50 -44 92 -22V2Z', yellow.base) +
  line('M-70 -24l20 -10M-30 -16l22 -8M14 -24l20 -10M50 -12l22 -8M-56 -6l24 -6M0 -4l22 -6', yellow.light, 5);
/**
 * Seven planks 28 wide at a step of 32 leave dark joints of 4. `STY` serves twice, as the frame
 * and as the clip for what lies inside. The filling covers the inner half of the stroke, so about
 * half of its width stays visible as the frame.
 */
const styArt: Svg =
  shadow(250) +
  box(-112, -140, 224, 142, wood.dark) +
  times(7, (i) => box(-110 + i * 32, -140, 28, 140, wood.base, 3)) +
  path(STY, wood.light, `stroke="${wood.deep}" stroke-width="9"`) +
  clip(
    path(STY, '#000'),
    box(-92, -112, 184, 114, mix(walnut.dark, orange.dark, 0.4)) + oval(0, -20, 90, 66, orange.base, 'opacity=".55"') + strawBed,
  ) +
  path('M-140 -130L-104 -196H104L140 -130Z', coral.dark) +
  path('M-140 -130L-104 -196H-20L-34 -130Z', coral.base) +
  times(4, (i) => line(`M${-100 + i * 66} -192L${-120 + i * 80} -134`, coral.deep, 4)) +
  box(-144, -138, 288, 14, coral.deep, 6) +
  box(-42, -172, 84, 44, wood.deep, 7) +
  box(-42, -174, 84, 40, cream.light, 7) +
  write(0, -154, '猪窝', { size: 31, fill: pink.deep });
export const sty = picture(styArt);
/** Seen from its doorstep: (0, 0) is the middle of the screen. */
const DOOR = 'M-326 700V-70Q-326 -196 -200 -196H200Q326 -196 326 -70V700Z';
/**
 * Built like the sty, only larger: planks of 80 at a step of 86 leave joints of 6, and `DOOR` is
 * both frame and clip. A change to that path therefore moves the opening and its straw together.
 */
export const inside = picture(
  box(-380, -260, 760, 1200, wood.dark) +
    times(9, (i) => box(-378 + i * 86, -260, 80, 1200, wood.base, 3)) +
    path(DOOR, wood.light, `stroke="${wood.deep}" stroke-width="22"`) +
    clip(
      path(DOOR, '#000'),
      box(-330, -200, 660, 900, mix(walnut.dark, orange.dark, 0.4)) +
        oval(0, 60, 330, 220, orange.base, 'opacity=".55"') +
        path('M-340 40Q-200 -70 -60 -20Q90 -84 210 -26Q300 -40 340 30V700H-340Z', yellow.dark) +
        path('M-340 78Q-190 -24 -30 22Q120 -36 340 66V700H-340Z', yellow.base) +
        line(
          'M-300 70l50 -26M-230 10l44 -18M196 4l46 22M262 60l42 14M-306 190l40 -20M270 200l44 -16M-300 380l40 -16M262 400l44 -20',
          yellow.light,
          12,
        ),
    ),
);
/**
 * The seams fan out from the ridge: the first runs from x -250 to -320, the third stays at 0, the
 * fifth runs from 250 to 320. The light board spans -378 to -270, which puts its middle, and the
 * text, at -324.
 */
export const roof = picture(
  path('M-420 -222L-330 -420H330L420 -222Z', coral.dark) +
    path('M-420 -222L-330 -420H-110L-150 -222Z', coral.base) +
    times(5, (i) => line(`M${-250 + i * 125} -410L${-320 + i * 160} -232`, coral.deep, 10)) +
    box(-420, -240, 840, 34, coral.deep, 12) +
    box(-118, -372, 236, 116, wood.deep, 18) +
    box(-118, -378, 236, 108, cream.light, 18) +
    write(0, -324, '猪窝', { size: 86, fill: pink.deep }),
);

/** 哼哼 has five little blankets over her arm. */
const blankets: Svg = [violet, teal, red, lime, sky]
  .map((c, i) =>
    path(
      `M${-30 + i * 3} ${i * 11}H${30 + i * 3}Q${35 + i * 3} ${i * 11 + 7} ${30 + i * 3} ${i * 11 + 15}H${-30 + i * 3}Q${-37 + i * 3} ${i * 11 + 7} ${-30 + i * 3} ${i * 11}Z`,
      i % 2 ? c.base : c.dark,
    ),
  )
  .join('');
/**
 * `mood` sets the face, and `art` brings the arms and what they carry. It is painted last, so it
 * lies over the apron. All poses share this body and stand with their feet at about 0.
 */
const mother = (mood: Mood, art: Svg): Svg =>
  shadow(120) +
  pair(oval(22, -5, 17, 9, pink.deep)) +
  round((c) => path('M-52 -4C-66 -60 -40 -104 0 -104C40 -104 66 -60 52 -4Q0 6 -52 -4Z', c), pink) +
  path('M-34 -90H34L44 -12Q0 0 -44 -12Z', white.light) +
  times(4, (i) => dot(-24 + i * 16, -30 + (i % 2) * 8, 4.4, coral.base)) +
  line('M-44 -64Q0 -54 44 -64', coral.base, 7) +
  at(0, -124, piglet.head(mood, ''), 1.16) +
  line('M-22 -166Q0 -178 22 -166', coral.base, 10) +
  pair(oval(13, -176, 14, 9, coral.base)) +
  dot(0, -174, 6, coral.dark) +
  art;
/**
 * Drawn for one side only; `giving` gets the other arm by `flip`, so a change here reaches both.
 */
const arm: Svg = line('M40 -72Q64 -62 62 -44', pink.dark, 20);
export const waiting = picture(
  mother('calm', line('M42 -76Q70 -70 74 -52', pink.base, 20) + at(70, -62, blankets, 0.72) + line('M-44 -74Q-60 -54 -42 -42', pink.dark, 18)),
);
export const giving = picture(mother('asleep', arm + at(70, -24, blankets, 0.72) + flip(arm)));
/** Five strokes make a 正: ten piglets, and one more. */
const tally: Svg =
  box(-66, -44, 132, 92, wood.deep, 9) +
  box(-66, -48, 132, 90, wood.base, 9) +
  box(-57, -39, 114, 72, ink.deep, 5) +
  write(0, -3, '正正一', { size: 32, fill: white.light });
/** One hoof goes from sleeper to sleeper, the other holds the slate. */
export const counting = picture(
  at(
    0,
    0,
    mother(
      'startled',
      line('M-42 -72Q-74 -84 -92 -122', pink.base, 20) + dot(-93, -124, 11, pink.deep) + at(26, -40, tally, 0.82) + oval(74, -30, 13, 10, pink.dark),
    ),
    1.35,
  ),
);

/** So many leaves that nobody sees what happens behind them. */
export const whirl = picture(
  (() => {
    // All leaves share one generator, and each takes its numbers in the order x, y, tone, size,
    // turn. One more call in between would move every leaf after it.
    const random = chance(614);
    // The plain box fills whatever the 210 leaves leave open. With numbers from 0 up to but not
    // including 1, the centres lie within 550 to each side and 1000 up and down, the sizes run
    // from 2.6 to 3.6, and the tone index stays between 0 and 3.
    return (
      box(-400, -1000, 800, 2000, orange.base, 260) +
      times(210, () =>
        at(
          random() * 1100 - 550,
          random() * 2000 - 1000,
          mapleLeaf([red, orange, coral, yellow][Math.floor(random() * 4)] ?? red),
          2.6 + random(),
          random() * 360,
        ),
      )
    );
  })(),
);

/** Five blankets for piglets make one for him; it hangs down from (0, 0). */
const QUILT = 'M-238 16Q-120 -26 0 -20T238 16Q270 170 262 322Q0 372 -262 322Q-270 170 -238 16Z';
/**
 * The shadow is the same outline, 14 lower. The strips are straight boxes and get their curved
 * edge from the clip alone; the white hem comes last and covers their upper ends.
 */
export const quilt = picture(
  path(QUILT, ROLE.shade, 'opacity=".22" transform="translate(0 14)"') +
    clip(
      path(QUILT, '#000'),
      [violet, teal, red, lime, sky]
        .map((c, i) => {
          // The strips begin at -270, -162, -54, 54 and 162. Each is 109 wide at a step of 108, so
          // neighbours overlap by 1 and no gap shows between them.
          const x = -270 + i * 108;
          // The second box is 9 narrower. Strips 0, 2 and 4 therefore keep a dark seam on the
          // right, while in 1 and 3 both boxes have the same tone. The dots alternate between 28
          // and 74 from the left edge.
          return (
            box(x, -40, 109, 420, i % 2 ? c.base : c.dark) +
            box(x, -40, 100, 420, c.base) +
            times(10, (k) => dot(x + 28 + (k % 2) * 46, 26 + k * 36, 9, white.light))
          );
        })
        .join(''),
    ) +
    path('M-240 22Q-120 -22 0 -16T240 22L236 -14Q120 -54 0 -50T-236 -14Z', white.dark) +
    path('M-240 14Q-120 -30 0 -24T240 14L236 -16Q120 -56 0 -52T-236 -16Z', white.light),
);
/** They stick out below it. */
const FOOT = 'M0 -40C30 -40 40 -14 35 10C32 40 20 54 0 54C-20 54 -32 40 -35 10C-40 -14 -30 -40 0 -40Z';
const skin = { base: SKIN.fair, dark: SKIN.tan };
/**
 * Index 1 is the toe that reaches highest, at -44; each step away from it lowers a toe by 4. The
 * radius falls by 1.3 per toe, from 13 to 7.8. The toes come before the foot, so that it covers
 * their roots.
 */
const sole: Svg =
  [-32, -15, 2, 18, 35]
    .map((x, i) => dot(x, -44 + Math.abs(i - 1) * 4, 13 - i * 1.3, skin.dark) + dot(x - 1, -46 + Math.abs(i - 1) * 4, 11.5 - i * 1.3, skin.base))
    .join('') +
  path(FOOT, skin.dark) +
  at(-2, -3, path(FOOT, skin.base), 0.94) +
  oval(0, -12, 22, 14, coral.light, 'opacity=".6"') +
  oval(0, 34, 16, 12, coral.light, 'opacity=".6"');
/**
 * `sole` has its big toe on the left. The flipped copy stands on the left side, so the two big
 * toes meet in the middle.
 */
export const soles = picture(at(-52, 0, flip(sole), 1, -10) + at(52, 0, sole, 1, 10));

/** All in bed: only the heads are to be seen, or somebody lies on top. */
export const dreaming = picture(piglet.head('asleep'));
export const onTop = picture(piglet.sleeper());
/** For a larger head. */
export const bigNightcap = picture(at(0, 0, piglet.nightcap, 1.3));

/** The barrow they came in. */
export const barrow = picture(
  line('M120 -20L212 -50', wood.dark, 14) +
    path('M-176 -46H156L136 26H-150Z', teal.deep) +
    path('M-176 -46H156L144 6H-162Z', teal.base) +
    path('M-180 -52H160L156 -36H-176Z', teal.light) +
    dot(-96, 26, 30, ink.deep) +
    dot(-96, 26, 17, grey.light) +
    dot(-96, 26, 6, ink.deep) +
    line('M92 20V60', wood.dark, 14),
);
/**
 * The far wall is a picture of its own, so something can be placed between it and `barrow`.
 */
export const barrowBack = picture(path('M-158 -66H138L156 6H-176Z', teal.deep));
/**
 * Names and moods are tied by position only, so both lists must keep the same order. The
 * controller gives `cross` to a piglet that a place refused and `startled` to one dropped on
 * nothing.
 */
export const [calm, glad, cross, startled] = (['calm', 'glad', 'cross', 'startled'] as const).map((mood) =>
  picture(at(0, 0, piglet.awake(mood), 0.74)),
);
