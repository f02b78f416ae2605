import { game } from 'engine';
import { GameData } from 'services';
import { levelItem } from './list/levelItem';
import { refreshBars } from './purse/refreshBars';

/** The game was played on in another window: what the player has by now is shown here too. */
export const catchUp = (): void => {
  GameData.catchUp();
  refreshBars();
  for (const cell of game.root.at('Canvas/level').all(levelItem)) cell.changeState();
};
