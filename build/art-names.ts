import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { TAKEN } from '../art/taken.ts';
import { moduleAt } from './art-modules.ts';

/** Where the definition of a name stands. */
export interface Home {
  readonly file: string;
  /** A table and its entry: `SEATS.sofa`. */
  readonly variable: string;
}

/** Parsing all tables takes far longer than to find their entries by the look that the formatter gives them. */
const entriesOf = (file: string, table: string): readonly string[] => {
  const body = new RegExp(`^export const ${table} = \\{\n([^]*?)^\\}`, 'm').exec(readFileSync(file, 'utf8'))?.[1];
  return body
    ? [...body.matchAll(/^ {2}(\w+): /gm)].map(([, name = '']) => name)
    : [...(moduleAt(file).declarations.get(table)?.entries?.keys() ?? [])];
};
const homesIn = (file: string, table: string): [string, Home][] =>
  entriesOf(file, table).map((name) => [name, { file, variable: `${table}.${name}` }]);

/** All things, by the lists of tables. */
export const thingsIn = (art: string): ReadonlyMap<string, Home> => {
  const folder = join(art, 'things');
  const lists = readdirSync(folder).filter((file) => file.endsWith('-index.ts'));
  const tables = lists.flatMap((file) => [...readFileSync(join(folder, file), 'utf8').matchAll(/^export \{ (\w+) \} from '\.\/(.+)'/gm)]);
  return new Map(tables.flatMap(([, table = '', module]) => homesIn(join(folder, `${module}.ts`), table)));
};

/** Lands, houses and roadsides: their code is shared by all, but each names things of its own. */
export const plansIn = (art: string): ReadonlyMap<string, readonly Home[]> => {
  const plans = new Map<string, Home[]>();
  const tables = { lands: 'LANDS', 'house-plans': 'HOUSES', roadsides: 'SIDES' };
  for (const [module, table] of Object.entries(tables))
    for (const [name, home] of homesIn(join(art, 'places', `${module}.ts`), table)) plans.set(name, [...(plans.get(name) ?? []), home]);
  return plans;
};

interface IconSet {
  readonly icons: Record<string, { readonly body: string } | undefined>;
}
const taken: ReadonlySet<string> = new Set(TAKEN);

/** SVG text of all props. */
export const loadProps = (): ReadonlyMap<string, string> => {
  const { icons } = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
  return new Map(Object.entries(icons).flatMap(([name, icon]) => (icon && !taken.has(name) ? [[name, icon.body]] : [])));
};
