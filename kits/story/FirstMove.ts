import { Component, game, middle, Node, playClip } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { glint } from 'kits/drag/StandsOut';
import { Guide } from './Guide';
import { inputOf } from './InputGate';
import { isInReach } from './taps';

/** Seconds in which nobody touches anything, and again until the next sign. */
const [PATIENCE, AGAIN] = [3.5, 4];
const STEP = 0.5;
/** Seconds from one glint to the next. */
const WAVE = 0.2;
/** What is dragged goes so far towards the middle of the stage: how it is done, and not where it belongs. */
const SHARE = 0.4;

/** Shows that something can be done, if the level has shown nothing and nobody has tried: the one thing to drag goes with a hand, all else glints. */
export class FirstMove extends Component {
  /** What would be useful now. */
  offers: () => readonly Node[] = () => [];
  /** There is so much to tap that one of them may be given away. */
  gives = false;
  private idle = 0;
  private there: Node | null = null;

  override start(): void {
    game.touches.everywhere.on('start', this.stop, this);
    this.every(this.look, STEP);
  }
  private readonly stop = (): void => {
    this.cancel(this.look);
    game.touches.everywhere.offOwner(this);
  };

  private readonly look = (): void => {
    const guide = this.node.the(Guide);
    if (guide.hasShown) {
      this.stop();
      return;
    }
    this.idle = inputOf(this.node).isOpen ? this.idle + STEP : 0;
    if (this.idle < PATIENCE) return;
    this.idle = PATIENCE - AGAIN;
    const things = this.node.all(Draggable).flatMap(({ node }) => (isInReach(node) ? node : []));
    const [only, more] = things;
    const useful = this.offers().filter(isInReach);
    const [first = only] = useful;
    if (!first) return;
    if (only && !more && !useful.length) guide.show(only, { to: this.ahead(only), thenPanel: false });
    else if (this.gives) guide.show(first, { thenPanel: false });
    else this.wave(useful.length ? useful : things);
  };

  /** One after the other: none of them looks better than the others. */
  private wave(things: readonly Node[]): void {
    for (const [i, thing] of things.entries())
      this.once(() => {
        glint(thing);
        void playClip(thing, 'beat');
      }, i * WAVE);
  }

  private ahead(thing: Node): Node {
    const { x, y } = this.node.toLocal(middle(thing.worldBox()));
    this.there ??= this.node.add(new Node('there'));
    this.there.isMade = true;
    return Object.assign(this.there, { x: x * (1 - SHARE), y: y * (1 - SHARE), width: 2, height: 2 });
  }
}
