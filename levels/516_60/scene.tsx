import { Figure, Road, Thing } from 'art/components';
import { Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, SwipeArea } from 'kits/swap/parts';
import { lv516_60_LevelCtrl as LevelCtrl } from './controller';
import { basin, basinInside, lift, prices } from './drawings';
import { Crash, Downhill } from './ending';
import { Ride } from './ride';

export const scene = (
  <LevelRoot name="516_lv_60" panel="516_60">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv516_60_bgm" />
    <Road side="piste" light="day" speed={-2.4} />
    <SwipeArea hint="左右滑，别凑合" />
    <node name="dropNode" y={-290}>
      <Board seconds={3} size={0.8} from={170} bounces />
      <Sprite picture={lift} />
      <Slots apart={152} y={416} name={-136} />
    </node>
    <node name="role" x={800} y={-400}>
      <LaneHero />
      <Ride />
    </node>
    <node name="startScene">
      <Road side="piste" light="day">
        <Thing of="cottage" x={236} y={-40} scale={1.7} />
        <Sprite picture={prices} x={-120} y={40} scale={1.35} />
      </Road>
      <Figure name="skier" who="granny" costume="cardigan" look={{ hat: 'bowl' }} pose="hips" mood="smug" x={-110} y={-410} scale={1.1} />
      <node x={176} y={-410} scale={1.12}>
        <Sprite picture={basinInside} />
        <Sprite picture={basin} />
      </node>
    </node>
    <node name="end" active={false}>
      <Downhill />
      <Crash />
    </node>
  </LevelRoot>
);
