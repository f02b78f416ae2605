/** Tells what scenes and levels can name: npm run find -- lantern */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { install, root } from './install.mjs';

const USAGE = `npm run find -- WORDS

WORDS   finds what has one of them in its name, in its looks or in what is said of it: lantern lamp
        A kind in the plural finds only what is of that kind: "poses" are all poses, "hats crown" the hats with a crown.`;

/** @typedef {import('./find/catalogue').Kind} Kind */

/** @returns {Promise<readonly Kind[]>} */
const readCatalogue = async () => {
  const { build } = await import('vite');
  const folders = ['engine', 'art', 'sound'];
  const built = await build({
    root,
    configFile: false,
    logLevel: 'error',
    json: { stringify: true, namedExports: false },
    resolve: { alias: folders.map((name) => ({ find: new RegExp(`^${name}(?=/|$)`), replacement: root + name })) },
    ssr: { noExternal: true },
    build: { ssr: `${root}scripts/find/catalogue.ts`, write: false, minify: false },
  });
  const { output } = /** @type {{ output: { code: string }[] }} */ (built);
  const file = `${root}.cache/catalogue-${process.pid}.mjs`;
  mkdirSync(`${root}.cache`, { recursive: true });
  writeFileSync(file, output[0]?.code ?? '');
  try {
    return (await import(file)).catalogue;
  } finally {
    rmSync(file);
  }
};

/** @param {Kind} kind */
const tell = ({ kind, use, names }) => {
  const found = Object.entries(names);
  const width = Math.max(...found.map(([name]) => name.length));
  const isPlain = found.every(([, about]) => !about);
  const lines = isPlain ? [found.map(([name]) => name).join(' ')] : found.map(([name, about]) => `${name.padEnd(width)}  ${about}`);
  console.log(`${kind}: ${use}\n${lines.map((line) => `  ${line}`).join('\n')}\n`);
};

install();
const words = process.argv.slice(2);
const catalogue = await readCatalogue();
const { search } = await import('./find/search.mjs');
if (!words.length || words.includes('--help')) {
  console.log(`${USAGE}\n\nKinds:`);
  for (const { kind, names } of catalogue) console.log(`  ${kind.padEnd(12)}${Object.keys(names).length}`);
} else {
  const found = search(catalogue, words);
  found.forEach(tell);
  if (!found.length) console.log(`Nothing is called ${words.join(' or ')}. Try a more general word, or draw it: art/README.md`);
}
