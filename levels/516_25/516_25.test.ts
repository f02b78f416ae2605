/*
 * Plays the level through its real touches and checks who is left in the lineup, whether the fire
 * scene shows and when the guiding hand appears. Scarecrows are known by their index among the
 * children of Actors, which is the numbering the clue list uses. Waits of some seconds stand
 * between the steps because a cleared scarecrow has to finish hopping away before it stops
 * counting as seen.
 */
import { game } from 'engine';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Clue 6 is the only one in the clue list that is tapped; the rest are dropped on the lineup.
 */
const use = (level: Level, clue: string): Promise<void> => (clue === '6' ? level.tap(clue) : level.drag(clue, 'Actors'));
/** Who is still to be seen. */
const left = (level: Level): number[] => level.at('Actors').children.flatMap((one, i) => (one.active && one.opacity > 0 ? i : []));

test.each<Pace>(['quick', 'slow'])('a %s player clears eleven scarecrows, and the twelfth is three crows', async (player) => {
  const level = await openLevel('516_25', { player });
  // Starts with 2 and not 1, so the clues are shown not to depend on their order in the list.
  for (const clue of ['2', '1', '3', '4', '5', '6', '7']) {
    await use(level, clue);
    await level.run({ seconds: 6 });
  }
  await level.until(() => level.result, { within: 20 });
  expect([level.result, left(level)]).toEqual(['won', [11]]);
});

test('clues count in any order, and fire among people of straw loses at once', async () => {
  const level = await openLevel('516_25');
  await use(level, '6');
  await level.run({ seconds: 6 });
  // Clue 6 clears 4 and 9, so just these two are missing.
  expect(left(level)).toEqual([0, 1, 2, 3, 5, 6, 7, 8, 10, 11]);
  await use(level, '8');
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});

test('whoever lifts the match a little by its flame, and thinks better of it, burns nobody', async () => {
  const level = await openLevel('516_25');
  await level.run({ seconds: 3 });
  // A point 100 above the middle of the match. Dragging from there by 50 moves the match only a
  // little, so its middle never gets to anybody.
  const flame = level.at('8').toWorld({ x: 0, y: 100 });
  await level.drag(flame, { x: flame.x, y: flame.y + 50 });
  await level.run({ seconds: 1 });
  expect(level.sees('end')).toBe(false);
  await level.drag('8', level.at('Actors').at(9));
  await level.until(() => level.sees('end'), { within: 2 });
});

test('where nobody stands any more there is nobody to burn', async () => {
  const level = await openLevel('516_25');
  // The spot is taken down before clue 2 sends scarecrow 2 away, since afterwards the node itself
  // has moved.
  const bare = level.place(level.at('Actors').at(2));
  await use(level, '2');
  await level.run({ seconds: 6 });
  await level.drag('8', bare);
  await level.run({ seconds: 2 });
  // The match is still to be seen, so it was not used up on the empty spot.
  expect([level.sees('end'), level.sees('8')]).toEqual([false, true]);
});

test('two thumbs use two clues at the same moment, and both are explained', async () => {
  const level = await openLevel('516_25', { player: 'quick' });
  await level.run({ seconds: 4 });
  const tape = await level.touch('1');
  await tape.moveTo('Actors');
  const wind = await level.touch('6');
  // Both touches end in one loop with no time run between them, each under its own touch number, 1
  // and 2.
  for (const [i, { point }] of [tape, wind].entries()) game.touches.put('end', point, i + 1);
  for (const line of ['那贼个子高，矮的回家吧！', '风一吹，光杆的放假！']) await level.until(() => level.texts.includes(line), { within: 5 });
  await level.run({ seconds: 6 });
  // Clue 1 took 1 and 3, clue 6 took 4 and 9.
  expect(left(level)).toEqual([0, 2, 5, 6, 7, 8, 10, 11]);
});

test('whoever only points at somebody, or at a thing, is shown by a hand what to do', async () => {
  const level = await openLevel('516_25');
  await level.run({ seconds: 3 });
  for (const pointedAt of ['7', '8', level.at('Actors').at(4)]) {
    await level.tap('board');
    // The tap on the board comes first so that a hand left from the round before cannot pass for a
    // new one.
    expect(level.sees('guidehand')).toBe(false);
    await level.tap(pointedAt);
    expect(level.sees('guidehand')).toBe(true);
  }
});

test('whoever hands him a clue is shown whom it is for', async () => {
  const level = await openLevel('516_25');
  await level.run({ seconds: 3 });
  await level.drag('3', 'role');
  await level.until(() => level.sees('guidehand'), { within: 1 });
  // The torch was given to the wrong one, so nobody is cleared yet.
  expect(left(level)).toHaveLength(12);
});
