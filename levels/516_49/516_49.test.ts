/*
 * Plays the level through as a player would, by dragging, tapping and waiting, and checks the
 * outcome. TRIALS pairs an action with the index of the pretender, 0 for left and 1 for right.
 */
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel, type Pace, playTrials, type Trial } from 'testing';
import { expect, test } from 'vitest';

/**
 * Takes two steps: the drop brings up a card, and only once that is there can it be tapped.
 */
const exam = async (level: Level): Promise<void> => {
  await level.drag('exam', 'right');
  await level.until('paper/card');
  await level.tap('paper/card');
};
/** Each trial and who only pretends. */
const TRIALS: readonly Trial[] = [
  [(level) => level.drag('camera', 'right'), 1],
  [(level) => level.drag('receiver', 'left'), 1],
  // On what lies over them, and to him who reads it out.
  [(level) => level.drag('soup', 'quilt'), 1],
  [(level) => level.drag('blanket', 'quilt'), 1],
  [(level) => level.drag('book', 'boy'), 1],
  [exam, 0],
  [(level) => level.tap('hand/rect'), 0],
  [(level) => level.tap('broadcast'), 0],
];

test.each<Pace>(['quick', 'slow'])('a %s player finds who is awake eight times', async (player) => {
  expect(await playTrials(await openLevel('516_49', { player }), TRIALS)).toBe('won');
});

test('whoever wakes a bear finds the honey gone', async () => {
  const level = await openLevel('516_49');
  // The list is copied first, because reverse works in place and would turn TRIALS round for other
  // tests too.
  const result = await playTrials(level, [...TRIALS].reverse(), { mistake: 2 });
  expect([result, level.sees('prison/2/wrong'), level.sees('prison/3/right')]).toEqual(['lost', true, true]);
});

// Fixed waits place the taps in the middle of speech; waiting for silence would miss the point.
test('a horn that is tapped while father still speaks is heard, and who answers it can be pointed at before he is done', async () => {
  const level = await openLevel('516_49');
  await level.run({ seconds: 1.5 });
  await level.tap(level.at('broadcast').toWorld());
  await level.until(() => level.texts.some((text) => text.startsWith('到！')));
  await level.run({ seconds: 1 });
  await level.tap(level.at('left/bubble').toWorld());
  await level.until('prison/0/right');
});

test('whoever points at a sleeper before any trial is shown how to try something on him', async () => {
  const level = await openLevel('516_49');
  // The same hand is looked at before and after the tap, and must end up pointing at the camera.
  const { hand } = level.root.the(Guide);
  await level.until(() => hand.node.active, { within: 8 });
  await level.tap(level.at('left/bubble').toWorld());
  await level.run({ seconds: 1 });
  expect([hand.node.active, hand.takes]).toEqual([true, level.at('camera')]);
});
