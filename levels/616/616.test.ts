/*
 * Plays level 616 from outside, by drags and taps, and checks how it ends and what he says and
 * shows on the way. The full run lives in one helper that returns the result; the other tests go
 * their own way, to try shortcuts or to stop in the middle.
 */
import { Figure } from 'art/components';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Each choice is the name of a thing in the set of its turn: [2, 6, 8, 11, 14] taps set1/2,
 * set2/6, set3/8, set4/11 and set5/14.
 */
const play = async (choices: readonly number[], player: Pace = 'usual'): Promise<unknown> => {
  const level = await openLevel('616', { player });
  // The door refuses the mirror, and the next drag must still count.
  await level.drag('jingzi', 'room/door');
  await level.drag('jingzi', 'hetong');
  for (const [k, item] of choices.entries()) await level.tap(`set${k + 1}/${item}`);
  await level.drag('huapeng', 'trunk');
  // The photo is no place for the key, so this try must leave it free for the door.
  await level.drag('yaoshi', 'photo');
  await level.drag('yaoshi', 'room/door');
  await level.until(() => level.result, { within: 30 });
  return level.result;
};

// Each losing row has one of 1, 5, 13 and 15, which no winning row has.
test.each([
  { what: 'heavy, bent and in a shirt he comes home', choices: [2, 6, 8, 11, 14], result: 'won' },
  { what: 'whatever he does to face and hair', choices: [3, 6, 9, 12, 14], result: 'won' },
  { what: 'with balloons he stays a hero', choices: [1, 6, 7, 10, 14], result: 'lost' },
  { what: 'with a straight back too', choices: [2, 5, 7, 10, 14], result: 'lost' },
  { what: 'and in a raincoat', choices: [3, 6, 7, 10, 13], result: 'lost' },
  { what: 'or in green', choices: [2, 6, 7, 10, 15], result: 'lost' },
])('$what', async ({ choices, result }) => {
  expect(await play(choices)).toBe(result);
});
// The pot is tapped here, not dragged, and a null onto means that the key is tapped as well.
test.each([
  { what: 'a tap is enough for the key', onto: null },
  { what: 'it may be dropped before the door, too', onto: 'doormat' },
])('$what', async ({ onto }) => {
  const level = await openLevel('616');
  await level.drag('jingzi', 'hetong');
  for (const [k, item] of [2, 6, 8, 11, 14].entries()) await level.tap(`set${k + 1}/${item}`);
  await level.tap('huapeng');
  await (onto ? level.drag('yaoshi', onto) : level.tap('yaoshi'));
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
test('whoever pulls at him hears again what is still wrong', async () => {
  const level = await openLevel('616');
  await level.drag('jingzi', 'hetong');
  await level.until(() => level.sees('set1'), { within: 20 });
  // Gives the wish time to be spoken to its end; otherwise the text would still be there before he
  // is pulled at.
  await level.run({ seconds: 2 });
  expect(level.texts).not.toContain('先落地！谁家爸爸会飘？');
  await level.tap('hetong');
  await level.run({ seconds: 0.5 });
  expect(level.texts).toContain('先落地！谁家爸爸会飘？');
  // Choosing hushes him, so the repeated wish has to vanish almost at once.
  await level.tap('set1/2');
  await level.run({ seconds: 0.2 });
  expect(level.texts).not.toContain('先落地！谁家爸爸会飘？');
});
test('a tap on the door frightens him only until he has changed, and then shows where the key is', async () => {
  const level = await openLevel('616');
  const knock = async () => {
    // The height is taken before the tap and compared 0.15 seconds after it, while a jump of the
    // pot is still under way.
    const { y } = level.place('huapeng');
    await level.tap('room/door');
    await level.run({ seconds: 0.15 });
    return [level.at('hetong/hero').the(Figure).face, level.place('huapeng').y > y];
  };
  await level.run({ seconds: 4 });
  expect(await knock()).toEqual(['scared', false]);
  await level.drag('jingzi', 'hetong');
  for (const [k, item] of [2, 6, 8, 11, 14].entries()) await level.tap(`set${k + 1}/${item}`);
  await level.run({ seconds: 5 });
  expect(await knock()).toEqual(['smug', true]);
});
// The choices are those of the first winning row, so only the pace differs.
test('a quick player too', async () => {
  expect(await play([2, 6, 8, 11, 14], 'quick')).toBe('won');
});
