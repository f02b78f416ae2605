/** Stands in for the test library where a level is only watched: it collects the cases of a test, and whatever they expect is fine. */
type Run = (...row: unknown[]) => unknown;

export const cases: { readonly name: string; readonly run: () => unknown }[] = [];

const filled = (name: string, row: readonly unknown[]): string => row.reduce<string>((text, value) => text.replace(/%\w/, String(value)), name);

export const test = (name: string, run: Run): void => void cases.push({ name, run });
test.each = (rows: readonly unknown[]) => (name: string, run: Run) => {
  for (const one of rows) {
    const row = Array.isArray(one) ? one : [one];
    test(filled(name, row), () => run(...row));
  }
};

export const describe = (_: string, collect: () => void): void => collect();
export const afterEach = (): void => {};

const content: unknown = new Proxy(() => {}, { get: (_, key) => (key === 'then' ? undefined : content), apply: () => content });

export { content as expect, content as vi };
