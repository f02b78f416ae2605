import { Component, links, meets } from 'engine';
import { showOnly } from 'kits/story/looks';

/** Where it comes out of the helicopter, and where it is down. */
const [TOP, DOWN] = [330, -70];
/** Seconds until it hangs below its parachute. */
const OPENS = 0.5;

/** Floats down. While it touches one of its takers, its node says "reached" with that one. */
export class Parcel extends Component {
  /** The boxes of those who may stand below it. */
  takers = links();
  private age = 0;
  private seconds = 0;
  private land: (() => void) | null = null;

  /** Begins at the top, also once more; settles when it is down, or when somebody has taken it. */
  fall(load: string, seconds: number): Promise<void> {
    showOnly(this.node.at('load'), load);
    Object.assign(this, { age: 0, seconds });
    Object.assign(this.node, { active: true, opacity: 255 });
    this.place();
    return this.wait(new Promise<void>((resolve) => Object.assign(this, { land: resolve })));
  }
  end(): void {
    this.seconds = 0;
    this.land?.();
    this.land = null;
  }

  override update(seconds: number): void {
    if (!this.seconds) return;
    this.age += seconds;
    this.place();
    const box = this.node.at('rect').worldBox();
    for (const taker of this.takers) if (this.seconds && meets(box, taker.worldBox())) this.node.emit('reached', taker);
    if (this.age >= this.seconds) this.end();
  }
  /** It gets slower and slower. */
  private place(): void {
    const way = Math.min(1, this.age / this.seconds);
    this.node.y = TOP + (DOWN - TOP) * way * (1.6 - 0.6 * way);
    this.node.scale = Math.min(1, 0.3 + (0.7 * this.age) / OPENS);
    this.node.angle = 5 * Math.sin(this.age * 2);
  }
}
