import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Swipes } from './Swipes';

test('a quick finger swipes, a slow one does not', async () => {
  const level = await openScene(
    <node name="level">
      <node name="area" width={700} height={700}>
        <Swipes />
      </node>
    </node>,
  );
  const ways = new Set<string>();
  level.at('area').on('swipe', (way) => void ways.add(way));
  await level.swipe('area', 'left', { distance: 200, seconds: 2 });
  expect([...ways]).toEqual([]);
  for (const way of ['left', 'up', 'right', 'down'] as const) await level.flick('area', way);
  expect([...ways]).toEqual(['left', 'up', 'right', 'down']);
});
