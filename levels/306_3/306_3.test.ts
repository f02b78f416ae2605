/*
 * Plays level 306_3 from outside, by taps and drags on named nodes, and judges it by the texts,
 * nodes and result that can be seen. Each test opens a level of its own. Time passes only as far
 * as a test lets it run, so many of the waits are fitted to the delays in controller.ts. The
 * counter is the usual sign that a clue has arrived in the bar, since it changes only then.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Nine taps for six clues: the three prints count as one, and the oven is none itself but has to
 * be opened before bench_2 can be reached. The egg must stay last, because slice(0, -1) below
 * means everything but the egg.
 */
const KITCHEN = ['outline_1', 'oven', 'bench_2', 'print_31', 'print_32', 'print_33', 'rail_4', 'board_5', 'egg_6'];
/**
 * Six clues, with the basket tapped just before string_9. What is behind the curtain is left out,
 * since it can't be reached yet.
 */
const BATHROOM = ['mirror_7', 'scales_8', 'basket', 'string_9', 'slippers_10', 'radio_11', 'polish_12'];

/**
 * Leaves 0.6 seconds after each tap. The last clue may still be on its way when this returns, so
 * whoever needs all of them waits for the counter.
 */
const tapAll = async (level: Level, names: readonly string[]): Promise<void> => {
  for (const name of names) {
    await level.tap(name);
    await level.run({ seconds: 0.6 });
  }
};

test.each(['quick', 'usual', 'slow'] as const)('a %s inspector closes the case', async (player) => {
  const level = await openLevel('306_3', { player });
  await tapAll(level, KITCHEN);
  await level.until(() => level.texts.includes('线索:6/6'));
  await level.tap('door1');
  await tapAll(level, BATHROOM);
  // The room has eight clues, but the two behind the curtain aren't counted until more than six
  // are found. The total therefore jumps from 6/6 to 7/8 with the victim.
  await level.until(() => level.texts.includes('线索:6/6'));
  await tapAll(level, ['curtain', 'victim_13']);
  await level.until(() => level.texts.includes('线索:7/8'));
  // The bell is still missing, so nothing may be decided yet.
  expect(level.result).toBeNull();
  await level.tap('bell_14');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('nobody leaves a room before all its clues are found, nor while one of them is on its way', async () => {
  const level = await openLevel('306_3', { player: 'quick' });
  // The controller decides 0.5 seconds after the knock and leaves its warning up for one second,
  // so at 0.7 seconds it is seen if there is one.
  const knock = async (): Promise<boolean> => {
    await level.tap('door1');
    await level.run({ seconds: 0.7 });
    return level.sees('toast');
  };
  await level.run({ seconds: 0.5 });
  expect(await knock()).toBe(true);
  // The warning ends 1.5 seconds after the knock. This brings the clock to 1.7, so it can't be
  // mistaken for a later one.
  await level.run({ seconds: 1 });
  await tapAll(level, KITCHEN.slice(0, -1));
  // Lets the other five arrive, so that only the egg is in flight at the next knock.
  await level.run({ seconds: 3 });
  await level.tap('egg_6');
  // With the last clue in flight the controller neither warns nor changes rooms. It asks again
  // every 0.1 seconds until the clue has arrived.
  expect([await knock(), level.sees('kitchen')]).toEqual([false, true]);
  // Once it has arrived, he needn't knock again.
  await level.until('bathroom', { within: 5 });
  expect(level.sees('toast')).toBe(false);
  await level.tap('curtain');
  await level.run({ seconds: 0.5 });
  // The curtain warns at once, without the half second that a door takes.
  expect([level.sees('toast'), level.sees('victim_13')]).toEqual([true, false]);
  await level.run({ seconds: 1 });
  expect(level.sees('toast')).toBe(false);
});

test('whoever pulls at the curtain while the last clue is on its way sees it open as soon as that has arrived', async () => {
  const level = await openLevel('306_3', { player: 'quick' });
  await tapAll(level, KITCHEN);
  await level.until(() => level.texts.includes('线索:6/6'));
  await level.tap('door1');
  // The room changes half a second after the knock, and its clues can't be tapped before that.
  await level.run({ seconds: 1 });
  await tapAll(level, BATHROOM);
  await level.tap('curtain');
  await level.run({ seconds: 0.3 });
  // Everything within reach is found, so there is no warning, but the curtain waits until nothing
  // is in flight any more.
  expect([level.sees('toast'), level.sees('victim_13')]).toEqual([false, false]);
  await level.until('victim_13', { within: 5 });
});

test('whoever carries the magnifying glass to something looks at that', async () => {
  const level = await openLevel('306_3', { player: 'quick' });
  await level.run({ seconds: 0.5 });
  // The first drag only opens the oven; the second finds the bench inside it.
  await level.drag('inspector', 'oven');
  await level.run({ seconds: 1 });
  await level.drag('inspector', 'bench_2');
  await level.until(() => level.texts.includes('线索:1/6'), { within: 5 });
  await tapAll(
    level,
    KITCHEN.filter((name) => name !== 'oven' && name !== 'bench_2'),
  );
  await level.until(() => level.texts.includes('线索:6/6'));
  await level.drag('inspector', 'door1');
  await level.until('bathroom', { within: 5 });
});

test('the slip beside the egg can still be read when the egg has arrived in the bar, and stays in its room', async () => {
  const level = await openLevel('306_3', { player: 'quick' });
  await tapAll(level, KITCHEN);
  await level.until(() => level.texts.includes('线索:6/6'));
  await level.run({ seconds: 1.2 });
  // The counter has shown the egg's arrival 1.2 seconds ago, and the slip must have outlasted it.
  expect(level.sees('slip')).toBe(true);
  await level.tap('door1');
  await level.until('bathroom');
  expect(level.sees('slip')).toBe(false);
});

test('whoever has read the slip puts it away, and finds what lies behind it', async () => {
  const level = await openLevel('306_3', { player: 'quick' });
  await level.tap('egg_6');
  await level.until('slip', { within: 2 });
  await level.run({ seconds: 0.5 });
  await level.tap('slip');
  // Time for the slip to fade out; the board can be tapped only after that.
  await level.run({ seconds: 0.6 });
  expect(level.sees('slip')).toBe(false);
  await level.tap('board_5');
  await level.until(() => level.texts.includes('线索:2/6'), { within: 4 });
  // The egg's own reaction ends by fading the slip out, but only if it is still active. It must
  // not bring back what has been put away.
  expect(level.sees('slip')).toBe(false);
});

test('whoever asks the witness again hears again what she has heard', async () => {
  const level = await openLevel('306_3', { player: 'quick' });
  await level.tap('outline_1');
  await level.run({ seconds: 1 });
  // Every find hushes the witness, so her line must be gone before it can be shown to return.
  expect(level.texts).not.toContain('我听见了！烤箱里有人哼歌！');
  await level.tap('witness');
  await level.until(() => level.texts.includes('我听见了！烤箱里有人哼歌！'), { within: 1 });
});

// Both rows leave five of six clues found. In the second the bench can't be reached while the oven
// is shut, so the oven has to give the sign in its place.
test.each([
  ['the egg', KITCHEN.slice(0, -1), 'egg_6'],
  ['the oven, in which the bench stands', KITCHEN.filter((name) => name !== 'oven' && name !== 'bench_2'), 'oven'],
])('whoever knocks too early sees what is still missing: %s', async (_, found, missing) => {
  const level = await openLevel('306_3', { player: 'quick' });
  await tapAll(level, found);
  await level.until(() => level.texts.includes('线索:5/6'));
  await level.tap('door1');
  await level.until('toast', { within: 1 });
  // The sign comes when the warning goes, one second after it appeared. A scale other than 1 shows
  // that the clip is moving the node.
  await level.until(() => level.at(missing).scaleX !== 1, { within: 1.5 });
});
