/*
 * Plays the ripple of a tap with sprites from a pool: each spread takes one, lets it grow and fade
 * for 0.3 seconds and puts it back. The layer that loaded last can be reached through Ins until it
 * unloads.
 */
import { ROLE } from 'art/palette';
import { picture } from 'art/pictures';
import { build, Component, NodePool, type Point, register, Sprite, tween } from 'engine';

const ring = (width: number, colour: string, more = ''): string => `<circle r="46" fill="none" stroke="${colour}" stroke-width="${width}" ${more}/>`;
const ripple = picture(ring(12, ROLE.bar, 'stroke-opacity=".25"') + ring(7, '#ffffff'));

/** Shows where a finger has tapped: two rings, one after the other. */
export class TapLayer extends Component {
  private static _instance: TapLayer | null = null;
  static get Ins(): TapLayer | null {
    return TapLayer._instance;
  }
  private pool!: NodePool;

  override load(): void {
    TapLayer._instance = this;
    this.pool = this.node.attach(NodePool, { make: () => build(<Sprite picture={ripple} />) });
  }
  override unload(): void {
    // A newer layer may have taken the place already, and its reference must stay.
    if (TapLayer._instance === this) TapLayer._instance = null;
  }

  /** A point of the canvas. */
  showTap(point: Point): void {
    this.once(() => this.spread(point));
    // The first ring still runs at 0.2 seconds, so a tap needs two sprites at once.
    this.once(() => this.spread(point), 0.2);
  }
  private spread(point: Point): void {
    const one = this.node.add(this.pool.take());
    // A reused sprite ended its last run at scale 1.5 and opacity 0, so both are set back here.
    Object.assign(one, { position: this.node.toLocal(point), opacity: 255, scale: 0.5 });
    tween(one)
      .to(0.3, { scale: 1.5, opacity: 0 }, 'quadOut')
      .call(() => this.pool.put(one));
  }
}

register({ TapLayer });
