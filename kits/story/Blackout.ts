import { Curtain } from 'art/components/ui/Curtains';
import { Punchline } from 'art/components/ui/Punchline';
import { Component, game, link, Shield } from 'engine';

const DRAWN = 0.5;
const HOLD = 0.5;
/** Seconds to read a letter on it. */
const LETTER = 0.2;

/** A curtain for a change of scene. */
export class Blackout extends Component {
  cover = link(Curtain);
  /** On the curtain. */
  words = link(Punchline);
  private falling: Promise<void> | null = null;

  override load(): void {
    // Nobody plays behind it.
    this.cover.node.attach(Shield);
  }

  /** Settles when it has been closed for a moment, or until these lines on it have been read; then it opens by itself. Who asks meanwhile waits for the same one. */
  fall(...lines: readonly string[]): Promise<void> {
    this.falling ??= this.close(lines);
    return this.falling;
  }
  private async close(lines: readonly string[]): Promise<void> {
    await this.cover.fall(DRAWN);
    // What hangs on a finger belongs to the scene before.
    game.touches.breakOffIn(this.node);
    for (const line of lines) {
      this.words.text = line.trim();
      this.words.node.active = true;
      await this.wait(LETTER * line.length);
    }
    if (!lines.length) await this.wait(HOLD);
    this.words.node.active = false;
    this.falling = null;
    void this.cover.open(DRAWN);
  }
}
