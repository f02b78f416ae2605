import { game, standsStill } from 'engine';

/** The phone's own way back: it pauses a level, and leads from the list to the start. False where nothing is left but to leave the game. */
export const stepBack = (): boolean => {
  const canvas = game.root.at('Canvas');
  const screen = ['game', 'level', 'main'].find((name) => canvas.at(name).active);
  if (!screen) return false;
  const button = canvas.at(screen === 'game' ? 'game/top/bar/title/exit' : `${screen}/back`);
  // Whoever opens a popup is asked something: only its own buttons answer that.
  const isAsked = standsStill(canvas.at('game/levelContent')) || canvas.children.some((one) => one.active && one.child('block'));
  if (button.isActiveInTree && !isAsked) button.emit('tap');
  return true;
};
