import type { Fit } from './Label';
import { widthOf } from './letters';
import { unitsOf, wordsOf } from './words';

export const textWidth = (text: string, size: number): number => {
  let width = 0;
  for (const letter of text) width += widthOf(letter);
  return width * size;
};

/** Nobody stands alone in the last line, if the one before can spare a companion. */
const accompany = (lines: readonly string[][], fits: (line: readonly string[]) => boolean): void => {
  const [before, last] = lines.slice(-2);
  if (!before || last?.length !== 1 || !isSingle(last.join('')) || before.length < 3) return;
  const spared = before.at(-1) as string;
  if ([spared, before.at(-2)].includes(' ') || !fits([spared, ...last])) return;
  before.pop();
  last.unshift(spared);
};
const isSingle = (piece: string): boolean => /^[^\p{P}]\p{P}*$/u.test(piece);

/** Each line of a text, as pieces between which it may break. */
type Parts = readonly (readonly string[])[];
const partsOf = (text: string, pieces: (line: string) => readonly string[]): Parts => text.split('\n').map(pieces);

const laid = (parts: Parts, size: number, width: number): string[] =>
  parts.flatMap((part) => {
    const lines: string[][] = [[]];
    let used = 0;
    const put = (piece: string): void => {
      const more = textWidth(piece, size);
      if (used && used + more > width && piece !== ' ') {
        lines.push([]);
        used = 0;
      }
      lines.at(-1)?.push(piece);
      used += more;
    };
    // What is longer than a line has to break somewhere.
    const fitting = (piece: string, smaller: (piece: string) => readonly string[]): readonly string[] =>
      textWidth(piece, size) <= width ? [piece] : smaller(piece);
    for (const piece of part) for (const unit of fitting(piece, unitsOf)) for (const whole of fitting(unit, (letters) => [...letters])) put(whole);
    accompany(lines, (line) => textWidth(line.join(''), size) <= width);
    return lines.map((line) => line.join(''));
  });

/** Whole words are worth no further line, and nobody who stands alone in one. */
const isWorse = (byWords: readonly string[], byUnits: readonly string[]): boolean =>
  byWords.length > byUnits.length || byWords.filter(isSingle).length > byUnits.filter(isSingle).length;

/** Breaks a text into lines of at most this width, between words where it can. Every character stays, so that lines can be told back to the text. */
export const broken = (text: string, size: number, width: number): string[] => {
  const [byWords, byUnits] = [wordsOf, unitsOf].map((pieces) => laid(partsOf(text, pieces), size, width)) as [string[], string[]];
  return isWorse(byWords, byUnits) ? byUnits : byWords;
};

const widest = (lines: readonly string[], size: number): number => Math.max(...lines.map((line) => textWidth(line, size)));

/** A text in as few lines as the widest field allows, and in the narrowest field for so many: no single letter is left for the last line. */
export const balanced = (text: string, size: number, most: number): { w: number; lines: readonly string[] } => {
  const { length } = broken(text, size, most);
  const even = (parts: Parts): { w: number; lines: readonly string[] } => {
    // A narrower field would tear apart what clings together.
    const single = parts.flat().map((piece) => textWidth(piece, size));
    let w = Math.max(widest(text.split('\n'), size) / length, ...single.filter((width) => width <= most));
    while (w < most && laid(parts, size, w).length > length) w += size / 4;
    w = Math.min(w, most);
    return { w, lines: laid(parts, size, w) };
  };
  const [byWords, byUnits] = [even(partsOf(text, wordsOf)), even(partsOf(text, unitsOf))];
  return isWorse(byWords.lines, byUnits.lines) ? byUnits : byWords;
};

/** Does a speaker pause after it? */
export const pauses = (phrase = ''): boolean => /[，。！？；：…][”’》」）]*$/.test(phrase);

/** Places in a text where the speaker pauses. */
const pausesIn = (text: string): number[] => {
  let at = 0;
  return unitsOf(text).flatMap((unit) => {
    at += unit.length;
    return pauses(unit) ? at : [];
  });
};

/** As `broken`, but two lines part where the speaker pauses, if both fit then. */
export const phrased = (text: string, size: number, width: number): string[] => {
  const lines = broken(text, size, width);
  if (lines.length !== 2 || text.includes('\n')) return lines;
  const ends = pausesIn(text);
  const ways = ends.filter((end) => end < text.length).map((end) => [text.slice(0, end), text.slice(end)]);
  const [best] = ways.sort((one, two) => widest(one, size) - widest(two, size));
  return best && widest(best, size) <= width ? best : lines;
};

/** So much wider than need be a field may be for a pause: both lines are still about as long. */
const LOOSE = 1.26;

/** A balanced text for a field that is `phrased`. */
export const spoken = (text: string, size: number, most: number): { w: number; lines: readonly string[] } => {
  const even = balanced(text, size, most);
  const lines = phrased(text, size, Math.min(most, LOOSE * even.w));
  return lines.length === 2 && pauses(lines[0]) ? { w: widest(lines, size), lines } : even;
};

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

const SMALLEST = 8;

/** Finds lines and letter size for a text in its room. It measures by table, so that a game without a screen comes to the same lines. */
export const setText = (text: string, { size, leading, fit, width, height }: Room): SetText => {
  const sized = (letters: number, set = fit === 'phrase' ? phrased : broken): SetText => {
    const lines = fit === 'grow' || !width ? text.split('\n') : set(text, letters, width);
    return { lines, size: letters, width: widest(lines, letters), height: lines.length * letters * leading };
  };
  let set = sized(size);
  while (fit === 'shrink' && set.size > SMALLEST && (set.height > height || set.width > width)) set = sized(set.size - 1);
  return fit === 'shrink' ? sized(set.size, (...room) => [...balanced(...room).lines]) : set;
};
