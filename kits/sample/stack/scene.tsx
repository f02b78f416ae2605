/*
 * Builds the room with its three places for a coin, and the stack that the coins are dragged from.
 * Sofa and lamp change their look when they are filled, and granny answers each with a line; the
 * corner swaps one prop for another instead.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { Target } from 'kits/drag/Target';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_900_1 as LevelCtrl } from './controller';
import { lines } from './lines';

/**
 * There are as many coins as places: sofa, lamp and corner. Whoever adds a place needs another
 * coin too. They lie fanned out, at -24, 0 and 24 across and -10, 0 and 10 up. The refusing place
 * is given as a path, so granny has to stay in the room under her name.
 */
export const scene = (
  <LevelRoot name="900_lv_1" panel="110_1">
    <LevelCtrl />
    <Room name="room" wall="stripes" floor="planks" light="evening">
      <Thing name="sofa" of="sofa" look="torn" x={-150}>
        <LevelTargetItem effectType="jellyCurve" looks={['torn', 'whole']} does={[{ who: 'granny', mood: 'happy', says: lines.sofa }]} />
      </Thing>
      <Thing name="lamp" of="floorLamp" look="off" x={250}>
        <LevelTargetItem effectType="fill" looks={['off', 'on']} does={[{ who: 'granny', mood: 'happy', says: lines.lamp }]} />
      </Thing>
      <Figure name="granny" who="granny" mood="sad" x={60} />
    </Room>
    <Target
      name="corner"
      x={-250}
      y={-340}
      before={<Prop of="wilted-flower" size={110} />}
      after={<Prop of="bouquet" size={140} />}
      sound="clean_over"
      says={['granny', lines.flowers]}
    />
    <node name="coins" y={-560}>
      <TokenStack refusedBy={['room/granny']} />
      {[-1, 0, 1].map((i) => (
        <Prop of="coin" size={100} x={i * 24} y={i * 10} />
      ))}
    </node>
  </LevelRoot>
);
