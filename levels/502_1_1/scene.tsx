/*
 * Builds the level's tree, in which the controller finds its parts by name. The five floors share
 * the node scenes, because a ride shows one of them there by its name; choices, close-ups, cake
 * and roof stay outside it and can appear whichever floor is shown.
 */
import { Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { CloseUp } from 'kits/find/CloseUp';
import { FindSystems } from 'kits/find/FindSystems';
import { IN_SLOTS } from 'kits/find/SceneStory';
import { LevelRoot } from 'kits/story/LevelRoot';
import { notesLarge, passLarge, photoLarge } from './clues';
import { lv502_1_1_LevelCtrl as LevelCtrl } from './controller';
import { Cake, Roof, Talk } from './endings';
import { Bride, Ghost, Gossip } from './floors';
import { Hall } from './hall';

/**
 * The count given to each Choices matches the answers that play and celebrate offer: two, two and
 * one.
 */
export const scene = (
  <LevelRoot name="lv502_1_1">
    <LevelCtrl />
    <FindSystems scene="scenes" {...IN_SLOTS} />
    <node name="scenes">
      <Hall />
      <Ghost />
      <Gossip />
      <Talk />
      <Bride />
    </node>
    <Choices name="letsIn" y={-590} of={2} />
    <Choices name="goesAlong" y={-590} of={2} />
    <Choices name="eyes" y={-590} of={1} wide={420} />
    <CloseUp name="passbox">
      <Sprite picture={passLarge} />
    </CloseUp>
    <CloseUp name="notesbox">
      <Sprite picture={notesLarge} />
    </CloseUp>
    <CloseUp name="photobox">
      <Sprite picture={photoLarge} />
    </CloseUp>
    <Cake />
    <Roof />
  </LevelRoot>
);
