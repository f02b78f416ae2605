/*
 * Puts the level together as one tree: the controller and the find systems, then the six scenes
 * under a common node, then the buttons and the final mark, which lie outside the scenes.
 */
import { Choices } from 'kits/choice/Choices';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { Behind } from './behind';
import { LevelCtrl_306_19 as LevelCtrl } from './controller';
import { Drive } from './drive';
import { Fallen, Marked, RolledUp } from './endings';
import { Police, Toll } from './questioners';

/**
 * The find systems get their scenes by name, so `scenes` has to be spelt alike in both places.
 */
export const scene = (
  <LevelRoot name="306_lv_19">
    <LevelCtrl />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <Drive />
      <Behind />
      <Police />
      <Toll />
      <Fallen />
      <RolledUp />
    </node>
    <Choices name="answers" y={-574} of={2} />
    <Choices name="last" y={-574} of={1} wide={420} />
    <Marked />
  </LevelRoot>
);
