import { Component, game, type Touch } from 'engine';
import { AssetManager, GameData, isBuilt, isUnlocked, LevelConfig, type LevelEntry, ListenerManager, ListenerType, NOT_YET } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';
import { LevelIcon } from 'shell/LevelIcon';
import { openOnCanvas } from 'shell/openOnCanvas';
import { Game } from 'shell/play/Game';
import { addEnergyLayer } from 'shell/purse/topUps';
import { showScreen } from 'shell/showScreen';
import { beckon } from './beckon';
import { firstToPlay } from './firstToPlay';

/** So many levels of a new mode are marked. */
const MARKED = 3;

/** A level on the list: it opens the level, or offers to unlock it. */
export class levelItem extends Component {
  /** Place in the mode, from 0. */
  index = 0;

  get entry(): LevelEntry {
    return LevelConfig[GameData.leveltype]?.[this.index] as LevelEntry;
  }
  get unlock(): boolean {
    return isUnlocked(this.index);
  }

  override load(): void {
    this.node.on('tap', this.onClick, this);
    // The thumb that holds the phone may lie here, while the other hand turns the pages.
    this.node.on('touchStart', (touch: Touch) => touch.leaveRoom(), this);
    this.node.at('icon').attach(LevelIcon, { of: this.entry.iconUrl });
  }
  override enable(): void {
    this.changeState();
  }

  changeState(): void {
    const { node, unlock, index } = this;
    const { leveltype, levelData, hasNew } = GameData;
    const isSoon = !isBuilt(this.entry.localRes);
    node.at('guo').active = levelData[leveltype]?.[index]?.pass === true;
    node.at('kuang').active = !unlock;
    node.at('shadow').active = !unlock && !isSoon;
    node.at('new').active = hasNew.includes(leveltype) && index < MARKED;
    beckon(node, index === firstToPlay());
  }

  private onClick(): void {
    const { entry } = this;
    if (!isBuilt(entry.localRes)) FloatManager.ins.showFloatTips(NOT_YET);
    else if (!this.unlock) this.offer();
    else if (GameData.localData.energy < entry.energy) openOnCanvas(addEnergyLayer());
    else this.enterGame();
  }
  private offer(): void {
    AssetManager.preLoadRes(this.entry);
    ListenerManager.getInstance().trigger(ListenerType.UnlokLevel, this);
  }
  private enterGame(): void {
    game.root
      .at('Canvas/game')
      .the(Game)
      .setCurLevel(this.index + 1);
    showScreen('game');
  }
}
