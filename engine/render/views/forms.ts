import type { Outline } from 'engine/drawing/outlines';
import { earcut } from 'pixi.js';
import { type Layer, WHITE } from '../patches';

const middle = { texture: WHITE.texture, u: WHITE.u, v: WHITE.v };

/** Twice its area; positive if it runs counter-clockwise. */
const areaOf = (outline: Outline): number =>
  outline.reduce((sum, { x, y }, i) => {
    const next = outline[(i + 1) % outline.length] ?? { x, y };
    return sum + x * next.y - next.x * y;
  }, 0);

/** At each corner the way out: as far as it takes to move both edges by one. */
const waysOut = (outline: Outline): { x: number; y: number }[] => {
  const side = areaOf(outline) > 0 ? 1 : -1;
  const normals = outline.map(({ x, y }, i) => {
    const next = outline[(i + 1) % outline.length] ?? { x, y };
    const length = Math.hypot(next.x - x, next.y - y) || 1;
    return { x: (side * (next.y - y)) / length, y: (side * (x - next.x)) / length };
  });
  return normals.map((after, i) => {
    const before = normals.at(i - 1) ?? after;
    const [x, y] = [before.x + after.x, before.y + after.y];
    // Very sharp corners would reach too far.
    const reach = 2 / Math.max(x * x + y * y, 0.5);
    return { x: x * reach, y: y * reach };
  });
};

/** A filled form; its edge fades out over `soft` units, so that it looks smooth. */
export const form = (outline: Outline, tint: number, soft: number): Layer => {
  const { length } = outline;
  const ways = waysOut(outline);
  const ring = (reach: number): number[] => outline.flatMap(({ x, y }, i) => [x + (ways[i]?.x ?? 0) * reach, -y - (ways[i]?.y ?? 0) * reach]);
  const inner = ring(-soft / 2);
  const rim = soft ? outline.flatMap((_, i) => [i, (i + 1) % length, length + i, (i + 1) % length, length + ((i + 1) % length), length + i]) : [];
  const positions = soft ? [...inner, ...ring(soft / 2)] : inner;
  return {
    texture: middle.texture,
    positions,
    uvs: positions.map((_, i) => (i % 2 ? middle.v : middle.u)),
    indices: [...earcut(inner), ...rim],
    tint,
    alphas: soft ? [...outline.map(() => 1), ...outline.map(() => 0)] : null,
  };
};
