/*
 * Draws the play's pictures as SVG strings. `picture` wraps a string for a Sprite, while parts
 * such as the trunk and the leaves stay plain strings, so that one drawing serves both the costume
 * sewn on a figure (TREE) and a picture to choose (items). In the strings y grows downwards, but
 * the scenes place their Sprites with y upwards. Later parts of a sum cover earlier ones, so the
 * order of the additions matters. The looks in `wear` are put on by the choices in steps.tsx.
 */
import { picture, thingPicture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import type { Look } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, STAR, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, red, yellow, wood, walnut, green, lime, sky, violet, ink, pink, grey, mint } = TONES;

// what she gets

export const wear = {
  comb: { hair: 'ponytail', sewn: [sewnOn('fringe', at(-30, -104, prop('hair-pick', 56, -24)), true)] },
  tracksuit: { outfit: 'tracksuit' },
  gown: { outfit: 'wedding', hat: null, dyes: { main: 'pink', second: 'blush', trim: 'wine' } },
  blush: { lids: 'pink', sewn: [sewnOn('face', pair(dot(32, -24, 10, pink.dark, 'opacity=".8"')), true)] },
  star: { sewn: [sewnOn('chest', at(0, -36, path(STAR, yellow.base), 0.5))] },
  fairy: { outfit: 'dress', shoes: 'cloth', dyes: { main: 'white', second: 'white', trim: 'gold', legs: 'white', shoes: 'white' } },
} as const satisfies Record<string, Partial<Look>>;
/** They hug each eye from below, clear of the mouth; (0, 0) is between the eyes. */
export const bags = picture(pair(path('M49 -12A28 31 0 0 1 4 17A20 25 0 0 0 40 -6Z', violet.dark, 'opacity=".62"')));

/** Wet paint across her face. */
export const stripe = picture(path('M-52 -30L48 -58L54 -36L-46 -6Z', sky.base) + path('M30 -46h9v26q-4 8 -9 0Z', sky.base));

/** Round a hole for a face, as for a photo at the fair. */
const crown = (r: number): string => {
  // Ten points, 36 degrees apart, clockwise from the top around (0, -46).
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = (i / 10) * 2 * Math.PI;
    // Slightly flattened: with r = 112 the first point is 112 * 0.94 = 105.28 above the middle, at
    // y = -151.28.
    return `${Math.sin(a) * r} ${-46 - Math.cos(a) * r * 0.94}`;
  });
  // The first point comes again at the end, so that the tenth bump is an arc too and not the
  // straight line of Z. Neighbours are at most 0.62 r apart, so a radius of 0.34 r just spans
  // them, and sweep flag 1 along a clockwise path makes each arc bulge outwards.
  return `M${points[0]}${[...points.slice(1), points[0]].map((point) => `A${r * 0.34} ${r * 0.34} 0 0 1 ${point}`).join('')}Z`;
};
/**
 * An ellipse around (0, -40) in two halves, because an arc that ends where it starts draws
 * nothing.
 */
const HOLE = 'M46 -40A46 55 0 1 0 -46 -40A46 55 0 1 0 46 -40Z';
/** It stands on (0, 0). */
const trunk =
  path('M-56 -190H56Q50 -80 64 -30Q78 -6 104 0H-104Q-78 -6 -64 -30Q-50 -80 -56 -190Z', walnut.base) +
  line('M-22 -150Q-26 -90 -34 -20M18 -160Q18 -90 28 -18', walnut.dark, 6);
/**
 * The crowns of 112 and 102 leave a dark rim about ten wide. By the even-odd rule HOLE stays open
 * in both, so whatever is drawn before the leaves shows through it.
 */
const leaves =
  path(`${crown(112)}${HOLE}`, green.dark, 'fill-rule="evenodd"') +
  path(`${crown(102)}${HOLE}`, green.base, 'fill-rule="evenodd"') +
  [
    [-74, -92],
    [-50, -128],
    [70, -84],
    [-84, -20],
    [80, -14],
    [30, -134],
    [54, 24],
    [-44, 32],
  ]
    .map(([x = 0, y = 0]) => at(x, y, line('M-12 6Q0 -10 12 6', lime.base, 7)))
    .join('') +
  pair(dot(82, -48, 10, red.base)) +
  dot(-58, 14, 10, red.base);
/** Who plays the tree looks out of it. */
export const TREE = {
  hair: 'crew',
  hat: null,
  outfit: 'romper',
  dyes: { main: 'bark', legs: 'bark', shoes: 'bark' },
  sewn: [sewnOn('root', trunk), sewnOn('fringe', path(HOLE, green.deep)), sewnOn('fringe', leaves, true)],
} as const satisfies Partial<Look>;
/**
 * The empty costume: the trunk moves down by 206, which puts its top at 16, behind the lower
 * leaves. Nobody looks out, so the hole is filled with ink before the leaves go over it. `k`
 * scales the whole.
 */
const costume = (k: number): Svg => at(0, 0, at(0, 206, trunk) + path(HOLE, ink.deep) + leaves, k);
/**
 * The title stands at x = 18, the middle of what the spine leaves free of the page, from -38 to
 * 74.
 */
const script = at(
  0,
  0,
  box(-70, -88, 140, 176, red.dark, 10) +
    box(-62, -92, 136, 172, white.light, 8) +
    box(-62, -92, 24, 172, red.base, 6) +
    write(18, -44, '剧本', { size: 46, fill: red.dark }) +
    line('M-24 4H56M-24 30H56M-24 54H30', grey.base, 7),
);
const stageDoor =
  box(-74, -104, 148, 208, walnut.dark, 12) +
  box(-64, -98, 128, 200, red.base, 8) +
  at(0, -36, path(STAR, yellow.base), 0.8) +
  dot(46, 24, 8, yellow.dark) +
  write(0, 60, '后台', { size: 40, fill: cream.light });
const panda = prop('panda', 190);
/**
 * The keys are the names that `drawn` in steps.tsx accepts.
 */
export const items = {
  bigTree: picture(at(0, -10, costume(0.8))),
  smallTree: picture(at(0, 34, costume(0.5))),
  script: picture(script),
  door: picture(stageDoor),
  panda: picture(panda),
};

// the stage

const half = (x: number): number => 360 + x;
/** A morning on canvas; somebody has stopped in the middle of it. (0, 0) is where wall and floor meet. */
const scenery =
  box(-430, -1100, 860, 1100, mix(violet.dark, ink.dark, 0.5)) +
  box(-330, -520, 660, 500, wood.dark, 6) +
  box(-318, -508, 636, 476, cream.light) +
  cut(
    'M-318 -508H60L10 -400L70 -300L0 -190L50 -110L10 -32H-318Z',
    box(-318, -508, 400, 476, sky.base) +
      dot(-210, -400, 52, yellow.base) +
      path('M-318 -200Q-200 -290 -60 -200T200 -210V0H-318Z', mint.base) +
      path('M-318 -120Q-180 -190 20 -120T200 -110V0H-318Z', green.base) +
      at(-120, -130, box(-46, -110, 92, 110, pink.light) + path('M-60 -108L0 -176L60 -108Z', red.base) + box(-14, -50, 28, 50, walnut.base, 14)),
  ) +
  line(
    'M90 -200Q180 -290 300 -210M80 -120Q190 -190 310 -120M210 -400m-44 0a44 44 0 1 0 88 0a44 44 0 1 0 -88 0',
    grey.base,
    4,
    'stroke-dasharray="14 12"',
  );
const FLOOR = 400;
/**
 * Seams 54 apart at the wall and 96 apart in front, so the floor seems to come nearer; the one
 * with i = 7 is upright.
 */
const planks = path(`M-430 0H430V${FLOOR}H-430Z`, wood.base) + times(15, (i) => line(`M${(i - 7) * 54} 0L${(i - 7) * 96} ${FLOOR}`, wood.dark, 5));
/**
 * Drawn for the right, out to x = 430; a side of -1 mirrors it. The folds begin at 370, 336 and
 * 302 at the top, and their hems hang a little below the line where wall and floor meet.
 */
const drape = (side: 1 | -1): Svg =>
  at(
    0,
    0,
    times(3, (i) =>
      path(
        `M${half(10) - i * 34} -1100Q${half(-26) - i * 34} -400 ${half(-6) - i * 30} ${40 - i * 14}H430V-1100Z`,
        [red.deep, red.dark, red.base][2 - i] ?? red.base,
      ),
    ),
    [side, 1],
  );
/**
 * The drapes come last, because they hang in front of the canvas and their hems reach over the
 * planks.
 */
export const stage = picture(scenery + planks + drape(1) + drape(-1));
const lamp =
  oval(0, 2, 30, 12, ink.deep) +
  path('M-26 0Q-24 -34 0 -34T26 0Z', yellow.base) +
  glow(path('M-40 -20L-90 -190H90L40 -20Z', yellow.light, 'opacity=".14"'));
/** Footlights, and the backs of the first row. */
export const apron = picture(
  box(-430, -6, 860, 60, walnut.dark) + box(-430, -10, 860, 14, walnut.light) + times(6, (i) => at(-300 + i * 120, -4, lamp)),
);
/**
 * Nine backs, 86 apart, from -346 to 342. They reach down to 60 and the red box begins at 40, so
 * no gap shows between them. FirstRow puts this after its guests, whose lower parts it hides.
 */
export const seats = picture(
  box(-430, 40, 860, 400, red.deep) +
    times(9, (i) =>
      at(
        -346 + i * 86,
        0,
        path('M-40 60V6Q-40 -16 -18 -16H18Q40 -16 40 6V60Z', red.dark) + path('M-34 60V8Q-34 -9 -16 -9H14Q30 -9 30 8V60Z', red.base),
      ),
    ),
);
export const spot = picture(glow(oval(0, 0, 92, 26, yellow.light, 'opacity=".65"') + oval(0, 0, 64, 17, white.light, 'opacity=".6"')));
export const gallery = picture(box(-430, -4, 860, 20, walnut.dark) + box(-430, -8, 860, 12, walnut.light));
/**
 * The same 165 as the slots and the spots in scene.tsx: change them together.
 */
export const ropes = picture([-165, 165].map((x) => line(`M${x} 0V-900`, cream.deep, 8) + line(`M${x - 2} 0V-900`, cream.base, 3)).join(''));
export const hook = picture(
  line('M0 -900V0', grey.base, 6) + line('M0 0V20A22 22 0 1 1 -22 42', grey.dark, 11) + line('M-3 0V20', grey.light, 4) + dot(0, 0, 11, yellow.dark),
);
/**
 * The dark box ends at 54 and the lighter one at 46, so its lower edge looks thick.
 */
export const sign = picture(
  shadow(0) +
    box(-74, -96, 148, 150, red.dark, 20) +
    box(-74, -100, 148, 146, red.base, 20) +
    write(0, 4, '主角', { size: 56, fill: yellow.light }) +
    path('M0 -92L40 -48H16V-28H-16V-48H-40Z', yellow.light),
);
/**
 * The last stripe begins at 292, beyond the bar's end at 286; the cut trims what sticks out at
 * both ends.
 */
export const clapper = picture(
  box(-286, -44, 572, 104, ink.deep, 14) +
    box(-286, -48, 572, 102, ink.dark, 14) +
    cut('M-286 -84H286V-52H-286Z', box(-286, -84, 572, 32, white.light) + times(9, (i) => path(`M${-300 + i * 74} -84h36l-20 32h-36Z`, ink.dark))) +
    pair(dot(250, -68, 7, yellow.base)),
);
export const sock = picture(path('M-14 -34H12V0Q34 2 34 14Q34 22 24 22H-8Q-18 22 -16 8Z', white.light) + box(-15, -34, 28, 10, red.base, 3));
export const beam = picture(
  glow(path('M-30 -1400L-330 0Q0 90 330 0L30 -1400Z', yellow.light, 'opacity=".22"') + oval(0, 0, 330, 60, yellow.light, 'opacity=".35"')),
);
/**
 * Borrows the drawing of a Thing. The Sprites scale it again: 0.8 on her back makes 1.36 in all,
 * 1.2 in the ending 2.04.
 */
export const wings = picture(at(0, 0, thingPicture('featherWings', { look: 'spread' }).svg(), 1.7));
export const night = picture(box(-430, -960, 860, 1860, violet.deep));
/** From the ring at her belt to the very top. */
export const wires = picture(pair(line('M26 0L104 -700', grey.light, 6) + line('M24 0L102 -700', white.light, 2)));

/** Whatever hangs there can see, if it must. */
export const eyes = picture(pair(oval(31, 0, 32, 38, ink.dark) + oval(31, 0, 28, 34, white.light)));
/**
 * Apart from the eyes, so that they can look elsewhere: Missed lowers them by 14, and with their
 * radius of 14 they still stay inside the white, which is 34 high from its middle.
 */
export const pupils = picture(pair(dot(31, 0, 14, ink.deep) + dot(36, -6, 5, white.light)));
/**
 * Missed scales only its width, so it keeps its full length of 900.
 */
export const rope = picture(line('M0 0V-900', cream.deep, 8) + line('M-2 0V-900', cream.base, 3));
/** For a dog with an eye on a tree, up there to its right; (0, 0) is between the eyes. */
export const gaze = picture(
  [-19, 19]
    .map((x) => oval(x, 0, 14, 16, ink.dark) + oval(x, 0, 12, 14, white.light) + dot(x + 5, -6, 7, ink.deep) + dot(x + 7, -9, 2.4, white.light))
    .join(''),
);
