/*
 * Checks the texts of the whole catalogue from the entry files alone, without loading a scene.
 */
import { LevelConfig, type LevelTexts, registerLevels } from 'services';
import { expect, test } from 'vitest';

const entries = import.meta.glob<LevelTexts>('./*/entry.ts', { eager: true });

test('every level of the catalogue has texts that fit their places, and a title of its own', () => {
  registerLevels({ entries, scenes: {} });
  const levels = LevelConfig.flat();
  const unfit = levels.filter(({ iconTitle, level, hint, result }) => !iconTitle || !hint || !result || iconTitle.length > 8 || level.length > 16);
  expect(unfit.map((entry) => entry.localRes)).toEqual([]);
  // A Set drops duplicates, so two equal titles make it smaller than the list.
  expect(new Set(levels.map((entry) => entry.iconTitle)).size).toBe(levels.length);
});
