/** The game's own letters: a font that holds the characters of its texts and nothing else. */
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import subset from 'subset-font';
import type { HtmlTagDescriptor, Plugin } from 'vite';
import { FONT } from '../engine/font.ts';

const root = fileURLToPath(new URL('..', import.meta.url));
const PACKAGE = `${root}node_modules/@expo-google-fonts/noto-sans-sc/`;
const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const ALWAYS = `${ASCII}，。！？、；：（）《》「」“”‘’…—·～×`;

/** All characters that stand anywhere in the source of these folders: a few too many, but none can be missed. */
export const charactersIn = async (folders: readonly string[]): Promise<string> => {
  const found = new Set(ALWAYS);
  const read = async (folder: string): Promise<void> => {
    const files = await readdir(root + folder, { recursive: true }).catch(() => []);
    const sources = files.filter((file) => /(?<!\.test)\.tsx?$/.test(file));
    for (const text of await Promise.all(sources.map((file) => readFile(`${root}${folder}/${file}`, 'utf8')))) {
      for (const character of text.match(/[^\0-\x7f]/gu) ?? []) found.add(character);
    }
  };
  await Promise.all(folders.map(read));
  return [...found].sort().join('');
};

export const fontOf = async (characters: string, targetFormat: 'sfnt' | 'woff2'): Promise<Buffer> =>
  subset(await readFile(`${PACKAGE}700Bold/NotoSansSC_700Bold.ttf`), characters, { targetFormat });

/** Packing takes a second or two, so the last one is kept until the characters change. */
const packed = async (characters: string): Promise<Buffer> => {
  const file = `${root}.cache/letters.json`;
  const kept = JSON.parse(await readFile(file, 'utf8').catch(() => '{}'));
  if (kept.characters === characters) return Buffer.from(kept.font, 'base64');
  const font = await fontOf(characters, 'woff2');
  await mkdir(`${root}.cache`, { recursive: true });
  // Builds may run side by side: none finds half a file.
  await writeFile(`${file}.${process.pid}`, JSON.stringify({ characters, font: font.toString('base64') }));
  await rename(`${file}.${process.pid}`, file);
  return font;
};

const tags = (file: string): HtmlTagDescriptor[] => [
  { tag: 'link', attrs: { rel: 'preload', href: file, as: 'font', crossorigin: true }, injectTo: 'head' },
  { tag: 'style', children: `@font-face { font-family: ${FONT}; font-weight: 1 1000; src: url(${file}); }`, injectTo: 'head' },
];

export const font = (folders: readonly string[]): Plugin[] => {
  let file = '';
  return [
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
      apply: 'build',
      async buildStart() {
        const font = await packed(await charactersIn(folders));
        file = `assets/letters-${createHash('sha256').update(font).digest('hex').slice(0, 8)}.woff2`;
        this.emitFile({ type: 'asset', fileName: file, source: font });
        this.emitFile({ type: 'asset', fileName: 'assets/letters-licence.txt', source: await readFile(`${PACKAGE}LICENSE_FONT`) });
      },
      transformIndexHtml: { order: 'post', handler: () => tags(`./${file}`) },
    },
  ];
};
