import type { Light } from 'art/light';
import { type Side, stripes, stripesAt } from 'art/places';
import { STAGE } from 'art/stage';
import { Component, link, Sprite } from 'engine';
import { onRoad } from './Place';
import { made } from './ui/made';

/** The ground of a road, which goes by below the runners. */
export class Track extends Component {
  side: Side = 'country';
  light: Light = 'day';
  /** Distance a second. */
  speed = 0;
  /** How far the runners have come. */
  run = 0;
  ground = link();
  private rows: readonly Sprite[] = [];

  override preload(): void {
    const picture = stripes(this.side, this.light);
    this.rows = stripesAt(0.99).map(() => Object.assign(made(Sprite, this.ground, 'stripe'), { picture, kind: 'filled', fillFrom: 'bottom' }));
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

/** Further away nothing is to be seen. */
const LONGEST = 8;
const GROWS = 0.4;

/** A thing on or beside a road that comes nearer as the road goes by. */
export class OnTrack extends Component {
  lane = 0;
  far = LONGEST;
  /** What has gone by comes again from afar. */
  again = false;
  private track: Track | null = null;
  private own = { x: 1, y: 1 };

  override load(): void {
    this.track = this.node.lineage.map((one) => one.get(Track)).find((one) => one) ?? null;
    const { scale } = onRoad(this.lane, this.far);
    this.own = { x: this.node.scaleX / scale, y: this.node.scaleY / scale };
  }
  override enable(): void {
    this.queue();
  }
  override update(seconds: number): void {
    const speed = this.track?.speed ?? 0;
    if (!speed) return;
    this.far = Math.max(0.1, this.far - speed * seconds);
    if (this.again && this.far < 0.5) {
      this.far += LONGEST - 0.5;
      this.queue();
    }
    const { x, y, scale } = onRoad(this.lane, this.far);
    // What comes over the horizon does not jump out of it.
    const seen = scale * Math.min(1, (LONGEST - this.far) / GROWS);
    Object.assign(this.node, { x, y, scaleX: this.own.x * seen, scaleY: this.own.y * seen });
  }

  /** What is farther away lies behind. */
  private queue(): void {
    const siblings = this.node.parent?.children ?? [];
    const nearer = siblings.findIndex((one) => (one.get(OnTrack)?.far ?? LONGEST) < this.far);
    if (nearer >= 0) this.node.index = nearer > this.node.index ? nearer - 1 : nearer;
  }
}
