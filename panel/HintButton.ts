import { FloatButton } from 'art/components/ui/FloatButton';
import { VideoManager } from 'services';

/** Its badge tells what the next look at the hint costs: a video, one of the player's free hints, or nothing more. */
export class HintButton extends FloatButton {
  /** Takes a free hint from the player. */
  private spend = (): void => {};

  constructor() {
    super();
    Object.assign(this, { icon: 'light-bulb', caption: '提示', tone: 'green', badge: 'video' });
  }

  /** The next look costs a free hint. */
  offer(spend: () => void): void {
    this.spend = spend;
    this.badge = 'free';
  }
  /** There is a new hint, for which a free one that is on offer pays, too. */
  renew(): void {
    this.badge ??= 'video';
  }
  /** Shows the hint once it is paid, unless the buyer has gone by then. */
  sell(show: (hasVideo: boolean) => void, buyer: { readonly isAlive: boolean }): void {
    const hasVideo = this.badge === 'video';
    if (this.badge === 'free') this.spend();
    const look = (): void => {
      // A free hint that has come during the video stays with the player.
      this.badge = null;
      show(hasVideo);
    };
    if (hasVideo) VideoManager.getInstance().showVideo(look, buyer);
    else look();
  }
}
