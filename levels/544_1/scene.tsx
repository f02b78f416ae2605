import { Figure, Room, Thing } from 'art/components';
import { ClipPlayer, Label, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv544_1_levelCtrl as LevelCtrl } from './controller';
import { hatch, noren, prices, sign, tag, tray } from './drawings';
import { guests } from './guests';

const Kitchen = () => (
  <node name="kitchen" x={200} y={170}>
    <Sprite picture={hatch} />
    <Figure name="role3" who="guard" costume="cook" move="eat" hold="dumpling" mood="stuffed" light="evening" x={-84} y={-110} scale={0.78} />
    <Sprite name="end" picture={noren} y={232} />
    <Thing of="counter" light="evening" tone="red" w={350} y={-125} />
    <Thing name="pot" of="cookingPot" look="soup" light="evening" x={100} y={24}>
      <ClipPlayer usual="breathe" auto />
    </Thing>
  </node>
);

export const scene = (
  <LevelRoot name="544_lv_1">
    <LevelCtrl answernode="answernode" role2s="role2s" table="table" end="kitchen/end" progress="ProgressBar/lable" music="lv306_41_13" />
    <Room wall="tiles" tone="teal" floor="planks" light="evening" y={200}>
      {[-124, 80].map((x) => (
        <Thing of="lantern" x={x} y={480} scale={0.8} />
      ))}
    </Room>
    <Sprite picture={sign} x={-124} y={396} />
    <Sprite picture={prices} x={-124} y={330} />
    <node name="ProgressBar" x={-215} y={212}>
      <Sprite picture={tray} />
      <Sprite picture={tag} x={165} />
      <Label name="lable" text="0 / 8" x={165} size={34} />
    </node>
    <Kitchen />
    <node name="role2s">
      {guests.map(({ who, has, pose }, i) => (
        <Figure
          name={who}
          who={who}
          look={{ hat: 'bowl', hold: has }}
          pose={i ? 'stand' : pose}
          facing="left"
          gaze={[0, 1]}
          x={150 + 120 * i}
          y={-270 - 20 * i}
        />
      ))}
    </node>
    <Figure name="role1" who="granny" pose="sentry" hold="greatLadle" mood="angry" x={-190} y={-270} />
    <node name="table" x={20} y={-250} />
    <Choices name="answernode" y={-390} />
  </LevelRoot>
);
