import type { Look, MoodName, MoveName, PoseName } from 'art/figure';
import { ClipPlayer, Component } from 'engine';
import type { Hands } from './dress';
import { Figure } from './Figure';

/** What a figure does: a move, or a pose that it holds. */
interface Act {
  readonly move?: MoveName;
  readonly pose?: PoseName;
  readonly mood?: MoodName;
  readonly hold?: Hands;
}

/**
 * Plays by name what levels ask of a skeletal animation: acts of the figure on this node, else clips of its `ClipPlayer`.
 * The node hears "complete", with the name, at the end of each pass.
 */
export class Skeleton extends Component {
  animations: Readonly<Record<string, Act>> = {};
  skins: Readonly<Record<string, Partial<Look>>> = {};
  /** Plays from the beginning, again and again. */
  animation = '';
  private loops = true;
  private isOver = false;

  /** 2 is twice as fast. */
  get timeScale(): number {
    return this.node.get(Figure)?.speed ?? 1;
  }
  set timeScale(speed: number) {
    const figure = this.node.get(Figure);
    if (figure) figure.speed = speed;
  }

  override load(): void {
    this.node.on('passed', this.complete, this);
    this.node.on('finished', this.complete, this);
    if (this.animation) this.setAnimation(0, this.animation, true);
  }

  /** There is one track; what it plays ends. */
  setAnimation(_track: number, name: string, loop = false): void {
    this.animation = name;
    this.loops = loop;
    this.isOver = false;
    const figure = this.node.get(Figure);
    if (figure) this.act(figure, this.animations[name]);
    else void this.node.get(ClipPlayer)?.play(name, { loops: loop });
  }
  setSkin(name: string): void {
    const figure = this.node.get(Figure);
    if (figure) figure.look = this.skins[name] ?? {};
  }

  private act(figure: Figure, act: Act | undefined): void {
    if (!act) throw new Error(`${this} has no animation "${this.animation}"`);
    const { move, pose, ...more } = act;
    Object.assign(figure, more);
    if (pose) figure.pose = pose;
    if (move) void figure.play(move, { once: !this.loops });
    else figure.move = null;
  }
  private readonly complete = (): void => {
    if (!this.animation || this.isOver) return;
    this.isOver = !this.loops;
    this.node.emit('complete', this.animation);
  };
}
