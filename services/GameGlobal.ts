import type { LevelEntry } from './catalogue/LevelConfig';

interface CurrentLevel {
  currLevelData: LevelEntry | null;
  currLevelIsPopularLevel: boolean;
  /** Place in the list of bonus levels. */
  currPopularLevelIndex: number;
  /** What a level counts as long as the page is open, by its id. */
  counts: Record<string, number>;
}

/** The level that is being played. */
export const GameGlobal: CurrentLevel = { currLevelData: null, currLevelIsPopularLevel: false, currPopularLevelIndex: 0, counts: {} };
