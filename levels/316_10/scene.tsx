/*
 * Lays out the whole level: the playground, the bar of finds, the six command buttons and the
 * hidden ending. The controller reaches the nodes by name, so a name changed here must change
 * there too: a tap on order2 becomes command 2, which makes the sergeant speak and the squad move.
 * What can be found carries a SpotCom and ends in the number of its find, as bush_2 and pram_1 do
 * here and the odd_ nodes do in the squad. The titles and pictures of the bar follow those same
 * numbers, from 1 to 10.
 */
import { Figure, Nature, Prop, Thing, Worn } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Mask, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { FindBar } from 'kits/find/FindBar';
import { FindSystems } from 'kits/find/FindSystems';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { Floor } from 'panel/Floor';
import { LevelCtrl_316_10 as LevelCtrl } from './controller';
import * as art from './drawings';
import { Alarm } from './ending';
import { Squad } from './recruit';
import { SERGEANT } from './squad';

/**
 * The position is the command: the third button becomes order2 and calls for DRILL[2] and the
 * third text. At 116 apart and 108 wide they leave gaps of 8.
 */
const BUTTONS = [
  { caption: '立正', icon: 'person-standing' },
  { caption: '向左转', icon: 'left-arrow' },
  { caption: '蹲下', icon: 'down-arrow' },
  { caption: '稍息', icon: 'hot-beverage' },
  { caption: '举手', icon: 'raised-hand' },
  { caption: '齐步走', icon: 'footprints' },
] as const;

/** They have the morning off, and don't turn round. */
const Mothers = () => (
  <node name="mothers" x={170} y={330} width={360} height={170} anchorY={0}>
    <Figure who="mother" view="back" x={-90} scale={0.42} />
    <Sprite picture={art.cake} y={20} scale={0.8} />
    <Figure who="heroine" view="back" x={80} scale={0.42} />
    <Figure who="teacher" view="back" x={150} scale={0.42} />
  </node>
);

/**
 * Later children cover earlier ones, so the order matters. The fence and the ground come after the
 * mothers and hide their feet, and the ending comes last, to lie over the bar and the buttons. In
 * the pram a mask cuts the baby off: he hangs at -142 inside a window that begins at 0, so just
 * his upper part looks out. The beard stands outside that window, after it, and so falls uncut
 * over the edge of the pram. In the pit the rim has to stay behind the bear and the dog in this
 * list.
 */
export const scene = (
  <LevelRoot name="316_lv_10">
    <LevelCtrl />
    <FindSystems />
    <Nature name="land" land="park" light="morning" bare />
    <node name="view">
      <Mothers />
      <Sprite picture={art.fence} y={320} />
      <Sprite picture={art.ground} y={240} />
      <Sprite name="slide" picture={art.slide} x={-190} y={222} />
      <Sprite name="nappies" picture={art.nappies} x={-310} y={236} />
      <node name="bush_2" x={80} y={238} width={190} height={170} anchorY={0.12}>
        <SpotCom />
        <Thing name="bush" of="bushCostume" y={10} />
        <Sprite picture={art.slipper} x={-44} y={-8} scale={1.2} />
        <Sprite picture={art.slipper} x={52} y={-12} scale={1.2} />
      </node>
      <node name="pram_1" x={260} y={206} width={180} height={186} anchorX={0.44} anchorY={0.07}>
        <SpotCom />
        <Thing of="pram" scale={1.25} />
        <node x={6} y={94} width={170} height={150} anchorY={0}>
          <Mask />
          <Figure name="baby" who="grandpa" mood="asleep" y={-142} scale={0.66} shadow={false} listens={false}>
            <Sprite picture={art.bonnet} y={60}>
              <Worn on="fringe" />
            </Sprite>
          </Figure>
        </node>
        <Sprite picture={art.beard} x={6} y={96} scale={0.7} />
      </node>
      <node name="stand" x={-84} y={186}>
        <Thing of="toyBox" scale={1.2} />
        <node name="shout" x={-176} y={90} />
        <Figure name="sergeant" who="boy" costume="romper" look={SERGEANT} mood="angry" hold={{ R: 'loudhailer' }} y={74} scale={0.96}>
          <BubbleAt place="../shout" firm />
        </Figure>
      </node>
      <Squad />
      <node name="pit" x={-180} y={-334} width={330} height={80}>
        <Sprite picture={art.pit} />
        <Prop name="dug" of="teddy-bear" size={60} x={92} y={2} />
        <Thing name="dog" of="dog" look="sits" scale={0.72} x={-60} y={-12} />
        <Sprite picture={art.rim} />
      </node>
    </node>
    <FindBar inRow={5} titles={['假宝宝', '逃兵', '骑兵', '转晕了', '投降了', '自拍的', '憋不住', '蹲不下', '真睡了', '带椅子']}>
      <Thing of="pram" scale={0.38} y={-26} />
      <Thing of="bushCostume" scale={0.34} y={-22} />
      <Thing of="rockingHorse" scale={0.42} y={-27} />
      <Thing of="dizzy" scale={0.4} />
      <Sprite picture={art.flag} x={-20} y={-30} scale={0.3} />
      <Sprite picture={art.stick} x={-10} y={-30} scale={0.34} />
      <Sprite picture={art.roll} scale={0.4} x={-9} y={12} />
      <Prop of="person-zombie" size={54} isCentred />
      <Prop of="zzz" size={50} isCentred />
      <Thing of="officeChair" look="boss" scale={0.36} y={-28} />
    </FindBar>
    <node name="orders" y={-416}>
      <Floor top={-358} />
      {BUTTONS.map((button, k) => (
        <CaptionButton name={`order${k}`} {...button} tall tone="blue" x={-290 + k * 116} w={108} h={100} />
      ))}
    </node>
    <Alarm />
  </LevelRoot>
);
