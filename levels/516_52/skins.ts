import type { Look } from 'art/figure';
import { game } from 'engine';

/** What he may wear for the photo, by the names of its skins. */
export const SKINS = {
  ren1: {},
  jk: { outfit: 'emperor', hat: null },
  bailing: { outfit: 'fur', dyes: { main: 'green', second: 'orange', trim: 'orange', legs: 'green', shoes: 'forest' } },
} as const satisfies Readonly<Record<string, Partial<Look>>>;
export const NAMES = Object.keys(SKINS) as readonly (keyof typeof SKINS)[];

const KEY = 'lv516_52_skinDate';
const FRESH: readonly boolean[] = [true, false, false];

const isSkindata = (data: unknown): data is boolean[] =>
  Array.isArray(data) && data.length === FRESH.length && data.every((one) => typeof one === 'boolean');

/** Which skins are unlocked. A store that holds anything else begins anew. */
export const storedSkins = (): boolean[] => {
  try {
    const data: unknown = JSON.parse(game.store.get(KEY));
    if (isSkindata(data)) return data;
  } catch {
    // Nothing is stored, or it was damaged.
  }
  game.store.set(KEY, JSON.stringify(FRESH));
  return [...FRESH];
};
export const unlock = (i: number): boolean[] => {
  const data = storedSkins().map((has, one) => has || one === i);
  game.store.set(KEY, JSON.stringify(data));
  return data;
};
