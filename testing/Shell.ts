import { levels } from 'levels';
import { type LevelBundle, registerLevels } from 'services';
import { openGame } from 'shell/openGame';
import { type Pace, Player } from './Player';
import { newGame, type Surroundings } from './surroundings';

interface Options extends Surroundings {
  player?: Pace;
  /** What is played, by the ids of the levels, in place of all real ones. */
  plays?: Readonly<Record<string, LevelBundle>>;
}

/** The whole game, from its start screen on, and somebody who plays it. */
export const openShell = ({ player, plays, ...around }: Options = {}): Player => {
  const records = newGame(around);
  const scenes = plays && Object.fromEntries(Object.entries(plays).map(([id, play]) => [id, async () => play]));
  registerLevels(scenes ? { ...levels, scenes, icons: {} } : levels);
  openGame();
  return new Player(records, player);
};
