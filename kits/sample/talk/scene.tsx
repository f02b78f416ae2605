/*
 * Puts mother and boy into a room at night, with the answers below them.
 */
import { Figure, Room, Thing } from 'art/components';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { LevelCtrl_900_1 as LevelCtrl } from './controller';

/**
 * The controller looks for answers, mother and boy by these names; the words on the buttons come
 * from its QUESTIONS.
 */
export const scene = (
  <LevelRoot name="900_lv_1" panel="110_1">
    <LevelCtrl />
    <Room name="room" y={80} wall="wallpaper" floor="planks" light="night" door={{ x: 240 }}>
      <Thing of="sofa" x={-170} />
      <Figure name="mother" who="mother" mood="angry" pose="hips" x={-140} />
      <Figure name="boy" who="boy" mood="shy" x={150} />
    </Room>
    <Choices name="answers" y={-390} />
  </LevelRoot>
);
