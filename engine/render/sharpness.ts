import { isTweening, type Node } from 'engine';

/** Sizes at which pictures and letters are drawn, so that a moving scale doesn't draw them again and again. */
const STEPS = [0.25, 0.35, 0.5, 0.7, 1, 1.25, 1.5, 2, 3, 4];
/** Enlarged by so little, a drawing still looks sharp. */
const CLOSE = 1.04;

/** What pops in from almost nothing will be seen in its full size. */
const isGrowing = (node: Node, scale: number): boolean => scale < 0.05 || (scale < 0.5 && isTweening(node));

/** How large a unit of a node stands on the canvas, in steps. */
export const magnification = (node: Node): number => {
  let scale = 1;
  for (let at: Node | null = node; at; at = at.parent) {
    const own = Math.max(Math.abs(at.scaleX), Math.abs(at.scaleY));
    if (own !== 1 && !isGrowing(at, own)) scale *= own;
  }
  return STEPS.find((step) => step * CLOSE >= scale) ?? 4;
};
