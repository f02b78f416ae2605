import type { Point } from '../geometry';
import { Drawing, redrawn } from './Drawing';

/** A streak behind a moving node, in the node's colour: it hangs on that node and stays where it has been. */
export class Trail extends Drawing {
  /** At the node; it gets thinner towards its end. */
  declare thickness: number;
  /** After so long it is gone. */
  seconds = 0.4;
  /** Where the node has been on the canvas, newest first. */
  private readonly way: { readonly at: Point; age: number }[] = [];

  override lateUpdate(seconds: number): void {
    const { way } = this;
    const wasSeen = way.length > 1;
    for (const step of way) step.age += seconds;
    while ((way.at(-1)?.age ?? 0) > this.seconds) way.pop();
    const at = this.node.toWorld();
    const last = way[0]?.at;
    if (!last || last.x !== at.x || last.y !== at.y) way.unshift({ at, age: 0 });
    if (wasSeen || way.length > 1) this.node.redraw();
  }
  override enable(): void {
    this.reset();
  }

  /** Begins anew: no line leads from where it was to where it is now. */
  reset(): void {
    this.way.length = 0;
    this.node.redraw();
  }

  /** From the node backwards, in its own space, with the share of life that is left. */
  get points(): readonly (Point & { readonly left: number })[] {
    return this.way.map(({ at, age }) => ({ ...this.node.toLocal(at), left: 1 - age / this.seconds }));
  }
}
redrawn(Trail, { thickness: 24 });
