/*
 * Plays level 630_15 by dragging and tapping, and checks who takes bamboo, when the buttons come
 * and how it ends. `share` hands out bamboos by index and counts what is left; `evolve` taps both
 * buttons, since the controller wins or loses only after the second reaction.
 */
import { GuideHand } from 'art/components/ui/GuideHand';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const LEFT = ['zongzi', 'leftPet', 'leftSeat', 'leftWater'];
const RIGHT = ['rightWater', 'egg', 'rightSeat', 'rightPet'];

/** Takes one bamboo after the other, and tells how many are left. */
const share = async (level: Level, places: readonly string[], first = 0): Promise<number> => {
  // `first` shifts the numbering: with `first` = 5 the first drag takes `bamboo5`, so a later call
  // can skip those already gone.
  for (const [i, place] of places.entries()) {
    await level.drag(`bamboo${first + i}`, place);
    await level.run({ seconds: 0.6 });
  }
  return Array.from({ length: 8 }).filter((_, i) => level.sees(`bamboo${i}`)).length;
};
const evolve = async (level: Level, sides: readonly number[]) => {
  await level.until('Btns', { within: 10 });
  for (const side of sides) await level.tap(`Btns/${side}`);
  await level.until(() => level.result, { within: 30 });
  return level.result;
};

test.each<Pace>(['quick', 'slow'])('a %s player keeps the bowl level, and nobody washes it', async (player) => {
  const level = await openLevel('630_15', { player });
  await share(
    level,
    LEFT.flatMap((place, i) => [place, RIGHT[i] ?? '']),
  );
  await level.until('Btns', { within: 10 });
  // They come once, and stay.
  for (let i = 0; i < 30; i++) {
    // Thirty samples cover three seconds, so buttons that shrank again in between would fail.
    await level.run({ seconds: 0.1 });
    expect(level.at('Btns').scaleX).toBeGreaterThan(0.8);
  }
  expect(await evolve(level, [0, 1])).toBe('won');
});

test('one too many on the right, and the bowl tips over', async () => {
  const level = await openLevel('630_15');
  // The right gets 4 + 1 = 5 and the left 3, which uses up all eight with the right two ahead.
  await share(level, [...RIGHT, 'egg', ...LEFT.slice(1)]);
  expect(await evolve(level, [1, 0])).toBe('lost');
});

test('each thing gets one before any gets a second, and none a third', async () => {
  const level = await openLevel('630_15');
  expect(await share(level, ['leftPet'])).toBe(7);
  expect(await share(level, ['leftPet'], 1)).toBe(7);
  const { node: hand, to } = level.at('guidehand').the(GuideHand);
  expect(hand.active && to?.lineage.some(({ name }) => LEFT.includes(name) && name !== 'leftPet')).toBe(true);
  // Starts at 1 again, because the refused drag left `bamboo1` in the basket. Bamboos 1 to 4 go
  // now, and 7 - 4 = 3 stay.
  expect(await share(level, ['leftSeat', 'leftWater', 'zongzi', 'leftPet'], 1)).toBe(3);
  expect(await share(level, ['leftPet'], 5)).toBe(3);
  expect(await share(level, ['master'], 5)).toBe(3);
});

test('a bamboo is for what the finger is on, though it is taken by the basket', async () => {
  const level = await openLevel('630_15');
  await level.drag('basketFront', 'leftPet');
  expect(level.at('leftPet').the(LevelTargetItem).statelv).toBe(1);
});

test('the empty middle of the basket still gives the next one', async () => {
  const level = await openLevel('630_15');
  const { x, y } = level.place('bamboos');
  await share(level, LEFT, 2);
  // Bamboos 2 to 5, the middle four of eight, are gone by now.
  await level.drag({ x, y: y + 40 }, 'egg');
  expect(level.at('egg').the(LevelTargetItem).statelv).toBe(1);
});
