import { Component } from 'engine';
import { write } from 'kits/story/write';
import { LevelCtrl_CommonResult } from 'services';

/** A tenth of a second is no exact number: so much may be left of the last one. */
const TRACE = 1e-6;

/**
 * A level's own countdown, written on its node. It ends with the level.
 * The node hears "tick" with the seconds left and the share of the time that has passed, "warn" with each tick of the last seconds, and "timeUp".
 */
export class LevelClock extends Component {
  seconds = 60;
  /** Seconds from tick to tick. */
  step = 1;
  /** $1 is the number of whole seconds left. */
  format = '$1s';
  rounds: 'up' | 'down' = 'up';
  /** From so many seconds left on it warns; a clock that can show it turns red. */
  warnsAt = 10;
  /** It runs from the start; else from `run()` on. */
  isOn = true;
  /** The level is lost when it ends; else the level decides that, at "timeUp". */
  loses = true;
  private used = 0;
  private isOver = false;

  override load(): void {
    this.show();
    Object.assign(this.root?.the(LevelCtrl_CommonResult) ?? {}, { hasClock: true });
    for (const end of ['CLOSESETTIME', 'ended']) this.root?.on(end, this.stop, this);
  }
  override start(): void {
    this.goOn();
  }

  get left(): number {
    return Math.max(0, this.seconds - this.used);
  }
  /** Goes on from where it stood. */
  run(): void {
    this.isOn = true;
    this.goOn();
  }
  pause(): void {
    this.isOn = false;
    this.goOn();
  }
  /** For good: no popup that closes starts it again. */
  stop(): void {
    this.isOver = true;
    this.goOn();
  }
  /** From the beginning, perhaps with another time: for the next round. */
  restart(seconds = this.seconds): void {
    Object.assign(this, { seconds, used: 0, isOver: false });
    this.show();
    this.run();
  }
  add(seconds: number): void {
    this.seconds += seconds;
    this.show();
  }

  private get root() {
    return this.node.lineage.find((above) => above.get(LevelCtrl_CommonResult));
  }
  private goOn(): void {
    if (this.isOn && !this.isOver) this.every(this.tick, this.step);
    else this.cancel(this.tick);
  }
  private readonly tick = (): void => {
    const level = this.root?.the(LevelCtrl_CommonResult);
    if (level?.isBusy()) return;
    this.used += this.step;
    this.show();
    this.node.emit('tick', this.left, this.used / this.seconds);
    if (this.isLate) this.node.emit('warn', this.left);
    if (!this.isUp) return;
    this.stop();
    void this.end(level);
  };
  /** What the player's last move wins is won. */
  private async end(level?: LevelCtrl_CommonResult): Promise<void> {
    const reopen = await level?.lastMove();
    if (level?.isOver) return;
    // That move may have won another round, or more time.
    if (!this.isUp) {
      reopen?.();
      this.isOver = false;
      this.goOn();
      return;
    }
    if (!this.loses) reopen?.();
    this.node.emit('timeUp');
    if (this.loses) level?.onGameFail();
  }
  private get isUp(): boolean {
    return this.left <= TRACE;
  }
  private get isLate(): boolean {
    return this.left <= this.warnsAt + TRACE;
  }
  private show(): void {
    const whole = this.rounds === 'up' ? Math.ceil(this.left - TRACE) : Math.floor(this.left + TRACE);
    write(this.node, this.format.replace('$1', `${whole}`));
    for (const one of this.node.components) if ('hurry' in one) one.hurry = this.isLate;
  }
}
