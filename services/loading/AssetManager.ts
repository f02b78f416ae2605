import { report } from 'engine';
import type { LevelEntry } from 'services/catalogue/LevelConfig';
import { type LevelBundle, type LoadLevel, sceneLoader } from 'services/catalogue/levels';

const bundles = new Map<string, LevelBundle>();

export const AssetManager = {
  /** null if it can't be had; the next request tries again. */
  async getLevelBundleByName(id: string, progress: Parameters<LoadLevel>[0] = () => {}): Promise<LevelBundle | null> {
    const known = bundles.get(id);
    if (known) return known;
    try {
      const load = sceneLoader(id);
      if (!load) throw new Error('There is no such level');
      const bundle = await load(progress);
      bundles.set(id, bundle);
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
