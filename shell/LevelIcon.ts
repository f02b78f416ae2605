import { Component, Sprite } from 'engine';
import { SpriteFrameManager } from 'services';

/** Puts a level's icon on the sprite of its node, as soon as it is there. */
export class LevelIcon extends Component {
  /** "Icon/516_21". */
  of = '';

  /** What could not be fetched is asked for again each time it is shown. */
  override enable(): void {
    const sprite = this.node.the(Sprite);
    if (sprite.picture) return;
    SpriteFrameManager.getSpriteFrame(this.of, (icon) => {
      if (this.isAlive) sprite.picture = icon;
    });
  }
}
