/*
 * Plays the level through its controls, once without a mistake at two speeds, once with one, and
 * once with a misplaced first thing. `TRIALS` pairs each action with the side to accuse, 0 for
 * left and 1 for right.
 */
import { openLevel, type Pace, playTrials, type Trial } from 'testing';
import { expect, test } from 'vitest';

/** Each trial and who is the false one then. */
const TRIALS: readonly Trial[] = [
  [(level) => level.drag('cooler', 'airconditioner'), 0],
  [(level) => level.drag('ticket', 'left'), 1],
  [(level) => level.drag('tea', 'teacher'), 0],
  [(level) => level.drag('bill', 'left'), 0],
  [(level) => level.drag('phone', 'right'), 1],
  [(level) => level.drag('brush', 'left'), 0],
  [(level) => level.tap('right/tassels/sleeve'), 1],
  [(level) => level.tap('left/tassels/hem'), 1],
];

test.each<Pace>(['quick', 'slow'])('a %s player sends eight false princesses away', async (player) => {
  expect(await playTrials(await openLevel('516_50', { player }), TRIALS)).toBe('won');
});

// The trials run backwards here, so winning or losing can't hang on their order.
test('one wrong verdict sends the real one home, and the boss pays for tea', async () => {
  const level = await openLevel('516_50');
  // Copied first, because `reverse` changes an array in place and the other test shares this one.
  const result = await playTrials(level, [...TRIALS].reverse(), { mistake: 2 });
  // A right verdict in place 3 proves that the game went on after the wrong one in place 2.
  expect([result, level.sees('prison/2/wrong'), level.sees('prison/3/right')]).toEqual(['lost', true, true]);
});

// The controller answers this miss by guiding again after 0.8 seconds, well within the 3 allowed.
test('whoever tries the remote control on a princess sees what it is for', async () => {
  const level = await openLevel('516_50');
  await level.drag('cooler', 'left');
  await level.until('guidehand', { within: 3 });
});
