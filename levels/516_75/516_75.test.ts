/*
 * Runs whole games of the level and checks how they end. drive keeps to one colour through the
 * waves and plates, which pushes the counter up with red and down with blue; making peace at the
 * last plate wins, while keeping to one colour to the end loses. raise stops at that last choice,
 * so that a test can try its own way of making peace from there.
 */
import { middle } from 'engine';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const RED = { catches: ['dj-1', 'dj-3'], gates: 'red' } as const;
const BLUE = { catches: ['dj-2', 'dj-4'], gates: 'blue' } as const;

/** Four waves and four plates, and the last snack of the fifth wave. */
const SECONDS = 4 * (12 + 4.5) + 15;
/**
 * SECONDS is 4 * 16.5 + 15 = 81, which makes 4860 steps at 60 a second. until counts its own
 * calls, so it relies on being asked once a step.
 */
const raise = async (plan: Omit<Drive, 'until'>): Promise<Level> => {
  const level = await openLevel('516_75');
  let steps = 0;
  await drive(level, { ...plan, until: () => ++steps > SECONDS * 60 });
  return level;
};

// Six missed snacks cost 1070 - 920 = 150, or 25 apiece on average. The counter may win with
// either sign.
test.each([
  ['nothing but red', RED, '妖气：1070'],
  ['nothing but blue', BLUE, '仙气：-1070'],
  ['all but six snacks', { ...RED, misses: 6 }, '妖气：920'],
])('%s, and peace between the old people: won', async (_, plan, counter) => {
  const level = await raise(plan);
  expect(level.texts).toContain(counter);
  await level.tap('map/plate/item1');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each([
  'taken up to the broken heart',
  'held below the broken heart',
  'touched there and not moved',
  'tapped where he has rolled to',
  'left where he is, and its upper half tapped',
])('he can be %s, too', async (way) => {
  const level = await raise(RED);
  const { x, y, width, height } = level.at('map/plate/joint').at(0).worldBox();
  if (way.startsWith('taken')) await level.drag('map/role', middle(level.at('map/plate/joint').worldBox()));
  else if (way.startsWith('held')) {
    // Goes sideways to the middle of the heart and keeps the finger's own height.
    const finger = await level.touch('map/role');
    await finger.moveTo({ x: x + width / 2, y: finger.point.y });
  } else if (way.startsWith('touched')) await level.touch('map/role');
  else if (way.startsWith('tapped')) await level.tap('map/role');
  else await level.tap({ x: x + width / 2, y: y + 0.75 * height });
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

// The limit of 40 seconds ends well before the 81 that lead to the last choice.
test('with seven snacks missed it is lost for certain, and told at once', async () => {
  const level = await openLevel('516_75');
  await drive(level, { ...RED, misses: 7, until: () => level.result, within: 40 });
  expect(level.result).toBe('lost');
});

test('one thumb holds him, and the other hand makes peace at the last moment', async () => {
  const level = await openLevel('516_75', { player: 'quick' });
  let steps = 0;
  // The order around && matters: steps doesn't grow until the joint is active. 4.6 * 60 is 276,
  // and === makes this true a single time.
  const isLate = () => level.at('map/plate/joint').active && ++steps === 4.6 * 60;
  await drive(level, { ...RED, until: async () => (isLate() && (await level.tap('map/plate/item1'))) || level.result });
  expect(level.result).toBe('won');
});

test('whoever taps one of them when he has just gone to the other still makes peace', async () => {
  const level = await openLevel('516_75', { player: 'quick' });
  await drive(level, { ...RED, until: () => level.texts.includes('妖气：1150') });
  await level.run({ seconds: 0.3 });
  await level.tap('map/plate/item1');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

// Red leaves the counter positive, which gets granny's verdict; blue leaves it negative, which
// gets grandpa's.
test.each([
  [RED, lines.onlyGranny],
  [BLUE, lines.onlyGrandpa],
])('whoever chooses one of them to the end loses', async (plan, verdict) => {
  const level = await openLevel('516_75');
  await drive(level, { ...plan, until: () => level.result });
  expect(level.result).toBe('lost');
  expect(level.sounds).toContain(verdict.clip);
});
