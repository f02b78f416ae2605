import { link } from 'engine';
import { GameData, hasSignedInToday, LevelConfig, ListenerManager, ListenerType } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { refreshBars } from 'shell/purse/refreshBars';
import { showScreen } from 'shell/showScreen';

/** So many modes count as new. */
const NEW = 3;

/** The screen on which a mode is chosen. */
export class Main extends BaseLayer {
  btn_fragment = link();
  /** On that button: the player hasn't signed in today. */
  dot = link();
  btn_back = link();

  override load(): void {
    GameData.hasNew = [...LevelConfig.keys()].slice(0, NEW);
    this.onTap(this.btn_fragment, this.openBoxes);
    this.onTap(this.btn_back, () => showScreen('PreStartUI'));
  }
  override start(): void {
    this.dot.active = !hasSignedInToday();
  }
  override enable(): void {
    super.enable();
    this.once(refreshBars);
  }
  private openBoxes(): void {
    this.dot.active = false;
    ListenerManager.getInstance().trigger(ListenerType.limitopenBoxLayer);
  }
}
