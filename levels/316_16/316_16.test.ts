/*
 * Plays level 316_16 through taps and drags on named things, and checks what is then seen, heard
 * or written. Time passes only as far as a test lets it run or waits for something.
 */
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

test('ten things go, the bike catches up, and nothing is heard of the ride when it is over', async () => {
  const level = await openLevel('316_16', { player: 'usual' });
  for (const name of ['hat_4', 'parasol_2', 'beanie_3']) await level.tap(name);
  await level.drag('ring', 'master');
  await level.drag('staff', 'rider');
  for (const name of ['robes_1', 'horse_6', 'fish_8', 'brake_9']) await level.tap(name);
  await level.drag('chest', 'wheel2');
  await level.run({ seconds: 0.7 });
  expect(level.sees('bars')).toBe(true);
  await level.until(() => level.result, { within: 20 });
  // Counted from the first gong on, as the ride may well be heard before it.
  const afterwards = level.sounds.slice(level.sounds.indexOf('lv316_16_gong'));
  expect([level.result, afterwards.includes('lv316_16_tok')]).toEqual(['won', false]);
});

test('who still wears two hats gets no ring, and a tug does not free the chest', async () => {
  const level = await openLevel('316_16');
  await level.drag('ring', 'master');
  await level.drag('chest', 'wheel2');
  for (const name of ['beanie_3', 'hat_4']) await level.tap(name);
  await level.run({ seconds: 5 });
  // Merely waiting brings no hand; the vain drag below does.
  expect(level.sees('guidehand')).toBe(false);
  // Bald he is, but the parasol is still over him.
  await level.drag('ring', 'master');
  await level.until('guidehand', { within: 2 });
  await level.tap('parasol_2');
  await level.run({ seconds: 5 });
  // Neither title may be there yet, as the ring was refused each time.
  expect(['金箍', '空箱子'].filter((title) => level.texts.includes(title))).toEqual([]);
  await level.drag('ring', 'master');
  const { x, y } = level.place('chest');
  // A tug of 90 to the left, short of any named target.
  await level.drag('chest', { x: x - 90, y });
  await level.run({ seconds: 5 });
  // One comparison for both: the ring's title is there, the chest's is not.
  expect(['金箍', '空箱子'].filter((title) => level.texts.includes(title))).toEqual(['金箍']);
});

test.each([-40, 40])('the ring can be taken by its feathers, to whichever side they sway: %s', async (x) => {
  const level = await openLevel('316_16');
  for (const name of ['hat_4', 'parasol_2', 'beanie_3']) await level.tap(name);
  await level.run({ seconds: 3 });
  // In the bike's own measure this is -66 or 14, which is 40 to either side of -26.
  await level.drag(level.at('bike').toWorld({ x: x - 26, y: 400 }), 'master');
  await level.run({ seconds: 5 });
  expect(level.texts).toContain('金箍');
});
