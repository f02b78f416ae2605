/*
 * Draws the things of the level as SVG strings, painted in the order in which they are joined.
 * Negative y is up: what stands has its foot at y 0, while disc, bubble, lid and fluff lie around
 * their own centre, so that they can be moved and turned. The tub is split into back, front and
 * lid to let a child go in between. Most are pictures made once on loading; bag makes one for each
 * tone, and tangle holds pieces sewn onto a figure.
 */
import { picture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import { ROLE, TONES, type Tone } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';

const { wood, grey, white, cream, sky, yellow, walnut, pink, ink } = TONES;

const wheel = (x: number): Svg => dot(x, -16, 17, ink.deep) + dot(x, -16, 8, grey.light);
/**
 * The dark copy 8 lower gives the card its edge. Cards at -146 and 146 leave 20 between them and
 * about 10 to the posts, so a wider card needs a wider rail.
 */
const card = (x: number): Svg =>
  line(`M${x} -640v26`, grey.deep, 8) +
  box(x - 136, -606, 272, 312, cream.dark, 26) +
  box(x - 136, -614, 272, 312, cream.light, 26) +
  dot(x, -600, 7, cream.dark);

/** A clothes rail on wheels with room for two costumes. Its wheels stand on (0, 0). */
export const rail = picture(
  shadow(620) +
    pair(
      line('M300 -640V-40', grey.dark, 16) + line('M297 -640V-40', grey.light, 6) + line('M254 -34H338', grey.dark, 16) + wheel(260) + wheel(332),
    ) +
    line('M-300 -130H300', grey.dark, 10) +
    line('M-314 -640H314', grey.dark, 20) +
    line('M-312 -644H312', grey.light, 7) +
    pair(dot(314, -640, 15, yellow.base)) +
    card(-146) +
    card(146),
);

/** Lying on the card, it is round. */
export const disc = picture(
  oval(0, 0, 92, 70, sky.deep) +
    oval(0, 8, 92, 68, sky.dark) +
    oval(0, 12, 74, 52, sky.base) +
    oval(0, 12, 46, 30, sky.light) +
    line('M-62 34Q-36 58 4 60', white.light, 7),
);

/** The soap floats in it. */
export const bubble = picture(
  dot(0, 0, 66, sky.light, 'opacity=".35"') +
    `<circle cx="0" cy="0" r="64" fill="none" stroke="${white.light}" stroke-width="5" opacity=".9"/>` +
    line('M-46 -18Q-38 -44 -12 -50', white.light, 9) +
    dot(34, 36, 6, white.light),
);

/**
 * The half width w has to follow the slanting side of the tub: at y -150 that is about 158 from
 * the middle, so the hoop takes 160; at -56 it is about 144, and the hoop takes 145.
 */
const hoop = (y: number, w: number): Svg => line(`M${-w} ${y}Q0 ${y + 30} ${w} ${y}`, yellow.dark, 11);
/** A wooden tub: what is behind a bather, and what is before. */
export const tubBack = picture(oval(0, -214, 168, 42, wood.deep) + oval(0, -206, 152, 34, sky.dark) + oval(0, -200, 146, 28, sky.light));
/**
 * The staves stand 42 apart above and 35 below, so they lean inwards. Their ends rise by 5 for
 * each step from the middle one (i = 3), which follows the curve of rim and bottom.
 */
export const tubFront = picture(
  shadow(330) +
    path('M-168 -214Q0 -150 168 -214L138 -20Q0 30 -138 -20Z', wood.base) +
    times(7, (i) => line(`M${-126 + i * 42} ${-186 + Math.abs(i - 3) * -5}L${-104 + i * 35} ${4 - Math.abs(i - 3) * 5}`, wood.dark, 5)) +
    hoop(-150, 160) +
    hoop(-56, 145) +
    path('M-172 -220Q0 -150 172 -220L170 -200Q0 -130 -170 -200Z', wood.light),
);
/**
 * At 178 to each side it reaches just past the rim's 172. Closed, it sits at y 222 in the tub, and
 * the controller brings it back to that number.
 */
export const tubLid = picture(
  oval(0, 0, 178, 40, wood.dark) +
    oval(0, -10, 178, 40, wood.light) +
    line('M-120 -26Q0 -40 120 -26M-150 -8H150M-110 12Q0 20 110 12', wood.base, 5) +
    box(-34, -34, 68, 20, walnut.base, 10),
);

/** What is left of a child after bath and hair dryer; nobody knows which. */
export const fluff = picture(
  times(12, (i) => at(0, 0, dot(0, -66, 26, i % 2 ? white.light : white.base), 1, i * 30)) +
    dot(0, 0, 74, white.light) +
    pair(dot(22, -8, 11, ROLE.black) + dot(25, -12, 4, white.light) + oval(44, 12, 12, 7, pink.light)) +
    line('M-8 14Q0 22 8 14', ROLE.black, 4),
);

/** As long as an oar; the hand is at (0, 0). */
export const brush = picture(
  line('M0 90V-200', wood.dark, 17) +
    line('M-3 90V-200', wood.light, 6) +
    box(-62, -232, 124, 36, wood.base, 14) +
    times(9, (i) => line(`M${-52 + i * 13} -234V-272`, i % 2 ? white.light : sky.light, 9)),
);

/**
 * The cream field runs from -72 to -22. Its middle, 47 above the foot, is where the bag's text is
 * placed, so move both together.
 */
export const bag = (tone: Tone) => {
  const c = TONES[tone];
  return picture(
    path('M-52 0Q-58 -60 -50 -112H50Q58 -60 52 0Z', c.dark) +
      path('M-49 -4Q-54 -60 -47 -108H42Q48 -60 44 -4Z', c.base) +
      box(-50, -124, 100, 18, c.light, 4) +
      box(-40, -72, 80, 50, cream.light, 10),
  );
};

/**
 * Even strands arch and drop to the right, odd ones sag and rise, so neighbours cross: the one
 * from -48 ends at -38, the next from -36 ends at -44.
 */
const thread = (w: number, ys: readonly number[]): Svg =>
  ys.map((y, i) => line(`M${-w} ${y}Q0 ${y + (i % 2 ? 22 : -6)} ${w} ${y + (i % 2 ? -8 : 10)}`, i % 2 ? sky.base : sky.dark, 6)).join('');
/** Of wool, round all that he has. */
export const tangle = [
  sewnOn('chest', thread(44, [-48, -36, -24, -12, 0, 12]), true),
  sewnOn('hip', thread(36, [14, 28, 42]) + line('M30 44Q70 60 58 90T96 112', sky.base, 6), true),
  sewnOn('fringe', line('M-52 -70Q0 -40 54 -84M-54 -44Q-10 -96 50 -58', sky.base, 6), true),
];
