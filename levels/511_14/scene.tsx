/*
 * Puts the whole level together as one tree: the controller and the find systems first, then both
 * rooms, the two frightened figures in front of them, and last what can cover everything, namely
 * the close-up, the change of scene and the ending.
 */
import { Figure } from 'art/components';
import { Sprite } from 'engine';
import { CloseUp } from 'kits/find/CloseUp';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { BubbleAt } from 'kits/story/Speech';
import { lv511_14_LevelCtrl as LevelCtrl } from './controller';
import { Goodnight } from './ending';
import { ball, page } from './living';
import { Bedroom, Hall } from './rooms';

/**
 * Parts find each other by name here: FindSystems looks for "scenes" and the bubble for "words",
 * so renaming either node means changing the matching text too.
 */
export const scene = (
  <LevelRoot name="511_lv_14" panel="511_14" shelf={false}>
    <LevelCtrl music="lv306_1_2" />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <Hall />
      <Bedroom />
    </node>
    <Figure name="rolo2" who="zombie" mood="scared" pose="cuddle" x={-280} y={-520} scale={0.92}>
      {/* Farther aside his words would be the ghost's. */}
      <BubbleAt place="words" />
    </Figure>
    <node name="words" x={-270} y={-250} />
    <Figure name="rolo1" who="ghost" mood="scared" pose="cuddle" facing="left" x={-86} y={-510} scale={0.92} />
    <CloseUp name="findpage">
      <Sprite picture={page} y={40} angle={-3} />
    </CloseUp>
    <node name="changescene" active={false}>
      <Sprite picture={ball} scale={1.5} />
    </node>
    <Goodnight />
  </LevelRoot>
);
