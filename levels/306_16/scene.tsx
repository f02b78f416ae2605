/*
 * Puts the whole level together: the controller and the finding systems, then the six scenes under
 * one node, the two answers, and the ending that starts hidden.
 */
import { Choices } from 'kits/choice/Choices';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_306_16 as LevelCtrl } from './controller';
import { Door } from './doorway';
import { Hidden, Opened } from './endings';
import { Female, Male, Nobody, Old } from './visitors';

/**
 * The name scenes is also used by FindSystems and in the path the boy watches in Door. Hidden
 * comes last, so it lies over everything else.
 */
export const scene = (
  <LevelRoot name="306_lv_16">
    <LevelCtrl />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <Door />
      <Nobody />
      <Female />
      <Male />
      <Old />
      <Opened />
    </node>
    <Choices name="answers" y={-574} of={2} />
    <Hidden />
  </LevelRoot>
);
