/** A bathroom in which nothing is thrown away. */

import { picture } from 'art';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { drop as drip } from 'art/things/home-parts';

const { white, yellow, sky, sand, grey, red, cream } = TONES;

/**
 * A strip is centred on the origin, so that it turns about its own middle. y grows downwards here,
 * unlike in the scene, so the second box is shade along the lower edge.
 */
const strip = (turn: number, w = 70): Svg =>
  at(0, 0, box(-w / 2, -10, w, 20, sand.light, 2, 'opacity=".92"') + box(-w / 2, 4, w, 6, sand.base, 0, 'opacity=".5"'), 1, turn);
/**
 * Two strips crossed at uneven angles, 24 and -28. They belong to the wall and not to the notice,
 * so they stay behind when it falls.
 */
export const tape = picture(strip(24) + strip(-28));
export const patch = picture(strip(-12, 54));

/**
 * The words go on after the paper, and the strip of tape last, over its top edge. The darker box
 * reaches 60 and the lighter one 54, which leaves an edge of 6 below.
 */
const sheet = (words: Svg): Svg =>
  box(-78, -56, 156, 116, cream.dark, 5) + box(-78, -58, 156, 112, cream.light, 5) + words + at(0, -56, strip(3, 54));
const hand = { size: 34, fill: red.dark };
/** As in the old tale, it tells what is behind it. */
export const notice = picture(sheet(write(0, -22, '此处没有', hand) + write(0, 18, '三百块', hand)));
/**
 * The other side of the notice: a tap turns to it, the next one back. Its single line stands at
 * -2, midway between the two lines in front, at -22 and 18.
 */
export const denial = picture(sheet(write(0, -2, '真的没有', hand)));

/** The last bit of toothpaste is beaten out. */
export const hammer = picture(at(0, 0, prop('hammer', 104), 1, 12));
/** By the end of its handle, with a blob on its head. */
export const raised = picture(
  at(8, -46, prop('hammer', 120), 1, 28) + dot(-22, -104, 10, white.light) + dot(-30, -98, 7, white.light) + dot(-18, -96, 5, sky.light),
);
/**
 * Drawn about its foot, since it lies on the floor. The scene has three, and each drag of the
 * hammer that hits nothing shows the next.
 */
export const blob = picture(dot(0, -5, 8, white.dark) + dot(0, -7, 7, white.light) + dot(-2, -9, 3, sky.light));

/** Every drop counts. */
export const jar = picture(
  path('M-22 -52H22L20 -4Q20 0 16 0H-16Q-20 0 -20 -4Z', sky.light, 'opacity=".8"') +
    path('M-21 -22H21L20 -4Q20 0 16 0H-16Q-20 0 -20 -4Z', sky.dark, 'opacity=".7"') +
    box(-25, -58, 50, 8, grey.light, 4) +
    box(-15, -42, 30, 28, cream.light, 4) +
    write(0, -28, '省', { size: 24 }),
);
export const drop = picture(drip(0, 0, 7, sky.dark));
/**
 * The two dark dots are its holes, and all that tells it from a coin.
 */
export const button = picture(
  dot(0, 0, 12, yellow.dark) + dot(0, -2, 11, yellow.base) + dot(-4, -2, 2.4, yellow.deep) + dot(4, -2, 2.4, yellow.deep),
);

/** Tea bags are good for a week. */
export const teabags = picture(
  path('M-110 -2Q0 26 110 -2V3Q0 31 -110 3Z', grey.dark) +
    [-74, -26, 26, 74]
      .map((x, i) =>
        at(
          x,
          10 + (i % 3 ? 6 : 0),
          box(-13, 4, 26, 30, [cream.deep, cream.dark, cream.base, cream.light][i] ?? '', 4) + box(-4, -6, 8, 14, TONES.wood.base, 2),
        ),
      )
      .join(''),
);
/** What is left of forty pieces of soap. */
export const soap = picture(
  [TONES.pink, TONES.mint, TONES.violet, TONES.yellow].map((c, i) => box(-26 + (i % 2) * 5, -12 - i * 9, 48 - i * 5, 11, c.base, 5)).join(''),
);
/**
 * Four characters of size 27 take about 108 of the 128, so a longer text needs a smaller size.
 */
const sign = (words: Svg): Svg => box(-64, -26, 128, 54, TONES.blue.dark, 8) + box(-64, -28, 128, 52, TONES.blue.base, 8) + words;
export const bathSign = picture(sign(write(0, -2, '三人一缸', { size: 27, fill: white.light })));
export const flushSign = picture(sign(write(0, -2, '攒够再冲', { size: 27, fill: white.light })));

// a shop window, where the wall was

export const awning = picture(
  path('M-210 -58H210L250 26H-250Z', cream.light) +
    times(5, (i) => path(`M${-210 + i * 93.3} -58h46.7l${8.9 * (i - 2) + 4} 84h-55.6Z`, red.base)) +
    times(9, (i) => path(`M${-250 + i * 55.6} 22h55.6a27.8 24 0 0 1 -55.6 0Z`, i % 2 ? cream.dark : red.dark)),
);
export const price = picture(
  box(-190, -54, 380, 118, red.dark, 20) + box(-190, -60, 380, 114, yellow.light, 20) + write(0, -3, '冰棍两根6元', { size: 58, fill: red.dark }),
);
/**
 * The sheet runs from -53 to 110, so most of it hangs below the grip at the origin.
 */
export const bill: Held = {
  art:
    box(-62, -50, 124, 160, cream.dark, 6) +
    box(-62, -53, 124, 158, white.light, 6) +
    write(0, 37, '修墙', { size: 36, fill: TONES.blue.dark }) +
    write(0, 80, '500', { size: 54, fill: red.dark }),
  size: 32,
  grip: [0, 0],
};
