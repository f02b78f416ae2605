/*
 * Builds the level's tree of nodes as one constant: the controller, the room that can be moved
 * sideways, the bar of icons, two close-ups and the ending. The names are what holds it together,
 * because the cues of the methods and gags address nodes by them, and a renamed node is lost to
 * its cues. What turns up later is already in place but inactive. The hammer on the stone rooster,
 * for example, shows "breaker" for three blows, hides it, and then brings out "hen" and "feather".
 */
import { Figure, Prop, Room, Thing } from 'art/components';
import { Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { FindBar } from 'kits/find/FindBar';
import { ANI, Icon2Scale } from 'kits/find/Icon2Scale';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_8 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Bargain } from './ending';
import { Bed, Changing, Chill, Noise, Sleepers, Treasure } from './tower';

/**
 * The icons in the bar go by position: the first seven follow the numbers of the methods, 1 for
 * the water pistol up to 7 for the gong, and the egg is the eighth. Titles and children have to
 * keep the same order. "stinky" stands exactly where "tofu" does, at -180, -420, so hiding one and
 * popping in the other looks like a change of the same dish. The four empty nodes at the end are
 * as big as the scene and shifted by its full width or height, 1080 or 900, so they border on it
 * without a gap.
 */
export const scene = (
  <LevelRoot name="306_lv_8">
    <LevelCtrl music="lv306_8_1" />
    <Icon2Scale scene="scrollNode" aniType={ANI.straight} aniOpration={{ backTime: 1, backEase: 'cubicInOut', iconShowTime: 0 }} />
    <Panorama name="scrollNode" w={1080} starts={180} isStiff>
      <Room w={1080} wall="bricks" tone="violet" floor="stone" light="morning" carpet={null} />
      <node name="sceneNode" x={180} width={1080} height={900}>
        <Sprite picture={art.windowful} x={-268} y={270} />
        <Sprite name="rose" picture={art.roses} x={-268} y={270} />
        <Thing name="aircon" of="airConditioner" x={-268} y={330} scale={0.75} />
        <Sprite name="yawn" picture={art.yawn} x={-160} y={258} active={false} />
        <Changing name="painting" x={270} y={230} of={art.painting} scale={0.8} size={[204, 256]} isCentred />
        <Thing name="lamp" of="chandelier" look="off" x={0} y={470} scale={0.7} />
        <Bed />
        <Sleepers />
        <Thing name="nightstand" of="nightstand" x={272} y={-236} scale={0.86} />
        <Prop name="phone" of="telephone" size={104} x={272} y={-128} />
        <Changing name="cock" x={-458} y={-130} of={art.cock} scale={0.9} size={[150, 220]} />
        <Prop name="breaker" of="hammer" size={120} isCentred x={-416} y={44} active={false} />
        <Thing name="hen" of="hen" look="startled" x={-458} y={-60} scale={0.8} active={false} />
        <Thing name="gong" of="gong" x={450} y={-88} scale={0.7} />
        <Sprite name="striker" picture={art.mallet} x={500} y={-40} active={false} />
        <Treasure />
        <Sprite name="socks" picture={art.sock} x={-320} y={-420} scale={0.8} />
        <Thing name="tofu" of="dish" look="tofu" x={-180} y={-420}>
          {/* Socks held right above it count. */}
          <node name="rect" y={60} width={170} height={120} />
        </Thing>
        <Prop name="pistol" of="water-pistol" size={120} x={-30} y={-424} />
        <Thing name="remote" of="remote" look="cooler" x={80} y={-430} scale={0.8} />
        <Sprite name="mallet" picture={art.mallet} x={170} y={-380} />
        <Prop name="hammer" of="hammer" size={100} x={-440} y={-430} />
        <Thing name="stinky" of="dish" look="stinkyTofu" x={-180} y={-420} active={false} />
        <Prop name="feather" of="feather" size={120} x={-458} y={-40} active={false} />
        <Noise />
        <Figure
          name="prince"
          who={art.PRINCE}
          look={{ hold: { R: art.leaflet } }}
          mood="shocked"
          x={262}
          y={126}
          scale={0.66}
          shadow={false}
          active={false}
        />
        <Sprite name="paw" picture={art.paw} y={-700} active={false} />
        <node name="above" y={900} width={1080} height={900} />
        <node name="below" y={-900} width={1080} height={900} />
        <node name="left" x={-1080} width={1080} height={900} />
        <node name="right" x={1080} width={1080} height={900} />
      </node>
    </Panorama>
    <FindBar name="iconNode" shows={1.2} titles={['水枪', '电话', '臭豆腐', '羽毛', '吊灯', '空调', '铜锣', '鸡蛋']}>
      <Prop of="water-pistol" size={52} isCentred />
      <Prop of="telephone" size={52} isCentred />
      <Thing of="dish" look="stinkyTofu" y={-14} scale={0.4} />
      <Prop of="feather" size={52} isCentred />
      <Thing of="chandelier" y={26} scale={0.32} />
      <Thing of="airConditioner" look="cool" y={6} scale={0.34} />
      <Thing of="gong" y={-28} scale={0.26} />
      <Prop of="egg" size={52} isCentred />
    </FindBar>
    <Chill />
    <CloseUp name="note" lasts={2}>
      <Sprite picture={art.note} />
    </CloseUp>
    <Bargain />
  </LevelRoot>
);
