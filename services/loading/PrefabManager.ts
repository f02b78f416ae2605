import { game, type Markup, report } from 'engine';
import type { LevelEntry } from 'services/catalogue/LevelConfig';
import { isBuilt, type LevelBundle } from 'services/catalogue/levels';
import { GameGlobal } from 'services/GameGlobal';
import { Utils } from 'services/Utils';
import { AssetManager } from './AssetManager';
import { waitingEndFunc, waitingFunc, waitingStartFunc } from './WaitingLayer';

/** For levels that are announced, but can't be played yet. */
export const NOT_YET = '这一关还在排练，敬请期待';
const FAILED = '加载失败，请重试';

/** A load that is quicker than this needs no cover. */
const COVER_AFTER = 0.2;
/** After so many seconds without any progress nobody waits any longer. */
const PATIENCE = 5;

/** Watches over one load: covers the screen if it takes long, and gives up when nothing moves any more. The cover is the newest one's. */
class Watch {
  private static newest: Watch | null = null;
  private moves = 0;
  private isOver = false;
  private hasGivenUp = false;

  constructor(private readonly giveUp: () => void) {
    Watch.newest = this;
    game.later(() => {
      if (!this.isOver && this.isNewest) waitingStartFunc();
    }, COVER_AFTER);
    this.wait();
  }

  /** A load that moves again is alive again. */
  moved(share: number): void {
    this.hasGivenUp = false;
    if (this.isNewest) waitingFunc(share);
    this.wait();
  }

  /** False if the load came too late. */
  end(): boolean {
    this.isOver = true;
    this.uncover();
    return !this.hasGivenUp;
  }

  private get isNewest(): boolean {
    return Watch.newest === this;
  }
  private uncover(): void {
    if (this.isNewest) waitingEndFunc();
  }
  private wait(): void {
    this.moves += 1;
    const move = this.moves;
    game.later(() => {
      if (this.isOver || move !== this.moves) return;
      this.hasGivenUp = true;
      this.uncover();
      this.giveUp();
    }, PATIENCE);
  }
}

let heard = '';

/** Only the sounds of the level that is played are kept ready. */
const hear = (id: string, { sounds = {} }: LevelBundle): void => {
  if (heard && heard !== id) game.audio.release(heard);
  heard = id;
  void game.audio.load(id, sounds);
};

export const PrefabManager = {
  /**
   * Gets a level's scene, never before this returns. `failed` comes when there is nothing to wait for any more; the player has been told by then.
   * After that a load that moves again may still succeed.
   */
  async getLevelPrefab(entry: LevelEntry, loaded: (scene: Markup) => void, failed: () => void): Promise<void> {
    const fail = (tip: string): void => {
      Utils.showTextTips(tip);
      failed();
    };
    await null;
    if (!isBuilt(entry.localRes)) return fail(NOT_YET);
    const watch = new Watch(() => fail('加载超时'));
    const bundle = await AssetManager.getLevelBundleByName(entry.localRes, (done, total) => watch.moved(done / total));
    if (!watch.end()) return;
    if (!bundle) return fail(FAILED);
    Object.assign(entry, bundle.texts);
    if (entry.localRes === GameGlobal.currLevelData?.localRes) hear(entry.localRes, bundle);
    try {
      loaded(bundle.scene);
    } catch (error) {
      report('loading', entry.localRes, error);
      fail(FAILED);
    }
  },
};
