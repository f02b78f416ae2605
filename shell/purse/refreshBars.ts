import { GameData, ListenerManager, ListenerType } from 'services';

/** All bars show what the player has now. */
export const refreshBars = (): void => {
  const bus = ListenerManager.getInstance();
  bus.trigger(ListenerType.REFRESH_ENERGYBAR, GameData.hintfreecount);
  bus.trigger(ListenerType.REFRESH_GOLDBAR, GameData.localData.gold);
};
