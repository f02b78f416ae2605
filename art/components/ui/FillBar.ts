/*
 * Draws a bar in three layers: the track as its own art, a sliced sprite that stretches with the
 * value, and one drawing with all milestones. `preload` builds them, and from then on a new
 * `value` goes through `changed` to `fillUp`, which leaves the track alone.
 */
import { ROLE, TONES, type Tone } from 'art/palette';
import { picture } from 'art/pictures';
import { at, box, dot, type Svg } from 'art/svg';
import { redrawn, Sprite } from 'engine';
import { Drawn } from './Drawn';
import { type IconName, icon } from './glyphs';
import { made } from './made';

/** Where a reward waits on the way, 0 to 1. */
export interface Milestone {
  readonly at: number;
  readonly icon: IconName;
}

const RIM = 6;

const track = (w: number, h: number): Svg =>
  box(-w / 2, -h / 2 + 4, w, h, ROLE.shade, h / 2, 'opacity=".2"') + box(-w / 2, -h / 2, w, h, ROLE.barEdge, h / 2);

/**
 * The ends are round and the middle is 8 wide. The slicing borders cover the ends, so just that
 * middle stretches.
 */
const filling = (h: number, tone: Tone): Svg =>
  box(0, -h / 2, h + 8, h, TONES[tone].base, h / 2) + box(h * 0.3, -h * 0.38, h * 0.4 + 8, h * 0.3, TONES[tone].light, h * 0.15, 'opacity=".8"');

/**
 * Measured inside the rim: in a bar 400 wide, 0.5 stands at 0 and 0.75 at 97.
 */
const milestone = ({ at: place, icon: sign }: Milestone, { w, h, value }: FillBar): Svg =>
  at(
    (place - 0.5) * (w - 2 * RIM),
    0,
    dot(0, 3, h * 0.62, ROLE.barEdge) + dot(0, 0, h * 0.62, value >= place ? TONES.yellow.light : ROLE.paper) + icon(sign, h * 0.86),
  );

/** A bar that fills up: `bar.value = 0.6`, or `tween(bar).to(0.5, { value: 0.6 })`. */
export class FillBar extends Drawn {
  /** From 0 to 1. */
  declare value: number;
  declare tone: Tone;
  declare milestones: readonly Milestone[];
  declare w: number;
  declare h: number;
  private filling: Sprite | null = null;
  private signs: Drawn | null = null;

  override preload(): void {
    const { w, h } = this;
    const inner = h - 2 * RIM;
    this.art = track(w, h);
    this.filling = made(Sprite, this.node, 'filling', 0);
    Object.assign(this.filling, {
      kind: 'sliced',
      keepsSize: true,
      picture: picture(filling(inner, this.tone)),
      borders: [inner / 2, 0, inner / 2, 0],
    });
    Object.assign(this.filling.node, { x: RIM - w / 2, anchorX: 0, height: inner });
    this.signs = made(Drawn, this.node, 'milestones', 1);
    // Needs `filling` and `signs` to exist, since it passes over whichever is still null.
    this.fillUp();
    super.preload();
  }
  override changed(field: string): void {
    // Before `preload` a new value is just kept; `preload` then draws it.
    if (field !== 'value') super.changed(field);
    else if (this.life.preloaded) this.fillUp();
  }

  private fillUp(): void {
    const { w, h, value } = this;
    const room = w - 2 * RIM;
    if (this.filling) {
      this.filling.node.active = value > 0;
      // Never narrower than the two round ends: with the usual size, 0.02 would give 7.76 and
      // becomes 28. Values above 1 stop at the full 388.
      this.filling.node.width = Math.max(h - 2 * RIM, Math.min(1, value) * room);
    }
    // Drawn anew with each value, because a milestone turns yellow once the value reaches it.
    if (this.signs) this.signs.art = this.milestones.map((one) => milestone(one, this)).join('');
  }
}
redrawn(FillBar, { value: 0, tone: 'green', milestones: [], w: 400, h: 40 });
