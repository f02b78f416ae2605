import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin, ViteDevServer } from 'vite';
import { Bundles } from './art-bundles.ts';
import { resolved } from './resolved.ts';

const ART = 'virtual:art/';
const PROPS = 'virtual:art-props/';
/** A module of things with only what a bundle needs; its end tells the compiler what it is. */
const COPY = /^(.*)\?for=(.*)&\.ts$/;
const copyFor = (bundle: string, file: string): string => `${file}?for=${bundle}&.ts`;
const isMade = (id: string): boolean => id.startsWith('\0virtual:art') || COPY.test(id);

/**
 * Every folder downloads just the art that it names. A text in its code that is the name of a thing or a prop, or is written into a drawing,
 * brings it along: `virtual:art/<folder>` registers all of them, and the folder's modules import it by themselves.
 */
export const art = ({ naming }: { naming?: RegExp } = {}): Plugin => {
  let bundles: Bundles;
  let register = '';
  let server: ViteDevServer | undefined;
  let isBuild = false;

  const thingsCode = (bundle: string): string => {
    const tables = [...bundles.needs(bundle).tables];
    const imports = tables.map(([file, names]) => `import { ${[...names].join(', ')} } from ${JSON.stringify(copyFor(bundle, file))};\n`);
    const things = tables.flatMap(([, names]) => [...names].map((name) => `...${name}`));
    // Some things are drawn as soon as their module runs, so their props come first.
    return `import '${PROPS}${bundle}';\n${register}${imports.join('')}register({ things: { ${things.join(', ')} } });`;
  };

  return {
    name: 'art',
    enforce: 'pre',
    configResolved({ root, command }) {
      isBuild = command === 'build';
      // Who packs the game again and again keeps what was read for the last time.
      bundles ??= new Bundles(root, naming);
      register = `import { register } from ${JSON.stringify(join(root, 'art/registry.ts'))};\n`;
    },
    configureServer(started) {
      server = started;
    },
    watchChange(file) {
      bundles.forget(file);
      for (const { moduleGraph } of Object.values(server?.environments ?? {}))
        for (const [id, module] of moduleGraph.idToModuleMap) if (isMade(id)) moduleGraph.invalidateModule(module);
    },
    resolveId: {
      filter: { id: /^\0?virtual:art/ },
      handler: resolved,
    },
    load: {
      filter: { id: [/^\0virtual:art/, COPY] },
      handler(id) {
        const [, file, owner = ''] = COPY.exec(id) ?? [];
        if (file) return bundles.needs(owner).cut.codeOf(file, (other) => copyFor(owner, other));
        const bundle = id.slice(id.indexOf('/') + 1);
        return id.startsWith(`\0${PROPS}`) ? register + bundles.needs(bundle).propsCode : thingsCode(bundle);
      },
    },
    transform: {
      filter: { id: /^[^?]+\.tsx?$/ },
      handler(code, id) {
        const bundle = bundles.of(id);
        // Elsewhere the line must not depend on other files: it is remembered from test to test.
        if (!bundle || (isBuild && bundles.needs(bundle).isEmpty)) return undefined;
        // on the first line, so that all others keep their numbers
        return { code: `import '${ART}${bundle}'; ${code}`, map: null };
      },
    },
    generateBundle() {
      const source = readFileSync(join(import.meta.dirname, 'art-props-licence.txt'));
      this.emitFile({ type: 'asset', fileName: 'assets/props-licence.txt', source });
    },
  };
};
