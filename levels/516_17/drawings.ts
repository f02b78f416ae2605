/** The parcel, the hiding places, and what the light does once there is music. */

import { picture } from 'art';
import type { Held } from 'art/figure';
import type { Sewn } from 'art/figure/types';
import { ROLE, SKIN, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * A tone is a set of shades, of which light, base, dark and deep are used below.
 */
const { white, grey, wood, walnut, yellow, red, sand, cream, ink, sky, lime, green, pink, coral, teal, violet, orange } = TONES;

/** One of ten. */
const cone = (y: number, r: number): Svg =>
  dot(0, y, r, ink.deep) + dot(0, y, r * 0.76, grey.deep) + dot(0, y, r * 0.42, yellow.base) + dot(-r * 0.12, y - r * 0.14, r * 0.14, white.light);
/**
 * Reaches 60 above its origin and 58 below. The tower draws it at 0.72 with the lowest row at y
 * 42, and 58 × 0.72 is about 42, so that row stands on the tower's origin. Another height needs
 * other row distances there.
 */
export const loudspeaker = picture(
  box(-38, -58, 76, 116, coral.deep, 13) +
    box(-38, -60, 76, 112, coral.dark, 13) +
    box(-33, -55, 66, 8, coral.light, 4, 'opacity=".7"') +
    cone(-27, 18) +
    cone(17, 28),
);

/**
 * Width of the parcel's front. The flaps are measured from half of it, 172, and follow when it
 * changes; the scene repeats 344 for parcelBack and does not.
 */
const W = 344;
/**
 * Six narrower than the front at either side and higher up, from -74 to 6. The scene draws it
 * before the loudspeakers and the front after them, so that they seem to stand inside.
 */
export const parcelBack = picture(box(-W / 2 + 6, -74, W - 12, 80, wood.deep, 6));
/** From the front. */
export const parcel = picture(
  box(-W / 2, -18, W, 66, ROLE.shade, 8, 'opacity=".3"') +
    box(-W / 2, -22, W, 66, wood.dark, 8) +
    box(-W / 2, -22, W, 58, wood.base, 8) +
    box(-W / 2, -22, W, 8, wood.light, 4) +
    box(-26, -22, 52, 58, sand.light, 0, 'opacity=".55"') +
    write(-104, 8, '音响', { size: 38, fill: walnut.deep }) +
    write(100, 8, '×10', { size: 50, fill: red.dark }),
);
export const flapsUp = picture(pair(path(`M${W / 2 - 4} -16L${W / 2 + 24} -66L${W / 2 + 10} -74L${W / 2 - 26} -18Z`, wood.light)));
export const flapsShut = picture(pair(path(`M${W / 2} -20L2 -40V-24L${W / 2 - 8} -14Z`, wood.light)));

/** A broom cupboard. */
export const cupboard = picture(
  box(-62, -212, 124, 212, white.light, 8) +
    box(-50, -202, 100, 202, ROLE.inside) +
    box(-50, -172, 100, 8, wood.dark) +
    at(-30, -196, prop('sponge', 30)) +
    at(22, -194, prop('bucket', 38)) +
    at(26, -84, prop('broom', 104), 1, -36),
);
/**
 * The soles lie on y 0. The door draws them after gapLight, so they stand out dark against it.
 */
export const shoeTips = picture(pair(path('M8 0Q6 -13 17 -13T28 0Z', walnut.deep) + path('M12 -6Q16 -11 21 -9', walnut.light, 'opacity=".7"')));
export const gapLight = picture(box(-44, -6, 88, 7, yellow.light, 3));

/** Somebody has counted the days on the bricks. */
const bricks: Svg = times(8, (j) => times(3, (i) => box(-70 + i * 50 + (j % 2) * 22, -200 + j * 25, 46, 21, coral.deep, 3, 'opacity=".55"')));
/**
 * Five days: four upright strokes 7 apart, then one across. After the fourth the pen is at x + 21,
 * y + 16; it goes back to x - 4, y + 14 and ends at x + 25, y + 2.
 */
const tally = (x: number, y: number): Svg => line(`M${x} ${y}v16m7 -16v16m7 -16v16m7 -16v16m-25 -2l29 -12`, white.light, 3.4);
/**
 * The bricks run from -70 to 98, wider than the opening of -56 to 56, and cut trims them to the
 * arch. The tallies come later, or they would lie under the bricks.
 */
export const niche = picture(
  path('M-64 0V-150Q-64 -208 0 -208T64 -150V0Z', coral.dark) +
    cut('M-56 0V-148Q-56 -200 0 -200T56 -148V0Z', box(-70, -210, 140, 210, walnut.dark) + bricks) +
    tally(-46, -150) +
    tally(-12, -178) +
    tally(22, -150) +
    box(-64, -5, 128, 6, walnut.deep),
);
/**
 * Has to hide the niche and whoever is in it until the wall is lifted. Both are drawn at 1.36 from
 * the same spot, so a half width of 70 against 64 and a height of 216 against 208 leave a margin.
 */
export const freshPlaster = picture(
  path('M-70 2V-152Q-72 -216 0 -216T70 -152V2Z', white.dark) +
    path('M-66 2V-152Q-68 -212 0 -212T66 -152V2Z', white.base) +
    line('M-44 -176q30 -18 62 -8M-50 -60q34 -14 70 -4M-40 -24q24 -10 52 0', white.dark, 8) +
    // a helmet has been in the way
    path('M-36 -112Q-36 -156 0 -156T36 -112Q0 -98 -36 -112Z', white.light) +
    path('M-46 -108Q0 -90 46 -108L44 -100Q0 -82 -44 -100Z', white.deep) +
    line('M-8 -154Q-10 -130 -8 -110M8 -154Q10 -130 8 -110', white.dark, 4),
);
/**
 * Remainders scatter the crumbs without chance, so the heap is the same each time: from left to
 * right they lie 0, 7, 2, 9, 4, 11 and 6 above the origin.
 */
export const crumbs = picture(times(7, (i) => dot(-26 + i * 9, -((i * 7) % 12), 4 + (i % 3), i % 2 ? white.deep : white.dark)));
export const hammer = picture(at(0, -42, prop('hammer', 92), 1, 12));

/** The screen is 148 wide and 86 high. */
const counter: Svg =
  box(-60, 20, 120, 23, sky.dark, 4) + box(-60, 20, 120, 5, sky.light, 3) + write(0, 34, '午间新闻', { size: 15, fill: white.light });
/** Green, for her curls are purple. */
export const newsdesk = picture(
  box(-74, -43, 148, 86, teal.dark) + times(4, (i) => box(-66 + i * 36, -36, 26, 52, teal.base, 3)) + box(-74, 24, 148, 19, ink.deep) + counter,
);
/**
 * The same counter that ends newsdesk, by itself. The newsreader is placed between the two
 * pictures, so this one covers her from y 20 down.
 */
export const desk = picture(counter);
export const tea = picture(at(0, -8, prop('teacup-without-handle', 24)));
/**
 * As large as newsdesk, so that at the same scale nothing of the studio behind shows at the edges.
 * The news fades in above it.
 */
export const dark = picture(box(-74, -43, 148, 86, ink.deep) + path('M-40 43l36 -86h20l-36 86Z', white.light, 'opacity=".12"'));

/** It says 开. */
export const paw = picture(
  path('M-15 0Q-19 -52 -12 -64Q0 -76 12 -64Q19 -52 15 0Z', orange.dark) +
    path('M-11 0Q-14 -50 -9 -60Q0 -70 9 -60Q14 -50 11 0Z', orange.base) +
    line('M-4 -66v8M4 -66v8', orange.deep, 2.4),
);

/** On eyes that want to stay young. */
const slice = (x: number): Svg =>
  dot(x, -44, 15, green.base) +
  dot(x, -44, 12, lime.light) +
  times(5, (i) => oval(x + 6 * Math.cos(i * 1.26), -44 + 6 * Math.sin(i * 1.26), 2, 3, green.light));
export const cucumber: Sewn = { bone: 'fringe', art: pair(slice(21)), isHigh: true };
/**
 * Granny wears it only while she waits; the inky nose and the cucumber stay on for the dance.
 */
export const cobweb: Sewn = { bone: 'handR', art: at(0, 20, prop('spider-web', 34)) };
export const inkyNose: Sewn = { bone: 'fringe', art: dot(2, -31, 7, ink.base) + dot(8, -25, 3, ink.base), isHigh: true };

/** All over her pyjama trousers: without them one would take those for her legs. */
export const hearts: readonly Sewn[] = (['legL', 'legR', 'shinL', 'shinR'] as const).map((bone) => ({
  bone,
  art: [-8, 10].map((y, i) => at(i ? 3 : -3, y, path('M0 7C-12 -2 -8 -9 0 -3C8 -9 12 -2 0 7Z', red.base))).join(''),
}));
export const comb: Held = {
  art: box(3, 12, 26, 7, pink.dark, 2) + times(8, (i) => box(4 + i * 3.1, 17, 1.8, 9, pink.dark)),
  size: 52,
  grip: [8, 14],
  turn: 0,
};
/** She films herself: nobody else does. */
export const selfieStick: Held = {
  art:
    line('M16 31V14', ink.base, 1.8) +
    line('M16 31V25', pink.dark, 3) +
    box(5.5, 0, 21, 15, ink.deep, 2) +
    box(7.5, 1.5, 17, 12, sky.light, 1) +
    dot(16, 7.5, 4.6, orange.base) +
    dot(16, 8.8, 3.6, SKIN.fair) +
    dot(14.4, 8.4, 1.3, green.base) +
    dot(17.6, 8.4, 1.3, green.base),
  size: 150,
  grip: [16, 29],
  turn: -42,
};
/** Her homework: in her hand while she dances, and open on the desk before. */
export const exerciseBook: Held = {
  art:
    box(4, 1, 24, 30, yellow.dark, 2) +
    box(7, 1, 21, 30, yellow.base, 2) +
    box(9, 6, 17, 12, white.light, 1) +
    write(17.5, 12, '作业', { size: 8, fill: ink.deep }),
  size: 88,
  grip: [17, 25],
};
export const homework = picture(
  path('M-52 10L-42 -14Q-20 -20 0 -13Q20 -20 42 -14L52 10Q24 4 0 11Q-24 4 -52 10Z', white.light) +
    line('M0 -13V11', grey.base, 3) +
    line('M-36 -7h24M-39 0h26M14 -7h18', ink.light, 3),
);
/** Held by its edges. */
export const newspaper = picture(
  path('M-46 -30L-1 -26V36L-46 32ZM46 -30L1 -26V36L46 32Z', white.light) +
    path('M1 -26L8 -26V35L1 36Z', white.dark) +
    box(-40, -22, 33, 8, ink.base, 2) +
    box(9, -20, 31, 22, grey.light, 2) +
    line('M-39 -6h31M-39 3h31M-39 12h31M-39 21h24M10 11h29M10 20h29', grey.light, 3.4) +
    pair(oval(45, 4, 6, 8, SKIN.fair)),
);
export const scripts: Held = { art: box(4, 12, 24, 14, white.light, 1) + line('M8 16h16M8 20h12', grey.light, 1.6), size: 84, grip: [16, 20] };

export const biscuit = picture(prop('cookie', 32));
/**
 * One spot for each biscuit of the full pile. Slicing at left keeps the spots of those already
 * eaten: none at 5, the last two at 3, four at 1 and all five at 0. A bigger pile needs more spots
 * here.
 */
const CRUMBS = [-24, -15, -3, 9, 22];
/** The pile, after each round. */
export const biscuits = [5, 3, 1, 0].map((left) =>
  picture(
    oval(0, -4, 42, 9, white.deep) +
      oval(0, -7, 40, 8, white.light) +
      CRUMBS.slice(left)
        .map((x, i) => dot(x, -7 + (i % 2) * 3, 2.6, wood.dark))
        .join('') +
      [0, -20, 20, -10, 10]
        .slice(0, left)
        .map((x, i) => at(x, -14 - (i > 2 ? 11 : 0), prop('cookie', 25)))
        .join(''),
  ),
);

/** Ready for ten people who do not want to dance. */
export const carpet = picture(
  oval(0, 6, 316, 250, ROLE.shade, 'opacity=".16"') +
    oval(0, 0, 312, 244, teal.dark) +
    oval(0, -3, 300, 234, teal.base) +
    oval(0, -3, 262, 202, cream.light, 'opacity=".55"') +
    oval(0, -3, 248, 190, teal.base) +
    oval(0, -3, 120, 88, teal.light, 'opacity=".55"') +
    oval(0, -3, 100, 72, teal.base),
);

/** What a mirror ball throws around. */
const COLOURS = [pink.light, yellow.light, sky.light, lime.light, white.light];
const BEAMS = [pink, sky, yellow, violet, lime];
/**
 * The y counts upwards, as in the scene, while drawings count downwards, hence the minus sign in
 * spots. The beams start from this point, but the scene takes only x from it and lets the ball
 * begin at y 960, so they meet when it has come down to 420.
 */
export const BALL = { x: 30, y: 420 };
/**
 * Beam i ends in a foot 180 wide that begins at i × 300 - 740: the first covers -740 to -560, the
 * last 460 to 640.
 */
export const spots = picture(
  times(5, (i) => path(`M${BALL.x} ${-BALL.y}L${i * 300 - 740} 900h180Z`, BEAMS[i]?.light ?? '', 'opacity=".3"')) +
    times(90, (i) => {
      // 7 leaves 1 when divided by 3, so the radii go round 5, 7, 9.
      const r = 5 + ((i * 7) % 3) * 2;
      // 197 and 702 share no divisor, nor do 331 and 1010, so no two of the 90 spots have the same
      // x or the same y. Spot 1 lands at -153, -209, and spot 4, after wrapping round, at -264,
      // -226.
      return oval(-350 + ((i * 197) % 702), -540 + ((i * 331) % 1010), r, r * 0.7, COLOURS[i % 5] ?? '', 'opacity=".8"');
    }),
);
/** Open until the neighbours come, and they are here already. */
export const sign = picture(
  line('M-90 -560V-40M90 -560V-40', grey.deep, 5) +
    box(-134, -46, 268, 96, ROLE.shade, 20, 'opacity=".3"') +
    box(-134, -52, 268, 96, ink.deep, 20) +
    box(-124, -42, 248, 76, pink.base, 14) +
    box(-118, -36, 236, 64, ink.deep, 10) +
    write(0, -4, '奶奶舞厅', { size: 46, fill: yellow.light, rim: pink.dark, rimWidth: 7 }),
);
/**
 * A facet is left out at a distance of 2.5 or more from the middle of the grid: 2.24 stays, 2.83
 * at the four corners goes, which leaves 21 and a round outline. Colours step by 3 one way and by
 * 1 the other, modulo 4, so neighbours differ.
 */
export const ball = picture(
  line('M0 -800V-40', grey.deep, 5) +
    dot(0, 0, 42, grey.dark) +
    times(5, (j) =>
      times(5, (i) =>
        Math.hypot(i - 2, j - 2) < 2.5
          ? box(-36 + i * 15, -36 + j * 15, 13, 13, [white.light, sky.light, pink.light, violet.light][(i * 3 + j) % 4] ?? '', 2)
          : '',
      ),
    ),
);
/**
 * The white ray lies wholly inside the yellow one, and as both are see-through, the middle looks
 * brightest.
 */
export const sun = picture(
  path('M-420 -1100H-190L330 420H-170Z', yellow.light, 'opacity=".15"') + path('M-380 -1100H-300L110 420H-60Z', white.light, 'opacity=".12"'),
);

/** It has been a quiet afternoon. */
export const dust = {
  amount: 5,
  streams: true,
  life: [5, 8],
  speed: [6, 16],
  area: [220, 240],
  size: [4, 9],
  colors: [0xfff6d6],
} as const;
