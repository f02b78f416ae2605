/*
 * Plays level 622 from outside, moving things by name and asking what can be seen. One run makes
 * all seven boards and carries them to the door for the win, at a quick and at a slow pace. The
 * others open a fresh level each and try repeated blows, stray boards, running out of time and
 * things that return to their place.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const MAKES: readonly (readonly [board: string, ...moves: readonly (readonly [what: string, to?: string])[]])[] = [
  ['towel', ['kqs', 'shuini']],
  ['snow', ['huangdou', 'meinv']],
  ['door', ['quantao', 'photo']],
  ['table', ['cuizi', 'table']],
  ['sledge', ['cuizi', 'sledge']],
  ['carton', ['shouji']],
  ['socks', ['wazi', 'table']],
];
const build = async (level: Level) => {
  // The cast promises exactly one move for each board; a second one in `MAKES` would be dropped
  // without a word.
  for (const [board, [what, to]] of MAKES as readonly (readonly [string, readonly [string, string?]])[]) {
    // A move without a goal is a tap, as with "shouji" for the carton.
    if (to) await level.drag(what, to);
    else await level.tap(what);
    // The board does not exist for the player right after the move, so it has to appear before it
    // can be dragged.
    await level.until(`${board}Board`);
    await level.drag(`${board}Board`, 'men/rect');
  }
};

test.each<Pace>(['quick', 'slow'])('a %s player shuts the door, and she begins to sell doors', async (player) => {
  const level = await openLevel('622', { player });
  await build(level);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('foot')]).toEqual(['won', true]);
});

// The table is struck twice, and its board must still be there at the end. The socks are pulled
// down by just 50.
test('the hammer breaks nothing twice, and socks pulled off a little are off', async () => {
  const level = await openLevel('622');
  for (const furniture of ['table', 'table', 'sledge']) {
    await level.drag('cuizi', furniture);
    await level.run({ seconds: 1.5 });
  }
  const { x, y } = level.place('wazi');
  await level.drag('wazi', { x, y: y - 50 });
  await level.run({ seconds: 1.5 });
  expect(['tableBoard', 'sledgeBoard', 'socksBoard'].map((board) => level.sees(board))).toEqual([true, true, true]);
});

// Here the cement goes to the towel, the reverse of `MAKES`, so both directions are covered. The
// second drag shows that a board thrown far aside can still be picked up.
test('a board stays where it was put, never out of reach, and only the clock can lose', async () => {
  const level = await openLevel('622');
  await level.drag('shuini', 'kqs');
  await level.until('towelBoard');
  await level.drag('towelBoard', { x: 1080, y: 0 });
  await level.drag('towelBoard', 'table');
  await level.run({ seconds: 1 });
  expect(level.sees('towelBoard')).toBe(true);
  await level.until(() => level.result, { within: 190 });
  expect([level.result, level.sees('sold')]).toEqual(['lost', true]);
});

test('what comes back to its place has a price, and can be used all the same', async () => {
  const level = await openLevel('622');
  for (const prop of ['kqs', 'kqs']) {
    await level.drag(prop, 'sledge');
    await level.run({ seconds: 0.9 });
    expect(level.sees('kqs/tag')).toBe(true);
  }
  await level.drag('kqs', 'shuini');
  await level.until('towelBoard', { within: 3 });
});
