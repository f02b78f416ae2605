import { build, game, type Markup, type Node } from 'engine';

/** Levels are drawn this wide, unless their root says otherwise. */
const WIDTH = 720;

/** Puts a level on the screen, as wide as the canvas. */
export const placeLevel = (scene: Markup, content: Node): Node => {
  const root = build(scene);
  root.scale = game.screen.width / (root.width || WIDTH);
  return content.add(root);
};
