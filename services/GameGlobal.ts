import type { LevelEntry } from './catalogue/LevelConfig';

interface CurrentLevel {
  currLevelData: LevelEntry | null;
  currLevelIsPopularLevel: boolean;
  /** Place in the list of bonus levels. */
  currPopularLevelIndex: number;
}

/** The level that is being played. */
export const GameGlobal: CurrentLevel = { currLevelData: null, currLevelIsPopularLevel: false, currPopularLevelIndex: 0 };
