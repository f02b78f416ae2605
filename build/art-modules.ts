/*
 * Parses a module once and lists what can be cut from it: top-level variables and functions, the
 * entries of plain object tables, and imports, each with its place in the source. `moduleAt`
 * answers from `known` until `forgetModule` drops the file; the next call then reads it anew and
 * returns another object. Cut uses these modules and their pieces as keys, so they must stay the
 * same objects between `keep` and `codeOf`.
 */
import { readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { parseSync } from 'vite';
import { type Mentions, mentionsOf, type Tree } from './art-mentions.ts';

/** A piece of code that can be kept or dropped. */
export interface Piece extends Mentions {
  readonly start: number;
  readonly end: number;
}
export interface Declaration extends Piece {
  /** The entries of an object, where each can be dropped alone. */
  readonly entries?: ReadonlyMap<string, Piece>;
}
export interface Import {
  readonly start: number;
  readonly end: number;
  /** The other module. */
  readonly from: string;
  /** Names here and in the other module. */
  readonly names: ReadonlyMap<string, string>;
}
export interface Module {
  readonly code: string;
  /** What the whole module mentions. */
  readonly mentions: Mentions;
  readonly declarations: ReadonlyMap<string, Declaration>;
  readonly imports: readonly Import[];
}

const known = new Map<string, Module>();
export const forgetModule = (file: string): boolean => known.delete(file);

export const moduleAt = (file: string): Module => {
  const module = known.get(file) ?? read(file);
  known.set(file, module);
  return module;
};

const read = (file: string): Module => {
  const code = readFileSync(file, 'utf8');
  const body = parseSync(file, code).program.body as unknown as readonly Tree[];
  return {
    code,
    mentions: mentionsOf(...body),
    declarations: new Map(body.flatMap(declared)),
    imports: body.flatMap((one) => imported(one, file)),
  };
};

const declared = (statement: Tree): [string, Declaration][] => {
  const one = statement.type === 'ExportNamedDeclaration' ? (statement.declaration as Tree | null) : statement;
  // The range is that of the whole statement, `export` included, so that blanking it leaves no
  // keyword behind.
  const { start, end } = statement;
  if (one?.type === 'FunctionDeclaration') return [[(one.id as Tree).name as string, { start, end, ...mentionsOf(one) }]];
  // Classes, types and other statements are not listed, so Cut neither blanks them nor follows
  // what they mention.
  if (one?.type !== 'VariableDeclaration') return [];
  return (one.declarations as Tree[]).flatMap(({ id, init }): [string, Declaration][] => {
    // Parts of a torn object can't be dropped alone.
    const entries = (id as Tree).type === 'Identifier' ? entriesOf(init as Tree | null) : undefined;
    // A table with entries mentions nothing itself, or keeping `SEATS.sofa` would bring along all
    // that the other seats need. All names of a torn object get this same piece, so keeping one
    // keeps the declaration for all.
    const whole = { start, end, ...(entries ? mentionsOf() : mentionsOf(init as Tree)), ...(entries && { entries }) };
    return namesIn(id as Tree).map((name) => [name, whole]);
  });
};

/** `const name`, or all names in `const { one, two: other = 1, ...rest }` and `const [one, , other]`. */
const namesIn = (id: Tree | null): string[] => {
  if (!id) return [];
  if (id.type === 'Identifier') return [id.name as string];
  const parts = (id.elements ?? id.properties ?? [id.value ?? id.left ?? id.argument]) as (Tree | null)[];
  return parts.flatMap(namesIn);
};

const entriesOf = (value: Tree | null): ReadonlyMap<string, Piece> | undefined => {
  if (!value) return undefined;
  // Looks through `as const` and `satisfies` to the object itself.
  if (value.type.startsWith('TS')) return entriesOf(value.expression as Tree);
  if (value.type !== 'ObjectExpression') return undefined;
  const fields = value.properties as Tree[];
  // A spread or a computed key has no name to look up, so such an object can only be kept as a
  // whole.
  if (fields.some((one) => one.type !== 'Property' || one.computed)) return undefined;
  return new Map(
    fields.map((one) => {
      // A plain key such as `sofa` has a name, a quoted one such as `'red-heart'` only a value.
      const key = one.key as Tree;
      return [String(key.name ?? key.value), { start: one.start, end: one.end, ...mentionsOf(one) }];
    }),
  );
};

const imported = (statement: Tree, file: string): Import[] => {
  // An `import type` isn't listed, so Cut leaves it as it stands.
  if (statement.type !== 'ImportDeclaration' || statement.importKind === 'type') return [];
  const source = statement.source as Tree & { value: string };
  const specifiers = (statement.specifiers as Tree[]).filter((one) => one.type === 'ImportSpecifier' && one.importKind !== 'type');
  return [
    {
      start: statement.start,
      end: statement.end,
      from: `${resolve(dirname(file), source.value)}.ts`,
      names: new Map(specifiers.map((one) => [(one.local as Tree).name as string, (one.imported as Tree).name as string])),
    },
  ];
};
