import { GameData, ListenerManager, ListenerType } from 'services';

/** Free hints for the player; a level that is open offers them at once. */
export const giveHints = (count: number): void => {
  GameData.addfreehint(count);
  const bus = ListenerManager.getInstance();
  bus.trigger(ListenerType.REFRESH_ENERGYBAR, GameData.hintfreecount);
  bus.trigger(ListenerType.refreshhitBtn1);
  bus.trigger(ListenerType.refreshhitBtn2);
};
