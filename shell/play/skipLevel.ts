import { game } from 'engine';
import { GameData, GameGlobal, ListenerManager, ListenerType, nextBuilt, recordWin, unlockLevel, VideoManager } from 'services';

/** A video takes its time. Does the player still see the level for which he asked for it? */
const stays = (): (() => boolean) => {
  const { currLevelData } = GameGlobal;
  return () => GameGlobal.currLevelData === currLevelData && !!game.find('Canvas/game')?.isActiveInTree;
};

/** Wins the present level for a video. Whoever has gone elsewhere meanwhile finds it won on the list. */
export const skipLevel = (): void => {
  const isStillHere = stays();
  const { currectlevel } = GameData;
  const isBonus = GameGlobal.currLevelIsPopularLevel;
  VideoManager.getInstance().showVideo(() => {
    if (isStillHere()) ListenerManager.getInstance().trigger(ListenerType.SUCCESS_LAYER);
    else if (!isBonus) recordWin(currectlevel);
  });
};

/** Goes on to the next level for a video, or opens it at least. */
export const skipToNext = (): void => {
  const isStillHere = stays();
  const { currectlevel } = GameData;
  VideoManager.getInstance().showVideo(() => {
    if (isStillHere()) ListenerManager.getInstance().trigger(ListenerType.NEXT_GAME);
    else unlockLevel(Math.max(currectlevel, nextBuilt(currectlevel)));
  });
};
