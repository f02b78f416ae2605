/*
 * Draws the pictures that belong to this level alone, as SVG strings put together from the shared
 * palette and shape helpers. Small pieces such as cheeks, tears and the eye mask are built first
 * and then combined into exported pictures, which the pile, the scene and the two endings place as
 * sprites. Most solid things are painted twice, a darker shape first and a lighter one shifted a
 * little over it, which leaves an edge showing. In these paths y grows downwards, while nodes in
 * the scene count upwards.
 */
import { picture, thingPicture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, cream, sky, blue, red, pink, yellow, orange, green, violet, grey, ink, wood, walnut } = TONES;

/** Flat as a pancake: the face on the left, the tail on the right. The node is where the belly lies. */
const BODY =
  'M-142 20C-160 -14 -130 -50 -84 -50C-40 -54 40 -50 92 -40Q130 -34 146 -46Q158 -52 160 -40Q158 -12 128 2Q134 14 118 18Q60 26 0 24T-110 28Q-134 28 -142 20Z';
/**
 * The outline is painted in blue, then again in white, shifted by 3 and slightly smaller, so that
 * a blue rim stays visible. Change the outline only in BODY, and both follow.
 */
export const body = picture(path(BODY, sky.base) + at(-3, -3, path(BODY, white.light), [0.97, 0.92]) + line('M-20 8Q30 14 80 4', sky.light, 6));
/**
 * Shared by all four faces; in the tearful one they are painted over the tears.
 */
const cheeks = pair(oval(34, 6, 9, 6, pink.base, 'opacity=".6"'));
/**
 * The ring takes two arcs, since an SVG arc that ends where it starts draws nothing. The size of
 * the pupil makes the mood: 6 is frightened, 3.4 terrified.
 */
const wide = (pupil: number): Svg =>
  pair(dot(17, -10, 14, white.light) + line('M4 -10A13 13 0 1 1 30 -10A13 13 0 1 1 4 -10', sky.dark, 3) + dot(17, -9, pupil, ink.deep));
const tears = pair(path('M12 -2Q24 -6 26 2L22 24H10Z', sky.base) + path('M15 0H20L18 22H14Z', white.light));
/** Frightened, terrified, cosy, in tears. */
export const faces = [
  wide(6) + cheeks + line('M-12 10q4 -6 8 0t8 0t8 0', red.deep, 5),
  wide(3.4) + cheeks + oval(0, 12, 9, 11, red.deep) + oval(0, 18, 6, 4, pink.base),
  pair(line('M9 -10Q17 0 26 -10', ink.deep, 5.5)) + cheeks + line('M-7 6Q0 12 7 6', red.deep, 5),
  pair(line('M8 -14L24 -8L9 -2', ink.deep, 5.5)) + tears + cheeks + path('M-11 8Q0 -2 11 8Q9 18 0 18T-11 8Z', red.deep),
].map((art) => picture(at(-88, -10, art, 1.04)));

/** She sees nothing all night. */
const eyeMask =
  line('M-62 -58Q0 -76 62 -58', violet.deep, 8) +
  path('M-50 -72Q0 -84 50 -72Q58 -44 36 -32Q14 -26 0 -42Q-14 -26 -36 -32Q-58 -44 -50 -72Z', violet.dark) +
  path('M-46 -70Q0 -80 46 -70Q52 -46 34 -37Q14 -32 0 -47Q-14 -32 -34 -37Q-52 -46 -46 -70Z', violet.base) +
  pair(line('M14 -56Q25 -46 36 -56', white.light, 5));
/**
 * Pinned to her face bone and spread into her look wherever she sleeps. Waking her sets `sewn` to
 * an empty list, which takes the mask off, so anything else sewn on here would vanish with it.
 */
export const MASKED = { sewn: [{ bone: 'face', art: eyeMask, isHigh: true }] } as const;

/**
 * Hangs in the hall and again, larger, above the queue, so a change shows in both.
 */
export const inn = picture(
  line('M-150 -60V-100M150 -60V-100', walnut.dark, 7) +
    box(-196, -60, 392, 132, walnut.deep, 14) +
    box(-196, -66, 392, 130, walnut.base, 14) +
    box(-182, -54, 364, 106, cream.light, 8) +
    write(-40, -2, '冷宫民宿', { size: 60, fill: ink.deep }) +
    write(134, -2, '-9°', { size: 52, fill: blue.dark }),
);

/** One bar of sound, and a sock in it. */
export const speaker = picture(
  box(-58, -78, 116, 160, ink.dark, 18) +
    box(-58, -82, 112, 156, grey.dark, 18) +
    dot(-2, -34, 26, ink.deep) +
    dot(-2, -34, 15, grey.base) +
    dot(-2, 32, 36, ink.deep) +
    dot(-2, 32, 24, grey.base) +
    dot(-2, 32, 9, ink.dark) +
    path('M8 20H40V64Q44 76 64 76Q74 84 64 92H34Q14 90 12 70Z', pink.dark) +
    path('M10 18H36V62Q40 74 58 76Q66 82 58 88H32Q14 86 12 68Z', pink.base) +
    line('M10 30H36M10 42H36', white.light, 5),
);
/**
 * Each arc starts 24 further right and reaches 14 higher and lower than the one before: from 20
 * with a half height of 20 to 68 with 48. They spread to the right, so whoever needs them on the
 * left gives a negative scaleX.
 */
export const waves = picture(
  [0, 1, 2].map((i) => line(`M${20 + i * 24} ${-20 - i * 14}Q${40 + i * 30} 0 ${20 + i * 24} ${20 + i * 14}`, yellow.base, 9)).join(''),
);
/**
 * The prongs point left and the cable falls away below the node, which sits in the body of the
 * plug.
 */
export const plug = picture(
  line('M20 20Q64 60 20 96T60 170', ink.base, 9) +
    box(-32, -26, 56, 52, ink.dark, 14) +
    box(-32, -30, 52, 50, grey.dark, 14) +
    line('M-32 -16H-54M-32 8H-54', yellow.dark, 9),
);

/**
 * The far edge is 288 wide and the near one 332, which makes the carpet lie on the floor instead
 * of hanging on a wall.
 */
const FLAT = 'M-150 -24H138L166 36H-166Z';
/**
 * Keeps the yellow band and the hump within the carpet's outline; without it the thick stroke
 * could spill over the edge.
 */
const border = (art: Svg): Svg => cut(FLAT, art);
/**
 * Both states are drawn around the same origin, so switching from one to the other doesn't move
 * the carpet. The flat one has a hump and a slip of white paper peeping out at the front; the
 * turned one keeps only its left part and bares the floor where the hump was.
 */
export const carpet = {
  flat: picture(
    path('M-150 -18H138L166 44H-166Z', red.deep) +
      path(FLAT, red.base) +
      border(line('M-138 -12H126L148 24H-148Z', yellow.base, 8) + path('M-50 -24Q0 -64 60 -24Z', red.light)) +
      path('M-56 -22Q-10 -66 60 -22Q0 -10 -56 -22Z', red.light) +
      path('M92 36L128 36L140 66L100 70Z', white.light) +
      line('M104 48h20M108 58h18', red.base, 4),
  ),
  turned: picture(
    path('M-150 -18H-10L10 44H-166Z', red.deep) +
      path('M-150 -24H-10L10 36H-166Z', red.base) +
      path('M-14 -24Q30 -60 44 -10L20 40Q24 0 -14 -24Z', red.dark) +
      path('M40 -20H138L166 36H20Z', walnut.dark, 'opacity=".5"'),
  ),
};
/**
 * The node is at the feet, and the seat's upper edge is 78 above it. With the stool at y -450 that
 * edge is at -372, and the clock at -330, scaled by 0.92, has the bottom of its dial at about
 * -376, so it seems to stand there. Move the two together.
 */
export const stool = picture(
  shadow(110) + line('M-34 -60L-42 0M34 -60L42 0', walnut.dark, 13) + box(-50, -74, 100, 22, walnut.deep, 10) + box(-50, -78, 100, 20, wood.base, 10),
);
/** One minute to three, in a nightcap. */
export const clock = picture(
  pair(line('M26 36L36 50', ink.dark, 10)) +
    dot(0, 4, 50, red.dark) +
    dot(0, 0, 50, red.base) +
    dot(0, 0, 40, white.light) +
    times(12, (i) => at(0, 0, box(-2, -38, 4, 9, ink.base), 1, i * 30)) +
    line('M0 0L20 1', ink.deep, 8) +
    line('M0 0L-4 -30', ink.deep, 5) +
    dot(0, 0, 6, red.dark) +
    path('M-46 -30Q-10 -62 44 -34Q46 -84 88 -62Q76 -100 22 -92Q-40 -84 -46 -30Z', blue.base) +
    line('M-46 -32Q-6 -56 44 -34', white.light, 13) +
    dot(90, -58, 13, white.light),
);
/** What the television shows when somebody finds the remote. */
export const news = picture(
  glow(box(-92, -58, 184, 116, sky.light, 8)) +
    cut('M-92 -58H92V58H-92Z', at(0, 8, face('teacher', 'happy', 92)) + box(-92, 34, 184, 30, blue.dark)) +
    write(0, 46, '晚间新闻', { size: 22, fill: white.light }),
);
/** For her it is a router with three aerials, for a ghost somebody has lit three sticks for the dead. */
export const sticks = picture(
  [-40, 0, 40]
    .map((x) => box(x - 5, -96, 10, 68, walnut.light, 4) + glow(dot(x, -98, 13, red.light, 'opacity=".5"') + dot(x, -98, 8, red.base)))
    .join(''),
);
/** All of them were there, and nobody is on the photo but her. */
export const photo = picture(
  glow(
    cut(
      'M-42 -168Q-42 -180 -30 -180H30Q42 -180 42 -168V-56H-42Z',
      box(-42, -180, 84, 124, violet.light) + box(-38, -128, 76, 90, white.light, 16) + at(0, -112, face('heroine', 'asleep', 62)),
    ),
  ),
);
/**
 * The tip is at the node and the light widens to the left, where the pile lies when the torch
 * appears beside it.
 */
export const beam = picture(glow(path('M0 0L-300 -130V130Z', yellow.light, 'opacity=".45"')));

/** Nobody stands on them. */
export const weight = picture(
  box(-78, -14, 156, 40, TONES.mint.dark, 14) +
    box(-78, -24, 156, 42, TONES.mint.base, 14) +
    box(-52, -104, 104, 84, ink.deep, 16) +
    write(0, -62, '0.0', { size: 60, fill: green.light }),
);
/**
 * The pillow from the shared things, shrunk to a fifth, so that it matches the one drawn
 * elsewhere.
 */
const feather = at(16, 22, thingPicture('pillow').svg(), 0.2);
/**
 * `satisfies` checks both hands against Held and still keeps the literal types that `as const`
 * gives.
 */
export const PILLOWS = { L: { art: feather, size: 120, grip: [16, 20] }, R: { art: feather, size: 120, grip: [16, 20] } } as const satisfies Record<
  string,
  Held
>;

/**
 * Twelve discs with radii from 380 down to 116 lie on top of each other, each nearly clear. At the
 * rim there is one layer of 0.06, in the middle all twelve, which add up to about 0.52, so the
 * light fades outwards without a gradient.
 */
export const warm = picture(glow(times(12, (i) => dot(0, 0, 380 - i * 24, orange.light, 'opacity=".06"'))));
/** Downwards, and warm. */
export const gust = picture(
  [-40, 0, 40].map((x, i) => line(`M${x} 0q${-12 + i * 12} 22 0 44t0 40`, [orange.light, yellow.light, orange.light][i] ?? '', 12)).join(''),
);
/**
 * Hangs down from its node: placed at y 470, it ends at 370.
 */
export const cord = picture(line('M0 0V100', ink.base, 9));
/** Up to the ceiling. */
export const dread = picture(
  path(
    'M-150 420Q-240 60 -170 -120Q-260 -220 -180 -250L-130 -200Q-150 -340 -90 -330L-50 -250Q-20 -380 20 -260Q80 -380 90 -240Q190 -320 160 -170Q240 -180 170 -90Q240 80 150 420Z',
    ink.deep,
    'opacity=".55"',
  ),
);
/**
 * The digits are painted and don't run; only the ending in which she wakes shows them.
 */
export const time = picture(
  box(-118, -52, 236, 110, ink.deep, 20) + box(-118, -58, 236, 108, ink.base, 20) + write(0, -4, '3:00', { size: 84, fill: red.light }),
);
