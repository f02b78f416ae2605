import type { Markup, Picture } from 'engine';
import type { Recipe } from 'engine/audio';
import { entryOf, LevelConfig, type LevelEntry, type LevelTexts } from './LevelConfig';

/** Everything of a level that is fetched when somebody wants to play it. */
export interface LevelBundle {
  readonly scene: Markup;
  readonly sounds?: Readonly<Record<string, Recipe>>;
  /** Pictures that say more than a text: its entry has the hint "Img-" and the name of one. */
  readonly hints?: Readonly<Record<string, Picture>>;
}
export type LoadLevel = (progress: (done: number, total: number) => void) => Promise<LevelBundle>;
export type LoadIcon = () => Promise<{ readonly icon: Picture }>;

/** What the level folders offer, each by its path: "./levels/516_21/scene.tsx". */
export interface LevelFolders {
  readonly entries: Readonly<Record<string, LevelTexts>>;
  readonly scenes: Readonly<Record<string, LoadLevel>>;
  readonly icons?: Readonly<Record<string, LoadIcon>>;
}

const byId = <T>(files: Readonly<Record<string, T>> = {}): Map<string, T> =>
  new Map(Object.entries(files).map(([path, file]) => [path.split('/').at(-2) ?? path, file]));

let texts = new Map<string, LevelTexts>();
let scenes = new Map<string, LoadLevel>();
let icons = new Map<string, LoadIcon>();

/** Makes the level folders known. Called once at the start, by whoever can see them. */
export const registerLevels = (folders: LevelFolders): void => {
  texts = byId(folders.entries);
  scenes = byId(folders.scenes);
  icons = byId(folders.icons);
  for (const mode of LevelConfig) mode.splice(0, mode.length, ...mode.map(({ localRes }) => levelEntry(localRes)));
};

/** The entry of any level, also of one that stands in no catalogue. */
export const levelEntry = (id: string): LevelEntry => entryOf(id, texts.get(id));

/** False for a level that is announced, but can't be played yet. */
export const isBuilt = (id: string): boolean => scenes.has(id);

export const sceneLoader = (id: string): LoadLevel | undefined => scenes.get(id);
export const iconLoader = (id: string): LoadIcon | undefined => icons.get(id);
