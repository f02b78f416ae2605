/*
 * Plays fingers on a 700 by 700 node to check that pace within a step, not distance, makes a
 * swipe.
 */
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { Swipes } from './Swipes';

const open = (isAcross = false): Promise<Level> =>
  openScene(
    <node name="level">
      <node name="area" width={700} height={700}>
        <Swipes isAcross={isAcross} />
      </node>
    </node>,
  );

// At sixty steps a second, 200 units in 2 seconds are about 1.7 a step, below `quick`.
test('a quick finger swipes, a slow one does not', async () => {
  const level = await open();
  const ways = new Set<string>();
  level.at('area').on('swipe', (way) => void ways.add(way));
  await level.swipe('area', 'left', { distance: 200, seconds: 2 });
  expect([...ways]).toEqual([]);
  // One thumb holds the phone.
  await level.touch('area');
  for (const way of ['left', 'up', 'right', 'down'] as const) await level.flick('area', way);
  // Unanswered, one flick can emit several swipes; the set keeps each way once.
  expect([...ways]).toEqual(['left', 'up', 'right', 'down']);
});

// The finger moves 4 and 4: 5.7 as a whole, but only 4 across, under 5.
test.each([
  ['every way', false, 1],
  ['only across', true, 0],
])('a slanting finger is as quick as its whole way; where %s counts', async (_, isAcross, swipes) => {
  const level = await open(isAcross);
  let count = 0;
  level.at('area').on('swipe', () => void count++);
  const finger = await level.touch('area');
  await finger.moveTo({ x: finger.point.x + 4, y: finger.point.y + 4 }, { seconds: 1 / 60 });
  expect(count).toBe(swipes);
});
