import { Label } from 'engine';
import { CaptionButton } from './CaptionButton';
import { Confetti } from './Confetti';
import { INK, TYPE } from './caption';
import { Drawn } from './Drawn';
import { icon } from './glyphs';
import { PopupBox } from './Popup';
import { Rays } from './Rays';
import { Stars } from './Stars';
import { Well } from './surfaces';

/** A popup with what makes a win feel like one. */
export const scene = (
  <node name="popups">
    <Rays r={1100} tone="violet" />
    <PopupBox name="won" active title="演出成功" tone="green" h={760}>
      <Stars won={2} y={240} />
      <Label text="妈妈只找到一根薯条！" size={TYPE.body} color={INK} y={126} />
      <Well w={150} h={140} x={-90} y={16}>
        <Drawn y={18} art={icon('coin', 76)} />
        <Label text="×50" size={TYPE.small} color={INK} y={-46} />
      </Well>
      <Well w={150} h={140} x={90} y={16}>
        <Drawn y={18} art={icon('key', 76)} />
        <Label text="×1" size={TYPE.small} color={INK} y={-46} />
      </Well>
      <CaptionButton caption="领取双倍" tone="green" badge="video" w={420} h={108} y={-138} />
      <CaptionButton caption="下一关" icon="play" w={300} y={-272} />
    </PopupBox>
    <Confetti y={-100} />
  </node>
);
