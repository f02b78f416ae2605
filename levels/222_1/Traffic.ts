import { Component, link, links, register, tween } from 'engine';
import { Car_222_1 } from './Car_222_1';

/** Seconds from one pair of cars to the next, and until a full road is asked again. */
const [INTERVAL, AGAIN] = [0.75, 0.15];
/** Where the first car stops, and how far apart they queue. */
const LINES = { left: { x: 160, apart: 190 }, right: { x: -180, apart: -185 } } as const;

/** Cars in both directions, and the light that stops them. */
export class Traffic extends Component {
  carLeft = links();
  carRight = links();
  redLight = link();
  greenLight = link();
  zebraCrossing = link();
  splash = link();
  isGreenLight = true;
  private carIndex = 1;
  private timer = INTERVAL;

  override start(): void {
    for (const [first, ...rest] of [this.cars('left'), this.cars('right')]) {
      first?.onResume();
      for (const car of rest) car.onStop();
    }
  }
  private cars(side: 'left' | 'right'): Car_222_1[] {
    return (side === 'left' ? this.carLeft : this.carRight).map((node) => node.the(Car_222_1));
  }
  override update(seconds: number): void {
    if (!this.isGreenLight) return;
    this.timer -= seconds;
    if (this.timer > 0) return;
    const [left, right] = [this.cars('left'), this.cars('right')];
    const next = left[this.carIndex];
    if (next?.node.active) {
      this.timer = AGAIN;
      return;
    }
    next?.onResume();
    right[this.carIndex]?.onResume();
    this.carIndex = (this.carIndex + 1) % left.length;
    this.timer = INTERVAL;
  }

  /** Whoever has passed the line drives on, all others queue. */
  onRedLight(): void {
    this.turns(false);
    this.splash.opacity = 128;
    this.once(() => Object.assign(this.splash, { opacity: 0 }), 0);
    tween(this.zebraCrossing).to(0.5, { opacity: 255 });
    for (const side of ['left', 'right'] as const) {
      const { x, apart } = LINES[side];
      const way = Math.sign(apart);
      const waiting = this.cars(side).filter(({ node }) => node.active && (node.x - x) * way >= 0);
      waiting.sort((a, b) => (a.node.x - b.node.x) * way);
      for (const [k, car] of waiting.entries()) car.onRedLight(x + k * apart);
    }
  }
  async onGreenLight() {
    await tween(this.zebraCrossing).to(0.5, { opacity: 0 }).done;
    this.turns(true);
    for (const car of [...this.cars('left'), ...this.cars('right')]) if (car.node.active) car.onResume();
  }
  private turns(isGreen: boolean): void {
    this.isGreenLight = isGreen;
    this.redLight.opacity = isGreen ? 0 : 255;
    this.greenLight.opacity = isGreen ? 255 : 0;
  }
}
register({ Traffic });
