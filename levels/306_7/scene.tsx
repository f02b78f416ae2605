/*
 * Builds the tree of one level as a single constant. The scenery and what lies about in it are
 * children of the room inside the panorama, while the bar of icons, the counter and the popups
 * stand beside it. Other files reach nodes by name: the cues in uses.ts pop 'pond' in and out, so
 * a renamed node needs its cues renamed too. Several sprites start inactive and stay unseen until
 * something switches them on.
 */
import { Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { ClipPlayer, clip, Label, Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { ANI, Icon2Scale } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Water } from 'kits/story/Water';
import { LevelCtrl_306_7 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Farewell } from './ending';
import { Cloud, Drama, Equipment, Things, Valley } from './gym';
import { Actions, Blown } from './popups';

/**
 * The keys are moments: opacity is full from 0.2 to 1.6 and back to 0 at 2, just as active goes
 * off. The rain starts inactive, so the clip has to switch it on at 0.
 */
const falls = clip({ active: { 0: true, 2: false }, opacity: { 0: 0, 0.2: 1, 1.6: 1, 2: 0 } }, { onTop: true });
const floats = clip({ active: { 0: true, 1: false }, y: { 0.5: -50 }, opacity: { 0.7: 1, 1: 0 } }, { onTop: true });
/**
 * In the order of the ten pictures in the bar, and of `no` in uses.ts, which counts from 1: the
 * onion is 6, so its title is TITLES[5]. Move one and the other two must follow.
 */
const TITLES = ['苦情剧', '大海', '呼啦圈', '跳绳', '哑铃', '洋葱', '紧身衣', '棉被', '姜茶', '晨跑'];

export const scene = (
  <LevelRoot name="306_lv_7">
    <LevelCtrl />
    <Icon2Scale scene="scrollNode" aniType={ANI.straight} aniOpration={{ backTime: 1, iconShowTime: 0 }} />
    <Panorama name="scrollNode" w={art.WIDE} starts={180} isStiff>
      <node name="room" x={180}>
        <Valley />
        <Sprite picture={art.terrace} />
        <Sprite picture={art.beam} />
        <Equipment />
        <Water name="rain" of={art.rain} y={-90} active={false}>
          <ClipPlayer clips={{ falls }} />
        </Water>
        <Things />
        <Cloud />
        <Sprite name="pond" picture={art.pond} y={-176} active={false} />
        <Sprite name="tear" picture={art.drop} x={-30} y={66} active={false} />
        <Sprite name="coin" picture={art.coin} x={-8} y={-384} scale={0.8} active={false} />
        <Sprite name="gull" picture={art.gull} x={-640} y={330} active={false} />
      </node>
    </Panorama>
    <FindBar name="iconNode" inRow={5} shows={1.2} titles={TITLES}>
      <Sprite picture={art.phone} y={-28} scale={0.3} />
      <Sprite picture={art.poster} scale={0.32} />
      <Thing of="hulaHoop" y={-26} scale={0.4} />
      <Thing of="skippingRope" y={-18} scale={0.4} />
      <Thing of="dumbbell" look="heavy" y={-14} scale={0.4} />
      <Sprite picture={art.onions} y={-26} scale={0.46} />
      <Sprite picture={art.corset} scale={0.44} />
      <Thing of="quilt" y={-14} scale={0.3} />
      <Sprite picture={art.tea} y={-20} scale={0.5} />
      <Sprite picture={art.shoe} scale={0.5} />
    </FindBar>
    <CounterPill name="titleNode" icon="droplet" text="目标剩余：100斤" y={440} />
    <Label name="loss" size={54} x={210} y={440} color={art.GREEN} outline={art.GREY} outlineWidth={6} active={false}>
      <ClipPlayer clips={{ floats }} />
    </Label>
    <Drama />
    <Actions />
    <Blown />
    <Farewell />
  </LevelRoot>
);
