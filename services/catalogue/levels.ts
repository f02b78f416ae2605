import type { Markup, Picture } from 'engine';
import type { Recipe } from 'engine/audio';
import { entryOf, LevelConfig, type LevelEntry, type LevelTexts, type LevelTitle } from './LevelConfig';

/** Everything of a level that is fetched when somebody wants to play it. */
export interface LevelBundle {
  readonly scene: Markup;
  readonly texts?: LevelTexts | undefined;
  readonly sounds?: Readonly<Record<string, Recipe>>;
  /** Pictures that say more than a text: its entry has the hint "Img-" and the name of one. */
  readonly hints?: Readonly<Record<string, Picture>>;
}
export type LoadLevel = (progress: (done: number, total: number) => void) => Promise<LevelBundle>;
export type LoadIcon = () => Promise<{ readonly icon: Picture }>;

/** What the level folders offer, by the level's id. */
export interface LevelFolders {
  readonly titles: Readonly<Record<string, LevelTitle>>;
  readonly scenes: Readonly<Record<string, LoadLevel>>;
  readonly icons?: Readonly<Record<string, LoadIcon>>;
}
let levels: LevelFolders = { titles: {}, scenes: {} };

/** Makes the level folders known. Called once at the start, by whoever can see them. */
export const registerLevels = (folders: LevelFolders): void => {
  levels = folders;
  for (const mode of LevelConfig) mode.splice(0, mode.length, ...mode.map(({ localRes }) => levelEntry(localRes)));
};

/** The entry of any level, also of one that stands in no catalogue. */
export const levelEntry = (id: string): LevelEntry => entryOf(id, levels.titles[id]);

/** False for a level that is announced, but can't be played yet. */
export const isBuilt = (id: string): boolean => sceneLoader(id) !== undefined;

export const sceneLoader = (id: string): LoadLevel | undefined => levels.scenes[id];
export const iconLoader = (id: string): LoadIcon | undefined => levels.icons?.[id];
