import { Prop, Room } from 'art/components';
import { PageView } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LoopPage } from './LoopPage';

/** A table with four suppers, which turns for ever. */
export const scene = (
  <LevelRoot name="carousel">
    <Room name="room" wall="tiles" floor="planks" />
    <node name="suppers" width={720} height={900}>
      <PageView content="./pages" />
      <LoopPage />
      <node name="pages">
        {(['steaming-bowl', 'pizza', 'hamburger', 'broccoli'] as const).map((of) => (
          <node name={of} width={720} height={900}>
            <Prop of={of} size={420} y={-290} />
          </node>
        ))}
      </node>
    </node>
  </LevelRoot>
);
