/*
 * Plays the whole level through to its ends: won with the phone at three speeds or with the bill,
 * lost with either button. The last test stops at the final scene to check a hint.
 */
import { openLevel, playTasks, playToLastScene } from 'testing';
import { expect, test } from 'vitest';

/**
 * One row for each scene. A pair names the spot and then the close-up it opens. The painting comes
 * before hole_10 and has no number, as it is no find itself.
 */
const CLUES = [
  ['laces_1', 'runners_2', ['purse_3', 'purse'], ['battery_4', 'battery'], ['plan_5', 'plan']],
  [['letter_6', 'letter'], 'curtain_7', 'bed_8', 'watch_9', 'painting', ['hole_10', 'nextdoor']],
  [['savings_11', 'savings'], 'sign_12', 'plates_13', 'camera_14', 'hen_15'],
] as const;

test.each(['usual', 'quick', 'slow'] as const)('a %s player hears who has paid long ago', async (player) => {
  expect(await playTasks(await openLevel('316_12', { player }), CLUES, 'phone')).toBe('won');
});

test.each(['btn1', 'btn2'] as const)('%s is the wrong answer', async (answer) => {
  expect(await playTasks(await openLevel('316_12', { player: 'quick' }), CLUES, answer)).toBe('lost');
});

test('whoever brings the bill to the phone has it paid', async () => {
  expect(await playTasks(await openLevel('316_12', { player: 'quick' }), CLUES, 'bill')).toBe('won');
});

test('whoever taps the hammer and then the piggy bank sees one go to the other', async () => {
  const level = await openLevel('316_12', { player: 'quick' });
  await playToLastScene(level, CLUES);
  // The order matters: the hammer is tapped first, then its target, with half a second before each
  // tap.
  for (const tapped of ['hammer', 'hammerTarget']) {
    await level.run({ seconds: 0.5 });
    await level.tap(tapped);
  }
  await level.run({ seconds: 0.5 });
  expect(level.sees('guidehand')).toBe(true);
});
