import { Layer } from 'art/components/ui/Layer';
import { game, middle, type Node, standsStill } from 'engine';

/** The phone's own way back: it closes a popup, pauses a level, and leads from the list to the start. False where nothing is left but to leave the game. */
export const stepBack = (): boolean => {
  // The second half of a double step was not meant for what has just come.
  if (game.touches.ignoresTaps) return true;
  const canvas = game.root.at('Canvas');
  const content = canvas.at('game/levelContent');
  const popup = canvas.all(Layer).findLast(({ isRunning, veil }) => isRunning && veil);
  const isOfLevel = !!popup?.node.lineage.includes(content);
  // One without such a button asks something: only its answers lead on.
  if (popup && !isOfLevel) return press(popup.closeButton);
  // A video is being watched.
  if (standsStill(content)) return true;
  // A letter is closed; from what can't be closed now the player may want to get away.
  if (popup && canClose(popup)) return press(popup.closeButton);
  const screen = ['game', 'level', 'main'].find((name) => canvas.at(name).active);
  return !!screen && press(canvas.at(screen === 'game' ? 'game/top/bar/title/exit' : `${screen}/back`));
};

/** Nothing lies over it, such as what closes a level for a while. Some are closed by a tap beside them, and their button lies below their own panel. */
const canClose = ({ node, closeButton }: Layer): boolean =>
  !!closeButton?.isActiveInTree && !!game.touches.under(middle(closeButton.worldBox()))?.lineage.includes(node);

const press = (button: Node | null): true => {
  if (button?.isActiveInTree) button.emit('tap');
  return true;
};
