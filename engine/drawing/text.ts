import type { Fit } from './Label';

/** A Chinese character is as wide as the size; others are narrower. */
const WIDE = 0x2e7f;
const NARROW: Readonly<Record<string, number>> = {
  ' ': 0.23,
  i: 0.3,
  l: 0.3,
  j: 0.3,
  '.': 0.3,
  ',': 0.3,
  ':': 0.3,
  '!': 0.35,
  m: 0.93,
  w: 0.86,
  M: 0.86,
  W: 0.95,
};

const widthOf = (letter: string): number => NARROW[letter] ?? ((letter.codePointAt(0) ?? 0) > WIDE ? 1 : 0.6);
export const textWidth = (text: string, size: number): number => [...text].reduce((sum, letter) => sum + widthOf(letter), 0) * size;

/** These never begin a line. */
const CLOSING = '，。！？、；：…）》”’,.!?;:)';

export const broken = (text: string, size: number, width: number): string[] =>
  text.split('\n').flatMap((part) => {
    const lines = [''];
    for (const letter of part) {
      const last = lines.length - 1;
      if (lines[last] && textWidth(lines[last] + letter, size) > width && !CLOSING.includes(letter)) lines.push(letter);
      else lines[last] += letter;
    }
    return lines;
  });

interface Room {
  readonly size: number;
  readonly leading: number;
  readonly fit: Fit;
  readonly width: number;
  readonly height: number;
}

export interface SetText {
  readonly lines: readonly string[];
  readonly size: number;
  readonly width: number;
  readonly height: number;
}

/** Finds lines and letter size for a text in its room. It measures by table, so that a game without a screen comes to the same lines. */
export const setText = (text: string, { size, leading, fit, width, height }: Room): SetText => {
  const sized = (letters: number): SetText => {
    const lines = fit === 'grow' || !width ? text.split('\n') : broken(text, letters, width);
    return { lines, size: letters, width: Math.max(...lines.map((line) => textWidth(line, letters))), height: lines.length * letters * leading };
  };
  let set = sized(size);
  while (fit === 'shrink' && set.size > 8 && (set.height > height || set.width > width)) set = sized(set.size - 1);
  return set;
};
