/*
 * Plays the level from its start to a result, or to the moment when the poster is due. A shared
 * run goes through the gates first; the tests then differ in what they do with the poster, and
 * check the result together with a sound that tells which ending it was.
 */
import { CounterSign } from 'kits/runner/CounterSign';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const TOOLS = ['hlb', 'hc', 'hg'];
/**
 * Light enough means 90 or less at the end, from a start of 2400.
 */
const BEST = ['left', 'right', 'left', 'left', 'left', 'left', 'right'] as const;

/** Through all seven gates, and then his poster is due. */
const roll = async (plan: Partial<Drive> = {}): Promise<Level> => {
  // The costume node only becomes active after the last gate, so it marks the end of the drive.
  // The plan is spread last, so a test can replace the gates.
  const level = await openLevel('750_6');
  await level.until(() => level.texts.includes('按住阿飘，左右拖'), { within: 40 });
  const isThrough = () => level.at('clotheNode').active;
  await drive(level, { catches: TOOLS, gates: BEST, until: isThrough, within: 200, ...plan });
  return level;
};

test.each([
  ['the poster comes to him', 'paper', 'map/role/rect'],
  ['it comes to the suit that is due for him', 'paper', 'clotheNode/costume'],
  ['he is led below it', 'map/role', { x: 918, y: 500 }],
])('a ghost with nothing on but his poster is a star: %s', async (_, from, to) => {
  // Three seconds later the suit is still on its way, as it takes 7, so the drag decides and not
  // the suit.
  const level = await roll({ misses: 3 });
  await level.run({ seconds: 3 });
  await level.drag(from, to);
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sounds.includes(lines.dark.clip)]).toEqual(['won', true]);
});

test('whoever only taps the poster, or him, still sees where it belongs', async () => {
  const level = await roll();
  for (const tapped of ['paper', 'map/role']) {
    await level.tap(tapped);
    await level.run({ seconds: 0.5 });
    expect(level.sees('guidehand')).toBe(true);
  }
});

// Nothing is dragged here, so the suit arrives first and he counts as not wearing the poster,
// however light he is.
test('without the poster he ends up in a rabbit suit', async () => {
  const level = await roll();
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sounds.includes(lines.ears.clip)]).toEqual(['lost', true]);
});

// Each gate is the opposite of the best one, so he wears the poster and still loses by his weight.
test('the poster tears on who is still too heavy, and his weight turns red', async () => {
  const level = await roll({ gates: ['right', 'left', 'right', 'right', 'right', 'right', 'left'] });
  await level.drag('paper', 'map/role/rect');
  await level.until(() => level.at('weightcountui').the(CounterSign).tone === 'red', { within: 2 });
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sounds.includes('lv750_6_tear')]).toEqual(['lost', true]);
});
