import { at } from 'art/svg';
import { redrawn, tween } from 'engine';
import { Drawn } from './Drawn';
import { made } from './made';
import { star } from './marks';

const PLACES = [
  { x: -156, y: -18, angle: 12, size: 112 },
  { x: 0, y: 0, angle: 0, size: 146 },
  { x: 156, y: -18, angle: -12, size: 112 },
] as const;
/** Seconds from star to star. */
const BEAT = 0.3;

/** Three stars, the middle one larger; those that are won jump in one by one whenever the row is shown. */
export class Stars extends Drawn {
  declare won: number;

  override preload(): void {
    this.art = PLACES.map(({ x, y, angle, size }) => at(x, -y, star(size, false), 1, -angle)).join('');
    for (const { size, ...place } of PLACES) {
      const one = made(Drawn, this.node);
      one.art = star(size);
      Object.assign(one.node, place);
    }
    super.preload();
  }
  override enable(): void {
    this.node.children.forEach((one, i) => {
      one.active = i < this.won;
      one.scale = 0;
      tween(one)
        .delay(0.2 + i * BEAT)
        .set({ scale: 2 })
        .to(0.3, { scale: 1 }, 'bounceOut');
    });
  }
  override changed(field: string): void {
    if (field !== 'won') super.changed(field);
    else if (this.isRunning) this.enable();
  }
}
redrawn(Stars, { won: 3 });
