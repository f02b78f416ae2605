/** Overnight somebody has knitted for everything that cannot run away. */
import { picture, thingPicture } from 'art';
import { measure } from 'art/measure';
import { type Ramp, TONES } from 'art/palette';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { eyes, type Mood, mouth } from 'art/things/tale-faces';

const { white, ink, cream, red, pink, yellow, orange, sky, blue, teal, green, lime, violet, coral, walnut } = TONES;

/**
 * Distance from one row of stitches to the next; a stitch is 6 deep, so rows do not touch.
 */
const STITCH = 13;
/** A knitted skin for any outline: stripes, and rows of stitches. */
export const knit = (outline: string, a: Ramp, b: Ramp, stripe = 30): Svg => {
  // The size is measured from the outline itself, so a caller gives the shape alone and the
  // pattern follows it.
  const { x, y, w, h } = measure(path(outline, a.base));
  // One stitch is a V, 14 wide. The count is rounded up so that a row reaches the right edge: a
  // width of 156 takes 12 stitches, and the rest is cut off.
  const row = (i: number): Svg => line(`M${x} ${y + i * STITCH}${'l7 6l7 -6'.repeat(Math.ceil(w / 14))}`, ink.base, 2.6, 'opacity=".2"');
  // Stripes and rows may run over the edge, as the outline cuts them. A stripe of the second
  // colour starts at 0.8, 2.8, 4.8 and so on times the stripe height: with 30 that is 24 to 54,
  // then 84 to 114. The stitches come last, over both colours.
  return cut(
    outline,
    box(x, y, w, h, a.base) + times(h / stripe / 2 + 1, (i) => box(x, y + stripe * (2 * i + 0.8), w, stripe, b.base)) + times(h / STITCH + 1, row),
  );
};
/** A hem, a cuff or a collar. */
export const rib = (x: number, y: number, w: number, h: number, c: Ramp): Svg =>
  box(x, y, w, h, c.dark, h / 2.4) + times(w / 13 - 1, (i) => line(`M${x + 12 + i * 13} ${y + 6}V${y + h - 6}`, c.light, 3, 'opacity=".6"'));
/** The second colour of what is knitted along a line. */
const striped = (way: string, colour: string, width: number): Svg =>
  path(way, 'none', `stroke="${colour}" stroke-width="${width}" stroke-dasharray="14 18"`);
/**
 * Twelve tufts stand 30 degrees apart in two alternating tones, and the core covers their inner
 * halves. They reach a little past r: for 27, the outermost point is at about 28.6.
 */
const pompom = (x: number, y: number, r: number, c: Ramp): Svg =>
  times(12, (i) => at(x, y, dot(0, -r * 0.72, r * 0.34, i % 2 ? c.base : c.light), 1, i * 30)) + dot(x, y, r * 0.8, c.base);

/**
 * The satisfies check refuses a word that is no Mood, while the list keeps its exact words. faces
 * returns its pictures in this order.
 */
const MOODS = ['calm', 'glad', 'asleep', 'startled', 'cross'] as const satisfies readonly Mood[];
/** All faces of a thing, to be its looks. */
export const faces = (apart: number, r: number): readonly (readonly [Mood, ReturnType<typeof picture>])[] =>
  MOODS.map((mood) => [mood, picture(eyes(mood, apart, 0, r) + mouth(mood, r * 1.8, r * 1.1))]);

/**
 * Three prongs from one root. They point up at 0, and a positive turn leans them to the right.
 */
const spine = (x: number, y: number, turn: number): Svg => at(x, y, line('M0 0L-7 -17M0 0V-20M0 0L7 -17', white.light, 4.5), 1, turn);
/**
 * It grows upwards from 0, so its root can be hidden in a cuff or an elbow.
 */
const arm = path('M-30 0V-50Q-30 -82 0 -82Q30 -82 30 -50V0Z', green.base) + spine(-22, -56, -50) + spine(22, -56, 50) + spine(0, -80, 0);
/**
 * Only the right sleeve; pair mirrors it. It begins at 52, well inside the body's edge at 78, and
 * the body is knitted over it, so the shoulder has no seam.
 */
const SLEEVE = 'M52 -230H92Q102 -230 102 -242V-270H170V-232Q170 -160 98 -160H52Z';
const BODY = 'M-78 -84V-236Q-76 -262 -50 -262H50Q76 -262 78 -236V-84Z';
const sleeve = knit(SLEEVE, red, cream);
const pot = path('M-70 -84H70L54 0H-54Z', coral.dark) + box(-80, -100, 160, 34, coral.base, 10);
/**
 * The flower on top is one petal repeated five times, 72 degrees apart, with a yellow dot over the
 * roots of the petals.
 */
const trunk =
  path('M-62 -90V-330Q-62 -396 0 -396Q62 -396 62 -330V-90Z', green.base) +
  path('M-40 -100V-336Q-40 -376 -16 -384Q-24 -360 -22 -100Z', green.light, 'opacity=".5"') +
  spine(-60, -350, -70) +
  spine(60, -350, 70) +
  spine(-42, -384, -36) +
  spine(42, -384, 36) +
  at(4, -410, times(5, (i) => at(0, 0, oval(0, -15, 10, 15, pink.base), 1, i * 72)) + dot(0, 0, 9, yellow.base));
/**
 * Each row is x, y and turn. The last four stand on the sleeves and mirror each other: 190 is the
 * same direction as -170, the mirror of 170.
 */
const PRICKS = [
  [-78, -200, -90],
  [78, -150, 90],
  [-44, -222, -30],
  [34, -214, 20],
  [-26, -156, -14],
  [48, -134, 40],
  [0, -186, 6],
  [168, -214, 90],
  [-168, -214, -90],
  [130, -160, 170],
  [-130, -160, 190],
] as const;
/**
 * Both cactuses use these, so the spines stay in place whether the wool is on or off. They are
 * painted last to show on top of it.
 */
const pricks = PRICKS.map(([x, y, turn]) => spine(x, y, turn)).join('');
/** Its spines have come through already. */
export const cactus = picture(
  pot +
    pair(at(136, -270, arm)) +
    trunk +
    pair(sleeve + rib(98, -286, 76, 30, red)) +
    knit(BODY, red, cream) +
    rib(-66, -284, 132, 36, red) +
    rib(-82, -104, 164, 30, red) +
    pricks,
);
/**
 * The bare arm where the sleeve was. It is 4 narrower than the wool on either side, and its top at
 * -280 overlaps the root of the arm at -270, so that the two greens join.
 */
const ELBOW = path('M40 -226H92Q106 -226 106 -242V-280H166V-232Q166 -164 98 -164H40Z', green.base);
/** It has got rid of three of them. */
export const bareCactus = picture(pot + pair(at(136, -270, arm) + ELBOW) + trunk + pricks);

/**
 * One arm across the front. A turn of 1 starts it at the left shoulder and -1 at the right; hand
 * is how far it reaches past the middle. With 1 and 30 it runs from -94 to 30, and the hand is
 * centred at 52.
 */
const hug = (turn: number, hand: number): Svg => {
  const way = `M${-94 * turn} -242Q${-128 * turn} -176 ${-84 * turn} -146L${hand * turn} -104`;
  // From the widest to the narrowest: a shadow of 54 shows 4 on each side of the arm of 46, then
  // come the stripes, and the hand covers the end.
  return (
    line(way, violet.deep, 54, 'opacity=".45"') +
    line(way, violet.dark, 46) +
    striped(way, violet.light, 46) +
    dot((hand + 22) * turn, -98, 24, sky.light)
  );
};
/** It hugs itself, as it has been cold for years. */
export const fridge = picture(
  thingPicture('fridge', { look: 'closed', tone: 'sky' }).svg() +
    knit('M-104 -40V-250Q-104 -288 -70 -288H70Q104 -288 104 -250V-40Z', violet, yellow, 26) +
    line('M0 -284V-44', white.base, 9, 'stroke-dasharray="5 6"') +
    rib(-108, -56, 216, 34, violet) +
    rib(-74, -306, 148, 36, violet) +
    hug(1, 30) +
    hug(-1, 44),
);
/**
 * The origin is at the opening: the ribbed edge runs from -8 to 16 and hides the top of the bag.
 */
export const pocket = picture(box(-46, 0, 92, 62, violet.dark, 12) + rib(-50, -8, 100, 24, violet));

export const kettle = picture(
  thingPicture('kettle', { look: 'cold' }).svg() +
    knit('M-52 -92Q-50 -150 0 -150Q50 -150 52 -92Z', orange, cream, 18) +
    rib(-60, -104, 120, 30, orange) +
    pompom(0, -160, 27, cream),
);
/**
 * The shade's hem covers both its lower edge at -250 and the start of the pole's stocking at -236.
 */
export const lamp = picture(
  thingPicture('floorLamp', { look: 'on' }).svg() +
    knit('M-44 -356H44L70 -250H-70Z', teal, cream, 22) +
    rib(-76, -262, 152, 26, teal) +
    knit('M-14 -236H14V-40H-14Z', teal, cream, 22) +
    pompom(0, -366, 20, cream),
);
export const toilet = picture(
  thingPicture('toilet', { look: 'closed' }).svg() +
    knit('M-60 -206H60V-112H-60Z', pink, white, 20) +
    rib(-66, -128, 132, 26, pink) +
    knit('M-56 -104H56Q64 -76 40 -58H-40Q-64 -76 -56 -104Z', pink, white, 20),
);
/**
 * The given x is the middle of the leg. Cuff and foot are wider than the leg, and both are drawn
 * over its ends.
 */
const stocking = (x: number): Svg =>
  knit(`M${x - 17} -128H${x + 17}V-14H${x - 17}Z`, blue, yellow, 16) + rib(x - 22, -142, 44, 24, blue) + oval(x, -8, 28, 13, blue.dark);
/**
 * There are no bare legs under the wool: these four stockings are the legs, and their cuffs start
 * just under the top.
 */
export const table = picture(
  box(-166, -176, 332, 36, walnut.base, 10) +
    box(-166, -180, 332, 28, walnut.light, 10) +
    stocking(-132) +
    stocking(132) +
    stocking(-58) +
    stocking(58),
);
/** Two ears, a tail, and wool all the way. */
export const cat = picture(
  line('M66 -20Q116 -26 104 -84', lime.dark, 26) +
    striped('M66 -20Q116 -26 104 -84', lime.light, 26) +
    pair(path('M14 -124L50 -160L56 -104Z', lime.dark)) +
    knit('M-80 0Q-92 -70 -56 -84Q-66 -136 0 -140Q66 -136 56 -84Q92 -70 80 0Z', lime, green, 18) +
    oval(0, -96, 42, 22, ink.deep) +
    eyes('startled', 18, -96, 9),
);
/**
 * A hand of the clock: it points to twelve from its pivot at 0, and turn moves it clockwise in
 * degrees.
 */
const mitten = (turn: number, c: Ramp): Svg =>
  at(0, 0, line('M0 0V-44', ink.deep, 8) + box(-17, -88, 34, 50, c.base, 16) + oval(19, -58, 9, 15, c.base) + rib(-19, -50, 38, 16, c), 1, turn);
/**
 * The mittens reach 88 from the middle, past the white face of 76 but within the red rim of 92.
 * The dark dot comes last, to cover both pivots.
 */
export const clock = picture(
  dot(0, 4, 92, red.dark) + dot(0, 0, 92, red.base) + dot(0, 0, 76, white.light) + mitten(-52, green) + mitten(64, green) + dot(0, 0, 9, ink.deep),
);

export const headboard = picture(
  path('M-166 420V40Q-166 -30 -90 -30Q-60 -66 0 -66Q60 -66 90 -30Q166 -30 166 40V420Z', walnut.base) +
    box(-132, 34, 264, 150, white.dark, 50) +
    box(-132, 26, 264, 146, white.light, 50),
);
/**
 * Drawn twice, as the shadow 10 lower and as the wool, so both keep one shape.
 */
const BLANKET = 'M-172 30Q-180 0 -140 0Q-70 -16 0 0Q70 14 140 0Q180 0 174 34L190 300Q0 330 -190 300Z';
export const blanket = picture(
  at(0, 10, path(BLANKET, ink.deep, 'opacity=".25"')) + knit(BLANKET, coral, cream, 34) + rib(-180, -10, 360, 40, coral),
);
/** From the bed to the door, and out below it. */
export const thread = picture(
  line('M0 0C90 90 160 -10 300 30S520 120 700 40S960 -60 1180 -190', red.dark, 11) +
    line('M0 -3C90 87 160 -13 300 27S520 117 700 37S960 -63 1180 -193', red.light, 4),
);
/**
 * Each layer is 6 narrower than the last, which leaves an edge of 3 on both sides. The stripes are
 * dashes of 14 with gaps of 18 and follow every bend of the way.
 */
const tube = (way: string): Svg =>
  line(way, ink.deep, 58, 'opacity=".25"') + line(way, orange.dark, 52) + line(way, orange.base, 46) + striped(way, cream.light, 46);
/** Both run back out of the door, and are still being knitted there. */
export const sleeves = picture(
  tube('M166 -16Q250 -24 310 44T560 96T1000 60') + tube('M-166 -16Q-250 -10 -236 106Q-216 208 -80 214T300 206T1000 190'),
);
/** Where they hide his hands. */
export const cuff = picture(
  dot(0, -10, 44, orange.dark) + dot(0, -12, 40, orange.base) + line('M-24 -30Q0 -44 24 -30M-34 -8Q0 -22 34 -8M-26 14Q0 2 26 14', cream.light, 9),
);
