import { parse } from 'opentype.js';
import { expect, test } from 'vitest';
import { charactersIn, fontOf } from './font.ts';

test('the font draws every character of the game, and stays small', async () => {
  const characters = await charactersIn(['art', 'behaviours', 'engine', 'kits', 'levels', 'panel', 'services', 'shell']);
  const file = await fontOf(characters, 'sfnt');
  const font = parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.length) as ArrayBuffer);
  expect([...characters].filter((character) => !font.charToGlyphIndex(character)).join(' ')).toBe('');
  // Packed, it takes half of that on its way.
  expect(file.length).toBeLessThan(2_000_000);
});
