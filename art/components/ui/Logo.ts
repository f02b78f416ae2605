/** The name of the game as a sign: every character hops a little. (0, 0) is the centre. */
import { type Ramp, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, type Svg } from 'art/svg';
import { write } from 'art/text';
import { live } from './live';

/** The coats of a letter from the ground up: colour, width of its line, drop. All letters get one coat before the next. */
const COATS: readonly ((tone: Ramp) => readonly [string, number, number])[] = [
  () => [TONES.violet.deep, 0.34, 0.08],
  () => ['#ffffff', 0.24, 0],
  (tone) => [tone.deep, 0.085, 0.012],
  (tone) => [tone.base, 0.03, -0.012],
];

/** Two lines: the first is big. Turns and hops repeat, so any name looks hand-set. */
const logo = (big: string, small: string, size: number): Svg => {
  const tones = [TONES.yellow, TONES.coral, TONES.teal, TONES.pink, TONES.orange];
  const turns = [-7, 5, -4, 6, -5];
  const letters = [
    [big, size, -size * 0.42, 0],
    [small, size * 0.76, size * 0.62, 2],
  ] as const;
  const coat = (paint: (typeof COATS)[number]): Svg =>
    letters
      .map(([words, s, y, shift]) =>
        [...words]
          .map((c, i) => {
            const k = (i + shift) % tones.length;
            const [fill, width, drop] = paint(tones[k] ?? TONES.yellow);
            const text = write(0, s * drop, c, { size: s, fill, edge: s * width });
            return at((i - (words.length - 1) / 2) * s * 1.1, y + (i % 2 ? s * 0.05 : -s * 0.03), text, 1, turns[k]);
          })
          .join(''),
      )
      .join('');
  return COATS.map(coat).join('') + at(big.length * size * 0.54 + size * 0.34, -size * 0.72, prop('light-bulb', size * 0.66), 1, 18);
};

export const Logo = live({ size: 170 }, ({ size }) => logo('脑洞', '小剧场', size));
