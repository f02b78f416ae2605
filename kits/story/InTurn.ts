const lasting = new WeakSet<readonly unknown[]>();
/** A row that doesn't begin anew: who has said something for the last time stays with the last entry. */
export const onceThrough = <T>(...row: readonly T[]): readonly T[] => {
  lasting.add(row);
  return row;
};

/** Gives the entries of a row one after the other, and after the last one the first again. An empty last entry ends the row for good. */
export class InTurn<T> {
  private readonly places = new Map<string, number>();

  /** Rows by what was tried; `any` is for all else. */
  constructor(readonly rows: Readonly<Record<string, readonly T[]>>) {}

  /** The first of these that has a row counts. */
  next(...whats: readonly string[]): T | undefined {
    const key = whats.find((what) => what in this.rows) ?? 'any';
    const row = this.rows[key] ?? [];
    const place = this.places.get(key) ?? 0;
    this.places.set(key, place + 1);
    return row[lasting.has(row) || isEmpty(row.at(-1)) ? Math.min(place, row.length - 1) : place % row.length];
  }
}
const isEmpty = (entry: unknown): boolean => Array.isArray(entry) && !entry.length;
