/*
 * Plays level 509_15 from outside, by dragging, tapping and swiping, and then checks the result,
 * the sounds and the nodes. The first two tests go through to a win and a loss; the others stop
 * early to look at the guiding hand and the hopping hat. Each opens a level of its own, so no
 * state passes between them.
 */
import { Cover } from 'kits/find/Cover';
import { Guide } from 'kits/story/Guide';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['quick', 'slow'])('a %s player gives all the work away', async (player) => {
  const level = await openLevel('509_15', { player });
  let slip = 0;
  // The counter moves on with every call, so the slips go out in order from slip0. Six people,
  // three found behind covers and the teacher make ten, ending with slip9.
  const give = (to: string) => level.drag(`slips/slip${slip++}`, to);
  for (const who of ['octopus', 'grandpa', 'crab', 'girl', 'granny', 'dog']) await give(who);
  for (const [cover, who] of [
    ['hat', 'father/rect'],
    ['wave', 'seal'],
    ['tent', 'heroine'],
  ] as const) {
    // Whoever has been found can be given work at once.
    await level.swipe(cover, 'up', { distance: 60 });
    await give(who);
  }
  await level.tap('phone');
  await level.run({ seconds: 2.5 });
  await give('teacher');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('who hides gets nothing, she least of all, and only the clock can lose', async () => {
  const level = await openLevel('509_15');
  await level.tap('hat');
  for (const who of ['mother', 'wave', 'tent', 'father/rect', 'mother']) await level.drag('slips/slip7', who);
  await level.run({ seconds: 1 });
  expect(level.sounds.filter((sound) => sound === 'lv509_15_12')).toHaveLength(2);
  // The same slip was offered five times and must still be there: ten visible slips mean that
  // nobody took it. The two sounds counted above match the two offers to the mother.
  expect(level.at('slips').children.filter(({ active, opacity, isMade }) => active && opacity && !isMade)).toHaveLength(10);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test.each([false, true])('the hand leaves her words alone, and whoever has given a slip by then (%s)', async (isEager) => {
  const level = await openLevel('509_15');
  const guide = level.root.the(Guide);
  await level.run({ seconds: 1 });
  expect(guide.hasShown).toBe(false);
  if (isEager) await level.drag('slips/slip3', 'crab');
  await level.run({ seconds: 3 });
  expect(guide.hasShown).toBe(!isEager);
});

test('whoever reaches for the hat while it hops meets his face, and pulls it off all the same', async () => {
  const level = await openLevel('509_15', { player: 'quick' });
  const { x, y } = level.place('hat');
  // The swipe has to begin where the hat no longer is: it waits until the hat is more than 85
  // above its resting place, then starts 65 below that place.
  await level.until(() => level.place('hat').y > y + 85);
  await level.swipe({ x, y: y - 65 }, 'up', { distance: 60 });
  expect(level.at('hat').the(Cover).isOpen).toBe(true);
});
