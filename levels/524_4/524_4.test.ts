/*
 * Plays level 524_4 with taps and drags as a finger would make them, and checks where things come
 * to lie, what the hand shows and how the level ends. The helpers aim through the Packing
 * component of a map, so they follow its grid instead of fixed coordinates. Order matters: the
 * suitcase in map1 has to be packed before map2 appears, and there the pairs are joined before the
 * bag is filled. Waits between the steps let tweens and timers of Packing run out.
 */
import type { Node, Point } from 'engine';
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel, type Pace } from 'testing';
import { chance } from 'testing/surroundings';
import { expect, test } from 'vitest';
import type { Cell } from './Grid';
import { lv524_4_Item as Item } from './Item';
import { Packing } from './Packing';

/** The middle between two cells of a case. */
const between = (level: Level, map: string, from: Cell, to: Cell = from): Point => {
  // The grid reckons in units of the case's own node, and a finger needs world points. For cells
  // (0, 0) and (1, 1) the result is the middle of a block of four, at row 0.5 and column 0.5.
  const { grid, node } = level.at(map).the(Packing);
  const [a, b] = [grid.placeOf(from), grid.placeOf(to)];
  return node.toWorld({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
};
const cell = (row: number, column: number): Cell => ({ row, column });
/**
 * Longer than ARRIVES, the 0.5 seconds after which Packing settles whatever was let go.
 */
const rest = (level: Level): Promise<void> => level.run({ seconds: 0.6 });

/**
 * Both taps must fall within the 2 seconds of TWICE. Folding starts 0.05 seconds after the second
 * and takes 0.34; even the 0.2 for a way home then fits into the rest of 0.6.
 */
const twice = async (level: Level, thing: string): Promise<void> => {
  await level.tap(thing);
  await level.run({ seconds: 0.3 });
  await level.tap(thing);
  await rest(level);
};
/**
 * Can go on from a half-packed case, but while the long johns are still out the quilt must be
 * open, since a folded one refuses them.
 */
const packSuitcase = async (level: Level): Promise<void> => {
  await level.until('map1', { within: 15 });
  const [quilt, johns] = [0, 1].map((id) => level.at(`map1/items/cat_${id}`).the(Item));
  // Once joined to the quilt the long johns are inactive, and this part is skipped.
  if (johns?.node.active) {
    if (!johns.isFolded) await twice(level, 'map1/items/cat_1');
    await level.drag('map1/items/cat_1', 'map1/items/cat_0');
    await rest(level);
  }
  if (!quilt?.isFolded) await twice(level, 'map1/items/cat_0');
  await level.drag('map1/items/cat_0', between(level, 'map1', cell(0, 0), cell(1, 1)));
  await rest(level);
  await level.drag('map1/items/cat_2', between(level, 'map1', cell(0, 2), cell(1, 2)));
  await level.until('map2', { within: 20 });
};
/**
 * Either of a pair may be the one dragged: drop() calls join() or cover(), depending on which of
 * them names the other as partner.
 */
const cook = async (level: Level): Promise<void> => {
  for (const [thing, partner] of [
    ['cat_1', 'cat_0'],
    ['cat_3', 'cat_2'],
    ['cat_5', 'cat_4'],
  ] as const) {
    await level.drag(`map2/items/${thing}`, `map2/items/${partner}`);
    await level.run({ seconds: 2 });
  }
};
const packBag = async (level: Level): Promise<void> => {
  // The bag is full when all active things lie in it, so ingredients left on the table would hold
  // it up.
  await cook(level);
  // The corners mark blocks that fill three rows of four columns without overlap: 4 + 4 + 2 + 2 =
  // 12 cells.
  const places = {
    cat_7: [cell(0, 0), cell(1, 1)],
    cat_8: [cell(0, 2), cell(1, 3)],
    cat_9: [cell(2, 0), cell(2, 1)],
    cat_6: [cell(2, 2), cell(2, 3)],
  };
  for (const [thing, [from, to]] of Object.entries(places)) {
    await level.drag(`map2/items/${thing}`, between(level, 'map2', from as Cell, to));
    await rest(level);
  }
};

test.each<Pace>(['quick', 'usual'])('a %s player packs all that granny gives, and grandpa too', async (player) => {
  const level = await openLevel('524_4', { player });
  await packSuitcase(level);
  await packBag(level);
  const clock = () => level.texts.find((text) => text.startsWith('倒计时'));
  // Read before the wait for 'end', so a clock that still ran on after the packing would fail the
  // comparison, too.
  const left = clock();
  await level.until('end', { within: 15 });
  await level.run({ seconds: 5 });
  expect(clock()).toBe(left);
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('whatever is dropped anywhere goes back to its place, and a case that is only full is not done', async () => {
  const level = await openLevel('524_4');
  await level.until('map1', { within: 15 });
  const [quilt, johns, thermos] = [0, 1, 2].map((id) => level.at(`map1/items/cat_${id}`));
  if (!quilt || !johns || !thermos) throw new Error('Things are missing');
  const homes = [quilt, johns, thermos].map(({ position }) => position);
  const whole = between(level, 'map1', cell(0, 0), cell(1, 2));
  const left = between(level, 'map1', cell(0, 0), cell(1, 0));

  await level.drag(quilt, whole);
  await rest(level);
  // The long johns and the thermos are still on the table, and isFull asks for all active things,
  // not for covered cells.
  expect(level.at('map1').the(Packing).isFull).toBe(false);
  await level.drag(thermos, left);
  await rest(level);
  expect(thermos.position).toEqual(homes[2]);
  // Folded where it lies it makes room; and where there is none, it opens on the table.
  await twice(level, 'map1/items/cat_0');
  await level.drag(thermos, left);
  await level.run({ seconds: 4 });
  // The thermos now takes cells that the open quilt needs, so fold() finds no room and sends the
  // quilt home.
  await twice(level, 'map1/items/cat_0');
  expect(quilt.position).toEqual(homes[0]);

  const finger = await level.touch(thermos);
  const other = await level.touch(johns);
  // The thermos moves first and becomes the current thing; until it is let go, `picks` gives a
  // second finger nothing to lift.
  await finger.moveTo({ x: 100, y: 1500 });
  await other.moveTo({ x: 900, y: 1500 });
  await finger.lift();
  await other.lift();
  await rest(level);
  expect([thermos.position, johns.position]).toEqual([homes[2], homes[1]]);
});

test('the quilt can also be laid over the long johns, once they are small', async () => {
  const level = await openLevel('524_4');
  await level.until('map1', { within: 15 });
  const [quilt, johns] = ['map1/items/cat_0', 'map1/items/cat_1'];
  await level.drag(quilt, johns);
  await rest(level);
  expect(level.sees(johns)).toBe(true);
  await twice(level, johns);
  await level.drag(quilt, johns);
  await level.run({ seconds: 1.5 });
  // The place is read afterwards because it has moved: makeRoom() shifts the quilt's home by 40
  // when something goes into it.
  expect([level.sees(johns), level.at(quilt).position]).toEqual([false, level.at('map1/items/place_0').position]);
  await packSuitcase(level);
});

test('a folded quilt stays in the case when the long johns are brought to it', async () => {
  const level = await openLevel('524_4');
  await level.until('map1', { within: 15 });
  const [quilt, johns] = ['map1/items/cat_0', 'map1/items/cat_1'];
  await twice(level, quilt);
  await level.drag(quilt, between(level, 'map1', cell(0, 0), cell(1, 1)));
  await rest(level);
  const { position } = level.at(quilt);
  await twice(level, johns);
  // Both are folded, so takes() names the quilt as unready and refuses; the long johns go home and
  // the quilt must not stir.
  await level.drag(johns, quilt);
  await level.run({ seconds: 2 });
  expect([level.at(quilt).position, level.at(johns).position]).toEqual([position, level.at('map1/items/place_1').position]);
});

test('a hand shows what wants two taps before something fits', async () => {
  const level = await openLevel('524_4', { player: 'quick' });
  await level.until('map1', { within: 15 });
  const [quilt, johns, thermos] = ['map1/items/cat_0', 'map1/items/cat_1', 'map1/items/cat_2'];
  // Drops something on the quilt where it will be refused. "unready" rises after 0.5 seconds, when
  // all has settled, so the hand is looked for later than that.
  const shownAfter = async (thing: string): Promise<Node | null> => {
    await level.drag(thing, quilt);
    await level.run({ seconds: 1.5 });
    const { hand } = level.root.the(Guide);
    return hand.node.active ? hand.from : null;
  };
  expect(await shownAfter(johns)).toBe(level.at(johns));
  await twice(level, johns);
  await twice(level, quilt);
  expect(await shownAfter(johns)).toBe(level.at(quilt));
  await twice(level, quilt);
  await level.drag(quilt, between(level, 'map1', cell(0, 0), cell(1, 2)));
  await rest(level);
  // The thermos is no partner of the quilt. Here refuse() picks the quilt because it lies in the
  // case unfolded and could be smaller.
  expect(await shownAfter(thermos)).toBe(level.at(quilt));
});

test.each([2, 3, 4])('after any fumbling all lies in the case or in its place, and can still be packed (%i)', async (seed) => {
  const level = await openLevel('524_4', { player: 'quick' });
  await level.until('map1', { within: 15 });
  const random = chance(seed);
  const { grid, items } = level.at('map1').the(Packing);
  const pick = <T>(from: readonly T[]): T => from[Math.floor(random() * from.length)] as T;
  for (let i = 0; i < 60 && !level.sees('lid'); i++) {
    const thing = pick(items.filter(({ active }) => active));
    // Of 100 steps about 40 are taps, 42 drags to a cell and 18 drags to a thing.
    if (random() < 0.4) await level.tap(thing);
    else await level.drag(thing, random() < 0.7 ? between(level, 'map1', pick(grid.cells)) : pick(items.filter(({ active }) => active)));
    // Often shorter than the way home, so the next touch can come while something still moves.
    await level.run({ seconds: random() });
  }
  // Also outlasts TWICE, so that a leftover first tap does not count towards the next pair.
  await level.run({ seconds: 4 });
  for (const { node, home, data } of items.filter(({ active }) => active).map((one) => one.the(Item))) {
    // No taken cells are passed: this asks whether it lies over the case at all. If so it must sit
    // exactly on its cells at full size, otherwise at its place on the table.
    const cells = grid.under(data, node.position);
    const place = cells ? { ...grid.snap(cells), scale: 1 } : { ...home.position, scale: home.scale };
    expect([node.x, node.y, node.scale].map(Math.round)).toEqual([place.x, place.y, place.scale].map(Math.round));
    // Taken out again after the check, so that packSuitcase() finds an empty case.
    await level.drag(node, { x: 100, y: 1700 });
    await rest(level);
  }
  // A quilt folded while empty would refuse the long johns. A full one stays folded, as it cannot
  // be opened any more.
  if (items[0]?.the(Item).isFolded && !items[0].the(Item).isFull) await twice(level, 'map1/items/cat_0');
  await packSuitcase(level);
});

test('who follows the hand gets all into the bag, though the eggs lie in the way', async () => {
  const level = await openLevel('524_4');
  await packSuitcase(level);
  await cook(level);
  // In row 1 it splits the left half: rows 0 and 2 stay free there, but no block of two by two.
  await level.drag('map2/items/cat_9', between(level, 'map2', cell(1, 0), cell(1, 1)));
  await rest(level);
  await level.drag('map2/items/cat_8', between(level, 'map2', cell(0, 2), cell(1, 3)));
  await rest(level);
  for (let i = 0; i < 8; i++) {
    // Asked anew for each step, since next() moves one shared `aim` node. It gives null when
    // nothing waits, and no `to` for a mere tap; both end the loop.
    const [what, to] = level.at('map2').the(Packing).next() ?? [];
    if (!what || !to) break;
    await level.drag(what, to);
    await rest(level);
  }
  await level.until(() => level.result, { within: 60 });
  expect(level.result).toBe('won');
});

test.each([
  ['cat_2', 'cat_3'],
  ['cat_5', 'cat_4'],
])('when %s finds no place, what it goes with tells so', async (thing, partner) => {
  const level = await openLevel('524_4');
  await packSuitcase(level);
  const { node, home } = level.at(`map2/items/${partner}`).the(Item);
  await level.drag(`map2/items/${thing}`, 'maps/purse');
  // Watched for from the drop on, as the beat of the partner shows in its width and could be over
  // after a rest.
  await level.until(() => node.scaleX !== home.scaleX, { within: 0.5 });
});

test('who does what the first hand shows leaves room for the quilt', async () => {
  const level = await openLevel('524_4');
  await level.until('map1', { within: 15 });
  await level.run({ seconds: 1 });
  const { hand } = level.root.the(Guide);
  if (!hand.from || !hand.to) throw new Error('Nothing is shown');
  await level.drag(hand.from, hand.to);
  await level.run({ seconds: 4 });
  await twice(level, 'map1/items/cat_0');
  // Aims at column 1.5. A quilt two columns wide could not slip to columns 0 and 1 instead: their
  // middle, 0.5, is 1 away, more than the REACH of 0.75.
  await level.drag('map1/items/cat_0', between(level, 'map1', cell(0, 1), cell(1, 2)));
  await rest(level);
  const packing = level.at('map1').the(Packing);
  // The test never drags thing 2 by name, so it can be in the case only through what the hand
  // showed.
  expect([0, 2].map((id) => packing.isPacked(packing.itemOf(id)))).toEqual([true, true]);
});

test('who does not come to an end misses the bus', async () => {
  const level = await openLevel('524_4');
  // Nothing is touched here, so the level has to come to its result by itself.
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});
