import { game, type Node, standsStill } from 'engine';

const isPopup = (node: Node): boolean => node.active && node.child('block') !== null;

/** The phone's own way back: it pauses a level, and leads from the list to the start. False where nothing is left but to leave the game. */
export const stepBack = (): boolean => {
  const canvas = game.root.at('Canvas');
  // Whoever opens a popup is asked something: only its own buttons answer that.
  const isAsked = [canvas, ...canvas.children].some((place) => place.isActiveInTree && place.children.some(isPopup));
  if (isAsked || standsStill(canvas.at('game/levelContent'))) return true;
  const screen = ['game', 'level', 'main'].find((name) => canvas.at(name).active);
  if (!screen) return false;
  const button = canvas.at(screen === 'game' ? 'game/top/bar/title/exit' : `${screen}/back`);
  if (button.isActiveInTree) button.emit('tap');
  return true;
};
