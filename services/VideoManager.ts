import { Platforms_Android } from './Platforms_Android';

export class VideoManager {
  private static readonly one = new VideoManager();

  static getInstance(): VideoManager {
    return VideoManager.one;
  }

  /** Asks for a video; the reward comes when it was watched, perhaps before this returns. */
  showVideo(onReward: () => void): void {
    Platforms_Android.getInstance().showRewardedVideo(onReward);
  }
}
