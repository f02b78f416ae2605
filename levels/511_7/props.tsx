import { Prop, Thing } from 'art/components';
import type { Markup } from 'engine';
import { Draggable } from 'kits/drag/Draggable';

/** Every touch clicks anyway. */
const Takes = (): Markup => <Draggable liftSound="" hitSound="lv306_16_2" />;

/** Ten things that somebody has lost, each named by its number. */
export const LostProperty = (): Markup => (
  <node name="items">
    <Prop name="1" of="cloud" size={82} x={38} y={-326}>
      <Takes />
    </Prop>
    <Prop name="2" of="camera-with-flash" size={74} x={122} y={-330}>
      <Takes />
    </Prop>
    <Prop name="3" of="potted-plant" size={80} x={206} y={-330}>
      <Takes />
    </Prop>
    <Thing name="4" of="streetBin" scale={0.58} x={290} y={-328}>
      <Takes />
    </Thing>
    <Thing name="5" of="pipe" scale={0.56} x={38} y={-428}>
      <Takes />
    </Thing>
    <Prop name="6" of="flying-saucer" size={84} x={122} y={-430}>
      <Takes />
    </Prop>
    <Thing name="7" of="cape" scale={0.4} x={206} y={-346}>
      <Takes />
    </Thing>
    <Thing name="8" of="homework" look="done" scale={0.66} x={290} y={-428}>
      <Takes />
    </Thing>
    <Prop name="9" of="telephone" size={76} x={38} y={-530}>
      <Takes />
    </Prop>
    <Thing name="10" of="pocketWatch" look="open" scale={0.42} x={122} y={-444}>
      <Takes />
    </Thing>
  </node>
);
