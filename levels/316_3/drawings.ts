/** What a kitchen has for five films. */

import { picture, thingPicture } from 'art';
import { glow } from 'art/light';
import { mix, SKIN, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, flip, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { round } from 'art/things/tale-parts';

/**
 * `white` is renamed because the file exports a picture of that name.
 */
const { white: pale, grey, ink, wood, walnut, yellow, red, sand, cream, lime, green, pink, coral, teal, sky } = TONES;

// A spear that dries socks
const sock = (c: typeof red): Svg => path('M-11 0H11V34L34 46Q38 60 24 60H-2Q-13 56 -11 40Z', c.base) + box(-13, -4, 26, 13, c.light, 5);
/**
 * The origin lies a little below the middle: of a length of 430, 193.5 go down and 236.5 up, and
 * the point is set on top of that. Only the shaft grows with `length`; its thickness and the point
 * stay the same.
 */
const pole = (length: number): Svg =>
  line(`M0 ${length * 0.45}V${-length * 0.55}`, yellow.dark, 15) +
  line(`M-3 ${length * 0.45}V${-length * 0.55}`, yellow.light, 5) +
  at(0, -length * 0.55, path('M-13 4Q-20 -30 0 -62Q20 -30 13 4Z', grey.light) + path('M0 -62Q20 -30 13 4H0Z', grey.base));
/**
 * The tassels at -218 and the sock at -150 are placed for a length of 430 and don't follow if it
 * changes.
 */
export const spear = picture(pole(430) + at(0, -218, pair(path('M0 0Q34 16 30 62Q12 50 0 18Z', red.base))) + at(-6, -150, flip(sock(teal))));
/**
 * The same spear with a shaft of 150, tilted by 30: shortened, not scaled down, so that point and
 * shaft stay thick enough to be recognised.
 */
export const polePiece = picture(at(0, 0, pole(150) + at(4, -40, sock(teal), 0.8), 1, 30));

// A helmet that fries eggs
export const helmet = picture(
  line('M70 -8L150 -26', wood.dark, 19) +
    round((c) => path('M-84 0Q-84 -78 0 -80T84 0Q0 22 -84 0Z', c), ink) +
    line('M-56 -30Q-44 -58 -14 -64', ink.light, 9) +
    at(0, -78, dot(0, 0, 13, ink.deep)) +
    at(-10, -88, path('M-40 2Q-52 -18 -20 -20Q0 -40 22 -22Q52 -18 36 4Q0 18 -40 2Z', pale.light) + dot(0, -10, 14, yellow.base)),
);

// Half a melon, full and empty, and as a cap
export const rind = picture(
  round((c) => path('M-104 0Q-98 104 0 108T104 0Z', c), green) +
    times(5, (i) => line(`M${-72 + i * 36} 16Q${-56 + i * 28} 70 ${-20 + i * 10} 98`, green.deep, 9)) +
    oval(0, 0, 104, 30, lime.light) +
    oval(0, 0, 92, 23, cream.base),
);
/**
 * Goes onto the rind at the same origin: its half-width of 92 is that of the cream oval there,
 * which it covers. The seeds alternate between y 4 and -8.
 */
export const flesh = picture(
  oval(0, 0, 92, 24, red.base) + [-54, -22, 14, 48].map((x, i) => path(`M${x} ${i % 2 ? -8 : 4}l6 10h-12Z`, ink.deep)).join(''),
);
/**
 * The rind turned over, with the cut edge as its brim. The stripes start 33 apart at the brim and
 * draw together to 6 apart near the top, which makes the dome look round.
 */
export const cap = picture(
  round((c) => path('M-86 6Q-88 -92 0 -96T86 6Q0 24 -86 6Z', c), green) +
    times(5, (i) => line(`M${-66 + i * 33} -2Q${-50 + i * 25} -60 ${-12 + i * 6} -90`, green.deep, 9)) +
    path('M-88 2Q0 24 88 2V16Q0 38 -88 16Z', lime.light) +
    dot(0, -98, 15, red.base) +
    line('M58 4Q78 60 66 96', red.light, 8),
);
const bowl: Svg = oval(0, 0, 26, 34, grey.base) + oval(-3, -3, 19, 26, grey.light);
/**
 * The bowl comes last and hides the lower end of the handle. Its centre is the origin, so the
 * spoon turns about its bowl.
 */
export const spoon = picture(line('M0 -30L44 -170', grey.dark, 15) + bowl);

// White, and whatever makes it so
export const flourBag = picture(
  round((c) => path('M-46 -54L-54 50Q0 66 54 50L46 -54Q0 -44 -46 -54Z', c), { ...cream, base: pale.light, dark: cream.base }) +
    path('M-46 -54L-56 -76Q-20 -66 0 -74Q20 -66 56 -76L46 -54Q0 -44 -46 -54Z', cream.dark) +
    write(0, 6, '面粉', { size: 40, fill: red.base }),
);
export const cloud = picture(dot(0, 0, 20, pale.light));
/**
 * It lies on its side, with the stem to the left and the flower at x 52; the curl goes on last, or
 * the flower would cover it.
 */
export const rose = picture(
  line('M-34 8Q0 -10 46 -4', green.dark, 7) +
    path('M12 -8Q20 -28 36 -20Q28 -6 12 -8Z', green.base) +
    dot(52, -6, 20, red.base) +
    line('M44 -8Q52 -18 60 -8Q54 2 48 -4', red.dark, 4),
);

// A mountain
export const moss: Svg = times(8, (i) => dot(-38 + i * 11, -110 - (i % 3) * 5, 11 + (i % 2) * 4, i % 3 ? green.base : green.dark));
export const brush = picture(
  line('M0 0L70 96', wood.base, 20) +
    at(0, 0, box(-30, -24, 60, 34, grey.dark, 6) + path('M-30 -20Q-34 -66 0 -70Q30 -66 30 -20Z', grey.base), 1, 216),
);
/**
 * The wheels come first, and the body hides their upper part. The outline is painted twice, in
 * wood and then in grey at 0.72, so that brown shines through; both paths must stay alike. The
 * pupils are not mirrored like the eyes: at -26 and 42 they lie 8 to the right of the centres at
 * -34 and 34, so both eyes look the same way.
 */
export const mountain = picture(
  pair(dot(128, 0, 28, ink.deep) + dot(128, 0, 11, grey.light)) +
    round((c) => path('M-196 -12L-150 -270L-70 -340L-16 -470L60 -396L118 -300L160 -240L196 -12Z', c), wood) +
    path('M-196 -12L-150 -270L-70 -340L-16 -470L60 -396L118 -300L160 -240L196 -12Z', grey.base, 'opacity=".72"') +
    path('M-70 -340L-16 -470L60 -396L76 -368L32 -350L6 -376L-26 -336Z', pale.light) +
    path('M-196 -12L-172 -146L-96 -190L-60 -20Z', grey.dark) +
    path('M196 -12L170 -190L112 -150L84 -18Z', grey.dark) +
    path('M-92 -60Q-96 -230 0 -236T92 -60Z', ink.deep) +
    pair(dot(34, -150, 27, pale.light)) +
    [-26, 42].map((x) => dot(x, -146, 12, ink.deep)).join('') +
    pair(line('M14 -188L58 -200', grey.light, 13)) +
    line('M-176 -40H-110M112 -44H176', sand.light, 12) +
    pair(at(150, -246, line('M0 0V-30', walnut.dark, 9) + path('M-34 -24L0 -92L34 -24Z', green.dark))),
);

// A monk and whoever likes him
export const hand = picture(
  line('M-170 40L-40 6', coral.base, 74) +
    line('M-60 -24L-50 50', coral.light, 18) +
    round((c) => dot(0, 0, 54, c), { ...pale, base: SKIN.fair, dark: SKIN.tan }) +
    [-34, -12, 12, 34].map((y, i) => line(`M30 ${y}L${92 - Math.abs(i - 1.5) * 9} ${y * 1.4}`, SKIN.fair, 24)).join('') +
    line('M-4 -44L22 -86', SKIN.fair, 25),
);
/**
 * The factor 1.5 spreads the fingers: one that starts at y -15 ends at -22.5, one from 16 ends at
 * 24. The strokes are translucent and look darker where they lie over the palm.
 */
export const print = picture(
  dot(0, 0, 22, red.base, 'opacity=".8"') +
    [-15, -5, 6, 16].map((y) => line(`M12 ${y}L42 ${y * 1.5}`, red.base, 9, 'opacity=".8"')).join('') +
    line('M-2 -18L8 -38', red.base, 9, 'opacity=".8"'),
);
export const rouge = picture(dot(0, 0, 34, red.base, 'opacity=".8"'));
/**
 * The ball has a radius of 46 and comes after the handle, so the handle's first 12 units vanish
 * behind it.
 */
export const puff = picture(shadow(0) + line('M0 -34V-58', pink.dark, 18) + round((c) => dot(0, 0, 46, c), pink) + dot(0, 8, 34, pink.light));
/** Its sting is to the left, and its belly is full. */
const biter: Svg =
  at(12, -14, oval(0, -42, 17, 44, pale.light) + line('M0 -10V-74', sky.base, 4), 1, 8) +
  at(20, -10, oval(0, -42, 17, 44, pale.light) + line('M0 -10V-74', sky.base, 4), 1, 48) +
  line('M-4 10L-22 56M8 12L8 62M20 12L40 56', sand.light, 7) +
  path('M-6 -20Q46 -20 82 30Q38 48 0 20Z', red.base) +
  line('M28 -14L20 26M50 0L40 32', red.dark, 7) +
  dot(0, 0, 25, wood.base) +
  line('M-54 16L-96 46', sand.light, 8) +
  dot(-36, 2, 29, wood.light) +
  oval(-43, -4, 11, 13, pale.light) +
  dot(-46, -3, 6, ink.deep);
/**
 * The insect alone. `immortal` paints the same drawing over its glory, so a change to `biter`
 * shows in both.
 */
export const gnat = picture(biter);
/** Whoever has eaten of him grows very old: brows, a beard, and a glory with a peach. */
export const immortal = picture(
  glow(times(12, (i) => at(0, 0, path('M-9 -70L0 -124L9 -70Z', yellow.light), 1, i * 30)) + dot(0, 0, 92, yellow.base)) +
    biter +
    path('M-60 16Q-70 72 -40 112Q-8 78 -12 18Q-36 34 -60 16Z', pale.light) +
    line('M-38 42V88M-52 40Q-54 60 -46 78M-24 42Q-22 62 -30 80', grey.light, 4) +
    line('M-34 -20Q-62 -30 -72 4', pale.light, 9) +
    at(46, 58, prop('peach', 66)),
);

// Around the films
export const sign = picture(
  round((c) => box(-170, -40, 340, 80, c, 18), red) +
    times(11, (i) => dot(-150 + i * 30, -29, 5, yellow.light) + dot(-150 + i * 30, 29, 5, yellow.light)),
);
/** The window of a poster; what lies below it carries the title. */
export const frame = picture(
  path('M-420 -900H420V900H-420ZM-322 -384V290H322V-384Z', red.dark, 'fill-rule="evenodd"') +
    path('M-334 -396H334V302H-334ZM-322 -384V290H322V-384Z', yellow.base, 'fill-rule="evenodd"') +
    pair(times(11, (i) => dot(345, -376 + i * 66, 9, yellow.light))),
);
export const slot = picture(box(-66, -58, 132, 116, mix(ink.dark, ink.base, 0.5), 18));
/**
 * With a height of 120 against the slot's 116 it overlaps a slot by 2 above and below, and 692 is
 * wide enough for five slots of 132 side by side. At 0.86 what lies beneath still shows faintly.
 */
export const blocker = picture(box(-346, -60, 692, 120, ink.deep, 18, 'opacity=".86"'));
/**
 * They differ in size as well as colour, with radius 11 against 16.
 */
export const star = { off: picture(dot(0, 0, 11, pale.light, 'opacity=".55"')), on: picture(dot(0, 0, 16, yellow.base)) };
export const paint = thingPicture('paintCan', { tone: 'grey', look: 'open' });
/**
 * It covers 720 by 1800 around its origin. In the flash the controller brings `white` to full
 * opacity before it shows the poster, so the change behind it isn't seen; a smaller sheet would
 * give it away at the edges.
 */
export const white = picture(glow(box(-360, -900, 720, 1800, pale.light)));
/**
 * Three discs on top of one another leave a red rim 10 wide and a cream ring 8 wide; the order
 * from large to small is what makes the rings.
 */
export const stamp = picture(
  dot(0, 0, 78, red.base) + dot(0, 0, 68, cream.light) + dot(0, 0, 60, red.base) + write(0, 0, '杀青', { size: 50, fill: cream.light }),
);
