/*
 * Plays the level through drags and taps on named nodes, then looks at who is left in the queue,
 * what is seen or said, and how it ends. Each test opens a level of its own, and all but the last
 * let it run for 2 seconds before touching anything. The helper `send` brings one person over by a
 * numbered means, asking `foremost` who is next. Times are part of the tests: a long run lets a
 * crossing finish, a short one catches it halfway.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { cry } from './lines';

/** Where each thing belongs. */
const PLACES: Readonly<Record<number, string>> = { 5: 'light', 7: 'openSky' };
/** What whoever is foremost is brought to: number 3 is the swing, and neither rocket nor costume need be brought to him. */
const RIDES: Readonly<Record<number, string>> = { 2: 'prop2', 3: 'swing', 8: 'prop8' };
/**
 * The head of the queue is its last child. Ask again before each drag, for those who have crossed
 * are no longer among the children.
 */
const foremost = (level: Level) => level.at('behind/oldGrannyNode').children.at(-1) ?? 'nobody';
/**
 * Either the person goes to the thing or the thing to its place: 3 drags the foremost to `swing`,
 * 5 drags `prop5` to `light`, and 6, being in neither table, drags `prop6` to `first`.
 */
const send = async (level: Level, id: number) => {
  const ride = RIDES[id];
  if (ride) await level.drag(foremost(level), ride);
  else await level.drag(`prop${id}`, PLACES[id] ?? 'first');
  // Long enough for one crossing to end, so that the next call finds a new head.
  await level.run({ seconds: 13 });
};

test('eight people cross one road in eight ways', async () => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8]) await send(level, id);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('in front of a red light cars queue, and nobody is run over for good', async () => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  // Both are looked up while still queueing, so the same nodes can be read after the father has
  // left.
  const [father, boss] = ['father', 'boss'].map((name) => level.at(`behind/oldGrannyNode/${name}`));
  await level.drag('behind/oldGrannyNode/father', 'road');
  await level.run({ seconds: 4 });
  // He lies flattened, at 0.64 of his height, but at the head's place, from which the next step
  // sends him over.
  expect([father?.x, father?.at('body').scaleY]).toEqual([-120, 0.64]);
  await send(level, 3);
  // The swing has been used by now: the boss stays in sight and at -120, the place the father had.
  await level.drag('behind/oldGrannyNode/boss', 'swing');
  await level.run({ seconds: 3 });
  expect([father?.active, boss?.active, boss?.x]).toEqual([false, true, -120]);
  await level.drag('prop5', 'light');
  await level.run({ seconds: 5 });
  // Leaves out inactive cars and rounds to tens, so 163 counts as 160 and small differences in
  // braking don't matter.
  const standing = (side: string) => level.at(`car_${side}`).children.flatMap(({ active, x }) => (active ? Math.round(x / 10) * 10 : []));
  expect([standing('left')[0], standing('right')[0]]).toEqual([160, -180]);
});

test.each(['ground', 'road'])('a spade may dig up the %s too', async (place) => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  await level.drag('prop4', place);
  await level.run({ seconds: 2 });
  expect(level.sees('hole_1')).toBe(true);
});

test.each([0, 7])('after %i crossings, whoever is offered the cloud as a ride says that he is no immortal', async (crossings) => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  // Number 7 is left out because the cloud is needed for the drag below. With 0 the slice is
  // empty; with 7 one of the eight is still waiting.
  for (const id of [1, 2, 3, 4, 5, 6, 8].slice(0, crossings)) await send(level, id);
  await level.drag('prop7', foremost(level));
  await level.run({ seconds: 0.5 });
  // The father's words are expected in both runs, though after seven crossings somebody else is in
  // front.
  expect(level.texts).toContain(cry('cloud', 'father').text);
});

test('whoever taps the foremost sees what could bring him over', async () => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  await level.tap(foremost(level));
  await level.until(() => level.sees('prop4/glint'), { within: 0.5 });
  // Checked at the same moment, without more waiting: the hint also covers a thing that belongs on
  // the light and not on the person.
  expect(level.sees('prop5/glint')).toBe(true);
});

test('whoever pulls the swing by its rope to the foremost has him on it', async () => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  await level.drag('rope', foremost(level));
  await level.run({ seconds: 10 });
  // One of eight has gone.
  expect(level.at('behind/oldGrannyNode').children.length).toBe(7);
});

test.each([1, 4])('while number %i still brings one over, the next one in sight can be put on the swing', async (id) => {
  const level = await openLevel('222_1');
  await level.run({ seconds: 2 });
  // Places are read before anything moves, as the father is about to leave his.
  const [head, swing] = ['behind/oldGrannyNode/father', 'swing'].map((one) => level.place(one));
  await level.drag(`prop${id}`, 'first');
  await level.run({ seconds: 4.5 });
  // Aims at a point 30 to the left of where the father stood, to take hold of whoever is next and
  // not of him.
  await level.drag({ x: (head?.x ?? 0) - 30, y: head?.y ?? 0 }, swing ?? 'swing');
  await level.run({ seconds: 14 });
  // Both crossings must count: eight less two.
  expect(level.at('behind/oldGrannyNode').children.length).toBe(6);
});

test('whoever waits for green runs out of time', async () => {
  const level = await openLevel('222_1');
  // Nothing is dragged, so the level's own clock has to end it within 310 seconds.
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});
