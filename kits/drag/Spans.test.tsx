/*
 * Pulls a foot away from its leg and lets it go, comparing the leg's scale and angle while it is
 * stretched and once the foot is back.
 */
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { Draggable } from './Draggable';
import { Spans } from './Spans';

class Yard extends StoryLevel {
  override play() {}
}

test('a leg follows its foot, and is as long as before when that is home again', async () => {
  const level = await openScene(
    <LevelRoot name="yard">
      <Yard />
      <node name="leg" y={100}>
        <Spans to="../foot" />
      </node>
      <node name="foot" width={80} height={80} y={-50}>
        <Draggable isCopied={false} grows={1} misses="home" />
      </node>
      <node name="ball" x={200} y={100} width={40} height={40} />
    </LevelRoot>,
    { player: 'quick' },
  );
  const leg = level.at('leg');
  const seen = () => [leg.scaleY, leg.angle].map((one) => Math.round(one * 10) / 10);
  const finger = await level.touch('foot');
  await finger.moveTo('ball', { seconds: 0.2 });
  // The ball is 200 units straight to the side of the leg: scale 2, angle 90. The foot turns with
  // it.
  expect([seen(), level.at('foot').angle]).toEqual([[2, 90], 90]);
  await finger.lift();
  await level.run({ seconds: 0.5 });
  // At home the foot is 150 units below, from y 100 to -50, which gives 1.5 and no turn.
  expect(seen()).toEqual([1.5, 0]);
});
