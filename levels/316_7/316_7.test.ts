/*
 * Plays the level from the closed door to its result. One shared walk finds the ten clues and
 * stops when the phone shows; two tests go on from there to a win or a loss, and a third stays in
 * the bedroom to compare where a bubble and a clue lie.
 */
import { meets } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const search = async (level: Level): Promise<void> => {
  await level.run({ seconds: 0.2 });
  await level.tap('leaf');
  await level.until('poster_1', { within: 20 });
  // Pillow and quilt cover the lipstick and the plait, so each is tapped just before what it
  // hides.
  for (const name of ['poster_1', 'cups_2', 'pillow', 'lipstick_3', 'quilt', 'plait_4', 'tissues_5']) {
    await level.tap(name);
    await level.run({ seconds: 0.6 });
  }
  await level.until('table_6', { within: 40 });
  for (const name of ['table_6', 'monster_7', 'exam_8', 'queue_9', 'lamp_10']) await level.tap(name);
  await level.until('selecting/phone', { within: 40 });
};

test.each(['btn_center', 'selecting/phone'])('ten clues, and then neither of two answers: %s', async (call) => {
  const level = await openLevel('316_7');
  await search(level);
  expect(level.sees('btn_center')).toBe(false);
  await level.tap('selecting/phone');
  await level.run({ seconds: 1 });
  await level.tap('popup');
  await level.until('btn_center');
  await level.run({ seconds: 1 });
  // By now the popup has been seen, so the phone stands for the middle button and both calls win.
  await level.tap(call);
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('succ')]).toEqual(['won', true]);
});

test.each(['btn_top', 'btn_bottom'])('who believes her is the next guest: %s', async (button) => {
  const level = await openLevel('316_7', { player: 'quick' });
  await search(level);
  await level.tap(button);
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('fail')]).toEqual(['lost', true]);
});

test('what the father says on coming in hides no clue', async () => {
  const level = await openLevel('316_7');
  await level.tap('leaf');
  await level.until(() => level.texts.includes(lines.start_2.text), { within: 20 });
  await level.run({ seconds: 0.5 });
  // Overlapping world boxes would mean that his bubble covers the first clue.
  expect(meets(level.at('dialogs').worldBox(), level.at('poster_1').worldBox())).toBe(false);
});
