import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, path, type Svg, times } from 'art/svg';

const [W, H] = [320, 400];
const { red, yellow } = TONES;

const body = (): Svg =>
  box(-W / 2, -H / 2 + 12, W, H, red.deep, 36) +
  box(-W / 2, -H / 2, W, H, red.base, 36) +
  times(5, (i) => line(`M${-150 + i * 60} 176a30 30 0 0 1 60 0M${-136 + i * 60} 176a16 16 0 0 1 32 0`, red.dark, 6));
const flap = (): Svg =>
  path(`M${-W / 2} -60V-164Q${-W / 2} ${-H / 2} -124 ${-H / 2}H124Q${W / 2} ${-H / 2} ${W / 2} -164V-60Q0 60 ${-W / 2} -60Z`, red.dark) +
  line(`M${-W / 2 + 4} -60Q0 60 ${W / 2 - 4} -60`, yellow.base, 9);
const seal = (): Svg => dot(0, 7, 62, yellow.dark) + dot(0, 0, 62, yellow.base) + dot(0, 0, 50, yellow.light) + at(0, 0, prop('coin', 84));

/** A red envelope with a seal of gold, around (0, 0). */
export const packet = picture(body() + flap() + seal());

/** A festive ground for the whole screen, to be stretched. */
export const ground = picture(box(-10, -10, 20, 20, red.deep));

/** Flies about when somebody wins. */
export const coin = picture(prop('coin', 44));
