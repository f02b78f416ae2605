import type { Node } from 'engine';

/** These belong to every level, and no level means them. */
const NOT_MEANT: ReadonlySet<string> = new Set(['timehintsystem', 'dialogs', 'draglayer']);

const named = (from: Node, name: string): Node[] =>
  from.children.flatMap((child) =>
    child.isMade || NOT_MEANT.has(child.name) ? [] : [...(child.name === name ? [child] : []), ...named(child, name)],
  );

/** All that a path may mean, from the top or, if nothing is there, from wherever its first name stands. */
export const meant = (top: Node, path: string): Node[] => {
  const direct = top.child(path);
  if (direct) return [direct];
  const [first = '', ...rest] = path.split('/');
  return named(top, first).flatMap((node) => (rest.length ? (node.child(rest.join('/')) ?? []) : node));
};

/** Looks for a path from the top; its first name may stand anywhere, if there is only one of it. */
export const findNode = (top: Node, path: string): Node => {
  const found = meant(top, path);
  if (found.length === 1 && found[0]) return found[0];
  const which = found.map((node) => `"${node.path.slice(top.path.length + 1)}"`).join(' or ');
  throw new Error(found.length ? `"${path}" may be ${which}: write its path` : `${top.name} has no "${path}"`);
};
