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

const loads = new Set<Promise<unknown>>();

/** The same loaders; the player's clock stands still while one of them works. */
const watched = <L extends (...args: never[]) => Promise<unknown>>(loaders: Readonly<Record<string, L>> = {}): Record<string, L> => {
  const watch = (load: L) =>
    ((...args) => {
      const loading = load(...args);
      loads.add(loading);
      return loading.finally(() => loads.delete(loading));
    }) as L;
  return Object.fromEntries(Object.entries(loaders).map(([id, load]) => [id, watch(load)]));
};

class Guest extends Player {
  override async step(): Promise<void> {
    await super.step();
    while (loads.size) await Promise.allSettled(loads);
  }
}

/** The whole game, from its start screen on, and somebody who plays it. */
export const openShell = ({ player, plays, ...around }: Options = {}): Player => {
  const records = newGame(around);
  const scenes = plays && Object.fromEntries(Object.entries(plays).map(([id, play]) => [id, async () => play]));
  registerLevels({ entries: levels.entries, scenes: scenes ?? watched(levels.scenes), icons: plays ? {} : watched(levels.icons) });
  openGame();
  return new Guest(records, player);
};
