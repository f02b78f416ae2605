/*
 * Plays the level from outside, by taps, drags and waiting, and judges it by its texts, its nodes
 * and its result. Most tests wait for the three answers to appear, since only then does a choice
 * count. Those about the last turn first win four turns through a shared helper.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The right place in each of the first four turns; one wrong pick would end the game before the
 * last.
 */
const PLACES = [0, 1, 2, 0];
const pick = (level: Level, place: number): Promise<void> => level.tap(`ui_node/btn/${place}`);

/** In the last turn all three look like her. */
const lastTurn = async (player: Pace = 'usual'): Promise<Level> => {
  const level = await openLevel('110_3', { player });
  for (const place of PLACES) {
    // Before it asks, a turn pauses for up to 7 seconds (1, 0.5, 3, 2 and 0.5), and the line
    // spoken before it takes time too.
    await level.until('ui_node/btn', { within: 15 });
    await pick(level, place);
  }
  await level.until('ui_node/btn', { within: 15 });
  return level;
};

test.each<Pace>(['quick', 'slow'])('a %s player finds granny behind the cake in time', async (player) => {
  const level = await lastTurn(player);
  // Whoever has seen her slippers taps them.
  await level.tap(level.at('peep').toWorld({ x: -30, y: -16 }));
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('won');
});

test('a cake is just a cake before the last turn, and a wrong one unmasks herself', async () => {
  const level = await openLevel('110_3');
  await level.until('ui_node/btn', { within: 15 });
  // Before the last turn the cake only makes grandpa speak; the question stays open, so the pick
  // below still answers it.
  await level.tap('ui_node/btn_click');
  expect(level.texts).toContain('别碰！蛋糕花了钱的！');
  await level.run({ seconds: 1 });
  await pick(level, 2);
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('lost');
});

test('she can be tapped herself, but not through the cloth', async () => {
  const level = await openLevel('110_3');
  await level.until('ui_node/btn', { within: 15 });
  await level.tap('upperFolds');
  await level.run({ seconds: 1 });
  expect(level.sees('ui_node/btn')).toBe(true);
  // A point in the measure of one place, so the same bun can be tried on each of them.
  const bun = { x: 0, y: 190 };
  // Nor by whoever pulls the cloth down.
  await level.drag(level.at('places').at(1).toWorld(bun), 'upperFolds');
  await level.run({ seconds: 1 });
  expect(level.sees('ui_node/btn')).toBe(true);
  await level.tap(level.at('places').at(0).toWorld(bun));
  await level.until(() => level.texts.includes('蒙对的吧？再来！'));
});

test('an answer can be carried to as much of her as can be seen', async () => {
  const level = await openLevel('110_3');
  await level.until('ui_node/btn', { within: 15 });
  await level.run({ seconds: 1 });
  // The drop counts because the point lies within a place, though it isn't on the middle of her.
  await level.drag('ui_node/btn/0', level.at('places').at(0).toWorld({ x: 0, y: 170 }));
  await level.until(() => level.texts.includes('蒙对的吧？再来！'));
});

test('grandpa repeats what his book says, and his flowers reach her through the cloth', async () => {
  const level = await openLevel('110_3');
  await level.until('ui_node/btn', { within: 15 });
  await level.run({ seconds: 1 });
  await level.tap('nv');
  // He says it in three lines, broken after the second character and after the comma, so the
  // breaks are taken out before comparing.
  expect(level.texts.map((text) => text.replaceAll('\n', ''))).toContain('发簪是筷子，省了三块！');
  await level.drag('nv', level.at('places').at(0).toWorld({ x: 0, y: 0 }));
  await level.until(() => level.texts.includes('蒙对的吧？再来！'));
});

test('an answer carried to the bun behind the cake finds her', async () => {
  const level = await lastTurn();
  await level.run({ seconds: 1 });
  // Dropped there, any answer is exchanged for the cake's own node, which counts as a tap on it.
  await level.drag('ui_node/btn/0', 'ui_node/btn_click');
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('won');
});

test('in the last turn none of the three is right', async () => {
  const level = await lastTurn();
  await pick(level, 0);
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('lost');
});

test('three minutes are enough, and then they are over', async () => {
  const level = await openLevel('110_3');
  // Nobody answers, so the clock runs its 180 seconds while the first question is still open; 2
  // more are slack.
  await level.until(() => level.texts.includes('时间 : 0s'), { within: 182 });
  await level.until(() => level.result, { within: 10 });
  expect(level.result).toBe('lost');
});
