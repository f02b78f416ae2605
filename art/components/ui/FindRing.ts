import type { Tone } from 'art/palette';
import { picture } from 'art/pictures';
import { ring } from 'art/ui/marks';
import { redrawn, Sprite, stopTweens, tween } from 'engine';

/** The pen begins at the upper left. */
const START = 0.34;

/** A ring around a found thing, drawn by a quick hand whenever it is shown. */
export class FindRing extends Sprite {
  declare tone: Tone;
  declare w: number;
  declare h: number;

  override preload(): void {
    Object.assign(this, { picture: picture(ring(this.w, this.h, this.tone)), kind: 'filled', fillFrom: 'around', fillStart: START });
  }
  override enable(): void {
    stopTweens(this.node, 'pen');
    this.fillRange = 0;
    tween(this as FindRing)
      .tag('pen')
      .to(0.35, { fillRange: -1 }, 'sineInOut');
  }
}
redrawn(FindRing, { tone: 'red', w: 120, h: 90 });
