/*
 * Puts the level together: controller and find systems at the root, the wide room inside the
 * Panorama, and everything that must stay in view outside it. A swipe or the opening moves the
 * room, while the two figures, the bar and the counter keep their places. The ending comes last
 * and inactive, so it covers the rest once the controller calls for it.
 */
import { Figure, Prop, Room } from 'art/components';
import { CounterPill } from 'art/components/ui/pills';
import { Sprite } from 'engine';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { FloatCount } from 'kits/find/FloatCount';
import { Panorama } from 'kits/find/Panorama';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { LevelCtrl_316_2 as LevelCtrl } from './controller';
import { Treat } from './ending';
import { duckIcon } from './money';
import { things } from './room';

/** What has just been found stands beside the sum: above it, his words would hide it. */
const BESIDE = { createPos: { x: 205, y: -10 }, moveSpeed: 20, stayTime: 0.9 };

/**
 * The bar's titles and its ten pictures are matched by order alone, and both follow the numbers of
 * the finds: the fourth is 50, with the roll of paper. The titles repeat the controller's worth
 * and add up to 1288, which the counter's text and the controller's init repeat too, so a changed
 * sum must be changed in each place.
 */
export const scene = (
  <LevelRoot name="316_lv_2">
    <LevelCtrl />
    <FindSystems />
    <FloatCount count="count" aniOpration={BESIDE} />
    <Panorama w={1440}>
      <node name="home" y={50}>
        <Room
          wall={[
            { is: 'tiles', tone: 'sky', w: 724 },
            { is: 'tiles', tone: 'mint' },
          ]}
          floor="tiles"
          floorTone="sand"
          light="morning"
          w={1450}
          window={{ x: 36, y: 260, w: 110, h: 140 }}
        />
        {things}
      </node>
    </Panorama>
    <Figure name="male" who="grandpa" mood="sad" pose="shrug" light="morning" x={-262} y={-452} scale={1.05}>
      {/* Above him they would be the laundry's. */}
      <BubbleAt place="words" />
    </Figure>
    <node name="words" x={-48} y={-412} />
    <Figure name="female" who="girl" facing="left" mood="puzzled" pose="think" light="morning" x={160} y={-412} />
    <FindBar active={false} inRow={5} titles={['250', '4', '120', '50', '10', '6', '260', '200', '300', '88']}>
      <Prop of="mirror" size={52} isCentred />
      <Prop of="toothbrush" size={52} isCentred />
      <Prop of="adhesive-bandage" size={52} isCentred />
      <Prop of="roll-of-paper" size={52} isCentred />
      <Prop of="socks" size={52} isCentred />
      <Sprite picture={duckIcon} />
      <Prop of="soap" size={52} isCentred />
      <Prop of="umbrella" size={52} isCentred />
      <Prop of="red-envelope" size={52} isCentred />
      <Prop of="t-shirt" size={52} isCentred />
    </FindBar>
    <CounterPill name="count" icon="coin" text="(0/1288)" x={-84} y={-436} active={false} />
    <Treat />
  </LevelRoot>
);
