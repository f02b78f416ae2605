import { build, loadConfigFromFile, mergeConfig } from 'vite';
import { root } from '../install.mjs';

/** What is only loaded when it is opened: levels, icons, demos, and tests that play a level. */
const OPENED = /^virtual:(levels|icons)\/|\.scene\.tsx$|\.test\.tsx?$/;

/**
 * Of all that can be opened, only what is asked for comes along.
 * @param {string} name @param {string} source
 */
const isAsked = (name, source) => {
  if (name.startsWith('shell/')) return !/\.(scene|test)\.tsx?$/.test(source);
  const [path = '', words = ''] = name.split('?');
  return (
    [`virtual:levels/${path}`, `virtual:icons/${words}`].includes(source) ||
    [`${path}.scene.tsx`, `${path}.test.ts`].some((end) => source.endsWith(`/${end}`))
  );
};

/** @param {string} name @returns {import('vite').Plugin} */
const asked = (name) => ({
  name: 'asked',
  enforce: 'pre',
  resolveId: { filter: { id: OPENED }, handler: (id) => (isAsked(name, id) ? null : { id, external: true }) },
});

/** Packs the page for one look: a browser needs far longer to fetch a thousand modules one by one. */
export class Bundler {
  /** @param {import('vite').UserConfig} config shared by all builds, whose plugins remember what they have read */
  constructor(config) {
    this.config = config;
  }
  static async create() {
    const { config = {} } = (await loadConfigFromFile({ command: 'build', mode: 'look' }, `${root}vite.config.ts`)) ?? {};
    return new Bundler(config);
  }

  /**
   * Its files by their names, "page.js" first.
   * @param {string} name
   * @returns {Promise<Map<string, string | Uint8Array>>}
   */
  async pack(name) {
    const own = {
      configFile: false,
      root,
      mode: 'look',
      logLevel: 'error',
      plugins: [asked(name)],
      resolve: { alias: [{ find: 'vitest', replacement: `${root}scripts/look/vitest.ts` }] },
      build: {
        write: false,
        minify: false,
        modulePreload: false,
        reportCompressedSize: false,
        rolldownOptions: {
          input: { page: `${root}scripts/look/page.ts` },
          preserveEntrySignatures: 'strict',
          output: { entryFileNames: '[name].js' },
        },
      },
    };
    const { output } = /** @type {import('vite').Rolldown.RolldownOutput} */ (await build(/** @type {any} */ (mergeConfig(this.config, own))));
    return new Map(output.map((file) => [file.fileName, file.type === 'chunk' ? file.code : file.source]));
  }
}
