/*
 * Turns nested markup into a tree of nodes with their components. What was nested is first sorted
 * into plain descriptions; build grows nodes and components from them and only then fills the
 * components' fields, so that a path can name a node anywhere in the scene. A field that holds a
 * Link takes such a path and gets the node or component found there, and settle deals with the
 * Links that are left.
 */
import type { Component, ComponentClass } from './Component';
import { Link } from './link';
import { Node } from './Node';

/**
 * Both the type NodeFields and the split in `parted` come from this list, so a name added here
 * goes to the node and no longer to a component that owns its node.
 */
export const NODE_FIELDS = [
  'name',
  'active',
  'x',
  'y',
  'scale',
  'scaleX',
  'scaleY',
  'angle',
  'skewX',
  'opacity',
  'width',
  'height',
  'anchorX',
  'anchorY',
  'color',
  'zIndex',
] as const;
/** What markup can say of a node. */
export type NodeFields = Partial<Pick<Node, (typeof NODE_FIELDS)[number]>>;
const OF_NODE: ReadonlySet<string> = new Set(NODE_FIELDS);

type Fields = Readonly<Record<string, unknown>>;

/** A component for the node around it. */
export interface PartMarkup {
  readonly part: ComponentClass;
  readonly fields: Fields;
}
export interface NodeMarkup {
  readonly node: Fields;
  readonly parts: readonly PartMarkup[];
  readonly children: readonly NodeMarkup[];
}
export type Markup = NodeMarkup | PartMarkup | readonly Markup[] | null | false | undefined;

/**
 * Conditions and fragments in TSX leave null, false and nested lists behind; these vanish here,
 * and the order stays.
 */
const flat = (markup: Markup): (NodeMarkup | PartMarkup)[] => {
  if (!markup) return [];
  return Array.isArray(markup) ? markup.flatMap(flat) : [markup as NodeMarkup | PartMarkup];
};

/**
 * The component that brought the node comes before those nested in it, and this order is also the
 * one in which they are made and filled.
 */
export const nodeMarkup = (node: Fields, own: readonly PartMarkup[], inside: Markup): NodeMarkup => {
  const all = flat(inside);
  return {
    node,
    parts: [...own, ...all.filter((one): one is PartMarkup => 'part' in one)],
    children: all.filter((one): one is NodeMarkup => 'node' in one),
  };
};

export const partMarkup = (part: ComponentClass, { children, ...fields }: Fields & { children?: Markup }): NodeMarkup | PartMarkup => {
  if (!part.ownsNode) {
    if (flat(children).length) throw new Error(`${part.name} stands on the node around it and can hold nothing`);
    return { part, fields };
  }
  // For a Label with name, x and text, the node takes name and x, and the component takes text.
  const [forNode, forPart] = parted(fields);
  return nodeMarkup(forNode, [{ part, fields: forPart }], children);
};

/** What a node takes, and all else. */
export const parted = <F extends object>(fields: F): [node: Pick<F, keyof F & keyof NodeFields>, rest: Omit<F, keyof NodeFields>] => {
  const entries = Object.entries(fields);
  const those = (ofNode: boolean) => Object.fromEntries(entries.filter(([key]) => OF_NODE.has(key) === ofNode));
  return [those(true), those(false)] as ReturnType<typeof parted<F>>;
};

interface Made {
  readonly component: Component;
  readonly fields: Fields;
}

/** Builds the tree that markup describes; its hooks run when it is added to a living node. */
export const build = (markup: Markup): Node => {
  const [top, ...more] = flat(markup);
  if (!top || more.length || !('node' in top)) throw new Error('A scene is one node with everything below it');
  const made: Made[] = [];
  const root = grow(top, made);
  // Each component is settled before the next one is filled, so in its filled() hook the fields of
  // later components may still be unset.
  for (const one of made) fill(one, root);
  return root;
};

const grow = (markup: NodeMarkup, made: Made[]): Node => {
  const node = Object.assign(new Node(), markup.node);
  for (const { part, fields } of markup.parts) {
    const component = new (part as new () => Component)();
    // The component needs its node before it is filled, since relative paths start there.
    node.adopt(component);
    made.push({ component, fields });
  }
  for (const child of markup.children) node.add(grow(child, made));
  return node;
};

const fill = ({ component, fields }: Made, root: Node): void => {
  const target = component as unknown as Record<string, unknown>;
  for (const [key, value] of Object.entries(fields)) {
    const now = target[key];
    // An undefined value counts as not given: the default stays, or the Link stays for settle to
    // judge.
    if (value !== undefined) target[key] = now instanceof Link ? resolved(now, value, key, component, root) : value;
  }
  settle(component);
};

/** Its fields are set. What they leave open becomes null or an empty list where that is allowed. */
export const settle = (component: Component): void => {
  for (const [key, value] of Object.entries(component)) {
    if (!(value instanceof Link)) continue;
    if (value.amount === 'one') throw new Error(`${component} needs "${key}"`);
    Object.assign(component, { [key]: value.amount === 'many' ? [] : null });
  }
  component.life.filled = true;
  component.filled();
};

const resolved = (link: Link, value: unknown, key: string, from: Component, root: Node): unknown => {
  if (link.amount === 'many') return (value as readonly unknown[]).map((one) => meant(link, one, key, from, root));
  return value === null ? null : meant(link, value, key, from, root);
};

const meant = ({ kind }: Link, path: unknown, key: string, from: Component, root: Node): unknown => {
  // What is not a string is taken to be the node or component itself.
  if (typeof path !== 'string') return path;
  const node = follow(path, from.node, root);
  if (!node) throw new Error(`${from}: "${key}" names "${path}", but there is no such node in "${root.name}"`);
  if (!kind) return node;
  const component = node.get(kind);
  if (!component) throw new Error(`${from}: "${key}" names "${path}", but that node has no ${kind.name}`);
  return component;
};

/** "a/b" starts at the top of the scene, "./a" at the component's own node, "../a" at its parent; "" is the top itself. */
const follow = (path: string, own: Node, root: Node): Node | null => {
  if (path === '') return root;
  if (!path.startsWith('.')) return root.child(path);
  let at: Node | null = own;
  // Once a step finds nothing, null is carried through the rest, and the caller reports the whole
  // path. From a node "a/b", "../c" goes up to "a" and then down to "a/c".
  for (const step of path.split('/')) at = step === '.' ? at : step === '..' ? (at?.parent ?? null) : (at?.child(step) ?? null);
  return at;
};
