import { Figure, Nature, Prop, Thing } from 'art/components';
import { Confetti } from 'art/components/ui/Confetti';
import { Worn } from 'art/components/Worn';
import { ClipPlayer, Sprite } from 'engine';
import { BubbleAt } from 'kits/story/Speech';
import { PanelBar } from 'panel/TimeHintPanel';
import { granted } from './drawings';

/** Granted with a crayon, for all of them. The boss has come along: somebody has to mind the rocket chair. */
export const Won = () => (
  <node name="won">
    <Nature land="beach" light="morning" />
    <node y={318}>
      <ClipPlayer usual="float" auto />
      <Sprite picture={granted} x={-62} />
      <Prop of="small-airplane" isCentred size={130} x={262} y={8} />
    </node>
    <Figure who="guard" look={{ outfit: 'seaside', hat: 'police', extras: ['swimRing'] }} mood="laughing" pose="cheer" x={-236} y={-216} />
    <Figure
      who="neighbour"
      look={{ outfit: 'seaside', extras: ['shades'] }}
      hold={{ L: 'tropical-drink' }}
      mood="happy"
      pose="wave"
      facing="left"
      x={226}
      y={-216}
    />
    <Figure name="holidaymaker" who="heroine" look={{ hat: 'straw' }} pose="carry" mood="happy" y={-190}>
      <Prop of="basket" size={110} isCentred y={-16}>
        <Worn on="chest" />
      </Prop>
    </Figure>
    <node name="cheers" active={false}>
      <Confetti y={200} />
    </node>
    <node name="chair" y={-440} />
    <PanelBar />
  </node>
);

/** Rules are rules. */
export const Lost = () => (
  <node name="lost">
    <Figure name="taiyi" who="guard" facing="left" hold={{ L: 'broom' }} mood="bored" x={720} y={-390}>
      <BubbleAt place="map/voice" />
      <node name="photo" active={false}>
        <Worn on="thingR" />
        <Thing of="workPass" y={-40} />
      </node>
    </Figure>
  </node>
);
