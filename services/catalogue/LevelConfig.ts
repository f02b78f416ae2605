import { order, rootNameOf } from './order';

/** What the level list must know. */
export interface LevelTitle {
  /** Under the icon; at most 8 characters. */
  readonly iconTitle: string;
  /** What the player must have to get in. It isn't spent. */
  readonly energy?: number;
}
/** What a level's folder says about it in its `entry.ts`. */
export interface LevelTexts extends LevelTitle {
  /** The task; at most 16 characters. */
  readonly level?: string;
  readonly hint?: string;
  readonly hint1?: string;
  /** The walkthrough, a line for each touch; without it the level sells no answer. */
  readonly answer?: string;
  readonly result: string;
}

/** A level as the shell, the panel and the levels know it. All but its title comes with its scene, and is empty until then. */
export interface LevelEntry extends Required<LevelTexts> {
  /** The level's id, its folder and its bundle. */
  readonly localRes: string;
  /** The name of its root node. */
  readonly preName: string;
  readonly iconUrl: string;
}

export const entryOf = (id: string, title?: LevelTitle): LevelEntry => ({
  localRes: id,
  preName: rootNameOf(id),
  iconTitle: '',
  iconUrl: `Icon/${id}`,
  level: '',
  hint: '',
  hint1: '',
  answer: '',
  result: '',
  energy: 3,
  ...title,
});

export const LevelModeName: readonly string[] = ['小模式-1'];
/** The levels of each mode; the level with number n stands at n - 1. */
export const LevelConfig: readonly LevelEntry[][] = [order.map((id) => entryOf(id))];
/** Bonus levels: none are offered at present. */
export const PopularLevelConfig: LevelEntry[] = [];
