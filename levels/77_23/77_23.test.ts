/*
 * Plays the level to both its ends: won by taking all eight things at either pace, and lost by
 * letting the time run out.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick'])('a %s player takes back eight things in time', async (player) => {
  const level = await openLevel('77_23', { player });
  await level.run({ seconds: 1 });
  // The guest is an aside and doesn't count towards the eight.
  await tapAll(level, 'remote_1', 'teeth_2', 'guest', 'watch_5', 'glasses_3');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'sock_4', 'key_6');
  await lookAtEnd(level, 'left');
  await tapAll(level, 'homework_8');
  // Seven are taken by now, and that must not be enough.
  expect(level.result).toBeNull();
  await tapAll(level, 'lipstick_7');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('it looks in every quarter of a minute, through a hole one can look back; and then it comes', async () => {
  const level = await openLevel('77_23');
  // Noted before the door comes, so that the later tap goes to this spot.
  const watch = level.place('watch_5');
  // A scare comes every 15 seconds: nothing at 14, the door at 16.
  await level.run({ seconds: 14 });
  expect(level.sees('door')).toBe(false);
  await level.run({ seconds: 2 });
  expect(level.sees('door')).toBe(true);
  // What it hides can still be taken.
  await level.tap(watch);
  expect(level.sees('watch_5/mark')).toBe(true);
  expect(level.sees('cuckoo')).toBe(true);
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
