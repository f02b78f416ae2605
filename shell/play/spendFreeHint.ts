import { GameData, ListenerManager, ListenerType } from 'services';
import { FloatManager } from 'shell/feedback/FloatManager';

/** Above the hint, which opens at the same time. */
const ABOVE = 460;

/** One of the player's free hints has been shown. */
export const spendFreeHint = (): void => {
  GameData.addfreehint(-1);
  ListenerManager.getInstance().trigger(ListenerType.REFRESH_ENERGYBAR, GameData.hintfreecount);
  FloatManager.ins.showFloatTips('已使用提示', ABOVE);
};
