/*
 * Checks that each level is complete: its test, scene, texts, sounds and icon. The helpers return
 * their findings as sentences instead of throwing, "faults" joins them, and the test expects an
 * empty list, so one run can show several faults of a level together. The levels have to be
 * registered first, as the catalogue is read afterwards.
 */
import { build } from 'engine';
import { LevelConfig, type LevelTexts, levelEntry, registerLevels } from 'services';
import { type Sound, secondsOf } from 'sound';
import { describe, expect, test } from 'vitest';
import { levels } from './index';

registerLevels(levels);

/**
 * The ids of folders with a test: './850_1/a.test.ts' is split at the slashes and gives '850_1'.
 * The files are listed, not run.
 */
const tested = new Set(Object.keys(import.meta.glob('./*/*.test.{ts,tsx}')).map((path) => path.split('/')[1]));

const textFaults = (texts?: LevelTexts): string[] => {
  if (!texts) return ['It has no entry.ts'];
  const { iconTitle, level = '', hint, answer, result } = texts;
  // A missing iconTitle is reported once, not twice, since undefined > 8 is false.
  return [
    ...(iconTitle ? [] : ['iconTitle is missing']),
    ...(iconTitle?.length > 8 ? [`iconTitle has more than 8 characters: ${iconTitle}`] : []),
    ...(level.length > 16 ? [`level has more than 16 characters: ${level}`] : []),
    // Where nothing can be explained, both are left empty on purpose.
    ...(hint || answer === '' ? [] : ['hint is missing']),
    ...(result ? [] : ['result is missing']),
  ];
};

const soundFaults = (sounds: object): string[] =>
  Object.entries(sounds).flatMap(([name, recipe]) => {
    const seconds = tried(() => secondsOf(recipe as Sound));
    return typeof seconds === 'number' && seconds > 0 ? [] : `The sound "${name}" has no known recipe: ${JSON.stringify(recipe)}`;
  });

/**
 * Gives the error's text instead of throwing. A string therefore means failure, so it suits only
 * calls that don't return one themselves.
 */
const tried = <T>(run: () => T): T | string => {
  try {
    return run();
  } catch (error) {
    return String(error);
  }
};

const iconFaults = async (id: string): Promise<string[]> => {
  const load = levels.icons?.[id];
  if (!load) return ["It has no icon.ts: export const icon: IconRecipe = { back: 'kitchen', who: 'granny', thing: 'fridge' }"];
  try {
    // Loading is not enough: a bad recipe may show only when it is drawn.
    (await load()).icon.svg();
    return [];
  } catch (error) {
    return [`Its icon can't be drawn: ${error}`];
  }
};

const faults = async (id: string): Promise<string[]> => {
  const { scene, texts, sounds = {} } = (await levels.scenes[id]?.(() => {})) ?? { scene: null };
  const root = tried(() => build(scene));
  const { preName } = levelEntry(id);
  return [
    ...(tested.has(id) ? [] : ['It has no test']),
    ...(typeof root === 'string' ? [`Its scene does not build: ${root}`] : []),
    ...(typeof root === 'object' && root.name !== preName ? [`Its scene is named "${root.name}", not "${preName}"`] : []),
    ...textFaults(texts),
    ...soundFaults(sounds),
    ...(await iconFaults(id)),
  ];
};

describe('the catalogue', () => {
  test('gives each level a title of its own', () => {
    const titles = LevelConfig.flat().map((entry) => entry.iconTitle);
    // Keeps the empty titles and those that already stood earlier in the list, so a failure names
    // them.
    expect(titles.filter((title, i) => !title || titles.indexOf(title) !== i)).toEqual([]);
  });
});

test.concurrent.each(Object.keys(levels.scenes))('%s is complete', async (id) => {
  expect(await faults(id)).toEqual([]);
});
