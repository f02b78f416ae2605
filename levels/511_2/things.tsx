import { Prop, Thing } from 'art/components';
import { type Markup, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import * as art from './drawings';

/** What lies about on this shore: each thing is named by its number, and any of them will do for anybody. */
export const Things = (): Markup => (
  <node name="Items">
    <Prop name="frog" of="frog" size={56} x={296} y={60} active={false} />
    <Thing name="4" of="reeds" x={290} y={50} scale={0.86} />
    <Thing name="0" of="stilts" x={308} y={-240} scale={0.62}>
      <Draggable />
    </Thing>
    <Thing name="1" of="partyBalloon" x={80} y={-170} scale={0.8}>
      <Draggable />
    </Thing>
    <Sprite name="2" picture={art.fishBucket} x={192} y={-232}>
      <Draggable />
    </Sprite>
    {/* Beside whoever sits on the bench in the end. */}
    <Thing name="3" of="toadstool" look="small" x={92} y={-506} scale={0.95}>
      <Draggable />
    </Thing>
    <Sprite name="5" picture={art.wingBucket} x={190} y={-396}>
      <Draggable />
    </Sprite>
    <Thing name="6" of="cola" look="shaken" x={298} y={-390} scale={0.9}>
      <Draggable />
    </Thing>
    <Prop name="7" of="rocket" size={104} x={186} y={-522}>
      <Draggable />
    </Prop>
  </node>
);
