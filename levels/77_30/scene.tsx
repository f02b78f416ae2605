/*
 * Puts the level together as one tree: controller, find systems, the wide street, the bar of
 * answers and the ending. The controller's cues and answers reach the nodes by their names, so a
 * renamed node has to be renamed there as well. Siblings are listed from back to front: the gum
 * follows the teeth to hide their feet, those who have moved out stand before it, and the night
 * lies over them all.
 */
import { Prop, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { type Markup, type Picture, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LC_77_30 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Return } from './ending';
import { Evicted, Street } from './tenants';

/**
 * Three bays fill the panorama's 2160. The first and the last are spare ones, from -720 to 0 and
 * from 2160 to 2880, so that no bare edge shows beside the street.
 */
const BAYS = [-1, 0, 1, 2, 3].map((i) => i * art.BAY);
const All = ({ of }: { of: Picture }): Markup => BAYS.map((x) => <Sprite picture={of} x={x} />);

/**
 * FindSystems is told the names zi and plan, which the Panorama and the CounterPill below have to
 * bear. Titles and icons in the bar both go by spot number: the fifth of each belongs to
 * neighbour_5.
 */
export const scene = (
  <LevelRoot name="77_lv_30">
    <LevelCtrl music="lv77_30_party" />
    <FindSystems scene="zi" count="plan" {...IN_PLACE} />
    <Panorama name="zi" w={2160} starts={720} isFree>
      <node name="street" x={-360}>
        <All of={art.cave} />
        <node name="outside" x={-10} y={130} width={330} height={420}>
          <Sprite name="eye" picture={art.outside} />
          <Sprite name="closer" picture={art.closer} active={false} />
        </node>
        <Sprite name="throat" picture={art.throat} x={2240} y={60} />
        <node name="upper" x={1080} y={390} width={4400} height={170} />
        <Thing name="bat" of="bat" look="sleeps" x={640} y={330} scale={0.5} />
        <node name="uvula" x={1296} y={430} width={150} height={300} anchorY={0.9}>
          <Sprite picture={art.uvula} y={-150} />
          <Sprite name="boots" picture={art.boots} y={-226} />
        </node>
        <node name="tongue" y={-20} width={4400} height={140} anchorY={0.1}>
          <All of={art.tongue} />
        </node>
        <Street />
        <All of={art.gum} />
        <Sprite name="seed" picture={art.seed} x={1120} y={-370} />
        <Thing of="streetLamp" x={905} y={-372} scale={0.62} />
        <Thing of="streetLamp" x={1690} y={-372} scale={0.62} />
        <Thing of="streetLamp" x={210} y={-372} scale={0.62} />
        <Evicted />
        <Sprite name="night" picture={art.night} x={-360} active={false} />
      </node>
    </Panorama>
    <FindBar name="answer" titles={['蛀牙房东', '糖炒夜宵', '牙缝存款', '空牙租客', '乳牙棋牌', '嗓门保安', '牙房中介', '可乐泳池']}>
      <Prop of="tropical-drink" size={52} isCentred />
      <Prop of="shallow-pan-of-food" size={52} isCentred />
      <Prop of="coin" size={52} isCentred />
      <Prop of="potted-plant" size={52} isCentred />
      <Prop of="mahjong-red-dragon" size={52} isCentred />
      <Prop of="bell" size={52} isCentred />
      <Prop of="key" size={52} isCentred />
      <Prop of="cup-with-straw" size={52} isCentred />
    </FindBar>
    <CounterPill name="plan" icon="tooth" text="0/8" x={-262} y={446} />
    <Return />
  </LevelRoot>
);
