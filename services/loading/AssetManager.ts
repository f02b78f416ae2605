import { report } from 'engine';
import type { LevelEntry } from 'services/catalogue/LevelConfig';
import { type LevelBundle, type LoadLevel, sceneLoader } from 'services/catalogue/levels';

/** What has been fetched, by its loader. */
const bundles = new WeakMap<LoadLevel, LevelBundle>();

export const AssetManager = {
  /** null if it can't be had; the next request tries again. */
  async getLevelBundleByName(id: string, progress: Parameters<LoadLevel>[0] = () => {}): Promise<LevelBundle | null> {
    try {
      const load = sceneLoader(id);
      if (!load) throw new Error('There is no such level');
      const bundle = bundles.get(load) ?? (await load(progress));
      bundles.set(load, bundle);
      return bundle;
    } catch (error) {
      report('loading', `加载 ${id} Bundle 失败`, error);
      return null;
    }
  },

  /** Fetches a level that is likely to be played soon. */
  preLoadRes({ localRes }: LevelEntry): void {
    void AssetManager.getLevelBundleByName(localRes);
  },
};
