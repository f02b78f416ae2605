import { STAGE } from 'art/stage';
import { Component, game } from 'engine';

/** Covers the whole canvas around its middle. Below it everything counts in the units of the stage, 720 across. */
export class FullScreen extends Component {
  override preload(): void {
    this.fit();
    game.events.on('resize', this.fit, this);
  }
  private fit(): void {
    const { width, height } = game.screen;
    Object.assign(this.node, {
      scale: (this.node.parent?.width || width) / STAGE.w,
      width: STAGE.w,
      height: (height / width) * STAGE.w,
    });
  }
}
