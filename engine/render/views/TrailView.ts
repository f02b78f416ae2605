import type { Trail } from 'engine';
import { type Box, ink, WHITE } from '../patches';
import { indicesOf } from './surfaces';
import type { DrawingView } from './View';

/** Points across the streak: a firm middle with soft edges. */
const ACROSS = [-1, -0.6, 0.6, 1] as const;
const OPACITY = [0, 1, 1, 0] as const;

export class TrailView implements DrawingView {
  constructor(
    private readonly drawing: Trail,
    private readonly box: Box,
  ) {}

  update(): void {
    const { points, node, thickness } = this.drawing;
    if (points.length < 2) {
      this.box.paint([]);
      return;
    }
    const positions: number[] = [];
    const alphas: number[] = [];
    points.forEach(({ x, y, left }, i) => {
      const before = points[Math.max(0, i - 1)] ?? { x, y };
      const after = points[i + 1] ?? { x, y };
      const length = Math.hypot(after.x - before.x, after.y - before.y) || 1;
      const half = (thickness / 2) * left;
      ACROSS.forEach((side, k) => {
        positions.push(x + ((before.y - after.y) / length) * half * side, -y - ((after.x - before.x) / length) * half * side);
        alphas.push((OPACITY[k] ?? 0) * left);
      });
    });
    const uvs = positions.map((_, i) => (i % 2 ? WHITE.v : WHITE.u));
    this.box.paint([{ texture: WHITE.texture, positions, uvs, indices: bands(points.length - 1), tint: ink(node.color), alphas }]);
  }
  sharpen(): void {}
  destroy(): void {}
}

/** Three quads from each row of points to the next. */
const bands = indicesOf((i) => [0, 1, 2].flatMap((k) => [0, 1, 5, 0, 5, 4].map((corner) => 4 * i + k + corner)));
