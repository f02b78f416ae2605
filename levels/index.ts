import { icons } from 'virtual:icons';
import { entries, type LevelModule, scenes } from 'virtual:levels';
import { loadModule } from 'engine/assets/loadModule';
import type { LevelBundle, LevelFolders, LoadIcon, LoadLevel } from 'services/catalogue/levels';

const bundleOf = ({ scene, sounds = {}, hints = {} }: LevelModule): LevelBundle => ({
  // A scene that is a function is made anew for each try.
  get scene() {
    return typeof scene === 'function' ? scene() : scene;
  },
  sounds,
  hints,
});

const loaderOf =
  (from: (typeof scenes)[string]): LoadLevel =>
  async (progress) =>
    bundleOf(await (typeof from === 'string' ? loadModule<LevelModule>(from, progress) : from()));

const iconLoaderOf =
  (from: (typeof icons)[string]): LoadIcon =>
  () =>
    typeof from === 'string' ? loadModule(from) : from();

/** Every folder here is a level; there is no list to keep. */
export const levels: LevelFolders = {
  entries,
  scenes: Object.fromEntries(Object.entries(scenes).map(([id, from]) => [id, loaderOf(from)])),
  icons: Object.fromEntries(Object.entries(icons).map(([id, from]) => [id, iconLoaderOf(from)])),
};
