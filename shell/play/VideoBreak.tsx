import { Component, game, type Markup } from 'engine';
import { ListenerManager, ListenerType } from 'services';

/** Lies over a level while a video is watched. Nobody tells when one is broken off, but then the player touches the game again. */
class VideoBreak extends Component {
  override load(): void {
    ListenerManager.getInstance().register(ListenerType.VIDEO_ENDS, this, this.end);
    game.touches.everywhere.on('start', this.end, this);
  }
  override disable(): void {
    this.end();
  }
  private end(): void {
    this.node.destroy();
  }
}

export const videoBreak = (): Markup => (
  <node name="videoBreak">
    <VideoBreak />
  </node>
);
