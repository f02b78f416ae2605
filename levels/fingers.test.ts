/*
 * Opens each level and touches it in many ways, to see that a mere tap drops nothing and that play
 * goes on afterwards.
 */
import { openLevel } from 'testing';
import { fumble, goesOn, lift, tapDraggables } from 'testing/fumble';
import { expect, test } from 'vitest';
import { levels } from './index';

const MORE_TIME = 'Canvas/game/top/addtime';
const ids = Object.keys(levels.scenes);

test.each(ids)('%s: a tap drops nothing', async (id) => {
  const level = await openLevel(id, { player: 'quick' });
  await level.run({ seconds: 12 });
  expect(await tapDraggables(level)).toEqual([]);
});

// Each id is paired with the seeds 1 and 2, and the seed stands in the test's name, so a failing
// run can be repeated.
test.each(ids.flatMap((id) => [1, 2].map((seed) => [id, seed] as const)))(
  '%s bears any fingers, and is left with some on the glass: %i',
  async (id, seed) => {
    const level = await openLevel(id, { player: 'quick', seed });
    await lift(await fumble(level, { seed, touches: 40 }));
    // What the last one has asked for sets out.
    await level.run({ seconds: 0.1 });
    await level.until(() => goesOn(level), { within: 60 });
    expect(await tapDraggables(level)).toEqual([]);
    // Time may have run out by now; it is bought only if there is no result yet.
    if (!level.result && level.sees(MORE_TIME)) await level.tap(level.place(MORE_TIME));
    await fumble(level, { seed, touches: 1 });
  },
);
