/*
 * Plays the level by the names of its nodes and checks what a player would see. Each test opens a
 * level of its own and lets four seconds pass before the first tap. The platform is wider than the
 * screen, so lookAtEnd has to come before taps on things at its other end.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player finds out why he cries, and the pass counts when it has been read', async (player) => {
  const level = await openLevel('306_41', { player });
  await level.run({ seconds: 4 });
  await tapAll(level, 'shoe_1', 'case_2', 'bag_5', 'sign_6');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'reader', 'coconut_3', 'postcard_4', 'phone_7', 'poster_8', 'calendar_10');
  // Nine of ten: only cord_9 is left now, and it is the one whose find opens a close-up.
  await level.until(() => level.texts.includes('9/10'));
  await lookAtEnd(level, 'left');
  // The last one shows itself, too.
  await level.until(() => level.at('cord_9/trace').y > 5, { within: 9 });
  await level.tap('cord_9');
  await level.run({ seconds: 3 });
  // The cord has been tapped, yet the count still says nine: the tenth find has to wait until the
  // pass is tapped away.
  expect([level.sees('pass'), level.texts.includes('9/10')]).toEqual([true, true]);
  await level.tap('pass/panel');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('the duck also swims by where the last reason hangs far to the right', async () => {
  const level = await openLevel('306_41');
  await level.run({ seconds: 4 });
  await tapAll(level, 'shoe_1', 'case_2', 'bag_5', 'sign_6', 'cord_9');
  await level.run({ seconds: 1 });
  await level.tap('pass/panel');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'coconut_3', 'postcard_4', 'phone_7', 'poster_8', 'calendar_10');
  // The duck's path is laid from where the picture has been scrolled to, from 420 left of the
  // middle to 400 right of it. So it has to get past the calendar even when the search ends at the
  // right.
  await level.until(() => level.at('drifter').x > level.at('calendar_10').x);
});

test('handkerchiefs never get cheaper', async () => {
  const level = await openLevel('306_41');
  await level.run({ seconds: 4 });
  // Four taps go beyond the three cues of DEARER. The first two change the price and the third is
  // a shrug, so the price of the second must still be there at the end.
  for (let i = 0; i < 4; i++) {
    await level.tap('seller');
    await level.run({ seconds: 1 });
  }
  expect(level.sees('price/p2')).toBe(true);
});
