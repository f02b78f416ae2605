import { build, game, type Markup, type Node } from 'engine';

/**
 * Opens a popup over whatever screen is shown, unless it is open: mostly below what the player has, so that one sees it grow; "float" is above that.
 */
export const openOnCanvas = (layer: Markup, below: 'purse' | 'float' = 'purse'): Node => {
  const canvas = game.root.at('Canvas');
  const popup = build(layer);
  return canvas.child(popup.name) ?? canvas.add(popup, canvas.at(below).index);
};
