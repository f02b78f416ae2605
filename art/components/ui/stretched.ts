import type { Picture } from 'engine';

export interface Body {
  readonly w: number;
  readonly h: number;
  /** Its middle, seen from the node's own place. */
  readonly x?: number;
  readonly y?: number;
}

/**
 * How a picture that was drawn around a body of one size lies around a body of another size: its corners keep theirs.
 * What reaches beyond the body, such as a shadow, goes on doing so.
 */
export const stretched = ({ frame }: Picture, drawn: Body, { w, h, x = 0, y = 0 }: Body, corner: number) => {
  const [left, top] = [-frame.x - drawn.w / 2, -frame.y - drawn.h / 2];
  const [right, bottom] = [frame.w - drawn.w - left, frame.h - drawn.h - top];
  const [width, height] = [w + left + right, h + top + bottom];
  return {
    sprite: { kind: 'sliced', keepsSize: true, borders: [corner + left, corner + top, corner + right, corner + bottom] },
    node: { width, height, anchorX: (left + w / 2 - x) / width, anchorY: (bottom + h / 2 - y) / height },
  } as const;
};
