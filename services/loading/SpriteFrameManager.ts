import { type Picture, report } from 'engine';
import { iconLoader } from 'services/catalogue/levels';
import { GameGlobal } from 'services/GameGlobal';
import { AssetManager } from './AssetManager';

const icons = new Map<string, Picture>();

const loadIcon = async (path: string, got: (icon: Picture) => void): Promise<void> => {
  try {
    const found = await iconLoader(path.split('/').at(-1) ?? '')?.();
    if (!found) return;
    icons.set(path, found.icon);
    got(found.icon);
  } catch (error) {
    report('loading', path, error);
  }
};

export const SpriteFrameManager = {
  /** Gives a level's icon ("Icon/516_21"), at once if it is there already; a level without one gives none. */
  getSpriteFrame(path: string, got: (icon: Picture) => void): void {
    const known = icons.get(path);
    if (known) got(known);
    else void loadIcon(path, got);
  },

  /** Gives a picture that the current level has for its hints. */
  async getLevelHintImg(name: string, got: (picture: Picture) => void): Promise<void> {
    const id = GameGlobal.currLevelData?.localRes ?? '';
    const picture = (await AssetManager.getLevelBundleByName(id))?.hints?.[name];
    if (picture) got(picture);
    else report('loading', id, new Error(`There is no hint picture "${name}"`));
  },
};
