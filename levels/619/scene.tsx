/*
 * Lays out the whole level as one tree of named nodes. Visitors, their icons, the slots of the
 * bar, the water and both endings are there from the start but inactive, to be switched on as play
 * goes on. The visitor's number, 0 to 2, names the visitor, the group of icons and the file
 * picture alike, so the order of these lists must stay the same.
 */
import { Figure, Prop } from 'art/components';
import { INK } from 'art/components/ui/caption';
import { PopupBox } from 'art/components/ui/Popup';
import { ClipPlayer, clip, Label, Sprite } from 'engine';
import { Choices } from 'kits/choice/Choices';
import { LevelRoot } from 'kits/story/LevelRoot';
import { lv619_LevelCtrl as LevelCtrl } from './controller';
import * as art from './drawings';
import { Asleep, Regret } from './ending';
import { SPOTS, Visitor } from './visitors';

/**
 * One row for each trait on a role card, 84 apart: y is 36, -48, -132 and -216.
 */
const TRAITS = [0, 1, 2, 3];

/**
 * Two seconds in all: the pot fades in while it swings up from -30 degrees, overshoots a little,
 * and has faded out by the time the node is switched off.
 */
const pours = clip(
  { active: { 0: true, 2: false }, opacity: { 0: 0, 0.15: 1, 1.8: 1, 2: 0 }, angle: { 0: -30, 0.25: [0, 'backOut'] } },
  { onTop: true },
);
/**
 * The drop fades out between 0.34 and 0.4 seconds, so its jump back to the start of the loop is
 * not seen.
 */
const falls = clip({ x: { 0: 0, 0.4: -54 }, y: { 0: 0, 0.4: [-130, 'quadIn'] }, opacity: { 0: 1, 0.34: 1, 0.4: 0 } }, { onTop: true, loops: true });
/** Whoever says that his eyes were born like that has it tried out. */
const Water = () => (
  <node name="water" x={150} y={330} active={false}>
    <ClipPlayer clips={{ pours }} />
    {[0, -50].map((y, i) => (
      <node x={-84 - i * 22} y={-24 + y}>
        <Prop of="droplet" size={56} isCentred>
          <ClipPlayer clips={{ falls }} auto />
        </Prop>
      </node>
    ))}
    <Prop of="teapot" size={170} isCentred angle={34} />
  </node>
);

/**
 * The controller is given its nodes by name, so a renamed node needs the new name there too. Icons
 * count from 0 but spots from 1: icon 0 of a visitor belongs to spot_1.
 */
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
    <Water />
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
