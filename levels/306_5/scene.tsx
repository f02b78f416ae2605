/*
 * Puts the whole level together as one tree: the hall with its cold and hot sides, the people, the
 * magnifier, the bar of finds and the pool. Parts find each other by node name: the magnifier
 * shows "view/picture/hot", and its lens shows "undressed", the root node of Undressed. Renaming
 * one of these means changing the path, too.
 */
import { Prop, Thing } from 'art/components';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { Lens } from 'kits/glass/Lens';
import { handleOf, Magnifier } from 'kits/glass/Magnifier';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_5 as LevelCtrl } from './controller';
import { Pool } from './ending';
import { Cold, Hot } from './hall';
import * as ice from './ice';
import { People, Undressed } from './people';
import { Gauge, Thermometer } from './Thermometer';

/**
 * Rim, pane and handle all take their size from this one number, so they stay matched.
 */
const LENS = 120;

/**
 * The titles and the children of FindBar go in pairs by position, ten of each, and the excuses in
 * lines.ts are numbered in the same order: the igloo is fourth in all three. The fog starts hidden
 * at the very place of the magnifier, so both have to move together.
 */
export const scene = (
  <LevelRoot name="306_lv_5">
    <LevelCtrl />
    <FindSystems />
    <Panorama w={1440}>
      <Cold />
      <Hot />
    </Panorama>
    <People />
    <Undressed />
    <Sprite name="smokeBomb" picture={ice.smokeBomb} active={false} />
    <Thing name="fog" of="smoke" x={176} y={-168} scale={0.3} active={false} />
    <Magnifier name="magnifier" width={LENS} shows="view/picture/hot" keeps={104} stops x={176} y={-168}>
      <Gauge />
      <node name="pane" width={LENS} height={LENS}>
        <Lens shows="undressed" />
      </node>
      <Thermometer {...handleOf(LENS)} angle={18} />
    </Magnifier>
    <Sprite name="news" picture={ice.newsSign} y={120} scale={0.5} active={false} />
    <FindBar inRow={5} titles={['企鹅', '雪人', '冰山', '冰屋', '冰洞', '白熊', '极光', '雪花', '负号', '招牌']}>
      <Prop of="penguin" size={52} isCentred />
      <Sprite picture={ice.snowman} scale={0.2} y={-26} />
      <Sprite picture={ice.iceberg} scale={0.19} y={-24} />
      <Sprite picture={ice.igloo} scale={0.2} y={-22} />
      <Sprite picture={ice.iceHole} scale={0.22} />
      <Prop of="polar-bear" size={50} isCentred />
      <Sprite picture={ice.aurora} scale={0.16} />
      <Prop of="snowflake" size={48} isCentred />
      <Sprite picture={ice.minus} scale={0.9} />
      <Sprite picture={ice.poleSign} scale={0.18} />
    </FindBar>
    <Pool />
  </LevelRoot>
);
