/** A bedroom that one mother has to herself, and whatever wants to get in. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, clip, dot, flip, line, oval, pair, path, STAR, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Apart from '#000' and 'none', the colours below come from these tones, picked by shade: deep,
 * dark, base or light. '#000' stands only in outlines handed to clip, where the shape matters and
 * the paint is not seen.
 */
const { white, grey, ink, cream, sand, wood, walnut, red, coral, pink, orange, yellow, lime, mint, teal, sky, blue, violet } = TONES;

// the sky behind the window
export const night = flat(
  box(-135, -155, 270, 310, ink.deep) +
    box(-135, -40, 270, 200, ink.dark) +
    times(14, (i) => dot(-115 + ((i * 67) % 230), -130 + ((i * 43) % 190), 2 + (i % 3), yellow.light)) +
    dot(38, -48, 66, yellow.light, 'opacity=".25"') +
    dot(38, -48, 52, yellow.light) +
    dot(22, -62, 10, sand.base) +
    dot(56, -34, 14, sand.base) +
    dot(40, -76, 6, sand.base),
);
/** He never gives up. */
export const flower = picture(
  line('M0 70Q-8 30 0 0', lime.deep, 7) + times(6, (i) => at(0, -4, oval(0, -17, 9, 14, coral.base), 1, i * 60)) + dot(0, -4, 9, yellow.base),
);

// the wall between window and cabinet, 190 wide and 330 high
const chick = (x: number, y: number, turn: number): Svg =>
  at(
    x,
    y,
    line('M-13 8C-20 -10 -4 -18 4 -14C18 -22 24 -6 14 0C20 14 2 22 -13 8Z', yellow.dark, 4) +
      line('M20 -8l9 3l-8 4M-2 14v9M6 14v9', orange.dark, 3.6) +
      dot(12, -9, 2.6, ink.deep),
    1,
    turn,
  );
const paperStar = (x: number, y: number, s: number): Svg => at(x, y, path(STAR, yellow.light), s);
/**
 * The sheet reaches from -96 to 96 and from -165 to 165 around its middle. The art is clipped to
 * that same rounded box, so a star close to the edge is cut off instead of spilling onto the wall.
 * PAPER in things.tsx repeats these edges and has to follow if the size changes.
 */
const panel = (colour: string, art: Svg): Svg => box(-96, -165, 192, 330, colour, 8) + clip(box(-96, -165, 192, 330, '#000', 8), art);
/**
 * Three rows of three. The first row stands at x -64, -6 and 52; the last is pushed 10 to the
 * right to break the grid. (i * 37) % 30 - 15 gives turns that look random but come out the same
 * at every start: -15, -8, -1, 6. The part above the dashed line stays bare, because the crack
 * hangs there.
 */
export const chicks = picture(
  panel(
    cream.base,
    times(9, (i) => chick(-64 + (i % 3) * 58 + (i > 5 ? 10 : 0), 14 + Math.floor(i / 3) * 50, ((i * 37) % 30) - 15)) +
      line('M-80 -8L84 -14', coral.base, 4, 'stroke-dasharray="9 9"'),
  ),
);
/**
 * Two stars to a row, eight rows from -146 to 141. Steps of 53 modulo 160 spread them sideways:
 * star 3 lands at 159 - 78 = 81. Unlike the chicks they fill the whole height, so they also show
 * around the crack or the hole.
 */
export const stars = picture(
  panel(
    violet.deep,
    times(16, (i) => paperStar(-78 + ((i * 53) % 160), -146 + Math.floor(i / 2) * 41, 0.2 + (i % 3) * 0.08)),
  ),
);
/**
 * x and y are the upper left corner, not the middle. The lighter face is 3 narrower and 4 less
 * high than the dark block, which leaves an edge on the right and below. Rows 28 apart with bricks
 * 26 high leave 2 for mortar.
 */
const brick = (x: number, y: number, w: number): Svg => box(x, y, w, 26, coral.dark, 4) + box(x, y, w - 3, 22, coral.base, 4);
/** Where the plaster has come off there is a wall behind it. */
const BARE = 'M-30 -34L2 -46L30 -30L40 2L28 36L-4 46L-34 30L-40 -6Z';
/** It is too narrow for a brick, not for a spoon. Its edges crumble: it is seen on stars as well as on chicks. */
export const crack = picture(
  path(BARE, sand.dark, `stroke="${sand.dark}" stroke-width="10" stroke-linejoin="round"`) +
    clip(
      path(BARE, '#000'),
      box(-42, -50, 84, 100, cream.deep) +
        times(12, (i) => brick(-62 + (i % 3) * 40 + (Math.floor(i / 3) % 2) * 20, -50 + Math.floor(i / 3) * 28, 36)),
    ) +
    path('M-18 -78L-4 -40L-12 -16L4 4L-8 30L8 78L4 32L14 4L0 -18L8 -44Z', ink.deep) +
    line('M4 -40L20 -50L28 -72M-8 -16L-34 -24M10 8L32 20M-4 32L-22 44L-24 66', ink.deep, 4),
);
/** Somebody digs from the other side. */
export const spoon = picture(
  line('M0 30V-26', grey.deep, 11) +
    line('M0 30V-26', grey.light, 7) +
    path('M0 -66Q20 -62 17 -42Q13 -22 0 -20Q-13 -22 -17 -42Q-20 -62 0 -66Z', grey.light, `stroke="${grey.deep}" stroke-width="3"`) +
    path('M-9 -50Q-8 -59 1 -60', 'none', `stroke="${white.light}" stroke-width="5" stroke-linecap="round"`),
);
const sticker = (turn: number): Svg =>
  at(0, 0, box(-58, -15, 116, 30, sand.dark, 15) + box(-56, -14, 112, 26, sand.light, 13) + box(-17, -14, 34, 26, white.light, 2), 1, turn);
/**
 * Five rows of three bricks, every second row shifted by 24. They start at -84 and the last row
 * runs down to 78, past the opening of 132 by 120, so the clip trims them and the wall seems to go
 * on behind it. Both plasters come after the clip and lie whole on top.
 */
export const patch = picture(
  clip(
    box(-66, -60, 132, 120, '#000', 18),
    box(-66, -60, 132, 120, cream.deep) +
      times(15, (i) => brick(-84 + (i % 3) * 52 + (Math.floor(i / 3) % 2) * 24, -60 + Math.floor(i / 3) * 28, 47)),
  ) +
    sticker(38) +
    sticker(-38),
);

// the door
/** Somebody stands behind it, on tiptoe. */
export const feet = picture(
  glow(box(-72, -15, 144, 17, yellow.light, 4)) + [-22, 16].map((x) => oval(x, -5, 17, 9, ink.deep) + box(x - 9, -16, 18, 10, ink.deep, 3)).join(''),
);
const bolt = (y: number): Svg =>
  box(-92, y - 13, 184, 26, grey.deep, 9) + box(-92, y - 13, 184, 17, grey.light, 8) + dot(-74, y, 6, ink.base) + dot(74, y, 6, ink.base);
export const bolts = picture(bolt(-250) + bolt(-190) + bolt(-130));

// the cabinet
export const cabinet = picture(
  box(-88, -82, 176, 164, walnut.dark, 10) +
    box(-76, -70, 152, 140, ink.deep, 6) +
    box(-76, 58, 152, 12, walnut.base) +
    box(-92, 78, 184, 14, walnut.base, 6),
);
/**
 * At 160 by 148 it is a little larger than the dark opening of cabinet, 152 by 140, and so hides
 * what is inside until it is faded out. 空 means empty: written on a drop, it tells beforehand what
 * the coin is needed for.
 */
export const leaf = picture(
  box(-80, -74, 160, 148, wood.dark, 8) +
    box(-74, -70, 144, 138, wood.base, 7) +
    dot(56, 0, 8, yellow.base) +
    path('M-8 -56Q30 -6 18 16Q8 32 -8 32Q-24 32 -34 16Q-46 -6 -8 -56Z', sky.base) +
    write(-8, 5, '空', { size: 40, fill: blue.deep }),
);

// the floor
const plank = (w: number): Svg => box(-w / 2, -13, w, 26, wood.deep, 5) + box(-w / 2, -14, w, 20, wood.light, 5) + dot(-w / 2 + 12, -4, 4, grey.deep);
/** 旺财's: a nose alone looks like an eye. */
const snout: Svg =
  path('M-44 22Q-50 -24 0 -28T44 22Z', orange.base) +
  path('M-32 24Q-40 -4 -14 -6Q0 -16 14 -6Q40 -4 32 24Z', cream.base) +
  path('M-9 12Q-9 32 0 32T9 12Z', coral.base) +
  line('M0 -4V8M-20 8Q-10 18 0 8Q10 18 20 8', ink.deep, 4) +
  oval(0, -10, 13, 9, ink.deep) +
  oval(-4, -13, 4, 2.5, white.light);
const paw = (x: number, y: number): Svg =>
  box(x - 17, y - 16, 34, 28, orange.base, 13) + line(`M${x - 6} ${y + 2}v8M${x + 6} ${y + 2}v8`, orange.deep, 3);
/** A nose has found the way. */
export const loose = picture(
  path('M-92 20L-76 -24H80L96 20Z', ink.deep) +
    at(4, -10, snout) +
    path('M-92 20L-88 8H92L96 20Q0 26 -92 20Z', wood.dark) +
    pair(paw(-62, 8)) +
    at(-10, -46, plank(186), 1, -17),
);
/**
 * Wide enough to cover the gap in loose: 128 to the left against 92, 130 to the right against 96.
 * The nails at the front are larger than those at the back, in keeping with the longer front edge.
 */
export const nailed = picture(
  path('M-128 34L-106 -34H108L130 34Z', coral.dark) +
    path('M-120 28L-101 -30H102L121 28Z', coral.base) +
    path('M-106 18L-92 -21H93L107 18Z', 'none', `stroke="${yellow.light}" stroke-width="5"`) +
    [-108, 110].map((x) => dot(x, 24, 7, grey.deep) + dot(x - 1, 22, 5, grey.light)).join('') +
    [-92, 93].map((x) => dot(x, -25, 6, grey.deep) + dot(x - 1, -27, 4, grey.light)).join(''),
);
/** It wanders about below the carpet. */
export const bump = picture(
  path('M-44 12Q-40 -22 -30 -40Q-18 -34 -14 -26H14Q18 -34 30 -40Q40 -22 44 12Q0 20 -44 12Z', coral.dark) +
    path('M-37 8Q-34 -18 -28 -31Q-18 -26 -15 -20H10Q16 -26 24 -31Q32 -18 34 6Q0 14 -37 8Z', coral.light) +
    at(0, 30, snout, 0.62),
);

// what eight coins can also buy
const set = (screen: Svg): Svg =>
  line('M-16 -118L-34 -150M14 -118L36 -146', ink.base, 5) +
  box(-76, -118, 152, 112, ink.deep, 16) +
  box(-66, -109, 112, 92, sky.base, 12) +
  clip(box(-66, -109, 112, 92, '#000', 12), screen) +
  dot(60, -84, 7, yellow.base) +
  dot(60, -60, 7, coral.base) +
  line('M-40 -6l-8 10M40 -6l8 10', ink.deep, 8);
/**
 * Drawn in the coordinates of set, whose screen runs from -66 to 46: its middle is -10, not 0, and
 * the pig is centred there. The green ground goes down to -10 while the screen ends at -17; the
 * clip in set takes off the rest.
 */
const pig: Svg =
  box(-66, -40, 112, 30, lime.base) +
  dot(-10, -60, 30, pink.base) +
  pair(path('M10 -86L28 -96L26 -74Z', pink.dark)) +
  oval(-10, -54, 13, 9, pink.dark) +
  dot(-15, -54, 3, pink.deep) +
  dot(-5, -54, 3, pink.deep) +
  dot(-20, -70, 4, ink.deep) +
  dot(0, -70, 4, ink.deep);
/**
 * The second head is the same circle moved by 22 and mirrored: its centre goes from -30 to -8 and
 * then to 8. Two heads of radius 22 with centres 38 apart overlap by 6, which makes the kiss. The
 * heart comes after them so that it lies on top, at the middle of the screen.
 */
const kiss: Svg =
  box(-66, -110, 112, 96, violet.deep) +
  times(9, (i) => line(`M${-62 + i * 14} ${-104 + (i % 3) * 24}l-5 15`, sky.base, 3)) +
  dot(-30, -54, 22, sand.base) +
  path('M-54 -50Q-56 -82 -28 -80Q-12 -78 -12 -66Q-40 -70 -54 -50Z', ink.deep) +
  flip(at(22, 0, dot(-30, -54, 22, sand.light) + path('M-54 -30Q-60 -84 -28 -82Q-12 -80 -12 -66Q-40 -70 -44 -30Z', red.base))) +
  path('M-10 -84c-12 -14 -22 0 0 12c22 -12 12 -26 0 -12Z', red.base) +
  box(-60, -32, 48, 24, blue.base, 9) +
  box(-6, -32, 48, 24, coral.base, 9);
/**
 * Both states share set, so a coin changes the programme while aerial, frame and knobs stay where
 * they are.
 */
export const cartoon = picture(shadow(150) + set(pig));
export const romance = picture(shadow(150) + set(kiss));

/** With real steam. */
export const footBath = picture(
  shadow(190) +
    path('M-84 -54Q0 -30 84 -54L66 2Q0 14 -66 2Z', teal.dark) +
    path('M-80 -50Q0 -28 40 -44L30 4Q-20 8 -64 -2Z', teal.base) +
    oval(0, -55, 84, 20, teal.light) +
    oval(0, -53, 74, 15, sky.light) +
    [-34, 6, 42].map((x, i) => line(`M${x} ${-72 - (i % 2) * 8}q10 -14 0 -27t0 -24`, white.light, 6, 'opacity=".85"')).join('') +
    at(-30, -56, oval(0, 0, 17, 9, yellow.base) + dot(12, -9, 9, yellow.base) + path('M20 -11l10 3l-9 4Z', orange.dark)),
);
/**
 * A dark outline with a smaller light shape on it. Callers here draw it at 0, 0 and move it with
 * at, so that scaling works about its own middle: oldPillow squashes it by 0.42, which brings
 * corners at 22 down to about 9.
 */
const soft = (x: number, y: number, c: typeof white): Svg =>
  path(
    `M${x - 66} ${y + 22}Q${x - 78} ${y - 22} ${x - 56} ${y - 22}Q${x} ${y - 32} ${x + 56} ${y - 22}Q${x + 78} ${y - 22} ${x + 66} ${y + 22}Q${x} ${y + 32} ${x - 66} ${y + 22}Z`,
    c.dark,
  ) +
  path(
    `M${x - 60} ${y + 16}Q${x - 72} ${y - 18} ${x - 52} ${y - 18}Q${x} ${y - 27} ${x + 50} ${y - 18}Q${x + 68} ${y - 18} ${x + 58} ${y + 14}Q${x} ${y + 24} ${x - 60} ${y + 16}Z`,
    c.light,
  );
/** Flat since the wedding. */
export const oldPillow = picture(at(0, -10, soft(0, 0, grey), [1, 0.42]) + line('M-30 -10l14 5M16 -14l16 4', grey.dark, 4));
/**
 * Each is drawn over the one before, 37 higher, a little smaller, and 5 to the left or right in
 * turn: the first at y -22 with scale 0.98, the last at -170 with 0.78. Five is also the number
 * she names in her line about them.
 */
export const pillows = picture(
  [white, pink, mint, yellow, sky].map((c, i) => at((i % 2) * 10 - 5, -22 - i * 37, soft(0, 0, c), 0.98 - i * 0.05)).join(''),
);
export const apron = picture(
  line('M-30 14Q0 -20 30 14', wood.dark, 7) +
    line('M0 -4V-18Q10 -26 4 -32', grey.deep, 5) +
    path('M-26 14H26L34 56Q52 70 52 150H-52Q-52 70 -34 56Z', grey.dark) +
    path('M-22 18H18L24 60Q40 76 38 146H-48Q-48 72 -30 58Z', grey.base) +
    dot(-20, 90, 13, red.dark) +
    dot(14, 112, 9, orange.dark) +
    dot(-4, 62, 7, lime.deep) +
    dot(-32, 126, 8, yellow.dark),
);
/**
 * The pink belongs together with inSilk, which takes this garment off the wall and dyes her
 * costume pink: change one and the other no longer matches. Later shapes cover earlier ones, so
 * the collar and the violet mask with its closed eyes have to follow the silk.
 */
export const silk = picture(
  line('M-34 14Q0 -20 34 14', wood.dark, 7) +
    line('M0 -4V-18Q10 -26 4 -32', grey.deep, 5) +
    path('M-34 12L-74 44L-58 88L-42 74V150H42V74L58 88L74 44L34 12L0 34Z', pink.dark) +
    path('M-32 16L-68 46L-56 78L-38 66V145H20V66L10 30L0 40Z', pink.light) +
    line('M0 42V146', pink.deep, 4) +
    path('M-34 12L0 44L34 12L22 8L0 26L-22 8Z', white.light) +
    at(
      0,
      106,
      path('M-40 -10Q0 -24 40 -10Q40 14 16 14Q4 12 0 2Q-4 12 -16 14Q-40 14 -40 -10Z', violet.dark) +
        line('M-28 0q8 7 16 0M12 0q8 7 16 0', white.light, 4),
    ),
);
/** The family chat, in three of them. */
export const packed = picture(
  line('M-8 -62V-10Q-8 14 24 16', blue.dark, 46) +
    line('M-9 -60V-10Q-9 12 22 14', blue.base, 37) +
    box(-33, -82, 49, 26, white.light, 8) +
    line('M-28 -34h38M-28 -18h40', white.light, 7),
);

// the bed
export const headboard = picture(
  shadow(440) +
    path('M-214 10V-210Q-214 -262 -160 -262Q0 -310 160 -262Q214 -262 214 -210V10Z', walnut.dark) +
    path('M-194 10V-202Q-194 -242 -150 -242Q0 -286 150 -242Q194 -242 194 -202V10Z', walnut.base) +
    path('M-170 0V-190Q-170 -218 -136 -220Q0 -258 136 -220Q170 -218 170 -190V0Z', coral.dark) +
    path('M-164 0V-188Q-164 -212 -132 -214Q0 -250 96 -226Q60 -100 90 0Z', coral.base) +
    times(9, (i) => dot(-120 + (i % 3) * 120, -180 + Math.floor(i / 3) * 62, 6, coral.deep)),
);
/** From above, as wide as the night is long. */
export const bed = picture(
  box(-350, -470, 700, 1100, walnut.dark, 46) +
    box(-334, -454, 668, 1070, walnut.base, 40) +
    box(-316, -400, 632, 1010, white.base, 34) +
    soft3() +
    box(-316, 260, 632, 350, blue.dark, 30) +
    path('M-316 270Q0 238 316 270V330Q0 300 -316 330Z', white.light),
);
/**
 * This has to remain a function declaration: bed is built further up while the module loads, and
 * can call it there only because declarations are hoisted. An arrow function in a const would
 * throw.
 */
function soft3(): Svg {
  return [-200, 0, 200].map((x) => at(x, -330, soft(0, 0, white), 1.32)).join('');
}
/**
 * The dash and the exclamation mark are one line drawn twice, 70 wide in ink and then 34 wide in
 * yellow, which leaves a rim of 18 on either side. The v1 at the end is a line of length 1 whose
 * thick stroke makes the dot.
 */
export const cry = flat(
  at(0, 0, line('M-30 0H170M262 -90L248 30M240 84v1', ink.deep, 70) + line('M-30 0H170M262 -90L248 30M240 84v1', yellow.base, 34)) +
    write(-190, 0, '妈', { size: 250, fill: yellow.base, rim: ink.deep, rimWidth: 38 }),
);

/** Cut open from roof to cellar; (0, 0) is the middle of the screen. */
export const house = flat(
  box(-360, -980, 720, 1400, ink.deep) +
    times(34, (i) => dot(-350 + ((i * 97) % 700), -960 + ((i * 61) % 560), 2.4 + (i % 3), yellow.light, 'opacity=".8"')) +
    dot(262, -520, 92, yellow.light, 'opacity=".16"') +
    dot(262, -520, 66, yellow.light) +
    dot(242, -536, 13, sand.base) +
    dot(284, -500, 18, sand.base) +
    // earth, and a tunnel in it
    box(-360, 130, 720, 900, walnut.deep) +
    box(-360, 130, 720, 26, lime.deep) +
    path('M-330 370Q-350 220 -200 216Q0 196 200 216Q350 220 330 370Z', ink.deep) +
    times(16, (i) => oval(-330 + ((i * 89) % 660), 420 + ((i * 47) % 240), 17, 11, walnut.dark)) +
    // attic, room, corridor
    path('M-262 -340L-10 -600L380 -340Z', coral.dark) +
    path('M-204 -346L-10 -556L310 -346Z', blue.deep) +
    box(-232, -346, 600, 490, coral.dark) +
    box(-214, -330, 428, 460, violet.base) +
    times(24, (i) => paperStar(-190 + (i % 6) * 76, -300 + Math.floor(i / 6) * 80, 0.17)) +
    dot(0, -110, 230, yellow.light, 'opacity=".22"') +
    dot(0, -90, 160, yellow.light, 'opacity=".25"') +
    box(-214, 112, 428, 20, wood.base) +
    box(232, -330, 130, 460, blue.deep) +
    box(232, 112, 130, 20, walnut.base),
);
/**
 * Turned about its own middle, with a nail 11 from either end, whereas plank has one on the left
 * only. barred has three angles for its three upright boards, so the 90 after ?? is there for the
 * type alone.
 */
const board = (x: number, y: number, w: number, turn: number): Svg =>
  at(
    x,
    y,
    box(-w / 2, -12, w, 25, wood.deep, 5) +
      box(-w / 2, -13, w, 20, wood.light, 5) +
      dot(-w / 2 + 11, -3, 4, grey.deep) +
      dot(w / 2 - 11, -3, 4, grey.deep),
    1,
    turn,
  );
/** What keeps them out: boards on the left, bolts on the right, nails below, plaster above. */
export const barred = picture(
  [-220, -150, -80].map((y, i) => board(-218, y, 96, [78, 98, 84][i] ?? 90)).join('') +
    [-200, -130, -60].map((y) => box(204, y, 44, 26, grey.deep, 7) + box(204, y, 44, 18, grey.light, 7)).join('') +
    at(0, -338, sticker(24) + sticker(-24), 0.8) +
    board(-90, 140, 190, 3) +
    board(90, 142, 190, -3),
);

/** Not a drop in it. */
export const glass: Held = {
  art:
    path('M7 2H25L22 31H10Z', white.light, `stroke="${blue.deep}" stroke-width="2.4" stroke-linejoin="round"`) + line('M12 7l1.4 17', sky.base, 2.4),
  size: 110,
  grip: [16, 20],
};
