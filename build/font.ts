/** The game's own letters: a font with the characters of the screens around the levels, one with those of all titles and kits, and for each level one with those that only it needs. */
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import subset from 'subset-font';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { FONT } from '../engine/font.ts';
import { valuesOf } from '../scripts/valuesOf.mjs';
import { resolved } from './resolved.ts';

const root = fileURLToPath(new URL('..', import.meta.url));
const PACKAGE = `${root}node_modules/@expo-google-fonts/noto-sans-sc/`;
const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const ALWAYS = `${ASCII}，。！？、；：（）《》「」“”‘’…—·～×`;

/** All characters that stand anywhere in the source of these folders: a few too many, but none can be missed. */
export const charactersIn = async (folders: readonly string[], without = /\.test\.tsx?$/): Promise<string> => {
  const found = new Set(ALWAYS);
  const read = async (folder: string): Promise<void> => {
    const files = await readdir(root + folder, { recursive: true }).catch(() => []);
    const sources = files.filter((file) => /\.tsx?$/.test(file) && !without.test(file));
    for (const text of await Promise.all(sources.map((file) => readFile(`${root}${folder}/${file}`, 'utf8')))) {
      for (const character of text.match(/[^\0-\x7f]/gu) ?? []) found.add(character);
    }
  };
  await Promise.all(folders.map(read));
  return [...found].sort().join('');
};

const DEMOS = /\.(test|scene|page)\.tsx?$|^(gallery|samples?)\b/;
const without = (known: string, characters: Iterable<string>): string =>
  [...new Set(characters)]
    .filter((character) => !known.includes(character))
    .sort()
    .join('');

/** What the screens around the levels say. */
export const firstLetters = (): Promise<string> => charactersIn(['art/components', 'behaviours', 'engine', 'panel', 'services', 'shell'], DEMOS);
/** What the titles of all levels and the kits add to that. */
export const sharedLetters = async (first: string): Promise<string> => {
  const entries = (await readdir(`${root}levels`)).map((id) => `${root}levels/${id}/entry.ts`).filter(existsSync);
  const titles = await Promise.all(entries.map(async (file) => (await valuesOf(file)).iconTitle ?? ''));
  return without(first, (await charactersIn(['kits'], DEMOS)) + titles.join(''));
};
/** What only this level says. */
export const lettersOf = async (id: string, known: string): Promise<string> => without(known, await charactersIn([`levels/${id}`]));

const source = readFile(`${PACKAGE}700Bold/NotoSansSC_700Bold.ttf`);
export const fontOf = async (characters: string, targetFormat: 'sfnt' | 'woff2'): Promise<Buffer> =>
  subset(await source, characters, { targetFormat });

/** Packing takes its time, so each font is kept in a file named after its characters. */
const packed = async (characters: string): Promise<Buffer> => {
  const file = `${root}.cache/letters/${hashOf(characters)}.woff2`;
  const kept = await readFile(file).catch(() => null);
  if (kept) return kept;
  const font = await fontOf(characters, 'woff2');
  await mkdir(dirname(file), { recursive: true });
  // Builds may run side by side: none finds half a file.
  await writeFile(`${file}.${process.pid}`, font);
  await rename(`${file}.${process.pid}`, file);
  return font;
};
const hashOf = (content: string | Buffer): string => createHash('sha256').update(content).digest('hex').slice(0, 16);

/** The module with all of a level that is fetched with it. */
const LEVEL = /^\0virtual:levels\//;
/** The module that tells where the letters are that all levels share. */
const SHARED = /^\0?virtual:letters$/;

const tags = (file: string): HtmlTagDescriptor[] => [
  { tag: 'link', attrs: { rel: 'preload', href: file, as: 'font', crossorigin: true }, injectTo: 'head' },
  { tag: 'style', children: `@font-face { font-family: ${FONT}; font-weight: 1 1000; src: url(${file}); }`, injectTo: 'head' },
];

export const font = (folders: readonly string[]): Plugin[] => {
  let file = '';
  let first = '';
  let shared = '';
  return [
    {
      name: 'font:shared',
      resolveId: { filter: { id: SHARED }, handler: resolved },
      load: {
        filter: { id: SHARED },
        async handler() {
          // While the game is being written, one font has them all.
          if (!shared) return 'export const letters = null;';
          const font = this.emitFile({ type: 'asset', name: 'letters.woff2', source: await packed(shared) });
          return `export const letters = { characters: ${JSON.stringify(shared)}, font: import.meta.ROLLUP_FILE_URL_${font} };`;
        },
      },
    },
    {
      name: 'font:serve',
      apply: 'serve',
      configureServer({ middlewares }) {
        middlewares.use('/letters.ttf', async (_request, response, next) => {
          try {
            response.end(await fontOf(await charactersIn(folders), 'sfnt'));
          } catch (error) {
            next(error);
          }
        });
      },
      transformIndexHtml: () => tags('/letters.ttf'),
    },
    {
      name: 'font:build',
      apply: (_, { command, mode }) => command === 'build' && mode !== 'look',
      async buildStart() {
        first = await firstLetters();
        shared = await sharedLetters(first);
        const font = await packed(first);
        file = `assets/letters-${hashOf(font).slice(0, 8)}.woff2`;
        this.emitFile({ type: 'asset', fileName: file, source: font });
        this.emitFile({ type: 'asset', fileName: 'assets/letters-licence.txt', source: await readFile(`${PACKAGE}LICENSE_FONT`) });
      },
      transform: {
        filter: { id: LEVEL },
        async handler(code, id) {
          const characters = await lettersOf(id.replace(LEVEL, ''), first + shared);
          if (!characters) return null;
          const letters = { characters, font: `data:font/woff2;base64,${(await packed(characters)).toString('base64')}` };
          return { code: `${code}export const letters = ${JSON.stringify(letters)};`, map: null };
        },
      },
      transformIndexHtml: { order: 'post', handler: () => tags(`./${file}`) },
    },
  ];
};
