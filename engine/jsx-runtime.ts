/** Scenes are written as TSX: a node is `<node>`, a component is its class, its attributes are the fields of that class. */
import { Component, type ComponentClass } from './Component';
import { type Markup, type NodeFields, nodeMarkup, partMarkup } from './markup';
import type { Node } from './Node';

type Props = Readonly<Record<string, unknown>> & { children?: Markup };
type Snippet = (props: never) => Markup;

export const Fragment = ({ children }: { children?: Markup }): Markup => children;

export const jsx = (type: 'node' | ComponentClass | Snippet, props: Props): Markup => {
  if (type === 'node') {
    const { children, ...fields } = props;
    return nodeMarkup(fields, [], children);
  }
  return isComponent(type) ? partMarkup(type, props) : type(props as never);
};
export const jsxs = jsx;
export const jsxDEV = jsx;

const isComponent = (type: ComponentClass | Snippet): type is ComponentClass => type.prototype instanceof Component;

type Same<A, B> = (<T>() => T extends A ? 1 : 2) extends <T>() => T extends B ? 1 : 2 ? true : false;
/** Fields that can be set, without those that every component has. */
type Settable<C> = {
  [K in keyof C]-?: K extends Exclude<keyof Component, 'enabled'>
    ? never
    : // biome-ignore lint/complexity/noBannedTypes: any method at all
      C[K] extends Function
      ? never
      : Same<{ [P in K]: C[K] }, { -readonly [P in K]: C[K] }> extends true
        ? K
        : never;
}[keyof C];
/** Markup names nodes and their components by path. */
type Given<T> = T extends Node | Component ? string : T extends readonly (Node | Component)[] ? readonly string[] : T;

type PartProps<C> = { [K in Settable<C>]?: Given<C[K]> | undefined };

export declare namespace JSX {
  type Element = Markup;
  type ElementType = 'node' | ComponentClass | Snippet;
  interface IntrinsicElements {
    node: NodeFields & { children?: Markup };
  }
  interface ElementChildrenAttribute {
    children: unknown;
  }
  type LibraryManagedAttributes<C, P> = C extends { readonly ownsNode: true } & (abstract new (...args: never[]) => infer I)
    ? PartProps<I> & NodeFields & { children?: Markup } & (C extends { readonly attributes: infer Narrower } ? Narrower : unknown)
    : C extends abstract new (
          ...args: never[]
        ) => infer I
      ? PartProps<I>
      : P;
}
