/*
 * Plays the level from outside, with drags and taps on named nodes, and judges by what can be seen
 * afterwards. Each test opens a level of its own and lets three seconds pass before the first
 * touch. Time moves only when a test runs it, so each action is followed by enough seconds for its
 * scene. `couple1` coming into sight is the sign that the first bride has got past.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** The finger goes round the middle of the clock, from three to beyond five. */
const turn = async (level: Level, ...hours: readonly number[]): Promise<void> => {
  const { x, y } = level.place('watch/bg');
  // An hour is a sixth of pi, counted clockwise from the top, around a middle 60 above the place
  // of `watch/bg`. Three thus lies 180 to the right of that middle, and six 180 below it.
  const at = (hour: number) => ({ x: x + 180 * Math.sin((hour * Math.PI) / 6), y: y + 60 + 180 * Math.cos((hour * Math.PI) / 6) });
  // The last hour is where the finger lets go, and those before it are the points it passes, so
  // that it circles instead of cutting across.
  await level.drag('hour', at(hours.at(-1) ?? 3), { via: hours.slice(0, -1).map(at) });
};

test('ten brides pass a wet floor in ten ways', async () => {
  const level = await openLevel('306_37');
  await level.run({ seconds: 3 });
  // Dropped here the phone must not be used up, since it is needed again for `feet` below.
  await level.drag('phone', 'line');
  await level.run({ seconds: 1 });
  for (const [what, on] of [
    ['bone', 'dog'],
    ['bad_guy', 'wet'],
    ['phone', 'feet'],
    ['megaphone', 'hornFeet'],
    ['spray', 'head'],
    ['mop', 'head'],
    ['microphone', 'head'],
    ['balloon', 'head'],
  ] as const) {
    await level.drag(what, on);
    await level.run({ seconds: 9 });
  }
  await level.tap('clock');
  await level.run({ seconds: 0.6 });
  // Clock counts an hour only once the hand has passed it: at 5.6 it reads 5, while exactly on the
  // five it would read 4.
  await turn(level, 3.5, 4, 4.5, 5, 5.6);
  await level.run({ seconds: 9 });
  // It is of her.
  await level.drag('photo', 'feet');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('hours pass only by turning, and a closed clock can be opened again', async () => {
  const level = await openLevel('306_37');
  await level.run({ seconds: 3 });
  await level.tap('clock');
  await level.run({ seconds: 0.6 });
  // A touch without a turn is no release for Clock, so the hand stays at three, which is -90.
  for (const _ of [1, 2, 3]) await level.tap('hour');
  expect(level.at('hour').angle).toBe(-90);
  await turn(level, 3.5, 4, 4.3);
  // Let go a little past four, the hand springs back onto the hour: -129 would be read as 4 and
  // set to -120.
  expect(level.at('hour').angle).toBe(-120);
  // The figure five in the face's own coordinates, 30 degrees to the right of straight down.
  const five = level.at('face').toWorld({ x: 88, y: -152 });
  await level.tap(five);
  await level.run({ seconds: 1 });
  expect(level.sees('face')).toBe(true);
  // A tap on a figure leaves the clock open, but this one beside it closes it.
  await level.tap({ x: 60, y: 400 });
  await level.run({ seconds: 1 });
  await level.tap('clock');
  await level.run({ seconds: 0.6 });
  // Reopened, it starts from three again and has forgotten the four.
  expect(level.at('hour').angle).toBe(-90);
  // Straight to the figure, and no further.
  await level.drag('hour', five);
  await level.run({ seconds: 9 });
  expect(level.sees('couple1')).toBe(true);
});

test('whoever turns the long hand to the five turns the clock, too', async () => {
  const level = await openLevel('306_37');
  await level.run({ seconds: 3 });
  await level.tap('clock');
  await level.run({ seconds: 0.6 });
  const on = (x: number, y: number) => level.at('face').toWorld({ x, y });
  // The long hand starts at the top and is led round the right side, because Clock turns it by the
  // side of the pivot on which the finger moves.
  await level.drag(on(0, 130), on(88, -152), { via: [on(120, 60), on(140, -40)] });
  await level.run({ seconds: 9 });
  expect(level.sees('couple1')).toBe(true);
});

test('order must be: a gift for somebody further back comes home', async () => {
  const level = await openLevel('306_37');
  await level.run({ seconds: 3 });
  await level.drag('mop', 'line');
  await level.run({ seconds: 2 });
  // The mop is back in sight and nobody has passed.
  expect([level.sees('mop'), level.sees('couple1')]).toEqual([true, false]);
  // A tap on his boots finds him as well.
  await level.tap('bad_guy');
  await level.run({ seconds: 9 });
  expect([level.sees('bad_guy'), level.sees('couple1')]).toEqual([false, true]);
});

test.each([
  ['spray', 'wet', true],
  ['balloon', 'aunt', true],
  ['mop', 'line', true],
  ['phone', 'line', false],
])('the head of the queue jumps for what is hers: %s to %s', async (what, on, isHers) => {
  const level = await openLevel('306_37');
  await level.run({ seconds: 3 });
  // Her height at rest, taken before the drag so that the jump has something to be measured
  // against.
  const { y } = level.at('bride');
  await level.drag(what, on);
  let hasJumped = false;
  // Looks every tenth of a second for 1.5 seconds and remembers any rise above 10, since she may
  // have landed again by the end.
  for (let i = 0; i < 15; i++) {
    await level.run({ seconds: 0.1 });
    hasJumped ||= level.at('bride').y > y + 10;
  }
  expect(hasJumped).toBe(isHers);
});

test('a tap on the dream leaves no finger on the floor, and a pull from it to the bone has that brought', async () => {
  const level = await openLevel('306_37');
  await level.run({ seconds: 3 });
  await level.tap(level.place('dream'));
  await level.run({ seconds: 0.3 });
  expect(level.sees('thumb')).toBe(false);
  // The pull goes from the wish to the thing, the reverse of a usual drag, and must serve the
  // first bride just the same.
  await level.drag(level.place('dream'), 'bone');
  await level.run({ seconds: 9 });
  expect(level.sees('couple1')).toBe(true);
});
