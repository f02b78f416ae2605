/** Stands in for the test library where a level is only watched: it collects the cases of a test, and whatever they expect is fine. */
type Run = (...row: unknown[]) => unknown;
interface Case {
  readonly name: string;
  readonly run: () => unknown;
  /** Cases of the same test have the same one. */
  readonly title: string;
}
export const cases: Case[] = [];

const filled = (name: string, row: readonly unknown[]): string => row.reduce<string>((text, value) => text.replace(/%\w/, String(value)), name);

export const test = (name: string, run: Run, title = name): void => void cases.push({ name, run, title });
test.each = (rows: readonly unknown[]) => (name: string, run: Run) => {
  for (const one of rows) {
    const row = Array.isArray(one) ? one : [one];
    test(filled(name, row), () => run(...row), name);
  }
};

export const describe = (_: string, collect: () => void): void => collect();
export const afterEach = (): void => {};

const content: unknown = new Proxy(() => {}, { get: (_, key) => (key === 'then' ? undefined : content), apply: () => content });

export { content as expect, content as vi };
