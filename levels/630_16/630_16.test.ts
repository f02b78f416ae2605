/*
 * Plays level 630_16 from outside, with drags, taps and swipes on named nodes, and checks how it
 * ends or what is to be seen. Each test opens a level of its own, so no state passes between them.
 * All hangs on the teacher's rhythm: she takes 12 seconds for the first line and 5 for later ones,
 * and looks round for 2 after each. Waiting for 'alert', 'stare' or the next line sets the moment
 * of a step, and fixed seconds place it within that.
 */
import type { Bubble } from 'engine';
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** From the squeak of the chalk on hands are still, until she goes on writing. */
const nextLine = async (level: Level) => {
  // The first turn comes after 12 seconds, so 15 are enough for any line.
  await level.until('stare', { within: 15 });
  await level.until(() => !level.sees('stare'), { within: 5 });
};
const feedCrows = async (level: Level) => {
  await level.drag('yaoshi', 'safedoor');
  await level.tap('fridge');
  await level.drag('dangao', 'crow0');
  await nextLine(level);
  await level.drag('huotuirou', 'crow2/rect');
  // Crow2 has been fed just before, so the controller's feed passes this on to crow1, the one
  // still hungry.
  await level.drag('niaoshi', 'crow2/rect');
};

test('whoever stops in time gets out, and homework comes after them', async () => {
  const level = await openLevel('630_16');
  await level.run({ seconds: 0.7 });
  await level.tap('pamphlet/folded');
  await level.run({ seconds: 2 });
  await level.tap('pamphlet/open');
  await feedCrows(level);
  await nextLine(level);
  expect([0, 1, 2].filter((i) => level.sees(`crow${i}/bird`))).toEqual([]);
  await level.drag('pilers', 'chains');
  await nextLine(level);
  // The window is still shut, so this drop is refused and the lighter stays for the second try.
  await level.drag('lighter', 'scarecrow');
  await level.swipe('sash', 'up');
  await level.drag('lighter', 'scarecrow');
  await level.until('meigongdao', { within: 10 });
  await level.drag('meigongdao', 'tape');
  await level.until('button', { within: 10 });
  await level.tap('button');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

// The first two are caught by update() once she turns; the pliers lose at once because three crows
// are hungry, and the charm because it lands on her.
test.each([
  ['a hand that still holds the key when she turns', (level: Level) => level.drag('yaoshi', 'safedoor', { seconds: 13 })],
  [
    'a key that was taken while the fridge still opened',
    async (level: Level) => {
      // The drag lasts from 9.5 to about 13.5 seconds, so it is still going on when she turns at
      // 12.
      await level.run({ seconds: 9.5 });
      await level.tap('fridge');
      await level.drag('yaoshi', 'safedoor', { seconds: 4 });
    },
  ],
  ['pliers before all monitors are fed', (level: Level) => level.drag('pilers', 'chains')],
  ['a charm', (level: Level) => level.drag('fuzhou', 'villain')],
])('%s means one more sheet for all', async (_, act) => {
  const level = await openLevel('630_16');
  await act(level);
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('lost');
});

test('the note may be read while she looks, the fridge is no business of hers', async () => {
  const level = await openLevel('630_16');
  await level.until('stare', { within: 15 });
  await level.tap('pamphlet/folded');
  await level.run({ seconds: 0.6 });
  expect([level.sees('pamphlet/open'), level.result]).toEqual([true, null]);
  // A tap beside it folds it up.
  const finger = await level.touch(level.place('items/fuzhou'));
  await finger.lift();
  expect(level.sees('pamphlet/open')).toBe(false);
  // Waiting for the chalk first makes sure that this is a new look, not the rest of the last one.
  await level.until('alert', { within: 15 });
  await level.until('stare', { within: 5 });
  await level.tap('fridge');
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('lost');
});

test('a key tried at the fridge opens it, and then the safe', async () => {
  const level = await openLevel('630_16');
  await level.drag('yaoshi', 'fridge');
  await level.run({ seconds: 1 });
  expect([level.sees('huotuirou'), level.sees('yaoshi')]).toEqual([true, true]);
  await level.drag('yaoshi', 'safedoor');
  await level.run({ seconds: 1 });
  expect(level.sees('niaoshi')).toBe(true);
  // From now on nothing there is deaf.
  const poked: string[] = [];
  // Listens only now, so that earlier taps are not counted.
  level.root.on('poked', ({ source }: Bubble<null>) => poked.push(source.name));
  const { x, y } = level.place('fridge');
  await level.tap({ x, y: y + 120 });
  expect(poked).toEqual(['fridge']);
});

// The numbers tell how far to the side of the pot's place the charm is let go.
test.each([
  ['beside her', 80],
  ['close to her robe', 25],
])('a charm in the pot %s is none against her', async (_, aside) => {
  const level = await openLevel('630_16');
  await level.run({ seconds: 1 });
  const { x, y } = level.place('cauldron');
  await level.drag('fuzhou', { x: x + aside, y });
  await level.run({ seconds: 3 });
  expect([level.sees('items/fuzhou'), level.sees('failure')]).toEqual([true, false]);
});

test('pliers that are put down between the desks have touched no chain', async () => {
  const level = await openLevel('630_16');
  await level.run({ seconds: 1 });
  const { x, y } = level.at('chains/rect').worldBox();
  await level.drag('pilers', { x: x - 50, y: y + 80 });
  await level.run({ seconds: 3 });
  // All crows are hungry here, so a drop that counted would have lost.
  expect([level.sees('items/pilers'), level.sees('failure')]).toEqual([true, false]);
});

test('a cake that still flies to the crow when she turns is held by nobody', async () => {
  const level = await openLevel('630_16');
  await level.until('alert', { within: 15 });
  await level.run({ seconds: 0.3 });
  // The chalk squeaks 0.8 seconds before she turns; 0.3 of waiting and 0.2 of dragging end in
  // time.
  await level.drag(level.place('crow1/bird'), 'dangao', { seconds: 0.2 });
  await level.until('stare', { within: 2 });
  await level.run({ seconds: 1.5 });
  expect([level.sees('items/dangao'), level.sees('failure')]).toEqual([false, false]);
});

test('no hand shows how the window opens while she looks', async () => {
  const level = await openLevel('630_16');
  await feedCrows(level);
  await nextLine(level);
  await level.drag('pilers', 'chains');
  await nextLine(level);
  await level.tap('sash');
  const { node: hand } = level.root.the(Guide).hand;
  await level.run({ seconds: 0.3 });
  expect(hand.active).toBe(true);
  await level.until('stare', { within: 15 });
  expect([hand.active, level.result]).toEqual([false, null]);
  await level.until(() => !level.sees('stare'), { within: 5 });
  // Writing again brings the hand back, since the tap on the sash has set hasAskedForWindow.
  expect(hand.active).toBe(true);
});

test('what would lose now does not glint', async () => {
  const level = await openLevel('630_16');
  // 60 steps of 0.2 seconds make 12. A glint may be gone by the next step, so names are gathered
  // over all of them.
  const glinting = async () => {
    const seen = new Set<string>();
    for (let i = 0; i < 60; i++) {
      await level.run({ seconds: 0.2 });
      for (const { name, children } of level.at('items').children) if (children.some((one) => one.name === 'glint')) seen.add(name);
    }
    return [...seen].sort();
  };
  // Pliers and charm would lose here, and are registered without a glint.
  expect(await glinting()).toEqual(['dangao', 'yaoshi']);
  await nextLine(level);
  await feedCrows(level);
  // With the last crow fed the pliers get their glint; the charm still has none.
  expect(await glinting()).toEqual(['pilers']);
});

test('nor does a hand come then for whoever has just tapped the cake', async () => {
  const level = await openLevel('630_16');
  await level.until('alert', { within: 15 });
  await level.tap('dangao');
  await level.until('stare', { within: 2 });
  await level.run({ seconds: 0.8 });
  expect([level.root.the(Guide).hand.node.active, level.result]).toEqual([false, null]);
});
