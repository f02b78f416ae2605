import type { Fit } from './Label';
import { widthOf } from './letters';

export const textWidth = (text: string, size: number): number => {
  let width = 0;
  for (const letter of text) width += widthOf(letter);
  return width * size;
};

/** These never begin a line, and those never end one. */
const CLOSING = '，。！？、；：…）》」”’,.!?;:)%';
const OPENING = '（《「“‘(';
/** What stays together: a number, a word, any other character for itself; with the marks that cling to it. */
const UNITS = new RegExp(`[${OPENING}]*(?:[\\w.:'+-]*\\w|[^])[${CLOSING}]*`, 'gu');

/** Nobody stands alone in the last line, if the one before can spare a companion. */
const accompany = (lines: readonly string[][], fits: (line: readonly string[]) => boolean): void => {
  const [before, last] = lines.slice(-2);
  if (!before || last?.length !== 1 || before.length < 3) return;
  const spared = before.at(-1) as string;
  if ([spared, before.at(-2)].includes(' ') || !fits([spared, ...last])) return;
  before.pop();
  last.unshift(spared);
};

/** Breaks a text into lines of at most this width. Every character stays, so that lines can be told back to the text. */
export const broken = (text: string, size: number, width: number): string[] =>
  text.split('\n').flatMap((part) => {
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
    for (const [unit] of part.matchAll(UNITS)) {
      // What is longer than a line has to break somewhere.
      if (textWidth(unit, size) <= width) put(unit);
      else for (const letter of unit) put(letter);
    }
    accompany(lines, (line) => textWidth(line.join(''), size) <= width);
    return lines.map((line) => line.join(''));
  });

const widest = (lines: readonly string[], size: number): number => Math.max(...lines.map((line) => textWidth(line, size)));

/** A text in as few lines as the widest field allows, and in the narrowest field for so many: no single letter is left for the last line. */
export const balanced = (text: string, size: number, most: number): { w: number; lines: readonly string[] } => {
  const { length } = broken(text, size, most);
  // A narrower field would tear apart what clings together.
  const units = [...text.matchAll(UNITS)].map(([unit]) => textWidth(unit, size)).filter((width) => width <= most);
  let w = Math.max(widest(text.split('\n'), size) / length, ...units);
  while (w < most && broken(text, size, w).length > length) w += size / 4;
  w = Math.min(w, most);
  return { w, lines: broken(text, size, w) };
};

/** Does a speaker pause after it? */
export const pauses = (phrase = ''): boolean => /[，。！？；：…][”’》」）]*$/.test(phrase);

/** As `broken`, but two lines part where the speaker pauses, if both fit then. */
export const phrased = (text: string, size: number, width: number): string[] => {
  const lines = broken(text, size, width);
  if (lines.length !== 2 || text.includes('\n')) return lines;
  const ends = [...text.matchAll(UNITS)].flatMap(({ 0: unit, index }) => (pauses(unit) ? index + unit.length : []));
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
