import { Popup } from 'art/components/ui/Popup';
import { RoundButton } from 'art/components/ui/RoundButton';
import { Veil } from 'art/components/ui/Veil';
import { Component, holds, links, type Markup, maybe, type Point, playClip, type Touch } from 'engine';
import { areaOf } from 'kits/drag/hits';
import { AudioManager } from 'services';

/** Canvas units: a finger that goes so far across has turned a page. */
const SWIPE = 60;

/** A popup with pages that one leafs through, as far as they are known. They are counted from 1. */
export class Leaves extends Component {
  pages = links();
  prev = maybe();
  next = maybe();
  sound = '300_ef_paper';
  /** The page that is seen, or was seen last. */
  page = 1;
  /** All pages are known from the start, or only those that somebody has `read`. */
  isOpen = false;
  private readonly known = new Set<number>();

  override load(): void {
    this.prev?.on('tap', () => this.turn(this.page - 1), this);
    this.next?.on('tap', () => this.turn(this.page + 1), this);
    this.node.on('touchEnd', this.answer, this);
  }
  /** Whoever swipes leafs. A tap beside the pages, or beside the panel's "rect" if it has one, puts them away; one on them shows what does. */
  private answer({ target, startPoint, point }: Touch): void {
    if (target !== this.node) return;
    const across = point.x - startPoint.x;
    const page = this.page - Math.sign(across);
    const popup = this.node.the(Popup);
    if (Math.abs(across) > SWIPE) {
      if (this.isKnown(page)) this.turn(page);
    } else if (!holds(areaOf(popup.panel).worldBox(), point)) popup.putAway();
    else if (popup.closeButton) void playClip(popup.closeButton, 'beat');
  }
  /** Opens it at this page, which is known from then on, or at the one that was seen last. Settles with the page at which it is closed. */
  async read(page = this.page): Promise<number> {
    this.known.add(page);
    this.turn(page);
    this.node.the(Popup).open();
    await new Promise<void>((resolve) => this.node.onNext('closed', () => resolve(), this));
    return this.page;
  }
  private turn(page: number): void {
    void AudioManager.playEffect(this.sound);
    this.page = page;
    for (const [i, node] of this.pages.entries()) node.active = i + 1 === page;
    if (this.prev) this.prev.active = this.isKnown(page - 1);
    if (this.next) this.next.active = this.isKnown(page + 1);
    this.node.emit('turned', page);
  }
  private isKnown(page: number): boolean {
    return page > 0 && page <= this.pages.length && (this.isOpen || this.known.has(page));
  }
}

interface Plan {
  name: string;
  pages: readonly Markup[];
  /** Where their middle is. */
  at?: Point;
  /** What they lie on. */
  back: Markup;
  /** The button that closes it: a node "close". */
  close: Markup;
  /** How far the two arrows are from the middle, and how high; without them one can't leaf. */
  arrows?: Point;
  isOpen?: boolean;
  sound?: string;
  /** Lies on the paper, whatever the page. */
  children?: Markup;
}

/** A popup with a node for each page: "panel/page1", "panel/page2" ... */
export const LeavesBox = ({ name, pages, at = { x: 0, y: 0 }, back, close, arrows, children, ...leaves }: Plan): Markup => (
  <node name={name} active={false} width={720} height={2400}>
    <Popup panel="./panel" veil="./veil" closeButton="./panel/close" isBreak />
    <Leaves pages={pages.map((_, i) => `./panel/page${i + 1}`)} {...(arrows && { prev: './panel/prev', next: './panel/next' })} {...leaves} />
    <Veil name="veil" />
    <node name="panel">
      {back}
      {pages.map((page, i) => (
        <node name={`page${i + 1}`} {...at} active={false}>
          {page}
        </node>
      ))}
      {children}
      {arrows && <RoundButton name="prev" icon="back" tone="violet" d={88} x={-arrows.x} y={arrows.y} />}
      {arrows && <RoundButton name="next" icon="next" tone="violet" d={88} {...arrows} />}
      {close}
    </node>
  </node>
);
