/*
 * Plays the level with taps, swipes and drags while its clock runs, and reads the ticks on the
 * register and the result. Names 0 to 2 have to be slid to their true form, 3 to 5 need their
 * food, and 6 and 7 lose the level. The waits belong to the tests: a call counts only when the
 * chalk has arrived, and a slid name takes half a second to change.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * A tap merely sends the chalk on its way. At 500 units a second, the 2.5 seconds are enough for
 * 1250 units.
 */
const call = async (level: Awaited<ReturnType<typeof openLevel>>, name: number): Promise<void> => {
  await level.tap(`names/${name}`);
  await level.run({ seconds: 2.5 });
};

test.each<Pace>(['usual', 'quick'])('a %s player calls six cats, and the mice clear the larder', async (player) => {
  const level = await openLevel('516_35', { player });
  await level.run({ seconds: 0.5 });
  await call(level, 0);
  // Called while still misspelt, the name only makes the teacher angry, but it stays the current
  // one.
  expect(level.sees('names/0/tick')).toBe(false);
  for (const name of [0, 1, 2]) {
    await level.swipe(`names/${name}`, 'left', { distance: 120 });
    await level.run({ seconds: 1 });
    // Name 0 is skipped because it is still the current one: its `renamed` event completes the
    // earlier call. Names 1 and 2 were not called before and need a tap.
    if (name) await call(level, name);
    await level.run({ seconds: 3 });
    expect([name, level.sees(`names/${name}/tick`)]).toEqual([name, true]);
  }
  // Cat 2 was called last, so cat 3 does not accept its bowl yet and the bowl stays in sight.
  await level.drag('bowl', 'cats/3');
  await level.run({ seconds: 1 });
  expect(level.sees('bowl')).toBe(true);
  for (const [name, food] of [
    [3, 'bowl'],
    [4, 'banana'],
    [5, 'crisps'],
  ] as const) {
    await call(level, name);
    await level.drag(food, `cats/${name}`);
    // No wait after cat 5: its answer already decides the win, and the tap on name 6 has to come
    // right behind it.
    if (name < 5) await level.run({ seconds: 3 });
  }
  // All are there, and nobody can be called any more.
  await level.tap(level.place('names/6'));
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each([6, 7])('nobody should call name %i', async (name) => {
  const level = await openLevel('516_35');
  await level.tap(`names/${name}`);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('chalk that is pulled to a name calls it', async () => {
  const level = await openLevel('516_35');
  await level.swipe('names/0', 'left', { distance: 120 });
  await level.run({ seconds: 1 });
  await level.drag('chalk', 'names/0');
  await level.run({ seconds: 3 });
  expect(level.sees('names/0/tick')).toBe(true);
});

test('a name that is pulled to its cat is called, and only there', async () => {
  const level = await openLevel('516_35');
  await level.swipe('names/0', 'left', { distance: 120 });
  // Name 6 belongs to no cat, so dropping it here must not call it; a call would lead to the loss.
  await level.drag('names/6', 'cats/0');
  await level.run({ seconds: 1 });
  await level.drag('names/0', 'cats/0');
  await level.run({ seconds: 3 });
  expect([level.result, level.sees('names/0/tick')]).toEqual([null, true]);
});

test('a name that is slid is not called, however slowly', async () => {
  const level = await openLevel('516_35');
  await level.swipe('names/6', 'left', { distance: 150 });
  await level.drag('names/6', 'banana');
  await level.drag('names/7', 'names/3');
  // At 50 units a second the single steps are too small to count as quick, so the name changes
  // only because the whole way exceeds 40.
  await level.swipe('names/0', 'left', { distance: 100, seconds: 2 });
  await call(level, 0);
  expect([level.result, level.sees('names/0/tick')]).toEqual([null, true]);
});

test('who calls the next name while the last one is ticked off, or feeds a cat at once, can go on', async () => {
  const level = await openLevel('516_35', { player: 'quick' });
  await level.run({ seconds: 0.5 });
  await level.swipe('names/0', 'left', { distance: 120 });
  await level.run({ seconds: 0.6 });
  await level.tap('names/0');
  // These taps go on while the chalk is busy with name 0. The queue takes name 5 once, however
  // often it is tapped, and calls it after the tick.
  for (let i = 0; i < 16; i += 1) {
    await level.run({ seconds: 0.1 });
    await level.tap(level.place('names/5'));
  }
  // The crisps are accepted as soon as 5 is the current name, even if the chalk is still under
  // way; the call is then completed on its arrival.
  await level.drag('crisps', 'cats/5');
  await level.run({ seconds: 3 });
  await call(level, 3);
  await level.drag('bowl', 'cats/3');
  await level.run({ seconds: 3 });
  expect([0, 5, 3].map((name) => level.sees(`names/${name}/tick`))).toEqual([true, true, true]);
});

test('cats that are pulled to their names, or called in a row while those still change, all answer', async () => {
  const level = await openLevel('516_35', { player: 'quick' });
  for (const name of [0, 1, 2]) await level.swipe(`names/${name}`, 'left', { distance: 120 });
  // A name that is still changing holds up calls for the others as well. They wait in the queue,
  // which moves on when a change ends or a tick is set.
  for (const name of [0, 1]) await level.tap(`names/${name}`);
  await level.drag('cats/2', 'names/2');
  await level.run({ seconds: 5 });
  expect([0, 1, 2].map((name) => level.sees(`names/${name}/tick`))).toEqual([true, true, true]);
});

test('whoever only taps the food of the cat that was called sees how it is brought', async () => {
  const level = await openLevel('516_35');
  await call(level, 3);
  // Cat 3 is the one called. The banana belongs to cat 4, so it brings no guiding hand, while the
  // bowl does.
  for (const [food, isShown] of [
    ['banana', false],
    ['bowl', true],
  ] as const) {
    await level.tap(food);
    await level.run({ seconds: 1.5 });
    expect([food, level.sees('guidehand')]).toEqual([food, isShown]);
  }
});
