/*
 * Plays the level as a viewer would, with drags, taps and swipes, and judges it by the texts,
 * nodes and result that follow. Each test opens a level of its own, so no find carries over. The
 * helpers look and strike move a tool to a thing and then let time run, because the level answers
 * over several frames.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** The finger holds the glass by its handle, below what it looks at. */
const look = async (level: Level, thing: string): Promise<void> => {
  const { x, y } = level.place(thing);
  // The offset puts the lens and not the finger over the thing: for one at y 600 the handle goes
  // to 363.
  await level.drag('glass/handle', { x, y: y - 237 });
  await level.run({ seconds: 0.3 });
};
const strike = async (level: Level, thing: string): Promise<void> => {
  await level.drag('hammer', thing);
  await level.run({ seconds: 0.8 });
};

test.each(['quick', 'usual', 'slow'] as const)('a %s viewer finds out all ten frauds', async (player) => {
  const level = await openLevel('306_1', { player });
  // She has to be seen through first; then a blow will do as well.
  await strike(level, 'lady');
  // This text is written when fraud 7 is found, so its absence shows that the first blow found
  // nothing.
  expect(level.texts).not.toContain('奶奶，给我留一口');
  await look(level, 'bath_7');
  await strike(level, 'lady');
  expect(level.texts).toContain('奶奶，给我留一口');
  // A tap would do for these two; whoever uses the tools means the same.
  await strike(level, 'bat_1');
  await look(level, 'writing_2');
  // Tapped as a point, because the glass now lies over the writing: the controller has to pass the
  // tap on to the spot beneath.
  await level.tap(level.place('writing_2'));
  await strike(level, 'coffin');
  // Whoever sleeps there gives it away as his cable does.
  await level.tap(level.place('sleeper'));
  // The remaining frauds are further along the manor. The wait lets the view come to rest before
  // any place is read.
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  for (const [broken, thing] of [
    ['wall', 'drum_4'],
    ['jar', 'torch_6'],
  ] as const) {
    await strike(level, broken);
    await level.tap(thing);
  }
  await level.tap('hand_3');
  for (const thing of ['clock_9', 'mic_10', 'ladder_8']) {
    // Checked with seven, eight and nine frauds found: the level must not end before the tenth.
    expect(level.result).toBeNull();
    await look(level, thing);
    await level.tap(thing);
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('a tap anywhere on the open coffin finds out who sleeps in it', async () => {
  const level = await openLevel('306_1');
  await strike(level, 'coffin');
  await level.run({ seconds: 1 });
  const { x, y } = level.place('coffin');
  await level.tap({ x, y: y - 20 });
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('他真睡着了……');
});

test('a blow on the clock leaves the wall beside it whole', async () => {
  const level = await openLevel('306_1');
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  const { x, y } = level.place('night/clock');
  await level.drag('hammer', { x: x - 60, y });
  await level.run({ seconds: 0.8 });
  expect(level.at('drummer').active).toBe(false);
  // Shows that the wall can be broken at all; without this the check before it would pass for a
  // wall that never opens.
  await strike(level, 'wall');
  expect(level.at('drummer').active).toBe(true);
});

test('what stands too near the side for the glass comes further in', async () => {
  const level = await openLevel('306_1');
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  const { x, y } = level.place('ladder_8');
  await level.drag('glass/handle', { x: x - 60, y: y - 237 });
  await level.run({ seconds: 1 });
  // The view itself has moved, so look has to read the ladder's place anew.
  expect(level.place('ladder_8').x).toBeGreaterThan(x + 100);
  await look(level, 'ladder_8');
  await level.tap('ladder_8');
  expect(level.texts).toContain('祖宗上墙全靠梯子');
});

test('a blow on the mirror leaves the ketchup beside it alone', async () => {
  const level = await openLevel('306_1');
  const { x, y } = level.place('mirror');
  await level.drag('hammer', { x, y: y + 50 });
  await level.run({ seconds: 0.8 });
  expect(level.texts).not.toContain('鬼字都不会写？');
});

test.each([
  ['bath_7', 'ladyByDay'],
  ['clock_9', 'lamp'],
  ['howls_10', 'howler'],
  ['ladder_8', 'ancestorByDay'],
])('in the glass, %s asks for a tap until it has had one', async (fraud, who) => {
  const level = await openLevel('306_1');
  if (fraud !== 'bath_7') await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  // Samples the width 60 times over six seconds. A figure at rest gives one size, a clip that
  // squeezes it gives several.
  const stirs = async (): Promise<boolean> => {
    const sizes = new Set<number>();
    for (let i = 0; i < 60; i++) {
      await level.run({ seconds: 0.1 });
      sizes.add(level.at(who).scaleX);
    }
    return sizes.size > 1;
  };
  expect(await stirs()).toBe(false);
  await look(level, fraud);
  expect(await stirs()).toBe(true);
  await level.tap(fraud);
  // Long enough for the answer to the tap to end, or its own movement would count as stirring.
  await level.run({ seconds: 4 });
  expect(await stirs()).toBe(false);
});
