import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import type { Plugin } from 'vite';
import { forgetModule, moduleAt } from './art-modules.ts';
import { type Needs, Stock } from './art-needs.ts';

/** Code that names art. */
const NAMING = /^(art\/(components|places|ui)|behaviours|kits|levels|panel|shell|testing)\/.*\.tsx?$|^art\/[^/]*\.test\.ts$/;
/** What these name counts only where somebody names the plan. */
const PLANS = /^art\/places\/(lands|house-plans|roadsides)\.ts$/;
/** Everybody else shares with the folder. */
const ALONE = /\.(test|scene)\.tsx?$|^art\//;

const ART = 'virtual:art/';
const PROPS = 'virtual:art-props/';
/** All things, for those who show or check them. */
const EVERYTHING = 'everything';
/** A module of things with only what a bundle needs. */
const COPY = /^(.*)\?for=(.*)$/;

/**
 * Every folder downloads just the art that it names. A text in its code that is the name of a thing or a prop, or is written into a drawing,
 * brings it along: `virtual:art/<folder>` registers all of them, and the folder's modules import it by themselves.
 */
export const art = ({ naming = NAMING } = {}): Plugin => {
  let root = '';
  let stock: Stock | undefined;
  const known = new Map<string, Needs>();

  const bundleOf = (file: string): string | undefined => {
    const path = file.startsWith(root) ? relative(root, file) : '';
    if (!naming.test(path) || PLANS.test(path)) return undefined;
    return ALONE.test(path) ? path : dirname(path);
  };
  const sourcesOf = (bundle: string): string[] => {
    if (bundle === EVERYTHING) return [];
    if (/\.tsx?$/.test(bundle)) return [join(root, bundle)];
    const files = readdirSync(join(root, bundle)).map((file) => join(root, bundle, file));
    return files.filter((file) => bundleOf(file) === bundle);
  };
  const findNeeds = (bundle: string): Needs => {
    stock ??= new Stock(join(root, 'art'));
    if (bundle === EVERYTHING) return stock.needs([...stock.things.keys(), ...stock.plans.keys()]);
    const mentions = sourcesOf(bundle).map((file) => moduleAt(file).mentions);
    return stock.needs(
      mentions.flatMap(({ texts }) => [...texts]),
      mentions.flatMap(({ letters }) => [...letters]),
    );
  };
  const needsOf = (bundle: string): Needs => {
    const needs = known.get(bundle) ?? findNeeds(bundle);
    known.set(bundle, needs);
    return needs;
  };

  const registry = (): string => `import { register } from ${JSON.stringify(join(root, 'art/registry.ts'))};\n`;
  const artCode = (bundle: string, { tables }: Needs): string => {
    const imports = [...tables].map(([file, names]) => `import { ${[...names].join(', ')} } from ${JSON.stringify(`${file}?for=${bundle}`)};\n`);
    const all = [...tables.values()].flatMap((names) => [...names].map((name) => `...${name}`));
    return `import '${PROPS}${bundle}';\n${registry()}${imports.join('')}register({ things: { ${all.join(', ')} } });`;
  };

  return {
    name: 'art',
    enforce: 'pre',
    configResolved(config) {
      root = config.root;
    },
    watchChange(file) {
      forgetModule(file);
      known.clear();
      if (relative(root, file).startsWith('art/')) stock = undefined;
    },
    resolveId: {
      filter: { id: /^virtual:art/ },
      handler: (id) => `\0${id}`,
    },
    load: {
      filter: { id: [/^\0virtual:art/, COPY] },
      handler(id) {
        const [, original, copyFor] = COPY.exec(id) ?? [];
        const bundle = copyFor ?? id.slice(id.indexOf('/') + 1);
        for (const file of sourcesOf(bundle)) this.addWatchFile(file);
        const needs = needsOf(bundle);
        if (original) return needs.cut.codeOf(original, (file) => `${file}?for=${bundle}`);
        return id.startsWith(`\0${PROPS}`) ? registry() + needs.propsCode : artCode(bundle, needs);
      },
    },
    transform: {
      filter: { id: /\.tsx?$/ },
      handler(code, id) {
        const bundle = bundleOf(id);
        if (!bundle || needsOf(bundle).isEmpty) return undefined;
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
