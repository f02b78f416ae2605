/*
 * Checks that the subset fonts cover the game's texts, by making them and looking the characters
 * up in the result.
 */
import { parse } from 'opentype.js';
import { expect, test } from 'vitest';
import { valuesOf } from '../scripts/valuesOf.mjs';
import { charactersIn, firstLetters, fontOf, lettersOf, sharedLetters } from './font.ts';

const glyphs = async (characters: string): Promise<(character: string) => boolean> => {
  // opentype.js can't unpack woff2 by itself, hence `sfnt`.
  const file = await fontOf(characters, 'sfnt');
  const font = parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.length) as ArrayBuffer);
  // Index 0 is the glyph that stands in for a missing character.
  return (character) => font.charToGlyphIndex(character) > 0;
};

test('there is a letter for every character of the game', async () => {
  const characters = await charactersIn(['art', 'behaviours', 'engine', 'kits', 'levels', 'panel', 'services', 'shell']);
  const isThere = await glyphs(characters);
  // Compared as text, so that a failure shows which characters are missing.
  expect([...characters].filter((character) => !isThere(character)).join(' ')).toBe('');
});

test('the letters that all levels share write their titles, and a level brings the rest of its own', async () => {
  const first = await firstLetters();
  // `sharedLetters` returns only what `first` lacks, so it takes both together to know what a
  // level needn't bring.
  const known = first + (await sharedLetters(first));
  const [isThere, comesAlong] = [await glyphs(known), await glyphs(await lettersOf('614', known))];
  const { iconTitle, ...texts } = await valuesOf('levels/614/entry.ts');
  expect([...iconTitle].filter((character) => !isThere(character))).toEqual([]);
  const others = [...new Set(Object.values(texts).join('').replace(/\s/g, ''))].filter((character) => !isThere(character));
  // Without this, the last check could pass on an empty list.
  expect(others.length).toBeGreaterThan(0);
  expect(others.filter((character) => !comesAlong(character))).toEqual([]);
});
