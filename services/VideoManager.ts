import { game } from 'engine';
import { ListenerManager, ListenerType } from './ListenerManager';
import { Platforms_Android } from './Platforms_Android';

const ALWAYS = { isAlive: true };

export class VideoManager {
  private static readonly one = new VideoManager();

  static getInstance(): VideoManager {
    return VideoManager.one;
  }

  /**
   * Asks for a video; the reward comes when it was watched, perhaps before this returns.
   * That may take half a minute: if what it is bought for has gone by then, the player gets what `late` gives instead.
   */
  showVideo(onReward: () => void, boughtFor: { readonly isAlive: boolean } = ALWAYS, late: () => void = () => {}): void {
    const bus = ListenerManager.getInstance();
    let isOver = false;
    // Who taps a button twice wants one video, and the button may mean something else when its reward has come.
    const { touches } = game;
    touches.ignoreDoubleTap();
    Platforms_Android.getInstance().showRewardedVideo(() => {
      isOver = true;
      touches.ignoreDoubleTap();
      bus.trigger(ListenerType.VIDEO_ENDS);
      if (boughtFor.isAlive) onReward();
      else late();
    });
    if (!isOver) bus.trigger(ListenerType.VIDEO_BEGINS);
  }
}
