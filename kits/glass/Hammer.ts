import { type Bubble, Component, links, type Node, type Point, playClip, type Tween, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { HITS, type Hit, isInside } from 'kits/drag/hits';
import { Cover } from 'kits/find/Cover';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';

/** Breaks locked covers open: it strikes where it was dropped, and lies at home again. With the last of them it is gone. It hops when one of them is tapped. */
export class Hammer extends Component {
  /** In the order in which they are tried. */
  breaks = links();
  /** Say no to it. */
  refusedBy = links();
  /** Struck by the finger itself, these keep it from what it only touches beside them. */
  shields = links();
  sound = 'lv306_1_1';
  private home: Point = { x: 0, y: 0 };
  private isStriking = false;

  override load(): void {
    this.home = this.node.position;
    const picks = (): Node | null => (this.isStriking ? null : this.node);
    const hits: Hit = (hammer, place, finger) =>
      HITS.boxes(hammer, place) && (HITS.on(hammer, place, finger) || !this.shields.some((one) => one.isActiveInTree && isInside(one, finger)));
    const plan = { hits, after: 'lies', misses: 'home', hitSound: '', missSound: '', isCopied: false, picks } as const;
    this.node.attach(Draggable, { ...plan, onto: this.whole, refusedBy: this.refusedBy });
    this.node.on('dropped', ({ data }: Bubble<Node>) => this.strike(data), this);
    for (const place of this.breaks) onTap(place, this, () => this.offers(place), { sound: '' });
    // Some of them may open in another way, too.
    for (const place of this.breaks) place.on('opened', () => Object.assign(this.node.the(Draggable), { onto: this.whole }), this);
  }
  private get whole(): readonly Node[] {
    return this.breaks.filter((node) => !node.the(Cover).isOpen);
  }

  /** Whoever taps what has to be broken is shown with what. */
  private offers(place: Node): void {
    if (this.node.isActiveInTree && !this.isStriking && this.whole.includes(place)) void playClip(this.node, 'beat');
  }
  private async strike(place: Node): Promise<void> {
    const { node } = this;
    const blow = (steps: Tween<Node>): Tween<Node> =>
      steps
        .by(0.1, { angle: 30 })
        .call(() => void AudioManager.playEffect(this.sound))
        .by(0.1, { angle: -40 })
        .by(0.1, { angle: 10 });
    this.isStriking = true;
    await blow(blow(tween(node))).done;
    this.isStriking = false;
    void place.the(Cover).open();
    node.position = this.home;
    if (!this.whole.length) node.active = false;
  }
}
