import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/** Goes through a hall, and opens the door when somebody waits behind it. */
const dress = async (level: Level, hall: string, moves: readonly string[]): Promise<void> => {
  await level.until(() => level.sees(`${hall}/stand/role`), { within: 20 });
  for (const move of moves) {
    if (move.endsWith('!')) await level.tap(`${hall}/${move.slice(0, -1)}`);
    else await level.drag(`${hall}/${move}`, `${hall}/rect`);
    await level.run({ seconds: 1 });
  }
  await level.run({ seconds: 2 });
  await level.tap('opendoorBtn');
};

test('three who are old enough spend the night in a museum, and pay for the paper', async () => {
  const level = await openLevel('327_56');
  await dress(level, 'hall1', ['cj2', 'guizi!', 'wb2', 'hua!', 'cj1', 'hongtang']);
  await dress(level, 'hall2', ['zy', 'shuibei']);
  // The teeth can be tried at once, and bite only in a dinosaur.
  await dress(level, 'hall3', ['diban!', 'juanzhi', 'jiandao', 'hushifu2', 'juanzhi']);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
  // Also by whoever was quicker than the knock.
  expect(level.sounds).toEqual(expect.arrayContaining([lines.free.clip, lines.plan.clip, lines.beard.clip]));
});

test('a mummy without a headcloth is warm', async () => {
  const level = await openLevel('327_56');
  await dress(level, 'hall1', ['hongtang', 'cj2', 'guizi!', 'wb2', 'hua!', 'cj1']);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});
