/*
 * Plays the whole level through the testing driver and checks how it ends. Each test first lets
 * grow steer until the bucket matters, then pours, fumbles or ignores it, and waits for the
 * result. Between them they fix the limit of misses and show that a clumsy or early pull doesn't
 * spoil the game.
 */
import { Draggable } from 'kits/drag/Draggable';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * The side of the helpful sign on each of the seven gates; it has to agree with plates in
 * garden.ts.
 */
const GARDENER = ['right', 'left', 'right', 'right', 'left', 'left', 'right'] as const;

/** Above the plant: from there one pours. */
const CROWN = 1030;

/** Up to the last gate, where a bucket wakes. */
const isAwake = (level: Level) => level.at('Specialitem').get(Draggable)?.enabled;
/**
 * The plan is spread last, so a test can replace any of the defaults, as misses does. Steering
 * starts only once the hint is on the screen.
 */
const grow = async (plan: Partial<Drive> = {}, isGrown: (level: Level) => unknown = isAwake): Promise<Level> => {
  const level = await openLevel('544_2');
  await level.until(() => level.texts.includes('按住花盆，左右拖'), { within: 40 });
  await drive(level, { catches: ['dj-1'], gates: GARDENER, until: () => isGrown(level), within: 200, ...plan });
  return level;
};

// Two misses still win and three lose, so any change to the amounts in garden.ts or to the pour
// shows up here.
test.each([
  ['a drumstick that nobody has eaten flies away', 2, 'won', lines.flown],
  ['too little water, and it stays a drumstick', 3, 'lost', lines.eaten],
])('%s', async (_, misses, result, line) => {
  const level = await grow({ misses });
  await level.drag('Specialitem', { x: 540, y: CROWN });
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sounds.includes(line.clip)]).toEqual([result, true]);
});

test('whoever has only tapped the bucket, or missed the plant with it, may try again', async () => {
  const level = await grow();
  await level.tap('Specialitem');
  await level.run({ seconds: 2 });
  await level.drag('Specialitem', { x: 500, y: 1200 });
  await level.run({ seconds: 2 });
  await level.drag('Specialitem', { x: 540, y: CROWN });
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('whoever pulls the bucket along as soon as the seventh gate is to be seen need not do it again', async () => {
  // Stops at the text of the last gate without asking whether the bucket is awake yet.
  const level = await grow({}, ({ texts }) => texts.includes('唱首歌'));
  await level.drag(level.place('Specialitem'), { x: 540, y: CROWN });
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('who goes on steering is shown the bucket once more; without it nothing comes of it', async () => {
  const level = await grow();
  await level.tap('map/role');
  await level.run({ seconds: 0.3 });
  expect(level.sees('guidehand')).toBe(true);
  // With no drops to catch and the bucket left alone, the run has to end by itself.
  await drive(level, { catches: [], gates: GARDENER, until: () => level.result, within: 60 });
  expect(level.result).toBe('lost');
});
