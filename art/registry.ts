/** What drawings ask for by name. The build hands in what each part of the game names, so that nothing else is downloaded. */
import type { PieceDef } from './piece';

interface Kinds {
  things: PieceDef;
  /** SVG text in a square of 32. */
  props: string;
  /** Width and outline in thousandths of the letter's size; the pen ends where the next letter begins. */
  letters: readonly [width: number, outline: string];
}
export type Definitions = { readonly [K in keyof Kinds]?: Readonly<Record<string, Kinds[K]>> };

const known: { readonly [K in keyof Kinds]: Map<string, Kinds[K]> } = { things: new Map(), props: new Map(), letters: new Map() };

export const register = (more: Definitions): void => {
  for (const kind of Object.keys(more) as (keyof Kinds)[]) {
    const shelf = known[kind] as Map<string, unknown>;
    for (const [name, one] of Object.entries(more[kind] ?? {})) shelf.set(name, one);
  }
};

export const find = <K extends keyof Kinds>(kind: K, name: string): Kinds[K] => {
  const found = known[kind].get(name);
  if (!found) throw new Error(`"${name}" is not among the ${kind} of this part of the game. ${CURES[kind]}`);
  return found;
};

/** Everything that is here by now. */
export const all = <K extends keyof Kinds>(kind: K): readonly (readonly [string, Kinds[K]])[] => [...known[kind]];

const LIST =
  'A name that stands as text in the code comes along by itself; one that is only computed must be written into a list in the same folder, art.ts.';
const CURES: Readonly<Record<keyof Kinds, string>> = {
  things: LIST,
  props: LIST,
  letters: "Letters that are only computed must be named once: lettering('0123456789').",
};
