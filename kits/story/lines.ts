import type { BubbleForm } from 'art/components/ui/bubbleShapes';
import type { Sounds, SpeakerName } from 'sound';

/** A line as its level writes it down. */
export interface Words {
  readonly text: string;
  /** Whose voice it has; without one it is silent. */
  readonly by?: SpeakerName | undefined;
  /** The name of its clip, if that does not follow from its place in the table. */
  readonly clip?: string;
  /** How long it stays, if not as long as its text needs. */
  readonly seconds?: number;
  readonly form?: BubbleForm;
  /** A name on the bubble. */
  readonly as?: string;
}
export interface Line extends Words {
  readonly clip: string;
}

/** For somebody who says much: `const mother = spokenBy('mother')`, then `mother('开门！')` in the table. */
export const spokenBy =
  <T extends SpeakerName>(by: T) =>
  (text: string) =>
    ({ by, text }) as const;

/** A level's lines: their clips are numbered in the order of the table, "lv516_21_1" and so on, or from another number than 1. */
export const script = <T extends Readonly<Record<string, Words>> | readonly Words[]>(
  prefix: string,
  table: T,
  first = 1,
): { readonly [K in keyof T]: Line } => {
  const entries = Object.entries(table).map(([key, words], i) => [key, { clip: `${prefix}${i + first}`, ...words }]);
  return (Array.isArray(table) ? entries.map(([, line]) => line) : Object.fromEntries(entries)) as never;
};

/** For what one of several may say: the same words in a voice of their own, with a clip for each other speaker. */
export const inVoiceOf = (by: SpeakerName, said: Line): Line => (by === said.by ? said : { ...said, by, clip: `${said.clip}_${by}` });

/** The clips of all lines that have a voice, for the level's `sounds`. */
export const voicesOf = (...tables: readonly (Readonly<Record<string, Line>> | readonly Line[])[]): Sounds =>
  Object.fromEntries(tables.flatMap((table) => Object.values(table)).flatMap(({ clip, by, text }) => (by ? [[clip, { voice: text, by }]] : [])));
