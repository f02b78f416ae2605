/*
 * Plays the level by real gestures, dragging props to the ladies or the guard and waiting until
 * the ladies turn up as guests. It covers wins in two orders, a loss, and what happens when
 * something or somebody is brought to the wrong one.
 */
import { Figure } from 'art/components';
import { Draggable } from 'kits/drag/Draggable';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const PROPS = ['card_1', 'garlic_2', 'helmet_3', 'dino_4', 'poster_5', 'rock_6', 'pistol_7', 'wig_8', 'phone_9', 'milk_10'];
/**
 * These are for the guard himself; bring() takes the others to the lady whose turn it is.
 */
const HIS = ['poster_5', 'wig_8', 'milk_10'];

/**
 * The number is the lady's place in the queue, not the prop's: in reversed order milk_10 comes
 * with 0 and lets guest0 in.
 */
const bring = async (level: Level, prop: string, no: number): Promise<void> => {
  await level.drag(prop, HIS.includes(prop) ? 'security' : `lady${no}`);
  await level.until(() => level.sees(`guest${no}`), { within: 20 });
};

test.each<Pace>(['quick', 'slow'])('a %s player gets ten ladies past the guard', async (player) => {
  const level = await openLevel('316_15', { player });
  for (const [i, prop] of PROPS.entries()) await bring(level, prop, i);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('the props come in any order', async () => {
  const level = await openLevel('316_15');
  for (const [i, prop] of [...PROPS].reverse().entries()) await bring(level, prop, i);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('what comes while the guard is busy gets there when he is free, and the wrong ones give it back', async () => {
  const level = await openLevel('316_15');
  await level.drag('rock_6', 'lady0');
  const finger = await level.touch(level.place('garlic_2'));
  await finger.moveTo('lady1');
  // Merely reaching her must not take the garlic off the finger; it is handed over when the finger
  // lifts.
  expect(level.at('garlic_2').the(Draggable).isLifted).toBe(true);
  await finger.lift();
  await level.until('tips');
  await level.until('guest1', { within: 20 });
  await level.run({ seconds: 3 });
  expect(level.sees('tips')).toBe(false);
  // Two ladies are in by now, so lady2 is next. Each of these is misplaced: card_1 is not for the
  // guard, milk_10 is, and lady4 is not yet at the front.
  for (const [prop, to] of [
    ['card_1', 'security'],
    ['milk_10', 'lady2'],
    ['card_1', 'lady4'],
  ] as const) {
    await level.drag(prop, to);
    await level.run({ seconds: 2 });
  }
  expect(PROPS.filter((prop) => !level.sees(prop))).toEqual(['garlic_2', 'rock_6']);
  // Nobody does anything more, so the level has to end by itself, and as a loss.
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test('whoever brings a lady what is meant for the guard sees that he would love it', async () => {
  const level = await openLevel('316_15');
  await level.drag('wig_8', 'lady0');
  await level.run({ seconds: 0.8 });
  expect(level.at('security').the(Figure).feeling).toBe('love');
});

test('whoever pulls a lady to the guard sees him strike her out, and she takes what helps her', async () => {
  const level = await openLevel('316_15');
  await level.run({ seconds: 3 });
  await level.drag(level.place('lady0'), 'security');
  await level.run({ seconds: 0.5 });
  expect(level.at('security').the(Figure).mood).toBe('furious');
  await level.run({ seconds: 2 });
  // The other way round from bring(): here the lady is dragged to the prop, and it has to count
  // just the same.
  await level.drag(level.place('lady0'), 'card_1');
  await level.until('guest0', { within: 20 });
});
