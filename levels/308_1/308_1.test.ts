/*
 * Plays the level from outside, by tapping and dragging nodes and letting time run until something
 * is seen. Each of these tests opens a level of its own, and the helpers take her through the
 * building in stages: findList ends on floor 3, where mend can go on to floor 2 and then to the
 * lift on 10. The last two tests need no level and try the rules of the bag and the lift directly.
 */
import { chance } from 'art/svg';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { Bag, EXITS, Lift, ORDER } from './building';
import { more, NOTES } from './lines';
import { FINDS } from './walk';

/**
 * Waits for the page first, as it needn't be there yet when the find has just been tapped.
 */
const read = async (level: Level, page: string): Promise<void> => {
  await level.until(page);
  await level.tap(page);
};
/**
 * Goes by neighbouring floors, each of which must be an exit of the one before. They aren't always
 * next in number: 10 leads to both 9 and 8, and 2 leads to 10.
 */
const climb = async (level: Level, ...floors: readonly number[]): Promise<void> => {
  for (const floor of floors) {
    // Looked up anew for each step, by the floor that is on show. The keys are strings, hence the
    // Number below.
    const here = Object.keys(EXITS).find((one) => level.sees(`floors/floor_${one}`));
    const way = EXITS[Number(here)]?.indexOf(floor);
    // Exit 0 is up and exit 1 is down. A floor that is no exit gives -1 and also taps down, so it
    // is the wait below that notices a wrong route.
    await level.tap(way ? 'downFloorBtn' : 'upFloorBtn');
    await level.until(`floors/floor_${floor}`);
  }
};
/**
 * Doesn't wait between the buttons. They have to be there already, which takes both the mended
 * lift and the joined note.
 */
const ride = async (level: Level, ...buttons: readonly number[]): Promise<void> => {
  for (const button of buttons) await level.tap(`btn${button}`);
};
/**
 * Starts on floor 10. The first tap opens the chest, the second takes the half out of it, and the
 * other half on floor 3 completes the note.
 */
const findList = async (level: Level): Promise<void> => {
  await climb(level, 9, 8, 7, 6, 5, 4);
  await level.tap('chest/shut');
  await level.tap('chest/open/half');
  await climb(level, 3);
  await level.tap('floor_3/otherHalf');
  await read(level, 'answer');
};
/**
 * Starts next to floor 2 and ends on 10. The case is first pulled to a panel on floor 2, and must
 * still be in the bag afterwards for the lift.
 */
const mend = async (level: Level, where = 'floor_10/panel'): Promise<void> => {
  await climb(level, 2);
  await level.tap('floor_2/toolbox');
  await level.drag('case', 'floor_2/room/panel');
  await climb(level, 10);
  await level.drag('case', where);
  await level.tap('floor_10/panel');
};

test('she finds everything, and goes down by her shopping list', async () => {
  const level = await openLevel('308_1');
  await level.tap('floor_10/poem');
  await read(level, 'poetry');
  await climb(level, 9);
  await level.tap('floor_9/lighter');
  await climb(level, 8);
  await level.tap('floor_8/lamp');
  await level.until('girlGhostNode2');
  // She says no again, and nobody is sent the wrong way.
  await level.tap('girlGhostNode2/girl');
  await level.run({ seconds: 1.5 });
  expect(level.sees('floors/floor_8')).toBe(true);
  await climb(level, 7);
  await level.tap('floor_7/bag');
  await read(level, 'diaryPage');
  await climb(level, 6, 5, 4);
  await level.tap('chest/shut');
  await level.tap('chest/open/half');
  await climb(level, 3);
  await level.tap('floor_3/otherHalf');
  await read(level, 'answer');
  await mend(level);
  // The last button is held back, so that the lady's question can be answered before the way out.
  await ride(level, ...ORDER.slice(0, 6));
  await level.until('dialog/1', { within: 90 });
  await level.tap('dialog/1');
  await ride(level, 1);
  await level.until('exit', { within: 90 });
  await level.tap('exit');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
test('without a light, in an odd order, with the wrong buttons first and twice at the table', async () => {
  const level = await openLevel('308_1', { player: 'quick' });
  await level.tap('floor_10/panel');
  await climb(level, 8, 9);
  await level.tap('floor_9/lighter');
  await climb(level, 10, 8, 7, 8, 7, 6, 7, 6, 5, 4, 3);
  await level.tap('floor_3/otherHalf');
  await mend(level, 'floor_10/room/lift');
  // The lift is mended, but she has just one half of the note, so there are no buttons yet.
  expect(level.sees('btn1')).toBe(false);
  await climb(level, 8, 7, 6, 5, 4);
  await level.tap('chest/shut');
  await level.tap('chest/open/half');
  await read(level, 'answer');
  await climb(level, 3, 2, 10);
  await level.tap('floor_10/panel');
  // 1 comes too early and leads nowhere; 5 takes her to the lady.
  await ride(level, 1, 5);
  await level.until('dialog/1', { within: 90 });
  await level.tap('dialog/1');
  // The two wrong buttons in front do no harm, as only the latest presses count. She comes to 5
  // again, and this time no answer is given.
  await ride(level, 5, 3, ...ORDER);
  await level.until('exit', { within: 90 });
  await level.tap('exit');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('any part of the board above the stairs will do', async () => {
  const level = await openLevel('308_1');
  const { x, y } = level.place('floor_10/downBoard');
  // 100 to the left of the middle, so well away from the centre that a plain tap would hit.
  await level.tap({ x: x - 100, y });
  await level.until('floors/floor_8');
});

test('whoever pulls her to the stairs, or to a find, sends her there', async () => {
  const level = await openLevel('308_1');
  // Her place is read again before each pull, because she has moved since.
  await level.drag(level.place('mother'), 'floor_10/downBoard');
  await level.until('floors/floor_8');
  await level.drag(level.place('mother'), 'floor_8/lamp');
  // She has no lighter here, so the lamp goes into the bag unlit.
  await level.until('bag/lamp');
  await climb(level, 7, 6, 5, 4);
  await level.drag(level.place('mother'), 'chest/shut');
  await level.until('chest/open');
});

test('what is in the bag can be pulled to its other half', async () => {
  const level = await openLevel('308_1');
  await climb(level, 9);
  await level.tap('floor_9/lighter');
  await level.until('bag/lighter');
  await level.run({ seconds: 1 });
  // It lights the candle, too, and is still there for the lamp.
  await level.drag('bag/lighter', 'floor_9/lighter');
  await level.until(() => level.texts.includes(NOTES.candle));
  await climb(level, 8);
  await level.drag('bag/lighter', 'floor_8/lamp');
  await level.until('bag/lit');
  await climb(level, 7, 6, 5, 4, 3);
  await level.tap('floor_3/otherHalf');
  // From 3 she gets back to the chest on 4 by going round over 2 and 10.
  await climb(level, 2, 10, 8, 7, 6, 5, 4);
  await level.tap('chest/shut');
  // The half is still in the chest: pulling the other one onto it joins them without taking it
  // first.
  await level.drag('bag/otherHalf', 'chest/open/half');
  await read(level, 'answer');
});

test.each(['list', 'views/10'])('whoever taps %s in the lift sees all buttons hop', async (what) => {
  const level = await openLevel('308_1');
  await findList(level);
  await mend(level);
  await level.until('btn1');
  await level.run({ seconds: 1 });
  const buttons = level.at('elevatorBtn').children;
  for (const _ of ['once', 'again']) {
    await level.tap(what);
    await level.run({ seconds: 0.1 });
    // 0.1 s is in the middle of the hop. A button that stayed still has a scale of exactly 1 and
    // would be listed here.
    expect(buttons.filter(({ scaleX }) => scaleX === 1)).toEqual([]);
    await level.run({ seconds: 1.5 });
  }
});

test('just one round of mahjong lasts half a year', async () => {
  const level = await openLevel('308_1');
  await findList(level);
  await mend(level);
  await ride(level, 5);
  await level.until('dialog/0', { within: 90 });
  // Answer 0 accepts the game and loses the level; answer 1 turns the lady down.
  await level.tap('dialog/0');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

// One answer comes quickly and one late, to show that her reply doesn't depend on the moment.
test.each([0.5, 4])('turned down after %f s, the lady asks for half a round before she goes', async (seconds) => {
  const level = await openLevel('308_1');
  await findList(level);
  await mend(level);
  await ride(level, 5);
  await level.until('dialog/1', { within: 90 });
  await level.run({ seconds });
  await level.tap('dialog/1');
  await level.until(() => level.texts.includes(more.pouts.text), { within: 10 });
  await level.run({ seconds: 1 });
  // A second after her words she is still almost opaque, and only then may she fade to 0.
  expect(level.at('lady').opacity).toBeGreaterThan(200);
  await level.until(() => !level.at('lady').opacity, { within: 10 });
});

/** Takes what is there, and then any stairs. */
const wander = async (level: Level, roll: () => number, isDone: () => boolean): Promise<void> => {
  const things = ['chest/shut', ...FINDS.map(([touched]) => touched)];
  for (let moves = 0; !isDone(); moves++) {
    // Stops a walk that never gets done, after 401 taps.
    if (moves > 400) throw new Error('Lost in the building');
    const page = ['poetry', 'diaryPage', 'answer'].find((one) => level.sees(one));
    // The lighter's node can still be seen on floor 9 once the lighter is taken. Tapping it
    // whenever it is in sight would keep her there for good, so "flint" decides instead.
    const thing = things.find((one) => level.sees(one) && one !== 'floor_9/lighter') ?? (level.sees('flint') ? 'floor_9/lighter' : undefined);
    // An open page goes first, then a find, and the stairs only if there is neither.
    await level.tap(page ?? thing ?? (roll() < 0.5 ? 'upFloorBtn' : 'downFloorBtn'));
    await level.run({ seconds: 1.6 });
  }
};
test.each([1, 2, 3])('who wanders through all floors at random wins too (%i)', async (seed) => {
  const level = await openLevel('308_1', { player: 'quick' });
  // The seed makes the walk the same on each run, so a failure can be repeated.
  const roll = chance(seed);
  // "lit" stands for lamp and lighter together, "clue" for both halves of the note.
  await wander(level, roll, () => ['poem', 'lit', 'diary', 'clue', 'toolbox'].every((item) => level.sees(`bag/${item}`)));
  await wander(level, roll, () => level.sees('floors/floor_10'));
  await level.drag('case', 'floor_10/panel');
  await level.tap('floor_10/panel');
  await ride(level, ...ORDER);
  await level.until('exit', { within: 90 });
  await level.tap('exit');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

/**
 * Puts each element first in turn and orders the rest behind it: a, b gives ab and ba. The empty
 * list must give one empty order, not none, or nothing would be left to build on. toSpliced
 * copies, so the list itself stays whole.
 */
const orders = <T>(all: readonly T[]): T[][] =>
  all.length ? all.flatMap((one, i) => orders(all.toSpliced(i, 1)).map((rest) => [one, ...rest])) : [[]];

test('in whatever order things are found, the bag has room for them', () => {
  const items = FINDS.map(([, item]) => item);
  // Keeps the orders that fail: an item finds no room, or the pairs haven't joined into "lit" and
  // "clue" by the end. Comparing with an empty list then prints the bad orders.
  const tight = orders(items).filter((order) => {
    const bag = new Bag();
    return order.some((item) => !bag.take(item)) || !bag.has('lit') || !bag.has('clue');
  });
  expect(tight).toEqual([]);
});

test('only the last seven buttons count, and the lift stays where it is if somebody wants down too early', () => {
  const lift = new Lift();
  // The lift starts on 10, and 1 doesn't move it as long as the order isn't complete.
  expect(lift.press(1)).toBe(10);
  for (const button of [3, 4, 2, 4, 2, 6, 2, 10, 5]) expect(lift.press(button)).toBe(button);
  // The last six presses, 4, 2, 6, 2, 10 and 5, are the beginning of the order. The 3, 4 and 2
  // before them don't spoil it.
  expect(lift.done).toBe(6);
  expect(lift.press(1)).toBe(1);
});
