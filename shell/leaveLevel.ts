import { game } from 'engine';
import { ListenerManager, ListenerType, PopularLevelConfig } from 'services';

/** Ends the level, with all popups over it, and shows the level list. */
export const leaveLevel = (): void => {
  game.root.at('Canvas/game').active = false;
  ListenerManager.getInstance().trigger(ListenerType.LEVELUI);
};

/** When the rewards of a level are taken: a bonus level is offered, as long as there are some. */
export const afterRewards = (): void => {
  const isPlaying = game.root.at('Canvas/game').active;
  if (isPlaying && PopularLevelConfig.length) ListenerManager.getInstance().trigger(ListenerType.SHOW_POPULARLEVELLAYER);
  else leaveLevel();
};
