/*
 * Plays the level with simulated touches, once through to the win at two paces and then in short
 * scenes for single touches that are easily misread. Each test opens a level of its own, so
 * nothing carries over. Time passes in the runs between touches, which let speech and movements
 * finish before the next one.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/** What has to be done before the stars of a place can be seen. */
const STEPS: readonly (readonly [no: number, tap?: string | undefined, drag?: readonly [string, string]])[] = [
  [1, undefined, ['plunger', 'tub']],
  [2, 'pot'],
  [6, 'lnn'],
  [3, 'fridge'],
  [4],
  [5, 'lampshade'],
  [10],
  [7, 'lyy'],
  [9],
  [8, 'shelf', ['hammer', 'crack']],
];
/** Where else a tap finds them, once it is open. */
const HOLDERS: Readonly<Record<number, string>> = { 2: 'pot', 5: 'lampPost', 9: 'pig' };

test.each<Pace>(['usual', 'quick'])('a %s boy puts a hundred million stars back', async (player) => {
  const level = await openLevel('516_28', { player });
  await level.run({ seconds: 4 });
  // The cover comes before the drag: for stars 8 the shelf has to be aside first, as the hammer is
  // accepted only once shelf.x is above 100. An entry such as [4] has neither and goes straight to
  // the last tap.
  for (const [no, cover, drag] of STEPS) {
    const goal = level.at(`stars_${no}`);
    // The limit of 12 pulls ends the loop even if the rooms don't move; the taps after it would
    // then fail instead of the test hanging.
    for (let pulls = 0; pulls < 12 && goal.toWorld().x > 800; pulls++) await level.swipe({ x: 800, y: 700 }, 'left', { distance: 300, seconds: 0.5 });
    await level.run({ seconds: 2 });
    // A push of 120 is more than the controller's PUSH of 50, so the quick player opens the shelf
    // through pushed() and the usual one through a tap.
    if (cover === 'shelf' && player === 'quick') await level.swipe(cover, 'right', { distance: 120 });
    else if (cover) await level.tap(cover);
    await level.run({ seconds: 1 });
    if (drag) await level.drag(...drag);
    await level.run({ seconds: 1 });
    await level.tap(HOLDERS[no] ?? goal);
    await level.run({ seconds: 2 });
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each(['lnn/cap', 'lyy', 'pot'])('a tap on %s while grandpa still speaks opens it afterwards', async (cover) => {
  const level = await openLevel('516_28');
  await level.run({ seconds: 1 });
  // The waits for covers begin before the opening speech, so this early tap is kept and carried
  // out after it.
  await level.tap(cover);
  await level.run({ seconds: 4 });
  expect(level.sees({ 'lnn/cap': 'stars_6', lyy: 'stars_7' }[cover] ?? 'stars_2')).toBe(true);
});

test.each([
  ['lnn', 'stars_6'],
  ['lyy', 'stars_7'],
])('%s still looks up at a tap when there is nothing left to find there', async (who, stars) => {
  const level = await openLevel('516_28');
  await level.run({ seconds: 8 });
  // The first tap opens the cover, the second collects the stars.
  for (const tapped of [who, stars]) {
    await level.tap(tapped);
    await level.run({ seconds: 3 });
  }
  await level.run({ seconds: 3 });
  const before = level.sounds.length;
  await level.tap(who);
  expect(level.sounds.slice(before)).toEqual(['button']);
});

test('a swipe that catches the plunger pulls the rooms along', async () => {
  const level = await openLevel('516_28');
  await level.run({ seconds: 5 });
  await level.swipe('plunger', 'left', { distance: 300 });
  await level.run({ seconds: 2 });
  // The swipe is level, so letThrough() moves the rooms by what the finger went, about -300; -200
  // leaves some slack.
  expect(level.at('contents/picture').x).toBeLessThan(-200);
});

const lastRoom = async (): Promise<Level> => {
  const level = await openLevel('516_28');
  await level.run({ seconds: 5 });
  while (level.at('pig').toWorld().x > 600) await level.swipe({ x: 600, y: 700 }, 'left', { distance: 300, seconds: 0.5 });
  await level.run({ seconds: 2 });
  return level;
};

test.each([-20, 40])('a hammer held against the pig, %d beside its middle, gets the stars out of it, and not at the wall behind', async (beside) => {
  const level = await lastRoom();
  const { x, y } = level.place('pig');
  await level.drag('hammer', { x: x + beside, y });
  await level.run({ seconds: 3 });
  expect(level.sees('stars_9')).toBe(false);
});

test('whoever swipes on at the end of the rooms, from the crack to the hammer, has broken no wall', async () => {
  const level = await lastRoom();
  // With the shelf in place the hammer would be refused anyway, and the test would prove nothing.
  await level.tap('shelf');
  await level.run({ seconds: 2 });
  const { x, y } = level.place('crack');
  await level.drag({ x, y: y - 115 }, { x: x - 395, y: y - 175 });
  await level.run({ seconds: 2 });
  expect(level.sees('stars_8')).toBe(false);
});

test('whoever takes the hammer to the shelf is shown that this has to go first', async () => {
  const level = await lastRoom();
  await level.drag('hammer', 'shelf');
  await level.until('guidehand', { within: 2 });
  // On the shelf itself, and not on its shadow.
  expect(Math.abs(level.at('shelf').toLocal(level.at('guidehand').toWorld()).x)).toBeLessThan(115);
});
