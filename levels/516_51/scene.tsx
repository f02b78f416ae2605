/*
 * Builds the level as one tree of nodes. Each hiding place in home carries a number from 1 to 10
 * as its name, and the same number of magnifiers lies in the kit, where TokenStack deals with them
 * through pointedAt. Later siblings are drawn over earlier ones, so the order of the tree is also
 * the order of depth. Bubbles, refusals and the controller find their nodes by name or path, so a
 * renamed node has to be renamed there too.
 */
import { Figure, Room, Thing } from 'art/components';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Confetti } from 'art/components/ui/Confetti';
import { Drawn } from 'art/components/ui/Drawn';
import { ClipPlayer, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv516_51_LevelCtrl as LevelCtrl } from './controller';
import { crumb, kit, kitBack, knocks, magnifier, remarks, report } from './drawings';
import { Punished } from './ending';
import { pointedAt } from './lens';
import { Book, Dog, Door, DoorWay, Feet, FloorLamp, HouseRules, LetterBox, Parents, PotPlant, Salad, Television, Window } from './things';

/** The feet of 大勇 are tried before what lies around them, and 旺财 last. */
const Itemsortdata = [8, 9, 5, 0, 1, 4, 6, 7, 3, 2];

/**
 * Itemsortdata counts from 0 while the nodes count from 1: its first entry 8 is node "9", the
 * feet, and its last entry 2 is node "3", the dog. The target node stands between kitBack and kit,
 * so that the magnifiers stick in the case instead of lying on it. They form two staggered rows: 0
 * to 4 run from x -130 to 102 at y 30, and 5 to 9 from -102 to 130 at y 0.
 */
export const scene = (
  <LevelRoot name="516_lv_51" panel="516_51" finger={{ x: 45, y: -236 }}>
    <LevelCtrl target="target" opendoorBtn="opendoorBtn" paper="paper" />
    <node name="home">
      <Room wall="wallpaper" tone="mint" floor="planks" carpet={null} light="day" />
      <Window />
      <HouseRules />
      <LetterBox />
      <Thing of="rug" tone="pink" x={-20} y={-300} w={560} h={170} />
      <Television />
      <Parents />
      <Book />
      <FloorLamp />
      <DoorWay />
      <Figure name="child" who="boy" hold={{ L: 'backpack' }} x={290} y={-124} scale={0.66} active={false}>
        <BubbleAt place="home/verdict" firm />
      </Figure>
      <Door />
      <node name="verdict" x={258} y={76} />
      {/* They sit so close that words beside one of them would be the other's. */}
      <node name="hers" x={-170} y={40} />
      <node name="his" x={48} y={46} />
      <node name="outside" x={-226} y={372} />
      <Sprite name="knocks" picture={knocks} x={306} y={196}>
        <ClipPlayer usual="tremble" auto />
      </Sprite>
      <Feet />
      <Salad />
      <PotPlant />
      <Dog />
      <Sprite name="crumb" picture={crumb} x={60} y={-420} active={false} />
    </node>
    <CaptionButton name="opendoorBtn" caption="开门" tone="green" x={290} y={-170} w={126} h={72} active={false} />
    <Sprite picture={kitBack} y={-560} />
    <node name="target" y={-588}>
      <TokenStack grows={1.3} hits={pointedAt} order={Itemsortdata} refusedBy={['home/window', 'home/seat/father', 'home/door', 'home/knocks']} />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`magnifier${i}`} picture={magnifier} x={(i % 5) * 58 - (i < 5 ? 130 : 102)} y={i < 5 ? 30 : 0} scale={0.66}>
          <node name="rect" y={92} width={40} height={40} />
        </Sprite>
      ))}
    </node>
    <Sprite picture={kit} y={-602} />
    <Sprite name="paper" picture={report} x={-140} y={359} scale={0.84} active={false}>
      <Drawn art={remarks} />
    </Sprite>
    <Punished />
    <Confetti name="party" y={60} active={false} />
  </LevelRoot>
);
