import { Component, register, type Touch } from 'engine';
import { TapLayer } from 'services';

/** Ripples at every touch that ends on its node, or on something that lies on it. */
export class ShowTapOnRect extends Component {
  override load(): void {
    this.node.on('touchEnd', ({ point }: Touch) => this.node.holds(point) && TapLayer.Ins?.showTap(point), this);
  }
}
register({ ShowTapOnRect });
