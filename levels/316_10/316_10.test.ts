/*
 * Plays the find level with taps and drags and checks who is seen, how he stands and whether it is
 * won. The first command comes by itself, so its mistake can be tapped at once; the later poses
 * need time to pass.
 */
import { Figure } from 'art/components';
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

test('six commands show eight mistakes, and two idlers are there all the time', async () => {
  const level = await openLevel('316_10', { player: 'usual' });
  await level.tap('odd_6');
  await level.tap('bush_2');
  for (const [order, ...odd] of [
    ['order1', 'odd_4'],
    ['order2', 'odd_8', 'odd_10'],
    ['order3', 'odd_9'],
    ['order4', 'odd_5', 'odd_7'],
    ['order5', 'odd_3'],
  ] as const) {
    await level.tap(order);
    // The last father obeys after 0.1 + 7 * 0.04 = 0.38 seconds, so half a second brings all eight
    // into their poses.
    await level.run({ seconds: 0.5 });
    for (const name of odd) await level.tap(name);
  }
  await level.tap('pram_1');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('who has not been found does it wrong again, and who has been found does it right', async () => {
  const level = await openLevel('316_10');
  await level.tap('order2');
  await level.run({ seconds: 1 });
  await level.tap('odd_8');
  // odd_6 is still to be found, so this command is obeyed and not just shaken off. It hides
  // odd_10, who errs only at order2.
  await level.tap('order0');
  expect(level.sees('odd_10')).toBe(false);
  await level.tap('order2');
  await level.run({ seconds: 1 });
  expect(['odd_8', 'odd_10'].map((name) => level.sees(name))).toEqual([false, true]);
  expect(level.result).toBeNull();
});

test('who is found before he has lain down stands up like the others', async () => {
  const level = await openLevel('316_10', { player: 'quick' });
  await level.tap('order3');
  // He is the eighth and waits 0.38 seconds, so the tap comes first. His late drill must then
  // choose look 3, not odd.
  await level.tap('odd_9');
  await level.run({ seconds: 1 });
  expect(level.at('curls').the(Figure).pose).toBe('casual');
});

test('who lies down is found by his head, too', async () => {
  const level = await openLevel('316_10');
  await level.tap('order3');
  await level.run({ seconds: 1 });
  const { x, y } = level.place('recruit7');
  // His box begins at -240, about -139 at scale 0.58, so 110 to the left still hits it.
  await level.tap({ x: x - 110, y: y + 5 });
  await level.until(() => level.texts.includes('真睡了'));
});

test('whoever carries a command to the fathers has given it', async () => {
  const level = await openLevel('316_10');
  await level.run({ seconds: 1 });
  await level.drag('order2', 'glasses');
  await level.run({ seconds: 1 });
  expect(['odd_8', 'odd_10'].map((name) => level.sees(name))).toEqual([true, true]);
});
