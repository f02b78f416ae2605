/*
 * Puts the level together as one tree: the controller and the find systems first, then two rooms
 * in a Panorama, and over them whatever belongs to neither room. The kitchen and the first bar are
 * active at the start; the bathroom, the second bar, the toast and the closing spa wait as
 * inactive nodes. The numbers at the end of the names in the rooms tie each find to its place in a
 * bar.
 */
import { Figure, Prop, Thing } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_3 as LevelCtrl } from './controller';
import { bell, bench, board, bottle, egg, footprint, hen, notice, rail, scales, steamed, string } from './drawings';
import { Spa } from './ending';
import { Bathroom, Kitchen } from './rooms';

/**
 * Titles and children of a FindBar go in pairs, in the order of the finds. The second bar starts
 * at 7, so its seventh entry, the hen, is 7 + 6 = 13 and belongs to victim_13. Moving one entry
 * means moving its title as well. The counter's 0/6 fits the six entries of the first bar. Spa
 * stands last, so that it lies over everything else.
 */
export const scene = (
  <LevelRoot name="306_lv_3">
    <LevelCtrl />
    <FindSystems />
    <Panorama>
      <Kitchen />
      <Bathroom />
    </Panorama>
    <Thing of="barrierTape" x={80} y={-436} w={620} h={46} angle={-3} />
    <Figure
      name="inspector"
      who="girl"
      costume="police"
      hold={{ R: 'magnifying-glass-tilted-left' }}
      mood="puzzled"
      pose="wave"
      shadow={false}
      x={-268}
      y={-600}
      scale={1.2}
    />
    <Sprite name="toast" picture={notice} x={40} y={-376} active={false} />
    <CounterPill name="count" x={200} y={440} text="线索:0/6" />
    <FindBar name="icon1" inRow={3} titles={['有拖鞋', '小板凳', '湿脚印', '少条毛巾', '少两片', '托管蛋']}>
      <Prop of="thong-sandal" size={52} isCentred />
      <Sprite picture={bench} scale={0.52} />
      <Sprite picture={footprint} scale={0.8} />
      <Sprite picture={rail} scale={0.2} y={10} />
      <Sprite picture={board} scale={0.44} y={-8} />
      <Sprite picture={egg} scale={0.45} />
    </FindBar>
    <FindBar name="icon2" active={false} first={7} titles={['签名', '三斤半', '松绑了', '拖鞋', '有人哼歌', '六个指甲', '受害者', '再热点']}>
      <Sprite picture={steamed} scale={0.34} />
      <Sprite picture={scales} scale={0.4} />
      <Sprite picture={string} scale={0.5} />
      <Thing of="slippers" tone="red" scale={0.5} y={-20} />
      <Prop of="radio" size={52} isCentred />
      <Sprite picture={bottle} scale={0.8} />
      <Sprite picture={hen} scale={0.2} />
      <Sprite picture={bell} scale={0.22} />
    </FindBar>
    <Spa />
  </LevelRoot>
);
