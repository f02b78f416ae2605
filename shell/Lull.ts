import { Component, game } from 'engine';
import { ListenerManager, ListenerType } from 'services';

/** Seconds within which a second tap belongs to the first. */
export const LULL = 0.3;

/** Keeps fingers away for a moment; its node lies over everything. */
export class Lull extends Component {
  /** Who taps a button twice wants one video, and the button may mean something else when its reward has come. */
  override filled(): void {
    for (const type of [ListenerType.VIDEO_BEGINS, ListenerType.VIDEO_ENDS]) ListenerManager.getInstance().register(type, this, this.begin);
  }
  begin(): void {
    this.node.active = true;
    this.once(this.end, LULL);
  }
  private readonly end = (): void => {
    this.node.active = false;
  };
}

/** Something new has come, or a button means something else: the second half of a double tap was meant for what was there before. */
export const ignoreDoubleTap = (): void => game.find('Canvas/lull')?.the(Lull).begin();
