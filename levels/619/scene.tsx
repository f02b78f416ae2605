import { Figure, Prop } from 'art/components';
import { INK } from 'art/components/ui/caption';
import { PopupBox } from 'art/components/ui/Popup';
import { ClipPlayer, Label, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv619_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Asleep, Regret } from './ending';
import { SPOTS, Visitor } from './visitors';

const TRAITS = [0, 1, 2, 3];

export const scene = (
  <LevelRoot name="lv_619" shelf={false}>
    <LevelCtrl roles="roles" filePopup="filePopup" bottonIcon="bottonIcon" />
    <Sprite picture={art.mist} y={110} />
    <node name="roles" y={110}>
      {SPOTS.map((_, no) => (
        <Visitor no={no} />
      ))}
    </node>
    <Sprite name="tiechuanghu" picture={art.shutter} y={330} />
    <Sprite picture={art.wall} y={110} />
    <node name="bottonIcon" y={-398} active={false}>
      {[0, 1, 2, 3, 4].map((i) => (
        <node name={`${i}`} x={-132 + i * 94}>
          <Sprite picture={art.slot} />
          <node name="sprite" />
        </node>
      ))}
    </node>
    <node name="icons" active={false}>
      {SPOTS.map((groups, no) => (
        <node name={`${no}`}>
          {groups.map(([, , icon], k) => (
            <node name={`${k}`}>{icon}</node>
          ))}
        </node>
      ))}
    </node>
    <Figure name="girl" who="girl" view="back" costume="guard" look={{ hat: 'police' }} x={-282} y={-730} scale={1.05} />
    <node name="file" x={238} y={-222} active={false}>
      <node name="look">
        <ClipPlayer usual="pulse" auto />
        {art.files.map((picture, no) => (
          <Sprite name={`${no}`} picture={picture} />
        ))}
      </node>
    </node>
    <node x={56}>
      <Choices name="btn" y={-400} of={2} wide={440} />
    </node>
    <PopupBox name="filePopup" title="熊猫档案" tone="green" w={620} h={760}>
      <node name="head" x={-170} y={190}>
        <Prop of="panda" size={190} isCentred />
      </node>
      <Label name="txt_name" text="" size={64} color={INK} x={100} y={240} />
      <Label name="txt_job" text="" size={34} color={INK} x={100} y={160} width={330} fit="shrink" height={44} />
      {TRAITS.map((i) => (
        <Label name={`attr_${i + 1}`} text="" size={42} color={INK} x={0} y={36 - i * 84} width={520} height={54} fit="shrink" />
      ))}
    </PopupBox>
    <Regret />
    <Asleep />
  </LevelRoot>
);
