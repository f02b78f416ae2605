/*
 * Puts the level together as one tree: controller, find systems, scenes, boss, arrows, close-up,
 * bar and closing picture. FindSystems is told by name which node holds the scenes, so the name
 * contents has to stay the same in both places. The boss and his toilet stand outside that node,
 * and so do the arrows: they belong to no single wall.
 */
import { Figure, Prop, Thing } from 'art/components';
import { RoundButton } from 'art/components/ui/RoundButton';
import { standingOut } from 'art/pictures';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { LevelRoot } from 'kits/story/LevelRoot';
import * as art from './cabin';
import { LevelCtrl_306_4 as LevelCtrl } from './controller';
import { Outside, TheEnd } from './queue';
import { Front, Hole, Left, Right } from './walls';

/**
 * The titles and the pictures in FindBar match by position, and both follow the number at the end
 * of each clue's name: paper_3 is the third title and the third picture. A new find has to go into
 * both lists at the same place. Ten of them at five in a row make two rows.
 */
export const scene = (
  <LevelRoot name="306_lv_4">
    <LevelCtrl />
    <FindSystems scene="contents" />
    <node name="contents">
      <Left />
      <Front />
      <Right />
      <Outside />
    </node>
    <Thing name="toilet" of="toilet" look="open" x={-206} y={-462} scale={1.4} />
    <Figure name="boss" who="boss" hold={{ R: 'mobile-phone' }} pose="sit" mood="bored" x={-206} y={-466} scale={1.05} shadow={false} />
    <RoundButton name="leftbtn" icon="back" tone="yellow" x={-312} y={-20} />
    <RoundButton name="rightbtn" icon="next" tone="yellow" x={312} y={-20} />
    <Hole />
    <FindBar inRow={5} titles={['告示', '名单', '纸架', '六号', '头发', '电话', '纸芯', '白手', '眼睛', '一块']}>
      <Sprite picture={art.rules[0] ?? null} scale={0.28} />
      <Thing of="potion" scale={0.32} y={-28} />
      <Thing of="paperHolder" look="low" scale={0.5} />
      <Thing of="ragDoll" look="eerie" scale={0.34} y={-28} />
      <Sprite picture={standingOut(art.hair)} scale={0.34} y={18} />
      <Prop of="mobile-phone" size={50} isCentred />
      <Sprite picture={art.core} scale={0.6} />
      <Thing of="spookHand" tone="white" scale={0.42} y={-26} />
      <Sprite picture={art.eyeball} scale={0.3} />
      <Thing of="coins" look="one" scale={0.56} y={-24} />
    </FindBar>
    <TheEnd />
  </LevelRoot>
);
