import { Figure, Prop, Room, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { PanelBar } from 'panel/TimeHintPanel';
import { form } from './drawings';

/** Signed with a crayon, and she has packed already. */
export const Won = () => (
  <node name="won">
    <Room wall="plain" tone="sky" floor="planks" light="morning" window={{ x: -190, y: 250, view: 'city' }}>
      <Thing of="locker" x={250} />
    </Room>
    <Figure name="holidaymaker" who="heroine" look={{ hat: 'straw' }} mood="happy" pose="cheer" y={-225} />
    <Prop name="basket" of="basket" size={130} isCentred x={122} y={128} angle={168}>
      <ClipPlayer usual="tremble" auto />
    </Prop>
    <Thing of="desk" w={640} y={-330}>
      <Sprite picture={form} x={-190} y={210} />
      <Prop of="luggage" size={150} x={200} y={150} />
    </Thing>
    <node name="chair" y={-440} />
    <PanelBar />
  </node>
);

/** Rules are rules. */
export const Lost = () => (
  <node name="lost">
    <Figure name="taiyi" who="guard" hold={{ R: 'broom' }} mood="bored" x={720} y={-390} />
    <Thing name="photo" of="workPass" active={false} x={10} y={-170}>
      <ClipPlayer usual="sway" auto />
    </Thing>
  </node>
);
