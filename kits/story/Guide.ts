import { GuideHand } from 'art/components/ui/GuideHand';
import { Component, game, link, type Node, type Point } from 'engine';

export interface Guidance {
  /** It drags from the one thing to this one, else it taps. */
  to?: Node | null;
  /** A few words that come and go with the hand. */
  hint?: Node | null;
  /** The hand taps from above, where a bar would hide it. */
  hangs?: boolean;
  /** Seconds until it comes. */
  after?: number;
  /** It goes at the next touch, or only when the level says so. */
  until?: 'touch' | 'told';
  /** The panel's own finger may come once this one has gone. */
  thenPanel?: boolean;
}

/** A hand that shows the first move. */
export class Guide extends Component {
  hand = link(GuideHand);
  private told: Guidance = {};

  show(at: Node, guidance: Guidance = {}): void {
    this.cancel(this.come);
    this.showAll(false);
    this.told = guidance;
    Object.assign(this.hand, { from: at, to: guidance.to ?? null, hangs: guidance.hangs ?? false });
    if (guidance.after) this.once(this.come, guidance.after);
    else this.come();
  }
  private readonly come = (): void => {
    this.showAll(true);
    if (this.told.until !== 'told') game.touches.everywhere.on('start', this.touched, this);
  };

  /** Touches go on telling the panel that the player knows what to do. */
  private touched(point: Point): void {
    const panel = this.node.child('timehintsystem');
    if (!panel || !game.touches.under(point)?.lineage.includes(panel)) this.hide();
  }

  hide(): void {
    this.cancel(this.come);
    this.showAll(false);
    if (this.told.thenPanel !== false) this.node.emit('SWITCHGUIDEHINT', true);
  }
  private showAll(isShown: boolean): void {
    for (const node of [this.hand.node, this.told.hint]) if (node) node.active = isShown;
  }
}
