/*
 * Builds the pause popup and ties its three buttons to leaving the level, going on, or skipping
 * it. exitLayer hands the buttons to MenuLayer as paths, load binds them, and the clock is stopped
 * and released by events on the shared bus rather than by a direct call.
 */
import { Figure } from 'art/components/Figure';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { UIAni_Breathe } from 'behaviours/loops';
import { link, type Markup } from 'engine';
import { ListenerManager, ListenerType } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { Cast } from 'shell/Cast';
import { leaveLevel } from 'shell/leaveLevel';
import { PopupLayer } from 'shell/PopupLayer';
import { skipLevel } from 'shell/play/skipLevel';

const bus = ListenerManager.getInstance();

/** The pause: the clock stands still while it is open. */
class MenuLayer extends BaseLayer {
  btn_exit = link();
  /**
   * The spelling is also the name of the prop in exitLayer, so both have to change together.
   */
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
  /**
   * The clock is released here and not in the tap handlers, so none of the three ways out has to
   * do it itself.
   */
  override unload(): void {
    bus.trigger(ListenerType.RECOVER_TIME);
  }
  private onClickskip(): void {
    // The closing animation is not awaited, so the skip begins while the popup is still on its way
    // out.
    void this.animationOut();
    skipLevel();
  }
}

export const exitLayer = (): Markup => (
  <PopupLayer name="exitLayer">
    <MenuLayer btn_exit="./panel/exit" btn_clsoe="./panel/close" btn_skip="./panel/skip" />
    <Cast y={280}>
      <Figure who="granny" pose="offer" hold="teacup-without-handle" shadow={false} x={-90} scale={0.8} />
      <Figure who="boy" mood="asleep" shadow={false} x={90} scale={0.8} />
    </Cast>
    <PopupPanel name="panel" title="中场休息" tone="violet" h={544} y={8}>
      <CaptionButton name="close" caption="继续游戏" icon="play" tone="yellow" w={400} h={112} y={126}>
        <UIAni_Breathe />
      </CaptionButton>
      <CaptionButton name="skip" caption="跳过本关" tone="green" badge="video" w={400} h={104} y={-12} />
      <CaptionButton name="exit" caption="返回关卡" icon="list" tone="violet" w={400} h={104} y={-146} />
    </PopupPanel>
  </PopupLayer>
);
