import { Component, link } from 'engine';

/** Its node reaches from its own place to another node, however far that is dragged: a leg, a rope, a rubber band. What it reaches turns along. */
export class Spans extends Component {
  to = link();
  /** What it measures without being stretched; its drawing hangs down so far. */
  long = 100;

  override start(): void {
    this.lateUpdate();
  }
  override lateUpdate(): void {
    const { node, to } = this;
    const end = node.parent?.toLocal(to.toWorld()) ?? to.position;
    const [right, up] = [end.x - node.x, end.y - node.y];
    node.scaleY = Math.hypot(right, up) / this.long;
    node.angle = (Math.atan2(up, right) * 180) / Math.PI + 90;
    to.angle = node.angle;
  }
}
