import { Component, distance, link, links, type Node, playClip, register, ScrollView, type Touch, tween } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { inputOf } from 'kits/story/InputGate';
import { AudioManager } from 'services';

/** A finger that goes further is no tap. */
const STILL = 30;

/** A piece in one of the lists. Once it is in its place, the root hears "onCompOne" with its number. */
export class Item_228_1 extends Component {
  /** What has to be in place before. */
  preEventIdArr: readonly number[] = [];
  eventId = 0;
  targetNode = link();
  /** Whoever or whatever takes it as well as its place. */
  isFor = links();
  compShowNodeArr = links();
  compHideNodeArr = links();

  override start(): void {
    this.node.on('dropped', this.onComp, this);
    this.node.on('touchStart', () => inputOf(this.node).isOpen && void AudioManager.playEffect('button'), this);
    // Whoever only taps it sees where it belongs.
    this.node.on('touchEnd', ({ point, startPoint }: Touch) => inputOf(this.node).isOpen && distance(point, startPoint) < STILL && this.hops(), this);
  }
  /** What it needs and isn't in place yet. */
  lacks(done: readonly number[]): readonly number[] {
    return this.preEventIdArr.filter((id) => !done.includes(id));
  }
  isAt(place: Node | null): boolean {
    return place === this.targetNode || this.isFor.some((one) => one === place);
  }
  /** Shows its gap, and itself in its list, which may have been pulled away from it. */
  async hops(): Promise<void> {
    const { node } = this;
    void playClip(this.targetNode, 'jelly');
    const { parent: row } = node;
    const list = row?.parent;
    // The hop would bring it before its time.
    if (!node.active || !row || !list) return;
    const [middle, room] = [row.x + node.x, (list.width - node.width) / 2];
    const inSight = Math.max(-room, Math.min(room, middle));
    if (inSight !== middle) {
      list.get(ScrollView)?.stop();
      await tween(row).by(0.3, { x: inSight - middle }, 'quadOut').done;
    }
    // A jump would take it out of the list, where nobody sees it.
    await playClip(node, 'beat');
  }
  /** All other places say no. */
  belongsTo(others: readonly Node[], done: readonly number[]): void {
    Object.assign(this.node.the(Draggable), {
      onto: [this.targetNode, ...this.isFor],
      refusedBy: others.filter((other) => other !== this.targetNode),
      accepts: () => !this.lacks(done).length,
    });
  }
  private onComp(): void {
    for (const node of this.compShowNodeArr) node.active = true;
    for (const node of this.compHideNodeArr) node.active = false;
    this.node.bubble('onCompOne', this.eventId);
  }
}
register({ Item_228_1 });
