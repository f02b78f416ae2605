import { game } from 'engine';

/** The whole part of a JSON text that breaks off. */
const mended = (text: string): string => {
  const open: string[] = [];
  let whole = '';
  for (const { 0: token, index } of text.matchAll(/"(?:[^"\\]|\\.)*"|[{}[\],]/g)) {
    if (token === '{') open.unshift('}');
    else if (token === '[') open.unshift(']');
    else if (token === ',') whole = text.slice(0, index) + open.join('');
    else if (token === open[0]) {
      open.shift();
      whole = text.slice(0, index + 1) + open.join('');
    }
  }
  return whole;
};

/** What is kept under a key; undefined where there is nothing that can be read. */
export const storedJson = (key: string): unknown => {
  const text = game.store.get(key);
  for (const attempt of [text, mended(text)]) {
    try {
      return JSON.parse(attempt);
    } catch {
      // Then the mended text, or nothing.
    }
  }
  return undefined;
};

/** All amounts are whole numbers from 0 up; null for anything else. */
export const wholeNumber = (value: unknown): number | null =>
  typeof value === 'number' && value >= 0 && value <= Number.MAX_SAFE_INTEGER ? Math.floor(value) : null;

export const storedNumber = (key: string): number | null => {
  const text = game.store.get(key).trim();
  return text === '' ? null : wholeNumber(Number(text));
};

export const keep = (key: string, value: unknown): void => {
  game.store.set(key, JSON.stringify(value));
};
