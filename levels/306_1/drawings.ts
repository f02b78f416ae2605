/** A haunted manor, and what holds it up. */

import { picture } from 'art';
import { print } from 'art/components/ui/caption';
import { live } from 'art/components/ui/live';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, fade, line, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { textWidth } from 'engine';

const { white, red, yellow, walnut, wood, ink, grey, sky, teal, cream } = TONES;

/** Drawn round whatever is false. */
export const stamp = flat(
  dot(0, 0, 44, 'none', `stroke="${white.light}" stroke-width="13"`) +
    dot(0, 0, 44, 'none', `stroke="${red.base}" stroke-width="8"`) +
    at(0, 0, write(0, 0, '假', { size: 50, fill: red.base, rim: white.light, rimWidth: 10 }), 1, -12),
);

/** The bat hangs on a fishing rod. */
export const rod = picture(
  line('M-150 34Q-70 -34 10 -30', walnut.dark, 11) +
    line('M-150 30Q-70 -38 10 -34', wood.light, 5) +
    dot(-104, 4, 15, grey.dark) +
    dot(-104, 3, 8, grey.light),
);
export const thread = picture(line('M0 0V96', white.light, 3, 'opacity=".8"'));
/**
 * Called above its definition, which works because function declarations are hoisted. As a const
 * arrow, glowing would not be ready yet and loading the module would throw.
 */
export const eyes = picture(glowing(red.light, 9, 5));
/**
 * Draws each eye as a faint halo of radius 2r, the eye itself and a spark. The centres lie at
 * -apart and apart, so halos touch where apart is 2r, as in jarEyes with 24 and 12, and overlap a
 * little in eyes with 9 and 5.
 */
function glowing(colour: string, apart: number, r: number): Svg {
  return [-1, 1]
    .map(
      (side) => dot(side * apart, 0, r * 2, colour, 'opacity=".35"') + dot(side * apart, 0, r, colour) + dot(side * apart, 0, r * 0.45, white.light),
    )
    .join('');
}
export const jarEyes = picture(glowing(yellow.base, 24, 12));

/**
 * Where the paint runs down from the letters. The remainder makes the lengths uneven yet the same
 * on every drawing: 14, 31, 18, 35, 22, 39.
 */
const runs = [-96, -58, -14, 22, 50, 88];
/** A ghost that can't spell. */
export const scrawl = picture(
  write(0, 0, '这里有gui', { size: 50, fill: red.base }) + runs.map((x, i) => line(`M${x} 18v${14 + ((i * 17) % 30)}`, red.base, 7)).join(''),
);
/**
 * Kept as bare Svg beside the finished picture, so that it can also be set into another drawing.
 */
export const ketchup: Svg =
  path('M-20 -34H20L24 42Q24 50 16 50H-16Q-24 50 -24 42Z', red.base) +
  path('M-20 -34H-8L-12 50H-16Q-24 50 -24 42Z', red.light) +
  path('M-12 -34L-5 -58H5L12 -34Z', white.light) +
  dot(2, 12, 13, cream.light) +
  dot(2, 12, 8, red.dark);
export const sauce = picture(ketchup);
export const chip = picture(box(-5, -26, 11, 52, yellow.dark, 3) + box(-5, -26, 6, 52, yellow.light, 3));
export const drop = picture(path('M0 -14Q10 2 0 8Q-10 2 0 -14Z', red.base));

/** Whose hand is this? */
export const goldWatch = picture(
  box(-25, -7, 50, 15, yellow.dark, 6) + dot(0, 0, 19, yellow.dark) + dot(0, -1, 15, white.light) + line('M0 -9V0H7', ink.dark, 3.5),
);
/**
 * Two pairs of arcs round the origin, each a sixth of a circle, at upper left and lower right. For
 * radius 70 the first runs from (-35, -60) to (-70, 0).
 */
export const thumps = picture(
  [70, 96]
    .map((r) =>
      line(`M${-r * 0.5} ${-r * 0.86}A${r} ${r} 0 0 0 ${-r} 0M${r * 0.5} ${r * 0.86}A${r} ${r} 0 0 0 ${r} 0`, white.light, 6, 'opacity=".6"'),
    )
    .join('') +
    write(-52, 84, '咚', { size: 34, fill: white.light }) +
    write(54, -88, '咚', { size: 28, fill: white.light }),
);
export const cable = picture(line('M0 0Q-22 90 20 130T92 150', white.dark, 9) + line('M0 0Q-22 88 20 128T92 148', white.light, 5));
export const sherds = picture(
  [-52, -20, 22, 54].map((x, i) => at(x, -6, path('M-18 8L-10 -16L12 -12L18 8Z', i % 2 ? walnut.dark : walnut.base), 1, i * 40 - 50)).join(''),
);
export const leak = picture(
  box(-74, -4, 148, 9, yellow.light, 4) +
    box(-84, -9, 168, 19, yellow.base, 9, 'opacity=".45"') +
    path('M-70 4H70L112 42H-112Z', yellow.base, 'opacity=".22"'),
);
/** Low enough for old knees. */
export const landing = picture(
  box(-128, 0, 256, 96, walnut.dark, 6) + times(5, (i) => box(-120 + i * 49, 16, 42, 76, walnut.base, 4)) + box(-136, -6, 272, 24, wood.base, 8),
);
export const footBath: Svg =
  path('M-50 -20H50L40 26Q0 40 -40 26Z', wood.base) +
  line('M-46 2Q0 18 46 2', yellow.dark, 7) +
  path('M-50 -20Q0 -40 50 -20Q0 -2 -50 -20Z', sky.base);
export const tub = picture(footBath);

/**
 * Takes half the width and half the height, both of which must exceed 24. The even-odd rule leaves
 * the middle open: for gilt, with 88 and 106, the opening is 128 by 164.
 */
const frame = (w: number, h: number): Svg =>
  path(`M${-w} ${-h}H${w}V${h}H${-w}ZM${-w + 24} ${-h + 24}V${h - 24}H${w - 24}V${-h + 24}Z`, yellow.dark, 'fill-rule="evenodd"') +
  path(`M${-w + 6} ${-h + 6}H${w - 6}V${h - 6}H${-w + 6}ZM${-w + 18} ${-h + 18}V${h - 18}H${w - 18}V${-h + 18}Z`, yellow.base, 'fill-rule="evenodd"');
export const gilt = picture(frame(88, 106));

/**
 * Points straight up and is then turned by 30 degrees an hour, so 3 gives 90. The long hand of
 * tallClock stays at 0, which is why that clock shows full hours only.
 */
const hand = (hour: number, length: number, width: number): Svg => at(0, 0, line(`M0 0V${-length}`, ink.dark, width), 1, hour * 30);
/** It strikes whatever is asked for. */
export const tallClock = (hour: number) =>
  picture(
    path('M-64 -128Q0 -186 64 -128V190H-64Z', walnut.dark) +
      path('M-54 -122Q0 -172 54 -122V180H-54Z', walnut.base) +
      dot(0, -76, 48, yellow.dark) +
      dot(0, -78, 42, cream.light) +
      times(12, (i) => at(0, -78, box(-2, -38, 4, i % 3 ? 6 : 11, ink.dark, 2), 1, i * 30)) +
      at(0, -78, hand(hour, 20, 8) + hand(0, 32, 5) + dot(0, 0, 5, red.base)) +
      box(-34, -14, 68, 170, ink.dark, 10) +
      line('M0 -14V96', yellow.dark, 6) +
      dot(0, 108, 22, yellow.base),
  );
/**
 * Its disc has the same radius of 40 as the lamp's, so one can stand exactly where the other is.
 */
export const moon = picture(
  dot(0, 0, 56, yellow.light, 'opacity=".25"') + dot(0, 0, 40, yellow.light) + dot(-12, -10, 8, yellow.base) + dot(14, 10, 11, yellow.base),
);
/** What the moon is by day. */
export const moonLamp = picture(
  line('M0 -300V-40', ink.dark, 5) +
    dot(0, 0, 40, cream.light) +
    dot(0, 0, 40, yellow.light, 'opacity=".6"') +
    path('M-16 -36H16L11 -56H-11Z', ink.base),
);
export const wail = picture(
  at(-52, 10, write(0, 0, '呜', { size: 54, fill: teal.light }), 1, -14) +
    at(10, -12, write(0, 0, '呜', { size: 42, fill: teal.light }), 1, 10) +
    line('M40 -12q14 -18 28 0t28 0', teal.light, 8),
);
export const cobweb = picture(fade(0.75, prop('spider-web', 130)));
export const smoke = picture(line('M0 0q-14 -16 0 -32t0 -32', white.light, 8, 'opacity=".7"') + write(4, -86, '嘘', { size: 42, fill: white.light }));

// what a viewer of the stream sees around it

const corner = line('M0 46V0H46', white.light, 7, 'opacity=".75"');
/**
 * The index gives place and turn at once: 0 is top left, 1 top right with 90 degrees, 3 bottom
 * left with 270. Index 2, the bottom right, is left out.
 */
export const finder = flat([0, 1, 3].map((i) => at(i % 3 ? 330 : -330, i < 2 ? -440 : 440, corner, 1, i * 90)).join(''));

export const Viewers = live({ text: '12' }, ({ text }) => {
  // Width of the dark pill, which starts at 122. For a number 60 wide it is 144: the number spans
  // 182 to 242, clear of the eye that ends at 169, and 24 remain before the pill ends at 266.
  const w = textWidth(text, 30) + 84;
  return (
    box(0, -24, 112, 48, red.base, 24) +
    dot(24, 0, 8, white.light) +
    print(68, 0, '直播', { size: 28, fill: white.light }) +
    box(122, -24, w, 48, ROLE.bar, 24, 'opacity=".8"') +
    at(152, 0, path('M-17 0Q0 -19 17 0Q0 19 -17 0Z', white.light) + dot(0, 0, 7, ink.dark)) +
    print(122 + (w + 36) / 2, 0, text, { size: 30, fill: white.light })
  );
});
/** What somebody writes who watches. */
export const Comment = live({ text: '', tone: 'teal' as 'teal' | 'pink' | 'blue', size: 26 }, ({ text, tone, size }) => {
  // All measures follow the size, so a larger comment keeps its proportions. The text starts at
  // twice the size, behind the face, and 0.6 of it remains at the end: 52 and 15.6 for size 26. It
  // grows to the right from x 0, so the left edge stays put.
  const w = textWidth(text, size) + size * 2.6;
  return (
    box(0, -size, w, size * 2, ROLE.bar, size, 'opacity=".86"') +
    dot(size, 0, size * 0.72, TONES[tone].base) +
    dot(size, -size * 0.14, size * 0.3, white.light) +
    path(`M${size * 0.5} ${size * 0.46}Q${size} ${-size * 0.1} ${size * 1.5} ${size * 0.46}Z`, white.light) +
    print(size * 2 + (w - size * 2.6) / 2, 0, text, { size, fill: white.light })
  );
});
