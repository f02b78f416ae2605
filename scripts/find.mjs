/** Tells what scenes and levels can name: npm run find -- lantern */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { search } from './find/search.mjs';
import { install, root } from './install.mjs';
import { run } from './run.mjs';

const USAGE = `npm run find -- WORDS [--picture]

WORDS      finds what has one of them in its name, in its looks or in what is said of it: lantern lamp
           A kind in the plural finds only what is of that kind: "poses" are all poses, "hats crown" the hats with a crown.
--picture  shows what was found: one sheet, or several. --out and --port are those of "npm run look".`;

/** More say no more at a glance. */
const MOST_SHEETS = 4;

/** @typedef {import('./find/catalogue').Kind} Kind */

/** @returns {Promise<typeof import('./find/catalogue')>} */
const readCatalogue = async () => {
  // Vite is imported here and not at the top: static imports are resolved before any code runs,
  // and would fail on a machine where install() has yet to bring the packages.
  const { build } = await import('vite');
  // With no config file read, the short import paths must be mapped here: art/light becomes root +
  // art + /light. The lookahead lets art match alone or before a slash, but not as the start of a
  // longer word.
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
  // The bundle is kept in memory, but import() wants a file. The process id in its name keeps two
  // searches that run at once from writing over each other.
  const file = `${root}.cache/catalogue-${process.pid}.mjs`;
  mkdirSync(`${root}.cache`, { recursive: true });
  writeFileSync(file, output[0]?.code ?? '');
  try {
    // The await matters: without it, finally would delete the file before the import had read it.
    return await import(file);
  } finally {
    rmSync(file);
  }
};

/** @param {Kind} kind */
const tell = ({ kind, use, names }) => {
  const found = Object.entries(names);
  const width = Math.max(...found.map(([name]) => name.length));
  // Names about which nothing is said share one line; a single description is enough to give each
  // name a line of its own, padded to the longest.
  const isPlain = found.every(([, about]) => !about);
  const lines = isPlain ? [found.map(([name]) => name).join(' ')] : found.map(([name, about]) => `${name.padEnd(width)}  ${about}`);
  console.log(`${kind}: ${use}\n${lines.map((line) => `  ${line}`).join('\n')}\n`);
};

/** @param {number} sheets */
const show = async (sheets) => {
  if (!sheets) return console.log('There is nothing to be seen of that.');
  // Three sheets become: shot, tap next, shot, tap next, shot. The first sheet is open already and
  // needs no tap.
  const steps = Array.from({ length: Math.min(sheets, MOST_SHEETS) }, (_, i) => (i ? ['tap next', 'shot'] : ['shot'])).flat();
  // Options that were not given are left out, so that look.mjs falls back on its own port and
  // folder.
  const options = Object.entries({ port, out }).flatMap(([name, value]) => (value ? [`--${name}`, value] : []));
  const { ok } = await run('look', [`find/found?${words.join(' ')}`, ...steps, ...options], { show: true });
  if (sheets > MOST_SHEETS) console.log(`${sheets - MOST_SHEETS} more sheets: name fewer words, or longer ones.`);
  process.exitCode = ok ? 0 : 1;
};

install();
const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { picture: { type: 'boolean' }, out: { type: 'string' }, port: { type: 'string' }, help: { type: 'boolean' } },
});
const { picture, port, out, help } = values;
const { catalogue, sightsOf, SHEET } = await readCatalogue();
const found = search(catalogue, words);
if (!words.length || help) {
  console.log(`${USAGE}\n\nKinds:`);
  for (const { kind, names } of catalogue) console.log(`  ${kind.padEnd(12)}${Object.keys(names).length}`);
} else {
  found.forEach(tell);
  if (!found.length) console.log(`Nothing is called ${words.join(' or ')}. Try a more general word, or draw it: art/README.md`);
  // Counts sights, not names, as a thing has one for each look: 43 sights need two sheets of 42.
  if (picture) await show(Math.ceil(sightsOf(found).length / SHEET));
}
