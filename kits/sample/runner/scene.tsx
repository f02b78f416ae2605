/*
 * Puts the runner, the road and the falling things together for the controller.
 */
import { Figure, Prop } from 'art/components';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_900_1 as LevelCtrl } from './controller';

/**
 * The names carrot and chips have to match the prename entries in itemdata. The hero starts with
 * build 3.5, the last of the controller's three, which suits a counter that starts at 200.
 */
export const scene = (
  <LevelRoot name="900_lv_1" panel="651_8">
    <LevelCtrl />
    <RunnerRoad
      side="country"
      hint="按住他，左右拖"
      goal="到100"
      hero={<Figure name="hero" who="father" look={{ build: 3.5 }} view="back" move="run" scale={0.7} />}
      falling={[
        <Falling name="carrot" tone="lime">
          <Prop of="carrot" isCentred />
        </Falling>,
        <Falling name="chips" tone="red">
          <Prop of="french-fries" isCentred />
        </Falling>,
      ]}
    />
  </LevelRoot>
);
