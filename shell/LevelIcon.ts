import { Component, game, Sprite } from 'engine';
import { SpriteFrameManager } from 'services';

/** Puts a level's icon on the sprite of its node, as soon as it is there. What could not be fetched is asked for again when the net is back, and each time it is shown. */
export class LevelIcon extends Component {
  /** "Icon/516_21". */
  of = '';

  override load(): void {
    game.events.on('online', this.ask, this);
  }
  override enable(): void {
    this.ask();
  }
  private ask(): void {
    const sprite = this.node.the(Sprite);
    if (sprite.picture) return;
    SpriteFrameManager.getSpriteFrame(this.of, (icon) => {
      if (this.isAlive) sprite.picture = icon;
    });
  }
}
