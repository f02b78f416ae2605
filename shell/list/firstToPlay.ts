import { GameData, isBuilt, LevelConfig } from 'services';

const isReady = (index: number): boolean => isBuilt(LevelConfig[GameData.leveltype]?.[index]?.localRes ?? '');
const firstOpen = (isMeant: (index: number) => boolean): number =>
  (GameData.levelData[GameData.leveltype] ?? []).findIndex(({ unlock, pass }, index) => unlock && !pass && isMeant(index));

/** The place of the first open level that is still to be won; -1 if there is none, or only some in rehearsal. */
export const firstToPlay = (): number => firstOpen(isReady);

/** How far the player has come: to the first level that is still to be won, or past the last one. */
export const reached = (): number => {
  const next = firstToPlay();
  const announced = next < 0 ? firstOpen(() => true) : next;
  return announced < 0 ? (GameData.levelData[GameData.leveltype]?.length ?? 0) : announced;
};
