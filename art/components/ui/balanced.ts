import { broken, textWidth } from 'engine';

/** A text in as few lines as the widest field allows, and in the narrowest field for so many: no single letter is left for the last line. */
export const balanced = (text: string, size: number, widest: number): { w: number; lines: readonly string[] } => {
  const { length } = broken(text, size, widest);
  let w = Math.max(...text.split('\n').map((part) => textWidth(part, size))) / length;
  while (w < widest && broken(text, size, w).length > length) w += size / 4;
  w = Math.min(w, widest);
  return { w, lines: broken(text, size, w) };
};
