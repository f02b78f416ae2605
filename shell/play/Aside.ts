import { DIMMED } from 'art/components/ui/Veil';
import { Component, game, link, links, stopTweens, tween } from 'engine';

const FADE = 'aside';

/** The controls around a level: below a popup of its own they get dark with all else, its last picture they leave alone, and they are back for the next try. */
export class Aside extends Component {
  pieces = links();
  /** Keeps touches away: nobody who taps the last picture finds a control that he doesn't see. */
  shield = link();

  override load(): void {
    this.node.on('covers', this.darken, this);
    this.node.on('finale', this.leave, this);
  }
  override disable(): void {
    this.shield.active = false;
    for (const piece of this.pieces) {
      stopTweens(piece, FADE);
      piece.opacity = 255;
    }
  }

  private darken(): void {
    this.fade(DIMMED);
    const once = true;
    game.events.on('uncovered', this.lightUp, this, once);
  }
  /** No popup is left; but the level may have been left too, or its last picture have begun. */
  private lightUp(): void {
    if (this.isRunning && !this.shield.active) this.fade(255);
  }
  private leave(): void {
    this.shield.active = true;
    this.fade(0);
  }
  private fade(opacity: number): void {
    for (const piece of this.pieces) {
      stopTweens(piece, FADE);
      tween(piece).tag(FADE).to(0.3, { opacity });
    }
  }
}
