import { Component, game } from 'engine';
import { isDecided, LevelCtrl_CommonResult } from 'services';
import { InputGate } from './InputGate';

/** Seconds after which nothing more comes of a touch, and of a quiet in which the level is through with it. */
const [LONG_AGO, QUIET] = [30, 1];
/** So long is nothing new heard of something that has been broken off: of a clip that another one has replaced. */
const LOST = 5;
const STEP = 0.1;

/** What the level does by itself. */
interface Answer {
  readonly since: number;
  /** It comes to its end in any case. */
  readonly isSure: boolean;
}

/** On a level's root: no clock runs while nothing can be touched, and none overrules a move that was made in time. When it has run out, that move is answered first. */
export class LastMove extends Component {
  /** A road goes by itself, and answers nobody. */
  isRoad = false;
  /** In seconds of the level, which stands still below popups. */
  private now = 0;
  private touched = Number.NEGATIVE_INFINITY;
  private readonly answers = new Map<Promise<unknown>, Answer>();
  /** When one of them has begun or ended last. */
  private news = 0;

  override load(): void {
    const { gate } = this.node.the(InputGate);
    Object.assign(this.node.the(LevelCtrl_CommonResult), { isBusy: () => !gate.isOpen, lastMove: () => this.answered() });
    game.touches.everywhere.on('end', this.note, this);
  }
  override update(seconds: number): void {
    this.now += seconds;
  }
  private readonly note = (): void => {
    this.touched = this.now;
  };

  /** The level is at it as long as this takes; it may be broken off, and then nobody hears of it, unless it is sure to end. */
  takes<T>(work: Promise<T>, isSure = false): Promise<T> {
    const end = (): void => {
      this.answers.delete(work);
      this.news = this.now;
    };
    this.answers.set(work, { since: this.now, isSure });
    this.news = this.now;
    work.then(end, end);
    return work;
  }
  private get isAnswering(): boolean {
    const isGoingOn = ({ since, isSure }: Answer): boolean => this.isRecent(since) && (isSure || this.now - this.news < LOST);
    return isDecided(this.node) || (!this.isRoad && [...this.answers.values()].some(isGoingOn));
  }
  private isRecent(since: number): boolean {
    return this.now - since < LONG_AGO;
  }

  private async answered(): Promise<() => void> {
    const open = this.node.the(InputGate).gate.close();
    game.touches.breakOffIn(this.node);
    for (let quiet = 0; quiet < QUIET && (isDecided(this.node) || this.isRecent(this.touched)); quiet += STEP) {
      if (this.isAnswering) quiet = 0;
      await this.wait(STEP);
    }
    return open;
  }
}
