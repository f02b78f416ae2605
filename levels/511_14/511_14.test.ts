import { openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player finds ten traces of the living in two rooms', async (player) => {
  const level = await openLevel('511_14', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'lamp_1', 'tea_2', 'robot_3', 'skull', 'flower_4', 'kaiguan', 'box');
  await level.run({ seconds: 0.5 });
  await tapAll(level, 'news_5');
  await level.run({ seconds: 1 });
  await tapAll(level, 'findpage/panel');
  await level.until(() => !level.find('icons_0')?.active, { within: 20 });
  // The first tap on the switch came too early.
  expect(level.find('bedroom')?.active).toBe(false);
  // Whoever taps something else first is still shown the way out.
  await tapAll(level, 'skull');
  expect(level.sees('guidehand')).toBe(true);
  await tapAll(level, 'kaiguan');
  await level.until(() => level.find('rolo1')?.active && level.find('bedroom')?.active, { within: 10 });
  await tapAll(level, 'ft', 'ft', 'ft', 'clock_9');
  // Not there.
  await level.drag('rag', 'coffin_8');
  await level.run({ seconds: 1 });
  // Whoever rubs to and fro lets go anywhere; a bare finger will do, too.
  if (player === 'quick') await level.drag('painting', 'coffin_8');
  else await level.drag('rag', 'coffin_8', { via: ['painting'] });
  // Seen before it is quite clean, it counts as well.
  await level.tap(level.find('photo_6')?.active ? 'photo_6' : 'painting');
  await level.run({ seconds: 1.5 });
  await tapAll(level, 'window_7', 'coffin_8', 'table_10');
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('whoever is too slow stays with the two', async () => {
  const level = await openLevel('511_14');
  await level.until(() => level.result, { within: 200 });
  expect(level.result).toBe('lost');
});
