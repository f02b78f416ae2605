/*
 * Builds the popup for a clock that has run out and offers to wind it up again. Both buttons speak
 * to the game through the bus: one resets the time and closes the popup, the other asks for a
 * restart. timeoverLayer supplies the layout and the paths by which TimeoverLayer finds its
 * buttons.
 */
import { Figure } from 'art/components/Figure';
import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { UIAni_Breathe } from 'behaviours/loops';
import { Label, link, type Markup, RichText } from 'engine';
import { ListenerManager, ListenerType } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { Cast } from 'shell/Cast';
import { PopupLayer } from 'shell/PopupLayer';

const bus = ListenerManager.getInstance();

/** The clock of a level without a panel has run down. */
class TimeoverLayer extends BaseLayer {
  btn_reset = link();
  btn_back = link();
  protected override sound = 'shell_timeup';

  override load(): void {
    this.onTap(this.btn_reset, this.restore);
    // Only the event is sent here; unlike restore, this handler does not start the closing
    // animation.
    this.onTap(this.btn_back, () => bus.trigger(ListenerType.RESTART_GAME));
  }
  private restore(): void {
    // The time is reset before the popup starts to close, and the animation is not awaited.
    bus.trigger(ListenerType.RESET_Time);
    void this.animationOut();
  }
}

export const timeoverLayer = (): Markup => (
  <PopupLayer name="timeoverLayer">
    <TimeoverLayer animationState="scaleTo" btn_reset="./panel/reset" btn_back="./panel/back" />
    <Cast y={300}>
      <Figure who="guard" pose="wave" mood="angry" shadow={false} x={-70} scale={0.8} />
      <Figure who="zombie" pose="shrug" mood="sleepy" shadow={false} x={110} scale={0.78} />
    </Cast>
    <PopupPanel name="panel" title="时间到啦" tone="blue" h={520} y={40}>
      <RichText text="求求老李，<color=#f2474e>重新计时</color>！" size={TYPE.heading} color={INK} y={140} />
      <Label text="他今天心情好，不收门票" size={TYPE.small} color={INK} y={86} />
      <CaptionButton name="reset" caption="恢复时间" icon="stopwatch" tone="green" w={420} h={108} y={-10}>
        <UIAni_Breathe />
      </CaptionButton>
      <CaptionButton name="back" caption="关闭" tone="violet" w={300} y={-140} />
    </PopupPanel>
  </PopupLayer>
);
