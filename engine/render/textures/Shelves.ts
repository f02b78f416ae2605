export interface Spot {
  readonly x: number;
  readonly y: number;
}

/** What is filled up to `y`, from `x` to the next step. */
interface Step {
  readonly x: number;
  readonly y: number;
}

/** Finds room for rectangles on a page: each comes to lie as near to its top as those before it allow. */
export class Shelves {
  /** From left to right. */
  private steps: readonly Step[] = [{ x: 0, y: 0 }];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  room(width: number, height: number): Spot | null {
    let spot: Spot | null = null;
    for (const [i, { x }] of this.steps.entries()) {
      if (x + width > this.width) break;
      const y = this.end(i, x + width);
      if (!spot || y < spot.y) spot = { x, y };
    }
    if (!spot || spot.y + height > this.height) return null;
    this.fill(spot.x, spot.x + width, spot.y + height);
    return spot;
  }

  /** How far it is filled from a step up to a place on its right. */
  private end(first: number, to: number): number {
    let y = 0;
    for (let i = first; i < this.steps.length; i++) {
      const step = this.steps[i] as Step;
      if (step.x >= to) break;
      y = Math.max(y, step.y);
    }
    return y;
  }
  private fill(from: number, to: number, y: number): void {
    const before = this.steps.filter(({ x }) => x < from);
    const after = this.steps.filter(({ x }) => x >= to);
    const cut = this.steps[this.steps.length - after.length - 1] as Step;
    const rest = to < this.width && after[0]?.x !== to ? [{ x: to, y: cut.y }] : [];
    this.steps = [...before, { x: from, y }, ...rest, ...after];
  }
}
