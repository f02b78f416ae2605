/*
 * Puts the level together as one tree: the slope, the lift with its two choices, granny with her
 * ride, and both endings. The endings wait in an inactive node until the controller shows one of
 * them.
 */
import { OnTrack, onRoad, Road } from 'art/components';
import { Sprite } from 'engine';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Board } from 'kits/swap/Board';
import { LaneHero } from 'kits/swap/LaneHero';
import { Slots, SwipeArea } from 'kits/swap/parts';
import { lv516_60_LevelCtrl as LevelCtrl } from './controller';
import { lift, prices } from './drawings';
import { Crash, Downhill } from './ending';
import { EmptyChair, Gentlemen, Mishaps } from './mishaps';
import { Ride } from './ride';

/** It stays behind when she sets off. */
const START = { lane: -1.3, far: 1.1 } as const;

/**
 * The controller reaches nodes by name and path, such as slope, role/ride or end/0/words, so
 * renaming or moving one breaks it there. Her mishaps stand inside role to follow her; the
 * gentlemen stand outside and keep to the edge.
 */
export const scene = (
  <LevelRoot name="516_lv_60" panel="516_60">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" end="end" music="lv516_60_bgm" />
    <Road name="slope" side="piste" light="day">
      <node {...onRoad(START.lane, START.far)}>
        <OnTrack {...START} />
        <Sprite picture={prices} y={92} scale={0.84} />
      </node>
    </Road>
    <SwipeArea hint="左右滑，别凑合" />
    <node name="dropNode" y={-290}>
      <Board seconds={3} size={0.8} from={210} bounces />
      <Sprite picture={lift} />
      <Slots apart={152} y={416} name={-136} />
    </node>
    <EmptyChair />
    <node name="role" y={-400}>
      <LaneHero />
      <Ride />
      <Mishaps />
    </node>
    <Gentlemen />
    <node name="end" active={false}>
      <Downhill />
      <Crash />
    </node>
  </LevelRoot>
);
