import type { Markup, Node } from 'engine';
import type { Recipe } from 'engine/audio';

/** One cell of the gallery: something to look at, and what a tap does to it. */
export interface Exhibit {
  /** How a scene writes it. */
  readonly name: string;
  readonly show: () => Markup;
  /** Gives the words for what is to be seen now. */
  readonly tap?: (node: Node) => string | undefined;
}

/** A `*.page.tsx` beside this file, in `behaviours` or in `services/gallery` exports one as `page`, and is in the gallery. */
export interface Page {
  readonly title: string;
  readonly columns: number;
  readonly rows: number;
  /** Its exhibits say their names themselves. */
  readonly isLettered?: boolean;
  readonly exhibits: () => readonly Exhibit[];
  /** What its exhibits play, by names of their own. */
  readonly sounds?: Readonly<Record<string, Recipe>>;
}

export const namesOf = <N extends string>(table: Readonly<Record<N, unknown>>): N[] => Object.keys(table) as N[];
export const nextOf = <T>(all: readonly T[], one: T): T => all[(all.indexOf(one) + 1) % all.length] as T;
