import { Component, maybe, type Node, standsStill } from 'engine';
import { LevelCtrl_CommonResult } from 'services';

/**
 * Counts down the time of a level. It stands while nothing can be touched and below popups, and for good once the level is decided.
 * Its node hears "timebought" if more comes after time was up.
 */
export abstract class Clock extends Component {
  /** The level's root. */
  levelNode = maybe();
  /** Seconds to play. */
  totalTime = 300;
  usedTime = 0;
  /** Seconds from tick to tick. */
  step = 1;
  private ispause = false;
  protected isDecided = false;
  /** Time is up and nothing can be touched: this lets the player go on. */
  private letGoOn: (() => void) | null = null;

  protected abstract showTime(): void;
  protected abstract timeover(): void;
  /** One step more has been used. */
  protected counted(): void {}

  protected get result(): LevelCtrl_CommonResult | null {
    return this.levelNode?.get(LevelCtrl_CommonResult) ?? null;
  }
  get left(): number {
    // Tenths of a second don't add up to exact numbers.
    return Math.max(0, Math.round((this.totalTime - this.usedTime) * 1000) / 1000);
  }

  /** A new try. */
  begin(level: Node): void {
    Object.assign(this, { levelNode: level, ispause: false, isDecided: false });
    for (const end of ['CLOSESETTIME', 'decided']) level.on(end, this.closesettime, this);
    this.resumer_Time();
  }
  override disable(): void {
    this.closesettime();
  }
  /** Counts from the full time, also when it has run out. */
  protected resumer_Time(): void {
    this.usedTime = 0;
    this.goOn();
  }
  private goOn(): void {
    this.reopen();
    this.showTime();
    if (!this.isDecided) this.every(this._updateTime, this.step);
  }
  protected reopen(): void {
    this.letGoOn?.();
    this.letGoOn = null;
  }
  pause(): void {
    this.ispause = true;
  }
  recover(): void {
    this.ispause = false;
  }
  /** Won or lost for certain. */
  closesettime(): void {
    this.isDecided = true;
    this.cancel(this._updateTime);
  }
  add(seconds: number): void {
    this.totalTime += seconds;
    if (!this.letGoOn || this.isDecided) return;
    this.goOn();
    this.node.emit('timebought');
  }

  private readonly _updateTime = (): void => {
    if (this.ispause || !this.levelNode || standsStill(this.levelNode) || this.result?.isBusy()) return;
    this.usedTime += this.step;
    this.showTime();
    this.counted();
    if (!this.left) void this.runOut();
  };
  /** What the player's last move wins is won, and seconds that come meanwhile count. */
  private async runOut(): Promise<void> {
    this.cancel(this._updateTime);
    const { levelNode } = this;
    const letGoOn = (await this.result?.lastMove()) ?? (() => {});
    if (levelNode !== this.levelNode) return;
    this.letGoOn = letGoOn;
    if (this.isDecided || this.left) this.goOn();
    else this.timeover();
  }
}
