/*
 * Plays the clinic level through as a customer would, at three speeds, and checks the bill on the
 * way.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** Pushes the dog until something in him lies in the scanner. */
const scan = async (level: Level, thing: string): Promise<void> => {
  // The gap to the scanner's middle at 540 is measured anew after each push, until it is 100 or
  // less.
  for (let by = 540 - level.place(thing).x; Math.abs(by) > 100; by = 540 - level.place(thing).x) {
    // The stroke is centred on 540: for a thing at 240, `by` is 300 and the hand goes from 390 to
    // 690.
    await level.drag({ x: 540 - by / 2, y: 480 }, { x: 540 + by / 2, y: 480 });
    await level.run({ seconds: 1.5 });
  }
};

// The sum starts as entry plus all fees, so 8 is left only when all ten are taken off. The curtain
// has to open before the ward can be tapped, and the cabinet before the flask.
test.each(['quick', 'usual', 'slow'] as const)('a %s customer pays 8 yuan', async (player) => {
  const level = await openLevel('306_2', { player });
  for (const thing of ['fan_1', 'expert_2', 'needles_3', 'smile_4', 'drape']) await level.tap(thing);
  await level.run({ seconds: 0.6 });
  await level.tap('ward_5');
  await level.tap('cabinet');
  await level.run({ seconds: 0.6 });
  await level.tap('flask_6');
  for (const thing of ['food_9', 'lodging_7', 'noise_10', 'heart_8']) {
    await scan(level, thing);
    await level.tap(thing);
  }
  await level.until(() => level.texts.includes('8'));
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

// Tapping the right fee is an aside and no find, so the sum stays at 8008. The halo waits one
// second before it pops out, hence the looks at 0.5 and 2.5 seconds.
test('the honest fee gets a halo, and stays on the bill', async () => {
  const level = await openLevel('306_2');
  await level.tap('honest');
  await level.run({ seconds: 0.5 });
  expect([level.sees('halo'), level.texts.includes('8008')]).toEqual([true, true]);
  await level.run({ seconds: 2 });
  expect(level.sees('halo')).toBe(false);
});
