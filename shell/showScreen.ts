/*
 * Switches between the four screens of the canvas, hiding the others before the wanted one
 * appears, so that no two stay active.
 */
import { game } from 'engine';

const SCREENS = ['PreStartUI', 'main', 'level', 'game'] as const;

/** Shows one screen and hides the others. */
export const showScreen = (screen: (typeof SCREENS)[number]): void => {
  const canvas = game.root.at('Canvas');
  for (const other of SCREENS) if (other !== screen) canvas.at(other).active = false;
  canvas.at(screen).active = true;
  game.touches.ignoreDoubleTap();
};
