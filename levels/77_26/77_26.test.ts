/*
 * Plays the market level from outside, through taps, swipes and what can be seen or heard. The
 * first test goes the whole way to the win at three paces; the others each open a fresh level and
 * check one tap that could be misunderstood.
 */
import { lookAtEnd, openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player finds ten guests, three of them behind something', async (player) => {
  const level = await openLevel('77_26', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'garlic_1', 'noodles_2', 'cabbage_3', 'carrots_4');
  await lookAtEnd(level, 'left');
  // Spinach and sausages are asides and find nobody. The telephone needs two taps: one makes it
  // ring, the next brings up the potatoes.
  await tapAll(level, 'grapes_5', 'pineapple_6', 'spinach', 'sausages', 'click_btn1', 'click_btn1');
  await level.until('potatoes_8');
  await level.run({ seconds: 0.5 });
  await tapAll(level, 'potatoes_8');
  await lookAtEnd(level, 'right');
  await tapAll(level, 'kelp_7', 'click_btn2', 'tank');
  await level.run({ seconds: 1 });
  await tapAll(level, 'tofu_9', 'click_btn3');
  await level.run({ seconds: 0.5 });
  // The first strip went by a tap, the second goes by a swipe: both must count.
  await level.swipe('click_btn3', 'left');
  await level.run({ seconds: 0.5 });
  // Nine are found by now, so the level must still be open.
  expect(level.result).toBeNull();
  await tapAll(level, 'click_btn4');
  await level.run({ seconds: 0.8 });
  await tapAll(level, 'freezer_10');
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('a tap on the cook rings nobody up in the potatoes behind him', async () => {
  const level = await openLevel('77_26');
  await level.run({ seconds: 1 });
  await level.tap({ x: 150, y: 340 });
  await level.run({ seconds: 1 });
  // The cook's spot lies near the basket, yet the telephone must stay out of sight.
  expect([level.sounds.includes('lv501_fang'), level.sees('dian')]).toEqual([true, false]);
});

test('whoever taps the noodles right below the beard has found him', async () => {
  const level = await openLevel('77_26');
  await level.run({ seconds: 1 });
  await level.tap({ x: 612, y: 1164 });
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('1/10');
});

test('whoever takes the teacher for one of the ten sees why she is there', async () => {
  const level = await openLevel('77_26');
  await level.run({ seconds: 1 });
  await lookAtEnd(level, 'left');
  await level.tap('teacher');
  await level.run({ seconds: 1 });
  // Her first answer corrects the spinach sign, and the counter must not move.
  expect([level.sees('spinach/right'), level.texts.includes('0/10')]).toEqual([true, true]);
});
