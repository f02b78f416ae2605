import { Component, register, type Touch } from 'engine';

/** While one builds a scene: prints where its node was tapped, measured from its anchor. */
export class ClickLogPosition_Common extends Component {
  override start(): void {
    this.node.on('touchEnd', ({ point }: Touch) => console.log(JSON.stringify(this.node.toLocal(point))), this);
  }
}
register({ ClickLogPosition_Common });
