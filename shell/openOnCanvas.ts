import { build, game, type Markup, type Node } from 'engine';

/** Opens a popup over whatever screen is shown, but below what the player has, so that it is seen when it grows. */
export const openOnCanvas = (layer: Markup): Node => {
  const canvas = game.root.at('Canvas');
  return canvas.add(build(layer), canvas.at('purse').index);
};
