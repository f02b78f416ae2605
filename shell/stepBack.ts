import { game, type Node, standsStill } from 'engine';

const isPopup = (node: Node): boolean => node.active && node.child('block') !== null;

/** The phone's own way back: it closes a popup, pauses a level, and leads from the list to the start. False where nothing is left but to leave the game. */
export const stepBack = (): boolean => {
  const canvas = game.root.at('Canvas');
  // The second half of a double step was not meant for what has just come.
  if (canvas.at('lull').active) return true;
  // Those on the canvas lie over those of a screen.
  const popup = [...canvas.children, canvas].flatMap((place) => (place.isActiveInTree ? place.children.filter(isPopup) : [])).at(-1);
  if (popup) {
    // One without such a button asks something: only its answers lead on.
    press(popup.child('panel')?.child('close'));
    return true;
  }
  if (standsStill(canvas.at('game/levelContent'))) return true;
  const screen = ['game', 'level', 'main'].find((name) => canvas.at(name).active);
  if (!screen) return false;
  press(canvas.at(screen === 'game' ? 'game/top/bar/title/exit' : `${screen}/back`));
  return true;
};

const press = (button: Node | null | undefined): void => {
  if (button?.isActiveInTree) button.emit('tap');
};
