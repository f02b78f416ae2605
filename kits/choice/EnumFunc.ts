type Numbered<T extends object> = { readonly keys: { readonly [K in keyof T]: number } } & { readonly [index: number]: T[keyof T] };

const known = new WeakMap<object, unknown>();

/** Numbers the entries of a table in their order, so that one of them can be chosen by its number. The same table always gives the same. */
export const EnumFunc = <T extends object>(table: T): Numbered<T> => {
  const numbered = known.get(table) ?? { ...Object.values(table), keys: Object.fromEntries(Object.keys(table).map((key, i) => [key, i])) };
  known.set(table, numbered);
  return numbered as Numbered<T>;
};
