/*
 * Serves a virtual list of level icons, and a virtual module for each icon in it. In a build,
 * `load` runs the drawing code through a Vite server of its own and writes the finished SVG into a
 * chunk, whose address the list holds. Otherwise the list holds import functions, and the icon is
 * drawn where it is loaded. `configResolved` has to come first, as it sets the root and the mode
 * that the rest relies on.
 */
import { existsSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Picture } from 'engine';
import { createServer, type Plugin, type ViteDevServer } from 'vite';
import { resolved } from './resolved.ts';

const LIST = 'virtual:icons';
const OURS = /^\0?virtual:icons(\/|$)/;

type Artist = (level: string, recipe: unknown) => Picture;

/**
 * Finds the recipes of level icons. They are drawn while the game is built: so an icon is a small file of its own,
 * and the level list needs none of the art that the levels are made of.
 */
export const icons = (): Plugin => {
  let root = '';
  let isBuild = false;
  let painter: Promise<ViteDevServer> | undefined;

  const recipeOf = (id: string): string => join(root, 'levels', id, 'icon.ts');
  const artist = (): string => join(root, 'art/icons/icon.ts');

  /** Runs the drawing code as the development server does. */
  const drawn = async (id: string): Promise<string> => {
    // The promise is kept before it is awaited, so loads that run side by side share one server.
    painter ??= createServer({
      root,
      logLevel: 'error',
      appType: 'custom',
      server: { middlewareMode: true, watch: null, ws: false },
      optimizeDeps: { noDiscovery: true },
    });
    const server = await painter;
    const [{ icon }, { iconPicture }] = await Promise.all([server.ssrLoadModule(recipeOf(id)), server.ssrLoadModule(artist())]);
    const { name, frame, svg } = (iconPicture as Artist)(id, icon);
    // JSON can't carry the function `svg`, so its result is stored as text and a new function
    // hands it out.
    return `const art = ${JSON.stringify(svg())};
export const icon = { ...${JSON.stringify({ name, frame })}, svg: () => art };`;
  };
  const drawnLater = (id: string): string =>
    `import { icon as recipe } from ${JSON.stringify(recipeOf(id))};
import { iconPicture } from ${JSON.stringify(artist())};
export const icon = iconPicture(${JSON.stringify(id)}, recipe);`;

  return {
    name: 'icons',
    configResolved(config) {
      root = config.root;
      // A build in mode `look` gets import functions, as in development.
      isBuild = config.command === 'build' && config.mode !== 'look';
    },
    configureServer(server) {
      const renew = (file: string): void => {
        // Until something has asked for the list, the graph doesn't hold it and there is nothing
        // to reload.
        const list = server.moduleGraph.getModuleById(`\0${LIST}`);
        if (list && basename(file) === 'icon.ts' && file.startsWith(join(root, 'levels'))) void server.reloadModule(list);
      };
      server.watcher.on('add', renew).on('unlink', renew);
    },
    resolveId: { filter: { id: OURS }, handler: resolved },
    load: {
      filter: { id: OURS },
      handler(module) {
        // `\0virtual:icons/10_1` gives the id `10_1`; the list itself has no slash, so its id is
        // undefined.
        const [, id] = module.split('/');
        if (id) return isBuild ? drawn(id) : drawnLater(id);
        const ids = readdirSync(join(root, 'levels')).filter((one) => existsSync(recipeOf(one)));
        const loads = ids.map((one) => {
          if (!isBuild) return `${JSON.stringify(one)}: () => import('${LIST}/${one}')`;
          const chunk = this.emitFile({ type: 'chunk', id: `${LIST}/${one}`, name: `icon-${one}`, preserveSignature: 'strict' });
          return `${JSON.stringify(one)}: import.meta.ROLLUP_FILE_URL_${chunk}`;
        });
        return `export const icons = { ${loads.join(',\n')} };`;
      },
    },
    async buildEnd() {
      await (await painter)?.close();
      painter = undefined;
    },
  };
};
