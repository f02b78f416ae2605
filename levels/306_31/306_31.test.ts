/*
 * Plays the whole level as a player would, by dragging, tapping and waiting, then looks at the
 * result, the texts and what is visible. Each test opens a level of its own. Expected words come
 * from the lines themselves, so a text can be reworded without touching the tests.
 */
import { StandsOut } from 'kits/drag/StandsOut';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * One thing at a time, with 5 seconds after each: input is held while a change plays, and the next
 * drag would come too early.
 */
const plant = async (level: Level, ...things: readonly string[]): Promise<void> => {
  for (const thing of things) {
    await level.drag(thing, 'role');
    await level.run({ seconds: 5 });
  }
};

test.each(['quick', 'usual', 'slow'] as const)('a %s gardener turns a pig into a flower bed', async (player) => {
  const level = await openLevel('306_31', { player });
  await level.run({ seconds: 1.5 });
  await plant(level, 'soil', 'skunk', 'rake', 'peony', 'shovel', 'can');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

// Two right steps lead to 'state/2'; the trough ends the game from there all the same.
test('a garden that is called for lunch has lost, whatever it was before', async () => {
  const level = await openLevel('306_31');
  await plant(level, 'soil', 'skunk');
  expect(level.sees('state/2')).toBe(true);
  await level.drag('trough', 'role');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('state/pig')]).toEqual(['lost', true]);
});

test('whoever is called for lunch in the middle of a sentence has his mouth full', async () => {
  const level = await openLevel('306_31', { player: 'quick' });
  // This line belongs to the opening speech, during which a loop keeps opening and shutting the
  // pig's mouth.
  await level.until(() => level.texts.includes(lines[4].text));
  await level.drag('trough', 'role');
  await level.until(() => level.texts.includes(lines[6].text));
  // One round of the mouth takes 0.2 seconds, so a loop still running would have replaced the
  // blissful look by now.
  await level.run({ seconds: 0.5 });
  expect(level.sees('pig/bliss')).toBe(true);
});

test('whoever is too early hears why, the skunk sleeps until it has earth to fertilize, and flower and spade come in any order', async () => {
  const level = await openLevel('306_31');
  await level.run({ seconds: 1 });
  // Collects the grunt each thing earns, or an empty text if there was none, then waits for it to
  // be over.
  const tries = async (...things: readonly string[]): Promise<string[]> => {
    const heard: string[] = [];
    for (const thing of things) {
      await level.drag(thing, 'role');
      await level.run({ seconds: 1.5 });
      heard.push(level.texts.find((text) => text.startsWith('哼')) ?? '');
      await level.run({ seconds: 4 });
    }
    return heard;
  };
  // The cast only satisfies the type; the numbers really run from 14 to 17.
  expect(await tries('rake', 'peony', 'shovel', 'can')).toEqual([14, 15, 16, 17].map((no) => lines[no as 14].text));
  await plant(level, 'skunk');
  expect(level.sees('skunk')).toBe(true);
  // Looked up anew at each call, since the component is attached only when the soil is dropped.
  const standsOut = () => level.at('skunk/asleep').get(StandsOut) !== null;
  expect(standsOut()).toBe(false);
  await plant(level, 'soil');
  expect(standsOut()).toBe(true);
  // Soil, skunk, rake and shovel make four, and the can needs five. It is refused until the peony
  // is in, and then makes the sixth.
  await plant(level, 'skunk', 'rake', 'shovel');
  expect(await tries('can')).toEqual([lines[17].text]);
  await plant(level, 'peony', 'can');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

// The touch comes while input is held; it is remembered and carried out after the speech.
test('whoever pokes the skunk while the pig still speaks of the earth has woken it', async () => {
  const level = await openLevel('306_31', { player: 'quick' });
  await level.run({ seconds: 1 });
  await level.drag('soil', 'role');
  await level.until(() => level.texts.includes(lines[7].text));
  await level.tap(level.place('skunk'));
  await level.until(() => level.texts.includes(lines[8].text), { within: 8 });
});

test.each(['rake', 'role'])('a sleeping skunk can be poked with the %s', async (thing) => {
  const level = await openLevel('306_31');
  await level.run({ seconds: 1 });
  await plant(level, 'soil');
  await level.drag(thing, 'skunk');
  await level.until(() => level.texts.includes(lines[8].text), { within: 8 });
  // Poking doesn't use up what it is done with.
  expect(level.sees(thing)).toBe(true);
});

test('the spade comes down on the garden, not on the gardener', async () => {
  const level = await openLevel('306_31');
  await level.run({ seconds: 1 });
  await plant(level, 'soil', 'skunk', 'rake');
  await level.drag('shovel', 'role');
  await level.until(() => level.sees('red'));
  // The spade's right edge has to stay left of the gardener's middle.
  const [spade, gardener] = [level.at('hits').worldBox(), level.at('grandpa').worldBox()];
  expect(spade.x + spade.width).toBeLessThan(gardener.x + gardener.width / 2);
});
