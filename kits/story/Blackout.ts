import { Curtain } from 'art/components/ui/Curtains';
import { Component, link, type Touch } from 'engine';

const DRAWN = 0.5;
const HOLD = 0.5;

/** A curtain for a change of scene. */
export class Blackout extends Component {
  cover = link(Curtain);
  private falling: Promise<void> | null = null;

  override load(): void {
    // Nobody plays behind it.
    this.cover.node.on('touchStart', (touch: Touch) => touch.stop(), this);
  }

  /** Settles when it has been closed for a moment; then it opens by itself. Who asks meanwhile waits for the same one. */
  fall(): Promise<void> {
    this.falling ??= this.close();
    return this.falling;
  }
  private async close(): Promise<void> {
    await this.cover.fall(DRAWN);
    await this.wait(HOLD);
    this.falling = null;
    void this.cover.open(DRAWN);
  }
}
