export interface Spot {
  readonly x: number;
  readonly y: number;
}

interface Row {
  readonly y: number;
  readonly height: number;
  end: number;
}

/** Finds room for rectangles on a page, in rows like books on shelves. */
export class Shelves {
  private rows: Row[] = [];
  private top = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  room(width: number, height: number): Spot | null {
    // What is much lower than its row would waste room.
    const fitting = this.rows.filter((row) => row.height >= height && row.height <= height * 1.3 + 8 && row.end + width <= this.width);
    const row = fitting.toSorted((a, b) => a.height - b.height)[0] ?? this.newRow(width, height);
    if (!row) return null;
    const spot = { x: row.end, y: row.y };
    row.end += width;
    return spot;
  }

  private newRow(width: number, height: number): Row | null {
    if (width > this.width || this.top + height > this.height) return null;
    const row = { y: this.top, height, end: 0 };
    this.rows.push(row);
    this.top += height;
    return row;
  }
}
