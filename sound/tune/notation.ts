/** Melodies are written in the plain core of ABC notation, so any ABC viewer shows and plays them. The unit is an eighth note. */
export interface Played {
  /** Beats (quarter notes) from the start of the section. */
  start: number;
  length: number;
  /** Keys as keyboards count them: 60 is middle C. */
  keys: readonly number[];
  /** Marked `~`: the note slides up from below. */
  slide: boolean;
}

const naturals: Readonly<Record<string, number>> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
/** Sharps (above 0) or flats (below 0) of each key. */
const signatures: Readonly<Record<string, number>> = {
  C: 0,
  G: 1,
  D: 2,
  A: 3,
  E: 4,
  F: -1,
  Bb: -2,
  Eb: -3,
  Ab: -4,
  Am: 0,
  Em: 1,
  Bm: 2,
  'F#m': 3,
  Dm: -1,
  Gm: -2,
  Cm: -3,
  Fm: -4,
};
const marks: Readonly<Record<string, number>> = { '^': 1, _: -1, '=': 0 };
const order = 'FCGDAEB';
const token = /([.~]?)(\[[^\]]+\]|[\^_=]?[A-Ga-gz][,']*)(\d*)(\/?\d*)(-?)|(\|)|(\S)/g;

/** Sharps and flats that the key puts on the letters. */
function signature(key: string): Map<string, number> {
  const count = signatures[key];
  if (count === undefined) throw new Error(`unknown key: ${key}`);
  const letters = count > 0 ? order.slice(0, count) : order.slice(order.length + count);
  return new Map([...letters].map((letter) => [letter, Math.sign(count)]));
}

/** Reads a melody and checks its bars: a miscounted one would shift all that follows. */
export function melody(text: string, key: string, beatsInBar: number, bars: number): Played[] {
  const notes: Played[] = [];
  const usual = signature(key);
  let changed = new Map(usual);
  let time = 0;
  let bar = 0;
  let tied = false;

  const keyOf = (name: string): number => {
    const [, mark = '', letter = '', octaves = ''] = /([\^_=]?)([A-Ga-g])([,']*)/.exec(name)!;
    const upper = letter.toUpperCase();
    if (mark) changed.set(upper, marks[mark]!);
    const raised = (letter === upper ? 0 : 12) + 12 * (octaves.split("'").length - octaves.split(',').length);
    return 60 + naturals[upper]! + (changed.get(upper) ?? 0) + raised;
  };

  for (const [found, before, name, times, parts, tie, line] of `${text}|`.matchAll(token)) {
    if (line) {
      const full = Math.abs(time - (bar + 1) * beatsInBar) < 1e-6;
      if (!full && time > bar * beatsInBar) throw new Error(`bar ${bar + 1} has ${time - bar * beatsInBar} beats: ${text}`);
      if (full) bar++;
      changed = new Map(usual);
    } else if (name === undefined) {
      throw new Error(`'${found}' is no note: ${text}`);
    } else {
      const length = (Number(times || 1) / (parts ? Number(parts.slice(1) || 2) : 1)) * 0.5;
      const last = notes.at(-1);
      if (tied && last) last.length += length;
      else if (name !== 'z') {
        const keys = (name.match(/[\^_=]?[A-Ga-g][,']*/g) ?? []).map(keyOf);
        notes.push({ start: time, length: before === '.' ? length * 0.5 : length, keys, slide: before === '~' });
      }
      tied = tie === '-';
      time += length;
    }
  }
  if (bar !== bars) throw new Error(`${bar} bars instead of ${bars}: ${text}`);
  return notes;
}
