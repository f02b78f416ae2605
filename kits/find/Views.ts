import { type Bubble, Component, holds, link, middle, type Node, register, ScrollView } from 'engine';
import { onTap } from 'kits/story/taps';

const SCREEN = 720;
/** Seconds that something is held over a button before the picture goes on. */
const HELD = 0.5;

/** In a wide `Panorama`: two buttons go from screen to screen, and each is hidden where there is nothing more to see. What is carried to a button goes along. */
export class Views extends Component {
  left = link();
  right = link();

  private carried: Node | null = null;
  private held = 0;

  override load(): void {
    onTap(this.left, this, () => this.go(-1));
    onTap(this.right, this, () => this.go(1));
    const level = this.node.lineage.at(-1);
    level?.on('lifted', ({ source, data }: Bubble<Node>) => this.carry(source.lineage.includes(this.node) ? null : data), this);
    level?.on('released', () => this.letGo(), this);
  }
  private carry(thing: Node | null): void {
    Object.assign(this, { carried: thing, held: 0 });
  }
  private letGo(): void {
    // Whoever has waited there has seen it go on.
    const way = this.held < HELD ? this.wayOf(this.carried) : 0;
    this.carry(null);
    if (way) this.go(way);
  }
  private wayOf(thing: Node | null): -1 | 0 | 1 {
    if (!thing?.isAlive) return 0;
    const at = middle(thing.worldBox());
    const isOver = (button: Node): boolean => button.active && holds(button.worldBox(), at);
    return isOver(this.left) ? -1 : isOver(this.right) ? 1 : 0;
  }
  /** A finger may have pulled the picture meanwhile. */
  override update(seconds: number): void {
    const way = this.wayOf(this.carried);
    const before = this.held;
    this.held = way ? before + seconds : 0;
    if (way && before < HELD && this.held >= HELD) this.go(way);
    const place = this.place;
    this.left.active = place > 0.1;
    this.right.active = place < this.last - 0.1;
  }
  /** Counted from 0; between two screens it is no whole number. */
  get place(): number {
    return -this.node.x / SCREEN;
  }
  private get last(): number {
    return Math.round(this.node.width / SCREEN) - 1;
  }
  private go(way: 1 | -1): void {
    const next = way > 0 ? Math.floor(this.place + 1.1) : Math.ceil(this.place - 1.1);
    this.node.parent?.get(ScrollView)?.stop();
    this.node.x = -Math.max(0, Math.min(this.last, next)) * SCREEN;
  }
}
register({ Views });
