/*
 * Plays level 651_2 from start to end with different choices, and checks the final count and the
 * result. A separate test watches that speech bubbles keep clear of the counter.
 */
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { meets } from 'engine';
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const rescue = async (plan: Partial<Drive>): Promise<Level> => {
  const level = await openLevel('651_2');
  // The prompt marks the point where dragging can begin, so driving waits for it.
  await level.until(() => level.texts.includes('按住病床，左右拖'), { within: 30 });
  // The plan is spread last, so a test replaces just what it names, such as gates.
  await drive(level, { catches: ['1', '2'], gates: 'blue', until: () => level.result, within: 300, ...plan });
  return level;
};
/**
 * Reads the controller's own number, not the text on the sign.
 */
const hope = (level: Level): number => level.root.the(LevelCtrl_CounterRunner).weightcount;

test('all that is cold saves him', async () => {
  const level = await rescue({});
  expect([hope(level), level.result]).toEqual([1130, 'won']);
});

test('one small plate may go wrong', async () => {
  const level = await rescue({ gates: ['right', 'right', 'right', 'right', 'left', 'right'] });
  // That is 100 less than the best run and still 30 above the goal of 1000.
  expect([hope(level), level.result]).toEqual([1030, 'won']);
});

test('whoever listens to the nurse waters flowers with him', async () => {
  const level = await rescue({ gates: 'red' });
  expect([level.result, level.sounds.includes(lines.flowers.clip)]).toEqual(['lost', true]);
});

test('nobody speaks over what he needs', async () => {
  const level = await openLevel('651_2');
  // It is written in the middle of the sign's foot.
  const { x, y } = level.at('weightcountui').toWorld();
  // The sign's x is its middle, so half the width is taken off to get the left edge.
  const goal = { x: x - 70, y, width: 140, height: 45 };
  // Twelve looks, half a second apart, cover the first six seconds.
  for (let i = 0; i < 12; i++) {
    await level.run({ seconds: 0.5 });
    // Hidden bubbles give an empty list and drop out.
    const names = level.root.all(SpeechBubble).flatMap(({ node }) => (node.isActiveInTree ? node.at('speaker').worldBox() : []));
    expect(names.filter((name) => meets(name, goal))).toEqual([]);
  }
});
