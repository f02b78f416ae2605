/*
 * Assembles the level: controller first, then the room, the hut and the ending, which stays hidden
 * until the closing cues show it.
 */
import { Room } from 'art/components';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv622_levelCtrl as LevelCtrl } from './controller';
import { Foot } from './ending';
import { Hut } from './things';

export const scene = (
  <LevelRoot name="lv_622" panel="622">
    <LevelCtrl music="kongbu_bgm" />
    <Room wall="panels" floor="planks" light="evening" carpet={null} y={40} />
    <Hut />
    <Foot />
  </LevelRoot>
);
