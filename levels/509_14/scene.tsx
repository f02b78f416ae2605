/*
 * Lays out the garden as one tree, with the controller, the things to drag and the hidden ending
 * in it. Names are what holds it together: the controller and the reactions look nodes up by them,
 * and the onto and refusedBy lists use them as paths, so 'box/shut' gets the answer filed under
 * shut. The packet stays inactive until the key has opened the box, and the end until the
 * controller asks for its poster.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit } from 'kits/drag/hits';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { PanelBar } from 'panel/TimeHintPanel';
import { LevelCtrl_509_14 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Weekend } from './ending';
import { Bowl, Dog, Father, Kennel, Mother, Sign } from './things';

/** A touch will do, and what stands out from the dog is his too. */
const lands: Hit = (note, place, finger) => HITS.boxes(note, place) || HITS.on(note, place, finger);

/**
 * Five notes are laid but only four are active at first, so the dog's fifth wish is left to the
 * packet; after pay day there are five places to spend on. The remainders give a pile that looks
 * untidy yet is the same each time: note 1 gets x (7 % 5) * 3 - 6 = 0 and angle 5 - 3 = 2.
 */
export const scene = (
  <LevelRoot name="509_lv_14">
    <LevelCtrl music="lv509_14_home" />
    <Nature land="farm" light="morning" y={200} bare />
    <PanelBar shelf />
    <node name="notes" y={-566}>
      <TokenStack
        hits={lands}
        refusedBy={['box/shut', 'box/open', 'cat', 'boss', 'car']}
        onto={['kennel', 'hammock/father', 'mother', 'bowl', 'sign', 'dog']}
      />
      {[0, 1, 2, 3, 4].map((i) => (
        <Sprite name={`note${i}`} picture={art.note} x={((i * 7) % 5) * 3 - 6} y={i * 7} angle={((i * 5) % 7) - 3} active={i < 4}>
          <node name="rect" width={50} height={40} />
        </Sprite>
      ))}
    </node>
    <Figure name="boss" who="boss" mood="angry" pose="point" x={-132} y={130} scale={0.7} shadow={false} />
    <Thing name="car" of="car" x={-116} y={94} scale={0.94} />
    <Sprite picture={art.fence} y={50} />
    <node name="gate" x={-275} y={48}>
      <Sprite name="shut" picture={art.gateShut} />
      <Sprite name="open" picture={art.gateOpen} active={false} />
    </node>
    <Sign />
    <Thing of="tree" x={44} y={24} scale={1.2} />
    <Thing of="tree" tone="lime" x={350} y={20} scale={1.24} />
    <Father />
    <Kennel />
    <Dog />
    <node name="box" x={-276} y={-452}>
      <Sprite name="shut" picture={art.boxShut} />
      <Sprite name="open" picture={art.boxOpen} active={false} />
      {/* With the cat on it. */}
      <node name="rect" y={88} width={180} height={204} />
    </node>
    <Thing name="cat" of="cat" look="sleeps" x={-276} y={-362} scale={0.8} />
    <Prop name="packet" of="red-envelope" size={84} x={-276} y={-404} active={false}>
      <Draggable onto={['dog']} refusedBy={['mother', 'hammock/father']} />
    </Prop>
    <Bowl />
    <Mother />
    <Sprite name="key" picture={art.key} x={318} y={112}>
      <ClipPlayer usual="sway" auto />
      <Draggable onto={['box']} refusedBy={['dog', 'boss', 'car']} />
    </Sprite>
    <Weekend />
  </LevelRoot>
);
