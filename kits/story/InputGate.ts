import { Component, Gate, game, maybe, type Node, type Point, type Touch } from 'engine';
import { isDecided } from 'services';

/** On a level's root: as long as somebody holds it closed, nothing in the level can be touched, but a wide picture can still be pulled along. What is already on a finger stays there. */
export class InputGate extends Component {
  readonly gate = new Gate();
  /** Lies over the level while it is closed. */
  cover = maybe();

  override load(): void {
    const keep = (touch: Touch): void => {
      touch.isEarly = true;
      touch.stop();
      this.lookAround(touch);
    };
    this.cover?.on('touchStart', keep, this);
    // Below a popup it would stay as it is, and keep the finger from that, too.
    game.events.on('covered', this.show, this);
  }
  override update(): void {
    this.show();
  }
  /** What a finger would find there if it were open. */
  feltBelow(point: Point): Node | null {
    const { cover } = this;
    if (!cover?.active) return game.touches.under(point);
    const { width } = cover;
    // Without any width it would still be felt right in the middle of the screen.
    cover.width = -1;
    const felt = game.touches.under(point);
    cover.width = width;
    return felt;
  }
  /** Whoever listens may look around meanwhile. */
  private lookAround(touch: Touch): void {
    const lineage = this.feltBelow(touch.point)?.lineage ?? [];
    const found = lineage.findIndex(({ follows, events }) => follows || events.has('touchMove'));
    const view = isDecided(this.node) ? null : lineage[found];
    if (this.cover) this.cover.follows = (one, kind) => view?.follows?.(one, kind);
    view?.follows?.(touch, 'start');
  }
  private show(): void {
    if (this.cover) this.cover.active = !this.gate.isOpen;
  }
}

const open = new Gate();

/** The gate of the level that a node belongs to; elsewhere it is always open. */
export const inputOf = (node: Node): Gate => {
  for (const above of node.lineage) {
    const input = above.get(InputGate);
    if (input) return input.gate;
  }
  return open;
};
