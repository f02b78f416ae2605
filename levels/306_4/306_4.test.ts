/*
 * Plays the level by taps, drags and swipes, and judges it by what is seen, read and heard. Each
 * test opens a level of its own and brings it to the point in question with `tapAll`. The order of
 * the names matters: the phone comes only after two finds, the core only after the phone, and a
 * thing can be tapped only at the wall where it is, so the arrows stand between them.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Things may come late, so each one gets up to 8 seconds to appear. The 1.2 seconds after that
 * outlast the one second in which the phone slides in.
 */
const tapAll = async (level: Level, ...things: readonly string[]): Promise<void> => {
  for (const thing of things) {
    await level.until(() => level.sees(thing), { within: 8 });
    await level.run({ seconds: 1.2 });
    await level.tap(thing);
    await level.run({ seconds: 1.6 });
  }
};

// Each speed also takes another way out at the end: the quick one taps the door, the usual one the
// lock, and the slow one drags the coin there.
test.each(['quick', 'usual', 'slow'] as const)('a %s boss gets out, and stands in line', async (player) => {
  const level = await openLevel('306_4', { player });
  // The phone is named twice, as the first tap only answers it and the second is the find.
  await tapAll(level, 'notice_1', 'bottle_2', 'leftbtn', 'paper_3', 'doll_4', 'hair_5', 'rightbtn', 'rightbtn', 'phone_6', 'phone_6');
  await tapAll(level, 'leftbtn', 'leftbtn', 'core_7', 'hand_8', 'rightbtn', 'hole', 'eye_9', 'coin_10');
  await level.run({ seconds: 5 });
  // Whoever has found a coin may want to put it in.
  await (player === 'slow' ? level.drag('icon_10/icon', 'lock') : level.tap(player === 'quick' ? 'door' : 'lock'));
  await level.until(() => level.result, { within: 25 });
  expect(level.result).toBe('won');
});

test('whoever tries the lock too early is told where to look', async () => {
  const level = await openLevel('306_4');
  const advice = async (): Promise<string[]> => {
    await level.tap('lock');
    await level.run({ seconds: 1.5 });
    const said = level.texts.filter((text) => /看看|找找/.test(text) && !text.includes('打开'));
    // The slip is written after 0.6 seconds of shaking and torn off 2.6 later, at 3.2. With the
    // 1.5 above, 4.5 have passed, so the next call doesn't read old advice.
    await level.run({ seconds: 3 });
    return said;
  };
  expect(await advice()).toEqual(['这面墙上找找']);
  await tapAll(level, 'notice_1');
  expect(level.sounds).not.toContain('lv306_4_4');
  await tapAll(level, 'bottle_2');
  expect(level.sounds).toContain('lv306_4_4');
  // Whoever touches the list doesn't mean the lock above it.
  await level.run({ seconds: 2 });
  // The list of sounds keeps growing, so only what comes after this point may count.
  const tries = level.sounds.length;
  const { x, y } = level.place('queueList');
  await level.tap({ x: x + 60, y: y + 14 });
  await level.run({ seconds: 1 });
  expect(level.sounds.slice(tries)).not.toContain('lv306_4_2');
  expect(await advice()).toEqual(['往右看看 →']);
  await tapAll(level, 'rightbtn', 'phone_6', 'phone_6');
  // A wall can be pushed aside as well.
  await level.swipe('machine', 'right');
  // The swipe has led from the right wall back to the door, and the core now waits at the left
  // one.
  expect(await advice()).toEqual(['← 往左看看']);
});

test('whoever leads him to the phone has it answered, and to the lock, sees what it wants', async () => {
  const level = await openLevel('306_4');
  await tapAll(level, 'notice_1', 'bottle_2', 'rightbtn');
  await level.run({ seconds: 2 });
  await level.drag('boss', 'phone_6');
  await level.until(() => level.sounds.includes('lv306_4_15'), { within: 3 });
  await tapAll(level, 'leftbtn');
  await level.drag('boss', 'lock');
  await level.until(() => level.texts.includes('余额不足'), { within: 3 });
  // Who only pushes sees the next wall.
  await level.swipe('boss', 'right');
  await level.until('doll_4');
});

test('whoever puts the coin in before all is found is told where to look, each time', async () => {
  const level = await openLevel('306_4');
  await tapAll(level, 'notice_1', 'bottle_2', 'rightbtn', 'phone_6', 'phone_6', 'leftbtn', 'leftbtn', 'paper_3', 'hair_5');
  await tapAll(level, 'core_7', 'hand_8', 'rightbtn', 'hole', 'eye_9', 'coin_10');
  await level.run({ seconds: 5 });
  for (const _ of [1, 2]) {
    await level.drag('icon_10/icon', 'lock');
    await level.until(() => level.texts.includes('← 往左看看'), { within: 3 });
    // Longer than the 2.6 seconds a slip stays, so the second round can't pass on the words of the
    // first.
    await level.run({ seconds: 4 });
  }
  await tapAll(level, 'leftbtn', 'doll_4', 'rightbtn');
  await level.run({ seconds: 5 });
  await level.drag('icon_10/icon', 'lock');
  await level.until(() => level.result, { within: 25 });
  expect(level.result).toBe('won');
});

test('in the dark nothing is missed: the light is on again after a find, or a look at another wall', async () => {
  const level = await openLevel('306_4');
  await tapAll(level, 'tube');
  expect(level.sees('dark')).toBe(true);
  await level.tap(level.place('notice_1'));
  await level.until(() => level.sounds.includes('lv306_4_17'), { within: 3 });
  expect(level.sees('dark')).toBe(false);
  await tapAll(level, 'tube', 'rightbtn', 'leftbtn');
  expect(level.sees('dark')).toBe(false);
});

test('a phone that rings is answered while it is still on its way', async () => {
  const level = await openLevel('306_4');
  await tapAll(level, 'notice_1', 'bottle_2');
  await level.tap('rightbtn');
  // Half of the second the phone takes to slide in.
  await level.run({ seconds: 0.5 });
  await level.tap('phone_6');
  await level.until(() => level.sounds.includes('lv306_4_15'), { within: 2 });
});
