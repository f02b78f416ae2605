import { type Bubble, link, type Node } from 'engine';
import { answerText, isHelp } from 'panel/answer';
import { Countdown } from 'panel/Countdown';
import { HintButton } from 'panel/HintButton';
import { hintAbove } from 'panel/places';
import { GameData, GameGlobal, ListenerManager, ListenerType } from 'services';
import { spendFreeHint } from './spendFreeHint';

/** Countdown, extra time and hint for levels that have no panel of their own; seconds that are bought stay for the levels after this one. Its node hears "timeover", and "timebought" if more comes after that. */
export class OwnBar extends Countdown {
  btn_addtime = link();
  btn_hint2 = link(HintButton);
  btn_restart = link();
  /** Opens the hints that are sold one by one. */
  btn_hint = link();

  override load(): void {
    const bus = ListenerManager.getInstance();
    bus.register(ListenerType.STOP_TIME, this, this.pause);
    bus.register(ListenerType.RECOVER_TIME, this, this.recover);
    bus.register(ListenerType.RESET_Time, this, this.resumer_Time);
    bus.register(ListenerType.refreshhitBtn1, this, this.refreshhitBtn);
    this.btn_addtime.on('tap', this.addtimeVideo, this);
    this.btn_hint2.node.on('tap', this.showhint, this);
    this.node.parent?.on('floor', ({ data }: Bubble<number>) => this.stand(data), this);
  }

  override begin(level: Node): void {
    this.isShown = true;
    super.begin(level);
    this.btn_hint.active = isHelp(GameGlobal.currLevelData?.hint ?? '');
    this.btn_hint2.node.active = isHelp(GameGlobal.currLevelData?.answer ?? '');
    this.btn_hint2.badge = 'video';
    this.refreshhitBtn();
    if (!this.result?.hasClock) return;
    this.closesettime();
    for (const piece of [this.timelabel.node, this.btn_addtime]) piece.active = false;
  }
  /** The level has gone, or has a panel. */
  end(): void {
    this.stand();
    this.isShown = false;
  }
  private stand(floor = Number.NEGATIVE_INFINITY): void {
    this.btn_hint2.node.y = hintAbove(floor);
  }
  private set isShown(value: boolean) {
    for (const piece of [this.node, this.timelabel.node, this.btn_addtime, this.btn_restart, this.btn_hint]) piece.active = value;
  }
  protected override timeover(): void {
    this.node.emit('timeover');
  }

  private showhint(): void {
    const show = (): void => ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, answerText());
    this.btn_hint2.sell(show, this.levelNode ?? this);
  }
  /** The player has free hints: the next one is on offer. */
  private refreshhitBtn(): void {
    if (GameData.hintfreecount > 0) this.btn_hint2.offer(spendFreeHint);
  }
}
