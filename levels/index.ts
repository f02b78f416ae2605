import { icons } from 'virtual:icons';
import { entries, type LevelModule, scenes } from 'virtual:levels';
import { loadModule, type Progress } from 'engine/assets/loadModule';
import type { LevelBundle, LevelFolders } from 'services/catalogue/levels';

const bundleOf = ({ scene, sounds = {}, hints = {} }: LevelModule): LevelBundle => ({
  // A scene that is a function is made anew for each try.
  get scene() {
    return typeof scene === 'function' ? scene() : scene;
  },
  sounds,
  hints,
});

const loaded = <M>(from: string | (() => Promise<M>), progress?: Progress): Promise<M> =>
  typeof from === 'string' ? loadModule<M>(from, progress) : from();

const each = <From, Made>(all: Readonly<Record<string, From>>, make: (from: From) => Made): Record<string, Made> =>
  Object.fromEntries(Object.entries(all).map(([id, from]) => [id, make(from)]));

/** Every folder here is a level; there is no list to keep. */
export const levels: LevelFolders = {
  entries,
  scenes: each(scenes, (from) => async (progress) => bundleOf(await loaded(from, progress))),
  icons: each(icons, (from) => () => loaded(from)),
};
