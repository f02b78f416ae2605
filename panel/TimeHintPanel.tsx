import { BottomBar } from 'art/components/ui/BottomBar';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { GuideHand } from 'art/components/ui/GuideHand';
import { CountdownPill } from 'art/components/ui/pills';
import { RoundButton } from 'art/components/ui/RoundButton';
import type { Markup, Point } from 'engine';
import { COPIES } from './copies';
import { HintPopup } from './HintPopup';
import { PANELS, type PanelLevel } from './specs';

/** The dark bar under a level. It stands right after the place, so that a level's own things can lie on it. */
export const PanelBar = (): Markup => <BottomBar name="panelbar" y={-470} />;

interface Plan {
  level: PanelLevel;
  /** Where the idle finger taps; else it taps on the hint button. */
  finger?: Point;
}

/** A level's panel: the last child of its root. */
export const TimeHintPanel = ({ level, finger = { x: 268, y: -540 } }: Plan): Markup => {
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
      <CountdownPill name="time" x={230} y={442} words="lbl" text="倒计时:$1" />
      {hasRestart && <RoundButton name="restart" x={-316} y={442} icon="retry" d={60} />}
      <CaptionButton name="addtime" x={-268} y={-553} w={124} h={116} tall tone="yellow" icon="stopwatch" caption="加时" badge="video" />
      <CaptionButton name="hint" x={268} y={-553} w={124} h={116} tall tone="green" icon="light-bulb" caption="提示" badge="video" />
      <node name="guide" {...finger} scale={0.8}>
        <GuideHand name="finger" />
      </node>
      {hasPopup && <HintPopup />}
    </node>
  );
};
