import { game } from 'engine';
import { ListenerManager, ListenerType } from 'services';

/** Ends the level, with all popups over it, and shows the level list. */
export const leaveLevel = (): void => {
  game.root.at('Canvas/game').active = false;
  ListenerManager.getInstance().trigger(ListenerType.LEVELUI);
};
