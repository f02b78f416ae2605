/*
 * Serves a virtual list of titles and scenes, and for each level a virtual bundle of its scene,
 * sounds, hints and texts. In a build, the list emits a chunk for each level that has a scene and
 * holds its address; otherwise it holds import functions. Once the modules are known, `buildEnd`
 * walks their imports and fills two sets, which the groups in `config` read when chunks are
 * formed.
 */
import { existsSync, readdirSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { valuesOf } from '../scripts/valuesOf.mjs';
import { resolved } from './resolved.ts';

const LIST = 'virtual:levels';
const OURS = /^\0?virtual:levels(\/|$)/;

/**
 * Finds the folders of levels. What the level list shows of their `entry.ts` comes with the first download. All texts, scene and sounds of each
 * are a chunk of their own, known by its address, and what several levels share is one more.
 */
export const levels = (folder = 'levels'): Plugin => {
  let root = '';
  let isBuild = false;
  /** Modules of the first download. */
  const first = new Set<string>();
  /** Modules of levels. */
  const later = new Set<string>();

  // Where both exist, `.tsx` wins. A plain file among the folders, such as `levels/index.ts`, has
  // nothing below it and so drops out.
  const fileOf = (id: string, name: string): string | undefined => [`${name}.tsx`, `${name}.ts`].map((file) => join(root, id, file)).find(existsSync);
  const having = (name: string): { id: string; file: string }[] =>
    readdirSync(root).flatMap((id) => {
      const file = fileOf(id, name);
      return file ? { id, file } : [];
    });

  const bundleCode = (id: string): string =>
    ['scene', 'sounds', 'hints']
      .flatMap((name) => (fileOf(id, name) ? `export { ${name} } from ${JSON.stringify(fileOf(id, name))};\n` : []))
      .join('');

  return {
    name: 'levels',
    // The sets are still empty here, so the tests must look into them late. A module in both sets
    // goes to `game` by its higher priority; one that a single level uses stays with that level.
    config: () => ({
      build: {
        rolldownOptions: {
          output: {
            codeSplitting: {
              groups: [
                { name: 'game', test: (id) => first.has(id), priority: 2 },
                { name: 'kits', test: (id) => later.has(id), minShareCount: 2, priority: 1 },
              ],
            },
          },
        },
      },
    }),
    configResolved(config) {
      root = resolve(config.root, folder);
      isBuild = config.command === 'build' && config.mode !== 'look';
    },
    configureServer(server) {
      const renew = (file: string): void => {
        const list = server.moduleGraph.getModuleById(`\0${LIST}`);
        if (list && file.startsWith(root) && /^(entry|scene|sounds|hints)\.tsx?$/.test(basename(file))) void server.reloadModule(list);
      };
      server.watcher.on('add', renew).on('unlink', renew);
    },
    buildEnd() {
      const add = (id: string, to: Set<string>): void => {
        // Stopping at known modules also ends circular imports.
        if (to.has(id)) return;
        to.add(id);
        for (const imported of this.getModuleInfo(id)?.importedIds ?? []) add(imported, to);
      };
      for (const id of this.getModuleIds()) {
        if (id.endsWith('.html')) add(id, first);
        // The slash leaves out the list itself, which belongs to the first download.
        if (id.startsWith(`\0${LIST}/`)) add(id, later);
      }
    },
    resolveId: { filter: { id: OURS }, handler: resolved },
    load: {
      filter: { id: OURS },
      async handler(module) {
        const [, id] = module.split('/');
        const textsIn = (file: string): ReturnType<typeof valuesOf> => {
          // The values are written in as text and `entry.ts` is never imported from here, so the
          // watcher must be told of it.
          this.addWatchFile(file);
          return valuesOf(file);
        };
        if (id) {
          const entry = fileOf(id, 'entry');
          return `${bundleCode(id)}export const texts = ${JSON.stringify(entry && (await textsIn(entry)))};\n`;
        }
        const titles = having('entry').map(async ({ id, file }) => {
          const { iconTitle, energy } = await textsIn(file);
          // JSON drops undefined fields: without `energy`, level 9 gives `"9":
          // {"iconTitle":"NINE"}`.
          return `${JSON.stringify(id)}: ${JSON.stringify({ iconTitle, energy })}`;
        });
        const scenes = having('scene').map(({ id }) => {
          const bundle = `${LIST}/${id}`;
          if (!isBuild) return `${JSON.stringify(id)}: () => import('${bundle}')`;
          const chunk = this.emitFile({ type: 'chunk', id: bundle, name: `level-${id}`, preserveSignature: 'strict' });
          return `${JSON.stringify(id)}: import.meta.ROLLUP_FILE_URL_${chunk}`;
        });
        return `export const titles = { ${(await Promise.all(titles)).join(',\n')} };\nexport const scenes = { ${scenes.join(',\n')} };`;
      },
    },
  };
};
