import { Figure, Prop, Room, Thing } from 'art/components';
import { Choice } from 'art/components/ui/Choice';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv516_15_levelCtrl as LevelCtrl } from './controller';

export const scene = (
  <LevelRoot name="516_lv_15" panel="516_15">
    <LevelCtrl answernode="answernode" end="end" music="lv516_kb" />
    <Room
      name="flat"
      y={210}
      wall={[
        { is: 'stripes', w: 360 },
        { is: 'plain', tone: 'grey' },
      ]}
      floor="planks"
      light="evening"
    >
      <Figure name="girl" who="girl" x={-190} y={-330} />
      <Figure name="man" who="charmer" facing="left" x={190} y={-330} />
    </Room>
    <node name="answernode" active={false}>
      <Choice name="0" w={650} y={-235} />
      <Choice name="1" letter="B" tone="yellow" w={650} y={-339} />
      <Choice name="2" letter="C" tone="green" w={650} y={-443} />
    </node>
    <node name="end" active={false}>
      <Room name="lost" wall="tiles" floor="tiles" light="evening">
        <Thing of="table" />
        <Figure name="wolf" who="charmer" />
      </Room>
      <Room name="won" wall="plain" floor="stone" light="night">
        <node name="dooreff" />
        <node name="role1">
          <Figure name="guard" who="guard" />
        </node>
        <node name="role2" active={false}>
          <Prop of="dumpling" />
        </node>
      </Room>
    </node>
  </LevelRoot>
);
