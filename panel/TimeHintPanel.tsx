/*
 * Puts together the nodes of a level's panel and, apart from it, the shelf below the level. The
 * level's id picks both the component that runs the panel and the record that says whether there
 * are a restart button and a popup. The component finds its pieces by the relative paths given to
 * it, so a node renamed below needs its path changed, too.
 */
import { FloatButton } from 'art/components/ui/FloatButton';
import { GuideHand } from 'art/components/ui/GuideHand';
import { CountdownPill } from 'art/components/ui/pills';
import { Shelf } from 'art/components/ui/surfaces';
import { Align, type Markup, type Point } from 'engine';
import { COPIES } from './copies';
import { HintButton } from './HintButton';
import { HintPopup } from './HintPopup';
import { CONTROLS } from './places';
import { StageUnits } from './StageUnits';
import { PANELS, type PanelLevel } from './specs';
import { Tray } from './Tray';

/**
 * The hint's entry is spread whole onto its button; the others give x and d or the top that Align
 * keeps.
 */
const { time, addtime, restart, hint } = CONTROLS;

/** A shelf under a level, if the level keeps things there. It stands right after the place, so that they lie on it. */
export const PanelBar = ({ shelf }: { shelf?: boolean | undefined }): Markup => (
  <node name="panelbar">
    <StageUnits />
    {shelf !== false && <Tray ground="./ground" waits={shelf === true} />}
    <Shelf name="ground" w={400} h={400} active={false} />
  </node>
);

/**
 * The id has to be known to both COPIES and PANELS.
 */
interface Plan {
  level: PanelLevel;
  /** Where the idle finger taps; else it is on the hint button. */
  finger?: Point;
}

/** A level's panel: the last child of its root. */
export const TimeHintPanel = ({ level, finger = { x: hint.x, y: hint.y + 24 } }: Plan): Markup => {
  const Copy = COPIES[level];
  const { hasRestart, hinttype } = PANELS[level];
  // The popup and the three paths into it come and go together; a path without its node would lead
  // nowhere.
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
      <CountdownPill name="time" x={time.x} words="lbl" text="倒计时:$1">
        <Align top={time.top} />
      </CountdownPill>
      {hasRestart && (
        <FloatButton name="restart" x={restart.x} icon="retry" d={restart.d} sound="">
          <Align top={restart.top} />
        </FloatButton>
      )}
      <FloatButton name="addtime" sound="" x={addtime.x} d={addtime.d} icon="plus" badge="video">
        <Align top={addtime.top} />
      </FloatButton>
      <HintButton name="hint" {...hint} />
      <node name="guide" {...finger} scale={0.8}>
        <GuideHand name="finger" />
      </node>
      {hasPopup && <HintPopup />}
    </node>
  );
};
