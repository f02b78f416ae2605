/*
 * Plays the level from the choice of an outfit to its result, at a slow and a quick pace. The
 * helpers do what several tests need: arrive, dig out the bag, and read the message. The tests
 * cover the way to win, three ways to lose, and two details of the heap and the jar.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Outfit '0' lets the level go on; '1' is the one with flowers, which loses.
 */
const arrive = async (player: Pace, outfit = '0'): Promise<Level> => {
  const level = await openLevel('516_63', { player });
  await level.tap(`BtnNode/${outfit}`);
  return level;
};
const dig = async (level: Level): Promise<void> => {
  await level.tap('spade');
  await level.until(() => !level.sees('bag'));
};

/**
 * Waits for the popup, as it cannot be tapped away before it is there.
 */
const read = async (level: Level): Promise<void> => {
  await level.tap('phone');
  await level.until('popup');
  await level.tap('popup');
};

test.each<Pace>(['slow', 'quick'])('a %s player makes her weep eight cubes, and everybody moves in', async (player) => {
  const level = await arrive(player);
  // The slow player reads first and the quick one last, so the message is tried at both ends.
  if (player === 'slow') await read(level);
  await level.drag('onion', 'wang');
  await level.tap('jar');
  for (const relic of ['dumplings', 'photo', 'spoon', 'note']) await level.drag(relic, 'wang');
  await dig(level);
  await level.drag('lolly', 'wang');
  // The last of the eight may be a message that has to be tapped away.
  if (player === 'quick') await read(level);
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('cube8'), level.sees('tenant')]).toEqual(['won', false, true]);
});

test.each(['chicken', 'leaflet'])('the %s makes her laugh, and whoever laughs is sent to sea', async (thing) => {
  const level = await arrive('quick');
  await level.drag('onion', 'chief');
  await level.drag(thing, 'wang');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('outcast')]).toEqual(['lost', true]);
});

test('nobody comes in flowers', async () => {
  const level = await arrive('quick', '1');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('what is left below the snow gives a sign of life', async () => {
  const level = await arrive('quick');
  const heap = level.at('spade/bag');
  // Nothing has been tapped by then, so the heap has to move by itself.
  await level.until(() => level.sees('wang') && heap.x !== 0, { within: 12 });
  await dig(level);
  expect(level.sees('lolly')).toBe(true);
});

test('whoever pulls the jar by the rim of its lid to her does not give her the leaflet above it', async () => {
  const level = await arrive('quick');
  await level.drag('onion', 'wang');
  const { x, y, width, height } = level.at('jar').worldBox();
  // Grips the jar 2 below its upper edge, close to the leaflet.
  await level.drag({ x: x + width / 2, y: y + height - 2 }, 'wang');
  await level.until('cube2');
  expect(level.sees('leaflet')).toBe(true);
});
