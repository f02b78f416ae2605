/*
 * Builds the whole level as one tree. The controller and the find systems come first, then the
 * clinic inside Panorama, the bar of things to find, and last the Sickbed, which starts inactive.
 * Names such as bill, roll and doctor identify the nodes, and FindSystems is given the name of the
 * node shown, so renaming a node means changing whatever refers to it.
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Patient, Practice, Waiting } from './clinic';
import { LevelCtrl_306_2 as LevelCtrl } from './controller';
import { Bill, basket, roll, smile } from './drawings';
import { Sickbed } from './ending';

/**
 * In FindBar the titles and the pictures both follow the numbers in FEES: the first is 呼吸 with the
 * fan, the tenth 杂音 with the duck. Moving one means moving the other.
 */
export const scene = (
  <LevelRoot name="306_lv_2">
    <LevelCtrl />
    <FindSystems scene="shown" />
    <Panorama>
      <Room wall="tiles" tone="mint" floor="tiles" floorTone="pink" light="day" y={170} carpet={null} />
      <Practice />
      <node name="roll" x={337} y={420}>
        <Sprite picture={roll} scaleX={0.76} />
      </node>
      <Bill name="bill" x={204} y={420} />
      <Waiting />
      <Figure name="granny" who="granny" look={{ hold: { R: basket } }} mood="shocked" x={-280} y={-230} scale={0.84} />
      <Figure name="doctor" who="grandpa" costume="doctor" mood="smug" facing="left" x={276} y={-222} scale={0.84} />
      <Patient />
    </Panorama>
    {/* Beside what the doctor says meanwhile. */}
    <node name="shown" x={-124} y={-50} />
    <FindBar inRow={5} titles={['呼吸', '专家', '针灸', '微笑', '病房', '秘方', '住院', '心电', '营养', '杂音']}>
      <Thing of="fan" scale={0.24} y={-28} />
      <Prop of="tropical-fish" size={52} isCentred />
      <Prop of="hedgehog" size={52} isCentred />
      <Sprite picture={smile} scale={0.5} />
      <Prop of="cat-face" size={52} isCentred />
      <Thing of="thermosFlask" scale={0.4} y={-27} />
      <Prop of="mouse-face" size={52} isCentred />
      <Prop of="alarm-clock" size={52} isCentred />
      <Prop of="poultry-leg" size={52} isCentred />
      <Thing of="rubberDuck" scale={0.5} y={-24} />
    </FindBar>
    <Sickbed />
  </LevelRoot>
);
