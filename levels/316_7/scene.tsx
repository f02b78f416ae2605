/*
 * Puts the level's node tree together: the controller with its music, the find systems, the rooms,
 * a close-up holding the advert, and what follows. FindSystems gets the node called scenes by
 * name, so the two strings have to stay alike.
 */
import { Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_316_7 as LevelCtrl } from './controller';
import { advert } from './drawings';
import { Bedroom, Below, DoorScene, Graduation, NextGuest, Selecting } from './rooms';

export const scene = (
  <LevelRoot name="316_lv_7">
    <LevelCtrl music="lv316_bg_2" />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <DoorScene />
      <Bedroom />
      <Below />
      <Selecting />
    </node>
    <CloseUp name="popup">
      <Sprite picture={advert} />
    </CloseUp>
    <Graduation />
    <NextGuest />
  </LevelRoot>
);
