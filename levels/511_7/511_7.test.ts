/*
 * Plays level 511_7 by drags and taps, and checks the queue, the sounds and the result. Each test
 * opens its own level and first lets 2.6 seconds pass, because input is closed while the teacher
 * speaks.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** Until the next one stands in front. */
const passes = (level: Level, left: number) => level.until(() => level.at('players').children.length === left, { within: 20 });

test('ten pupils get past the teacher, each in another way', async () => {
  const level = await openLevel('511_7');
  await level.run({ seconds: 2.6 });
  for (let i = 1; i <= 10; i++) {
    await level.drag(`items/${i}`, `pupil${i}`);
    await passes(level, 10 - i);
    // A pupil leaves the queue before the others have moved up, and input opens only after that;
    // the next drag has to wait for it.
    await level.run({ seconds: 1.3 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test("what is meant for the teacher works on her too, and a girl says so in a girl's voice", async () => {
  const level = await openLevel('511_7');
  await level.run({ seconds: 2.6 });
  for (const [i, thing] of [2, 8, 9, 10].entries()) {
    // Or in the doorway, beyond her hand.
    const { x, y } = level.place('door');
    await level.drag(`items/${thing}`, i % 2 ? { x: x + 90, y } : 'teacher');
    // With i at 0 the first pupil is gone, so nine are left.
    await passes(level, 9 - i);
    await level.run({ seconds: 1.3 });
  }
  expect(level.sounds).toEqual(expect.arrayContaining(['lv511_7_2', 'lv511_7_8_girl', 'lv511_7_9', 'lv511_7_10_girl']));
});

test('only the first in the queue takes something, and whoever helps nobody runs out of time', async () => {
  const level = await openLevel('511_7');
  // While she speaks, nobody takes anything.
  await level.drag(level.place('items/10'), 'pupil1');
  await level.tap(level.place('field'));
  await level.run({ seconds: 2.6 });
  for (const who of ['pupil2', 'teacher', 'field']) {
    await level.drag('items/3', who);
    await level.run({ seconds: 1 });
  }
  expect(level.at('players').children.length).toBe(10);
  await level.drag('items/10', 'pupil1');
  await passes(level, 9);
  await level.run({ seconds: 1.3 });
  const { x, y } = level.at('pupil2');
  // Pupil 2 has moved up by one place, 80 to the right and 50 up, from (-180, -280).
  expect([Math.round(x), Math.round(y)]).toEqual([-100, -230]);
  // Each touch clicks, also while somebody sneaks past.
  await level.drag('items/3', 'pupil2');
  const clicks = (): number => level.sounds.filter((name) => name === 'button').length;
  const before = clicks();
  // The way past her is still going on here, so input is closed, yet the touch must click exactly
  // once.
  await level.tap(level.place('field'));
  expect(clicks() - before).toBe(1);
  await level.until(() => level.result, { within: 320 });
  expect(level.result).toBe('lost');
});
