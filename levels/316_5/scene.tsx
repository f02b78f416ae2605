/*
 * Builds a search level in which ten clues are found in an attic view and ticked off in a bar. The
 * finding systems report to the pill named count, which starts at 0 of 10, and a bubble is tied to
 * the question. The album waits as an inactive node: in it a popup takes its panel, its veil and a
 * closing button by relative path. That button is as large as the whole album and comes before the
 * panel, so a tap beside the panel reaches it.
 */
import { Prop } from 'art/components';
import { Popup } from 'art/components/ui/Popup';
import { CounterPill } from 'art/components/ui/pills';
import { Veil } from 'art/components/ui/Veil';
import { Button, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems, IN_PLACE } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_316_5 as LevelCtrl } from './controller';
import { Jumper, Undressed } from './ending';
import { Calls } from './phone';
import { Album, Attic } from './rooms';
import * as art from './things';

/**
 * One title for each picture in the bar, in the same order: the first belongs to the spectacles,
 * the tenth to the old key. Whatever is moved in one list has to be moved in the other.
 */
const TITLES = ['眼镜', '早起', '照片', '丸子', '热茶', '尺寸', '冠军', '舞鞋', '药油', '钥匙'];

export const scene = (
  <LevelRoot name="316_lv_5">
    <LevelCtrl />
    <FindSystems count="count" {...IN_PLACE} fills="own" />
    <Panorama w={1440} isStiff>
      <Attic />
    </Panorama>
    <CounterPill name="count" icon="yarn" text="找到所有线索(0/10)" x={-168} y={446} />
    <node name="question" x={-146} y={362}>
      <BubbleAt place="question" firm />
    </node>
    <node name="album" active={false} width={720} height={2400}>
      <Popup panel="./panel" veil="./veil" closeButton="./beside" />
      <Veil name="veil" />
      <node name="beside" width={720} height={2400}>
        <Button press="stays" />
      </node>
      <node name="panel" y={40}>
        <Album />
      </node>
    </node>
    <FindBar inRow={5} titles={TITLES}>
      <Sprite picture={art.spectacles} />
      <Prop of="ticket" size={50} isCentred />
      <Sprite picture={art.photoSmall} scale={0.42} />
      <Sprite picture={art.bun} />
      <Sprite picture={art.cup} scale={0.33} y={-26} />
      <Sprite picture={art.sizes} scale={0.28} />
      <Sprite picture={art.pennant} scale={0.22} />
      <Sprite picture={art.shoes} scale={0.26} y={-8} />
      <Sprite picture={art.balm} scale={0.36} y={-26} />
      <Prop of="old-key" size={50} isCentred />
    </FindBar>
    <Calls />
    <Jumper />
    <Undressed />
  </LevelRoot>
);
