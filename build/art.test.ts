/*
 * Builds the fixture game once with the `art` plugin, runs the result and checks which art it
 * registered; the last two tests try the parsing and cutting behind it directly. `beforeAll` fills
 * `game` and `files`, which the first three tests share.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, type Rolldown } from 'vite';
import { beforeAll, expect, test } from 'vitest';
import { art } from './art';
import { Cut } from './art-cut';
import { moduleAt } from './art-modules';

/**
 * Ends with a slash, so paths can be put straight behind it.
 */
const root = fileURLToPath(new URL('..', import.meta.url));
let game: typeof import('./fixture/main');
let files: string[];

beforeAll(async () => {
  const { output } = (await build({
    root,
    configFile: false,
    logLevel: 'error',
    plugins: [art({ naming: /^build\/fixture\/play\// })],
    resolve: { alias: ['art', 'engine'].map((name) => ({ find: new RegExp(`^${name}(?=/|$)`), replacement: root + name })) },
    build: { write: false, minify: false, lib: { entry: `${root}build/fixture/main.ts`, formats: ['es'] } },
  }).then((results) => [results].flat()[0])) as Rolldown.RolldownOutput;
  files = output.map((file) => file.fileName);
  // Nothing was written to disk, so the code runs from a data URL. That needs a bundle without
  // relative imports, which would have no folder to start from.
  game = await import(/* @vite-ignore */ `data:text/javascript,${encodeURIComponent(output[0].code)}`);
});

test('a folder gets the things, props and letters that it names, and no others', () => {
  expect(game.all('things').map(([name]) => name)).toEqual(['sofa', 'dog']);
  // `dog` is on both lists, because one text can name a thing and a prop.
  expect(game.all('props').map(([name]) => name)).toEqual(['red-heart', 'dog', 'cookie']);
  expect(game.all('letters').map(([name]) => name)).toEqual(['包', '子']);
  expect(files).toContain('assets/props-licence.txt');
});

test('it can draw them', () => {
  expect(game.torn.frame.w).toBeGreaterThan(300);
  expect(game.sign()).toContain('<path');
  expect(game.computed('heart').svg()).toContain('<path');
});

test('an unknown name is told, and where to write it', () => {
  expect(() => game.missing('fridge')).toThrow(/"fridge" is not among the things.*art\.ts/);
  // `envelope` is reported as `red-envelope`: the message gives the name that was looked up, not
  // the argument.
  expect(() => game.computed('envelope').svg()).toThrow(/"red-envelope" is not among the props.*art\.ts/);
});

test('all names of a declaration are known, however it takes something apart', () => {
  // A new folder for each run, so `moduleAt` can't have the path in its cache yet.
  const file = join(mkdtempSync(join(tmpdir(), 'art-')), 'parts.ts');
  // `b` is only a key and the gap in the list has no name, so neither is expected below.
  writeFileSync(file, 'const { a, b: { c }, d = 1, ...rest } = { a: 1 }; export const [e, , f] = [1];');
  expect([...moduleAt(file).declarations.keys()]).toEqual(['a', 'c', 'd', 'rest', 'e', 'f']);
});

test('a module imports only what it still uses', () => {
  const file = `${root}art/things/home-cookware.ts`;
  const cut = new Cut(`${root}art/things`);
  cut.keep(file, 'COOKWARE.steamer');
  // The pattern can rely on a single line because `codeOf` writes each import anew; the links stay
  // as they are.
  const imports = cut.codeOf(file, (other) => other).match(/import .*home-parts.*/)?.[0];
  expect(imports).toContain('steam');
  expect(imports).not.toContain('INSIDE');
});
