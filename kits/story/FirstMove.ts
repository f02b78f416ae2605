import { Choice } from 'art/components/ui/Choice';
import { Component, game, type Node, type Point } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { glint } from 'kits/drag/StandsOut';
import { Guide } from './Guide';
import { inputOf } from './InputGate';
import { isInReach, partTouched } from './taps';

/** Seconds from the moment when something can be touched to the hand, and until it goes on to the next thing. */
const [AT_ONCE, NEXT] = [0.4, 2.6];
const STEP = 0.2;
/** Seconds from one glint to the next. */
const WAVE = 0.2;

/** Shows from the first second what can be done, until somebody does something or the level has a hand of its own. Where there is a choice, the hand visits all in turn; answers only glint. */
export class FirstMove extends Component {
  /** What would be useful now. */
  offers: () => readonly Node[] = () => [];
  /** There is so much to tap that one of them may be given away. */
  gives = false;
  private idle = 0;
  private turn = 0;
  private shown: Node | null = null;

  override start(): void {
    game.touches.everywhere.on('start', this.touched, this);
    game.touches.everywhere.on('move', this.pulled, this);
    this.every(this.look, STEP);
  }
  /** Whoever taps while people still speak, or where nothing is yet, has done nothing. */
  private readonly touched = (point: Point): void => {
    if (partTouched(this.node, point) !== 'level') return;
    const met = game.touches.under(point)?.lineage ?? [];
    if (inputOf(this.node).isOpen && (this.shown || this.things().some((thing) => met.includes(thing)))) this.stop();
  };
  /** A wide picture goes with the finger, and the hand would stay behind. */
  private readonly pulled = (): void => {
    const guide = this.node.the(Guide);
    this.idle = 0;
    if (!this.shown || guide.hasShown) return;
    this.shown = null;
    guide.hide();
  };
  private stop(): void {
    this.cancel(this.look);
    game.touches.everywhere.offOwner(this);
  }

  private readonly look = (): void => {
    const guide = this.node.the(Guide);
    if (guide.hasShown) {
      this.stop();
      return;
    }
    const { isOpen } = inputOf(this.node);
    this.idle = isOpen ? this.idle + STEP : 0;
    if (this.shown && !(isOpen && isInReach(this.shown))) {
      this.shown = null;
      guide.hide();
    }
    if (this.idle < AT_ONCE) return;
    const all = this.things();
    const next = all[this.gives ? 0 : this.turn++ % all.length];
    if (!next) return;
    this.idle = AT_ONCE - NEXT;
    // Whoever did as the hand shows might give the answer that loses.
    if (all.length > 1 && all.every((one) => one.get(Choice))) {
      this.wave(all);
      return;
    }
    if (next === this.shown) return;
    if (!this.shown && !this.gives) this.wave(all);
    this.shown = next;
    guide.suggest(next);
  };

  /** What can be touched now, to some purpose if possible. */
  things(): readonly Node[] {
    const useful = this.offers().filter(isInReach);
    if (useful.length) return useful;
    const free = this.node.all(Draggable).filter(({ node, enabled }) => enabled && isInReach(node));
    // What has to be found out is pointed out only where there is nothing else.
    const known = free.filter(({ isSecret }) => !isSecret);
    return (known.length ? known : free).map(({ node }) => node);
  }

  /** One after the other: none of them looks better than the others. */
  private wave(things: readonly Node[]): void {
    for (const [i, thing] of things.entries()) this.once(() => glint(thing), i * WAVE);
  }
}
