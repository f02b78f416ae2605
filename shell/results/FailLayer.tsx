import { CaptionButton } from 'art/components/ui/CaptionButton';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { UIAni_Breathe } from 'behaviours/loops';
import { link, type Markup } from 'engine';
import { ListenerManager, ListenerType, Platforms_Android } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { PopupLayer } from 'shell/PopupLayer';
import { skipToNext } from 'shell/play/skipLevel';
import { Applause } from 'shell/secrets';
import { FlopStage } from './Flop';

const bus = ListenerManager.getInstance();

class FailLayer extends BaseLayer {
  btn_reset = link();
  btn_back = link();
  btn_Skip = link();
  protected override sound = 'shell_failure';

  override load(): void {
    Platforms_Android.getInstance().gameOver();
    this.onTap(this.btn_reset, () => bus.trigger(ListenerType.RESTART_GAME));
    this.onTap(this.btn_back, () => bus.trigger(ListenerType.BACK_TO_MAIN));
    this.onTap(this.btn_Skip, skipToNext);
  }
}

export const failLayer = (): Markup => (
  <PopupLayer name="failLayer">
    <FailLayer animationState="scaleTo" btn_reset="./panel/reset" btn_back="./panel/back" btn_Skip="./panel/skip" />
    <PopupPanel name="panel" title="失败乃成功之母" tone="blue" h={890} y={-50}>
      <FlopStage y={222} />
      <CaptionButton name="reset" caption="再来一次" icon="retry" tone="yellow" w={440} h={112} y={-78}>
        <UIAni_Breathe />
      </CaptionButton>
      <CaptionButton name="skip" caption="跳过本关" tone="green" badge="video" w={440} h={100} y={-206} />
      <CaptionButton name="back" caption="返回首页" icon="home" tone="violet" w={440} h={92} y={-322} />
    </PopupPanel>
    <Applause />
  </PopupLayer>
);
