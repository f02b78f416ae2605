import { GameData, GameGlobal, PopularLevelConfig } from 'services';
import { endings } from './endings';
import { newGame, type Records, type Surroundings } from './surroundings';

/** What services keep in mind as long as the page is open. */
const forget = (): void => {
  GameData.onInit();
  Object.assign(GameGlobal, { currLevelData: null, currLevelIsPopularLevel: false, currPopularLevelIndex: 0 });
  PopularLevelConfig.length = 0;
};

/** As if the page had just been opened. The next test finds nothing of it. */
export const freshPage = (around: Surroundings): Records => {
  const records = newGame(around);
  forget();
  endings.push(() => {
    forget();
    // Within a test, levels still know this when they are opened again.
    GameGlobal.counts = {};
    return [];
  });
  return records;
};
