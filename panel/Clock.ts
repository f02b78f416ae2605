import { TYPE } from 'art/components/ui/caption';
import { CountdownPill } from 'art/components/ui/pills';
import { Component, clone, Label, link, maybe, type Node, standsStill, tween } from 'engine';
import { LevelCtrl_CommonResult, VideoManager } from 'services';

/** The last seconds, in which it is red. */
const HURRY = 10;
/** Bought seconds on their way into the countdown. */
const GAIN = '1';

/** Counts down the time of a level, and sells more. It stands while nothing can be touched and below popups, and for good once the level is decided. */
export abstract class Clock extends Component {
  /** The level's root. */
  levelNode = maybe();
  usedTime = 0;
  /** Seconds to play. */
  totalTime = 300;
  /** Seconds that a video adds. */
  addtime = 180;
  /** Seconds from tick to tick. */
  step = 1;
  /** Its node "lbl" holds the words. */
  timelabel = link(CountdownPill);
  /** $1 stands for the seconds. */
  protected _timeFormat = '时间:$1';
  private ispause = false;
  private isDecided = false;
  /** Time is up and nothing can be touched: this lets the player go on. */
  private reopen: (() => void) | null = null;

  protected abstract timeover(): void;
  /** One step more has been used. */
  protected counted(): void {}

  protected get result(): LevelCtrl_CommonResult | null {
    return this.levelNode?.get(LevelCtrl_CommonResult) ?? null;
  }

  /** A new try. */
  begin(level: Node): void {
    Object.assign(this, { levelNode: level, ispause: false, isDecided: false, reopen: null });
    for (const end of ['CLOSESETTIME', 'ended']) level.on(end, this.closesettime, this);
    this.resumer_Time();
  }
  override disable(): void {
    this.closesettime();
    // Also those that are still on their way.
    for (const piece of this.timelabel.node.children) if (piece.name === GAIN) piece.destroy();
  }
  /** Counts from the full time, also when it has run out. */
  protected resumer_Time(): void {
    this.usedTime = 0;
    this.goOn();
  }
  private goOn(): void {
    this.reopen?.();
    this.reopen = null;
    this.showTime();
    if (!this.isDecided) this.every(this._updateTime, this.step);
  }
  protected pause(): void {
    this.ispause = true;
  }
  protected recover(): void {
    this.ispause = false;
  }
  /** Won or lost for certain. */
  closesettime(): void {
    this.isDecided = true;
    this.cancel(this._updateTime);
  }

  private readonly _updateTime = (): void => {
    if (this.ispause || !this.levelNode || standsStill(this.levelNode) || this.result?.isBusy()) return;
    this.usedTime += this.step;
    this.showTime();
    this.counted();
    if (this.usedTime >= this.totalTime) void this.runOut();
  };
  /** What the player's last move wins is won, and seconds that are bought meanwhile count. */
  private async runOut(): Promise<void> {
    this.cancel(this._updateTime);
    const { levelNode } = this;
    const reopen = (await this.result?.lastMove()) ?? (() => {});
    if (levelNode !== this.levelNode) return;
    this.reopen = reopen;
    if (this.isDecided || this.usedTime < this.totalTime) this.goOn();
    else this.timeover();
  }

  addtimeVideo(): void {
    VideoManager.getInstance().showVideo(() => {
      this.totalTime += this.addtime;
      if (this.isDecided) return;
      this.showGain();
      if (!this.reopen) return;
      this.goOn();
      this.node.emit('timebought');
    });
  }

  protected showTime(): void {
    const left = Math.ceil(this.totalTime - this.usedTime);
    Object.assign(this.timelabel, { text: this._timeFormat.replace('$1', `${left}s`), hurry: left <= HURRY });
  }
  private showGain(): void {
    const { node } = this.timelabel;
    const gain = node.add(clone(node.at('lbl')));
    gain.name = GAIN;
    gain.y -= 100;
    Object.assign(gain.the(Label), { text: `+${this.addtime}`, size: TYPE.title, outlineWidth: 7 });
    tween(gain)
      .by(1, { y: 100, opacity: -255 })
      .call(() => gain.destroy());
  }
}
