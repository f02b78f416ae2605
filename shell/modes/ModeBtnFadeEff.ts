import { Component, link } from 'engine';

/** What leaves the window of its `ScrollView` fades, as far as it is out of sight. */
export class ModeBtnFadeEff extends Component {
  layout = link();

  override load(): void {
    this.node.on('scrolling', this.onScrolling, this);
  }
  override start(): void {
    this.onScrolling();
  }

  private onScrolling(): void {
    const { height } = this.node;
    for (const one of this.layout.children) {
      const y = this.layout.y + one.y;
      const seen = Math.min(height / 2, y + one.height / 2) - Math.max(-height / 2, y - one.height / 2);
      one.opacity = Math.floor((255 * Math.max(0, seen)) / one.height);
    }
  }
}
