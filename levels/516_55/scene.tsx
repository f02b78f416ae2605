/*
 * Lays out the whole level under one root: the road with the waiting colleagues, the board, the
 * player's figure, the opening room and both endings. The controller gets its nodes by name, so
 * dropNode, role and end have to be called the same in its props and in the tree. Each colleague's
 * lane and distance go to onRoad for the starting place and again to OnTrack, so that both agree
 * from the start.
 */
import { Figure, OnTrack, onRoad, Prop, Road, Room, Thing } from 'art/components';
import { extra } from 'art/crowd';
import { type Markup, Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { KeptFree } from 'kits/story/Speech';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, SwipeArea } from 'kits/swap/parts';
import { lv516_55_LevelCtrl as LevelCtrl } from './controller';
import { honour, portrait, stand, web } from './drawings';
import { Buried, Respected } from './ending';
import { Mother } from './hero';

/** Those who have been waiting for theirs as well. */
const Colleagues = (): Markup =>
  (
    [
      ['jiang', 'zombie', -1.62, 1.25],
      ['anna', extra(12), 1.62, 1.6],
      ['ben', extra(27), -1.62, 2.2],
      ['cora', extra(41), 1.62, 2.8],
    ] as const
  ).map(([name, who, lane, far]) => (
    <Figure name={name} who={who} mood="sleepy" pose="slouch" {...onRoad(lane, far)}>
      <OnTrack lane={lane} far={far} again />
    </Figure>
  ));

/**
 * The board, its stand and its slots share dropNode and therefore move as one. The offers box has
 * to stay at the slots' height, 398, because it keeps that very spot free of words. The portrait's
 * box is scaled with its parent: 120 by 364 at 0.42 covers about 50 by 153 of the scene. Honour
 * starts inactive and nearly flat, while role and elder start well to the right of the middle.
 */
export const scene = (
  <LevelRoot name="516_lv_55" panel="516_55">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" />
    <Road side="office" light="morning" speed={0.45}>
      <Colleagues />
    </Road>
    <Sprite name="honour" picture={honour} y={-20} scaleY={0.01} active={false} />
    <Sprite name="portrait" picture={portrait} y={374} scale={0.42}>
      {/* On a short phone there is only room for words right beside him. */}
      <node width={120} height={364}>
        <KeptFree />
      </node>
    </Sprite>
    <SwipeArea hint="左右滑，学老板" />
    <node name="dropNode" y={-300}>
      <Board seconds={3} size={0.8} from={96} bounces />
      <Sprite picture={stand} />
      <Slots apart={154} y={398} />
      {/* What an old hand says about bosses doesn't hide the suit. */}
      <node name="offers" y={398} width={330} height={200}>
        <KeptFree />
      </node>
    </node>
    <node name="role" x={800} y={-420}>
      <LaneHero />
      <Mother />
    </node>
    <node name="startScene">
      <Room wall="plain" floor="carpet" light="morning">
        <Sprite picture={portrait} x={0} y={220} />
        <Thing of="desk" x={-190} />
        <Thing of="computer" look="work" x={-230} y={0} />
        <Prop of="potted-plant" size={190} x={306} />
      </Room>
      <Figure name="tired" who="mother" costume="blouse" mood="angry" x={-170} y={-420} />
      <Figure name="waits" who="zombie" pose="slouch" mood="sleepy" hold="hot-beverage" x={190} y={-400} />
      <Sprite picture={web} x={240} y={-110} />
    </node>
    <Figure name="elder" who="zombie" mood="sleepy" x={560} y={-160} />
    <node name="end" active={false}>
      <Respected />
      <Buried />
    </node>
  </LevelRoot>
);
