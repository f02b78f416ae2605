import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { chopstick, slippers } from './figures';

const { red, yellow, white, cream, walnut, grey } = TONES;

const W = 440;
/** Hangs from a golden pole on two long ropes; tassels at its foot. */
const cloth = (top: number, bottom: number): Svg =>
  pair(line(`M250 -1400V${top}`, yellow.deep, 5)) +
  box(-W, top, 2 * W, bottom - top, red.base) +
  times(
    11,
    (i) =>
      box(-W + 14 + i * 80, top, 30, bottom - top, red.dark, 0, 'opacity=".45"') +
      box(-W + 62 + i * 80, top, 12, bottom - top, red.light, 0, 'opacity=".35"'),
  ) +
  box(-W, bottom - 22, 2 * W, 12, yellow.base) +
  times(44, (i) => box(-W + 4 + i * 20, bottom - 10, 12, 16, yellow.dark, 3)) +
  box(-W, top - 8, 2 * W, 14, yellow.dark, 7) +
  box(-W, top - 8, 2 * W, 6, yellow.light, 3);

/** Closed, the one ends where the other begins, above the trouser legs. No bun may look out at the top: granny is the smallest, and would be missed there. */
export const upperCloth = picture(cloth(-214, 202));
export const lowerCloth = picture(cloth(-74, 54));

/** Every penny since the wedding. */
export const book = picture(
  box(-270, -120, 540, 250, ROLE.shade, 18, 'opacity=".3"') +
    box(-270, -130, 540, 250, walnut.dark, 18) +
    box(-254, -108, 508, 212, cream.dark, 8) +
    box(-254, -114, 508, 212, cream.light, 8) +
    times(4, (i) => line(`M-236 ${-50 + i * 42}H236`, cream.dark, 3)) +
    line('M-200 -108V92', red.light, 3) +
    times(9, (i) => box(-218 + i * 52, -146, 12, 44, grey.base, 6) + box(-218 + i * 52, -146, 5, 40, white.light, 3)),
);

/** A long cloth hides whoever sits under the table. */
export const table = picture(
  oval(0, 0, 130, 16, ROLE.shade, 'opacity=".25"') +
    path('M-112 -112H112L124 -6Q104 6 84 -4Q62 8 42 -4Q20 8 0 -4Q-20 8 -42 -4Q-62 8 -84 -4Q-104 6 -124 -6Z', white.base) +
    [-70, -22, 30, 76].map((x) => path(`M${x} -104L${x * 1.12 - 10} -6h14Z`, white.dark)).join('') +
    oval(0, -112, 114, 15, white.light),
);
export const bun = picture(oval(0, -88, 30, 16, grey.base) + dot(0, -117, 21, grey.dark) + chopstick);
export const feet = picture(slippers);
/** For a golden wedding. */
export const fifty = picture(write(0, 0, '50', { size: 46, fill: white.light, rim: red.deep, rimWidth: 7 }));
