import { game, type Markup, type Node } from 'engine';
import { levels } from 'levels';
import { edition, type LevelBundle, type LoadLevel, levelEntry, PopularLevelConfig, registerLevels } from 'services';
import { levelItem } from 'shell/list/levelItem';
import { openGame } from 'shell/openGame';
import { whyUnseen } from './aim';
import { freshPage } from './fresh';
import { type Pace, Player } from './Player';
import type { Surroundings } from './surroundings';

interface Options extends Surroundings {
  player?: Pace;
  /** What is played, by the ids of the levels, in place of all real ones; or how it is fetched. */
  plays?: Readonly<Record<string, LevelBundle | LoadLevel>>;
  /** Parts that players don't have yet. */
  parts?: Partial<typeof edition>;
  /** Ids of levels that are offered between the others. */
  bonus?: readonly string[];
}

/** What is played says these, unless it has texts of its own. */
export const TEXTS = { iconTitle: '客厅有鹅', level: '把鹅请出客厅', hint: '鹅饿了', answer: '1. 把面包给鹅', result: '鹅吃饱了。' };
const loaderOf =
  (play: LevelBundle | LoadLevel): LoadLevel =>
  async (progress) => {
    const bundle = typeof play === 'function' ? await play(progress) : play;
    return bundle.texts ? bundle : { ...bundle, texts: TEXTS };
  };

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

/** Somebody who goes from screen to screen. */
export class Guest extends Player {
  override async step(): Promise<void> {
    await super.step();
    while (loads.size) await Promise.allSettled(loads);
  }

  /** Sets the device's clock; it goes on from there. */
  turnClock(date: string): void {
    const start = new Date(date).getTime() - game.time * 1000;
    game.surround({ now: () => start + game.time * 1000 });
  }

  /** The level on the screen. */
  get level(): Node | null {
    return game.find('Canvas/game/levelContent')?.children.find((one) => one.isActiveInTree) ?? null;
  }
  /** From the start screen or the level list into a level, by its id. */
  async enter(id: string): Promise<void> {
    if (this.sees('Canvas/PreStartUI')) await this.tap('Canvas/PreStartUI/start');
    await this.tapLevel(id);
    await this.until(() => this.level, { within: 2 });
    await this.run({ seconds: 1 });
  }
  async tapLevel(id: string): Promise<void> {
    const cell = (): Node | undefined =>
      game.root
        .at('Canvas/level')
        .all(levelItem)
        .find(({ entry }) => entry.localRes === id)?.node;
    await this.until(() => this.sees('Canvas/level'));
    while (!cell() || whyUnseen(cell() as Node)) {
      await this.tap('Canvas/level/foot/bar/right');
      await this.run({ seconds: 0.5 });
    }
    await this.run({ seconds: 0.5 });
    await this.tap(cell() as Node);
  }
}

/** The whole game, from its start screen on, and somebody who plays it. */
export const openShell = ({ player, plays, parts = {}, bonus = [], ...around }: Options = {}): Guest => {
  const records = freshPage(around);
  const scenes = plays && Object.fromEntries(Object.entries(plays).map(([id, play]) => [id, loaderOf(play)]));
  registerLevels({ titles: levels.titles, scenes: scenes ?? watched(levels.scenes), icons: plays ? {} : watched(levels.icons) });
  PopularLevelConfig.push(...bonus.map(levelEntry));
  const usual = { ...edition };
  Object.assign(edition, parts);
  openGame();
  Object.assign(edition, usual);
  return new Guest(records, player);
};

/** The whole game, with this scene as its first level, and somebody who has gone there. */
export const playInShell = async (scene: Markup): Promise<Guest> => {
  const guest = openShell({ plays: { '544_1': { scene, sounds: {} } } });
  await guest.enter('544_1');
  return guest;
};
