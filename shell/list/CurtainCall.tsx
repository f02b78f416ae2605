import { CaptionButton } from 'art/components/ui/CaptionButton';
import { Confetti } from 'art/components/ui/Confetti';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Label, link, type Markup } from 'engine';
import { BaseLayer } from 'shell/BaseLayer';
import { Cast } from 'shell/Cast';
import { PopupLayer } from 'shell/PopupLayer';
import { winners } from 'shell/results/winners';

class CurtainCall extends BaseLayer {
  btn_close = link();

  override load(): void {
    this.onTap(this.btn_close, this.animationOut);
  }
}

/** The troupe takes a bow: every play that is ready has been won, and the next one is in rehearsal; or there is none any more. */
export const curtainCall = (isFarewell: boolean): Markup => (
  <PopupLayer name="curtainCall">
    <CurtainCall animationState="scaleTo" btn_close="./panel/close" />
    <Cast y={160}>{winners()}</Cast>
    <PopupPanel name="panel" title={isFarewell ? '全剧终' : '谢谢观看'} h={440} y={-60}>
      <Label text={isFarewell ? '戏都演完了，最佳观众是你！' : '下一场还在排练，敬请期待！'} size={TYPE.body} color={INK} y={84} />
      <Label text="演过的戏，随时可以再演一遍。" size={TYPE.small} color={INK} y={30} />
      <CaptionButton name="close" caption="重温好戏" icon="retry" w={360} h={108} y={-98} />
    </PopupPanel>
    <Confetti y={100} />
  </PopupLayer>
);
