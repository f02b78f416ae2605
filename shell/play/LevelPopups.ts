import { type Bubble, build, Component, game, link, links, type Markup } from 'engine';
import { type End, ListenerManager, ListenerType, recordWin, type Win } from 'services';
import { BaseLayer } from 'shell/BaseLayer';
import { popularLevelLayer } from 'shell/bonus/PopularLevelLayer';
import { boxLayer } from 'shell/boxes/BoxLayer';
import { openBoxLayer } from 'shell/boxes/OpenBoxLayer';
import { hintLayer } from 'shell/hints/HintLayer';
import { titleLayer } from 'shell/hints/TitleLayer';
import { failLayer } from 'shell/results/FailLayer';
import { exitLayer } from 'shell/results/MenuLayer';
import { resultLayer } from 'shell/results/ResultLayer';
import { timeoverLayer } from 'shell/results/timeoverLayer';
import { OwnBar } from './OwnBar';
import { skipLevel } from './skipLevel';
import { videoBreak } from './VideoBreak';

/** Opens what comes over a level. All of it ends with the try. */
export class LevelPopups extends Component {
  ownBar = link(OwnBar);
  levelContent = link();
  btn_exit = link();
  btn_jump = link();
  btn_hint = link();
  /** What the player has, and the head of the screen: the first is shown beside rewards, the second beside a level. */
  purse = link();
  head = links();
  /** Of this try: written down as soon as the level says so, and shown when its mark has gone. Whatever it reports later comes too late. */
  private win: Win | null = null;
  private isWinShown = false;

  override load(): void {
    const bus = ListenerManager.getInstance();
    // Nobody has to stay for what follows the move that has won it.
    this.node.on('decided', ({ data }: Bubble<End>) => data === 'won' && this.countWin(), this);
    bus.register(ListenerType.SUCCESS_LAYER, this, this.showResultLayer);
    bus.register(ListenerType.FAIL_LAYER, this, () => this.showLoss(failLayer()));
    bus.register(ListenerType.OPENTITLELAYER, this, this.showOpenTitleLayer);
    bus.register(ListenerType.BOXLAYER, this, () => this.open(boxLayer()));
    bus.register(ListenerType.OPENBOXLAYER, this, () => this.open(openBoxLayer()));
    bus.register(ListenerType.SHOW_POPULARLEVELLAYER, this, this.showPopularLevelLayer);
    bus.register(ListenerType.VIDEO_BEGINS, this, () => this.open(videoBreak()));
    this.ownBar.node.on('timeover', () => this.showLoss(timeoverLayer()), this);
    this.ownBar.node.on('timebought', () => this.closeTimeover(), this);
    this.btn_exit.on('tap', () => this.open(exitLayer()), this);
    this.btn_hint.on('tap', () => this.open(hintLayer()), this);
    this.btn_jump.on('tap', skipLevel, this);
  }
  override enable(): void {
    this.win = null;
    this.isWinShown = false;
    this.showPurse(false);
  }
  override disable(): void {
    this.clear();
    this.showPurse(true);
  }
  private showPurse(isShown: boolean): void {
    this.purse.active = isShown;
    for (const piece of this.head) piece.opacity = isShown ? 0 : 255;
  }

  private countWin(): Win {
    this.win ??= recordWin();
    return this.win;
  }
  private showResultLayer(): void {
    if (!this.isRunning || this.isWinShown) return;
    this.isWinShown = true;
    this.showEnd(resultLayer(this.countWin()));
    this.showPurse(true);
  }
  private showLoss(layer: Markup): void {
    if (this.isRunning && !this.win) this.showEnd(layer);
  }
  /** It takes the place of whatever is open. */
  private showEnd(layer: Markup): void {
    this.clear();
    this.open(layer, 'ring out');
  }
  /** The seconds were bought in time, and have come late. */
  private closeTimeover(): void {
    this.node.child('timeoverLayer')?.destroy();
  }
  private showPopularLevelLayer(): void {
    this.clear();
    this.open(popularLevelLayer());
  }
  private showOpenTitleLayer(kind: number, content: string): void {
    this.open(titleLayer(kind, content));
  }
  /** The level waits below it; only at its end may the last word ring out. */
  private open(layer: Markup, sounds: 'wait' | 'ring out' = 'wait'): void {
    if (this.isRunning) game.cover(this.levelContent, this.node.add(build(layer)), sounds);
  }
  private clear(): void {
    for (const layer of this.node.children) {
      if (!layer.get(BaseLayer)) continue;
      layer.active = false;
      layer.destroy();
    }
  }
}
