/*
 * Plays the orchestra level from outside, with taps and drags. One test finds all ten spots and
 * wins at three paces; the other checks where a drag must end to count.
 */
import { Figure } from 'art/components';
import { headOf } from 'art/components/ui/faces';
import { middle } from 'engine';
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
  // Harp and piano are left. Help takes the first useful spot, and the tap on piano_6 makes ten
  // only if that was the harp.
  await level.tap('help');
  await level.until(() => level.texts.includes('9/10'));
  await lookAtEnd(level, 'left');
  await level.tap('piano_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('a supper can be pulled to the mouth of its player, and a pull past him only moves the picture', async () => {
  const level = await openLevel('77_24');
  await level.run({ seconds: 1 });
  const { x, y } = middle(headOf(level.at('baton_1/player').the(Figure)));
  // Ends 200 to the left of the head's middle, so the pull only scrolls.
  await level.drag('baton_1/rect', { x: x - 200, y });
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('0/10');
  // Measured again, because the first pull has moved the picture.
  const moved = middle(headOf(level.at('baton_1/player').the(Figure)));
  await level.drag('baton_1/rect', moved);
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('1/10');
});
