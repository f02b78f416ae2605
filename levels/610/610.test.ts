/*
 * Plays level 610 from its first note to a result, with taps, drags and waits. The helpers build
 * on each other: help reads the first note and brings three cubs home, search reads the second and
 * taps the clues, and flee runs search itself before it reads the third. Each starts where the one
 * before it stopped, so their order matters.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** Finds the note of an hour, reads it, and hears what the captain wants. */
const read = async (level: Level, hour: number, listens = 4): Promise<void> => {
  const note = `bg${hour}/xiao_guizezhi`;
  await level.until(() => level.sees(note), { within: 10 });
  await level.run({ seconds: 2 });
  await level.tap(note);
  await level.run({ seconds: 1 });
  await level.tap('guizezhi/sheet/panel/close');
  await level.run({ seconds: listens });
};
const help = async (level: Level, by = 'button/0'): Promise<void> => {
  await read(level, 1);
  await level.tap(by);
  for (const cub of ['h', 'b', 'f']) {
    await level.drag(`muff-${cub}`, `fox-${cub}`);
    await level.run({ seconds: 2 });
    await level.drag(`fox-${cub}`, `den-${cub}`);
    await level.run({ seconds: 1 });
  }
};
const search = async (level: Level): Promise<void> => {
  await read(level, 2);
  // While the door still fades, what is behind it can be touched.
  for (const [clue, seconds] of Object.entries({ xueji: 1.5, 'jiaoyin/next': 1.5, zhangpengmen: 0.3, erduo: 1.5, qiang: 1.5 })) {
    // Object.entries keeps the order in which the keys are written, so the tent door is tapped
    // before erduo and qiang, the two clues behind it.
    await level.tap(`bg2/${clue}`);
    await level.run({ seconds });
  }
  await level.until(() => level.sees('button/1'), { within: 15 });
};
const flee = async (level: Level): Promise<void> => {
  await search(level);
  // This answer leads on to the third hour; button/0 at the same place loses, as the last test
  // shows.
  await level.tap('button/1');
  // He still calls for help.
  await read(level, 3, 0.5);
  await level.tap('bg3/duizhang/pack/beibao');
  await level.run({ seconds: 2 });
  await level.drag('bg3/duizhang/man/maozi', 'bg3/boy');
  await level.until(() => level.sees('button/1'), { within: 15 });
};

/**
 * A title, the expected result and the last move, made from the choice that flee leaves open. The
 * first two fill the %s marks in the test's name.
 */
const ENDS: readonly [string, string, (level: Level) => Promise<void>][] = [
  ['ears for the boy', 'won', (level) => level.drag('hulierduo', 'bg3/boy')],
  ['a flag for the captain', 'won', (level) => level.drag('qinag', 'bg3/duizhang/man')],
  ['saying yes', 'lost', (level) => level.tap('button/0')],
  ['saying no', 'lost', (level) => level.tap('button/1')],
];
test.each(ENDS)('three hours by the rules of the foxes, and then %s: %s', async (_, result, end) => {
  const level = await openLevel('610');
  await help(level);
  await flee(level);
  await end(level);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual([result, result === 'won']);
});

test('at a wrong den a paw points to the right one', async () => {
  const level = await openLevel('610');
  await read(level, 1);
  await level.tap('button/0');
  await level.drag('muff-h', 'fox-h');
  await level.run({ seconds: 2 });
  for (const den of ['den-b', 'den-f']) {
    await level.drag('fox-h', den);
    // The paw waits 0.8 seconds before it pops out, so half a second finds it up. The 2 seconds
    // further down let it go before the next den.
    await level.run({ seconds: 0.5 });
    expect([level.sees(`${den}/paw`), level.at(`${den}/paw`).x]).toEqual([true, 54]);
    await level.run({ seconds: 2 });
  }
});

test('who walks away meets the bear, and who lies down is fed', async () => {
  const first = await openLevel('610');
  await read(first, 1);
  await first.tap('button/1');
  await first.until(() => first.result, { within: 20 });
  const second = await openLevel('610');
  await help(second, 'fox-b');
  await search(second);
  await second.tap('button/0');
  await second.until(() => second.result, { within: 20 });
  expect([first.result, second.result]).toEqual(['lost', 'lost']);
});
