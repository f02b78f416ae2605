import { CaptionButton } from 'art/components/ui/CaptionButton';
import { INK, TYPE } from 'art/components/ui/caption';
import { Drawn } from 'art/components/ui/Drawn';
import { type IconName, icon } from 'art/components/ui/glyphs';
import { PopupPanel } from 'art/components/ui/PopupPanel';
import { Rays } from 'art/components/ui/Rays';
import { UIAni_Breathe, UIAni_Rotate } from 'behaviours/loops';
import { Label, link, type Markup } from 'engine';
import { GameData, ListenerManager, ListenerType, VideoManager } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { FloatManager } from 'shell/feedback/FloatManager';
import { PopupLayer } from 'shell/PopupLayer';

/** Sells something for a video, as often as the player likes. */
abstract class TopUp extends BaseLayer {
  btn_video = link();
  btn_close = link();
  protected abstract give(): void;

  override load(): void {
    this.onTap(this.btn_close, this.animationOut);
    this.onTap(this.btn_video, () => VideoManager.getInstance().showVideo(() => this.give()));
  }
}

class AddEnergyLayer extends TopUp {
  static readonly reward = 15;
  protected override give(): void {
    GameData.addEnergy(AddEnergyLayer.reward);
    GameData.storage();
    FloatManager.ins.showFloatIcon_energy(AddEnergyLayer.reward);
  }
}

class AddGoldLayer extends TopUp {
  static readonly reward = 500;
  protected override give(): void {
    GameData.addGold(AddGoldLayer.reward);
    GameData.storage();
    ListenerManager.getInstance().trigger(ListenerType.REFRESH_GOLDBAR, GameData.localData.gold);
    FloatManager.ins.showFloatIcon_gold(40, 75);
  }
}

const panel = (title: string, sign: IconName, amount: number): Markup => (
  <PopupPanel name="panel" title={title} h={560} closable>
    <Rays r={190} y={70}>
      <UIAni_Rotate />
    </Rays>
    <Drawn art={icon(sign, 170)} y={84}>
      <UIAni_Breathe />
    </Drawn>
    <Label text={`+${amount}`} size={TYPE.title} color={INK} y={-60} />
    <CaptionButton name="video" caption="免费领取" tone="green" badge="video" w={360} h={108} y={-168} />
  </PopupPanel>
);
const buttons = { btn_video: './panel/video', btn_close: './panel/close' };

export const addEnergyLayer = (): Markup => (
  <PopupLayer name="addEnergyLayer">
    <AddEnergyLayer {...buttons} />
    {panel('补充体力', 'high-voltage', AddEnergyLayer.reward)}
  </PopupLayer>
);
export const addGoldLayer = (): Markup => (
  <PopupLayer name="addGoldLayer">
    <AddGoldLayer {...buttons} />
    {panel('补充', 'coin', AddGoldLayer.reward)}
  </PopupLayer>
);
