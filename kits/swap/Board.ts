import { build, Component, type Node, pauseTweens, playClip, resumeTweens, stopTweens, type Tween, tween } from 'engine';
import { write } from 'kits/story/write';
import { type Offer, other, type Side, type Step } from './offers';
import { Shown } from './Shown';

const WAY = 'way';

/** Two things side by side that come from afar and grow. They hang in `item1`, on the left, and `item2`; each has an `icon` and may have a `lbl`. */
export class Board extends Component {
  /** Seconds until it has come. */
  seconds = 4.5;
  /** How high above its own place it comes into sight, and how small it is there. */
  from = 300;
  size = 0.4;
  /** So high above its place it is fully grown, and takes a quarter of the time for the rest; at 0 it comes evenly. */
  hovers = 0;
  /** It squashes and springs back when it has come, and only then it counts. */
  bounces = false;
  /** It waits there for the next one to come. */
  stays = false;
  /** How deep its things fall. */
  falls = 300;
  private home = 0;
  private isHeld = false;
  private isInSight = false;
  /** So many units a second, and what happens at the end of the way. */
  private pace = 0;
  private arrive = (): void => {};

  override load(): void {
    this.home = this.node.y;
    this.node.opacity = 0;
  }

  item(side: Side): Node {
    return this.node.at(side === 'left' ? 'item1' : 'item2');
  }
  /** Shows what comes next. */
  fill({ side, items: [first, second] }: Step): void {
    this.hang(this.item(side), first);
    this.hang(this.item(other(side)), second);
  }
  private hang(item: Node, offer: Offer): void {
    const icon = item.at('icon');
    stopTweens(icon);
    icon.destroyChildren();
    Object.assign(icon, { x: 0, y: 0, scale: 1, opacity: 255 });
    icon.add(build(Shown(offer)));
    const [plate, label] = [item.child('plate'), item.child('lbl')];
    if (plate) plate.active = !!offer.name;
    if (label) write(label, offer.name ?? '');
  }

  /** What comes first can be seen already, and waits far away. */
  showAfar(step: Step): void {
    this.fill(step);
    this.isInSight = true;
    Object.assign(this.node, { active: true, opacity: 255, y: this.home + this.from, scale: this.size });
  }
  /** Settles on arrival. */
  dropNodemvoe(seconds = this.seconds): Promise<void> {
    const { node, home, hovers, size } = this;
    const last = hovers && seconds / 4;
    stopTweens(node);
    Object.assign(node, { active: true, opacity: this.isInSight ? 255 : 0, y: home + this.from, scale: size });
    this.isInSight = false;
    // What can be seen through is not read.
    tween(node).to(0.16, { opacity: 255 });
    this.pace = this.from / seconds;
    const done = new Promise<void>((resolve) => Object.assign(this, { arrive: resolve }));
    this.end(
      tween(node)
        .tag(WAY)
        .to(seconds - last, { y: home + hovers, scale: 1 })
        .to(last, { y: home }),
    );
    return done;
  }
  /** Springing back belongs to the way: who holds something of it meanwhile is waited for, too, and a new way ends it. */
  private end(way: Tween<Node>): void {
    if (this.bounces) way.to(0.5, { scaleX: 1.2, scaleY: 1 / 1.2 }, 'jelly');
    way.call(() => this.arrive());
    if (this.isHeld) this.pause();
  }
  /** There is nothing left to do: it comes within so many seconds. */
  hurry(seconds: number): void {
    const { node, home, pace } = this;
    const left = node.y - home;
    if (left / pace <= seconds) return;
    this.pace = left / seconds;
    stopTweens(node, WAY);
    this.end(tween(node).tag(WAY).to(seconds, { y: home, scale: 1 }));
  }
  /** Stands still while somebody holds something that belongs to it. */
  pause(): void {
    this.isHeld = true;
    pauseTweens(this.node);
    // Nobody has to look at it half squashed.
    if (this.node.scaleX !== this.node.scaleY) this.node.scale = 1;
  }
  resume(): void {
    this.isHeld = false;
    resumeTweens(this.node);
  }
  /** What hangs there falls onto whoever stands below. */
  async give(...sides: readonly Side[]): Promise<void> {
    const icons = sides.map((side) => this.item(side).at('icon'));
    await Promise.all(icons.map((icon) => tween(icon).to(0.2, { y: -this.falls, scale: 0.7, opacity: 0 }, 'quadIn').done));
  }
  async leave(seconds = 0.5): Promise<void> {
    if (this.stays) return;
    if (!this.bounces) void playClip(this.node, 'jelly');
    // Nobody takes anything from a board that can't be seen.
    await tween(this.node).to(seconds, { opacity: 0 }).set({ active: false }).done;
  }
}
