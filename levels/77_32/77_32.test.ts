/*
 * Plays the level through at three paces, mixing the eight numbered spots with asides such as
 * granny, greedy and goose. The result has to stay null until ink_6, the last spot, is tapped as
 * well.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player sees by their flowers who was never asked', async (player) => {
  const level = await openLevel('77_32', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'granny', 'crab_1', 'melon_2');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'lamp_3', 'tomato_5', 'toadstool_7', 'greedy');
  await lookAtEnd(level, 'left');
  await tapAll(level, 'goose', 'star_4', 'yoyo_8');
  expect(level.result).toBeNull();
  await tapAll(level, 'ink_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
