import { Figure } from 'art/components/Figure';
import { star } from 'art/components/ui/marks';
import { SpeechBubble } from 'art/components/ui/SpeechBubble';
import { picture } from 'art/pictures';
import { Node_effects, ToolUtils, UI_anim } from 'behaviours/gestures';
import { Align, type Markup, type Spray } from 'engine';
import { FullScreen } from './FullScreen';

/** It rains stars for as long as the applause lasts. */
const RAIN: Spray = {
  amount: 24,
  streams: true,
  life: [2, 3],
  speed: [20, 120],
  area: [520, 1000],
  pull: -260,
  size: [34, 64],
  spin: [-120, 120],
  picture: picture(star(64)),
};
/** Side of a corner that can be tapped. */
const CORNER = 110;

/** For popups at the end of a level: who swipes up five times is applauded. */
export const Applause = (): Markup => (
  <node name="Ui_anim" width={1080} height={1920}>
    <UI_anim animNode={{ ...RAIN, angle: 90, speed: [900, 1500], pull: -1100, area: [300, 10] }} />
  </node>
);

/** On all screens: five swipes down bring a rain of stars, and who taps all four corners finds out who lives behind the stage. */
export const Secrets = (): Markup => (
  <node name="secrets">
    <node name="rain">
      <FullScreen />
      <Node_effects btn_reset={RAIN} />
    </node>
    <node name="tools">
      <ToolUtils />
      <node name="leftup" width={CORNER} height={CORNER}>
        <Align left={0} top={0} />
      </node>
      <node name="rightup" width={CORNER} height={CORNER}>
        <Align right={0} top={0} />
      </node>
      <node name="leftdown" width={CORNER} height={CORNER}>
        <Align left={0} bottom={0} />
      </node>
      <node name="rightdown" width={CORNER} height={CORNER}>
        <Align right={0} bottom={0} />
      </node>
      <node name="secret" active={false}>
        <Figure who="ghost" mood="shy" pose="hush" scale={2} y={-260} shadow={false} />
        <SpeechBubble x={150} y={300} scale={1.7} text="嘘，我不住这儿。" />
      </node>
    </node>
  </node>
);
