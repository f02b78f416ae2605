import { type Bubble, Component, clip, distance, holds, link, type Node, type Point, playClip, register } from 'engine';
import { Draggable } from './Draggable';
import { HITS, inFront } from './hits';

/** A place for one; who sits there now is the only child of `holds`. */
export class Seat extends Component {
  /** Name of whoever belongs here. */
  fits = '';
  holds = link();
  /** The right one sits here, and won't get up. */
  isSettled = false;
  /** Nor does this one, until `release()`. */
  isHeld = false;
  /** Settles when its guest is there: who had to make room for somebody else is still on the way. */
  arrives: Promise<void> = Promise.resolve();

  /** Whoever sits here makes room. */
  get isOpen(): boolean {
    return !this.isSettled && !this.isHeld;
  }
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

/** Canvas units a second, for who has to make room. */
const PACE = 2400;

/**
 * All who sit below its node are in the wrong places. Whoever is dropped on a seat changes with the one there.
 * The node hears "seated" with the seats that are right from now on, that of the dragged one first; it may be none.
 */
export class SeatSwap extends Component {
  /** Tags that have been hung up beside the seats. */
  private readonly tags = new Map<Node, Seat>();

  override load(): void {
    for (const { guest, isHeld } of this.seats) {
      const accepts = (seat: Node): boolean => seat.the(Seat).isOpen;
      guest.attach(Draggable, { ...this.planFor(() => guest), accepts, enabled: !isHeld });
    }
    this.node.on('dropped', ({ source, data }: Bubble<Node>) => this.drop(source, data), this);
  }
  /** Whoever is given this tag moves to the seat beside it. */
  hang(tag: Node, beside: Seat): void {
    const accepts = (seat: Node): boolean => seat.the(Seat).isOpen && beside.isOpen;
    this.tags.set(tag, beside);
    tag.attach(Draggable, { ...this.planFor(() => beside.guest), accepts, isSecret: true, glints: false });
  }
  /** Nobody is put where she sits already. */
  private planFor(sitter: () => Node) {
    return {
      onto: this.seats.map(({ node }) => node),
      hits: (thing: Node, seat: Node, finger: Point) => this.meant(thing, sitter(), finger)?.node === seat,
      after: 'back',
      misses: 'home',
      hitSound: 'button',
    } as const;
  }
  get seats(): readonly Seat[] {
    return this.node.all(Seat);
  }

  /** Rows overlap: whoever or whose bench is seen there is meant, and of two the one in front; who won't get up only if nobody else is there. */
  private meant(thing: Node, guest: Node, finger: Point): Seat | undefined {
    const there = this.seats.filter((seat) => seat.guest !== guest && HITS.finger(thing, seat.node, finger)).reverse();
    const open = there.filter(({ isOpen }) => isOpen);
    const seats = open.length ? open : there;
    const seen = inFront(
      seats.map(({ node }) => node),
      finger,
    );
    return seats.find(({ node }) => node === seen) ?? seats.find(({ guest }) => holds(guest.worldBox(), finger)) ?? seats[0];
  }
  private drop(thing: Node, onto: Node): void {
    const called = this.tags.get(thing);
    const seat = onto.get(Seat);
    if (called && seat) this.swap(seat.guest, called, true);
    else this.swap(thing, seat);
  }
  private swap(guest: Node, target: Seat | null, isSent = false): void {
    const source = this.seats.find((seat) => seat.guest === guest);
    if (!target || !source) return;
    const other = target.guest;
    if (other !== guest) source.arrives = slide(other, source.holds);
    // Who was not carried there goes by herself.
    if (isSent) target.arrives = slide(guest, target.holds);
    else target.holds.add(guest);
    const settled = [...new Set([target, source])].filter((seat) => !seat.isSettled && seat.fits === seat.guest.name);
    for (const seat of settled) {
      seat.isSettled = true;
      seat.guest.get(Draggable)?.remove();
    }
    this.node.emit('seated', settled);
  }
}

/** One sees with whom one has changed. */
const slide = (guest: Node, seat: Node): Promise<void> => {
  const before = guest.toWorld();
  seat.add(guest);
  const from = seat.toLocal(before);
  const seconds = distance(before, guest.toWorld()) / PACE;
  return playClip(guest, clip({ x: { 0: from.x - guest.x, [seconds]: 0 }, y: { 0: from.y - guest.y, [seconds]: 0 } }, { onTop: true }));
};
register({ Seat, SeatSwap });
