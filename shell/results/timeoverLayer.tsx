import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { link, type Markup, RichText } from 'engine';
import { ListenerManager, ListenerType } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { PopupLayer } from 'shell/PopupLayer';

const bus = ListenerManager.getInstance();

/** The clock of a level without a panel has run down. */
class TimeoverLayer extends BaseLayer {
  btn_reset = link();
  btn_back = link();

  override load(): void {
    this.onTap(this.btn_reset, () => {
      bus.trigger(ListenerType.RESET_Time);
      void this.animationOut();
    });
    this.onTap(this.btn_back, () => bus.trigger(ListenerType.RESTART_GAME));
  }
}

export const timeoverLayer = (): Markup => (
  <PopupLayer name="timeoverLayer">
    <TimeoverLayer animationState="scaleTo" btn_reset="./panel/reset" btn_back="./panel/back" />
    <PopupPanel name="panel" title="时间到啦" tone="blue" h={720}>
      <RichText text="<color=#f2474e>时间</color>全部还给你，接着演" size={TYPE.body} color={INK} y={-20} />
      <CaptionButton name="reset" caption="恢复时间" icon="stopwatch" tone="green" w={420} h={108} y={-130} />
      <CaptionButton name="back" caption="关闭" tone="violet" w={300} y={-262} />
    </PopupPanel>
  </PopupLayer>
);
