import { GameData, isBuilt, LevelConfig } from 'services';

const isReady = (index: number): boolean => isBuilt(LevelConfig[GameData.leveltype]?.[index]?.localRes ?? '');
const toWin = (isMeant: (index: number) => boolean): number =>
  (GameData.levelData[GameData.leveltype] ?? []).findIndex(({ unlock, pass }, index) => unlock && !pass && isMeant(index));

/** The place of the first open level that is still to be won; -1 if there is none, or only some in rehearsal. */
export const firstToPlay = (): number => toWin(isReady);

/** What the list shows when it opens: the first level to be won, or else the first one in rehearsal; -1 when all are won. */
export const firstToShow = (): number => {
  const next = firstToPlay();
  return next < 0 ? toWin(() => true) : next;
};
