/*
 * Ages a target with a clock in each way that `AGES` knows, and checks that only the new look
 * remains, at full size and opacity.
 */
import { Target } from 'kits/drag/Target';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { AGES } from './ages';
import { Clocks } from './Clocks';

class Farm extends StoryLevel {
  override play() {}
}

test.each(Object.keys(AGES) as (keyof typeof AGES)[])('whatever %s is whole in the end, and nothing is left of what it was', async (way) => {
  // `sprouts` pops in the children of the new look one by one, so it needs at least one.
  const part = <node name="part" width={60} height={60} />;
  const level = await openScene(
    <LevelRoot name="farm">
      <Farm />
      <Target name="seed" x={200} before={<node width={60} height={60} />} after={part} spot={[0, 0, 80, 80]} how={AGES[way]} />
      <Clocks y={-50} onto={['seed']} />
    </LevelRoot>,
  );
  await level.drag('clocks', 'seed');
  // Longer than the slowest clip: `melts` comes to rest at 1.1 s.
  await level.run({ seconds: 2 });
  const { scaleX, scaleY, opacity } = level.at('seed/after');
  expect([level.at('seed/before').active, level.sees('seed/after/part'), scaleX, scaleY, opacity]).toEqual([false, true, 1, 1, 255]);
});
