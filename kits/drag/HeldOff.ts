import { Figure } from 'art/components/Figure';
import { Component, distance, game, NOBODY, type Point } from 'engine';
import { InputGate } from 'kits/story/InputGate';
import { AudioManager, isDecided } from 'services';
import { Carried } from './Carried';
import { Draggable } from './Draggable';

/** A finger that goes less far only taps. */
const SLIP = 12;

interface Pull {
  readonly id: number;
  readonly start: Point;
  readonly drag: Draggable;
}

/** On a level's root: what is pulled while nothing may be touched yet hangs on the finger all the same, and comes home without a word. Where it was to go `Belated` knows. */
export class HeldOff extends Component {
  private pull: Pull | null = null;
  private carried: Carried | null = null;

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('move', this.follow, this);
    game.touches.everywhere.on('end', this.end, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    this.putBack();
  }

  private begin(point: Point, id: number): void {
    // It may be the same finger, for which the way has become free.
    this.putBack();
    const gate = this.node.the(InputGate);
    if (id === NOBODY || gate.gate.isOpen || isDecided(this.node)) return;
    const thing = gate.feltBelow(point)?.lineage.find((one) => one.get(Draggable)?.isRunning);
    const drag = thing?.get(Draggable);
    // Out of a row or a heap it comes only in its own way, and whoever speaks stays where he is.
    if (!drag || !['at once', 'moved'].includes(drag.lifts) || drag.picked?.get(Figure)) return;
    this.pull = { id, start: point, drag };
  }
  private follow(point: Point, id: number): void {
    const { pull } = this;
    if (pull?.id !== id) return;
    if (!this.carried && distance(point, pull.start) > SLIP) this.lift(pull);
    this.carried?.follow(point);
  }
  private lift({ drag, start }: Pull): void {
    const { picked, liftSound, shownAs, isCentred, above, grows } = drag;
    if (!picked?.isActiveInTree || !picked.opacity) return;
    this.carried = new Carried(picked, start, { isCopied: true, shownAs, isCentred, above, grows });
    if (liftSound) void AudioManager.playEffect(liftSound);
  }
  private end(_: Point, id: number): void {
    if (this.pull?.id !== id) return;
    this.pull = null;
    const { carried } = this;
    void carried?.flyHome().then(() => this.carried === carried && this.putBack());
  }
  private putBack(): void {
    this.carried?.putBack();
    Object.assign(this, { pull: null, carried: null });
  }

  override update(): void {
    // The story has taken it away, or is over.
    if (this.carried && (!this.carried.thing.isActiveInTree || isDecided(this.node))) this.putBack();
  }
}
