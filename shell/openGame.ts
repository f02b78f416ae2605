import { build, game, register } from 'engine';
import { GameData, hearButtons, isFirstVisit, ListenerManager, ListenerType, Platforms_Android } from 'services';
import { mainScene } from './Canvas';
import { Game } from './play/Game';

/** Brings back what the player had, and opens the start screen. */
export const openGame = (): void => {
  GameData.onInit();
  GameData.reconcile();
  Platforms_Android.getInstance().onInit();
  hearButtons();
  register({ Game });
  game.root.add(build(mainScene()));
  if (isFirstVisit()) ListenerManager.getInstance().trigger(ListenerType.REDPACKETLAYER);
};
