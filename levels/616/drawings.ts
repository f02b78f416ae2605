/** A landing at night, and all that makes a hero look like everybody. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { person } from 'art/people';
import { at, box, clip, dot, line, oval, pair, path, STAR, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';
import { inCostume, TROUPE } from 'art/troupe';

/**
 * Each tone is a family of shades such as base, dark and light. Many drawings below paint a dark
 * shape first and a smaller or shifted base shape over it, so that a dark rim is left. The order
 * of the strings joined with + is thus the order of painting.
 */
const { white, blue, green, ink, wood, walnut, red, yellow, sky, teal, cream, sand, pink, violet } = TONES;

/**
 * Drawn in a square of about 32 units, and the grip is a point in that square; its middle, (16,
 * 16), is what `hands` falls back on. With the hanger on, `hands` takes 11 from the y of the grip:
 * 25 becomes 14 here, and 19 becomes 8 for the melon. He then holds it by a higher point, so the
 * thing hangs lower.
 */
export const sack: Held = {
  art:
    path('M9 5Q16 8 23 5L21 9Q28 14 28 23Q28 31 22 31H10Q4 31 4 23Q4 14 11 9Z', sand.dark) +
    path('M10 5.6Q16 8 22 5.6L20 9Q25 14 25 22Q25 29 20 29.6H10Q5 30 5 23Q5 14 11.6 9Z', sand.base) +
    line('M11 9H21', red.base, 1.6) +
    at(15.6, 20, write(0, 0, '米', { size: 10, fill: red.dark })),
  size: 108,
  grip: [16, 25],
};

/** Whole: nobody lands for a slice. */
export const melon: Held = {
  art:
    dot(16, 16, 13.4, green.dark) +
    dot(15.2, 15.2, 12.2, green.base) +
    line('M9 6q-5 10 0 20M16 3.6q-1.4 12 0 25M23 6q5 10 .4 20', green.deep, 2.1) +
    oval(10.4, 8.8, 2.4, 1.5, green.light),
  size: 104,
  grip: [16, 19],
};

/**
 * All strings end at (16, 31), whatever x and y are, so that a bunch can be held at one point. A
 * string starts at y + 6, just inside the oval with its radius of 7, and is painted first, so the
 * balloon covers its upper end. For (8, 9) it runs from (8, 15) to (16, 31).
 */
const balloon = (x: number, y: number, c: typeof red): Svg =>
  line(`M${x} ${y + 6}Q${x} 24 16 31`, ink.base, 0.5) +
  oval(x, y, 5.6, 7, c.dark) +
  oval(x - 0.5, y - 0.5, 5, 6.3, c.base) +
  oval(x - 2, y - 3, 1.2, 1.8, c.light);
/**
 * The red one comes last because it overlaps both neighbours: it begins at x 10.4, while the blue
 * one reaches to 13.6. The grip lies one unit above the knot of the strings.
 */
export const balloons: Held = { art: balloon(8, 9, sky) + balloon(24, 9, yellow) + balloon(16, 7, red), size: 250, grip: [16, 30] };

/** On Sundays they all look like themselves. His face isn't needed for it. */
export const photo = picture(
  line('M-34 -118L0 -150L34 -118', ink.dark, 5) +
    box(-122, -118, 244, 236, wood.deep, 10) +
    box(-122, -122, 244, 232, white.light, 10) +
    clip(
      box(-106, -106, 212, 200, white.light),
      box(-106, -106, 212, 200, sky.base) +
        oval(0, 112, 190, 60, TONES.lime.base) +
        at(
          -44,
          92,
          person({ ...TROUPE.father, dyes: { main: 'blue', legs: 'slate' } }, { pose: 'slouch', mood: 'sleepy', hold: { R: 'briefcase' } }),
          0.45,
        ) +
        at(50, 92, person('mother', { pose: 'hips', mood: 'happy' }), 0.43),
    ) +
    line('M-44 34Q-52 0 -44 -22', ink.base, 3) +
    path('M-44 -92C-14 -92 -6 -66 -12 -48C-18 -28 -36 -22 -44 -18C-52 -22 -70 -28 -76 -48C-82 -66 -74 -92 -44 -92Z', red.base) +
    path('M-62 -74Q-56 -84 -46 -84', red.light),
);
/**
 * The mask and these dyes are also written out in disguise.ts, for a hero who isn't hidden and has
 * no spare costume, and in icon.ts and ending.tsx. Change them together, or he changes colour
 * between the scene, his mirror and the endings. `as const` keeps the names as literal types
 * instead of plain strings.
 */
export const HERO = { extras: ['mask'], dyes: { main: 'blue', legs: 'blue', second: 'red' } } as const;
/** What looks out of his mirror: it frightens him. */
export const reflection = picture(
  clip(
    box(-71, -91, 142, 182, white.light, 16),
    at(0, 224, person(inCostume('father', 'hero', HERO), { pose: 'hips', mood: 'shocked', grounded: false }), 0.86),
  ) + path('M-71 46L16 -91h22L-71 78Z', white.light, 'opacity=".5"'),
);
/**
 * Only the two squares are turned by 45 degrees, which makes a diamond reaching 34 × √2, about 48,
 * from the middle. The character is written outside that group and so stays upright.
 */
export const fu = picture(
  at(0, 0, box(-34, -34, 68, 68, red.dark, 4) + box(-30, -30, 60, 60, red.base, 3), 1, 45) + write(0, 0, '福', { size: 50, fill: yellow.light }),
);
/** What he keeps on the landing. */
export const trunk = picture(
  shadow(600, 0, 40) +
    box(-296, 0, 592, 600, walnut.deep, 22) +
    box(-296, -6, 592, 590, walnut.base, 22) +
    box(-296, -10, 592, 46, walnut.dark, 16) +
    [-220, 210].map((x) => box(x - 24, 6, 48, 60, yellow.dark, 9) + box(x - 24, 4, 48, 52, yellow.base, 9)).join('') +
    box(-150, 62, 270, 82, cream.dark, 14) +
    box(-150, 58, 270, 80, cream.light, 14) +
    write(-15, 100, '下班专用', { size: 54, fill: red.dark }),
);
/**
 * The three pits are 180 apart, with their middles at -266 + 86 = -180, then 0 and 180. These are
 * the x values that scene.tsx gives to the things of a set with (i - 1) * 180, so both spacings
 * have to change together.
 */
export const tray = picture(
  box(-280, -88, 560, 420, wood.dark, 26) +
    box(-280, -94, 560, 420, wood.base, 26) +
    times(3, (i) => box(-266 + i * 180, -80, 172, 154, cream.dark, 24) + box(-266 + i * 180, -80, 172, 147, cream.light, 24)),
);
/**
 * One ray pointing up is repeated ten times, each turned 36 degrees further, which closes the
 * circle. Another number of rays needs another angle.
 */
export const star = picture(
  glow(
    times(10, (i) => at(0, 0, path('M-7 -40L0 -92L7 -40Z', yellow.light, 'opacity=".8"'), 1, i * 36)) +
      at(0, 0, path(STAR, yellow.base), 1.05) +
      at(0, 0, path(STAR, yellow.light), 0.7),
  ),
);
export const ketchup = picture(path('M-13 -4Q0 -12 13 -3Q18 8 6 9Q4 20 -2 9Q-18 10 -13 -4Z', red.base));
/** What the city sends for: large enough to be seen from the air. */
const plungerOf = (length: number): Svg =>
  line(`M0 -34V${-length}`, wood.dark, 20) +
  line(`M-4 -34V${-length}`, wood.light, 9) +
  path('M-62 0Q-66 -58 -24 -60H24Q66 -58 62 0Q0 22 -62 0Z', red.dark) +
  path('M-54 -4Q-56 -52 -20 -54H6Q0 -20 -8 6Q-40 4 -54 -4Z', red.base);
/**
 * The handle runs from y -34 to -190. The cup reaches up to -60 and is painted later, so it hides
 * where the handle begins. Only the handle depends on the length: `stuck` takes 360 to leave room
 * for its crossbar.
 */
export const plunger = picture(plungerOf(190));
/** It was never meant for somebody who flies. */
export const stuck = picture(plungerOf(360) + line('M-60 -358H60', wood.dark, 20) + line('M-58 -361H58', wood.light, 9));
/** Where something stood until now. */
export const fountain = picture(
  oval(0, 30, 250, 44, sky.base) +
    path('M-60 30Q-30 -120 -110 -250Q-60 -270 -30 -210Q0 -330 40 -210Q70 -270 110 -240Q30 -120 60 30Z', sky.base) +
    path('M-24 26Q-4 -110 -60 -220Q-10 -230 4 -270Q20 -220 60 -220Q4 -110 28 26Z', sky.light) +
    pair(dot(150, -200, 16, sky.base) + dot(190, -130, 11, sky.light) + dot(120, -90, 9, sky.base)),
);
/**
 * Six ovals shrink by 8 in radius, from 62 to 22 across, and lie on top of each other. Each covers
 * 13 percent, so the light is faint at the rim and adds up to 1 - 0.87^6, about 57 percent, in the
 * middle.
 */
export const screen = picture(glow(times(6, (i) => oval(0, 0, 62 - i * 8, 60 - i * 8, sky.base, 'opacity=".13"'))));
/**
 * This is the thing in the tray, number 8 there; what it leaves on his face is `ketchup`.
 */
export const bottle = picture(
  path('M-9 -70H9L14 -44Q32 -34 32 -10V56Q32 66 22 66H-22Q-32 66 -32 56V-10Q-32 -34 -14 -44Z', red.dark) +
    path('M-9 -70H4L8 -42Q22 -32 22 -10V60H-22Q-30 60 -30 52V-10Q-30 -34 -12 -44Z', red.base) +
    box(-28, -2, 50, 38, white.light, 6) +
    dot(-3, 17, 13, red.base) +
    path('M-3 6l-6 -8M-3 6l7 -8', green.base),
);
/**
 * The last of the eleven teeth starts at -46 + 10 * 8.7 = 41 and ends at 46, which leaves 4 units
 * of the back free on either side. They begin at y -4, inside the back, so no gap shows between
 * them.
 */
export const comb = picture(box(-50, -20, 100, 20, violet.base, 8) + times(11, (i) => box(-46 + i * 8.7, -4, 5, 32, violet.dark, 2)));
/**
 * At .62 opacity, 38 percent of what lies below comes through. That keeps the costume visible
 * under the worn coat.
 */
const plastic = (d: string): Svg => path(d, sky.light, 'opacity=".62"');
const coat = plastic('M-40 -66Q0 -50 40 -66L86 -14L64 20L52 4V96Q0 110 -52 96V4L-64 20L-86 -14Z');
/** He can be seen through it. */
export const raincoat = picture(coat + line('M0 -56V100M-40 -66Q0 -50 40 -66', white.light, 5) + pair(line('M52 4V96', white.light, 4)));
/** Off him, only hood and drops tell it from a shirt. */
export const wet = picture(
  plastic('M-42 -64Q-58 -136 0 -138Q58 -136 42 -64Q0 -48 -42 -64Z') +
    oval(0, -92, 27, 32, sky.dark, 'opacity=".5"') +
    coat +
    line('M-40 -66Q0 -50 40 -66L86 -14L64 20L52 4V96Q0 110 -52 96V4L-64 20L-86 -14ZM-42 -64Q-58 -136 0 -138Q58 -136 42 -64M0 -56V100', sky.dark, 4) +
    [-26, 28, -20, 24].map((x, k) => oval(x, -20 + k * 28, 5, 8, sky.base)).join(''),
);
/** Over his costume, and too narrow for it. */
export const shirt = picture(
  path('M-40 -66Q0 -50 40 -66L86 -14L62 22L54 6V64Q0 76 -54 64V6L-62 22L-86 -14Z', blue.light) +
    line('M0 -54V70M54 6L46 -22M-54 6L-46 -22', blue.dark, 4) +
    path('M-34 -66L0 -52L-14 -30ZM34 -66L0 -52L14 -30Z', white.light),
);
/** It still flies, hours after him. (0, 0) is its root. */
export const lock = picture(
  path('M-26 6C-22 -34 6 -52 46 -48C34 -42 26 -34 24 -26C40 -34 62 -32 76 -20C56 -18 36 -8 28 8Z', ink.deep) +
    path('M-12 2C-8 -24 8 -38 26 -40C14 -30 8 -14 10 4Z', ink.dark),
);
/**
 * Takes the place of `shirt` among the parts once he is hidden: his outfit is then a shirt itself,
 * and only the tie has to be hung on it.
 */
export const tie = picture(path('M-9 -30H9L6 -16L13 22L0 36L-13 22L-6 -16Z', red.base) + line('M-9 2L10 12', red.dark, 5));

/** What an apron can't hide. */
export const hem = picture(
  path('M-84 -62Q0 -80 84 -62L104 30Q60 14 34 34Q0 12 -34 34Q-60 14 -104 30Z', pink.dark) +
    path('M-78 -60Q-20 -72 20 -70L10 22Q-10 12 -34 30Q-60 12 -98 26Z', pink.base),
);

/**
 * The origin is the middle between the upper corners, so a cape placed on the washing line hangs
 * down from it. The lining is cut wider and longer, 124 against 116 at the lower corners, and
 * painted first, so it shows as a border. The star is laid twice for the same reason.
 */
const cape = (c: typeof red, lining: typeof red): Svg =>
  path('M-92 0Q0 26 92 0L124 262Q84 238 58 270Q26 244 0 274Q-26 244 -58 270Q-84 238 -124 262Z', lining.dark) +
  path('M-92 0Q0 26 92 0L116 250Q82 228 56 258Q26 232 0 262Q-26 232 -56 258Q-82 228 -116 250Z', c.base) +
  line('M-46 30Q-54 140 -64 226M46 30Q54 140 64 226', c.dark, 6) +
  at(0, 126, path(STAR, yellow.dark), 1.7) +
  at(-2, 122, path(STAR, yellow.light), 1.56);
/**
 * Reaches from 24 above the given point to 20 below it. The washing line sags from -16 at its ends
 * to 3 in the middle, so pegs set at y 4 clasp it wherever they are along it.
 */
const peg = (x: number, y: number): Svg => at(x, y, box(-7, -24, 14, 44, wood.dark, 5) + box(-7, -24, 9, 42, wood.light, 4));
/**
 * One eye is given at x 24 and `pair` adds the other. The eyes are painted dark, not cut out, so
 * nothing behind the mask shows through them.
 */
const mask = (c: typeof red): Svg =>
  path('M-52 -14Q0 -30 52 -14Q54 20 24 16Q0 0 -24 16Q-54 20 -52 -14Z', c.dark) + pair(oval(24, 0, 12, 8, ink.deep));
/** Nobody has asked. The line hangs at y 0. */
export const washing = picture(
  line('M-380 -16Q0 22 380 -16', ink.base, 7) +
    at(-176, 0, cape(red, violet)) +
    at(172, 2, cape(pink, teal)) +
    [-260, -92, 90, 256].map((x) => peg(x, 4)).join('') +
    line('M0 8V124', ink.base, 4) +
    at(0, 70, mask(red)) +
    at(0, 134, mask(pink)) +
    peg(0, 14),
);
/** Its cloth is too short for their boots. */
export const table = picture(
  [-286, 286].map((x) => box(x - 15, 40, 30, 180, wood.dark, 8) + box(x - 15, 40, 17, 176, wood.base, 8)).join('') +
    box(-320, -6, 640, 36, wood.base, 16) +
    path(`M-326 -8H326L332 76${times(8, (i) => `Q${290 - i * 83} 118 ${249 - i * 83} 76`)}Z`, red.dark) +
    path(`M-326 -8H326L332 66${times(8, (i) => `Q${290 - i * 83} 108 ${249 - i * 83} 66`)}Z`, red.base) +
    times(24, (i) => dot(-294 + (i % 12) * 54 + (i > 11 ? 26 : 0), i > 11 ? 52 : 18, 8, white.light)),
);
