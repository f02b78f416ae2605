import { write } from 'kits/story/write';
import { Clock } from 'panel/Clock';
import { resultOf } from 'services';

/**
 * A level's own countdown, written on its node. It ends with the level.
 * The node hears "tick" with the seconds left and the share of the time that has passed, "warn" with each tick of the last seconds, and "timeUp".
 */
export class LevelClock extends Clock {
  /** $1 is the number of whole seconds left. */
  format = '$1s';
  rounds: 'up' | 'down' = 'up';
  /** From so many seconds left on it warns; a clock that can show it turns red. */
  warnsAt = 10;
  /** It runs from the start; else from `restart()` on. */
  isOn = true;
  /** The level is lost when it ends; else the level decides that, at "timeUp". */
  loses = true;

  override load(): void {
    this.begin(resultOf(this.node)?.node ?? this.node);
    Object.assign(this.result ?? {}, { hasClock: true });
    if (!this.isOn) this.closesettime();
  }
  /** From the beginning, perhaps with another time: for the next round. */
  restart(seconds = this.totalTime): void {
    this.totalTime = seconds;
    this.begin(this.levelNode ?? this.node);
  }

  protected override counted(): void {
    this.node.emit('tick', this.left, this.usedTime / this.totalTime);
    if (this.isLate) this.node.emit('warn', this.left);
  }
  protected override timeover(): void {
    if (!this.loses) this.reopen();
    this.node.emit('timeUp');
    if (this.loses) this.result?.onGameFail();
  }
  private get isLate(): boolean {
    return this.left <= this.warnsAt;
  }
  protected override showTime(): void {
    const whole = this.rounds === 'up' ? Math.ceil(this.left) : Math.floor(this.left);
    write(this.node, this.format.replace('$1', `${whole}`));
    for (const one of this.node.components) if ('hurry' in one) one.hurry = this.isLate;
  }
}
