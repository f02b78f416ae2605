/** A castle at night, ten times the same dress, and a shoe. */
import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { mix, TONES } from 'art/palette';
import { face } from 'art/people';
import { drawPiece } from 'art/piece';
import { prop } from 'art/props';
import { find } from 'art/registry';
import { at, box, cut, dot, line, oval, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, ink, violet, blue, sky, yellow, orange, sand, red, green, lime, teal, walnut, cream } = TONES;

// The castle
const stone = (c: string, x: number, y: number): Svg => box(x, y, 54, 22, c, 7);
/**
 * Each spot is the upper left corner of a block, not its middle.
 */
const stones = (c: string, spots: readonly (readonly [number, number])[]): Svg => spots.map(([x, y]) => stone(c, x, y)).join('');
/**
 * Scattered by remainders instead of chance, so that every drawing gives the same sky. Number 5
 * lands at -215, -795 with a radius of 4: 865 leaves 145 of 720, and 485 leaves 65 of 420. No star
 * comes lower than -441.
 */
const star = (i: number): Svg => dot(((i * 173) % 720) - 360, -860 + ((i * 97) % 420), 2 + (i % 3), white.light);
/**
 * Here x is the middle and top the upper edge of the wall, as y grows downwards. The roof juts out
 * by 16 on both sides and rises by 1.1 widths: the one of 190 at -600 ends in a tip at -809. It
 * starts 4 below the edge, so no sky shows between them.
 */
const turret = (x: number, w: number, top: number): Svg =>
  box(x - w / 2, top, w, 900, blue.deep) +
  box(x - w / 2, top, w * 0.36, 900, mix(blue.deep, violet.deep, 0.5)) +
  path(`M${x - w / 2 - 16} ${top + 4}L${x} ${top - w * 1.1}L${x + w / 2 + 16} ${top + 4}Z`, violet.dark);
/**
 * Stands on y and is h high with its round top included. For a width of 190 and a height of 320 on
 * -130, the sides go up to -355 and the half circle of 95 ends at -450. The height must be at
 * least half the width, or the sides would turn downwards.
 */
const arch = (x: number, y: number, w: number, h: number, c: string): Svg =>
  path(`M${x - w / 2} ${y}V${y - h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w / 2} ${y - h + w / 2}V${y}Z`, c);
/**
 * How far each step lies below the last one; the front of the carpet is cut to fit it, 20 for the
 * tread and 14 for the rise.
 */
const STEP = 34;
/** From the door down to the left. */
const stair: Svg = times(24, (i) => {
  // From 176, -152 at the door to -629, 630 at the last of 24. Each block is 84 high, though the
  // next begins 34 lower, and covers the rest because it is drawn later; counted the other way
  // round, the treads would vanish.
  const [x, y] = [176 - i * 35, -152 + i * STEP];
  return (
    box(x - 124, y, 248, STEP + 50, blue.dark, 6) +
    box(x - 124, y, 248, 20, mix(violet.light, blue.light, 0.4), 8) +
    box(x - 74, y, 148, 20, red.base) +
    box(x - 74, y + 20, 148, STEP - 20, red.dark)
  );
});
/**
 * The two lit boxes at the end are the ballroom. They reach 8 to 20 beyond the hole in the wall on
 * every side, so its edges never show the night behind. Whoever moves the window has to move them
 * as well.
 */
export const night = picture(
  box(-380, -900, 760, 1000, ink.deep) +
    times(40, star) +
    dot(-250, -640, 60, cream.light) +
    turret(-300, 90, -520) +
    turret(-20, 80, -560) +
    turret(200, 190, -600) +
    box(-350, -470, 360, 160, yellow.light) +
    box(-350, -360, 360, 50, orange.light),
);
/** The ballroom's window is a hole in it. */
export const wall = picture(
  path(
    'M-380 -500H380V-60H-380ZM-340 -452V-330H0V-452Q0 -462 -10 -462H-330Q-340 -462 -340 -452Z',
    mix(blue.deep, blue.dark, 0.4),
    'fill-rule="evenodd"',
  ) +
    stones(mix(blue.deep, blue.dark, 0.8), [
      [-350, -230],
      [-220, -270],
      [-120, -190],
      [20, -250],
      [30, -360],
      [-330, -150],
    ]) +
    [-227, -113].map((x) => box(x - 5, -462, 10, 136, sand.deep)).join('') +
    box(-354, -334, 368, 24, sand.dark, 8) +
    box(-354, -474, 368, 18, sand.dark, 8) +
    arch(190, -130, 190, 320, sand.deep) +
    arch(190, -130, 166, 306, yellow.base) +
    arch(190, -130, 120, 270, yellow.light),
);
/**
 * Its upper edge lies above the lower edge of the wall, at -60, and hides it. The stair comes
 * last, on top of the grass.
 */
export const lawn = picture(
  path('M-380 -150Q-100 -190 380 -140V900H-380Z', teal.deep) + path('M-380 -110Q0 -60 380 -120V900H-380Z', mix(green.deep, teal.deep, 0.4)) + stair,
);
/**
 * Centred on 0, 0, the point around which the marks are turned and on which the hands sit.
 */
export const clockFace = picture(
  dot(0, 0, 66, sand.deep) + dot(0, 0, 57, cream.light) + times(12, (i) => at(0, 0, box(-3, -52, 6, 12, ink.dark), 1, i * 30)),
);
/**
 * Drawn pointing straight up, with 4 units beyond the middle, so that an angle of 0 means twelve.
 */
export const hourHand = picture(box(-5, -32, 10, 36, ink.dark, 5));
/**
 * Begins at an angle of 60 in the scene, ten minutes short of the hour. The controller takes off 6
 * for every lady who gets in, so after the tenth it stands at 0, straight up.
 */
export const minuteHand = picture(box(-4, -48, 8, 52, red.base, 4));

// One shoe each
const glass: Svg =
  path('M3 9Q9 7 11 14Q15 21 24 21Q30 22 30 26H15Q11 24 9 19L8 27H5Z', sky.light) +
  path('M3 9Q9 7 11 14Q15 21 24 21Q20 24 14 21Q8 17 3 9Z', sky.base) +
  line('M13 21Q18 24 25 23.4', white.light, 1.4) +
  dot(13, 17, 2.4, white.light);
/**
 * Drawn directly in the box of 32, so it needs no shrinking. The grip lies at the heel.
 */
export const shoe: Held = { art: glass, size: 76, grip: [6, 22] };

/**
 * Drawn in a space of 160 and shrunk to 32, a fifth. The grip at 27, 10 is 55 to the right of the
 * middle and 30 above it, just inside the edge of the board, which ends at 56. The words count
 * from the same middle and lie on top.
 */
const page = (words: Svg): Held => ({
  art: at(
    16,
    16,
    box(-56, -74, 112, 148, walnut.base, 10) + box(-48, -60, 96, 128, cream.light, 6) + box(-20, -82, 40, 20, sand.dark, 6) + words,
    32 / 160,
  ),
  size: 136,
  grip: [27, 10],
});
/**
 * Shared by both pages, so that the list reads the same before and after it is struck out.
 */
const wanted =
  write(0, -34, lettering('名单'), { size: 30 }) +
  write(0, 8, '灰姑娘', { size: 30, fill: blue.dark }) +
  write(0, 44, '1 位', { size: 32, fill: red.base });
export const list = page(wanted);
/**
 * The cross comes after the words and so lies over them. Size and grip are those of the plain
 * list, so the page stays put in his hand when one replaces the other.
 */
export const struckOut = page(wanted + line('M-44 -20L44 44M44 -20L-44 44', red.base, 9));

// What has been brought along for the guards
export const portrait = picture(
  box(-62, -80, 124, 160, red.base, 8) +
    box(-52, -70, 104, 108, yellow.light, 6) +
    cut('M-52 -70H52V38H-52Z', at(0, 4, face('guard', 'smug', 92))) +
    write(0, 58, lettering('最佳保安'), { size: 26, fill: white.light }),
);
/**
 * The same wig, in the same look and tone, and the same mask that the guard wears as a count. The
 * mask is drawn after the wig, or the curls would cover it.
 */
export const disguise = picture(
  path('M-40 70H40L30 52H-30Z', walnut.dark) +
    box(-8, 20, 16, 40, walnut.base) +
    at(0, -8, drawPiece(find('things', 'stageWig'), { look: 'curly', tone: 'white' }), 0.86) +
    at(0, 0, drawPiece(find('things', 'faceMask')), 0.72),
);
export const warmMilk = picture(at(0, 14, prop('glass-of-milk', 110)) + line('M-16 -46Q-30 -64 -16 -80M14 -46Q0 -64 14 -82', white.light, 7));

/**
 * Four blobs of one colour run together into a single cloud. The squiggles are added after joining
 * them, so that no blob covers a line.
 */
export const whiff = picture(
  [
    [-60, 10, 46],
    [-10, -16, 58],
    [54, 8, 50],
    [0, 30, 50],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, lime.base))
    .join('') + line('M-50 0Q-30 -20 -10 0T30 0M-20 34Q0 14 20 34T60 30', lime.dark, 7),
);
export const crowing = picture(write(0, 0, lettering('喔喔喔！'), { size: 66, fill: red.base, rim: white.light, rimWidth: 16 }));
/**
 * Each letter is larger, higher and further to the right than the one before.
 */
export const snore = picture(
  write(0, 0, 'Z', { size: 50, fill: white.light }) +
    write(34, -36, 'Z', { size: 66, fill: white.light }) +
    write(76, -84, 'Z', { size: 84, fill: white.light }),
);
/**
 * Shown by the controller when a prop is let go while the guard is occupied. A corner of 36 is
 * half the height, which makes the ends fully round.
 */
export const busy = picture(box(-150, -36, 300, 72, ink.dark, 36) + write(0, 0, lettering('保安繁忙中'), { size: 40, fill: white.light }));

/**
 * The same forty stars as over the castle. The road widens from 320 at the top to 760 at the
 * bottom, the full width of the picture.
 */
export const hill = picture(
  box(-380, -900, 760, 1000, ink.deep) +
    times(40, star) +
    dot(210, -420, 120, cream.light) +
    path('M-380 -260Q0 -360 380 -260V900H-380Z', teal.deep) +
    path('M-160 -300H160L380 900H-380Z', red.dark),
);

/**
 * Four bars through the middle make eight spokes, 45 degrees apart. The hub is drawn last to cover
 * their crossing.
 */
const wheel = (x: number, r: number): Svg =>
  at(
    x,
    0,
    dot(0, 0, r, sand.deep) +
      dot(0, 0, r * 0.76, teal.deep) +
      times(4, (i) => at(0, 0, box(-4, -r, 8, r * 2, sand.deep), 1, i * 45)) +
      dot(0, 0, r * 0.24, sand.dark),
  );
/** It has brought all ten, and their luggage. */
export const coach = picture(
  shadow(330, 66) +
    line('M-150 20Q-210 10 -214 -40', sand.deep, 12) +
    times(5, (i) => oval([-96, 96, -54, 54, 0][i] ?? 0, -70, 62, 100, i % 2 ? orange.deep : i === 4 ? orange.base : orange.dark)) +
    line('M0 -166Q4 -204 34 -210Q60 -212 58 -190', green.dark, 15) +
    arch(0, 10, 84, 120, ink.deep) +
    arch(0, 6, 66, 104, yellow.base) +
    at(-104, 28, wheel(0, 44)) +
    at(104, 28, wheel(0, 44)),
  { light: 'night' },
);
/** Of the pumpkin: it sleeps with the other one. */
export const eye = picture(oval(0, 0, 36, 25, white.light) + dot(6, 2, 16, ink.deep) + dot(12, -4, 5, white.light));
/** A gentleman's, size 43. */
export const hisShoe = picture(
  path('M-62 -44Q-30 -52 -14 -30Q10 -8 46 -6Q74 0 70 26H-60Q-74 -6 -62 -44Z', yellow.base) +
    path('M-62 -44Q-30 -52 -14 -30Q-30 -26 -58 -22Z', orange.dark) +
    box(-66, 22, 140, 14, walnut.deep, 6) +
    box(-64, 30, 36, 16, walnut.deep, 4) +
    box(0, -22, 34, 26, white.light, 6) +
    box(8, -15, 18, 12, yellow.dark, 3),
);
/**
 * The rays begin 70 from the middle, which leaves room for a figure. There they are 24 wide and 30
 * degrees apart, so they don't touch, and no overlap makes the half-transparent yellow denser.
 */
export const glory = picture(times(12, (i) => at(0, 0, path('M-12 -70L0 -190L12 -70Z', yellow.light, 'fill-opacity=".5"'), 1, i * 30)));
