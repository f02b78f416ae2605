/*
 * Puts the level into one tree: the controller, the road with its counter and hero, then the suit,
 * the poster, the two people of the opening and the endings. Order counts, as later nodes lie over
 * earlier ones. The suit and both endings are inactive at the start.
 */
import { Figure, Prop, Thing } from 'art/components';
import { Clothes } from 'art/components/Clothes';
import { Align, ClipPlayer, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { CounterSign } from 'kits/runner/CounterSign';
import { Falling, RunnerRoad } from 'kits/runner/RunnerRoad';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv750_6_LevelCtrl as LevelCtrl } from './controller';
import { crack, emptyPoster, playground, RIVAL, scale } from './drawings';
import { Lost, Won } from './ending';
import { Trolley } from './trolley';

/**
 * The names must match the prename of the items in weight.ts, where hlb, hc and hg take off 10 and
 * jt and hb add 10; green and red show the player which is which.
 */
const falling = [
  <Falling name="hlb" tone="green">
    <Prop of="old-key" size={92} isCentred />
  </Falling>,
  <Falling name="hc" tone="green">
    <Thing of="pliers" look="open" y={-48} scale={0.8} />
  </Falling>,
  <Falling name="hg" tone="green">
    <Prop of="carpentry-saw" size={92} isCentred />
  </Falling>,
  <Falling name="jt" tone="red">
    <Prop of="chains" size={88} isCentred />
  </Falling>,
  <Falling name="hb" tone="red">
    <Prop of="jack-o-lantern" size={88} isCentred />
  </Falling>,
];

/**
 * The poster can't be dragged at first, as its Draggable starts disabled. One target is the node
 * that Trolley calls trolley, reached through the road; the other is costume, which has a size but
 * no picture. Renaming either breaks the drop. The goal on the counter, 90, is the lowest of the
 * limits in weight.ts.
 */
export const scene = (
  <LevelRoot name="750_lv_6" panel="750_6">
    <LevelCtrl />
    <RunnerRoad
      isClear
      side="hotel"
      light="evening"
      hint="按住阿飘，左右拖"
      counter={
        <CounterSign name="weightcountui" x={-150} w={236} goal="到90">
          <Align top={206} />
        </CounterSign>
      }
      hero={<Trolley />}
      falling={falling}
    >
      <Thing name="bat" of="bat" look="runs" x={258} y={356} scale={0.7} />
    </RunnerRoad>
    <node name="clotheNode" active={false} y={960}>
      <Clothes of={{ outfit: 'romper', dyes: { main: 'pink', legs: 'pink' } }} size={260} y={-190} />
      <Clothes of={{ hat: 'rabbit' }} size={170} y={-40} />
      <Sprite picture={playground} y={80} />
      {/* Without the legs: he can be led below them. */}
      <node name="costume" y={-40} width={240} height={300} />
    </node>
    <Sprite name="paper" picture={emptyPoster} x={252} y={250} scale={0.82} width={184} height={240}>
      {/* On the suit above him it is in time, too; whoever pushes that aside doesn't mean the poster. */}
      <Draggable enabled={false} comes={false} onto={['map/role/body/trolley', 'clotheNode/costume']} hits="boxes" />
      <ClipPlayer usual="sway" auto />
    </Sprite>
    <node name="startScene">
      <node name="yl" y={-410}>
        <Sprite picture={crack} />
        <Sprite picture={scale} />
      </node>
      <Figure name="owner" who="neighbour" hold={{ R: 'loudhailer' }} x={-250} y={-330} scale={0.9} />
      <Figure name="startRole" who="heroine" view="back" look={RIVAL} x={236} y={-340} scale={0.9} />
    </node>
    <Won />
    <Lost />
  </LevelRoot>
);
