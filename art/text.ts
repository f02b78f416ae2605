/** Letters as part of a drawing: signs, labels, the name of the game. Texts that the player reads are labels of the engine. */
import { ROLE } from './palette';
import { find } from './registry';
import { path, type Svg } from './svg';

interface Letters {
  size?: number;
  fill?: string;
  /** A dark rim makes white letters readable on anything. */
  rim?: string;
  rimWidth?: number;
  align?: 'start' | 'middle' | 'end';
  /** A thin line of its own colour rounds the corners of the letters. */
  edge?: number;
}

/** In the right half of its square such a mark has nothing. */
const HALF = /[！？。，、：；]$/;
const SHIFT = { start: 0, middle: 0.5, end: 1 } as const;

/** One line, its middle at y. */
export const write = (x: number, y: number, words: string, o: Letters = {}): Svg => {
  const { size = 32, fill = ROLE.ink, rim, rimWidth = size * 0.2, align = 'middle', edge = size * 0.035 } = o;
  const letters = [...words].map((letter) => find('letters', letter));
  const width = letters.reduce((sum, [one]) => sum + one, HALF.test(words) ? -500 : 0);
  const outline = `M0 0${letters.map(([, one]) => one).join('')}`;
  const scale = size / 1000;
  const place = `translate(${round(x - width * scale * SHIFT[align])} ${round(y + size * 0.36)}) scale(${scale})`;
  const coat = (colour: string, line: number): Svg =>
    path(outline, colour, `stroke="${colour}" stroke-width="${round(line / scale)}" stroke-linejoin="round" transform="${place}"`);
  return (rim ? coat(rim, rimWidth) : '') + coat(fill, edge);
};
const round = (v: number): number => Math.round(v * 10) / 10;

/** Names letters that a drawing writes, where they don't stand in the call that writes them. */
export const lettering = (letters: string): string => letters;
