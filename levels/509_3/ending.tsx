import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, type Markup, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import * as art from './drawings';
import { Baby, HangingBats, Rack } from './things';

/** Three o'clock in the morning: one of them is wide awake. */
export const Sleepless = (): Markup => (
  <node name="end" active={false}>
    <Room wall="bricks" tone="violet" floor="planks" light="night" y={140} window={{ x: -120, y: 300 }} />
    <Sprite picture={art.clock} x={-306} y={272} scale={0.78} />
    <node x={112} y={490} scale={1.25}>
      <ClipPlayer usual="sway" auto />
      <HangingBats />
    </node>
    <Rack mood="sleepy" x={-276} y={-250} scale={1.1} />
    <Sprite picture={art.cradle} x={118} y={-260} scale={1.14} />
    <Baby name="sleepless" x={118} y={-232} scale={1.02} />
    <Sprite picture={art.quilt} x={118} y={-247} scale={1.14} />
    <Figure name="nurse" who="ghost" mood="fainted" pose="lie" x={-120} y={-440} scale={0.86} />
    <Thing of="fluff" look="sleeps" x={220} y={-440} scale={1.2} />
    <node name="poster" y={85} width={700} height={1050} />
    <PanelBar />
  </node>
);
