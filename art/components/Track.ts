import type { Light } from 'art/light';
import { depthOf, type Side, stripes, stripesAt } from 'art/places';
import { STAGE } from 'art/stage';
import { Component, maybe, Sprite } from 'engine';
import { onRoad } from './spots';
import { made } from './ui/made';

/** The ground of a road, which goes by below the runners. */
export class Track extends Component {
  side: Side = 'country';
  light: Light = 'day';
  /** Distance a second. Below 0 they run towards the viewer, and all goes away from him. */
  speed = 0;
  /** How far the runners have come. */
  run = 0;
  /** Shows the stripes of the road; without it only things go by. */
  ground = maybe();
  /** Where a thing stands, by lane and distance, if this is no usual road. */
  spot: typeof onRoad | null = null;
  /** Between these distances there is something to be seen. */
  nearest = 0.5;
  farthest = 0;
  private rows: readonly Sprite[] = [];

  override preload(): void {
    this.farthest ||= depthOf(this.side);
    const { ground } = this;
    if (!ground) return;
    const picture = stripes(this.side, this.light);
    this.rows = stripesAt(0.99).map(() => Object.assign(made(Sprite, ground, 'stripe'), { picture, kind: 'filled', fillFrom: 'bottom' }));
    this.lay();
  }
  override update(seconds: number): void {
    if (!this.speed) return;
    this.run += this.speed * seconds;
    this.lay();
  }

  /** The second colour lies over the whole ground, and each stripe shows a row of it. */
  private lay(): void {
    const places = stripesAt(this.run);
    this.rows.forEach((row, i) => {
      const [top, bottom] = places[i] ?? [0, 0];
      const { y = 0, h = 1 } = row.picture?.frame ?? {};
      row.fillStart = 1 - (Math.min(bottom, STAGE.bottom) - y) / h;
      row.fillRange = (Math.min(bottom, STAGE.bottom) - top) / h;
    });
  }
}

const GROWS = 0.4;

/** A thing on or beside a road that comes nearer as the road goes by. */
export class OnTrack extends Component {
  lane = 0;
  /** Without a word it begins where the track comes into sight. */
  far = 0;
  /** What has gone by comes again from the other end. */
  again = false;
  /** It lies on the ground, and so the distance takes more of its height. */
  isFlat = false;
  private track: Track | null = null;
  private own = { x: 1, y: 1 };

  override load(): void {
    this.track = this.node.lineage.map((one) => one.get(Track)).find((one) => one) ?? null;
    this.far ||= this.end;
    const { scale } = this.place();
    this.own = { x: this.node.scaleX / scale, y: this.node.scaleY / this.high(scale) };
  }
  override enable(): void {
    this.queue();
  }
  override update(seconds: number): void {
    const { node, own } = this;
    const { speed, nearest } = this.track ?? { speed: 0, nearest: 0 };
    if (!speed) return;
    this.far = Math.max(0.1, this.far - speed * seconds);
    if (this.again && (speed > 0 ? this.far < nearest : this.far > this.end)) {
      this.far += Math.sign(speed) * (this.end - nearest);
      this.queue();
    }
    const { x, y, scale } = this.place();
    // What comes over the horizon does not jump out of it.
    const seen = Math.max(0, Math.min(1, (this.end - this.far) / GROWS));
    node.x = x;
    node.y = y;
    node.scaleX = own.x * scale * seen;
    node.scaleY = own.y * this.high(scale) * seen;
  }

  private get end(): number {
    return this.track?.farthest ?? depthOf('country');
  }
  private place(): ReturnType<typeof onRoad> {
    return (this.track?.spot ?? onRoad)(this.lane, this.far);
  }
  private high(scale: number): number {
    return this.isFlat ? scale * scale : scale;
  }
  /** What is farther away lies behind. */
  private queue(): void {
    const siblings = this.node.parent?.children ?? [];
    const nearer = siblings.findIndex((one) => (one.get(OnTrack)?.far ?? this.end) < this.far);
    if (nearer >= 0) this.node.index = nearer > this.node.index ? nearer - 1 : nearer;
  }
}
