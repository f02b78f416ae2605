/*
 * Plays the level in which ten children are to be got out, and checks its side paths: pairs of
 * things that belong together, the calendar, the pedlar in the window, and hints for those who are
 * stuck. The helpers count the children that still glow and hand things to the first of them. Most
 * checks compare what can be seen, heard or read before and after a move.
 */
import { Thing } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * These can be given right away; 4, 7 and 8 have to be uncovered or made first.
 */
const GIFTS = [2, 3, 5, 6, 9];
/**
 * A child counts as waiting as long as its glow can be seen, so the length of this list is the
 * number still to be served.
 */
const left = (level: Level): string[] => Array.from({ length: 10 }, (_, i) => `child${i}`).filter((child) => level.sees(`${child}/glow`));
const give = async (level: Level, item: number): Promise<void> => level.drag(`item_${item}`, left(level)[0] ?? '');

// Eight gifts are handed over, the five in GIFTS and then 4, 7 and 8. The swap with item_12 and
// the turned calendar make up ten.
test.each<Pace>(['quick', 'slow'])('a %s player gets ten children out', async (player) => {
  const level = await openLevel('316_23', { player });
  for (const item of GIFTS) await give(level, item);
  await level.drag('item_41', 'broom');
  // item_4 is there only after the broom has met item_41, so it has to be awaited before it can be
  // given.
  await level.until('item_4');
  await give(level, 4);
  await level.tap('fridge/top');
  await give(level, 7);
  await level.tap('fridge/bottom');
  await level.drag('item_81', 'cola');
  await level.until('item_8');
  await give(level, 8);
  await level.tap('curtain');
  await level.drag('item_11', 'item_12');
  await level.tap('item_10');
  await level.until('calendar');
  await level.swipe('calendar', 'left');
  await level.until(() => level.result, { within: 40 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// Three wrong pairs and a tap on the router leave all ten children waiting. After that nothing
// more is done, and the level ends as lost by itself.
test('only what fits together does something', async () => {
  const level = await openLevel('316_23');
  for (const [item, to] of [
    ['item_11', 'curtain'],
    ['item_41', 'child3'],
    ['item_9', 'male'],
  ] as const)
    await level.drag(item, to);
  await level.tap('router');
  expect(left(level)).toHaveLength(10);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

// Here the broom goes to item_41, the other way round than in the winning game, and item_81 goes
// to the thought instead of the cola. All four are used up.
test('what belongs together may meet either way, and also in a thought', async () => {
  const level = await openLevel('316_23');
  await level.drag('broom', 'item_41');
  await level.until('item_4');
  await level.tap('fridge/bottom');
  await level.drag('item_81', 'thought');
  await level.until('item_8');
  expect(['broom', 'item_41', 'cola', 'thought'].filter((thing) => level.sees(thing))).toEqual([]);
});

// The calendar is opened anew for the second stroke. Strokes of 100 and 60 together turn the page,
// and one child fewer is left.
test('the calendar remembers how far it was turned', async () => {
  const level = await openLevel('316_23');
  for (const distance of [100, 60]) {
    await level.tap('item_10');
    await level.until('calendar/page');
    await level.swipe('calendar', 'left', { distance });
    await level.run({ seconds: 1 });
  }
  await level.run({ seconds: 3 });
  expect(left(level)).toHaveLength(9);
});

test('two short strokes one after the other turn it, and the new page can be read', async () => {
  const level = await openLevel('316_23', { player: 'quick' });
  await level.tap('item_10');
  await level.until('calendar/page');
  await level.run({ seconds: 0.6 });
  // Taken once before the strokes, so that both start from the same spot even if the calendar
  // moves under the first.
  const page = level.place('calendar');
  for (let stroke = 0; stroke < 2; stroke++) await level.swipe(page, 'left', { distance: 110, seconds: 0.12 });
  await level.until('calendar/page/tomorrow', { within: 1 });
});

// The words have to be seen once before the swipe, otherwise their absence afterwards would prove
// nothing.
test('nobody speaks before the new page, and the calendar on the wall has it, too', async () => {
  const level = await openLevel('316_23', { player: 'quick' });
  await give(level, 6);
  await level.tap('item_10');
  await level.until(() => level.texts.includes('真的球？画质太好了！'), { within: 3 });
  await level.swipe('calendar', 'left');
  await level.until('calendar/page/tomorrow', { within: 1 });
  await level.run({ seconds: 0.6 });
  expect(level.texts).not.toContain('真的球？画质太好了！');
  // The small calendar in the room has to show the new page as well, not just the big one.
  expect(level.at('item_10').the(Thing).look).toBe('second');
});

// The first tap hits the middle and closes the calendar, the second hits the corner 260 to the
// right and 330 down. `hands` notes whether the guiding hand was seen before each tap: not at
// first, but on coming back.
test('a tap on the corner that is turned up turns the page, any other tap closes it, and whoever comes back is shown the corner', async () => {
  const level = await openLevel('316_23');
  const hands: boolean[] = [];
  const tapPage = async (x: number, y: number) => {
    await level.tap('item_10');
    await level.until('calendar/page');
    await level.run({ seconds: 1 });
    hands.push(level.sees('guidehand'));
    const middle = level.place('calendar');
    await level.tap({ x: middle.x + x, y: middle.y + y });
    await level.run({ seconds: 1 });
  };
  await tapPage(0, 0);
  expect(level.sees('calendar/page')).toBe(false);
  await tapPage(260, -330);
  expect([level.sees('calendar/page/tomorrow'), ...hands]).toEqual([true, false, true]);
});

// The first tap only opens the curtain and must stay without the drum. What is asked after that,
// by a tap or by a wrong gift, has to bring it.
test.each<readonly [string, (level: Level) => Promise<unknown>]>([
  ['taps', (level) => level.tap('curtain')],
  ['offers a ball to', (level) => level.drag('item_6', 'item_12')],
])('whoever %s the pedlar in the open window hears what he wants', async (_, asks) => {
  const level = await openLevel('316_23');
  await level.tap('curtain');
  await level.run({ seconds: 1 });
  expect(level.sounds).not.toContain('lv316_23_drum');
  await asks(level);
  await level.run({ seconds: 1 });
  expect(level.sounds).toContain('lv316_23_drum');
});

test('the pedlar asks for no more tubes when he has the only one', async () => {
  const level = await openLevel('316_23');
  await level.tap('curtain');
  // Noted before the trade, to show that the wish was there at first and is gone later.
  const asked = level.sees('swaps');
  await level.drag('item_11', 'item_12');
  await level.run({ seconds: 3 });
  await level.tap('curtain');
  await level.run({ seconds: 1 });
  expect([asked, level.sees('swaps'), level.sounds.includes('lv316_23_drum')]).toEqual([true, false, false]);
});

// The place is read before the cola is given, since the hint is a movement: `bottom` has to leave
// its x within two seconds.
test('whoever gives the cola to somebody sees behind which door the mint lies that it dreams of', async () => {
  const level = await openLevel('316_23');
  const { x } = level.place('bottom');
  await level.drag('cola', 'child3');
  await level.until(() => level.place('bottom').x !== x, { within: 2 });
});

// Five gifts, item_4 and the swap serve seven children, so three are left for the three hiding
// places: both fridge doors and the calendar.
test('whoever pokes a child, and has nothing left to give it, sees where there is more', async () => {
  const level = await openLevel('316_23');
  for (const item of GIFTS) await give(level, item);
  await level.drag('item_41', 'broom');
  await level.until('item_4');
  await give(level, 4);
  await level.tap('curtain');
  await level.drag('item_11', 'item_12');
  await level.run({ seconds: 8 });
  const hiding = ['top', 'bottom', 'item_10'];
  const before = hiding.map((one) => level.place(one).x);
  await level.tap(level.at(`${left(level)[0]}/glow`).toWorld());
  // All three have to be away from their old x at the same moment; one moving after the other
  // would not do.
  await level.until(() => hiding.every((one, i) => level.place(one).x !== before[i]), { within: 0.5 });
});
