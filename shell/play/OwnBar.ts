import { FloatButton } from 'art/components/ui/FloatButton';
import { CountdownPill } from 'art/components/ui/pills';
import { type Bubble, Component, link, type Node, standsStill } from 'engine';
import { answerText, isHelp } from 'panel/answer';
import { hideGains, showGain, showLeft } from 'panel/countdown';
import { hintAbove } from 'panel/places';
import { GameData, GameGlobal, LevelCtrl_CommonResult, ListenerManager, ListenerType, VideoManager } from 'services';
import { spendFreeHint } from './spendFreeHint';

type Price = 'video' | 'free' | null;

/** Countdown, extra time and hint for levels that have no panel of their own. Its node hears "timeover", and "timebought" if more comes after that. */
export class OwnBar extends Component {
  /** Seconds to play. Bought ones stay for the levels after this one. */
  totalTime = 300;
  /** Seconds that a video adds. */
  addtime = 180;
  usedTime = 0;
  timelabel = link(CountdownPill);
  btn_addtime = link();
  btn_hint2 = link(FloatButton);
  btn_restart = link();
  /** Opens the hints that are sold one by one. */
  btn_hint = link();
  /** The level that it counts for. */
  private level: Node | null = null;
  /** Popups over which it stands still. */
  private breaks = 0;
  private isOver = false;
  /** Input closes with the last second, until more are bought. */
  private letGoOn = (): void => {};
  /** What the next look at the hint costs: a video, one of the player's free hints, or nothing more in this try. */
  private price: Price = 'video';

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

  /** A new try. */
  begin(level: Node): void {
    this.isShown = true;
    Object.assign(this, { level, breaks: 0, price: 'video', letGoOn: () => {} });
    for (const end of ['CLOSESETTIME', 'ended']) level.on(end, this.closesetime, this);
    this.btn_hint.active = isHelp(GameGlobal.currLevelData?.hint ?? '');
    this.btn_hint2.node.active = isHelp(GameGlobal.currLevelData?.answer ?? '');
    for (const piece of [this.timelabel.node, this.btn_addtime]) piece.active = !this.hasOtherClock;
    this.resumer_Time();
    this.upBtnUI();
    this.refreshhitBtn();
  }
  private get hasOtherClock(): boolean {
    return this.level?.get(LevelCtrl_CommonResult)?.hasClock === true;
  }
  /** The level has gone, or has a clock of its own. */
  end(): void {
    this.closesetime();
    hideGains(this.timelabel);
    this.stand();
    this.isShown = false;
  }
  private stand(floor = Number.NEGATIVE_INFINITY): void {
    this.btn_hint2.node.y = hintAbove(floor);
  }
  private set isShown(value: boolean) {
    for (const piece of [this.node, this.timelabel.node, this.btn_addtime, this.btn_restart, this.btn_hint]) piece.active = value;
  }
  /** Counts from the full time, also when it has run out and the player begs for more. */
  private resumer_Time(): void {
    this.usedTime = 0;
    this.playOn();
  }
  private goOn(): void {
    this.isOver = false;
    this.showTime();
    if (!this.hasOtherClock) this.every(this._updateTime, 1);
  }
  closesetime(): void {
    this.cancel(this._updateTime);
  }
  private pause(): void {
    this.breaks += 1;
  }
  private recover(): void {
    this.breaks = Math.max(0, this.breaks - 1);
  }

  private readonly _updateTime = (): void => {
    const { level } = this;
    const result = level?.get(LevelCtrl_CommonResult);
    if (this.breaks || !level || standsStill(level) || result?.isBusy()) return;
    this.usedTime += 1;
    this.showTime();
    if (this.usedTime < this.totalTime) return;
    this.closesetime();
    void this.timeover(level);
  };
  /** What the player's last move wins is won. */
  private async timeover(level: Node): Promise<void> {
    const result = level.get(LevelCtrl_CommonResult);
    this.letGoOn = (await result?.lastMove()) ?? (() => {});
    if (level !== this.level || result?.isOver) return;
    this.isOver = this.usedTime >= this.totalTime;
    if (this.isOver) this.node.emit('timeover');
    else this.playOn();
  }
  private showTime(): void {
    showLeft(this.timelabel, '时间:$1', this.totalTime - this.usedTime);
  }

  private addtimeVideo(): void {
    const { level } = this;
    VideoManager.getInstance().showVideo(() => {
      this.totalTime += this.addtime;
      if (!level?.isAlive) return;
      showGain(this.timelabel, this.addtime);
      if (!this.isOver) return;
      this.playOn();
      this.node.emit('timebought');
    });
  }
  /** More seconds have come, perhaps while the last move was still being answered. */
  private playOn(): void {
    this.letGoOn();
    this.goOn();
  }

  private showhint(): void {
    const { level, price } = this;
    if (price === 'free') spendFreeHint();
    if (price !== 'video') this.openhint(price);
    else VideoManager.getInstance().showVideo(() => this.openhint(price), level ?? this);
  }
  private openhint(paid: Price): void {
    // A free one that has come during the video is still on offer.
    if (this.price === paid) this.price = null;
    this.upBtnUI();
    ListenerManager.getInstance().trigger(ListenerType.OPENTITLELAYER, 0, answerText());
  }
  /** The player has free hints: the next one is on offer. */
  private refreshhitBtn(): void {
    if (GameData.hintfreecount === 0) return;
    this.price = 'free';
    this.upBtnUI();
  }
  private upBtnUI(): void {
    this.btn_hint2.badge = this.price;
  }
}
