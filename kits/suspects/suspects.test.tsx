/*
 * Plays the sample interrogation from the first trial to the result. It has two trials: in 'head'
 * the left one is false, in 'fish' the right one, and the expected verdicts rest on that. The
 * helper `begin` brings a trial as far as its buttons, and each test then accuses somebody by
 * button, by drag or by pointing.
 */
import { Figure } from 'art/components';
import { game } from 'engine';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './Suspects.scene';

/**
 * Must be called when no other trial is under way. Only the fish brings a card, which has to be
 * tapped away before the buttons come.
 */
const begin = async (level: Level, trial: 'fish' | 'head'): Promise<void> => {
  await level.until('right');
  if (trial === 'head') await level.tap('right/head');
  else {
    await level.drag('fish', 'left');
    await level.until('question/letter');
    // Input is held while the letter pops in, so an earlier tap wouldn't put it away.
    await level.run({ seconds: 0.5 });
    expect(level.sees('btns')).toBe(false);
    await level.tap('question/letter');
  }
  await level.until('btns');
  await level.run({ seconds: 0.5 });
};
/**
 * Somebody without extras gives just two words, such as 'calm stand'.
 */
const girl = (level: Level, side: string): string => {
  const { mood, pose, look } = level.at(side).the(Figure);
  return [mood, pose, ...(look.extras ?? [])].join(' ');
};

test('each trial shows what they are, and two right verdicts win', async () => {
  const level = await openScene(scene);
  await begin(level, 'head');
  expect([girl(level, 'left'), girl(level, 'right')]).toEqual(['shy stand catEars whiskers', 'calm stand']);
  expect([level.sees('left/tail'), level.sees('right/tail'), level.sees('lamp')]).toEqual([true, false, true]);
  await level.tap('btns/0');
  await begin(level, 'fish');
  // The guise of the first trial is gone: the left one is as usual again, and the lamp went with
  // the verdict.
  expect([girl(level, 'left'), girl(level, 'right'), level.sees('lamp')]).toEqual(['calm stand', 'love cheer', false]);
  // Whichever button is brought to one of them accuses that one.
  await level.drag('btns/0', 'right');
  await level.until(() => level.result);
  expect([level.result, level.sees('prison/0/right'), level.texts.includes('2/2')]).toEqual(['won', true, true]);
});

test('two buttons at once are one verdict, a trial comes only once, and one mistake loses in the end', async () => {
  const level = await openScene(scene, { player: 'quick' });
  await begin(level, 'fish');
  // A tap beside the buttons only makes them jump and chooses nobody.
  await level.tap({ x: 540, y: 1100 });
  expect(level.sees('btns')).toBe(true);
  // Both are down before either is lifted. Button 0 is lifted first and counts, which is wrong for
  // the fish; button 1 must not add a second verdict.
  const fingers = [await level.touch('btns/0'), await level.touch('btns/1')];
  for (const finger of fingers) await finger.lift();
  await level.until(() => level.texts.includes('1/2'));
  expect([level.sees('prison/0/wrong'), level.result]).toEqual([true, null]);
  await begin(level, 'head');
  await level.tap('btns/0');
  await level.until(() => level.result);
  // The second verdict is right and gets its mark, but the earlier mistake still decides the
  // result.
  expect([level.result, level.sees('prison/1/right')]).toEqual(['lost', true]);
});

test('whoever points at the false one has accused him, and at the other one nobody', async () => {
  const level = await openScene(scene);
  await begin(level, 'head');
  // Pointing at side 1 while the answer is 0 presses no button, so the choice stays open.
  await level.tap(level.at('right/head').toWorld());
  await level.run({ seconds: 1 });
  expect(level.sees('btns')).toBe(true);
  await level.tap(level.at('left/head').toWorld());
  await level.until('prison/0/right');
});

test('whoever goes on tapping while a card comes still gets to read it', async () => {
  const level = await openScene(scene, { player: 'quick' });
  await level.until('right');
  await level.drag('fish', 'left');
  // Goes on in single steps to catch the card just as it appears, while the taps below still come
  // too early.
  while (!level.sees('question')) await level.step();
  const middle = level.at('question').toWorld();
  for (let i = 0; i < 2; i++) await level.tap(middle);
  await level.run({ seconds: 0.5 });
  expect(level.sees('question/letter')).toBe(true);
  await level.tap('question/letter');
  await level.until('btns');
});

test('two fingers at the same moment begin two trials, one after the other', async () => {
  const level = await openScene(scene, { player: 'quick' });
  await level.until('right');
  const fish = await level.touch('fish');
  await fish.moveTo('left');
  const head = await level.touch('right/head');
  // Both touches end with no step of the game between them, so the second trial has to wait in the
  // queue until the first has its verdict.
  for (const [i, { point }] of [fish, head].entries()) game.touches.put('end', point, i + 1);
  await level.until('question/letter');
  await level.run({ seconds: 0.5 });
  await level.tap('question/letter');
  // The fish was first and wants side 1, then the head wants side 0.
  for (const side of [1, 0]) {
    await level.until('btns');
    await level.tap(`btns/${side}`);
  }
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});
