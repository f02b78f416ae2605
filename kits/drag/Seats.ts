import { type Bubble, Component, link, type Node, register } from 'engine';
import { Draggable } from './Draggable';

/** A place for one; who sits there now is the only child of `holds`. */
export class Seat extends Component {
  /** Name of whoever belongs here. */
  fits = '';
  holds = link();
  /** The right one sits here, and won't get up. */
  isSettled = false;
  /** Nor does this one, until `release()`. */
  isHeld = false;

  get guest(): Node {
    const [guest] = this.holds.children;
    if (!guest) throw new Error(`Nobody sits on "${this.node.name}"`);
    return guest;
  }
  release(): void {
    this.isHeld = false;
    this.guest.the(Draggable).enabled = true;
  }
}

/**
 * All who sit below its node are in the wrong places. Whoever is dropped on a seat changes with the one there.
 * The node hears "seated" with the seats that are right from now on, that of the dragged one first; it may be none.
 */
export class SeatSwap extends Component {
  override load(): void {
    for (const { guest, isHeld } of this.seats) {
      const plan = {
        onto: this.seats.map(({ node }) => node),
        hits: 'finger',
        isNearest: true,
        after: 'back',
        misses: 'home',
        hitSound: 'button',
      } as const;
      const accepts = (seat: Node): boolean => !seat.the(Seat).isSettled && !seat.the(Seat).isHeld;
      guest.attach(Draggable, { ...plan, accepts, enabled: !isHeld });
    }
    this.node.on('dropped', ({ source, data }: Bubble<Node>) => this.swap(source, data), this);
  }
  get seats(): readonly Seat[] {
    return this.node.all(Seat);
  }

  private swap(guest: Node, onto: Node): void {
    const target = onto.get(Seat);
    const source = this.seats.find((seat) => seat.guest === guest);
    if (!target || !source) return;
    const other = target.guest;
    source.holds.add(other);
    target.holds.add(guest);
    const settled = [...new Set([target, source])].filter((seat) => !seat.isSettled && seat.fits === seat.guest.name);
    for (const seat of settled) {
      seat.isSettled = true;
      seat.guest.get(Draggable)?.remove();
    }
    this.node.emit('seated', settled);
  }
}
register({ Seat, SeatSwap });
