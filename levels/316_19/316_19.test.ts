/*
 * Plays the level through the test driver: a win at two paces, a loss when time runs out, and a
 * drop near a sign's edge.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Nine of the ten: `seat` is missing because it stays hidden until the door opens.
 */
const FINDS = ['pot', 'warrior', 'mask', 'mural', 'beast', 'sceptre', 'tablets', 'weapon', 'stele'];

test.each<Pace>(['slow', 'quick'])('a %s player winds ten finds back, the last one behind a door', async (player) => {
  const level = await openLevel('316_19', { player });
  for (const find of FINDS) await level.drag('clocks', find);
  // Nine finds do not win; the level waits for the one behind the door.
  expect([level.sees('seat'), level.result]).toEqual([false, null]);
  await level.tap('door');
  await level.until('seat');
  await level.drag('clocks', 'seat');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('a clock that is let go elsewhere is there again, and time can run out', async () => {
  const level = await openLevel('316_19');
  for (const place of ['expert', 'pot', 'pot']) await level.drag('clocks', place);
  // Of ten clocks, the expert sends one back, the pot keeps one, and a second drag to the pot uses
  // up none, so nine remain.
  expect(level.at('clocks').children.filter(({ active, isMade }) => active && !isMade)).toHaveLength(9);
  // A clock knocks, too.
  await level.drag('clocks', 'door');
  await level.run({ seconds: 3 });
  expect(level.sees('seat')).toBe(true);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test('whoever lets a clock go on the lower edge of a sign means its find', async () => {
  const level = await openLevel('316_19');
  const { x, y } = level.place('muralSign');
  await level.drag('clocks', { x, y: y - 30 });
  await level.until('muralSign/truth');
});
