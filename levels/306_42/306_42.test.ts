/*
 * Plays the level as a player would, with drags, taps and waiting, and then checks which texts
 * were said and which things are still seen. Guest 0 is the zombie, 1 the ghost and 2 the
 * dinosaur. All but the test about giving during speech first wait until the opening words are
 * over.
 */
import { game } from 'engine';
import { isOnSomebody, seenAt } from 'kits/story/seenAt';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { ownerOf } from './belongings';
import { lines } from './lines';

/**
 * The same order as in the basket, so things are taken from its front on. The owners take turns:
 * 11 goes to guest 1, 6 to guest 2, 1 to guest 0.
 */
const ORDER = [11, 6, 1, 12, 7, 2, 13, 8, 3, 14, 9, 4, 15, 10, 5];
/** Nothing can be lifted while somebody speaks. */
const SPEECH = { seconds: 4.5 };

/** Up first, and then to whoever it may belong to. */
const give = async (level: Level, no: number, guest: number, part = `item${no}`): Promise<void> => {
  const { x, y } = level.place(part);
  // Straight up by 260 first, because things leave the basket upwards.
  await level.drag(part, `guest${guest}`, { via: [{ x, y: y + 260 }] });
};

test.each(['quick', 'usual', 'slow'] as const)('a %s player mixes up some and gives all fifteen back', async (player) => {
  const level = await openLevel('306_42', { player });
  await level.run(SPEECH);
  // All four are wrong: 6 belongs to guest 2 and is tried on both others, which also shows that a
  // refused thing can be given again.
  for (const [no, guest] of [
    [6, 0],
    [11, 0],
    [1, 2],
    [6, 1],
  ] as const) {
    await give(level, no, guest);
    await level.run({ seconds: 1 });
    expect(level.texts).toContain(lines[`error_${guest}`].text);
    await level.run(SPEECH);
  }
  for (const no of ORDER) {
    // Checked before each gift, so the level can't be won before the fifteenth.
    expect(level.result).toBeNull();
    await give(level, no, ownerOf(no));
    await level.run(SPEECH);
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('what is given while somebody speaks comes when he has finished, if nobody changes his mind; what is let go beside everybody is just back', async () => {
  const level = await openLevel('306_42', { player: 'quick' });
  await level.drag('item11', 'hat');
  await level.run({ seconds: 1 });
  // The first words keep nobody waiting.
  expect([level.sees('item11'), level.texts.includes(lines.start.text)]).toEqual([true, true]);
  await give(level, 11, 1);
  await level.run({ seconds: 1 });
  expect([level.sees('item11'), level.sees('spirit')]).toEqual([false, true]);
  // Its name will do as well.
  await give(level, 6, 2, 'cell6/lifted/byName');
  // This tap is the change of mind: the waiting gift is dropped, and item 6 is still there when
  // the speech is over.
  await level.tap(level.place('hat'));
  await level.run(SPEECH);
  expect(level.sees('item6')).toBe(true);
  // Item 12 is the ghost's, so the dinosaur objects, and the next gift falls into his words and
  // has to wait.
  await give(level, 12, 2);
  await give(level, 6, 2, 'cell6/lifted/byName');
  expect(level.sees('item6')).toBe(true);
  await level.run(SPEECH);
  expect(level.sees('item6')).toBe(false);
});

test('what is let go on the near edge of its owner is his, though it reaches over to the next one', async () => {
  const level = await openLevel('306_42');
  await level.run(SPEECH);
  const from = level.place('item7');
  const towel = level.place('towel2');
  // Lands 100 left of the towel's middle, on the side of the neighbour.
  await level.drag('item7', { x: towel.x - 100, y: towel.y }, { via: [{ x: from.x, y: from.y + 260 }] });
  await level.until(() => level.texts.includes(lines.item_7.text), { within: 3 });
});

test('a tap right above a thing in the basket gives it to nobody', async () => {
  const level = await openLevel('306_42');
  await level.run(SPEECH);
  for (const no of [11, 1]) {
    const { x, y } = level.place(`cell${no}`);
    await level.tap({ x, y: y + 140 });
    await level.run({ seconds: 1 });
    expect(level.sees(`item${no}`)).toBe(true);
  }
});

test.each([
  [6, 0, 'zombie', 'dino'],
  [1, 1, 'air/on1', 'zombie'],
] as const)('thing %i, which hangs on the wrong one, can be pulled from him to its owner', async (no, guest, from, owner) => {
  const level = await openLevel('306_42');
  await level.run(SPEECH);
  await give(level, no, guest);
  await level.run({ seconds: 1 });
  // No way up is needed here, as the thing hangs on a guest and not in the basket.
  await level.drag(level.place(from), level.place(owner));
  await level.until(() => level.texts.includes(lines[`item_${no}`].text), { within: 6 });
  expect(level.sees(`item${no}`)).toBe(false);
});

test.each([
  [7, 'zombie'],
  [12, 'dino'],
] as const)('thing %i is seen whole on the %s at the edge, who objects to it', async (no, who) => {
  const level = await openLevel('306_42');
  await level.run(SPEECH);
  await give(level, no, who === 'zombie' ? 0 : 2);
  await level.run({ seconds: 1 });
  // Without a box, x becomes -1 and the check below fails.
  const { x, width } = level.at(`${who}/on${no}`).worldBox() ?? { x: -1, width: 0 };
  expect([level.sees(`${who}/on${no}`), x >= 0, x + width <= game.screen.width]).toEqual([true, true, true]);
});

test('the hand that the zombie gets back is seen on him, and not behind the ghost', async () => {
  const level = await openLevel('306_42');
  await level.run(SPEECH);
  // Leaves out 15 and 10, so the hand, 5, is given last and the level isn't finished yet.
  for (const no of ORDER.filter((one) => ![15, 10].includes(one))) {
    await give(level, no, ownerOf(no));
    await level.run(SPEECH);
  }
  const inFront = seenAt(level.root, level.place('zombie/on5'), ({ name }) => ['zombie', 'spirit'].includes(name), isOnSomebody);
  expect(inFront?.name).toBe('zombie');
});
