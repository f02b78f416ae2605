import { STAGE } from 'art/stage';
import { type Bubble, build, Component, Field, game, type Markup, type Node } from 'engine';

/** Left free below a level, for the line with which phones go home. */
const FOOT = 40;

/** Keeps a level within reach of thumbs: what a tall phone has more than the stage goes above it, as far as places are painted. */
export class Footing extends Component {
  override preload(): void {
    this.stand();
    game.events.on('resize', this.stand, this);
  }
  private stand(): void {
    const { width, height } = game.screen;
    const unit = width / STAGE.w;
    const spare = height / unit - STAGE.h;
    const below = Math.max(Math.min(spare / 2, FOOT), spare + STAGE.top);
    // What slides in goes on from there.
    new Field(this.node, 'y').own = (below - spare / 2) * unit;
  }
}

/** Puts a level on the screen, as wide as the canvas. */
export const placeLevel = (scene: Markup, content: Node): Node => {
  const root = build(scene);
  // Levels are as wide as the stage, unless their root says otherwise.
  root.scale = game.screen.width / (root.width || STAGE.w);
  root.attach(Footing);
  root.on('covers', ({ data }: Bubble<Node>) => game.cover(root, data));
  return content.add(root);
};
