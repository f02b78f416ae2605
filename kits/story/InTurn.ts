/** Gives the entries of a row one after the other, and after the last one the first again. */
export class InTurn<T> {
  private readonly places = new Map<string, number>();

  /** Rows by what was tried; `any` is for all else. */
  constructor(private readonly rows: Readonly<Record<string, readonly T[]>>) {}

  /** The first of these that has a row counts. */
  next(...whats: readonly string[]): T | undefined {
    const key = whats.find((what) => what in this.rows) ?? 'any';
    const row = this.rows[key] ?? [];
    const place = this.places.get(key) ?? 0;
    this.places.set(key, place + 1);
    return row[place % row.length];
  }
}
