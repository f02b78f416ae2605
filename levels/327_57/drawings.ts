/** A king's table in the forest, and all that makes greens bearable. */
import { picture } from 'art';
import { glow } from 'art/light';
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, coral, orange, lime, green, sky, yellow, grey, red, walnut, wood, sand, pink, ink } = TONES;

/** Crooked, with a branch that bears a fridge. */
export const tree = picture(
  line('M-44 20C-10 -160 -70 -300 -30 -620', walnut.base, 96) +
    line('M-40 -150Q30 -128 104 -138', walnut.base, 34) +
    line('M-60 -60q16 -50 4 -110M-30 -260q-14 -60 0 -120', walnut.dark, 8) +
    dot(0, -640, 130, green.dark) +
    dot(110, -690, 110, green.base),
);
/** The same from the other side, with a round front door. */
export const hollow = picture(
  flip(
    line('M-44 20C-10 -160 -70 -300 -30 -620', walnut.base, 150) +
      line('M-96 -60q16 -50 4 -110', walnut.dark, 8) +
      dot(0, -640, 130, green.dark) +
      dot(110, -690, 110, green.base),
  ),
);
/**
 * The halo reaches 78 from the middle and the dark opening 58. Closed, the door of radius 60
 * covers the opening and leaves an 18 wide rim of light.
 */
export const doorway = picture(
  glow(dot(0, 0, 78, pink.light, 'opacity=".5"')) + dot(0, 0, 58, ROLE.inside) + glow(dot(0, 8, 40, pink.base, 'opacity=".35"')),
);
/**
 * Drawn around (0, 0) like the doorway, because the scene puts both at the same point.
 */
export const door = picture(
  dot(0, 0, 60, wood.dark) +
    dot(0, 0, 50, wood.base) +
    line('M-18 -44V44M18 -44V44', wood.dark, 5) +
    path('M0 18C-30 -4 -14 -24 0 -8C14 -24 30 -4 0 18Z', pink.dark) +
    dot(38, 4, 7, yellow.base),
);
/**
 * It starts at (0, 0), where the scene hangs it on the fridge, and the box covers its far end at
 * (-60, -30) as the plug.
 */
export const cable = picture(line('M0 0C-20 20 -50 10 -60 -30', ink.base, 7) + box(-72, -46, 24, 20, ink.dark, 6));
/**
 * A quadratic curve goes only halfway to its control point: the ends are at -30, the middle at 30.
 * Here y grows downwards, in the scene upwards, which is why the inner lanterns there hang lower
 * than the outer ones.
 */
export const string = picture(line('M-320 -30Q0 90 320 -30', walnut.dark, 6));

/**
 * Seen from the front, the cloth widens from 268 to 322 on either side, so each stripe is 41 wide
 * at the top and 50 at the bottom. The first runs from -268 to -322, the last ends at 265 above
 * and 322 below. The hem goes back from 326 in eight scallops of 81.5, which makes 652, the whole
 * width. The wooden edge comes last and hides the seam between top and hem.
 */
export const table = picture(
  path('M-268 -6H268L322 176H-322Z', white.light) +
    times(7, (i) => path(`M${-268 + i * 82} -6h41L${-322 + i * 99 + 50} 176h-50Z`, coral.light)) +
    path('M-276 30H276L282 52H-282ZM-292 92H292L299 118H-299Z', coral.base, 'opacity=".4"') +
    path(`M-326 174H326V244${Array.from({ length: 8 }, () => 'q-40.7 34 -81.5 0').join('')}Z`, white.light) +
    times(8, (i) => path(`M${-326 + i * 81.5} 174h40.7V${260}q-22 2 -40.7 -16Z`, coral.base)) +
    box(-330, 166, 660, 16, wood.base, 8),
);
/** Who has bet on the greens. */
const watching = (x: number): Svg => at(x, 0, pair(dot(15, 0, 14, white.light) + dot(13, 1, 7, ROLE.black)));
/**
 * The scene draws this before the table and 262 lower, so the hem covers the upper edge of the
 * dark and the eyes look out just beneath it. At 306 to either side it stays narrower than the
 * cloth.
 */
export const below = picture(
  box(-306, -34, 612, 74, ROLE.inside, 20) +
    watching(-190) +
    watching(10) +
    watching(180) +
    line('M266 22c-26 6 -26 -22 -8 -22s16 20 -4 22s-22 -30 4 -40', pink.base, 9),
);

/** What can be put on greens; their middle is at (0, 0). */
const sugarCube = (x: number, y: number): Svg =>
  at(x, y, path('M0 -26L28 -12L0 2L-28 -12Z', white.light) + path('M-28 -12L0 2V34L-28 20Z', white.dark) + path('M28 -12L0 2V34L28 20Z', sky.light));
/**
 * The bumps alternate between 10 below and 10 above the middle. The 1 is the scale, which has to
 * be given before the turn.
 */
const gourd = (turn: number): Svg =>
  at(
    0,
    0,
    path('M-56 0C-50 -30 -20 -26 0 -28S50 -30 62 -4C50 26 20 24 0 26S-50 28 -56 0Z', green.base) +
      times(5, (i) => dot(-34 + i * 18, i % 2 ? -10 : 10, 6, lime.base)) +
      line('M-56 0L-72 -10', green.dark, 8),
    1,
    turn,
  );
/**
 * Each pair is the middle of a box of 46 by 36. The upper one reaches down to 4 and the lower ones
 * begin at -2, so it has to be drawn last to lie on them.
 */
const cubes: Svg = [
  [-26, 16],
  [26, 16],
  [0, -14],
]
  .map(([x = 0, y = 0]) => box(x - 23, y - 18, 46, 36, walnut.dark, 7) + box(x - 15, y - 12, 20, 6, walnut.base, 3))
  .join('');
/**
 * The t repeats the bend mirrored, which makes a wave from -42 up to -94. On the plate it is
 * scaled by 0.72 and raised by 22, so it ends at about -90, as high as a topping may be.
 */
const smell: Svg = [-26, 0, 26].map((x) => line(`M${x} -42q12 -14 0 -26t0 -26`, lime.base, 7)).join('');
/**
 * Only the tube is tilted by 12; the tablet is added outside that group and keeps its own place.
 */
const tube: Svg =
  at(
    0,
    0,
    box(-24, -50, 48, 96, sky.base, 12) +
      box(-27, -62, 54, 24, orange.base, 9) +
      box(-24, -20, 48, 40, white.light) +
      write(0, 0, '泡', { size: 32, fill: sky.deep }),
    1,
    12,
  ) +
  dot(44, 34, 17, white.light) +
  dot(44, 34, 10, orange.light);
const shaker: Svg =
  path('M-30 -24H30L38 54Q0 66 -38 54Z', sky.light) +
  path('M-30 -24Q-28 -60 0 -60T30 -24Z', grey.base) +
  pair(dot(12, -42, 4, ROLE.black)) +
  write(0, 20, '盐', { size: 38, fill: ink.base });
const runners: Svg = at(-14, -14, prop('running-shoe', 104), 1, -6) + at(18, 20, prop('running-shoe', 104), 1, -6);

/**
 * The keys are shared names: the scene names its sprites after them, and Item in tastes.ts is made
 * from them. A new one needs a place in the scene, a topping, a taste and a mood of the cook as
 * well.
 */
export const items = {
  iceCream: picture(prop('soft-ice-cream', 104)),
  sugar: picture(sugarCube(-18, 12) + sugarCube(22, 14) + sugarCube(0, -22)),
  lemon: picture(prop('lemon', 104)),
  bitterMelon: picture(gourd(-24)),
  salt: picture(shaker),
  stinkyTofu: picture(cubes + smell),
  chili: picture(prop('hot-pepper', 108)),
  dietPill: picture(tube),
  shoes: picture(runners),
};

/** What stands on the greens then, above the plate's middle. None is higher than 90, or the plate behind it looks served, too. */
const fluff = (colours: readonly string[]): Svg =>
  [
    [-34, -30, 24],
    [0, -46, 32],
    [34, -30, 24],
    [-16, -66, 22],
    [18, -70, 20],
  ]
    .map(([x = 0, y = 0, r = 0], i) => dot(x, y, r, colours[i % colours.length] ?? white.light))
    .join('');
/** White things stand before white coats and a white napkin. */
const snowy = (d: string): Svg => path(d, white.light, `stroke="${sky.base}" stroke-width="6" stroke-linejoin="round"`);
/**
 * One for each item but the shoes, under the same keys, from which the scene builds the served
 * dishes. Everything rises from y 0 into negative numbers. The lemon's rays, for example, reach
 * -44 - 58 * 0.8, about -90.
 */
export const toppings = {
  iceCream: picture(
    snowy('M-56 -14Q-50 -66 -6 -82Q10 -90 8 -72Q50 -60 58 -14Q40 0 28 -14Q12 4 0 -14Q-18 4 -30 -14Q-44 0 -56 -14Z') +
      at(-10, -54, box(-8, -30, 16, 54, wood.base, 3), 1, -14),
  ),
  sugar: picture(fluff([pink.base, pink.light])),
  lemon: picture(
    at(
      0,
      -44,
      times(12, (i) => at(0, 0, path('M-5 -40L0 -58L5 -40Z', yellow.base), 1, i * 30)) +
        dot(0, 0, 40, yellow.base) +
        dot(0, 0, 32, yellow.light) +
        times(6, (i) => at(0, 0, path('M0 -4L-10 -26Q0 -32 10 -26Z', yellow.dark), 1, i * 60)),
      0.8,
    ),
  ),
  bitterMelon: picture(
    path('M-46 -16L-52 -70L-26 -46L0 -84L26 -46L52 -70L46 -16Q0 0 -46 -16Z', green.base) +
      [-30, 0, 30].map((x) => dot(x, -28, 7, lime.light)).join(''),
  ),
  salt: picture(
    snowy('M-60 -12L-10 -54Q0 -62 10 -54L60 -12Q0 6 -60 -12Z') + line('M0 -56V-90', walnut.base, 5) + path('M2 -90L34 -79L2 -68Z', red.base),
  ),
  stinkyTofu: picture(at(0, -26, cubes, 0.72) + at(0, -22, smell, 0.72)),
  chili: picture(
    at(-10, -46, prop('hot-pepper', 84)) +
      glow(
        path('M24 -16C4 -44 30 -58 26 -92C56 -72 66 -38 48 -16Z', orange.base) +
          path('M32 -16C24 -34 38 -42 38 -60C50 -46 52 -28 44 -16Z', yellow.base),
      ),
  ),
  dietPill: picture(fluff([sky.light, white.light]) + dot(-50, -70, 9, sky.light) + dot(48, -76, 12, sky.light)),
};

/** What is left of the meadow. */
export const bald = picture(
  [
    [-220, 40, 150, 40],
    [150, 10, 170, 46],
    [0, 150, 260, 60],
    [-250, 210, 120, 36],
    [240, 240, 130, 40],
  ]
    .map(([x = 0, y = 0, rx = 0, ry = 0]) => oval(x, y, rx, ry, sand.dark) + oval(x - 8, y - 6, rx * 0.8, ry * 0.7, sand.base))
    .join('') +
    [
      [-120, 60],
      [90, 60],
      [-60, 190],
      [190, 150],
      [-290, 130],
    ]
      .map(([x = 0, y = 0]) => line(`M${x} ${y}l-5 -14M${x + 9} ${y}l3 -12`, green.dark, 6))
      .join(''),
);
/**
 * Seven petals 51.4 degrees apart make 359.8, near enough to a full turn. The yellow middle comes
 * last, as it covers their inner ends.
 */
export const lastFlower = picture(
  line('M0 0Q8 -30 0 -64', green.base, 8) + times(7, (i) => at(0, -74, oval(0, -15, 8, 13, white.light), 1, i * 51.4)) + dot(0, -74, 10, yellow.base),
);
export const cross = picture(pair(line('M6 -18Q8 -6 20 -6M6 18Q8 6 20 6', red.base, 7)));
export const cutlery = picture(
  line('M-50 40V-20M-60 -40V-24Q-50 -12 -40 -24V-40M-50 -40V-20', grey.light, 7) +
    line('M50 40V0', walnut.base, 10) +
    path('M44 0V-44Q60 -30 56 0Z', grey.light),
);

/**
 * Drawn twice, plain and then dashed, for the stripes. Dashes are 14 long and gaps 34; round ends
 * would add 17 on both sides of each dash and close the gaps, hence the butt ones. The dark tip
 * sits on the curve's last point, (-34, -190), and has to move with it.
 */
const curl = 'M0 0C-60 -10 -96 -50 -84 -100S-20 -150 -34 -190';
/** Its root is at (0, 0). */
export const tail = picture(
  line(curl, orange.dark, 34) + line(curl, ink.dark, 34, 'stroke-dasharray="14 34"').replaceAll('round', 'butt') + dot(-34, -190, 20, ink.dark),
);
/** On somebody who usually has none. */
export const frown = picture(pair(line('M10 2L40 -14', ink.dark, 9)));
