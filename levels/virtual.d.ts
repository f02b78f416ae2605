declare module 'virtual:levels' {
  import type { Markup, Picture } from 'engine';
  import type { MoreLetters } from 'engine/font';
  import type { LevelTexts, LevelTitle } from 'services';
  import type { Sounds } from 'sound';

  export interface LevelModule {
    readonly scene: Markup | (() => Markup);
    readonly texts?: LevelTexts;
    readonly sounds?: Sounds;
    readonly hints?: Readonly<Record<string, Picture>>;
    /** Those that only this level needs; while the game is being written, all are there. */
    readonly letters?: MoreLetters;
  }
  /** By the level's id. */
  export const titles: Readonly<Record<string, LevelTitle>>;
  /** The address of its chunk, or how to import it while the game is being written. */
  export const scenes: Readonly<Record<string, string | (() => Promise<LevelModule>)>>;
}

declare module 'virtual:letters' {
  import type { MoreLetters } from 'engine/font';

  /** Those of all titles and kits; null while the game is being written, when all are there. */
  export const letters: MoreLetters | null;
}

declare module 'virtual:icons' {
  import type { Picture } from 'engine';

  /** By the level's id, like its scene. */
  export const icons: Readonly<Record<string, string | (() => Promise<{ readonly icon: Picture }>)>>;
}
