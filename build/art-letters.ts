/*
 * Turns a single letter of the font into its width and a compact SVG path. The font is read when
 * the first letter is asked for and then stays in `font`. The outline is built from opentype's
 * absolute commands, which `step` makes relative to the pen at `x`, `y`.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype, { type Font } from 'opentype.js';

const FONT = '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf';
let font: Font | undefined;

const load = (): Font => {
  const { buffer, byteOffset, byteLength } = readFileSync(createRequire(import.meta.url).resolve(FONT));
  return opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength));
};

/** Width and outline of a letter, in thousandths of its size. All steps are relative, and the last one leads to where the next letter begins. */
export const outlineOf = (letter: string): [width: number, outline: string] => {
  font ??= load();
  const glyph = font.charToGlyph(letter);
  const width = Math.round(glyph.advanceWidth ?? 1000);
  let [x, y, startX, startY] = [0, 0, 0, 0];
  let outline = '';
  // Rounds the target, not the distance, so errors don't add up: from 100, 50 to 110.4, 19.8 gives
  // `10 -30`.
  const step = (...to: number[]): string => to.map((value, i) => Math.round(value) - (i % 2 ? y : x)).join(' ');
  // `z` leads the pen back to where the contour began, so the next relative step has to count from
  // there.
  const close = (): void => {
    if (outline) outline += 'z';
    [x, y] = [startX, startY];
  };
  for (const one of glyph.getPath(0, 0, 1000).commands) {
    if (one.type === 'Z') continue;
    if (one.type === 'M') close();
    const bends = one.type === 'Q' ? [one.x1, one.y1] : one.type === 'C' ? [one.x1, one.y1, one.x2, one.y2] : [];
    const steps = step(...bends, one.x, one.y);
    if (steps !== '0 0') outline += one.type.toLowerCase() + steps;
    [x, y] = [Math.round(one.x), Math.round(one.y)];
    if (one.type === 'M') [startX, startY] = [x, y];
  }
  close();
  return [width, `${outline}m${step(width, 0)}`.replace(/ -/g, '-')];
};
