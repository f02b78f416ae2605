/*
 * Plays the wolf's door from outside through the test level, once to the win, once for each wrong
 * first reply, and then checks how dragged and repeated answers are taken.
 */
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * One button per problem, in the order of manproblemlist.
 */
const RIGHT = [0, 1, 0, 1, 0, 2, 2, 0, 1, 2];

test('ten right replies keep the wolf out', async () => {
  const level = await openLevel('516_15');
  for (const button of RIGHT) await level.tap(`answernode/${button}`);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test.each([1, 2])('reply %i lets him in', async (button) => {
  const level = await openLevel('516_15');
  await level.tap(`answernode/${button}`);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('an answer carried to the door is given, and one that goes back over the others is not', async () => {
  const level = await openLevel('516_15');
  await level.until('answernode/0');
  // Answer 0 hangs below the door's foot, so a drop at its height misses the door although x fits.
  await level.drag('answernode/2', { x: level.place('door').x, y: level.place('answernode/0').y });
  await level.run({ seconds: 0.5 });
  expect(level.sees('answernode/0')).toBe(true);
  await level.drag('answernode/0', { x: level.place('door').x, y: level.place('man').y });
  await level.until(() => !level.sees('answernode/0'));
});

test('whoever taps twice on an answer does not knock at the door', async () => {
  const level = await openLevel('516_15');
  await level.until('answernode/0');
  const place = level.place('answernode/0');
  await level.tap('answernode/0');
  await level.run({ seconds: 0.5 });
  // The remembered place is tapped, not the button, which may be gone by now.
  await level.tap(place);
  await level.run({ seconds: 0.2 });
  expect(level.sounds).not.toContain('lv516_15_bolts');
});
