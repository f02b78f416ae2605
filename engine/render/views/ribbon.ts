import { type Layer, WHITE } from '../patches';
import { indicesOf } from './surfaces';

/** A point on the middle of a ribbon, with y up; how far it is firm to both sides, and where it ends. */
export interface Bend {
  readonly x: number;
  readonly y: number;
  readonly firm: number;
  readonly end: number;
  readonly alpha: number;
}

/** Three bands from each row of points to the next: a firm middle with soft edges. */
const bands = indicesOf((i) => [0, 1, 2].flatMap((k) => [0, 1, 5, 0, 5, 4].map((corner) => 4 * i + k + corner)));

export const ribbon = (bends: readonly Bend[], tint: number): Layer => {
  const positions: number[] = [];
  const alphas: number[] = [];
  bends.forEach((bend, i) => {
    const before = bends[i - 1] ?? bend;
    const after = bends[i + 1] ?? bend;
    const length = Math.hypot(after.x - before.x, after.y - before.y) || 1;
    const left = { x: (before.y - after.y) / length, y: (after.x - before.x) / length };
    for (const reach of [-bend.end, -bend.firm, bend.firm, bend.end]) positions.push(bend.x + left.x * reach, -bend.y - left.y * reach);
    alphas.push(0, bend.alpha, bend.alpha, 0);
  });
  const uvs = positions.map(() => WHITE.u);
  return { texture: WHITE.texture, positions, uvs, indices: bands(bends.length - 1), tint, alphas };
};
