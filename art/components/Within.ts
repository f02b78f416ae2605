import { find } from 'art/registry';
import { type Box, Mask, type Point } from 'engine';
import { Thing } from './Thing';

/** Further than any picture reaches. */
const FAR = 3000;
const STEPS = 16;
/** In half widths: this far from the middle a thing hides nothing. */
const BESIDE = 1.25;

/** Stands between the tags of a thing with a brim, around those who are in it: they are seen above the brim only. */
export class Within extends Mask {
  static readonly ownsNode = true as const;
  private foot = 0;

  /** From the lowest point of the brim upwards; beside it there is no more than an arm. */
  protected override get view(): Box {
    return { x: -FAR, y: this.foot, width: 2 * FAR, height: 2 * FAR };
  }

  override preload(): void {
    const thing = this.node.parent?.get(Thing);
    const { brim, w } = find('things', thing?.of ?? '');
    if (!brim) throw new Error(`${thing?.of} has no brim that one could stand behind`);
    const half = (brim.half * (thing?.w || w)) / w;
    const edge = Array.from({ length: STEPS + 1 }, (_, i): Point => {
      const x = 1 - (2 * i) / STEPS;
      return { x: x * half, y: -brim.y - brim.dip * Math.sqrt(1 - x * x) };
    });
    this.by = 'forms';
    this.foot = -brim.y - brim.dip;
    // Water goes on all around; over other brims an arm may hang.
    const beside = brim.y ? half * BESIDE : FAR;
    const low = brim.y ? -FAR : 0;
    this.clear().polygon([
      { x: -beside, y: -brim.y },
      { x: -beside, y: low },
      { x: -FAR, y: low },
      { x: -FAR, y: FAR },
      { x: FAR, y: FAR },
      { x: FAR, y: low },
      { x: beside, y: low },
      { x: beside, y: -brim.y },
      ...edge,
    ]);
  }
}
