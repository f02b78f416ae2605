/*
 * Lays out the whole level and gives its nodes the names by which the controller, the trials and
 * the reactions find them. Siblings are painted in order, so a place in the list is also a depth:
 * the shy tail comes before the log and can hide behind it, and the real father comes before the
 * bank. The things on the cloth can be dragged to the two Fathers, whose guises then change. What
 * a trial shows, such as shadows, legs or paper, waits here inactive until it is called.
 */
import { Figure, Nature, Prop, Thing } from 'art/components';
import { ClipPlayer, Label, ProgressBar, Sprite } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Accusation, Verdicts } from 'kits/suspects/parts';
import { lv516_48_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Arrivals, Company, Husband, RealFather, Smog } from './ending';
import { Father } from './father';

/**
 * Spread into the five Draggables, so they are turned away by the same nodes. These names need a
 * matching key in refusals.
 */
const REFUSED = { refusedBy: ['fire', 'girl', 'log'] };

/**
 * Some pairs must stay aligned. The bar lies on the sign at the same origin, and the ringing phone
 * on the silent one. The Fathers start inactive at x -178 and 178, where Arrivals already stand
 * with the same height and scale, so the change does not show. Names such as drumstick, exam and
 * torch are what the trials list under drops, and stool is tapped as a whole.
 */
export const scene = (
  <LevelRoot name="516_lv_48" panel="516_48">
    <LevelCtrl music="lv516_48_bgm" left="left" right="right" btns="btns" prison="prison" ProgressBar="sign" />
    <Nature name="wood" land="forest" light="night" bare>
      <Thing of="pine" x={-310} y={60} scale={1.5} />
      <Thing of="pine" x={-170} y={80} scale={1.15} />
      <Thing of="pine" x={-40} y={90} scale={0.95} />
      <Thing of="pine" x={310} y={70} scale={1.35} />
    </Nature>
    <Sprite name="shyTail" picture={art.tail} x={40} y={20} />
    <Verdicts
      of={9}
      gap={74}
      y={216}
      right={
        <Sprite picture={art.tail} scaleX={0.82} scaleY={0.9}>
          <ClipPlayer usual="sway" auto />
        </Sprite>
      }
    />
    <RealFather />
    <Sprite picture={art.bank} y={10} />
    <Sprite name="log" picture={art.log} y={170} />
    <node name="sign" y={196}>
      <ProgressBar bar="./bar" />
      <Sprite picture={art.sign} />
      <Sprite name="bar" picture={art.signFull} kind="filled" />
      <Label name="lbl" size={36} color={0xfff7e6} outline={0x804c35} outlineWidth={5} x={-24} />
    </node>
    <Thing name="tent" of="tent" look="open" light="evening" x={0} y={-90} scale={1.5} />
    <Sprite picture={art.firelight} y={-170} />
    <node name="shadows" active={false}>
      <Sprite picture={art.shadowOfMan} x={-180} y={-60} />
      <Sprite picture={art.shadowOfFox} x={180} y={-60} />
    </node>
    <Thing name="fire" of="bonfire" shine={1} y={-190} />
    <Sprite name="flameFox" picture={art.flameFox} y={-100} active={false} />
    <Father name="left" x={-178} />
    <Father name="right" x={178} />
    <Arrivals />
    <Smog />
    <node name="legs" active={false}>
      <Sprite picture={art.closeSock} x={-74} y={-20} scale={0.84} />
      <Sprite picture={art.closeFur} x={74} y={-20} scale={0.84} />
    </node>
    <Thing name="paper" of="examPaper" look="fail" shine={1} y={-70} scale={1.5} active={false} />
    <Sprite picture={art.cloth} y={-400} />
    {/* Behind 小满, or 美玲 would stand on her head. */}
    <Husband />
    <Company />
    <Figure name="girl" who="girl" pose="kneel" mood="puzzled" light="evening" y={-424} scale={0.72} />
    <Prop name="backpack" of="backpack" size={210} x={-236} y={-700} />
    <Sprite name="drumstick" picture={art.drumstick} x={-292} y={-400}>
      <Draggable {...REFUSED} />
    </Sprite>
    <Thing name="exam" of="examPaper" look="fail" shine={1} x={-196} y={-440} scale={0.72}>
      <Draggable {...REFUSED} />
    </Thing>
    <Sprite name="radio" picture={art.radio} x={-100} y={-400}>
      <Draggable {...REFUSED} />
    </Sprite>
    <Thing name="torch" of="torch" look="off" shine={1} x={110} y={-424} scale={0.76}>
      <Draggable {...REFUSED} />
    </Thing>
    <Sprite name="map" picture={art.map} x={214} y={-404}>
      <Draggable {...REFUSED} />
    </Sprite>
    <node name="stool" x={308} y={-346}>
      <Sprite picture={art.stool} y={-52} />
      <Sprite name="phone" picture={art.phone} />
      <Sprite name="ringing" picture={art.ringing} active={false} />
    </node>
    <Accusation caption="假爸爸！" x={178} y={-235} />
  </LevelRoot>
);
