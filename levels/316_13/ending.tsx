import { Figure, Nature, Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Taxi } from './taxi';

/** It flies, and nobody has looked at the meter. */
export const Flight = () => (
  <node name="flight" active={false}>
    <node name="poster" y={85} width={700} height={1050} />
    <Nature land="nightSky" light="night" bare />
    <Sprite picture={art.moon} x={70} y={280} />
    <Sprite picture={art.runway} y={-120} />
    <node name="climber" x={88} y={356} scale={0.78} angle={14}>
      <Sprite picture={art.aerial} x={-226} y={-150} />
      <Sprite picture={art.pants} x={-232} y={50} scale={0.9} />
      <Taxi no="2" flies fare="99999" mood="shocked" gaze={[1, 0.6]} />
    </node>
    <node name="cart" x={-190} y={-230}>
      <Thing of="trolley" look="loaded" light="evening" />
      <Thing of="dog" scale={0.8} y={166} light="evening" />
      <Prop of="top-hat" size={66} y={276} />
    </node>
    <Figure
      name="guard2"
      who="guard"
      pose="cheer"
      mood="shocked"
      hold={{ L: 'ping-pong', R: 'ping-pong' }}
      x={204}
      y={-226}
      scale={0.72}
      watches="flight/climber"
    />
    <PanelBar />
  </node>
);
