import { Component } from '../Component';
import type { Node } from '../Node';

interface Place {
  readonly node: Node;
  /** Null leaves it where it is. */
  readonly x: number | null;
  readonly y: number | null;
}

const SHARE = { start: 0, middle: 0.5, end: 1 } as const;

const isSame = (a: readonly Place[], b: readonly Place[]): boolean =>
  a.length === b.length && a.every((one, i) => one.node === b[i]?.node && one.x === b[i].x && one.y === b[i].y);

/**
 * Places the children of its node one after the other, in their draw order: a row from the left, a column from the top, a grid in lines.
 * It does so whenever something changes that matters for it; meanwhile the children may move as they like.
 * Hidden ones take no room. Switched off, it leaves everything where it is.
 */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  /** Room between neighbours; `spacing` sets both. */
  spacingX = 0;
  spacingY = 0;
  /** Free rims inside the node. */
  left = 0;
  right = 0;
  top = 0;
  bottom = 0;
  /** Where the children stand if there is more room than they need. */
  align: keyof typeof SHARE = 'start';
  /** Of a grid; 0 takes as many as there is room for. */
  columns = 0;
  /** The node takes the size that its children need. */
  resizes = false;
  private placed: readonly Place[] = [];
  private order: readonly Node[] = [];

  get spacing(): number {
    return this.spacingX;
  }
  set spacing(value: number) {
    this.spacingX = value;
    this.spacingY = value;
  }

  override preload(): void {
    this.arrange();
  }
  override enable(): void {
    this.arrange();
  }
  override lateUpdate(): void {
    if (this.order !== this.node.drawOrder || !isSame(this.placed, this.places())) this.arrange();
  }

  /** Places all children now, also while it is switched off. */
  arrange(): void {
    this.order = this.node.drawOrder;
    this.placed = this.places();
    for (const { node, x, y } of this.placed) {
      if (x !== null) node.x = x;
      if (y !== null) node.y = y;
    }
  }

  private places(): Place[] {
    const items = this.node.drawOrder.filter((child) => child.active && !child.isDoomed);
    if (this.kind === 'grid') return this.inGrid(items);
    return this.kind === 'row' ? this.inRow(items) : this.inColumn(items);
  }

  private inRow(items: readonly Node[]): Place[] {
    let x = this.startX(sum(items, 'width') + this.spacingX * (items.length - 1));
    return items.map((node) => {
      const place = { node, x: x + node.anchorX * node.width, y: null };
      x += node.width + this.spacingX;
      return place;
    });
  }
  private inColumn(items: readonly Node[]): Place[] {
    let y = this.startY(sum(items, 'height') + this.spacingY * (items.length - 1));
    return items.map((node) => {
      const place = { node, x: null, y: y - (1 - node.anchorY) * node.height };
      y -= node.height + this.spacingY;
      return place;
    });
  }
  /** All cells are as large as the largest child. */
  private inGrid(items: readonly Node[]): Place[] {
    const width = Math.max(0, ...items.map((node) => node.width)) + this.spacingX;
    const height = Math.max(0, ...items.map((node) => node.height)) + this.spacingY;
    const room = this.node.width - this.left - this.right + this.spacingX;
    const columns = this.columns || Math.max(1, Math.floor(room / Math.max(1, width)));
    const x = this.startX(columns * width - this.spacingX);
    const y = this.startY(Math.ceil(items.length / columns) * height - this.spacingY);
    return items.map((node, i) => ({
      node,
      x: x + ((i % columns) + 0.5) * width - this.spacingX / 2 + (node.anchorX - 0.5) * node.width,
      y: y - (Math.floor(i / columns) + 0.5) * height + this.spacingY / 2 + (node.anchorY - 0.5) * node.height,
    }));
  }

  /** The left end of what is this wide, and the upper end of what is this high. */
  private startX(length: number): number {
    const { node, left, right } = this;
    if (this.resizes) node.width = Math.max(0, length) + left + right;
    return node.rect.x + left + (node.width - left - right - length) * SHARE[this.align];
  }
  private startY(length: number): number {
    const { node, top, bottom } = this;
    if (this.resizes) node.height = Math.max(0, length) + top + bottom;
    return node.rect.y + node.height - top - (node.height - top - bottom - length) * SHARE[this.kind === 'grid' ? 'start' : this.align];
  }
}

const sum = (items: readonly Node[], size: 'width' | 'height'): number => items.reduce((all, node) => all + node[size], 0);
