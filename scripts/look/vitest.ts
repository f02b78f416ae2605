/** Stands in for the test library on a page: it collects the cases of a test, to be played one by one. */
import { JestAsymmetricMatchers, JestChaiExpect, JestExtend } from '@vitest/expect';
import { use } from 'chai';

for (const matchers of [JestExtend, JestChaiExpect, JestAsymmetricMatchers]) use(matchers);

export { expect } from 'chai';

type Run = (...row: unknown[]) => unknown;
export interface Case {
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

export { content as vi };
