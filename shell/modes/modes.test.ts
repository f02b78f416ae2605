/*
 * Walks from the start screen through a mode to its levels and back again, with three modes added
 * to the catalogue for the test.
 */
import { game } from 'engine';
import { GameData, LevelConfig, LevelModeName, levelEntry } from 'services';
import { openShell } from 'testing/Shell';
import { afterEach, expect, test } from 'vitest';

const parts = { isclassifymode: true };
const more = ['校园', '古装', '惊悚'];

/**
 * These are the services' own arrays, only typed as writable, so what is pushed here reaches the
 * shell; afterEach cuts them back to the one mode they begin with.
 */
const names = LevelModeName as string[];
const modes = LevelConfig as (typeof LevelConfig)[number][];
afterEach(() => {
  names.length = 1;
  modes.length = 1;
});

test('the way to a level leads through its mode, and back', async () => {
  // Must happen before the shell opens, as the posters are made from these names.
  names.push(...more);
  modes.push(...more.map((_, i) => [levelEntry(`900_${i + 1}`)]));
  const guest = openShell({ parts });
  expect(guest.find('Canvas/PreStartUI/sign')).toBe(null);
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 0.5 });
  const posters = game.root.at('Canvas/main/modes/layout').children;
  // Posters fade as they leave the window, so nearly full opacity means wholly in sight.
  expect(posters.map(({ opacity }) => opacity > 250)).toEqual([true, true, false, false]);
  for (const distance of [800, 800]) await guest.swipe('Canvas/main/modes', 'up', { distance });
  await guest.run({ seconds: 1 });
  expect(posters.map(({ opacity }) => opacity > 250)).toEqual([false, false, true, true]);
  await guest.tap('Canvas/main/modes/layout/2');
  await guest.run({ seconds: 0.5 });
  // Each added mode has a single level, hence one page.
  expect([GameData.leveltype, guest.texts.includes('1/1')]).toEqual([2, true]);
  await guest.tap('Canvas/level/back');
  await guest.tap('Canvas/main/back');
  await guest.until('Canvas/PreStartUI/start');
});
