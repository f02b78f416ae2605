import { game } from 'engine';
import { GameData, GameGlobal, ListenerManager, ListenerType, recordWin, unlockNext, VideoManager } from 'services';

/** The present level, for as long as the player stays there, however often he begins anew. */
const stay = (): { readonly isAlive: boolean } => {
  const { currLevelData } = GameGlobal;
  return {
    get isAlive() {
      return GameGlobal.currLevelData === currLevelData && !!game.find('Canvas/game')?.isActiveInTree;
    },
  };
};

/** Wins the present level for a video. Whoever has gone elsewhere meanwhile finds it won on the list. */
export const skipLevel = (): void => {
  const { currectlevel } = GameData;
  const isBonus = GameGlobal.currLevelIsPopularLevel;
  const win = (): void => ListenerManager.getInstance().trigger(ListenerType.SUCCESS_LAYER);
  VideoManager.getInstance().showVideo(win, stay(), () => isBonus || recordWin(currectlevel));
};

/** Goes on to the next level for a video, or opens it at least. */
export const skipToNext = (): void => {
  const { currectlevel } = GameData;
  const open = (): void => unlockNext(currectlevel);
  const goOn = (): void => {
    open();
    ListenerManager.getInstance().trigger(ListenerType.NEXT_GAME);
  };
  VideoManager.getInstance().showVideo(goOn, stay(), open);
};
