/** A barber's shop of long ago, and what comes out of it. */
import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, grey, ink, cream, wood, walnut, red, orange, yellow, lime, green, mint, teal, sky, blue } = TONES;

/**
 * In these drawings y grows downwards, while nodes are placed with y growing upwards. The tiles
 * are 72 wide and high: lines run across from y -880 to -16 and down from x -360 to 360. The
 * upright ones reach y 300, but the dark panel is painted after them and hides all below 20.
 */
export const shop = flat(
  box(-380, -900, 760, 1900, mint.light) +
    times(13, (i) => line(`M-380 ${-880 + i * 72}H380`, mint.base, 3, 'opacity=".6"')) +
    times(11, (i) => line(`M${-360 + i * 72} -900V300`, mint.base, 3, 'opacity=".6"')) +
    box(-380, 20, 760, 1000, mint.dark) +
    box(-380, 20, 760, 16, white.light),
);
/**
 * Spreads n bulbs evenly round a circle of radius r, beginning at its right-hand point.
 */
const bulbs = (r: number, n: number): Svg =>
  times(n, (i) => {
    // The share i / n of a full turn is the angle. With r 171 and n 18 the bulbs are 20 degrees
    // apart; i = 0 gives (171, 0) and i = 9 gives (-171, 0).
    const [x, y] = [Math.cos((i / n) * Math.PI * 2) * r, Math.sin((i / n) * Math.PI * 2) * r];
    return dot(x, y, 22, yellow.light, 'opacity=".5"') + dot(x, y, 13, white.light);
  });
/**
 * The red rim lies between the radii 152 and 190, and the bulbs sit on its middle, 171. They come
 * last, since their glow of radius 22 reaches a little past the rim on both sides.
 */
export const mirror = flat(
  dot(0, 0, 196, walnut.dark) +
    dot(0, 0, 190, red.base) +
    dot(0, 0, 152, sky.light) +
    path('M-110 40L20 -146H80L-70 110Z', white.light, 'opacity=".45"') +
    bulbs(171, 18),
);
/**
 * Stays a bare Svg string because it is sewn onto a figure's bone and not shown as a sprite. The
 * stripes fan out: their tops are 8 apart and their feet 36, so the first runs from x -16 to -72
 * and the last ends at 88, on the edge of the hem. The collar is painted last and covers their
 * upper ends.
 */
export const cape: Svg =
  path('M-22 2Q0 12 22 2L58 34Q84 90 88 190H-88Q-84 90 -58 34Z', white.light) +
  times(5, (i) => path(`M${-16 + i * 8} 6L${-72 + i * 36} 188h16L${-12 + i * 8} 6Z`, sky.light)) +
  path('M-26 -2Q0 12 26 -2L28 12Q0 26 -28 12Z', red.base);
/**
 * Shares its outline with lostHeart, so that one can take the place of the other without a jump. A
 * change to this path belongs in both.
 */
export const heart = flat(
  path('M0 30Q-46 -2 -34 -26Q-18 -44 0 -20Q18 -44 34 -26Q46 -2 0 30Z', red.base) + path('M-24 -22q6 -10 16 -4', red.light, 'opacity=".9"'),
);
/**
 * Strip and pad of the plaster are drawn round their own zero and placed by a single call, so they
 * stay together.
 */
export const lostHeart = flat(
  path('M0 30Q-46 -2 -34 -26Q-18 -44 0 -20Q18 -44 34 -26Q46 -2 0 30Z', grey.base) +
    at(0, -4, box(-26, -8, 52, 16, cream.base, 8) + box(-8, -8, 16, 16, wood.light), 1, -32),
);
/**
 * Has the same disc as the cross, so both marks take up equal room.
 */
export const tick = flat(dot(0, 0, 21, green.base) + line('M-9 0L-2 8L10 -8', white.light, 7));
export const cross = flat(dot(0, 0, 21, red.base) + line('M-8 -8L8 8M8 -8L-8 8', white.light, 7));
/**
 * The dots are opaque; the fading comes from the clip that moves the puff.
 */
export const steam = flat(dot(0, 0, 26, white.light) + dot(26, 12, 18, white.light) + dot(-22, 12, 17, white.light));

// on heads: the crown is at (0, 0)
/** Still in its steamer: by itself it is a white cap. */
export const bun = picture(
  oval(0, 0, 92, 18, wood.dark) +
    path('M-68 2Q-84 -76 0 -82Q84 -76 68 2Q0 22 -68 2Z', white.light) +
    path('M-56 -2Q-62 -54 -12 -68Q-38 -36 -32 4Z', white.base) +
    path('M-92 0Q0 30 92 0V26Q0 56 -92 26Z', wood.light) +
    line('M-92 13Q0 43 92 13', wood.base, 5) +
    times(5, (i) => line(`M${-64 + i * 32} ${13 - (i - 2) ** 2 * 1.6}v22`, wood.dark, 5)),
);
/**
 * Belongs in front of the rock, which is placed before it in the customer's children. Just one of
 * the outer prongs is written out, and pair supplies the other.
 */
export const setting = picture(
  path('M-66 -8H66L44 34H-44Z', yellow.base) + pair(path('M46 -10L74 -44L66 6Z', yellow.light)) + path('M-10 -8L0 -26L10 -8Z', yellow.light),
);
/**
 * The spout ends at y -16 between x 66 and 96. The drop hangs below its middle, at x 80, with a
 * gap of 8.
 */
export const tap = picture(
  box(-18, -80, 36, 100, grey.light, 8) +
    path('M10 -74H66Q96 -74 96 -30V-16H66V-34H10Z', grey.base) +
    box(-52, -118, 104, 22, red.base, 11) +
    box(-8, -104, 16, 30, grey.dark) +
    box(-32, 8, 64, 18, grey.dark, 8) +
    path('M80 -8Q66 16 80 20Q94 16 80 -8Z', blue.base),
);
/**
 * T continues the curve by mirroring the last control point: (-70, -20) about (-60, -70) gives
 * (-50, -120), hence the smooth bend. The socket is painted last and hides where cable and bulb
 * meet.
 */
export const cable = picture(
  line('M0 0Q-70 -20 -60 -70T0 -110', ink.base, 10) + dot(0, -130, 28, yellow.light) + box(-11, -112, 22, 18, grey.base, 4),
);
/** A single one: several of them are a wall. */
export const brick = picture(
  path('M-96 -66L-62 -106H112L96 -66Z', orange.light) +
    times(3, (i) => oval(-34 + i * 48, -86, 15, 8, red.deep)) +
    path('M96 -66L112 -106V-34L96 12Z', red.deep) +
    box(-96, -66, 192, 78, red.dark, 6) +
    box(-96, -66, 192, 68, orange.dark, 6) +
    dot(-62, -40, 5, red.dark) +
    dot(-14, -18, 6, red.dark) +
    dot(38, -44, 4, red.dark) +
    dot(70, -20, 5, red.dark),
);
/**
 * The lighter shape repeats the upper corners of the red one, so the two must be changed together.
 * The head is even about y -40, with corners 64 above and below the tip.
 */
export const arrow = picture(path('M-96 -66H20V-104L104 -40L20 24V-14H-96Z', red.base) + path('M-96 -66H20V-104L32 -94V-54H-96Z', red.light));
/** Round, in its sauce and in a bowl: without that it is a mushroom. */
export const meatball = picture(
  oval(0, -2, 104, 20, white.base) +
    times(7, (i) => oval(-84 + i * 28, -8 - (i % 2) * 8, 24, 15, i % 2 ? green.base : lime.base)) +
    dot(0, -62, 66, walnut.base) +
    path('M-62 -72Q-52 -128 0 -128Q52 -128 62 -72Q54 -46 40 -62T12 -58T-16 -52T-42 -64T-62 -72Z', orange.deep) +
    times(5, (i) => box(-26 + i * 15, -104 + (i % 3) * 14, 10, 6, lime.base, 2)) +
    path('M-42 -88Q-34 -112 -8 -116Q-26 -100 -32 -82Z', white.light, 'opacity=".8"') +
    path('M-104 -2Q0 26 104 -2Q96 46 46 50H-46Q-96 46 -104 -2Z', white.light) +
    line('M-98 12Q0 40 98 12', blue.base, 6),
);
/**
 * Three barrels stand on one another, and the ovals at y -126 close the upper one, so they move
 * with its top edge. The nine ribs run from x -44 to 44 and stay within the middle barrel, which
 * is 96 wide.
 */
export const lens = picture(
  box(-58, -34, 116, 54, ink.base, 12) +
    box(-48, -84, 96, 54, ink.dark, 8) +
    box(-58, -126, 116, 46, ink.base, 10) +
    oval(0, -126, 58, 20, ink.deep) +
    oval(0, -126, 44, 14, blue.base) +
    oval(-14, -129, 14, 5, white.light) +
    times(9, (i) => line(`M${-44 + i * 11} -76V-40`, grey.dark, 3)) +
    box(-58, -28, 116, 8, red.base),
);
/**
 * The order makes the depth: water covers the feet of the posts, and planks cover their tops.
 * Planks are 25 wide at steps of 28, which leaves gaps of 3 between them.
 */
export const jetty = picture(
  times(4, (i) => box(-84 + i * 48, -30, 16, 46, walnut.dark, 5)) +
    // It stands in water, or it is only wood.
    path('M-112 10Q-98 -4 -84 6T-56 6T-28 6T0 6T28 6T56 6T84 6T112 10Q104 36 70 36H-70Q-104 36 -112 10Z', sky.base) +
    line('M-76 22q14 -8 28 0t28 0M14 22q14 -8 28 0t28 0', white.light, 5) +
    times(7, (i) => box(-100 + i * 28, -46, 25, 24, i % 2 ? wood.base : wood.light, 4)) +
    box(74, -84, 16, 60, walnut.base, 6) +
    line('M82 -66Q120 -20 116 30', cream.dark, 6),
);
/**
 * Each jet starts 18 further right and 9 higher than the one before, from (28, -54) to (82, -81),
 * and so follows the slanting edge of the shower head.
 */
export const shower = picture(
  line('M-10 16V-76Q-10 -116 40 -108', grey.base, 18) +
    path('M-4 -128Q50 -146 96 -96L14 -58Q-10 -96 -4 -128Z', grey.light) +
    times(4, (i) => line(`M${28 + i * 18} ${-54 - i * 9}l8 34M${34 + i * 18} ${-4 - i * 9}l6 24`, sky.base, 6)),
);
/**
 * The pupil sits 4 to the right of the white's centre, so the eye looks towards the snout.
 */
export const fishHead = picture(
  path('M-90 20V-74Q-20 -108 60 -66Q104 -40 110 -16Q60 26 -90 20Z', blue.light) +
    path('M-90 20Q-60 -20 -90 -74Q-70 -86 -50 -86Q-16 -30 -46 22Z', blue.base) +
    dot(46, -40, 16, white.light) +
    dot(50, -40, 8, ROLE.black) +
    line('M108 -16Q84 -18 74 -4', blue.deep, 6),
);
/**
 * The pale underside is painted over the lower edge of the cap. In the middle it spans y -8 to 18,
 * so it closes round the crown at 0.
 */
export const mushroom = picture(
  path('M-100 8Q-104 -92 0 -100Q104 -92 100 8Q0 -30 -100 8Z', red.base) +
    path('M-96 10Q0 -26 96 10Q0 26 -96 10Z', cream.base) +
    oval(-44, -48, 20, 15, white.light) +
    oval(22, -68, 22, 14, white.light) +
    oval(64, -28, 14, 12, white.light),
);
/**
 * A step of 1.047 is close to a sixth of a turn in radians. The six petals lie 15 from the centre
 * and have radius 11, so neighbours overlap and leave no gap.
 */
export const flower = picture(times(6, (i) => dot(Math.cos(i * 1.047) * 15, Math.sin(i * 1.047) * 15, 11, red.light)) + dot(0, 0, 9, yellow.base));
/**
 * The pale field is 20 smaller each way than the board, which leaves a frame of 10 all round.
 */
export const bill = flat(box(-150, -46, 300, 92, walnut.base, 16) + box(-140, -36, 280, 72, cream.light, 10) + pair(dot(126, 0, 6, yellow.dark)));
/**
 * Fifteen slats at steps of 66 fill exactly the height of 990. The words are written last, or the
 * slats would cross them.
 */
export const door = flat(
  box(-380, -900, 760, 990, grey.base) +
    times(15, (i) => box(-380, -900 + i * 66, 760, 10, grey.dark)) +
    write(0, -430, '明天再剪', { size: 110, fill: white.light }),
);
/**
 * As wide as the shop's wall. The lower strip begins at 62 and ends at 86, so it juts out 6 below
 * the white front.
 */
export const counter = picture(box(-380, 0, 760, 80, white.light) + box(-380, 0, 760, 14, teal.light) + box(-380, 62, 760, 24, white.dark));
