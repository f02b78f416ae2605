import { BottomBar } from 'art/components/ui/BottomBar';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { GuideHand } from 'art/components/ui/GuideHand';
import { CountdownPill } from 'art/components/ui/pills';
import { RoundButton } from 'art/components/ui/RoundButton';
import { STAGE } from 'art/stage';
import { Align, type Markup, type Point } from 'engine';
import { COPIES } from './copies';
import { HintPopup } from './HintPopup';
import { StageUnits } from './StageUnits';
import { PANELS, type PanelLevel } from './specs';

/** The dark bar under a level. It stands right after the place, so that a level's own things can lie on it. */
export const PanelBar = (): Markup => (
  <node name="panelbar">
    <StageUnits />
    <BottomBar name="ground" y={STAGE.h / 2 - STAGE.foot} />
  </node>
);

/** From the screen's upper edge: below the title bar. */
const TOP = 166;

interface Plan {
  level: PanelLevel;
  /** Where the idle finger taps; else it is on the hint button. */
  finger?: Point;
}

/** A level's panel: the last child of its root. */
export const TimeHintPanel = ({ level, finger = { x: 260, y: -515 } }: Plan): Markup => {
  const Copy = COPIES[level];
  const { hasRestart, hinttype } = PANELS[level];
  const hasPopup = hinttype === 1;
  return (
    <node name="timehintsystem">
      <Copy
        timelabel="./time"
        addtimebtn="./addtime"
        hintbtn="./hint"
        Restartbtn={hasRestart ? './restart' : undefined}
        timeguideNode="./guide"
        titleLayer={hasPopup ? './titleLayer' : undefined}
        titleLabel={hasPopup ? './titleLayer/panel/text' : undefined}
        answerbtn={hasPopup ? './titleLayer/panel/answer' : undefined}
      />
      <StageUnits />
      <CountdownPill name="time" x={230} words="lbl" text="倒计时:$1">
        <Align top={TOP} />
      </CountdownPill>
      {hasRestart && (
        <RoundButton name="restart" x={-316} icon="retry" d={60} sound="">
          <Align top={TOP + 8} />
        </RoundButton>
      )}
      <CaptionButton name="addtime" sound="" x={-260} y={-553} w={124} h={116} tall tone="yellow" icon="stopwatch" caption="加时" badge="video" />
      <CaptionButton name="hint" x={260} y={-553} w={124} h={116} tall tone="green" icon="light-bulb" caption="提示" badge="video" />
      <node name="guide" {...finger} scale={0.8}>
        <GuideHand name="finger" />
      </node>
      {hasPopup && <HintPopup />}
    </node>
  );
};
