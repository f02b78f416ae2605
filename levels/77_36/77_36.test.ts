/*
 * Plays the level at three paces, with other taps among the eight numbered spots, and expects no
 * result before song_7, the last.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player looks through all bags, and finds no book', async (player) => {
  const level = await openLevel('77_36', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'goose_1');
  // Finding goose_1 alone doesn't bring father_3 into view; the test taps the button and waits a
  // second before it goes for him.
  expect(level.sees('father_3')).toBe(false);
  await tapAll(level, 'button');
  await level.run({ seconds: 1 });
  await tapAll(level, 'dog_2', 'father_3', 'button');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'air', 'computer_5', 'hen_6', 'grill_8', 'undead');
  await lookAtEnd(level, 'left');
  await tapAll(level, 'nobody', 'pot_4');
  expect(level.result).toBeNull();
  await tapAll(level, 'song_7');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
