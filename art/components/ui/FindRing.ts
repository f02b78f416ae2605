import { TONES, type Tone } from 'art/palette';
import { picture } from 'art/pictures';
import { line, type Svg } from 'art/svg';
import { redrawn, Sprite, stopTweens, tween } from 'engine';

/** A hand-drawn ring around a found thing. */
const ring = (w: number, h: number, tone: Tone): Svg => {
  const [x, y] = [w / 2, h / 2];
  const d = `M${-x * 0.5} ${-y * 0.94}C${x * 0.5} ${-y * 1.25} ${x * 1.1} ${-y * 0.5} ${x} ${y * 0.1}C${x * 0.9} ${y * 0.95} ${-x * 0.3} ${y * 1.2} ${-x * 0.82} ${y * 0.62}C${-x * 1.25} ${y * 0.05} ${-x * 0.9} ${-y * 0.9} ${x * 0.1} ${-y * 1.06}`;
  return line(d, '#ffffff', 17) + line(d, TONES[tone].base, 10);
};

/** The pen begins at the upper left. */
const START = 0.34;

/** A quick hand draws a mark. */
export const drawMark = (mark: Sprite, seconds = 0.35): void => {
  mark.node.active = true;
  stopTweens(mark.node, 'pen');
  Object.assign(mark, { kind: 'filled', fillFrom: 'around', fillRange: 0 });
  tween(mark).tag('pen').to(seconds, { fillRange: -1 }, 'sineInOut');
};

/** A ring around a found thing, drawn whenever it is shown. */
export class FindRing extends Sprite {
  declare tone: Tone;
  declare w: number;
  declare h: number;

  override preload(): void {
    Object.assign(this, { picture: picture(ring(this.w, this.h, this.tone)), fillStart: START });
  }
  override enable(): void {
    drawMark(this);
  }
}
redrawn(FindRing, { tone: 'red', w: 120, h: 90 });
