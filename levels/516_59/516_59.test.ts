/*
 * Plays the level from start to finish with simulated swipes and checks how it ends. The helper
 * answers the steps one after another, rightly unless its options say otherwise, and returns the
 * result. The tests then look into the end picture, where a copy of the guest stands under
 * roleNode.
 */
import { Figure } from 'art/components';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

/** Goes for what nobody looks at, but for one step. */
const tiptoe = async (level: Level, { mistake = -1, isAllWrong = false } = {}): Promise<unknown> => {
  for (const [step, { side }] of steps.entries()) {
    // One of these two sounds is expected per answer, so a count equal to step means that the
    // earlier answers are settled and no swipe comes too soon.
    await level.until(() => level.sounds.filter((name) => name === 'lv306_16_2' || name === 'lv_106_err').length === step, { within: 30 });
    await level.until(() => level.sees('dropNode') && level.at('dropNode').scale < 0.95, { within: 30 });
    // The outer !== turns the side round when this step has to go wrong. With mistake 4 the side
    // is 'left', so true !== true gives false, a right swipe, and she takes the tail. The default
    // of -1 matches no step.
    const isLeft = (side === 'left') !== (isAllWrong || step === mistake);
    await level.flick('TouchNode', isLeft ? 'left' : 'right');
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test('nobody looks at her, and so somebody else puts it all on', async () => {
  expect(await tiptoe(await openLevel('516_59'))).toBe('won');
});

test('with a single bright thing on she is taken for the bride', async () => {
  const level = await openLevel('516_59', { player: 'quick' });
  expect(await tiptoe(level, { mistake: 4 })).toBe('lost');
  expect(level.at('1/roleNode/guest/tail').active).toBe(true);
});

test('with all of it on she is seen from the moon, and reaches for the envelope', async () => {
  const level = await openLevel('516_59');
  expect(await tiptoe(level, { isAllWrong: true })).toBe('lost');
  expect(level.at('1/roleNode/guest/hero').the(Figure).facing).toBe('right');
});

test('whoever swipes while she is still coming in sends her there', async () => {
  const level = await openLevel('516_59', { player: 'quick' });
  // She waits at x 800, so a smaller x means that she is already on her way in.
  await level.until(() => level.at('role').x < 800, { within: 10 });
  await level.flick('TouchNode', 'right');
  await level.run({ seconds: 1.5 });
  expect(level.at('role').x).toBeCloseTo(180);
});
