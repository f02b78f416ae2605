import type { Point } from '../geometry';
import { Drawing, redrawn } from './Drawing';
import type { Picture } from './Picture';

/** How a picture covers its node: as it is, a part of it, stretched between its corners, or repeated. */
type SpriteKind = 'simple' | 'filled' | 'sliced' | 'tiled';

/** A picture on a node. */
export class Sprite extends Drawing {
  declare picture: Picture | null;
  declare kind: SpriteKind;
  /** The node keeps its own size, and the picture is stretched to it; else it takes size and anchor of each new picture. */
  declare keepsSize: boolean;
  /** What lies behind it is painted over, or seen in this light, or through this glass: then it keeps its own colours, brighter or calmer. */
  declare mixes: 'paint' | 'light' | 'glass';
  /** Filled: from which side, or around the middle. */
  declare fillFrom: 'left' | 'bottom' | 'around';
  /** Filled: where it begins, 0 to 1; around, that is a share of the full turn, counter-clockwise from the right. */
  declare fillStart: number;
  /** Filled: how much is to be seen; a negative share goes the other way. */
  declare fillRange: number;
  /** Sliced: width of the borders that are not stretched: left, top, right, bottom, in units of the picture. */
  declare borders: readonly [number, number, number, number];

  override get pictures(): readonly Picture[] {
    return this.picture ? [this.picture] : [];
  }
  override isSeenAt(local: Point, around: number): boolean {
    const { node, picture, kind } = this;
    if (!picture || this.mixes !== 'paint') return false;
    if (kind !== 'simple' || !picture.isPainted) return super.isSeenAt(local, around);
    const { x, y, w, h } = picture.frame;
    const { rect } = node;
    const [across, up] = [w / rect.width, h / rect.height];
    return picture.isPainted({ x: x + (local.x - rect.x) * across, y: y + h - (local.y - rect.y) * up }, around * Math.max(across, up));
  }
  override changed(field: string): void {
    if ((field !== 'picture' && field !== 'keepsSize') || this.keepsSize || !this.picture || !this.node) return;
    const { x, y, w, h } = this.picture.frame;
    Object.assign(this.node, { width: w, height: h, anchorX: -x / w, anchorY: 1 + y / h });
  }
}

redrawn(Sprite, {
  picture: null,
  kind: 'simple',
  keepsSize: false,
  mixes: 'paint',
  fillFrom: 'left',
  fillStart: 0,
  fillRange: 1,
  borders: [0, 0, 0, 0],
});
