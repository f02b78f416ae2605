import type { Component, ComponentClass } from './Component';
import type { Node } from './Node';

/** Stands in a field until the scene is built: markup gives the path of a node, the field gets the node, or its component of a class. */
export class Link {
  constructor(
    readonly kind: ComponentClass | null,
    readonly amount: 'one' | 'maybe' | 'many',
  ) {}
}

const linked =
  (amount: Link['amount']) =>
  (kind: ComponentClass | null = null): unknown =>
    new Link(kind, amount);

/** A field that must name a node: `window = link()`, `fill = link(Sprite)`. */
export const link = linked('one') as { (): Node; <C extends Component>(kind: ComponentClass<C>): C };
/** A field that may name a node; null without it. */
export const maybe = linked('maybe') as { (): Node | null; <C extends Component>(kind: ComponentClass<C>): C | null };
/** A field that names any number of nodes. */
export const links = linked('many') as { (): readonly Node[]; <C extends Component>(kind: ComponentClass<C>): readonly C[] };
