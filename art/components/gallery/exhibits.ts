import type { Markup, Node } from 'engine';

/** One cell of the gallery: something to look at, and what a tap does to it. */
export interface Exhibit {
  /** How a scene writes it. */
  readonly name: string;
  readonly show: () => Markup;
  /** Gives the words for what is to be seen now. */
  readonly tap?: (node: Node) => string | undefined;
}

/** A `*.page.tsx` beside this file, or in `behaviours`, exports one as `page`, and is in the gallery. */
export interface Page {
  readonly title: string;
  readonly columns: number;
  readonly rows: number;
  readonly exhibits: () => readonly Exhibit[];
}

export const namesOf = <N extends string>(table: Readonly<Record<N, unknown>>): N[] => Object.keys(table) as N[];
export const nextOf = <T>(all: readonly T[], one: T): T => all[(all.indexOf(one) + 1) % all.length] as T;
