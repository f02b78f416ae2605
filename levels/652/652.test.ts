/*
 * Plays level 652 with simulated fingers and checks its results and its hints. `dress` goes
 * through all the steps and returns the result, with `slips` naming the steps to be played
 * differently; the later tests stop at one moment and look at the figure, the hand or the sign.
 * Each wait has a limit, so a level that hangs fails the test.
 */
import { Figure } from 'art/components';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { clues } from './lines';
import { steps } from './steps';

const LAST = steps.length - 1;
type Way = 'right' | 'wrong' | 'up' | 'held up' | 'held halfway' | 'hook down' | 'none';

/** Holds her below one thing after the other; where it is put down at the right place, the finger needs not move. */
const dress = async (level: Level, slips: Readonly<Record<number, Way>> = {}): Promise<unknown> => {
  for (const [i, { side }] of steps.entries()) {
    await level.until(() => level.sees('dropNode'), { within: 20 });
    // Without slips each thing is taken at its right side and the last question is answered by a
    // flick up, which wins.
    const way = slips[i] ?? (i === LAST ? 'up' : 'right');
    if (way === 'none') {
      // Waits for this pair to leave, or the next round would find the same one still hanging
      // there.
      await level.until(() => !level.sees('dropNode'), { within: 20 });
      continue;
    }
    if (way === 'hook down') {
      await level.drag('hook/eye', 'hero');
      continue;
    }
    const { x, y } = level.at('floor').toWorld({ x: 0, y: 0 });
    // Two comparisons in one: for side `left`, `right` gives true === true and x - 250, `wrong`
    // gives x + 250; for side `right` it is the other way round.
    const below = { x: (side === 'left') === (way === 'right') ? x - 250 : x + 250, y };
    const isUp = way === 'up' || way === 'held up' || way === 'held halfway';
    // Odd steps start in the middle and drag her over, even ones touch down at the side at once,
    // so both ways of steering are tried.
    const finger = await level.touch(isUp || i % 2 ? { x, y } : below);
    // The quickest of flicks.
    if (way === 'up') await finger.moveTo({ x, y: y + 200 }, { seconds: 0.001 });
    else if (way === 'held up') await finger.moveTo(level.at('hook').toWorld());
    else if (way === 'held halfway') await finger.moveTo({ x, y: y + 200 });
    else if (i % 2) await finger.moveTo(below);
    // Lifting sets her back to the middle, which counts as no choice, so the finger stays until
    // the pair has gone. Only the flick is let go at once.
    if (way !== 'up') await level.until(() => !level.sees('dropNode'), { within: 20 });
    await finger.lift();
  }
  // A thumb that goes on flicking changes nothing any more.
  const low = level.place('floor');
  for (let i = 0; i < 12 && !level.result; i++) await level.swipe(low, 'up', { distance: 200 });
  await level.until(() => level.result, { within: 30 });
  return level.result;
};

// Each way reaches the jump by another path in the controller: letting go after a rise, touching
// the hook's height, resting halfway until the trees are down, or dragging the hook onto her.
test.each(['up', 'held up', 'held halfway', 'hook down'] as const)(
  'whoever is well prepared and wants no tree hangs above them all: %s',
  async (way) => {
    expect(await dress(await openLevel('652'), { [LAST]: way })).toBe('won');
  },
);

// In the first case she does jump at the end, but the earlier mistakes still lose. In the third a
// single slip, at the last step, is enough.
test.each([
  ['all that is silly is remembered', steps.map((_, i) => (i < LAST ? 'wrong' : 'up'))],
  ['nothing at all', steps.map(() => 'none' as const)],
  ['even the big tree is only a tree', { [LAST]: 'right' }],
] as const)('%s', async (_, slips) => {
  expect(await dress(await openLevel('652', { player: 'quick' }), slips)).toBe('lost');
});

// `guest0` pops in as part of the first step's changes, so the finger lifts after the choice has
// counted.
test('whoever lets go of her as soon as she is given the comb has given her the comb', async () => {
  const level = await openLevel('652');
  await level.until(() => level.sees('dropNode'), { within: 20 });
  const { x, y } = level.at('floor').toWorld({ x: 0, y: 0 });
  const finger = await level.touch({ x: x + 250, y });
  await level.until(() => level.sees('guest0'), { within: 20 });
  await finger.lift();
  await level.run({ seconds: 1 });
  expect(level.at('hero').the(Figure).look).toMatchObject({ hair: 'ponytail' });
});

test.each([
  ['at the next question, no hand leads her there again', true],
  ['too soon, a hand shows that it has to hold her', false],
])('whoever lets go of her %s', async (_, isServed) => {
  const level = await openLevel('652');
  await level.until(() => level.sees('dropNode'), { within: 20 });
  const { x, y } = level.at('floor').toWorld({ x: 0, y: 0 });
  const finger = await level.touch({ x: x + 250, y });
  // For the case that is too soon the condition holds at once, so she is let go while the first
  // pair is still on its way.
  await level.until(() => !isServed || level.texts.includes(clues[1] ?? ''), { within: 20 });
  await level.run({ seconds: 0.5 });
  await finger.lift();
  await level.run({ seconds: 0.5 });
  expect(level.sees('guidehand')).toBe(!isServed);
});

test('below a tree she looks as if she wanted another part', async () => {
  const level = await openLevel('652');
  await level.until(() => level.sees('sign'), { within: 90 });
  const { x, y } = level.at('floor').toWorld({ x: 0, y: 0 });
  // The finger is never lifted, because she only sulks while she is held to one side.
  await level.touch({ x: x - 250, y });
  await level.until(() => level.at('hero').the(Figure).feeling === 'sad', { within: 3 });
});

test('whoever flicks her up before the trees have come needn’t do it again', async () => {
  const level = await openLevel('652');
  await level.until(() => level.texts.includes(clues[LAST] ?? ''), { within: 90 });
  await level.swipe(level.place('floor'), 'up', { distance: 200 });
  // Proves that the flick came before the trees: it is remembered for the last question and makes
  // her jump as soon as that is possible.
  expect(level.sees('sign')).toBe(false);
  await level.until(() => level.at('hero').the(Figure).pose === 'hang', { within: 4 });
});
