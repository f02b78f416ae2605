/*
 * Plays level 77_27 with simulated fingers and checks the win, the seals, stray taps, dragged
 * tools, the answers of the painted animals and the hand that guides. Every test opens a level of
 * its own and lets a second pass before it touches anything. "clickbtn" leads into the second view
 * and "btn_close" back out of it.
 */
import { Sprite } from 'engine';
import { Guide } from 'kits/story/Guide';
import { openLevel, type Pace, tapAll } from 'testing';
import { expect, test } from 'vitest';
import { seal } from './ink';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player stamps ten fakes in two views', async (player) => {
  const level = await openLevel('77_27', { player });
  await level.run({ seconds: 1 });
  await tapAll(level, 'rod_1', 'lights_3', 'signature', 'clickbtn');
  await tapAll(level, 'zither_7', 'fan_8', 'incense_9', 'tortoise_10', 'btn_close');
  await tapAll(level, 'camera_2', 'blackbird', 'tea_4', 'cable_5');
  // Two fakes before the teahouse, four inside and three after it; the signature and the blackbird
  // were touched too, and do not count.
  await level.until(() => level.texts.includes('9/10'));
  expect(level.result).toBeNull();
  await tapAll(level, 'antenna_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('the first seal calls nothing falser than another, wherever it is set', async () => {
  const level = await openLevel('77_27');
  await level.run({ seconds: 1 });
  await tapAll(level, 'cable_5', 'tea_4');
  // Every fake starts with the same word on its seal, so the second word on the tea shows that the
  // order of finding decides, and not the number in the name.
  const seals = ['cable_5', 'tea_4'].map((fake) => level.at(`${fake}/mark/seal`).the(Sprite).picture?.name);
  expect(seals).toEqual([seal('假', 5).name, seal('又假', 4).name]);
});

test('who leaves the teahouse with a double tap finds nothing by it', async () => {
  const level = await openLevel('77_27', { player: 'quick' });
  await level.run({ seconds: 1 });
  await level.tap('clickbtn');
  await level.run({ seconds: 1 });
  // Read while the view is open: the first tap closes it, and the second must fall on the same
  // spot of the picture behind.
  const { x, y } = level.place('btn_close');
  for (let i = 0; i < 2; i++) await level.tap({ x, y: y - 110 });
  await level.run({ seconds: 1 });
  expect([level.sees('btn_close'), level.texts.includes('0/10')]).toEqual([false, true]);
});

test.each([
  ['the hammer', 'hammer', 'cable_5'],
  ['the old seal', 'signature', 'tea_4'],
  ['the seller', 'seller', 'lights_3'],
])('%s is carried to a fake, which gets its stamp', async (_, tool, fake) => {
  const level = await openLevel('77_27');
  await level.run({ seconds: 1 });
  await level.drag(tool, fake);
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('1/10');
});

test.each([
  ['bird', 'lv77_27_bird'],
  ['donkey', 'lv77_27_hooves'],
])('the %s answers for itself, and stays', async (who, sound) => {
  const level = await openLevel('77_27');
  await level.run({ seconds: 1 });
  await level.tap(who);
  expect([level.sounds.includes(sound), level.sees(who)]).toEqual([true, true]);
});

test('a hand shows the way out of a view in which all is found, and goes when it has been taken', async () => {
  const level = await openLevel('77_27');
  await level.run({ seconds: 1 });
  // A function, so that each call looks at the hand anew and until can ask it again and again.
  const shown = () => level.root.the(Guide).hand.node.active;
  // All of the first view but antenna_6, so six seconds of waiting must not bring the hand.
  await tapAll(level, 'rod_1', 'lights_3', 'camera_2', 'tea_4', 'cable_5');
  await level.run({ seconds: 6 });
  expect(shown()).toBe(false);
  await tapAll(level, 'antenna_6');
  await level.until(shown, { within: 6 });
  await level.tap('moon');
  expect(shown()).toBe(false);
  await level.until(shown, { within: 4 });
  await level.tap('clickbtn');
  await level.run({ seconds: 6 });
  expect(shown()).toBe(false);
});

test('who pulls the picture along is shown the way to the rest', async () => {
  const level = await openLevel('77_27');
  await level.run({ seconds: 1 });
  const { x, y } = level.place('signature');
  // Starts 350 beside the signature, because a drag from the signature itself would carry it as a
  // tool.
  await level.drag({ x: x + 350, y }, { x: x + 60, y });
  // Any angle but 0 ends the wait: the way to the other view has begun to move.
  await level.until(() => level.find('clickbtn')?.angle, { within: 0.5 });
  expect(level.texts).toContain('0/10');
});
