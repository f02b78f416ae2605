import { Prop, Room, Thing } from 'art/components';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Draggable } from './Draggable';
import { LevelTargetItem } from './LevelTargetItem';
import { TokenStack } from './TokenStack';

/** The teddy can be dropped on the sofa, the cactus can't; each coin buys something new. */
export const scene = (
  <LevelRoot name="drag">
    <Room name="room" wall="stripes" floor="planks">
      <Thing name="1" of="sofa" look="torn" x={-150}>
        <LevelTargetItem effectType="jellyCurve" looks={['torn', 'whole']} />
      </Thing>
      <Thing name="2" of="floorLamp" look="off" x={250}>
        <LevelTargetItem effectType="fill" looks={['off', 'on']} />
      </Thing>
    </Room>
    <Prop of="teddy-bear" size={120} x={-220} y={-450}>
      <Draggable onto={['room/1']} />
    </Prop>
    <Prop of="cactus" size={120} x={-60} y={-450}>
      <Draggable refusedBy={['room/1']} />
    </Prop>
    <node name="coins" x={200} y={-400}>
      <TokenStack />
      {[0, 1].map((i) => (
        <Prop name={`${i}`} of="coin" size={100} x={i * 14} y={i * 20} />
      ))}
    </node>
  </LevelRoot>
);
