/*
 * Plays level 516_56 through simulated touches and checks both its results and the moments around
 * fetching granny. The first tests run the whole level through pack, which swipes once for each
 * entry in steps. The later ones stop at an early moment or at the last board and measure
 * positions after set times. Those times are chosen around the controller's constants, so a change
 * to CHOOSES, ARRIVES or SWIPED may call for new numbers here.
 */
import { Drawing, middle } from 'engine';
import { seenAt } from 'kits/story/seenAt';
import { type Level, openLevel, type Target } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

/** Packs what is of use, but for one thing, and fetches granny at number one. */
const pack = async (
  level: Level,
  { mistake = -1, fetches = true, isAllWrong = false, way = ['momNode/gran', 'role'] as readonly [Target, Target] } = {},
): Promise<unknown> => {
  // Counts the sounds of both verdicts, since a wrong choice has to end a step just as a right one
  // does.
  const judged = (): number => level.sounds.filter((name) => name === 'lv306_16_2' || name === 'lv_106_err').length;
  let done = 0;
  for (const [step, { side }] of steps.entries()) {
    await level.until(() => level.sees('dropNode'), { within: 30 });
    await level.run({ seconds: 0.6 });
    // One mistake turns the side round: with mistake 6, a right side at step 6 gives false !==
    // true, so she swipes left. The default of -1 matches no step.
    const isLeft = (side === 'left') !== (isAllWrong || step === mistake);
    done = judged();
    // Granny can be fetched from the last board on, when the controller's calls() has run. The
    // drag comes before the swipe, which settles the choice.
    if (step === steps.length - 1 && fetches) await level.drag(...way);
    await level.flick('TouchNode', isLeft ? 'left' : 'right');
    // Sending 小满 to granny plays 'lv306_16_2' too, so the count may rise before anything is
    // chosen. The board has to be gone as well.
    await level.until(() => judged() > done && !level.sees('dropNode'), { within: 30 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test.each([
  ['on the back', ['momNode/gran', 'role']],
  ['to the rocket', ['momNode/gran', 'aboard']],
  ['by sending 小满 to her', [{ x: 540, y: 560 }, 'momNode']],
] as const)('with granny fetched %s there is fried rice on the moon', async (_, way) => {
  expect(await pack(await openLevel('516_56'), { way })).toBe('won');
});

// The first case packs everything right and still loses, because the controller's outcome is
// 'lost' without granny. The other two bring her along and lose by the packing.
test.each([
  ['without her there is paste', { fetches: false }],
  ['a vacuum cleaner is no air', { mistake: 6 }],
  ['nothing of this is of any use', { isAllWrong: true }],
])('%s', async (_, how) => {
  expect(await pack(await openLevel('516_56', { player: 'quick' }), how)).toBe('lost');
});

test('the floor does not hide the words that tell how to pack', async () => {
  const level = await openLevel('516_56');
  await level.until('gudiehint');
  const words = level.at('gudiehint/text');
  // Looks for the drawn node at the middle of the words; if something else covers them, its
  // lineage lacks their parent.
  const seen = seenAt(level.root, middle(words.worldBox()), (node) => node.get(Drawing) !== null);
  expect(seen?.lineage).toContain(words.parent);
});

/** On her stool; the road takes the finger there. */
const GRANNY = { x: 954, y: 400 };

// 0 is the middle lane and -180 the left one. The carrying takes 0.6 seconds, longer than SWIPED
// (0.35), so the move it caused is taken back; the quick flick counts as a swipe.
test.each([
  ['tapped', 0, (level: Level) => level.tap(GRANNY)],
  ['carried to the rocket', 0, (level: Level) => level.drag(GRANNY, { x: 540, y: 560 }, { seconds: 0.6 })],
  ['where a quick thumb begins', -180, (level: Level) => level.flick(GRANNY, 'left')],
] as const)('before number one granny is %s: 小满 stands at %i', async (_, x, touch) => {
  const level = await openLevel('516_56');
  await level.run({ seconds: 3 });
  await touch(level);
  await level.run({ seconds: 0.7 });
  expect(level.at('role').x).toBeCloseTo(x);
});

test('the last board waits as long as granny hangs on a finger', async () => {
  const level = await openLevel('516_56');
  await level.until('beam', { within: 90 });
  const finger = await level.touch('momNode/gran');
  await finger.moveTo({ x: 700, y: 500 });
  // Ten seconds outlast any wait the controller gives, so it is the lifted granny that holds the
  // board.
  await level.run({ seconds: 10 });
  expect(level.sees('dropNode')).toBe(true);
  await finger.lift();
});

test.each([
  ['taps granny', (level: Level) => level.tap('momNode/gran')],
  ['sends 小满 to her side', (level: Level) => level.flick({ x: 300, y: 300 }, 'right')],
] as const)('whoever only %s at number one is shown how she comes along, and the board waits for that', async (_, touch) => {
  const level = await openLevel('516_56');
  await level.until('beam', { within: 90 });
  await level.until(() => level.sees('dropNode'));
  await touch(level);
  await level.run({ seconds: 0.6 });
  const { y } = level.at('dropNode');
  // 0.6 + 2.7 = 3.3 seconds stay below CHOOSES (3.5). The next 1.3 make 4.6, which also covers the
  // second case, where the wait starts anew after ARRIVES: 0.5 + 3.5 = 4.
  await level.run({ seconds: 2.7 });
  expect([level.at('dropNode').y, level.sees('guidehand')]).toEqual([y, true]);
  await level.run({ seconds: 1.3 });
  expect(level.at('dropNode').y).toBeLessThan(y);
});

test.each([
  ['sends 小满 to granny', (level: Level) => level.drag({ x: 540, y: 560 }, 'momNode')],
  [
    'fetches granny while 小满 is over there',
    async (level: Level) => {
      await level.flick({ x: 300, y: 300 }, 'right');
      await level.run({ seconds: 1 });
      await level.drag('momNode/gran', 'role');
    },
  ],
] as const)('whoever %s has not sent her below the bed', async (_, fetch) => {
  const level = await openLevel('516_56');
  await level.until('beam', { within: 90 });
  await level.until(() => level.sees('dropNode'));
  await fetch(level);
  await level.run({ seconds: 0.6 });
  expect([level.sees('role/pack/mom'), level.at('role').x]).toEqual([true, 0]);
});

test('with granny on board the last board waits for a choice, and comes on with it', async () => {
  const level = await openLevel('516_56');
  await level.until('beam', { within: 90 });
  await level.until(() => level.sees('dropNode'));
  await level.drag('momNode/gran', 'role');
  const { y } = level.at('dropNode');
  // Three seconds are still within CHOOSES, so the board hangs where it was. The swipe's turn then
  // calls goOn at once instead of leaving it to the timer.
  await level.run({ seconds: 3 });
  expect(level.at('dropNode').y).toBe(y);
  await level.flick('TouchNode', 'left');
  await level.run({ seconds: 0.4 });
  expect(level.at('dropNode').y).toBeLessThan(y);
});
