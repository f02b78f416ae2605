import type { Point } from 'engine';

/** Three rows from top to bottom; a 1 is a covered cell. */
export type Shape = readonly [string, string, string];
export interface Cell {
  readonly row: number;
  readonly column: number;
}

const covered = (shape: Shape): Cell[] => shape.flatMap((line, row) => [...line].flatMap((mark, column) => (mark === '1' ? { row, column } : [])));
/** The middle of what a shape covers, in cells from its upper left one. */
const middle = (cells: readonly Cell[]): Cell => {
  const between = (all: readonly number[]): number => (Math.min(...all) + Math.max(...all)) / 2;
  return { row: between(cells.map(({ row }) => row)), column: between(cells.map(({ column }) => column)) };
};

/** Cells by which something may stick out further than half of one: it slides in. */
const BESIDE = 0.14;
/** The nearest of the places 0 to `last`, or one right beside them. */
const nearest = (place: number, last: number): number =>
  Math.round(place < 0 ? Math.min(place + BESIDE, 0) : place > last ? Math.max(place - BESIDE, last) : place);

/** Cells in rows and columns, the first one at the upper left. Whatever lies in them is placed by the middle of what it covers. */
export class Grid {
  constructor(
    readonly rows: number,
    readonly columns: number,
    readonly tileWidth: number,
    readonly tileHeight: number,
    private readonly tileStartPosX: number,
    private readonly tileStartPosY: number,
  ) {}

  get cells(): Cell[] {
    return Array.from({ length: this.rows * this.columns }, (_, i) => ({ row: Math.floor(i / this.columns), column: i % this.columns }));
  }
  get middle(): Point {
    return this.placeOf({ row: (this.rows - 1) / 2, column: (this.columns - 1) / 2 });
  }
  placeOf({ row, column }: Cell): Point {
    return { x: this.tileStartPosX + column * this.tileWidth, y: this.tileStartPosY - row * this.tileHeight };
  }
  /** The cells that a shape covers when its middle is nearest to there; null where it sticks out. */
  under(shape: Shape, { x, y }: Point): readonly Cell[] | null {
    const all = covered(shape);
    const { row, column } = middle(all);
    const [top, left] = [Math.min(...all.map((cell) => cell.row)), Math.min(...all.map((cell) => cell.column))];
    // Of what it covers, the upper left corner; the middle lies half of its size from there.
    const down = nearest((this.tileStartPosY - y) / this.tileHeight - (row - top), this.rows - 1 - 2 * (row - top));
    const right = nearest((x - this.tileStartPosX) / this.tileWidth - (column - left), this.columns - 1 - 2 * (column - left));
    const cells = all.map((cell) => ({ row: cell.row - top + down, column: cell.column - left + right }));
    return cells.every((cell) => cell.row >= 0 && cell.row < this.rows && cell.column >= 0 && cell.column < this.columns) ? cells : null;
  }
  /** Where something lies that takes another shape, but stays in its box of three by three. */
  turned({ x, y }: Point, from: Shape, to: Shape): Point {
    const [before, after] = [middle(covered(from)), middle(covered(to))];
    return { x: x + (after.column - before.column) * this.tileWidth, y: y - (after.row - before.row) * this.tileHeight };
  }
  /** Where something lies that covers these cells. */
  snap(cells: readonly Cell[]): Point {
    return this.placeOf(middle(cells));
  }
}

export const share = (some: readonly Cell[], others: readonly Cell[]): boolean =>
  some.some(({ row, column }) => others.some((other) => other.row === row && other.column === column));
