/** What stands in a piece of code: variables, texts, and letters that a drawing writes. */
export interface Tree {
  readonly type: string;
  readonly start: number;
  readonly end: number;
  readonly [part: string]: unknown;
}

export interface Mentions {
  /** Variables, or a single entry of one: `KINDS.cat`. */
  readonly variables: Set<string>;
  /** Texts that are values; names of fields and types don't count. */
  readonly texts: Set<string>;
  readonly letters: Set<string>;
}

/** Functions that write into drawings, and which of their arguments are the words. */
const WRITERS: Readonly<Record<string, readonly number[]>> = { write: [2], gate: [0], logo: [0, 1], lettering: [0] };

export const mentionsOf = (...trees: readonly Tree[]): Mentions => {
  const found: Mentions = { variables: new Set(), texts: new Set(), letters: new Set() };
  look(trees, found, false);
  return found;
};

const isTree = (part: unknown): part is Tree => typeof part === 'object' && part !== null && 'type' in part;
const nameOf = (part: unknown): string => (isTree(part) && part.type === 'Identifier' ? String(part.name) : '');

const look = (part: unknown, found: Mentions, isWritten: boolean): void => {
  if (Array.isArray(part)) for (const one of part) look(one, found, isWritten);
  if (!isTree(part)) return;
  const variable = variableIn(part);
  if (variable) found.variables.add(variable);
  const text = textIn(part);
  if (text) found.texts.add(text);
  if (text && isWritten) for (const letter of text) found.letters.add(letter);
  const words = part.type === 'CallExpression' ? WRITERS[nameOf(part.callee)] : undefined;
  for (const i of words ?? []) look((part.arguments as Tree[])[i], found, true);
  if (!variable) look(valuesIn(part), found, isWritten);
};

const variableIn = (tree: Tree): string => {
  const object = tree.type === 'MemberExpression' && !tree.computed ? nameOf(tree.object) : '';
  return object ? `${object}.${nameOf(tree.property)}` : nameOf(tree);
};

const textIn = ({ type, value }: Tree): string => {
  const text = type === 'Literal' ? value : type === 'TemplateElement' ? (value as { cooked?: string }).cooked : '';
  return typeof text === 'string' ? text : '';
};

/** Names of fields, types and imports are no values. */
const valuesIn = (tree: Tree): unknown[] => {
  switch (tree.type) {
    case 'MemberExpression':
      return tree.computed ? [tree.object, tree.property] : [tree.object];
    case 'Property':
    case 'PropertyDefinition':
      return tree.computed ? [tree.key, tree.value] : [tree.value];
    case 'JSXAttribute':
      return [tree.value];
    case 'ImportDeclaration':
    case 'ExportAllDeclaration':
      return [];
    case 'ExportNamedDeclaration':
      return [tree.declaration];
  }
  // `x as const` stands at its expression
  return tree.type.startsWith('TS') ? [tree.expression] : Object.values(tree);
};
