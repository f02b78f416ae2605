import type { Component } from './Component';
import { NODE_FIELDS } from './markup';
import { Node } from './Node';

/** What a component keeps for itself; see Component. */
const OWN: ReadonlySet<string> = new Set(['node', 'heard', 'life']);

/** A copy of a live node in its present state, not yet in the tree: looks, texts, switches; no listeners, timers or tweens. */
export const clone = (node: Node): Node => {
  const twins = new Map<object, object>();
  const copy = grow(node, twins);
  for (const [from, to] of twins) if (!(from instanceof Node)) fill(from as Component, to as Component, twins);
  return copy;
};

const grow = (node: Node, twins: Map<object, object>): Node => {
  const copy = new Node();
  for (const key of NODE_FIELDS) Object.assign(copy, { [key]: node[key] });
  for (const [key, field] of node.onTop ?? []) Object.assign(copy, { [key]: field.own });
  twins.set(node, copy);
  for (const component of node.components) {
    const twin = new (component.constructor as new () => Component)();
    copy.adopt(twin);
    twins.set(component, twin);
  }
  for (const child of node.children) if (!child.isMade) copy.add(grow(child, twins));
  return copy;
};

const fill = (from: Component, to: Component, twins: Map<object, object>): void => {
  for (const [key, value] of Object.entries(from)) {
    if (!OWN.has(key) && isData(value, twins)) Object.assign(to, { [key]: copied(value, twins) });
  }
  to.life.filled = true;
};

const isPlain = (value: object): boolean => {
  const kind = Object.getPrototypeOf(value);
  return kind === Object.prototype || kind === Array.prototype || kind === null;
};

/** A copy makes its own. */
const isMade = (value: unknown): boolean => (value instanceof Node ? value : (value as Component | null)?.node)?.isMade === true;

/** Handlers, promises and the like belong to the original alone; pictures are shared. */
const isData = (value: unknown, twins: Map<object, object>): boolean => {
  if (typeof value === 'function' || isMade(value)) return false;
  if (typeof value !== 'object' || value === null || value instanceof Node) return true;
  return twins.has(value) || 'heard' in value || 'svg' in value || isPlain(value);
};

const copied = (value: unknown, twins: Map<object, object>): unknown => {
  if (typeof value !== 'object' || value === null) return value;
  const twin = twins.get(value);
  if (twin) return twin;
  return Array.isArray(value) ? value.filter((one) => !isMade(one)).map((one) => copied(one, twins)) : value;
};
