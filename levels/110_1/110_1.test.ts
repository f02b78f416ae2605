/*
 * Plays the fountain level from outside, by drags, taps and waiting, and reads the result, the
 * texts and what can be seen. Things go by their number under `icon`: 0 to 7 are good for him, 8
 * and 9 lose. The tests cover a win at two paces, both ways to lose by a wrong thing or by time,
 * and drops that must not count.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const [MAGNIFIER, RING, COLA] = [7, 8, 9];
const give = (level: Level, thing: number): Promise<void> => level.drag(`icon/${thing}`, 'people/grandpa');

test.each<Pace>(['usual', 'quick'])('a %s player hands him eight things, the pearls run out, and he gets his yuan for a moment', async (player) => {
  const level = await openLevel('110_1', { player });
  await level.run({ seconds: 1 });
  // A straw belongs in a tea.
  await level.drag('icon/0', 'bed_people/tea');
  // The duck sits in the beard.
  await level.drag('icon/2', 'people/afloat/duck');
  for (const thing of [1, 3, 4, 5]) await give(level, thing);
  // Money is counted where it lies, and a thumb lets go a little above it.
  const heap = level.place('heap');
  await level.drag('icon/6', { x: heap.x - 260, y: heap.y + 40 });
  // Seven things are given by now, one short of the win. As the shutter is still closed, Check
  // sends the guiding hand to it, and that hand is awaited next.
  expect(level.result).toBe(null);
  // What is left beside the shutter would lose.
  await level.until('guidehand', { within: 6 });
  await level.tap('click_men');
  // Whoever reads with it where the small print stands means the same.
  await level.drag(`icon/${MAGNIFIER}`, 'print');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test.each([RING, COLA])('number %i gives him away', async (thing) => {
  const level = await openLevel('110_1');
  await give(level, 0);
  await give(level, thing);
  await level.until(() => level.result, { within: 20 });
  // `fail` shows the failnode before it calls `lose`, so it can already be seen when the result is
  // there.
  expect([level.result, level.sees('failnode')]).toEqual(['lost', true]);
});

test.each([RING, COLA])('number %i loses nothing where it lies beside him', async (thing) => {
  const level = await openLevel('110_1');
  await level.run({ seconds: 3 });
  for (const [x, y] of [
    [90, -180],
    [110, -60],
    [-170, -100],
    [-200, 120],
  ] as const) {
    // The spots are measured from `him`, so they stay beside him wherever he is placed. One look
    // after the last drop is enough, since a loss would still stand.
    await level.drag(`icon/${thing}`, level.at('him').toWorld({ x, y }));
    await level.run({ seconds: 2 });
  }
  expect([level.result, level.sees(`icon/${thing}`)]).toEqual([null, true]);
});

test('what the guard, the sign and the water get comes back, and nothing counts twice', async () => {
  const level = await openLevel('110_1');
  // Each drag needs the thing back in its compartment, so the second and third also prove the
  // return from the one before.
  for (const place of ['guard', 'sign', { x: 900, y: 900 }]) await level.drag('icon/1', place);
  // Moved about in its compartment, it has been given to nobody.
  const { x, y } = level.place('icon/6');
  await level.drag('icon/6', { x: x + 30, y: y - 60 });
  await level.run({ seconds: 2 });
  expect(level.sees('icon/6')).toBe(true);
  await give(level, 1);
  await level.run({ seconds: 3 });
  expect(level.sees('icon/1')).toBe(false);
  // One thing given can't win, so the clock has to run out; the guard wakes, and that is a loss.
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});

test('a tap on the shutter while he still speaks opens it', async () => {
  const level = await openLevel('110_1', { player: 'quick' });
  await give(level, 0);
  // Check has closed the input at this moment. The tap is kept, and the shutter fades once the
  // input is free again, which is why it is still seen right after.
  await level.tap('click_men');
  expect(level.sees('click_men')).toBe(true);
  await level.run({ seconds: 4 });
  expect(level.sees('click_men')).toBe(false);
});

test('whoever pulls him to a thing hands it to him, though there is water all around', async () => {
  const level = await openLevel('110_1');
  await level.run({ seconds: 3 });
  // The drag runs the other way round than in `give`: he is the one pulled, and the thing is the
  // target.
  await level.drag('people/grandpa', 'icon/6');
  await level.until(() => level.texts.includes('这池子比我会挣钱！'), { within: 3 });
});

test('the fish that lived in his beard can be seen before it fades', async () => {
  const level = await openLevel('110_1');
  await give(level, 2);
  await level.until('tenant', { within: 3 });
  await level.run({ seconds: 0.4 });
  // It must still be at full opacity 0.4 seconds after it came.
  expect(level.at('tenant').opacity).toBe(255);
});
