/*
 * Plays the level by drags and taps and checks what comes of them. Winning and losing share the
 * same cooling and differ in what follows: with notes, cockroach and guest gone the button wins,
 * without that it loses. The other tests stop halfway and look at who is seen or how somebody
 * feels.
 */
import { Figure } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The bow has to come first, since its drop is what opens the sun to ice.
 */
const coolAll = async (level: Level) => {
  await level.drag('bow', 'sky');
  await level.tap('heater');
  await level.run({ seconds: 3 });
  // One block for each hot thing: the button pops in after all ice is spent and both treats are
  // handed over.
  for (const [i, hot] of ['sun', 'bed', 'vat', 'dog', 'hen', 'candle', 'melon', 'cup'].entries()) {
    await level.drag(`ice/${i}`, hot);
    await level.run({ seconds: 1.5 });
  }
  for (const treat of ['slices', 'drink']) {
    await level.drag(treat, 'woman');
    await level.run({ seconds: 1.5 });
  }
};

test.each<Pace>(['usual', 'slow', 'quick'])('a %s player sends ten suns home, and tidies up before the door opens', async (player) => {
  const level = await openLevel('630_12', { player });
  await level.run({ seconds: 1 });
  // Too early, so it is refused; coolAll then needs the same block again.
  await level.drag('ice/0', 'sun');
  await coolAll(level);
  for (const slip of ['slip0', 'slip1', 'slip2']) await level.drag(slip, 'sky');
  await level.drag('cockroach', 'giant');
  await level.tap('button');
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('whoever opens the door too early gets a sun back', async () => {
  const level = await openLevel('630_12');
  await coolAll(level);
  await level.tap('button');
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('lost');
});

test('whoever shows the guest the door, or taps it, opens it to nobody before all is tidy', async () => {
  const level = await openLevel('630_12');
  await coolAll(level);
  await level.drag('giant', 'door');
  await level.run({ seconds: 2 });
  await level.tap('door');
  await level.run({ seconds: 2 });
  // The button is there, but neither way has let the husband in.
  expect([level.sees('husband'), level.sees('button')]).toEqual([false, true]);
});

test('suns that are pulled to the bow get its arrows', async () => {
  const level = await openLevel('630_12');
  await level.run({ seconds: 3 });
  await level.drag(level.place('crowd/5'), 'bow');
  await level.run({ seconds: 4 });
  expect([level.sees('bow'), level.sees('crowd')]).toEqual([false, false]);
});

test('ice that follows the arrows at once cools the last sun', async () => {
  const level = await openLevel('630_12', { player: 'quick' });
  await level.drag('bow', 'sky');
  // No pause before this: the ice lands while the arrows still fly, and night has to wait for
  // them.
  await level.drag('ice/0', 'sun');
  await level.run({ seconds: 4 });
  expect([level.sees('sun'), level.sees('map/night')]).toEqual([false, true]);
});

test.each(['door', 'sky'])('whoever puts the cockroach out by the %s sees who is afraid of it', async (way) => {
  const level = await openLevel('630_12');
  await level.run({ seconds: 3 });
  const giant = level.at('guest/giant').the(Figure);
  await level.drag('cockroach', way);
  await level.until(() => giant.feeling === 'scared', { within: 2 });
});
