/*
 * Builds the road, the board with the offers and the heroine who runs towards it.
 */
import { Figure, Road } from 'art/components';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LaneHero } from 'kits/swap/LaneHero';
import { SignBoard, Sparks, SwipeArea } from 'kits/swap/parts';
import { LevelCtrl_900_1 as LevelCtrl } from './controller';

/**
 * The controller gets dropNode, role and TouchNode by name. Hero, lane movement and sparks share
 * the node role, so they have one common origin.
 */
export const scene = (
  <LevelRoot name="900_lv_1" panel="516_55">
    <LevelCtrl dropNode="dropNode" role="role" TouchNode="TouchNode" />
    <Road side="city" light="morning" speed={-1} />
    <SwipeArea hint="左右滑，选一边" />
    <SignBoard name="dropNode" y={-300} seconds={3} size={0.6} />
    <node name="role" y={-410}>
      <LaneHero />
      <Sparks />
      <Figure name="hero" who="heroine" move="dash" scale={0.78} />
    </node>
  </LevelRoot>
);
