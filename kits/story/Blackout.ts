import { Component, link, stopTweens, tween } from 'engine';

const FADE = 0.5;
const HOLD = 0.5;

/** Blacks the screen out for a change of scene. */
export class Blackout extends Component {
  cover = link();

  override load(): void {
    // Nobody plays in the dark.
    this.cover.on('touchStart', (touch) => touch.stop(), this);
  }

  /** Settles when the screen has been black for a moment; then it clears by itself. */
  async fall(): Promise<void> {
    const { cover } = this;
    cover.active = true;
    stopTweens(cover);
    cover.opacity = 0;
    await tween(cover).to(FADE, { opacity: 255 }).delay(HOLD).done;
    tween(cover).to(FADE, { opacity: 0 }).set({ active: false });
  }
}
