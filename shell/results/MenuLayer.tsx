import { CaptionButton } from 'art/components/ui/CaptionButton';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { link, type Markup } from 'engine';
import { ListenerManager, ListenerType, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { leaveLevel } from 'shell/leaveLevel';
import { PopupLayer } from 'shell/PopupLayer';

const bus = ListenerManager.getInstance();

/** The pause: the clock stands still while it is open. */
class MenuLayer extends BaseLayer {
  btn_exit = link();
  btn_clsoe = link();
  btn_skip = link();

  override load(): void {
    this.onTap(this.btn_exit, leaveLevel);
    this.onTap(this.btn_clsoe, this.animationOut);
    this.onTap(this.btn_skip, this.onClickskip);
  }
  override enable(): void {
    super.enable();
    bus.trigger(ListenerType.STOP_TIME);
  }
  override unload(): void {
    bus.trigger(ListenerType.RECOVER_TIME);
  }
  private onClickskip(): void {
    void this.animationOut();
    VideoManager.getInstance().showVideo(() => bus.trigger(ListenerType.SUCCESS_LAYER));
  }
}

export const exitLayer = (): Markup => (
  <PopupLayer name="exitLayer">
    <MenuLayer btn_exit="./panel/exit" btn_clsoe="./panel/close" btn_skip="./panel/skip" />
    <PopupPanel name="panel" title="中场休息" tone="violet" h={640}>
      <CaptionButton name="close" caption="继续游戏" icon="play" tone="yellow" w={400} h={112} y={150} />
      <CaptionButton name="skip" caption="跳过本关" tone="green" badge="video" w={400} h={104} y={4} />
      <CaptionButton name="exit" caption="返回关卡" icon="list" tone="violet" w={400} h={104} y={-138} />
    </PopupPanel>
  </PopupLayer>
);
