import { Component, link, stopTweens, tween } from 'engine';

const FADE = 0.5;
const HOLD = 0.5;

/** Blacks the screen out for a change of scene. */
export class Blackout extends Component {
  cover = link();
  private falling: Promise<void> | null = null;

  override load(): void {
    // Nobody plays in the dark.
    this.cover.on('touchStart', (touch) => touch.stop(), this);
  }

  /** Settles when the screen has been black for a moment; then it clears by itself. Who asks meanwhile waits for the same darkness. */
  fall(): Promise<void> {
    this.falling ??= this.darken();
    return this.falling;
  }
  private async darken(): Promise<void> {
    const { cover } = this;
    cover.active = true;
    stopTweens(cover);
    await tween(cover).to(FADE, { opacity: 255 }).delay(HOLD).done;
    this.falling = null;
    tween(cover).to(FADE, { opacity: 0 }).set({ active: false });
  }
}
