import { icons } from 'virtual:icons';
import { letters } from 'virtual:letters';
import { type LevelModule, scenes, titles } from 'virtual:levels';
import { report } from 'engine';
import { loadModule, type Progress } from 'engine/assets/loadModule';
import { addLetters } from 'engine/font';
import type { LevelBundle, LevelFolders } from 'services/catalogue/levels';

const bundleOf = ({ scene, texts, sounds = {}, hints = {} }: LevelModule): LevelBundle => ({
  // A scene that is a function is made anew for each try.
  get scene() {
    return typeof scene === 'function' ? scene() : scene;
  },
  texts,
  sounds,
  hints,
});

let isAsked = false;
/** The letters of titles and kits. Until they are there those of the phone must do; if they can't be had, the next level asks again. */
export const fetchLetters = async (): Promise<void> => {
  if (!letters || isAsked) return;
  isAsked = true;
  await addLetters(letters).catch((error) => {
    isAsked = false;
    report('loading', 'letters', error);
  });
};

/** Nothing is written before its own letters are there; if they can't be read, those of the phone must do. */
const lettered = async (level: LevelModule): Promise<LevelModule> => {
  void fetchLetters();
  if (level.letters) await addLetters(level.letters).catch((error) => report('loading', 'letters', error));
  return level;
};

const loaded = <M>(from: string | (() => Promise<M>), progress?: Progress): Promise<M> =>
  typeof from === 'string' ? loadModule<M>(from, progress) : from();

const each = <From, Made>(all: Readonly<Record<string, From>>, make: (from: From) => Made): Record<string, Made> =>
  Object.fromEntries(Object.entries(all).map(([id, from]) => [id, make(from)]));

/** Every folder here is a level; there is no list to keep. */
export const levels: LevelFolders = {
  titles,
  scenes: each(scenes, (from) => async (progress) => bundleOf(await lettered(await loaded(from, progress)))),
  icons: each(icons, (from) => () => loaded(from)),
};
