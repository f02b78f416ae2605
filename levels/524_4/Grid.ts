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

/** Cells by which the middle of something may lie beside the case: it slides in. */
const BESIDE = 0.14;
/** Cells to the next free place that still counts as meant. */
const REACH = 0.75;
/** Something `size` long slides in among `cells`; NaN where its middle lies outside. */
const slide = (middle: number, size: number, cells: number): number => {
  const inside = Math.min(Math.max(middle, (size - 1) / 2), cells - (size + 1) / 2);
  return Math.abs(inside - middle) > size / 2 + BESIDE ? Number.NaN : inside;
};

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
  /** All that a shape can cover, each time from its upper left cell on. */
  places(shape: Shape): readonly (readonly Cell[])[] {
    const all = covered(shape);
    const [top, left] = [Math.min(...all.map(({ row }) => row)), Math.min(...all.map(({ column }) => column))];
    return this.cells
      .map((corner) => all.map((cell) => ({ row: cell.row - top + corner.row, column: cell.column - left + corner.column })))
      .filter((cells) => cells.every(({ row, column }) => row < this.rows && column < this.columns));
  }
  /** The nearest cells that a shape can cover when its middle is there; null where there are none, or only `taken` ones. */
  under(shape: Shape, { x, y }: Point, taken: readonly Cell[] = []): readonly Cell[] | null {
    const all = covered(shape);
    const [tall, wide] = [new Set(all.map(({ row }) => row)).size, new Set(all.map(({ column }) => column)).size];
    const down = slide((this.tileStartPosY - y) / this.tileHeight, tall, this.rows);
    const right = slide((x - this.tileStartPosX) / this.tileWidth, wide, this.columns);
    const away = (cells: readonly Cell[]): readonly [number, number] => {
      const { row, column } = middle(cells);
      return [Math.abs(row - down), Math.abs(column - right)];
    };
    const [nearest] = this.places(shape)
      .filter((cells) => away(cells).every((far) => far <= REACH) && !share(cells, taken))
      .sort((a, b) => Math.hypot(...away(a)) - Math.hypot(...away(b)));
    return nearest ?? null;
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
