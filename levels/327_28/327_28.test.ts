/*
 * Plays level 327_28 by taps and drags and checks whether it is won, lost or still open. The
 * helpers build on each other: `read` and `setClock` are steps of `feed`, which does the first
 * task, and `search` does the second. Each test opens a level of its own, but inside a test the
 * order counts, since a step often needs what the one before has brought about.
 */
import { distance } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Waits for the note, opens it and closes the sheet again. The pauses let things settle, the last
 * and longest one before the caller goes on.
 */
const read = async (level: Level, note: string): Promise<void> => {
  await level.until(() => level.sees(note), { within: 20 });
  await level.run({ seconds: 1 });
  await level.tap(note);
  await level.run({ seconds: 1 });
  await level.tap('rules/sheet/panel/close');
  await level.run({ seconds: 3 });
};
/**
 * Opens the clock and taps its panel. Without this step the right meal counts as too early and
 * loses.
 */
const setClock = async (level: Level): Promise<void> => {
  await level.tap('task_1/clock');
  await level.run({ seconds: 1 });
  await level.tap('clock_pop/panel');
  await level.run({ seconds: 3 });
};
/**
 * Feeds the mountains in their fixed order: ice to the grey one, the pink bucket to the pink one,
 * meat to the black one. Each is waited for, as it appears after the one before has eaten.
 */
const feed = async (level: Level): Promise<void> => {
  await read(level, 'task_1/item_rule');
  await setClock(level);
  await level.drag('task_1/bucket_normal', 'task_1/dolphin_normal');
  await level.until(() => level.sees('task_1/dolphin_pink'), { within: 20 });
  await level.run({ seconds: 2 });
  await level.drag('task_1/bucket_pink', 'task_1/dolphin_pink');
  await level.until(() => level.sees('task_1/black_water'), { within: 20 });
  await level.run({ seconds: 4 });
  await level.drag('task_1/meat', 'task_1/black_water');
};
/**
 * Searches the seven spots and then answers. By default it presses the second button, then the
 * first; an empty list leaves the question open.
 */
const search = async (level: Level, answers = ['btns/1', 'btns/0']): Promise<void> => {
  await read(level, 'task_2/item_rule');
  for (const spot of ['overalls', 'spot_0', 'task_2/bucket', 'spot_1', 'spot_2', 'spot_3', 'spot_4']) {
    await level.tap(spot);
    await level.run({ seconds: 1.5 });
  }
  for (const answer of answers) {
    await level.until(() => level.sees('btns'), { within: 20 });
    await level.run({ seconds: 1 });
    await level.tap(answer);
  }
};

// The gold is offered twice: the first time the curtain still hangs in the way, and that try must
// not cost the win.
test('whoever reads the notes has the senior transferred', async () => {
  const level = await openLevel('327_28');
  await feed(level);
  await search(level);
  await level.until(() => level.sees('task_3'), { within: 20 });
  await level.run({ seconds: 2 });
  await level.tap('door');
  await level.run({ seconds: 1 });
  await level.drag('gold', 'task_3/role');
  await level.run({ seconds: 2 });
  await level.drag('task_3/curtain', 'task_3/away');
  await level.run({ seconds: 4 });
  await level.drag('gold', 'task_3/role');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// Each case gets the open level and makes one mistake: the right meal without the clock, or the
// clock set and the wrong meal.
test.each([
  ['a minute too early', (level: Level) => level.drag('task_1/bucket_normal', 'task_1/dolphin_normal')],
  [
    'something else than ice',
    async (level: Level) => {
      await setClock(level);
      await level.drag('task_1/meat', 'task_1/dolphin_normal');
    },
  ],
])('%s: she has taken over', async (_, feedWrong) => {
  const level = await openLevel('327_28');
  await read(level, 'task_1/item_rule');
  await feedWrong(level);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('overNode')]).toEqual(['lost', true]);
});

test('whoever taps their food too early is shown the clock, and no meal that loses', async () => {
  const level = await openLevel('327_28');
  await read(level, 'task_1/item_rule');
  await level.tap('task_1/bucket_normal');
  // Distances from the hand to the clock, sampled every half second for three seconds, and only
  // while the hand can be seen.
  const ways: number[] = [];
  for (let i = 0; i < 6; i++) {
    await level.run({ seconds: 0.5 });
    if (level.sees('guidehand')) ways.push(distance(level.place('guidehand'), level.place('task_1/clock')));
  }
  // Needed for the next line: `Math.max` of an empty list is -Infinity, which would pass although
  // no hand ever came.
  expect(ways.length).toBeGreaterThan(0);
  expect(Math.max(...ways)).toBeLessThan(250);
});

test('a wrong meal that is let go beside the mountain comes home, and the right one is eaten', async () => {
  const level = await openLevel('327_28');
  await read(level, 'task_1/item_rule');
  const { x, y } = level.place('task_1/dolphin_normal');
  // 450 away from the mountain (270 across, 360 up), far enough that a meal dropped there isn't
  // served.
  const sky = { x: x + 270, y: y + 360 };
  await level.drag('task_1/bucket_normal', sky);
  await setClock(level);
  await level.drag('task_1/meat', sky);
  await level.run({ seconds: 2 });
  expect(level.sees('task_1/role')).toBe(false);
  // About 320 away (200 across, 250 up) and on the other side: near enough to be eaten.
  await level.drag('task_1/bucket_normal', { x: x - 200, y: y + 250 });
  await level.until(() => level.sees('task_1/dolphin_pink'), { within: 20 });
  expect(level.result).toBe(null);
});

test('a second helping for who still chews is no wrong meal for the next one', async () => {
  const level = await openLevel('327_28');
  await read(level, 'task_1/item_rule');
  await setClock(level);
  // Both places are noted before the first drag, so that the second one repeats the same movement
  // even if bucket or mountain has changed by then.
  const [bucket, mouth] = [level.place('task_1/bucket_normal'), level.place('task_1/dolphin_normal')];
  for (const _ of ['first', 'second']) await level.drag(bucket, mouth);
  await level.until(() => level.sees('task_1/dolphin_pink'), { within: 20 });
  // Long enough for a late verdict on the second helping to show up.
  await level.run({ seconds: 10 });
  expect(level.result).toBe(null);
});

// The first button loses here, though `search` presses it to win: there it answers the second
// question, after btns/1 has answered the first.
test('whoever takes the bucket keeps it', async () => {
  const level = await openLevel('327_28');
  await feed(level);
  await search(level, ['btns/0']);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('whoever reaches for the bucket is asked again, and for an answer', async () => {
  const level = await openLevel('327_28');
  await feed(level);
  await search(level, []);
  await level.until(() => level.sees('btns'), { within: 20 });
  await level.run({ seconds: 1 });
  // Looked up anew on each call, because the button moves. If it can't be found the height is 0,
  // and the rise awaited below never happens.
  const height = (): number => level.find('btns/0')?.y ?? 0;
  const before = height();
  await level.tap('task_2/role');
  await level.until(() => height() > before + 5, { within: 1 });
  await level.until(() => level.texts.some((text) => text.startsWith('劳驾')), { within: 2 });
  expect(level.result).toBe(null);
});
