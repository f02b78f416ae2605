import { Component, register, type Touch } from 'engine';
import { TapLayer } from 'services';

/** Ripples at every touch that ends on its node, or on something that lies on it, unless nothing could be touched yet. A thumb that holds the phone may rest on the node itself, while the other one plays. */
export class ShowTapOnRect extends Component {
  override load(): void {
    this.node.on('touchStart', (touch: Touch) => touch.leaveRoom(), this);
    this.node.on('touchEnd', this.ripple, this);
  }
  private ripple({ point, isEarly, notes }: Touch): void {
    if (isEarly || notes.ripples || !this.node.holds(point)) return;
    // What lies further out shows no second one.
    notes.ripples = true;
    TapLayer.Ins?.showTap(point);
  }
}
register({ ShowTapOnRect });
