import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

/** The baton itself: whoever stands behind it doesn't take that tap. */
const FIRST = ['baton_1/rect', 'triangle_2', 'horn_3', 'trumpet_4'];
const RIGHT = ['drum_7', 'flute_8', 'cymbals_9', 'violin_10'];

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player eats up the orchestra, and her nose finds one', async (player) => {
  const level = await openLevel('77_24', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, ...FIRST);
  await lookAtEnd(level, 'right');
  await tapAll(level, ...RIGHT);
  await level.until(() => level.texts.includes('8/10'));
  await level.tap('help');
  await level.until(() => level.texts.includes('9/10'));
  await lookAtEnd(level, 'left');
  await level.tap('piano_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
