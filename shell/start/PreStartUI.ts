/*
 * Runs the start screen and serves as the place where requests from elsewhere become screens and
 * popups. On load it registers its answers on the shared bus, wires its two buttons, starts the
 * music and opens the curtain. A tap on the start button then leads on through `begin`.
 */
import { Curtain } from 'art/components/ui/Curtains';
import { Component, link, type Touch } from 'engine';
import { AudioManager, GameData, ListenerManager, ListenerType, Platforms_Android, TapLayer } from 'services';
import { openBoxLayer } from 'shell/boxes/OpenBoxLayer';
import { openOnCanvas } from 'shell/openOnCanvas';
import { addEnergyLayer, addGoldLayer } from 'shell/purse/topUps';
import { redpacketLayer } from 'shell/redPacket/redpacketLayer';
import { showScreen } from 'shell/showScreen';
import { settingLayer } from './Setting';

/** The start screen. It also answers the calls for screens and popups that belong to no level. */
export class PreStartUI extends Component {
  btn_start = link();
  btn_setting = link();
  curtain = link(Curtain);

  override load(): void {
    const bus = ListenerManager.getInstance();
    bus.register(ListenerType.LEVELUI, this, () => showScreen('level'));
    bus.register(ListenerType.OPEN_ADDENERGYLAYER, this, () => openOnCanvas(addEnergyLayer()));
    bus.register(ListenerType.OPEN_ADDGOLDYLAYER, this, () => openOnCanvas(addGoldLayer()));
    bus.register(ListenerType.limitopenBoxLayer, this, () => openOnCanvas(openBoxLayer({ isFree: true })));
    // The switch is read when the call comes, not at load, so a later change of it still counts.
    bus.register(ListenerType.REDPACKETLAYER, this, () => GameData.isopenredpacket && openOnCanvas(redpacketLayer()));
    this.btn_start.on('tap', this.begin, this);
    this.btn_setting.on('tap', () => openOnCanvas(settingLayer(), 'float'), this);
    Platforms_Android.getInstance().engterGame();
    void AudioManager.playMusic(AudioManager.audioName.BACKGROUND);
    void this.curtain.open(1.1);
  }

  private begin(touch: Touch): void {
    TapLayer.Ins?.showTap(touch.point);
    // Set before the screen changes, so that whatever reads it there finds 0.
    GameData.leveltype = 0;
    showScreen(GameData.isclassifymode ? 'main' : 'level');
  }
}
