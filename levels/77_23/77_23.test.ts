import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick'])('a %s player takes back eight things in time', async (player) => {
  const level = await openLevel('77_23', { player });
  const take = async (...names: readonly string[]): Promise<void> => {
    for (const name of names) await level.tap(name);
  };
  await level.run({ seconds: 1 });
  await take('remote_1', 'teeth_2', 'guest', 'watch_5', 'glasses_3');
  await level.swipe({ x: 1040, y: 1400 }, 'left', { distance: 900 });
  await level.run({ seconds: 0.3 });
  await take('sock_4', 'key_6');
  for (const _ of [1, 2]) await level.swipe({ x: 40, y: 1400 }, 'right', { distance: 1000 });
  await level.run({ seconds: 0.3 });
  await take('homework_8');
  expect(level.result).toBeNull();
  await take('lipstick_7');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('it looks in every quarter of a minute, through a hole one can look back; and then it comes', async () => {
  const level = await openLevel('77_23');
  await level.run({ seconds: 14 });
  expect(level.sees('door')).toBe(false);
  await level.run({ seconds: 2 });
  expect(level.sees('door')).toBe(true);
  await level.run({ seconds: 3 });
  await level.tap('click');
  await level.run({ seconds: 1 });
  expect(level.sees('closebtn')).toBe(true);
  await level.tap('closebtn');
  await level.run({ seconds: 1 });
  expect(level.sees('closebtn')).toBe(false);
  await level.run({ seconds: 36 });
  expect(level.result).toBeNull();
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});
