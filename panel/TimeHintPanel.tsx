import { Label, type Markup, type Point } from 'engine';
import { COPIES } from './copies';
import { HintPopup } from './HintPopup';
import { PANELS, type PanelLevel } from './specs';

interface Plan {
  level: PanelLevel;
  /** Where the finger taps. */
  finger?: Point;
}

/** A level's panel, to be put on its root as the last child. */
export const TimeHintPanel = ({ level, finger = { x: 268, y: -555 } }: Plan): Markup => {
  const Copy = COPIES[level];
  const spec = PANELS[level];
  return (
    <node name="timehintsystem">
      <Copy
        timelabel="./time"
        addtimebtn="./addtime"
        hintbtn="./hint"
        Restartbtn={spec.hasRestart ? './restart' : undefined}
        timeguideNode="./guide"
        titleLayer={spec.hinttype === 1 ? './titleLayer' : undefined}
      />
      <node name="time" x={268} y={442}>
        <Label name="lbl" text="倒计时:$1" />
      </node>
      {spec.hasRestart && <node name="restart" x={-302} y={442} width={60} height={60} />}
      <node name="addtime" x={-268} y={-555} width={124} height={116}>
        <node name="ad" />
        <Label name="Label" text="加时" />
      </node>
      <node name="hint" x={268} y={-555} width={124} height={116}>
        <node name="ad" />
        <Label name="Label" text="提示" />
      </node>
      <node name="guide" {...finger}>
        <node name="finger" />
      </node>
      {spec.hinttype === 1 && (
        <node name="titleLayer" active={false}>
          <HintPopup
            titleLabel="./animationNode/text"
            animationNode="./animationNode"
            btn_close="./animationNode/close"
            answerbtn="./animationNode/answer"
          />
          <node name="block" />
          <node name="animationNode">
            <Label name="text" />
            <node name="close" x={200} y={200} width={80} height={80} />
            <node name="answer" y={-200} width={200} height={80} />
          </node>
        </node>
      )}
    </node>
  );
};
