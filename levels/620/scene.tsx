/*
 * Assembles the level under one root: controller, room, gloom, the flat with its exhibits, the
 * stack of labels and the two endings. The endings come last, so that they cover everything else
 * once they are switched on.
 */
import { Room } from 'art/components';
import { colour } from 'art/components/ui/caption';
import { TONES } from 'art/palette';
import { Shape, Sprite } from 'engine';
import { TokenStack } from 'kits/drag/TokenStack';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv620_LevelCtrl as LevelCtrl } from './controller';
import { blank } from './drawings';
import { Fail, Win } from './ending';
import { Flat } from './things';

/**
 * There are ten labels, one for each of the nine messes and one for the door. They lie 56 apart,
 * from x -320 to -320 + 9 * 56 = 184.
 */
export const scene = (
  <LevelRoot name="lv_620" panel="620">
    <LevelCtrl music="lv620_home" moveIcon="moveIcon" />
    <Room wall="bricks" floor="planks" light="evening" carpet={null} y={160} />
    <Shape name="gloom" width={720} height={2400} color={colour(TONES.violet.deep)} opacity={110} />
    <Flat />
    <node name="moveIcon" y={-566}>
      <TokenStack spends="first" hits="on" isNearest grows={1.2} refusedBy={['host', 'leak']} hitSound="lv620_right" missSound="lv620_err" />
      {Array.from({ length: 10 }, (_, i) => (
        <Sprite name={`label${i}`} picture={blank} x={-320 + i * 56} />
      ))}
    </node>
    <Win />
    <Fail />
  </LevelRoot>
);
