/*
 * Puts together the node tree of the level. The places stand side by side under "scenes", the node
 * whose name `FindSystems` is given, so the two must be renamed together. Choices, close-ups and
 * the deal are siblings outside it and do not belong to any one place. `Meadow` serves twice, and
 * only its props tell the two apart.
 */
import { Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { CloseUp } from 'kits/find/CloseUp';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Call, Door, Leaks, Outside, Tub, Visitor } from './cabin';
import { lv306_32_LevelCtrl as LevelCtrl } from './controller';
import { eye, prices } from './drawings';
import { Deal, Meadow } from './meadow';

/**
 * Each meadow uses four numbers from `first` on: 9 to 12 for "meadow", 13 to 16 for "estate". A
 * fifth find in the first would take 13, which the second already uses for its crown, so `first`
 * would have to move there too.
 */
export const scene = (
  <LevelRoot name="306_lv_32">
    <LevelCtrl />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <Leaks />
      <Tub />
      <Outside />
      <Call />
      <Door />
      <Visitor />
      <Meadow name="meadow" first={9} />
      <Meadow name="estate" first={13} isHouse />
    </node>
    <Choices name="wishes" y={-582} of={2} />
    <Choices name="last" y={-582} of={1} wide={420} />
    <CloseUp name="patchbox">
      <Sprite name="eye" picture={eye} />
    </CloseUp>
    <CloseUp name="pricesbox">
      <Sprite picture={prices} />
    </CloseUp>
    <Deal />
  </LevelRoot>
);
