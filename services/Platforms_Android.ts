import { game, guarded } from 'engine';

/** What the phone's host offers under the name `classname`. It answers through the global `Platforms_Android`. */
type Host = Readonly<Record<string, (() => unknown) | undefined>>;
type HostCall = 'onShowVideoAD' | 'onShowBannerAD' | 'engterGame' | 'overGame' | 'yszc';

const SECOND_BANNER = 30;

/** The way to the phone's host application: it shows videos and banners. In a browser there is none, and every video counts as watched. */
export class Platforms_Android {
  private static readonly one = new Platforms_Android();

  /** 0: the host shows no advertisements. */
  gType = 3;
  hasinit = false;
  isOnAndroid = false;
  readonly classname: string = import.meta.env.VITE_HOST_BRIDGE ?? 'GameHost';
  private cb_videoComplete: (() => void) | null = null;

  static getInstance(): Platforms_Android {
    return Platforms_Android.one;
  }

  onInit(done?: () => void): void {
    if (!this.hasinit) {
      this.hasinit = true;
      this.isOnAndroid = this.host !== undefined;
      this.InitGetGGType();
      done?.();
    }
    this.showBanner();
    game.later(() => this.showBanner(), SECOND_BANNER);
  }

  InitGetGGType(): void {
    guarded('host', 'getGGType', () => {
      const told = Number(this.host?.getGGType?.() ?? this.gType);
      if (Number.isInteger(told)) this.gType = told;
    });
  }

  showBanner(): void {
    if (this.gType !== 0) this.call('onShowBannerAD');
  }

  /** Only the newest request is rewarded, and only once. */
  showRewardedVideo(complete: () => void): void {
    this.cb_videoComplete = complete;
    if (this.isOnAndroid && this.gType !== 0) this.call('onShowVideoAD');
    else this.onVideoComplete();
  }

  /** The host calls this when a video was watched to its end. */
  onVideoComplete(): void {
    const reward = this.cb_videoComplete;
    this.cb_videoComplete = null;
    if (reward) guarded('video', 'reward', reward);
  }

  engterGame(): void {
    this.call('engterGame');
  }
  gameOver(): void {
    this.call('overGame');
  }
  /** The host's page about privacy. */
  yszc(): void {
    this.call('yszc');
  }

  private get host(): Host | undefined {
    return (globalThis as unknown as Record<string, Host | undefined>)[this.classname];
  }

  private call(operation: HostCall): void {
    // Called on the host itself: an object that a phone puts into the page knows its functions only so.
    if (this.isOnAndroid) guarded('host', operation, () => this.host?.[operation]?.());
  }
}
