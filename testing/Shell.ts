import { levels } from 'levels';
import { registerLevels } from 'services';
import { openGame } from 'shell/openGame';
import { type Pace, Player } from './Player';
import { newGame, type Surroundings } from './surroundings';

/** The whole game, from its start screen on, and somebody who plays it. */
export const openShell = ({ player, ...around }: Surroundings & { player?: Pace } = {}): Player => {
  const records = newGame(around);
  registerLevels(levels);
  openGame();
  return new Player(records, player);
};
